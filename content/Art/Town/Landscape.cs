using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>
/// Small pieces of country as tables call them. On the national map they lie on 24 x 11 pixels, on boards on twice that;
/// they are drawn in the former's pixels from the upper left corner, and what is high reaches above it.
/// </summary>
public static class Landscape
{
    private const int Headroom = 20;

    private static readonly Dictionary<string, (Func<double, double, Ink> Ground, Action<Canvas> Things)> pieces = new()
    {
        ["plain"] = (Meadow, Tufts),
        ["forest"] = (Meadow, Forest),
        ["mountain"] = (Meadow, c => Mountain(c, Leaf, Stone)),
        ["snow-mountain"] = (Snow, c => Mountain(c, Steel, Cream)),
        ["snow"] = (Snow, c => Firs(c)),
        ["sea"] = (Sea, Waves),
        ["rice-field"] = (RiceField, RicePlants),
        ["office"] = (Paved, c => Office(c, Cream, Indigo, Shu)),
        ["office-closed"] = (Meadow, c => Office(c, Stone, Stone, Stone)),
        ["field"] = ((a, _) => Unit(a, 4) < 2 ? Cedar[3] : Leaf[3], _ => { }),
        ["big-field"] = ((a, _) => Unit(a, 4) < 2 ? Cedar[3] : Leaf[3], BigField),
        ["orchard"] = (Meadow, Orchard),
        ["harbour"] = (Shore, c => Boat(c, 8, 6, Shu)),
        ["big-harbour"] = (Shore, BigHarbour),
        ["onsen"] = (Paved, Onsen),
        ["street"] = (Paved, ShoppingStreet),
        ["workshop"] = (Meadow, Workshop),
        ["station"] = (Paved, Station),
        ["cellar"] = (Meadow, c => House(c, 12, 5, 8, 8, Cream, Sumi)),
        ["festival"] = (Paved, Festival),
    };

    /// <summary>What only grows or moves on the ground has no line round it.</summary>
    private static readonly string[] flat = ["plain", "sea", "rice-field"];

    /// <param name="scale">1 for the national map, 2 for boards.</param>
    public static Stamp Draw(string name, int scale = 1)
    {
        var (ground, things) = pieces[name];
        return Draw(ground, things, scale, flat.Contains(name));
    }

    /// <summary>What stands on a piece, without the ground; fields stay, and a boat has its own water.</summary>
    public static Stamp DrawAlone(string name)
    {
        var (ground, things) = pieces[name];
        return flat.Contains(name) || name.EndsWith("field") ? Draw(name) : DrawAlone(things, name.EndsWith("harbour") ? Pool : null);
    }

    /// <param name="below">Has no line round it.</param>
    public static Stamp DrawAlone(Action<Canvas> things, Action<Canvas>? below = null)
    {
        var (c, ground) = (new ScaledCanvas(24, Headroom + 12, 0, Headroom, 1), new ScaledCanvas(24, Headroom + 12, 0, Headroom, 1));
        things(c);
        c.Line();
        below?.Invoke(ground);
        ground.Put(c, 0, 0);
        return new Stamp(ground.ToPicture(), 0, Headroom);
    }

    private static void Pool(Canvas c)
    {
        c.Fill(c.Ellipse(12, 6.5, 11, 5), Teal[4]);
        c.Fill(c.Ellipse(12, 6.5, 9.6, 4), Indigo[3]);
    }

    /// <summary>A piece that a region has for itself.</summary>
    public static Stamp Draw(Func<double, double, Ink> ground, Action<Canvas> things, int scale = 1, bool isFlat = false)
    {
        int width = 24 * scale, top = Headroom * scale;
        var c = new ScaledCanvas(width, top + 12 * scale, 0, top, scale);
        things(c);
        if (!isFlat)
        {
            c.Line();
        }
        return new Stamp(new Picture(width, top + 12 * scale).Put(Ground.Cell(ground, 12 * scale), 0, top).Put(c.ToPicture(), 0, 0), 0, top);
    }

    private static Ink Meadow(double a, double b) => Leaf[(Unit(a) * 5 + Unit(b) * 3) % 19 == 0 ? 4 : 3];

    private static Ink Snow(double a, double b) => (Unit(a) * 5 + Unit(b) * 3) % 17 == 0 ? Steel[4] : Cream[4];

    private static Ink Sea(double a, double b) => Indigo[(Unit(a) * 3 + Unit(b) * 7) % 23 == 0 ? 4 : 3];

    private static Ink Paved(double a, double b) => (Unit(a) + Unit(b)) % 6 == 0 ? Hinoki[2] : Hinoki[3];

    private static Ink Shore(double a, double b) => a - b > 1 ? Hinoki[3] : Sea(a, b);

    private static Ink RiceField(double a, double b) => Unit(a, 12) == 0 || Unit(b, 12) == 0 ? Leaf[2] : Teal[3];

    private static void Tufts(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(7, 4), (14, 7), (16, 3)])
        {
            c.Box(x, y, 1, 1, Leaf[2]);
            c.Box(x + 1, y - 1, 1, 2, Leaf[2]);
        }
    }

    private static void Forest(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(12, -2), (6, 1), (18, 1), (12, 4)])
        {
            Tree.PomPom(c, x, y, 4.6, Leaf);
        }
    }

    private static void Firs(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(7, 6), (16, 5), (12, 9)])
        {
            c.Fill(c.Polygon((x, y - 10), (x + 3.6, y), (x - 3.6, y)), Leaf[1]);
            c.Fill(c.Polygon((x, y - 10), (x + 2.4, y - 4), (x - 3, y - 2)), Cream[4]);
        }
    }

    private static void Mountain(Canvas c, Ramp slopes, Ramp top)
    {
        Peak(c, 16, 3.5, 7, 11, slopes, top);
        Peak(c, 10, 5, 9, 17, slopes, top);
    }

    /// <summary>A peak over a point of the ground.</summary>
    private static void Peak(Canvas c, double x, double y, double w, double h, Ramp slopes, Ramp top)
    {
        Mask left = c.Polygon((x - 1, y - h), (x - w * .6, y - h * .4), (x - w, y), (x, y + w / 2), (x + 1, y - h * .5));
        Mask right = c.Polygon((x - 1, y - h), (x + 1, y - h * .5), (x, y + w / 2), (x + w, y), (x + w * .5, y - h * .5));
        c.Fill(left, slopes[3]);
        c.Fill(right, slopes[1]);
        var peak = c.Polygon((x - 1, y - h - 1), (x - w, y - h * .4), (x - w * .4, y - h * .5), (x, y - h * .25), (x + w * .3, y - h * .5), (x + w, y - h * .4));
        c.Fill(left & peak, top[4]);
        c.Fill(right & peak, top[2]);
    }

    private static void Waves(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(6, 5.5), (14, 3.5), (15, 8)])
        {
            c.Fill(c.Stroke(.5, (x - 2, y), (x, y - 1), (x + 2, y)), Cream[4]);
        }
    }

    private static void RicePlants(Canvas c)
    {
        for (int i = 0; i < 9; i++)
        {
            c.Box(6 + i % 3 * 4 + i / 3 * 2, 3 + i / 3 * 2 + (2 - i % 3), 1, 2, Leaf[2]);
        }
    }

    /// <summary>A house on a point of the ground, half as deep as wide.</summary>
    private static void House(Canvas c, double x, double y, double w, double h, Ramp walls, Ramp roof)
    {
        double d = w / 2;
        c.Fill(c.Polygon((x - w, y), (x, y + d), (x, y + d - h), (x - w, y - h)), walls[4]);
        c.Fill(c.Polygon((x + w, y), (x, y + d), (x, y + d - h), (x + w, y - h)), walls[2]);
        double eaves = y - h + 1, ridge = y - h - d - 1;
        c.Fill(c.Polygon((x - w - 1, eaves), (x, eaves + d + .5), (x + d, ridge + 1), (x - d, ridge)), roof[3]);
        c.Fill(c.Polygon((x + w + 1, eaves), (x, eaves + d + .5), (x + d, ridge + 1)), roof[1]);
    }

    private static void Office(Canvas c, Ramp walls, Ramp roof, Ramp flag)
    {
        House(c, 12, 5, 9, 8, walls, roof);
        House(c, 12, -4, 5, 5, walls, roof);
        c.Box(12, -18, 1, 6, Sumi[1]);
        c.Box(13, -18, 5, 3, flag[2]);
    }

    private static void BigField(Canvas c)
    {
        House(c, 17, 3, 4, 4, Cream, Shu);
        Tree.PomPom(c, 7, 3, 3, Leaf);
    }

    private static void Orchard(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(7, 0), (17, 0), (12, 4)])
        {
            Tree.PomPom(c, x, y, 4.8, Leaf);
            c.Box((int)x - 2, (int)y, 2, 2, Shu[2]);
            c.Box((int)x + 1, (int)y - 2, 2, 2, Shu[2]);
        }
    }

    private static void Boat(Canvas c, double x, double y, Ramp ramp)
    {
        c.Fill(c.Polygon((x - 6, y - 2), (x + 6, y - 2), (x + 4, y + 2), (x - 4, y + 2)), ramp[2]);
        c.Fill(c.Polygon((x, y - 11), (x, y - 3), (x - 5, y - 3)), Cream[4]);
        c.Fill(c.Polygon((x + 1, y - 9), (x + 1, y - 3), (x + 4.5, y - 3)), Cream[3]);
    }

    private static void BigHarbour(Canvas c)
    {
        c.Fill(c.Polygon((16, -12), (20, -12), (21, 5), (15, 5)), Cream[4]);
        c.Fill(c.Polygon((15.6, -4), (20.4, -4), (20.8, 0), (15.2, 0)), Shu[2]);
        c.Box(16, -15, 4, 3, Amber[3]);
        Boat(c, 8, 7, Indigo);
    }

    private static void Onsen(Canvas c)
    {
        c.Fill(c.Ellipse(12, 5.5, 9, 4.2), Stone[2]);
        c.Fill(c.Ellipse(12, 5.3, 7, 2.9), Teal[4]);
        foreach (double x in (ReadOnlySpan<double>)[8, 12, 16])
        {
            c.Fill(c.Stroke(.8, (x, 3), (x - 1.4, 0), (x + 1.2, -4), (x, -7)), Cream[4]);
        }
    }

    private static void ShoppingStreet(Canvas c)
    {
        House(c, 17, 2.5, 5, 6, Cream, Teal);
        House(c, 7, 4.5, 5, 6, Hinoki, Shu);
        c.Box(5, 4, 2, 2, Indigo[2]);
    }

    private static void Workshop(Canvas c)
    {
        c.Box(16, -10, 3, 9, Cedar[2]);
        House(c, 11, 5, 8, 6, Hinoki, Cedar);
        c.Fill(c.Disc(19, -13, 2.4) | c.Disc(21, -16, 2), Cream[3]);
    }

    private static void Station(Canvas c)
    {
        House(c, 14, 2, 8, 6, Cream, Indigo);
        c.Fill(c.Polygon((1, 3), (12, 8.5), (12, 4), (1, -1.5)), Shu[2]);
        c.Fill(c.Polygon((2, 1), (11, 5.6), (11, 4.2), (2, -.4)), Cream[4]);
    }

    private static void Festival(Canvas c)
    {
        c.Box(11, -14, 2, 16, Cedar[2]);
        c.Fill(c.Polygon((12, -10), (22, 2), (12, 8), (2, 2)), Cream[4]);
        c.Fill(c.Polygon((12, -10), (9, 6), (2, 2)) | c.Polygon((12, -10), (16, 6), (20, 3)), Shu[2]);
        c.Fill(c.Disc(12, -14, 2.6), Amber[3]);
    }
}
