using System.Numerics;
using Noren.Host;

namespace zanvo.vexa.graphics;

/// <summary>
/// A picture that a callback draws once a frame, before the window is painted. It may lie over a fixed layer,
/// which is drawn once and only moved after that.
/// </summary>
public sealed partial class Offscreen : IDisposable
{
    private const int SIZE_MIN = 32;

    /// <summary>Draws into a target; false when nothing changed, which keeps the last picture.</summary>
    public delegate bool RenderMethod(Graphics g, Offscreen offscreen);

    /// <summary>Draws one of several fixed layers.</summary>
    public delegate bool MultiRenderMethod(Graphics g, Offscreen offscreen, int id);

    /// <summary>Says how large the picture shall be.</summary>
    public delegate void GetLayoutMethod(out int width, out int height, out Image.Format format, out Image.Filter filterMode);

    /// <summary>All that live, in the order of rendering.</summary>
    public static readonly List<Offscreen> offscreenList_ = [];

    private static bool rendering_;

    public RenderMethod DynamicRender, StaticRedner;
    public GetLayoutMethod GetLayout;

    /// <summary>The picture; another one after every change of size.</summary>
    public Image image_;

    private readonly int order_, density_;
    private readonly Graphics graDynamics_, graStatics_;
    private ITexture target_;
    private uint background_;
    private int useDensity_ = 1;
    private bool staticRenderd_, rendered_, isOpaque_, isEmpty_ = true;

    /// <summary>All that the last painting depended on beside the drawn shapes; null if they weren't kept.</summary>
    private Setting? painted_;

    private readonly record struct Setting(int Changes, uint Background, bool IsOpaque, Matrix3x2 Statics, Matrix3x2 Dynamics);

    private Offscreen(RenderMethod dynamicRender, RenderMethod staticRender, GetLayoutMethod layout, int order, int density)
    {
        (DynamicRender, StaticRedner, GetLayout, order_, density_) = (dynamicRender, staticRender, layout, order, Math.Max(density, 1));
        UpdateLayout();
        graDynamics_ = new Graphics(this, false);
        graStatics_ = new Graphics(this, true);
    }

    /// <param name="staticRender">Draws the fixed layer; null if there is none.</param>
    /// <param name="order">Lower ones are rendered first.</param>
    /// <param name="density">Pixels for each drawing unit, as far as the graphics card allows.</param>
    public static Offscreen CreateOffscreen(
        RenderMethod dynamicRender, RenderMethod staticRender, GetLayoutMethod layout, int order, int density)
    {
        Offscreen offscreen = null;
        UiThread.Run(() =>
        {
            offscreen = new Offscreen(dynamicRender, staticRender, layout, order, density);
            int next = offscreenList_.FindIndex(other => other.order_ > order);
            offscreenList_.Insert(next < 0 ? offscreenList_.Count : next, offscreen);
        });
        return offscreen;
    }

    /// <summary>Draws once into a picture that exists, in place of what it shows.</summary>
    public static void Render(Image image, RenderMethod render) => UiThread.Run(() =>
    {
        void Layout(out int width, out int height, out Image.Format format, out Image.Filter filterMode) =>
            (width, height, format, filterMode) = (image.width_, image.height_, Image.Format.ARGB32, Image.Filter.Point);

        using var offscreen = new Offscreen(render, null, Layout, 0, 1);
        offscreen.Render();
        var pixels = new uint[image.width_ * image.height_];
        offscreen.target_.Read(0, 0, image.width_, image.height_, pixels);
        image.Write(0, 0, image.width_, image.height_, pixels);
    });

    /// <summary>Renders all of them, once a frame before the window is painted.</summary>
    public static void RenderAll()
    {
        for (int i = 0; i < offscreenList_.Count; i++)
        {
            var offscreen = offscreenList_[i];
            offscreen.UpdateLayout();
            if (!offscreen.rendered_)
            {
                offscreen.Draw();
            }
            offscreen.rendered_ = false;
        }
    }

    /// <summary>Whether one of them is being drawn.</summary>
    public static bool IsRendering() => rendering_;

    public static void DisposeAll()
    {
        for (int i = offscreenList_.Count - 1; i >= 0; i--)
        {
            offscreenList_[i].Dispose();
        }
    }

    /// <summary>
    /// A picture that is drawn just as before isn't painted again. For one that stands still for a while, and shows no other offscreen picture.
    /// </summary>
    public bool MayRest { get; set; }

    public Image Image => image_;

    /// <summary>The last picture is missing or out of date.</summary>
    public bool IsEmpty => isEmpty_;

    public int Density => density_;

    /// <summary>As far as the graphics card allows.</summary>
    internal int UsedDensity => useDensity_;

    public int Width => target_.Width;

    public int Height => target_.Height;

    public int GetWidth() => target_.Width;

    public int GetHeight() => target_.Height;

    /// <summary>How finely depths are told apart.</summary>
    public static int GetDepthBits() => 24;

    /// <summary>Draws the picture now instead of at its turn in this frame.</summary>
    public void Render() => UiThread.Run(Draw);

    /// <summary>What is drawn from here on covers everything before.</summary>
    public void Flush() => graDynamics_.GetMeshManager().Settle();

    /// <summary>The colour behind everything in the frame that is being drawn; transparent if it isn't called.</summary>
    public void Clear(int color) => background_ = (uint)color;

    public void Clear(int r, int g, int b, int a) => Clear(Graphics.GetColorOfRGB(r, g, b, a));

    public void Dispose() => UiThread.Run(() =>
    {
        offscreenList_.Remove(this);
        image_?.Dispose();
        blurred_?.Dispose();
        target_ = null;
    });

    private void Draw()
    {
        if (target_ == null)
        {
            return;
        }
        var current = Graphics.current_;
        rendered_ = rendering_ = true;
        try
        {
            if (!staticRenderd_ || graStatics_.HasLostPictures())
            {
                RenderStatics();
            }
            background_ = 0;
            var tasks = image_.TaskCounts;
            image_.TaskCounts = default;
            bool changed = Draw(graDynamics_, DynamicRender);
            bool isPainted = IsPainted();
            isEmpty_ = false;
            if (changed)
            {
                if (!isPainted)
                {
                    Compose();
                }
                image_.MoveTasks(dynamicTransform_);
            }
            else
            {
                image_.TaskCounts = tasks;
            }
            UpdateBlur(changed);
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            Log.Info("Offscreen", e);
        }
        finally
        {
            rendering_ = false;
            Graphics.current_ = current;
        }
    }

    private bool Draw(Graphics g, RenderMethod method)
    {
        g.BeginPaint();
        g.Scale(useDensity_ * 100);
        try
        {
            return method == null || method(g, this);
        }
        finally
        {
            g.EndPaint();
        }
    }

    private void Compose()
    {
        float width = target_.Width, height = target_.Height;
        uint color = (isOpaque_ ? 0xFF000000 : 0) | background_ & 0xFF00FF00 | background_ >> 16 & 0xFF | (background_ & 0xFF) << 16;
        ReadOnlySpan<Vertex> corners =
        [
            new() { Rgba = color }, new() { X = width, Rgba = color },
            new() { X = width, Y = height, Rgba = color }, new() { Y = height, Rgba = color },
        ];
        Machine.Renderer.Draw(target_, corners, [new Batch { QuadCount = 1 }]);
        for (int id = 0; id < graStatics_.MeshManagerCount; id++)
        {
            graStatics_.GetMeshManager(id).Paint(target_, StaticsTransform(id));
        }
        graDynamics_.GetMeshManager().Paint(target_, dynamicTransform_);
        painted_ = null;
        if (MayRest && !blur_ && staticTransform_.Count == 0)
        {
            painted_ = CurrentSetting;
            graDynamics_.GetMeshManager().Keep();
        }
    }

    /// <summary>Whether the picture shows already what was just drawn.</summary>
    private bool IsPainted() => !isEmpty_ && staticTransform_.Count == 0 && painted_ == CurrentSetting && graDynamics_.GetMeshManager().IsAsKept();

    private Setting CurrentSetting => new(ImagePage.Changes, background_, isOpaque_, staticTransformGen_, dynamicTransform_);

    private void UpdateLayout()
    {
        GetLayout(out int width, out int height, out var format, out var filter);
        useDensity_ = Math.Clamp(Machine.Renderer.MaxTextureSize / Math.Max(Math.Max(width, height), 1), 1, density_);
        width = Side(width * useDensity_);
        height = Side(height * useDensity_);
        if (target_ == null || target_.Width != width || target_.Height != height)
        {
            image_?.Dispose();
            target_ = Machine.Renderer.CreateTexture(width, height, true);
            image_ = new Image(target_) { name_ = "Offscreen" };
            image_.SetStandardResolution(width / useDensity_, height / useDensity_);
            isEmpty_ = true;
        }
        target_.Smooth = filter > Image.Filter.Point;
        isOpaque_ = !Image.IsAlphaFormat(format);
    }

    /// <summary>Few sizes, so that small changes of the layout don't need a new target.</summary>
    private static int Side(int length) => Math.Max((int)BitOperations.RoundUpToPowerOf2((uint)length), SIZE_MIN);
}
