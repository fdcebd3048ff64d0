namespace zanvo.vexa.type;

/// <summary>The four directions of a grid.</summary>
public static class Dir
{
    public const int UP = 0;
    public const int RIGHT = 1;
    public const int DOWN = 2;
    public const int LEFT = 3;
    public const int END = 4;

    /// <summary>The step to the neighbour in each direction, in cells.</summary>
    public static readonly int[][] CELL_OFFSET = [[0, -1], [1, 0], [0, 1], [-1, 0]];

    /// <summary>The step on the screen of an isometric map.</summary>
    public static readonly int[][] ISOMETRIC_OFFSET = [[2, -1], [2, 1], [-2, 1], [-2, -1]];

    public static Point GetIsometricOffset(int dir) => new(ISOMETRIC_OFFSET[dir][0], ISOMETRIC_OFFSET[dir][1], 0);

    public static Location GetCellOffset(int dir) => new(CELL_OFFSET[dir][0], CELL_OFFSET[dir][1], 0);

    public static int GetDirect(Location loc1, Location loc2, bool adjacentOnly) =>
        GetDirect(loc1.Xi, loc1.Yi, loc2.Xi, loc2.Yi, adjacentOnly);

    /// <summary>The direction from one cell straight towards another, -1 when there is none.</summary>
    public static int GetDirect(int xi1, int yi1, int xi2, int yi2, bool adjacentOnly)
    {
        int dx = xi2 - xi1;
        int dy = yi2 - yi1;
        if (!adjacentOnly)
        {
            (dx, dy) = (Math.Sign(dx), Math.Sign(dy));
        }
        return (dx, dy) switch
        {
            (0, -1) => UP,
            (1, 0) => RIGHT,
            (0, 1) => DOWN,
            (-1, 0) => LEFT,
            _ => -1,
        };
    }
}
