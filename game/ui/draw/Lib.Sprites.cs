namespace ext.util;

/// <summary>Animations drawn cut, anchored, stretched, turned and shining.</summary>
public static partial class Lib
{
    /// <summary>How <see cref="DrawRotateImage"/> turns: like a page, like a lid, like a wheel.</summary>
    public const int FLIP_HORIZONTAL = 0, FLIP_VERTICAL = 1, FLIP_ROTATE = 2;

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

    /// <summary>Draws everything twice as large, around a point that becomes 0, 0, until <see cref="EndScale"/>.</summary>
    public static void BeginDouble(Graphics g, int x, int y) => BeginScale(g, x, y, 2);

    public static void BeginScale(Graphics g, int x, int y, float scale)
    {
        g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
        g.BeginLocalCoordination(x, y);
    }

    public static void EndScale(Graphics g)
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
}
