namespace game;

/// <summary>From cells to pixels and back. Results in arrays are filled anew by the next call.</summary>
public abstract partial class MapBase
{
    public static readonly int[] getCellLocation_tmp = new int[2], getIsometricView_tmp = new int[2];

    public readonly int[] getCellCenter_tmp = new int[2], getCellPosTmp_ = new int[2];

    public static int GetIsometricX(int xi, int yi, int stepX) => stepX * (xi - yi);

    public static int GetIsometricY(int xi, int yi, int stepY) => stepY * (xi + yi);

    /// <summary>Fills in the box {x, y, width, height} around a rectangle of cells, and answers it.</summary>
    public static int[] GetIsometricBox(int[] box, int xi, int yi, int width, int height, int stepX, int stepY)
    {
        int right = xi + width, bottom = yi + height;
        box[0] = GetIsometricX(xi, bottom, stepX);
        box[1] = GetIsometricY(xi, yi, stepY);
        box[2] = GetIsometricX(right, yi, stepX) - box[0];
        box[3] = GetIsometricY(right, bottom, stepY) - box[1];
        return box;
    }

    public int GetIsometricX(int xi, int yi) => GetIsometricX(xi, yi, STEP_X);

    public int GetIsometricY(int xi, int yi) => GetIsometricY(xi, yi, STEP_Y);

    public int[] GetIsometric(int xi, int yi) => GetIsometric(xi, yi, STEP_X, STEP_Y);

    public static int[] GetIsometric(int xi, int yi, int stepX, int stepY)
    {
        getIsometricView_tmp[0] = GetIsometricX(xi, yi, stepX);
        getIsometricView_tmp[1] = GetIsometricY(xi, yi, stepY);
        return getIsometricView_tmp;
    }

    public int[] GetCellPos(int xi, int yi)
    {
        getCellPosTmp_[0] = GetIsometricX(xi, yi);
        getCellPosTmp_[1] = GetIsometricY(xi, yi);
        return getCellPosTmp_;
    }

    public int[] GetCellCenter(int xi, int yi) => GetCellCenter(xi, yi, 0, 0);

    /// <summary>The centre of a cell, moved along the map's own axes.</summary>
    public int[] GetCellCenter(int xi, int yi, int ofsx, int ofsy)
    {
        getCellCenter_tmp[0] = 2 * (ofsx - ofsy) + STEP_X * (xi - yi + 1);
        getCellCenter_tmp[1] = ofsx + ofsy + STEP_Y * (xi + yi + 1);
        return getCellCenter_tmp;
    }

    public int[] GetCellLocation(float x, float y) => GetCellLocation((int)x, (int)y);

    /// <summary>The cell {column, row} under a point.</summary>
    public int[] GetCellLocation(int x, int y)
    {
        // The bias of a hundred steps keeps what is divided positive, so that the quotients round down.
        int right = (x + 99 * STEP_X + STEP_X * y / STEP_Y) / STEP_X;
        int down = (y + 101 * STEP_Y - STEP_Y * x / STEP_X) / STEP_Y;
        getCellLocation_tmp[0] = (right - 100) / 2;
        getCellLocation_tmp[1] = (down - 100) / 2;
        return getCellLocation_tmp;
    }

    public int GetDepth(float x, float y) => GetDepth((int)x, (int)y);

    /// <summary>How far in front something stands there.</summary>
    public virtual int GetDepth(int x, int y)
    {
        int[] cell = GetCellLocation(x, y);
        return (cell[0] + cell[1] * GetWidthNum()) * 100 + y;
    }
}
