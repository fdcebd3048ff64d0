using System.Text.RegularExpressions;

namespace Noren.Content.Tables;

/// <summary>
/// One Japanese and one English word for a thing. Texts quote it as {闘技場}, so that a lesson always names a button as it is written.
/// </summary>
public sealed partial class Glossary
{
    /// <param name="Others">Words of both languages that nobody should read for it.</param>
    public sealed record Term(Cell Word, string English, string[] Others);

    private readonly Dictionary<string, Term> terms = [];
    private readonly Dictionary<string, Place> quotes = [];

    public IEnumerable<Term> Terms => terms.Values;

    /// <summary>The quoted words, with the places where they are first quoted.</summary>
    public IEnumerable<(string Word, Place Place)> Quotes => quotes.Select(quote => (quote.Key, quote.Value));

    /// <param name="lines">Word, English and other words, two blanks or more between them.</param>
    public Glossary(IEnumerable<Cell> lines, Results results)
    {
        foreach (var line in lines)
        {
            string[] cells = ColumnGap().Split(line.Text);
            if (cells.Length is < 2 or > 3)
            {
                results.Report(line.Place, "A line is: Japanese, English, and maybe other words, with two blanks or more between them");
            }
            else if (!terms.TryAdd(cells[0], new Term(line with { Text = cells[0] }, cells[1], cells.Length > 2 ? cells[2].Split(", ") : [])))
            {
                results.Report(line.Place, $"\"{cells[0]}\" comes twice");
            }
        }
    }

    /// <summary>A text with what it quotes.</summary>
    public string Fill(Cell text, bool inEnglish = false) => QuotePattern().Replace(text.Text, quote =>
    {
        string word = quote.Groups["word"].Value;
        quotes.TryAdd(word, text.Place);
        return !terms.TryGetValue(word, out var term) ? throw text.Error($"The glossary has no \"{word}\"") : inEnglish ? term.English : word;
    });

    [GeneratedRegex(" {2,}")]
    private static partial Regex ColumnGap();

    [GeneratedRegex("{(?<word>[^}]+)}")]
    private static partial Regex QuotePattern();
}
