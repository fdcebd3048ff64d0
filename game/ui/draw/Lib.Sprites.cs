namespace ext.util;

/// <summary>Animations drawn cut, anchored, stretched, turned and shining.</summary>
public static partial class Lib
{
    /// <summary>How <see cref="DrawRotate"/> turns: like a page, like a lid, like a wheel.</summary>
    public const int FLIP_HORIZONTAL = 0, FLIP_VERTICAL = 1, FLIP_ROTATE = 2;

    private static readonly int[] drawAnchorSebTmp_ = new int[4], getBoundingRect_result = new int[4];

    /// <summary>Draws a part of a picture as the sprite says: at its offset, mirrored like it.</summary>
    public static void DrawPart(Graphics g, Image img, float x, float y, Sprite part, int u, int v, int width, int height)
    {
        g.SetFlipMode(part.ReverseU + 2 * part.ReverseV);
        g.DrawImage(img, x + part.X, y + part.Y, u, v, width, height);
        g.SetFlipMode(Graphics.FLIP_NONE);
    }

    /// <summary>Draws a sprite from another picture.</summary>
    public static void DrawPart(Graphics g, Image img, float x, float y, Sprite part) =>
        DrawPart(g, img, x, y, part, part.U, part.V, part.W, part.H);

    /// <summary>Draws a frame; what lies outside the clip isn't drawn at all.</summary>
    public static void drawClipSeb(Graphics g, ResourceManager res, float x, float y, int seb, int frame) =>
        res.DrawSeb(g, x, y, seb, frame);

    public static int[] DrawAnchorSeb(Graphics g, ResourceManager res, float x, float y, int seb, int anchor) =>
        DrawAnchorSeb(g, res, x, y, seb, res.seb[seb].GetCurFrame(), anchor);

    public static int[] DrawAnchorSeb(Graphics g, ResourceManager res, float x, float y, int seb, int frame, int anchor) =>
        DrawAnchorSeb(g, res, x, y, seb, frame, -1, anchor);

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

    /// <summary>Draws everything twice as large, around a point that becomes 0, 0, until <see cref="EndDouble"/>.</summary>
    public static void BeginDouble(Graphics g, int x, int y)
    {
        g.PushMatrix(Matrix.ScaleTemporary(2, 2, 0, 0));
        g.BeginLocalCoordination(x, y);
    }

    public static void EndDouble(Graphics g)
    {
        g.EndLocalCoordination();
        g.PopMatrix();
    }

    /// <summary>Draws a frame with the size of the whole animation in the middle of a box.</summary>
    public static void DrawCenterSeb(Graphics g, ResourceManager res, float x, float y, float w, float h, int seb, int frame)
    {
        var box = res.seb[seb].GetBRect();
        res.DrawSeb(g, x + (int)((w - box.Width) / 2), y + (int)((h - box.Height) / 2), seb, frame);
    }

    public static void DrawScaleSeb(Graphics g, ResourceManager res, float x, float y, int seb, int frame, float scale) =>
        DrawScaleSeb(g, res, x, y, seb, frame, -1, scale, scale);

    public static void DrawScaleSeb(
        Graphics g, ResourceManager res, float x, float y, int seb, int frame, float scaleW, float scaleH) =>
        DrawScaleSeb(g, res, x, y, seb, frame, -1, scaleW, scaleH);

    /// <summary>Draws a frame stretched from its origin; no frame beyond the last one.</summary>
    public static void DrawScaleSeb(
        Graphics g, ResourceManager res, float x, float y, int seb, int frame, int layer, float scaleW, float scaleH)
    {
        var animation = res.seb[seb];
        if ((uint)frame < (uint)animation.Length)
        {
            g.PushMatrix(Matrix.ScaleTemporary(scaleW, scaleH, 0, 0));
            res.DrawSeb(g, x, y, seb, frame, layer < animation.GetLayersNum() ? layer : -1);
            g.PopMatrix();
        }
    }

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
                DrawRotateImage(
                    g, res.GetImage(part.TexId), x + part.X * scale, y + part.Y * scale, part.U, part.V, part.W, part.H, rotateMode,
                    angle, scale);
                g.SetFlipMode(Graphics.FLIP_NONE);
            }
        }
    }

    /// <summary>Draws a part of a picture stretched and turned around its middle.</summary>
    public static void DrawRotateImage(
        Graphics g, Image img, float x, float y, int u, int v, int w, int h, int rotateMode, float angle, float scale = 1)
    {
        float width = w * scale, height = h * scale;
        g.PushMatrix(rotateMode switch
        {
            FLIP_ROTATE => Matrix.RotateTemporary(angle, width / 2, height / 2),
            FLIP_HORIZONTAL => Matrix.ScaleTemporary(Sin((int)angle), 1, width / 2, height / 2),
            _ => Matrix.ScaleTemporary(1, Sin((int)angle), width / 2, height / 2),
        });
        g.DrawScaledImage(img, x, y, width, height, u, v, w, h);
        g.PopMatrix();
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
            frames[i] = ArrayCopy(seb.GetSprites(i));
        }
        return frames;
    }
}
