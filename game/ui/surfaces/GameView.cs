namespace surface;

/// <summary>The part of the window that the forms draw on. While they draw, they register here what can be touched.</summary>
public sealed partial class GameView : SurfaceBase
{
    private static GameView? instance_;

    /// <summary>For how long an arrow has been held.</summary>
    public int arrowPress3Count_;

    /// <summary>Repaints so far, for what blinks.</summary>
    private int loopFrame_;

    public static GameView GetInstance() => instance_ ??= new GameView();

    /// <summary>Whether the form whose turn it is gets all of the view, and not only the <see cref="Desk"/>.</summary>
    public bool IsWhole => !Desk.IsWide || FormManagerBase.GetInstance()?.GetCurrentForm() is not MyFormBase { UsesWholeView: false };

    /// <summary>The size of all of the view, whoever asks.</summary>
    public int WholeWidth => base.GetGameWidth();

    public int WholeHeight => base.GetGameHeight();

    /// <summary>The width that the form whose turn it is can use.</summary>
    public override int GetGameWidth() => IsWhole ? WholeWidth : Desk.WIDTH;

    public override int GetGameHeight() => IsWhole ? WholeHeight : Desk.Place.Height;

    public override int GetMouseWheelMode() => FormManagerBase.GetInstance()?.GetTopForm() switch
    {
        SubForm { Screen.ShowsMap: true } => WHEEL_ZOOMS,
        // The sales are a list over the town, the catalogue one at its side.
        GameForm { state_: GameForm.STATE_LOG_PAGE } or GameForm { Catalogue.Cards.IsWheeled: true } => WHEEL_SCROLLS,
        _ => 0,
    };

    /// <summary>Lets a part of a picture flash and fade where it was drawn.</summary>
    public TouchEffect AddEffect(Image image, float x, float y, int u, int v, int w, int h) =>
        TouchEffectManager.GetInstance().AddEffect(this, image, x + cornerX_, y + cornerY_, new(u, v, w, h));

    /// <summary>The soft keys stand in the view, below its desk.</summary>
    public bool IsSideMode() => Desk.IsWide;

    /// <summary>How much of the view's height the soft keys take.</summary>
    public int GetSideSoftHeight() => IsSideMode() ? Desk.KEYS_HEIGHT : 0;

    /// <summary>The room beside the soft keys.</summary>
    public int GetBottomWidth() => IsSideMode() ? WholeWidth - Desk.WIDTH : WholeWidth;

    /// <summary>Where a place that a form draws at is in the window, in pixels.</summary>
    public Point ToScreen(Graphics g, int x, int y) => LocalTouchToScreen(cornerX_ + g.GetOriginX() + x, cornerY_ + g.GetOriginY() + y);

    /// <summary>A form that needs no more than the desk draws there, and is touched there.</summary>
    internal void BeginForm(Graphics g)
    {
        if (!IsWhole)
        {
            var desk = Desk.Place;
            (cornerX_, cornerY_) = (desk.X, desk.Y);
            g.SetRenderRect(desk.X, desk.Y, desk.Width, desk.Height);
        }
    }

    internal void EndForm(Graphics g)
    {
        (cornerX_, cornerY_) = (0, 0);
        BeginView(g);
    }

    /// <summary>Lays a colour over all of the view, also while a form draws on the desk.</summary>
    public void Darken(Graphics g, int color, int alpha)
    {
        g.PushOrigin();
        BeginView(g);
        Lib.FillAlpha(g, color, 0, 0, WholeWidth, WholeHeight, alpha);
        BeginForm(g);
        g.PopOrigin();
    }

    protected override void Draw(Graphics g)
    {
        BeginView(g);
        ForgetHovered();
        FormManagerBase.GetInstance().Draw(g);
        g.ClearClip();
        g.SetOrigin(0, 0);
        DrawMarker(g);
        DrawHovered(g);
        TouchEffectManager.GetInstance().Draw(g, this);
        loopFrame_ = (loopFrame_ + 1) % int.MaxValue;
    }

    private void BeginView(Graphics g)
    {
        g.Scale(100);
        g.SetRenderRect(x_, y_, width_, height_);
        g.Scale(scaleRatio_);
    }
}
