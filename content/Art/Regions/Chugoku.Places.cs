/*
 * Models street pieces, buildings and a bell as solids on a turntable, and draws small stamps for
 * scenery. A turntable method stacks boxes, drums and balls by ground position and height, and
 * gives each a paint function that picks an ink from the face and the point on it. Inside a box
 * that point counts from the box's own corner, so the thresholds belong to the box's size. The
 * stamp methods instead start a fresh canvas, draw from back to front, call Line and return the
 * picture with an anchor point.
 */
using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

// What stands in the streets and on the boards.
internal static partial class Chugoku
{
    /// <summary>
    /// Bright grains appear on top faces alone, along diagonals: a = 2, b = 3 sums to 5 and is lit.
    /// Elsewhere the right face is one step darker than the rest.
    /// </summary>
    private static Ink Sand(Face face, double a, double b, double h) => face == Face.Top && (Unit(a) + Unit(b, 5)) % 5 == 0 ? Hinoki[4] : Hinoki[face == Face.Right ? 2 : 3];

    /// <summary>Four towers, each with a shell for a roof.</summary>
    private static void SandCastle(Turntable t)
    {
        t.Drum(15, 15, 13, 12, 0, 2, Sand);
        // The first case that fits wins: the door, then the gaps, then plain sand. The walls are
        // 10 high, so h > 8 is the top 2, where two units in four get no ink and the battlements
        // remain.
        t.Box(7, 23, 7, 23, 2, 12, (face, a, b, h) => face == Face.Left && a is > 6 and < 10 && h < 6 ? Cedar[2] : h > 8 && Unit(face == Face.Left ? a : b, 4) < 2 ? Ink.None : Sand(face, a, b, h));
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(7, 7), (23, 7), (7, 23), (23, 23)])
        {
            t.Drum(a, b, 4, 3, 2, 16, (face, x, y, h) => h is > 7 and < 10 && x + y > .5 ? Cedar[2] : Sand(face, x, y, h));
            t.Drum(a, b, 4, .6, 16, 23, Round(Sakura));
        }
        t.Drum(15, 15, 5, 4, 10, 23, Sand);
        t.Drum(15, 15, 5, .6, 23, 31, Round(Teal));
        t.Box(15, 16, 15, 16, 30, 38, Sides(Cedar));
        t.Box(16, 22, 15, 16, 33, 38, Sides(Shu));
    }

    /// <summary>
    /// Serves both the tall tree (9, 17) and the street bush (7, 8). size / 2 is whole-number
    /// division, so the trunk ends at 17 - 4 = 13 or 8 - 3 = 5, inside a crown centred at high + 2.
    /// </summary>
    private static void LemonTree(Turntable t, int size, int high)
    {
        t.Drum(15, 15, 2, 1.6, 0, high - size / 2, Round(Cedar));
        // Multiplying by 4 cuts the crown into coarse cells, and a weighted sum that divides by 7
        // makes a cell a lemon. Negative coordinates do no harm, as the remainder is compared with
        // zero alone.
        t.Ball(15, 15, high + 2, size, 1.9 * size, (face, a, b, h) => (Unit(a * 4) * 3 + Unit(b * 4) * 5 + Unit(h * 4) * 2) % 7 == 0 ? Amber[h < 0 ? 3 : 4] : Globe(Leaf)(face, a, b, h));
        t.Ball(22, 23, 1, 1.6, 2.6, Globe(Amber));
    }

    private static void ArchedBridge(Turntable t)
    {
        t.Box(0, 30, 0, 30, 0, 1, (face, a, b, _) => (Unit(a) + Unit(b, 7)) % 6 == 0 ? Indigo[4] : Indigo[3]);
        for (int a = 0; a < 30; a += 2)
        {
            // a + 1 is the middle of a slice two wide, so the arch is symmetrical: high is 1 at
            // both ends and 13 at a = 14. Neighbouring slices differ by at most 3, and the deck
            // below is 4 thick, so they overlap without a gap. A steeper arch needs a thicker
            // deck.
            int high = (int)Math.Round(13 * Math.Sin(Math.PI * (a + 1) / 30));
            t.Box(a, a + 2, 8, 22, Math.Max(0, high - 1), high + 3, (face, x, y, _) => face == Face.Top ? Hinoki[Unit(a, 4) < 2 ? 3 : 4] : Cedar[Lit(face)]);
            t.Box(a, a + 2, 20, 22, high + 7, high + 9, Sides(Shu));
            t.Box(a, a + 2, 8, 10, high + 7, high + 9, Sides(Shu));
            if (a % 6 == 2)
            {
                t.Box(a, a + 1, 20, 22, high + 3, high + 10, Sides(Shu));
                t.Box(a, a + 1, 8, 10, high + 3, high + 10, Sides(Shu));
            }
        }
    }

    /// <summary>White plaster above, a net of black tiles below.</summary>
    private static void Storehouse(Turntable t, Season season)
    {
        t.Box(3, 27, 4, 26, 0, 22, (face, a, b, h) =>
        {
            double along = face == Face.Left ? a : b;
            // The door is tested before the tiles because it rises to 12, past their top at 10.
            // The sum and the difference of along and h draw the two diagonals of the net; 60 is a
            // multiple of 6, so it keeps the difference positive without moving the pattern.
            return face == Face.Left && along is > 9 and < 15 && h < 12 ? Cedar[Unit(along, 3) == 0 ? 0 : 1]
                : h < 10 ? (Unit(along) + Unit(h)) % 6 == 0 || (Unit(along) - Unit(h) + 60) % 6 == 0 ? Cream[4] : Sumi[2]
                : h is > 14 and < 18 && Unit(along, 9) is 4 or 5 && h is > 14 and < 18 ? Sumi[1] : Steel[face == Face.Left ? 4 : 3];
        });
        // The roof is built straight into t.Solids, so the two pairs of bounds are swapped here
        // when the table is turned. They repeat the walls' footprint and height, and must change
        // with them.
        new Roof(Sumi) { IsTurned = t.IsTurned, Slope = .6, Overhang = 2, HasSnow = season == Season.Winter }.Build(t.Solids, t.IsTurned ? 4 : 3, t.IsTurned ? 26 : 27, t.IsTurned ? 3 : 4, t.IsTurned ? 27 : 26, 22);
    }

    private static void Camel(Turntable t)
    {
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(9, 12), (9, 17), (20, 12), (20, 17)])
        {
            t.Box(a, a + 2, b, b + 2, 0, 10, Sides(Hinoki));
        }
        t.Ball(15, 15.5, 13, 7, 8, Globe(Hinoki));
        t.Ball(12, 15.5, 18, 3.4, 7, Globe(Hinoki));
        t.Ball(19, 15.5, 18, 3.4, 7, Globe(Hinoki));
        t.Box(14, 17, 11, 21, 14, 19, (face, a, b, h) => Unit(h, 3) == 0 ? Amber[3] : Shu[Lit(face)]);
        t.Drum(7, 17, 1.8, 1.5, 12, 25, Round(Hinoki));
        t.Ball(5, 18, 26, 2.8, 4.4, Globe(Hinoki));
        t.Box(2, 4, 18, 20, 25, 27, Sides(Hinoki));
        t.Box(5, 6, 20, 21, 27, 28, Sides(Sumi));
    }

    private static void Dune(Turntable t)
    {
        // Dropping ink where h < 0 leaves the upper half of a ball centred on the ground. The a *
        // 3 term tilts the ripples.
        t.Ball(13, 17, 0, 13, 26, (face, a, b, h) => h < 0 ? Ink.None : a - b > .1 ? Hinoki[2] : Unit(h * 14 + a * 3, 3) == 0 ? Hinoki[3] : Hinoki[4]);
        t.Ball(22, 10, 0, 8, 13, (face, a, b, h) => h < 0 ? Ink.None : a - b > .2 ? Hinoki[2] : Unit(h * 9 + a * 3, 3) == 0 ? Hinoki[3] : Hinoki[4]);
    }

    private static void RedGate(Turntable t)
    {
        t.Box(0, 30, 2, 28, 0, 1, (face, a, b, _) => (Unit(a) + Unit(b, 6)) % 5 == 0 ? Indigo[4] : Indigo[3]);
        foreach (int a in (ReadOnlySpan<int>)[6, 24])
        {
            t.Drum(a, 15, 2.4, 1.8, 1, 34, Round(Shu));
            t.Drum(a, 9, 1.4, 1.2, 1, 18, Round(Shu));
            t.Drum(a, 21, 1.4, 1.2, 1, 18, Round(Shu));
            t.Box(a - 1, a + 1, 9, 21, 12, 14, Sides(Shu));
        }
        t.Box(3, 27, 14, 16, 25, 28, Sides(Shu));
        t.Box(0, 30, 13, 17, 34, 37, Sides(Shu));
        t.Box(-1, 31, 12, 18, 37, 39, Sides(Sumi));
        t.Box(13, 17, 16, 17, 28, 34, Sides(Amber));
    }

    private static void StreetTram(Turntable t)
    {
        foreach (int b in (ReadOnlySpan<int>)[10, 19])
        {
            t.Box(0, 30, b, b + 1, 0, 1, Sides(Steel));
        }
        t.Box(1, 29, 8, 22, 2, 22, (face, a, b, h) =>
        {
            double along = face == Face.Left ? a : b;
            return face == Face.Top ? Steel[3] : h is > 8 and < 16 && Unit(along, 6) < 4 ? Indigo[face == Face.Left ? 4 : 3] : h < 8 ? Leaf[face == Face.Left ? 2 : 1] : Cream[Bright(face)];
        });
        t.Box(3, 27, 10, 20, 22, 24, Sides(Cream));
        t.Box(14, 15, 14, 16, 24, 32, Sides(Sumi));
        t.Box(10, 20, 14, 16, 32, 33, Sides(Sumi));
        t.Ball(28.6, 15, 6, 1.3, 2.4, Globe(Amber));
    }

    /// <summary>The rope weighs more than the roof.</summary>
    private static void RopeShrine(Turntable t)
    {
        t.Box(2, 28, 3, 27, 0, 4, Sides(Stone));
        t.Box(5, 25, 5, 20, 4, 20, (face, a, b, _) => Unit(face == Face.Left ? a : b, 5) == 0 ? Cedar[1] : Hinoki[Lit(face)]);
        new Roof(Cedar) { IsTurned = t.IsTurned, Slope = .8, Overhang = 3 }.Build(t.Solids, t.IsTurned ? 5 : 4, t.IsTurned ? 22 : 26, t.IsTurned ? 4 : 5, t.IsTurned ? 26 : 22, 20);
        for (int a = 3; a < 27; a += 2)
        {
            // The rope swells from about 1.9 at a = 3 to 4 near the middle and thins again. Since
            // a is odd, a / 2 counts 1, 2, 3, so the strands alternate in colour.
            double thick = 1.6 + 2.4 * Math.Sin(Math.PI * (a - 2) / 25);
            t.Ball(a + 1, 24, 15, thick, 1.8 * thick, (face, x, y, h) => Unit(a / 2, 2) == 0 ? Globe(Amber)(face, x, y, h) : Globe(Hinoki)(face, x, y, h));
        }
        foreach (int a in (ReadOnlySpan<int>)[9, 15, 21])
        {
            t.Drum(a, 24, 1.6, 2.4, 4, 10, Round(Amber));
        }
    }

    /// <summary>
    /// The bell moves by +step and the cord by -step, so they swing apart: at step 1 the bell is
    /// centred on 16 and the cord on 14.
    /// </summary>
    private static void ShipsBell(Turntable t, int step)
    {
        t.Box(8, 22, 4, 14, 0, 3, Sides(Cedar));
        t.Box(9, 11, 8, 10, 3, 32, Sides(Cedar));
        t.Box(19, 21, 8, 10, 3, 32, Sides(Cedar));
        t.Box(7, 23, 7, 11, 32, 35, Sides(Cedar));
        t.Drum(15 + step, 9, 4.6, 2.6, 17, 27, Round(Amber));
        t.Ball(15 + step, 9, 27, 2.6, 4, Globe(Amber));
        t.Box(14 - step, 16 - step, 9, 10, 9, 17, Sides(Shu));
    }

    private static Stamp TinyCamel()
    {
        var c = new Canvas(22, 20);
        c.Fill(c.Ellipse(11, 17, 10, 2.4), Hinoki[4]);
        foreach (int x in (ReadOnlySpan<int>)[7, 9, 14, 16])
        {
            c.Fill(c.Stroke(1.1, (x, 11), (x, 16.6)), Hinoki[1]);
        }
        c.Body(c.Ellipse(11.6, 10.6, 5.6, 2.8) | c.Disc(9.6, 7.6, 2) | c.Disc(13.8, 7.6, 2) | c.Stroke(1.8, (6.6, 10.4), (4.6, 8), (4.4, 4.6), (2.4, 5)), Hinoki[2]);
        c.Line();
        // The anchor (11, 17) is the centre of the sand patch, so the two move together.
        return new Stamp(c.ToPicture(), 11, 17);
    }

    private static Stamp SeaGate()
    {
        var c = new Canvas(26, 24);
        c.Fill(c.Ellipse(13, 20, 12, 3.4), Indigo[3]);
        c.Body(c.Stroke(2, (7, 20), (7.6, 6)) | c.Stroke(2, (19, 20), (18.4, 6)), Shu[2]);
        c.Body(c.Stroke(1.6, (5, 9.6), (21, 9.6)), Shu[3]);
        c.Body(c.Polygon((1.6, 3), (24.4, 3), (22.6, 6.6), (3.4, 6.6)), Shu[2]);
        c.Fill(c.Stroke(.8, (2, 3), (24, 3)), Sumi[1]);
        c.Fill(c.Stroke(.7, (4, 21), (10, 21)) | c.Stroke(.7, (15, 20.6), (21, 20.6)), Indigo[4]);
        c.Line();
        return new Stamp(c.ToPicture(), 13, 20);
    }

    private static Stamp FiveArches()
    {
        var c = new Canvas(44, 18);
        c.Fill(c.Ellipse(22, 13.4, 21, 4), Indigo[3]);
        for (int i = 0; i < 5; i++)
        {
            double x = 2 + 8 * i;
            c.Body(c.Stroke(1.8, (x, 11), (x + 2, 7.4), (x + 4, 6.4), (x + 6, 7.4), (x + 8, 11)), Cedar[3]);
            // Each arch ends where the next begins, at x 10, 18, 26 and 34. Skipping i = 0 puts
            // piers at those four joints and none at the ends, drawn over the feet of both arches.
            if (i > 0)
            {
                c.Body(c.Rectangle(x - 1.2, 10.4, 2.4, 4), Stone[3]);
            }
        }
        c.Line();
        return new Stamp(c.ToPicture(), 22, 13);
    }

    private static Stamp LemonGrove()
    {
        var c = new Canvas(28, 20);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(8, 8), (20, 8), (14, 12)])
        {
            c.Fill(c.Stroke(1.4, (x, y), (x, y + 6)), Cedar[2]);
            c.Body(c.Disc(x, y, 5), Leaf[2]);
            c.Fill(c.Disc(x - 2, y - 1, 1) | c.Disc(x + 2, y + 1, 1) | c.Disc(x + .6, y - 3, 1), Amber[4]);
        }
        c.Line();
        return new Stamp(c.ToPicture(), 14, 17);
    }
}
