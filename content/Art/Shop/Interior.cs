using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>
/// Furniture in all directions, each piece on the cell it stands on. Directions are those of people: 0 to the upper right,
/// 1 to the lower right, 2 to the lower left, 3 to the upper left.
/// </summary>
public static class Interior
{
    /// <summary>Where the two seats of a row stand along it, and how far from the cell's far edge.</summary>
    private const int FirstSeat = 8, SecondSeat = 23, SeatDepth = 25;

    /// <summary>Walls on the four sides of a cell, from the upper right round to the upper left, and what stands in the corner at the back.</summary>
    public static Stamp[] Walls(Ramp plaster, Ramp wood, string? picture = null, string? other = null, bool isKitchen = false)
    {
        Stamp Wall(Face side, int edge, string? hung)
        {
            // The walls in front are low, so that one sees over them.
            int height = edge == 0 ? 36 : 9;
            var solids = new Solids(h: height);
            Ink Surface(Face face, double a, double b, double h)
            {
                bool joint = h < 11 && Unit(face == Face.Left ? a : b, 6) == 0;
                return face == Face.Top ? wood[3] : h < 11 || h >= height - 3 ? wood[Lit(face) - (joint ? 1 : 0)] : h < 12 ? wood[Lit(face) + 1] : plaster[Bright(face)];
            }
            if (side == Face.Left)
            {
                solids.Box(0, 30, edge - 3, edge, 0, height, Surface, false);
            }
            else
            {
                solids.Box(edge - 3, edge, 0, 30, 0, height, Surface, false);
            }
            if (hung != null)
            {
                solids.WallPicture(side, side == Face.Left ? 4 : edge + 1, side == Face.Left ? edge + 1 : 4, 31, Props.OnWalls[hung]);
            }
            return solids.ToStamp().OnCell();
        }
        return [Wall(Face.Left, 0, picture), Wall(Face.Right, 30, null), Wall(Face.Left, 30, null), Wall(Face.Right, 0, other), InCorner(isKitchen)];
    }

    /// <summary>The fridge of a kitchen, or a plant. Both have the same outlines.</summary>
    private static Stamp InCorner(bool isKitchen)
    {
        var solids = new Solids();
        solids.Box(2, 28, 1, 12, 0, 32, Kitchen.FridgeDoors);
        var fridge = solids.ToStamp().OnCell();
        var plant = new Stamp(new Picture(fridge.Picture.Width, fridge.Picture.Height), fridge.X, fridge.Y);
        return isKitchen ? fridge : plant with { Picture = plant.Picture.Put(Tree.Planter(Leaf), plant.X + 30, plant.Y + 9) };
    }

    /// <summary>What lies and stands before a gate: a mat for each of the two ways it may look, and the menu.</summary>
    private static Stamp[] BeforeGate()
    {
        Ink Mat(double along, double across) => along is < 4 or > 26 || across is < 5 or > 17 ? Ink.None : Shu[along is < 6 or > 24 || across is < 7 or > 15 ? 2 : 1];
        return [((Stamp)Ground.Cell(Mat)).Trimmed(), ((Stamp)Ground.Cell((a, b) => Mat(b, a))).Trimmed(), StreetThings.Board()];
    }

    /// <summary>Gates in front of a shop, on the four sides of their cell: those at its back show their outside.</summary>
    public static Stamp[] Gates(Ramp cloth, Ramp wood) => [.. Enumerable.Range(0, 4).Select(way =>
    {
        bool alongA = way is 0 or 2;
        int edge = way is 1 or 2 ? 27 : 0;
        var solids = new Solids(h: 60);
        void Box(int along1, int along2, int across1, int across2, int h1, int h2)
        {
            if (alongA)
            {
                solids.Box(along1, along2, across1, across2, h1, h2, Sides(wood));
            }
            else
            {
                solids.Box(across1, across2, along1, along2, h1, h2, Sides(wood));
            }
        }
        Box(0, 3, edge, edge + 3, 0, 33);
        Box(27, 30, edge, edge + 3, 0, 33);
        Box(-1, 31, edge, edge + 3, 32, 35);
        string[] noren = [.. Props.Noren(24, 16, mark: way is 0 or 3)];
        if (cloth != Indigo)
        {
            noren = [.. noren.Select(row => row.Replace('i', cloth == Shu ? 'r' : 't').Replace('I', cloth == Shu ? 'R' : 'T'))];
        }
        solids.WallPicture(alongA ? Face.Left : Face.Right, alongA ? 3 : edge + 4, alongA ? edge + 4 : 3, 32, noren);
        var roof = new Roof(cloth) { Slope = .7, Overhang = 2, Fascia = 1, IsSmall = true, IsTurned = !alongA };
        roof.Build(solids, alongA ? -1 : edge - 1, alongA ? 31 : edge + 4, alongA ? edge - 1 : -1, alongA ? edge + 4 : 31, 35);
        var gate = solids.ToStamp().OnCell();
        return way switch
        {
            0 => gate.With(GuestRoom.Lantern(), 29, -24).With(GuestRoom.Lantern(), 61, -8),
            3 => gate.With(GuestRoom.Lantern(), 31, -24).With(GuestRoom.Lantern(), -1, -8),
            _ => gate,
        };
    }), .. BeforeGate()];

    /// <summary>Counters whose guests look in the directions 2, 3, 0, 1, then the four corners.</summary>
    public static Stamp[] Counters(Ramp panel, Ramp board, Ramp wood) =>
        [.. Enumerable.Range(0, 4).Select(way => Counter(panel, board, wood, way)), Counter(panel, board, wood, 0, 3), Counter(panel, board, wood, 0, 1), Counter(panel, board, wood, 2, 1), Counter(panel, board, wood, 2, 3)];

    /// <summary>Tables with room for two guests, who look in the directions 2, 3, 0, 1.</summary>
    public static Stamp[] Tables(Ramp top, Ramp wood) => [.. Enumerable.Range(0, 4).Select(way =>
    {
        var solids = new Solids();
        var (a1, a2, b1, b2) = Turned(way, 4, 26, 4, 19);
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(a1 + 1, b2 - 3), (a2 - 3, b2 - 3), (a2 - 3, b1 + 1)])
        {
            solids.Box(a, a + 2, b, b + 2, 0, 9, Sides(wood));
        }
        solids.Box(a1, a2, b1, b2, 9, 12, BrightSides(top));
        return SetOut(solids.ToStamp().OnCell(), way, 12);
    })];

    /// <summary>Long tables over two cells, along b and along a; then their benches, first on the far side, then on the near one.</summary>
    public static Stamp[] BigTables(Ramp top, Ramp wood)
    {
        return [.. BothWays(Table), .. BothWays(box => Bench(box, -3)), .. BothWays(box => Bench(box, 25))];

        void Table(Long box)
        {
            box(8, 22, 22, 0, 9, Sides(wood));
            box(6, 24, 24, 9, 12, BrightSides(top));
        }

        void Bench(Long box, int edge)
        {
            box(edge + 1, edge + 7, 20, 0, 5, Sides(Cedar));
            box(edge, edge + 8, 22, 5, 8, Sides(wood));
        }

        static IEnumerable<Stamp> BothWays(Action<Long> build)
        {
            for (int way = 0; way < 2; way++)
            {
                var solids = new Solids(60, 60);
                build(way == 0
                    ? (from, to, half, h1, h2, surface) => solids.Box(from, to, -half, half, h1, h2, surface)
                    : (from, to, half, h1, h2, surface) => solids.Box(-half, half, from, to, h1, h2, surface));
                yield return solids.ToStamp().OnCell();
            }
        }
    }

    /// <summary>A box along a line between two cells: where it begins and ends across it, and half its length.</summary>
    private delegate void Long(int from, int to, int half, int h1, int h2, Surface surface);

    /// <summary>Seats that look in the four directions. Stools look alike; chairs have their back behind the guest.</summary>
    public static Stamp[] Seats(Ramp cushion, bool hasBack) => hasBack
        ? [.. Enumerable.Range(0, 4).Select(way => Chair(way, cushion)), Chair(0), Chair(3)]
        : [.. Enumerable.Repeat(GuestRoom.Stool(cushion).Trimmed(), 4)];

    /// <summary>The backs, alone in the sheet of chairs, that hide something of their guests.</summary>
    public static int? BackOf(int way) => way switch { 0 => 4, 3 => 5, _ => null };

    /// <param name="cushion">None for the back alone.</param>
    private static Stamp Chair(int way, Ramp? cushion = null)
    {
        var solids = new Solids();
        if (cushion != null)
        {
            solids.Box(11, 13, 17, 19, 0, 6, Sides(Cedar));
            solids.Box(17, 19, 17, 19, 0, 6, Sides(Cedar));
            solids.Box(17, 19, 11, 13, 0, 6, Sides(Cedar));
            solids.Box(10, 20, 10, 20, 6, 8, Sides(cushion));
        }
        var (a1, a2, b1, b2) = way switch { 0 => (10, 20, 18, 20), 1 => (10, 12, 10, 20), 2 => (10, 20, 10, 12), _ => (18, 20, 10, 20) };
        solids.Box(a1, a2, b1, b2, 8, 16, Sides(Cedar));
        return solids.ToStamp().InTheMiddle().Trimmed();
    }

    /// <summary>Where the seats of a row stand whose guests sit on a side of the cell, from the cell's upper left corner.</summary>
    public static (int X, int Y)[] SeatPlaces(int way) => [Place(way, FirstSeat, SeatDepth), Place(way, SecondSeat, SeatDepth)];

    /// <summary>Where the bowls of these seats stand, on a top of some height.</summary>
    public static (int X, int Y)[] BowlPlaces(int way, int height)
    {
        var (x1, y1) = Place(way, FirstSeat, 13);
        var (x2, y2) = Place(way, SecondSeat, 13);
        return [(x1, y1 - height), (x2, y2 - height)];
    }

    /// <summary>A place on a cell for somebody on the side of a direction: 2 sits at the lower left.</summary>
    public static (int X, int Y) Place(int way, int along, int across)
    {
        var (a, _, b, _) = Turned(way, along, along, across, across);
        return (30 + a - b, (a + b) / 2);
    }

    /// <summary>Puts soy and chopsticks between two guests.</summary>
    private static Stamp SetOut(Stamp furniture, int way, int height)
    {
        var (x, y) = Place(way, 15, 8);
        return furniture.With(GuestRoom.Condiments(), x, y - height);
    }

    /// <summary>Boards for guests at the lower left, and the same turned for the other sides.</summary>
    private static (int A1, int A2, int B1, int B2) Turned(int way, int a1, int a2, int b1, int b2) => way switch
    {
        0 => (a1, a2, 30 - b2, 30 - b1),
        1 => (b1, b2, a1, a2),
        2 => (a1, a2, b1, b2),
        _ => (30 - b2, 30 - b1, a1, a2),
    };

    /// <summary>A counter for guests on one side, or on two round a corner.</summary>
    private static Stamp Counter(Ramp panel, Ramp board, Ramp wood, params ReadOnlySpan<int> ways)
    {
        var solids = new Solids();
        Ink Surface(Face face, double a, double b, double h)
        {
            if (face == Face.Top || h > 11)
            {
                return board[Bright(face)];
            }
            bool joint = Unit(face == Face.Left ? a : b, 10) == 9;
            return h < 2 ? wood[Lit(face) - 1] : panel[Lit(face)].Darker((joint ? 1 : 0) + (h >= 10 ? 1 : 0));
        }
        // Round a corner the tops end at each other's ledges.
        bool isCorner = ways.Length > 1, leftEnds = ways.Contains(1), rightEnds = ways.Contains(3), upperEnds = ways.Contains(2), lowerEnds = ways.Contains(0);
        foreach (int way in ways)
        {
            var (a1, a2, b1, b2) = Turned(way, 0, 30, 3, 18);
            (a1, a2) = (isCorner && leftEnds ? Math.Max(a1, 3) : a1, isCorner && rightEnds ? Math.Min(a2, 27) : a2);
            (b1, b2) = (isCorner && upperEnds ? Math.Max(b1, 3) : b1, isCorner && lowerEnds ? Math.Min(b2, 27) : b2);
            solids.Box(a1, a2, b1, b2, 0, 14, Surface);
        }
        foreach (int way in ways)
        {
            var (a1, a2, b1, b2) = Turned(way, 0, 30, 0, 3);
            solids.Box(a1, a2, b1, b2, 0, 15, Sides(wood));
        }
        return SetOut(solids.ToStamp().OnCell(), ways[0], 14);
    }
}
