using System.Text.RegularExpressions;

namespace ext.util;

/// <summary>Texts with shadows, outlines and tags.</summary>
public static partial class LibTexts
{
    [GeneratedRegex("<co=(?![0-9A-Fa-f]{6}>)[^>]*>?")]
    private static partial Regex BrokenColorTag();

    [GeneratedRegex("<[^>]*(>|$)|>")]
    private static partial Regex Tag();

    extension(Lib)
    {
        /// <summary>Draws a text with a shade below it.</summary>
        public static void DrawShadowString(Graphics g, string text, float x, float y, int anchor, int mainColor, int shadowColor)
        {
            Lib.SetColor(g, shadowColor);
            g.DrawString(text, x, y + 1, anchor);
            Lib.SetColor(g, mainColor);
            g.DrawString(text, x, y, anchor);
        }

        /// <summary>Draws a text with a shade to its right and below. Pictures in it have none.</summary>
        public static void DrawStringShadow(Graphics g, string str, float x, float y, int color, int anchor = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP) =>
            g.DrawStringShadow(str, x, y, color, anchor);

        /// <summary>Draws a text on a ground of its own and answers its corner, valid until the next call.</summary>
        public static int[] FillString(Graphics g, string s, int fontColor, int backColor, int x, int y, int anchor)
        {
            int width = g.StringWidth(s), height = Lib.GetFontHeight(g);
            int[] corner = Lib.GetAnchorPos(x, y, width, height, anchor);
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

        public static string GetYesNoStr(int flag) => flag == Lib.YES ? "YES" : "NO";

        /// <summary>A text with its places filled and without any tags.</summary>
        public static string GetEraseTagStr(string value, string args) =>
            Tag().Replace(string.IsNullOrEmpty(args) ? value : StringUtil.Replace(value, args), "");
    }
}
