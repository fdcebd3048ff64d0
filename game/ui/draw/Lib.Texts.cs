namespace ext.util;

/// <summary>Texts with tags, shades and sizes.</summary>
public static partial class Lib
{
    private static readonly Font font_ = new();

    /// <summary>Draws a text with an edge for every colour but the last, from the outside in.</summary>
    public static void DrawStringBold(Graphics g, string text, float x, float y, int anchor, int[] color)
    {
        const float Step = 0.7f;
        for (int i = 0; i < color.Length; i++)
        {
            int edge = color.Length - i - 1;
            SetColor(g, color[i]);
            for (int dy = -edge; dy <= edge; dy++)
            {
                for (int dx = -edge; dx <= edge; dx++)
                {
                    g.DrawString(text, x + Step * dx, y + Step * dy, anchor);
                }
            }
        }
    }

    public static int GetFontHeight(Graphics g) => g.GetFont(font_).GetHeight();

    public static void SetFontSize(Graphics g, int size) => SetFontSize(g, g.GetFont(font_), size);

    public static void SetFontSize(Graphics g, Font f, int size)
    {
        if (size >= 0)
        {
            f.SetSize(size, true);
            g.SetFont(f);
        }
    }

    public static int TagStringWidth(Graphics g, string value, string args) => TagStringWidth(g.GetFont(font_), value, args);

    /// <summary>The width of a text with tags, its places filled with <paramref name="args"/>.</summary>
    public static int TagStringWidth(Font font, string value, string args) =>
        font.StringWidth(string.IsNullOrEmpty(args) ? value : Language.LT(value, args));
}
