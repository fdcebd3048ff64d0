using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

public static partial class RivalHouses
{
    // ---------------------------------------------------------------- Old Hen

    /// <summary>Straw, perches and eggs; whoever comes in is counted as a chick.</summary>
    private static RivalHouse OldHen() => new()
    {
        Floor = Room((a, b) => yolkOnFloor(a, b) ? Amber[3] : eggOnFloor(a, b) ? Cream[4] : Checked(a, b) ? Hinoki[3] : Hinoki[4],
            (a, b) => Claw((a + 7 * Unit(b / 30)) % 30 - 15, b % 30 - 15) ? Cedar[2] : Unit(3 * Unit(a) + 7 * Unit(b / 2), 13) < 2 ? Amber[3]
            : Unit(5 * Unit(a / 2) + 3 * Unit(b), 11) == 0 ? Hinoki[3] : Amber[4]),
        Wall = _ => Front(Hinoki[3], (along, h) => h > 32 ? Cedar[2] : h < 12 ? Cedar[Unit(along, 6) == 0 ? 1 : 3] : Unit(along, 15) < 2 ? Cedar[2]
            : Unit(along + h, 6) == 0 || Unit(along - h, 6) == 0 ? Steel[3] : Hinoki[4]),
        Kerb = (face, a, b, h) => face == Face.Top ? Amber[4] : Amber[Unit((face == Face.Left ? a : b) * 3 + Unit(h / 2), 5) < 2 ? 2 : Lit(face) + 1],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Cedar, Hinoki, Cream),
        Crown = side =>
        {
            side.Box(0, 30, -7, 3, 36, 41, Straw, false);
            side.Ball(7, -1, 44, 4, 10, Globe(Cream));
            side.Ball(15, -2, 45, 4, 10, Globe(Hinoki));
            side.Ball(23, -1, 44, 4, 10, Globe(Cream));
        },
        Tower = (solids, a, b, isSign) =>
        {
            solids.Box(a - 3, a + 3, b - 3, b + 3, 0, isSign ? 60 : 42, Sides(Cedar));
            if (!isSign)
            {
                Hen(solids, a, b, 42);
            }
        },
        Gate = side =>
        {
            Posts(side, 36, Sides(Cedar), Sides(Cedar));
            Curtain(side, 36, Shu, chick);
            Slopes(side, -14, 44, -6, 10, 39, Amber, 1.1);
            side.Ball(15, 2, 56, 7, 13, Globe(Cream));
            side.Ball(15, 6, 65, 5, 9, (face, a, b, h) => a + b > .6 && Math.Abs(a - b) < .4 && h < 0 ? Amber[3] : Globe(Cream)(face, a, b, h));
            side.Ball(15, 4, 71, 2, 6, Globe(Shu));
        },
        Counter = (Hinoki, Amber, Cedar),
        Table = (Hinoki, Cedar),
        Cushion = Shu,
        Beside = [() => Flag(Shu, chick), () => Thing(60, solids => Hen(solids, 15, 15, 0)), EggBasket, () => Thing(60, solids => Hen(solids, 15, 15, 0)), EggBasket,
            .. Behind(() => Flag(Shu, chick), () => Flag(Amber, chick))],
    };

    private static readonly string[] chick = ["...www...", "..w.www..", "wwwwwww..", "..wwwww.w", "..wwwwwww", "..wwwwww.", "...wwww..", "....w.w..", "...ww.ww."];

    private static readonly Func<double, double, bool> eggOnFloor = Painted(c => c.Ellipse(114, 62, 50, 23) | c.Ellipse(146, 70, 28, 14) | c.Ellipse(82, 54, 24, 13));

    private static readonly Func<double, double, bool> yolkOnFloor = Painted(c => c.Ellipse(118, 61, 22, 11));

    /// <summary>Three toes and a spur.</summary>
    private static bool Claw(double x, double y) => Math.Abs(x) < 1 && Math.Abs(y) < 5 || y < 0 && Math.Abs(Math.Abs(x) + y) < 1 && Math.Abs(x) < 5;

    private static Ink Straw(Face face, double a, double b, double h) => Amber[face == Face.Top ? Unit(a * 2 + b * 3, 5) == 0 ? 3 : 4 : Unit(a * 3 + h, 5) < 2 ? 2 : 3];

    private static void Hen(Solids solids, double a, double b, double foot)
    {
        solids.Drum(a, b, 11, 9, foot, foot + 5, (face, x, y, h) => Straw(face, 9 * x - 9 * y, 0, h));
        solids.Ball(a - 1, b - 1, foot + 12, 9, 17, Globe(Cream));
        solids.Ball(a - 7, b - 3, foot + 18, 4, 10, Globe(Cream));
        solids.Ball(a + 4, b + 4, foot + 21, 5, 11, (face, x, y, h) => x + y > .7 && Math.Abs(x - y) < .34 && h is > -.5 and < .1 ? Amber[2]
            : x + y > .3 && Math.Abs(Math.Abs(x - y) - .75) < .16 && h is > .1 and < .4 ? Sumi[0] : Globe(Cream)(face, x, y, h));
        solids.Ball(a + 3, b + 3, foot + 28, 3, 7, Globe(Shu));
    }

    private static Stamp EggBasket() => Thing(40, solids =>
    {
        solids.Drum(15, 15, 8, 11, 0, 9, (face, a, b, h) => face == Face.Top ? Hinoki[2] : Cedar[Unit(a * 8 - b * 8 + 4 * Unit(h / 3), 8) < 4 ? 3 : 2]);
        foreach (var (a, b, h) in (ReadOnlySpan<(int, int, int)>)[(10, 12, 11), (18, 11, 11), (12, 19, 11), (19, 18, 11), (15, 15, 15)])
        {
            solids.Ball(a, b, h, 4, 10, Globe(a == 18 || h == 15 ? Hinoki : Cream));
        }
    });

    // ---------------------------------------------------------------- Dune Palace

    /// <summary>A castle with four towers, all of sand: it will be gone with the wind, and says so.</summary>
    private static RivalHouse DunePalace() => new()
    {
        Floor = Room((a, b) => sunOnFloor(a, b) ? Amber[3] : Unit((a + b) / 2 + 3 * Math.Sin((a - b) / 11), 9) < 2 ? Hinoki[3] : Hinoki[4],
            Runner(Teal, (a, b) => Unit((a + b) / 2 + 4 * Math.Sin((a - b) / 13), 10) is var wave && wave < 2 ? Amber[3] : wave < 4 ? Hinoki[3] : Amber[4])),
        Wall = _ => Front(Amber[4], (along, h) => Math.Abs(along - 15) < 4 && h is > 15 and < 27 || Far(along, h, 15, 26) < 4 ? Hinoki[1]
            : Grain(along, h) ? Hinoki[2] : h < 6 ? Hinoki[2] : Hinoki[3]),
        Kerb = (face, a, b, h) => face == Face.Top ? Amber[4] : Grain(face == Face.Left ? a : b, h) ? Hinoki[1] : Hinoki[Lit(face)],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Teal, Amber, Hinoki),
        Crown = side =>
        {
            foreach (int along in (ReadOnlySpan<int>)[2, 17])
            {
                side.Box(along, along + 9, -4, 1, 36, 43, Sand);
            }
        },
        Tower = (solids, a, b, isSign) => Keep(solids, (a, b), 0, isSign ? 58 : 48, isSign ? 6 : 10, !isSign),
        Gate = side =>
        {
            Keep(side.Solids, side.At(-10, 2), 0, 42, 8, true);
            Keep(side.Solids, side.At(40, 2), 0, 42, 8, true);
            side.Box(-4, 34, 0, 5, 30, 42, (face, along, x, h) => face == Face.Left && Far(along, h, 19, -4) < 9 ? Ink.None : Sand(face, along, x, h));
            side.Picture(-1, 4, 34, Signed(33, 15, camel), Letters.Common.With(".Iil.", Teal));
            foreach (int along in (ReadOnlySpan<int>)[1, 12, 23])
            {
                side.Box(along, along + 6, 0, 5, 42, 47, Sand);
            }
        },
        Counter = (Hinoki, Teal, Hinoki),
        Table = (Hinoki, Cedar),
        Cushion = Teal,
        Beside = [() => Flag(Teal, camel), Camel, Castle, Camel, Castle, .. Behind(Castle, () => Flag(Teal, camel))],
    };

    private static readonly string[] camel = ["ww.........", "www..w..w..", "..w.wwwwww.", "..wwwwwwwww", "...wwwwwwww", "....w.w.w.w", "....w.w.w.w", "....w.w.w.w"];

    private static readonly Func<double, double, bool> sunOnFloor = Painted(c =>
    {
        var sun = c.Ellipse(118, 62, 28, 14);
        for (int ray = 0; ray < 12; ray++)
        {
            var (x, y) = (Math.Cos(ray * Math.PI / 6), Math.Sin(ray * Math.PI / 6) / 2);
            sun |= c.Stroke(2, (118 + 35 * x, 62 + 35 * y), (118 + 50 * x, 62 + 50 * y));
        }
        return sun;
    });

    private static bool Grain(double x, double y) => Unit(7 * Unit(x) + 11 * Unit(y), 23) == 0;

    private static Ink Sand(Face face, double a, double b, double h) => Grain(face == Face.Right ? b : a, face == Face.Top ? b : h) ? Hinoki[Lit(face)]
        : Hinoki[Bright(face)];

    private static void Keep(Solids solids, (double A, double B) at, double foot, double high, double radius, bool hasRoof)
    {
        var (a, b) = at;
        solids.Drum(a, b, radius + 1, radius - 1, foot, foot + high, (face, x, y, h) => Grain(8 * (x - y), h) ? Hinoki[1]
            : h > high * .6 && h < high * .78 && Math.Abs(x - y + .1) < .3 ? Hinoki[0] : Round(Hinoki)(face, x, y, h));
        if (hasRoof)
        {
            solids.Drum(a, b, radius + 2, radius + 2, foot + high, foot + high + 4,
                (face, x, y, h) => face == Face.Left && Unit((x - y) * 3, 2) == 0 && h > 1 ? Hinoki[1] : Round(Hinoki)(face, x, y, h).Lighter());
            solids.Drum(a, b, radius, 1, foot + high + 4, foot + high + 15, (face, x, y, h) => Round(Teal)(face, x, y, h));
        }
    }

    /// <summary>Made with a bucket.</summary>
    private static Stamp Castle() => Thing(60, solids =>
    {
        solids.Drum(15, 15, 14, 11, 0, 5, (face, a, b, h) => Round(Hinoki)(face, a, b, h).Lighter());
        Keep(solids, (15, 15), 5, 14, 5, true);
        Keep(solids, (23, 12), 3, 8, 3, false);
        Keep(solids, (11, 22), 3, 8, 3, false);
    });

    private static Stamp Camel()
    {
        var c = new Canvas(44, 42);
        foreach (int x in (ReadOnlySpan<int>)[14, 18, 30, 34])
        {
            c.Box(x, 26, 3, 14, Amber[1]);
        }
        c.Body(c.Ellipse(25, 23, 13, 7.4) | c.Ellipse(20, 16, 5, 6.4) | c.Ellipse(31, 16, 5, 6.4) | c.Stroke(2.8, (13, 23), (7, 20), (7, 9))
            | c.Ellipse(6, 7.5, 5.4, 3.8), Amber[2]);
        c.Box(22, 15, 7, 9, Teal[2]);
        c.Box(22, 22, 7, 2, Shu[2]);
        c.Box(4, 6, 2, 1, Sumi[1]);
        c.Line();
        return new Stamp(c.ToPicture(), 24, 39);
    }

    // ---------------------------------------------------------------- Clam Manor

    /// <summary>Grey, noble and closed. Only the gate has opened, a little.</summary>
    private static RivalHouse ClamManor() => new()
    {
        Floor = Room((a, b) => pearlOnFloor(a, b) ? Cream[4] : ribOnFloor(a, b) ? Steel[1] : shellOnFloor(a, b) ? Steel[2] : Checked(a, b) ? Steel[4] : Indigo[4],
            Runner(Wisteria, Waves(Steel[3], Steel[4], Steel[3]))),
        Wall = _ => Panelled(Sumi, Sumi, (face, along, h) =>
            Unit(Far(along % 10, (h + 10 * Unit(along / 10, 2) / 2) % 10, 5, 0), 4) == 0 ? Steel[2] : Wisteria[Unit(along, 30) < 15 ? 4 : 3]),
        Kerb = (face, a, b, h) => face == Face.Top ? Steel[4] : Far((face == Face.Left ? a : b) % 10, h, 5, 0) is > 5 and < 6.4 ? Steel[4] : Sumi[Lit(face)],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Sumi, Steel, Cream),
        Crown = side =>
        {
            side.Cutout(0, -2, 35, Shell(15, 12, Steel));
            side.Cutout(15, -2, 35, Shell(15, 12, Wisteria));
        },
        Tower = (solids, a, b, isSign) =>
        {
            solids.Drum(a, b, 5, 5, 0, isSign ? 60 : 46, Round(Sumi));
            if (!isSign)
            {
                solids.Drum(a, b, 4, 11, 46, 52, Round(Steel));
                solids.Ball(a, b, 57, 6, 12, Globe(Cream));
            }
        },
        Gate = side =>
        {
            // One walks in between the halves; the pearl is a lamp.
            Posts(side, 34, Sides(Sumi), Sides(Sumi));
            Curtain(side, 34, Wisteria, clam);
            side.Cutout(-16, 1, 36, Shell(62, 34, Steel));
            side.Ball(15, 6, 42, 7, 14, (face, a, b, h) => Globe(Cream)(face, a, b, h).Lighter());
        },
        Counter = (Sumi, Steel, Sumi),
        Table = (Cream, Sumi),
        Cushion = Wisteria,
        Beside = [() => Flag(Sumi, clam), OpenClam, ShutClam, OpenClam, ShutClam, .. Behind(() => Flag(Sumi, clam), () => Flag(Wisteria, clam))],
    };

    private static readonly string[] clam = ["...wwwww...", ".wwwwwwwww.", "wwwwwwwwwww", "w.ww.w.ww.w", ".w.w.w.w.w.", "..w.www.w..", "...wwwww..."];

    private static readonly Func<double, double, bool> shellOnFloor = Painted(c => c.Ellipse(118, 60, 54, 26) | c.Ellipse(118, 84, 14, 6));

    private static readonly Func<double, double, bool> ribOnFloor = Painted(c =>
    {
        var ribs = c.Ellipse(118, 60, 54, 26) - c.Ellipse(118, 60, 51, 24);
        for (int i = -3; i <= 3; i++)
        {
            ribs |= c.Stroke(1.1, (118, 84), (118 + 17 * i, 36 + 2 * i * i));
        }
        return ribs;
    });

    private static readonly Func<double, double, bool> pearlOnFloor = Painted(c => c.Ellipse(118, 66, 15, 8));

    /// <summary>Half a shell that stands on its hinge.</summary>
    private static Canvas Shell(int width, int height, Ramp ramp)
    {
        var c = new Canvas(width, height);
        double middle = width / 2.0;
        c.Fill(c.Ellipse(middle, height, middle, height), ramp[3]);
        int ribs = Math.Max(width / 6, 3);
        for (int i = 0; i <= ribs; i++)
        {
            double turn = Math.PI * i / ribs;
            c.Fill(c.Stroke(.7, (middle, height), (middle + (middle - 1) * Math.Cos(turn), height - (height - 1) * Math.Sin(turn))), ramp[2]);
        }
        c.Fill(c.Ellipse(middle, height, middle, height) - c.Ellipse(middle, height, middle - 2, height - 2), ramp[4]);
        c.Line();
        return c;
    }

    private static Stamp OpenClam()
    {
        var c = new Canvas(40, 36);
        c.Put(Shell(38, 22, Steel), 1, 0);
        c.Fill(c.Ellipse(20, 24, 18, 5), Sakura[3]);
        c.Fill(c.Ellipse(20, 28, 19, 6) - c.Ellipse(20, 22, 19, 5), Steel[2]);
        c.Fill(c.Disc(20, 21, 5), Cream[3]);
        c.Fill(c.Disc(19, 20, 3), Cream[4]);
        c.Line();
        return new Stamp(c.ToPicture(), 20, 31);
    }

    private static Stamp ShutClam() => Thing(40, solids =>
    {
        solids.Ball(15, 15, 8, 12, 15, (face, a, b, h) => Math.Abs(h + .1) < .1 ? Sumi[1] : Unit((a - b) * 5, 2) == 0 ? Globe(Steel)(face, a, b, h)
            : Globe(Steel)(face, a, b, h).Darker());
    });

    // ---------------------------------------------------------------- Double Lemon

    /// <summary>Two of everything, and never the same: one side is sour, the other isn't.</summary>
    private static RivalHouse DoubleLemon() => new()
    {
        Floor = Room((a, b) => lemonOnFloor(a, b) ? a - b > 28 ? Leaf[3] : Amber[3] : fleshOnFloor(a, b) ? a - b > 28 ? Leaf[4] : Amber[4] : Checked(a, b) ? Cream[4]
            : a - b > 28 ? Leaf[4] : Amber[4], (a, b) => Checked(a, b) ? Cream[4] : a - b > 28 ? Leaf[3] : Amber[3]),
        Wall = _ => Front(Cream[4], (along, h) => h > 32 ? Cream[4] : h < 8 ? along < 15 ? Amber[2] : Leaf[2] : Unit(along + h, 10) < 5 ? along < 15 ? Amber[3]
            : Leaf[3] : along < 15 ? Amber[4] : Leaf[4]),
        Kerb = (face, a, b, h) => (face == Face.Left ? a : b) < 15 ? Amber[face == Face.Top ? 4 : Lit(face)] : Leaf[face == Face.Top ? 4 : Lit(face)],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Hinoki, Leaf, Amber),
        Crown = side =>
        {
            side.Cutout(1, -2, 35, Slice(14, Amber));
            side.Cutout(16, -2, 35, Slice(14, Leaf));
        },
        Tower = (solids, a, b, isSign) =>
        {
            solids.Drum(a, b, 5, 5, 0, isSign ? 60 : 44, (face, x, y, h) => (x - y < 0 ? Amber : Leaf)[face == Face.Top ? 4 : 2]);
            if (!isSign)
            {
                Lemon(solids, (a, b), 52, 9, b < 0 ? Amber : Leaf);
            }
        },
        Gate = side =>
        {
            side.Box(-7, -2, 0, 4, 0, 36, Sides(Amber));
            side.Box(32, 37, 0, 4, 0, 36, Sides(Leaf));
            side.Box(-10, 15, 0, 4, 36, 39, Sides(Amber));
            side.Box(15, 40, 0, 4, 36, 39, Sides(Leaf));
            side.Picture(-1, 2, 36, Signed(17, 17, []), Letters.Common.With(".Iil.", Amber));
            side.Picture(16, 2, 36, Signed(17, 17, []), Letters.Common.With(".Iil.", Leaf));
            side.Cutout(-14, 2, 38, Slice(28, Amber));
            side.Cutout(16, 2, 38, Slice(28, Leaf));
        },
        Counter = (Amber, Leaf, Hinoki),
        Table = (Cream, Hinoki),
        Cushion = Leaf,
        Beside = [() => Flag(Amber, halves), () => LemonTree(Amber), () => LemonTree(Leaf), () => LemonTree(Amber), () => LemonTree(Leaf),
            .. Behind(() => Flag(Amber, halves), () => Flag(Leaf, halves))],
    };

    private static readonly string[] halves = ["..www.www..", ".w..w.w..w.", "w...w.w...w", "w...w.w...w", "w...w.w...w", ".w..w.w..w.", "..www.www.."];

    private static readonly Func<double, double, bool> fleshOnFloor = Painted(c => c.Ellipse(118, 62, 54, 27)), lemonOnFloor = Painted(c =>
    {
        var rind = c.Ellipse(118, 62, 54, 27) - c.Ellipse(118, 62, 49, 24);
        for (int i = 0; i < 8; i++)
        {
            rind |= c.Stroke(1.4, (118, 62), (118 + 46 * Math.Cos(i * Math.PI / 4 + .4), 62 + 23 * Math.Sin(i * Math.PI / 4 + .4)));
        }
        return rind;
    });

    private static Canvas Slice(int size, Ramp ramp)
    {
        var c = new Canvas(size, size);
        double middle = size / 2.0;
        c.Fill(c.Disc(middle, middle, middle), ramp[3]);
        c.Fill(c.Disc(middle, middle, middle * .78), ramp[4]);
        for (int i = 0; i < 3; i++)
        {
            double x = middle * .8 * Math.Cos(i * Math.PI / 3), y = middle * .8 * Math.Sin(i * Math.PI / 3);
            c.Fill(c.Stroke(.6, (middle - x, middle - y), (middle + x, middle + y)), Cream[4]);
        }
        c.Line(1);
        return c;
    }

    private static void Lemon(Solids solids, (double A, double B) at, double middle, double radius, Ramp ramp)
    {
        var (a, b) = at;
        solids.Ball(a, b, middle + radius, radius * .4, radius * .8, Globe(ramp));
        solids.Ball(a, b, middle, radius, radius * 1.9, Globe(ramp));
    }

    private static Stamp LemonTree(Ramp ramp) => Thing(70, solids =>
    {
        solids.Drum(15, 15, 6, 8, 0, 10, Pot(ramp == Leaf ? Amber : Leaf, Cedar));
        solids.Drum(15, 15, 1.6, 1.6, 10, 22, Round(Cedar));
        solids.Ball(15, 15, 31, 12, 22, (face, a, b, h) => Globe(Leaf)(face, a, b, h).Darker());
        foreach (var (a, b, h) in (ReadOnlySpan<(int, int, int)>)[(20, 24, 30), (25, 17, 34), (24, 22, 24), (17, 22, 39)])
        {
            Lemon(solids, (a, b), h, 3.4, ramp);
        }
    });

    // ---------------------------------------------------------------- The Strait

    /// <summary>A ship that has run ashore: deck, portholes, a mast, and its anchor in the flower bed.</summary>
    private static RivalHouse Strait() => new()
    {
        Floor = Room((a, b) => roseOnFloor(a, b) ? Shu[2] : ringOnFloor(a, b) ? Indigo[2] : Checked(a, b) ? Cream[4] : Indigo[4],
            (a, b) => Math.Max(a - 150, b - 90) is > 54 or < 3 ? Cream[4] : Planks(Hinoki[3])(a, b)),
        Wall = _ => Front(Shu[3], (along, h) => h > 31 ? Shu[2] : h < 9 ? Indigo[2] : h < 11 ? Shu[2]
            : Far(along % 15, h, 7.5, 20) is var far && far < 3.6 ? Far(along % 15, h, 6.4, 21.4) < 1.4 ? Cream[4] : Indigo[3] : far < 5.2 ? Amber[2] : Cream[4]),
        Kerb = (face, a, b, h) => face == Face.Top ? Hinoki[4] : h > 6 ? Cream[Bright(face)] : h > 4 ? Shu[Lit(face)] : Indigo[Lit(face)],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Hinoki, Indigo, Shu),
        Crown = side =>
        {
            foreach (int along in (ReadOnlySpan<int>)[1, 16])
            {
                side.Box(along, along + 2, -2, 0, 36, 48, Sides(Cream));
            }
            side.Box(0, 30, -2, 0, 46, 48, (face, _, _, _) => Cream[Bright(face)], false);
            side.Box(0, 30, -2, -1, 41, 42, (face, _, _, _) => Cream[Bright(face)], false);
            side.Cutout(18, 0, 35, Lifebuoy(13));
        },
        Tower = (solids, a, b, isSign) =>
        {
            if (isSign)
            {
                solids.Drum(a, b, 4, 4, 0, 60, Round(Cream));
                return;
            }
            solids.Drum(a, b, 10, 9, 0, 64, (face, x, y, h) => face == Face.Top ? Sumi[1] : Round(h > 54 ? Sumi : h is > 36 and < 48 ? Shu : Cream)(face, x, y, h));
        },
        Gate = side =>
        {
            Posts(side, 38, (face, _, _, _) => Cream[Bright(face)], Sides(Shu));
            Curtain(side, 38, Indigo, anchor);
            side.Cutout(1, 3, 40, Lifebuoy(28));
        },
        Counter = (Indigo, Hinoki, Cedar),
        Table = (Hinoki, Indigo),
        Cushion = Shu,
        Beside = [Anchor, Bollard, () => Flag(Indigo, anchor), Bollard, () => Flag(Shu, anchor), .. Behind(Mast, () => Flag(Indigo, anchor))],
    };

    private static readonly string[] anchor = ["....w....", "...w.w...", "....w....", "..wwwww..", "....w....", "....w....", "w...w...w", "ww..w..ww", ".wwwwwww.",
        "...www..."];

    private static readonly Func<double, double, bool> ringOnFloor = Painted(c => (c.Ellipse(118, 62, 54, 27) - c.Ellipse(118, 62, 49, 24))
        | (c.Ellipse(118, 62, 34, 17) - c.Ellipse(118, 62, 31, 15)));

    private static readonly Func<double, double, bool> roseOnFloor = Painted(c => c.Polygon((118, 34), (125, 58), (170, 62), (125, 66), (118, 90), (111, 66),
        (66, 62), (111, 58)));

    private static Canvas Lifebuoy(int size)
    {
        var c = new Canvas(size, size);
        double middle = size / 2.0;
        var ring = c.Disc(middle, middle, middle) - c.Disc(middle, middle, middle * .5);
        c.Fill(ring, Cream[4]);
        c.Fill(ring & c.Where((x, y) => Math.Abs(x - middle) > Math.Abs(y - middle) * 2.4 || Math.Abs(y - middle) > Math.Abs(x - middle) * 2.4), Shu[2]);
        c.Line();
        return c;
    }

    /// <summary>It was meant for the harbour.</summary>
    private static Stamp Anchor()
    {
        var c = new Canvas(42, 56);
        c.Fill(c.Stroke(2.4, (21, 12), (21, 44)) | c.Stroke(2, (12, 18), (30, 18)) | (c.Disc(21, 7, 5.4) - c.Disc(21, 7, 2.4))
            | c.Stroke(2.4, (5, 32), (9, 41), (21, 46), (33, 41), (37, 32)), Indigo[2]);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(5, 49), (12, 51), (19, 49), (26, 51), (33, 49), (38, 51)])
        {
            c.Fill(c.Disc(x, y, 3.4), Leaf[2]);
            c.Fill(c.Disc(x, y - 2, 2.4), x % 2 == 0 ? Sakura[3] : Amber[3]);
        }
        c.Line();
        return new Stamp(c.ToPicture(), 21, 51);
    }

    private static Stamp Bollard() => Thing(40, solids =>
    {
        solids.Drum(15, 15, 7, 6, 0, 16, (face, a, b, h) => h is > 5 and < 12 ? Hinoki[Unit(h, 2) == 0 ? 2 : 3] : Round(Sumi)(face, a, b, h));
        solids.Drum(15, 15, 9, 9, 16, 20, Round(Sumi));
        solids.Drum(24, 22, 7, 7, 0, 3, (face, a, b, _) => Hinoki[Unit(Far(a, b, 0, 0) * 6, 2) == 0 ? 2 : 4]);
    });

    private static Stamp Mast() => Thing(100, solids =>
    {
        solids.Drum(15, 15, 2, 1.6, 0, 84, Round(Hinoki));
        solids.Box(2, 28, 14, 16, 66, 68, Sides(Hinoki));
        for (int i = 0; i < 4; i++)
        {
            solids.Box(17, 27, 16, 17, 18 + 12 * i, 27 + 12 * i, (face, _, _, h) => face != Face.Left ? Ink.None
                : ((Ramp[])[Shu, Amber, Indigo, Leaf])[i][h > 5 ? 3 : 2]);
        }
    });

    // ---------------------------------------------------------------- Just Noodles

    /// <summary>Nothing has been put on it.</summary>
    private static RivalHouse JustNoodles() => new()
    {
        Floor = Room((a, b) => noodleOnFloor(a, b) ? Hinoki[3] : Cream[4], (a, b) => Unit(a > 150 && b < 90 ? b : a, 30) == 0
            || Unit(a > 150 && b < 90 ? a : b - 90, 30) == 0 ? Cream[3] : Cream[4]),
        Wall = _ => Front(Hinoki[4], (along, h) => h > 34 ? Hinoki[3] : along is < 1 ? Cream[3] : Cream[4]),
        Kerb = (face, _, _, _) => face == Face.Top ? Hinoki[4] : Cream[Bright(face)],
        Tower = (solids, a, b, isSign) =>
        {
            if (isSign)
            {
                solids.Box(a - 2, a + 2, b - 2, b + 2, 0, 60, Sides(Hinoki));
            }
        },
        Gate = side =>
        {
            side.Box(-4, -1, 0, 3, 0, 36, Sides(Hinoki));
            side.Box(31, 34, 0, 3, 0, 36, Sides(Hinoki));
            side.Box(-8, 38, 0, 3, 36, 38, Sides(Hinoki));
            side.Picture(-1, 1, 36, Signed(33, 19, []), Letters.Common.With(".Iil.", Cream, 0, 2, 4, 4, 4));
        },
        Counter = (Cream, Hinoki, Hinoki),
        Table = (Hinoki, Hinoki),
        Cushion = Cream,
        Beside = [Frame, Pebble],
    };

    /// <summary>One, and it is a long one.</summary>
    private static readonly Func<double, double, bool> noodleOnFloor = Painted(c => c.Stroke(1.6, (50, 52), (76, 46), (104, 50), (126, 62), (150, 70), (172, 66),
        (168, 56), (148, 54), (126, 64), (110, 78), (128, 88), (158, 88)));

    /// <summary>A picture of what he has left out.</summary>
    private static Stamp Frame()
    {
        var c = new Canvas(30, 46);
        c.Fill(c.Stroke(1, (8, 26), (4, 43)) | c.Stroke(1, (22, 26), (26, 43)), Hinoki[2]);
        c.Box(3, 2, 24, 28, Hinoki[2]);
        c.Box(6, 5, 18, 22, Cream[4]);
        c.Line();
        return new Stamp(c.ToPicture(), 15, 43);
    }

    private static Stamp Pebble() => Thing(20, solids => solids.Ball(15, 15, 3, 7, 8, Globe(Stone)));
}
