namespace ext.util;

/// <summary>Meters, bars of three pieces, scroll bars, and grounds that a picture fills.</summary>
public static partial class Lib
{
    /// <summary>Draws a meter: the frame, and the bar from its left end on, in percent.</summary>
    /// <param name="blendColor">Red, green and blue by which the bar is tinted; null for its own colours.</param>
    public static void DrawMater(Graphics g, ResourceManager res, int sebID, float x, float y, int ratio, int[]? blendColor = null)
    {
        res.DrawSeb(g, x, y, sebID, 0, 0);
        if (blendColor != null)
        {
            g.PushBlendMode(Graphics.BLEND_LIGHT, blendColor[0], blendColor[1], blendColor[2], 255);
        }
        res.seb[sebID].DrawRatioLayer(g, x, y, Math.Clamp(ratio, 0, 100), 100, 0, 1);
        if (blendColor != null)
        {
            g.PopBlendMode();
        }
    }

    /// <summary>Draws a bar: two ends and a middle that is repeated.</summary>
    public static void DrawWide(Graphics g, ResourceManager res, int seb, float x, float y, float width, int anchor = 0) =>
        DrawWide(g, res, seb, x, y, width, -1, anchor);

    /// <param name="height">To which the bar is stretched; -1 for its own.</param>
    public static void DrawWide(Graphics g, ResourceManager res, int seb, float x, float y, float width, float height, int anchor)
    {
        if (res.seb[seb] is not { } bar)
        {
            return;
        }
        width = Math.Max(width, bar.GetBRect(0).Width + bar.GetBRect(2).Width);
        x = Graphics.GetAnchorPositionF(x, y, width, 0, anchor)[0];
        if (height == -1)
        {
            bar.DrawHorizontal(g, x, y, (int)width, 0);
        }
        else
        {
            bar.DrawHorizontalRect(g, x, y, (int)width, (int)height, 0);
        }
    }

    /// <summary>Draws an upright bar.</summary>
    public static void DrawHeight(Graphics g, ResourceManager res, int seb, float x, float y, float height) =>
        res.seb[seb].DrawVertical(g, x, y, (int)height, 0);

    /// <summary>Draws a scroll bar with its wooden handle.</summary>
    /// <param name="maximum">The last position.</param>
    /// <param name="largeChange">How many positions are seen at once.</param>
    public static void DrawVerticalScroll(Graphics g, float x, float y, float h, int value, int maximum, int largeChange, bool touch)
    {
        g.FillRect(x, y, 3, h, Palette.Cream[2]);
        var (start, length) = GetThumb(h, value, maximum, largeChange);
        if (length >= 1)
        {
            DrawHeight(g, apdat_.resCom_, touch ? RESCOM_SEB_SCROLL_THUMB_TOUCH : RESCOM_SEB_SCROLL_THUMB, x - 2, y + start, length);
        }
    }

    /// <summary>Where the handle of a scroll bar begins on its track, and how long it is.</summary>
    public static (int Start, int Length) GetThumb(float track, int value, int maximum, int largeChange)
    {
        int positions = Math.Max(Math.Max(maximum, largeChange - 1), 0) + 1, start = (int)(value * track / positions);
        return (start, Math.Min((int)(track * largeChange / positions), (int)track - start));
    }
}
