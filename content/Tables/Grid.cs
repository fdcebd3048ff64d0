namespace Noren.Content.Tables;

/// <summary>A plan drawn with letters, whose meaning a table gives; lines before it say what the letters can't.</summary>
public sealed class Grid
{
    private readonly Cell[] lines;
    private readonly Table legend;
    private readonly int region;

    /// <param name="words">How the lines before the plan begin.</param>
    public Grid(IEnumerable<Cell> source, Table legend, params string[] words)
    {
        this.legend = legend;
        Cell[] all = [.. source];
        int start = Array.FindIndex(all, line => !words.Any(word => line.Text.StartsWith(word + " ", StringComparison.Ordinal)));
        (Notes, lines) = (all[..start], all[start..]);
        region = Regions.Of(Place.File);
        if (lines.FirstOrDefault(line => line.Text.Length != Width) is { Text: not null } wrong)
        {
            throw wrong.Error($"This line has {wrong.Text.Length} letters, the first {Width}");
        }
    }

    public Cell[] Notes { get; }

    public int Width => lines[0].Text.Length;

    public int Height => lines.Length;

    public Place Place => lines[0].Place;

    /// <summary>What the legend says of a place. A region's own letters come before those that all plans share.</summary>
    public Row this[int x, int y] => legend.Rows.Where(row => row.Key[0] == lines[y].Text[x] && (row.Region == 0 || row.Region == region)).MaxBy(row => row.Region)
        ?? throw lines[y].From(x).Error($"{legend.Schema.Name} has no letter \"{lines[y].Text[x]}\"");

    public Place At(int x, int y) => lines[y].From(x).Place;

    /// <summary>Where a note like "invest KEY at COLUMN ROW" puts something.</summary>
    public (int X, int Y) PlaceOf(Cell note, Library library)
    {
        Cell[] words = [.. note.Split(' ')];
        return words.Length > 4 ? ((int)Value.Number(0, Width - 1).Read(words[3], library), (int)Value.Number(0, Height - 1).Read(words[4], library))
            : throw note.Error("This should say: what, which, at, column, row");
    }

    /// <summary>All places, row by row.</summary>
    public IEnumerable<(int X, int Y)> Cells => Enumerable.Range(0, Width * Height).Select(i => (i % Width, i / Width));
}
