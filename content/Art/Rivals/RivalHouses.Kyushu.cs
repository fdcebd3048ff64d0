using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

public static partial class RivalHouses
{
    // ---------------------------------------------------------------- Smoke & Son

    /// <summary>Chimneys all round, a large one and a small one each time, and both smoke.</summary>
    private static RivalHouse SmokeAndSon() => new()
    {
        Floor = Room((a, b) => flameOnFloor(a, b) ? Amber[3] : fireOnFloor(a, b) ? Shu[2] : Checked(a, b) ? Stone[3] : Stone[2],
            Runner(Shu, (a, b) => Bricks(a, b) ? Stone[2] : Unit(Unit(a / 15) + 2 * Unit(b / 8), 5) == 0 ? Stone[3] : Steel[3])),
        Wall = _ => Front(Stone[3], (along, h) => h > 32 ? Stone[2] : Math.Abs(along - 15) < 6 && h is > 4 and < 15 ? h > 8 - 3 * Math.Sin(along * 1.4) ? Sumi[1]
            : Amber[h < 7 ? 4 : 2] : Bricks(along, h) ? Shu[0] : Unit(Unit(along / 15) + 2 * Unit(h / 8), 5) == 0 ? Cedar[2] : Shu[1]),
        Kerb = (face, a, b, h) => face == Face.Top ? Stone[3] : Bricks(face == Face.Left ? a : b, h) ? Shu[0] : Shu[face == Face.Left ? 2 : 1],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Cedar, Stone, Sumi),
        Crown = side =>
        {
            Chimney(side.Solids, side.At(9, -1), 36, 4.4, 13);
            Chimney(side.Solids, side.At(22, -1), 36, 2.6, 7);
        },
        Tower = (solids, a, b, isSign) =>
        {
            if (isSign)
            {
                solids.Drum(a, b, 6, 5, 0, 60, (face, x, y, h) => Bricks(6 * (x - y), h) ? Shu[0] : Round(Shu)(face, x, y, h).Darker());
                return;
            }
            Chimney(solids, (a, b), 0, 9, 58);
        },
        Gate = side =>
        {
            // The mouth of a kiln.
            Chimney(side.Solids, side.At(-10, 2), 0, 6, 48);
            Chimney(side.Solids, side.At(40, 2), 0, 5, 34);
            side.Box(-6, 36, 0, 5, 26, 44, (face, along, _, h) => face == Face.Left && Far(along, h * 1.4, 21, -6) < 20 ? Ink.None : Bricks(along, h) ? Shu[0]
                : Shu[face == Face.Top ? 3 : Lit(face) - 1]);
            side.Picture(-1, 2, 34, Signed(33, 14, puffs), Letters.Common.With(".Iil.", Sumi));
        },
        Counter = (Shu, Hinoki, Sumi),
        Table = (Hinoki, Sumi),
        Cushion = Stone,
        Beside = [() => Flag(Shu, puffs), () => Stove(1.2), () => Stove(.8), () => Stove(1.2), () => Stove(.8),
            .. Behind(() => Thing(90, solids => Chimney(solids, (15, 15), 0, 7, 50)), () => Thing(90, solids => Chimney(solids, (15, 15), 0, 4, 40)))],
    };

    private static readonly string[] puffs = ["..ww.......", ".wwww..ww..", "wwwwwwwwww.", ".wwwwwwwwww", "..ww.wwwww.", "......ww..."];

    private static readonly Func<double, double, bool> fireOnFloor = Painted(c => c.Polygon((118, 30), (134, 50), (144, 44), (156, 68), (140, 86), (118, 90),
        (96, 86), (80, 68), (94, 48), (104, 54)));

    private static readonly Func<double, double, bool> flameOnFloor = Painted(c => c.Polygon((118, 56), (132, 70), (128, 84), (118, 88), (106, 84), (104, 70)));

    /// <summary>The joints of bricks of 15 x 8 units.</summary>
    private static bool Bricks(double along, double h) => Unit(h, 8) == 0 || Unit(along + Unit(h / 8, 2) * 7, 15) == 0;

    private static void Chimney(Solids solids, (double A, double B) at, double foot, double radius, double high)
    {
        var (a, b) = at;
        solids.Drum(a, b, radius, radius * .85, foot, foot + high, (face, x, y, h) => Unit(h, 4) == 0 ? Shu[0] : Round(Shu)(face, x, y, h));
        solids.Drum(a, b, radius * 1.2, radius * 1.2, foot + high, foot + high + 3, (face, x, y, h) => face == Face.Top ? Sumi[0] : Round(Stone)(face, x, y, h));
        solids.Ball(a, b, foot + high + 3 + radius, radius, radius * 1.6, Globe(Steel));
        solids.Ball(a + radius * .6, b - radius * .6, foot + high + 3 + radius * 2.4, radius * 1.2, radius * 1.9, Globe(Steel));
    }

    private static Stamp Stove(double size) => Thing(70, solids =>
    {
        solids.Drum(15, 15, 10 * size, 9 * size, 0, 18 * size,
            (face, a, b, h) => a + b > 0 && Math.Abs(a - b) < .6 && h > 3 * size && h < 11 * size ? h < 7 * size ? Amber[4] : Shu[2]
            : Bricks(10 * (a - b), h) ? Shu[0] : Round(Shu)(face, a, b, h));
        Chimney(solids, (15, 15), 18 * size, 3 * size, 10 * size);
    });

    // ---------------------------------------------------------------- Refill Rin's

    /// <summary>Nobody has ever cleared away a bowl here: they hold up the roof.</summary>
    private static RivalHouse RefillRin() => new()
    {
        Floor = Room((a, b) => againOnFloor(a, b) ? Shu[2] : Checked(a, b) ? Amber[4] : Cream[4],
            Runner(Shu, (a, b) => Far(a % 30, b % 30, 15, 15) is var far && far is > 9 and < 12 ? Shu[3] : far < 9 ? Amber[4] : Hinoki[4])),
        Wall = _ => Front(Shu[3], (along, h) => h > 32 ? Shu[2] : h < 9 ? Shu[Unit(along, 6) == 0 ? 1 : 2]
            : Unit(h, 6) is var up && Math.Abs(along % 15 - 7.5) < 3 + up * .6 ? up == 5 ? Cream[4] : (Unit(along / 15 + h / 6, 2) == 0 ? Amber : Shu)[3] : Cream[3]),
        Kerb = (face, a, b, h) => face == Face.Top ? Cream[4] : Far((face == Face.Left ? a : b) % 10, h, 5, 9) < 4.4 ? Cream[Bright(face)] : Shu[Lit(face)],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Hinoki, Shu, Cream),
        Crown = side =>
        {
            Bowls(side.Solids, side.At(6, -1), 36, 4, 5);
            Bowls(side.Solids, side.At(15, -2), 36, 4, 2);
            Bowls(side.Solids, side.At(24, -1), 36, 4, 4);
        },
        Tower = (solids, a, b, isSign) => Bowls(solids, (a, b), 0, 9, isSign ? 9 : 11),
        Gate = side =>
        {
            Bowls(side.Solids, side.At(-8, 2), 0, 8, 7);
            Bowls(side.Solids, side.At(38, 2), 0, 8, 7);
            side.Box(-14, 44, 0, 4, 42, 45, Sides(Shu));
            Curtain(side, 42, Shu, again);
            Bowls(side.Solids, side.At(-8, 2), 45, 6, 2);
            Bowls(side.Solids, side.At(15, 2), 45, 9, 3);
            Bowls(side.Solids, side.At(38, 2), 45, 6, 4);
        },
        Counter = (Shu, Amber, Hinoki),
        Table = (Cream, Hinoki),
        Cushion = Amber,
        Beside = [() => Flag(Shu, again), () => Thing(90, solids => Bowls(solids, (15, 15), 0, 9, 7)), () => Thing(90, solids => Bowls(solids, (15, 15), 0, 8, 3)),
            () => Thing(90, solids => Bowls(solids, (15, 15), 0, 9, 9)),
            () => Thing(90, solids => Bowls(solids, (15, 15), 0, 8, 4)),
            .. Behind(() => Thing(110, solids => Bowls(solids, (15, 15), 0, 8, 12)), () => Flag(Amber, again))],
    };

    private static readonly string[] again = ["....w......", "...ww......", "..wwwwwww..", "...ww....w.", "....w.....w", "w.........w", "w.........w", ".w.......w.",
        "..wwwwwww.."];

    private static readonly Func<double, double, bool> againOnFloor = Painted(c => ((c.Ellipse(118, 62, 46, 23) - c.Ellipse(118, 62, 36, 17))
        - c.Polygon((118, 62), (150, 30), (200, 44))) | c.Polygon((132, 30), (162, 44), (128, 54)));

    /// <summary>Stacked in a hurry: no two stand quite on each other.</summary>
    private static void Bowls(Solids solids, (double A, double B) at, double foot, double radius, int count)
    {
        var (a, b) = at;
        for (int i = 0; i < count; i++)
        {
            double high = radius * .7, x = a + i * 5 % 3 - 1, y = b + i * 2 % 3 - 1;
            var ramp = (i % 4) switch { 0 => Shu, 1 => Cream, 2 => Amber, _ => Indigo };
            solids.Drum(x, y, radius * .6, radius, foot + i * high, foot + (i + 1) * high,
                (face, p, q, h) => face == Face.Top ? Cream[Far(p, q, 0, 0) > .75 ? 4 : 3] : h > high - 1.5 ? Cream[4] : Round(ramp)(face, p, q, h));
        }
    }

    // ---------------------------------------------------------------- Sponge-Cake Consulate

    /// <summary>Its walls are cake, cut with a ruler, and its columns are of cream.</summary>
    private static RivalHouse CakeConsulate() => new()
    {
        Floor = Room((a, b) => berryOnFloor(a, b) ? Shu[2] : plateOnFloor(a, b) ? Cream[4] : Checked(a, b) ? Indigo[4] : Cream[3],
            Runner(Indigo, (a, b) => Checked(a, b) ? Cream[4] : Amber[4])),
        Wall = _ => (face, along, _, h) => face == Face.Top ? Cedar[2] : h > 30 ? Cedar[h > 32 ? 1 : 2] : h < 3 ? Cedar[2] : h is > 15 and < 19 ? Cream[4]
            : Unit(5 * Unit(along) + 9 * Unit(h), 17) == 0 ? Amber[2] : Amber[Unit(3 * Unit(along) + 5 * Unit(h), 11) == 0 ? 4 : 3],
        Kerb = (face, a, b, h) => face == Face.Top ? Cedar[2] : h > 7 ? Cedar[Lit(face) - 1]
            : Unit(5 * Unit(face == Face.Left ? a : b) + 9 * Unit(h), 17) == 0 ? Amber[1] : Amber[Lit(face)],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Cedar, Indigo, Amber),
        Crown = side =>
        {
            Swirl(side.Solids, side.At(8, -1), 36, 6);
            Swirl(side.Solids, side.At(23, -1), 36, 6);
        },
        Tower = (solids, a, b, isSign) =>
        {
            solids.Drum(a, b, 7, 7, 0, isSign ? 60 : 46, (face, x, y, h) => Unit(h, 16) < 4 ? Round(Cream)(face, x, y, h).Lighter()
                : Round(Amber)(face, x, y, h).Lighter());
            if (!isSign)
            {
                Swirl(solids, (a, b), 46, 8);
            }
        },
        Gate = side =>
        {
            foreach (int along in (ReadOnlySpan<int>)[-12, -4, 34, 42])
            {
                side.Drum(along, 3, 3.4, 3, 0, 36, (face, x, y, h) => Unit(h + (x - y) * 3, 7) < 2 ? Sakura[4] : Round(Cream)(face, x, y, h).Lighter());
            }
            side.Box(-17, 47, -2, 8, 36, 40, (face, _, _, _) => Amber[Bright(face)]);
            Curtain(side, 36, Indigo, cake);
            Slopes(side, -17, 47, -2, 8, 40, Cedar, 1.2);
            Swirl(side.Solids, side.At(15, 3), 46, 8);
        },
        Counter = (Amber, Cedar, Cedar),
        Table = (Cream, Cedar),
        Cushion = Indigo,
        Beside = [() => Flag(Indigo, cake), PieceOfCake, Teapot, PieceOfCake, Teapot, .. Behind(() => Flag(Indigo, cake), () => Flag(Amber, cake))],
    };

    private static readonly string[] cake = ["....ww.....", "....ww.....", "wwwwwwwwwww", "w.........w", "wwwwwwwwwww", "w.........w", "wwwwwwwwwww"];

    private static readonly Func<double, double, bool> plateOnFloor = Painted(c => c.Ellipse(118, 62, 52, 26)
        - (c.Ellipse(118, 62, 44, 21) - c.Ellipse(118, 62, 41, 19)));

    private static readonly Func<double, double, bool> berryOnFloor = Painted(c => c.Ellipse(118, 60, 17, 9) | c.Polygon((101, 60), (135, 60), (118, 78)));

    /// <summary>Cream from the bag, with a cherry.</summary>
    private static void Swirl(Solids solids, (double A, double B) at, double foot, double radius)
    {
        var (a, b) = at;
        solids.Ball(a, b, foot + radius * .4, radius, radius * 1.1, Globe(Cream));
        solids.Ball(a, b, foot + radius, radius * .7, radius * .9, Globe(Cream));
        solids.Ball(a, b, foot + radius * 1.7, radius * .46, radius, Globe(Shu));
    }

    private static Stamp PieceOfCake() => Thing(50, solids =>
    {
        solids.Drum(15, 15, 13, 15, 0, 2, (face, a, b, h) => face == Face.Top ? Cream[4] : Indigo[2]);
        solids.Box(6, 24, 8, 22, 2, 20, (face, a, b, h) => face == Face.Top || h > 15 ? Cedar[face == Face.Top ? 2 : 1] : h is > 7 and < 10 ? Cream[4]
            : Amber[Bright(face)]);
        Swirl(solids, (15, 15), 20, 5);
    });

    /// <summary>Tea first, then whatever it is about.</summary>
    private static Stamp Teapot()
    {
        var c = new Canvas(40, 34);
        c.Body(c.Stroke(2.4, (28, 22), (34, 18), (36, 9)), Indigo[2]);
        c.Body(c.Stroke(2, (10, 14), (3, 16), (4, 24), (11, 26)), Indigo[2]);
        c.Body(c.Ellipse(19, 21, 11.6, 10.4), Cream[3]);
        c.Fill(c.Ellipse(19, 22, 11, 3), Indigo[3]);
        c.Body(c.Ellipse(19, 10, 7, 2.6) | c.Disc(19, 6, 2.6), Indigo[2]);
        c.Line();
        return new Stamp(c.ToPicture(), 19, 30);
    }

    // ---------------------------------------------------------------- The stall without a curtain

    /// <summary>Bare boards, crates to sit on, one lantern. There is a beam for a curtain.</summary>
    private static RivalHouse BareStall() => new()
    {
        Floor = (a, b) =>
        {
            double near = Math.Min(Far(a, b, 196, 75), Far(a, b, 80, 45) - 12);
            var ground = IsKitchen(a, b) ? Planks(Cedar[3])(a, b) : Unit(5 * Unit(a / 2) + 7 * Unit(b / 2), 19) == 0 ? Stone[1] : Stone[2];
            return near < 26 ? ground.Lighter() : ground;
        },
        Wall = _ => (face, along, _, h) => Unit(along, 10) is 9 || h > 31 + 4 * (Unit(along / 10) * 2 % 3) ? Ink.None : face == Face.Top ? Cedar[3]
            : Unit(h, 12) is 5 ? Cedar[0] : Cedar[(Unit(along, 10) < 2 ? 3 : 2) - Unit(along / 10, 2)],
        Kerb = (face, a, b, h) => h > 5 ? Ink.None : face == Face.Top ? Cedar[3] : Unit(face == Face.Left ? a : b, 15) == 0 ? Cedar[0] : Cedar[Lit(face) - 1],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Cedar, Steel, Hinoki),
        Tower = (solids, a, b, isSign) => solids.Box(a - 2, a + 2, b - 2, b + 2, 0, isSign ? 60 : 44, Sides(Cedar)),
        Gate = side =>
        {
            Posts(side, 38, Sides(Cedar), Sides(Cedar));
            side.Box(44, 46, 2, 4, 36, 41, Sides(Sumi));
            side.Box(38, 46, 2, 4, 39, 41, Sides(Sumi));
            Paper(side, 45, 3, 27, Shu, 8, 20);
        },
        Counter = (Cedar, Hinoki, Cedar),
        Table = (Hinoki, Cedar),
        Cushion = Cedar,
        Beside = [Crates, Crates, Handcart],
    };

    private static Stamp Crates() => Thing(50, solids =>
    {
        Surface crate(Ramp ramp) => (face, a, b, h) => face == Face.Top ? Unit(a, 5) < 3 && Unit(b, 5) < 3 ? Sumi[2] : ramp[3]
            : h is > 5 and < 8 && (face == Face.Left ? a : b) is > 5 and < 11 ? Sumi[1] : ramp[Lit(face)];
        solids.Box(6, 23, 6, 22, 0, 11, crate(Amber));
        solids.Box(7, 24, 7, 23, 11, 22, crate(Shu));
    });

    /// <summary>With it he came, and with it he will go.</summary>
    private static Stamp Handcart() => Thing(70, solids =>
    {
        solids.Box(2, 28, 6, 24, 8, 24, (face, a, b, h) => face == Face.Top ? Hinoki[4] : Unit(face == Face.Left ? a : b, 6) == 0 ? Cedar[1] : Cedar[Lit(face)]);
        solids.Box(3, 5, 7, 9, 24, 46, Sides(Cedar));
        solids.Box(25, 27, 7, 9, 24, 46, Sides(Cedar));
        solids.Box(25, 27, 21, 23, 24, 46, Sides(Cedar));
        solids.Box(3, 5, 21, 23, 24, 46, Sides(Cedar));
        new Roof(Cedar) { Slope = .5, Overhang = 2 }.Build(solids, 0, 30, 4, 26, 46);
        solids.Drum(10, 14, 5, 6, 24, 32, Pot(Steel, Amber));
        solids.Ball(8, 24, 7, 6, 14, (face, a, b, h) => Far(a - b, h * 1.4, 0, 0) is var far && far > 1.1 || far < .3 ? Sumi[1] : Hinoki[2]);
    });
}
