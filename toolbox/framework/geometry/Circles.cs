namespace zanvo.vexa.type;

/// <summary>A centre with a height, and a radius. Like the other shapes it may be empty, whatever its centre is.</summary>
public record struct Circle(Point Position, int Radius) : ISerializable
{
    public static readonly Circle Null = new() { IsEmpty = true };

    public Circle(int x, int y, int h, int radius) : this(new Point(x, y, h), radius)
    {
    }

    public bool IsEmpty { get; internal init; }

    public int X
    {
        readonly get => Position.X;
        set => Position = Position with { X = value };
    }

    public int Y
    {
        readonly get => Position.Y;
        set => Position = Position with { Y = value };
    }

    public int H
    {
        readonly get => Position.H;
        set => Position = Position with { H = value };
    }

    public static implicit operator CircleF(Circle c) => new(new PointF(c.X, c.Y, c.H), c.Radius) { IsEmpty = c.IsEmpty };

    public static implicit operator bool(Circle c) => !c.IsEmpty;

    public void Set(int x, int y, int h, int radius) => Set(new Point(x, y, h), radius);

    public void Set(Point position, int radius) => (Position, Radius) = (position, radius);

    public readonly bool Equals(Circle other) =>
        IsEmpty || other.IsEmpty ? IsEmpty == other.IsEmpty : (X, Y, H, Radius) == (other.X, other.Y, other.H, other.Radius);

    public override readonly int GetHashCode() => IsEmpty ? 0 : HashCode.Combine(X, Y, H, Radius);

    public override readonly string ToString() => IsEmpty ? "null" : $"( X:{X} Y:{Y} H:{H} Radius:{Radius} )";

    public readonly void Serialize(OutputStream stream) => Shapes.Write(IsEmpty, stream, X, Y, H, Radius);

    public void Deserialize(InputStream stream) =>
        (X, Y, H, Radius) = (StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream));
}

/// <summary>A <see cref="Circle"/> between whole places.</summary>
public record struct CircleF(PointF Position, float Radius) : ISerializable
{
    public static readonly CircleF Null = new() { IsEmpty = true };

    public CircleF(float x, float y, float h, float radius) : this(new PointF(x, y, h), radius)
    {
    }

    public bool IsEmpty { get; internal init; }

    public float X
    {
        readonly get => Position.X;
        set => Position = Position with { X = value };
    }

    public float Y
    {
        readonly get => Position.Y;
        set => Position = Position with { Y = value };
    }

    public float H
    {
        readonly get => Position.H;
        set => Position = Position with { H = value };
    }

    public static explicit operator Circle(CircleF c) => new((int)c.X, (int)c.Y, (int)c.H, (int)c.Radius) { IsEmpty = c.IsEmpty };

    public static implicit operator bool(CircleF c) => !c.IsEmpty;

    public void Set(float x, float y, float h, float radius) => Set(new PointF(x, y, h), radius);

    public void Set(PointF position, float radius) => (Position, Radius) = (position, radius);

    public readonly bool Equals(CircleF other) =>
        IsEmpty || other.IsEmpty ? IsEmpty == other.IsEmpty : (X, Y, H, Radius) == (other.X, other.Y, other.H, other.Radius);

    public override readonly int GetHashCode() => IsEmpty ? 0 : HashCode.Combine(X, Y, H, Radius);

    public override readonly string ToString() => IsEmpty ? "null" : $"( X:{X} Y:{Y} H:{H} Radius:{Radius} )";

    public readonly void Serialize(OutputStream stream) => Shapes.Write(IsEmpty, stream, X, Y, H, Radius);

    public void Deserialize(InputStream stream) =>
        (X, Y, H, Radius) = (StreamUtil.ReadFloat(stream), StreamUtil.ReadFloat(stream), StreamUtil.ReadFloat(stream), StreamUtil.ReadFloat(stream));
}
