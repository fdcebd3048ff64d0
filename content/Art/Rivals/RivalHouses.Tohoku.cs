using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

public static partial class RivalHouses
{
    /// <summary>Two leaves on a bent stalk, as large as the room.</summary>
    private static readonly Func<double, double, bool> beanOnFloor = Painted(c => c.Polygon((119, 54), (104, 36), (78, 34), (70, 42), (88, 54))
        | c.Polygon((121, 54), (136, 36), (162, 34), (170, 42), (152, 54)) | c.Stroke(3.4, (120, 53), (117, 62), (121, 72), (128, 80), (126, 88)));

    private static readonly string[] Bean =
    [
        ".yy....w..",
        "yyyy..www.",
        "yywww.w.w.",
        ".y..www...",
        "....ww....",
        "....w.....",
        "....w.....",
        "....ww....",
        ".....ww...",
        "......w...",
    ];

    /// <summary>Gold checks, green gates, and sprouts that grow out of every wall.</summary>
    private static RivalHouse SproutPalace() => new()
    {
        Floor = (a, b) =>
        {
            if (IsKitchen(a, b))
            {
                return beanOnFloor(a, b) ? Palette.Grass[2] : Checked(a, b) ? Cream[3] : Palette.Grass[4];
            }
            double rug = Inside(a, b, 156, 210, 64, 86);
            return rug > 0 ? rug < 2 ? Amber[2] : Shu[rug < 4 ? 2 : 1] : Checked(a, b) ? Amber[3] : Hinoki[4];
        },
        Wall = isKitchen => Panelled(Leaf, Amber, (face, along, _) => Unit(along / 5) % 2 == 0 ? Amber[face == Face.Left ? 4 : 3] : Cream[face == Face.Left ? 4 : 3]),
        Kerb = Boards(Cedar, Amber),
        Hung = (side, isKitchen) =>
        {
            side.Picture(3, 0, 30, isKitchen ? Props.OnWalls["menu strips"] : Crest);
            Stack(side, isKitchen, Hinoki, Cream, Amber);
        },
        Crown = side =>
        {
            foreach (var (along, high, lean) in (ReadOnlySpan<(int, int, double)>)[(5, 9, -1), (15, 14, 1), (25, 8, 0)])
            {
                Sprout(side.Solids, side.At(along, -1.5), 36, high, lean);
            }
        },
        Tower = (solids, a, b, isSign) =>
        {
            int top = isSign ? 58 : b < 0 ? 62 : 50;
            solids.Drum(a, b, 9, 8.4, 0, top, (face, x, y, h) => Unit(h, 12) == 11 ? Amber[2]
                : h > top - 14 && h < top - 5 && Math.Abs((x - y) / 1.4142) < .3 ? Shu[1] : Round(Cream)(face, x, y, h).At(Round(Cream)(face, x, y, h).Step + 1));
            if (isSign)
            {
                return;
            }
            solids.Drum(a, b, 12, 1, top, top + 17, (face, x, y, h) => Unit(h, 5) == 0 ? Leaf[1] : Round(Leaf)(face, x, y, h));
            Sprout(solids, (a, b), top + 15, 10, 0);
        },
        Gate = side =>
        {
            foreach (int along in (ReadOnlySpan<int>)[-7, 32])
            {
                side.Box(along, along + 6, -1, 5, 0, 3, Sides(Stone));
                side.Drum(along + 3, 2, 2.6, 2.4, 3, 34, (face, x, y, h) => Unit(h, 10) == 9 ? Shu[2] : Round(Amber)(face, x, y, h));
            }
            side.Box(-8, 39, 0, 4, 34, 37, Sides(Amber));
            side.Picture(0, 2, 34, Signed(31, 16, Bean), Letters.Common.With(".Iil.", Leaf));
            Slopes(side, -11, 42, -2, 7, 37, Leaf, .9);
            Sprout(side.Solids, side.At(15.5, 2), 42, 15, 0);
            Sprout(side.Solids, side.At(4, 2), 41, 9, -2);
            Sprout(side.Solids, side.At(27, 2), 41, 9, 2);
        },
        OnGate = gate => gate.With(Lantern(Leaf), 37, -28).With(Lantern(Leaf), -9, -5),
        Counter = (Leaf, Amber, Cedar),
        Table = (Amber, Cedar),
        Cushion = Leaf,
        Beside = [() => Flag(Leaf, Bean), () => PrizePot(), null, null, null,
            .. Behind(() => Flag(Leaf, Bean), () => Flag(Amber, Bean))],
    };

    /// <summary>A white stalk with the two yellow halves of its bean, and sometimes a first leaf.</summary>
    private static void Sprout(Solids solids, (double A, double B) at, double foot, double high, double lean)
    {
        var (a, b) = at;
        solids.Drum(a, b, 1.9, 1.6, foot, foot + high, (face, x, y, h) => Round(Cream)(face, x, y, h).Lighter());
        solids.Ball(a + lean - 2, b, foot + high + .5, 3.1, 5, Globe(Amber));
        solids.Ball(a + lean + 1.6, b, foot + high + 2, 3.1, 5, Globe(Amber));
        if (lean == 0)
        {
            solids.Ball(a + 3.4, b, foot + high * .55, 2.4, 3, Globe(Leaf));
        }
    }

    private static readonly string[] Crest =
    [
        "aaaaaaaaaaaaaaaaaaaaaaa",
        "aGGGGGGGGGGGGGGGGGGGGGa",
        "aGGGGGyyGGGwGGGyyGGGGGa",
        "aGGGGyyyyGwwwGyyyyGGGGa",
        "aGGGGGyywwGwGwwyyGGGGGa",
        "aGGGGGGGGwwwwwGGGGGGGGa",
        "aGGGGGGGGGwwwGGGGGGGGGa",
        "aGGGGGGGGGGwGGGGGGGGGGa",
        "aGGGGGGGGGGwGGGGGGGGGGa",
        "aGGGGGGGGGGwwGGGGGGGGGa",
        "aGGGGGGGGGGGwGGGGGGGGGa",
        "aGGGGGGGGGGGGGGGGGGGGGa",
        "aaaaaaaaaaaaaaaaaaaaaaa",
    ];

    /// <summary>A bean in a pot that has won a prize.</summary>
    private static Stamp PrizePot()
    {
        var solids = new Solids(h: 70);
        solids.Drum(15, 15, 7, 9, 0, 12, Pot(Shu, Cedar));
        foreach (var (a, b, high, lean) in (ReadOnlySpan<(double, double, int, int)>)[(12, 13, 24, -2), (17, 13, 31, 1), (14, 17, 18, 0), (18, 17, 24, 2)])
        {
            Sprout(solids, (a, b), 11, high, lean);
        }
        return solids.ToStamp().InTheMiddle().Trimmed();
    }

    // ---------------------------------------------------------------- Whitecap

    /// <summary>Glass all round, breaking waves on top, and a fan for each bowl: her tongue can't stand anything hot.</summary>
    private static RivalHouse Whitecap() => new()
    {
        Floor = Room(On(swellOnFloor, Indigo[3], Checks(Cream[4], Steel[4])), Runner(Indigo, Waves(Indigo[4], Steel[4], Indigo[4], Cream[4]))),
        Wall = _ => Front(Steel[4], (along, h) => h < 7 ? Indigo[2] : h > 32 || h < 8 || Unit(along, 15) == 0 ? Steel[2]
            : Unit(along - h, 15) is 4 or 5 or 8 ? Cream[4] : Unit(h, 13) == 7 ? Steel[3] : Indigo[4]),
        Kerb = (face, a, b, h) => face == Face.Top ? Steel[4] : h > 7 ? Steel[Lit(face)] : (Unit(face == Face.Left ? a : b, 10) < 5 ? Indigo : Steel)[Lit(face) + 1],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Steel, Indigo, Steel),
        Crown = side => side.Cutout(0, -2, 35, Breaker()),
        Tower = (solids, a, b, isSign) =>
        {
            solids.Drum(a, b, 7, 5, 0, isSign ? 60 : 52, (face, x, y, h) => Round(Unit(h, 20) < 10 ? Indigo : Steel)(face, x, y, h).Lighter());
            if (!isSign)
            {
                solids.Drum(a, b, 4, 4, 52, 60, Glow(Amber));
                solids.Drum(a, b, 6, 1, 60, 66, Round(Indigo));
            }
        },
        Gate = side =>
        {
            Posts(side, 35, Front(Cream[4], (along, h) => Unit(along + h, 12) < 3 ? Cream[4] : Indigo[4]), Sides(Steel));
            Curtain(side, 35, Indigo, wave);
            side.Cutout(-9, 1, 37, Breaker(1.6));
        },
        Counter = (Indigo, Cream, Steel),
        Table = (Cream, Steel),
        Cushion = Indigo,
        Beside = [() => Flag(Indigo, wave), Fan, Fan, null, Fan, .. Behind(() => Flag(Indigo, wave), () => Flag(Steel, wave))],
    };

    private static readonly string[] wave = ["..www.....", ".w...w..w.", "w.....ww..", "..www.....", ".w...w..w.", "w.....ww.."];

    private static readonly Func<double, double, bool> swellOnFloor = Painted(c => (c.Ellipse(112, 62, 48, 24) - c.Ellipse(122, 56, 40, 18))
        | (c.Ellipse(136, 62, 20, 10) - c.Ellipse(132, 60, 15, 7)) | c.Stroke(2, (66, 78), (110, 92), (160, 80)));

    /// <summary>A wave that breaks, as wide as a cell.</summary>
    private static Canvas Breaker(double scale = 1)
    {
        var c = new ScaledCanvas((int)(30 * scale), (int)(18 * scale), 0, 0, scale);
        c.Fill(c.Polygon((0, 18), (0, 12), (7, 10), (12, 4), (19, 1), (26, 3), (28, 8), (22, 7), (19, 10), (22, 13), (30, 12), (30, 18)), Indigo[3]);
        c.Fill(c.Stroke(1, (3, 15), (11, 12), (16, 6)) | c.Stroke(1, (14, 16), (19, 14), (28, 15)), Indigo[2]);
        c.Fill(c.Stroke(1.5, (0, 11.5), (7, 9.5), (12, 3.5), (19, 1.6), (25, 3), (28, 7), (26, 9)) | c.Disc(22.5, 7, 1.8), Cream[4]);
        return c;
    }

    /// <summary>An electric fan as high as a child.</summary>
    private static Stamp Fan()
    {
        var c = new Canvas(26, 46);
        c.Fill(c.Ellipse(13, 42, 8, 3), Indigo[2]);
        c.Box(12, 24, 3, 18, Steel[2]);
        c.Fill(c.Disc(13, 13, 12), Steel[2]);
        c.Fill(c.Disc(13, 13, 10.6), Cream[4]);
        c.Fill(c.Ellipse(13, 7.5, 3, 4.4) | c.Ellipse(8, 16, 4.4, 3) | c.Ellipse(18, 16, 4.4, 3), Indigo[3]);
        c.Fill(c.Disc(13, 13, 2.2), Shu[2]);
        c.Line();
        return new Stamp(c.ToPicture(), 13, 43);
    }

    // ---------------------------------------------------------------- Miso Cellar Rock

    /// <summary>Loudspeakers up to the ceiling, coloured light on the floor, and barrels that have heard it all.</summary>
    private static RivalHouse MisoRock() => new()
    {
        Floor = Room(On(starOnFloor, Amber[3], Checks(Stone[1], Stone[2])), (a, b) => Unit(a, 15) == 0 || Unit(b, 15) == 0 ? Sumi[2]
            : stage[Unit(a / 15 + 3 * Unit(b / 15), 4)]),
        Wall = _ => Front(Steel[1], Loudspeaker),
        Kerb = (face, a, b, h) => face == Face.Top ? Steel[3] : Unit((face == Face.Left ? a : b) + h, 10) < 5 ? Amber[Lit(face)] : Sumi[1],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Sumi, Shu, Amber),
        Crown = side =>
        {
            side.Box(0, 30, -2, 0, 43, 45, Sides(Steel), false);
            foreach (var (along, colour) in (ReadOnlySpan<(int, Ramp)>)[(8, Shu), (23, Amber)])
            {
                side.Box(along - 7, along - 5, -2, 0, 36, 43, Sides(Steel), false);
                side.Drum(along, 0, 5, 2.6, 37, 45, (face, x, y, h) => h < 2 ? colour[4] : Round(Sumi)(face, x, y, h));
            }
        },
        Tower = (solids, a, b, isSign) =>
        {
            for (int i = 0; i < (isSign ? 4 : 3); i++)
            {
                Barrel(solids, a, b, 15 * i, 10 - i);
            }
        },
        Gate = side =>
        {
            foreach (int along in (ReadOnlySpan<int>)[-16, 33])
            {
                side.Box(along, along + 15, -2, 8, 0, 34, Front(Steel[2], Loudspeaker));
            }
            side.Box(-16, 48, 0, 4, 36, 39, Sides(Steel));
            Curtain(side, 36, Shu, star);
            side.Cutout(-1, 2, 38, Large(c => c.Fill(c.Polygon(Star(8, 8.5, 8.5)), Amber[4]), 2.1));
        },
        Counter = (Sumi, Amber, Sumi),
        Table = (Amber, Sumi),
        Cushion = Amber,
        Beside = [() => Flag(Shu, star), () => Thing(60, solids => Barrel(solids, 15, 15, 0, 10)), Microphone, () => Thing(60, Tower),
            () => Thing(60, solids => Barrel(solids, 15, 15, 0, 10)),
            .. Behind(() => Thing(60, Tower), () => Flag(Shu, star))],
    };

    private static readonly Ink[] stage = [Shu[3], Wisteria[2], Amber[3], Indigo[3]];

    private static readonly string[] star = ["....w....", "....w....", "...www...", "wwwwwwwww", ".wwwwwww.", "..wwwww..", ".www.www.", ".w.....w."];

    private static readonly Func<double, double, bool> starOnFloor = Painted(c => c.Polygon([.. Star(0, 0, 46).Select(point => (118 + point.X, 62 + point.Y / 2))]));

    /// <summary>The ten corners of a star.</summary>
    private static (double X, double Y)[] Star(double x, double y, double radius) =>
        [.. Enumerable.Range(0, 10).Select(i => (x + radius * (i % 2 == 0 ? 1 : .42) * Math.Sin(i * Math.PI / 5),
            y - radius * (i % 2 == 0 ? 1 : .42) * Math.Cos(i * Math.PI / 5)))];

    /// <summary>Boxes of 15 x 17 with a large cone and a small one.</summary>
    private static Ink Loudspeaker(double along, double h)
    {
        double x = (along % 15 + 15) % 15, y = h % 17, large = Far(x, y, 7.5, 5.8), small = Far(x, y, 7.5, 13.3);
        return x < 1 || y < 1 ? Sumi[0] : large < 1.6 || small < 1 ? Amber[3] : large < 3.6 || small < 2.2 ? Steel[1] : large < 4.8 || small < 3 ? Steel[3] : Sumi[2];
    }

    private static void Tower(Solids solids) => solids.Box(7, 22, 7, 22, 0, 51,
        (face, a, b, h) => face == Face.Top ? Steel[1] : face == Face.Left ? Loudspeaker(a, h) : Sumi[1]);

    private static void Barrel(Solids solids, double a, double b, double foot, double radius) =>
        solids.Drum(a, b, radius, radius, foot, foot + 15, (face, x, y, h) => face == Face.Top ? Hinoki[3] : Unit(h) is 3 or 11 ? Leaf[2]
            : Round(Cedar)(face, x, y, h).Lighter());

    private static Stamp Microphone() => Thing(60, solids =>
    {
        solids.Drum(15, 15, 7, 7, 0, 2, Round(Sumi));
        solids.Drum(15, 15, 1.4, 1.4, 2, 34, Round(Steel));
        solids.Ball(15, 15, 38, 4, 10, (face, a, b, h) => Unit(h * 4 + 8) % 2 == 0 ? Steel[2] : Globe(Steel)(face, a, b, h));
    });

    // ---------------------------------------------------------------- Black Noren

    /// <summary>One stroke of a broad brush, closed to a bowl.</summary>
    private static readonly Func<double, double, bool> strokeOnFloor = Painted(c => (c.Ellipse(120, 58, 54, 27) - c.Ellipse(117, 57, 43, 20))
        - c.Polygon((120, 58), (176, 30), (182, 44)));

    /// <summary>Black boards, one long black curtain round the room, and nothing but lanterns.</summary>
    private static RivalHouse BlackNoren() => new()
    {
        Floor = (a, b) =>
        {
            if (IsKitchen(a, b))
            {
                return strokeOnFloor(a, b) ? Cream[3] : Checked(a, b) ? Stone[1] : Stone[2];
            }
            // Lanterns lay pools of light on dark planks.
            double near = Math.Min(Math.Min(Far(a, b, 195, 75), Far(a, b, 45, 118)), Math.Min(Far(a, b, 105, 118), Far(a, b, 165, 118)));
            int dark = near < 20 ? 0 : near < 30 ? 1 : 2;
            var plank = dark == 0 ? Hinoki[2] : dark == 1 ? Cedar[3] : Cedar[2];
            return Unit(b, 6) == 5 || Unit(a, 30) == Unit(b / 6) * 11 % 30 ? plank.Darker() : plank;
        },
        Wall = isKitchen => (face, along, _, h) => face == Face.Top ? Cedar[2] : h >= 33 ? Cedar[face == Face.Left ? 1 : 0]
            : h < 14 ? Cedar[(face == Face.Left ? 2 : 1) - (Unit(along, 5) == 0 ? 1 : 0)]
            : Sumi[Unit(along, 10) == 0 || h < 15 ? 0 : Unit(along, 10) < 3 ? 2 : 1],
        Kerb = (face, a, b, h) => face == Face.Top ? Cedar[2] : Unit(face == Face.Left ? a : b, 5) < 2 ? Sumi[face == Face.Left ? 2 : 1]
            : Sumi[face == Face.Left ? 1 : 0],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Sumi, Cedar, Hinoki),
        Crown = side =>
        {
            side.Box(0, 30, 2, 3, 38, 39, (_, _, _, _) => Sumi[1], false);
            foreach (var (along, ramp) in (ReadOnlySpan<(int, Ramp)>)[(7, Amber), (22, Shu)])
            {
                Paper(side, along, 3, 29, ramp, 4.2, 10);
            }
        },
        Tower = (solids, a, b, isSign) =>
        {
            if (isSign)
            {
                solids.Box(a - 4, a + 5, b - 4, b + 5, 0, 60, Sides(Sumi));
                return;
            }
            solids.Box(a - 2, a + 3, b - 2, b + 3, 0, 64, Sides(Sumi));
            solids.Box(a - 7, a + 8, b - 7, b + 8, 64, 67, Sides(Cedar));
            solids.Ball(a, b, 55, 8, 17, Glow(Shu));
        },
        Gate = side =>
        {
            foreach (int along in (ReadOnlySpan<int>)[-14, 40])
            {
                side.Box(along, along + 4, 0, 4, 0, 42, Sides(Sumi));
            }
            side.Box(-18, 48, 0, 4, 42, 45, (face, _, _, _) => face == Face.Top ? Cedar[3] : Sumi[Lit(face)]);
            side.Box(-14, 44, 1, 3, 35, 37, Sides(Cedar));
            side.Picture(-9, 2, 35, Long());
            Slopes(side, -20, 50, -2, 7, 45, Sumi, .7);
            Paper(side, -17, 7, 28, Amber, 6, 16);
            Paper(side, 47, 7, 28, Amber, 6, 16);
        },
        Counter = (Sumi, Cedar, Sumi),
        Table = (Cedar, Sumi),
        Cushion = Shu,
        Beside = [() => Flag(Sumi, Circle), () => Stand(Amber), () => Stand(Shu), () => Stand(Amber), () => Stand(Shu),
            .. Behind(() => Flag(Sumi, Circle), () => Flag(Shu, Circle))],
    };

    /// <summary>Paper with a flame behind it.</summary>
    private static Surface Glow(Ramp ramp) => (_, a, b, h) =>
    {
        double x = (a - b) / 1.4142;
        return Math.Abs(h) > .86 ? Sumi[1] : ramp[(Math.Abs(x + .1) < .42 && h < .5 ? 4 : Math.Abs(x) < .8 ? 3 : 2) - (Unit(h * 5 + 10) % 2 == 0 ? 1 : 0)];
    };

    private static void Paper(HouseSide side, double along, double out0, double middle, Ramp ramp, double radius, double high) => side.Ball(along, out0, middle,
        radius, high, Glow(ramp));

    /// <summary>A single stroke of the brush, closed to a bowl.</summary>
    private static readonly string[] Circle =
    [
        "...wwww...",
        "..wwwwww..",
        ".ww....ww.",
        ".w......ww",
        "ww......ww",
        "ww......ww",
        "ww.....ww.",
        ".www..www.",
        "..wwwwww..",
        "....ww....",
    ];

    /// <summary>A curtain from post to post, with a bowl in white.</summary>
    private static string[] Long()
    {
        const int width = 49, height = 20;
        char[][] rows = [.. Enumerable.Range(0, height).Select(row =>
            Enumerable.Range(0, width).Select(x => x % 10 == 9 && row > 5 ? 'o' : row == 0 ? 'K' : x % 10 < 2 ? 'K' : 'k').ToArray())];
        for (int slit = 9; slit < width; slit += 10)
        {
            rows[^1][slit] = '.';
            rows[^2][slit] = '.';
        }
        for (int y = 0; y < Circle.Length; y++)
        {
            for (int x = 0; x < Circle[y].Length; x++)
            {
                if (Circle[y][x] != '.')
                {
                    rows[5 + y][20 + x] = 'w';
                }
            }
        }
        return [.. rows.Select(row => new string(row))];
    }

    /// <summary>A lantern on a black foot, as high as a man's chest.</summary>
    private static Stamp Stand(Ramp ramp)
    {
        var solids = new Solids(h: 60);
        solids.Box(11, 19, 11, 19, 0, 3, Sides(Sumi));
        solids.Box(14, 16, 14, 16, 3, 14, Sides(Sumi));
        solids.Box(10, 20, 10, 20, 14, 33, (face, a, b, h) => face == Face.Top || h is < 1 or > 18 || Unit(face == Face.Left ? a : b, 9) == 0 ? Sumi[1]
            : ramp[h < 12 && (face == Face.Left ? a : b) is > 2 and < 8 ? 4 : 3]);
        solids.Box(8, 22, 8, 22, 33, 35, Sides(Sumi));
        return solids.ToStamp().InTheMiddle().Trimmed();
    }
}
