namespace zanvo.vexa.util;

/// <summary>A UTF-16 unit as an object, and questions about units.</summary>
public sealed class JCharacter(char value) : Boxed<char>(value)
{
    public const char MAX_VALUE = char.MaxValue;
    public const char MIN_VALUE = char.MinValue;

    public static implicit operator JCharacter(char value) => new(value);

    public static implicit operator char(JCharacter value) => value.value_;

    public char CharValue() => value_;

    /// <summary>True for every decimal digit, full-width ones included.</summary>
    public static bool IsDigit(char ch) => char.IsDigit(ch);

    public static bool IsLowerCase(char ch) => char.IsLower(ch);

    public static bool IsUpperCase(char ch) => char.IsUpper(ch);

    public static char ToLowerCase(char ch) => char.ToLowerInvariant(ch);

    public static char ToUpperCase(char ch) => char.ToUpperInvariant(ch);
}
