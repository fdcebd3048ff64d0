namespace Noren.Content.Tables;

/// <summary>The inside of a shop: what stands where, seen with the kitchen at the upper left wall and the street below.</summary>
public sealed partial class Layout
{
    /// <summary>How many seats a counter has, by its frame, and tables have.</summary>
    private static readonly int[] counterSeats = [2, 2, 2, 2, 2, 2, 1, 1];

    private const int TableSeats = 2, BigTableSeats = 4;

    private readonly Library library;

    /// <param name="source">The interior that it opens with, and the plan.</param>
    public Layout(IEnumerable<Cell> source, Library library)
    {
        this.library = library;
        Grid = new Grid(source, library["LayoutCell"], "interior");
    }

    public Grid Grid { get; }

    public int Seats => Grid.Cells.Sum(cell => SeatsAt(cell.X, cell.Y));

    /// <summary>Places for equipment in reading order, with the side that it faces.</summary>
    public (int X, int Y, int Side)[] Equipment =>
        [.. Grid.Cells.Where(cell => Grid[cell.X, cell.Y]["faces"] > 0).Select(cell => (cell.X, cell.Y, Grid[cell.X, cell.Y]["faces"]))];

    public int SeatsAt(int x, int y) => Grid[x, y]["object"] switch
    {
        StorePart.Counter => counterSeats[Grid[x, y]["frame"]],
        StorePart.Table => TableSeats,
        StorePart.BigTable => BigTableSeats,
        _ => 0,
    };

    /// <summary>The layout as the game reads it.</summary>
    public string ToText()
    {
        Cell[] interior = [.. Grid.Notes.Single().Split(' ')];
        int[] parts = library["StorePattern"][library.Find("StorePattern", interior[1])].Numbers("parts");
        return string.Join('\n',
        [
            string.Join('\t', parts), Seats.ToString(), $"{Grid.Width}\t{Grid.Height}", interior.Length > 2 ? "1" : "0", Equipment.Length.ToString(),
            .. Equipment.Select(place => $"3\t{place.X}\t{place.Y}\t{place.Side}"),
            .. Grid.Cells.Select(cell => Grid[cell.X, cell.Y]).Select(cell => $"{cell["floor"]}\t{cell["object"]}\t{cell["frame"]}"),
        ]);
    }
}

/// <summary>The kinds of interior parts that plans ask for.</summary>
public static class StorePart
{
    public const int Nothing = -1, KitchenFloor = 1, TicketMachine = 3, Floor = 4, Entrance = 6, Counter = 7, Table = 8, BigTable = 9;
}
