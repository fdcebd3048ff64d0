using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>The small things of a board's landscape, held by their foot.</summary>
public static class Miniatures
{
    private static readonly string[] guest =
    [
        "...OOOO...", "..OhhhhO..", ".OhhhhhhO.", ".OhshhhhO.", ".OssssshO.", ".OsesseshO", ".OpssssphO", "..OssssO..", "..BbbbbB..", ".BbbbbddB.", ".BbbbbddB.",
        ".BBBBBBBB.", "..oo..oo..",
    ];

    /// <summary>Builds something on w x d units of ground and holds it by its middle.</summary>
    public static Stamp Build(int w, int d, int h, Action<Solids> build)
    {
        var solids = new Solids(w, d, h);
        build(solids);
        var stamp = solids.ToStamp();
        return (stamp with { X = stamp.X + (w - d) / 2, Y = stamp.Y + (w + d) / 4 }).Trimmed();
    }

    /// <summary>A house with a shadow on its right.</summary>
    public static Stamp Cottage(Ramp walls, Ramp roof, int size, bool isHip = false, bool isTurned = false, bool hasSnow = false, double slope = .75)
    {
        int w = 11 + size % 2 * 2, d = 10, h = 8 + size % 3 * 2;
        return Build(w + 6, d + 6, h + 16, solids =>
        {
            solids.Box(3, 3 + w, 3, 3 + d, 0, h, (face, a, b, up) => face switch
            {
                Face.Left when up is > 2 and < 6 && a > 4 && Unit(a) % 4 is 1 or 2 => Indigo[3],
                Face.Left when up < 6 && a is > 1 and < 4 => Cedar[1],
                Face.Right when up is > 3 and < 6 && Unit(b) % 5 is 2 or 3 => Indigo[2],
                _ => walls[Bright(face)],
            });
            new Roof(roof) { IsHip = isHip, IsTurned = isTurned, IsSmall = true, Overhang = 2, Fascia = 1, Slope = slope, HasSnow = hasSnow }.Build(solids, 3, 3 + w, 3, 3 + d, h);
        });
    }

    /// <summary>A branch stall in its owner's colour: the larger, the higher its level.</summary>
    public static Stamp Branch(Ramp owner, int level)
    {
        int w = 12 + 2 * level, h = 9 + 2 * level;
        return Build(24, 20, 40, solids =>
        {
            solids.Box(3, 3 + w, 3, 13, 0, h, (face, a, _, up) => face switch
            {
                Face.Left when up > h - 2 => Cedar[2],
                Face.Left when up > h - 7 => Math.Abs(a - w / 2.0) < 1.6 && up > h - 6 && up < h - 3 ? Cream[4] : owner[2],
                Face.Left => up < 3 ? Cedar[2] : Amber[3],
                Face.Right => Hinoki[2],
                _ => Hinoki[3],
            });
            new Roof(owner) { IsSmall = true, Overhang = 2, Fascia = 1, Slope = .6 }.Build(solids, 3, 3 + w, 3, 13, h);
        });
    }

    /// <summary>A block of flats with lamps on at any hour.</summary>
    public static Stamp Tower(Ramp walls, int floors) => Build(18, 17, 6 * floors + 20, solids =>
    {
        solids.Box(3, 14, 3, 13, 0, 6 * floors, (face, a, b, up) =>
            face != Face.Top && up % 6 is > 2 and < 5 && Unit(face == Face.Left ? a : b, 3) > 0 ? (Unit(a + up + b) % 4 == 0 ? Amber : Indigo)[face == Face.Left ? 3 : 2] : walls[Bright(face)], false);
        solids.Box(5, 9, 5, 9, 6 * floors, 6 * floors + 3, Sides(Steel), false);
    });

    /// <summary>A carriage that runs to the lower right, or else to the lower left.</summary>
    public static Stamp Carriage(bool isAlongA, bool isHead) => Build(isAlongA ? 22 : 9, isAlongA ? 9 : 22, 20, solids =>
    {
        int length = isHead ? 21 : 22;
        solids.Box(0, isAlongA ? length : 9, 0, isAlongA ? 9 : length, 1, 11, (face, a, b, up) =>
        {
            bool isSide = face == (isAlongA ? Face.Left : Face.Right);
            return face == Face.Top ? Steel[4] : up is > 5 and < 9 && (isSide ? Unit(isAlongA ? a : b, 5) > 0 : isHead) ? Indigo[face == Face.Left ? 3 : 2]
                : up < 4 ? Teal[Lit(face)] : Cream[Bright(face)];
        });
    });

    /// <summary>Where trains end.</summary>
    public static Stamp Shed() => Build(30, 26, 40, solids =>
    {
        solids.Box(3, 27, 3, 23, 0, 14, (face, a, b, up) => face == Face.Top ? Cedar[3] : up < 12 && (face == Face.Left ? a is > 7 and < 17 : b is > 5 and < 15) ? Sumi[1] : Unit(face == Face.Left ? a : b, 4) == 0 ? Cedar[Lit(face) - 1] : Cedar[Lit(face)]);
        new Roof(Teal) { IsSmall = true, Overhang = 2, Fascia = 1, Slope = .6 }.Build(solids, 3, 27, 3, 23, 14);
    });

    public static Stamp Palm()
    {
        var c = new Canvas(26, 32);
        c.Fill(c.Stroke(1.3, (13, 28), (14, 18), (12.6, 10)), Cedar[3]);
        foreach (var (x, y, step) in (ReadOnlySpan<(int, int, int)>)[(3, 13, 1), (23, 13, 1), (6, 18, 1), (20, 18, 1), (4, 6, 2), (22, 6, 2), (10, 2, 3), (16, 2, 3)])
        {
            c.Fill(c.Stroke(1.4, (12.8, 10), ((x + 12.8) / 2, (y + 10) / 2 - 2), (x, y)), Leaf[step]);
        }
        c.Line();
        return new Stamp(c.ToPicture(), 13, 28).Trimmed();
    }

    public static Stamp RoundTree(Ramp ramp, double radius)
    {
        var c = new Canvas(24, 28);
        c.Box(11, 18, 2, 6, Cedar[2]);
        Tree.PomPom(c, 12 - radius * .55, 15 - radius * .2, radius * .72, ramp);
        Tree.PomPom(c, 12 + radius * .6, 15 - radius * .2, radius * .72, ramp);
        Tree.PomPom(c, 12, 12 - radius * .2, radius, ramp);
        c.Line();
        return new Stamp(c.ToPicture(), 12, 23).Trimmed();
    }

    public static Stamp Fir(double height, bool hasSnow = false)
    {
        var c = new Canvas(20, 32);
        c.Box(9, 26, 2, 3, Cedar[1]);
        double y = 27;
        for (int i = 0; i < 3; i++)
        {
            double w = 7 - i * 1.6, top = y - height * .48;
            var branches = c.Polygon((10, top), (10 + w, y), (10 - w, y));
            c.Fill(branches, Leaf[1]);
            c.Fill(branches & c.Polygon((10, top), (11, y), (10 - w, y)), Leaf[2]);
            c.Fill(branches & c.Polygon((10, top), (7.5, y - 2), (10 - w, y)), hasSnow ? Cream[4] : Leaf[3]);
            y -= height * .24;
        }
        c.Line();
        return new Stamp(c.ToPicture(), 10, 28).Trimmed();
    }

    /// <summary>A sea pine: flat pads of needles on a crooked stem.</summary>
    public static Stamp Pine()
    {
        var c = new Canvas(30, 30);
        c.Fill(c.Stroke(1.2, (14, 27), (12, 20), (16, 14), (15, 8)), Cedar[2]);
        c.Fill(c.Stroke(.8, (13, 19), (7, 16)), Cedar[2]);
        foreach (var (x, y, rx, ry) in (ReadOnlySpan<(double, double, double, double)>)[(21, 15, 6, 3), (7, 15, 5.6, 2.8), (15, 9, 8, 3.6), (14, 5, 5, 2.6)])
        {
            var pad = c.Ellipse(x, y, rx, ry);
            c.Fill(pad, Leaf[1]);
            c.Fill(pad & c.Ellipse(x - .4, y - .9, rx - .6, ry - .6), Leaf[2]);
            c.Fill(pad & c.Ellipse(x - 1.4, y - 1.4, rx * .55, ry * .4), Leaf[3]);
        }
        c.Line();
        return new Stamp(c.ToPicture(), 14, 27).Trimmed();
    }

    public static Stamp Pagoda() => Build(34, 34, 110, solids =>
    {
        solids.Box(3, 31, 3, 31, 0, 3, Sides(Stone));
        int foot = 3;
        for (int floor = 0; floor < 4; floor++, foot += 13)
        {
            int inset = 7 + 2 * floor;
            solids.Box(inset, 34 - inset, inset, 34 - inset, foot, foot + 9, (face, a, b, up) =>
                face == Face.Top ? Shu[2] : up > 7 || Unit(face == Face.Left ? a : b) % 5 == 0 ? Shu[Lit(face)] : Cream[Bright(face)]);
            new Roof(Teal) { IsHip = true, IsSmall = true, Overhang = 5, Fascia = 1, Slope = .5 }.Build(solids, inset, 34 - inset, inset, 34 - inset, foot + 9);
        }
        solids.Box(16.5, 17.5, 16.5, 17.5, foot, foot + 12, Sides(Amber));
    });

    /// <summary>Bamboo with the paper streamers of the star festival.</summary>
    public static Stamp Streamers(params Ramp[] colours)
    {
        var c = new Canvas(44, 64);
        c.Fill(c.Stroke(1, (4, 62), (4, 16), (8, 8), (18, 4), (40, 9)), Leaf[2]);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(8, 6), (3, 14), (16, 3), (40, 7)])
        {
            c.Fill(c.Ellipse(x, y, 3.4, 1.6), Leaf[3]);
        }
        for (int i = 0; i < colours.Length; i++)
        {
            int x = 12 + i * 11, y = 7 + i;
            for (int strip = -3; strip <= 3; strip++)
            {
                c.Box(x + strip, y + 9, 1, 17 - Math.Abs(strip) + (strip & 1) * 2, strip % 2 == 0 ? colours[i][2] : Cream[4]);
            }
            c.Fill(c.Disc(x + .5, y + 5.5, 5), colours[i][2]);
            c.Fill(c.Disc(x - .6, y + 4.2, 3), colours[i][3]);
            c.Fill(c.Disc(x - 1, y + 3.6, 1.3), colours[i][4]);
        }
        c.Line();
        return new Stamp(c.ToPicture(), 4, 62).Trimmed();
    }

    public static Stamp Whale()
    {
        var c = new Canvas(44, 30);
        var body = c.Ellipse(17, 22, 15, 9) & c.Where((_, y) => y < 24);
        c.Fill(body, Indigo[2]);
        c.Fill(body.Lit(), Indigo[3]);
        c.Fill(body & c.Where((x, y) => y > 21 && x < 20), Cream[4]);
        c.Fill(c.Stroke(2, (30, 22), (35, 18), (37, 13)) | c.Polygon((37, 14), (31, 9), (36, 9), (38, 11), (41, 8), (44, 11)), Indigo[2]);
        c.Line();
        c[8, 19] = c[8, 20] = Sumi[0];
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(14, 9), (14, 7), (14, 5), (12, 3), (11, 4), (16, 3), (17, 4), (10, 6), (18, 6)])
        {
            c.Box(x, y, 2, 2, Cream[4]);
        }
        foreach (var (x, w) in (ReadOnlySpan<(int, int)>)[(0, 8), (12, 14), (30, 10)])
        {
            c.Box(x, 24, w, 1, Cream[4]);
        }
        return new Stamp(c.ToPicture(), 20, 24);
    }

    public static Stamp Boat(Ramp hull)
    {
        var c = new Canvas(30, 30);
        c.Box(14, 4, 1, 16, Cedar[1]);
        c.Fill(c.Polygon((14, 4), (14, 18), (5, 18)), Cream[4]);
        c.Fill(c.Polygon((16, 7), (16, 18), (23, 18)), Cream[3]);
        c.Box(9, 12, 5, 2, hull[2]);
        var side = c.Polygon((3, 19), (27, 19), (23, 25), (7, 25));
        c.Fill(side, hull[2]);
        c.Fill(side & c.Where((_, y) => y < 21), Cream[4]);
        c.Fill(side & c.Where((_, y) => y > 23.4), hull[1]);
        c.Line();
        return new Stamp(c.ToPicture(), 15, 24).Trimmed();
    }

    /// <summary>Bamboo frames on the water, under which oysters grow.</summary>
    public static Stamp Raft() => Build(22, 16, 8, solids => solids.Box(0, 22, 0, 16, 0, 2, (face, a, b, _) =>
        face != Face.Top ? Cedar[1] : Unit(a, 4) == 0 || Unit(b, 5) == 0 ? Hinoki[3] : Ink.None, false));

    /// <summary>A gate in the sea.</summary>
    public static Stamp Torii()
    {
        var c = new Canvas(34, 30);
        foreach (int x in (ReadOnlySpan<int>)[8, 23])
        {
            c.Box(x, 8, 3, 21, Shu[2]);
            c.Box(x + 2, 8, 1, 21, Shu[1]);
        }
        c.Box(7, 12, 20, 2, Shu[2]);
        c.Fill(c.Polygon((3, 4), (17, 6), (31, 4), (30, 8), (17, 9), (4, 8)), Shu[2]);
        c.Fill(c.Polygon((2, 2.4), (17, 4.4), (32, 2.4), (31.4, 5), (17, 6.6), (2.6, 5)), Sumi[1]);
        c.Box(15, 8, 4, 5, Amber[3]);
        c.Line();
        return new Stamp(c.ToPicture(), 17, 28).Trimmed();
    }

    public static Stamp Lighthouse()
    {
        var table = new Turntable(false);
        Attractions.Lighthouse(table, 0);
        var stamp = table.Solids.ToStamp();
        return (stamp with { Y = stamp.Y + 15 }).Trimmed();
    }

    /// <summary>Where the road parts: the lit arm is the way that a truck takes that comes from below.</summary>
    public static Stamp Signpost()
    {
        var c = new Canvas(50, 44);
        c.Box(23, 6, 3, 36, Cedar[2]);
        c.Box(25, 6, 1, 36, Cedar[1]);
        Arm(c.Polygon((25, 6), (25, 16), (9, 24), (9, 27), (1, 21.5), (9, 11), (9, 14)), Amber);
        Arm(c.Polygon((23, 15), (23, 24), (39, 32), (39, 35), (48, 30), (39, 20), (39, 23)), Hinoki);
        c.Line();
        return new Stamp(c.ToPicture(), 24, 41).Trimmed();

        void Arm(Mask arm, Ramp ramp)
        {
            c.Fill(arm, ramp[3]);
            c.Fill(arm.Crescent(0, 2), ramp[4]);
            c.Fill(arm.Crescent(0, -2), ramp[2]);
        }
    }

    /// <summary>A guest, as small as a thumb nail, who may hold up the hands.</summary>
    public static Stamp Guest(Ramp cloth, Ramp hair, bool cheers)
    {
        var c = new Canvas(12, 13);
        c.Grid(guest, 1, 0, Letters.Common.With("Oh", hair, 0, hair == Sumi ? 1 : 2).With("se", Skin, 3, 0).With("p", Sakura, 2).With("Bdb", cloth, 0, 1, 2));
        c[4, 5] = c[7, 5] = Sumi[0];
        if (cheers)
        {
            c.Box(1, 6, 1, 3, Skin[3]);
            c.Box(11, 6, 1, 3, Skin[3]);
            c[1, 9] = c[11, 9] = cloth[1];
        }
        return new Stamp(c.ToPicture(), 6, 12);
    }

    /// <summary>A building site: posts, boards, half a wall; more of it the longer they have worked.</summary>
    public static Stamp Site(int step) => Build(20, 20, 40, solids =>
    {
        solids.Box(4, 16, 4, 16, 0, 2 + 3 * step, (face, _, _, up) => face == Face.Top ? Hinoki[2] : Unit(up, 3) == 0 ? Hinoki[1] : Hinoki[Lit(face) + 1]);
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(2, 17), (17, 17), (17, 2), (2, 2)])
        {
            solids.Box(a, a + 1, b, b + 1, 0, 20, Sides(Cedar), false);
        }
        foreach (int h in (ReadOnlySpan<int>)[9, 16])
        {
            solids.Box(2, 18, 17, 18, h, h + 1, Sides(Amber), false);
            solids.Box(17, 18, 2, 18, h, h + 1, Sides(Amber), false);
        }
    });
}
