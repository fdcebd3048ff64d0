namespace surface;

/// <summary>Places the game view and the soft keys below it.</summary>
public sealed class SurfaceManager : SurfaceManagerBase
{
    /// <summary>What both draw around the forms' own pictures.</summary>
    public static ResourceManager Pictures { get; } = new();

    private SurfaceManager() => GetSurfaceList().AddRange([GameView.GetInstance(), GamePad.GetInstance()]);

    public static void Setup()
    {
        Canvas.GetInstance().SetSurfaceManager(new SurfaceManager());
        Pictures.Load(Storage.Read(Storage.MEDIA_RESOURCE, "system.dat"));
    }

    public override void AdjustSurfaceLayout()
    {
        var app = IApplication.GetCurrentApp();
        float scale = app.GetScaleRatio();
        int band = GamePad.GetInstance().IsVisible() ? (int)(GamePad.HEIGHT * scale / 100) : 0;
        int top = app.GetHeight() - band;
        Place(GameView.GetInstance(), 0, top);
        Place(GamePad.GetInstance(), top, band);

        void Place(SurfaceBase surface, int y, int height)
        {
            surface.SetLocation(0, y);
            surface.SetSize(app.GetWidth(), height);
            surface.SetScaleRatio(scale);
        }
    }
}
