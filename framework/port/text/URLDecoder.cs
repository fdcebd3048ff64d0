/*
 * Gathers the whole text as bytes and decodes them together at the end, because one character may
 * be spread over several escapes: "%E3%81%82" is three bytes but a single あ.
 */
using System.Globalization;

namespace zanvo.vexa.util;

/// <summary>Decodes texts from addresses and forms.</summary>
public static class URLDecoder
{
    /// <summary>Throws <see cref="FormatException"/> when no hexadecimal byte follows an escape sign.</summary>
    public static string Decode(string s, string enc = "UTF-8")
    {
        var bytes = new List<byte>(s.Length);
        int i = 0;
        while (i < s.Length)
        {
            if (s[i] == '%')
            {
                // An escape cut short, as in "%4", parses an empty text instead, which raises the
                // FormatException.
                bytes.Add(byte.Parse(i + 2 < s.Length ? s.AsSpan(i + 1, 2) : "", NumberStyles.AllowHexSpecifier));
                i += 3;
                continue;
            }
            int end = s.IndexOf('%', i);
            string plain = s[i..(end < 0 ? s.Length : end)];
            // Only unescaped stretches turn a plus into a blank, so "%2B" stays a plus.
            bytes.AddRange(StringEx.GetBytes(plain.Replace('+', ' '), enc));
            i += plain.Length;
        }
        return JString.New([.. bytes], 0, bytes.Count, enc);
    }
}
