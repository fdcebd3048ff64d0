namespace main;

/// <summary>Scroll bars. The last position is <c>maximum</c>, and <c>largeChange</c> positions are seen at once.</summary>
public partial class AppData
{
    private const int TouchedFrames = 5;

    /// <summary>How long the sideways bar still looks touched.</summary>
    private int drawHorizontallScrollTmp_;

    /// <param name="w">Means nothing, as the heights and widths below.</param>
    public void DrawVerticalScroll(
        Graphics g, float x, float y, float w, float h, int value, int maximum, int largeChange, bool touch = false) =>
        Lib.DrawVerticalScroll(g, x, y, h, value, maximum, largeChange, touch);

    /// <summary>Draws a sideways bar 4 high that fades when it isn't touched.</summary>
    public void DrawHorizontallScroll(Graphics g, float x, float y, float w, float h, int value, int maximum, int largeChange, bool isTouch)
    {
        drawHorizontallScrollTmp_ = isTouch ? TouchedFrames : drawHorizontallScrollTmp_;
        Lib.SetAlpha(g, Graph.Easing(255, 64, TouchedFrames, TouchedFrames - drawHorizontallScrollTmp_, 100));
        drawHorizontallScrollTmp_ = Math.Max(drawHorizontallScrollTmp_ - 1, 0);
        var (start, length) = Lib.GetThumb(w, value, maximum, largeChange);
        g.FillRect(x, y, w, 4, Palette.Cedar[0]);
        g.FillRect(x + start, y, length, 4, Palette.Cedar[2]);
        g.FillRect(x + start, y, length, 1, Palette.Cedar[4]);
        Lib.ClearAlpha(g);
    }
}
