namespace system.surface;

/// <summary>A strip below the keys for other people's pictures. This edition shows none, so it has no height.</summary>
public sealed class GameBanner : SurfaceBase
{
    private static GameBanner? instance_;

    public static GameBanner GetInstance() => instance_ ??= new GameBanner();

    public bool Visible() => height_ > 0;

    protected override void Draw(Graphics g)
    {
        if (Visible())
        {
            g.SetRenderRect(x_, y_, width_, height_);
            g.FillRect(0, 0, width_, height_, Graphics.BLACK);
        }
    }

    protected override void OnTouchEvent(TouchEvent e)
    {
    }
}
