namespace zanvo.vexa.graphics;

/// <summary>
/// A picture that callbacks draw once a frame, before the window is painted: a fixed layer that is drawn once and
/// only moved after that, and everything else over it.
/// </summary>
public sealed class Offscreen : IDisposable
{
    /// <summary>Draws into a target; false when nothing changed, which keeps the last picture.</summary>
    public delegate bool RenderMethod(Graphics g, Offscreen offscreen);

    /// <summary>Says how large the picture shall be.</summary>
    public delegate void GetLayoutMethod(out int width, out int height, out Image.Format format, out Image.Filter filterMode);

    public static readonly List<Offscreen> offscreenList_ = [];

    public RenderMethod DynamicRender, StaticRedner;
    public GetLayoutMethod GetLayout;

    /// <summary>The picture; another one after every change of size.</summary>
    public Image image_;

    public static Offscreen CreateOffscreen(
        RenderMethod dynamicRender, RenderMethod staticRender, GetLayoutMethod layout, int order, int density) => throw null;

    /// <summary>Draws once into a picture that exists.</summary>
    public static void Render(Image image, RenderMethod render) => throw null;

    /// <summary>Renders all of them, in their order. Called once a frame before the window is painted.</summary>
    public static void RenderAll() => throw null;

    /// <summary>Whether one of them is being drawn.</summary>
    public static bool IsRendering() => throw null;

    public static void DisposeAll() => throw null;

    public Image Image => image_;

    /// <summary>There is no finished picture yet.</summary>
    public bool IsEmpty => throw null;

    public int Density => throw null;

    public int GetWidth() => throw null;

    public int GetHeight() => throw null;

    /// <summary>Draws the picture now.</summary>
    public void Render() => throw null;

    /// <summary>Draws the fixed layer anew.</summary>
    public void RenderStatics() => throw null;

    /// <summary>Where the fixed layer lies; a higher depth is nearer.</summary>
    public void SetStaticsTransform(float x, float y, float depth, float scaleX, float scaleY) => throw null;

    /// <summary>The colour under everything drawn in this frame.</summary>
    public void Clear(int color) => throw null;

    public void Clear(int r, int g, int b, int a) => Clear(Graphics.GetColorOfRGB(r, g, b, a));

    public void Dispose() => throw null;
}
