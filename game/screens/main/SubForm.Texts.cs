namespace form;

/// <summary>Texts in the windows of screens.</summary>
public partial class SubForm
{
    /// <summary>Draws a text in the middle of a box. Without a line space it stays on one line, which shrinks to the box.</summary>
    protected static void DrawMiddle(Graphics g, string text, int x, int y, int w, int h, int color, int lineSpace = 0) =>
        TextLayout.Draw(g, text, x, y, w, h, color, lineSpace, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);

    /// <summary>A red tag, on something that can be bought.</summary>
    protected static void DrawRedTag(Graphics g, int x, int y, string text, int width = 38)
    {
        Lib.FillCut(g, x, y, width, 13, 1, Palette.Shu[1]);
        g.FillRect(x + 1, y + 1, width - 2, 10, Palette.Shu[2]);
        DrawBold(g, text, x + 2, y, width - 4, 12, AppData.COLOR_FONT_WHITE);
    }
}
