namespace Noren.Content.Drawing;

/// <summary>Some pixels of a canvas, to be filled, moved and combined.</summary>
public sealed class Mask(int width, int height)
{
    private readonly bool[] pixels = new bool[width * height];

    public bool this[int x, int y]
    {
        get => (uint)x < (uint)width && (uint)y < (uint)height && pixels[y * width + x];
        internal set => pixels[y * width + x] = value;
    }

    public static Mask operator &(Mask one, Mask other) => one.With(other, (a, b) => a & b);

    public static Mask operator |(Mask one, Mask other) => one.With(other, (a, b) => a | b);

    /// <summary>What is in the first mask alone.</summary>
    public static Mask operator -(Mask one, Mask other) => one.With(other, (a, b) => a & !b);

    /// <summary>The mask moved to the right and down.</summary>
    public Mask Moved(int dx, int dy)
    {
        var moved = new Mask(width, height);
        for (int y = Math.Max(dy, 0); y < Math.Min(height, height + dy); y++)
        {
            for (int x = Math.Max(dx, 0); x < Math.Min(width, width + dx); x++)
            {
                moved[x, y] = this[x - dx, y - dy];
            }
        }
        return moved;
    }

    /// <summary>The mask without itself moved: its upper left edge for positive ways.</summary>
    public Mask Crescent(int dx, int dy) => this - Moved(dx, dy);

    /// <summary>What catches the light: a line inside the upper left edge.</summary>
    public Mask Lit() => Moved(1, 1) & Crescent(2, 2);

    /// <summary>Pixels with a neighbour outside, in four directions.</summary>
    public Mask Border() => this - (Moved(1, 0) & Moved(-1, 0) & Moved(0, 1) & Moved(0, -1));

    /// <summary>With all neighbours, slanting ones too.</summary>
    public Mask Thickened()
    {
        var columns = this | Moved(1, 0) | Moved(-1, 0);
        return columns | columns.Moved(0, 1) | columns.Moved(0, -1);
    }

    private Mask With(Mask other, Func<bool, bool, bool> rule)
    {
        var result = new Mask(width, height);
        for (int i = 0; i < pixels.Length; i++)
        {
            result.pixels[i] = rule(pixels[i], other.pixels[i]);
        }
        return result;
    }
}
