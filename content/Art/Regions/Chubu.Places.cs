using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

// What stands in the streets and on the boards.
internal static partial class Chubu
{
    private static void WaterWheel(Turntable t)
    {
        t.Box(2, 28, 20, 28, 0, 2, (face, a, b, _) => (Unit(a) + Unit(b, 5)) % 5 == 0 ? Indigo[4] : Indigo[3]);
        t.Box(5, 25, 4, 18, 0, 15, (face, a, b, _) => Unit(face == Face.Left ? a : b, 5) == 0 ? Cedar[0] : Cedar[Lit(face)]);
        new Roof(Hinoki) { IsTurned = t.IsTurned, Slope = .8, Overhang = 2 }.Build(t.Solids, t.IsTurned ? 4 : 5, t.IsTurned ? 18 : 25, t.IsTurned ? 5 : 4, t.IsTurned ? 25 : 18, 15);
        for (int x = -10; x <= 10; x++)
        {
            for (int high = -10; high <= 10; high++)
            {
                double far = Math.Sqrt(x * x + high * high);
                if (far is > 7.4 and < 10.2 || far < 7.4 && (x == 0 || high == 0 || Math.Abs(x) == Math.Abs(high)))
                {
                    t.Box(15 + x, 16 + x, 22, 24, 11 + high, 12 + high, Sides(far > 7.4 ? Hinoki : Cedar));
                }
            }
        }
    }

    private static void Dinosaur(Turntable t)
    {
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(10, 11), (10, 19), (18, 11), (18, 19)])
        {
            t.Drum(a, b, 2.2, 2, 0, 8, Round(Leaf));
        }
        t.Ball(14, 15, 13, 8, 13, (face, a, b, h) => h < -.4 ? Amber[4] : Globe(Leaf)(face, a, b, h));
        for (int i = 0; i < 4; i++)
        {
            t.Ball(5 - i * 1.4, 15, 11 - 1.6 * i, 3.4 - .7 * i, 5.4 - i, Globe(Leaf));
            t.Ball(20 + i * 1.2, 15 + i * .8, 17 + 3.6 * i, 3 - .2 * i, 6, Globe(Leaf));
        }
        t.Ball(26, 19, 31, 4, 7, (face, a, b, h) => a + b > 0 && Math.Abs(Math.Abs(a - b) / 1.4142 - .5) < .18 && h is > .05 and < .5 ? Sumi[0] : a + b > .5 && h is > -.4 and < -.15 ? Leaf[0] : Globe(Leaf)(face, a, b, h));
        for (int i = 0; i < 5; i++)
        {
            t.Ball(7 + i * 3, 15, 18 + (i is 1 or 2 or 3 ? 2 : 0), 1.4, 3.4, Globe(Amber));
        }
    }

    private static void TeaRows(Turntable t)
    {
        t.Box(1, 29, 1, 29, 0, 2, (face, _, _, _) => Cedar[Lit(face)]);
        for (int b = 4; b < 29; b += 7)
        {
            for (int a = 3; a < 29; a += 2)
            {
                t.Ball(a, b, 3, 3, 7, (face, x, y, h) => h < -.2 ? Ink.None : h > .5 ? Leaf[4] : Globe(Leaf)(face, x, y, h));
            }
        }
    }

    private static void VineArbour(Turntable t, Season season)
    {
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(4, 4), (25, 4), (4, 25), (25, 25)])
        {
            t.Box(a, a + 1, b, b + 1, 0, 20, Sides(Cedar));
        }
        var leaves = season == Season.Autumn ? Amber : season == Season.Winter ? Cedar : Leaf;
        t.Box(2, 28, 2, 28, 20, 22, (face, a, b, _) => face == Face.Top && (Unit(a, 5) == 0 || Unit(b, 5) == 0 || season != Season.Winter && (Unit(a) * 3 + Unit(b) * 5) % 7 < 5) ? leaves[(Unit(a) + Unit(b)) % 3 == 0 ? 4 : 3] : face == Face.Top ? Ink.None : leaves[Lit(face)]);
        if (season is Season.Summer or Season.Autumn)
        {
            foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(9, 26), (17, 26), (26, 10), (26, 19), (22, 24)])
            {
                t.Ball(a, b, 17, 1.8, 6, (face, x, y, h) => (Unit(x * 3) + Unit(h * 4)) % 2 == 0 ? Indigo[3] : Indigo[2]);
            }
        }
    }

    private static void GreatMountain(Turntable t, Season season)
    {
        int snow = season switch { Season.Summer => 36, Season.Winter => 16, _ => 26 };
        t.Drum(15, 15, 15, 9, 0, 16, (face, a, b, h) => h + (Unit(a * 5) + Unit(b * 7)) % 4 > snow ? Cream[4] : Round(Indigo)(face, a, b, h));
        t.Drum(15, 15, 9, 3, 16, 42, (face, a, b, h) => h + 16 + (Unit(a * 5) + Unit(b * 7)) % 4 * 2 > snow ? Cream[a - b > .3 ? 3 : 4] : Round(Indigo)(face, a, b, h));
        t.Drum(15, 15, 14, 14, 0, 3, Round(Leaf));
    }

    private static void BlackCastle(Turntable t, Season season)
    {
        t.Box(2, 28, 2, 28, 0, 8, (face, a, b, h) => (Unit(face == Face.Left ? a : b, 5) + Unit(h / 3) * 2) % 5 == 0 ? Stone[1] : Stone[Bright(face)]);
        for (int floor = 0; floor < 3; floor++)
        {
            int low = 8 + 12 * floor, inset = 5 + 3 * floor;
            t.Box(inset, 30 - inset, inset, 30 - inset, low, low + 9, (face, a, b, h) => h < 5 && face != Face.Top ? Sumi[face == Face.Left ? 2 : 1] : Steel[face == Face.Right ? 3 : 4]);
            t.Box(inset - 3, 33 - inset, inset - 3, 33 - inset, low + 9, low + 11, (face, _, _, _) => face == Face.Top && season == Season.Winter ? Cream[4] : Sumi[face == Face.Top ? 3 : 1]);
        }
        t.Box(5, 25, 28, 29, 3, 5, Sides(Shu));
    }

    /// <summary>The ropes hold its branches up when the snow comes.</summary>
    private static void RopedPine(Turntable t)
    {
        t.Drum(15, 15, 2.2, 1.6, 0, 18, Round(Cedar));
        foreach (var (a, b, h, r) in (ReadOnlySpan<(int, int, int, double)>)[(8, 17, 13, 5), (21, 12, 15, 5), (15, 21, 11, 5), (15, 14, 22, 6)])
        {
            t.Ball(a, b, h, r, r, Globe(Leaf));
        }
        t.Box(15, 16, 15, 16, 22, 44, Sides(Hinoki));
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(4, 15), (10, 25), (20, 24), (26, 12)])
        {
            for (int i = 0; i < 14; i++)
            {
                double way = i / 13.0;
                t.Box(15.4 + way * (a - 15), 16.2 + way * (a - 15), 15.4 + way * (b - 15), 16.2 + way * (b - 15), 43 - 28 * way, 45.2 - 28 * way, Sides(Amber));
            }
        }
    }

    private static void ThatchedHouse(Turntable t, Season season)
    {
        t.Box(4, 26, 6, 24, 0, 11, (face, a, b, h) => Unit(face == Face.Left ? a : b, 6) == 0 ? Cedar[1] : h is > 4 and < 9 && face != Face.Top && Unit(face == Face.Left ? a : b, 6) is 2 or 3 ? Amber[4] : Cream[Bright(face)]);
        new Roof(season == Season.Winter ? Cream : Hinoki) { IsTurned = t.IsTurned, Slope = 1.9, Overhang = 3 }.Build(t.Solids, t.IsTurned ? 6 : 4, t.IsTurned ? 24 : 26, t.IsTurned ? 4 : 6, t.IsTurned ? 26 : 24, 11);
    }

    private static void GoldenFishRoof(Turntable t, Season season)
    {
        t.Box(2, 28, 2, 28, 0, 8, (face, a, b, h) => (Unit(face == Face.Left ? a : b, 5) + Unit(h / 3) * 2) % 5 == 0 ? Stone[1] : Stone[Bright(face)]);
        t.Box(5, 25, 6, 24, 8, 20, (face, a, b, h) => h is > 4 and < 8 && face != Face.Top && Unit(face == Face.Left ? a : b, 5) is 2 ? Sumi[1] : Steel[face == Face.Right ? 3 : 4]);
        new Roof(Teal) { IsTurned = t.IsTurned, Slope = .9, Overhang = 3, HasSnow = season == Season.Winter }.Build(t.Solids, t.IsTurned ? 6 : 5, t.IsTurned ? 24 : 25, t.IsTurned ? 5 : 6, t.IsTurned ? 25 : 24, 20);
        foreach (int a in (ReadOnlySpan<int>)[6, 24])
        {
            t.Ball(a, 15, 31, 2, 4, Globe(Amber));
            t.Ball(a + (a < 15 ? -1 : 1), 15, 35, 1.4, 5, Globe(Amber));
        }
    }

    private static void WaterClock(Turntable t, int step)
    {
        t.Box(7, 23, 3, 15, 0, 8, Sides(Cedar));
        t.Box(9, 21, 4, 11, 8, 18, Sides(Hinoki));
        t.Box(11, 19, 4, 9, 18, 28, Sides(Hinoki));
        t.Box(12, 18, 5, 8, 27, 28, Sides(Indigo));
        t.Box(10, 20, 8, 10, 17, 18, Sides(Indigo));
        t.Box(14, 15, 9, 10, 19 - step, 23 - step, Sides(Teal));
        t.Box(14, 15, 11, 12, 9 - step, 14 - step, Sides(Teal));
        t.Box(20, 21, 12, 13, 8, 22 + 2 * step, Sides(Amber));
    }

    private static Stamp TallPeak()
    {
        var c = new Canvas(36, 28);
        c.Body(c.Polygon((1, 25), (11, 9), (16, 15), (20, 3), (35, 25)), Indigo[2]);
        c.Fill(c.Polygon((20, 3), (15.6, 14), (18, 12), (20, 15), (22, 11), (25, 13)), Cream[4]);
        c.Fill(c.Polygon((11, 9), (8, 14), (11, 13), (13.4, 14)), Cream[4]);
        c.Line();
        return new Stamp(c.ToPicture(), 18, 24);
    }

    private static Stamp ThatchedFarm()
    {
        var c = new Canvas(24, 22);
        c.Box(6, 13, 12, 6, Cream[4]);
        c.Box(10, 14, 4, 3, Amber[4]);
        c.Body(c.Polygon((2, 15), (12, 1), (22, 15)), Hinoki[2]);
        c.Fill(c.Stroke(.8, (12, 2), (6, 13)) | c.Stroke(.8, (12, 2), (18, 13)), Hinoki[4]);
        c.Line();
        return new Stamp(c.ToPicture(), 12, 18);
    }

    private static Stamp TinyDinosaur()
    {
        var c = new Canvas(26, 22);
        c.Body(c.Ellipse(11, 14, 6, 4) | c.Stroke(3, (15, 12), (19, 8), (20, 4), (22.4, 4)) | c.Stroke(2, (6, 14), (1.6, 17)) | c.Stroke(2, (8, 16), (8, 20)) | c.Stroke(2, (14, 16), (14, 20)), Leaf[2]);
        c.Fill(c.Disc(21, 3.6, .6), Sumi[0]);
        c.Fill(c.Disc(8, 10, 1) | c.Disc(11, 9.4, 1) | c.Disc(14, 10, 1), Amber[3]);
        c.Line();
        return new Stamp(c.ToPicture(), 11, 19);
    }

    private static Stamp VineRows()
    {
        var c = new Canvas(32, 18);
        for (int row = 0; row < 3; row++)
        {
            c.Body(c.Stroke(3, (4 + row * 3, 5 + row * 4), (22 + row * 3, 4 + row * 4)), Leaf[2 + row % 2]);
            for (int i = 0; i < 4; i++)
            {
                c.Fill(c.Disc(7 + row * 3 + i * 4.4, 6 + row * 4, 1), Indigo[3]);
            }
        }
        c.Line();
        return new Stamp(c.ToPicture(), 16, 14);
    }
}
