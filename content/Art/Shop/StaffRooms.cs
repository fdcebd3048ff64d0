namespace Noren.Content.Art;

/// <summary>What stands in the three storeys of the staff's house.</summary>
public static class StaffRooms
{
    /// <summary>The width after which the street begins anew.</summary>
    private const int StreetWidth = 403, StreetHeight = 62, SkyHeight = 34;

    /// <summary>Dishes on strips of paper, the third one today's.</summary>
    private static readonly string[] dishes = ["醤油", "味噌", "豚骨", "魚介"];

    /// <summary>A ladle, a tray and a shoe: what clerks are good at, where an icon would turn to mush.</summary>
    private static readonly string[][] marks =
    [
        [".......CC", "......Cc.", ".....Cc..", "....Cc...", ".oooC....", "oaAAo....", "oAAAo....", ".ooo....."],
        ["..s..s...", "...s..s..", ".ooooooo.", ".oqrrrRo.", "..orrRo..", "CCCCCCCCC", "CddccccCC", ".CCCCCCC."],
        ["....III..", "ss..IlI..", "....IliI.", "sss.IiiiI", "....IiiiI", "ss..wwwww", "....ooooo"],
    ];

    public static IEnumerable<Cel> Marks() => marks.Select(mark => (Cel)Pictures.OfGrid(mark));

    /// <summary>A round window upstairs in its piece of wall, with a branch of the cherry before it. The game shows what is behind the glass.</summary>
    /// <param name="leaves">What the season has made of it.</param>
    public static Stamp RoundWindow(Ramp leaves)
    {
        var c = new Canvas(60, 60);
        var glass = c.Disc(30, 30, 23);
        c.Fill(c.Rectangle(6, 6, 48, 48) - glass, Hinoki[4]);
        c.Fill(c.Disc(30, 30, 26) - glass, Sumi[0]);
        c.Fill(c.Disc(30, 30, 25) - glass, Cedar[1]);
        c.Fill(glass & c.Stroke(1.2, (6, 14), (20, 20), (30, 18), (42, 24)), Cedar[1]);
        foreach (var (x, y, r) in (ReadOnlySpan<(int, int, double)>)[(17, 16, 5), (26, 21, 4.4), (34, 15, 4.8), (41, 24, 4.2), (12, 22, 3.6)])
        {
            c.Fill(glass & c.Disc(x, y, r), leaves[2]);
            c.Fill(glass & c.Disc(x - .7, y - 1, r * .7), leaves[3]);
        }
        return new Stamp(c.ToPicture(), 30, 30);
    }

    /// <summary>A low table with a cat that sleeps on it. In winter a quilt keeps it warm, and there are mandarins in place of tea.</summary>
    public static Stamp Table(bool isWarm)
    {
        var c = new Canvas(120, 56);
        if (isWarm)
        {
            c.Fill(c.Polygon((14, 24), (106, 24), (119, 52), (1, 52)), Shu[2]);
            c.Fill(c.Polygon((14, 24), (40, 24), (28, 52), (1, 52)), Shu[3]);
            for (int i = 0; i < 6; i++)
            {
                c.Fill(c.Disc(14 + i * 19, 42 - i % 2 * 6, 2.4), Cream[4]);
            }
        }
        else
        {
            c.Box(14, 24, 92, 5, Hinoki[1]);
            c.Box(14, 29, 5, 23, Hinoki[2]);
            c.Box(101, 29, 5, 23, Hinoki[2]);
        }
        c.Box(8, 20, 104, 5, Hinoki[3]);
        c.Box(8, 20, 104, 1, Hinoki[4]);
        c.Line();
        foreach (var (x, y) in isWarm ? (ReadOnlySpan<(int, int)>)[(30, 18), (37, 18), (33, 13)] : [])
        {
            c.Fill(c.Disc(x, y + 1.5, 3.4), Amber[1]);
            c.Fill(c.Disc(x, y + 1.5, 2.6), Amber[2]);
        }
        foreach (int x in isWarm ? (ReadOnlySpan<int>)[] : [26, 40])
        {
            c.Box(x, 13, 8, 7, Indigo[0]);
            c.Box(x + 1, 14, 6, 6, Indigo[3]);
            c.Box(x + 1, 14, 6, 1, Leaf[3]);
        }
        return new Stamp(c.ToPicture().Put(SleepingCat(), 76, 4), 60, 54);
    }

    private static Picture SleepingCat()
    {
        var c = new Canvas(34, 18);
        c.Body(c.Ellipse(18, 11, 12, 6), Cream[3]);
        c.Fill(c.Ellipse(22, 8, 5, 2.4), Amber[2]);
        c.Body(c.Disc(8, 10, 5.6) | c.Polygon((3, 7), (3.5, 2), (7.5, 5)) | c.Polygon((8.5, 5), (12.5, 2), (13, 7)), Cream[3]);
        c.Fill(c.Stroke(1.5, (29, 13), (24, 16), (14, 15.5)), Amber[2]);
        c.Line();
        c.Box(5, 10, 2, 1, Sumi[1]);
        c.Box(9, 10, 2, 1, Sumi[1]);
        c.Box(7, 12, 2, 1, Sakura[2]);
        return c.ToPicture();
    }

    public static Stamp Cushion()
    {
        var c = new Canvas(44, 14);
        c.Body(c.Ellipse(22, 7, 20, 5.5), Indigo[2]);
        c.Line();
        return new Stamp(c.ToPicture(), 22, 7);
    }

    public static IEnumerable<Cel> Strips() => dishes.Select((dish, i) =>
    {
        bool isTodays = i == 2;
        var c = new Canvas(14, 34);
        c.Box(0, 0, 14, 34, isTodays ? Shu[2] : Cream[4]);
        c.Box(13, 0, 1, 34, isTodays ? Shu[1] : Cream[2]);
        for (int letter = 0; letter < dish.Length; letter++)
        {
            var sign = Lettering.Small.Write(dish[letter].ToString(), isTodays ? Cream[4] : Sumi[1]);
            c.Put(sign, (14 - sign.Width) / 2, 4 + 13 * letter);
        }
        return (Cel)c.ToPicture();
    });

    /// <summary>The street before the door, pale as in the morning.</summary>
    public static Picture Street()
    {
        const int height = SkyHeight + StreetHeight;
        var haze = new Picture(StreetWidth, height, [.. Enumerable.Repeat(Cream[4].Wash(120), StreetWidth * height)]);
        return Pictures.Plain(StreetWidth, height, Indigo[4]).Put(Backdrops.Street(StreetWidth, StreetHeight), 0, SkyHeight).Put(haze, 0, 0);
    }

    /// <summary>A board on two posts: help wanted.</summary>
    public static Stamp Notice()
    {
        var c = new Canvas(58, 84);
        c.Box(6, 10, 3, 74, Cedar[1]);
        c.Box(49, 10, 3, 74, Cedar[1]);
        c.Box(1, 2, 56, 58, Cedar[2]);
        c.Box(1, 2, 56, 2, Cedar[3]);
        c.Box(5, 6, 48, 50, Cream[4]);
        c.Line();
        foreach (var (letter, x, y) in (ReadOnlySpan<(string, int, int)>)[("店", 14, 10), ("員", 30, 10), ("募", 14, 27), ("集", 30, 27)])
        {
            c.Put(Lettering.Large.Write(letter, Shu[2]), x, y);
        }
        c.Box(12, 46, 34, 1, Sumi[2]);
        c.Box(16, 50, 26, 1, Sumi[2]);
        return new Stamp(c.ToPicture(), 29, 84);
    }

    public static Stamp BigTree(Ramp crown)
    {
        var c = new Canvas(76, 92);
        c.Fill(c.Polygon((34, 50), (42, 50), (45, 89), (30, 89)) | c.Stroke(2, (38, 62), (52, 44)), Cedar[1]);
        c.Fill(c.Polygon((34, 50), (38, 50), (37, 89), (30, 89)), Cedar[2]);
        foreach (var (x, y, r) in (ReadOnlySpan<(int, int, double)>)[(24, 24, 12), (50, 23, 12), (37, 15, 13), (20, 38, 12), (55, 38, 12), (37, 33, 16), (29, 46, 11), (46, 47, 10)])
        {
            Tree.PomPom(c, x, y, r, crown);
        }
        c.Line();
        return new Stamp(c.ToPicture(), 37, 89);
    }

    /// <summary>Light behind somebody's head, as of who is chosen or shines.</summary>
    public static Stamp Glow(int radius)
    {
        var c = new Canvas(2 * radius + 2, 2 * radius + 2);
        c.Fill(c.Disc(radius + 1, radius + 1, radius), Amber[3]);
        c.Fill(c.Disc(radius + 1, radius + 1, radius - 3), Amber[4]);
        return new Stamp(c.ToPicture(), radius + 1, radius + 1);
    }

    public static Stamp Shade(int width, int height) => new(Ground.RoundShadow(width, height), width / 2, height / 2);
}
