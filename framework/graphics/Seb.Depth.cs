namespace zanvo.vexa.ui;

/// <summary>
/// Drawing by depth, for animations that others pass through. Marks among the layers part a frame into groups: what follows
/// a rectangle (-9) lies at the depth of its height, or of its Y if that is 1; the rest, and what follows a line (-8), at 0.
/// </summary>
public partial class Seb
{
    private DepthInfo[][] depthInfoList_ = [];

    /// <summary>The groups of a frame from back to front; null beyond the last frame.</summary>
    public DepthInfo[] GetDepthInfo(int frame)
    {
        frame %= MIRRORED;
        if (frame < 0 || frame >= maxFrame_)
        {
            return null;
        }
        if (depthInfoList_.Length != maxFrame_)
        {
            depthInfoList_ = new DepthInfo[maxFrame_][];
        }
        return depthInfoList_[frame] ??= [.. GroupLayers(frame)];
    }

    /// <summary>Draws a frame, each group at its depth added to the given one. Without that, the lower on the screen the nearer.</summary>
    public void Render(Graphics g, PointF pos, float depth, int frame) => RenderLayer(g, pos.X, pos.Y - pos.H, float.IsNaN(depth) ? pos.Y : depth, frame, -1);

    public void Render(Graphics g, PointF pos, int frame) => Render(g, pos, float.NaN, frame);

    public void Render(Graphics g, float x, float y, float depth, int frame) => RenderLayer(g, x, y, depth, frame, -1);

    public void Render(Graphics g, float x, float y, int frame) => RenderLayer(g, x, y, y, frame, -1);

    /// <summary>Draws one layer at the given depth; layer -1 means all of them by their groups.</summary>
    public void RenderLayer(Graphics g, float x, float y, float depth, int frame, int layer) =>
        RenderAnchor(g, x, y, depth, frame, layer, 0);

    public void RenderAnchor(Graphics g, float x, float y, float depth, int frame, int anchor) =>
        RenderAnchor(g, x, y, depth, frame, -1, anchor);

    public void RenderAnchor(Graphics g, float x, float y, float depth, int frame, int layer, int anchor)
    {
        if (layer >= 0)
        {
            g.SetDepth(depth);
            DrawAnchor(g, x, y, frame, layer, anchor);
            return;
        }
        foreach (var group in GetDepthInfo(Wrapped(frame)) ?? [])
        {
            g.SetDepth(depth + group.depth);
            for (int i = 0; i < group.length; i++)
            {
                DrawAnchor(g, x, y, frame, group.start + i, anchor);
            }
        }
    }

    private List<DepthInfo> GroupLayers(int frame)
    {
        var groups = new List<DepthInfo>();
        int start = 0, depth = 0;
        Span<int> mark = stackalloc int[SP_END];
        for (int i = 0; i <= GetLayersNum(); i++)
        {
            bool end = i == GetLayersNum();
            if (!end && !(Find(frame, i, mark) && mark[SP_TEX_ID] is TEXID_HIDELINE or TEXID_HIDERECT))
            {
                continue;
            }
            if (i > start)
            {
                groups.Add(new DepthInfo(start, i - start, depth));
            }
            start = i + 1;
            depth = mark[SP_TEX_ID] == TEXID_HIDELINE ? 0 : mark[SP_H] == 1 ? mark[SP_TRANS_Y] : mark[SP_H];
        }
        return groups;
    }
}
