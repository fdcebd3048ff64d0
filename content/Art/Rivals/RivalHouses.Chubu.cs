using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

public static partial class RivalHouses
{
    // ---------------------------------------------------------------- Three Peaks

    /// <summary>A hut of logs with a mountain for every brother, and three signs on which nobody has said anything for ten years.</summary>
    private static RivalHouse ThreePeaks() => new()
    {
        Floor = Room((a, b) => snowOnFloor(a, b) ? Cream[4] : peaksOnFloor(a, b) ? Leaf[2] : Checked(a, b) ? Leaf[4] : Grass[4], Runner(Leaf, Planks(Cedar[3]))),
        Wall = _ => (face, along, _, h) => face == Face.Top ? Hinoki[3] : Cedar[Unit(h, 9) is 0 ? 0 : Unit(h, 9) < 4 ? 1 : Unit(h, 9) < 7 ? 2 : 3],
        Kerb = (face, a, b, h) => face == Face.Top ? Hinoki[3] : Cedar[Unit(h, 5) == 0 ? 0 : Lit(face)],
        Hung = (side, isKitchen) =>
        {
            side.Picture(5, 0, 30, Props.OnWalls["window"]);
            Stack(side, isKitchen, Cedar, Leaf, Hinoki);
        },
        Crown = side => side.Cutout(0, -2, 34, Mountain(30, 25, Leaf)),
        Tower = (solids, a, b, isSign) => Logs(solids, a - 8, b - 8, isSign ? 60 : 36),
        Gate = side =>
        {
            Posts(side, 36, (face, _, _, h) => Cedar[Unit(h, 6) == 0 ? 0 : Lit(face)], Sides(Cedar));
            Curtain(side, 36, Leaf, peaks);
            side.Cutout(-20, 0, 38, Mountain(30, 22, Teal));
            side.Cutout(20, 0, 38, Mountain(30, 22, Teal));
            side.Cutout(-6, 3, 38, Mountain(42, 36, Leaf));
        },
        Counter = (Leaf, Hinoki, Cedar),
        Table = (Hinoki, Cedar),
        Cushion = Leaf,
        Beside = [() => Flag(Leaf, peaks), Silence, Silence, Silence, () => Thing(60, solids => Logs(solids, 5, 5, 20)),
            .. Behind(() => Flag(Leaf, peaks), () => Thing(70, solids => Logs(solids, 5, 5, 40)))],
    };

    private static readonly string[] peaks = ["....w....", "...www...", "...www...", ".w.www.w.", "wwwwwwwww", "wwwwwwwww"];

    private static readonly Func<double, double, bool> peaksOnFloor = Painted(c => c.Polygon((118, 34), (160, 84), (76, 84))
        | c.Polygon((76, 54), (102, 84), (50, 84)) | c.Polygon((160, 54), (186, 84), (134, 84)));

    private static readonly Func<double, double, bool> snowOnFloor = Painted(c => c.Polygon((118, 34), (133, 52), (124, 49), (118, 55), (112, 49), (103, 52))
        | c.Polygon((76, 54), (84, 64), (76, 61), (68, 64)) | c.Polygon((160, 54), (168, 64), (160, 61), (152, 64)));

    private static Canvas Mountain(int width, int height, Ramp ramp)
    {
        var c = new Canvas(width, height);
        double middle = width / 2.0, snow = height * .42;
        c.Fill(c.Polygon((middle, 0), (width, height), (0, height)), ramp[3]);
        c.Fill(c.Polygon((middle, 0), (width, height), (middle + 3, height)), ramp[2]);
        c.Fill(c.Polygon((middle, 0), (middle + snow * .62, snow), (middle + 2, snow - 4), (middle - 2, snow), (middle - snow * .62, snow)), Cream[4]);
        c.Line();
        return c;
    }

    /// <summary>Split for the stove, and stacked without a word.</summary>
    private static void Logs(Solids solids, double a, double b, int high) => solids.Box(a, a + 20, b, b + 20, 0, high, (face, x, y, h) =>
        face == Face.Top ? Cedar[Unit(y, 7) == 0 ? 1 : 2] : face == Face.Right ? Cedar[Unit(h, 7) == 0 ? 0 : 1]
            : Far(x % 7, h % 7, 3.5, 3.5) is var far && far > 3.4 ? Cedar[0] : far > 2.6 ? Cedar[2] : Hinoki[far < 1 ? 2 : 3]);

    private static Stamp Silence()
    {
        var c = new Canvas(30, 40);
        c.Box(14, 20, 2, 18, Cedar[2]);
        c.Fill(c.Ellipse(15, 11, 14.5, 10.5) | c.Polygon((8, 18), (16, 18), (8, 26)), Cream[4]);
        for (int i = 0; i < 3; i++)
        {
            c.Box(7 + 6 * i, 10, 3, 3, Sumi[1]);
        }
        c.Line();
        return new Stamp(c.ToPicture(), 15, 37);
    }

    // ---------------------------------------------------------------- Wasabi Institute

    /// <summary>White tiles, green steam, and a nose, for that is what one thinks with here.</summary>
    private static RivalHouse WasabiInstitute() => new()
    {
        Floor = Room((a, b) => nostrilOnFloor(a, b) ? Skin[0] : noseOnFloor(a, b) ? Skin[2] : Checked(a, b) ? Cream[4] : Leaf[4],
            Runner(Leaf, (a, b) => Unit(a, 15) == 0 || Unit(b, 15) == 0 ? Steel[3] : Unit(a / 15 + 2 * Unit(b / 15), 7) == 0 ? Leaf[4] : Cream[4])),
        Wall = _ => Front(Steel[3], (along, h) => h > 32 ? Leaf[2] : Unit(along, 10) == 0 || Unit(h, 8) == 0 ? Steel[4] : h is > 8 and < 16 ? Leaf[3] : Cream[4]),
        Kerb = (face, a, b, h) => face == Face.Top ? Leaf[3] : h > 7 ? Leaf[Lit(face)] : Unit(face == Face.Left ? a : b, 10) == 0 ? Steel[2] : Cream[Bright(face)],
        Hung = (side, isKitchen) =>
        {
            side.Picture(3, 0, 31, Props.OnWalls["shelf"]);
            Stack(side, isKitchen, Steel, Steel, Leaf);
        },
        Crown = side =>
        {
            side.Drum(8, -2, 6, 1.8, 36, 46, Glass);
            side.Drum(8, -2, 1.8, 1.8, 46, 51, Glass);
            side.Ball(9, -2, 55, 3, 6, Globe(Leaf));
            side.Drum(23, -2, 3, 3, 36, 50, Glass);
        },
        Tower = (solids, a, b, isSign) =>
        {
            if (isSign)
            {
                solids.Drum(a, b, 5, 5, 0, 60, Round(Steel));
                return;
            }
            Flask(solids, a, b, 0, 2.2);
        },
        Gate = side =>
        {
            foreach (int along in (ReadOnlySpan<int>)[-6, 36])
            {
                Root(side.Solids, side.At(along, 2), 38);
            }
            side.Box(-8, 38, 0, 4, 34, 37, Sides(Steel));
            Curtain(side, 34, Leaf, drop);
        },
        Counter = (Leaf, Cream, Steel),
        Table = (Cream, Steel),
        Cushion = Leaf,
        Beside = [() => Flag(Leaf, drop), () => Thing(70, solids => Flask(solids, 15, 15, 0, 1.3)), () => Thing(70, solids => Root(solids, (15, 15), 30)),
            () => Thing(70, solids => Flask(solids, 15, 15, 0, 1.3)),
            () => Thing(70, solids => Root(solids, (15, 15), 30)), .. Behind(() => Flag(Leaf, drop), () => Thing(90, solids => Flask(solids, 15, 15, 0, 2)))],
    };

    /// <summary>A tear, which is what is studied.</summary>
    private static readonly string[] drop = ["....w....", "....w....", "...www...", "..wwwww..", ".wwwwwww.", ".w.wwwww.", ".w.wwwww.", "..w.www..", "...www..."];

    private static readonly Func<double, double, bool> noseOnFloor = Painted(c => c.Polygon((118, 32), (130, 36), (142, 66), (112, 76), (94, 66))
        | c.Ellipse(94, 72, 19, 11) | c.Ellipse(144, 72, 19, 11) | c.Ellipse(119, 76, 24, 14));

    private static readonly Func<double, double, bool> nostrilOnFloor = Painted(c => c.Ellipse(100, 77, 9, 4) | c.Ellipse(138, 77, 9, 4));

    /// <summary>Green up to the middle.</summary>
    private static Ink Glass(Face face, double a, double b, double h) => face == Face.Top ? Steel[4] : (a - b) / 1.4142 is > -.7 and < -.4 ? Cream[4]
        : h < 7 ? Leaf[(a - b) / 1.4142 < .3 ? 3 : 2] : Steel[(a - b) / 1.4142 < .3 ? 4 : 3];

    private static void Flask(Solids solids, double a, double b, double foot, double size)
    {
        solids.Drum(a, b, 8 * size, 2.4 * size, foot, foot + 15 * size, (face, x, y, h) => Glass(face, x, y, h / size));
        solids.Drum(a, b, 2.4 * size, 2.4 * size, foot + 15 * size, foot + 21 * size, (face, x, y, h) => Glass(face, x, y, 9));
        solids.Ball(a, b, foot + 25 * size, 3.4 * size, 6 * size, Globe(Leaf));
        solids.Ball(a + 3, b, foot + 31 * size, 2.4 * size, 4 * size, Globe(Leaf));
    }

    /// <summary>Wasabi as high as a door, with its leaves.</summary>
    private static void Root(Solids solids, (double A, double B) at, double high)
    {
        var (a, b) = at;
        solids.Drum(a, b, 3.4, 5.4, 0, high, (face, x, y, h) => Unit(h + 2 * (x - y), 6) == 0 ? Leaf[1] : Round(Leaf)(face, x, y, h).Lighter());
        foreach (var (x, y, up) in (ReadOnlySpan<(double, double, double)>)[(-5, 1, 5), (5, -1, 6), (0, 0, 11)])
        {
            solids.Ball(a + x, b + y, high + up, 5.4, 8, Globe(Leaf));
        }
    }

    // ---------------------------------------------------------------- The Mirage

    /// <summary>Look again: half of it isn't there.</summary>
    private static RivalHouse Mirage() => new()
    {
        Floor = Room((a, b) => eyeOnFloor(a, b) ? Teal[3] : Checked(a, b) ? Cream[4] : Teal[4], (a, b) => shimmer[Unit((a - b) / 16 + Math.Sin((a + b) / 13), 3)]),
        Wall = _ => (face, along, _, h) => !Shows(h, 1.5 - along / 20) ? Ink.None : face == Face.Top ? Sakura[3] : h > 32 ? Sakura[2] : h < 9 ? Teal[2]
            : Unit(along + 2 * Math.Sin(h / 3), 10) < 5 ? Teal[3] : Teal[4],
        Kerb = (face, a, b, h) => !Shows(h, 1.5 - (face == Face.Left ? a : b) / 20) ? Ink.None : face == Face.Top ? Sakura[4] : Sakura[Lit(face)],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Teal, Sakura, Cream),
        Crown = side =>
        {
            side.Ball(8, -2, 42, 6, 12, Globe(Sakura));
            side.Cutout(17, -2, 36, Faded(12));
        },
        Tower = (solids, a, b, isSign) =>
        {
            solids.Drum(a, b, 5, 5, 0, isSign ? 60 : 48, (face, x, y, h) => Round(Unit(h, 16) < 8 ? Teal : Sakura)(face, x, y, h).Lighter());
            if (!isSign)
            {
                solids.Ball(a, b, 55, 8, 16, Globe(Sakura));
            }
        },
        Gate = side =>
        {
            // One of the posts is only remembered, and so is half the curtain.
            side.Box(-7, -2, 0, 4, 0, 38, Sides(Teal));
            side.Box(32, 37, 0, 4, 0, 38, (face, _, _, h) => Shows(h, .5) ? Teal[Lit(face) + 1] : Ink.None, false);
            side.Box(-10, 18, 0, 4, 38, 41, Sides(Teal));
            side.Picture(-1, 2, 38, [.. Signed(33, 17, eye).Select((row, y) => Shows(y, .5) ? row : row[..17] + new string('.', 16))],
                Letters.Common.With(".Iil.", Sakura));
            side.Ball(-4.5, 2, 47, 6, 12, Globe(Sakura));
            side.Cutout(28, 1, 41, Faded(12));
        },
        Counter = (Teal, Sakura, Steel),
        Table = (Cream, Steel),
        Cushion = Sakura,
        Beside = [() => Flag(Teal, eye), () => Flag(Sakura, eye), () => Faded(Flag(Sakura, eye)), () => Flag(Teal, eye), () => Faded(Flag(Teal, eye)),
            .. Behind(() => Flag(Teal, eye), () => Faded(Flag(Sakura, eye)))],
    };

    private static readonly Ink[] shimmer = [Teal[4], Cream[4], Sakura[4]];

    private static readonly string[] eye = ["...www...", ".ww...ww.", "w..www..w", "w..www..w", ".ww...ww.", "...www..."];

    private static readonly Func<double, double, bool> eyeOnFloor = Painted(c => (c.Ellipse(118, 62, 56, 22) - c.Ellipse(118, 62, 50, 17))
        | (c.Ellipse(118, 62, 20, 12) - c.Ellipse(124, 58, 6, 3)));

    /// <summary>Hot air leaves only some rows of a thing.</summary>
    private static bool Shows(double row, double part) => Unit(row, 4) < 4 * part;

    private static Canvas Faded(int size)
    {
        var c = new Canvas(size, size);
        c.Fill(c.Disc(size / 2.0, size / 2.0, size / 2.0) & c.Where((_, y) => Shows(y, .5)), Sakura[3]);
        return c;
    }

    private static Stamp Faded(Stamp whole)
    {
        var picture = whole.Picture;
        return whole with { Picture = new(picture.Width, picture.Height, [.. picture.Pixels.Select(pixel => pixel == 0 ? 0 : pixel & 0xFFFFFF | 100u << 24)]) };
    }

    // ---------------------------------------------------------------- The Spring

    /// <summary>A brook runs through the room, and bamboo pipes bring more of it.</summary>
    private static RivalHouse Spring() => new()
    {
        Floor = Room((a, b) => ringsOnFloor(a, b) ? Indigo[3] : Checked(a, b) ? Teal[4] : Indigo[4], (a, b) =>
        {
            double far = Math.Abs(Math.Max(a - 150, b - 90) - 30 - 9 * Math.Sin((a - b) / 19));
            return far < 8 ? Unit(a - b + 3 * far, 14) < 3 ? Cream[4] : Indigo[far < 5 ? 3 : 4] : far < 11 ? Unit(a - b, 8) < 2 ? Stone[2] : Stone[4]
                : Unit(3 * Unit(a / 3) + 5 * Unit(b / 3), 11) == 0 ? Grass[3] : Grass[4];
        }),
        Wall = _ => Front(Leaf[2], (along, h) => h is > 11 and < 14 or > 27 and < 30 ? Cedar[1] : Unit(along, 5) == 0 ? Leaf[1]
            : Unit(h + 7 * Unit(along / 5), 17) == 0 ? Leaf[1] : Leaf[Unit(along, 5) < 3 ? 4 : 3]),
        Kerb = (face, a, b, h) => face == Face.Top ? Stone[4] : Unit((face == Face.Left ? a : b) + Unit(h / 5) * 5, 10) == 0 || Unit(h, 5) == 0 ? Stone[1]
            : Stone[Lit(face)],
        Hung = (side, isKitchen) => Stack(side, isKitchen, Hinoki, Leaf, Indigo),
        Crown = side =>
        {
            // It drips from every joint.
            side.Box(0, 30, -3, 2, 38, 43, (face, along, _, _) => Unit(along, 15) == 0 ? Leaf[1] : Leaf[face == Face.Top ? 4 : 3], false);
            side.Box(6, 9, 2, 3, 12, 39, (face, x, _, h) => face == Face.Left ? Unit(h + x, 6) < 2 ? Cream[4] : Indigo[4] : Ink.None, false);
            side.Ball(7.5, 3, 12, 3, 3, Globe(Cream));
        },
        Tower = (solids, a, b, isSign) =>
        {
            foreach (var (x, y, high) in (ReadOnlySpan<(int, int, int)>)[(-5, 0, 54), (0, -5, 68), (3, 3, 60)])
            {
                solids.Drum(a + x, b + y, 3.4, 3.4, 0, high, Bamboo);
            }
        },
        Gate = side =>
        {
            foreach (int along in (ReadOnlySpan<int>)[-9, -3, 33, 39])
            {
                side.Drum(along, 2, 3, 3, 0, along is -9 or 39 ? 34 : 46, Bamboo);
            }
            side.Box(-12, 42, -1, 4, 36, 41, (face, along, _, _) => Unit(along, 14) == 0 ? Leaf[1] : Leaf[face == Face.Top ? 4 : 3]);
            // Its curtain is water.
            side.Box(0, 30, 2, 3, 18, 36, (face, x, _, h) => face != Face.Left || h < Unit(x * 7, 5) ? Ink.None : Unit(x, 4) == 0 ? Indigo[3]
                : Unit(h + 5 * Unit(x), 9) < 3 ? Cream[4] : Indigo[4], false);
        },
        Counter = (Teal, Hinoki, Leaf),
        Table = (Hinoki, Leaf),
        Cushion = Indigo,
        Beside = [() => Flag(Indigo, wave), Knocker, Ferns, Knocker, Ferns, .. Behind(() => Thing(80, solids => Grove(solids)), () => Flag(Indigo, wave))],
    };

    private static readonly Func<double, double, bool> ringsOnFloor = Painted(c => (c.Ellipse(118, 62, 54, 27) - c.Ellipse(118, 62, 50, 24.4))
        | (c.Ellipse(118, 62, 36, 18) - c.Ellipse(118, 62, 32, 15.4)) | c.Ellipse(118, 62, 14, 7));

    private static Ink Bamboo(Face face, double a, double b, double h) => face == Face.Top ? Hinoki[4] : Unit(h, 14) == 0 ? Leaf[1]
        : Round(Leaf)(face, a, b, h).Lighter();

    private static void Grove(Solids solids)
    {
        foreach (var (a, b, high) in (ReadOnlySpan<(int, int, int)>)[(9, 15, 50), (15, 9, 62), (20, 18, 44)])
        {
            solids.Drum(a, b, 2, 2, 0, high, Bamboo);
            solids.Ball(a, b, high, 6, 7, Globe(Leaf));
            solids.Ball(a + 3, b - 3, high - 10, 5, 6, Globe(Leaf));
        }
    }

    /// <summary>A pipe that fills, tips over and knocks on a stone.</summary>
    private static Stamp Knocker() => Thing(50, solids =>
    {
        solids.Drum(15, 15, 11, 10, 0, 7, (face, a, b, h) => face == Face.Top ? Far(a, b, 0, 0) < .75 ? Indigo[a - b < -.2 ? 4 : 3] : Stone[4]
            : Round(Stone)(face, a, b, h));
        solids.Box(3, 6, 13, 16, 0, 22, Sides(Leaf));
        solids.Box(3, 22, 13, 17, 19, 23, (face, a, _, _) => Unit(a, 9) == 0 ? Leaf[1] : Leaf[face == Face.Top ? 4 : 3]);
        solids.Box(19, 21, 14, 16, 7, 19, (_, _, _, h) => Unit(h, 5) < 2 ? Cream[4] : Indigo[4], false);
    });

    private static Stamp Ferns() => Thing(40, solids =>
    {
        solids.Ball(13, 15, 5, 9, 12, Globe(Stone));
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(20, 12), (18, 20), (24, 17)])
        {
            solids.Drum(a, b, 1, 5, 0, 12, (face, x, y, h) => Unit((x - y) * 4, 2) == 0 ? Leaf[3] : Leaf[2]);
        }
    });
}
