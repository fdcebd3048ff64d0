namespace zanvo.vexa.ui;

/// <summary>Drawing: a frame or one of its layers, at a place or anchored by its box.</summary>
public partial class Seb
{
    private float offsetX_, offsetY_;

    private bool reported_;

    /// <summary>Moves whatever is drawn until <see cref="ClearOffset"/>.</summary>
    public void SetOffset(float x, float y) => (offsetX_, offsetY_) = (x, y);

    public void ClearOffset() => SetOffset(0, 0);

    /// <summary>Draws the current frame with the set's own pictures.</summary>
    public void Draw(Graphics g, float x, float y)
    {
        PushThisFrameRender();
        Draw(g, x, y, currentFrame_, -1);
    }

    /// <summary>Draws the current frame with other pictures; layer -1 means all of them.</summary>
    public void Draw(Graphics g, float x, float y, Image[] img, int lineNo)
    {
        PushThisFrameRender();
        DrawFrame(g, x, y, img, currentFrame_, lineNo);
    }

    public void Draw(Graphics g, float x, float y, Image[] img, Dictionary<int, Image> customImages, int lineNo)
    {
        PushThisFrameRender();
        DrawFrame(g, x, y, img, customImages, currentFrame_, lineNo);
    }

    /// <summary>Draws a frame, counted on from the start beyond the last one; layer -1 means all of them.</summary>
    public void Draw(Graphics g, float x, float y, int frame, int layer) => DrawFrame(g, x, y, Resource.img, Wrapped(frame), layer);

    /// <summary>Draws a frame as it is numbered; layer -1 means all of them.</summary>
    public void DrawFrame(Graphics g, float x, float y, Image[] img, int frame, int lineNo) =>
        DrawFrame(g, x, y, img, img == Resource?.img ? Resource?.CustomImages : null, frame, lineNo);

    /// <param name="customImages">Stand in for the pictures of their numbers; may be null.</param>
    public void DrawFrame(Graphics g, float x, float y, Image[] img, Dictionary<int, Image> customImages, int frame, int lineNo)
    {
        Span<int> sprite = stackalloc int[SP_END];
        int last = lineNo < 0 ? GetLayersNum() - 1 : lineNo;
        for (int i = Math.Max(lineNo, 0); i <= last; i++)
        {
            if (Find(frame, i, sprite))
            {
                DrawSprite(g, x, y, img, customImages, sprite);
            }
        }
    }

    /// <summary>Draws one sprite, as <see cref="GetSprite"/> gives it.</summary>
    public void Draw(Graphics g, float x, float y, Image[] img, int[] sp) =>
        Draw(g, x, y, img, img == Resource?.img ? Resource?.CustomImages : null, sp);

    public void Draw(Graphics g, float x, float y, Image[] img, Dictionary<int, Image> customImages, int[] sp)
    {
        if (sp != null)
        {
            DrawSprite(g, x, y, img, customImages, sp);
        }
    }

    /// <summary>Draws the current frame with its box anchored at the point; without an anchor the origin lies there.</summary>
    public void DrawAnchor(Graphics g, float x, float y, int anchor)
    {
        PushThisFrameRender();
        DrawAnchor(g, x, y, currentFrame_, -1, anchor);
    }

    public void DrawAnchor(Graphics g, float x, float y, int frame, int anchor) => DrawAnchor(g, x, y, frame, -1, anchor);

    /// <summary>Draws one layer where it lies in the anchored frame.</summary>
    public void DrawAnchor(Graphics g, float x, float y, int frame, int layer, int anchor)
    {
        frame = Wrapped(frame);
        var offset = GetAnchorPositionF(0, 0, frame, anchor);
        SetOffset(offset[0], offset[1]);
        try
        {
            DrawFrame(g, x, y, Resource.img, frame, layer);
        }
        finally
        {
            ClearOffset();
        }
    }

    /// <summary>Where the origin lies when the frame's box is anchored at the point; valid until the next call.</summary>
    public float[] GetAnchorPositionF(float x, float y, int frame, int anchor)
    {
        var box = GetBRect(frame);
        bool across = (anchor & (Graphics.ANCHOR_LEFT | Graphics.ANCHOR_CENTER | Graphics.ANCHOR_RIGHT)) != 0;
        bool down = (anchor & (Graphics.ANCHOR_TOP | Graphics.ANCHOR_MIDDLE | Graphics.ANCHOR_BOTTOM)) != 0;
        return Graphics.GetAnchorPositionF(across ? x - box.X : x, down ? y - box.Y : y, box.Width, box.Height, anchor);
    }

    public float[] GetAnchorPosition(float x, float y, int frame, int anchor) => GetAnchorPositionF(x, y, frame, anchor);

    /// <summary>A frame beyond the last one starts over; mirrored ones stay so.</summary>
    private int Wrapped(int frame) =>
        maxFrame_ == 0 ? frame : frame % MIRRORED % maxFrame_ + (frame >= MIRRORED ? MIRRORED : 0);

    private void DrawSprite(
        Graphics g, float x, float y, Image[] img, Dictionary<int, Image> customImages, ReadOnlySpan<int> sprite)
    {
        if (!IsDrawn(sprite[SP_TEX_ID]))
        {
            return;
        }
        float left = offsetX_ + sprite[SP_TRANS_X], top = offsetY_ + sprite[SP_TRANS_Y];
        // Local matrices act around the animation's place, not around each sprite's.
        bool local = g.CheckLocalMatrix();
        if (local)
        {
            g.PushMatrix(Matrix.TranslateTemporary(left, top));
        }
        else
        {
            (x, y) = (x + left, y + top);
        }
        bool blended = sprite[SP_BLEND] is > 0 and < 4;
        if (blended)
        {
            PushBlend(g, sprite[SP_BLEND], sprite[SP_COLOR] >>> 24);
        }
        if (sprite[SP_TEX_ID] >= 0)
        {
            DrawPicture(g, x, y, ImageOf(sprite[SP_TEX_ID], img, customImages), sprite);
        }
        else
        {
            DrawShape(g, x, y, sprite);
        }
        if (blended)
        {
            g.PopRenderMode();
        }
        if (local)
        {
            g.PopMatrix();
        }
    }

    private static void PushBlend(Graphics g, int blend, int alpha)
    {
        if (g.renderOperator_ == Graphics.OP_REPL)
        {
            alpha = alpha * g.renderSrcRatio_ / 255;
        }
        g.PushRenderMode(blend == 3 ? Graphics.OP_SUB : Graphics.OP_ADD, alpha, blend == 1 ? 255 - alpha : 255);
    }

    private static void DrawPicture(Graphics g, float x, float y, Image image, ReadOnlySpan<int> sprite)
    {
        int flip = sprite[SP_REVERS_U] + 2 * sprite[SP_REVERS_V];
        if (flip != 0)
        {
            g.SetFlipMode(flip);
        }
        g.DrawImage(image, x, y, sprite[SP_U], sprite[SP_V], sprite[SP_W], sprite[SP_H]);
        if (flip != 0)
        {
            g.SetFlipMode(Graphics.FLIP_NONE);
        }
    }

    private static void DrawShape(Graphics g, float x, float y, ReadOnlySpan<int> sprite)
    {
        int width = sprite[SP_W], height = sprite[SP_H];
        g.SetColor(sprite[SP_COLOR] | Graphics.BLACK);
        switch (sprite[SP_TEX_ID])
        {
            case TEXID_LINE:
                g.DrawLine(x, y, x + width, y + height, 1);
                break;
            case TEXID_RECT:
                g.DrawRect(x, y, width, height);
                break;
            default:
                g.FillRect(x, y, width, height);
                break;
        }
    }

    private Image ImageOf(int texId, Image[] img, Dictionary<int, Image> customImages)
    {
        if (customImages != null && customImages.TryGetValue(texId, out var custom) && !custom.IsDisposed)
        {
            return custom;
        }
        if (texId < img.Length)
        {
            return img[texId];
        }
        if (!reported_)
        {
            reported_ = true;
            Log.Info($"{name_} のテクスチャIDが画像配列の範囲外を指しています。{texId}/{img.Length}");
        }
        return null;
    }
}
