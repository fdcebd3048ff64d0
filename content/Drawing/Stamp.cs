namespace Noren.Content.Drawing;

/// <summary>A picture and the point in it that is laid on a place: a foot, or the top corner of a cell.</summary>
public readonly record struct Stamp(Picture Picture, int X, int Y)
{
    /// <summary>Held by its upper left corner.</summary>
    public static implicit operator Stamp(Picture picture) => new(picture, 0, 0);

    /// <summary>The other way round, on the same point.</summary>
    public Stamp Mirrored() => new(Picture.Mirrored(), Picture.Width - X, Y);

    /// <summary>Held by the foot of what stands in the middle of its cell.</summary>
    public Stamp InTheMiddle() => this with { Y = Y + 16 };

    public Stamp Moved(int dx, int dy) => this with { X = X - dx, Y = Y - dy };

    /// <summary>With something in front of it, whose point is so far from this one's.</summary>
    public Stamp With(Stamp other, int dx, int dy)
    {
        int left = Math.Max(X, other.X - dx), top = Math.Max(Y, other.Y - dy);
        int right = Math.Max(Picture.Width - X, other.Picture.Width - other.X + dx), bottom = Math.Max(Picture.Height - Y, other.Picture.Height - other.Y + dy);
        return new Stamp(new Picture(left + right, top + bottom).Put(this, left, top).Put(other, left + dx, top + dy), left, top);
    }

    /// <summary>Without the empty rows and columns around it.</summary>
    public Stamp Trimmed()
    {
        var (x, y, width, height) = Picture.Content();
        return new Stamp(Picture.Cut(x, y, width, height), X - x, Y - y);
    }
}
