namespace Noren.Content.Art;

/// <summary>A tree in a season, held by its foot.</summary>
public delegate Stamp TreeKind(Season season);

/// <summary>What grows along streets, from the larches of the north to the palms of the south.</summary>
public static class Trees
{
    private const int Foot = 52, Middle = 26;

    public static readonly TreeKind Cherry = season => Tree.Draw('A', true, season), Oak = season => Tree.Draw('A', false, season),
        Birch = season => Tree.Draw('B', false, season), Plum = season => Tree.Draw('C', true, season);

    public static readonly TreeKind Fir = season => Conifer(Teal, 11, 42, season), Larch = season => Conifer(season == Season.Autumn ? Amber : Leaf, 9, 46, season),
        Cedar = season => Conifer(MossGrass, 7, 50, season);

    public static readonly TreeKind Mandarin = season => Fruit(Leaf, Amber[2], Amber[3], season), Lemon = season => Fruit(Leaf, Amber[3], Amber[4], season),
        Olive = season => Fruit(MossGrass, Sumi[2], Sumi[3], season), Camellia = season => Fruit(MossGrass, Shu[2], Sakura[3], season);

    /// <summary>White blossoms, green apples, red ones, and snow on bare twigs.</summary>
    public static readonly TreeKind Apple = season => season switch
    {
        Season.Spring => Fruit(Palette.Grass, Cream[4], Sakura[4], season),
        Season.Summer => Fruit(Leaf, SouthernGrass[3], SouthernGrass[4], season),
        Season.Autumn => Fruit(Palette.Grass, Shu[2], Shu[3], season),
        _ => Fruit(Steel, Cream[3], Cream[4], season),
    };

    /// <summary>White bark, and few leaves.</summary>
    public static readonly TreeKind WhiteBirch = season => Drawn(season, c =>
    {
        c.Box(Middle - 2, 14, 4, 39, Cream[4]);
        c.Box(Middle + 1, 14, 1, 39, Stone[2]);
        for (int y = 20; y < 52; y += 6)
        {
            c.Box(Middle - 2 + y % 4, y, 2, 1, Sumi[1]);
        }
        Balls(c, Leaves(season, Palette.Grass), (-6, 20, 5.4), (6, 17, 5.4), (-2, 12, 6), (4, 27, 4.4));
    });

    /// <summary>Clouds of needles on a trunk that the wind has bent.</summary>
    public static readonly TreeKind Pine = season => Drawn(season, c =>
    {
        c.Fill(c.Stroke(2.2, (Middle, Foot), (Middle - 4, 40), (Middle + 3, 28), (Middle - 1, 14)), Palette.Cedar[2]);
        c.Fill(c.Stroke(1.4, (Middle - 2, 37), (Middle - 13, 32)) | c.Stroke(1.4, (Middle + 2, 28), (Middle + 12, 24)), Palette.Cedar[1]);
        foreach (var (x, y, r) in (ReadOnlySpan<(int, int, int)>)[(-12, 30, 9), (11, 23, 9), (-1, 12, 12)])
        {
            var cloud = c.Ellipse(Middle + x, y, r, r * .46);
            c.Fill(cloud, Teal[1]);
            c.Fill(cloud & cloud.Moved(0, -2), Teal[2]);
            c.Fill(cloud & c.Ellipse(Middle + x - 1, y - r * .2, r * .7, r * .2), Leaf[3]);
        }
    });

    public static readonly TreeKind Palm = season => Drawn(season, c =>
    {
        c.Fill(c.Stroke(2.2, (Middle, Foot), (Middle + 2, 34), (Middle - 1, 17)), Palette.Cedar[3]);
        for (int y = 20; y < 52; y += 4)
        {
            c.Box(Middle - 2, y, 5, 1, Palette.Cedar[1]);
        }
        foreach (var (x, y, step) in (ReadOnlySpan<(int, int, int)>)[(-19, 19, 1), (18, 20, 1), (-13, 28, 1), (12, 28, 1), (-16, 8, 2), (16, 8, 2), (-6, 3, 3), (8, 3, 3)])
        {
            c.Fill(c.Stroke(2.2, (Middle - 1, 16), (Middle + x * .6, y * .6 + 3), (Middle + x, y)), Leaf[step]);
            c.Fill(c.Stroke(.7, (Middle - 1, 15), (Middle + x * .6, y * .6 + 2), (Middle + x * .9, y - 1)), Leaf[step + 1]);
        }
        c.Fill(c.Disc(Middle - 3, 19, 2) | c.Disc(Middle + 2, 20, 2), Amber[2]);
    });

    public static readonly TreeKind Bamboo = season => Drawn(season, c =>
    {
        foreach (var (x, top) in (ReadOnlySpan<(int, int)>)[(-9, 9), (8, 7), (-3, 2), (3, 12)])
        {
            c.Box(Middle + x, top, 3, Foot - top - Math.Abs(x) / 3, SouthernGrass[2]);
            c.Box(Middle + x + 2, top, 1, Foot - top - Math.Abs(x) / 3, SouthernGrass[1]);
            for (int y = top + 7; y < Foot - 3; y += 8)
            {
                c.Box(Middle + x, y, 3, 1, SouthernGrass[0]);
            }
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            {
                c.Fill(c.Stroke(1.3, (Middle + x + 1, top + 3), (Middle + x + 1 + 7 * side, top + 6)) | c.Stroke(1.3, (Middle + x + 1, top + 10), (Middle + x + 1 + 6 * side, top + 14)), Leaf[side < 0 ? 3 : 2]);
            }
        }
    });

    /// <summary>Its twigs hang to the ground.</summary>
    public static readonly TreeKind Willow = season => Drawn(season, c =>
    {
        c.Box(Middle - 2, 20, 4, 33, Palette.Cedar[2]);
        c.Box(Middle + 1, 20, 1, 33, Palette.Cedar[1]);
        var ramp = Leaves(season, SouthernGrass);
        Balls(c, ramp, (-7, 15, 8), (7, 15, 8), (0, 10, 9));
        for (int x = -15; x <= 15; x += 3)
        {
            int y = 14 + Math.Abs(x) / 5, end = 36 + (x * x + 7) % 9 - Math.Abs(x) / 4;
            c.Box(Middle + x, y, 2, end - y, ramp[x % 2 == 0 ? 2 : 1]);
            c.Box(Middle + x, y, 1, end - y - 4, ramp[3]);
        }
    });

    public static readonly TreeKind Ginkgo = season => Drawn(season, c =>
    {
        c.Box(Middle - 2, 36, 4, 17, Stone[1]);
        Balls(c, Leaves(season, SouthernGrass), (-6, 33, 7), (6, 33, 7), (0, 28, 8), (-4, 21, 7), (5, 20, 6.4), (0, 13, 6.4), (0, 7, 4.4));
    });

    /// <summary>Red in autumn.</summary>
    public static readonly TreeKind Maple = season => Drawn(season, c =>
    {
        c.Fill(c.Stroke(1.8, (Middle, Foot), (Middle - 1, 34), (Middle - 8, 24)) | c.Stroke(1.6, (Middle, 36), (Middle + 8, 26)), Palette.Cedar[1]);
        Balls(c, season == Season.Autumn ? Shu : Leaves(season, Leaf), (-11, 25, 6), (11, 26, 6), (-4, 21, 7), (6, 19, 7), (0, 13, 7));
    });

    /// <summary>A hill of grass, of ice or of stone behind the houses.</summary>
    public static TreeKind Peak(Ramp slopes, Ramp top, bool smokes = false) => season =>
    {
        var c = new Canvas(92, 78);
        var (side, cap) = season == Season.Winter ? (Steel, Cream) : (slopes, top);
        var left = c.Polygon((41, 22), (24, 42), (2, 64), (30, 74), (46, 76), (50, 52));
        var right = c.Polygon((41, 22), (50, 22), (68, 44), (90, 65), (64, 74), (46, 76), (50, 52));
        c.Fill(left, side[3]);
        c.Fill(c.Polygon((41, 22), (50, 52), (46, 76), (30, 74), (34, 50)), side[2]);
        c.Fill(right, side[1]);
        var peak = c.Polygon((41, 22), (50, 22), (62, 37), (55, 36), (50, 43), (44, 36), (37, 45), (34, 37), (26, 40));
        c.Fill(left & peak, cap[4]);
        c.Fill(right & peak, cap[smokes ? 3 : 2]);
        c.Line();
        if (smokes)
        {
            c.Fill(c.Disc(46, 17, 5) | c.Disc(52, 11, 6) | c.Disc(60, 6, 5), Stone[3]);
            c.Fill(c.Disc(45, 15, 3) | c.Disc(50, 9, 4) | c.Disc(59, 4, 3), Cream[4]);
        }
        return new Stamp(c.ToPicture(), 46, 70);
    };

    private static Stamp Conifer(Ramp ramp, int width, int height, Season season) => Drawn(season, c =>
    {
        c.Box(Middle - 1, Foot - 8, 3, 9, Palette.Cedar[1]);
        for (int i = 0; i < 4; i++)
        {
            double top = Foot - 6 - height + i * height * .2, bottom = top + height * .4, half = width * (.5 + .17 * i);
            c.Fill(c.Polygon((Middle + .5, top), (Middle + half + .5, bottom), (Middle + .5, bottom + 3), (Middle - half + .5, bottom)), ramp[1]);
            c.Fill(c.Polygon((Middle + .5, top), (Middle + half * .2, bottom + 1), (Middle - half + 1.5, bottom - 1)), ramp[2]);
            c.Fill(c.Polygon((Middle - .5, top + 3), (Middle - half * .3, bottom - 2), (Middle - half + 2, bottom - 2)), season == Season.Winter ? Cream[4] : ramp[3]);
        }
    });

    private static Stamp Fruit(Ramp ramp, Ink ripe, Ink other, Season season) => Drawn(season, c =>
    {
        c.Box(Middle - 2, 38, 4, 15, Palette.Cedar[2]);
        Balls(c, ramp, (-8, 33, 7), (8, 33, 7), (0, 30, 9), (-6, 24, 7), (6, 24, 7), (0, 20, 6));
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-11, 31), (-5, 36), (-6, 24), (1, 29), (7, 35), (5, 21), (10, 28), (-1, 18)])
        {
            c.Box(Middle + x, y, 3, 3, ripe);
            c.Box(Middle + x, y, 2, 1, other);
        }
    });

    /// <summary>Yellow in autumn, and snow on the twigs in winter.</summary>
    private static Ramp Leaves(Season season, Ramp ramp) => season switch { Season.Autumn => Amber, Season.Winter => Steel, Season.MildWinter => Hinoki, _ => ramp };

    private static void Balls(Canvas c, Ramp ramp, params ReadOnlySpan<(double X, double Y, double R)> balls)
    {
        foreach (var (x, y, r) in balls)
        {
            Tree.PomPom(c, Middle + x, y, r, ramp);
        }
    }

    private static Stamp Drawn(Season season, Action<Canvas> draw)
    {
        var c = new Canvas(2 * Middle, Foot + 4);
        draw(c);
        c.Line();
        if (season == Season.Winter)
        {
            Tree.Freeze(c);
        }
        return new Stamp(c.ToPicture(), Middle, Foot);
    }
}
