#nullable enable
namespace DudeVuziveda.util;

/// <summary>What the widgets draw with: texts of any size, a stack of colours, and thin scroll bars.</summary>
public static partial class Lib
{
    /// <summary>Frames what a first touch has marked.</summary>
    public static readonly int COLOR_MARKER = AppData.COLOR_COMMAND_BOLD;

    /// <summary>Fills the selected row of a list.</summary>
    public static readonly int COLOR_SCROLL_SELECT = AppData.COLOR_SELECT_BG;

    private const int USUAL_SIZE = 12, BAR = 3;

    private static readonly Stack<int> colors_ = new();

    public static void DrawString(Graphics g, string text, float x, float y, int anchor) => DrawString(g, USUAL_SIZE, text, x, y, anchor);

    public static void DrawString(Graphics g, int size, string text, float x, float y, int anchor)
    {
        g.PushFont(size);
        g.DrawString(text, x, y, anchor);
        g.PopFont();
    }

    /// <summary>Draws a text with tags, which leave the colour as it was.</summary>
    public static void DrawString2(Graphics g, int size, string text, float x, float y, int anchor, int lineSpace) =>
        DrawString2(g, size, text, x, y, -1, -1, anchor, lineSpace);

    /// <summary>The same in a box.</summary>
    public static void DrawString2(Graphics g, int size, string text, float x, float y, float w, float h, int anchor, int lineSpace)
    {
        g.PushFont(size);
        PushColor(g);
        TextLayout.Draw(g, text, x, y, w, h, g.GetColor(), lineSpace, anchor, false);
        PopColor(g);
        g.PopFont();
    }

    public static int StringWidth(Graphics g, string text) => StringWidth(g, USUAL_SIZE, text);

    public static int StringWidth(Graphics g, int size, string text)
    {
        g.PushFont(size);
        int width = g.StringWidth(text);
        g.PopFont();
        return width;
    }

    /// <summary>The largest size up to the given one in which a text is no wider than it may be; 1 if there is none.</summary>
    public static int GetFontSize(Graphics g, int size, string text, int w)
    {
        while (size > 1 && StringWidth(g, size, text) > w)
        {
            size--;
        }
        return size;
    }

    public static void PushColor(Graphics g) => colors_.Push(g.GetColor());

    public static void PushColor(Graphics g, int color)
    {
        PushColor(g);
        g.SetColor(color);
    }

    public static void PopColor(Graphics g)
    {
        if (colors_.TryPop(out int color))
        {
            g.SetColor(color);
        }
    }

    /// <summary>Goes half the way to another colour, but never darker.</summary>
    public static int HalfColor(int color1, int color2)
    {
        var (a, b) = (Graphics.GetColorElements(color1), Graphics.GetColorElements(color2));
        return Graphics.GetColorOfRGB(_Half(a.R, b.R), _Half(a.G, b.G), _Half(a.B, b.B));
    }

    /// <summary>Draws an upright bar that can't be dragged.</summary>
    /// <param name="maximum">The last position; <paramref name="largeChange"/> positions are seen at once.</param>
    public static void FillVerticalScroll(Graphics g, float x, float y, float h, int value, int maximum, int largeChange)
    {
        var (start, length) = ext.util.Lib.GetThumb(h, value, maximum, largeChange);
        g.FillRect(x, y + 1, BAR, h - 2, AppData.COLOR_RULED_LINE);
        g.FillRect(x, y + start, BAR, length, AppData.COLOR_FONT_BROWN);
    }

    /// <summary>The same, lying.</summary>
    public static void FillHorizontallScroll(Graphics g, float x, float y, float w, int value, int maximum, int largeChange)
    {
        var (start, length) = ext.util.Lib.GetThumb(w, value, maximum, largeChange);
        g.FillRect(x + 1, y, w - 2, BAR, AppData.COLOR_RULED_LINE);
        g.FillRect(x + start, y, length, BAR, AppData.COLOR_FONT_BROWN);
    }

    private static int _Half(int c1, int c2) => c2 < c1 ? c1 : c1 + (c2 - c1) / 2;
}
