namespace surface;

/// <summary>The strip for adverts below the canvas. There are none on a desktop, so it has no height and nothing to do.</summary>
public sealed class GameBanner : SurfaceBase
{
    private static GameBanner instance_;

    public static GameBanner GetInstance() => instance_ ??= new GameBanner();

    protected override void Draw(Graphics g)
    {
    }

    protected override void OnTouchEvent(TouchEvent e)
    {
    }
}
