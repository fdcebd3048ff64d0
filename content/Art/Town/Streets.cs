using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>What the ground of the town is covered with.</summary>
public static class Streets
{
    private static readonly (int A, int B)[] tufts = [(5, 8), (18, 4), (24, 20), (9, 22)];

    private static readonly (int A, int B)[] flowers = [(3, 14), (6, 19), (4, 25), (11, 26), (15, 2), (21, 5), (26, 3), (27, 11), (25, 25)];

    /// <summary>Slabs of 15 units.</summary>
    public static Ink Pavement(double a, double b) => Stone[Unit(a, 15) == 0 || Unit(b, 15) == 0 ? 2 : 3];

    /// <summary>A road along a with a dash in its middle.</summary>
    public static Ink Road(double a, double b) => b is > 14 and < 16 && a is > 6 and < 24 ? Cream[3] : Stone[2];

    /// <summary>A lawn with flowers; none in winter.</summary>
    public static Ink Flowers(Season season, double a, double b)
    {
        var ramp = season switch { Season.Summer => Amber, Season.Autumn => Shu, _ => Sakura };
        foreach (var (x, y) in flowers)
        {
            if (season != Season.Winter && Unit(a) - x is 0 or 1 && Unit(b) - y is 0 or 1)
            {
                return ramp[Unit(a) == x && Unit(b) == y ? 4 : 3];
            }
        }
        return Lawn(season)(a, b);
    }

    /// <summary>A lawn with four tufts.</summary>
    public static Func<double, double, Ink> Lawn(Season season) => (a, b) =>
    {
        var grass = season.Grass();
        foreach (var (x, y) in tufts)
        {
            if (Unit(a) == x && (Unit(b) == y || Unit(b) == y + 1))
            {
                return grass[3];
            }
            if (Unit(a) == x + 1 && Unit(b) == y)
            {
                return grass[1];
            }
        }
        return grass[2];
    };
}
