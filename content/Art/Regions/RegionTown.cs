namespace Noren.Content.Art;

/// <summary>Each region as a town in its own bowl, in its own light: what a new game is chosen by.</summary>
internal static class RegionTown
{
    private const int Width = 140, Height = 84, Counter = 56, BowlWidth = 118;

    /// <summary>In the order of their table: sky, clouds, and what stands in the bowl from the back to the front, by the middle of its foot.</summary>
    private static readonly (Ink Sky, Ink Clouds, Season Season, (string Name, int X, int Y)[] Things)[] towns =
    [
        (Indigo[3], Sakura[4], Season.Spring, []),
        (Indigo[4], Cream[4], Season.Winter, [("frosted tree", 98, 52), ("clock house", 66, 58), ("crane", 38, 60)]),
        (Indigo[2], Shu[3], Season.Summer, [("glass tower", 50, 50), ("lantern pole", 103, 50), ("small train", 78, 61)]),
        (Amber[4], Cream[4], Season.Autumn, [("great mountain", 46, 57), ("thatched house", 91, 55), ("street dinosaur", 66, 65)]),
        (Sakura[3], Amber[4], Season.Spring, [("five roofs", 50, 50), ("lattice house", 90, 54), ("deer", 58, 62)]),
        (Indigo[3], Amber[4], Season.Summer, [("red gate", 50, 52), ("storehouse", 88, 52), ("lemon bush", 60, 63)]),
        (Teal[4], Cream[4], Season.Autumn, [("clay house", 54, 52), ("mandarin tree", 92, 53), ("stone statues", 70, 64)]),
        (Indigo[1], Shu[2], Season.Summer, [("smoking island", 50, 50), ("palm", 100, 52), ("river stall", 78, 62)]),
    ];

    /// <summary>What everybody thinks of first.</summary>
    private static readonly string[] landmarks = ["", "clock house", "glass tower", "great mountain", "five roofs", "red gate", "clay house", "smoking island"];

    public static int Count => towns.Length;

    public static Stamp Landmark(int region, Season season) => Street(region, landmarks[region], season);

    /// <summary>What the region eats from.</summary>
    public static Ramp BowlOf(int region) => (region == 0 ? null : RegionArt.All[region - 1].Bowl) ?? Shu;

    public static Picture Draw(int region)
    {
        var (_, _, season, things) = towns[region];
        var art = region == 0 ? null : RegionArt.All[region - 1];
        var c = Sky(region, Width, Height, 34);
        c.Box(0, Counter, Width, Height - Counter, Hinoki[3]);
        c.Box(0, Counter, Width, 1, Hinoki[1]);
        c.Fill(c.Ellipse(78, 80, 58, 9), Hinoki[2]);
        var picture = c.ToPicture();
        picture.Put(BigBowl.Draw(BowlOf(region), Amber, BowlWidth, hasNoodles: false), (Width - BowlWidth) / 2, 16);
        picture.Put(NoodleHeap.Raft(86, 38), 27, 29);
        if (art == null)
        {
            var house = new House { Walls = Hinoki, Roof = new Roof(Indigo) { IsHip = true, HasSnow = true }, Size = 26, WallHeight = 20 };
            Postcards.Stand(picture, Tree.Draw('A', true, season), 44, 54);
            Postcards.Stand(picture, house.Draw(), 72, 58);
            Postcards.Stand(picture, Tree.Draw('A', true, season), 102, 58);
        }
        foreach (var (name, x, y) in things)
        {
            Postcards.Stand(picture, Street(region, name, season), x, y);
        }
        return picture;
    }

    /// <summary>The region's light alone, for a face to stand before.</summary>
    public static Picture Light(int region) => Sky(region, 24, 38, 11).ToPicture();

    private static Canvas Sky(int region, int width, int height, int clouds)
    {
        var c = new Canvas(width, height);
        c.Box(0, 0, width, height, towns[region].Sky);
        c.Fill(c.Where((x, y) => y > clouds - 5 * Math.Abs(Math.Sin((x + 9 * region) / 11))), towns[region].Clouds);
        return c;
    }

    /// <summary>A thing of the region's streets.</summary>
    private static Stamp Street(int region, string name, Season season)
    {
        var table = new Turntable(false);
        RegionArt.All[region - 1].Streets.First(thing => thing.Name == name).Build(table, season);
        return table.ToStamp();
    }
}
