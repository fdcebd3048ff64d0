using System.Numerics;

namespace zanvo.vexa.type;

/// <summary>A colour as pictures are drawn with it: alpha, red, green and blue in a byte each.</summary>
public record struct Color(int Argb) : ISerializable
{
    /// <summary>Keeps what went through floating numbers from falling to the step below.</summary>
    private const float ROUNDING = 0.001f;

    public Color(uint argb) : this((int)argb)
    {
    }

    /// <summary>Values out of range are taken for the nearest possible ones.</summary>
    public Color(int r, int g, int b, int a = 255) : this(Pack(r, g, b, a))
    {
    }

    /// <param name="color">Red, green, blue and alpha from 0 to 1.</param>
    public Color(Vector4 color) : this(Byte(color.X), Byte(color.Y), Byte(color.Z), Byte(color.W))
    {
    }

    /// <summary>Like the others it keeps the low eight bits of what it is given.</summary>
    public int A
    {
        readonly get => Channel(24);
        set => SetChannel(24, value);
    }

    public int R
    {
        readonly get => Channel(16);
        set => SetChannel(16, value);
    }

    public int G
    {
        readonly get => Channel(8);
        set => SetChannel(8, value);
    }

    public int B
    {
        readonly get => Channel(0);
        set => SetChannel(0, value);
    }

    public static implicit operator Color(int argb) => new(argb);

    public static implicit operator Color(uint argb) => new(argb);

    public static implicit operator Color(Vector4 color) => new(color);

    public static implicit operator int(Color color) => color.Argb;

    public static implicit operator Vector4(Color color) => color.GetColor();

    public void Set(int r, int g, int b, int a = 255) => Argb = Pack(r, g, b, a);

    public readonly int GetArgb() => Argb;

    public readonly Vector4 GetColor() => new Vector4(R, G, B, A) / 255;

    public override readonly int GetHashCode() => Argb;

    public override readonly string ToString() => $"ARGB({A},{R},{G},{B})";

    public readonly void Serialize(OutputStream stream) => StreamUtil.WriteInt(stream, Argb);

    public void Deserialize(InputStream stream) => Argb = StreamUtil.ReadInt(stream);

    private static int Pack(int r, int g, int b, int a) =>
        Math.Clamp(a, 0, 255) << 24 | Math.Clamp(r, 0, 255) << 16 | Math.Clamp(g, 0, 255) << 8 | Math.Clamp(b, 0, 255);

    private static int Byte(float channel) => (int)(channel * 255 + ROUNDING);

    private readonly int Channel(int shift) => Argb >> shift & 255;

    private void SetChannel(int shift, int value) => Argb = Argb & ~(255 << shift) | (value & 255) << shift;
}
