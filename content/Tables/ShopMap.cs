namespace Noren.Content.Tables;

/// <summary>A street or the town, with the shops that stand there from the start.</summary>
public sealed class ShopMap
{
    private readonly Library library;

    public ShopMap(IEnumerable<Cell> source, Library library)
    {
        this.library = library;
        Grid = new Grid(source, library["MapCell"], "shop");
    }

    public Grid Grid { get; }

    /// <summary>What the ground is for: nothing, shops, their front, cars, rivals or friends.</summary>
    public int GroundAt((int X, int Y) cell) => Grid[cell.X, cell.Y]["ground"];

    /// <summary>The kind of what stands there.</summary>
    public int KindAt((int X, int Y) cell) => library["ChipModel"][Grid[cell.X, cell.Y]["chip"]]["kind"];

    /// <summary>"shop KEY at COLUMN ROW", and the cells where its guests queue, as far as they go from the ticket machine.</summary>
    public (int Model, int X, int Y, (int X, int Y)[] Queue)[] Shops => [.. Grid.Notes.Select(note =>
    {
        Cell[] words = [.. note.Split(' ')];
        int[] places = [.. words[3..].Where(word => word.Text != "queue").Select(word => (int)Value.Amount.Read(word, library))];
        return (library.Find("StoreData", words[1]), places[0], places[1], Enumerable.Range(1, places.Length / 2 - 1)
            .Select(i => (places[2 * i], places[2 * i + 1])).ToArray());
    })];

    /// <summary>The map as the game reads it.</summary>
    public string ToText() => string.Join('\n',
    [
        "0", $"{Grid.Width}\t{Grid.Height}",
        .. Grid.Cells.Select(cell => Grid[cell.X, cell.Y].Line.Split('\t', 2)[1]),
        Shops.Length.ToString(),
        .. Shops.Select(shop => string.Join('\t',
            [$"{shop.Model}\t{shop.X}\t{shop.Y}\t1\t{shop.Queue.Length}", .. shop.Queue.Select(cell => $"2\t{cell.X}\t{cell.Y}")])),
    ]);
}
