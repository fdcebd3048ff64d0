namespace ext.util;

/// <summary>Where things stand: anchors, the middle of the view, what the clip leaves.</summary>
public static partial class Lib
{
    private static readonly int[] clipAreaTmp_ = new int[4], anchor_tmp = new int[2];

    /// <summary>The upper left corner of what stands at an anchored point; valid until the next call.</summary>
    public static int[] GetAnchorPos(int x, int y, int objW, int objH, int anchor)
    {
        AnchorPos(ref x, ref y, objW, objH, anchor);
        (anchor_tmp[0], anchor_tmp[1]) = (x, y);
        return anchor_tmp;
    }

    /// <summary>Moves an anchored point to the upper left corner.</summary>
    public static void AnchorPos(ref int x, ref int y, int w, int h, int anchor)
    {
        var corner = Graphics.GetAnchorPosition(x, y, w, h, anchor);
        (x, y) = (corner[0], corner[1]);
    }

    /// <summary>What a clip leaves of a rectangle in whole units, or null; valid until the next call.</summary>
    public static int[]? ClipArea(float clipX, float clipY, float clipW, float clipH, float x, float y, float w, float h)
    {
        float left = Math.Max(x, clipX), top = Math.Max(y, clipY);
        var area = clipAreaTmp_;
        (area[0], area[1]) = ((int)left, (int)top);
        (area[2], area[3]) = ((int)(Math.Min(x + w, clipX + clipW) - left), (int)(Math.Min(y + h, clipY + clipH) - top));
        return area[2] < 1 || area[3] < 1 ? null : area;
    }

    /// <summary>What the context's clip leaves of a rectangle.</summary>
    public static int[]? ClipArea(Graphics g, float x, float y, float w, float h)
    {
        var clip = g.GetClip();
        var corner = g.RenderCorner;
        var unit = 100 / g.scale_;
        return ClipArea((clip[0] - corner.X) * unit - g.originX_, (clip[1] - corner.Y) * unit - g.originY_, clip[2] * unit, clip[3] * unit, x, y, w, h);
    }
}
