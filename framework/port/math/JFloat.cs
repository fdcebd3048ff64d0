/*
 * Boxes a float in an object and converts it to text and back. Implicit conversions in both
 * directions let callers mix the object with plain floats, while the static methods work on plain
 * floats alone. Text is written and read with the invariant culture, so the device's language
 * can't change the decimal point.
 */
using System.Globalization;

namespace zanvo.vexa.util;

/// <summary>A 32-bit fraction as an object, and its text forms.</summary>
public sealed class JFloat(float value) : Boxed<float>(value)
{
    public const float MAX_VALUE = float.MaxValue;
    /// <summary>
    /// The most negative finite value, about -3.4E38, not the smallest positive one.
    /// </summary>
    public const float MIN_VALUE = float.MinValue;
    public const float NaN = float.NaN;
    public const float POSITIVE_INFINITY = float.PositiveInfinity;
    public const float NEGATIVE_INFINITY = float.NegativeInfinity;

    public static implicit operator JFloat(float value) => new(value);

    /// <summary>
    /// Converting a null object throws a NullReferenceException.
    /// </summary>
    public static implicit operator float(JFloat value) => value.value_;

    public float FloatValue() => value_;

    public bool IsNaN() => float.IsNaN(value_);

    public static bool IsNaN(float v) => float.IsNaN(v);

    public bool IsInfinite() => float.IsInfinity(value_);

    public static bool IsInfinite(float v) => float.IsInfinity(v);

    public static string ToString(float v) => v.ToString(CultureInfo.InvariantCulture);

    public static float ValueOf(string s) => ParseFloat(s);

    /// <summary>Reads a number with "." as decimal point and "," between groups, without exponent.</summary>
    public static float ParseFloat(string s) => float.Parse(s, NumberStyles.Number, CultureInfo.InvariantCulture);
}
