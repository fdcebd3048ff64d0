namespace zanvo.vexa.type;

/// <summary>A rectangle by its upper left corner and size, or none.</summary>
public record struct Rect(int X, int Y, int Width, int Height)
{
    public static readonly Rect Null = new() { IsEmpty = true };

    public bool IsEmpty { get; internal init; }

    /// <summary>The left edge; setting it moves the rectangle.</summary>
    public int Left
    {
        readonly get => X;
        set => X = value;
    }

    /// <summary>The upper edge; setting it moves the rectangle.</summary>
    public int Top
    {
        readonly get => Y;
        set => Y = value;
    }

    /// <summary>The right edge; setting it changes the width.</summary>
    public int Right
    {
        readonly get => X + Width;
        set => Width = value - X;
    }

    /// <summary>The lower edge; setting it changes the height.</summary>
    public int Bottom
    {
        readonly get => Y + Height;
        set => Height = value - Y;
    }

    public readonly Point Center => new(X + Width / 2, Y + Height / 2, 0);

    public static implicit operator RectF(Rect r) => new(r.X, r.Y, r.Width, r.Height) { IsEmpty = r.IsEmpty };

    public static Rect operator *(Rect r, int w) => new(r.X * w, r.Y * w, r.Width * w, r.Height * w);

    public static Rect operator /(Rect r, int w) =>
        new(Whole.Divide(r.X, w), Whole.Divide(r.Y, w), Whole.Divide(r.Width, w), Whole.Divide(r.Height, w));

    public void Set(int x, int y, int width, int height) => (X, Y, Width, Height) = (x, y, width, height);

    /// <summary>The left and upper edges belong to the rectangle, the right and lower ones don't.</summary>
    public readonly bool Contains(int x, int y) => !IsEmpty && X <= x && x < Right && Y <= y && y < Bottom;

    public readonly bool Equals(Rect other) => IsEmpty || other.IsEmpty
        ? IsEmpty == other.IsEmpty
        : (X, Y, Width, Height) == (other.X, other.Y, other.Width, other.Height);

    public override readonly int GetHashCode() => IsEmpty ? 0 : HashCode.Combine(X, Y, Width, Height);

    public override readonly string ToString() => IsEmpty ? "null" : $"( X:{X} Y:{Y} Width:{Width} Height:{Height} )";
}
