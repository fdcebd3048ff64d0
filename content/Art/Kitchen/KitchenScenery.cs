namespace Noren.Content.Art;

/// <summary>What is round the bowl and the pot: lanterns, the window, the cat, steam, and the red thread that ties what gets on well.</summary>
public static class KitchenScenery
{
    public const int SteamSteps = 8, WindowWidth = 218, WindowHeight = 84;

    /// <summary>A lantern in its light on planks of 20. It hangs 17 right of a seam or three left of one.</summary>
    public static Stamp Lantern()
    {
        const int size = 66;
        var c = new Canvas(size, 62);
        var light = c.Ellipse(33, 28, 33, 33);
        c.Fill(light, Cedar[2]);
        for (int seam = 5; seam < size; seam += 20)
        {
            c.Fill(light & c.Where((x, _) => (int)x == seam), Cedar[1]);
        }
        var paper = Curves.Piece(34, 46, PaintLantern);
        return new Stamp(c.ToPicture().Put(paper, 16, 5), 33, 0);
    }

    internal static void PaintLantern(Canvas c)
    {
        c.Box(16, 0, 2, 5, Sumi[1]);
        foreach (var (x, y, rx, ry, step) in (ReadOnlySpan<(double, double, double, double, int)>)[(17, 23, 14, 16.5, 1), (15.6, 22, 12, 15.6, 2), (14, 20.6, 8, 11.6, 3), (13, 19.6, 4, 6.6, 4)])
        {
            c.Fill(c.Ellipse(x, y, rx, ry), Shu[step]);
        }
        foreach (var (x, y) in c.Where((_, y) => (int)y is > 10 and < 38 && ((int)y - 11) % 5 == 0).Pixels)
        {
            c[x, y] = c[x, y].IsOf(Shu) ? c[x, y].At(Math.Max(c[x, y].Step - 1, 1)) : c[x, y];
        }
        foreach (int y in (ReadOnlySpan<int>)[5, 37])
        {
            c.Box(10, y, 14, 4, Sumi[1]);
            c.Box(10, y, 14, 1, Sumi[2]);
        }
        c.Box(16, 41, 2, 4, Amber[2]);
    }

    /// <summary>The window over the counter in the morning, by day, in the evening and at night; then the same in rain, and in snow.</summary>
    public static IEnumerable<Cel> Windows() => ((Action<Canvas, Mask>[])
    [
        PaintDawn, PaintDay, PaintEvening, PaintNight,
        Clouds(Steel[2], Steel[3], Sumi[2]), Clouds(Steel[2], Steel[3], Steel[1]), Clouds(Steel[1], Steel[2], Sumi[1]), Clouds(Sumi[0], Sumi[1], Sumi[0]),
        Clouds(Indigo[3], Sakura[3], Sumi[2], Steel[4]), Clouds(Steel[2], Steel[3], Steel[1], Cream[4]), Clouds(Steel[2], Sakura[3], Sumi[1], Steel[4]),
        Clouds(Indigo[0], Indigo[1], Sumi[0], Steel[2]),
    ]).Select(outside => (Cel)Window(outside));

    private static Picture Window(Action<Canvas, Mask> outside)
    {
        var c = new Canvas(WindowWidth, WindowHeight);
        c.Box(2, 0, 214, 82, Cedar[0]);
        c.Box(3, 1, 212, 80, Cedar[2]);
        c.Box(3, 1, 212, 1, Cedar[3]);
        c.Box(6, 4, 206, 74, Cedar[0]);
        var sky = c.Rectangle(7, 5, 204, 72);
        outside(c, sky);
        foreach (int x in (ReadOnlySpan<int>)[73, 142])
        {
            c.Box(x, 5, 3, 73, Cedar[2]);
            c.Box(x, 5, 1, 73, Cedar[3]);
        }
        c.Box(0, 80, WindowWidth, 3, Cedar[3]);
        c.Box(0, 83, WindowWidth, 1, Cedar[0]);
        return c.ToPicture();
    }

    private static void PaintDawn(Canvas c, Mask sky)
    {
        c.Fill(sky, Indigo[2]);
        (int Top, Ink Ink)[] banks = [(14, Indigo[3]), (28, Sakura[2]), (39, Sakura[3]), (50, Skin[3])];
        for (int i = 0; i < banks.Length; i++)
        {
            var (top, ink) = banks[i];
            var random = new Random(i + 1);
            var bank = c.Where((_, y) => y > top + 6);
            for (int x = -2; x < 226; x += 13)
            {
                bank |= c.Ellipse(x, top + 7 - random.Next(5), 11, 7);
            }
            c.Fill(sky & bank, ink);
        }
        c.Fill(sky & c.Disc(152, 64, 12), Amber[4]);
        PaintRoofs(c, sky, Sumi[1]);
    }

    /// <summary>A low sky without sun or stars.</summary>
    /// <param name="snow">What lies on the roofs.</param>
    private static Action<Canvas, Mask> Clouds(Ink above, Ink below, Ink houses, Ink? snow = null) => (c, sky) =>
    {
        c.Fill(sky, above);
        var random = new Random(5);
        var bank = c.Where((_, y) => y > 38);
        for (int x = -2; x < WindowWidth + 8; x += 15)
        {
            bank |= c.Ellipse(x, 39 - random.Next(7), 13, 7);
        }
        c.Fill(sky & bank, below);
        PaintRoofs(c, sky, houses, snow);
    };

    /// <summary>The neighbours' houses against the light. Somebody is at home.</summary>
    private static void PaintRoofs(Canvas c, Mask sky, Ink ink, Ink? snow = null)
    {
        c.Fill(sky & c.Where((_, y) => y > 69), snow ?? ink);
        foreach (var (x, w, h) in (ReadOnlySpan<(int, int, int)>)[(-4, 34, 12), (34, 26, 18), (64, 36, 10), (104, 28, 16), (164, 34, 13), (192, 30, 19)])
        {
            var roof = c.Polygon((x - 4, 77 - h), (x + w / 2.0, 68 - h), (x + w + 4, 77 - h));
            c.Fill(sky & (c.Rectangle(x, 77 - h, w, h) | roof), ink);
            if (snow is { } white)
            {
                c.Fill(sky & roof.Crescent(0, 4), white);
            }
            c.Fill(sky & c.Rectangle(x + w / 2, 80 - h, 3, 4), Amber[3]);
        }
    }

    /// <summary>A low sun between long clouds.</summary>
    private static void PaintEvening(Canvas c, Mask sky)
    {
        c.Fill(sky, Amber[3]);
        foreach (var (top, ink) in (ReadOnlySpan<(int, Ink)>)[(22, Amber[2]), (42, Shu[3]), (58, Shu[2])])
        {
            c.Fill(sky & c.Where((_, y) => y > top), ink);
        }
        c.Fill(sky & c.Disc(58, 50, 13), Cream[4]);
        foreach (var (x, y, w) in (ReadOnlySpan<(int, int, int)>)[(20, 20, 46), (100, 14, 60), (118, 34, 40), (34, 50, 36), (176, 26, 50), (150, 54, 44)])
        {
            c.Fill(sky & (c.Rectangle(x, y, w, 3) | c.Rectangle(x + 6, y - 2, w - 16, 2)), y < 40 ? Cream[3] : Sakura[3]);
        }
        PaintRoofs(c, sky, Cedar[0]);
    }

    private static void PaintNight(Canvas c, Mask sky)
    {
        c.Fill(sky, Indigo[0]);
        c.Fill(sky & c.Where((_, y) => y > 44), Indigo[1]);
        var random = new Random(7);
        for (int star = 0; star < 34; star++)
        {
            c.Fill(sky & c.Rectangle(9 + random.Next(200), 7 + random.Next(46), 1, 1), star % 4 == 0 ? Cream[4] : Indigo[4]);
        }
        c.Fill(sky & (c.Disc(172, 24, 10) - c.Disc(177, 20, 9)), Amber[4]);
        PaintRoofs(c, sky, Sumi[0]);
    }

    private static void PaintDay(Canvas c, Mask sky)
    {
        c.Fill(sky, Indigo[3]);
        c.Fill(sky & c.Where((_, y) => y > 30), Indigo[4]);
        c.Fill(sky & c.Disc(38, 22, 9), Amber[4]);
        foreach (var (x, y, r) in (ReadOnlySpan<(double, double, double)>)[(96, 30, 9), (109, 26, 11), (122, 31, 8), (178, 20, 8), (190, 17, 9), (201, 22, 7), (22, 42, 7), (32, 39, 8), (43, 43, 6)])
        {
            c.Fill(sky & c.Ellipse(x, y, r * 1.3, r * .8) & c.Where((_, py) => py < y + 4), Cream[4]);
        }
        var hills = sky & (c.Ellipse(36, 86, 70, 30) | c.Ellipse(146, 90, 90, 32) | c.Ellipse(226, 86, 50, 34));
        c.Fill(hills, Grass[2]);
        c.Fill(hills.Crescent(0, 2), Grass[3]);
        foreach (var (x, w, h, ramp) in (ReadOnlySpan<(int, int, int, Ramp)>)[(8, 28, 10, Indigo), (42, 24, 15, Teal), (176, 34, 12, Teal), (208, 20, 17, Indigo)])
        {
            c.Fill(sky & c.Rectangle(x, 78 - h, w, h), Cream[3]);
            var roof = sky & c.Polygon((x - 4, 78 - h), (x + w / 2.0, 69 - h), (x + w + 4, 78 - h));
            c.Fill(roof, ramp[2]);
            c.Fill(roof.Crescent(0, 1), ramp[3]);
            c.Fill(sky & c.Rectangle(x + w / 2, 81 - h, 4, 4), Indigo[2]);
        }
    }

    /// <summary>Asleep, and with its head up.</summary>
    public static IEnumerable<Cel> SleepingCat() => ((int[])[0, 1]).Select(breath => (Cel)new Stamp(Curves.Piece(62, 34, c =>
    {
        c.Fill(c.Stroke(3.2, (46, 26), (56, 27), (59, 22)), Hinoki[2]);
        var body = c.Ellipse(32, 21 - breath, 21, 11) | c.Ellipse(32, 26, 22, 6);
        c.Fill(body, Cream[4]);
        c.Fill(body.Crescent(-4, -2), Cream[3]);
        c.Fill(body & (c.Ellipse(38, 12, 10, 6) | c.Ellipse(50, 22, 6, 7)), Amber[2]);
        c.Fill(c.Polygon((4, 16), (5, 4), (13, 9)) | c.Polygon((16, 9), (24, 4), (25, 16)), Amber[2]);
        var head = c.Ellipse(14.5, 18, 12, 10);
        c.Fill(head, Cream[4]);
        c.Fill(head & c.Ellipse(22, 10, 8, 7), Amber[2]);
        c.Fill(head.Crescent(-2, -2), Cream[3]);
        foreach (int x in (ReadOnlySpan<int>)[7, 17])
        {
            c.Grid(["#...#", ".###."], x, 18, new Letters().With("#", Sumi, [0]));
        }
        c.Box(13, 20, 3, 1, Sakura[1]);
        c.Box(14, 21, 1, 1, Sakura[1]);
        c.Box(5, 22, 2, 1, Sakura[3]);
        c.Box(21, 22, 2, 1, Sakura[3]);
    }), 0, 33));

    /// <summary>Wide awake; when it is excited it lifts a paw.</summary>
    public static IEnumerable<Cel> WatchingCat() => ((bool[])[false, true]).Select(lifts => (Cel)new Stamp(Curves.Piece(46, 52, c =>
    {
        c.Fill(c.Stroke(3, (32, 46), (41, 44), (42, 34)), Amber[2]);
        var body = c.Ellipse(20, 38, 13, 13);
        c.Fill(body, Cream[4]);
        c.Fill(body.Crescent(-3, -2), Cream[3]);
        c.Fill(body & c.Ellipse(30, 34, 7, 8), Amber[2]);
        c.Fill(c.Ellipse(14, 48, 4, 3) | (lifts ? c.Stroke(3, (28, 38), (36, 28)) : c.Ellipse(24, 48, 4, 3)), Cream[4]);
        c.Fill(c.Polygon((9, 12), (10, 0), (18, 6)) | c.Polygon((22, 6), (31, 0), (31, 12)), Amber[2]);
        var head = c.Ellipse(20, 16, 13, 11);
        c.Fill(head, Cream[4]);
        c.Fill(head & c.Ellipse(29, 8, 8, 7), Amber[2]);
        c.Fill(head.Crescent(-2, -2), Cream[3]);
        foreach (int x in (ReadOnlySpan<int>)[14, 25])
        {
            c.Fill(c.Ellipse(x + .5, 16, 3, 3.4), Sumi[0]);
            c.Box(x + 1, 14, 2, 2, Cream[4]);
        }
        c.Box(20, 19, 3, 1, Sakura[1]);
        c.Box(21, 20, 1, 1, Sakura[1]);
        c.Fill(c.Ellipse(20, 26.5, 9, 2), Shu[2]);
        c.Fill(c.Disc(20, 28.5, 2.2), Amber[3]);
    }), 0, 51));

    /// <summary>A ribbon that swings and thins out, with a brighter core; it rises from its foot.</summary>
    public static IEnumerable<Cel> Steam() => Enumerable.Range(0, SteamSteps).Select(step =>
    {
        const int width = 44, height = 132;
        var picture = new Picture(width, height);
        foreach (var (tall, thick, alpha) in (ReadOnlySpan<(double, double, byte)>)[(124, 8, 60), (104, 4, 92)])
        {
            var c = new Canvas(width, height);
            for (double up = 0; up < tall; up += 1.5)
            {
                double part = up / tall, sway = Math.Sin(up / 17 - step * Math.Tau / SteamSteps) * (3 + 8 * part);
                c.Fill(c.Ellipse(width / 2.0 + sway, height - 4 - up, thick * Math.Pow(Math.Sin(Math.PI * Math.Min(1, part * .94 + .05)), .8), 3), Cream[4]);
            }
            picture.Put(c.Washed(Cream[4].Wash(alpha)), 0, 0);
        }
        return (Cel)new Stamp(picture, width / 2, height);
    });

    /// <summary>The knot in the thread marks a pair.</summary>
    public static Picture Knot() => Curves.Piece(15, 13, c =>
    {
        c.Fill(c.Ellipse(4, 4.5, 3.6, 3) | c.Ellipse(11, 4.5, 3.6, 3), Shu[2]);
        c.Fill(c.Ellipse(4, 4.5, 1.5, 1) | c.Ellipse(11, 4.5, 1.5, 1), Shu[4]);
        c.Fill(c.Stroke(1.1, (7, 6), (4, 11)) | c.Stroke(1.1, (8, 6), (11, 11)), Shu[2]);
        c.Fill(c.Disc(7.5, 5.5, 2.1), Shu[3]);
    });

    /// <summary>How well soup and noodles match, beside words: unknown, then none to three knots.</summary>
    public static IEnumerable<Cel> Matches() => Enumerable.Range(-1, 5).Select(knots =>
    {
        var c = new Canvas(23, 6);
        if (knots < 0)
        {
            c.Grid([".##.", "#..#", "..#.", "....", "..#."], 17, 0, new Letters().With("#", Stone, [1]));
        }
        for (int i = 0; knots >= 0 && i < 3; i++)
        {
            if (i < knots)
            {
                c.Grid(["##...##", "#a#o#a#", "##ooo##", "..#.#..", ".#...#."], 8 * i, 0, new Letters().With("#", Shu, [2]).With("a", Shu, [0]).With("o", Shu, [1]));
            }
            else
            {
                c.Box(8 * i + 2, 2, 3, 1, Cream[1]);
            }
        }
        return (Cel)c.ToPicture();
    });

    /// <summary>The bow that ties soup and noodles together.</summary>
    public static Stamp Bow() => new(Curves.Piece(56, 46, c =>
    {
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            (double, double) At(double x, double y) => (28 + side * x, y);
            var tail = c.Polygon(At(1, 16), At(6, 17), At(17, 38), At(11, 37), At(8, 43));
            c.Fill(tail, Shu[2]);
            c.Fill(tail.Crescent(2, 0), Shu[3]);
            var ear = c.Polygon(At(2, 14), At(18, 3), At(25, 6), At(26, 17), At(23, 25), At(16, 25)) | c.Ellipse(28 + side * 21, 14, 6, 11);
            c.Fill(ear, Shu[2]);
            c.Fill(ear.Crescent(1, 3), Shu[3]);
            c.Fill(ear.Crescent(-1, -4), Shu[1]);
            c.Fill(c.Stroke(.8, At(7, 14), At(17, 12)) | c.Stroke(.8, At(7, 17), At(15, 19)), Shu[1]);
        }
        c.Fill(c.Ellipse(28, 15, 6.4, 7.4), Shu[0]);
        c.Fill(c.Ellipse(28, 15, 5.4, 6.4), Shu[2]);
        c.Fill(c.Ellipse(27, 13, 3.4, 3.4), Shu[4]);
    }), 28, 15);

    /// <summary>A twinkle, small to large.</summary>
    public static IEnumerable<Cel> Sparks() => Enumerable.Range(2, 4).Select(size => (Cel)new Stamp(Curves.Piece(2 * size + 1, 2 * size + 1, c =>
    {
        for (int i = 0; i <= size; i++)
        {
            int width = i * i / (2 * size + 1);
            c.Box(size - width, i, 2 * width + 1, 1, Cream[4]);
            c.Box(size - width, 2 * size - i, 2 * width + 1, 1, Cream[4]);
        }
    }, 4), size, size));

    /// <summary>A hand on the ledge.</summary>
    public static Stamp Hand() => new(Curves.Piece(11, 9, c =>
    {
        c.Fill(c.Ellipse(5.5, 4.5, 5, 4), Skin[3]);
        c.Fill(c.Ellipse(5.5, 4.5, 5, 4).Crescent(-1, -2), Skin[2]);
    }), 5, 3);

    /// <summary>One chopstick, held at its tip; the second one lies before what it holds.</summary>
    public static IEnumerable<Cel> Chopsticks() => ((double[])[74, 66]).Select(lean => (Cel)new Stamp(Curves.Piece(90, 124, c =>
    {
        (double X, double Y) tip = (8, 118), end = (lean, 4);
        double length = Math.Sqrt(Square(end.X - tip.X) + Square(end.Y - tip.Y)), nx = (end.Y - tip.Y) / length, ny = (tip.X - end.X) / length;
        (double, double) At(double part, double side) => (tip.X + (end.X - tip.X) * part + nx * side, tip.Y + (end.Y - tip.Y) * part + ny * side);
        var stick = c.Polygon(At(0, -1.7), At(1, -3.8), At(1, 3.8), At(0, 1.7));
        Mask Part(double from, double to) => c.Polygon(At(from, -5), At(to, -5), At(to, 5), At(from, 5)) & stick;
        c.Fill(stick, Cedar[2]);
        c.Fill(Part(.5, 1.01), Shu[2]);
        foreach (var (from, to) in (ReadOnlySpan<(double, double)>)[(.48, .51), (.54, .555), (.9, .93)])
        {
            c.Fill(Part(from, to), Amber[3]);
        }
        Shift(c.Polygon(At(0, -1.8), At(1, -3.9), At(1, -1.2), At(0, -.5)) & stick, 1);
        Shift(c.Polygon(At(0, .7), At(1, 1.8), At(1, 4), At(0, 2)) & stick, -1);

        void Shift(Mask part, int steps)
        {
            foreach (var (x, y) in part.Pixels)
            {
                c[x, y] = c[x, y].Lighter(steps);
            }
        }
    }), 8, 118));

    private static double Square(double value) => value * value;

    /// <summary>The indigo mat with the shadow of the great bowl, which reaches onto the wood.</summary>
    public static Stamp Mat()
    {
        var c = new Canvas(402, 100);
        var mat = c.Polygon((44, 0), (350, 0), (376, 97), (18, 97));
        c.Fill(mat, Indigo[2]);
        c.Fill(mat - c.Polygon((48, 3), (346, 3), (370, 93), (24, 93)), Indigo[3]);
        c.Fill(mat & c.Where((_, y) => y > 95), Indigo[1]);
        foreach (var (x, y) in c.Ellipse(212, 46, 138, 36).Pixels)
        {
            c[x, y] = c[x, y].IsNone ? Hinoki[2] : Indigo[1];
        }
        c.Fill(c.Ellipse(204, 58, 78, 20), Indigo[0]);
        return new Stamp(c.ToPicture(), 0, 0);
    }
}
