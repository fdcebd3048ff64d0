/*
 * Paints the profiler's panel: a head row with mode and memory, a row for each entry of logs_, and
 * a last row with the draw calls. It reads only what SecondUpdate and FrameUpdate have prepared.
 */
namespace zanvo.vexa.util;

/// <summary>The lines of the profiler over the game.</summary>
public static partial class Profiler
{
    private const int LINE = 10, FONT = 9, BORDER = 10;

    private static readonly int HEAD = Graphics.GetColorOfRGB(255, 128, 255), TOP = Graphics.GetColorOfRGB(0, 255, 255),
        OWN = Graphics.GetColorOfRGB(255, 255, 0), STOPPED = Graphics.GetColorOfRGB(230, 230, 230);

    /// <summary>Draws them into a rectangle, smaller if they are many. The drawing isn't measured.</summary>
    public static void Draw(Graphics g, float x, float y, float width, float height)
    {
        bool enabled = enabled_;
        // Samples begun while drawing are ignored. The field is set directly because the Enabled
        // property resets when it is turned on, which would clear the very lines shown here.
        enabled_ = false;
        // The 2 makes room for the head and the draw-call row: 18 lines in a height of 400 give
        // 400 / (20 * 10) = 2, unless the app's own scale is smaller.
        float scale = Math.Min(height / ((logs_.Count + 2) * LINE), IApplication.GetCurrentApp().GetScaleRatio() / 100);
        g.PushFont((int)(scale * FONT));
        g.PushRenderMode(Graphics.OP_ADD, 128, 127);
        g.FillRect(x, y, width, height, Graphics.BLACK);
        g.PopRenderMode();
        var runtime = JRuntime.GetRuntime();
        g.DrawString2(mode_ + (enabled ? "" : " [stop]"), x + BORDER, y + 1, Graphics.ANCHOR_LEFT, HEAD);
        g.DrawString2($"{runtime.FreeMemory() / 1024}/{runtime.TotalMemory() / 1024} kb", x + width, y + 1, Graphics.ANCHOR_RIGHT, Graphics.WHITE);
        g.DrawString2(DrawCalls, x + BORDER, y + 1 + scale * LINE * (logs_.Count + 1), Graphics.ANCHOR_LEFT, HEAD);
        for (int i = 0; i < logs_.Count; i++)
        {
            // Nested samples, and all in Flat mode, turn grey while stopped; top ones keep their
            // mode's colour.
            int color = logs_[i].Rank > 0 || mode_ == Modes.Flat ? enabled ? Graphics.WHITE : STOPPED : mode_ == Modes.Normal ? TOP : OWN;
            float top = y + 1 + scale * LINE * (i + 1);
            g.DrawString2(logs_[i].Title, x + BORDER, top, Graphics.ANCHOR_LEFT, color);
            g.DrawString2(logs_[i].Duration, x + width - BORDER, top, Graphics.ANCHOR_RIGHT, color);
        }
        g.PopFont();
        enabled_ = enabled;
    }
}
