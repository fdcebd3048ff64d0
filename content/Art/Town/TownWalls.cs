using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>The walls round the blocks of the town: plaster under small tiled roofs, or a low hedge that one sees over.</summary>
public static class TownWalls
{
    private const int Thick = 6;

    /// <summary>A wall along some sides of its cell.</summary>
    /// <param name="ways">Up, right, down, left as people look.</param>
    /// <param name="pillar">A pillar at the wall's near or far end, beside an entrance; 0 for none.</param>
    public static Stamp Wall(Season season, bool isLow, int pillar, bool hasWindow, params ReadOnlySpan<int> ways)
    {
        var solids = new Solids();
        foreach (int way in ways)
        {
            var (a1, a2, b1, b2) = way switch { 0 => (0, 30, 0, Thick), 1 => (30 - Thick, 30, 0, 30), 2 => (0, 30, 30 - Thick, 30), _ => (0, Thick, 0, 30) };
            if (isLow)
            {
                solids.Box(a1, a2, b1, b2, 0, 6, Hedge(season), false);
                continue;
            }
            solids.Box(a1, a2, b1, b2, 0, 17, Plaster(hasWindow), false);
            solids.Box(a1 - (way is 1 or 3 ? 1 : 0), a2 + (way is 1 or 3 ? 1 : 0), b1 - (way is 0 or 2 ? 1 : 0), b2 + (way is 0 or 2 ? 1 : 0), 17, 20, Tiles(season), false);
            if (pillar != 0)
            {
                bool alongA = way is 0 or 2;
                int at = pillar > 0 ? 26 : 0;
                solids.Box(alongA ? at : a1 - 1, alongA ? at + 4 : a2 + 1, alongA ? b1 - 1 : at, alongA ? b2 + 1 : at + 4, 0, 24, Sides(Cedar));
            }
        }
        return solids.ToStamp().OnCell();
    }

    private static Surface Plaster(bool hasWindow) => (face, a, b, h) =>
    {
        double along = face == Face.Left ? a : b;
        bool window = hasWindow && face != Face.Top && along is > 10 and < 20 && h is > 7 and < 13;
        return face != Face.Top && h < 3 ? Stone[Lit(face)] : window ? Cedar[Unit(along, 3) == 1 ? 0 : 2] : Cream[Bright(face)];
    };

    private static Surface Tiles(Season season) => (face, a, b, h) =>
        season == Season.Winter ? face == Face.Top ? Cream[4] : h > 1 ? Cream[3] : Indigo[Lit(face)] : Indigo[Lit(face) - (face != Face.Top && Unit(face == Face.Left ? a : b, 4) == 0 ? 1 : 0)];

    private static Surface Hedge(Season season) => (face, a, b, h) =>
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
