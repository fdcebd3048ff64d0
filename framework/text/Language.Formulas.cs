#nullable enable
using System.Globalization;
using System.Text.RegularExpressions;

namespace zanvo.vexa.util;

/// <summary>
/// Translations that refer to others, so that translators write a word once: "=#12" is the whole text 12, and
/// "=MID(#12,1,-1)&amp;'2'" is text 12 without its last letter, followed by a 2.
/// </summary>
public static partial class Language
{
    private static readonly char[] formulaBlanks_ = [' ', '\u3000'];

    /// <summary>Texts that refer to each other in a circle stay as they are.</summary>
    private static void ResolveFormulas(LangPackRecord?[] records)
    {
        var open = new HashSet<int>();
        foreach (var record in records)
        {
            if (record != null)
            {
                Resolve(record, records, open);
            }
        }
    }

    private static void Resolve(LangPackRecord record, LangPackRecord?[] records, HashSet<int> open)
    {
        if (!record.To.Exists(line => FormulaPattern().IsMatch(line)) || !open.Add(record.Id))
        {
            return;
        }
        foreach (string line in record.To.ToArray())
        {
            foreach (Match reference in NumberPattern().Matches(FormulaPattern().IsMatch(line) ? line : ""))
            {
                if (Find(reference.Groups[1].Value, records) is { } other)
                {
                    Resolve(other, records, open);
                }
            }
        }
        for (int i = 0; i < record.To.Count; i++)
        {
            string line = record.To[i];
            if (ReferencePattern().Match(line) is { Success: true } whole)
            {
                if (Find(whole.Groups[1].Value, records) is { To.Count: > 0 } other && other != record && !FormulaPattern().IsMatch(other.To[0]))
                {
                    string[] text = [.. other.To];
                    record.To.Clear();
                    record.To.AddRange(text);
                }
                break;
            }
            if (FormulaPattern().IsMatch(line))
            {
                record.To[i] = Evaluate(PositionTag().Replace(line, "").TrimStart(formulaBlanks_)[1..], records);
            }
        }
        open.Remove(record.Id);
    }

    /// <summary>Puts the parts of a formula together, up to the first that is none.</summary>
    private static string Evaluate(string formula, LangPackRecord?[] records)
    {
        string result = "";
        for (string rest = formula.TrimStart(formulaBlanks_); PartPattern().Match(rest) is { Success: true } part; rest = rest[part.Length..].TrimStart(formulaBlanks_))
        {
            result += part.Groups["text"].Success ? part.Groups["text"].Value : Cut(part.Groups["cut"].Value, records);
        }
        return result;
    }

    /// <summary>A part of a text: source, where it begins, and how long it is or, below 0, what is left out at its end.</summary>
    private static string Cut(string arguments, LangPackRecord?[] records)
    {
        string[] parts = [.. arguments.Split(',').Select(part => part.Trim())];
        string source = parts[0].StartsWith('#') && Find(parts[0][1..], records) is { To: [var text, ..] } ? text : parts[0];
        int start = parts.Length > 1 ? int.Parse(parts[1], CultureInfo.InvariantCulture) : 1;
        start = Math.Clamp(start < 0 ? source.Length + start : start - 1, 0, source.Length);
        int length = parts.Length > 2 ? int.Parse(parts[2], CultureInfo.InvariantCulture) : source.Length;
        length = length < 0 || parts.Length > 2 && parts[2].StartsWith('-') ? source.Length - start + length : length;
        return source.Substring(start, Math.Clamp(length, 0, source.Length - start));
    }

    private static LangPackRecord? Find(string number, LangPackRecord?[] records) =>
        int.TryParse(number, CultureInfo.InvariantCulture, out int id) && id < records.Length ? records[id] : null;

    [GeneratedRegex(@"^(?:<po=[^>]+>)?[ \u3000]*=.*#\s*[0-9]+")]
    private static partial Regex FormulaPattern();

    [GeneratedRegex(@"^(?:<po=[^>]+>)?[ \u3000]*=\s*#\s*([0-9]+)\s*(?:</po>)?$")]
    private static partial Regex ReferencePattern();

    [GeneratedRegex("#([0-9]+)")]
    private static partial Regex NumberPattern();

    [GeneratedRegex(@"^(?:MID\s*\((?<cut>[^)]*)\)|&\s*'(?<text>[^']*)')", RegexOptions.IgnoreCase)]
    private static partial Regex PartPattern();
}
