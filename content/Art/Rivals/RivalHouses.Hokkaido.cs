using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

public static partial class RivalHouses
{
    private static readonly Func<double, double, bool> crystalOnFloor = Painted(c =>
    {
        var mask = c.Ellipse(120, 58, 7, 3.5);
        for (int i = 0; i < 6; i++)
        {
            double x = Math.Cos(i * Math.PI / 3), y = Math.Sin(i * Math.PI / 3) / 2;
            mask |= c.Stroke(1.8, (120, 58), (120 + 50 * x, 58 + 50 * y));
            foreach (double turn in (double[])[-.7, .7])
            {
                double dx = Math.Cos(i * Math.PI / 3 + turn), dy = Math.Sin(i * Math.PI / 3 + turn) / 2;
                mask |= c.Stroke(1.5, (120 + 29 * x, 58 + 29 * y), (120 + 29 * x + 16 * dx, 58 + 29 * y + 16 * dy));
            }
        }
        return mask;
    });

    private static readonly string[] Crystal =
    [
        "....w....",
        ".w..w..w.",
        "..w.w.w..",
        "...www...",
        "wwwwwwwww",
        "...www...",
        "..w.w.w..",
        ".w..w..w.",
        "....w....",
    ];

    /// <summary>Blocks of snow, a round door, and warm wood inside.</summary>
    private static RivalHouse SnowHut() => new()
    {
        Floor = (a, b) =>
        {
            if (IsKitchen(a, b))
            {
                return crystalOnFloor(a, b) ? Cream[4] : Checked(a, b) ? Indigo[4] : Steel[3];
            }
            double rug = Math.Max(Inside(a, b, 20, 192, 96, 142), Inside(a, b, 156, 206, 4, 86));
            bool joint = Unit(b, 6) == 5 || Unit(a, 30) == Unit(b / 6) * 11 % 30;
            return rug > 0 ? rug < 2 ? Cream[4] : rug < 5 ? Shu[2] : (Unit(a + b, 20) < 3 || Unit(a - b, 20) < 3) && rug > 7 ? Cream[4] : Shu[rug < 7 ? 3 : 2]
                : Cedar[joint ? 2 : 3];
        },
        Wall = _ => Snow,
        Kerb = (face, a, b, h) => face == Face.Top ? Cream[4] : Snow(face, face == Face.Left ? a : b, 0, h),
        Hung = (side, isKitchen) =>
        {
            side.Picture(isKitchen ? 3 : 5, 0, 29, isKitchen ? Props.OnWalls["menu strips"] : Props.OnWalls["window"], isKitchen ? null : House.Lamplight);
            Stack(side, isKitchen, Cedar, Steel, Cream);
        },
        Crown = side =>
        {
            foreach (var (along, radius) in (ReadOnlySpan<(double, double)>)[(5, 6), (15, 8), (25, 6)])
            {
                side.Ball(along, -1.5, 37, radius, 1.3 * radius, Globe(Cream).Brighter());
            }
            foreach (var (along, length) in (ReadOnlySpan<(int, int)>)[(3, 5), (8, 8), (14, 4), (20, 7), (26, 5)])
            {
                side.Drum(along, .8, .3, 1.1, 34 - length, 34, Round(Indigo).Brighter());
            }
        },
        Tower = (solids, a, b, isSign) =>
        {
            if (isSign)
            {
                solids.Drum(a, b, 5, 4, 0, 60, Round(Indigo).Brighter());
            }
            solids.Ball(a, b, b < 0 ? 34 : 26, b < 0 ? 19 : 13, b < 0 ? 52 : 42, (face, x, y, h) => Unit(h * 3 + 12) != Unit(h * 3 + 12.18) ? Steel[3]
                : Globe(Cream).Brighter()(face, x, y, h));
        },
        Gate = side =>
        {
            // Snowballs piled up to an arch, with a short curtain in it.
            for (int i = 0; i <= 10; i++)
            {
                double turn = i * Math.PI / 10;
                side.Ball(15 + 23 * Math.Cos(turn), 1.5, 7 + 30 * Math.Sin(turn), 7, 14, Globe(Cream).Brighter());
            }
            side.Box(-4, 34, 1, 3, 29, 31, Sides(Cedar));
            side.Picture(0, 3, 29, Cloth(31, 12, Shu));
        },
        OnGate = gate => gate.With(Lantern(Amber), 41, -20).With(Lantern(Amber), 1, 0),
        Counter = (Indigo, Cream, Steel),
        Table = (Hinoki, Cedar),
        Cushion = Amber,
        Beside = [() => Flag(Indigo, Crystal), () => Snowball(), () => Shovel(), () => Snowball(), () => Shovel(),
            .. Behind(() => Flag(Indigo, Crystal), () => Snowball())],
    };

    /// <summary>Blocks in rows, each half over the next.</summary>
    private static Ink Snow(Face face, double along, double other, double h) =>
        face == Face.Top ? Cream[4] : Unit(h, 9) == 0 || Unit(along + Unit(h / 9) % 2 * 7, 15) == 0 ? Steel[face == Face.Left ? 3 : 2] : face == Face.Left ? Cream[4]
            : Steel[4];

    private static Surface Brighter(this Surface surface) => (face, a, b, h) => surface(face, a, b, h) is var ink && ink.IsOf(Cream) && ink.Step == 1 ? Steel[3]
        : ink.IsOf(Cream) && ink.Step == 2 ? Steel[4] : ink.Lighter();

    private static Stamp Snowball()
    {
        var solids = new Solids(h: 60);
        solids.Ball(15, 15, 8, 10, 18, Globe(Cream).Brighter());
        solids.Ball(15, 15, 22, 7, 13, (face, a, b, h) => a + b > 0 && Math.Abs(Math.Abs((a - b) / 1.4142 + .2) - .35) < .14 && h is > 0 and < .35 ? Sumi[0]
            : a + b > 0 && Math.Abs((a - b) / 1.4142 + .2) < .16 && h is > -.3 and < 0 ? Shu[2] : Globe(Cream).Brighter()(face, a, b, h));
        solids.Drum(15, 15, 7, 5, 27, 32, Round(Shu));
        return solids.ToStamp().InTheMiddle().Trimmed();
    }

    /// <summary>He never lets it out of his sight.</summary>
    private static Stamp Shovel()
    {
        var solids = new Solids(h: 60);
        solids.Ball(15, 15, 2, 11, 13, Globe(Cream).Brighter());
        solids.Box(14, 16, 14, 16, 6, 40, Sides(Cedar));
        solids.Box(10, 20, 14, 16, 38, 41, Sides(Cedar));
        solids.Box(8, 22, 14, 16, 6, 20, Sides(Shu));
        return solids.ToStamp().InTheMiddle().Trimmed();
    }

    // ---------------------------------------------------------------- Baron Butter's

    /// <summary>White columns, potatoes in bronze, and butter that melts over every wall.</summary>
    private static RivalHouse ButterVilla() => new()
    {
        Floor = Room((a, b) => patOnFloor(a, b) ? Amber[4] : puddleOnFloor(a, b) ? Amber[3] : Checked(a, b) ? Cream[4] : Cream[3],
            Runner(Cedar, Checks(Hinoki[4], Cream[3]))),
        Wall = _ => Front(Amber[4], (along, h) => h > 30 - Melted(along) ? Amber[h > 32 - Melted(along) ? 4 : 3] : h < 5 ? Stone[3]
            : Unit(along, 15) < 5 ? Cream[Unit(along, 15) is 0 or 4 ? 3 : 4] : Hinoki[3]),
        Kerb = (face, a, b, h) => face == Face.Top ? Amber[4] : h > 6 - Melted(face == Face.Left ? a : b) / 3 ? Amber[Lit(face)] : Cream[Bright(face)],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Hinoki, Cream, Amber),
        Crown = side =>
        {
            side.Box(7, 23, -7, 2, 36, 42, (face, a, b, h) => Amber[Bright(face)]);
            side.Box(9, 15, -5, 0, 42, 46, (face, a, b, h) => Amber[Bright(face)]);
        },
        Tower = (solids, a, b, isSign) =>
        {
            Column(solids, a, b, isSign ? 60 : 46, 6);
            if (!isSign)
            {
                Potato(solids, a, b, 49);
            }
        },
        Gate = side =>
        {
            foreach (double along in (ReadOnlySpan<double>)[-12, -4, 34, 42])
            {
                side.Drum(along, 3, 3, 2.6, 0, 36, (face, x, y, h) => Round(Cream)(face, x, y, h).Lighter());
            }
            side.Box(-17, 47, -2, 8, 36, 40, (face, _, _, _) => Cream[Bright(face)]);
            Curtain(side, 36, Cedar, crown);
            Slopes(side, -17, 47, -2, 8, 40, Amber, 1.2);
        },
        Counter = (Cream, Amber, Hinoki),
        Table = (Amber, Hinoki),
        Cushion = Cedar,
        Beside = [() => Flag(Cedar, crown), Bust, null, Bust, null, .. Behind(Bust, () => Flag(Amber, crown))],
    };

    private static readonly string[] crown = ["....w....", "w...w...w", "ww.www.ww", "wwwwwwwww", "wwwwwwwww", ".........", "wwwwwwwww"];

    private static readonly Func<double, double, bool> patOnFloor = Painted(c => c.Polygon((116, 40), (150, 57), (118, 73), (84, 56)));

    private static readonly Func<double, double, bool> puddleOnFloor = Painted(c => c.Ellipse(116, 62, 52, 25) | c.Ellipse(150, 76, 24, 11) | c.Ellipse(74, 70, 20, 9));

    /// <summary>How far the butter has run down.</summary>
    private static double Melted(double along) => 3 + 3 * Math.Sin(along * Math.PI / 7.5) + 3 * Math.Sin(along * Math.PI / 5 + 1);

    private static void Column(Solids solids, double a, double b, double high, double radius)
    {
        solids.Drum(a, b, radius + 2, radius + 2, 0, 3, Round(Stone));
        solids.Drum(a, b, radius, radius - 1, 3, high - 3, (face, x, y, h) => Round(Cream)(face, x, y, h).At(Unit(x - y, 2) == 0 ? 3 : 4));
        solids.Drum(a, b, radius + 1, radius + 2, high - 3, high, Round(Amber));
    }

    /// <summary>With moustache and crown.</summary>
    private static void Potato(Solids solids, double a, double b, double foot)
    {
        solids.Ball(a, b, foot + 7, 8, 17, (face, x, y, h) => x + y > 0 && h is > -.5 and < -.2 && Math.Abs(x - y) < .9 ? Cedar[1]
            : x + y > 0 && h is > .1 and < .35 && Math.Abs(Math.Abs(x - y) - .5) < .16 ? Sumi[0] : Globe(Hinoki)(face, x, y, h));
        solids.Drum(a, b, 4, 5.4, foot + 14, foot + 19, (face, x, y, h) => face == Face.Top ? Shu[2] : Round(Amber)(face, x, y, h));
    }

    private static Stamp Bust() => Thing(80, solids =>
    {
        Column(solids, 15, 15, 22, 5);
        Potato(solids, 15, 15, 22);
    });

    // ---------------------------------------------------------------- Kelp Hut

    /// <summary>Driftwood and ropes, kelp hung up to dry on all sides, and a pot that is always on the fire.</summary>
    private static RivalHouse KelpHut() => new()
    {
        Floor = Room((a, b) => handleOnFloor(a, b) ? Hinoki[1] : lidOnFloor(a, b) ? Hinoki[Unit(a + b, 12) == 0 ? 2 : 3] : Checked(a, b) ? Teal[3] : Cream[3],
            Runner(Indigo, Planks(Hinoki[3]))),
        Wall = _ => Front(Cedar[3], (along, h) => Cedar[Unit(h, 6) == 0 || Unit(along + 11 * Unit(h / 6), 30) == 0 ? 1 : Unit(h / 6) % 2 == 0 ? 2 : 3]),
        Kerb = Boards(Cedar, Hinoki),
        Hung = (side, isKitchen) => Stack(side, isKitchen, Cedar, Teal, Cream),
        Crown = side =>
        {
            side.Box(3, 5, -2, 0, 36, 54, Sides(Cedar));
            side.Box(0, 30, -1, 1, 50, 52, Sides(Cedar), false);
            side.Box(0, 30, 1, 2, 20, 50, Kelp, false);
        },
        Tower = (solids, a, b, isSign) =>
        {
            solids.Drum(a, b, 4, 3, 0, 62, Round(Cedar));
            if (!isSign)
            {
                solids.Ball(a, b, 60, 8, 16, Net(Teal));
            }
        },
        Gate = side =>
        {
            Posts(side, 42, Sides(Cedar), Sides(Cedar));
            side.Box(-1, 32, 2, 3, 24, 42, Kelp, false);
            side.Ball(-4.5, 5, 28, 6, 12, Net(Teal));
            side.Ball(34.5, 5, 28, 6, 12, Net(Indigo));
            Slopes(side, -14, 44, -3, 8, 45, Hinoki, 1);
        },
        Counter = (Teal, Hinoki, Cedar),
        Table = (Hinoki, Cedar),
        Cushion = Indigo,
        Beside = [Kettle, Floats, Rack, Floats, Rack, .. Behind(Rack, () => Flag(Teal, wave))],
    };

    private static readonly Func<double, double, bool> lidOnFloor = Painted(c => c.Ellipse(118, 62, 54, 27));

    private static readonly Func<double, double, bool> handleOnFloor = Painted(c => c.Stroke(4, (84, 54), (152, 70))
        | (c.Ellipse(118, 62, 54, 27) - c.Ellipse(118, 61, 51, 24.6)));

    /// <summary>Long leaves in a row, no two of one length.</summary>
    private static Ink Kelp(Face face, double along, double other, double h)
    {
        int leaf = Unit(along / 6), x = Unit(along, 6), length = 16 + 7 * leaf % 13;
        return face != Face.Left || x > 4 || h < 30 - length || h < 32 - length && x is 0 or 4 ? Ink.None : x == 2 ? Leaf[1] : x == 0 ? Teal[2] : Teal[1];
    }

    /// <summary>A float of glass in a net.</summary>
    private static Surface Net(Ramp glass) => (face, a, b, h) => Math.Abs(h) < .12 || Math.Abs(Math.Abs(a - b) - .45) < .1 ? Hinoki[4] : Globe(glass)(face, a, b, h);

    private static Stamp Floats() => Thing(50, solids =>
    {
        solids.Ball(11, 13, 8, 8, 16, Net(Teal));
        solids.Ball(21, 17, 6, 6, 12, Net(Indigo));
        solids.Ball(15, 15, 19, 6, 12, Net(Shu));
    });

    private static Stamp Rack() => Thing(60, solids =>
    {
        solids.Box(2, 4, 14, 16, 0, 40, Sides(Cedar));
        solids.Box(26, 28, 14, 16, 0, 40, Sides(Cedar));
        solids.Box(0, 30, 14, 16, 40, 42, Sides(Cedar));
        solids.Box(3, 27, 15, 16, 10, 40, Kelp, false);
    });

    /// <summary>It was put on before you came.</summary>
    private static Stamp Kettle() => Thing(60, solids =>
    {
        solids.Drum(15, 15, 10, 10, 0, 8, (face, a, b, h) => face == Face.Left && Math.Abs(a - b) < .7 && h < 6 ? Amber[h < 3 ? 4 : 3] : Round(Stone)(face, a, b, h));
        solids.Drum(15, 15, 10, 12, 8, 24, Pot(Sumi, Cream));
        solids.Ball(13, 13, 32, 4, 8, Globe(Cream));
        solids.Ball(17, 12, 39, 5, 9, Globe(Cream));
    });
}
