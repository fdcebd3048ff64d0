namespace form;

/// <summary>Texts in the windows of screens.</summary>
public partial class SubForm
{
    /// <summary>Draws a text in the middle of a box. Without a line space it stays on one line, which shrinks to the box.</summary>
    protected static void DrawMiddle(Graphics g, string text, int x, int y, int w, int h, int color, int lineSpace = 0) =>
        TextLayout.Draw(g, text, x, y, w, h, color, lineSpace, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
}
