using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>A kind of ground: its colour in a season at a point of a cell. It goes on over the cell's edges.</summary>
public delegate Ink Land(Season season, double a, double b);

/// <summary>What the country is covered with, from one end to the other.</summary>
public static class Lands
{
    private static readonly (int A, int B)[] floes = [(6, 9), (22, 4), (17, 23)];

    private static readonly (int A, int B)[] tufts = [(5, 8), (18, 4), (24, 20), (9, 22)];

    public static readonly Land Lawn = Grass(Palette.Grass, SummerGrass);

    /// <summary>Cool and short, where summer is.</summary>
    public static readonly Land NorthernLawn = Grass(NorthernGrass, NorthernGrass);

    /// <summary>Thick and bright.</summary>
    public static readonly Land SouthernLawn = Grass(SouthernGrass, SouthernGrass, HighGrass);

    public static readonly Land Moss = Grass(MossGrass, MossGrass, MossGrass);

    /// <summary>Dry and yellow, as high up or by the sea.</summary>
    public static readonly Land Heath = Grass(HighGrass, HighGrass);

    public static readonly Land Sand = (season, a, b) => season == Season.Winter && Speck(a, b, 11) ? Cream[4] : Hinoki[Speck(a, b, 17) ? 2 : 3];

    /// <summary>Ripples that the wind has drawn.</summary>
    public static readonly Land Dunes = (_, a, b) => Unit(b + 3 * Math.Sin(a * Math.PI / 15), 15) switch { 0 => Hinoki[2], 1 or 2 => Hinoki[4], _ => Hinoki[3] };

    /// <summary>White sand with shells.</summary>
    public static readonly Land Coral = (_, a, b) => Speck(a, b, 61) ? Sakura[3] : Speck(a, b, 23) ? Hinoki[3] : Cream[4];

    /// <summary>A lawn on which a volcano keeps sneezing.</summary>
    public static readonly Land Ash = (_, a, b) => Stone[Speck(a, b, 13) ? 1 : Speck(a, b, 7) ? 3 : 2];

    /// <summary>Wet and shining.</summary>
    public static readonly Land Mud = (_, a, b) => Unit(a + b, 10) < 2 && Unit(a - b + 8 * Unit((a + b) / 10), 30) < 17 ? Steel[4] : Stone[Speck(a, b, 19) ? 1 : 2];

    /// <summary>White sand that somebody has raked since dawn.</summary>
    public static readonly Land Gravel = (_, _, b) => Cream[Unit(b, 5) == 0 ? 2 : 3];

    /// <summary>Round stones as before a shrine.</summary>
    public static readonly Land Pebbles = (season, a, b) => Snowed(season, a, b, Cream[Speck(a, b, 7) ? 2 : Speck(a, b, 5) ? 4 : 3]);

    /// <summary>Squares of large cities, in the stone of each.</summary>
    public static readonly Land SteelPlaza = Plaza(Steel), SandPlaza = Plaza(Hinoki), StonePlaza = Plaza(Stone), CreamPlaza = Plaza(Cream);

    public static readonly Land Paddies = (season, a, b) =>
    {
        if (Unit(a, 30) < 2 || Unit(b, 30) < 2)
        {
            return Lawn(season, a, b);
        }
        bool plant = Unit(a, 5) == 4 && Unit(b, 10) is 6 or 7;
        return season switch
        {
            Season.Spring => plant ? Leaf[3] : Teal[4],
            Season.Summer => Leaf[plant ? 2 : 3],
            Season.Autumn => Amber[plant ? 2 : 4],
            Season.MildWinter => Hinoki[plant ? 2 : 3],
            _ => plant ? Hinoki[2] : WinterGrass[3],
        };
    };

    /// <summary>Round hedges, as long as the hill is.</summary>
    public static readonly Land Tea = (season, a, b) => Unit(b, 15) switch
    {
        0 or 14 => Palette.Grass[3],
        1 or 2 => Leaf[2],
        12 or 13 => Leaf[4],
        _ => season == Season.Winter && Speck(a, b, 7) ? Cream[4] : Leaf[Speck(a, b, 13) ? 2 : 3],
    };

    /// <summary>Walls of white stones hold the earth under the trees.</summary>
    public static readonly Land Terraces = (season, a, b) => Unit(b, 30) is 0 or 1 ? Unit(a, 5) == 0 ? Stone[2] : Stone[4] : Unit(b, 30) == 2 ? Palette.Grass[0] : SouthernLawn(season, a, b);

    public static readonly Land Rape = Rows(Amber, Amber);

    public static readonly Land Safflowers = Rows(Amber, Shu);

    public static readonly Land Tulips = Rows(Shu, Sakura);

    public static readonly Land Lavender = Rows(Wisteria, Wisteria);

    /// <summary>Pink flowers as low as moss.</summary>
    public static readonly Land MossPhlox = (season, a, b) => season is Season.Spring or Season.Summer ? Speck(a, b, 11) ? Leaf[4] : Sakura[Speck(a, b, 7) ? 4 : 3] : Lawn(season, a, b);

    /// <summary>Short waves under the wind.</summary>
    public static readonly Land Sea = Water(Indigo, 2);

    /// <summary>One sees the stones on its ground.</summary>
    public static readonly Land ClearWater = Water(Teal, 3);

    /// <summary>Three floes a cell, each of the points that are nearest to its middle, with water between them.</summary>
    public static readonly Land DriftIce = (season, a, b) =>
    {
        double near = 1e9, next = 1e9;
        for (int i = 0; i < 27 && season is Season.Winter or Season.Spring; i++)
        {
            var (middleA, middleB) = floes[i % 3];
            double da = Unit(a, 30) - middleA - 30 * (i / 3 % 3 - 1), db = Unit(b, 30) - middleB - 30 * (i / 9 - 1);
            double away = Math.Sqrt((da - db) * (da - db) + (da + db) * (da + db));
            (near, next) = away < near ? (away, near) : (near, Math.Min(next, away));
        }
        return season is not (Season.Winter or Season.Spring) || next - near < 3 ? Sea(season, a, b) : next - near < 5 ? Steel[3] : Cream[4];
    };

    public static readonly Land Slabs = Paved(Stone, 15, 15);

    public static readonly Land Bricks = (season, a, b) => Unit(a + Unit(b / 5) % 2 * 5, 10) == 0 || Unit(b, 5) == 0 ? Cedar[2] : Snowed(season, a, b, Cedar[3]);

    /// <summary>Trodden earth.</summary>
    public static readonly Land Earth = (season, a, b) => Snowed(season, a, b, Hinoki[Speck(a, b, 29) ? 2 : 3]);

    public static readonly Land Planks = (season, a, b) => Unit(a, 5) == 0 || Unit(b + Unit(a / 5) % 3 * 10, 30) == 0 ? Hinoki[2] : Snowed(season, a, b, Hinoki[3]);

    public static readonly Land Concrete = Paved(Steel, 30, 15);

    public static readonly Land DarkStones = (season, a, b) => Unit(a + Unit(b / 6) % 2 * 5, 10) == 0 || Unit(b, 6) == 0 ? Stone[1] : Snowed(season, a, b, Stone[2]);

    public static readonly Land WhiteStones = (season, a, b) => Unit(a + Unit(b / 10) % 2 * 7, 15) == 0 || Unit(b, 10) == 0 ? Hinoki[3] : Snowed(season, a, b, Cream[4]);

    public static readonly Land Asphalt = (_, _, _) => Stone[2];

    public static readonly Land DarkAsphalt = (_, _, _) => Steel[2];

    public static readonly Land Track = (_, a, b) => Hinoki[Speck(a, b, 19) ? 3 : 2];

    /// <summary>A tufted lawn that dries in autumn, unless told otherwise, and lies under snow in winter.</summary>
    private static Land Grass(Ramp spring, Ramp summer, Ramp? autumn = null) => (season, a, b) =>
    {
        var grass = season switch { Season.Spring => spring, Season.Summer => summer, Season.Autumn => autumn ?? AutumnGrass, Season.MildWinter => HighGrass, _ => WinterGrass };
        foreach (var (x, y) in tufts)
        {
            if (Unit(a, 30) == x && (Unit(b, 30) == y || Unit(b, 30) == y + 1))
            {
                return grass[3];
            }
            if (Unit(a, 30) == x + 1 && Unit(b, 30) == y)
            {
                return grass[1];
            }
        }
        return grass[2];
    };

    /// <summary>Flowers in rows, which are cut in autumn.</summary>
    private static Land Rows(Ramp one, Ramp other) => (season, a, b) =>
    {
        int row = Unit(b, 15);
        var ramp = Unit(b / 15) % 2 == 0 ? one : other;
        return season is Season.Autumn or Season.Winter ? (season == Season.Winter ? WinterGrass : AutumnGrass)[row < 4 ? 1 : 2]
            : row < 4 ? Leaf[3] : row == 4 ? Leaf[2] : Speck(a, b, 11) ? Leaf[3] : ramp[Speck(a, b, 3) ? 4 : 3];
    };

    private static Land Plaza(Ramp ramp) => (season, a, b) => Snowed(season, a, b, ramp[Unit(a, 30) == 0 || Unit(b, 30) == 0 ? 2 : Unit(a, 30) is > 4 and < 26 && Unit(b, 30) is > 4 and < 26 ? 4 : 3]);

    /// <summary>The edge of the land towards its far right, where waves break.</summary>
    public static Land Shore(Land land, Land water) => (season, a, b) => (a - 13 - 2 * Math.Sin(b * Math.PI / 15)) switch
    {
        < -4 => land(season, a, b),
        < 0 => Hinoki[3],
        < 2 => Cream[4],
        < 4 => Teal[4],
        _ => water(season, a, b),
    };

    public static bool IsWater(Land land) => land == Sea || land == ClearWater || land == DriftIce || land == Mud;

    private static Land Water(Ramp ramp, int shade) => (_, a, b) =>
    {
        int across = Unit(a - b, 30), down = Unit(a + b, 30);
        return down is 4 && across < 9 || down is 19 && across is > 14 and < 25 ? ramp[4] : down is 5 && across is > 1 and < 11 || down is 20 && across is > 16 and < 27 ? ramp[shade] : ramp[3];
    };

    private static Land Paved(Ramp ramp, int length, int width) => (season, a, b) => Snowed(season, a, b, ramp[Unit(a, length) == 0 || Unit(b, width) == 0 ? 2 : 3]);

    private static Ink Snowed(Season season, double a, double b, Ink ink) => season == Season.Winter && (Unit(a) * 7 + Unit(b) * 3) % 23 < 2 ? Cream[4] : ink;

    /// <summary>One point in so many, as if by chance.</summary>
    private static bool Speck(double a, double b, int rare) => ((Unit(a, 30) * 73856093 ^ Unit(b, 30) * 19349663) >> 5) % rare == 0;
}
