namespace Noren.Content.Art;

/// <summary>The street in which all friends are neighbours: shops seen from the front, side by side on terraces.</summary>
public static class FriendStreet
{
    /// <summary>A place on the street, and how high a terrace is with its wall.</summary>
    public const int Wide = 78, High = 138;

    /// <summary>Places after which the landscape begins again.</summary>
    private const int Places = 5;

    private const int Ground = 98, House = 88, Shutter = 44;

    private static readonly Ramp[] lawns = [Grass, SummerGrass, AutumnGrass, WinterGrass];

    /// <summary>Roof, walls and cloth of each look that a shop can have.</summary>
    private static readonly (Ramp Roof, Ramp Walls, Ramp Cloth)[] looks =
    [
        (Teal, Cedar, Teal), (Shu, Cream, Sakura), (Indigo, Hinoki, Sumi), (Teal, Cream, Indigo), (Indigo, Cream, Shu), (Leaf, Hinoki, Leaf), (Shu, Hinoki, Amber), (Indigo, Cedar, Teal),
    ];

    /// <summary>For each season the places below the sky, then those behind a hedge.</summary>
    public static IEnumerable<Cel> Terraces() => Seasons.All.SelectMany(season =>
        new[] { Terrace(season, true), Terrace(season, false) }.SelectMany(row => Enumerable.Range(0, Places).Select(place => (Cel)row.Cut(Wide * place, 0, Wide, High))));

    /// <summary>Each look with the light on, dark, and shut.</summary>
    public static IEnumerable<Cel> Houses() => looks.SelectMany(look => new[] { Back(look, Room.Lit), Back(look, Room.Dark), Back(look, Room.Shut) }.Select(picture => (Cel)picture));

    /// <summary>What stands before whoever is inside: curtain and counter, and a counter alone.</summary>
    public static IEnumerable<Cel> Fronts() => looks.SelectMany(look => new[] { Front(look.Cloth, true), Front(look.Cloth, false) }.Select(picture => (Cel)picture));

    public static IEnumerable<Cel> Bowls() => looks.Select(look => (Cel)Bowl(look.Cloth == Sumi ? Shu : look.Cloth));

    private enum Room
    {
        Lit,
        Dark,
        Shut,
    }

    private static Picture Terrace(Season season, bool hasSky)
    {
        const int width = Wide * Places;
        var lawn = lawns[(int)season];
        var c = new Canvas(width, High);
        if (hasSky)
        {
            c.Box(0, 0, width, Ground, Indigo[4]);
            foreach (var (x, y, r) in (ReadOnlySpan<(double, double, double)>)[(40, 14, 9), (54, 10, 11), (70, 15, 8), (250, 8, 8), (264, 4, 10), (280, 9, 8), (338, 16, 9), (352, 12, 7)])
            {
                c.Fill(c.Disc(x, y, r), Cream[4]);
            }
            // The hills meet again where the landscape begins anew.
            foreach (var (x, rx, ry) in (ReadOnlySpan<(double, double, double)>)[(0, 90, 56), (120, 100, 68), (250, 110, 60), (width, 90, 56)])
            {
                c.Fill(c.Ellipse(x, Ground, rx, ry), lawn[2]);
            }
        }
        else
        {
            c.Box(0, 0, width, Ground, lawn[2]);
            for (int tuft = 0; tuft < 60; tuft++)
            {
                c.Box(tuft * 53 % width, 26 + tuft * 29 % 66, 2, 1, lawn[tuft % 3 == 0 ? 1 : 3]);
            }
            Hedge(c, width, season == Season.Winter);
        }
        Pavement(c, width);
        var picture = c.ToPicture();
        for (int place = 0; place <= Places; place++)
        {
            int kind = (place % Places + (hasSky ? 0 : 2)) % 3;
            picture.Put(Tree.Draw("ABC"[kind], kind == 0, season), Wide * place, Ground - 2);
        }
        return picture;
    }

    private static void Hedge(Canvas c, int width, bool hasSnow)
    {
        for (int x = 0; x < width; x++)
        {
            for (int y = 0; y < 20; y++)
            {
                int leaf = (x / 2 * 73 ^ (y + 142) * 151 ^ x / 2 * (y + 142)) % 17;
                c[x, y] = hasSnow && y < 4 ? Cream[4] : Leaf[y < 3 ? 3 : leaf == 0 ? 3 : leaf == 6 ? 1 : 2];
            }
        }
        c.Box(0, 19, width, 1, Leaf[1]);
    }

    /// <summary>Below it the wall on which the neighbours' plates hang.</summary>
    private static void Pavement(Canvas c, int width)
    {
        c.Box(0, Ground, width, 6, Stone[3]);
        c.Box(0, Ground, width, 1, Stone[4]);
        for (int x = 13; x < width; x += 26)
        {
            c.Box(x, Ground + 1, 1, 4, Stone[2]);
        }
        c.Box(0, Ground + 5, width, 1, Stone[1]);
        for (int y = Ground + 6; y < High; y++)
        {
            int row = (y - Ground - 6) / 7;
            for (int x = 0; x < width; x++)
            {
                bool joint = (x + row % 2 * 13) % 26 == 0 || (y - Ground - 6) % 7 == 6;
                c[x, y] = Stone[joint ? 1 : 2];
            }
        }
    }

    private static Picture Back((Ramp Roof, Ramp Walls, Ramp Cloth) look, Room room)
    {
        var c = new Canvas(Wide, House);
        c.Box(6, 20, 66, 66, look.Walls[3]);
        c.Box(6, 20, 66, 2, look.Walls[1]);
        foreach (int post in (ReadOnlySpan<int>)[5, 70])
        {
            c.Box(post, 20, 3, 66, Cedar[2]);
            c.Box(post + 2, 20, 1, 66, Cedar[1]);
        }
        c.Box(9, 22, 60, Shutter, room == Room.Lit ? Amber[2] : Indigo[1]);
        if (room == Room.Lit)
        {
            c.Fill(c.Ellipse(39, 46, 30, 18) & c.Rectangle(9, 22, 60, Shutter), Amber[3]);
            c.Box(9, 30, 60, 1, Cedar[2]);
        }
        DrawRoof(c, look.Roof);
        c.Line();
        if (room == Room.Shut)
        {
            DrawShutter(c);
        }
        // The board for the shop's sign.
        c.Plate(30, 2, 18, 18, 1, Cedar[0]);
        c.Box(31, 3, 16, 16, Cedar[3]);
        c.Box(32, 4, 14, 14, Cream[4]);
        return c.ToPicture();
    }

    private static void DrawRoof(Canvas c, Ramp ramp)
    {
        var roof = c.Polygon((9, 1), (69, 1), (77.5, 19), (.5, 19));
        c.Fill(roof, ramp[3]);
        for (int row = 5; row < 19; row += 4)
        {
            c.Fill(roof & c.Rectangle(0, row, Wide, 1), ramp[2]);
        }
        c.Fill(roof & c.Rectangle(0, 1, Wide, 2), ramp[4]);
        c.Box(0, 19, Wide, 2, ramp[1]);
    }

    /// <summary>A note hangs on it: back soon.</summary>
    private static void DrawShutter(Canvas c)
    {
        for (int row = 0; row < Shutter; row++)
        {
            c.Box(9, 22 + row, 60, 1, Steel[row % 5 == 4 ? 1 : row % 5 == 0 ? 3 : 2]);
        }
        c.Box(29, 36, 20, 16, Cream[4]);
        c.Box(32, 40, 14, 1, Sumi[2]);
        c.Box(32, 43, 14, 1, Sumi[2]);
        c.Box(32, 46, 9, 1, Sumi[2]);
        c.Box(37, 35, 4, 2, Shu[2]);
    }

    private static Picture Front(Ramp cloth, bool hasCurtain)
    {
        var c = new Canvas(Wide, House);
        c.Box(3, 66, 72, 4, Hinoki[3]);
        c.Box(3, 66, 72, 1, Hinoki[4]);
        c.Box(3, 69, 72, 1, Hinoki[1]);
        for (int x = 8; x < 70; x++)
        {
            c.Box(x, 70, 1, 14, cloth[(x - 8) % 12 == 11 ? 1 : 2]);
        }
        c.Box(8, 70, 62, 1, cloth[1]);
        c.Box(6, 84, 66, 2, Stone[1]);
        c.Line();
        if (hasCurtain)
        {
            c.Box(9, 21, 60, 9, cloth[2]);
            c.Box(9, 21, 60, 1, cloth[1]);
            c.Box(9, 27, 60, 1, cloth[4]);
            c.Box(9, 29, 60, 1, cloth[1]);
            for (int slit = 24; slit < 69; slit += 15)
            {
                c.Box(slit, 24, 1, 6, cloth[1]);
                c.Box(slit, 29, 1, 1, Ink.None);
            }
        }
        return c.ToPicture();
    }

    /// <summary>A small bowl; what it is heaped with lies behind its rim.</summary>
    private static Picture Bowl(Ramp ramp)
    {
        var c = new Canvas(20, 12);
        var half = c.Ellipse(10, 0, 9.5, 9.6) & c.Rectangle(0, 0, 20, 10);
        c.Fill(half, ramp[2]);
        c.Fill(half & c.Rectangle(13, 0, 7, 10), ramp[1]);
        c.Box(0, 0, 20, 2, ramp[3]);
        c.Box(7, 9, 6, 2, ramp[1]);
        c.Line();
        return c.ToPicture();
    }

    /// <summary>Somebody has come with all he needs for a shop.</summary>
    public static Picture Cart()
    {
        var c = new Canvas(52, House);
        c.Box(2, 66, 42, 3, Cedar[2]);
        c.Box(2, 66, 42, 1, Cedar[3]);
        c.Box(40, 62, 8, 2, Cedar[1]);
        c.Box(6, 48, 17, 18, Hinoki[2]);
        c.Box(6, 48, 17, 1, Hinoki[4]);
        c.Box(6, 56, 17, 1, Hinoki[1]);
        c.Box(11, 50, 7, 4, Shu[2]);
        c.Box(24, 53, 16, 13, Steel[2]);
        c.Box(24, 53, 4, 13, Steel[3]);
        c.Box(37, 53, 3, 13, Steel[1]);
        c.Box(23, 51, 18, 3, Steel[3]);
        c.Box(30, 48, 4, 3, Sumi[1]);
        c.Box(7, 42, 22, 6, Amber[2]);
        c.Box(7, 42, 22, 1, Amber[3]);
        c.Box(7, 47, 22, 1, Amber[1]);
        c.Box(12, 42, 2, 6, Cedar[1]);
        c.Box(22, 42, 2, 6, Cedar[1]);
        c.Fill(c.Disc(21, 76, 9) - c.Disc(21, 76, 6.6), Cedar[1]);
        c.Fill(c.Stroke(.9, (14, 76), (28, 76)) | c.Stroke(.9, (21, 69), (21, 83)) | c.Disc(21, 76, 2.2), Cedar[2]);
        c.Line();
        return c.ToPicture();
    }

    /// <summary>A board on an empty plot, among flowers unless it is winter.</summary>
    public static Picture FreePlot(bool hasCat, bool isWinter)
    {
        var c = new Canvas(Wide, House);
        c.Box(24, 58, 3, 27, Cedar[2]);
        c.Box(51, 58, 3, 27, Cedar[2]);
        c.Box(17, 36, 44, 26, Cedar[1]);
        c.Box(18, 37, 42, 24, Hinoki[3]);
        c.Box(18, 37, 42, 1, Hinoki[4]);
        c.Box(18, 60, 42, 1, Hinoki[1]);
        c.Line();
        var word = Lettering.Large.Write("空き地", Sumi[1], 2);
        c.Put(word, 39 - word.Width / 2, 42);
        var picture = c.ToPicture();
        foreach (var (x, y, ramp) in (ReadOnlySpan<(int, int, Ramp)>)(isWinter ? [] : [(8, 80, Sakura), (14, 74, Amber), (66, 78, Sakura), (61, 83, Shu), (70, 70, Amber), (35, 82, Sakura), (5, 70, Shu)]))
        {
            var flower = new Canvas(5, 7);
            flower.Box(2, 3, 1, 4, Leaf[2]);
            flower.Box(1, 0, 3, 3, ramp[3]);
            flower.Box(0, 1, 5, 1, ramp[3]);
            flower.Box(2, 1, 1, 1, Cream[4]);
            picture.Put(flower.ToPicture(), x, y);
        }
        return hasCat ? picture.Put(StreetThings.Cat().Picture, 43, 27) : picture;
    }
}
