using System.Globalization;
using System.Text.RegularExpressions;

namespace zanvo.vexa.util;

/// <summary>
/// Translations that come as packs. A pack is a table of "#number,text"; the number's record in the template says which
/// text that is and where it stands in the game's files.
/// </summary>
public static partial class Language
{
    /// <summary>The player's own translation, in the folder of his data.</summary>
    public const string CUSTOM_LANG_FILE = "_custom_lang_pack.csv";

    /// <summary>Larger numbers are refused, since the tables reach up to them.</summary>
    private const int RECORDS_MAX = 1_000_000;

    private const string MAKER = "Dremlin";

    /// <summary>A text to translate, line by line.</summary>
    public sealed class LangPackRecord(int id, string file = null)
    {
        public int Id => id;

        /// <summary>The game's file without its extension.</summary>
        public string File => file;

        /// <summary>Everywhere it stands in the file.</summary>
        public List<Position> Positions { get; } = [];

        public List<string> From { get; } = [];

        public List<string> To { get; } = [];

        public void AddPosition(int line, int segment) => Positions.Add(new(line, segment));
    }

    /// <summary>A field of a line, both counted from 0.</summary>
    public readonly record struct Position(int Line, int Segment);

    /// <summary>What a pack says about itself; what it doesn't say is null.</summary>
    public sealed class LanguagePackInfo
    {
        public string Author { get; internal set; }

        public string Code { get; internal set; }

        public string Title { get; internal set; }

        public string Appli { get; internal set; }

        public string Version { get; internal set; }

        public string Scale { get; internal set; }
    }

    /// <summary>Reads the lines at the head of a pack, as far as they can be read.</summary>
    public static LanguagePackInfo GetLanguagePackInfo(byte[] data)
    {
        var info = new LanguagePackInfo();
        if (data == null)
        {
            return info;
        }
        foreach (string line in JString.New(data).TrimStart('\uFEFF').Replace("\r", "").Split('\n'))
        {
            int comma = line.IndexOf(',');
            string key = comma < 0 ? "" : Unquote(line[..comma].Trim()).Trim().ToLowerInvariant();
            if (!key.StartsWith('@'))
            {
                break;
            }
            Describe(info, key, Unquote(line[(comma + 1)..]));
        }
        (info.Title, info.Author) = (GetTitle(info.Code) ?? info.Title, MAKER);
        return info;
    }

    /// <summary>What a language is called in its own letters, or null.</summary>
    public static string GetTitle(string code) => code?.ToLowerInvariant() switch
    {
        ['j', 'a', ..] => "日本語",
        "en" or "en-us" => "English",
        ['z', 'h', '-', 'c', 'n', ..] or ['z', 'h', '-', 's', 'g', ..] => "中文(简体)",
        ['z', 'h', '-', 'h', 'k', ..] => "中文(香港繁體)",
        ['z', 'h', ..] => "中文(繁體)",
        ['k', 'o', ..] => "한국어",
        _ => null,
    };

    public static Dictionary<string, List<LangPackRecord>> ReadTemplate(byte[] bin, out LangPackRecord[] records) =>
        ReadTemplate(StringUtil.GetString(bin).Replace("\r", ""), out records);

    /// <summary>Reads the texts that packs translate: lines of number, file, places and text. Without a number the text before goes on.</summary>
    /// <param name="records">By their numbers.</param>
    /// <returns>The same by their files.</returns>
    public static Dictionary<string, List<LangPackRecord>> ReadTemplate(string templateSource, out LangPackRecord[] records)
    {
        var files = new Dictionary<string, List<LangPackRecord>>();
        var table = new List<LangPackRecord>();
        LangPackRecord record = null;
        for (int at = 0; at < templateSource.Length;)
        {
            string id = Read(templateSource, ',', ref at).Trim(), file = Read(templateSource, ',', ref at).ToLowerInvariant();
            string places = Read(templateSource, ',', ref at), text = Read(templateSource, '\n', ref at);
            if (id != "")
            {
                record = new LangPackRecord(int.Parse(id, CultureInfo.InvariantCulture), file);
                foreach (string place in places.Trim().Split('&'))
                {
                    string[] numbers = place.Split('-');
                    record.AddPosition(JInteger.ParseInt(numbers[0]), JInteger.ParseInt(numbers[1]));
                }
                Set(table, record);
                if (!files.TryGetValue(file, out var list))
                {
                    files[file] = list = [];
                }
                list.Add(record);
            }
            record?.From.Add(text);
        }
        records = [.. table];
        return files;
    }

    /// <summary>The translations of a pack by their numbers. A text may have several lines, and one that comes again goes on.</summary>
    public static LangPackRecord[] ReadLangPackRecords(string langSource)
    {
        var table = new List<LangPackRecord>();
        LangPackRecord record = null;
        langSource = langSource.Replace("\r", "");
        for (int at = 0; at < langSource.Length;)
        {
            string key = Unquote(Read(langSource, ',', ref at)), value = Unquote(Read(langSource, '\n', ref at));
            if (key.StartsWith('#') && int.TryParse(key.AsSpan(1), CultureInfo.InvariantCulture, out int id))
            {
                record = (uint)id < table.Count ? table[id] : null;
                if (record == null)
                {
                    Set(table, record = new LangPackRecord(id));
                }
                record.To.Add(value);
            }
            else if (key == "")
            {
                record?.To.Add(value);
            }
        }
        return [.. table];
    }

    private static void Describe(LanguagePackInfo info, string key, string value)
    {
        switch (key)
        {
            case "@title":
                info.Title = value;
                break;
            case "@language":
                info.Code = OtherThanCode().Replace(value, "");
                break;
            case "@scale":
                info.Scale = value;
                break;
            case "@appli":
                info.Appli = value;
                break;
            case "@version":
                info.Version = VersionNumber().Match(value) is { Success: true } number ? number.Value : info.Version;
                break;
        }
    }

    /// <summary>Reads up to a mark and over it. Only the last line may end without one.</summary>
    private static string Read(string source, char mark, ref int at)
    {
        int start = at, end = source.IndexOf(mark, start);
        if (end < 0 && mark != '\n')
        {
            throw new InvalidDataException($"The table of texts has a line without a text: {source[start..].Trim()}");
        }
        end = end < 0 ? source.Length : end;
        at = end + 1;
        return source[start..end];
    }

    private static string Unquote(string field) => field is ['"', .., '"'] ? field[1..^1] : field;

    private static void Set(List<LangPackRecord> table, LangPackRecord record)
    {
        if (record.Id is < 0 or >= RECORDS_MAX)
        {
            throw new InvalidDataException($"There can't be a text {record.Id}.");
        }
        while (table.Count <= record.Id)
        {
            table.Add(null);
        }
        table[record.Id] = record;
    }

    [GeneratedRegex("[^A-Za-z-]")]
    private static partial Regex OtherThanCode();

    [GeneratedRegex("[0-9.]+")]
    private static partial Regex VersionNumber();
}
