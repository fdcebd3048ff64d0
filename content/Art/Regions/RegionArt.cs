namespace Noren.Content.Art;

/// <summary>
/// What a region adds to the pictures of the game. Each region has a file of its own beside this one and keeps numbers of its own in
/// every set, so that nobody has to wait for the others; tables name the pictures as this says.
/// </summary>
public sealed record RegionArt
{
    /// <summary>The regions after the first, in the order of their table.</summary>
    public static readonly RegionArt[] All = [Hokkaido.Art, Kanto.Art, Chubu.Art, Kinki.Art, Chugoku.Art, Shikoku.Art, Kyushu.Art];

    /// <summary>For the pot: up to ten.</summary>
    public (string Name, Action<Canvas> Icon)[] Ingredients { get; init; } = [];

    /// <summary>For the bowl: up to ten.</summary>
    public (string Name, Action<Canvas> Icon)[] Toppings { get; init; } = [];

    /// <summary>Side dishes: up to four.</summary>
    public (string Name, Action<Canvas> Icon)[] Dishes { get; init; } = [];

    /// <summary>The region's bowl: the colours 10 to 16 of the table, in the order of the regions.</summary>
    public Ramp? Bowl { get; init; }

    /// <summary>What the player can put up in the town: up to ten.</summary>
    public TownPiece[] Buildings { get; init; } = [];

    /// <summary>What stands in the streets, seen with its front to the lower left, in each season: up to ten.</summary>
    public (string Name, Action<Turntable, Season> Build)[] Streets { get; init; } = [];

    /// <summary>What stands in kitchens: up to five.</summary>
    public KitchenPiece[] Equipment { get; init; } = [];

    /// <summary>An interior, whose parts are called floor_hokkaido, wall_hokkaido and so on.</summary>
    public (string Name, RoomStyle Style)? Room { get; init; }

    /// <summary>The mascot's colour and what it wears on its head, whose middle is told.</summary>
    public (Ramp Ramp, Action<Canvas, double> Top)? Mascot { get; init; }

    /// <summary>The owners of rival shops with their rooms, in the order of their table.</summary>
    public (Figure Owner, RivalHall Hall)[] Rivals { get; init; } = [];

    /// <summary>Who leads the teams at rallies, in the order of their table.</summary>
    public Figure[] Teams { get; init; } = [];

    /// <summary>What stands on the boards' landscapes, in the order of the table SugorokuBack: up to four.</summary>
    public Func<Stamp>[] Scenery { get; init; } = [];

    /// <summary>Land on the map of the country, in the order of the table JapanChipModel: up to six.</summary>
    public (Func<double, double, Ink> Ground, Action<Canvas> Things)[] Places { get; init; } = [];

    /// <summary>Something of all regions, with the numbers that each one has room for.</summary>
    /// <param name="first">The first region's first number.</param>
    public static IEnumerable<(int Number, T Thing)> Numbered<T>(int first, int room, Func<RegionArt, IEnumerable<T>> things) =>
        All.SelectMany((region, i) => things(region).Take(room).Select((thing, place) => (first + room * i + place, thing)));

    /// <summary>The same by the rows of a table.</summary>
    public static IEnumerable<(int Number, T Thing)> ByRow<T>(string table, Func<RegionArt, IEnumerable<T>> things) =>
        All.SelectMany((region, i) => things(region).Select((thing, place) => (Tables.Regions.FirstRow(table, i + 1) + place, thing)));

    /// <summary>What a rival is known for: toppings, and on them a pile of one colour.</summary>
    public static Canvas Heap(Ramp ramp, int high, params (Action<Plate> Topping, int X, int Y)[] toppings)
    {
        var c = new Canvas(60, 40);
        foreach (var (topping, x, y) in toppings)
        {
            var plate = new Plate(.64);
            topping(plate);
            plate.Line();
            var cut = plate.Trimmed();
            c.Put(cut, 30 + x - cut.Width / 2, 24 + y - cut.Height / 2);
        }
        c.Body(c.Ellipse(30, 24 - high, 9, 4 + high), ramp == Cream ? ramp[4] : ramp[3]);
        c.Fill(c.Ellipse(27, 21 - high, 3.4, 1.6), ramp[4]);
        return c;
    }

    /// <summary>A list that goes on with what has numbers; what is missing between them is the gap.</summary>
    public static T[] Continued<T>(T[] list, T gap, IEnumerable<(int Number, T Thing)> others)
    {
        var numbered = others.ToDictionary();
        return [.. list, .. Enumerable.Range(list.Length, Math.Max(0, numbered.Keys.DefaultIfEmpty(-1).Max() + 1 - list.Length)).Select(i => numbered.GetValueOrDefault(i, gap))];
    }
}

/// <summary>Everything that a room is furnished with.</summary>
/// <param name="Wall">Plaster, beams, and what hangs there: "menu strips", "shelf", "clock", "window" or "poster".</param>
public sealed record RoomStyle(Func<double, double, Ink> Floor, (Ramp Plaster, Ramp Wood, string? Picture, string? Other) Wall, (Ramp Cloth, Ramp Wood) Gate,
    (Ramp Panel, Ramp Board, Ramp Wood) Counter, (Ramp Top, Ramp Wood) Table, Ramp Cushion);
