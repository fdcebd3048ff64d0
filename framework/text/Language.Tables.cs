using System.Text.RegularExpressions;

namespace zanvo.vexa.util;

/// <summary>The tables that texts are translated by: the game's and, outside Japanese, the built-in ones.</summary>
public static partial class Language
{
    /// <summary>The texts of the framework's own screens in several languages, named in the first row.</summary>
    private static readonly Lazy<string[][]> builtInRows_ = new(() => ReadRows("texts.txt"));

    private static Action translateTableMethod_;
    private static Dictionary<string, string> textTable_ = [], softlabelTable_ = [], builtInTexts_ = [], builtInSoftLabels_ = [];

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

    /// <summary>Sets the game's own way to its translations.</summary>
    public static void RegistTranslateTable(Action method) => translateTableMethod_ = method;

    /// <summary>Reads the game's translations: in its own way, or from "xls.dat".</summary>
    public static void LoadTranslateTable()
    {
        if (translateTableMethod_ != null)
        {
            translateTableMethod_();
        }
        else if (Storage.Read(Storage.MEDIA_RESOURCE, "xls.dat") is { } data)
        {
            LoadTranslateTable(new JarInflater(data));
        }
    }

    /// <summary>Reads "softkey.txt" and "text.txt" from an archive; without them nothing is translated.</summary>
    public static void LoadTranslateTable(JarInflater archive)
    {
        SetSoftLabelTable(Rows("softkey.txt"));
        SetTextTable(Rows("text.txt"));

        string[][] Rows(string file) => [.. (StringUtil.LoadStringArray(archive, file) ?? []).Select(line => line.Split('\t'))];
    }

    /// <summary>For developers: a page of the Japanese texts that the framework translates, in two columns.</summary>
    public static void DrawDisplay_BUILTIN_TRANSLATE_TABLE(Graphics g, int viewW, int viewH, int frame)
    {
        const int Line = 12;
        if (!Japanese())
        {
            return;
        }
        string[][] rows = builtInRows_.Value;
        int first = frame * (viewH / Line) * 2;
        g.SetColor(255, 255, 255, 0);
        for (int i = 0; i < viewH / Line * 2; i++)
        {
            g.DrawString(rows[1 + (first + i) % (rows.Length - 1)][0], i % 2 * (viewW / 2), i / 2 * Line);
        }
    }

    public static void ClearTextTable() => SetTextTable(null);

    public static void ClearSoftLabelTable() => SetSoftLabelTable(null);

    /// <summary>The framework's own texts in a language: by their Japanese or their English wording.</summary>
    /// <returns>Empty if there are none in that language.</returns>
    public static Dictionary<string, string> GetBuiltInLanguagePack(string code, bool jp)
    {
        var pack = new Dictionary<string, string>();
        string[][] rows = builtInRows_.Value;
        int column = ColumnOf(code);
        foreach (string[] row in rows.Skip(1))
        {
            if (column >= 0 && column < row.Length && row[jp ? 0 : 1] != "")
            {
                pack.TryAdd(row[jp ? 0 : 1], row[column]);
            }
        }
        return pack;
    }

    /// <summary>The column of a language with its country, or of the language alone. Singapore writes as China does, other regions as Taiwan.</summary>
    private static int ColumnOf(string code)
    {
        string[] codes = builtInRows_.Value[0];
        code = code.ToLowerInvariant() switch { "zh-sg" => "zh-cn", "zh" or "zh-hk" or "zh-mo" => "zh-tw", var other => other };
        int column = Array.FindIndex(codes, one => StringEx.EqualsIgnoreCase(one, code));
        return column >= 0 ? column : Array.FindIndex(codes, one => StringEx.EqualsIgnoreCase(one, code.Split('-')[0]));
    }

    /// <summary>Takes over the framework's own texts in the current language.</summary>
    public static void MakeBuiltInMultiLangTable()
    {
        string[][] texts = [], captions = [];
        if (!Japanese())
        {
            texts = BuiltInTexts();
            captions = ReadRows("softkeys.txt");
        }
        (builtInTexts_, builtInSoftLabels_) = (MakeTable(texts), MakeTable(captions));
        consoleTexts_ = new(ReadConsoleTexts);
    }

    /// <summary>In the language of a pack as far as the pack or the framework knows it, else in English.</summary>
    private static string[][] BuiltInTexts()
    {
        var own = GetBuiltInLanguagePack(GetLanguageCode(), true);
        var ofPack = BuiltInTextsOfPack().ToLookup(text => text.English, text => text.Text);
        return [.. GetBuiltInLanguagePack("en-US", true).Select(text => new[] { text.Key, ofPack[text.Value].FirstOrDefault() ?? own.GetValueOrDefault(text.Key, text.Value) })];
    }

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
    private static string Clean(string field) => PositionTag().Replace(field.Replace("\\t", "\t").Replace("\\n", "\n").Replace('\\', '¥'), "");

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
        if (!text.Contains('<'))
        {
            return text;
        }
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
