#nullable enable
using System.Text;
using Noren.Host;

namespace zanvo.vexa.util;

/// <summary>
/// Makes a language pack the language of the game. Its texts stand in place of the English ones: files are changed while they are read,
/// so that nobody who reads them notices.
/// </summary>
public static partial class Language
{
    /// <summary>The texts that a pack can translate, with their numbers and places.</summary>
    public const string TEMPLATE = "language_pack_template_en.txt";

    /// <summary>The folder for the player's own packs, in the folder of his data.</summary>
    public const string PACK_FOLDER = "languages";

    /// <summary>The framework's own texts, as templates call their file.</summary>
    private const string BUILT_IN = "lib.language";

    /// <summary>Larger packs aren't read. One with all texts of the game has half a megabyte.</summary>
    private const int PACK_MAX = 8 << 20;

    /// <summary>Letters may shrink so far, in percent, before a translation that is longer than the English is cut.</summary>
    private const int SCALE_MIN = 75, SCALE_KEPT = 95, SCALE_THAI = 85;

    /// <summary>Texts of such a length, and so many of them, tell how long a translation is.</summary>
    private const int SAMPLE_MIN = 50, SAMPLE_MAX = 199, SAMPLES = 20;

    private static Pack? pack_;

    /// <summary>What a pack brought, once it has been read as a whole.</summary>
    /// <param name="Places">By the game's file, then by the line: the texts of the pack that stand there, the last field first.</param>
    private sealed record Pack(LanguagePackInfo Info, LangPackRecord?[] Records, Dictionary<string, ILookup<int, (int Segment, LangPackRecord Record)>> Places);

    /// <summary>What was wrong with the pack that was refused last, for the player; null if nothing was.</summary>
    public static string? LanguagePackFault { get; private set; }

    /// <summary>Switches to a language, for good if wanted. What the game has read before has to be read anew.</summary>
    /// <param name="file"><see cref="ZANVO_JAPANESE"/>, <see cref="ZANVO_ENGLISH"/> or a pack, as the list of languages names them.</param>
    /// <param name="data">The pack, if it comes from elsewhere.</param>
    /// <returns>False if the pack can't be read: then nothing has changed, and <see cref="LanguagePackFault"/> says why.</returns>
    public static bool SetLanguagePack(string file, byte[]? data, bool save)
    {
        LanguagePackFault = null;
        try
        {
            if (file is ZANVO_JAPANESE or ZANVO_ENGLISH)
            {
                LoadLanguagePack(null, null);
                wanted_ = file == ZANVO_JAPANESE ? JAPANESE : ENGLISH;
            }
            else
            {
                string[] parts = IsOwnPack(file) ? [file] : file.Split(',');
                LoadLanguagePack(
                    data ?? ReadPack(parts[0]) ?? throw new InvalidDataException(TranslateText("ファイルがありません", true)),
                    parts.Length > 1 ? ReadPack(parts[1]) : null);
            }
        }
        catch (Exception e) when (e is InvalidDataException or FormatException or OverflowException or IOException or NotPermitException)
        {
            LanguagePackFault = e.Message;
            return false;
        }
        if (save)
        {
            PlayerPrefs.SetString(PREF_LANG_PACK, file);
            PlayerPrefs.SetInt(PREF_USER_CHANGED, 1);
            PlayerPrefs.SetString(PREF_LAST_LOCALE, JLocale.GetDefault().ToString());
            PlayerPrefs.Save();
        }
        Decide();
        AssetReader.LanguageFolders = GetResourceFolders();
        return true;
    }

    /// <summary>Reads a pack and makes it the language; null ends the one there was. A pack that can't be read changes nothing.</summary>
    /// <param name="partialData">A pack that this one completes.</param>
    public static void LoadLanguagePack(byte[]? data, byte[]? partialData)
    {
        if (data == null)
        {
            pack_ = null;
            Font.SetScale(100);
            return;
        }
        byte[] template = Storage.Read(Storage.MEDIA_RESOURCE, TEMPLATE) ?? throw new InvalidDataException($"{TEMPLATE} is missing.");
        var files = ReadTemplate(template, out var records);
        foreach (byte[]? part in (byte[]?[])[partialData, data])
        {
            if (part != null)
            {
                Fill(records, DecodePack(part));
            }
        }
        var info = GetLanguagePackInfo(data);
        if (info.Code == null && !Array.Exists(records, record => record?.To.Count > 0))
        {
            throw new InvalidDataException(TranslateText("このゲームの文が、ひとつもありません", true));
        }
        new Formulas(records).Resolve();
        var places = files.ToDictionary(file => file.Key, file => file.Value
            .SelectMany(record => record.Positions, (record, place) => (place, record)).Where(entry => entry.record.To.Count > 0)
            .OrderByDescending(entry => entry.place.Segment).ToLookup(entry => entry.place.Line, entry => (entry.place.Segment, entry.record)));
        pack_ = new(info, records, places);
        Font.SetScale(ScaleOf(info, files.GetValueOrDefault("text")));
    }

    /// <summary>Puts the pack's texts into one of the game's files. Whatever else is read stays as it is.</summary>
    /// <param name="file">The name without its folders tells what it is.</param>
    public static byte[] ConvertLanguagePack(string file, byte[] data)
    {
        if (pack_ == null || !file.EndsWith(".txt", StringComparison.OrdinalIgnoreCase)
            || !pack_.Places.TryGetValue(Path.GetFileNameWithoutExtension(file).ToLowerInvariant(), out var places))
        {
            return data;
        }
        string[] lines = JString.New(data).Split('\n');
        for (int i = 0; i < lines.Length; i++)
        {
            lines[i] = Convert(lines[i], places[i]);
        }
        return Encoding.UTF8.GetBytes(string.Join('\n', lines));
    }

    /// <summary>The packs that the player has put into his folder: title, file and code of each.</summary>
    public static string[][] GetOwnLanguagePacks() => [.. OwnPacks.GetFiles()
        .Where(name => name.EndsWith(".csv", StringComparison.OrdinalIgnoreCase)).Order(StringComparer.OrdinalIgnoreCase).Select(Describe)];

    /// <summary>Where the player puts them. The folder is there from now on.</summary>
    public static string GetOwnLanguageFolder() =>
        Directory.CreateDirectory(Path.Combine(Machine.System.DataFolder, PACK_FOLDER)).FullName;

    private static FolderStorage OwnPacks => new(Path.Combine(Machine.System.DataFolder, PACK_FOLDER));

    private static string[] Describe(string name)
    {
        var info = new LanguagePackInfo();
        try
        {
            info = GetLanguagePackInfo(OwnPacks.GetSize(name) <= PACK_MAX ? OwnPacks.Read(name) : null);
        }
        catch (Exception e) when (e is IOException or NotPermitException)
        {
            // A spreadsheet may have it open. Whoever chooses it is told so.
            Log.Info($"{name} can't be read", e);
        }
        return [string.IsNullOrWhiteSpace(info.Title) ? Path.GetFileNameWithoutExtension(name) : info.Title, $"{PACK_FOLDER}/{name}", info.Code ?? ""];
    }

    /// <summary>It is one file, whatever the player has called it; those of the game may have two, with a comma between them.</summary>
    private static bool IsOwnPack(string file) => file.StartsWith(PACK_FOLDER + "/", StringComparison.Ordinal);

    /// <summary>The player's own packs lie in a folder, the game's in an archive.</summary>
    private static byte[]? ReadPack(string file) =>
        IsOwnPack(file) ? ReadOwnPack(file[(PACK_FOLDER.Length + 1)..])
        : Storage.Read(Storage.MEDIA_RESOURCE, ARCHIVE) is { } archive ? new JarInflater(archive).GetPlainData(file) : null;

    private static byte[]? ReadOwnPack(string name) => OwnPacks.GetSize(name) <= PACK_MAX ? OwnPacks.Read(name) : throw TooLarge();

    private static InvalidDataException TooLarge() => new(TranslateText("ファイルが大きすぎます", true));

    /// <summary>A spreadsheet that saves in another encoding would show the player broken letters.</summary>
    private static string DecodePack(byte[] data)
    {
        if (data.Length > PACK_MAX)
        {
            throw TooLarge();
        }
        try
        {
            return new UTF8Encoding(false, true).GetString(data).TrimStart('\uFEFF').Replace("\r", "");
        }
        catch (DecoderFallbackException)
        {
            throw new InvalidDataException(TranslateText("文字コードがUTF-8ではありません", true));
        }
    }

    /// <summary>Takes over the texts of a pack. A later line for the same text replaces the earlier one.</summary>
    private static void Fill(LangPackRecord?[] records, string source)
    {
        LangPackRecord? record = null;
        for (int at = 0, line = 1; at < source.Length;)
        {
            int start = at, comma = source.IndexOf(',', at), end = source.IndexOf('\n', at);
            end = end < 0 ? source.Length : end;
            if (comma < 0 || comma > end)
            {
                throw Wrong("<0>行目に「,」がありません", line);
            }
            string key = Unquote(source[start..comma]), text = Unquote(source[(comma + 1)..end]);
            if (text.Length > TEXT_MAX)
            {
                throw Wrong("<0>行目の文が、長すぎます", line);
            }
            if (key.StartsWith('#') && int.TryParse(key.AsSpan(1), out int id))
            {
                if (id < 0 || id >= RECORDS_MAX)
                {
                    throw Wrong("<0>行目の番号は、使えません", line);
                }
                record = id < records.Length ? records[id] : null;
                record?.To.Clear();
                record?.To.Add(WithPlace(text, record.From[0]));
            }
            else if (key == "")
            {
                record?.To.Add(WithPlace(text, record.From[0]));
            }
            (at, line) = (end + 1, line + 1);
        }
    }

    private static InvalidDataException Wrong(string reason, int line) => new(LT(reason, line));

    /// <summary>A translation stands where its source does; translators needn't write that down.</summary>
    private static string WithPlace(string text, string source)
    {
        string place = PositionTag().Match(source).Value;
        while (place != "" && text.StartsWith(place, StringComparison.Ordinal))
        {
            text = text[place.Length..];
        }
        string end = source.EndsWith("</po>", StringComparison.Ordinal) && !text.EndsWith("</po>", StringComparison.Ordinal) ? "</po>" : "";
        return place + text.Replace("\"\"", "\"") + end;
    }

    /// <summary>Replaces fields of a line. A translation may have more or fewer fields than its source.</summary>
    private static string Convert(string line, IEnumerable<(int Segment, LangPackRecord Record)> texts)
    {
        List<string>? fields = null;
        foreach (var (segment, record) in texts)
        {
            fields ??= [.. line.Split('\t')];
            if (segment + record.From.Count <= fields.Count)
            {
                fields.RemoveRange(segment, record.From.Count);
                fields.InsertRange(segment, record.To);
            }
        }
        return fields == null ? line : string.Join('\t', fields);
    }

    /// <summary>The framework's texts in the pack, by their English.</summary>
    private static IEnumerable<(string English, string Text)> BuiltInTextsOfPack() =>
        pack_ == null ? [] : pack_.Records.Where(record => record is { File: BUILT_IN, To.Count: > 0 }).Select(record => (record!.From[0], record.To[0]));

    /// <summary>How large letters are, in percent: as the pack says, or so that its texts take about as much room as the English ones.</summary>
    private static int ScaleOf(LanguagePackInfo info, List<LangPackRecord>? texts)
    {
        int scale = 100;
        if (StringEx.EqualsIgnoreCase(info.Scale?.Trim() ?? "auto", "auto"))
        {
            var candidates = (texts ?? []).Where(text => text is { From: [{ Length: >= SAMPLE_MIN and <= SAMPLE_MAX }], To.Count: 1 }).ToArray();
            var letters = new Font();
            int[] ratios = [.. candidates.Where((_, i) => i % Math.Max(candidates.Length / SAMPLES, 1) == 0)
                .Select(text => (letters.StringWidth(TextLayout.RemoveTag(text.From[0])), letters.StringWidth(TextLayout.RemoveTag(text.To[0]))))
                .Select(width => width.Item2 == 0 ? 0 : width.Item1 * 100 / width.Item2)];
            int ratio = ratios.Length == 0 ? 100 : (int)ratios.Average();
            scale = ratio > SCALE_KEPT ? 100 : Math.Max(ratio, SCALE_MIN);
        }
        else if (int.TryParse(info.Scale!.Trim().TrimEnd('%'), out int wanted) && wanted > 0)
        {
            scale = wanted;
        }
        return info.Code?.StartsWith("th", StringComparison.OrdinalIgnoreCase) == true ? scale * SCALE_THAI / 100 : scale;
    }

    /// <summary>Where files of the language lie, the best first. Packs have the English pictures unless there are others.</summary>
    private static string[] GetResourceFolders() =>
        pack_?.Info.Code is { Length: > 0 } code ? [.. new[] { code, code.Split('-')[0], GetFolder() }.Distinct()] : [GetFolder()];
}
