namespace main;

/// <summary>Places and boxes on the maps, which are seen from the side and above. Arrays that are answered are valid until the next call.</summary>
public partial class AppData
{
    /// <summary>How much higher a cell is than it is drawn, and its sides.</summary>
    private const float CellStretch = 2.107f, CellWidth = 59, CellHeight = 58.996f, CellSquash = 0.474f;

    private readonly int[][] crossPoint2Tmp_ = [new int[2], new int[2]];
    private readonly int[] rotatePoint_tmp = new int[2], rotateCellPoint_tmp = new int[2], transormTopView_tmp = new int[2],
        transormIsometricView_tmp = new int[2], getEvenlyDivisionArea_tmp_ = new int[2], getContainRect_tmp = new int[4], compositeRect_ = new int[4];

    private readonly float[] rotatePointF_tmp = new float[2];
    private readonly short[] compositeRectShort_ = new short[4];

    /// <summary>From the screen to the map seen from above.</summary>
    public int TransormTopViewX(int isoX, int isoY) => isoX + 2 * isoY;

    public int TransormTopViewY(int isoX, int isoY) => isoY - isoX / 2;

    public int[] TransormTopView(int isoX, int isoY) => Set(transormTopView_tmp, TransormTopViewX(isoX, isoY), TransormTopViewY(isoX, isoY));

    /// <summary>And back.</summary>
    public int TransormIsometricViewX(int topX, int topY) => topX / 2 - topY;

    public int TransormIsometricViewY(int topX, int topY) => (topY + topX / 2) / 2;

    public int[] TransormIsometricView(int topX, int topY) =>
        Set(transormIsometricView_tmp, TransormIsometricViewX(topX, topY), TransormIsometricViewY(topX, topY));

    /// <summary>Both corners of the ways along the map's axes from one point to another.</summary>
    public int[][] GetCrossPoint(int x1, int y1, int x2, int y2)
    {
        GetCrossPoint(x1, y1, x2, y2, true).CopyTo(crossPoint2Tmp_[0], 0);
        GetCrossPoint(x1, y1, x2, y2, false).CopyTo(crossPoint2Tmp_[1], 0);
        return crossPoint2Tmp_;
    }

    /// <summary>Turns a point by quarters; another number of them than 0 to 3 answers the last one.</summary>
    public int[] RotatePoint(int x, int y, int dir) => dir switch
    {
        0 => Set(rotatePoint_tmp, x, y),
        1 => Set(rotatePoint_tmp, -y, x),
        2 => Set(rotatePoint_tmp, -x, -y),
        3 => Set(rotatePoint_tmp, y, -x),
        _ => rotatePoint_tmp,
    };

    public float[] RotatePoint(float x, float y, int dir) => dir switch
    {
        0 => Set(rotatePointF_tmp, x, y),
        1 => Set(rotatePointF_tmp, -y, x),
        2 => Set(rotatePointF_tmp, -x, -y),
        3 => Set(rotatePointF_tmp, y, -x),
        _ => rotatePointF_tmp,
    };

    /// <summary>Turns a point within a cell.</summary>
    public int[] RotateCellPoint(int x, int y, int dir)
    {
        float[] turned = RotatePoint(x, y * CellStretch, dir);
        float left = turned[0] + (turned[0] < 0 ? CellWidth : 0), top = turned[1] + (turned[1] < 0 ? CellHeight : 0);
        return Set(rotateCellPoint_tmp, (int)(left + 0.5f), (int)(top * CellSquash + 0.5f));
    }

    /// <summary>Where one of several equal parts begins and ends.</summary>
    /// <param name="padding">Between them.</param>
    /// <param name="max">How many there are.</param>
    public int[] GetEvenlyDivisionArea(int left, int right, int padding, int index, int max)
    {
        if (max == 1)
        {
            return Set(getEvenlyDivisionArea_tmp_, left, right);
        }
        int width = max == 0 ? 0 : (right - left - (max - 1) * padding) / max, start = left + index * (padding + width);
        return Set(getEvenlyDivisionArea_tmp_, start, start + width);
    }

    /// <summary>What two boxes share.</summary>
    public int[] GetContainRect(int x1, int y1, int w1, int h1, int x2, int y2, int w2, int h2)
    {
        int x = Math.Max(x1, x2), y = Math.Max(y1, y2);
        return Set(getContainRect_tmp, x, y, Math.Max(Math.Min(x1 + w1, x2 + w2) - x, 0), Math.Max(Math.Min(y1 + h1, y2 + h2) - y, 0));
    }

    /// <summary>The box around two others.</summary>
    public int[] CompositeRect(int x1, int y1, int w1, int h1, int x2, int y2, int w2, int h2)
    {
        int x = Math.Min(x1, x2), y = Math.Min(y1, y2);
        return Set(compositeRect_, x, y, Math.Max(x1 + w1, x2 + w2) - x, Math.Max(y1 + h1, y2 + h2) - y);
    }

    public short[] CompositeRect(short x1, short y1, short w1, short h1, short x2, short y2, short w2, short h2)
    {
        int[] box = CompositeRect((int)x1, y1, w1, h1, x2, y2, w2, h2);
        return Set(compositeRectShort_, (short)box[0], (short)box[1], (short)box[2], (short)box[3]);
    }

    private static T[] Set<T>(T[] result, params ReadOnlySpan<T> values)
    {
        values.CopyTo(result);
        return result;
    }
}
