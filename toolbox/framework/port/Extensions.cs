using System.Globalization;

namespace zanvo.vexa.util;

/// <summary>Fractions as texts.</summary>
public static class Extensions
{
    /// <summary>What stands behind the decimal point, with the number's sign.</summary>
    public static float GetDecimals(this float v) => v - MathF.Truncate(v);

    public static double GetDecimals(this double v) => v - Math.Truncate(v);

    /// <summary>Writes a number with blanks before it, up to so many figures, and so many decimals; the rest is cut off.</summary>
    public static string ToString(this double v, int figures, int decimals)
    {
        string whole = ((long)v).ToString(CultureInfo.InvariantCulture).PadLeft(figures);
        long fraction = (long)(v.GetDecimals() * Math.Pow(10, decimals));
        return decimals < 1 ? whole : $"{whole}.{Math.Abs(fraction).ToString(CultureInfo.InvariantCulture).PadLeft(decimals, '0')}";
    }

    public static string ToString(this float v, int figures, int decimals) => ((double)v).ToString(figures, decimals);
}
