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

    /// <summary>The soft keys stand in the lower corners of the view.</summary>
    public bool IsSideMode() => GamePad.GetInstance().mode_ == GamePad.MODE_OVERLAP;

    /// <summary>What a column of soft keys takes at each side of the view's lower part, in units.</summary>
    /// <param name="force">Answers what it would take, even if there is none.</param>
    public int GetSideSoftWidth(bool force = false) => force || IsSideMode() ? GamePad.GetInstance().GetSideSize() : 0;

    /// <summary>How high the soft keys in the corners are.</summary>
    public int GetSideSoftHeight() => IsSideMode() ? GamePad.CORNER_HEIGHT : 0;

    /// <summary>The room between the columns of soft keys.</summary>
    public int GetBottomWidth() => GetGameWidth() - 2 * GetSideSoftWidth();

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
