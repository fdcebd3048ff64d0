namespace zanvo.vexa.ui;

/// <summary>A piece of a line that looks the same throughout: letters, or one picture in their place.</summary>
internal sealed class TextBlock
{
    public ReadOnlyMemory<char> Text;
    public Font Font;

    /// <summary>0 is the layout's own colour, or no outline.</summary>
    public int Color, OutlineColor;

    /// <summary>From the corner of the layout.</summary>
    public float X, Y, Width;

    /// <summary>For how many frames it shows and then hides; 0 is always.</summary>
    public int Blink;

    /// <summary>With a dot over each letter.</summary>
    public bool Emphasis;

    public ItemKind Kind;

    /// <summary>What the tag of a picture says.</summary>
    public string[] Parameters;

    /// <summary>What counts one for the typewriter.</summary>
    public int Length => Kind == ItemKind.Text ? Text.Length : 1;

    public float Bottom => Y + Font.usedSize_;

    public enum ItemKind
    {
        Text,
        Pictograph,
        Button,
    }

    /// <summary>A number among the parameters; an empty one or none is the default, and what isn't a number is 0.</summary>
    public int Parameter(int index, int standard) =>
        index >= Parameters.Length || Parameters[index] == "" ? standard
        : Parameters[index] == "∞" ? -1
        : TextLayout.ParseNumber(Parameters[index]);
}
