namespace zanvo.vexa.ui;

/// <summary>Where and how large a translated text stands, in place of the Japanese one: "font,x,y,anchor".</summary>
public class TextFormat
{
    public TextFormat()
    {
    }

    public TextFormat(string format) => Init(format);

    public void Init(string format) => throw null;

    /// <summary>One shared format, valid until the next call.</summary>
    public static TextFormat Create(string format) => throw null;

    /// <summary>The font size, or -1 to keep it.</summary>
    public int GetFont() => throw null;

    public float GetX(float x) => throw null;

    public float GetY(float y) => throw null;

    public int GetAnchor(int anchor) => throw null;
}
