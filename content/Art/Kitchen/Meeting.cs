namespace Noren.Content.Art;

/// <summary>Soup and noodles on their way into the bowl, and what stands on the counter when guests taste it. All lie on a picture of 400 x 360.</summary>
public static class Meeting
{
    private const int Width = 400, Height = 360;

    /// <summary>The ladle, tipped to the right; its soup has the colour of each broth.</summary>
    public static IEnumerable<Cel> Ladles() => Vessels.Broths.Select(soup => (Cel)Piece(c =>
    {
        var stick = c.Stroke(3.6, Curves.Through((20, 66), (8, 34), (-2, -6)));
        c.Fill(stick, Steel[2]);
        c.Fill(stick.Crescent(2, 0), Steel[4]);
        var cup = c.Polygon((8, 54), (88, 76), (80, 104), (56, 118), (28, 112), (10, 88)) | c.Ellipse(46, 90, 37, 27) & c.Where((x, y) => y > 54 + (x - 8) * .275);
        c.Fill(cup, Steel[2]);
        c.Fill(cup.Crescent(4, 2), Steel[3]);
        c.Fill(cup & c.Stroke(3, Curves.Through((18, 74), (20, 92), (34, 106))), Steel[4]);
        c.Fill(cup.Crescent(-9, -5), Steel[1]);
        Mask Tilted(double rx, double ry) => Turned(c, 48, 65, .964, .265, rx, ry);
        c.Fill(Tilted(42, 12), Steel[4]);
        c.Fill(Tilted(39, 9.6), Steel[1]);
        c.Fill(Tilted(38, 9) & c.Where((x, y) => y > 62 + (x - 48) * .12), soup[2]);
        c.Fill(Tilted(32, 6) & c.Where((x, y) => y > 66 + (x - 48) * .12), soup[3]);
    }));

    /// <summary>The ribbon of soup, light at its left, and its splash in the bowl.</summary>
    public static IEnumerable<Cel> Pouring() => Vessels.Broths.Select(soup => (Cel)Piece(c =>
    {
        foreach (var (shift, size, high, step) in (ReadOnlySpan<(double, double, double, int)>)[(0, 1, 2.4, 2), (-.35, .34, 1.6, 4)])
        {
            for (double part = 0; part <= 1; part += .004)
            {
                double r = 7.5 - 3 * part + .8 * Math.Sin(part * 22);
                c.Fill(c.Ellipse(87 + 13 * Math.Sqrt(part) + shift * r, 78 + 128 * part, r * size, high), soup[step]);
            }
        }
        foreach (double size in (ReadOnlySpan<double>)[1, .62])
        {
            c.Fill(c.Ellipse(100, 208, 30 * size, 10 * size) - c.Ellipse(100.5, 207, 30 * size - 3, 10 * size - 2), soup[4]);
        }
    }, 1));

    /// <summary>The strainer, tipped to the left: wire and a bamboo handle.</summary>
    public static Stamp Strainer() => Piece(c =>
    {
        var stick = c.Stroke(4.4, (352, 62), (410, 8));
        c.Fill(stick, Cedar[2]);
        c.Fill(stick.Crescent(1, 2), Cedar[3]);
        c.Fill(c.Stroke(5, (352, 62), (362, 53)), Steel[2]);
        var net = c.Polygon((286, 74), (346, 44), (374, 84), (364, 104), (340, 116), (318, 112)) | c.Ellipse(343, 92, 30, 24);
        c.Fill(net, Steel[1]);
        for (int i = -20; i < 30; i++)
        {
            c.Fill(net & (c.Stroke(.6, (270 + i * 8, 30), (310 + i * 8, 130)) | c.Stroke(.6, (270, 130 + i * 8), (390, 70 + i * 8))), Steel[3]);
        }
        c.Fill(net.Crescent(-4, -4), Steel[0]);
        var rim = Turned(c, 316, 59, .894, -.447, 36, 12.2);
        c.Fill(rim, Steel[3]);
        c.Fill(rim.Crescent(1, 2), Steel[4]);
        c.Fill(Turned(c, 316, 59, .894, -.447, 32.5, 9.2), Hinoki[2]);
    });

    /// <summary>Noodles that slide over the lip of the strainer and lie down in the bowl.</summary>
    public static Stamp Sliding(Strands strands) => Piece(c =>
    {
        double Along(double x, double y) => (x - 316) * .894 - (y - 59) * .447;
        double Across(double x, double y) => (y - 59) * .894 + (x - 316) * .447;
        var free = c.Where((x, y) => y < 202 && x > 200 && Along(x, y) < -20 && Across(x, y) > -9 + .25 * (Along(x, y) + 20))
            | Turned(c, 316, 59, .894, -.447, 32.5, 9.2) | c.Ellipse(197, 224, 104, 40);
        strands.Lay(c, free, free, 40, (346, 42), (312, 60), (284, 82), (268, 112), (262, 146), (262, 184), (246, 216), (204, 236), (156, 236), (112, 222), (70, 196));
    }, 1);

    /// <summary>A mouthful between bowl and lips, in two steps of running upwards, held from its middle at the lips.</summary>
    public static IEnumerable<Cel> Mouthful() => Enumerable.Range(0, 2).Select(step =>
    {
        var c = new Canvas(40, 110);
        var all = c.Where((x, y) => Math.Abs(x - 20 - 3 * Math.Sin(y / 17 + step)) < 11);
        new Strands(4, 1).Lay(c, all, all, 24, (20, -8), (20 + 2 * Math.Sin(step), 30), (22, 70), (18, 118));
        c.Line(1);
        return (Cel)new Stamp(c.ToPicture(), 20, 0);
    });

    /// <summary>A gift in a cloth, tied with the knot that ties everything here.</summary>
    public static Stamp Gift() => new(Curves.Piece(92, 76, c =>
    {
        var pack = c.Polygon((12, 34), (80, 34), (84, 66), (8, 66)) | c.Ellipse(46, 66, 38, 7) | c.Ellipse(46, 34, 34, 9);
        c.Fill(pack, Leaf[2]);
        c.Fill(pack.Crescent(3, 3), Leaf[3]);
        c.Fill(pack.Crescent(-10, -3), Leaf[1]);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(20, 48), (34, 60), (50, 50), (66, 60), (74, 46), (18, 66), (52, 68)])
        {
            c.Fill(pack & (c.Disc(x - 2, y, 2) | c.Disc(x + 2, y, 2) | c.Disc(x, y - 2, 2) | c.Disc(x, y + 2, 2)), Sakura[3]);
            c.Fill(pack & c.Disc(x, y, 1.2), Cream[4]);
        }
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            var ear = c.Polygon((46 + side * 4, 24), (46 + side * 30, 4), (46 + side * 40, 14), (46 + side * 26, 28), (46 + side * 6, 32));
            c.Fill(ear, Leaf[side < 0 ? 4 : 3]);
            c.Fill(ear.Crescent(0, -3), Leaf[2]);
        }
        c.Fill(c.Ellipse(46, 27, 9, 8), Leaf[3]);
        c.Fill(c.Ellipse(44, 24, 5, 4), Leaf[4]);
    }), 46, 74);

    /// <summary>An empty bowl, as guests give it back.</summary>
    public static Stamp EmptyBowl() => new(BigBowl.Empty(Shu, 56), 28, 38);

    private static Mask Turned(Canvas c, double x0, double y0, double cos, double sin, double rx, double ry) => c.Where((x, y) =>
    {
        double dx = x - x0, dy = y - y0, along = (dx * cos + dy * sin) / rx, across = (dy * cos - dx * sin) / ry;
        return along * along + across * across < 1;
    });

    private static Stamp Piece(Action<Canvas> draw, int line = 0) => new Stamp(Curves.Piece(Width, Height, draw, line), 0, 0).Trimmed();
}
