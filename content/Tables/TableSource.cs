using System.Text.RegularExpressions;

namespace Noren.Content.Tables;

/// <summary>
/// A table as people write it: a heading of column names and one record a line, with two blanks or more between the
/// cells. An indented line continues the one above, in the heading as in the records; "#" begins a comment line.
/// A "-" stands for the column's usual value. The first column is the record's number, which it keeps for ever.
/// </summary>
public sealed partial class TableSource
{
    public sealed record Record(int Number, Place Place, Dictionary<string, Cell> Cells);

    public Place Heading { get; }

    public List<string> Columns { get; }

    public List<Record> Records { get; } = [];

    public TableSource(Workshop workshop, string table, Results results)
    {
        var entries = Entries(workshop.LinesOf($"sources/tables/{table}.txt"));
        Heading = entries[0][0].Place;
        Columns = [.. entries[0].Select(cell => cell.Text)];
        if (Columns.Distinct().Count() < Columns.Count)
        {
            results.Report(Heading, "Two columns have the same name");
            return;
        }
        foreach (var cells in entries.Skip(1))
        {
            results.Collect(() => Records.Add(Read(cells)));
        }
    }

    private Record Read(List<Cell> cells)
    {
        if (!int.TryParse(cells[0].Text, out int number) || number < 0)
        {
            throw cells[0].Error($"A record begins with its number, not with \"{cells[0].Text}\"");
        }
        if (cells.Count != Columns.Count)
        {
            throw cells[^1].Error($"{cells.Count} cells where the heading has {Columns.Count} ({string.Join(", ", Columns)})");
        }
        var named = Columns.Zip(cells).Where(pair => pair.Second.Text != "-").ToDictionary(pair => pair.First, pair => pair.Second);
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
