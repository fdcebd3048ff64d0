namespace Noren.Content.Art;

/// <summary>What guests bring along lies round their shops: less of it on every cell further out, and less of all as time passes.</summary>
public static class HomeGround
{
    private const int Size = 30;

    /// <summary>How much is gone.</summary>
    private static readonly double[] steps = [0, .38, .58, .74];

    /// <summary>For each home whole cells, then ever more holes.</summary>
    public static IEnumerable<Cel> All() => new Func<double, double, double, Ink>[] { Snow, Petals, Leaves, Steam, Sand }
        .SelectMany(home => steps.Select(gone => (Cel)Ground.Tile((a, b) => home(Math.Floor(a / 2) * 2, Math.Floor(b / 2) * 2, gone)).OnCell()));

    private static Ink Snow(double a, double b, double gone) => Cover(a, b, gone) switch { < 0 => Ink.None, < .08 when gone > 0 => Steel[3], _ => Spot(a, b) % 13 == 0 ? Cream[4] : Steel[4] };

    private static Ink Sand(double a, double b, double gone) => Cover(a, b, gone) switch { < 0 => Ink.None, < .12 when gone > 0 => Hinoki[3], _ => Spot(a, b) % 31 == 0 ? Hinoki[3] : Hinoki[4] };

    private static Ink Petals(double a, double b, double gone) => Strewn(a, b, gone, Sakura[3], Sakura[4]);

    private static Ink Leaves(double a, double b, double gone) => Strewn(a, b, gone, Shu[2], Amber[2]);

    private static Ink Steam(double a, double b, double gone) => Strewn(a, b, gone, Steel[4], Cream[4]);

    private static Ink Strewn(double a, double b, double gone, Ink one, Ink other) => Spot(a, b) % 100 >= 6 * (1 - gone) ? Ink.None : Spot(b, a) % 2 == 0 ? one : other;

    /// <summary>Below 0 in a hole. Neighbouring cells meet without a seam.</summary>
    private static double Cover(double a, double b, double gone)
    {
        double x = a * 2 * Math.PI / Size, y = b * 2 * Math.PI / Size;
        return gone == 0 ? 1 : .5 + .22 * Math.Sin(x + 1) + .2 * Math.Sin(y + 2) + .16 * Math.Sin(x - y) + .12 * Math.Sin(2 * x + y) - gone;
    }

    private static int Spot(double a, double b) => (int)(((uint)a * 73_856_093 ^ (uint)b * 19_349_663) >> 5 & 0xFFFF);
}
