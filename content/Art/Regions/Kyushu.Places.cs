using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

// What stands in the streets and on the boards.
internal static partial class Kyushu
{
    /// <summary>Three stools, one pot and a red lantern; the roof rolls up in the morning.</summary>
    private static void Stall(Turntable t)
    {
        t.Box(4, 26, 8, 18, 2, 13, (face, a, b, h) => face != Face.Top && Unit(face == Face.Left ? a : b, 5) == 0 ? Cedar[0] : Cedar[Lit(face)]);
        t.Box(3, 27, 17, 21, 13, 15, Sides(Hinoki));
        t.Drum(8, 24, 2, 2, 0, 7, Round(Shu));
        t.Drum(15, 24, 2, 2, 0, 7, Round(Shu));
        t.Drum(22, 24, 2, 2, 0, 7, Round(Shu));
        t.Drum(10, 12, 3.4, 3.4, 13, 18, Round(Steel));
        t.Ball(10, 12, 21, 2.4, 4, Globe(Steel));
        t.Drum(19, 12, 2, 1.6, 13, 18, Round(Cream));
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(4, 8), (25, 8), (4, 20), (25, 20)])
        {
            t.Box(a, a + 1, b, b + 1, 13, 31, Sides(Cedar));
        }
        t.Box(2, 28, 6, 23, 31, 34, (face, a, b, _) => Unit(face == Face.Right ? b : a, 6) < 3 ? Shu[Lit(face)] : Cream[Bright(face)]);
        t.Ball(26, 24, 25, 2.6, 6, (face, a, b, h) => Math.Abs(h) > .75 ? Sumi[1] : Globe(Shu)(face, a, b, h));
    }

    private static void RoofLion(Turntable t)
    {
        t.Box(4, 26, 6, 24, 0, 6, (face, a, b, _) => Unit(face == Face.Left ? a : b, 5) == 0 ? Shu[1] : Shu[face == Face.Top ? 4 : face == Face.Left ? 3 : 2]);
        t.Ball(15, 15, 13, 6.4, 12, Globe(Cedar));
        t.Drum(11, 20, 1.8, 1.6, 6, 13, Round(Cedar));
        t.Drum(20, 11, 1.8, 1.6, 6, 13, Round(Cedar));
        t.Ball(16, 16, 24, 7, 12, (face, a, b, h) =>
        {
            double x = (a - b) / 1.4142;
            bool isFront = a + b > 0;
            return isFront && Math.Abs(Math.Abs(x) - .3) < .13 && Math.Abs(h - .22) < .14 ? Cream[4]
                : isFront && Math.Abs(x) < .36 && h is > -.5 and < -.12 ? h > -.22 ? Cream[4] : Shu[1] : Globe(Amber)(face, a, b, h);
        });
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(11, 17), (17, 11)])
        {
            t.Ball(a, b, 31, 2.2, 4, Globe(Cedar));
        }
    }

    private static void Volcano(Turntable t)
    {
        t.Drum(15, 15, 14, 10, 0, 9, Round(Leaf));
        t.Drum(15, 15, 10, 4.4, 9, 25, (face, a, b, h) => h > 9 && (Unit(a * 4) + Unit(h, 5)) % 4 == 0 ? Shu[3] : Round(Cedar)(face, a, b, h));
        t.Drum(15, 15, 3.4, 2.6, 24, 27, Round(Shu));
        t.Ball(16, 14, 31, 3.4, 5, Globe(Steel));
        t.Ball(19, 12, 37, 4.4, 6, Globe(Steel));
    }

    private static void SteamVent(Turntable t)
    {
        t.Box(3, 27, 3, 27, 0, 3, Sides(Stone));
        t.Drum(15, 15, 8, 8, 3, 10, (face, a, b, h) => Unit(h, 4) == 3 ? Amber[2] : Round(Hinoki)(face, a, b, h));
        t.Drum(15, 15, 6, 6, 10, 11, Round(Cedar));
        foreach (var (a, b, h, r) in (ReadOnlySpan<(int, int, int, double)>)[(14, 16, 15, 5), (17, 13, 22, 6), (13, 14, 30, 5), (16, 13, 37, 3.4)])
        {
            t.Ball(a, b, h, r, 1.6 * r, Globe(Cream));
        }
    }

    private static void RestingBalloon(Turntable t)
    {
        t.Box(11, 19, 11, 19, 0, 8, (face, a, b, h) => Unit(h, 3) == 0 ? Cedar[2] : Hinoki[Lit(face)]);
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(11, 11), (18, 11), (11, 18), (18, 18)])
        {
            t.Box(a, a + 1, b, b + 1, 8, 17, Sides(Cedar));
        }
        t.Ball(15, 15, 30, 12, 24, (face, a, b, h) => (int)Math.Floor((Math.Atan2(b, a) + Math.PI) * 8 / Math.PI) % 2 == 0 ? Globe(Indigo)(face, a, b, h) : h > .5 ? Globe(Amber)(face, a, b, h) : Globe(Cream)(face, a, b, h));
    }

    /// <summary>The higher one climbs, the more it leans out.</summary>
    private static void CurvedWall(Turntable t)
    {
        for (int step = 0; step < 8; step++)
        {
            int inset = (int)Math.Round(7.0 * (1 - Math.Pow(1 - step / 8.0, 2)));
            t.Box(1 + inset, 29 - inset, 1 + inset, 29 - inset, 3 * step, 3 * step + 3, (face, a, b, h) => face != Face.Top && (Unit(face == Face.Left ? a : b, 5) == step % 2 * 2 || Unit(h) == 0) ? Stone[1] : Stone[Bright(face)]);
        }
        t.Box(9, 21, 9, 21, 24, 33, (face, a, b, h) => face != Face.Top && h < 4 ? Sumi[Lit(face)] : Steel[face == Face.Right ? 3 : 4]);
        t.Box(7, 23, 7, 23, 33, 35, (face, _, _, _) => Sumi[face == Face.Top ? 3 : 1]);
        t.Box(11, 19, 11, 19, 35, 38, (face, _, _, _) => Sumi[face == Face.Top ? 3 : 2]);
    }

    private static void Palm(Turntable t)
    {
        t.Drum(15, 15, 2.2, 1.4, 0, 32, (face, a, b, h) => Unit(h, 4) == 0 ? Cedar[1] : Round(Cedar)(face, a, b, h));
        foreach (var (a, b) in (ReadOnlySpan<(double, double)>)[(1, 0), (-1, 0), (0, 1), (0, -1), (.7, .7), (-.7, .7), (.7, -.7), (-.7, -.7)])
        {
            for (int i = 1; i < 6; i++)
            {
                t.Ball(15 + 2.1 * i * a, 15 + 2.1 * i * b, 35 + 1.6 * i - .5 * i * i, 2 - .16 * i, 2.4, Globe(Leaf));
            }
        }
        t.Ball(17, 17, 31, 1.8, 3, Globe(Amber));
    }

    /// <summary>Five people walk under it, and the third sees nothing.</summary>
    private static void Dragon(Turntable t)
    {
        for (int i = 0; i < 9; i++)
        {
            double a = 3 + 2.5 * i, high = 19 + 4 * Math.Sin(i * .95);
            if (i % 2 == 0)
            {
                t.Drum(a, 15, 1.2, 1, 0, 12, Round(Indigo));
            }
            t.Ball(a, 15, high, 3.6, 7, (face, x, y, h) => h > .6 ? Amber[4] : h < -.3 ? Amber[3] : Globe(Leaf)(face, x, y, h));
        }
        t.Ball(25, 17, 25, 6, 11, (face, a, b, h) =>
        {
            double x = (a - b) / 1.4142;
            return a + b > 0 && Math.Abs(Math.Abs(x) - .36) < .15 && h is > .05 and < .4 ? h > .26 ? Sumi[0] : Cream[4] : a + b > 0 && Math.Abs(x) < .5 && h is > -.5 and < -.2 ? Shu[2] : Globe(Leaf)(face, a, b, h);
        });
        t.Box(22, 23, 19, 20, 31, 37, Sides(Amber));
        t.Box(27, 28, 14, 15, 31, 37, Sides(Amber));
    }

    private static void SmokingIsland(Turntable t)
    {
        t.Box(0, 30, 0, 30, 0, 1, (face, a, b, _) => (Unit(a) + Unit(b, 7)) % 6 == 0 ? Indigo[4] : Indigo[3]);
        t.Drum(15, 15, 12, 9, 1, 7, Round(Leaf));
        t.Drum(15, 15, 9, 3.4, 7, 22, Round(Stone));
        t.Ball(17, 13, 26, 3, 5, Globe(Steel));
        t.Ball(20, 10, 31, 4, 6, Globe(Steel));
        t.Ball(24, 8, 37, 5, 7, Globe(Steel));
    }

    private static void MastersLadle(Turntable t, int step)
    {
        t.Box(8, 22, 4, 14, 0, 3, Sides(Cedar));
        t.Box(14, 16, 8, 10, 3, 30, Sides(Hinoki));
        t.Box(10, 21, 8, 10, 30, 33, Sides(Hinoki));
        t.Box(10 + step, 11 + step, 9, 10, 14, 30, Sides(Steel));
        t.Ball(10.5 + step, 10, 12, 3.6, 5, (face, a, b, h) => h > .3 ? Sumi[1] : Globe(Steel)(face, a, b, h));
        t.Box(18, 22, 9, 10, 18, 30, (face, a, _, h) => face == Face.Left && h is > 4 and < 8 && a is > 1 and < 3 ? Cream[4] : Indigo[Lit(face)]);
    }

    private static Stamp TinyVolcano()
    {
        var c = new Canvas(30, 26);
        c.Fill(c.Disc(17, 5, 2.6) | c.Disc(20, 3, 2.2), Steel[4]);
        c.Body(c.Polygon((2, 22), (12, 8), (18, 8), (28, 22)), Cedar[2]);
        c.Fill(c.Polygon((12, 8), (18, 8), (16, 12), (15, 10), (13.4, 13)), Shu[3]);
        c.Body(c.Ellipse(15, 22, 14, 2.6), Leaf[2]);
        c.Line();
        return new Stamp(c.ToPicture(), 15, 22);
    }

    private static Stamp StallLights()
    {
        var c = new Canvas(34, 18);
        c.Fill(c.Ellipse(17, 15, 16, 2.6), Indigo[2]);
        foreach (int x in (ReadOnlySpan<int>)[3, 13, 23])
        {
            c.Box(x, 7, 8, 6, Amber[4]);
            c.Box(x, 10, 8, 3, Cedar[1]);
            c.Body(c.Polygon((x - 1, 7), (x + 9, 7), (x + 8, 4), (x, 4)), Shu[2]);
            c.Fill(c.Disc(x + 7.4, 8.4, 1), Shu[4]);
            c.Fill(c.Stroke(.7, (x + 2, 15), (x + 6, 15)), Amber[4]);
        }
        c.Line();
        return new Stamp(c.ToPicture(), 17, 14);
    }

    private static Stamp CoralIsle()
    {
        var c = new Canvas(30, 24);
        c.Fill(c.Ellipse(15, 19, 14, 4), Teal[4]);
        c.Body(c.Ellipse(15, 18, 9, 2.6), Cream[4]);
        c.Fill(c.Stroke(1.2, (14, 17), (15, 11), (17, 6)), Cedar[2]);
        c.Fill(c.Stroke(1.6, (17, 6), (12, 4), (9, 7)) | c.Stroke(1.6, (17, 6), (22, 4), (25, 7)) | c.Stroke(1.6, (17, 6), (17, 2), (21, 1)) | c.Stroke(1.4, (17, 6), (20, 9)), Leaf[2]);
        c.Line();
        return new Stamp(c.ToPicture(), 15, 19);
    }

    private static Stamp SteamTown()
    {
        var c = new Canvas(30, 24);
        foreach (int x in (ReadOnlySpan<int>)[3, 12, 21])
        {
            c.Fill(c.Disc(x + 3, 9 - x % 2 * 2, 2.4) | c.Disc(x + 4.4, 5 - x % 2, 2), Cream[4]);
            c.Box(x, 14, 6, 6, Hinoki[4]);
            c.Body(c.Polygon((x - 1.4, 14.4), (x + 3, 10.6), (x + 7.4, 14.4)), Cedar[2]);
        }
        c.Line();
        return new Stamp(c.ToPicture(), 15, 20);
    }
}
