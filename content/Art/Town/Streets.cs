using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>What the ground of the town is covered with.</summary>
public static class Streets
{
    private static readonly (int A, int B)[] flowers = [(3, 14), (6, 19), (4, 25), (11, 26), (15, 2), (21, 5), (26, 3), (27, 11), (25, 25)];

    /// <summary>A road along a, with a dash in its middle or the rails of trams.</summary>
    public static Ink Lane(Func<double, double, Ink> road, bool hasRails, double a, double b) =>
        hasRails ? Unit(b) is 9 or 20 ? Steel[0] : Unit(b) is 8 or 19 ? Steel[4] : road(a, b) : b is > 14 and < 16 && a is > 6 and < 24 ? Cream[3] : road(a, b);

    /// <summary>Land with flowers; none in winter.</summary>
    public static Ink Flowers(Func<double, double, Ink> land, Season season, double a, double b)
    {
        var ramp = season switch { Season.Summer => Amber, Season.Autumn => Shu, _ => Sakura };
        foreach (var (x, y) in flowers)
        {
            if (season != Season.Winter && Unit(a) - x is 0 or 1 && Unit(b) - y is 0 or 1)
            {
                return ramp[Unit(a) == x && Unit(b) == y ? 4 : 3];
            }
        }
        return land(a, b);
    }
}
