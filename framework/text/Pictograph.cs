namespace zanvo.vexa.ui;

/// <summary>A frame of an animation that stands among letters. Its measures are for letters of size 12 and grow with them.</summary>
public sealed class Pictograph(string key, Seb seb, int frame, int wait, int x, int y, int margin, int scale, bool enableColor)
{
    /// <summary>The name that the tag uses.</summary>
    public string Key { get; } = key;

    public Seb Seb { get; set; } = seb;

    /// <summary>-1 shows all frames in turn.</summary>
    public int Frame { get; set; } = frame;

    /// <summary>How often a frame is drawn before the next one.</summary>
    public int Wait { get; set; } = Math.Max(wait, 1);

    public int X { get; set; } = x;

    public int Y { get; set; } = y;

    /// <summary>Room behind it.</summary>
    public int Margin { get; set; } = margin;

    /// <summary>Turns or stretches the picture in its place.</summary>
    public Matrix Transform { get; set; } = new();

    /// <summary>In percent.</summary>
    public int Scale { get; set; } = scale;

    /// <summary>It takes on the colour of the text.</summary>
    public bool EnableColor { get; set; } = enableColor;

    /// <summary>The frame of a number, or the last one beyond it.</summary>
    internal int FrameOf(int number) => Math.Clamp(number, 0, Math.Max(Seb.GetMaxFrame() - 1, 0));
}
