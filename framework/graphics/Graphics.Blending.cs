using System.Runtime.CompilerServices;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>How what is drawn meets what is there: render mode, tints, and the quads that carry both.</summary>
public partial class Graphics
{
    public const int OP_REPL = 0, OP_ADD = 1, OP_SUB = 2;

    public const int BLEND_NONE = 0, BLEND_COLOR = 1, BLEND_LIGHT = 2, BLEND_GRAYSCALE = 3;

    public int renderOperator_, renderSrcRatio_, renderDstRatio_;

    private readonly Stack<(int Operator, int Source, int Destination)> renderModeStack_ = new();
    private readonly Stack<(int Mode, int Color)> blendModeStack_ = new();
    private int blendMode_, blendColor_;

    /// <summary>What <see cref="UpdatePaint"/> makes of colour, render and blend mode.</summary>
    private bool paintChanged_ = true;
    private RenderLook look_;
    private uint shapePaint_, imagePaint_;
    private Blend blend_;

    /// <summary>Share of 255 by which a mode with two weights first darkens the target; 0 in all others.</summary>
    private int dim_;

    /// <summary>Share of 255 that the quad itself counts with.</summary>
    private int sourceShare_;

    /// <summary>The clip leaves nothing to be seen.</summary>
    private bool hidden_;

    /// <summary>
    /// <see cref="OP_REPL"/> darkens the colours to the source ratio. The others draw with that opacity and leave the
    /// destination ratio of the target: (add, a, 255 - a) is translucent, (add, 255, 255) glows.
    /// </summary>
    public void SetRenderMode(int op, int srcRatio, int dstRatio)
    {
        renderOperator_ = op;
        renderSrcRatio_ = srcRatio;
        renderDstRatio_ = op == OP_ADD && srcRatio + dstRatio == 256 ? dstRatio - 1 : dstRatio;
        PaintChanged();
    }

    public void SetRenderMode(int op, int srcRatio) => SetRenderMode(op, srcRatio, op == OP_ADD ? 255 - srcRatio : 255);

    public void SetRenderMode() => SetRenderMode(OP_REPL, 255, 0);

    public int GetRenderModeOperator() => renderOperator_;

    public int GetRenderModeSrcRatio() => renderSrcRatio_;

    public int GetRenderModeDstRatio() => renderDstRatio_;

    public void PushRenderMode() => renderModeStack_.Push((renderOperator_, renderSrcRatio_, renderDstRatio_));

    public void PushRenderMode(int op, int srcRatio, int dstRatio)
    {
        PushRenderMode();
        SetRenderMode(op, srcRatio, dstRatio);
    }

    public void PopRenderMode()
    {
        if (renderModeStack_.TryPop(out var mode))
        {
            SetRenderMode(mode.Operator, mode.Source, mode.Destination);
        }
    }

    /// <summary>
    /// <see cref="BLEND_COLOR"/> replaces colours by <paramref name="color"/> to the share of its alpha,
    /// <see cref="BLEND_LIGHT"/> multiplies them by it, <see cref="BLEND_GRAYSCALE"/> draws pictures grey.
    /// </summary>
    public void SetBlendMode(int mode, int color)
    {
        if (mode is < BLEND_NONE or > BLEND_GRAYSCALE)
        {
            throw new ArgumentException($"There is no blend mode {mode}.");
        }
        (blendMode_, blendColor_) = (mode, color);
        PaintChanged();
    }

    public void SetBlendMode(int mode, int r, int g, int b, int a) => SetBlendMode(mode, GetColorOfRGB(r, g, b, a));

    public int GetBlendMode() => blendMode_;

    public int GetBlendColor() => blendColor_;

    public void PushBlendMode() => blendModeStack_.Push((blendMode_, blendColor_));

    public void PushBlendMode(int mode, int color)
    {
        PushBlendMode();
        SetBlendMode(mode, color);
    }

    public void PushBlendMode(int mode, int r, int g, int b, int a) => PushBlendMode(mode, GetColorOfRGB(r, g, b, a));

    public void PopBlendMode()
    {
        if (blendModeStack_.TryPop(out var blend))
        {
            SetBlendMode(blend.Mode, blend.Color);
        }
    }

    /// <summary>Translucent rectangles work here.</summary>
    public bool CheckAlphaRectEnable() => true;

    private void ResetBlending()
    {
        renderModeStack_.Clear();
        blendModeStack_.Clear();
        SetBlendMode(BLEND_NONE, 0);
        SetRenderMode();
    }

    private void PaintChanged()
    {
        paintChanged_ = true;
        mesh_.Close();
    }

    /// <summary>The current colour as it goes into the corners of shapes.</summary>
    private uint ShapePaint()
    {
        if (paintChanged_)
        {
            UpdatePaint();
        }
        return shapePaint_;
    }

    private void UpdatePaint()
    {
        paintChanged_ = false;
        look_ = Look;
        dim_ = 0;
        int source = look_.SrcRatio, rest = look_.DstRatio;
        (blend_, sourceShare_) = look_.Operator switch
        {
            _ when !IsWeighted() => (Blend.Alpha, 255),
            OP_ADD when source + rest == 255 => (Blend.Alpha, source),
            _ when source < 1 => (Blend.Dim, 255 - rest),
            OP_ADD => (Blend.Add, source),
            _ => (Blend.Subtract, source),
        };
        sourceShare_ = Math.Clamp(sourceShare_, 0, 255);
        if (IsWeighted() && source >= 1 && rest < 255 && source + rest != 255)
        {
            dim_ = Math.Min(255 - rest, 255);
        }
        shapePaint_ = Paint(color_, false);
        imagePaint_ = Paint(WHITE, true);
    }

    private bool IsWeighted() => look_.Operator is OP_ADD or OP_SUB && mask_ is Mask.Ignore or Mask.Inside;

    /// <summary>A colour with the render and blend mode applied, as corners carry it.</summary>
    private uint Paint(int argb, bool textured)
    {
        int blendColor = look_.BlendColor;
        int light = look_.BlendMode == BLEND_LIGHT ? blendColor >>> 24 : 255;
        int tint = look_.BlendMode == BLEND_COLOR && !textured ? blendColor >>> 24 : 0;
        int dark = IsWeighted() ? 255 : Math.Clamp(look_.SrcRatio, 0, 255);
        uint paint = (uint)Share(argb >>> 24, dim_ == 0 ? sourceShare_ : 255) << 24;
        for (int shift = 0; shift < 24; shift += 8)
        {
            int channel = argb >> shift & 255, blend = blendColor >> shift & 255;
            channel = Share(Share(blend, tint) + Share(channel, 255 - tint), dark);
            if (look_.BlendMode == BLEND_LIGHT)
            {
                channel = Share(Share(channel, blend), light);
            }
            paint |= (uint)channel << 16 - shift;
        }
        return paint;
    }

    private static int Share(int value, int of255) => (value * of255 + 127) / 255;

    /// <summary>The corners of the next quad, for the caller to write; <see cref="Drawn"/> has to follow.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private Span<Vertex> Quad(ITexture texture)
    {
        if (!mesh_.IsOpen(texture))
        {
            mesh_.Open(State(texture), hidden_);
        }
        return mesh_.Next();
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private Span<Vertex> PictureQuad(Image image)
    {
        pictures_?.Add((image, image.loads_));
        return Quad(image.image_);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void Drawn()
    {
        if (dim_ != 0 && !hidden_)
        {
            DrawTwice();
        }
    }

    /// <summary>Modes with two free weights darken the target first and then add the same quad.</summary>
    private void DrawTwice()
    {
        Span<Vertex> quad = stackalloc Vertex[4];
        mesh_.TakeBack(quad);
        var state = mesh_.State;
        mesh_.Open(state with { Blend = Blend.Dim }, false);
        Weigh(quad, dim_, mesh_.Next());
        mesh_.Open(state, false);
        Weigh(quad, sourceShare_, mesh_.Next());
    }

    private static void Weigh(ReadOnlySpan<Vertex> quad, int share, Span<Vertex> result)
    {
        for (int i = 0; i < 4; i++)
        {
            result[i] = quad[i];
            result[i].Rgba = quad[i].Rgba & 0xFFFFFF | (uint)Share((int)(quad[i].Rgba >> 24), share) << 24;
        }
    }

    private DrawState State(ITexture texture)
    {
        if (paintChanged_)
        {
            UpdatePaint();
        }
        var state = new DrawState { Texture = texture, Blend = blend_, Mask = clipEnable_ ? mask_ : Mask.Ignore };
        if (state.Mask is Mask.Set or Mask.Clear)
        {
            state.AlphaTest = AlphaTest.Visible;
            return state;
        }
        if (texture != null)
        {
            state.Tint = look_.BlendMode == BLEND_COLOR ? (uint)look_.BlendColor : 0;
            state.Grey = look_.BlendMode == BLEND_GRAYSCALE;
        }
        if (clipEnable_ && mask_ == Mask.Ignore && clipRegion_ != (0, 0, width_, height_))
        {
            (state.ClipX, state.ClipY) = ((short)clipRegion_.Left, (short)clipRegion_.Top);
            state.ClipWidth = (short)(clipRegion_.Right - clipRegion_.Left);
            state.ClipHeight = (short)(clipRegion_.Bottom - clipRegion_.Top);
        }
        return state;
    }
}
