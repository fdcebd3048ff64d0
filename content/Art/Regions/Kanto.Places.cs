/*
 * Models street pieces and buildings as solids on a turntable, and paints small flat stamps for
 * scenery. A solid is put together from boxes, drums and balls, each with a surface function that
 * picks an ink from the face and the position on it. Box surfaces measure from the box's own
 * corner and base, while ball surfaces work in fractions of the ball, so the two kinds need
 * different thresholds. The stamp methods instead paint a canvas of their own, outline it and wrap
 * the picture with two offsets.
 */
using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

// What stands in the streets and on the boards.
internal static partial class Kanto
{
    /// <summary>Paper as high as a house, between two posts.</summary>
    private static void GreatLantern(Turntable t)
    {
        t.Box(2, 5, 13, 17, 0, 36, Sides(Shu));
        t.Box(25, 28, 13, 17, 0, 36, Sides(Shu));
        t.Box(0, 30, 11, 19, 36, 40, Sides(Steel));
        t.Drum(15, 15, 6, 6, 6, 9, Round(Sumi));
        // The two paper drums meet at height 20 with the same radius of 9, so the belly has no
        // step. Paper measures h from the foot of each drum, which puts one letter on each.
        t.Drum(15, 15, 8, 9, 9, 20, Paper);
        t.Drum(15, 15, 9, 7, 20, 31, Paper);
        t.Drum(15, 15, 6, 6, 31, 34, Round(Sumi));
    }

    private static Ink Paper(Face face, double a, double b, double h)
    {
        // Dividing by the square root of 2 turns the axes by 45 degrees: x is 0 where a equals b,
        // the middle of the side with a + b > 0.
        double x = (a - b) / 1.4142;
        // Whoever reads the two letters stands too near.
        bool isInk = a + b > 0 && h is > 2 and < 9 && (Math.Abs(x) < .09 || Math.Abs(x) < .34 && Unit(h, 3) == 0);
        // Ink is tested before the ribs, so a letter's crossbars win on rows where both apply. At
        // x = .2 such a row gives ink, and the rows between fall through to plain paper.
        return isInk ? Sumi[1] : Unit(h, 3) == 0 ? Shu[1] : Round(Shu)(face, a, b, h);
    }

    private static void RoofGarden(Turntable t)
    {
        // Windows are spaced along a on the left face and along b on the right one, because those
        // are the directions in which the two walls run.
        t.Box(3, 27, 3, 27, 0, 14, (face, a, b, h) => Unit(face == Face.Left ? a : b, 6) is > 1 and < 5 && h is > 4 and < 11 && face != Face.Top ? Indigo[face == Face.Left ? 4 : 3] : Cream[Bright(face)]);
        // The lawn is inset by one unit from the walls, which leaves a rim. A brighter tuft falls
        // where the sum divides by 7, as at a = 4, b = 6: 12 + 30 = 42.
        t.Box(4, 26, 4, 26, 14, 16, (face, a, b, _) => face != Face.Top ? Steel[Lit(face)] : (Unit(a) * 3 + Unit(b) * 5) % 7 == 0 ? Leaf[4] : Leaf[3]);
        t.Drum(9, 10, 2, 1.4, 16, 22, Round(Cedar));
        t.Ball(9, 10, 27, 6, 10, Globe(Leaf));
        t.Ball(20, 20, 19, 4, 6, Globe(Leaf));
        t.Drum(20, 8, 3, 3, 16, 18, Round(Sakura));
        t.Drum(14, 22, 2, 2, 16, 19, Round(Amber));
    }

    /// <summary>A street with a roof of glass.</summary>
    private static void Arcade(Turntable t)
    {
        t.Box(2, 9, 4, 26, 0, 20, (face, a, b, h) => h is > 13 and < 17 ? Shu[Lit(face)] : face == Face.Left && h < 11 ? Amber[4] : Cream[Bright(face)]);
        t.Box(21, 28, 4, 26, 0, 20, (face, a, b, h) => h is > 13 and < 17 ? Teal[Lit(face)] : face == Face.Right && h < 11 && Unit(b, 6) is > 1 and < 5 ? Amber[4] : Cream[Bright(face)]);
        t.Box(9, 21, 5, 7, 0, 16, Sides(Cedar));
        for (int step = 0; step < 4; step++)
        {
            // Each layer is 3 units narrower at both ends and 2 higher, from 2..28 at height 20 to
            // 11..19 at height 26, which makes a stepped vault.
            int inset = 3 * step;
            t.Box(2 + inset, 28 - inset, 4, 26, 20 + 2 * step, 22 + 2 * step, (face, _, b, _) => Unit(b, 5) == 0 ? Steel[2] : Indigo[face == Face.Top ? 4 : 3]);
        }
        // The sign reaches b = 27, one unit past the roof's end at 26, so it stands out in front.
        t.Box(10, 20, 25, 27, 17, 24, (face, a, _, h) => face == Face.Left && h is > 1 and < 6 && Unit(a, 3) < 2 ? Cream[4] : Indigo[Lit(face)]);
    }

    private static void LanternPole(Turntable t)
    {
        t.Box(14, 16, 14, 16, 0, 40, Sides(Cedar));
        t.Box(8, 22, 14, 16, 36, 38, Sides(Cedar));
        // With a radius of 4, lanterns at 9 and 21 clear the pole at 14..16 by one unit on either
        // side.
        foreach (int a in (ReadOnlySpan<int>)[9, 21])
        {
            t.Drum(a, 15, 2, 2, 22, 23, Round(Sumi));
            // On a ball h is a fraction, so it is multiplied by 5 before being cut into ribs;
            // between the ribs the usual shading applies.
            t.Ball(a, 15, 28, 4, 9, (face, x, y, h) => Unit(h * 5, 2) == 0 ? Shu[2] : Globe(Shu)(face, x, y, h));
            t.Drum(a, 15, 2, 2, 33, 34, Round(Sumi));
        }
    }

    private static void TrafficLight(Turntable t)
    {
        t.Box(14, 16, 14, 16, 0, 26, Sides(Steel));
        t.Box(11, 19, 13, 17, 26, 42, (face, a, _, h) =>
        {
            // The box is 8 wide, so a - 4 measures from its middle, and y starts over every 5
            // units to give stacked lamps.
            double x = a - 4, y = Unit(h, 5) - 2;
            // At a = 4, h = 7 both x and y are 0, inside the circle, and h < 10 picks Amber.
            // Points outside the circles or on other faces get the dark casing.
            return face == Face.Left && x * x + y * y < 5 ? h < 5 ? Leaf[4] : h < 10 ? Amber[3] : Shu[3] : Sumi[Lit(face)];
        });
        t.Box(4, 26, 24, 26, 0, 1, (_, a, _, _) => Unit(a, 4) < 2 ? Cream[4] : Steel[2]);
    }

    /// <summary>As high as a child, and with one eye still to come.</summary>
    private static void Daruma(Turntable t)
    {
        t.Drum(15, 15, 9, 11, 0, 6, Round(Shu));
        t.Ball(15, 15, 14, 11, 24, (face, a, b, h) =>
        {
            double x = (a - b) / 1.4142;
            // The face is an ellipse .6 wide to either side and about .47 high above and below its
            // centre at h = .1.
            bool isFace = a + b > 0 && x * x / .36 + (h - .1) * (h - .1) / .22 < 1;
            // The order matters: brows claim h above .28, then comes the eye, then the beard. The
            // eye test is centred on x = -.26 alone, so the matching spot at +.26 stays Cream.
            return !isFace ? a + b > 0 && h < -.55 && Math.Abs(x) < .3 ? Amber[3] : Globe(Shu)(face, a, b, h)
                : h > .28 ? Sumi[1] : Math.Abs(x + .26) < .1 && Math.Abs(h - .08) < .12 ? Sumi[0] : Math.Abs(x) < .3 && h < -.16 ? Sumi[2] : Cream[4];
        });
    }

    private static void Bonsai(Turntable t, Season season)
    {
        t.Box(6, 24, 8, 22, 0, 3, Sides(Cedar));
        t.Box(8, 22, 10, 20, 3, 8, Sides(Indigo));
        t.Drum(15, 15, 2.4, 1.8, 8, 16, Round(Cedar));
        t.Drum(12, 15, 1.6, 1.2, 14, 24, Round(Cedar));
        // Autumn alone turns the crown red; every other season shares the green.
        var crown = season == Season.Autumn ? Shu : Leaf;
        t.Ball(18, 14, 18, 6, 7, Globe(crown));
        t.Ball(9, 15, 22, 5.4, 6, Globe(crown));
        t.Ball(13, 15, 29, 6, 8, Globe(crown));
    }

    private static void CutStone(Turntable t)
    {
        // One surface serves all three blocks, and its pattern starts afresh at each block's
        // corner. Moss grows where the sum divides by 11, as at a = 1, b = 1, h = 7: 7 + 5 + 21 =
        // 33.
        Surface stone = (face, a, b, h) => (Unit(a) * 7 + Unit(b) * 5 + Unit(h) * 3) % 11 == 0 ? Leaf[2] : Stone[Bright(face)];
        t.Box(3, 19, 5, 25, 0, 10, stone);
        t.Box(19, 28, 8, 20, 0, 7, stone);
        t.Box(5, 17, 8, 21, 10, 18, stone);
    }

    /// <summary>One carriage, yellow and red.</summary>
    private static void SmallTrain(Turntable t)
    {
        t.Box(0, 30, 10, 12, 0, 1, Sides(Steel));
        t.Box(0, 30, 18, 20, 0, 1, Sides(Steel));
        t.Box(2, 28, 8, 22, 2, 20, (face, a, b, h) =>
        {
            double along = face == Face.Left ? a : b;
            // Windows are tested before the paint, so the red below 7 and the yellow above fill
            // what is left.
            return h is > 9 and < 15 && Unit(along, 6) is > 0 and < 5 ? Indigo[face == Face.Left ? 4 : 3] : h < 7 ? Shu[Lit(face)] : Amber[face == Face.Right ? 3 : 4];
        });
        t.Box(3, 27, 9, 21, 20, 22, Sides(Cream));
        foreach (int a in (ReadOnlySpan<int>)[5, 21])
        {
            t.Box(a, a + 4, 21, 23, 0, 3, Sides(Sumi));
        }
    }

    private static void GlassTower(Turntable t)
    {
        t.Box(4, 26, 4, 26, 0, 6, (face, a, b, h) => face != Face.Top && Unit(face == Face.Left ? a : b, 5) < 3 && h < 5 ? Amber[4] : Steel[Bright(face)]);
        t.Box(5, 25, 5, 25, 6, 50, (face, a, b, h) =>
        {
            double along = face == Face.Left ? a : b;
            // Whole 4 by 4 panes are lit together: column 1, storey 3 gives 5 + 9 = 14, which
            // divides by 7. The frame test below comes first, so light never covers a bar.
            bool isLit = (Unit(along / 4) * 5 + Unit(h / 4) * 3) % 7 == 0;
            return face == Face.Top ? Steel[3] : Unit(along, 4) == 0 || Unit(h, 4) == 0 ? Steel[face == Face.Left ? 4 : 2] : isLit ? Amber[4] : Indigo[face == Face.Left ? 3 : 2];
        });
        t.Box(10, 20, 10, 20, 50, 54, Sides(Steel));
        t.Box(14, 15, 14, 15, 54, 64, Sides(Shu));
    }

    /// <summary>Numbers turn, and whoever has one comes.</summary>
    private static void CallBoard(Turntable t, int step)
    {
        t.Box(13, 17, 6, 10, 0, 16, Sides(Steel));
        t.Box(3, 27, 5, 11, 16, 34, (face, a, _, h) =>
        {
            bool isNumber = face == Face.Left && a is > 3 and < 21 && h is > 4 and < 14 && Unit(a, 6) is > 0 and < 5;
            // The uprights stay put while step shifts the crossbars: at step 0 one lies at h = 8,
            // at step 1 at h = 9. That makes the numbers seem to change.
            bool isInk = isNumber && (Unit(a, 6) is 1 or 4 || Unit(h + 3 * step, 4) == 0);
            return isInk ? Amber[4] : isNumber ? Sumi[1] : Sumi[Lit(face)];
        });
        t.Ball(15, 8, 37, 3, 5, Globe(step == 0 ? Amber : Shu));
    }

    private static Stamp TwinTowers()
    {
        var c = new Canvas(24, 34);
        foreach (int x in (ReadOnlySpan<int>)[3, 13])
        {
            c.Box(x, x == 3 ? 6 : 2, 8, 32, Indigo[2]);
            c.Box(x, x == 3 ? 6 : 2, 2, 32, Indigo[4]);
            for (int y = 6; y < 30; y += 4)
            {
                // x % 3 is 0 for the left tower and 1 for the right, so the right one's windows
                // sit a row lower.
                c.Box(x + 3, y + x % 3, 4, 1, Amber[4]);
            }
        }
        c.Line();
        // The first offset is half the canvas width, here as in the other stamps, so change both
        // together.
        return new Stamp(c.ToPicture(), 12, 32);
    }

    private static Stamp TinyDaruma()
    {
        var c = new Canvas(16, 18);
        c.Body(c.Ellipse(8, 9.4, 6.4, 7), Shu[2]);
        c.Fill(c.Ellipse(8, 7.4, 4, 2.8), Cream[4]);
        // One eye is painted, as on the large daruma.
        c.Box(6, 7, 1, 2, Sumi[0]);
        c.Box(5, 5, 3, 1, Sumi[1]);
        c.Box(9, 5, 3, 1, Sumi[1]);
        c.Fill(c.Rectangle(6, 12, 4, 1.4), Amber[3]);
        c.Line();
        return new Stamp(c.ToPicture(), 8, 16);
    }

    private static Stamp GreatBuddha()
    {
        var c = new Canvas(26, 28);
        c.Body(c.Polygon((2, 25), (6, 16), (20, 16), (24, 25)), Teal[2]);
        c.Body(c.Polygon((6, 18), (8, 11), (18, 11), (20, 18)), Teal[3]);
        c.Body(c.Disc(13, 7.6, 4.8), Teal[3]);
        c.Fill(c.Ellipse(13, 3.4, 3, 1.6), Teal[1]);
        c.Box(10, 8, 2, 1, Teal[0]);
        c.Box(14, 8, 2, 1, Teal[0]);
        c.Fill(c.Ellipse(13, 19, 3.4, 1.4), Teal[4]);
        c.Line();
        // The outline has to be drawn before ToPicture, or the stamp would be taken without it.
        return new Stamp(c.ToPicture(), 13, 25);
    }

    private static Stamp CommuterTrain()
    {
        var c = new Canvas(34, 12);
        c.Body(c.Polygon((2, 2), (31, 2), (33, 5), (33, 9), (2, 9)), Steel[4]);
        c.Box(2, 6, 31, 1, Leaf[2]);
        // Windows start at 4, 9 and so on up to 29, six in all.
        for (int x = 4; x < 30; x += 5)
        {
            c.Box(x, 3, 3, 2, Indigo[2]);
        }
        c.Line();
        return new Stamp(c.ToPicture(), 17, 10);
    }
}
