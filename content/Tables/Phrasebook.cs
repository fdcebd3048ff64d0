namespace Noren.Content.Tables;

/// <summary>Entries of words that the game reads as rows of numbers: what something is, then its values.</summary>
public sealed class Phrasebook
{
    private readonly Dictionary<string, (int Code, Value[] Values)> phrases = [];

    /// <param name="phrase">One word or several.</param>
    public Phrasebook Add(int code, string phrase, params Value[] values)
    {
        phrases[phrase] = (code, values);
        return this;
    }

    /// <summary>The rows of a cell, one an entry.</summary>
    /// <param name="lead">Values before the words that say what an entry is.</param>
    public IEnumerable<int[]> ReadAll(Cell cell, Library library, params Value[] lead) =>
        [.. Column.Entries(cell).Select(entry => Read(entry, library, lead))];

    /// <summary>The row of an entry; the longest known beginning tells what it is.</summary>
    public int[] Read(Cell entry, Library library, params Value[] lead)
    {
        Cell[] words = [.. entry.Split(' ')];
        for (int end = words.Length; end > lead.Length; end--)
        {
            string beginning = string.Join(' ', words[lead.Length..end].Select(word => word.Text));
            if (phrases.TryGetValue(beginning, out var phrase))
            {
                int[] first = Row(entry, words.AsSpan(0, lead.Length), lead, library);
                return [.. first, phrase.Code, .. Row(entry, words.AsSpan(end), phrase.Values, library)];
            }
        }
        throw entry.Error($"\"{entry.Text}\" says none of: {string.Join(", ", phrases.Keys)}");
    }

    /// <summary>The records that a row names.</summary>
    public IEnumerable<(string Table, int Number)> RecordsIn(int[] row)
    {
        var values = phrases.Values.FirstOrDefault(phrase => phrase.Code == row[0]).Values;
        return values is not [.., var last] ? [] : row.Skip(1).Select((number, i) => (i < values.Length ? values[i] : last, number))
            .Where(value => value.Item1.Table != null).Select(value => (value.Item1.Table!, value.number));
    }

    internal static int[] Row(Cell entry, ReadOnlySpan<Cell> words, Value[] values, Library library)
    {
        int length = values.Length > 0 && values[^1].Repeats ? Math.Max(words.Length, values.Length) : values.Length;
        if (words.Length > length)
        {
            throw words[length].Error($"\"{words[length].Text}\" is one word too many");
        }
        int[] row = new int[length];
        for (int i = 0; i < length; i++)
        {
            var value = values[Math.Min(i, values.Length - 1)];
            row[i] = (int)(i < words.Length ? value.Read(words[i], library)
                : value.Usual ?? throw entry.Error($"\"{entry.Text}\" is too short"));
        }
        return row;
    }
}
