/*
 * Turns bytes and values into strings. Numbers are written with the invariant culture, and bytes
 * are read as UTF-8 unless an encoding is named. GetEncoding resolves those names for
 * StringEx.GetBytes too, so writing and reading agree on Shift_JIS. Overloads for a whole array
 * drop a UTF-8 mark, those for a range decode exactly the bytes given.
 */
using System.Globalization;
using System.Text;

namespace zanvo.vexa.util;

/// <summary>Makes texts from bytes and values.</summary>
public static class JString
{
    /// <summary>
    /// Asking the provider directly works without registering it with Encoding first.
    /// </summary>
    private static readonly Encoding ShiftJis = CodePagesEncodingProvider.Instance.GetEncoding(932);

    public static string New() => "";

    /// <summary>
    /// A null value becomes an empty span and so an empty text, not an exception.
    /// </summary>
    public static string New(string value) => new(value.AsSpan());

    /// <summary>Reads UTF-8 and skips a byte-order mark.</summary>
    public static string New(byte[] bytes) => Encoding.UTF8.GetString(WithoutMark(bytes));

    public static string New(byte[] bytes, int off, int len) => Encoding.UTF8.GetString(bytes, off, len);

    public static string New(byte[] bytes, int off, int len, string enc) => GetEncoding(enc).GetString(bytes, off, len);

    public static string New(byte[] bytes, string enc) => GetEncoding(enc).GetString(WithoutMark(bytes));

    public static string GetSJIS(byte[] sjis_bytes, int offset, int length) => ShiftJis.GetString(sjis_bytes, offset, length);

    /// <summary>The character of a Shift_JIS code, 0 if there is none.</summary>
    public static ushort GetUnicode(ushort sjis)
    {
        // A larger code is split with its high byte first: 0x82A0 becomes 82 A0, which is あ.
        ReadOnlySpan<byte> code = sjis < 256 ? [(byte)sjis] : [(byte)(sjis >> 8), (byte)sjis];
        string text = ShiftJis.GetString(code);
        // U+FFFD and U+30FB count as signs of a failed decoding, but 0x8145 is the real code of
        // U+30FB and is let through. The pattern also demands exactly one character, so a pair
        // that decodes to two gives 0.
        return text is [not ('\uFFFD' or '\u30FB')] || sjis == 0x8145 ? text[0] : (ushort)0;
    }

    /// <summary>The encoding of that name; "Shift_JIS" means code page 932.</summary>
    internal static Encoding GetEncoding(string name) =>
        name.Equals("Shift_JIS", StringComparison.OrdinalIgnoreCase) ? ShiftJis : Encoding.GetEncoding(name);

    public static string ValueOf(bool b) => b.ToString();

    public static string ValueOf(char c) => c.ToString();

    public static string ValueOf(char[] data) => new(data);

    public static string ValueOf(char[] data, int offset, int count) => new(data, offset, count);

    public static string ValueOf(int i) => i.ToString(CultureInfo.InvariantCulture);

    public static string ValueOf(long l) => l.ToString(CultureInfo.InvariantCulture);

    public static string ValueOf(float f) => f.ToString(CultureInfo.InvariantCulture);

    public static string ValueOf(double d) => d.ToString(CultureInfo.InvariantCulture);

    public static string ValueOf(object obj) => obj?.ToString() ?? "null";

    /// <summary>
    /// The mark is the bytes EF BB BF, hence the 3; it goes whatever encoding the caller named.
    /// </summary>
    private static ReadOnlySpan<byte> WithoutMark(ReadOnlySpan<byte> bytes) =>
        bytes.StartsWith(Encoding.UTF8.Preamble) ? bytes[3..] : bytes;
}
