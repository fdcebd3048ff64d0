namespace zanvo.vexa.util;

/// <summary>A 32-bit number as an object, and its text forms.</summary>
public sealed class JInteger(int value) : Boxed<int>(value)
{
    public const int MAX_VALUE = int.MaxValue;
    public const int MIN_VALUE = int.MinValue;

    public static implicit operator JInteger(int value) => new(value);

    public static implicit operator int(JInteger value) => value.value_;

    public int IntValue() => value_;

    public static int ParseInt(string s) => Digits.Parse<int>(s, 10);

    /// <summary>Reads digits of base 2, 10 or 16; those of base 2 and 16 are the number's bit pattern.</summary>
    public static int ParseInt(string s, int radix) => Digits.Parse<int>(s, radix);

    public static string ToString(int value) => Digits.Format(value, 10);

    public static string ToString(int value, int radix) => Digits.Format(value, radix);

    public static JInteger ValueOf(string s) => ParseInt(s);

    public static JInteger ValueOf(string s, int radix) => ParseInt(s, radix);

    /// <summary>The bits, as an unsigned number.</summary>
    public static string ToBinaryString(int value) => value.ToString("b");

    public static string ToOctalString(int value) => Convert.ToString(value, 8);

    public static string ToHexString(int value) => value.ToString("x");
}
