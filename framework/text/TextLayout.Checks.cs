namespace zanvo.vexa.ui;

/// <summary>What developers look at: boxes, texts that have become too small, and texts without their pictures.</summary>
public partial class TextLayout
{
    private const int FRAME_GREEN = unchecked((int)0xFF00FF00), FRAME_RED = unchecked((int)0xFFFF0000);

    private static bool renderRectVisible_, pictographVisible_ = true, buttonVisible_ = true;

    private int textCheckSize_;

    /// <summary>Shows the boxes of all layouts.</summary>
    public static void SetRenderRectVisible(bool visible) => renderRectVisible_ = visible;

    public static bool GetRenderRectVisible() => renderRectVisible_;

    public static void SetPictographVisible(bool visible) => pictographVisible_ = visible;

    public static bool IsPictographVisible() => pictographVisible_;

    /// <summary>Shows the buttons of controllers among letters.</summary>
    public static void SetButtonVisible(bool visible) => buttonVisible_ = visible;

    public static bool IsButtonVisible() => buttonVisible_;

    /// <summary>In builds for developers, marks a text that shrinks below a size; -1 is any shrinking, 0 none.</summary>
    public void SetTextCheckSize(int size) => textCheckSize_ = Config.DEBUG ? size : textCheckSize_;

    private void DrawChecks(Graphics g)
    {
        if (width_ < 0 || height_ < 0)
        {
            return;
        }
        if (renderRectVisible_)
        {
            DrawFrame(g, 2, FRAME_GREEN);
        }
        int size = GetRenderingFontSize(), least = textCheckSize_ == -1 ? requestFontSize_ : textCheckSize_;
        if (autoScale_ && size != -1 && size < least && size != requestFontSize_)
        {
            DrawFrame(g, 2, FRAME_RED);
            DrawFrame(g, 3, FRAME_RED);
        }
    }

    private void DrawFrame(Graphics g, int gap, int color)
    {
        g.SetColor(color);
        g.DrawRect2(-gap, -gap, width_ + 2 * gap, height_ + 2 * gap);
    }
}
