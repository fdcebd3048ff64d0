namespace Noren.Content.Tables;

/// <summary>The map of the country, with the prefectures' offices and what can be invested in.</summary>
public sealed class NationMap(IEnumerable<Cell> source, Library library)
{
    /// <summary>Investments stand on so many cells each way.</summary>
    private const int InvestmentSize = 2;

    public Grid Grid { get; } = new(source, library["NationCell"], "invest");

    /// <summary>The investments by their number, and the first of their cells.</summary>
    public Dictionary<int, (int X, int Y)> Investments =>
        Grid.Notes.ToDictionary(note => library.Find("InvestBuild", note.Split(' ').ElementAt(1)), note => Grid.PlaceOf(note, library));

    /// <summary>The map as the game reads it.</summary>
    public string ToText()
    {
        var parts = Investments.SelectMany(investment => Enumerable.Range(0, InvestmentSize * InvestmentSize)
            .Select(i => (X: i % InvestmentSize, Y: i / InvestmentSize))
            .Select(part => (Cell: (investment.Value.X + part.X, investment.Value.Y + part.Y), Text: $"3\t{investment.Key}\t{part.X}\t{part.Y}")))
            .ToDictionary(part => part.Cell, part => part.Text);
        return string.Join('\n', [$"{Grid.Width}\t{Grid.Height}", .. Grid.Cells.Select(cell =>
        {
            var row = Grid[cell.X, cell.Y];
            return $"{row["chip"]}\t{row["prefecture"]}\t{parts.GetValueOrDefault(cell, "-1")}\t{row["office"]}";
        })]);
    }
}
