using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>Mountains across the water.</summary>
public static partial class GreatLandmarks
{
    private const int Foot = 172;

    /// <summary>A volcano across the bay, whose smoke goes over the whole town.</summary>
    public static readonly GreatLandmark Volcano = new(season =>
    {
        const int crater = 350;
        var c = new Canvas(Width, Height);
        PaintBay(c, season, Lands.Sea);
        for (int x = 0; x < Width; x++)
        {
            double top = Foot - VolcanoRise(x, crater) * Math.Clamp((crater + 230 - x) / 50.0, 0, 1), end = Foot + 11 * Math.Sqrt(Math.Max(1 - Math.Pow((x - crater + 20) / 205.0, 2), 0));
            for (int y = (int)top; y < end && top < Foot - 5; y++)
            {
                // Gullies run down from the crater; the left side is in the light.
                double fall = (x - crater) / (y - 26.0);
                bool isLit = x < crater - 4 + 3 * Math.Sin(y / 5.0), isGully = Unit(fall * 5.5 + 100 + .35 * Math.Sin(y / 6.0)) % 2 == 0;
                int wood = (int)(Foot - 30 + 8 * Math.Sin(x / 7.0) + 4 * Math.Sin(x / 3.1));
                var rock = IsCold(season) && y < 84 + 9 * Math.Sin(fall * 17) + (isGully ? 10 : 0) ? Cream : Stone;
                c[x, y] = y > end - 2 ? Cream[4] : y > end - 5 ? Hinoki[3] : y > wood ? Leaf[1] : rock[(isLit ? isGully ? 3 : 2 : isGully ? 2 : 1) + (rock == Cream ? 1 : 0)];
            }
        }
        // Embers inside the rim.
        c.Fill(c.Ellipse(crater, Foot - 116, 17, 3.4), Cedar[1]);
        return c.ToPicture();
    })
    {
        Movers = _ =>
        [
            new(Embers(2), Embers(3), Embers(2), Embers(1)) { Hold = 6, Way = [(351, Foot - 115)], Lit = (0, 0) },
            new(Smoke(12, Stone, (350, 52, 7), (347, 44, 9), (340, 35, 12), (326, 28, 14), (309, 26, 14), (290, 21, 15), (270, 20, 15), (250, 24, 14), (230, 19, 15), (210, 22, 14), (190, 18, 13), (170, 21, 13), (150, 18, 12), (130, 21, 11), (110, 17, 10), (90, 20, 9), (70, 18, 8), (50, 20, 6), (32, 19, 3), (16, 20, 0))),
            Ferry(Shu, (520, 186), (430, 190)),
        ],
    };

    private static bool IsCold(Season season) => season is Season.Winter or Season.MildWinter;

    private static Stamp Embers(int step)
    {
        var c = new Canvas(26, 6);
        c.Fill(c.Ellipse(13, 3, 12, 2), Shu[step]);
        return new Stamp(c.ToPicture(), 13, 3);
    }

    /// <summary>How high the land is over a place: the cone, and an older one at its side.</summary>
    private static double VolcanoRise(double x, double crater)
    {
        double cone = 116 * Math.Exp(-Math.Max(Math.Abs(x - crater) - 17, 0) / 84), old = 88 * Math.Exp(-Math.Pow((x - crater + 84) / 62, 2));
        return Math.Max(cone, old) + (Math.Abs(x - crater) < 17 ? -1.5 * Math.Cos((x - crater) / 5) : 1.6 * Math.Sin(x / 4.3));
    }

    /// <summary>The great snow peak, which looks at itself in a lake.</summary>
    public static readonly GreatLandmark PeakAtTheLake = new(season => Peak(season))
    {
        Movers = season => [Climbers(season), new(Cloud(74), Cloud(74)) { Way = [(570, 62), (446, 62), (570, 62)] }, new(SwanBoat()) { Hold = 5, Way = [(520, 176), (400, 182), (520, 176)] }, new(SwanBoat()) { Hold = 5, Way = [(420, 190), (550, 186), (420, 190)] }],
    };

    /// <summary>The same one from the coast. A white train runs along its foot, halts where the land ends, and goes back.</summary>
    public static readonly GreatLandmark PeakAtTheSea = new(season => Peak(season))
    {
        Movers = season =>
        [
            Climbers(season), new(Cloud(60), Cloud(60)) { Way = [(440, 72), (560, 72), (440, 72)] },
            new(Train()) { Way = [(200, Foot - 6), (500, Foot - 6), (500, Foot - 6), (500, Foot - 6), (200, Foot - 6)], Shown = (.1, .6) },
            Ferry(Indigo, (560, 192), (420, 194)),
        ],
    };

    /// <summary>Sand as high as houses, over which camels carry whoever doesn't want to walk.</summary>
    public static readonly GreatLandmark Dunes = new(season =>
    {
        var c = new Canvas(Width, Height);
        PaintBay(c, season, Lands.Sea);
        foreach (var (middle, top, width, foot) in (ReadOnlySpan<(double, double, double, double)>)[(440, 30, 120, 120), (330, 32, 130, 150), (470, 78, 150, 180)])
        {
            for (int x = 0; x < Width; x++)
            {
                double crest = foot - (foot - top) * Math.Exp(-Math.Pow(Math.Abs(x - middle) / width, 1.7)), end = foot + 8 + 6 * Math.Sin(x / 31.0);
                for (int y = (int)crest; y < end && crest < foot - 2; y++)
                {
                    // The crest winds down towards the eye; the wind has rippled the lit side of it.
                    double ridge = middle + 16 * Math.Sin((y - top) / 15.0) + (y - top) * .34, ripple = y + 3 * Math.Sin((x + y) / 9.0);
                    bool isLit = x < ridge;
                    c[x, y] = Math.Abs(x - ridge) < 1 || y < crest + 1 ? Cream[4] : isLit ? (season == Season.Winter ? WinterGrass : Hinoki)[Unit(ripple, 8) == 0 ? 3 : 4] : Hinoki[Unit(ripple + x / 3.0, 11) == 0 ? 1 : 2];
                }
            }
        }
        return c.ToPicture();
    })
    {
        Steps = 480,
        Lights = _ => [Lamps([.. Enumerable.Range(0, 13).Select(i => (364 + 13.0 * i, DuneTop(364 + 13.0 * i) - 3))])],
        Movers = _ => [.. Enumerable.Range(0, 4).Select(i => new Mover(Camel(i % 2), Camel(1 - i % 2)) { Hold = 4, Way = [.. Enumerable.Range(0, 30).Select(step => (x: 250.0 + 10 * step + 22 * i, 0)).Select(place => (place.x, DuneTop(place.x) + 1))] })],
    };

    private static double DuneTop(double x) => Math.Min(150 - 118 * Math.Exp(-Math.Pow(Math.Abs(x - 330) / 130, 1.7)), 120 - 90 * Math.Exp(-Math.Pow(Math.Abs(x - 440) / 120, 1.7)));

    private static Picture Peak(Season season)
    {
        const int middle = 346;
        var c = new Canvas(Width, Height);
        PaintBay(c, season, Lands.Sea);
        double low = season switch { Season.Winter => 118, Season.Spring => 82, Season.MildWinter => 96, Season.Autumn => 62, _ => 34 };
        for (int x = 0; x < Width; x++)
        {
            double away = Math.Max(Math.Abs(x - middle) - 15, 0), top = Foot - 160 * Math.Exp(-away / 76) + (away == 0 ? 2 * Math.Sin(x / 3.0) : 0);
            for (int y = (int)top; y < Foot && top < Foot - 7; y++)
            {
                double fall = (x - middle) / (y + 22.0);
                bool isLit = x < middle + 5 * Math.Sin(y / 7.0), isGully = Unit(fall * 8 + 100 + .3 * Math.Sin(y / 5.0)) % 2 == 0;
                bool isSnow = y < low + 13 * Math.Sin(fall * 25) + (isGully ? 14 : -4);
                int wood = (int)(Foot - 17 + 4 * Math.Sin(x / 9.0) + 2 * Math.Sin(x / 3.7));
                c[x, y] = y > Foot - 3 ? Hinoki[3] : y > wood ? Leaf[y < wood + 3 ? 2 : 1] : isSnow ? isLit ? Cream[4] : Steel[isGully ? 4 : 3] : Indigo[(isLit ? 2 : 1) + (isGully && isLit ? 1 : 0)];
            }
        }
        // What the water gives back is broken by its waves.
        for (int y = Foot; y < Height; y++)
        {
            for (int x = 0; x < Width; x++)
            {
                var seen = c[x + (int)(2 * Math.Sin(y * 1.7)), Foot - 3 * (y - Foot) - 20];
                if (y % 3 != 0 && !c[x, y].IsNone && seen.IsOf(Cream))
                {
                    c[x, y] = Indigo[4];
                }
            }
        }
        return c.ToPicture();
    }

    /// <summary>In summer people climb it by night, to see the sun rise. Lower down, huts have their lamps on all the year.</summary>
    private static Mover Climbers(Season season) => Lamps([.. Enumerable.Range(0, season == Season.Summer ? 40 : 5).Select(i =>
    {
        // To and fro between the middle and the right edge of the slope.
        double y = 150 - 3.2 * i, slope = -76 * Math.Log((Foot - y) / 160), way = Math.Abs(i / 7.0 % 2 - 1);
        return (362 + slope * (.15 + .7 * way), y);
    })]);

    /// <summary>A flat cloud of some width.</summary>
    private static Stamp Cloud(int width)
    {
        var c = new Canvas(width, 16);
        for (int x = 6; x < width - 6; x += 7)
        {
            double r = 3 + 4 * Math.Sin(Math.PI * x / width) + x % 3;
            c.Fill(c.Ellipse(x, 11, r * 1.5, r * .7), Steel[4]);
            c.Fill(c.Ellipse(x - 1, 9.6, r * 1.4, r * .6), Cream[4]);
        }
        return new Stamp(c.ToPicture(), width / 2, 8);
    }
}
