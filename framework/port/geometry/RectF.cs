namespace zanvo.vexa.type;

/// <summary>A <see cref="Rect"/> in fractions.</summary>
public record struct RectF(float X, float Y, float Width, float Height)
{
    public static readonly RectF Null = new() { IsEmpty = true };

    public bool IsEmpty { get; internal init; }

    /// <summary>The left edge; setting it moves the rectangle.</summary>
    public float Left
    {
        readonly get => X;
        set => X = value;
    }

    /// <summary>The upper edge; setting it moves the rectangle.</summary>
    public float Top
    {
        readonly get => Y;
        set => Y = value;
    }

    /// <summary>The right edge; setting it changes the width.</summary>
    public float Right
    {
        readonly get => X + Width;
        set => Width = value - X;
    }

    /// <summary>The lower edge; setting it changes the height.</summary>
    public float Bottom
    {
        readonly get => Y + Height;
        set => Height = value - Y;
    }

    public readonly PointF Center => new(X + Width / 2, Y + Height / 2, 0);

    public static explicit operator Rect(RectF r) =>
        new((int)r.X, (int)r.Y, (int)r.Width, (int)r.Height) { IsEmpty = r.IsEmpty };

    public static RectF operator *(RectF r, float w) => new(r.X * w, r.Y * w, r.Width * w, r.Height * w);

    public static RectF operator /(RectF r, float w) => new(r.X / w, r.Y / w, r.Width / w, r.Height / w);

    public void Set(float x, float y, float width, float height) => (X, Y, Width, Height) = (x, y, width, height);

    /// <summary>The left and upper edges belong to the rectangle, the right and lower ones don't.</summary>
    public readonly bool Contains(float x, float y) => !IsEmpty && X <= x && x < Right && Y <= y && y < Bottom;

    public readonly bool Equals(RectF other) => IsEmpty || other.IsEmpty
        ? IsEmpty == other.IsEmpty
        : (X, Y, Width, Height) == (other.X, other.Y, other.Width, other.Height);

    public override readonly int GetHashCode() => IsEmpty ? 0 : HashCode.Combine(X, Y, Width, Height);

    public override readonly string ToString() => IsEmpty ? "null" : $"( X:{X} Y:{Y} Width:{Width} Height:{Height} )";
}
