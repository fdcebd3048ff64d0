/*
 * Offers stateless number functions: the comparisons are written out here, while rounding, roots
 * and trigonometry go to System.Math. Clamp is built from Min and Max, so their treatment of NaN
 * decides what it has to check itself.
 */
namespace zanvo.vexa.util;

/// <summary>The common functions of numbers; angles are in radians.</summary>
public static class JMath
{
    public const double E = Math.E;
    public const double PI = Math.PI;

    /// <summary>The magnitude; the smallest number, which has none, stays as it is.</summary>
    public static int Abs(int a) => a < 0 ? -a : a;

    public static long Abs(long a) => a < 0 ? -a : a;

    /// <summary>
    /// NaN fails the comparison and is still NaN when negated; negative zero passes it and keeps
    /// its sign.
    /// </summary>
    public static float Abs(float a) => a >= 0 ? a : -a;

    public static double Abs(double a) => a >= 0 ? a : -a;

    public static int Max(int a, int b) => a >= b ? a : b;

    public static long Max(long a, long b) => a >= b ? a : b;

    /// <summary>
    /// A comparison with NaN is false, so b is returned: Max(NaN, 1) is 1, but Max(1, NaN) is NaN.
    /// </summary>
    public static float Max(float a, float b) => a >= b ? a : b;

    public static double Max(double a, double b) => a >= b ? a : b;

    public static int Min(int a, int b) => a <= b ? a : b;

    public static long Min(long a, long b) => a <= b ? a : b;

    public static float Min(float a, float b) => a <= b ? a : b;

    public static double Min(double a, double b) => a <= b ? a : b;

    /// <summary>Brings a value into a range; the lower end wins when the range is upside down.</summary>
    public static int Clamp(int val, int min, int max) => Max(Min(val, max), min);

    public static long Clamp(long val, long min, long max) => Max(Min(val, max), min);

    /// <summary>
    /// Without the check NaN would become a limit, since Min(NaN, max) returns max.
    /// </summary>
    public static float Clamp(float val, float min, float max) => float.IsNaN(val) ? val : Max(Min(val, max), min);

    public static double Clamp(double val, double min, double max) => double.IsNaN(val) ? val : Max(Min(val, max), min);

    /// <summary>
    /// Rounds towards positive infinity: -1.5 gives -1, where Floor gives -2.
    /// </summary>
    public static double Ceil(double a) => Math.Ceiling(a);

    public static double Floor(double a) => Math.Floor(a);

    public static double Cos(double a) => Math.Cos(a);

    public static double Sin(double a) => Math.Sin(a);

    public static double Tan(double a) => Math.Tan(a);

    public static double Sqrt(double a) => Math.Sqrt(a);

    public static double ToDegrees(double angrad) => angrad * 180 / PI;

    public static double ToRadians(double angdeg) => angdeg * PI / 180;
}
