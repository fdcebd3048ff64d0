namespace ext.util;

/// <summary>Meters, and backgrounds that repeat or move.</summary>
public static class LibMeters
{
    extension(Lib)
    {
        /// <summary>Draws what there is of something, in red if it isn't enough.</summary>
        public static void DrawEnoughNum(Graphics g, long value, bool notEnough, float x, float y, int anchor) =>
            Lib.apdat_.DrawNumImage(g, notEnough ? RESCOM_SEB_NUM_RED : RESCOM_SEB_NUM_YELLOW_2, value, x, y, 0, anchor);

        /// <summary>Draws a meter of the common set.</summary>
        public static void DrawMater(Graphics g, int sebID, float x, float y, int ratio, int[] blendColor = null) =>
            Lib.DrawMater(g, Lib.apdat_.resCom_, sebID, x, y, ratio, blendColor);

        public static void DrawMaterReverse(Graphics g, int sebID, float x, float y, int ratio) => Lib.DrawMaterReverse(g, Lib.apdat_.resCom_, sebID, x, y, ratio);

        /// <summary>Draws a meter that fills from its right end.</summary>
        public static void DrawMaterReverse(Graphics g, ResourceManager res, int sebID, float x, float y, int ratio)
        {
            res.DrawSeb(g, x, y, sebID, 0, 0);
            var bar = res.seb[sebID].Get(0, 1);
            int filled = bar.W * Math.Clamp(ratio, 0, 100) / 100;
            Lib.DrawPart(g, res.GetImage(bar.TexId), x + bar.W - filled, y, bar, bar.U, bar.V, filled, bar.H);
        }

        /// <summary>Draws a meter that fills from below.</summary>
        public static void DrawMaterV(Graphics g, ResourceManager res, int sebID, float x, float y, int ratio)
        {
            res.DrawSeb(g, x, y, sebID, 0, 0);
            int height = res.seb[sebID].GetBRect(0, 1).Height, filled = height * Math.Clamp(ratio, 0, 100) / 100;
            res.seb[sebID].DrawRepeatLayer(g, x, y + height - filled, -1, filled, 0, 1);
        }

        /// <summary>Repeats a picture to the right.</summary>
        public static void DrawRepeat(Graphics g, ResourceManager res, int seb, float x, float y, float w) =>
            res.seb[seb].DrawRepeat(g, x, y, (int)w, -1, 0);

        /// <summary>Draws a bar of another picture: two ends and a middle <paramref name="cenW"/> wide.</summary>
        /// <param name="imgOff">Which of the bars in the animation; each has three frames.</param>
        public static void DrawRepeat(Graphics g, Image[] img, Seb seb, float x, float y, int imgOff, int imgH, int cenW)
        {
            Sprite left = seb.Get(3 * imgOff, 0), middle = seb.Get(3 * imgOff + 1, 0), right = seb.Get(3 * imgOff + 2, 0);
            x += Piece(left, left.W) + left.X;
            for (int rest = cenW; rest > 0; rest -= middle.W)
            {
                x += Piece(middle, Math.Min(middle.W, rest));
            }
            Piece(right, right.W);

            int Piece(Sprite part, int width)
            {
                Lib.DrawPart(g, img[part.TexId], x, y, part, part.U, part.V, width, imgH);
                return width;
            }
        }

        /// <summary>Fills a box with a picture that drifts.</summary>
        public static void DrawMoveBack(
            Graphics g, float x, float y, float w, float h, ResourceManager res, int seb, int frame, int sx, int sy)
        {
            var tile = res.seb[seb].GetBRect();
            g.PushImageClip(x, y, w, h);
            for (float top = sy % tile.Height - tile.Height; top < h; top += tile.Height)
            {
                for (float left = sx % tile.Width - tile.Width; left < w; left += tile.Width)
                {
                    res.DrawSeb(g, x + left, y + top, seb, frame);
                }
            }
            g.PopImageClip();
        }
    }
}
