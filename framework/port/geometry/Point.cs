/*
 * Serves as a position and as a vector on the ground: lengths, Cross and Dot use only X and Y,
 * while the arithmetic operators, equality and conversions take H along.
 */
namespace zanvo.vexa.type;

/// <summary>
/// A position with a height. Like all these shapes it may be empty, which stands for "none";
/// all empty ones are equal.
/// </summary>
public record struct Point(int X, int Y, int H)
{
    public static readonly Point Null = new() { IsEmpty = true };

    public bool IsEmpty { get; internal init; }

    public readonly float Length => MathF.Sqrt(Length2);

    /// <summary>
    /// Compares distances without the cost of a root: (3, 4, 9) gives 25, where Length gives 5.
    /// </summary>
    public readonly float Length2 => X * X + Y * Y;

    public static implicit operator PointF(Point p) => new(p.X, p.Y, p.H) { IsEmpty = p.IsEmpty };

    public static implicit operator Location(Point p) => new(p.X, p.Y, p.H) { IsEmpty = p.IsEmpty };

    public static Point operator +(Point a, Point b) => new(a.X + b.X, a.Y + b.Y, a.H + b.H);

    public static Point operator -(Point a, Point b) => new(a.X - b.X, a.Y - b.Y, a.H - b.H);

    public static Point operator -(Point a) => new(-a.X, -a.Y, -a.H);

    public static Point operator *(Point a, int w) => new(a.X * w, a.Y * w, a.H * w);

    public static Point operator /(Point a, int w) => new(Whole.Divide(a.X, w), Whole.Divide(a.Y, w), Whole.Divide(a.H, w));

    public void Set(int x, int y, int h) => (X, Y, H) = (x, y, h);

    /// <summary>
    /// The sign tells the side on which v lies: (1, 0) with (0, 1) gives 1, swapped -1, and
    /// parallel vectors give 0.
    /// </summary>
    public readonly int Cross(Point v) => X * v.Y - Y * v.X;

    public readonly int Dot(Point v) => X * v.X + Y * v.Y;

    /// <summary>
    /// Goes through PointF because a direction of length 1 rarely has whole parts: (3, 4, 9)
    /// becomes (0.6, 0.8, 9), and a zero length stays as it is.
    /// </summary>
    public readonly PointF Normalize() => ((PointF)this).Normalize();

    public readonly bool Equals(Point other) =>
        IsEmpty || other.IsEmpty ? IsEmpty == other.IsEmpty : (X, Y, H) == (other.X, other.Y, other.H);

    public override readonly int GetHashCode() => IsEmpty ? 0 : HashCode.Combine(X, Y, H);

    public override readonly string ToString() => IsEmpty ? "null" : $"( X:{X} Y:{Y} H:{H} )";
}
