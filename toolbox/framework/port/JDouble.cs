/*
 * Wraps a double as an object through the Boxed base, with implicit conversions both ways, while
 * its static methods test, write and read plain doubles in the invariant culture.
 */
using System.Globalization;

namespace zanvo.vexa.util;

/// <summary>A 64-bit fraction as an object, and its text forms.</summary>
public sealed class JDouble(double value) : Boxed<double>(value)
{
    public const double MAX_VALUE = double.MaxValue;
    /// <summary>
    /// The most negative finite number, about -1.8E308, not the smallest one above zero.
    /// </summary>
    public const double MIN_VALUE = double.MinValue;
    public const double NaN = double.NaN;
    public const double POSITIVE_INFINITY = double.PositiveInfinity;
    public const double NEGATIVE_INFINITY = double.NegativeInfinity;

    public static implicit operator JDouble(double value) => new(value);

    /// <summary>
    /// Unwrapping null throws a NullReferenceException.
    /// </summary>
    public static implicit operator double(JDouble value) => value.value_;

    public double DoubleValue() => value_;

    public bool IsNaN() => double.IsNaN(value_);

    public static bool IsNaN(double v) => double.IsNaN(v);

    public bool IsInfinite() => double.IsInfinity(value_);

    public static bool IsInfinite(double v) => double.IsInfinity(v);

    /// <summary>
    /// Very large or tiny values come out with an exponent, 1E+20 for instance, which ParseDouble
    /// refuses with a FormatException.
    /// </summary>
    public static string ToString(double v) => v.ToString(CultureInfo.InvariantCulture);

    public static double ValueOf(string s) => ParseDouble(s);

    /// <summary>Reads a number with "." as decimal point and "," between groups, without exponent.</summary>
    public static double ParseDouble(string s) => double.Parse(s, NumberStyles.Number, CultureInfo.InvariantCulture);
}
