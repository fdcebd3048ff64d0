using System.Text.RegularExpressions;

namespace zanvo.vexa.util;

/// <summary>The tables that texts are translated by: the game's and the built-in ones.</summary>
public static partial class Language
{
    private static readonly Lazy<string[][]> builtInRows_ = new(() => ReadRows("texts.txt"));
    private static readonly Lazy<Dictionary<string, string>> builtInTexts_ = new(() => MakeTable(builtInRows_.Value));
    private static readonly Lazy<Dictionary<string, string>> builtInSoftLabels_ = new(() => MakeTable(ReadRows("softkeys.txt")));

    private static Dictionary<string, string> textTable_ = [], softlabelTable_ = [];

    private static Dictionary<string, string> BuiltInTexts => builtInTexts_.Value;

    private static Dictionary<string, string> BuiltInSoftLabels => builtInSoftLabels_.Value;

    /// <summary>
    /// Sets the game's texts, as "text.txt" holds them: rows of a Japanese text and its translation. Line breaks are written
    /// "&lt;br&gt;" and TABs "\t"; the first of equal texts counts.
    /// </summary>
    public static void SetTextTable(string[][] textTable)
    {
        textTable_ = MakeTable(textTable ?? []);
        ClearCache();
    }

    /// <summary>Sets the game's captions of soft keys, as "softkey.txt" holds them.</summary>
    public static void SetSoftLabelTable(string[][] softlabelTable)
    {
        softlabelTable_ = MakeTable(softlabelTable ?? []);
        ClearCache();
    }

    public static void ClearTextTable() => SetTextTable(null);

    public static void ClearSoftLabelTable() => SetSoftLabelTable(null);

    /// <summary>Rows without a translation are left out.</summary>
    private static Dictionary<string, string> MakeTable(string[][] rows)
    {
        var table = new Dictionary<string, string>(rows.Length);
        foreach (string[] row in rows)
        {
            if (row.Length > 1 && row[0] != "")
            {
                table.TryAdd(Key(Clean(row[0])), CloseTags(Clean(row[1])));
            }
        }
        return table;
    }

    /// <summary>The place of a text is the caller's affair.</summary>
    private static string Clean(string field) => PositionTag().Replace(field.Replace("\\t", "\t").Replace('\\', '¥'), "");

    /// <summary>The form in which texts are compared: breaks, dashes and colours may be written in several ways.</summary>
    private static string Key(string text)
    {
        if (text.AsSpan().IndexOfAny('\n', '<', '～') < 0)
        {
            return text;
        }
        text = text.Replace("\r\n", "<br>").Replace("\n", "<br>").Replace('～', '〜');
        return ColorTag().Replace(text, tag => $"<co={TextLayout.ParseColor(tag.Groups[1].ValueSpan) & 0xFFFFFF:x6}>");
    }

    /// <summary>A translation that leaves a colour, size or style open would change the text behind it.</summary>
    private static string CloseTags(string text)
    {
        var open = new List<string>();
        foreach (Match tag in ScopeTag().Matches(text))
        {
            string closing = $"</{tag.Groups[2].Value}>";
            if (tag.Groups[1].Length == 0)
            {
                open.Add(closing);
            }
            else if (open.LastIndexOf(closing) is >= 0 and var last)
            {
                open.RemoveAt(last);
            }
        }
        return text + string.Concat(open);
    }

    /// <summary>The lines of a built-in table, cut at their TABs. Lines that begin with "#" explain something.</summary>
    private static string[][] ReadRows(string name)
    {
        using var reader = new StreamReader(typeof(Language).Assembly.GetManifestResourceStream(name));
        return [.. reader.ReadToEnd().Split('\n').Where(line => line != "" && line[0] != '#').Select(line => line.Split('\t'))];
    }

    [GeneratedRegex("<co=([^>]*)>")]
    private static partial Regex ColorTag();

    [GeneratedRegex("<(/?)(co|si|st)[=>]")]
    private static partial Regex ScopeTag();
}
