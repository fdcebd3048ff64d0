namespace zanvo.vexa.ui;

/// <summary>Layers of a frame, one after the other, that are drawn at one depth.</summary>
public sealed class DepthInfo(Seb seb)
{
    /// <summary>The places of a depth line's ends in <see cref="depthLines"/>.</summary>
    public const int DLINE_X1 = 0, DLINE_Y1 = 1, DLINE_X2 = 2, DLINE_Y2 = 3, DLINE_SIZE = 4;

    public int start, length, depth;

    /// <summary>Where the group stands, if a rectangle marked it.</summary>
    public int x, y;

    /// <summary>It lies at the depth that the caller takes for usual.</summary>
    public bool isDefaultDepth;

    /// <summary>The lines that marked it, four numbers each, or null.</summary>
    public int[] depthLines;

    /// <summary>What a rectangle says about the depth, before scaling.</summary>
    internal int ownDepth;

    private Rect bound_;

    public int GetLast() => start + length - 1;

    /// <summary>Reads the lines of a mark: from one point to one or two others.</summary>
    public void CreateDepthLines(int[] sp, int scale)
    {
        int x1 = sp[Seb.SP_TRANS_X], y1 = sp[Seb.SP_TRANS_Y];
        (int X, int Y)[] ways = [(sp[Seb.SP_U], sp[Seb.SP_V]), (sp[Seb.SP_W], sp[Seb.SP_H])];
        depthLines = [.. ways.Where(way => way != (0, 0)).SelectMany(way => (int[])[x1, y1 * scale, x1 + way.X, (y1 + way.Y) * scale])];
    }

    public void SetBoundingRect(int x, int y, int width, int height) => bound_ = new Rect(x, y, width, height);

    /// <summary>x, y, width and height of what the group draws when the animation stands at a point.</summary>
    public int[] GetBoundingRect(int x, int y)
    {
        var (left, top) = (bound_.X, bound_.Y);
        left = seb.IsFlipHorizontal() ? -(bound_.Width / 2 * 2) - left : left;
        top = seb.IsFlipVertical() ? -(bound_.Height / 2 * 2) - top : top;
        return [x + left, y + top, bound_.Width, bound_.Height];
    }
}
