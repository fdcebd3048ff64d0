namespace surface;

/// <summary>The part of the window that the forms draw on. While they draw, they register here what can be touched.</summary>
public sealed partial class GameView : SurfaceBase
{
    private static GameView instance_;

    /// <summary>For how long an arrow has been held.</summary>
    public int arrowPress3Count_;

    /// <summary>Repaints so far, for what blinks.</summary>
    private int loopFrame_;

    public static GameView GetInstance() => instance_ ??= new GameView();

    /// <summary>Lets a part of a picture flash and fade where it was drawn.</summary>
    public TouchEffect AddEffect(Image image, float x, float y, int u, int v, int w, int h) =>
        TouchEffectManager.GetInstance().AddEffect(this, image, x, y, new(u, v, w, h));

    protected override void Draw(Graphics g)
    {
        g.SetRenderRect(x_, y_, width_, height_);
        g.Scale(scaleRatio_);
        FormManagerBase.GetInstance().Draw(g);
        g.ClearClip();
        g.SetOrigin(0, 0);
        DrawMarker(g);
        TouchEffectManager.GetInstance().Draw(g, this);
        loopFrame_ = (loopFrame_ + 1) % int.MaxValue;
    }
}
