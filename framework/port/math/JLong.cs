namespace zanvo.vexa.util;

/// <summary>A 64-bit number as an object, and its text forms.</summary>
public sealed class JLong(long value) : Boxed<long>(value)
{
    public const long MAX_VALUE = long.MaxValue;
    public const long MIN_VALUE = long.MinValue;

    public static implicit operator JLong(long value) => new(value);

    public static implicit operator long(JLong value) => value.value_;

    public long LongValue() => value_;

    public static long ParseLong(string s) => Digits.Parse<long>(s, 10);

    /// <summary>Reads digits of base 2, 10 or 16; those of base 2 and 16 are the number's bit pattern.</summary>
    public static long ParseLong(string s, int radix) => Digits.Parse<long>(s, radix);

    public static string ToString(long value) => Digits.Format(value, 10);

    public static string ToString(long value, int radix) => Digits.Format(value, radix);
}
