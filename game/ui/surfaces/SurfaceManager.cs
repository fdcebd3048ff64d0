using system.surface;

namespace surface;

/// <summary>Places the game view, the soft keys below it and the strip below those.</summary>
public sealed class SurfaceManager : SurfaceManagerBase
{
    private SurfaceManager() => GetSurfaceList().AddRange([GameView.GetInstance(), GamePad.GetInstance(), GameBanner.GetInstance()]);

    /// <summary>What they draw around the forms' own pictures.</summary>
    public static ResourceManager Pictures { get; } = new();

    public static void Setup()
    {
        Canvas.GetInstance().SetSurfaceManager(new SurfaceManager());
        Pictures.Load(Storage.Read(Storage.MEDIA_RESOURCE, "system.dat"));
    }

    public override void AdjustSurfaceLayout()
    {
        var app = IApplication.GetCurrentApp();
        float scale = app.GetScaleRatio();
        int band = GamePad.GetInstance().IsVisible() ? (int)(GamePad.GetInstance().Height * scale / 100) : 0;
        int top = app.GetHeight() - band;
        Place(GameView.GetInstance(), 0, top);
        Place(GamePad.GetInstance(), top, band);
        Place(GameBanner.GetInstance(), app.GetHeight(), 0);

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

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        if (GamePad.GetInstance().visibleTouchRange_)
        {
            DrawComponents(g);
        }
    }
}
