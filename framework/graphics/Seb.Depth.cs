namespace zanvo.vexa.ui;

/// <summary>
/// Drawing by depth, for animations that others pass through. Marks among the layers part a frame into groups: what follows
/// a rectangle (-9) lies at the depth of its height, or of its Y if that is 1; the rest, and what follows a line (-8), at the usual one.
/// </summary>
public partial class Seb
{
    private static int defaultDepth_;

    private DepthInfo[][] depthInfoList_ = [];

    public delegate float DepthDelegate(float x, float y);

    /// <summary>Says how near a place is; depths of groups come from it if it is set.</summary>
    public static DepthDelegate DepthMethod { get; set; }

    /// <summary>Where groups lie that say nothing about it.</summary>
    public static void SetDefaultDepth(int depth) => defaultDepth_ = depth;

    /// <summary>The groups of a frame from back to front; null beyond the last frame.</summary>
    public DepthInfo[] GetDepthInfo(int frame, int scale = 1) => GetDepthInfo(frame, scale, defaultDepth_);

    /// <param name="scale">Multiplies all depths.</param>
    /// <param name="ignoreDepth">A depth of a mark that stands for the usual one.</param>
    public DepthInfo[] GetDepthInfo(int frame, int scale, int defaultDepth, int ignoreDepth = int.MaxValue)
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
        var groups = depthInfoList_[frame] ??= [.. GroupLayers(frame, scale, ignoreDepth)];
        foreach (var group in groups)
        {
            group.depth = (group.isDefaultDepth ? defaultDepth : group.ownDepth) * scale;
        }
        return groups;
    }

    /// <summary>Draws a frame, each group at its depth added to the given one. Without that, the lower on the screen the nearer.</summary>
    public void Render(Graphics g, PointF pos, float depth, int frame) => RenderLayer(g, pos, depth, frame, -1);

    public void Render(Graphics g, PointF pos, int frame) => Render(g, pos, float.NaN, frame);

    public void Render(Graphics g, float x, float y, float depth, int frame) => RenderLayer(g, x, y, depth, frame, -1);

    public void Render(Graphics g, float x, float y, int frame) => RenderLayer(g, x, y, float.NaN, frame, -1);

    /// <summary>Draws one group.</summary>
    public void Render(Graphics g, PointF pos, float depth, int frame, DepthInfo di) => RenderGroup(g, pos.X, pos.Y - pos.H, pos.H, depth, 0, frame, di, 0);

    /// <summary>Draws one layer at the given depth; layer -1 means all of them by their groups.</summary>
    public void RenderLayer(Graphics g, PointF pos, float depth, int frame, int layer) =>
        Render(g, pos.X, pos.Y - pos.H, pos.H, layer < 0 && float.IsNaN(depth) ? pos.Y : depth, frame, layer, 0);

    public void RenderLayer(Graphics g, float x, float y, float depth, int frame, int layer) =>
        RenderAnchor(g, x, y, layer < 0 && float.IsNaN(depth) ? y : depth, frame, layer, 0);

    public void RenderAnchor(Graphics g, PointF pos, float depth, int frame, int anchor) =>
        Render(g, pos.X, pos.Y - pos.H, pos.H, depth, frame, -1, anchor);

    public void RenderAnchor(Graphics g, float x, float y, float depth, int anchor)
    {
        PushThisFrameRender();
        RenderAnchor(g, x, y, depth, currentFrame_, -1, anchor);
    }

    public void RenderAnchor(Graphics g, float x, float y, float depth, int frame, int anchor) =>
        RenderAnchor(g, x, y, depth, frame, -1, anchor);

    public void RenderAnchor(Graphics g, float x, float y, float depth, int frame, int layer, int anchor) =>
        Render(g, x, y, 0, depth, frame, layer, anchor);

    /// <param name="height">How far the place is above the ground, which says how near it is.</param>
    private void Render(Graphics g, float x, float y, float height, float depth, int frame, int layer, int anchor)
    {
        if (layer >= 0)
        {
            g.SetDepth(float.IsNaN(depth) ? 0 : depth);
            DrawAnchor(g, x, y, frame, layer, anchor);
            return;
        }
        float above = DepthMethod == null ? 0 : depth - DepthMethod(x, y + height);
        foreach (var group in GetDepthInfo(Wrapped(frame)) ?? [])
        {
            RenderGroup(g, x, y, height, depth, above, frame, group, anchor);
        }
    }

    /// <param name="above">How much nearer the animation is than the place where it stands.</param>
    private void RenderGroup(Graphics g, float x, float y, float height, float depth, float above, int frame, DepthInfo group, int anchor)
    {
        g.SetDepth(DepthMethod == null ? depth + group.depth : above + DepthMethod(x + group.x, y + height + group.y));
        for (int i = group.start; i <= group.GetLast(); i++)
        {
            DrawAnchor(g, x, y, frame, i, anchor);
        }
    }

    private List<DepthInfo> GroupLayers(int frame, int scale, int ignoreDepth)
    {
        var groups = new List<DepthInfo>();
        var sprites = GetSprites(frame);
        var group = new DepthInfo(this) { isDefaultDepth = true };
        for (int i = 0; i <= sprites.Length; i++)
        {
            int kind = i == sprites.Length ? TEXID_HIDERECT : sprites[i]?[SP_TEX_ID] ?? 0;
            if (kind is TEXID_HIDELINE or TEXID_HIDERECT)
            {
                group.length = i - group.start;
                if (group.length > 0)
                {
                    SetBounds(group, sprites);
                    groups.Add(group);
                }
                group = i == sprites.Length ? null : AfterMark(sprites[i], i + 1, scale, ignoreDepth);
            }
            else if (i == group.start && !IsDrawn(kind))
            {
                group.start++;
            }
        }
        return groups;
    }

    private DepthInfo AfterMark(int[] mark, int start, int scale, int ignoreDepth)
    {
        var group = new DepthInfo(this) { start = start, isDefaultDepth = true };
        if (mark[SP_TEX_ID] == TEXID_HIDELINE)
        {
            group.CreateDepthLines(mark, scale);
            return group;
        }
        group.ownDepth = mark[SP_H] == 1 ? mark[SP_TRANS_Y] : mark[SP_H];
        group.isDefaultDepth = group.ownDepth == ignoreDepth;
        (group.x, group.y) = (mark[SP_TRANS_X] + mark[SP_W] / 2, mark[SP_TRANS_Y] + mark[SP_H] - 1);
        return group;
    }

    private static void SetBounds(DepthInfo group, int[][] sprites)
    {
        var drawn = sprites[group.start..(group.start + group.length)].Where(sprite => sprite != null && IsDrawn(sprite[SP_TEX_ID])).ToList();
        if (drawn.Count > 0)
        {
            int left = drawn.Min(sprite => sprite[SP_TRANS_X]), top = drawn.Min(sprite => sprite[SP_TRANS_Y]);
            group.SetBoundingRect(
                left, top, drawn.Max(sprite => sprite[SP_TRANS_X] + sprite[SP_W]) - left + 1, drawn.Max(sprite => sprite[SP_TRANS_Y] + sprite[SP_H]) - top + 1);
        }
    }
}
