using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>The small things that make a street.</summary>
public static class StreetThings
{
    private static readonly Ramp[] cans = [Shu, Amber, Indigo, Leaf];

    /// <summary>One cell of hedge along a or b: a box, for pom-poms in a row look like a caterpillar.</summary>
    public static Stamp Hedge(bool alongA, bool hasSnow = false)
    {
        var solids = new Solids();
        Surface leaves = hasSnow ? (face, a, b, h) => face == Face.Top ? Cream[4] : HedgeLeaves(face, a, b, h) : HedgeLeaves;
        if (alongA)
        {
            solids.Box(1, 29, 11, 19, 0, 9, leaves);
        }
        else
        {
            solids.Box(11, 19, 1, 29, 0, 9, leaves);
        }
        return solids.ToStamp();
    }

    /// <summary>A machine that sells drinks.</summary>
    public static Stamp VendingMachine()
    {
        var solids = new Solids();
        solids.Box(8, 23, 10, 21, 0, 26, Cans);
        return solids.ToStamp();
    }

    public static Stamp PostBox()
    {
        var solids = new Solids();
        solids.Drum(15, 15, 3.6, 3.6, 0, 3, Round(Shu));
        solids.Drum(15, 15, 3, 3, 2, 15, PostBoxSlot);
        solids.Drum(15, 15, 3.8, 2.5, 14, 17, Round(Shu));
        return solids.ToStamp().InTheMiddle();
    }

    public static Stamp Lamp()
    {
        var canvas = new Canvas(14, 44);
        canvas.Box(6, 8, 2, 34, Indigo[1]);
        canvas.Box(5, 40, 4, 2, Indigo[1]);
        canvas.Fill(canvas.Disc(7, 7, 5), Amber[3]);
        canvas.Fill(canvas.Disc(6, 6, 2.5), Amber[4]);
        canvas.Box(4, 1, 6, 2, Indigo[1]);
        canvas.Line();
        return new Stamp(canvas.ToPicture(), 7, 41);
    }

    public static Stamp Bicycle() => new(Pictures.OfGrid(Props.OnStreets["bicycle"]), 10, 10);

    /// <summary>A cell of water with a boat on its way home.</summary>
    public static Stamp Boat(Picture water)
    {
        const int High = 22;
        var c = new Canvas(water.Width, water.Height + High);
        c.Fill(c.Polygon((29, 6), (29, 29), (15, 29)), Cream[4]);
        c.Fill(c.Polygon((32, 10), (32, 29), (41, 29)), Cream[3]);
        c.Box(30, 4, 2, 28, Cedar[1]);
        c.Fill(c.Polygon((13, 31), (45, 31), (39, 38), (19, 38)), Shu[2]);
        c.Box(13, 31, 32, 2, Cream[4]);
        c.Line();
        return new Stamp(new Picture(water.Width, water.Height + High).Put(water, 0, High).Put(c.ToPicture(), 0, 0), 0, High);
    }

    /// <summary>A board with a bowl on it.</summary>
    public static Stamp Board() => new(Pictures.OfGrid(Props.OnStreets["board"]), 6, 11);

    public static Stamp Cat() => new(Pictures.OfGrid(Props.Small["cat"]), 5, 9);

    private static Ink PostBoxSlot(Face face, double a, double b, double h) =>
        h is > 9 and < 10 && (a - b) / 1.4142 is > -.45 and < .45 ? Sumi[1] : Round(Shu)(face, a, b, h);

    /// <summary>A few specks, one step up or down.</summary>
    private static Ink HedgeLeaves(Face face, double a, double b, double h)
    {
        int speck = (3 * Unit(face == Face.Right ? b : a) + 5 * Unit(face == Face.Top ? b : h)) % 11;
        int step = Lit(face) + (speck == 0 ? 1 : speck == 6 && face != Face.Right ? -1 : 0);
        return Leaf[Math.Max(step, 1)];
    }

    /// <summary>Rows of cans behind glass, a slot below.</summary>
    private static Ink Cans(Face face, double a, double b, double h)
    {
        if (face == Face.Left && a is > 1.5 and < 13 && h is > 10 and < 24)
        {
            bool can = h > 11 && Unit(a, 3) != 0 && Unit(h - 11, 5) < 3;
            return can ? cans[(Unit(a / 3) + 2 * Unit((h - 11) / 5)) % 4][2] : Cream[4];
        }
        return face == Face.Left && a is > 2 and < 12 && h is > 4 and < 7 ? Sumi[1] : Teal[Lit(face)];
    }
}
