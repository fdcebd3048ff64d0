using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

public static partial class RivalHouses
{
    // ---------------------------------------------------------------- Ninety Seconds

    /// <summary>A running track for guests, clocks wherever one looks, and hurdles for those who dawdle.</summary>
    private static RivalHouse NinetySeconds() => new()
    {
        Floor = Room((a, b) => handsOnFloor(a, b) ? Shu[2] : dialOnFloor(a, b) ? Cream[4] : rimOnFloor(a, b) ? Steel[1] : Checked(a, b) ? Steel[4] : Steel[3], Track),
        Wall = _ => Front(Steel[2], (along, h) => h is < 8 or > 32 ? Unit(along / 5 + Unit(h / 4), 2) == 0 ? Sumi[2] : Cream[4]
            : Far(along, h, 15, 20) is var far && far > 10 ? Shu[3]
            : far > 8.4 ? Sumi[1] : Math.Abs(along - 15) < 1 && h > 19 && h < 27 || Math.Abs(h - 20) < 1 && along > 14 && along < 20 ? Sumi[1]
            : far > 7 && Unit(along + h, 5) == 0 ? Steel[2] : Cream[4]),
        Kerb = (face, a, b, h) => face == Face.Top ? Cream[4] : Unit((face == Face.Left ? a : b) / 5 + Unit(h / 5), 2) == 0 ? Sumi[2] : Cream[Bright(face)],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Steel, Shu, Cream),
        Crown = side =>
        {
            side.Box(3, 5, -2, 0, 36, 46, Sides(Steel));
            side.Box(25, 27, -2, 0, 36, 46, Sides(Steel));
            side.Box(1, 29, -2, 0, 43, 49, Front(Cream[4], (along, _) => Unit(along, 10) < 5 ? Shu[2] : Cream[4]));
        },
        Tower = (solids, a, b, isSign) =>
        {
            solids.Drum(a, b, 4, 4, 0, isSign ? 60 : 52, (face, x, y, h) => Round(Unit(h, 12) < 6 ? Shu : Cream)(face, x, y, h));
            if (!isSign)
            {
                Hourglass(solids, a, b, 52);
            }
        },
        Gate = side =>
        {
            Posts(side, 40, (face, _, _, h) => Unit(h, 10) < 5 ? Shu[Lit(face)] : Cream[Bright(face)], Sides(Steel));
            side.Box(-10, 40, 0, 4, 43, 55, Front(Steel[3], (along, h) => Unit(along / 4 + Unit(h / 4), 2) == 0 ? Sumi[1] : Cream[4]));
            Curtain(side, 40, Shu, stopwatch);
            side.Cutout(5, 4, 45, Dial());
        },
        Counter = (Shu, Cream, Steel),
        Table = (Cream, Steel),
        Cushion = Shu,
        Beside = [() => Flag(Shu, stopwatch), Cone, () => Thing(60, solids => Hourglass(solids, 15, 15, 0)), Cone,
            () => Thing(60, solids => Hourglass(solids, 15, 15, 0)), .. Behind(() => Flag(Shu, stopwatch), () => Flag(Steel, stopwatch))],
    };

    private static readonly string[] stopwatch = ["...www...", "....w....", "..wwwww..", ".w..w..w.", "w...w...w", "w...wwwww", "w.......w", ".w.....w.", "..wwwww.."];

    private static readonly Func<double, double, bool> rimOnFloor = Painted(c => c.Ellipse(118, 62, 58, 29));

    private static readonly Func<double, double, bool> dialOnFloor = Painted(c =>
    {
        var dial = c.Ellipse(118, 62, 53, 26);
        for (int hour = 0; hour < 12; hour++)
        {
            var (x, y) = (Math.Sin(hour * Math.PI / 6), Math.Cos(hour * Math.PI / 6) / 2);
            dial -= c.Stroke(1.6, (118 + 44 * x, 62 + 44 * y), (118 + 50 * x, 62 + 50 * y));
        }
        return dial;
    });

    private static readonly Func<double, double, bool> handsOnFloor = Painted(c => c.Stroke(2.2, (118, 62), (118, 42)) | c.Stroke(2.2, (118, 62), (144, 70))
        | c.Ellipse(118, 62, 6, 3));

    /// <summary>Lanes that run round the kitchen's corner, and a start.</summary>
    private static Ink Track(double a, double b)
    {
        double lane = Math.Max(a - 150, b - 90);
        return lane is < 2 or > 58 || Unit(lane, 15) == 0 ? Cream[4] : Math.Abs(a - 118) < 5 && b > 90 ? Unit(a / 3 + Unit(b / 3), 2) == 0 ? Sumi[2] : Cream[4]
            : Unit(lane / 15) % 2 == 0 ? Shu[3] : Shu[4];
    }

    private static Canvas Dial()
    {
        var c = new Canvas(21, 21);
        c.Fill(c.Disc(10.5, 10.5, 10.4), Shu[2]);
        c.Fill(c.Disc(10.5, 10.5, 8.4), Cream[4]);
        c.Fill(c.Stroke(.9, (10.5, 10.5), (10.5, 4)) | c.Stroke(.9, (10.5, 10.5), (15, 10.5)), Sumi[1]);
        c.Line();
        return c;
    }

    private static void Hourglass(Solids solids, double a, double b, double foot)
    {
        solids.Drum(a, b, 7, 7, foot, foot + 3, Round(Cedar));
        solids.Drum(a, b, 6, 1.4, foot + 3, foot + 13, (face, x, y, h) => Round(h < 6 ? Amber : Steel)(face, x, y, h).Lighter());
        solids.Drum(a, b, 1.4, 6, foot + 13, foot + 23, (face, x, y, h) => Round(h < 5 ? Amber : Steel)(face, x, y, h).Lighter());
        solids.Drum(a, b, 7, 7, foot + 23, foot + 26, Round(Cedar));
    }

    private static Stamp Cone() => Thing(40, solids =>
    {
        solids.Box(8, 22, 8, 22, 0, 2, Sides(Shu));
        solids.Drum(15, 15, 5.4, 1, 2, 24, (face, a, b, h) => Round(h is > 7 and < 14 ? Cream : Shu)(face, a, b, h).Lighter());
    });

    // ---------------------------------------------------------------- Stand & Go

    /// <summary>Clogs as tall as a man, footprints that tell where to stand, and no kind word for chairs.</summary>
    private static RivalHouse StandAndGo() => new()
    {
        Floor = Room((a, b) => soleOnFloor(a, b) ? Indigo[3] : Checked(a, b) ? Cream[3] : Hinoki[4], (a, b) => Footprint(a, b) ? Amber[4] : Planks(Cedar[3])(a, b)),
        Wall = _ => Panelled(Cedar, Indigo, (face, along, h) => h is > 14 and < 31 && Unit(along, 30) is > 4 and < 26 && NoChair(Unit(along, 30) - 7,
            29 - h) is { IsNone: false } ink ? ink : Hinoki[Unit(along, 30) is > 4 and < 26 && h is > 13 and < 32 ? 4 : 3]),
        Kerb = Boards(Indigo, Amber),
        Hung = (side, isKitchen) => Stack(side, isKitchen, Cedar, Indigo, Amber),
        Crown = side =>
        {
            side.Cutout(2, -2, 35, Clog(1, Shu));
            side.Cutout(16, -2, 35, Clog(1, Indigo));
        },
        Tower = (solids, a, b, isSign) => solids.Box(a - 4, a + 4, b - 4, b + 4, 0, isSign ? 60 : 44, Sides(Cedar)),
        Gate = side =>
        {
            side.Box(-8, -1, -2, 8, 0, 38, Sides(Cedar));
            side.Box(31, 38, -2, 8, 0, 38, Sides(Cedar));
            side.Box(-16, 46, -3, 10, 38, 44, Sides(Hinoki));
            side.Cutout(-5, 1, 43, Clog(1.5, Shu));
            side.Cutout(16, 1, 43, Clog(1.5, Shu));
            Curtain(side, 38, Indigo, foot);
        },
        Counter = (Indigo, Hinoki, Cedar),
        Table = (Hinoki, Cedar),
        Cushion = Indigo,
        Beside = [() => Flag(Indigo, foot), Clogs, NoSitting, Clogs, NoSitting, .. Behind(() => Flag(Indigo, foot), () => Flag(Amber, foot))],
    };

    private static readonly string[] foot = ["w.w......", "w.w.w....", "....w.w..", ".www..w..", "wwwww....", "wwwwww...", ".wwwww...", "..wwww...", "..www....",
        "..www...."];

    private static readonly Func<double, double, bool> soleOnFloor = Painted(c => c.Ellipse(162, 68, 17, 9) | c.Polygon((164, 59), (112, 50), (108, 79), (160, 77))
        | c.Ellipse(110, 65, 21, 15) | c.Ellipse(80, 51, 9, 5) | c.Ellipse(72, 60, 6, 3.6) | c.Ellipse(70, 68, 5.4, 3.2) | c.Ellipse(72, 76, 5, 3)
        | c.Ellipse(78, 83, 4.6, 2.8));

    /// <summary>A left and a right sole on each cell.</summary>
    private static bool Footprint(double a, double b)
    {
        var (x, y) = a > 150 && b < 150 ? (b % 30, a % 30) : (a % 30, (b - 90) % 30);
        return Math.Min(Sole(x - 10, y - 13), Sole(x - 20, y - 17)) < 1;

        static double Sole(double x, double y) => Math.Min(Far(x / 3.4, (y + 3) / 5, 0, 0), Far(x / 2.6, (y - 5) / 2.8, 0, 0));
    }

    /// <summary>A chair with a stroke through it.</summary>
    private static Ink NoChair(double x, double y) => x is < 0 or > 15 || y is < 0 or > 15 ? Ink.None
        : Math.Abs(x - y) < 1.3 || Far(x, y, 7.5, 7.5) is > 6 and < 7.8 ? Shu[2]
        : x is > 4 and < 6 && y is > 2 and < 13 || y is > 7 and < 9 && x is > 4 and < 12 || x is > 10 and < 12 && y is > 7 and < 13 ? Sumi[2] : Ink.None;

    /// <summary>A wooden clog that stands on its heel.</summary>
    private static Canvas Clog(double scale, Ramp strap)
    {
        var c = new ScaledCanvas((int)(13 * scale), (int)(23 * scale), 0, 0, scale);
        c.Fill(c.Ellipse(6.5, 6.5, 6.2, 6.4) | c.Ellipse(6.5, 16.5, 6, 6.4) | c.Rectangle(.5, 6, 12, 11), Hinoki[3]);
        c.Fill(c.Stroke(.8, (11.4, 7), (11.4, 17)), Hinoki[2]);
        c.Fill(c.Stroke(1.1, (2, 14), (3.4, 8), (6.5, 5), (9.6, 8), (11, 14)), strap[2]);
        c.Line();
        return c;
    }

    private static Stamp Clogs()
    {
        var clog = Clog(1.5, Shu).ToPicture();
        return new(new Picture(2 * clog.Width + 1, clog.Height + 4).Put(clog, 0, 0).Put(clog, clog.Width + 1, 4), clog.Width, clog.Height + 1);
    }

    private static Stamp NoSitting()
    {
        var c = new Canvas(20, 44);
        c.Box(9, 16, 2, 26, Cedar[2]);
        c.Box(1, 1, 18, 18, Cream[4]);
        for (int i = 0; i < 256; i++)
        {
            var ink = NoChair(i % 16, i / 16);
            if (!ink.IsNone)
            {
                c.Box(2 + i % 16, 2 + i / 16, 1, 1, ink);
            }
        }
        c.Line();
        return new Stamp(c.ToPicture(), 10, 41);
    }

    // ---------------------------------------------------------------- Madam Escalator's

    /// <summary>Steps go up and down all walls under a black handrail, and nobody stops on them.</summary>
    private static RivalHouse Escalator() => new()
    {
        Floor = Room((a, b) => arrowOnFloor(a, b) ? Sakura[2] : Checked(a, b) ? Cream[4] : Sakura[4],
            (a, b) => Unit(a > 150 && b < 90 ? b : a, 15) is var x && x < 2 ? Amber[3] : Unit(a > 150 && b < 90 ? a : b, 3) == 0 ? Steel[2] : Steel[x < 4 ? 4 : 3]),
        Wall = _ => Front(Steel[3], (along, h) => h < 9 ? Steel[Unit(along, 3) == 0 ? 1 : 2] : h < 11 ? Amber[3] : h > 32 ? Sumi[2] : Unit(along, 15) == 0 ? Cream[3]
            : Sakura[Unit(along - h, 15) < 3 ? 4 : 3]),
        Kerb = (face, a, b, h) => face == Face.Top ? Sumi[2] : h > 6 ? Sumi[1] : Sakura[Unit(face == Face.Left ? a : b, 15) == 0 ? 1 : Lit(face) + 1],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Sakura, Steel, Amber),
        Crown = side =>
        {
            for (int step = 0; step < 6; step++)
            {
                int high = 4 * Math.Min(step, 6 - step) + 3;
                side.Box(5 * step, 5 * step + 5, -6, 0, 36, 36 + high, (face, _, _, h) => face == Face.Top || h > high - 1.5 ? Amber[3] : Steel[Unit(h, 2) == 0 ? 1 : 2]);
            }
        },
        Tower = (solids, a, b, isSign) =>
        {
            solids.Drum(a, b, 6, 6, 0, isSign ? 60 : 50, (face, x, y, h) => Round(Unit(h, 12) < 2 ? Amber : Sakura)(face, x, y, h).Lighter());
            if (!isSign)
            {
                Hat(solids, a, b, 50);
            }
        },
        Gate = side =>
        {
            // One flight up, one down, and the door under the landing.
            for (int step = 0; step < 6; step++)
            {
                foreach (int along in (ReadOnlySpan<int>)[-5 * step - 6, 5 * step + 31])
                {
                    int high = 42 - 7 * step;
                    side.Box(along, along + 5, -1, 9, 0, high, (face, x, _, h) => face == Face.Top || h > high - 2 ? Amber[3] : Steel[Unit(h, 7) == 0 ? 1 : 2]);
                    side.Box(along, along + 5, 8, 10, high, high + 9, (face, _, _, h) => h > 6 ? Sumi[1] : Sakura[Lit(face) + 1], false);
                }
            }
            side.Box(-1, 31, -1, 9, 38, 42, Sides(Steel));
            Curtain(side, 38, Sakura, up);
            side.Box(-1, 31, 8, 10, 42, 51, (face, _, _, h) => h > 6 ? Sumi[1] : Sakura[Lit(face) + 1], false);
        },
        Counter = (Sakura, Cream, Steel),
        Table = (Cream, Steel),
        Cushion = Sakura,
        Beside = [() => Flag(Sakura, up), HatBoxes, null, HatBoxes, null, .. Behind(() => Flag(Sakura, up), () => Flag(Amber, up))],
    };

    private static readonly string[] up = ["......www", ".......ww", "....www.w", "....w....", "..www....", "..w......", "www......"];

    private static readonly Func<double, double, bool> arrowOnFloor = Painted(c => c.Polygon((60, 84), (60, 74), (84, 74), (84, 64), (108, 64), (108, 54), (132, 54),
        (132, 44), (156, 44), (156, 38), (178, 49), (156, 60), (156, 54), (142, 54), (142, 64), (118, 64), (118, 74), (94, 74), (94, 84)));

    private static void Hat(Solids solids, double a, double b, double foot)
    {
        solids.Drum(a, b, 11, 11, foot, foot + 2, Round(Amber));
        solids.Drum(a, b, 6, 5, foot + 2, foot + 10, (face, x, y, h) => Round(h < 3 ? Sumi : Amber)(face, x, y, h));
    }

    private static Stamp HatBoxes() => Thing(60, solids =>
    {
        solids.Drum(15, 15, 11, 11, 0, 13, (face, a, b, h) => Round(Unit((a - b) * 4, 2) == 0 ? Cream : Sakura)(face, a, b, h).Lighter());
        solids.Drum(15, 15, 8, 8, 13, 23, (face, a, b, h) => Round(h > 7 ? Shu : Sakura)(face, a, b, h).Lighter());
        Hat(solids, 15, 15, 23);
    });

    // ---------------------------------------------------------------- Last Train

    /// <summary>A carriage that goes nowhere any more: lit windows, a platform, and signals that say stay.</summary>
    private static RivalHouse LastTrain() => new()
    {
        Floor = Room((a, b) => moonOnFloor(a, b) ? Amber[4] : Checked(a, b) ? Indigo[2] : Indigo[3], Platform),
        Wall = _ => Front(Steel[1], (along, h) => h < 5 ? Sumi[1] : h is > 10 and < 14 ? Amber[3] : h < 17 || h > 30 || Unit(along, 15) < 3 ? Indigo[h > 32 ? 1 : 2]
            : Unit(along, 15) is 3 or 14 || h is < 18 or > 29 ? Steel[3] : h < 22 && Unit(along, 15) is > 5 and < 12 ? Cedar[3] : Amber[4]),
        Kerb = (face, a, b, h) => face == Face.Top ? Amber[3] : h > 7 ? Amber[Lit(face)] : Stone[Unit(face == Face.Left ? a : b, 15) == 0 ? 1 : Lit(face)],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Indigo, Cedar, Amber),
        Crown = side =>
        {
            side.Box(0, 30, -9, 1, 36, 39, Sides(Steel), false);
            side.Box(7, 23, -7, -1, 39, 43, (face, along, _, _) => face == Face.Left && Unit(along, 3) == 0 ? Steel[0] : Steel[Lit(face)]);
            side.Box(0, 30, -4, -3, 52, 53, (_, _, _, _) => Sumi[1], false);
        },
        Tower = (solids, a, b, isSign) =>
        {
            solids.Box(a - 2, a + 2, b - 2, b + 2, 0, 62, Sides(Sumi));
            if (!isSign)
            {
                Signal(solids, a, b, 36);
            }
        },
        Gate = side =>
        {
            // The barrier is up, and will stay so until morning.
            Posts(side, 38, (face, _, _, h) => Unit(h, 12) < 6 ? Amber[Lit(face)] : Sumi[Lit(face)], Sides(Sumi));
            Curtain(side, 38, Indigo, moon);
            side.Box(-10, 40, 0, 4, 41, 52, Front(Sumi[2], (along, h) => along is > 15 and < 35 && h is > 3 and < 8 ? Unit(along, 4) == 3 ? Sumi[1] : Amber[3]
                : Sumi[1]));
            side.Box(43, 46, 1, 4, 0, 74, (face, _, _, h) => Unit(h, 12) < 6 ? Shu[Lit(face)] : Cream[Bright(face)]);
            side.Ball(-5, 5, 47, 4, 8, Glow(Shu));
            side.Ball(3, 5, 47, 4, 8, Glow(Shu));
        },
        Counter = (Indigo, Amber, Steel),
        Table = (Hinoki, Steel),
        Cushion = Amber,
        Beside = [Lights, () => Stand(Amber), Lights, () => Stand(Amber), Lights, .. Behind(Lights, () => Flag(Indigo, moon))],
    };

    private static readonly string[] moon = ["..www....", ".ww......", "ww.......", "ww.....w.", "ww....www", "www....w.", ".www..ww.", "..wwwww.."];

    private static readonly Func<double, double, bool> moonOnFloor = Painted(c => (c.Ellipse(116, 62, 46, 23) - c.Ellipse(134, 56, 38, 19))
        | c.Polygon([.. Star(0, 0, 14).Select(point => (150 + point.X, 58 + point.Y / 2))]));

    /// <summary>Asphalt, the yellow line one waits behind, and the rails before it.</summary>
    private static Ink Platform(double a, double b)
    {
        double far = Math.Max(a - 150, b - 90), along = a - 150 > b - 90 ? b : a;
        return far is > 40 and < 44 ? Unit(along, 3) == 0 ? Amber[2] : Amber[4] : far < 44 ? Unit(along, 30) == 0 || Unit(far, 15) == 0 ? Steel[2] : Steel[3]
            : far is > 47 and < 49 or > 55 and < 57 ? Steel[4] : Unit(along, 6) < 3 ? Cedar[2] : Stone[1];
    }

    private static void Signal(Solids solids, double a, double b, double foot)
    {
        solids.Box(a - 5, a + 5, b - 4, b + 4, foot, foot + 25, (face, x, _, h) => face == Face.Left && Far(x, h % 8, 5, 4.4) < 3 ? h > 16 ? Shu[3]
            : h > 8 ? Amber[3] : Teal[4] : Sumi[Lit(face) - 1]);
    }

    private static Stamp Lights() => Thing(70, solids =>
    {
        solids.Box(10, 20, 10, 20, 0, 3, Sides(Stone));
        solids.Box(14, 16, 14, 16, 3, 26, Sides(Sumi));
        Signal(solids, 15, 15, 26);
    });
}
