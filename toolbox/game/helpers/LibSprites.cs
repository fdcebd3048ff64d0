namespace ext.util;

/// <summary>Animations that are anchored, scaled, turned, lit up or drawn as a shadow.</summary>
public static class LibSprites
{
    private static readonly int[] drawAnchorSebTmp_ = new int[4], getBoundingRect_result = new int[4];

    extension(Lib)
    {
        /// <summary>Moves the origin on, until <see cref="PopOrigin"/>.</summary>
        public static void AddPushOrigin(Graphics g, int x, int y) => g.PushOrigin(x, y, true);

        public static void PopOrigin(Graphics g) => g.PopOrigin();

        public static void AnchorPosF(ref float x, ref float y, float w, float h, int anchor)
        {
            x -= (anchor & Graphics.ANCHOR_CENTER) != 0 ? w * 0.5f : (anchor & Graphics.ANCHOR_RIGHT) != 0 ? w : 0;
            y -= (anchor & Graphics.ANCHOR_MIDDLE) != 0 ? h * 0.5f : (anchor & Graphics.ANCHOR_BOTTOM) != 0 ? h : 0;
        }

        /// <summary>Moves the origin so that an area of this size lies in the middle of the game view.</summary>
        public static void SetCenterOrigin(Graphics g, int width = 240, int height = 240)
        {
            var view = GameView.GetInstance();
            g.SetOrigin((view.GetGameWidth() - width) / 2, (view.GetGameHeight() - height) / 2);
        }

        /// <summary>Draws a frame; what lies outside the clip isn't drawn at all.</summary>
        public static void drawClipSeb(Graphics g, ResourceManager res, float x, float y, int seb, int frame) =>
            res.DrawSeb(g, x, y, seb, frame);

        public static int[] DrawAnchorSeb(Graphics g, ResourceManager res, float x, float y, int seb, int anchor) =>
            Lib.DrawAnchorSeb(g, res, x, y, seb, res.seb[seb].GetCurFrame(), anchor);

        public static int[] DrawAnchorSeb(Graphics g, ResourceManager res, float x, float y, int seb, int frame, int anchor) =>
            Lib.DrawAnchorSeb(g, res, x, y, seb, frame, -1, anchor);

        /// <summary>
        /// Draws a frame whose size is anchored at the point, or one layer without its offset. Answers where it stands, valid until
        /// the next call.
        /// </summary>
        public static int[] DrawAnchorSeb(Graphics g, ResourceManager res, float x, float y, int seb, int frame, int layer, int anchor)
        {
            var box = layer < 0 ? res.seb[seb].GetBRect(frame) : res.seb[seb].GetBRect(frame, layer);
            var corner = Graphics.GetAnchorPositionF(
                layer < 0 ? x : x - box.X, layer < 0 ? y : y - box.Y, box.Width, box.Height, anchor);
            (x, y) = (corner[0], corner[1]);
            res.DrawSeb(g, x, y, seb, frame, layer);
            var result = drawAnchorSebTmp_;
            (result[0], result[1], result[2], result[3]) = ((int)x, (int)y, box.Width, box.Height);
            return result;
        }

        public static void DrawScaleSeb(
            Graphics g, ResourceManager res, float x, float y, int seb, int frame, float scaleW, float scaleH) =>
            Lib.DrawScaleSeb(g, res, x, y, seb, frame, -1, scaleW, scaleH);

        /// <summary>Draws a frame stretched, each of its sprites turned around its own middle.</summary>
        public static void DrawRotate(
            Graphics g, ResourceManager res, float x, float y, int seb, int frame, float scale, int rotateMode, float angle)
        {
            var animation = res.seb[seb];
            for (var i = 0; (uint)frame < (uint)animation.Length && i < animation.GetLayersNum(); i++)
            {
                if (animation.Get(frame, i) is { IsEmpty: false, TexId: >= 0 } part)
                {
                    g.SetFlipMode(part.ReverseU + 2 * part.ReverseV);
                    Lib.DrawRotateImage(
                        g, res.GetImage(part.TexId), x + part.X * scale, y + part.Y * scale, part.U, part.V, part.W, part.H, rotateMode,
                        angle, scale);
                    g.SetFlipMode(Graphics.FLIP_NONE);
                }
            }
        }

        /// <summary>Draws a frame with a band of light on it, <paramref name="moveX"/> from its origin.</summary>
        public static void DrawSlashShining(
            Graphics g, ResourceManager res, float x, float y, int seb, int frame, float shineW, float moveX)
        {
            if ((uint)frame < (uint)res.seb[seb].Length)
            {
                res.DrawSeb(g, x, y, seb, frame);
                g.SetRenderMode(Graphics.OP_ADD, 255, 255);
                g.PushImageClip(x + moveX, float.NaN, shineW, float.NaN);
                res.DrawSeb(g, x, y, seb, frame);
                g.PopImageClip();
                g.SetRenderMode();
            }
        }

        /// <summary>Draws the part of a picture that lies in a band of light.</summary>
        /// <param name="moveX">Where the band begins.</param>
        public static void DrawSlashShiningImg(Graphics g, Image img, float x, float y, int u, int v, int w, int h, float shineW, float moveX)
        {
            int left = (int)Math.Max(moveX - x, 0), right = (int)Math.Min(moveX + shineW - x, w);
            if (right > left)
            {
                g.DrawImage(img, x + left, y, u + left, v, right - left, h);
            }
        }

        /// <summary>Draws a frame filled with one colour.</summary>
        public static void DrawSilhouette(Graphics g, float dx, float dy, Seb seb, int frame, int color)
        {
            g.PushBlendMode(Graphics.BLEND_COLOR, color);
            seb.DrawFrame(g, dx, dy, seb.img, frame, -1);
            g.PopBlendMode();
        }

        /// <summary>Draws every sprite of a frame at its offset from the context's origin.</summary>
        public static void drawTranslateSeb(Graphics g, ResourceManager res, int seb, int frame) => res.DrawSeb(g, 0, 0, seb, frame);

        /// <summary>The box around a frame, or around the whole animation for -1; valid until the next call.</summary>
        public static int[] GetBoundingRect(Seb seb, int frame)
        {
            var box = frame == -1 ? seb.GetBRect() : seb.GetBRect(frame);
            var result = getBoundingRect_result;
            (result[0], result[1], result[2], result[3]) = (box.X, box.Y, box.Width, box.Height);
            return result;
        }

        /// <summary>A copy of all sprites by frame and layer, to be changed; layers that show nothing are null.</summary>
        public static int[][][] GetCopySeb(Seb seb)
        {
            var frames = new int[seb.Length][][];
            for (var i = 0; i < frames.Length; i++)
            {
                frames[i] = Lib.ArrayCopy(seb.GetSprites(i));
            }
            return frames;
        }
    }
}
