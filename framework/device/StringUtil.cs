/*
 * Turns arrays of texts, nested up to three deep, into one string and back. Writing escapes each
 * text once, then joins level by level, each with its own mark. Reading splits at the outermost
 * mark first and unescapes only the innermost pieces.
 */
namespace zanvo.vexa.native.util;

/// <summary>Lists of texts in one text: in quotes, with marks between them. Null is an empty place.</summary>
public static class StringUtil
{
    private const string ESCAPES = ",&@\\";

    /// <summary>The marks between the lists of each depth, the innermost first.</summary>
    private const string MARKS = ",&@";

    public static string Escape(string text) =>
        text == null ? "" : $"\"{string.Concat(text.Select(letter => ESCAPES.Contains(letter) ? $"\\{letter}" : letter.ToString()))}\"";

    /// <summary>
    /// Drops the first and last character unseen, so quotes inside a text need no escape.
    /// </summary>
    public static string Unescape(string piece)
    {
        if (piece == "")
        {
            return null;
        }
        var text = new System.Text.StringBuilder();
        for (int i = 1; i < piece.Length - 1; i++)
        {
            // Steps over the backslash and takes the next character as it is, even another
            // backslash.
            i += piece[i] == '\\' ? 1 : 0;
            text.Append(piece[i]);
        }
        return text.ToString();
    }

    /// <summary>Splits at a mark that has no backslash before it.</summary>
    public static string[] Split(string src, char sep)
    {
        var pieces = new List<string>();
        int begin = 0;
        for (int i = 0; i < src.Length; i++)
        {
            if (src[i] == '\\')
            {
                // An escaped character can't split; its backslash stays in the piece for inner
                // splits and Unescape.
                i++;
            }
            else if (src[i] == sep)
            {
                pieces.Add(src[begin..i]);
                begin = i + 1;
            }
        }
        // The rest counts even when empty, so "" gives one piece, not none.
        return [.. pieces, src[begin..]];
    }

    public static string GetString(string[] list) => Join(list, 0, Escape);

    /// <summary>
    /// [["a"],["b",null]] becomes "a"&amp;"b",
    /// </summary>
    public static string GetString(string[][] lists) => Join(lists, 1, GetString);

    public static string GetString(string[][][] lists) => Join(lists, 2, GetString);

    public static string[] GetStrArray(string src) => Part(src, 0, Unescape);

    public static string[][] GetStrArray2(string src) => Part(src, 1, GetStrArray);

    public static string[][][] GetStrArray3(string src) => Part(src, 2, GetStrArray2);

    private static string Join<T>(T[] list, int depth, Func<T, string> write) => list == null ? null : string.Join(MARKS[depth], list.Select(write));

    private static T[] Part<T>(string src, int depth, Converter<string, T> read) => src == null ? null : Array.ConvertAll(Split(src, MARKS[depth]), read);
}
