using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>What people come to the town for: rides, baths, games and things to marvel at. Their fronts look to the lower left.</summary>
public static class Attractions
{
    /// <summary>A wheel over two by two cells; people sit in bowls. After four steps it looks as before.</summary>
    public static void FerrisWheel(Turntable t, int step)
    {
        const double middle = 40, radius = 29;
        foreach (double b in (ReadOnlySpan<double>)[24, 37])
        {
            t.Box(8, 52, b, b + 2, 0, middle + 2, (_, a, _, h) => Math.Abs(Math.Abs(a - 22) - (middle + 2 - h) * .42) < 1.6 ? Indigo[Unit(h, 8) == 0 ? 3 : 2] : Ink.None);
        }
        t.Box(0, 60, 30, 32, middle - 30, middle + 30, (_, a, _, h) =>
        {
            double x = a - 30, y = h - 30, r = Math.Sqrt(x * x + y * y), turn = (Math.Atan2(y, x) / Math.PI * 4 + 8 - step * .25) % 1;
            return r > 30 ? Ink.None : r > 27.5 ? Shu[3] : r is > 17 and < 18.6 ? Shu[2] : r < 4 ? Amber[3] : Math.Min(turn, 1 - turn) * r < 1.1 ? Cream[4] : Ink.None;
        });
        for (int i = 0; i < 8; i++)
        {
            double angle = (i + step * .25) * Math.PI / 4, a = 30 + radius * Math.Cos(angle), h = middle + radius * Math.Sin(angle);
            t.Drum(a, 32, 3, 5, h - 7, h - 1, Pot(Cream, Amber));
        }
    }

    /// <summary>A balloon on a rope, which rises and sinks a little.</summary>
    public static void Balloon(Turntable t, int step)
    {
        int up = step is 1 or 2 ? 2 : step == 3 ? 1 : 0;
        t.Drum(15, 15, 5, 5, 0, 3, Round(Stone));
        t.Box(14.5, 15.5, 14.5, 15.5, 3, 12 + up, Sides(Sumi));
        t.Box(12, 18, 12, 18, 12 + up, 18 + up, (face, a, b, h) => Cedar[Lit(face) + (face != Face.Top && (Unit(face == Face.Left ? a : b, 2) + Unit(h, 2)) % 2 == 0 ? 1 : 0)]);
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(12, 17), (17, 17), (17, 12)])
        {
            t.Box(a, a + 1, b, b + 1, 18 + up, 27 + up, Sides(Sumi));
        }
        t.Ball(15, 15, 42 + up, 12, 36, (face, a, b, h) => Globe(Unit((Math.Atan2(b, a) / Math.PI + 1) * 5) % 2 == 0 ? Shu : Cream)(face, a, b, h));
    }

    /// <summary>A lighthouse whose lamp turns.</summary>
    public static void Lighthouse(Turntable t, int step)
    {
        t.Drum(15, 15, 12, 11, 0, 4, Round(Stone));
        t.Drum(15, 15, 8, 5.5, 4, 44, (face, a, b, h) => Round(Unit(h / 8, 2) == 0 ? Cream : Shu)(face, a, b, h));
        t.Drum(15, 15, 7.5, 7.5, 44, 46, Round(Steel));
        t.Drum(15, 15, 4.4, 4.4, 46, 53, (face, a, b, _) => Unit((a - b) * 2 + step, 4) < 2 ? Amber[4] : Amber[2]);
        t.Drum(15, 15, 6, .8, 53, 60, Round(Indigo));
    }

    /// <summary>A large wooden doll.</summary>
    public static void Kokeshi(Turntable t)
    {
        t.Drum(15, 15, 8, 7, 0, 20, (face, a, b, h) =>
        {
            double x = (a - b) / 1.4142;
            bool flower = Math.Abs(h - 11) + Math.Abs(x) * 8 < 4;
            return (flower ? Shu : h is < 3 or > 17 ? Shu : Hinoki)[flower && Math.Abs(h - 11) < 1 && Math.Abs(x) < .15 ? 4 : face == Face.Top || x < -.35 ? 3 : x < .45 ? 2 : 1];
        });
        t.Ball(15, 15, 28, 8, 19, (face, a, b, h) =>
        {
            double x = (a - b) / 1.4142;
            return h > .42 || Math.Abs(x) > .78 && h > -.1 ? Sumi[h > .7 && x < 0 ? 2 : 1] : Math.Abs(Math.Abs(x) - .36) < .1 && h is > -.12 and < .08 ? Sumi[0]
                : Math.Abs(x) < .12 && h is > -.5 and < -.34 ? Shu[2] : Math.Abs(Math.Abs(x) - .6) < .13 && h is > -.4 and < -.2 ? Sakura[3] : Hinoki[x < .45 ? 4 : 3];
        });
    }

    /// <summary>A bamboo pipe that fills, tips over and knocks on a stone.</summary>
    public static void BambooKnocker(Turntable t, int step)
    {
        t.Drum(15, 15, 13, 13, 0, 2, Round(Leaf));
        t.Drum(10, 17, 7, 7, 2, 6, (face, a, b, h) => face == Face.Top && a * a + b * b < .6 ? Teal[Unit(Math.Sqrt(a * a + b * b) * 6 - step, 3) == 0 ? 4 : 3] : Round(Stone)(face, a, b, h));
        t.Box(17, 19, 12, 14, 2, 17, Sides(Cedar));
        t.Box(17, 19, 20, 22, 2, 17, Sides(Cedar));
        double slope = step == 2 ? .5 : -.35;
        t.Box(4, 29, 16, 19, 4, 27, (_, a, _, h) => Math.Abs(h - 10 + (a - 14) * slope) < 2 ? Leaf[Unit(a, 8) == 0 ? 1 : h - 10 + (a - 14) * slope > .4 ? 4 : 3] : Ink.None);
    }

    /// <summary>A large drum on a stand; its skin bears a whirl.</summary>
    public static void Taiko(Turntable t)
    {
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(6, 22), (22, 22), (22, 6)])
        {
            t.Box(a, a + 3, b, b + 3, 0, 9, Sides(Cedar));
        }
        t.Drum(15, 15, 10, 12, 7, 15, Round(Shu));
        t.Drum(15, 15, 12, 10, 15, 23, (face, a, b, h) =>
        {
            double r = Math.Sqrt(a * a + b * b), turn = (Math.Atan2(b, a) / Math.PI / 2 + r * .55 + 2) * 3 % 1;
            return face != Face.Top ? h > 5 ? Sumi[Unit((a - b) * 6, 2) == 0 ? 3 : 1] : Round(Shu)(face, a, b, h) : r < .66 && turn < .5 ? Sumi[1] : Cream[4];
        });
    }

    /// <summary>A ring of clay and straw over two by two cells.</summary>
    public static void SumoRing(Turntable t)
    {
        t.Box(3, 57, 3, 57, 0, 7, (face, a, b, _) =>
        {
            double x = a - 27, y = b - 27, r = Math.Sqrt(x * x + y * y);
            bool line = Math.Abs(Math.Abs(x) - 4) < 1 && Math.Abs(y) < 4;
            return face != Face.Top ? Cedar[Lit(face)] : Math.Abs(r - 21) < 1.7 ? Amber[Unit(Math.Atan2(y, x) * 14, 2) == 0 ? 2 : 4] : line ? Cream[4] : Hinoki[r < 21 ? 3 : 2];
        });
        foreach (var (a, b, ramp) in (ReadOnlySpan<(int, int, Ramp)>)[(7, 7, Leaf), (53, 7, Shu), (53, 53, Cream), (7, 53, Indigo)])
        {
            t.Drum(a, b, 1.6, 1.6, 7, 20, Round(ramp));
            t.Ball(a, b, 21, 2.6, 5, Globe(ramp));
        }
    }

    /// <summary>A house of glass full of green leeks.</summary>
    public static void Greenhouse(Turntable t)
    {
        t.Box(3, 27, 4, 26, 0, 19, (face, a, b, h) =>
        {
            int along = Unit(face == Face.Left ? a : b);
            return face == Face.Top ? Steel[4] : h < 2 ? Stone[Lit(face)] : along % 8 == 0 || Unit(h) == 18 ? Cream[Bright(face)]
                : h < 9 + along * 5 % 4 ? along % 2 == 0 ? Leaf[3] : Leaf[1] : (along + Unit(h)) % 11 == 0 ? Cream[4] : Teal[face == Face.Left ? 4 : 3];
        });
        new Roof(Steel) { IsTurned = t.IsTurned, Overhang = 1, Slope = .7 }.Build(t.Solids, t.IsTurned ? 4 : 3, t.IsTurned ? 26 : 27, t.IsTurned ? 3 : 4, t.IsTurned ? 27 : 26, 19);
    }

    /// <summary>A bowl as high as a house, whose chopsticks lift the noodles again and again.</summary>
    public static void GiantBowl(Turntable t, int step)
    {
        int up = step is 1 or 2 ? 3 : step == 3 ? 1 : 0;
        t.Drum(15, 15, 6, 6, 0, 3, Round(Stone));
        t.Drum(15, 15, 6, 13, 3, 18, (face, a, b, h) => face == Face.Top
            ? Math.Sqrt(a * a + b * b) is var r && r > .86 ? Cream[4] : (a - .42) * (a - .42) + (b + .3) * (b + .3) < .07 ? Cream[4] : (a + .35) * (a + .35) + (b - .45) * (b - .45) < .06 ? Sakura[3]
                : a + b < -.6 ? Sumi[2] : Amber[Unit((a - b) * 7, 2) == 0 ? 3 : 2]
            : h > 9.5 && h < 12.5 ? Cream[Unit((a - b) * 5, 2) == 0 ? 4 : 2] : Round(Shu)(face, a, b, h));
        t.Box(12, 18, 14, 16, 17, 32 + up, (face, a, _, h) => Amber[Unit(a + h / 5, 2) == 0 ? 4 : 3]);
        t.Box(10, 30, 16, 17, 30 + up, 46 + up, (_, a, _, h) => Math.Abs(h - a * .55 - 1) < 1 || Math.Abs(h - a * .3 - 1) < 1 ? Cedar[2] : Ink.None);
    }

    /// <summary>A basin for tired feet behind a short curtain.</summary>
    public static void FootBath(Turntable t, int step)
    {
        t.Box(3, 5, 3, 5, 0, 25, Sides(Cedar));
        t.Box(25, 27, 3, 5, 0, 25, Sides(Cedar));
        t.Box(5, 25, 3, 4, 13, 24, (_, a, _, h) => h < 8 && Unit(a) is 6 or 13 ? Ink.None : (a - 10) * (a - 10) + (h - 5.5) * (h - 5.5) < 7 ? Cream[4] : Indigo[2]);
        t.Box(2, 28, 6, 28, 0, 6, (face, a, b, _) => face != Face.Top ? Hinoki[Lit(face) - (Unit(face == Face.Left ? a : b, 6) == 0 ? 1 : 0)]
            : Math.Min(Math.Min(a, 26 - a), Math.Min(b, 22 - b)) < 4 ? Hinoki[4] : Teal[Unit(a + Math.Sin((b + step * 2) / 2) * 2, 6) == 0 ? 4 : 3]);
    }
}
