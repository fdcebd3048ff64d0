#nullable disable
namespace form;

/// <summary>Texts that fit their place: smaller, or running through it.</summary>
public static class FormTexts
{
    /// <summary>Texts of this size fill their line.</summary>
    private const int FULL_SIZE = 13;

    /// <summary>Repaints that a running text rests at its ends.</summary>
    private const int SCROLL_REST = 25, SMALL_FONT = 10, SMALLEST_FONT = 9;

    extension(MyFormBase)
    {
        public static TextFormat LF(string format) => TextFormat.Create(format);

        /// <summary>Makes a translation smaller until it fits, and moves it down to the middle of its line. Null in Japanese, which fits.</summary>
        /// <param name="format">Is taken if it is enough; may be null.</param>
        public static TextFormat LF(string format, Graphics g, string text, int width)
        {
            if (MyFormBase.Jp())
            {
                return null;
            }
            var font = g.GetFont();
            int size = font.usedSize_;
            string across = "";
            if (format != null)
            {
                var given = MyFormBase.LF(format);
                if (font.StringWidth(given, text) <= width)
                {
                    return given;
                }
                (size, across) = (given.GetFont() == -1 ? size : given.GetFont() - 1, format.Split(',').ElementAtOrDefault(1));
            }
            var smaller = size < 2 ? null : Sized(size);
            while (size > 2 && font.StringWidth(smaller, text) > width)
            {
                smaller = Sized(--size);
            }
            return smaller;

            TextFormat Sized(int size) => MyFormBase.LF($"{size},{across},+{Math.Max((FULL_SIZE - size) / 2, 0)}");
        }

        /// <summary>Draws a text in the current colour over its black shadow.</summary>
        public static void DrawStringShadow(Graphics g, string str, int x, int y, int anchor = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP)
        {
            int color = g.GetColor();
            g.DrawString2(str, x + 1, y + 1, anchor, Graphics.BLACK);
            g.DrawString2(str, x, y, anchor, color);
            g.SetColor(color);
        }
    }

    extension(MyFormBase form)
    {
        /// <summary>
        /// Draws a text in a strip, smaller if it must. If it doesn't fit even so, it runs to its end and back to its beginning while it has the
        /// focus, and rests there.
        /// </summary>
        public void DrawScrollString(Graphics g, string text, int x, int y, int w, bool focus)
        {
            var kept = form.Kept;
            g.PushFont();
            for (int size = SMALL_FONT; size >= SMALLEST_FONT && g.StringWidth(text) > w; size--)
            {
                Lib.SetFontSize(g, size);
                y++;
            }
            int hidden = g.StringWidth(text) - w, left = 0;
            if (hidden > 0 && focus)
            {
                kept.RunningAt = text == kept.Running && kept.RunningAt < hidden + SCROLL_REST ? kept.RunningAt + 1 : -SCROLL_REST;
                (kept.Running, left) = (text, Math.Clamp(kept.RunningAt, 0, hidden));
            }
            g.ClipRect(x, y - 2, w, 16, true);
            g.DrawString(text, x - left, y);
            g.PopClip();
            g.PopFont();
        }
    }
}
