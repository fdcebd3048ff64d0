namespace zanvo.vexa.ui;

/// <summary>Drawing: a frame or one of its layers, at a place or anchored by its box.</summary>
public partial class Seb
{
    /// <summary>Draws a sprite with the given pictures, or with a custom one of its number.</summary>
    public void Draw(Graphics g, float x, float y, Image[] img, Dictionary<int, Image> customImages, int[] sp) => throw null;

    public void Draw(Graphics g, float x, float y, Image[] img, int[] sp) => throw null;

    /// <summary>Draws a frame as it is numbered; layer -1 means all of them.</summary>
    public void DrawFrame(Graphics g, float x, float y, Image[] img, Dictionary<int, Image> customImages, int frame, int lineNo) => throw null;

    public void DrawFrame(Graphics g, float x, float y, Image[] img, int frame, int lineNo) => throw null;

    /// <summary>Draws the current frame.</summary>
    public void Draw(Graphics g, float x, float y) => throw null;

    public void Draw(Graphics g, float x, float y, Image[] img, int lineNo) => throw null;

    public void Draw(Graphics g, float x, float y, Image[] img, Dictionary<int, Image> customImages, int lineNo) => throw null;

    /// <summary>Draws a frame, counted on from the start beyond the last one; layer -1 means all of them.</summary>
    public void Draw(Graphics g, float x, float y, int frame, int layer) => throw null;

    /// <summary>Draws the current frame with its box anchored at the point.</summary>
    public void DrawAnchor(Graphics g, float x, float y, int anchor) => throw null;

    public void DrawAnchor(Graphics g, float x, float y, int frame, int anchor) => throw null;

    public void DrawAnchor(Graphics g, float x, float y, int frame, int layer, int anchor) => throw null;

    /// <summary>Where the origin lies when the frame's box is anchored at the point; valid until the next call.</summary>
    public float[] GetAnchorPosition(float x, float y, int frame, int anchor) => throw null;

    public float[] GetAnchorPositionF(float x, float y, int frame, int anchor) => throw null;

    /// <summary>Moves on by one frame and starts over after the last.</summary>
    public void Frame() => throw null;
}
