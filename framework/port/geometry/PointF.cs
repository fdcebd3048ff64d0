namespace zanvo.vexa.type;

/// <summary>A <see cref="Point"/> in fractions.</summary>
public record struct PointF(float X, float Y, float H)
{
    public static readonly PointF Null = new() { IsEmpty = true };

    /// <summary>A point of the ground, with its height; null gives none.</summary>
    public PointF(Vector3D vec) : this(vec?.x_ ?? 0, vec?.z_ ?? 0, vec?.y_ ?? 0) => IsEmpty = vec == null;

    public bool IsEmpty { get; internal init; }

    /// <summary>The distance from the origin; setting it scales the height by the same number.</summary>
    public float Length
    {
        readonly get => MathF.Sqrt(Length2);
        set => this = Normalize() * value;
    }

    public readonly float Length2 => X * X + Y * Y;

    public static explicit operator Point(PointF p) => new((int)p.X, (int)p.Y, (int)p.H);

    public static PointF operator +(PointF a, PointF b) => new(a.X + b.X, a.Y + b.Y, a.H + b.H);

    public static PointF operator -(PointF a, PointF b) => new(a.X - b.X, a.Y - b.Y, a.H - b.H);

    public static PointF operator -(PointF a) => new(-a.X, -a.Y, -a.H);

    public static PointF operator *(PointF a, float w) => new(a.X * w, a.Y * w, a.H * w);

    public static PointF operator /(PointF a, float w) => new(a.X / w, a.Y / w, a.H / w);

    public void Set(float x, float y, float h) => (X, Y, H) = (x, y, h);

    public readonly float Cross(PointF v) => X * v.Y - Y * v.X;

    public readonly float Dot(PointF v) => X * v.X + Y * v.Y;

    /// <summary>The same direction at length 1; the height stays.</summary>
    public readonly PointF Normalize() => Length > 0 ? new(X / Length, Y / Length, H) : this;

    public readonly bool Equals(PointF other) =>
        IsEmpty || other.IsEmpty ? IsEmpty == other.IsEmpty : (X, Y, H) == (other.X, other.Y, other.H);

    public override readonly int GetHashCode() => IsEmpty ? 0 : HashCode.Combine(X, Y, H);

    public override readonly string ToString() => IsEmpty ? "null" : $"( X:{X} Y:{Y} H:{H} )";
}
