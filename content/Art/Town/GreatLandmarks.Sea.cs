using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>Coasts, and what leads over the water.</summary>
public static partial class GreatLandmarks
{
    /// <summary>Wooden arches, five in a row, over a clear river.</summary>
    public static readonly GreatLandmark FiveArches = new(season =>
    {
        var c = new Canvas(Width, Height);
        PaintBay(c, season, Lands.ClearWater);
        PaintShore(c, season, 540, 60, 90, 40);
        PaintWoods(c, season, 456, 624, x => 64 - 46 * Math.Exp(-Math.Pow((x - 540) / 70.0, 2)), 74, true);
        PaintShore(c, season, 540, 170, 52, 22);
        PaintWoods(c, season, 514, 582, x => 152 + Math.Abs(x - 556) / 4, 182, true);
        return c.ToPicture().Put(Arches(), 272, 34);
    })
    {
        Lights = season => [Floodlit(FiveArches!.Draw(season), Arches(), 272, 34, [.. Enumerable.Range(0, 6).Select(pier => (260 + 50.0 * pier, 48 + 25.0 * pier, 34.0))])],
        Movers = _ => [new(RiverBoat(0), RiverBoat(1)) { Hold = 6, Way = [(430, 42), (350, 22), (430, 42)] }, new(Flying(Heron)) { Way = [(590, 36), (200, 8)], Shown = (.4, .95) }],
    };

    /// <summary>A white bridge hangs over the strait, and below it the sea turns round and round.</summary>
    public static readonly GreatLandmark HangingBridge = new(season =>
    {
        var c = new Canvas(Width, Height);
        PaintBay(c, season, Lands.Sea);
        PaintShore(c, season, 540, 40, 110, 30);
        PaintWoods(c, season, 440, 640, x => 42 - 28 * Math.Exp(-Math.Pow((x - 530) / 70.0, 2)), 54);
        PaintShore(c, season, 540, 176, 50, 18);
        return c.ToPicture().Put(HangingRoad(), 226, 50);
    })
    {
        Lights = _ => [new(BridgeLamps()) { Way = [(226, 50)], Lit = (LampsOn, LampsOff) }],
        Movers = _ => [new(Whirl(0), Whirl(1), Whirl(2), Whirl(3)) { Way = [(404, 46)] }, new(Whirl(2), Whirl(3), Whirl(0), Whirl(1)) { Way = [(396, 178)] }, Ferry(Shu, (600, 104), (540, 84))],
    };

    /// <summary>Ice has come down from the north, and a red ship breaks its way through it. In summer only the lighthouse is left.</summary>
    public static readonly GreatLandmark DriftIce = new(season =>
    {
        var c = new Canvas(Width, Height);
        PaintBay(c, season, Lands.Sea);
        if (season is Season.Winter or Season.Spring)
        {
            PaintFloes(c);
        }
        foreach (var (x, y, r) in (ReadOnlySpan<(int, int, int)>)[(306, 112, 22), (334, 118, 26), (362, 128, 20), (320, 126, 24)])
        {
            c.Body(c.Ellipse(x, y, r, r * .62), Stone[2]);
        }
        c.Fill(c.Ellipse(330, 110, 30, 7), season == Season.Winter ? Cream[4] : HighGrass[3]);
        return c.ToPicture().Put(Lighthouse(), 328, 92);
    })
    {
        Movers = season =>
        [
            new(Icebreaker(0), Icebreaker(1)) { Hold = 4, Way = [(600, 104), (430, 120), (420, 156), (600, 150)] },
            new(Beam(0), Beam(1), Beam(2), Beam(1)) { Hold = 6, Way = [(328, 40)], Lit = (LampsOn, LampsOff) },
            new(Flying(Gull)) { Way = [(480, 30), (380, 20), (300, 34), (400, 50), (480, 30)] },
        ],
    };

    private static readonly (int X, int Y, int Width, int Pines)[] islets = [(404, 56, 36, 2), (500, 60, 44, 3), (606, 70, 40, 3), (304, 78, 56, 4), (356, 118, 30, 2), (526, 180, 46, 3), (420, 184, 36, 2)];

    /// <summary>Islands as small as gardens, each with its pines, and ferries between them.</summary>
    public static readonly GreatLandmark PineIslands = new(season =>
    {
        var c = new Canvas(Width, Height);
        PaintBay(c, season, Lands.Sea);
        var picture = c.ToPicture();
        foreach (var (x, y, width, pines) in islets)
        {
            picture.Put(Islet(season, width, pines), x, y);
        }
        return picture;
    })
    {
        Lights = _ => [Lamps([.. islets.Select(islet => (islet.X + islet.Width / 4.0, islet.Y - 8.0))])],
        Movers = _ => [Ferry(Shu, (610, 108), (410, 116)), new(Flying(Gull)) { Way = [(560, 90), (430, 20), (330, 18), (430, 60), (560, 90)] }],
    };

    private static Stamp Arches()
    {
        const int length = 250, span = 50;
        var solids = new Solids(length, 26, 50);
        for (int a = 0; a < length; a++)
        {
            double up = 10 + 20 * Math.Sin(Math.PI * (a % span + .5) / span);
            solids.Box(a, a + 1, 2, 24, up - 5, up, (face, _, b, _) => face == Face.Top ? Hinoki[a % 5 == 0 ? 2 : 4] : Palette.Cedar[face == Face.Left ? 3 : 1], false);
            foreach (int b in (ReadOnlySpan<int>)[2, 23])
            {
                solids.Box(a, a + 1, b, b + 1, up, up + 7, (_, _, _, h) => a % 10 == 0 || h > 5 ? Palette.Cedar[2] : Ink.None, false);
            }
        }
        for (int a = 0; a <= length; a += span)
        {
            solids.Box(Math.Max(a - 5, 0), Math.Min(a + 5, length), -1, 27, -6, 11, (face, x, b, h) => (Unit(face == Face.Left ? x : b, 6) + Unit(h / 4) * 3) % 6 == 0 ? Stone[1] : Stone[Bright(face)]);
        }
        return solids.ToStamp();
    }

    private static Stamp HangingRoad()
    {
        const int length = 290, first = 70, second = 220, road = 26, high = 84;
        var solids = new Solids(length, 20, 110);
        solids.Box(0, length, 0, 18, road - 4, road, (face, a, b, _) => face == Face.Top ? b is > 8 and < 10 && Unit(a, 12) < 6 ? Cream[4] : Stone[1] : Cream[face == Face.Left ? 3 : 2], false);
        foreach (int a in (ReadOnlySpan<int>)[first, second])
        {
            foreach (int b in (ReadOnlySpan<int>)[0, 16])
            {
                solids.Box(a - 3, a + 3, b, b + 3, 0, high, BrightSides(Cream));
            }
            solids.Box(a - 2, a + 2, 0, 19, high - 6, high - 1, BrightSides(Cream));
            solids.Box(a - 2, a + 2, 0, 19, 50, 55, BrightSides(Cream));
            solids.Box(a - 8, a + 8, -4, 23, -4, 5, BrightSides(Stone));
        }
        for (int a = 0; a < length; a++)
        {
            double part = a < first ? (first - a) / 70.0 : a > second ? (a - second) / 70.0 : Math.Abs(a - (first + second) / 2.0) / 75;
            double up = a < first || a > second ? high - (high - road) * Math.Pow(part, .9) : road + 6 + (high - road - 6) * part * part;
            foreach (int b in (ReadOnlySpan<int>)[1, 17])
            {
                solids.Box(a, a + 1, b, b + 1, a % 8 == 0 ? road : up - 2, up, Sides(Cream), false);
            }
        }
        return solids.ToStamp();
    }

    /// <summary>Lamps along the cables; every second one is white.</summary>
    private static Stamp BridgeLamps()
    {
        var c = new Canvas(300, 250);
        for (int a = 0; a < 290; a += 10)
        {
            double part = a < 70 ? (70 - a) / 70.0 : a > 220 ? (a - 220) / 70.0 : Math.Abs(a - 145) / 75.0;
            double up = a is < 70 or > 220 ? 84 - 58 * Math.Pow(part, .9) : 32 + 52 * part * part;
            c.Fill(c.Disc(a - 17, 100 + a / 2.0 + 9 - up, 1.6), a / 10 % 2 == 0 ? Amber[4] : Cream[4]);
            c.Box(a - 17, (int)(100 + a / 2.0 + 9 - 24), 1, 1, Amber[4]);
        }
        return new Stamp(c.ToPicture(), 0, 100);
    }

    private static Stamp Whirl(int step)
    {
        var c = new Canvas(66, 34);
        foreach (var (x, y) in c.Ellipse(33, 17, 32, 16).Pixels)
        {
            double dx = (x - 32.5) / 32, dy = (y - 16.5) / 16, r = Math.Sqrt(dx * dx + dy * dy), turn = Math.Atan2(dy, dx) / Math.PI / 2 + r * 1.3 - step / 12.0;
            double arm = (turn * 3 % 1 + 1) % 1;
            c[x, y] = r < .16 ? Indigo[1] : arm < .34 * (1.1 - r) + .1 ? Cream[4] : arm < .5 ? Indigo[4] : r > .86 ? Ink.None : Indigo[2];
        }
        return new Stamp(c.ToPicture(), 33, 17);
    }

    /// <summary>Ice in pieces, with dark water between them; each piece belongs to the nearest of some places.</summary>
    private static void PaintFloes(Canvas c)
    {
        const int size = 26;
        for (int y = 0; y < c.Height; y++)
        {
            for (int x = 0; x < c.Width; x++)
            {
                double near = 1e9, next = 1e9;
                int floe = 0;
                for (int i = 0; i < 9; i++)
                {
                    int column = x / size + i % 3 - 1, row = 2 * y / size + i / 3 - 1;
                    double dx = x - size * (column + Chance(column, row) / 1000.0), dy = 2 * y - size * (row + Chance(row + 99, column) / 1000.0), away = Math.Sqrt(dx * dx + dy * dy);
                    (next, near, floe) = away < near ? (near, away, Chance(column + 7, row)) : (Math.Min(next, away), near, floe);
                }
                double edge = next - near;
                if (floe > 170 && edge > 3 && c[x, y].IsOf(Indigo))
                {
                    c[x, y] = edge < 5 ? Steel[3] : floe % 5 == 0 ? Steel[4] : Cream[4];
                }
            }
        }
    }

    private static Stamp Lighthouse()
    {
        var solids = new Solids(30, 30, 90);
        solids.Drum(15, 15, 9, 6, 0, 50, (face, a, b, h) => Round(Unit(h / 12, 2) == 0 ? Cream : Shu)(face, a, b, h).Lighter());
        solids.Drum(15, 15, 9, 9, 50, 53, Round(Steel));
        solids.Drum(15, 15, 5, 5, 53, 62, (face, a, b, _) => Unit((a - b) * 3, 3) == 0 ? Sumi[1] : Amber[4]);
        solids.Drum(15, 15, 7, 1, 62, 70, Round(Shu));
        return solids.ToStamp();
    }

    /// <summary>The lamp's light goes round.</summary>
    private static Stamp Beam(int way)
    {
        var c = new Canvas(150, 40);
        double y = 20 + 12 * (way - 1);
        c.Fill(c.Polygon((76, 18), (76, 22), (150, y + 7), (150, y - 7)) | c.Polygon((74, 18), (74, 22), (0, 47 - y), (0, 33 - y)), Amber[4]);
        return new Stamp(c.Washed(Amber[4].Wash(110)), 75, 20);
    }

    private static Stamp Icebreaker(int wave)
    {
        var c = new Canvas(50, 34);
        c.Body(c.Polygon((2, 20), (48, 17), (41, 28), (6, 28)), Shu[2]);
        c.Body(c.Rectangle(8, 11, 22, 8), Cream[4]);
        c.Body(c.Rectangle(12, 5, 12, 6), Cream[3]);
        c.Body(c.Rectangle(26, 6, 5, 6), Amber[2]);
        for (int x = 10; x < 29; x += 4)
        {
            c.Box(x, 14, 2, 2, Indigo[1]);
        }
        c.Line();
        c.Box(38 + wave, 28, 10, 2, Cream[4]);
        c.Box(2, 29, 16 + 3 * wave, 1, Indigo[4]);
        return new Stamp(c.ToPicture(), 25, 28);
    }

    private static Stamp RiverBoat(int wave)
    {
        var c = new Canvas(36, 24);
        c.Body(c.Polygon((0, 14), (35, 13), (31, 19), (5, 19)), Hinoki[2]);
        c.Body(c.Rectangle(8, 7, 18, 2), Palette.Cedar[3]);
        for (int x = 9; x < 26; x += 5)
        {
            c.Box(x, 9, 1, 6, Palette.Cedar[1]);
            c.Fill(c.Disc(x + 3, 12, 1.6), x % 2 == 0 ? Shu[3] : Indigo[2]);
        }
        c.Fill(c.Stroke(.6, (31, 3), (29, 22)), Palette.Cedar[1]);
        c.Line();
        c.Box(3 + 3 * wave, 20, 14, 1, Cream[4]);
        return new Stamp(c.ToPicture(), 18, 19);
    }

    /// <summary>White rock that the waves have hollowed out below, and pines on its back.</summary>
    private static Stamp Islet(Season season, int width, int pines)
    {
        var c = new Canvas(width + 20, 80);
        double middle = width / 2.0 + 10;
        c.Fill(c.Ellipse(middle, 66, width / 2.0 + 5, 8), Cream[4]);
        c.Fill(c.Ellipse(middle, 65, width / 2.0 + 3, 7), Indigo[4]);
        for (int x = 10; x < width + 10; x++)
        {
            double round = Math.Sqrt(1 - Math.Pow((x + .5 - middle) / (width / 2.0), 2)), top = 60 - 12 * round, foot = 62 + 5 * round;
            for (int y = (int)top; y < foot; y++)
            {
                c[x, y] = y < top + 5 ? season == Season.Winter ? Cream[4] : MossGrass[x % 5 == 0 ? 2 : 3] : Hinoki[y > foot - 3 ? 1 : x < middle ? Unit(y, 4) == 0 ? 3 : 4 : Unit(y, 4) == 0 ? 1 : 2];
            }
        }
        var picture = c.ToPicture();
        for (int i = 0; i < pines; i++)
        {
            var pine = Trees.Pine(season);
            picture.Put(i % 2 == 0 ? pine : pine.Mirrored(), middle - width * .3 + (pines == 1 ? 0 : i * width * .6 / (pines - 1)), 54 + i % 2 * 3);
        }
        return new Stamp(picture, (int)middle, 62);
    }
}
