namespace Noren.Content.Drawing;

/// <summary>Some pixels of a canvas, to be filled, moved and combined. It knows the box they lie in, so that small shapes cost little.</summary>
public sealed class Mask
{
    public static readonly Mask Empty = new(0, 0, 0, 0, []);

    private readonly int left, top, width, height;
    private readonly bool[] pixels;

    private Mask(int left, int top, int width, int height, bool[] pixels) =>
        (this.left, this.top, this.width, this.height, this.pixels) = (left, top, width, height, pixels);

    /// <summary>The pixels of a box that follow a rule.</summary>
    public static Mask Of(int left, int top, int right, int bottom, Func<int, int, bool> rule)
    {
        if (right <= left || bottom <= top)
        {
            return Empty;
        }
        var pixels = new bool[(right - left) * (bottom - top)];
        int i = 0;
        for (int y = top; y < bottom; y++)
        {
            for (int x = left; x < right; x++)
            {
                pixels[i++] = rule(x, y);
            }
        }
        return new Mask(left, top, right - left, bottom - top, pixels);
    }

    public bool this[int x, int y] => (uint)(x - left) < (uint)width && (uint)(y - top) < (uint)height && pixels[(y - top) * width + x - left];

    public IEnumerable<(int X, int Y)> Pixels
    {
        get
        {
            for (int i = 0; i < pixels.Length; i++)
            {
                if (pixels[i])
                {
                    yield return (left + i % width, top + i / width);
                }
            }
        }
    }

    public static Mask operator &(Mask one, Mask other) => Of(Math.Max(one.left, other.left), Math.Max(one.top, other.top),
        Math.Min(one.Right, other.Right), Math.Min(one.Bottom, other.Bottom), (x, y) => one[x, y] && other[x, y]);

    public static Mask operator |(Mask one, Mask other) => one.width == 0 ? other : other.width == 0 ? one : Of(Math.Min(one.left, other.left), Math.Min(one.top, other.top),
        Math.Max(one.Right, other.Right), Math.Max(one.Bottom, other.Bottom), (x, y) => one[x, y] || other[x, y]);

    /// <summary>What is in the first mask alone.</summary>
    public static Mask operator -(Mask one, Mask other) => Of(one.left, one.top, one.Right, one.Bottom, (x, y) => one[x, y] && !other[x, y]);

    /// <summary>The mask moved to the right and down.</summary>
    public Mask Moved(int dx, int dy) => new(left + dx, top + dy, width, height, pixels);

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

    private int Right => left + width;

    private int Bottom => top + height;
}
