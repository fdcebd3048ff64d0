using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

public static partial class RivalHouses
{
    // ---------------------------------------------------------------- Half-Price

    /// <summary>Only half of everything was bought: half the paint, half the wall, half the curtain.</summary>
    private static RivalHouse HalfPrice() => new()
    {
        Floor = Room((a, b) => halfOnFloor(a, b) ? Shu[2] : a - b < 28 ? Checked(a, b) ? Amber[4] : Shu[4] : Planks(Hinoki[3])(a, b),
            (a, b) => Unit(a - b, 60) < 30 ? Checked(a, b) ? Amber[3] : Amber[4] : Planks(Hinoki[3])(a, b)),
        Wall = _ => (face, along, _, h) => along > 17 && h > 20 + 2 * Unit(along, 3) ? Ink.None : face == Face.Top ? Amber[3]
            : along + 2 * Math.Sin(h) > 15 ? Unit(h, 7) == 0 || Unit(along + 7 * Unit(h / 7), 14) == 0 ? Hinoki[1] : Hinoki[3]
            : h > 32 ? Shu[2] : h < 10 ? Shu[Unit(along, 5) == 0 ? 1 : 2] : Unit(along, 8) < 4 ? Amber[4] : Amber[3],
        Kerb = (face, a, b, h) => (face == Face.Left ? a : b) is var along && along > 15 ? h > 5 ? Ink.None : Hinoki[Lit(face)] : face == Face.Top ? Amber[3]
            : Shu[Lit(face)],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Hinoki, Amber, Shu),
        Crown = side =>
        {
            side.Box(5, 7, -2, 0, 36, 40, Sides(Cedar));
            side.Cutout(0, -1, 39, Tag());
        },
        Tower = (solids, a, b, isSign) => solids.Box(a - 4, a + 4, b - 4, b + 4, 0, isSign ? 60 : 44,
            (face, x, y, h) => h > 30 ? Amber[Lit(face)] : Unit(h, 8) == 0 ? Hinoki[1] : Hinoki[Lit(face)]),
        Gate = side =>
        {
            // A grand post at the left; the other one was too dear.
            side.Drum(-5, 2, 5, 4.4, 0, 42, (face, x, y, h) => Round(Unit(h, 12) < 6 ? Amber : Shu)(face, x, y, h));
            side.Ball(-5, 2, 47, 5, 10, Globe(Amber));
            side.Box(33, 35, 1, 3, 0, 36, Sides(Hinoki));
            side.Box(-5, 14, 0, 4, 36, 40, Sides(Shu));
            side.Box(14, 36, 1, 3, 36, 38, Sides(Hinoki));
            side.Picture(-1, 2, 36, [.. Signed(33, 18, half).Select(row => row[..17] + new string('.', 16))], Letters.Common.With(".Iil.", Shu));
        },
        Counter = (Shu, Hinoki, Cedar),
        Table = (Amber, Hinoki),
        Cushion = Amber,
        Beside = [() => Flag(Shu, half), Ladder, Bucket, Ladder, Bucket, .. Behind(() => Flag(Shu, half), () => Cut(Flag(Amber, half)))],
    };

    private static readonly string[] half = [".w....w.", "ww...ww.", ".w...w..", ".w..w...", "www.w...", "...w.ww.", "..w....w", "..w...w.", ".w...w..", "w....www"];

    private static readonly Func<double, double, bool> halfOnFloor = Painted(c => (c.Ellipse(118, 62, 50, 25) - c.Ellipse(118, 62, 42, 20))
        & c.Rectangle(0, 0, 118, 122));

    private static Canvas Tag()
    {
        var c = new Canvas(14, 15);
        c.Box(0, 0, 14, 15, Shu[2]);
        c.Grid(half, 3, 3);
        c.Line();
        return c;
    }

    private static Stamp Cut(Stamp whole) => whole with { Picture = whole.Picture.Cut(0, whole.Picture.Height / 2, whole.Picture.Width,
        whole.Picture.Height - whole.Picture.Height / 2), Y = whole.Y - whole.Picture.Height / 2 };

    private static Stamp Ladder() => Thing(70, solids =>
    {
        foreach (int a in (ReadOnlySpan<int>)[6, 22])
        {
            solids.Box(a, a + 2, 14, 16, 0, 46, Sides(Hinoki));
        }
        for (int rung = 1; rung < 6; rung++)
        {
            solids.Box(8, 22, 14, 16, 8 * rung - 1, 8 * rung + 1, Sides(Cedar));
        }
    });

    private static Stamp Bucket() => Thing(40, solids =>
    {
        solids.Drum(12, 15, 7, 8, 0, 13, (face, a, b, h) => face == Face.Top ? Far(a, b, 0, 0) < .8 ? Shu[3] : Steel[4]
            : h > 13 - 5 - 3 * Math.Sin((a - b) * 4) ? Shu[2] : Round(Steel)(face, a, b, h));
        solids.Drum(23, 18, 5, 5, 0, 8, Pot(Steel, Amber));
    });

    // ---------------------------------------------------------------- Lid & Bowl

    /// <summary>A comic duo's stage: red and white, a microphone for two, and one walks in under the lid.</summary>
    private static RivalHouse LidAndBowl() => new()
    {
        Floor = Room((a, b) => tongueOnFloor(a, b) ? Shu[3] : laughOnFloor(a, b) ? Sumi[1] : Checked(a, b) ? Cream[4] : Shu[4],
            (a, b) => Math.Min(Far(a, b, 180, 75), Far(a, b, 75, 120)) < 27 ? Planks(Hinoki[4])(a, b) : Planks(Cedar[3])(a, b)),
        Wall = _ => Front(Amber[3], (along, h) => h > 32 ? Amber[2] : h > 30 - 3 * Math.Abs(Math.Sin(along * Math.PI / 10)) ? Amber[3]
            : Unit(along, 10) < 5 ? Shu[Unit(along, 5) == 0 ? 1 : 2] : Cream[4]),
        Kerb = (face, a, b, h) => face == Face.Top ? Amber[3] : Unit(face == Face.Left ? a : b, 10) < 5 ? Shu[Lit(face)] : Cream[Bright(face)],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Cedar, Shu, Amber),
        Crown = side =>
        {
            Lidded(side.Solids, side.At(8, -1), 36, .55, true);
            Lidded(side.Solids, side.At(22, -1), 36, .55, false);
        },
        Tower = (solids, a, b, isSign) =>
        {
            solids.Drum(a, b, 5, 5, 0, isSign ? 60 : 44, (face, x, y, h) => Round(Unit(h, 10) < 5 ? Shu : Cream)(face, x, y, h));
            if (!isSign)
            {
                Lidded(solids, (a, b), 44, .8, true);
            }
        },
        Gate = side =>
        {
            foreach (int along in (ReadOnlySpan<int>)[-8, 38])
            {
                Lidded(side.Solids, side.At(along, 3), 0, .8, false);
                side.Drum(along, 3, 3, 3, 11, 38, (face, x, y, h) => Round(Unit(h, 9) < 4 ? Amber : Shu)(face, x, y, h));
            }
            side.Box(-12, 42, 0, 4, 36, 39, Sides(Amber));
            Curtain(side, 36, Shu, grin);
            side.Drum(15, 2, 24, 10, 39, 52, (face, x, y, h) => h is > 2 and < 4 ? Amber[3] : Round(Sumi)(face, x, y, h).Lighter());
            side.Drum(15, 2, 6, 8, 52, 57, Round(Amber));
        },
        Counter = (Shu, Cream, Cedar),
        Table = (Cream, Cedar),
        Cushion = Amber,
        Beside = [() => Flag(Shu, grin), () => Thing(60, solids => Lidded(solids, (15, 15), 0, 1.1, true)), Microphone,
            () => Thing(60, solids => Lidded(solids, (15, 15), 0, 1.1, false)), Cushions, .. Behind(() => Flag(Shu, grin), () => Flag(Amber, grin))],
    };

    private static readonly string[] grin = ["..w.....w..", ".w.w...w.w.", "...........", "wwwwwwwwwww", "w.........w", ".w.......w.", "..w.....w..", "...wwwww..."];

    private static readonly Func<double, double, bool> laughOnFloor = Painted(c => (c.Ellipse(118, 58, 56, 30) & c.Rectangle(0, 58, 242, 64))
        | (c.Ellipse(88, 46, 13, 7) - c.Ellipse(88, 49, 10, 5)) | (c.Ellipse(148, 46, 13, 7) - c.Ellipse(148, 49, 10, 5)));

    private static readonly Func<double, double, bool> tongueOnFloor = Painted(c => c.Ellipse(118, 82, 30, 8) & c.Ellipse(118, 58, 52, 27));

    /// <summary>A lacquered bowl, with its lid or without.</summary>
    private static void Lidded(Solids solids, (double A, double B) at, double foot, double size, bool hasLid)
    {
        var (a, b) = at;
        solids.Drum(a, b, 5 * size, 5 * size, foot, foot + 3 * size, Round(Sumi));
        solids.Drum(a, b, 6 * size, 11 * size, foot + 3 * size, foot + 14 * size, hasLid ? Round(Shu) : Pot(Shu, Amber));
        if (hasLid)
        {
            solids.Drum(a, b, 11.6 * size, 6 * size, foot + 14 * size, foot + 20 * size, (face, x, y, h) => Round(Sumi)(face, x, y, h).Lighter());
            solids.Drum(a, b, 3.4 * size, 4.4 * size, foot + 20 * size, foot + 23 * size, Round(Amber));
        }
    }

    /// <summary>Whoever made a good joke got one more.</summary>
    private static Stamp Cushions() => Thing(50, solids =>
    {
        foreach (var (i, ramp) in ((Ramp[])[Shu, Amber, Leaf, Wisteria, Indigo]).Index())
        {
            solids.Box(4 + i % 2, 26 + i % 2, 5 - i % 2, 25 - i % 2, 5 * i, 5 * i + 5, Sides(ramp));
        }
    });

    // ---------------------------------------------------------------- Since 1500

    /// <summary>Moss on the tiles, raked gravel, lattice that has gone black: the new part is from 1650.</summary>
    private static RivalHouse Since1500() => new()
    {
        Floor = Room((a, b) => Far(a, b, 82, 50) is var far && far < 13 ? far < 9 ? Stone[1] : Leaf[2] : far < 38 ? Unit(far, 5) == 0 ? Cream[2] : Cream[4]
            : Unit(b, 5) == 0 ? Cream[2] : Cream[4], (a, b) =>
        {
            var (x, y) = a > 150 && b < 90 ? (b, a) : (a, b);
            return Unit(y, 30) < 2 || Unit(x, 45) < 2 ? Leaf[1] : Unit(x, 3) == 0 ? Grass[3] : Grass[4];
        }),
        Wall = _ => Front(Sumi[2], (along, h) => h > 32 || h is > 14 and < 17 ? Cedar[1] : h < 15 ? Unit(along, 4) < 2 ? Cedar[0] : Cedar[2]
            : Unit(along, 10) == 0 || h > 26 && Unit(along, 5) == 0 ? Cedar[1] : Cream[3]),
        Kerb = (face, a, b, h) => face == Face.Top ? Unit(a + b, 7) < 4 ? Leaf[3] : Stone[4] : h > 7 - Unit((face == Face.Left ? a : b) * 2, 5) ? Leaf[Lit(face)]
            : Unit((face == Face.Left ? a : b) + 4 * Unit(h / 4), 9) == 0 ? Stone[1] : Stone[Lit(face)],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Cedar, Cedar, Cream),
        Crown = side =>
        {
            Slopes(side, 0, 30, -9, 6, 36, Stone, .8);
            foreach (var (along, out0, high) in (ReadOnlySpan<(int, int, int)>)[(6, 4, 41), (13, 1, 44), (24, 3, 42)])
            {
                side.Ball(along, out0, high, 4.4, 5, Globe(Leaf));
            }
        },
        Tower = (solids, a, b, isSign) =>
        {
            solids.Box(a - 4, a + 4, b - 4, b + 4, 0, isSign ? 60 : 40, Sides(Cedar));
            if (!isSign)
            {
                for (int storey = 0; storey < 3; storey++)
                {
                    solids.Box(a - 6 + storey, a + 6 - storey, b - 6 + storey, b + 6 - storey, 40 + 13 * storey, 47 + 13 * storey, Sides(Cedar));
                    new Roof(Stone) { IsHip = true, Slope = .7, Overhang = 3, IsSmall = true }.Build(solids, (int)a - 7 + storey, (int)a + 7 - storey,
                        (int)b - 7 + storey, (int)b + 7 - storey, 46 + 13 * storey);
                }
            }
        },
        Gate = side =>
        {
            foreach (int along in (ReadOnlySpan<int>)[-12, 34])
            {
                side.Box(along, along + 8, -2, 6, 0, 4, Sides(Stone));
                side.Box(along + 1, along + 7, -1, 5, 4, 36, Sides(Cedar));
            }
            side.Box(-14, 44, -1, 5, 34, 38, Sides(Cedar));
            Curtain(side, 34, Wisteria, fan);
            Slopes(side, -20, 50, -8, 12, 38, Stone, .9);
            side.Ball(0, 11, 41, 5, 6, Globe(Leaf));
            side.Ball(30, 9, 43, 6, 7, Globe(Leaf));
            side.Ball(14, 6, 47, 4, 5, Globe(Leaf));
        },
        Counter = (Cedar, Hinoki, Sumi),
        Table = (Hinoki, Cedar),
        Cushion = Wisteria,
        Beside = [StoneLamp, StoneLamp, Bonsai, StoneLamp, Bonsai, .. Behind(() => Flag(Wisteria, fan), StoneLamp)],
    };

    private static readonly string[] fan = ["..wwwww..", ".w.w.w.w.", "w..w.w..w", "w...w...w", ".w..w..w.", "..w.w.w..", "...www...", "....w...."];

    /// <summary>Nobody remembers it without its cap of moss.</summary>
    private static Stamp StoneLamp() => Thing(60, solids =>
    {
        solids.Drum(15, 15, 8, 7, 0, 4, Round(Stone));
        solids.Drum(15, 15, 3.4, 3.4, 4, 18, Round(Stone));
        solids.Box(9, 21, 9, 21, 18, 20, Sides(Stone));
        solids.Box(11, 19, 11, 19, 20, 29, (face, a, b, h) => h is > 2 and < 7 && (face == Face.Left ? a : b) is > 2 and < 6 ? Amber[4] : Stone[Lit(face)]);
        solids.Drum(15, 15, 10, 3, 29, 36, (face, a, b, h) => Round(a - b < .3 ? Leaf : Stone)(face, a, b, h));
        solids.Ball(15, 15, 38, 3, 6, Globe(Leaf));
    });

    private static Stamp Bonsai()
    {
        var solids = new Solids(h: 60);
        solids.Box(5, 25, 8, 22, 0, 7, Sides(Indigo));
        solids.Drum(14, 15, 2.4, 1.6, 7, 20, Round(Cedar));
        solids.Box(14, 24, 14, 16, 16, 18, Sides(Cedar));
        foreach (var (a, b, h, radius) in (ReadOnlySpan<(int, int, int, int)>)[(10, 16, 22, 8), (16, 12, 30, 7), (25, 15, 20, 6)])
        {
            solids.Ball(a, b, h, radius, radius, Globe(Leaf));
        }
        return solids.ToStamp().InTheMiddle().Trimmed();
    }

    // ---------------------------------------------------------------- Change Shop

    /// <summary>Coins on cords, drawers up to the ceiling, and a cat that waves for more.</summary>
    private static RivalHouse ChangeShop() => new()
    {
        Floor = Room((a, b) => holeOnFloor(a, b) ? Leaf[3] : coinOnFloor(a, b) ? Amber[3] : edgeOnFloor(a, b) ? Amber[2] : Checked(a, b) ? Leaf[4] : Cream[4],
            Runner(Shu, Planks(Hinoki[3]))),
        Wall = _ => Front(Cedar[3], (along, h) => h > 32 ? Cedar[2] : Unit(along, 10) == 0 || Unit(h, 8) == 0 ? Cedar[1]
            : Far(along % 10, h % 8, 5.5, 4.5) < 1.5 ? Amber[3] : Unit(along / 10 + 2 * Unit(h / 8), 5) == 0 ? Hinoki[2] : Hinoki[3]),
        Kerb = Boards(Cedar, Leaf),
        Hung = (side, isKitchen) => Stack(side, isKitchen, Hinoki, Leaf, Amber),
        Crown = side =>
        {
            for (int i = 0; i < 3; i++)
            {
                side.Cutout(10 * i, -1, 36 + (i == 1 ? 4 : 0), Coin(10));
            }
        },
        Tower = (solids, a, b, isSign) => Pile(solids, (a, b), 8, isSign ? 60 : 54),
        Gate = side =>
        {
            Pile(side.Solids, side.At(-7, 3), 7, 40);
            Pile(side.Solids, side.At(37, 3), 7, 40);
            side.Box(-12, 42, 0, 5, 40, 43, Sides(Shu));
            Curtain(side, 40, Leaf, coin);
            side.Cutout(3, 2, 42, Coin(24));
        },
        Counter = (Leaf, Hinoki, Cedar),
        Table = (Hinoki, Cedar),
        Cushion = Shu,
        Beside = [() => Flag(Leaf, coin), WavingCat, Coins, WavingCat, Coins,
            .. Behind(() => Flag(Leaf, coin), () => Thing(90, solids => Pile(solids, (15, 15), 9, 56)))],
    };

    private static readonly string[] coin = ["..wwwww..", ".wwwwwww.", "wwwwwwwww", "www...www", "www...www", "www...www", "wwwwwwwww", ".wwwwwww.", "..wwwww.."];

    private static readonly Func<double, double, bool> edgeOnFloor = Painted(c => c.Ellipse(118, 62, 56, 28));

    private static readonly Func<double, double, bool> coinOnFloor = Painted(c => c.Ellipse(118, 62, 50, 24.4));

    private static readonly Func<double, double, bool> holeOnFloor = Painted(c => c.Polygon((118, 52), (138, 62), (118, 72), (98, 62)));

    private static Canvas Coin(int size)
    {
        var c = new Canvas(size, size);
        double middle = size / 2.0;
        c.Fill(c.Disc(middle, middle, middle), Amber[2]);
        c.Fill(c.Disc(middle, middle, middle * .74), Amber[3]);
        c.Fill(c.Rectangle(middle - size * .16, middle - size * .16, size * .32, size * .32), Cedar[0]);
        c.Line();
        return c;
    }

    private static void Pile(Solids solids, (double A, double B) at, double radius, double high)
    {
        var (a, b) = at;
        for (int h = 0; h < high; h += 4)
        {
            solids.Drum(a + h * 5 % 3 - 1, b + h * 7 % 3 - 1, radius, radius, h, h + 4,
                (face, x, y, up) => face == Face.Top ? Amber[Math.Max(Math.Abs(x), Math.Abs(y)) < .3 ? 0 : 4] : Round(Amber)(face, x, y, up));
        }
    }

    private static Stamp Coins() => Thing(50, solids =>
    {
        Pile(solids, (9, 14), 6, 24);
        Pile(solids, (20, 10), 6, 16);
        Pile(solids, (19, 22), 6, 8);
    });

    private static Stamp WavingCat()
    {
        var c = new Canvas(30, 42);
        c.Body(c.Ellipse(15, 30, 10, 10.5), Cream[3]);
        c.Body(c.Stroke(3, (23, 26), (25, 14)) | c.Disc(25, 12, 3.4), Cream[3]);
        c.Body(c.Ellipse(14, 14, 9.4, 8.4) | c.Polygon((5, 12), (5, 2), (12, 7)) | c.Polygon((23, 12), (23, 2), (16, 7)), Cream[3]);
        c.Box(9, 13, 3, 1, Sumi[1]);
        c.Box(16, 13, 3, 1, Sumi[1]);
        c.Box(13, 16, 2, 1, Shu[2]);
        c.Box(7, 21, 14, 2, Shu[2]);
        c.Fill(c.Ellipse(14, 31, 5, 6.4), Amber[3]);
        c.Box(13, 28, 2, 6, Amber[1]);
        c.Line();
        return new Stamp(c.ToPicture(), 15, 39);
    }
}
