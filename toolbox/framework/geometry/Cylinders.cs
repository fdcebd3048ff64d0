namespace zanvo.vexa.type;

/// <summary>A circle with a height above it.</summary>
public record struct Cylinder(Circle Circle, int Height) : ISerializable
{
    public static readonly Cylinder Null = new() { IsEmpty = true };

    public Cylinder(int x, int y, int h, int radius, int height) : this(new Circle(x, y, h, radius), height)
    {
    }

    public bool IsEmpty { get; internal init; }

    public int X
    {
        readonly get => Circle.X;
        set => Circle = Circle with { X = value };
    }

    public int Y
    {
        readonly get => Circle.Y;
        set => Circle = Circle with { Y = value };
    }

    public int H
    {
        readonly get => Circle.H;
        set => Circle = Circle with { H = value };
    }

    public int Radius
    {
        readonly get => Circle.Radius;
        set => Circle = Circle with { Radius = value };
    }

    public static implicit operator CylinderF(Cylinder c) => new(c.X, c.Y, c.H, c.Radius, c.Height) { IsEmpty = c.IsEmpty };

    public static implicit operator bool(Cylinder c) => !c.IsEmpty;

    public void Set(int x, int y, int h, int radius, int height) => Set(new Circle(x, y, h, radius), height);

    public void Set(Circle circle, int height) => (Circle, Height) = (circle, height);

    public readonly bool Equals(Cylinder other) => IsEmpty || other.IsEmpty
        ? IsEmpty == other.IsEmpty
        : (X, Y, H, Radius, Height) == (other.X, other.Y, other.H, other.Radius, other.Height);

    public override readonly int GetHashCode() => IsEmpty ? 0 : HashCode.Combine(X, Y, H, Radius, Height);

    public override readonly string ToString() => IsEmpty ? "null" : $"( X:{X} Y:{Y} H:{H} Height:{Height} Radius:{Radius} )";

    public readonly void Serialize(OutputStream stream) => Shapes.Write(IsEmpty, stream, X, Y, H, Radius, Height);

    public void Deserialize(InputStream stream)
    {
        var circle = Circle;
        circle.Deserialize(stream);
        (Circle, Height) = (circle, StreamUtil.ReadInt(stream));
    }
}

/// <summary>A <see cref="Cylinder"/> between whole places.</summary>
public record struct CylinderF(CircleF Circle, float Height) : ISerializable
{
    public static readonly CylinderF Null = new() { IsEmpty = true };

    public CylinderF(float x, float y, float h, float radius, float height) : this(new CircleF(x, y, h, radius), height)
    {
    }

    public bool IsEmpty { get; internal init; }

    public float X
    {
        readonly get => Circle.X;
        set => Circle = Circle with { X = value };
    }

    public float Y
    {
        readonly get => Circle.Y;
        set => Circle = Circle with { Y = value };
    }

    public float H
    {
        readonly get => Circle.H;
        set => Circle = Circle with { H = value };
    }

    public float Radius
    {
        readonly get => Circle.Radius;
        set => Circle = Circle with { Radius = value };
    }

    public static explicit operator Cylinder(CylinderF c) =>
        new((int)c.X, (int)c.Y, (int)c.H, (int)c.Radius, (int)c.Height) { IsEmpty = c.IsEmpty };

    public static implicit operator bool(CylinderF c) => !c.IsEmpty;

    public void Set(float x, float y, float h, float radius, float height) => Set(new CircleF(x, y, h, radius), height);

    public void Set(CircleF circle, float height) => (Circle, Height) = (circle, height);

    public readonly bool Equals(CylinderF other) => IsEmpty || other.IsEmpty
        ? IsEmpty == other.IsEmpty
        : (X, Y, H, Radius, Height) == (other.X, other.Y, other.H, other.Radius, other.Height);

    public override readonly int GetHashCode() => IsEmpty ? 0 : HashCode.Combine(X, Y, H, Radius, Height);

    public override readonly string ToString() => IsEmpty ? "null" : $"( X:{X} Y:{Y} H:{H} Height:{Height} Radius:{Radius} )";

    public readonly void Serialize(OutputStream stream) => Shapes.Write(IsEmpty, stream, X, Y, H, Radius, Height);

    public void Deserialize(InputStream stream)
    {
        var circle = Circle;
        circle.Deserialize(stream);
        (Circle, Height) = (circle, StreamUtil.ReadFloat(stream));
    }
}

/// <summary>How round shapes are stored. There is no form for an empty one.</summary>
internal static class Shapes
{
    public static void Write(bool isEmpty, OutputStream stream, params ReadOnlySpan<int> fields)
    {
        Refuse(isEmpty);
        foreach (int field in fields)
        {
            StreamUtil.WriteInt(stream, field);
        }
    }

    public static void Write(bool isEmpty, OutputStream stream, params ReadOnlySpan<float> fields)
    {
        Refuse(isEmpty);
        foreach (float field in fields)
        {
            StreamUtil.WriteFloat(stream, field);
        }
    }

    private static void Refuse(bool isEmpty)
    {
        if (isEmpty)
        {
            throw new NullReferenceException("An empty shape can't be stored.");
        }
    }
}
