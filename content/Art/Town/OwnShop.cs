using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>The player's shop from outside: an open front, a noren over its whole width, the mark on a board above the eaves.</summary>
public static class OwnShop
{
    /// <param name="isWinter">Snow on the roof, and a lamp behind the window.</param>
    public static Stamp Draw(int w = 50, int d = 34, int height = 30, bool isWinter = false)
    {
        var solids = new Solids(w, d, height + 20);
        solids.Box(3, w - 3, 3, d - 3, 0, height, Front(w, height));
        solids.WallPicture(Face.Left, 6, d - 1, height - 5, Props.Noren(w - 12, 13, flaps: 4, hem: 'w'), 2);
        solids.WallPicture(Face.Right, w - 2, 12, 20, Props.HouseFronts["window"], own: isWinter ? House.Lamplight : null);
        new Roof(Steel) { HasSnow = isWinter }.Build(solids, 3, w - 3, 3, d - 3, height);
        solids.WallPicture(Face.Left, w / 2 - 7, d + 4, height + 12, Board(), 2);
        return solids.ToStamp();
    }

    private static string[] Board()
    {
        string edge = new('c', 15);
        return [edge, .. Props.Small["mark"].Select(row => $"ci{row.Replace('.', 'i')}ic"), edge];
    }

    /// <summary>Lit inside, above a boarded counter.</summary>
    private static Surface Front(int w, int height) => (face, a, _, h) =>
    {
        if (face != Face.Top && h < 2)
        {
            return Stone[Lit(face) - 1];
        }
        if (face != Face.Left || a < 3 || a >= w - 9 || h >= height - 7)
        {
            return Hinoki[Bright(face)];
        }
        if (a < 4 || a >= w - 10 || h >= height - 8)
        {
            return Cedar[0];
        }
        return h < 9 ? Cedar[Unit(a, 5) == 3 ? 1 : 2] : h < 10 ? Cedar[3] : Amber[3];
    };
}
