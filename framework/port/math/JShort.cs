namespace zanvo.vexa.util;

/// <summary>A 16-bit number as an object, and its text forms.</summary>
public sealed class JShort(short value) : Boxed<short>(value)
{
    public const short MAX_VALUE = short.MaxValue;
    public const short MIN_VALUE = short.MinValue;

    public static implicit operator JShort(short value) => new(value);

    public static implicit operator short(JShort value) => value.value_;

    public short ShortValue() => value_;

    public static short ParseShort(string s) => Digits.Parse<short>(s, 10);

    /// <summary>Reads digits of base 2, 10 or 16; those of base 2 and 16 are the number's bit pattern.</summary>
    public static short ParseShort(string s, int radix) => Digits.Parse<short>(s, radix);
}
