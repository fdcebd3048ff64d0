namespace Noren.Content.Art;

/// <summary>Where friends come from, seen over their counter: 220 wide.</summary>
public static class FriendHome
{
    private const int Width = 220, Height = 104, Counter = 81;

    /// <summary>In the order in which the game counts homes: snow, blossoms, red leaves, hot springs, the southern sea.</summary>
    public static IEnumerable<Cel> All() => new Action<Canvas>[] { Snow, Blossoms, RedLeaves, Springs, Sea }.Select(home => (Cel)Draw(home));

    private static Picture Draw(Action<Canvas> home)
    {
        var c = new Canvas(Width, Height);
        c.Box(0, 0, Width, Counter, Indigo[4]);
        foreach (var (x, y, r) in (ReadOnlySpan<(double, double, double)>)[(110, 14, 6), (119, 11, 8), (129, 15, 6)])
        {
            c.Fill(c.Disc(x, y, r), Cream[4]);
        }
        home(c);
        c.Box(0, Counter, Width, Height - Counter, Cedar[3]);
        c.Box(0, Counter - 1, Width, 1, Cedar[1]);
        c.Box(0, Counter, Width, 1, Cedar[4]);
        c.Box(0, Counter + 11, Width, 1, Cedar[2]);
        return c.ToPicture();
    }

    private static void Snow(Canvas c)
    {
        c.Box(0, 0, Width, Counter, Indigo[3]);
        var far = c.Polygon((0, 60), (26, 34), (44, 50), (72, 24), (104, 54), (132, 30), (160, 52), (190, 20), (220, 48), (220, 81), (0, 81));
        c.Fill(far, Steel[3]);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(26, 34), (72, 24), (132, 30), (190, 20)])
        {
            c.Fill(c.Polygon((x - 10, y + 11), (x, y), (x + 11, y + 11), (x + 5, y + 8), (x, y + 13), (x - 5, y + 8)) & far, Cream[4]);
        }
        c.Fill(c.Ellipse(50, 84, 90, 24) | c.Ellipse(180, 86, 80, 26), Cream[4]);
        c.Fill((c.Ellipse(50, 84, 90, 24) | c.Ellipse(180, 86, 80, 26)) & c.Where((_, y) => y > 74), Steel[4]);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(198, 70), (210, 74), (8, 70)])
        {
            for (int row = 0; row < 3; row++)
            {
                c.Fill(c.Polygon((x, y - 26 + 7 * row), (x - 5 - 2 * row, y - 14 + 7 * row), (x + 5 + 2 * row, y - 14 + 7 * row)), Leaf[1]);
                c.Fill(c.Polygon((x, y - 26 + 7 * row), (x - 4 - row, y - 18 + 7 * row), (x + 4 + row, y - 18 + 7 * row)), Cream[4]);
            }
        }
        for (int flake = 0; flake < 40; flake++)
        {
            c.Box(flake * 67 % Width, flake * 41 % 78, flake % 3 == 0 ? 2 : 1, flake % 3 == 0 ? 2 : 1, Cream[4]);
        }
    }

    private static void Blossoms(Canvas c)
    {
        Hills(c, Leaf[3], Grass[2]);
        Trees(c, Sakura, Sakura);
        for (int petal = 0; petal < 26; petal++)
        {
            c.Box(petal * 59 % Width, 6 + petal * 37 % 70, 2, 1, Sakura[3]);
        }
    }

    private static void RedLeaves(Canvas c)
    {
        Hills(c, Amber[2], AutumnGrass[2]);
        // A pagoda between the maples.
        for (int floor = 0; floor < 4; floor++)
        {
            int y = 62 - 13 * floor, half = 15 - 2 * floor;
            c.Box(150 - half + 5, y, 2 * half - 10, 14, Shu[1]);
            c.Fill(c.Polygon((150 - half, y + 2), (150 - half + 6, y - 4), (150 + half - 6, y - 4), (150 + half, y + 2)), Sumi[1]);
        }
        c.Box(149, 8, 2, 12, Amber[1]);
        Trees(c, Shu, Amber);
    }

    private static void Springs(Canvas c)
    {
        Hills(c, Leaf[2], Grass[2]);
        foreach (int x in (ReadOnlySpan<int>)[86, 156, 204])
        {
            c.Box(x - 12, 56, 24, 18, Cream[3]);
            c.Box(x - 4, 62, 8, 12, Amber[3]);
            c.Fill(c.Polygon((x - 17, 57), (x - 10, 47), (x + 10, 47), (x + 17, 57)), Indigo[1]);
            c.Box(x - 17, 57, 34, 1, Indigo[0]);
        }
        foreach (var (x, y, r) in (ReadOnlySpan<(double, double, double)>)[(108, 46, 7), (114, 34, 9), (106, 22, 8), (180, 44, 8), (186, 30, 10), (178, 16, 9), (62, 50, 6), (66, 40, 7)])
        {
            c.Fill(c.Disc(x, y, r), Cream[4]);
            c.Fill(c.Disc(x - 1, y - 1, r - 2), Steel[4]);
        }
        c.Box(0, 74, Width, 7, Teal[4]);
        c.Box(0, 74, Width, 1, Stone[2]);
    }

    private static void Sea(Canvas c)
    {
        c.Box(0, 40, Width, 16, Teal[3]);
        c.Box(0, 40, Width, 1, Teal[4]);
        c.Box(0, 50, Width, 6, Teal[4]);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(80, 44), (104, 47), (150, 43), (176, 48), (208, 45), (64, 48)])
        {
            c.Box(x, y, 8, 1, Cream[4]);
        }
        c.Box(0, 55, Width, 2, Cream[4]);
        c.Box(0, 57, Width, 24, Hinoki[4]);
        c.Fill(c.Stroke(2.2, (199, 80), (195, 54), (187, 30)), Cedar[2]);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(168, 36), (172, 20), (190, 12), (206, 20), (208, 36)])
        {
            double middle = (187 + x) / 2.0, top = Math.Min(29, y) - 3 + (29 + y) / 40.0;
            c.Fill(c.Stroke(2.6, (187, 29), (middle, top), (x, y)), Leaf[2]);
            c.Fill(c.Stroke(.9, (187, 28), (middle, top - 1), (x, y - 1)), Leaf[3]);
        }
        c.Fill(c.Disc(185, 33, 2.6) | c.Disc(190, 34, 2.6), Cedar[1]);
    }

    private static void Hills(Canvas c, Ink far, Ink near)
    {
        c.Fill(c.Ellipse(60, 81, 90, 46) | c.Ellipse(190, 81, 80, 38), far);
        c.Fill(c.Ellipse(130, 88, 150, 26), near);
    }

    private static void Trees(Canvas c, Ramp one, Ramp other)
    {
        foreach (var (x, y, isOther) in (ReadOnlySpan<(int, int, bool)>)[(92, 62, true), (186, 58, false), (207, 64, true), (10, 62, false)])
        {
            c.Box(x - 1, y, 3, 20, Cedar[1]);
            foreach (var (dx, dy, r) in (ReadOnlySpan<(int, int, int)>)[(-8, -2, 7), (8, -3, 7), (0, -9, 9), (-3, 2, 6), (5, 2, 6)])
            {
                Tree.PomPom(c, x + dx, y + dy, r, isOther ? other : one);
            }
        }
    }
}
