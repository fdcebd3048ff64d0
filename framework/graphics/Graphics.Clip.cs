using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Clipping to a rectangle or a drawn figure, and two lighter limits that only pictures heed.</summary>
public partial class Graphics
{
    /// <summary>Farther from a target's corner than anything that is drawn.</summary>
    private const int FAR = 1 << 14;

    private readonly Stack<(float X, float Y, float Width, float Height)> clipStack_ = new(), imageClipStack_ = new();
    private readonly Stack<bool> clipEnableStack_ = new();
    private readonly Stack<(float X, float Y, float Width, float Height)?> cullingStack_ = new();
    private readonly int[] getClip_ = new int[4];
    private readonly float[] getImageClip_ = new float[4];

    /// <summary>In target pixels.</summary>
    private (float X, float Y, float Width, float Height) clipRect_;

    /// <summary>The same as whole pixels inside the target.</summary>
    private (int Left, int Top, int Right, int Bottom) clipRegion_;

    /// <summary>In drawing units; parts that aren't numbers set no limit.</summary>
    private (float X, float Y, float Width, float Height) imageClip_;

    private (float X, float Y, float Width, float Height)? culling_;
    private bool clipEnable_;
    private Mask mask_;

    /// <summary>Clips to a rectangle in drawing units, whatever the clip was.</summary>
    public void SetClip(float x, float y, float w, float h) => SetClipPixels(Pixels(x, y, w, h));

    /// <summary>Narrows the clip to what a rectangle leaves of it, saving the old one first if asked to.</summary>
    public void ClipRect(float x, float y, float width, float height, bool push)
    {
        if (push)
        {
            PushClip();
        }
        var (left, top, w, h) = Pixels(x, y, width, height);
        float right = Math.Min(left + w, clipRect_.X + clipRect_.Width), bottom = Math.Min(top + h, clipRect_.Y + clipRect_.Height);
        left = Math.Max(left, clipRect_.X);
        top = Math.Max(top, clipRect_.Y);
        SetClipPixels((left, top, Math.Max(right - left, 0), Math.Max(bottom - top, 0)));
    }

    public void PushClip() => clipStack_.Push(clipRect_);

    public void PushClip(float x, float y, float w, float h)
    {
        PushClip();
        SetClip(x, y, w, h);
    }

    public void PopClip()
    {
        if (clipStack_.TryPop(out var clip))
        {
            SetClipPixels(clip);
        }
    }

    /// <summary>Clips to the render rectangle only.</summary>
    public void ClearClip() => SetClipPixels((renderX_, renderY_, renderWidth_, renderHeight_));

    /// <summary>The clip rectangle x, y, width, height in whole target pixels; valid until the next call.</summary>
    public int[] GetClip()
    {
        (getClip_[0], getClip_[1], getClip_[2], getClip_[3]) =
            ((int)clipRect_.X, (int)clipRect_.Y, (int)clipRect_.Width, (int)clipRect_.Height);
        return getClip_;
    }

    /// <summary>Targets start with clipping off, the window with it on.</summary>
    public void SetClipEnable(bool enable)
    {
        clipEnable_ = enable;
        ClipChanged();
    }

    public bool IsClipEnable() => clipEnable_;

    public void PushClipEnable() => clipEnableStack_.Push(clipEnable_);

    public void PushClipEnable(bool enable)
    {
        PushClipEnable();
        SetClipEnable(enable);
    }

    public void PopClipEnable()
    {
        if (clipEnableStack_.TryPop(out bool enable))
        {
            SetClipEnable(enable);
        }
    }

    /// <summary>
    /// What is drawn until <see cref="SetFigureClipEnd"/> becomes the clip, in place of the rectangle:
    /// added to nothing, or to the present clip unless <paramref name="clear"/>.
    /// </summary>
    public void SetFigureClipBegin(bool clear)
    {
        if (!clipEnable_)
        {
            return;
        }
        Settle();
        // What is painted again in later frames may have moved by then.
        FillMask(Mask.Clear, pictures_ == null ? (0, 0, width_, height_) : (-FAR, -FAR, FAR, FAR));
        if (!clear)
        {
            FillMask(Mask.Set, clipRegion_);
        }
        SetMask(Mask.Set);
    }

    /// <summary>Whether the figures drawn next add to the clip or cut holes into it.</summary>
    public void SetFigureClipMode(bool clip) => SetMask(clip ? Mask.Set : Mask.Clear);

    public void SetFigureClipEnd()
    {
        if (clipEnable_)
        {
            Settle();
            SetMask(Mask.Inside);
        }
    }

    /// <summary>Clips to the rectangle again.</summary>
    public void ClearFigureClip() => SetMask(Mask.Ignore);

    /// <summary>Limits pictures only; a part that isn't a number sets no limit in its direction.</summary>
    public void SetImageClip(float x, float y, float width, float height) => imageClip_ = (x, y, width, height);

    public void ClearImageClip() => imageClip_ = (float.NaN, float.NaN, float.NaN, float.NaN);

    /// <summary>The limit x, y, width, height of pictures, or null; valid until the next call.</summary>
    public float[] GetImageClip()
    {
        if (float.IsNaN(imageClip_.X))
        {
            return null;
        }
        (getImageClip_[0], getImageClip_[1], getImageClip_[2], getImageClip_[3]) = imageClip_;
        return getImageClip_;
    }

    public void PushImageClip() => imageClipStack_.Push(imageClip_);

    public void PushImageClip(float x, float y, float width, float height)
    {
        PushImageClip();
        SetImageClip(x, y, width, height);
    }

    public void PopImageClip()
    {
        if (imageClipStack_.TryPop(out var clip))
        {
            imageClip_ = clip;
        }
    }

    /// <summary>Pictures that don't touch this rectangle are left out.</summary>
    public void SetCulling(float x, float y, float width, float height) => culling_ = (x, y, width, height);

    public void ClearCulling() => culling_ = null;

    /// <summary>An empty rectangle if nothing is left out.</summary>
    public RectF GetCulling() => culling_ is var (x, y, width, height) ? new RectF(x, y, width, height) : RectF.Null;

    public void PushCulling() => cullingStack_.Push(culling_);

    public void PushCulling(float x, float y, float width, float height)
    {
        PushCulling();
        SetCulling(x, y, width, height);
    }

    public void PopCulling()
    {
        if (cullingStack_.TryPop(out var culling))
        {
            culling_ = culling;
        }
    }

    private void ResetClip()
    {
        clipStack_.Clear();
        clipEnableStack_.Clear();
        imageClipStack_.Clear();
        cullingStack_.Clear();
        ClearImageClip();
        ClearCulling();
        clipEnable_ = isGUI_;
        mask_ = Mask.Ignore;
        ClearRenderRect();
    }

    /// <summary>The box around a rectangle in target pixels, also if local matrices mirror it or turn it by a right angle.</summary>
    private (float, float, float, float) Pixels(float x, float y, float w, float h)
    {
        (w, h) = (Math.Max(w, 0), Math.Max(h, 0));
        var place = Place(x, y);
        float right = w * place.M11 + h * place.M21, down = w * place.M12 + h * place.M22;
        return (place.M31 + Math.Min(right, 0), place.M32 + Math.Min(down, 0), Math.Abs(right), Math.Abs(down));
    }

    private void SetClipPixels((float X, float Y, float Width, float Height) clip)
    {
        clipRect_ = clip;
        clipRegion_ = (Pixel(clip.X, width_), Pixel(clip.Y, height_), Pixel(clip.X + clip.Width, width_), Pixel(clip.Y + clip.Height, height_));
        ClipChanged();
    }

    /// <summary>A hair is added since edges like 0.999 come from rounding.</summary>
    private static int Pixel(float edge, int size) => (int)Math.Clamp(edge + 0.01f, 0, size);

    private void SetMask(Mask mask)
    {
        mask_ = mask;
        PaintChanged();
        ClipChanged();
    }

    private void ClipChanged()
    {
        hidden_ = clipEnable_ && mask_ == Mask.Ignore && (clipRegion_.Right <= clipRegion_.Left || clipRegion_.Bottom <= clipRegion_.Top);
        mesh_.Close();
    }

    private void FillMask(Mask mask, (int Left, int Top, int Right, int Bottom) area) => Fill(new DrawState { Mask = mask }, area, WHITE);

    /// <summary>Fills a part of the target whatever is set.</summary>
    private void Fill(in DrawState state, (int Left, int Top, int Right, int Bottom) area, int color)
    {
        uint rgba = (uint)color & 0xFF00FF00 | (uint)color >> 16 & 0xFF | ((uint)color & 0xFF) << 16;
        mesh_.Open(state, false);
        var corners = mesh_.Next();
        corners[0] = new Vertex { X = area.Left, Y = area.Top, Rgba = rgba };
        corners[1] = new Vertex { X = area.Right, Y = area.Top, Rgba = rgba };
        corners[2] = new Vertex { X = area.Right, Y = area.Bottom, Rgba = rgba };
        corners[3] = new Vertex { X = area.Left, Y = area.Bottom, Rgba = rgba };
        mesh_.Close();
    }
}
