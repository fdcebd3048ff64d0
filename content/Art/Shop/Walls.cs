using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>The walls of a shop.</summary>
public static class Walls
{
    private const int Height = 36;

    /// <summary>One cell of back wall; pictures are (place along the wall, height of the upper edge, letter grid).</summary>
    public static Stamp Back(Face side, params ReadOnlySpan<(int Along, int H, string[] Grid)> pictures)
    {
        var solids = new Solids(h: Height);
        if (side == Face.Left)
        {
            solids.Box(0, 30, -3, 0, 0, Height, PlasterAndBoards, false);
        }
        else
        {
            solids.Box(-3, 0, 0, 30, 0, Height, PlasterAndBoards, false);
        }
        foreach (var (along, h, grid) in pictures)
        {
            solids.WallPicture(side, side == Face.Left ? along : 1, side == Face.Left ? 1 : along, h, grid);
        }
        return solids.ToStamp();
    }

    /// <summary>One cell of back wall, cut down to a board's height.</summary>
    public static Stamp Kerb(Face side)
    {
        var solids = new Solids();
        if (side == Face.Left)
        {
            solids.Box(0, 30, -3, 0, 0, 9, Boards, false);
        }
        else
        {
            solids.Box(-3, 0, 0, 30, 0, 9, Boards, false);
        }
        return solids.ToStamp();
    }

    /// <summary>Boards with a rail below, plaster, a beam above.</summary>
    private static Ink PlasterAndBoards(Face face, double a, double b, double h) => face switch
    {
        Face.Top => Cedar[3],
        _ when h is < 11 or >= Height - 3 => Cedar[Lit(face) - (h < 11 && IsJoint(face, a, b) ? 1 : 0)],
        _ => h < 12 ? Cedar[Lit(face) + 1] : Cream[Bright(face)],
    };

    private static Ink Boards(Face face, double a, double b, double h) =>
        Cedar[Lit(face) - (face != Face.Top && h < 7 && IsJoint(face, a, b) ? 1 : 0)];

    private static bool IsJoint(Face face, double a, double b) => Unit(face == Face.Left ? a : b, 6) == 0;
}
