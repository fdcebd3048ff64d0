/*
 * Builds the region's street things, town buildings and one kitchen piece out of boxes, drums and
 * balls, and draws four small stamps for the boards. The methods that take a Turntable only add
 * solids to the one they are given and keep nothing, so the caller makes the table and takes the
 * picture from it. Sizes count from the plot's corner, with a and b along the ground and h
 * upwards, and the sides at high a and high b are the ones seen. The Stamp methods each paint a
 * canvas of their own from back to front and return it with the point it stands on. The table Art
 * hands all of them out.
 */
using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

// What stands in the streets and on the boards.
internal static partial class Shikoku
{
    /// <summary>A bench under a roof, with a blue curtain and a kettle.</summary>
    private static void PilgrimsRest(Turntable t)
    {
        t.Box(3, 27, 4, 26, 0, 3, Sides(Stone));
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(4, 5), (24, 5), (4, 23), (24, 23)])
        {
            t.Box(a, a + 2, b, b + 2, 3, 20, Sides(Cedar));
        }
        t.Box(6, 24, 6, 8, 3, 18, (face, _, _, _) => Hinoki[Bright(face)]);
        t.Box(7, 23, 10, 15, 3, 7, Sides(Hinoki));
        t.Drum(19, 12, 2, 1.6, 7, 10, Round(Sumi));
        // The roof goes straight into t.Solids, not through the table's own methods, so the two
        // ground axes are swapped here when the table is turned: 3 to 27 by 4 to 26 becomes 4 to
        // 26 by 3 to 27. It starts at 20, where the posts end.
        new Roof(Hinoki) { IsTurned = t.IsTurned, Slope = .55, Overhang = 2 }.Build(t.Solids, t.IsTurned ? 4 : 3, t.IsTurned ? 26 : 27, t.IsTurned ? 3 : 4, t.IsTurned ? 27 : 26, 20);
        // Every fifth unit is left empty, which slits the cloth at 4, 9 and 14 of its 16 units.
        t.Box(7, 23, 25, 26, 13, 19, (face, a, _, _) => Unit(a, 5) == 4 ? Ink.None : Indigo[Lit(face)]);
    }

    private static void DanceStand(Turntable t)
    {
        t.Box(2, 28, 3, 27, 0, 6, (face, a, b, h) => face == Face.Left && Unit(a, 6) < 3 ? Shu[2] : Cream[Bright(face)]);
        // The tiers end at b = 19 while the base runs on to 27, and that strip at height 6 is
        // where the dancers stand.
        t.Box(2, 28, 3, 19, 6, 11, Sides(Hinoki));
        t.Box(2, 28, 3, 11, 11, 16, Sides(Hinoki));
        t.Box(2, 4, 3, 5, 16, 34, Sides(Cedar));
        t.Box(26, 28, 3, 5, 16, 34, Sides(Cedar));
        foreach (int a in (ReadOnlySpan<int>)[6, 12, 18, 24])
        {
            // Within a ball the surface's h runs from -1 to 1 whatever the size, so above .6 and
            // below -.6 are the lantern's dark caps.
            t.Ball(a, 4, 31, 2.2, 5, (face, x, y, h) => Math.Abs(h) > .6 ? Sumi[1] : Globe(Shu)(face, x, y, h));
        }
        // Two who couldn't stay seated.
        foreach (int a in (ReadOnlySpan<int>)[9, 20])
        {
            t.Drum(a, 23, 2, 1.6, 6, 14, Round(Indigo));
            t.Ball(a, 23, 16, 2.4, 5, Globe(Hinoki));
            t.Drum(a, 23, 4, .6, 18, 21, Round(Amber));
        }
    }

    private static void OliveTree(Turntable t)
    {
        // One unit in seven is a speck, and the factor 3 shifts each row so that they don't line
        // up: at b = 0 they fall on a = 0, 7, 14, at b = 1 on a = 4, 11, 18.
        t.Box(4, 26, 4, 26, 0, 2, (face, a, b, _) => face == Face.Top && (Unit(a) + Unit(b) * 3) % 7 == 0 ? Amber[3] : Leaf[face == Face.Top ? 3 : 2]);
        t.Drum(15, 15, 3, 2, 2, 12, Round(Cedar));
        foreach (var (a, b, h, r) in (ReadOnlySpan<(int, int, int, double)>)[(11, 16, 17, 6), (19, 13, 18, 6), (15, 15, 25, 7), (14, 19, 20, 5)])
        {
            t.Ball(a, b, h, r, 1.5 * r, (face, x, y, z) => (Unit(x * 4, 5) + Unit(y * 4, 5) + Unit(z * 4, 5)) % 5 == 0 ? Steel[3] : Globe(Leaf)(face, x, y, z));
        }
    }

    /// <summary>
    /// The ball's middle lies on the ground, so the half with h below 0 is left out and only a dome
    /// remains.
    /// </summary>
    private static void RoundHill(Turntable t) => t.Ball(15, 15, 0, 14, 44, (face, a, b, h) => h < 0 ? Ink.None : h > .72 ? Leaf[4] : (Unit(a * 7) + Unit(h * 9)) % 6 == 0 ? Leaf[1] : Globe(Leaf)(face, a, b, h));

    /// <summary>Three of them, with bibs.</summary>
    private static void StoneStatues(Turntable t)
    {
        t.Box(2, 28, 10, 20, 0, 3, Sides(Stone));
        foreach (int a in (ReadOnlySpan<int>)[7, 15, 23])
        {
            // The side where x + y is above 0 faces the viewer, so the bib covers the front alone,
            // lighter on its left half; the rest falls back to plain stone.
            t.Drum(a, 15, 3, 2.2, 3, 12, (face, x, y, h) => h > 5 && x + y > 0 ? Shu[x - y < 0 ? 3 : 2] : Round(Stone)(face, x, y, h));
            // The eyes are two short slits on the front, where x - y is .5 or -.5, give or take
            // .2: from .3 to .7 and from -.7 to -.3.
            t.Ball(a, 15, 15, 3, 6, (face, x, y, h) => x + y > .3 && Math.Abs(Math.Abs(x - y) - .5) < .2 && Math.Abs(h) < .18 ? Stone[0] : Globe(Stone)(face, x, y, h));
        }
    }

    private static void ClayHouse(Turntable t)
    {
        t.Box(3, 27, 4, 26, 0, 18, (face, a, b, h) =>
        {
            // The left face runs along a and the right one along b, so one pattern serves both.
            double along = face == Face.Left ? a : b;
            // The door is asked for first, or the tile pattern of the lowest 6 units would run
            // across it. From 9 to 15 it sits in the middle of a wall 24 long.
            return face == Face.Left && along is > 9 and < 15 && h < 11 ? Cedar[Unit(along, 2) == 0 ? 0 : 1] : h < 6 ? Unit(along, 4) == 0 || Unit(h, 3) == 0 ? Cream[4] : Sumi[2] : Amber[face == Face.Left ? 4 : 3];
        });
        new Roof(Steel) { IsTurned = t.IsTurned, Slope = .6, Overhang = 2 }.Build(t.Solids, t.IsTurned ? 4 : 3, t.IsTurned ? 26 : 27, t.IsTurned ? 3 : 4, t.IsTurned ? 27 : 26, 18);
    }

    private static void MandarinTree(Turntable t, Season season)
    {
        t.Drum(15, 15, 2, 1.6, 0, 9, Round(Cedar));
        // The "or" joins the two seasons inside the pattern, so the fruit's one cell in seven
        // applies to autumn and winter alike. Spring has blossom by a sum of its own, and summer
        // falls through to plain leaves.
        t.Ball(15, 15, 19, 9, 17, (face, a, b, h) => season is Season.Autumn or Season.Winter && (Unit(a * 5) * 5 + Unit(b * 5) * 3 + Unit(h * 5) * 2) % 7 == 0 ? Amber[3]
            : season == Season.Spring && (Unit(a * 5) + Unit(h * 5) * 2) % 7 == 0 ? Cream[4] : Globe(Leaf)(face, a, b, h));
    }

    /// <summary>Three floors for washing, and a heron on top.</summary>
    private static void BathPalace(Turntable t)
    {
        // A surface measures from its own box, so this floor's windows lie at 4 to 10, and those
        // of the next, at 3 to 8, stand at 19 to 24 above the ground. Each eave begins where its
        // floor ends and reaches 2 units further on all four sides.
        t.Box(2, 28, 3, 27, 0, 14, (face, a, b, h) => h is > 4 and < 10 && face != Face.Top && Unit(face == Face.Left ? a : b, 4) < 3 ? Amber[face == Face.Left ? 4 : 3] : Cedar[Lit(face)]);
        t.Box(0, 30, 1, 29, 14, 16, (face, _, _, _) => Teal[face == Face.Top ? 2 : 1]);
        t.Box(5, 25, 6, 24, 16, 27, (face, a, b, h) => h is > 3 and < 8 && face != Face.Top && Unit(face == Face.Left ? a : b, 4) < 3 ? Amber[face == Face.Left ? 4 : 3] : Cedar[Lit(face)]);
        t.Box(3, 27, 4, 26, 27, 29, (face, _, _, _) => Teal[face == Face.Top ? 2 : 1]);
        t.Box(11, 19, 11, 19, 29, 36, (face, a, b, _) => Unit(face == Face.Left ? a : b, 3) == 0 ? Cedar[1] : Shu[face == Face.Left ? 3 : 2]);
        t.Box(9, 21, 9, 21, 36, 38, (face, _, _, _) => Teal[face == Face.Top ? 2 : 1]);
        t.Ball(15, 15, 40, 1.8, 3, Globe(Steel));
        t.Box(15, 16, 16, 17, 41, 45, Sides(Steel));
    }

    private static void StrawFire(Turntable t)
    {
        t.Drum(15, 15, 9, 7, 0, 7, (face, a, b, h) => Unit(a * 3 + h, 3) == 0 ? Hinoki[2] : Round(Amber)(face, a, b, h));
        t.Drum(15, 15, 6, 3, 7, 17, (face, a, b, h) => a - b < 0 ? Shu[4] : Shu[3]);
        // The inner flame stands one unit to the left of the outer one and rises to 27, past its
        // top at 17, so that it shows above it.
        t.Drum(14, 16, 4, .8, 9, 27, (face, a, b, h) => a - b < 0 ? Amber[4] : Amber[3]);
        t.Box(4, 26, 15, 16, 19, 20, Sides(Steel));
        t.Ball(15, 15.5, 20, 3, 4, Globe(Indigo));
    }

    private static void RiverBoat(Turntable t)
    {
        t.Box(0, 30, 3, 27, 0, 1, (face, a, b, _) => (Unit(a) + Unit(b, 6)) % 7 == 0 ? Indigo[4] : Indigo[3]);
        // The hull is 24 by 10, and the dark floor leaves a rim 2 wide all round.
        t.Box(3, 27, 10, 20, 1, 6, (face, a, b, _) => face == Face.Top && a is > 2 and < 22 && b is > 2 and < 8 ? Cedar[1] : Hinoki[Lit(face)]);
        // The boatman starts at 4, below the hull's top at 6, so that he stands in the boat and
        // not on it.
        t.Drum(8, 15, 2, 1.4, 4, 14, Round(Indigo));
        t.Ball(8, 15, 16, 2.4, 5, Globe(Hinoki));
        t.Drum(8, 15, 4.4, .6, 18, 21, Round(Amber));
        t.Box(22, 23, 20, 21, 0, 26, Sides(Cedar));
    }

    private static void PilgrimStick(Turntable t, int step)
    {
        t.Box(8, 22, 5, 13, 0, 4, Sides(Stone));
        // Here h counts from the stick's foot at 4, so the red grip begins at 32.
        t.Box(14, 16, 8, 10, 4, 36, (face, _, _, h) => h > 28 ? Shu[Lit(face)] : Unit(h, 8) == 0 ? Hinoki[1] : Hinoki[Bright(face)]);
        t.Ball(15, 9, 38, 2, 4, Globe(Amber));
        // The bell sinks by one unit with each step, from 24 to 28 at step 0 to 23 to 27 at step
        // 1.
        t.Box(16, 18, 8, 9, 24 - step, 28 - step, Sides(Amber));
        t.Drum(20, 9, 4, .6, 4, 8, Round(Amber));
    }

    private static Stamp TinyPilgrim()
    {
        var c = new Canvas(16, 20);
        c.Body(c.Polygon((4, 17), (5.4, 9), (10.6, 9), (12, 17)), Cream[4]);
        c.Body(c.Disc(8, 7.4, 3), Hinoki[4]);
        c.Body(c.Polygon((2.4, 6.6), (8, 1.4), (13.6, 6.6)), Amber[3]);
        c.Fill(c.Stroke(.8, (13.4, 18), (13.4, 7)), Cedar[2]);
        c.Line();
        // The stamp stands on (8, 17), the middle of the robe's hem.
        return new Stamp(c.ToPicture(), 8, 17);
    }

    private static Stamp SunkenBridge()
    {
        var c = new Canvas(34, 16);
        c.Fill(c.Ellipse(17, 10, 16, 5), Indigo[3]);
        c.Fill(c.Stroke(.6, (4, 11), (9, 12)) | c.Stroke(.6, (24, 12), (30, 10)), Indigo[4]);
        foreach (int x in (ReadOnlySpan<int>)[7, 16, 25])
        {
            c.Box(x, 7, 2, 5, Steel[2]);
        }
        // The deck is painted over the posts, which begin at 7, so that only their lower ends show
        // above the water.
        c.Box(2, 5, 30, 3, Steel[4]);
        c.Box(2, 7, 30, 1, Steel[3]);
        c.Line();
        return new Stamp(c.ToPicture(), 17, 11);
    }

    private static Stamp MandarinHill()
    {
        var c = new Canvas(32, 22);
        // The rectangle cuts the ellipse off at y = 19, just below its middle, which leaves a hill
        // with a flat foot.
        c.Body(c.Ellipse(16, 18, 14, 14) & c.Rectangle(0, 0, 32, 19), Leaf[2]);
        for (int i = 0; i < 14; i++)
        {
            // The remainders scatter the fruit the same way each time: i = 5 gives 25 % 21 = 4 and
            // 15 % 9 = 6, so (10, 15).
            c.Fill(c.Disc(6 + i * 5 % 21, 9 + i * 3 % 9, 1), Amber[3]);
        }
        c.Line();
        return new Stamp(c.ToPicture(), 16, 18);
    }

    private static Stamp Whirlpool()
    {
        var c = new Canvas(28, 16);
        c.Fill(c.Ellipse(14, 8, 13, 7), Indigo[2]);
        // The ellipse taken away lies a little to the lower right, so the foam is 2 wide on the
        // left and only .8 on the right, which makes it seem to turn.
        c.Fill(c.Ellipse(14, 8, 10, 5) - c.Ellipse(14.6, 8.3, 8.6, 4), Cream[4]);
        c.Fill(c.Ellipse(14, 8, 6.4, 3) - c.Ellipse(14.6, 8.2, 5, 2), Indigo[4]);
        c.Fill(c.Ellipse(14, 8, 2.4, 1.2), Indigo[0]);
        c.Line(2);
        return new Stamp(c.ToPicture(), 14, 9);
    }
}
