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

    public static Mask operator &(Mask one, Mask other)
    {
        int left = Math.Max(one.left, other.left), top = Math.Max(one.top, other.top), right = Math.Min(one.Right, other.Right), bottom = Math.Min(one.Bottom, other.Bottom);
        if (right <= left || bottom <= top)
        {
            return Empty;
        }
        var both = Blank(left, top, right, bottom);
        for (int y = top; y < bottom; y++)
        {
            Span<bool> row = both.Row(y, left, right), first = one.Row(y, left, right), second = other.Row(y, left, right);
            for (int i = 0; i < row.Length; i++)
            {
                row[i] = first[i] & second[i];
            }
        }
        return both;
    }

    public static Mask operator |(Mask one, Mask other)
    {
        if (one.width == 0 || other.width == 0)
        {
            return one.width == 0 ? other : one;
        }
        var all = Blank(Math.Min(one.left, other.left), Math.Min(one.top, other.top), Math.Max(one.Right, other.Right), Math.Max(one.Bottom, other.Bottom));
        foreach (var mask in (ReadOnlySpan<Mask>)[one, other])
        {
            for (int y = mask.top; y < mask.Bottom; y++)
            {
                Span<bool> row = all.Row(y, mask.left, mask.Right), added = mask.Row(y, mask.left, mask.Right);
                for (int i = 0; i < row.Length; i++)
                {
                    row[i] |= added[i];
                }
            }
        }
        return all;
    }

    /// <summary>What is in the first mask alone.</summary>
    public static Mask operator -(Mask one, Mask other)
    {
        var rest = new Mask(one.left, one.top, one.width, one.height, [.. one.pixels]);
        int left = Math.Max(one.left, other.left), right = Math.Min(one.Right, other.Right);
        for (int y = Math.Max(one.top, other.top); left < right && y < Math.Min(one.Bottom, other.Bottom); y++)
        {
            Span<bool> row = rest.Row(y, left, right), taken = other.Row(y, left, right);
            for (int i = 0; i < row.Length; i++)
            {
                row[i] &= !taken[i];
            }
        }
        return rest;
    }

    private static Mask Blank(int left, int top, int right, int bottom) => new(left, top, right - left, bottom - top, new bool[(right - left) * (bottom - top)]);

    private Span<bool> Row(int y, int from, int to) => pixels.AsSpan((y - top) * width + from - left, to - from);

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
