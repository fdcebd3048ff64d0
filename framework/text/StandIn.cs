#nullable enable
using System.Text;

namespace zanvo.vexa.util;

/// <summary>Letters that stand for others: as many, as long and of the same kind, so that all goes as before and nobody learns what was written.</summary>
public static class StandIn
{
    /// <summary>Signs that aren't letters stay: they decide whether a text can be taken.</summary>
    public static string Of(string text)
    {
        byte[] letters = Encoding.UTF8.GetBytes(text);
        Replace(letters);
        return Encoding.UTF8.GetString(letters);
    }

    /// <param name="text">In UTF-8.</param>
    public static void Replace(Span<byte> text)
    {
        for (int at = 0, length; at < text.Length; at += length)
        {
            var letter = text[at] switch
            {
                >= 0xF0 => "🍜"u8,
                >= 0xE0 => "あ"u8,
                >= 0xC0 => "é"u8,
                var sign when char.IsAsciiDigit((char)sign) => "0"u8,
                var sign when char.IsAsciiLetter((char)sign) => "x"u8,
                _ => [],
            };
            length = Math.Max(letter.Length, 1);
            letter.CopyTo(text[at..]);
        }
    }
}
