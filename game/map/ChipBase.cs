namespace game;

/// <summary>One cell of an isometric map.</summary>
public abstract class ChipBase
{
    /// <summary>The tables of <see cref="neighborRouteCost_"/>: where one can walk at all, and what a step costs.</summary>
    public const int NROUTE_DFS = 0;
    public const int NROUTE_DIJKSTRA = 1;

    /// <summary>The result of <see cref="GetBBox"/> for all cells.</summary>
    public static readonly int[] bboxTmp_ = new int[4];

    public static AppData apdat_ = null!;

    /// <summary>The row in the upper byte, the column in the lower one.</summary>
    public short address_;

    /// <summary>By table and direction, what a step to the neighbour costs; below 0 it is blocked.</summary>
    public readonly short[][] neighborRouteCost_ = [[-1, -1, -1, -1], [-1, -1, -1, -1]];

    protected ChipBase(int ax, int ay)
    {
        apdat_ ??= AppData.GetInstance();
        address_ = (short)(ay << 8 | ax & 255);
    }

    public int GetAX() => address_ & 255;

    public int GetAY() => address_ >> 8 & 255;

    public int GetDrawHeightY() => GetDrawY() - GetHeight();

    /// <summary>The upper left corner of the cell's diamond on the map.</summary>
    public abstract int GetDrawX();

    public abstract int GetDrawY();

    /// <summary>How far the cell rises above the ground.</summary>
    public abstract int GetHeight();

    public abstract bool IsNullModel();

    /// <summary>The cell's box on the map as {x, y, width, height}, filled anew by the next call.</summary>
    public abstract int[] GetBBox();

    public abstract bool IsShow();

    public abstract void Draw(Graphics g, int ofx, int ofy);
}
