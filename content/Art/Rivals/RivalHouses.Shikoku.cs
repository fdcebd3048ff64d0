using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

public static partial class RivalHouses
{
    // ---------------------------------------------------------------- Udon Alliance

    /// <summary>Two doors, so that each can hold one open for the other, and noodles as thick as arms over every wall.</summary>
    private static RivalHouse UdonAlliance() => new()
    {
        Floor = Room((a, b) => handsOnUdonFloor(a, b) ? Amber[3] : Checked(a, b) ? Cream[4] : Hinoki[4],
            Runner(Amber, (a, b) => Unit((a + b) / 2 + 5 * Math.Sin((a - b) / 15), 12) is var across && across < 2 ? Hinoki[3] : across < 8 ? Cream[4] : Hinoki[4])),
        Wall = _ => Panelled(Hinoki, Amber, (face, along, h) => Unit(along, 15) == 0 ? Hinoki[2] : Amber[4]),
        Kerb = (face, a, b, h) => face == Face.Top ? Cream[4] : Unit((face == Face.Left ? a : b) + h, 10) < 5 ? Cream[Bright(face)] : Amber[Lit(face)],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Hinoki, Cream, Cream),
        Crown = side =>
        {
            // It hangs down on this side, and it is quite as long on the other.
            foreach (int along in (ReadOnlySpan<int>)[1, 8, 15, 22])
            {
                int end = 14 + along * 5 % 9;
                side.Box(along, along + 6, 0, 3, end, 38, (face, x, _, h) => Cream[face == Face.Right || x > 4.5 ? 2 : x < 1.5 ? 3 : 4]);
                side.Drum(along + 3, -1, 4, 4, 37, 40, (face, x, y, h) => Round(Cream)(face, x, y, h).Lighter());
            }
        },
        Tower = (solids, a, b, isSign) => RollingPin(solids, a, b, isSign ? 60 : 50),
        Gate = side =>
        {
            foreach (int along in (ReadOnlySpan<int>)[-41, -6, 32])
            {
                side.Box(along, along + 4, 0, 4, 0, 36, Sides(Hinoki));
            }
            side.Box(-44, 39, 0, 4, 36, 39, Sides(Hinoki));
            side.Picture(-37, 2, 36, Signed(31, 16, after), Letters.Common.With(".Iil.", Amber));
            side.Picture(-1, 2, 36, Signed(33, 16, [.. after.Select(row => new string([.. row.Reverse()]))]), Letters.Common.With(".Iil.", Indigo));
            Slopes(side, -45, -4, -3, 8, 39, Amber, .9);
            Slopes(side, -4, 40, -3, 8, 39, Indigo, .9);
        },
        Counter = (Amber, Hinoki, Cedar),
        Table = (Hinoki, Cedar),
        Cushion = Amber,
        Beside = [() => Flag(Amber, after), () => Bowing(Indigo), () => Bowing(Amber).Mirrored(), () => Bowing(Indigo), () => Bowing(Amber).Mirrored(),
            .. Behind(() => Flag(Amber, after), () => Thing(70, solids => RollingPin(solids, 15, 15, 54)))],
    };

    /// <summary>After you.</summary>
    private static readonly string[] after = ["......w....", "......ww...", "wwwwwwwww..", "wwwwwwwwww.", "wwwwwwwww..", "......ww...", "......w...."];

    private static readonly Func<double, double, bool> handsOnUdonFloor = Painted(c => c.Polygon((62, 56), (90, 56), (90, 46), (112, 62), (90, 78), (90, 68),
        (62, 68)) | c.Polygon((174, 56), (146, 56), (146, 46), (124, 62), (146, 78), (146, 68), (174, 68)));

    private static void RollingPin(Solids solids, double a, double b, double high)
    {
        solids.Drum(a, b, 3, 3, 0, 8, Round(Cedar));
        solids.Drum(a, b, 7, 7, 8, high - 8, (face, x, y, h) => Round(Hinoki)(face, x, y, h).Lighter());
        solids.Drum(a, b, 3, 3, high - 8, high, Round(Cedar));
    }

    /// <summary>Of stone, and still more polite than most.</summary>
    private static Stamp Bowing(Ramp ramp)
    {
        var c = new Canvas(34, 40);
        c.Body(c.Stroke(4, (20, 36), (21, 24)), Stone[2]);
        c.Body(c.Stroke(5, (21, 22), (11, 17)), ramp[2]);
        c.Body(c.Disc(7, 16, 6), Stone[3]);
        c.Fill(c.Ellipse(7, 12, 6, 3.4), Stone[1]);
        c.Box(3, 18, 2, 1, Sumi[0]);
        c.Box(13, 36, 16, 3, Stone[2]);
        c.Line();
        return new Stamp(c.ToPicture(), 21, 37);
    }

    // ---------------------------------------------------------------- The Whirl

    /// <summary>One spiral over the whole floor. Guests are asked not to look at it for long.</summary>
    private static RivalHouse Whirl() => new()
    {
        Floor = Spiral,
        Wall = _ => Front(Cream[4], (along, h) => h > 32 ? Indigo[1]
            : Unit(Far(along, h, 15, 18) + 2 * Math.Atan2(h - 18, along - 15) / Math.PI * 2, 8) < 4 ? Indigo[h < 6 ? 2 : 3] : Cream[4]),
        Kerb = (face, a, b, h) => face == Face.Top ? Cream[4] : Unit((face == Face.Left ? a : b) + 2 * h, 15) < 7 ? Indigo[Lit(face)] : Teal[Lit(face)],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Steel, Indigo, Teal),
        Crown = side => side.Cutout(2, -2, 34, Snail(26)),
        Tower = (solids, a, b, isSign) =>
        {
            solids.Drum(a, b, 6, 5, 0, isSign ? 60 : 56, (face, x, y, h) => Unit(h + (x - y) * 5, 14) < 7 ? Round(Indigo)(face, x, y, h)
                : Round(Cream)(face, x, y, h).Lighter());
            if (!isSign)
            {
                solids.Drum(a, b, 9, 1, 56, 68, (face, x, y, h) => Unit(h + (x - y) * 4, 8) < 4 ? Teal[3] : Round(Indigo)(face, x, y, h));
            }
        },
        Gate = side =>
        {
            foreach (int along in (ReadOnlySpan<int>)[-5, 35])
            {
                side.Drum(along, 2, 4, 4, 0, 38, (face, x, y, h) => Unit(h + (x - y) * 4, 12) < 6 ? Round(Indigo)(face, x, y, h) : Round(Cream)(face, x, y, h).Lighter());
            }
            side.Box(-10, 40, 0, 4, 36, 39, Sides(Indigo));
            Curtain(side, 36, Teal, whirl);
            side.Cutout(-6, 2, 38, Snail(42));
        },
        Counter = (Indigo, Cream, Steel),
        Table = (Cream, Steel),
        Cushion = Teal,
        Beside = [() => Flag(Indigo, whirl), OnStick, () => Flag(Teal, whirl), OnStick, () => Flag(Indigo, whirl), .. Behind(OnStick, () => Flag(Indigo, whirl))],
    };

    private static readonly string[] whirl = ["..wwwww..", ".w.....w.", "w..www..w", "w.w...w.w", "w.w.w.w.w", "w.w.www.w", "w..w....w", ".w..wwww.", "..w......"];

    /// <summary>Its middle is that of the house, where the kitchen's corner is.</summary>
    private static Ink Spiral(double a, double b)
    {
        double far = Far(a, b, 96, 66), turn = Math.Atan2(b - 66, a - 96) / Math.PI / 2 * 40, across = (far + turn) % 40;
        across = across < 0 ? across + 40 : across;
        return far < 9 ? Indigo[2] : across < 3 ? Cream[4] : across < 14 ? Indigo[far < 60 ? 3 : 4] : across < 17 ? Cream[4] : across < 28 ? Teal[far < 60 ? 3 : 4]
            : Cream[4];
    }

    /// <summary>A slice of fish cake, which knows the way in.</summary>
    private static Canvas Snail(int size)
    {
        var c = new Canvas(size, size);
        double middle = size / 2.0;
        for (int i = 0; i < 12; i++)
        {
            c.Fill(c.Disc(middle + middle * .82 * Math.Cos(i * Math.PI / 6), middle + middle * .82 * Math.Sin(i * Math.PI / 6), middle * .2), Cream[3]);
        }
        c.Fill(c.Disc(middle, middle, middle * .88), Cream[4]);
        (double X, double Y)[] line =
        [
            .. Enumerable.Range(0, 28).Select(i => (middle + middle * .024 * i * Math.Cos(i * .5), middle + middle * .024 * i * Math.Sin(i * .5))),
        ];
        c.Fill(c.Stroke(Math.Max(size * .045, .9), line), Indigo[3]);
        c.Line();
        return c;
    }

    private static Stamp OnStick()
    {
        var c = new Canvas(32, 60);
        c.Box(15, 28, 3, 30, Hinoki[2]);
        c.Put(Snail(32), 0, 0);
        c.Line();
        return new Stamp(c.ToPicture(), 16, 57);
    }

    // ---------------------------------------------------------------- Walking Pot

    /// <summary>A tent that goes on tomorrow, hats of those who rest, and a pot with feet.</summary>
    private static RivalHouse WalkingPot() => new()
    {
        Floor = Room((a, b) => potOnFloor(a, b) ? Sumi[2] : Checked(a, b) ? Grass[3] : Grass[4], (a, b) =>
        {
            double far = Math.Abs(Math.Max(a - 150, b - 90) - 30 - 6 * Math.Sin((a - b) / 25));
            return far < 14 ? Unit(5 * Unit(a / 3) + 7 * Unit(b / 3), 17) == 0 ? Hinoki[3] : Hinoki[4] : far < 16 ? Hinoki[3]
                : Unit(3 * Unit(a / 2) + 5 * Unit(b / 2), 13) == 0 ? Grass[2] : Grass[3];
        }),
        Wall = _ => (face, along, _, h) => h > 33 - 8 * Math.Sin(along * Math.PI / 30) ? Ink.None : face == Face.Top ? Cream[4] : h < 3 ? Cedar[2]
            : Unit(along, 10) is 0 ? Cream[2] : Unit(along, 10) < 5 ? Cream[4] : Cream[3],
        Kerb = (face, a, b, h) => h > 6 ? Ink.None : face == Face.Top ? Hinoki[4] : Unit((face == Face.Left ? a : b) - h, 8) < 2 ? Cedar[1] : Hinoki[Lit(face)],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Cedar, Indigo, Hinoki),
        Crown = side =>
        {
            side.Box(0, 2, -2, 0, 0, 48, Sides(Cedar));
            StrawHat(side.Solids, side.At(1, -1), 46);
        },
        Tower = (solids, a, b, isSign) =>
        {
            if (isSign)
            {
                solids.Box(a - 3, a + 3, b - 3, b + 3, 0, 60, Sides(Cedar));
                return;
            }
            Walker(solids, a, b, 1.3);
        },
        Gate = side =>
        {
            // Two staffs lean on each other, and the cloth is tied back.
            for (int i = 0; i < 14; i++)
            {
                side.Box(-14 + 2 * i, -10 + 2 * i, 0, 4, 4 * i, 4 * i + 4, Sides(Cedar), false);
                side.Box(40 - 2 * i, 44 - 2 * i, 0, 4, 4 * i, 4 * i + 4, Sides(Cedar), false);
            }
            side.Box(-14, 44, 3, 4, 0, 52, (face, along, _, h) => face != Face.Left || Math.Abs(along - 29) > 29 - h * .5
                || Math.Abs(along - 29) < 13 - Math.Max(h - 22, 0) * .9 ? Ink.None : Unit(along, 9) == 0 ? Cream[2] : Unit(along, 9) < 5 ? Cream[4] : Cream[3], false);
            StrawHat(side.Solids, side.At(15, 3), 54);
        },
        Counter = (Hinoki, Hinoki, Cedar),
        Table = (Hinoki, Cedar),
        Cushion = Indigo,
        Beside = [() => Flag(Indigo, onFoot), () => Thing(60, solids => Walker(solids, 15, 15, 1)), Staff, () => Thing(60, solids => Walker(solids, 15, 15, .8)),
            Staff, .. Behind(Staff, () => Thing(60, solids => Walker(solids, 15, 15, 1.2)))],
    };

    private static readonly string[] onFoot = ["....w....", ".wwwwwww.", ".........", "wwwwwwwww", "wwwwwwwww", ".wwwwwww.", "..w...w..", "..w...w..", ".ww..ww.."];

    private static readonly Func<double, double, bool> potOnFloor = Painted(c => c.Ellipse(118, 62, 40, 16) | c.Rectangle(82, 46, 72, 6)
        | c.Stroke(3, (104, 74), (98, 88), (88, 88)) | c.Stroke(3, (132, 74), (140, 86), (130, 90)) | c.Ellipse(118, 43, 8, 4));

    private static void StrawHat(Solids solids, (double A, double B) at, double foot) =>
        solids.Drum(at.A, at.B, 11, 1, foot, foot + 9, (face, x, y, h) => Unit(h, 3) == 0 ? Hinoki[2] : Round(Hinoki)(face, x, y, h).Lighter());

    /// <summary>It has come on foot and hasn't sat down yet.</summary>
    private static void Walker(Solids solids, double a, double b, double size)
    {
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-4, 4), (5, -3)])
        {
            solids.Drum(a + x * size, b + y * size, 2 * size, 2 * size, 0, 12 * size, Round(Skin));
            solids.Ball(a + (x + 2) * size, b + (y + 2) * size, 2 * size, 4 * size, 5 * size, Globe(Hinoki));
        }
        solids.Drum(a, b, 8 * size, 11 * size, 11 * size, 25 * size, Pot(Sumi, Amber));
        solids.Drum(a, b, 11 * size, 3 * size, 25 * size, 32 * size, Round(Cedar));
        solids.Ball(a, b, 34 * size, 3 * size, 5 * size, Globe(Cedar));
    }

    /// <summary>A pilgrim's staff with his hat on it.</summary>
    private static Stamp Staff() => Thing(70, solids =>
    {
        solids.Drum(15, 15, 1.6, 1.6, 0, 40, (face, a, b, h) => Round(h > 30 ? Shu : Hinoki)(face, a, b, h));
        StrawHat(solids, (15, 15), 36);
        solids.Box(18, 27, 15, 16, 18, 32, (face, a, _, h) => face != Face.Left ? Ink.None : a is > 3 and < 6 && h is > 3 and < 11 ? Sumi[1] : Cream[4]);
    });
}
