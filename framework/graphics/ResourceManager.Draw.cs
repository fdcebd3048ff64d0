namespace zanvo.vexa.ui;

/// <summary>Drawing animations by their numbers. An empty number draws nothing.</summary>
public partial class ResourceManager
{
    /// <summary>Draws an animation's current frame.</summary>
    public void DrawSeb(Graphics g, float x, float y, int seb) => this.seb[seb]?.Draw(g, x, y);

    /// <summary>Draws a frame, counted on from the start beyond the last one.</summary>
    public void DrawSeb(Graphics g, float x, float y, int seb, int frame) => DrawSeb(g, x, y, seb, frame, -1);

    /// <summary>Draws one layer; -1 means all of them.</summary>
    public void DrawSeb(Graphics g, float x, float y, int seb, int frame, int layer) =>
        this.seb[seb]?.DrawFrame(g, x, y, img, Wrapped(seb, frame), layer);

    /// <summary>Draws the current frame with its box anchored at the point, by its upper left corner unless the anchor says otherwise.</summary>
    public void DrawSebAnchor(Graphics g, float x, float y, int seb, int anchor) => this.seb[seb]?.DrawAnchor(g, x, y, ByCorner(anchor));

    public void DrawSebAnchor(Graphics g, float x, float y, int seb, int frame, int anchor) =>
        DrawSebAnchor(g, x, y, seb, frame, -1, anchor);

    public void DrawSebAnchor(Graphics g, float x, float y, int seb, int frame, int layer, int anchor) =>
        this.seb[seb]?.DrawAnchor(g, x, y, Wrapped(seb, frame), layer, ByCorner(anchor));

    /// <summary>Draws the current frame by the depths of its layers, for animations that others pass through.</summary>
    public void RenderSeb(Graphics g, float x, float y, float depth, int seb) => RenderSeb(g, x, y, depth, seb, this.seb[seb]?.GetCurFrame() ?? 0);

    public void RenderSebAnchor(Graphics g, float x, float y, float depth, int seb, int anchor) =>
        RenderSebAnchor(g, x, y, depth, seb, this.seb[seb]?.GetCurFrame() ?? 0, anchor);

    public void RenderSeb(Graphics g, float x, float y, float depth, int seb, int frame) => RenderSeb(g, x, y, depth, seb, frame, -1);

    public void RenderSeb(Graphics g, float x, float y, float depth, int seb, int frame, int layer) =>
        this.seb[seb]?.RenderLayer(g, x, y, depth, Wrapped(seb, frame), layer);

    public void RenderSebAnchor(Graphics g, float x, float y, float depth, int seb, int frame, int anchor) =>
        RenderSebAnchor(g, x, y, depth, seb, frame, -1, anchor);

    public void RenderSebAnchor(Graphics g, float x, float y, float depth, int seb, int frame, int layer, int anchor) =>
        this.seb[seb]?.RenderAnchor(g, x, y, depth, Wrapped(seb, frame), layer, ByCorner(anchor));

    /// <summary>Where the origin lies when the frame's box is anchored at the point; valid until the next call.</summary>
    public float[] GetSebAnchorPositionF(float x, float y, int seb, int frame, int anchor) =>
        this.seb[seb].GetAnchorPositionF(x, y, frame, ByCorner(anchor));

    public float[] GetSebAnchorPosition(float x, float y, int seb, int frame, int anchor) => GetSebAnchorPositionF(x, y, seb, frame, anchor);

    private int Wrapped(int seb, int frame) => this.seb[seb] is { maxFrame_: > 0 } animation ? frame % animation.maxFrame_ : frame;

    private static int ByCorner(int anchor)
    {
        const int ACROSS = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_CENTER | Graphics.ANCHOR_RIGHT;
        const int DOWN = Graphics.ANCHOR_TOP | Graphics.ANCHOR_MIDDLE | Graphics.ANCHOR_BOTTOM;
        return anchor | ((anchor & ACROSS) == 0 ? Graphics.ANCHOR_LEFT : 0) | ((anchor & DOWN) == 0 ? Graphics.ANCHOR_TOP : 0);
    }
}
