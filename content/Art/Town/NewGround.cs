using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>
/// New ground of the town is blessed before anybody builds there: four bamboos with a rope of straw and white paper, and a heap of sand between
/// them. Each piece stands on a cell of its own.
/// </summary>
public static class NewGround
{
    private const int RopeHeight = 27, PoleHeight = 52;

    /// <summary>A bamboo, a rope to the lower right and one to the lower left, the sand, the board, and what the builders have brought.</summary>
    public static IEnumerable<Cel> Pieces() => [Bamboo(), Rope(1), Rope(-1), Sand(), Board(), Planks(), Barrow()];

    private static Stamp Bamboo()
    {
        const int middle = 16, foot = 64;
        var c = new Canvas(34, 68);
        c.Fill(c.Rectangle(middle - 2, foot - PoleHeight, 5, PoleHeight), Leaf[3]);
        c.Box(middle + 1, foot - PoleHeight, 2, PoleHeight, Leaf[2]);
        for (int y = foot - 8; y > foot - PoleHeight; y -= 9)
        {
            c.Box(middle - 1, y, 3, 1, Leaf[4]);
        }
        foreach (var (x, y, side) in (ReadOnlySpan<(int, int, int)>)[(0, 10, -1), (0, 14, 1), (0, 20, -1), (0, 25, 1), (0, 4, 1), (0, 6, -1)])
        {
            for (int leaf = 0; leaf < 3; leaf++)
            {
                var blade = c.Stroke(1.3, (middle + x + side * (2 + 2 * leaf), y + leaf), (middle + side * (7 + 3 * leaf), y + 5 - leaf * 3));
                c.Fill(blade, Leaf[leaf == 1 ? 3 : 2]);
            }
        }
        c.Line();
        return new Stamp(c.ToPicture(), middle, foot);
    }

    /// <summary>Over one cell, with a paper that hangs from it.</summary>
    /// <param name="way">1 to the lower right, -1 to the lower left.</param>
    private static Stamp Rope(int way)
    {
        var c = new Canvas(34, 40);
        for (int x = 0; x <= 30; x++)
        {
            int y = 4 + x / 2;
            c.Box(x + 1, y - 1, 1, 5, Cedar[1]);
            c.Box(x + 1, y, 1, 3, x % 4 < 2 ? Amber[3] : Cedar[3]);
        }
        foreach (int x in (ReadOnlySpan<int>)[8, 22])
        {
            int y = 8 + x / 2;
            foreach (var (dx, dy) in (ReadOnlySpan<(int, int)>)[(0, 0), (2, 3), (0, 6), (2, 9)])
            {
                c.Box(x + dx - 1, y + dy, 6, 4, Steel[1]);
            }
            foreach (var (dx, dy) in (ReadOnlySpan<(int, int)>)[(0, 0), (2, 3), (0, 6), (2, 9)])
            {
                c.Box(x + dx, y + dy, 4, 3, Cream[4]);
            }
        }
        var rope = new Stamp(c.ToPicture(), 1, 5 + RopeHeight);
        return way > 0 ? rope : rope.Mirrored();
    }

    /// <summary>A cone, with the spade that was put into it first.</summary>
    private static Stamp Sand()
    {
        var c = new Canvas(62, 56);
        var heap = c.Polygon((31, 18), (36, 21), (56, 44), (6, 44), (26, 21)) | c.Ellipse(31, 44, 26, 8);
        c.Fill(heap, Hinoki[3]);
        c.Fill(heap & c.Polygon((31, 17), (6, 44), (14, 52), (30, 30)), Hinoki[4]);
        c.Fill(heap & c.Polygon((33, 17), (60, 44), (46, 56), (38, 34)), Hinoki[2]);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(22, 38), (31, 44), (40, 47), (27, 30), (45, 40), (17, 46), (36, 29)])
        {
            c.Box(x, y, 2, 1, Hinoki[1]);
        }
        c.Fill(c.Stroke(1.2, (38, 28), (47, 6)), Cedar[3]);
        c.Fill(c.Stroke(1.5, (43, 5), (51, 8)), Cedar[2]);
        c.Fill(c.Stroke(2.6, (36, 30), (38, 25)), Steel[3]);
        c.Line();
        return new Stamp(c.ToPicture(), 31, 57);
    }

    /// <summary>A bowl with a helmet bows and asks for patience.</summary>
    private static Stamp Board()
    {
        var c = new Canvas(50, 60);
        c.Box(9, 36, 3, 22, Cedar[2]);
        c.Box(38, 36, 3, 22, Cedar[2]);
        c.Plate(2, 4, 46, 40, 2, Cream[4]);
        for (int x = -6; x < 50; x += 10)
        {
            var stripe = c.Polygon((x, 44), (x + 5, 44), (x + 10, 38), (x + 5, 38)) & c.Rectangle(3, 38, 44, 5);
            c.Fill(c.Rectangle(3, 38, 44, 5) & c.Polygon((x + 5, 44), (x + 10, 44), (x + 15, 38), (x + 10, 38)), Amber[2]);
            c.Fill(stripe, Sumi[1]);
        }
        c.Line();
        var bowl = c.Ellipse(25, 23, 12, 13) & c.Where((_, y) => y > 22);
        c.Fill(bowl, Shu[2]);
        c.Fill(bowl.Crescent(-3, -2), Shu[1]);
        c.Box(16, 27, 18, 2, Cream[4]);
        c.Box(20, 30, 2, 2, Cream[4]);
        c.Box(28, 30, 2, 2, Cream[4]);
        var helmet = c.Ellipse(25, 21, 11, 12) & c.Where((_, y) => y < 21);
        c.Fill(helmet, Amber[3]);
        c.Fill(helmet.Crescent(2, 2), Amber[4]);
        c.Fill(helmet.Crescent(-3, 0), Amber[2]);
        c.Box(11, 20, 28, 3, Amber[2]);
        c.Box(11, 20, 28, 1, Amber[3]);
        c.Box(23, 12, 4, 5, Leaf[2]);
        return new Stamp(c.ToPicture(), 25, 57);
    }

    private static Stamp Planks()
    {
        var solids = new Solids(h: 24);
        for (int layer = 0; layer < 4; layer++)
        {
            for (int plank = 0; plank < 3; plank++)
            {
                int b = 7 + 6 * plank;
                solids.Box(1 + layer % 2, 29 - layer % 2, b, b + 5, 3 * layer, 3 * layer + 3, BrightSides(layer % 2 == 0 ? Hinoki : Cedar));
            }
        }
        return solids.ToStamp();
    }

    private static Stamp Barrow()
    {
        var c = new Canvas(44, 34);
        c.Fill(c.Stroke(1.2, (24, 21), (41, 13)), Cedar[3]);
        c.Fill(c.Polygon((6, 9), (34, 9), (27, 22), (13, 22)), Leaf[2]);
        c.Fill(c.Polygon((6, 9), (34, 9), (33, 12), (8, 12)), Leaf[3]);
        c.Fill(c.Ellipse(20, 9, 13, 5) & c.Where((_, y) => y < 10), Hinoki[3]);
        c.Fill(c.Stroke(1, (28, 22), (30, 29)), Steel[2]);
        c.Fill(c.Disc(12, 25, 5), Sumi[1]);
        c.Fill(c.Disc(12, 25, 2), Steel[3]);
        c.Line();
        return new Stamp(c.ToPicture(), 20, 29);
    }
}
