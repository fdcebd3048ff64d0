using System.Text.RegularExpressions;

namespace Noren.Content.Tables;

/// <summary>
/// A table as people write it: a heading of column names and one record a line, with two blanks or more between the
/// cells. An indented line continues the one above, in the heading as in the records; "#" begins a comment line.
/// A "-" stands for the column's usual value. The first column is the record's number, which it keeps for ever.
/// The files of regions continue the table with headings of their own.
/// </summary>
public sealed partial class TableSource
{
    public sealed record Record(int Number, Place Place, Dictionary<string, Cell> Cells);

    /// <summary>The names of columns, as often as files have them.</summary>
    public List<Cell> Columns { get; } = [];

    public List<Record> Records { get; } = [];

    public TableSource(Workshop workshop, string table, Results results)
    {
        foreach (string file in Regions.Sources(workshop, $"tables/{table}.txt"))
        {
            var entries = Entries(workshop.LinesOf(file));
            if (entries.Count > 0)
            {
                ReadFile(entries[0], entries.Skip(1), results);
            }
        }
    }

    private void ReadFile(List<Cell> heading, IEnumerable<List<Cell>> entries, Results results)
    {
        string[] columns = [.. heading.Select(cell => cell.Text)];
        if (columns.Distinct().Count() < columns.Length)
        {
            results.Report(heading[0].Place, "Two columns have the same name");
            return;
        }
        Columns.AddRange(heading.Skip(1));
        foreach (var cells in entries)
        {
            results.Collect(() => Records.Add(Read(cells, columns)));
        }
    }

    private static Record Read(List<Cell> cells, string[] columns)
    {
        if (!int.TryParse(cells[0].Text, out int number) || number < 0)
        {
            throw cells[0].Error($"A record begins with its number, not with \"{cells[0].Text}\"");
        }
        if (cells.Count != columns.Length)
        {
            throw cells[^1].Error($"{cells.Count} cells where the heading has {columns.Length} ({string.Join(", ", columns)})");
        }
        var named = columns.Zip(cells).Where(pair => pair.Second.Text != "-").ToDictionary(pair => pair.First, pair => pair.Second);
        return new Record(number, cells[0].Place, named);
    }

    /// <summary>The cells of the heading and of each record, with their indented lines.</summary>
    private static List<List<Cell>> Entries(IEnumerable<Cell> lines)
    {
        var entries = new List<List<Cell>>();
        foreach (var line in lines)
        {
            if (line.Text[0] != ' ' || entries.Count == 0)
            {
                entries.Add([]);
            }
            entries[^1].AddRange(CellPattern().Matches(line.Text).Select(match =>
                new Cell(match.Value, line.Place with { Column = match.Index + 1 })));
        }
        return entries;
    }

    [GeneratedRegex(@"[^ \t]+(?: [^ \t]+)*")]
    private static partial Regex CellPattern();
}
