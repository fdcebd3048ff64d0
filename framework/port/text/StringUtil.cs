using System.Collections;
using System.Text;
using System.Text.RegularExpressions;
using System.Text.Unicode;

namespace zanvo.vexa.util;

/// <summary>Splits, fills, pads and decodes texts.</summary>
public static partial class StringUtil
{
    public static string[] Split(string value, string sep, bool zeroSkip = false) => Split(value, sep, true, zeroSkip, false);

    /// <summary>
    /// Cuts a text into fields; an empty or absent one has none. With <paramref name="trim"/> the fields lose blanks
    /// and control characters at their ends, with <paramref name="escape"/> a backslash keeps a separator inside a field.
    /// </summary>
    public static string[] Split(string text, string sep, bool trim, bool excludeZeroLength, bool escape)
    {
        if (string.IsNullOrEmpty(text))
        {
            return [];
        }
        if (sep == "\n")
        {
            text = text.Replace("\r\n", "\n");
        }
        string[] fields = escape ? SplitEscaped(text, sep) : text.Split(sep);
        if (trim)
        {
            for (int i = 0; i < fields.Length; i++)
            {
                fields[i] = Trim(fields[i]);
            }
        }
        return excludeZeroLength ? Array.FindAll(fields, field => field.Length > 0) : fields;
    }

    public static int[] SplitIntegers(string src, string sep) => Array.ConvertAll(Split(src, sep, true), JInteger.ParseInt);

    /// <summary>Resolves "\t", "\n" and "\\"; any other character behind a backslash is dropped with it.</summary>
    public static string Escape(string text)
    {
        var result = new StringBuilder(text.Length);
        for (int i = 0; i < text.Length; i++)
        {
            if (text[i] != '\\')
            {
                result.Append(text[i]);
            }
            else if (++i < text.Length)
            {
                result.Append(text[i] switch { 't' => "\t", 'n' => "\n", '\\' => "\\", _ => "" });
            }
        }
        return result.ToString();
    }

    /// <summary>Replaces every occurrence; nothing happens when an argument is null.</summary>
    public static string Replace(string value, string oldStr, string newStr) =>
        oldStr == null || newStr == null ? value : value?.Replace(oldStr, newStr);

    /// <summary>Fills the places "&lt;0&gt;", "&lt;1&gt;" … of a text with parts that are separated by TABs, each translated.</summary>
    public static string Replace(string value, string args)
    {
        if (string.IsNullOrEmpty(args))
        {
            return value;
        }
        string[] parts = args.Split('\t');
        return value == null ? null : Place().Replace(value, place =>
            int.TryParse(place.Groups[1].ValueSpan, out int i) && i < parts.Length ? Language.TranslateText(parts[i], false) : place.Value);
    }

    /// <summary>Joins texts, arrays among them element by element.</summary>
    public static string Join(string sep, params object[] args)
    {
        var result = new StringBuilder();
        Join(result, sep, args);
        return result.ToString();
    }

    /// <summary>Appends texts, each behind a separator once there is something before it.</summary>
    public static void Join(StringBuilder sb, string sep, params object[] args) => Join(sb, sep, (IEnumerable)args);

    private static void Join(StringBuilder sb, string sep, IEnumerable args)
    {
        foreach (object arg in args)
        {
            if (arg is Array nested)
            {
                Join(sb, sep, (IEnumerable)nested);
                continue;
            }
            if (sb.Length > 0)
            {
                sb.Append(sep);
            }
            sb.Append(arg);
        }
    }

    /// <summary>
    /// Pads a text to a width in UTF-8 bytes, which is about its width on the screen: in front of it,
    /// or behind it with <paramref name="left"/>. A longer one stays whole.
    /// </summary>
    public static string FormatString(string value, int len, char padding = ' ', bool left = false)
    {
        int missing = len - Encoding.UTF8.GetByteCount(value);
        if (missing <= 0)
        {
            return value;
        }
        int width = Encoding.UTF8.GetByteCount([padding]);
        int total = value.Length + (missing + width - 1) / width;
        return left ? value.PadRight(total, padding) : value.PadLeft(total, padding);
    }

    public static string FormatString(long value, int len, char padding = ' ', bool left = false) =>
        FormatString(JString.ValueOf(value), len, padding, left);

    public static string Format(long value, int len, char padding = ' ', bool left = false) =>
        FormatString(value, len, padding, left);

    /// <summary>The text in full-width letters, digits and signs.</summary>
    public static string ToWideString(string text) => string.Create(text.Length, text, (wide, narrow) =>
    {
        for (int i = 0; i < wide.Length; i++)
        {
            wide[i] = narrow[i] is >= '!' and <= '~' ? (char)(narrow[i] + 0xFEE0) : narrow[i];
        }
    });

    /// <summary>The lines of a UTF-8 file in an archive, null when it isn't there.</summary>
    public static string[] LoadStringArray(JarInflater jar, string fileName, bool zeroSkip = false) =>
        jar.GetData(fileName) is { } bytes ? Split(JString.New(bytes), "\n", false, zeroSkip, false) : null;

    /// <summary>The lines of the rest of a UTF-8 stream.</summary>
    public static string[] LoadStringArray(InputStream stream, bool zeroSkip = false)
    {
        var bytes = new MemoryStream();
        ((Stream)stream).CopyTo(bytes);
        return Split(JString.New(bytes.ToArray()), "\n", false, zeroSkip, false);
    }

    /// <summary>The encoding of a stored text: UTF-8 whenever the bytes are well formed, else Shift_JIS.</summary>
    public static string GetCode(byte[] bytes) => Utf8.IsValid(bytes) ? "UTF-8" : "Shift_JIS";

    public static string GetString(byte[] bytes) => bytes == null ? null : JString.New(bytes, GetCode(bytes));

    private static string[] SplitEscaped(string text, string sep)
    {
        var fields = new List<string>();
        int start = 0;
        for (int end = text.IndexOf(sep); end >= 0; end = text.IndexOf(sep, end + sep.Length))
        {
            if (!IsEscaped(text.AsSpan(start, end - start)))
            {
                fields.Add(Unescape(text[start..end], sep));
                start = end + sep.Length;
            }
        }
        fields.Add(Unescape(text[start..], sep));
        return [.. fields];
    }

    private static bool IsEscaped(ReadOnlySpan<char> before) => (before.Length - before.TrimEnd('\\').Length) % 2 == 1;

    private static string Unescape(string field, string sep) => Escape(field.Replace("\\" + sep, sep));

    /// <summary>Unlike the platform's, this keeps full-width blanks, with which texts are laid out.</summary>
    private static string Trim(string text)
    {
        int start = 0;
        int end = text.Length;
        while (start < end && text[start] <= ' ')
        {
            start++;
        }
        while (end > start && text[end - 1] <= ' ')
        {
            end--;
        }
        return text[start..end];
    }

    [GeneratedRegex("<([0-9]+)>")]
    private static partial Regex Place();
}
