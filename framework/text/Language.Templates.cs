#nullable enable
using System.Text;

namespace zanvo.vexa.util;

/// <summary>Makes the pack that translators begin with: all texts of the game, to be written over.</summary>
public static partial class Language
{
    /// <summary>What a text may end with to be one of several that are counted.</summary>
    private static readonly char[] footerLetters_ = [.. "+-0123456789ⅠⅡⅢⅣⅤⅥⅦⅧⅨⅩ"];

    /// <summary>Writes a pack whose texts are those of a template. What follows from an earlier text refers to it.</summary>
    /// <param name="templateSource">As <see cref="ReadTemplate(string, out LangPackRecord[])"/> reads it.</param>
    /// <param name="title">What the language is called.</param>
    /// <param name="earlier">A translation for an earlier version. What it has is taken over, and its translator only writes what is new.</param>
    public static string MakeLangPackTemplate(string templateSource, string title, string code, byte[]? earlier = null)
    {
        LangPackRecord[] records = [.. ReadTemplate(templateSource, out var numbered).Values.SelectMany(file => file)];
        if (earlier != null)
        {
            Fill(numbered, DecodePack(earlier));
            foreach (var record in records.Where(record => record.To.Exists(line => LeadsNowhere(line, numbered))))
            {
                record.To.Clear();
            }
        }
        var head = GetLanguagePackInfo(earlier);
        var formulas = OptimizeLanguagePack(records);
        var pack = new StringBuilder();
        AddLine("@title", head.Title ?? title);
        AddLine("@language", head.Code ?? code);
        AddLine("@scale", head.Scale ?? "auto");
        foreach (var record in records)
        {
            string[] lines = record.To.Count == 0 && formulas.TryGetValue(record.Id, out string? formula)
                ? [formula] : [.. (record.To.Count > 0 ? record.To : record.From).Select(line => PlaceTags().Replace(line, ""))];
            for (int i = 0; i < lines.Length; i++)
            {
                AddLine(i == 0 ? Reference(record) : "", lines[i]);
            }
        }
        return pack.ToString();

        void AddLine(string key, string text) => pack.Append($"\"{key}\",\"{text.Replace("\"", "\"\"")}\"\n");
    }

    /// <summary>A line took its text from another one that this version doesn't have any more.</summary>
    private static bool LeadsNowhere(string line, LangPackRecord?[] records) => IsFormula(line)
        && NumberPattern().Matches(line).Any(text => !int.TryParse(text.Groups[1].ValueSpan, out int id) || records.ElementAtOrDefault(id) == null);

    /// <summary>What can be had from an earlier text: the same one, or one that differs by the number at its end.</summary>
    /// <returns>The formulas by the numbers of their texts.</returns>
    public static Dictionary<int, string> OptimizeLanguagePack(IEnumerable<LangPackRecord> records)
    {
        var first = new Dictionary<string, (string Id, string Footer)>();
        var formulas = new Dictionary<int, string>();
        foreach (var record in records)
        {
            if (record is not { From: [var source] } || source.TrimEnd(footerLetters_) is not { Length: > 0 } text)
            {
                continue;
            }
            string footer = source[text.Length..];
            if (first.TryAdd(text, (Reference(record), footer)))
            {
                continue;
            }
            var (id, ofFirst) = first[text];
            formulas[record.Id] = footer == ofFirst ? $"={id}" : $"=MID({id},1,-{ofFirst.Length})&'{footer}'";
        }
        return formulas;
    }

    private static string Reference(LangPackRecord record) => $"#{record.Id:000000}";
}
