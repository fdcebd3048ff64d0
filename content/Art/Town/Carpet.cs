namespace Noren.Content.Art;

/// <summary>The red carpet that a rival rolls out along his street.</summary>
public static class Carpet
{
    private const int Size = 30, Parts = 4, Left = 5, Right = 25;

    /// <summary>A cell of it, a quarter at first and whole in the end. It comes from the lower left.</summary>
    public static IEnumerable<Cel> Cells() => Enumerable.Range(1, Parts).Select(part => (Cel)Ground.Tile((a, b) => Weave(a, b, part)).OnCell());

    /// <summary>What isn't unrolled yet, at the upper edge of its cell.</summary>
    public static Stamp Roll()
    {
        var solids = new Solids();
        solids.Box(Left, Right, 0, 6, 0, 7, (face, a, b, _) => face switch
        {
            Face.Top => Shu[b < 2 ? 1 : 2],
            Face.Left => Shu[a is < 2 or > Right - Left - 2 ? 2 : 1],
            _ => Shu[1],
        });
        return solids.ToStamp().OnCell();
    }

    private static Ink Weave(double a, double b, int part) =>
        a < Left || a >= Right || b < Size - part * Size / Parts ? Ink.None : a < Left + 1 || a >= Right - 1 ? Shu[0] : a < Left + 3 || a >= Right - 3 ? Amber[2] : Shu[1];
}
