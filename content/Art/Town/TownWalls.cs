using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>The walls round the blocks of the town: hedges, cut so low that one sees over them where the player looks at what is inside.</summary>
public static class TownWalls
{
    private const int Thick = 6;

    /// <summary>A wall along some sides of its cell.</summary>
    /// <param name="pillar">A pillar at the wall's near or far end, beside an entrance; 0 for none.</param>
    /// <param name="ways">Up, right, down, left as people look.</param>
    public static Stamp Wall(Season season, bool isLow, int pillar, params ReadOnlySpan<int> ways)
    {
        var solids = new Solids();
        foreach (int way in ways)
        {
            var (a1, a2, b1, b2) = way switch { 0 => (0, 30, 0, Thick), 1 => (30 - Thick, 30, 0, 30), 2 => (0, 30, 30 - Thick, 30), _ => (0, Thick, 0, 30) };
            solids.Box(a1, a2, b1, b2, 0, HeightOf(isLow), Leaves(season), false);
            if (pillar != 0 && !isLow)
            {
                bool alongA = way is 0 or 2;
                int at = pillar > 0 ? 26 : 0;
                solids.Box(alongA ? at : a1 - 1, alongA ? at + 4 : a2 + 1, alongA ? b1 - 1 : at, alongA ? b2 + 1 : at + 4, 0, 24, Sides(Cedar));
            }
        }
        return solids.ToStamp().OnCell();
    }

    public static int HeightOf(bool isLow) => isLow ? 6 : 18;

    public static Surface Leaves(Season season) => (face, a, b, h) =>
    {
        int speck = (3 * Unit(face == Face.Right ? b : a) + 5 * Unit(face == Face.Top ? b : h)) % 11, step = Math.Max(Lit(face) + (speck == 0 ? 1 : speck == 6 && face != Face.Right ? -1 : 0), 1);
        return season switch
        {
            Season.Winter when face == Face.Top => speck == 6 ? Cream[3] : Cream[4],
            Season.Autumn => speck == 3 ? Shu[Math.Min(step, 3)] : Amber[step],
            _ => Leaf[step],
        };
    };
}
