using Noren.Host;
using system.surface;

namespace surface;

/// <summary>
/// Places the game view and the soft keys. A wide view takes all of the window and has the keys on its <see cref="Desk"/>; an upright
/// one stands above them, with cloth at both sides if the window is wider.
/// </summary>
public sealed class SurfaceManager : SurfaceManagerBase
{
    /// <summary>The file of <see cref="Pictures"/>, the first one that the game needs.</summary>
    public const string PICTURES = "system.dat";

    /// <summary>The game view is no higher than the windows in it.</summary>
    private bool layoutMode_;

    private SurfaceManager() => GetSurfaceList().AddRange([GameView.GetInstance(), GamePad.GetInstance(), GameBanner.GetInstance()]);

    /// <summary>What they draw around the forms' own pictures.</summary>
    public static ResourceManager Pictures { get; } = new();

    public static SurfaceManager Instance => (SurfaceManager)Canvas.GetInstance().GetSurfaceManager();

    public static void Setup()
    {
        Canvas.GetInstance().SetSurfaceManager(new SurfaceManager());
        LoadPictures();
    }

    /// <summary>Some of them have words.</summary>
    public static void LoadPictures() => Pictures.Load(Storage.Read(Storage.MEDIA_RESOURCE, PICTURES));

    public override void AdjustSurfaceLayout()
    {
        var app = IApplication.GetCurrentApp();
        var pad = GamePad.GetInstance();
        float scale = app.GetScaleRatio();
        int width = Units(app.GetWidth()), height = Units(app.GetHeight());
        bool wide = !app.KeepsUpright && Desk.Fits(width);
        pad.Fit(wide, height);
        if (wide)
        {
            Desk.Lay(wide: true, width, height);
            Place(GameView.GetInstance(), 0, 0, width, height);
            Place(pad, width - Desk.WIDTH, height - pad.Height, Desk.WIDTH, pad.Height);
        }
        else
        {
            int left = Math.Max((width - Desk.WIDTH) / 2, 0), bottom = height - pad.Height;
            int viewHeight = layoutMode_ ? Math.Min(bottom, app.Viewport.Height) : bottom;
            Desk.Lay(wide: false, Desk.WIDTH, viewHeight);
            Place(GameView.GetInstance(), left, bottom - viewHeight, Desk.WIDTH, viewHeight);
            Place(pad, left, bottom, Desk.WIDTH, pad.Height);
        }
        Place(GameBanner.GetInstance(), 0, height, width, 0);

        int Units(int pixels) => (int)(pixels * 100 / scale + 0.01f);

        int Pixels(int units) => (int)(units * scale / 100 + 0.01f);

        void Place(SurfaceBase surface, int x, int y, int width, int height)
        {
            if ((surface.width_, surface.height_) != (Pixels(width), Pixels(height)))
            {
                TouchEffectManager.GetInstance().RemoveSurface(surface);
            }
            surface.SetLocation(Pixels(x), Pixels(y));
            surface.SetSize(Pixels(width), Pixels(height));
            surface.SetScaleRatio(scale);
        }
    }

    /// <summary>For developers: shows the game as on a screen that is only as high as the windows.</summary>
    public void SetLayoutMode(bool enable) => layoutMode_ = enable;

    public bool IsLayoutMode() => layoutMode_;

    public override void Draw(Graphics g)
    {
        DrawSides(g);
        base.Draw(g);
        Machine.Window.ShowsHand = GameView.GetInstance().IsOnButton || GamePad.GetInstance().IsOnKey;
        if (GamePad.GetInstance().visibleTouchRange_)
        {
            DrawComponents(g);
        }
    }

    /// <summary>Cloth hangs beside an upright view.</summary>
    private static void DrawSides(Graphics g)
    {
        var view = GameView.GetInstance();
        if (view.x_ > 0)
        {
            var app = IApplication.GetCurrentApp();
            float scale = view.GetScaleRatio();
            g.ResetRender();
            g.Scale(scale);
            Pictures.seb[RESSYSTEM_BAND].DrawRepeat(g, 0, 0, (int)(app.GetWidth() * 100 / scale), (int)(app.GetHeight() * 100 / scale), 0);
        }
    }
}
