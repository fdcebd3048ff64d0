namespace zanvo.vexa.ui;

/// <summary>Frames, bars and fills of any size from small pieces.</summary>
public partial class Seb
{
    /// <summary>How a sprite fills a length that isn't its own.</summary>
    public enum WrapModes
    {
        /// <summary>Side by side; the last one is cut.</summary>
        Repeat,
        /// <summary>Stretched if it is too short, cut if it is too long.</summary>
        Magnify,
        /// <summary>Stretched or shrunk.</summary>
        Scale,
        /// <summary>As <see cref="Magnify"/>, with the length in percent of the sprite's own.</summary>
        Ratio,
        /// <summary>Once; its last row of pixels fills the rest.</summary>
        Clamp,
    }

    public void DrawRatio(Graphics g, float x, float y, float widthRatio, float heightRatio, int frame) => throw null;

    public void DrawRatioLayer(Graphics g, float x, float y, float widthRatio, float heightRatio, int frame, int layer) => throw null;

    public void DrawRepeat(Graphics g, float x, float y, int width, int height, int frame) => throw null;

    public void DrawRepeatLayer(Graphics g, float x, float y, int width, int height, int frame, int layer) => throw null;

    public void DrawRect(
        Graphics g, float x, float y, float width, float height, int frame, WrapModes horizontalWrap, WrapModes verticalWrap) => throw null;

    public void DrawRectLayer(
        Graphics g, float x, float y, float width, float height, int frame, int layer, WrapModes horizontalWrap, WrapModes verticalWrap) =>
        throw null;

    public void DrawHorizontal(Graphics g, float x, float y, int width, int head) => throw null;

    public void DrawHorizontalRect(Graphics g, float x, float y, int width, int height, int head) => throw null;

    public void DrawVertical(Graphics g, float x, float y, int height, int head) => throw null;

    public void DrawVerticalRect(Graphics g, float x, float y, int width, int height, int head) => throw null;

    public void DrawRect(Graphics g, float x, float y, int width, int height, int head) => throw null;

    public void DrawHorizontalLayer(Graphics g, float x, float y, int width, int frame, int headLayer) => throw null;

    public void DrawHorizontalRectLayer(Graphics g, float x, float y, int width, int height, int frame, int headLayer) => throw null;

    public void DrawVerticalLayer(Graphics g, float x, float y, int height, int frame, int headLayer) => throw null;

    public void DrawVerticalRectLayer(Graphics g, float x, float y, int width, int height, int frame, int headLayer) => throw null;

    public void DrawRectLayer(Graphics g, float x, float y, int width, int height, int frame, int headLayer) => throw null;
}
