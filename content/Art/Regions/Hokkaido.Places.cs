/*
 * Models snowy street pieces, buildings and a stove on a turntable, and draws the region's small
 * stamps and map marks. The models stack solids upwards, each part starting at or near the height
 * where the one below ends, and paint functions add doors, windows, clocks and faces without
 * further solids. In those functions the first matching case wins, so details are tested before
 * the plain wall. Stamps own their canvas and return it as a picture with an anchor, while the map
 * marks draw on the canvas of their caller.
 */
using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

// What stands in the streets, on the boards and on the map.
internal static partial class Hokkaido
{
    /// <summary>A bear of snow that holds up a bowl.</summary>
    private static void SnowStatue(Turntable t)
    {
        // Every 7 units a dark joint breaks the side of the plinth, and Unit(h / 4) moves it one
        // unit along in the next course.
        t.Box(5, 25, 5, 25, 0, 7, (face, a, b, h) => Steel[face == Face.Top ? 4 : (Unit(face == Face.Left ? a : b, 7) + Unit(h / 4)) % 7 == 0 ? 2 : face == Face.Left ? 4 : 3]);
        t.Drum(15, 15, 8, 6.4, 7, 20, Snow);
        t.Ball(15, 15, 27, 7.4, 14, (face, a, b, h) =>
        {
            // a - b measures across the diagonal that the bear faces, and dividing by the root of
            // 2 turns it into a distance. Math.Abs mirrors one eye into two, between .23 and .49
            // from the middle; a = .5, b = 0 gives x = .35, so an eye if h fits. The nose is the
            // narrow patch below. The ears swap a and b to match.
            double x = (a - b) / 1.4142;
            return Math.Abs(Math.Abs(x) - .36) < .13 && h is > .05 and < .4 || Math.Abs(x) < .14 && h is > -.25 and < 0 ? Sumi[1] : Globe(Steel)(face, a, b, h);
        });
        t.Ball(10, 20, 33, 2.6, 5, Globe(Steel));
        t.Ball(20, 10, 33, 2.6, 5, Globe(Steel));
        t.Drum(15, 22, 2.2, 4.6, 15, 19, (face, a, b, h) => face == Face.Top ? Amber[a * a + b * b < .5 ? 3 : 4] : Round(Shu)(face, a, b, h));
    }

    private static Ink Snow(Face face, double a, double b, double h) => face == Face.Top || a - b < -.3 ? Steel[4] : a - b < .7 ? Cream[4] : Steel[3];

    /// <summary>A red store with an arched door and snow on its roof.</summary>
    private static void BrickStore(Turntable t)
    {
        t.Box(3, 27, 5, 25, 0, 20, (face, a, b, h) =>
        {
            double along = face == Face.Left ? a - 12 : b - 10;
            // along counts from the middle of the wall, as 12 is half of 24 and 10 half of 20. The
            // square root rounds the top of the door: its height is 9 at the edges and 9 + 4 * .8
            // = 12.2 in the middle.
            bool isDoor = face == Face.Left && Math.Abs(along) < 4 && h < 9 + Math.Sqrt(Math.Max(0, 16 - along * along)) * .8;
            bool isWindow = face == Face.Left && Math.Abs(Math.Abs(along) - 8) < 1.6 && h is > 8 and < 14 || face == Face.Right && Math.Abs(along) < 2 && h is > 8 and < 14;
            // Courses are 3 high and bricks 6 long, and every other course is shifted by 3, half a
            // brick. Mortar is one step darker than the brick on either face.
            return isDoor ? Cedar[Math.Abs(along) < .5 ? 0 : 1] : isWindow ? Indigo[3] : Unit(h, 3) == 0 || Unit(along + Unit(h / 3, 2) * 3, 6) == 0 ? Shu[face == Face.Left ? 1 : 0] : Shu[face == Face.Left ? 2 : 1];
        });
        new Roof(Steel) { IsTurned = t.IsTurned, Slope = .7, Overhang = 2, HasSnow = true }.Build(t.Solids, t.IsTurned ? 5 : 3, t.IsTurned ? 25 : 27, t.IsTurned ? 3 : 5, t.IsTurned ? 27 : 25, 20);
    }

    private static void LavenderBed(Turntable t)
    {
        // The box is 24 wide, so the smallest of the four distances finds the nearest edge; below
        // 2 it is the wooden rim, and beyond it soil green.
        t.Box(3, 27, 3, 27, 0, 4, (face, a, b, _) => face != Face.Top ? Cedar[Lit(face)] : Math.Min(Math.Min(a, b), Math.Min(24 - a, 24 - b)) < 2 ? Cedar[3] : Leaf[1]);
        for (int i = 0; i < 16; i++)
        {
            // i % 4 is the column and i / 4, in whole numbers, the row: i = 6 gives a = 17.8 and b
            // = 12.4.
            double a = 7 + i % 4 * 5.4, b = 7 + i / 4 * 5.4;
            t.Drum(a, b, 2.4, 1.2, 4, 8, Round(Leaf));
            t.Drum(a, b, 1.8, .8, 8, 14 - i * 3 % 3, (face, x, y, _) => Violet(x - y < 0 ? 3 : 2));
        }
    }

    /// <summary>The ramp of hair has the violet of lavender in its lighter steps.</summary>
    private static Ink Violet(int step) => Sumi[step + 1];

    private static void Tram(Turntable t)
    {
        t.Box(2, 28, 8, 22, 2, 22, (face, a, b, h) =>
        {
            double along = face == Face.Left ? a : b;
            return h is > 9 and < 16 && Unit(along, 6) is > 0 and < 5 ? Indigo[face == Face.Left ? 4 : 3] : h > 17 ? Cream[Bright(face)] : h is > 6 and < 8 ? Amber[3] : Leaf[Lit(face)];
        });
        t.Box(4, 26, 9, 21, 22, 24, Sides(Steel));
        // Points without ink vanish, so the box shrinks to a thin strip where a and b nearly agree
        // and a bar across its top unit.
        t.Box(13, 17, 13, 17, 24, 31, (face, a, b, h) => Math.Abs(a - b) < 1 || h > 6 ? Sumi[1] : Ink.None);
        foreach (int a in (ReadOnlySpan<int>)[6, 20])
        {
            t.Box(a, a + 4, 20, 22, 0, 3, Sides(Sumi));
        }
    }

    /// <summary>A white wooden house whose clock everybody has photographed.</summary>
    private static void ClockHouse(Turntable t)
    {
        t.Box(4, 26, 8, 26, 0, 16, (face, a, b, h) =>
        {
            double along = face == Face.Left ? a : b;
            return h is > 5 and < 12 && Unit(along, 6) is 2 or 3 && h is > 5 and < 12 ? Indigo[2] : Unit(h, 3) == 0 ? Cream[face == Face.Right ? 2 : 3] : Cream[Bright(face)];
        });
        // Both upper bounds are 26, so turning the table swaps the lower ones alone, 4 and 8.
        new Roof(Shu) { IsTurned = t.IsTurned, Slope = .6, Overhang = 2, HasSnow = true }.Build(t.Solids, t.IsTurned ? 8 : 4, 26, t.IsTurned ? 4 : 8, 26, 16);
        t.Box(10, 20, 12, 22, 16, 36, (face, a, _, h) =>
        {
            // The dial's centre is at a = 5, h = 14 on the left face. Within a radius of 4 comes a
            // rim .8 wide, then two hands, one upwards and one along a; each starts .6 behind the
            // centre, so they join there.
            double x = a - 5, y = h - 14, r = Math.Sqrt(x * x + y * y);
            return face != Face.Left || r > 4 ? Cream[Bright(face)] : r > 3.2 ? Cedar[1] : Math.Abs(x) < .6 && y > -.6 || Math.Abs(y) < .6 && x > -.6 ? Sumi[0] : Steel[4];
        });
        t.Drum(15, 17, 8, .8, 36, 44, Round(Shu));
    }

    /// <summary>An arch with a penguin on either side.</summary>
    private static void ZooGate(Turntable t)
    {
        foreach (int a in (ReadOnlySpan<int>)[5, 25])
        {
            t.Drum(a, 15, 4, 3, 0, 12, (face, x, y, h) => x + y > .2 && Math.Abs(x - y) < .9 ? Cream[4] : Round(Sumi)(face, x, y, h));
            t.Ball(a, 15, 14, 3.4, 7, Globe(Sumi));
            t.Box(a - 1, a + 1, 18, 20, 13, 15, Sides(Amber));
        }
        t.Box(9, 10, 14, 16, 0, 26, Sides(Cedar));
        t.Box(20, 21, 14, 16, 0, 26, Sides(Cedar));
        t.Box(7, 23, 13, 17, 22, 31, (face, a, _, h) => face == Face.Left && h is > 2 and < 7 ? Unit(a, 4) < 2 ? Amber[3] : Cream[4] : Teal[Lit(face)]);
    }

    /// <summary>White in winter; in summer one sees that it was a birch.</summary>
    private static void FrostedTree(Turntable t, Season season)
    {
        // Spring shares the white crown with winter, and summer falls to the default.
        var crown = season switch { Season.Winter or Season.Spring => Steel, Season.Autumn => Amber, _ => Leaf };
        t.Drum(15, 15, 2, 1.6, 0, 12, (face, a, b, h) => Unit(h, 4) == 0 ? Sumi[2] : Round(Cream)(face, a, b, h));
        foreach (var (a, b, h, r) in (ReadOnlySpan<(int, int, int, double)>)[(15, 15, 18, 9), (11, 17, 25, 7), (18, 12, 27, 7), (15, 15, 34, 6)])
        {
            t.Ball(a, b, h, r, 1.6 * r, Globe(crown));
        }
    }

    /// <summary>White, on one leg, with a red cap.</summary>
    private static void Crane(Turntable t)
    {
        t.Box(15, 16, 15, 16, 0, 12, Sides(Sumi));
        t.Ball(15, 16, 16, 5.4, 8, Globe(Steel));
        t.Ball(18, 11, 16, 3, 5, Globe(Sumi));
        t.Drum(12, 19, 1.2, 1, 18, 30, Round(Sumi));
        t.Ball(12, 19, 31, 2.2, 4, Globe(Steel));
        t.Drum(12, 19, 1.4, .6, 32, 34, Round(Shu));
        t.Box(11, 12, 20, 24, 30, 31, Sides(Amber));
    }

    private static void HayRoll(Turntable t)
    {
        // The distance from the middle makes the rings. The smaller roll multiplies by 5 instead
        // of 6, so its rings are about as wide.
        t.Drum(11, 17, 7, 7, 0, 10, (face, a, b, _) => face == Face.Top ? Amber[Unit(Math.Sqrt(a * a + b * b) * 6, 2) == 0 ? 2 : 3] : Hinoki[a - b < 0 ? 3 : 2]);
        t.Drum(20, 9, 6, 6, 0, 9, (face, a, b, _) => face == Face.Top ? Amber[Unit(Math.Sqrt(a * a + b * b) * 5, 2) == 0 ? 2 : 3] : Hinoki[a - b < 0 ? 3 : 2]);
    }

    /// <summary>
    /// step changes nothing but the fire behind the door, which is one shade brighter when step is
    /// not 0.
    /// </summary>
    private static void PotStove(Turntable t, int step)
    {
        t.Drum(15, 9, 8, 8, 0, 2, Round(Stone));
        t.Drum(15, 9, 4, 7, 2, 9, Round(Sumi));
        t.Drum(15, 9, 7, 4, 9, 17, Round(Sumi));
        t.Box(12, 18, 14, 16, 6, 11, (face, a, _, h) => face == Face.Left && a is > 1 and < 5 && h is > 1 and < 4 ? Amber[step == 0 ? 3 : 4] : Shu[Lit(face)]);
        t.Drum(15, 9, 3.6, 4, 17, 22, Round(Steel));
        t.Drum(20, 5, 1.4, 1.4, 12, 36, Round(Steel));
    }

    private static Stamp Sheep()
    {
        var c = new Canvas(18, 14);
        c.Box(4, 10, 2, 3, Sumi[1]);
        c.Box(11, 10, 2, 3, Sumi[1]);
        c.Body(c.Ellipse(8.5, 7, 6, 4.4), Cream[4]);
        c.Fill(c.Disc(6, 5.6, 1.4) | c.Disc(10, 7.6, 1.4), Cream[2]);
        c.Body(c.Ellipse(14, 6, 2.4, 2.4), Sumi[2]);
        c.Line();
        return new Stamp(c.ToPicture(), 9, 12);
    }

    private static Stamp DriftIce()
    {
        var c = new Canvas(26, 12);
        c.Body(c.Polygon((2, 7), (8, 3), (16, 4), (15, 9), (6, 10)), Steel[4]);
        c.Body(c.Polygon((17, 6), (22, 4), (25, 7), (20, 9)), Indigo[4]);
        // This strip shares three corners with the floe's lower edge, so it must follow if the
        // floe changes shape.
        c.Fill(c.Polygon((2, 7), (6, 10), (15, 9), (15, 7.6), (6.4, 8.4)), Indigo[3]);
        c.Line(2);
        return new Stamp(c.ToPicture(), 13, 8);
    }

    private static Stamp TinyCrane()
    {
        var c = new Canvas(14, 18);
        c.Fill(c.Stroke(.6, (7, 12), (7, 16.6)), Sumi[1]);
        c.Body(c.Ellipse(7, 10, 4, 2.6), Cream[4]);
        c.Fill(c.Ellipse(10, 10.4, 1.8, 1.4), Sumi[1]);
        c.Fill(c.Stroke(.9, (4.4, 9), (4, 4)), Sumi[1]);
        c.Body(c.Disc(4, 3, 1.5), Cream[4]);
        c.Box(3, 1, 2, 1, Shu[2]);
        c.Line();
        return new Stamp(c.ToPicture(), 7, 17);
    }

    /// <summary>
    /// One cell in seventeen is darker, such as (0, 0) and (1, 4), where 5 + 12 = 17.
    /// </summary>
    private static Ink Snowfield(double a, double b) => (Unit(a) * 5 + Unit(b) * 3) % 17 == 0 ? Steel[3] : Cream[4];

    /// <summary>
    /// The roof rises to y -9, so the caller's canvas must leave room above the origin.
    /// </summary>
    private static void Pier(Canvas c)
    {
        c.Box(5, 2, 15, 3, Cedar[2]);
        c.Box(5, 2, 15, 1, Cedar[3]);
        c.Body(c.Polygon((8, 2), (8, -5), (16, -5), (16, 2)), Shu[2]);
        c.Fill(c.Polygon((7, -5), (12, -9), (17, -5)), Steel[4]);
    }

    private static void Lavender(Canvas c)
    {
        for (int row = 0; row < 4; row++)
        {
            // 3 - row + 4 equals 7 - row, so both ends are level. Each row lies 2 to the right and
            // 1 above the last, from y 7 to y 4.
            c.Fill(c.Stroke(1, (6 + 2 * row, 7 - row), (14 + 2 * row, 3 - row + 4)), row % 2 == 0 ? Sumi[4] : Sakura[2]);
        }
    }

    private static void Lake(Canvas c)
    {
        c.Body(c.Ellipse(12, 5, 8, 3.4), Indigo[3]);
        c.Body(c.Disc(9, 4.6, 1.6) | c.Disc(14, 5.6, 1.4), Leaf[2]);
    }
}
