namespace Noren.Content;

/// <summary>What one layer of an animation shows in one frame: a part of a picture, a part of somebody, or a mark that code reads.</summary>
/// <param name="X">The left edge, from the animation's origin.</param>
/// <param name="U">The left edge of the part in the picture; marks may carry any number here.</param>
public readonly record struct Cel(Picture? Picture, int Texture, int X, int Y, int Width, int Height, int U = 0, int V = 0)
{
    public const int Nothing = -1, Rectangle = -2;

    public static readonly Cel Empty = new(null, Nothing, 0, 0, 0, 0);

    public bool IsMirrored { get; init; }

    public bool IsUpsideDown { get; init; }

    /// <summary>0xAARRGGBB: the colour of a rectangle, or how strongly a blended picture shows.</summary>
    public uint Colour { get; init; } = 0xFFFFFFFF;

    /// <summary>0 as it is, 1 translucent, 2 adds light, 3 takes it away.</summary>
    public int Blend { get; init; }

    public static implicit operator Cel(Stamp stamp) => new(stamp.Picture, 0, -stamp.X, -stamp.Y, stamp.Picture.Width, stamp.Picture.Height);

    public static implicit operator Cel(Picture picture) => new Stamp(picture, 0, 0);

    /// <summary>A cell of a sheet that holds more: code finds the others to the right of it and below.</summary>
    public static Cel FirstOf(Picture sheet, int width, int height, int x = 0, int y = 0) => new(sheet, 0, x, y, width, height);

    /// <summary>A cell of the picture that code puts in for a kind of part.</summary>
    public static Cel Part(int kind, int x, int y, int width, int height, int u = 0, int v = 0) => new(null, kind, x, y, width, height, u, v);

    /// <summary>A mark that is never drawn.</summary>
    public static Cel Mark(int mark, int x = 0, int y = 0, int width = 1, int height = 1, int u = 0, int v = 0) =>
        new(null, mark, x, y, width, height, u, v);

    public Cel Moved(int dx, int dy) => this with { X = X + dx, Y = Y + dy };
}
