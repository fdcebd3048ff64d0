using System.Text.RegularExpressions;

namespace ext.util;

/// <summary>Texts with tags, shades and sizes.</summary>
public static partial class Lib
{
    private static readonly Font font_ = new();

    /// <summary>Draws a text with a shade below it.</summary>
    public static void DrawShadowString(Graphics g, string text, float x, float y, int anchor, int mainColor, int shadowColor)
    {
        SetColor(g, shadowColor);
        g.DrawString(text, x, y + 1, anchor);
        SetColor(g, mainColor);
        g.DrawString(text, x, y, anchor);
    }

    /// <summary>Draws a text with a shade to its right and below. Pictures in it have none.</summary>
    public static void DrawStringShadow(Graphics g, string str, float x, float y, int color, int anchor = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP) =>
        g.DrawStringShadow(str, x, y, color, anchor);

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

    /// <summary>Draws a text on a ground of its own and answers its corner, valid until the next call.</summary>
    public static int[] FillString(Graphics g, string s, int fontColor, int backColor, int x, int y, int anchor)
    {
        int width = g.StringWidth(s), height = GetFontHeight(g);
        int[] corner = GetAnchorPos(x, y, width, height, anchor);
        g.FillRect(corner[0] - 1, corner[1] - 1, width + 1, height + 1, backColor);
        g.DrawString(s, corner[0], corner[1], Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, fontColor);
        return corner;
    }

    /// <summary>Draws a text with all its tags.</summary>
    public static void DrawString2(Graphics g, string text, float x, float y, int anchor, int lineSpace) =>
        TextLayout.Draw(g, text, x, y, -1, -1, g.GetColor(), lineSpace, anchor, false);

    /// <summary>Draws a text with tags in a colour and answers that. Players may have written it: a colour tag without a colour is left out.</summary>
    public static int DrawTagString(Graphics g, string s, float x, float y, int color, int anchor)
    {
        g.DrawString2(BrokenColorTag().Replace(s, ""), x, y, anchor, color);
        return color;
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

    [GeneratedRegex("<co=(?![0-9A-Fa-f]{6}>)[^>]*>?")]
    private static partial Regex BrokenColorTag();
}
