namespace zanvo.vexa.m3d4.util3d;

/// <summary>Functions of fractions, with all angles in degrees, and the fixed-point numbers in which walkers keep their place.</summary>
public static class FastMath
{
    private const double Degree = Math.PI / 180;
    private const int InnerUnit = 4096;

    public static float Sin(float a) => (float)Math.Sin(a * Degree);

    public static float Cos(float a) => (float)Math.Cos(a * Degree);

    public static float Tan(float a) => float.IsFinite(a) ? (float)Math.Tan(a * Degree) : 0;

    public static float Asin(float a) => a is >= -1 and <= 1
        ? (float)(Math.Asin(a) / Degree)
        : throw new ArithmeticException($"asin OutOfRange:{a} / [-1, 1]");

    public static float Acos(float a) => (float)(Math.Acos(a) / Degree);

    public static float Atan(float a) => (float)(Math.Atan(a) / Degree);

    /// <summary>The angle of the line along (a, b), from 0 to 180: opposite directions give the same.</summary>
    public static float Atan2(float a, float b) => (float)(Math.Atan2(b, a) / Degree) + (b < 0 ? 180 : 0);

    public static float Sqrt(float x) => MathF.Sqrt(x);

    public static float Abs(float a) => a < 0 ? -a : a;

    /// <summary>The fixed-point form, 4096 to the unit.</summary>
    public static int FloatToInnerInt(float v)
    {
        float inner = v * InnerUnit;
        ArgumentOutOfRangeException.ThrowIfGreaterThan(Math.Abs(inner), 1L << 31);
        return float.IsNaN(inner) ? 0 : (int)inner;
    }

    public static float InnerIntToFloat(int v) => (float)v / InnerUnit;
}
