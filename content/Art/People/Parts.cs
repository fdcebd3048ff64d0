namespace Noren.Content.Art;

/// <summary>
/// The sheets from which the game puts people together. In all of them the upper row looks away to the upper right and the
/// lower one comes to the lower right; the other two directions are these mirrored.
/// </summary>
public static class Parts
{
    public const int HeadWidth = 20, HeadHeight = 16, BodyWidth = 12, BodyHeight = 12;

    /// <summary>A head: four faces side by side.</summary>
    public static Picture Head(Person person)
    {
        var sheet = new Picture(4 * HeadWidth, 2 * HeadHeight);
        foreach (var mood in Enum.GetValues<Mood>())
        {
            Picture Cell(bool back)
            {
                var c = new Canvas(HeadWidth, HeadHeight);
                (person with { Back = back, Mood = mood }).DrawHead(c, 1, 0);
                return c.ToPicture();
            }
            sheet.Put(Cell(true), (int)mood * HeadWidth, 0).Put(Cell(false).Mirrored(), (int)mood * HeadWidth, HeadHeight);
        }
        return sheet;
    }

    /// <summary>A body with its legs: standing, two steps, sitting.</summary>
    public static Picture Body(Person person)
    {
        var sheet = new Picture(4 * BodyWidth, 2 * BodyHeight);
        int[] steps = [0, 1, 3, 0];
        for (int column = 0; column < 4; column++)
        {
            Picture Cell(bool back)
            {
                var c = new Canvas(BodyWidth, BodyHeight);
                (person with { Back = back, Step = steps[column], Sits = column == 3 }).DrawBody(c, 0, 0);
                return c.ToPicture();
            }
            sheet.Put(Cell(true), column * BodyWidth, 0).Put(Cell(false).Mirrored(), column * BodyWidth, BodyHeight);
        }
        return sheet;
    }

    /// <summary>Two hands for whatever is held: before the chest, and raised.</summary>
    public static Picture Hands()
    {
        var sheet = new Canvas(24, 12);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(1, 7), (9, 7), (13, 3), (21, 3)])
        {
            sheet.Box(x, y, 2, 2, Skin[3]);
            sheet.Box(x, y + 2, 2, 1, Skin[0]);
        }
        return sheet.ToPicture();
    }

    /// <summary>The caps of workers: a column for each rank, two rows for each kind of worker.</summary>
    public static Picture Caps()
    {
        Ramp[] ranks = [Cream, Teal, Indigo, Shu, Amber];
        string[] kinds = ["kerchief", "cap", "band", "kerchief"];
        var sheet = new Picture(ranks.Length * HeadWidth, kinds.Length * 2 * HeadHeight);
        for (int rank = 0; rank < ranks.Length; rank++)
        {
            for (int kind = 0; kind < kinds.Length; kind++)
            {
                var person = new Person { Head = kinds[kind], Hat = ranks[rank] };
                sheet.Put(Cap(person with { Back = true }), rank * HeadWidth, 2 * kind * HeadHeight);
                sheet.Put(Cap(person).Mirrored(), rank * HeadWidth, (2 * kind + 1) * HeadHeight);
            }
        }
        return sheet;
    }

    /// <summary>What a head wears, without the head.</summary>
    private static Picture Cap(Person person)
    {
        var c = new Canvas(HeadWidth, HeadHeight);
        string[] grid = [.. PeopleGrids.Heads[person.Back ? person.Head + " back" : person.Head].Select(row => new string([.. row.Select(letter => "RutTwWr".Contains(letter) ? letter : '.')]))];
        c.Grid(grid, 1, 0, Letters.Common.With("RutT", person.Hat!).With("W", Cream, 1));
        return c.ToPicture();
    }
}
