using system.surface;

namespace surface;

/// <summary>Places the game view, the soft keys below it and the strip below those.</summary>
public sealed class SurfaceManager : SurfaceManagerBase
{
    /// <summary>The game view is no higher than the windows in it.</summary>
    private bool layoutMode_;

    private SurfaceManager() => GetSurfaceList().AddRange([GameView.GetInstance(), GamePad.GetInstance(), GameBanner.GetInstance()]);

    /// <summary>What they draw around the forms' own pictures.</summary>
    public static ResourceManager Pictures { get; } = new();

    public static SurfaceManager Instance => (SurfaceManager)Canvas.GetInstance().GetSurfaceManager();

    public static void Setup()
    {
        Canvas.GetInstance().SetSurfaceManager(new SurfaceManager());
        Pictures.Load(Storage.Read(Storage.MEDIA_RESOURCE, "system.dat"));
    }

    public override void AdjustSurfaceLayout()
    {
        var app = IApplication.GetCurrentApp();
        var pad = GamePad.GetInstance();
        float scale = app.GetScaleRatio();
        pad.Fit(app.IsSide(), (int)(app.GetHeight() * 100 / scale + 0.01f));
        int bottom = app.GetHeight() - Pixels(pad.Height);
        int height = layoutMode_ ? Math.Min(bottom, Pixels(app.Viewport.Height)) : bottom;
        int top = pad.mode_ == GamePad.MODE_OVERLAP ? 0 : bottom;
        Place(GameView.GetInstance(), bottom - height, height);
        Place(pad, top, app.GetHeight() - top);
        Place(GameBanner.GetInstance(), app.GetHeight(), 0);

        int Pixels(int units) => (int)(units * scale / 100);

        void Place(SurfaceBase surface, int y, int height)
        {
            if ((surface.width_, surface.height_) != (app.GetWidth(), height))
            {
                TouchEffectManager.GetInstance().RemoveSurface(surface);
            }
            surface.SetLocation(0, y);
            surface.SetSize(app.GetWidth(), height);
            surface.SetScaleRatio(scale);
        }
    }

    /// <summary>For developers: shows the game as on a screen that is only as high as the windows.</summary>
    public void SetLayoutMode(bool enable) => layoutMode_ = enable;

    public bool IsLayoutMode() => layoutMode_;

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        if (GamePad.GetInstance().visibleTouchRange_)
        {
            DrawComponents(g);
        }
    }
}
