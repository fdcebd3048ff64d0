namespace ext.util;

/// <summary>Frames, rounded corners, tabs, patterns and gradients.</summary>
public static class LibBoxes
{
    private const int CornerSize = 5, GridSize = 5;

    /// <summary>
    /// A round corner: the upper left one, a letter a layer. It is the same turned about its diagonal, so mirroring makes the others.
    /// </summary>
    private static readonly string[] corner_ = ["....a", "..aab", ".abbc", ".abc.", "abc.."];

    private static readonly int[] drawTabTmp_ = new int[4], getGradationColorTmp_ = new int[3];

    private static readonly float[] rectCorners_ = new float[12];

    private static readonly int[] rectColors_ = new int[4], RectTriangles = [0, 1, 3, 1, 2, 3];

    private static void DrawEdges(Graphics g, float x, float y, float w, float h, int inside, int color)
    {
        Lib.SetColor(g, color);
        g.FillRect(x + CornerSize, y + inside, w - 2 * CornerSize, 1);
        g.FillRect(x + CornerSize, y + h - 1 - inside, w - 2 * CornerSize, 1);
        g.FillRect(x + inside, y + CornerSize, 1, h - 2 * CornerSize);
        g.FillRect(x + w - 1 - inside, y + CornerSize, 1, h - 2 * CornerSize);
    }

    extension(Lib)
    {
        /// <summary>Draws the edge of a rectangle as far as the clip lets it show.</summary>
        public static void DrawRect(Graphics g, float x, float y, float w, float h)
        {
            if (Lib.ClipArea(g, x, y, w, h) is { } area)
            {
                g.DrawRect(area[0], area[1], area[2], area[3]);
            }
        }

        /// <param name="clip">x, y, width and height of what may show; null for the context's clip.</param>
        public static void FillRect(Graphics g, float x, float y, float w, float h, int[] clip = null)
        {
            if ((clip is [var left, var top, var width, var height] ? Lib.ClipArea(left, top, width, height, x, y, w, h) : Lib.ClipArea(g, x, y, w, h)) is { } area)
            {
                g.FillRect(area[0], area[1], area[2], area[3]);
            }
        }

        /// <summary>Fills with a colour at each corner and all shades in between.</summary>
        public static void FillRect(Graphics g, float x, float y, float width, float height, int colorLT, int colorLB, int colorRT, int colorRB)
        {
            float[] p = rectCorners_;
            (p[0], p[1], p[3], p[4]) = (x, y, x + width, y);
            (p[6], p[7], p[9], p[10]) = (x + width, y + height, x, y + height);
            (rectColors_[0], rectColors_[1], rectColors_[2], rectColors_[3]) = (colorLT, colorRT, colorRB, colorLB);
            g.DrawPolygons(null, p, null, rectColors_, RectTriangles);
        }

        public static void FillVerticalRect(Graphics g, float x, float y, float width, float height, int colorTop, int colorBottom) =>
            Lib.FillRect(g, x, y, width, height, colorTop, colorBottom, colorTop, colorBottom);

        public static void FillHorizontalRect(Graphics g, float x, float y, float width, float height, int colorLeft, int colorRight) =>
            Lib.FillRect(g, x, y, width, height, colorLeft, colorLeft, colorRight, colorRight);

        /// <summary>Fills the upper and the lower half each from one colour at its top to another at its bottom.</summary>
        public static void FillCenterGradationRectV(Graphics g, float x, float y, float w, float h, int startColor, int endColor, int step = 1)
        {
            int half = (int)h / 2;
            Lib.FillGradationRectV(g, x, y, w, half, startColor, endColor);
            Lib.FillGradationRectV(g, x, y + half, w, h - half, startColor, endColor);
        }

        /// <summary>Draws what <paramref name="func"/> draws into a box that stands at a point by its anchor, and answers the box.</summary>
        public static RectF DrawBox(Graphics g, float x, float y, float w, float h, Lib.FuncBox func, int anchor)
        {
            Lib.AnchorPosF(ref x, ref y, w, h, anchor);
            g.PushOrigin((int)x, (int)y, true);
            func(w, h);
            g.PopOrigin();
            return new RectF(x, y, w, h);
        }

        /// <summary>A box with round corners: an outer and an inner line and the filling.</summary>
        public static void DrawRoundBox(Graphics g, float x, float y, float w, float h, int color1, int color2, int color3)
        {
            Lib.SetColor(g, color3);
            g.FillRect(x + 2, y + 2, w - 4, h - 4);
            DrawEdges(g, x, y, w, h, 0, color1);
            DrawEdges(g, x, y, w, h, 1, color2);
            for (var frame = 0; frame < 4; frame++)
            {
                Lib.DrawCorner(g, frame % 2 == 0 ? x : x + w - CornerSize, frame < 2 ? y : y + h - CornerSize, frame, color1, color2, color3);
            }
        }

        /// <summary>A box that lacks the four pixels in its corners.</summary>
        public static void DrawRoundBox2(Graphics g, float x, float y, float w, float h, int color1, int color2)
        {
            Lib.FillCut(g, (int)x, (int)y, (int)w, (int)h, 1, Lib.GetGraphicsColor(color1));
            g.FillRect(x + 1, y + 1, w - 2, h - 2, Lib.GetGraphicsColor(color2));
        }

        /// <summary>A round corner of 5 by 5: 0 upper left, 1 upper right, 2 lower left, 3 lower right.</summary>
        public static void DrawCorner(Graphics g, float x, float y, int frame, int color1, int color2, int color3)
        {
            for (var row = 0; row < CornerSize; row++)
            {
                for (var column = 0; column < CornerSize; column++)
                {
                    if (corner_[row][column] is var layer and not '.')
                    {
                        Lib.SetColor(g, layer == 'a' ? color1 : layer == 'b' ? color2 : color3);
                        g.FillRect(
                            x + (frame is 1 or 3 ? CornerSize - 1 - column : column), y + (frame is 2 or 3 ? CornerSize - 1 - row : row), 1, 1);
                    }
                }
            }
        }

        /// <summary>A flap with a caption: cloth, or paper if it is the open one. The answer is valid until the next call.</summary>
        public static int[] DrawTab(Graphics g, string name, int x, int y, int w, int h, bool select)
        {
            var line = select ? Palette.Cedar[0] : Palette.Indigo[0];
            g.FillRect(x, y, w, h, line);
            g.FillRect(x + 1, y + 1, w - 2, select ? h - 1 : h - 2, select ? Palette.Cream[4] : Palette.Indigo[2]);
            if (!select)
            {
                g.FillRect(x + 1, y + h - 3, w - 2, 1, Palette.Indigo[4]);
            }
            TextLayout.Draw(
                g, name, x + 3, y + 1, w - 6, h - 3, select ? AppData.COLOR_FONT_BLACK : AppData.COLOR_FONT_WHITE, 0,
                Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
            (drawTabTmp_[0], drawTabTmp_[1], drawTabTmp_[2], drawTabTmp_[3]) = (x, y, w, h);
            return drawTabTmp_;
        }

        /// <summary>A chequered ground, which the offsets move.</summary>
        public static void FillCheck(Graphics g, int x, int y, int w, int h, int color1, int color2, int ofx = 0, int ofy = 0, int size = 5)
        {
            Lib.SetColor(g, color1);
            g.FillRect(x, y, w, h);
            Lib.SetColor(g, color2);
            g.ClipRect(x, y, w, h, true);
            int left = ofx % (2 * size) - 2 * size, top = ofy % (2 * size) - 2 * size;
            for (var row = 0; top + row * size < h; row++)
            {
                for (var at = left + row % 2 * size; at < w; at += 2 * size)
                {
                    g.FillRect(x + at, y + top + row * size, size, size);
                }
            }
            g.PopClip();
        }

        /// <summary>A ground with a fine grid on it.</summary>
        public static void FillCross(Graphics g, int x, int y, int w, int h, int lineColor, int startColor, int endColor)
        {
            Lib.FillGradationRectV(g, x, y, w, h, startColor, endColor);
            Lib.SetColor(g, lineColor);
            for (int top = y + GridSize - 1; top < y + h; top += GridSize)
            {
                g.FillRect(x, top, w, 1);
            }
            for (int left = x + GridSize - 3; left < x + w; left += GridSize)
            {
                g.FillRect(left, y, 1, h);
            }
        }

        /// <summary>A line of dashes, which are as long as the gaps.</summary>
        public static void DrawBrokenLine(Graphics g, int x, int y, int w, int step)
        {
            for (int left = 0; step > 0 && left < w; left += 2 * step)
            {
                g.FillRect(x + left, y, step, 1);
            }
        }

        /// <summary>0xRRGGBB; channels beyond 0 to 255 count as the nearest.</summary>
        public static int GetColorOfRGB(int r, int g, int b) => Graphics.GetColorOfRGB(r, g, b) & 0xFFFFFF;

        public static void SetGraphicsColor(Graphics g, int color) => Lib.SetColor(g, color);

        public static int[] GetGraphicsColorRGB(int color) => [color >> 16 & 255, color >> 8 & 255, color & 255];

        /// <summary>Red, green and blue between two colours; valid until the next call.</summary>
        /// <param name="ratio">How far from the first to the second, in percent.</param>
        public static int[] GetGradationColor(int startColor, int endColor, int ratio)
        {
            for (int i = 0; i < 3; i++)
            {
                int start = startColor >> 16 - 8 * i & 255, end = endColor >> 16 - 8 * i & 255;
                getGradationColorTmp_[i] = start + ratio * (end - start) / 100;
            }
            return getGradationColorTmp_;
        }
    }
}
