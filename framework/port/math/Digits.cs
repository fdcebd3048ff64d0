using System.Globalization;
using System.Numerics;

namespace zanvo.vexa.util;

/// <summary>Whole numbers in base 2, 10 and 16.</summary>
internal static class Digits
{
    /// <summary>Reads a number; digits of base 2 and 16 are its bit pattern and take no sign.</summary>
    public static T Parse<T>(string text, int radix) where T : INumberBase<T> => T.Parse(text, radix switch
    {
        2 => NumberStyles.AllowBinarySpecifier,
        10 => NumberStyles.Integer,
        16 => NumberStyles.AllowHexSpecifier,
        _ => throw new ArgumentOutOfRangeException(nameof(radix)),
    }, CultureInfo.InvariantCulture);

    /// <summary>Writes the sign and the digits of the magnitude.</summary>
    public static string Format(long value, int radix)
    {
        ulong magnitude = value < 0 ? 0 - (ulong)value : (ulong)value;
        return (value < 0 ? "-" : "") + magnitude.ToString(radix switch
        {
            2 => "b",
            10 => "d",
            16 => "x",
            _ => throw new ArgumentOutOfRangeException(nameof(radix)),
        }, CultureInfo.InvariantCulture);
    }
}
