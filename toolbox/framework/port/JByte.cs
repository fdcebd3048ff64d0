namespace zanvo.vexa.util;

/// <summary>A signed 8-bit number as an object, and its text forms.</summary>
public sealed class JByte(sbyte value) : Boxed<sbyte>(value)
{
    public const sbyte MAX_VALUE = sbyte.MaxValue;
    public const sbyte MIN_VALUE = sbyte.MinValue;

    public static implicit operator JByte(sbyte value) => new(value);

    public static implicit operator sbyte(JByte value) => value.value_;

    public sbyte ByteValue() => value_;

    public static sbyte ParseByte(string s) => Digits.Parse<sbyte>(s, 10);

    /// <summary>Reads digits of base 2, 10 or 16; those of base 2 and 16 are the number's bit pattern.</summary>
    public static sbyte ParseByte(string s, int radix) => Digits.Parse<sbyte>(s, radix);
}
