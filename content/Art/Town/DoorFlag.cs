namespace Noren.Content.Art;

/// <summary>The flag beside the shop's door. It waves while guests are welcome, and is rolled up round its pole when they aren't.</summary>
public static class DoorFlag
{
    private const int Width = 20, Height = 52, Pole = 3, Cloth = 12, Drop = 39;

    /// <summary>ラーメン, one letter below the other.</summary>
    private static readonly string[] words =
    [
        ".wwwww.",
        ".......",
        "wwwwwww",
        "......w",
        ".....w.",
        "...ww..",
        ".......",
        "...w...",
        "...w...",
        "...w...",
        "...w...",
        "...w...",
        ".......",
        ".....w.",
        ".w..w..",
        "..ww...",
        "..ww...",
        ".w..w..",
        "w......",
        ".......",
        "ww....w",
        "......w",
        ".....w.",
        "...ww..",
        "www....",
    ];

    /// <param name="step">0 to 5; the wind moves the free edge up and down.</param>
    public static Stamp Open(int step)
    {
        var cloth = new Canvas(Cloth, Drop);
        cloth.Box(0, 0, Cloth, Drop, Shu[2]);
        cloth.Box(0, 0, Cloth, 1, Shu[3]);
        cloth.Box(Cloth - 1, 0, 1, Drop, Shu[1]);
        cloth.Box(0, Drop - 3, Cloth, 1, Shu[4]);
        cloth.Grid(words, 2, 5);
        var c = Stand();
        for (int x = 0; x < Cloth; x++)
        {
            int lift = (int)Math.Round(1.3 * x / Cloth * Math.Sin(step * Math.Tau / 6 - x * .35));
            for (int y = 0; y < Drop; y++)
            {
                // The upper edge hangs on its rod.
                int fall = y * 3 < Drop ? lift * y * 3 / Drop : lift;
                c.Box(Pole + 2 + x, 4 + y + fall, 1, 1, cloth[x, y]);
            }
        }
        c.Line();
        return new Stamp(c.ToPicture(), Pole, Height - 2);
    }

    public static Stamp Closed()
    {
        var c = Stand();
        c.Box(Pole + 2, 5, 3, 32, Shu[2]);
        c.Box(Pole + 2, 5, 1, 32, Shu[3]);
        c.Box(Pole + 4, 5, 1, 32, Shu[1]);
        foreach (int cord in (ReadOnlySpan<int>)[11, 21, 31])
        {
            c.Box(Pole - 1, cord, 6, 1, Cream[4]);
        }
        c.Line();
        return new Stamp(c.ToPicture(), Pole, Height - 2);
    }

    /// <summary>Pole, rod and a stone foot.</summary>
    private static Canvas Stand()
    {
        var c = new Canvas(Width, Height);
        c.Box(Pole, 1, 2, Height - 4, Cedar[2]);
        c.Box(Pole, 3, Cloth + 2, 1, Cedar[3]);
        c.Box(Pole - 2, Height - 4, 6, 3, Stone[2]);
        c.Box(Pole - 2, Height - 4, 6, 1, Stone[3]);
        return c;
    }
}
