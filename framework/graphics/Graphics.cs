namespace zanvo.vexa.ui;

/// <summary>
/// The drawing context that every draw call goes through. It holds the colour, font, clip, transforms and blending
/// and records what is drawn; the picture is painted when its paint ends.
/// </summary>
public partial class Graphics
{
    public const int AQUA = unchecked((int)0xFF00FFFF), BLACK = unchecked((int)0xFF000000), BLUE = unchecked((int)0xFF0000FF),
        FUCHSIA = unchecked((int)0xFFFF00FF), GRAY = unchecked((int)0xFF808080), GREEN = unchecked((int)0xFF008000),
        LIME = unchecked((int)0xFF00FF00), MAROON = unchecked((int)0xFF800000), NAVY = unchecked((int)0xFF000080),
        OLIVE = unchecked((int)0xFF808000), PURPLE = unchecked((int)0xFF800080), RED = unchecked((int)0xFFFF0000),
        SILVER = unchecked((int)0xFFC0C0C0), TEAL = unchecked((int)0xFF008080), WHITE = unchecked((int)0xFFFFFFFF),
        YELLOW = unchecked((int)0xFFFFFF00);

    public const int ANCHOR_LEFT = 1, ANCHOR_CENTER = 2, ANCHOR_RIGHT = 4, ANCHOR_TOP = 16, ANCHOR_MIDDLE = 32, ANCHOR_BOTTOM = 64;

    private static readonly int[] anchorPosition_ = new int[2];
    private static readonly float[] anchorPositionF_ = new float[2];

    /// <summary>The context of the paint that began last.</summary>
    public static Graphics current_;

    /// <summary>0xAARRGGBB.</summary>
    public int color_;

    /// <summary>Draws into the window; all others draw into an <see cref="Offscreen"/>.</summary>
    public readonly bool isGUI_;

    private readonly Offscreen offscreen_;
    private MeshManager mesh_;
    private MeshRecord record_;

    /// <summary>What a picture that is painted again was made of.</summary>
    private readonly HashSet<(Image Image, int Loads)> pictures_;

    private readonly Font font_ = new();
    private readonly List<Font> fontStack_ = [];
    private readonly Stack<StackState> stackState_ = new();
    private int fontCount_, width_, height_;

    private readonly record struct StackState(
        int Clip, int Font, int RenderMode, int Matrix, int BlendMode, int ClipEnable, int Origin, int ImageClip, int Culling, int RenderQueue, int ImageExpand);

    /// <summary>The window's context.</summary>
    public Graphics()
    {
        isGUI_ = true;
        SetCurrentMeshManager(0);
    }

    /// <summary>The context of a target, whose owner paints what is recorded.</summary>
    /// <param name="retained">The picture is painted again in later frames.</param>
    internal Graphics(Offscreen offscreen, bool retained)
    {
        offscreen_ = offscreen;
        pictures_ = retained ? [] : null;
        SetCurrentMeshManager(0);
    }

    public static Graphics GetCurrent() => current_;

    /// <summary>Keeps a picture in use that isn't drawn in this frame; it may be null.</summary>
    public void ImageCheckUse(Image image) => image?.CheckUse();

    /// <summary>Starts a new picture in the target's present size.</summary>
    public void BeginPaint()
    {
        foreach (var mesh in meshes_)
        {
            mesh.BeginMesh();
        }
        pictures_?.Clear();
        if (isGUI_)
        {
            GlyphAtlas.Trim();
        }
        ResetPaint();
    }

    /// <summary>Starts only one of a target's pictures anew.</summary>
    internal void BeginPaint(int mesh)
    {
        ContinuePaint();
        SetCurrentMeshManager(mesh);
        mesh_.BeginMesh();
    }

    /// <summary>Goes on with the pictures that are there.</summary>
    internal void ContinuePaint()
    {
        foreach (var mesh in meshes_)
        {
            mesh.ContinueMesh();
        }
        ResetPaint();
    }

    private void ResetPaint()
    {
        (width_, height_) = TargetSize;
        ResetRender();
        current_ = this;
    }

    /// <summary>Ends the picture. The window's is painted now, over what the window shows; a target's by its owner.</summary>
    public void EndPaint()
    {
        EndGLRender(true);
        if (isGUI_)
        {
            using var sample = Profiler.Enabled ? Profiler.BeginSample("Painting") : default;
            Settle();
            meshes_[0].EndMesh();
            meshes_[0].Paint(null);
            return;
        }
        foreach (var mesh in meshes_)
        {
            mesh.EndMesh();
        }
        if (render_ != null)
        {
            PaintImage();
        }
    }

    /// <summary>Whether a picture that was drawn has left its texture since. All of them stay in use.</summary>
    internal bool HasLostPictures()
    {
        bool lost = false;
        foreach (var (image, loads) in pictures_)
        {
            image.CheckUse();
            lost |= image.image_ == null || image.loads_ != loads;
        }
        return lost;
    }

    /// <summary>Resets colour, font, clip, transforms and blending, so that nothing leaks from one paint into the next.</summary>
    public void ResetRender()
    {
        stackState_.Clear();
        fontCount_ = 0;
        ResetText();
        ResetSpace();
        ResetClip();
        ResetBlending();
        ResetDepth();
        ResetImageExpand();
        flipmode_ = FLIP_NONE;
        SetColor(BLACK);
        Font.ClearLocalizeSettings();
        Font.UnlockLocalizeSetting();
        font_.Init();
    }

    public void SetColor(int argb)
    {
        color_ = argb;
        paintChanged_ = true;
    }

    public void SetColor(int r, int g, int b) => SetColor(GetColorOfRGB(r, g, b));

    public void SetColor(int r, int g, int b, int a) => SetColor(GetColorOfRGB(r, g, b, a));

    public int GetColor() => color_;

    /// <summary>Channels beyond 0 to 255 count as the nearest.</summary>
    public static int GetColorOfRGB(int r, int g, int b, int a = 255) =>
        Math.Clamp(a, 0, 255) << 24 | Math.Clamp(r, 0, 255) << 16 | Math.Clamp(g, 0, 255) << 8 | Math.Clamp(b, 0, 255);

    /// <summary>The named colours are colours already.</summary>
    public static int GetColorOfName(int name) => name;

    public static ARGB GetColorElements(int color) => new(color >> 24 & 255, color >> 16 & 255, color >> 8 & 255, color & 255);

    /// <summary>The upper left corner of a box that stands at a point by its anchor; the answer is valid until the next call.</summary>
    public static int[] GetAnchorPosition(int x, int y, int width, int height, int anchor)
    {
        anchorPosition_[0] = x - ((anchor & ANCHOR_CENTER) != 0 ? width / 2 : (anchor & ANCHOR_RIGHT) != 0 ? width : 0);
        anchorPosition_[1] = y - ((anchor & ANCHOR_MIDDLE) != 0 ? height / 2 : (anchor & ANCHOR_BOTTOM) != 0 ? height : 0);
        return anchorPosition_;
    }

    /// <summary>As <see cref="GetAnchorPosition"/>; half sizes are whole numbers, so that centred pictures stay sharp.</summary>
    public static float[] GetAnchorPositionF(float x, float y, float width, float height, int anchor)
    {
        anchorPositionF_[0] = x - ((anchor & ANCHOR_CENTER) != 0 ? (int)(width * 0.5f) : (anchor & ANCHOR_RIGHT) != 0 ? width : 0);
        anchorPositionF_[1] = y - ((anchor & ANCHOR_MIDDLE) != 0 ? (int)(height * 0.5f) : (anchor & ANCHOR_BOTTOM) != 0 ? height : 0);
        return anchorPositionF_;
    }

    public void SetFont(Font f)
    {
        font_.Copy(f);
        font_.UpdateFontScale();
    }

    /// <summary>To be read only.</summary>
    internal Font CurrentFont => font_;

    /// <summary>A copy of the current font, in <paramref name="copy"/> if given.</summary>
    public Font GetFont(Font copy = null)
    {
        copy ??= new Font();
        copy.Copy(font_);
        return copy;
    }

    public void PushFont()
    {
        if (fontCount_ == fontStack_.Count)
        {
            fontStack_.Add(new Font());
        }
        fontStack_[fontCount_++].Copy(font_);
    }

    public void PushFont(Font f)
    {
        PushFont();
        SetFont(f);
    }

    /// <summary>Sets a height that was measured before.</summary>
    internal void PushHeight(int height)
    {
        PushFont();
        font_.SetHeight(height);
    }

    public void PushFont(int fontSize)
    {
        PushFont();
        font_.SetSize(fontSize, true);
    }

    public void PopFont()
    {
        if (fontCount_ > 0)
        {
            SetFont(fontStack_[--fontCount_]);
        }
    }

    /// <summary>Remembers how deep all stacks are; <see cref="EndState"/> pops them back to there.</summary>
    public void BeginState() => stackState_.Push(new StackState(
        clipStack_.Count, fontCount_, renderModeStack_.Count, levelCount_, blendModeStack_.Count, clipEnableStack_.Count,
        originStack_.Count, imageClipStack_.Count, cullingStack_.Count, renderQueueStack_.Count, imageExpandStack_.Count));

    public void EndState()
    {
        if (!stackState_.TryPop(out var state))
        {
            return;
        }
        while (clipStack_.Count > state.Clip)
        {
            PopClip();
        }
        while (fontCount_ > state.Font)
        {
            PopFont();
        }
        while (renderModeStack_.Count > state.RenderMode)
        {
            PopRenderMode();
        }
        while (levelCount_ > state.Matrix)
        {
            PopMatrix();
        }
        while (blendModeStack_.Count > state.BlendMode)
        {
            PopBlendMode();
        }
        while (clipEnableStack_.Count > state.ClipEnable)
        {
            PopClipEnable();
        }
        while (originStack_.Count > state.Origin)
        {
            PopOrigin();
        }
        while (renderQueueStack_.Count > state.RenderQueue)
        {
            PopRenderQueue();
        }
        while (imageExpandStack_.Count > state.ImageExpand)
        {
            PopImageExpand();
        }
        while (imageClipStack_.Count > state.ImageClip)
        {
            PopImageClip();
        }
        while (cullingStack_.Count > state.Culling)
        {
            PopCulling();
        }
    }

    /// <summary>The channels of a colour.</summary>
    public readonly record struct ARGB(int A, int R, int G, int B);
}
