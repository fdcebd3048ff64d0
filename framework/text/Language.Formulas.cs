#nullable enable
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace zanvo.vexa.util;

/// <summary>
/// Translations that refer to others, so that translators write a word once: "=#12" is the whole text 12, and
/// "=MID(#12,1,-1)&amp;'2'" is text 12 without its last letter, followed by a 2.
/// </summary>
public static partial class Language
{
    /// <summary>No line of the game comes near this length, and nobody refers to a text that refers to another so many times over.</summary>
    private const int TEXT_MAX = 2000, DEPTH_MAX = 100;

    private static readonly char[] formulaBlanks_ = [' ', '\u3000'];

    private static bool IsFormula(string line) => FormulaPattern().IsMatch(line);

    [GeneratedRegex(@"^(?:<po=[^>]+>)?[ \u3000]*=.*#\s*[0-9]+")]
    private static partial Regex FormulaPattern();

    [GeneratedRegex(@"^(?:<po=[^>]+>)?[ \u3000]*=\s*#\s*([0-9]+)\s*(?:</po>)?$")]
    private static partial Regex ReferencePattern();

    [GeneratedRegex("#([0-9]+)")]
    private static partial Regex NumberPattern();

    [GeneratedRegex(@"\G[ \u3000]*(?:MID\s*\((?<cut>[^)]*)\)|&\s*'(?<text>[^']*)')", RegexOptions.IgnoreCase)]
    private static partial Regex PartPattern();

    /// <summary>
    /// Puts the texts of a pack in the place of its formulas. A text that isn't translated leaves those that refer to it untranslated; texts that
    /// refer to each other in a circle stay as they are.
    /// </summary>
    private sealed class Formulas(LangPackRecord?[] records)
    {
        private readonly HashSet<int> seen_ = [];

        /// <summary>How many letters have come of formulas. They may not be more than a pack could hold.</summary>
        private long letters_;

        public void Resolve()
        {
            foreach (var record in records)
            {
                Resolve(record, 0);
            }
        }

        private void Resolve(LangPackRecord? record, int depth)
        {
            if (record == null || !record.To.Exists(IsFormula) || !seen_.Add(record.Id))
            {
                return;
            }
            if (depth > DEPTH_MAX)
            {
                throw Wrong("<0>番の文は、ほかの文をたどりすぎています", record.Id);
            }
            foreach (string line in record.To.Where(IsFormula).ToArray())
            {
                foreach (Match reference in NumberPattern().Matches(line))
                {
                    Resolve(Find(reference.Groups[1].Value), depth + 1);
                }
            }
            Write(record);
        }

        private void Write(LangPackRecord record)
        {
            for (int i = 0; i < record.To.Count; i++)
            {
                string line = record.To[i];
                if (ReferencePattern().Match(line) is { Success: true } whole)
                {
                    Copy(Find(whole.Groups[1].Value)?.To ?? [], record);
                    return;
                }
                if (IsFormula(line))
                {
                    if (Evaluate(record.Id, PositionTag().Replace(line, "").TrimStart(formulaBlanks_)[1..]) is not { } text)
                    {
                        record.To.Clear();
                        return;
                    }
                    record.To[i] = text;
                }
            }
        }

        private void Copy(List<string> text, LangPackRecord record)
        {
            if (text is [var first, ..] && IsFormula(first))
            {
                return;
            }
            string[] lines = [.. text];
            Count(record.Id, lines.Sum(line => line.Length + 1));
            record.To.Clear();
            record.To.AddRange(lines);
        }

        /// <summary>Puts the parts of a formula together, up to the first that is none. Null when one of them isn't translated.</summary>
        private string? Evaluate(int id, string formula)
        {
            var result = new StringBuilder();
            for (var part = PartPattern().Match(formula); part.Success; part = PartPattern().Match(formula, part.Index + part.Length))
            {
                if ((part.Groups["text"].Success ? part.Groups["text"].Value : Cut(part.Groups["cut"].Value)) is not { } text)
                {
                    return null;
                }
                Check(id, result.Append(text).Length, TEXT_MAX);
            }
            Count(id, result.Length);
            return result.ToString();
        }

        /// <summary>A part of a text: source, where it begins, and how long it is or, below 0, what is left out at its end.</summary>
        private string? Cut(string arguments)
        {
            string[] parts = [.. arguments.Split(',').Select(part => part.Trim())];
            string? source = parts[0] is ['#', .. var number] && number.All(char.IsAsciiDigit) ? Find(number)?.To.FirstOrDefault() : parts[0];
            if (source == null)
            {
                return null;
            }
            int start = parts.Length > 1 ? int.Parse(parts[1], CultureInfo.InvariantCulture) : 1;
            start = Math.Clamp(start < 0 ? source.Length + start : start - 1, 0, source.Length);
            int length = parts.Length > 2 ? int.Parse(parts[2], CultureInfo.InvariantCulture) : source.Length;
            length = length < 0 || parts.Length > 2 && parts[2].StartsWith('-') ? source.Length - start + length : length;
            return source.Substring(start, Math.Clamp(length, 0, source.Length - start));
        }

        private LangPackRecord? Find(string number) =>
            int.TryParse(number, CultureInfo.InvariantCulture, out int id) && id < records.Length ? records[id] : null;

        private void Count(int id, int letters)
        {
            letters_ += letters;
            Check(id, letters_, PACK_MAX);
        }

        private static void Check(int id, long letters, int most)
        {
            if (letters > most)
            {
                throw Wrong("<0>番の文が、長すぎます", id);
            }
        }
    }
}
