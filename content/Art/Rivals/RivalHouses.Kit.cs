using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>What several houses are built of.</summary>
public static partial class RivalHouses
{
    private static bool IsKitchen(double a, double b) => a < 30 * RivalHouse.KitchenColumns && b < 30 * RivalHouse.KitchenRows;

    private static bool Checked(double a, double b) => Unit(a / 15) % 2 == Unit(b / 15) % 2;

    private static double Far(double a, double b, double a0, double b0) => Math.Sqrt((a - a0) * (a - a0) + (b - b0) * (b - b0));

    /// <summary>How far a point lies inside a rectangle of floor; below 0 it is outside.</summary>
    private static double Inside(double a, double b, double a1, double a2, double b1, double b2) => Math.Min(Math.Min(a - a1, a2 - a), Math.Min(b - b1, b2 - b));

    // ---------------------------------------------------------------- floors

    private static Func<double, double, Ink> Room(Func<double, double, Ink> kitchen, Func<double, double, Ink> guests) => (a, b) => IsKitchen(a, b) ? kitchen(a, b)
        : guests(a, b);

    private static Func<double, double, Ink> Checks(Ink one, Ink other) => (a, b) => Checked(a, b) ? one : other;

    /// <summary>Boards along the front, each with a joint somewhere.</summary>
    private static Func<double, double, Ink> Planks(Ink ink) => (a, b) => Unit(b, 6) == 5 || Unit(a, 30) == Unit(b / 6) * 11 % 30 ? ink.Darker() : ink;

    /// <summary>Overlapping rings in rows, as waves on cloth.</summary>
    private static Func<double, double, Ink> Waves(params Ink[] rings) => (a, b) =>
    {
        const double radius = 21;
        for (int row = Unit((a + b) * 2 / radius) + 2; ; row--)
        {
            double along = a - b - Unit(row, 2) * radius, far = Far(along, a + b, 2 * radius * Math.Round(along / 2 / radius), row * radius / 2) / radius;
            if (far < 1)
            {
                return rings[(int)(far * rings.Length)];
            }
        }
    };

    /// <summary>A runner from the gate into the room.</summary>
    private static Func<double, double, Ink> Runner(Ramp ramp, Func<double, double, Ink> floor) => (a, b) =>
        Inside(a, b, 156, 210, 64, 86) is > 0 and var rug ? ramp[rug < 2 ? 3 : rug < 4 ? 1 : 2] : floor(a, b);

    private static Func<double, double, Ink> On(Func<double, double, bool> picture, Ink ink, Func<double, double, Ink> floor) => (a, b) => picture(a, b) ? ink
        : floor(a, b);

    /// <summary>A picture that lies on the kitchen's floor before the eye; its middle is at (120, 58).</summary>
    private static Func<double, double, bool> Painted(Func<Canvas, Mask> paint)
    {
        var mask = paint(new Canvas(242, 122));
        return (a, b) => mask[Unit(a - b + 90), Unit((a + b) / 2)];
    }

    // ---------------------------------------------------------------- walls

    /// <summary>Boards below, a beam above, and between them what the house has.</summary>
    private static Surface Panelled(Ramp wood, Ramp beam, Func<Face, double, double, Ink> plaster) => (face, along, _, h) =>
        face == Face.Top ? beam[3] : h >= 33 ? beam[Lit(face)] : h < 11 ? wood[Lit(face) - (Unit(along, 6) == 0 ? 1 : 0)] : h < 12 ? beam[Lit(face) + 1]
            : plaster(face, along, h);

    /// <summary>Painted on its front, plain on top.</summary>
    private static Surface Front(Ink top, Func<double, double, Ink> paint) => (face, along, _, h) => face == Face.Top ? top : paint(along, h);

    private static Surface Boards(Ramp wood, Ramp top) => (face, a, b, h) => face == Face.Top ? top[3] : h > 7 ? top[Lit(face)]
        : wood[Lit(face) - (Unit(face == Face.Left ? a : b, 6) == 0 ? 1 : 0)];

    /// <summary>What the kitchen lives on stands by its wall at the left, where nobody cooks.</summary>
    private static void Stack(HouseSide side, bool isKitchen, Ramp box, Ramp barrel, Ramp full)
    {
        if (side.Face != Face.Right || !isKitchen)
        {
            return;
        }
        Surface crate = (face, a, _, h) => face == Face.Top ? full[Unit(a, 3) == 0 ? 2 : 3] : Unit(h, 5) == 4 ? box[0] : box[Lit(face)];
        side.Box(2, 13, 1, 11, 0, 10, crate);
        side.Drum(21, 6, 5.4, 5.4, 0, 13, (face, x, y, h) => face == Face.Top ? full[3] : Unit(h, 6) == 4 ? Sumi[2] : Round(barrel)(face, x, y, h));
    }

    // ---------------------------------------------------------------- gates

    /// <summary>A roof over a gate, which slopes to both sides of it.</summary>
    private static void Slopes(HouseSide side, int along1, int along2, int out1, int out2, int h, Ramp ramp, double slope)
    {
        bool isLeft = side.Face == Face.Left;
        new Roof(ramp) { Slope = slope, Overhang = 0, Fascia = 2, IsTurned = !isLeft }.Build(side.Solids,
            isLeft ? along1 : out1, isLeft ? along2 : out2, isLeft ? out1 : 30 - along2, isLeft ? out2 : 30 - along1, h);
    }

    /// <summary>Two things in turn along the wall behind the house.</summary>
    private static Func<Stamp>[] Behind(Func<Stamp> one, Func<Stamp> other) => [one, other, one, other, one];

    /// <summary>Posts on both sides of the way in, and a beam across them.</summary>
    private static void Posts(HouseSide side, int high, Surface post, Surface beam)
    {
        foreach (int along in (ReadOnlySpan<int>)[-7, 32])
        {
            side.Box(along, along + 5, 0, 4, 0, high, post);
        }
        side.Box(-10, 40, 0, 4, high, high + 3, beam);
    }

    /// <summary>A curtain in the gate with a sign in white.</summary>
    private static void Curtain(HouseSide side, int top, Ramp ramp, string[] sign) =>
        side.Picture(-1, 2, top, Signed(33, sign.Length + 7, sign), Letters.Common.With(".Iil.", ramp));

    /// <summary>A curtain with a sign in white.</summary>
    private static string[] Signed(int width, int height, string[] sign)
    {
        char[][] rows = [.. Props.Noren(width, height).Select(row => row.ToCharArray())];
        for (int y = 0; y < sign.Length; y++)
        {
            for (int x = 0; x < sign[y].Length; x++)
            {
                if (sign[y][x] != '.')
                {
                    rows[4 + y][(width - sign[y].Length) / 2 + x] = sign[y][x];
                }
            }
        }
        return [.. rows.Select(row => new string(row))];
    }

    private static string[] Cloth(int width, int height, Ramp ramp)
    {
        var (dark, plain) = ramp == Leaf ? ('G', 'g') : ramp == Shu ? ('R', 'r') : ('I', 'i');
        return [.. Props.Noren(width, height, mark: height > 14).Select(row => row.Replace('I', dark).Replace('i', plain))];
    }

    private static Stamp Lantern(Ramp ramp)
    {
        var lantern = GuestRoom.Lantern();
        var inks = Enumerable.Range(0, 5).ToDictionary(step => Shu[step].Colour, step => ramp[Math.Min(step + (ramp == Amber ? 1 : 0), 4)].Colour);
        return lantern with { Picture = new(lantern.Picture.Width, lantern.Picture.Height,
            [.. lantern.Picture.Pixels.Select(pixel => inks.GetValueOrDefault(pixel, pixel))]) };
    }

    /// <summary>A flag as high as the house, with the same sign three times.</summary>
    private static Stamp Flag(Ramp ramp, string[] sign)
    {
        const int width = 22, height = 66;
        var c = new Canvas(width, height);
        c.Box(3, 1, 2, height - 4, Cedar[2]);
        c.Box(3, 3, 16, 1, Cedar[3]);
        c.Box(1, height - 4, 6, 3, Stone[2]);
        c.Box(5, 4, 14, 50, ramp[ramp == Sumi ? 1 : 2]);
        c.Box(5, 4, 14, 1, ramp[3]);
        c.Box(18, 4, 1, 50, ramp[ramp == Sumi ? 0 : 1]);
        c.Box(5, 51, 14, 1, ramp[4]);
        for (int i = 0; i < 3; i++)
        {
            c.Grid(sign, 12 - sign[0].Length / 2, 8 + 15 * i);
        }
        c.Line();
        return new Stamp(c.ToPicture(), 4, height - 2);
    }

    // ---------------------------------------------------------------- things

    /// <summary>What stands in the middle of a cell.</summary>
    private static Stamp Thing(int high, Action<Solids> build)
    {
        var solids = new Solids(h: high);
        build(solids);
        return solids.ToStamp().InTheMiddle().Trimmed();
    }

    /// <summary>Something to eat, drawn as for a list, but as large as it deserves.</summary>
    private static Canvas Large(Action<Canvas> paint, double scale)
    {
        int size = (int)(16 * scale) + 3;
        var c = new ScaledCanvas(size, size, 1.5, 1.5, scale);
        paint(c);
        c.Line();
        return c.Trimmed();
    }
}
