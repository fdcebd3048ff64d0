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
            solids.Box(a1, a2, b1, b2, 0, HeightOf(isLow), Leaves(season, acrossA: way is 1 or 3), false);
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

    /// <summary>Cushions of leaves above each other; snow lies between green edges.</summary>
    public static Surface Leaves(Season season, bool acrossA) => (face, a, b, h) =>
    {
        if (face == Face.Top && season == Season.Winter)
        {
            return Unit(acrossA ? a : b, 24) is 0 or Thick - 1 ? Leaf[2] : Cream[4];
        }
        double along = face == Face.Right ? b : a, up = face == Face.Top ? b : h;
        int row = Unit(up / 4), x = Unit(along + 3 * row, 7), y = Unit(up, 4);
        int step = Math.Max(Lit(face) + (y == 3 && x is > 1 and < 5 ? 1 : y == 0 && x is 0 or 6 ? -1 : 0), 1);
        return season == Season.Autumn ? x == 3 && y == 2 ? Shu[Math.Min(step, 3)] : Amber[step] : Leaf[step];
    };
}
