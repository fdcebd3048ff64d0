using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

// What stands in the streets and on the boards.
internal static partial class Kinki
{
    private static void Pagoda(Turntable t, int floors, bool hasSnow = false)
    {
        t.Box(4, 26, 4, 26, 0, 3, Sides(Stone));
        for (int floor = 0; floor < floors; floor++)
        {
            int low = 3 + 10 * floor, inset = 7 + floor / 2;
            t.Box(inset, 30 - inset, inset, 30 - inset, low, low + 7, (face, a, b, h) =>
                Unit(face == Face.Left ? a : b, 5) == 0 ? Shu[Lit(face)] : h is > 2 and < 5 && face != Face.Top ? Cedar[0] : Cream[Bright(face)]);
            int eaves = 2 + floor / 2;
            t.Box(eaves, 30 - eaves, eaves, 30 - eaves, low + 7, low + 8, Sides(Cedar));
            t.Box(eaves + 2, 28 - eaves, eaves + 2, 28 - eaves, low + 8, low + 10, (face, a, b, _) => face == Face.Top && hasSnow ? Cream[4] : Teal[face == Face.Top ? 3 : face == Face.Left ? 2 : 1]);
        }
        t.Drum(15, 15, 1, .6, 3 + 10 * floors, 11 + 10 * floors, Round(Amber));
    }

    /// <summary>A curtain, two microphones, and a sign that winks.</summary>
    private static void ComedyBooth(Turntable t)
    {
        t.Box(2, 28, 3, 27, 0, 4, Sides(Cedar));
        t.Box(3, 27, 4, 7, 4, 26, (face, a, _, h) => face == Face.Left ? Unit(a, 4) < 2 ? Shu[2] : Shu[3] : Cedar[Lit(face)]);
        t.Box(2, 5, 4, 25, 4, 28, Sides(Hinoki));
        t.Box(25, 28, 4, 25, 4, 28, (face, a, b, _) => a < 1 || face == Face.Left ? Shu[2] : Hinoki[Lit(face)]);
        t.Box(1, 29, 3, 27, 28, 30, Sides(Cedar));
        t.Box(3, 27, 25, 28, 24, 34, (face, a, _, h) => face == Face.Left && h is > 2 and < 8 ? Unit(a, 6) is 1 or 2 ? Shu[2] : Cream[4] : Amber[Lit(face)]);
        foreach (int a in (ReadOnlySpan<int>)[12, 18])
        {
            t.Box(a, a + 1, 17, 18, 4, 13, Sides(Steel));
            t.Ball(a + .5, 17.5, 14, 1.6, 3, Globe(Sumi));
        }
    }

    private static void DeerLawn(Turntable t)
    {
        t.Box(2, 28, 2, 28, 0, 2, (face, a, b, _) => face != Face.Top ? Cedar[Lit(face)] : (Unit(a) * 5 + Unit(b) * 3) % 11 == 0 ? Leaf[4] : Leaf[3]);
        Deer(t, 11, 13, 2);
        Deer(t, 21, 20, 2, isBowing: true);
    }

    private static void Deer(Turntable t, int a, int b, int ground = 0, bool isBowing = false)
    {
        foreach (var (da, db) in (ReadOnlySpan<(int, int)>)[(-4, -1), (-4, 2), (3, -1), (3, 2)])
        {
            t.Box(a + da, a + da + 1, b + db, b + db + 1, ground, ground + 6, Sides(Hinoki));
        }
        t.Ball(a, b, ground + 8, 4.6, 6, (face, x, y, h) => h > 0 && (Unit(x * 5) + Unit(y * 5)) % 3 == 0 ? Cream[4] : Globe(Hinoki)(face, x, y, h));
        int head = ground + (isBowing ? 7 : 15);
        t.Drum(a - 4, b + 1, 1.4, 1.2, ground + 8, Math.Max(ground + 9, head), Round(Hinoki));
        t.Ball(a - 6, b + 2, head, 2.4, 4, Globe(Hinoki));
        t.Box(a - 9, a - 8, b + 2, b + 3, head - 1, head, Sides(Sumi));
        foreach (int side in (ReadOnlySpan<int>)[0, 3])
        {
            t.Box(a - 6, a - 5, b + side, b + side + 1, head + 2, head + 6, Sides(Cedar));
        }
    }

    /// <summary>With a hat, a bottle, and a tummy.</summary>
    private static void ClayBadger(Turntable t)
    {
        t.Drum(15, 15, 6, 8, 0, 5, Round(Cedar));
        t.Ball(15, 15, 10, 8, 14, (face, a, b, h) => a + b > .1 && (a - b) * (a - b) / 2 + h * h < .4 ? Cream[h < -.2 ? 3 : 4] : Globe(Cedar)(face, a, b, h));
        t.Ball(15, 15, 22, 6, 10, (face, a, b, h) =>
        {
            double x = (a - b) / 1.4142;
            return a + b > 0 && Math.Abs(Math.Abs(x) - .34) < .15 && h is > -.15 and < .25 ? Sumi[0] : a + b > 0 && Math.Abs(x) < .16 && h is > -.45 and < -.15 ? Sumi[1] : Globe(Cedar)(face, a, b, h);
        });
        t.Drum(15, 15, 9, 2, 26, 31, Round(Hinoki));
        t.Drum(23, 18, 2, 1.4, 8, 15, Round(Steel));
    }

    /// <summary>Two rocks who have been tied together for longer than anybody remembers.</summary>
    private static void WeddedRocks(Turntable t)
    {
        t.Box(1, 29, 1, 29, 0, 1, (face, a, b, _) => (Unit(a) + Unit(b, 7)) % 5 == 0 ? Indigo[4] : Indigo[3]);
        t.Drum(10, 14, 7, 3, 1, 24, Round(Stone));
        t.Drum(23, 17, 4, 2, 1, 12, Round(Stone));
        t.Box(12, 23, 15, 16, 11, 12, Sides(Amber));
        t.Box(15, 16, 15, 16, 8, 11, Sides(Cream));
        t.Box(19, 20, 15, 16, 8, 11, Sides(Cream));
    }

    private static void LatticeHouse(Turntable t, Season season)
    {
        t.Box(3, 27, 4, 26, 0, 20, (face, a, b, h) =>
        {
            double along = face == Face.Left ? a : b;
            return face == Face.Top ? Cedar[2] : h < 11 ? Unit(along, 2) == 0 ? Cedar[face == Face.Left ? 1 : 0] : Amber[face == Face.Left ? 4 : 3] : h is > 13 and < 17 && Unit(along, 3) == 0 ? Cedar[1] : Hinoki[Bright(face)];
        });
        new Roof(Sumi) { IsTurned = t.IsTurned, Slope = .5, Overhang = 3, HasSnow = season == Season.Winter }.Build(t.Solids, t.IsTurned ? 4 : 3, t.IsTurned ? 26 : 27, t.IsTurned ? 3 : 4, t.IsTurned ? 27 : 26, 20);
        t.Box(8, 17, 26, 27, 8, 13, (face, a, _, h) => Unit(a, 5) == 4 ? Ink.None : Indigo[Lit(face)]);
    }

    private static void WhiteKeep(Turntable t, Season season)
    {
        t.Box(2, 28, 2, 28, 0, 9, (face, a, b, h) => (Unit(face == Face.Left ? a : b, 5) + Unit(h / 3) * 2) % 5 == 0 ? Stone[1] : Stone[Bright(face)]);
        for (int floor = 0; floor < 3; floor++)
        {
            int low = 9 + 12 * floor, inset = 5 + 3 * floor;
            t.Box(inset, 30 - inset, inset, 30 - inset, low, low + 9, (face, a, b, h) => face != Face.Top && h is > 3 and < 6 && Unit(face == Face.Left ? a : b, 5) is 2 or 3 && h is > 3 and < 6 ? Sumi[1] : Steel[face == Face.Right ? 3 : 4]);
            t.Box(inset - 3, 33 - inset, inset - 3, 33 - inset, low + 9, low + 11, (face, _, _, _) => face == Face.Top && season == Season.Winter ? Cream[4] : Steel[face == Face.Top ? 2 : 1]);
        }
        t.Box(13, 17, 14, 16, 44, 48, Sides(Amber));
    }

    private static void NeonShop(Turntable t)
    {
        t.Box(3, 27, 4, 26, 0, 28, (face, a, b, h) => h < 9 && face != Face.Top ? Amber[face == Face.Left ? 4 : 3] : Indigo[Lit(face)]);
        t.Box(2, 28, 26, 28, 9, 16, (face, a, _, h) => face == Face.Left && h is > 1 and < 6 ? Unit(a, 5) < 3 ? Shu[3] : Cream[4] : Sumi[Lit(face)]);
        // The runner on the roof is a prawn.
        t.Ball(15, 15, 36, 9, 14, (face, a, b, h) => Unit(h * 6, 2) == 0 ? Shu[2] : Globe(Shu)(face, a, b, h));
        t.Box(22, 24, 14, 16, 38, 48, Sides(Shu));
        t.Box(26, 28, 14, 16, 36, 46, Sides(Shu));
        t.Ball(20, 20, 39, 2, 3, Globe(Sumi));
    }

    private static void LaughingDoll(Turntable t, int step)
    {
        t.Box(8, 22, 3, 15, 0, 8, (face, a, _, h) => face == Face.Left && Unit(a, 4) < 2 && h is > 2 and < 6 ? Amber[3] : Shu[Lit(face)]);
        t.Drum(15, 9, 6, 4, 8, 16 + step, (face, a, b, h) => Unit(h, 4) < 2 ? Shu[2] : Cream[4]);
        t.Ball(15, 9, 22 + step, 6, 11, (face, a, b, h) =>
        {
            double x = (a - b) / 1.4142;
            bool isEye = Math.Abs(Math.Abs(x) - .34) < .14 && Math.Abs(h - .2) < .09, isMouth = Math.Abs(x) < .3 && h < -.1 && h > (step == 0 ? -.3 : -.55);
            return a + b > 0 && (isEye || isMouth) ? isMouth ? Shu[1] : Sumi[0] : Globe(Cream)(face, a, b, h);
        });
        t.Drum(15, 9, 5, 1, 27 + step, 34 + step, (face, a, b, h) => Unit(h, 3) == 0 ? Amber[3] : Round(Shu)(face, a, b, h));
    }

    private static Stamp TinyDeer()
    {
        var c = new Canvas(20, 18);
        foreach (int x in (ReadOnlySpan<int>)[6, 8, 13, 15])
        {
            c.Box(x, 11, 1, 5, Hinoki[1]);
        }
        c.Body(c.Ellipse(11, 9.4, 5.4, 3), Hinoki[2]);
        c.Fill(c.Disc(9, 8.6, .6) | c.Disc(11.6, 8, .6) | c.Disc(14, 9, .6), Cream[4]);
        c.Body(c.Stroke(1.6, (6.6, 8.6), (5, 5)), Hinoki[2]);
        c.Body(c.Ellipse(4.4, 4.4, 2.2, 1.7), Hinoki[2]);
        c.Fill(c.Stroke(.6, (5, 3), (5.4, .4)) | c.Stroke(.6, (6, 3.2), (8, 1)), Cedar[1]);
        c.Line();
        return new Stamp(c.ToPicture(), 10, 16);
    }

    private static Stamp TallPagoda()
    {
        var c = new Canvas(26, 40);
        for (int floor = 0; floor < 5; floor++)
        {
            int y = 34 - 6 * floor, half = 8 - floor;
            c.Box(13 - half + 2, y - 3, 2 * half - 4, 4, Shu[floor % 2 == 0 ? 2 : 3]);
            c.Fill(c.Polygon((13 - half - 2, y - 2), (13 - half + 2, y - 5), (13 + half - 2, y - 5), (13 + half + 2, y - 2)), Teal[1]);
        }
        c.Box(12, 0, 2, 6, Amber[3]);
        c.Line();
        return new Stamp(c.ToPicture(), 13, 36);
    }

    private static Stamp WhiteFort()
    {
        var c = new Canvas(34, 34);
        c.Fill(c.Polygon((3, 31), (7, 23), (27, 23), (31, 31)), Steel[2]);
        for (int floor = 0; floor < 3; floor++)
        {
            int y = 23 - 7 * floor, half = 10 - 2 * floor;
            c.Box(17 - half + 2, y - 5, 2 * half - 4, 6, Cream[4]);
            c.Fill(c.Polygon((17 - half - 1, y - 4), (17 - half + 3, y - 7), (17 + half - 3, y - 7), (17 + half + 1, y - 4)), Steel[1]);
            c.Box(15, y - 2, 1, 2, Sumi[1]);
            c.Box(18, y - 2, 1, 2, Sumi[1]);
        }
        c.Line();
        return new Stamp(c.ToPicture(), 17, 30);
    }

    private static Stamp NeonTower()
    {
        var c = new Canvas(22, 42);
        c.Fill(c.Polygon((3, 40), (8, 14), (14, 14), (19, 40), (15, 40), (11, 22), (7, 40)), Steel[3]);
        c.Box(5, 10, 12, 5, Indigo[2]);
        c.Box(6, 11, 10, 2, Amber[4]);
        c.Box(9, 2, 4, 8, Shu[2]);
        c.Box(9, 24, 4, 8, Shu[3]);
        c.Line();
        return new Stamp(c.ToPicture(), 11, 40);
    }
}
