using System.Globalization;

namespace Noren.Content.Tables;

/// <summary>A record while it is packed.</summary>
public sealed record Entry(Library Library, TableSource.Record Source)
{
    public int Number => Source.Number;

    /// <summary>Another cell of the record; "none" when it is left out.</summary>
    public Cell this[string column] => Source.Cells.TryGetValue(column, out var cell) ? cell : new Cell("none", Source.Place);
}

/// <summary>A column of a table: how its cell is written and which fields the game reads for it.</summary>
/// <param name="Heading">The column's name, and the fields of the game's record that it fills; without them it fills the field of that name.</param>
/// <param name="Usual">What the cell means when it is "-" or the heading lacks the column; null when it is needed.</param>
public sealed record Column(string Heading, string? Usual, Func<Cell, Entry, IEnumerable<string>> Pack)
{
    public string Name { get; } = Heading.Split(' ')[0];

    public string[] Fields { get; } = Heading.Split(' ') is [_, .. { Length: > 0 } fields] ? fields : [Heading + "_"];

    /// <summary>The chance of what is sure: draws go from 0 to 100.</summary>
    private const int Sure = 101;

    /// <summary>A single number.</summary>
    public static Column One(string name, Value value, string? usual = null) =>
        new(name, usual, (cell, entry) => [Field(value.Read(cell, entry.Library))]);

    /// <summary>Numbers with blanks between them, behind their count.</summary>
    public static Column Many(string name, Value value, int? count = null, string? usual = null) => new(name, usual, (cell, entry) =>
    {
        long[] numbers = cell.Text == "none" ? [] : [.. cell.Split(' ').Select(word => value.Read(word, entry.Library))];
        return count is null || count == numbers.Length ? Counted(numbers)
            : throw cell.Error($"{numbers.Length} values instead of {count}");
    });

    /// <summary>The values of those words that are named, "word 5", and 0 for the others.</summary>
    public static Column Named(string name, string words, string? usual = "none") =>
        new(name, usual, (cell, _) => Counted([.. Lines(cell, words).Select(line => line.From)]));

    /// <summary>Values that grow: "word 10>80" for those that aren't 0.</summary>
    public static Column Growths(string name, string words) => new(name, "none", (cell, _) =>
    {
        var lines = Lines(cell, words);
        return [Field(lines.Length), .. lines.SelectMany(line => Counted([line.From, line.To]))];
    });

    /// <summary>A value that grows from the first level to its aim: "10>80", or "10" when it doesn't.</summary>
    public static Column Growth(string name, string? usual = null) => new(name, usual, (cell, _) =>
    {
        var (from, to) = Line(cell);
        return [Field(from), Field(to)];
    });

    /// <summary>Rows of numbers, one an entry; entries are parted by commas.</summary>
    public static Column Rows(string name, string? usual, params Value[] values) => new(name, usual, (cell, entry) =>
        Table(Entries(cell).Select(row => Phrasebook.Row(row, [.. row.Split(' ')], values, entry.Library))));

    /// <summary>Rows that say what they are, maybe behind some numbers.</summary>
    public static Column Phrases(string name, string? usual, Phrasebook book, params Value[] lead) =>
        new(name, usual, (cell, entry) => Table(book.ReadAll(cell, entry.Library, lead)));

    /// <summary>
    /// Phrases that share a hundred: each has the part from the number before it up to its own, and the last one ends with 101. The game
    /// draws for one after the other, so each gets its part of what is left.
    /// </summary>
    public static Column Shares(string name, Phrasebook book, Value share) => new(name, null, (cell, entry) =>
    {
        int[][] rows = [.. book.ReadAll(cell, entry.Library, share)];
        int taken = 0;
        return Table(Array.ConvertAll(rows, row =>
        {
            int end = row[0], chance = taken < Sure && end > taken ? (int)Math.Round(Sure * (double)(end - taken) / (Sure - taken)) : 0;
            taken = end;
            return (int[])[chance, .. row[1..]];
        }));
    });

    /// <summary>Flags, of which the named ones are set.</summary>
    public static Column Flags(string name, string words) => new(name, "none", (cell, entry) =>
    {
        long[] flags = [.. words.Split(' ').Select(_ => 1L)];
        var choice = Value.Choice(words);
        foreach (var word in cell.Text == "none" ? [] : cell.Split(' '))
        {
            flags[choice.Read(word, entry.Library)] = 0;
        }
        return Counted(flags);
    });

    /// <summary>A text that the game shows.</summary>
    /// <param name="width">The room for a line, of which a full-width letter takes 12; 0 when there is plenty.</param>
    public static Column Text(string name, int width = 0, int lines = 1, string? usual = null) =>
        new(name, usual, (cell, entry) => [entry.Library.Texts.Shown(cell, width, lines)]);

    /// <summary>Texts that are shown one after another, parted by "|".</summary>
    public static Column Pages(string name, int width = 0, int lines = 1) => new(name, null, (cell, entry) =>
        Strings(cell.Split('|').Select(page => entry.Library.Texts.Shown(page, width, lines))));

    /// <summary>Texts of which one is picked: parts parted by "|", each with choices parted by "/".</summary>
    public static Column Words(string name, int parts) => new(name, null, (cell, entry) =>
    {
        Cell[] words = [.. cell.Split('|')];
        return words.Length == parts ? Strings(words.Select(part => string.Join('/', part.Split('/').Select(word => entry.Library.Texts.Shown(word)))))
            : throw cell.Error($"{words.Length} parts instead of {parts}");
    });

    /// <summary>What the game reads as it stands here.</summary>
    public static Column Plain(string name, string? usual = null) => new(name, usual, (cell, _) => [cell.Text]);

    /// <summary>Fields that nothing in the game needs.</summary>
    public static Column Unused(params string[] fields) => new("", "", (_, _) => fields);

    /// <summary>Numbers that follow from the record's own, such as those of its pictures.</summary>
    public static Column Derived(string name, Func<Entry, int[]> numbers) =>
        new(name, "", (_, entry) => numbers(entry).Select(number => Field(number)));

    internal static string Field(long number) => number.ToString(CultureInfo.InvariantCulture);

    internal static IEnumerable<string> Counted(long[] numbers) => [Field(numbers.Length), .. numbers.Select(Field)];

    internal static IEnumerable<string> Table(IEnumerable<int[]> rows) =>
        [Field(rows.Count()), .. rows.SelectMany(row => Counted([.. row.Select(number => (long)number)]))];

    internal static IEnumerable<string> Strings(IEnumerable<string> texts) => [string.Join('|', [Field(texts.Count()), .. texts])];

    /// <summary>The entries of a cell, none when it says "none".</summary>
    internal static IEnumerable<Cell> Entries(Cell cell) => cell.Text == "none" ? [] : cell.Split(',');

    internal static (long From, long To) Line(Cell cell)
    {
        string[] ends = cell.Text.Split('>');
        return long.TryParse(ends[0], out long from) && long.TryParse(ends[^1], out long to) && ends.Length <= 2 ? (from, to)
            : throw cell.Error($"\"{cell.Text}\" should be a number, or two with > between them");
    }

    private static (long From, long To)[] Lines(Cell cell, string words)
    {
        var places = Value.Numbered(words);
        var lines = new (long, long)[places.Count];
        foreach (var entry in Entries(cell))
        {
            Cell[] parts = [.. entry.Split(' ')];
            if (parts.Length != 2 || !places.TryGetValue(parts[0].Text, out int at))
            {
                throw entry.Error($"\"{entry.Text}\" should be one of {string.Join(", ", places.Keys)} and a value");
            }
            lines[at] = Line(parts[1]);
        }
        return lines;
    }
}
