namespace surface;

/// <summary>
/// What the mouse is on. Everything that can be pressed gets an amber frame and the hand cursor, and what has no words on it a tip after
/// a moment: <see cref="TouchOption.Tip"/> tells it. Whatever registers a touch area has all of that. A finger reads the tip of what can't be
/// pressed when it has tapped there.
/// </summary>
public partial class GameView
{
    /// <summary>How long the mouse rests before the tip comes, in milliseconds.</summary>
    private const int TIP_DELAY = 400;

    /// <summary>For how long after a tap its tip can be read, in milliseconds.</summary>
    private const int TIP_READ = 4000;

    private const int TIP_HEIGHT = 17, TIP_GAP = 4;

    /// <summary>A tap that counts on so much of the view means the screen, not a thing on it.</summary>
    private const int WIDE_AREA = 200, HIGH_AREA = 120;

    /// <summary>What is under the mouse in this repaint, in units of the view. What was drawn last lies on top.</summary>
    private (long Key, Rect Place, bool Framed, string? Tip, int PressedKey) hovered_;

    /// <summary>It can be pressed, and doesn't only tell what it is.</summary>
    private bool isButton_;

    /// <summary>What was under it before, and since when.</summary>
    private (long Key, long Since) rests_;

    /// <summary>When a touch was last there, and on which form: what has opened since then wasn't meant.</summary>
    private (long At, FormBase? Form) touched_;

    /// <summary>The mouse is on something that can be pressed.</summary>
    public bool IsOnButton => hovered_.Key != NOTHING && isButton_;

    private static bool UsesMouse => Canvas.GetInstance().IsPointing();

    private static bool CanBePressed(int id, int w, int h) =>
        !IsCameraId(id) && id is not (ID_DRUG_CAMERA or ID_OVER or ID_NOTES or ID_TOPPING or ID_VSCROLLBTN or ID_VSCROLLBAR3)
        && (w < WIDE_AREA || h < HIGH_AREA);

    /// <summary>The player wants to know what a place is: the mouse is there, or a finger has just tapped there.</summary>
    public bool IsAskedFor(Graphics g, int x, int y, int w, int h) => UsesMouse ? IsUnderMouse(g, x, y, w, h)
        : registTouch && !ShowsKeys && JSystem.CurrentTimeMillis() - touched_.At < TIP_READ && FormManagerBase.GetInstance().GetTopForm() == touched_.Form
            && new Rect(cornerX_ + g.GetOriginX() + x, cornerY_ + g.GetOriginY() + y, w, h).Contains(lastTouchX, lastTouchY);

    /// <summary>Tells what something is that can't be pressed.</summary>
    public void NoteTip(Graphics g, int x, int y, int w, int h, string tip)
    {
        if (IsAskedFor(g, x, y, w, h))
        {
            hovered_ = (TouchComponent.GetKey(x, y), new(cornerX_ + g.GetOriginX() + x, cornerY_ + g.GetOriginY() + y, w, h), false, tip, 0);
            isButton_ = false;
        }
    }

    /// <summary>What is drawn there lies over all before it: that can't be touched, and the mouse isn't on it.</summary>
    public void Cover(Graphics g, int x, int y, int w, int h)
    {
        AddTouch(g, ID_NOTES, x, y, w, h);
        if (IsUnderMouse(g, x, y, w, h))
        {
            ForgetHovered();
        }
    }

    private void ForgetHovered() => hovered_ = (NOTHING, default, false, null, 0);

    private void NoteHover(int id, int x, int y, int w, int h, int value, TouchOption? opt)
    {
        if (UsesMouse && CanBePressed(id, w, h) && IsMouseIn(x, y, w, h))
        {
            isButton_ = true;
            bool framed = opt?.Check(TouchOption.FLAG_SHOWS_HOVER) != true;
            hovered_ = (TouchComponent.GetKey(id, value), new(cornerX_ + x, cornerY_ + y, w, h), framed, opt?.tip, HasKind(value) ? 0 : value);
        }
    }

    private void DrawHovered(Graphics g)
    {
        long now = JSystem.CurrentTimeMillis();
        touched_ = IsTouch() ? (now, FormManagerBase.GetInstance().GetTopForm()) : touched_;
        rests_ = rests_.Key == hovered_.Key && !IsTouch() ? rests_ : (hovered_.Key, now);
        if (hovered_.Key == NOTHING || IsTouch())
        {
            return;
        }
        var (_, place, framed, tip, key) = hovered_;
        if (framed)
        {
            DrawFrame(g, place);
        }
        if (!string.IsNullOrEmpty(tip) && now - rests_.Since >= TIP_DELAY)
        {
            DrawTip(g, place, tip, KeyCaps.Of(key));
        }
    }

    /// <summary>A line round the thing, without its corners.</summary>
    private static void DrawFrame(Graphics g, Rect place)
    {
        var (x, y, w, h) = (place.X, place.Y, place.Width, place.Height);
        g.SetColor(Palette.Amber[3]);
        g.FillRect(x + 1, y - 1, w - 2, 1);
        g.FillRect(x + 1, y + h, w - 2, 1);
        g.FillRect(x - 1, y + 1, 1, h - 2);
        g.FillRect(x + w, y + 1, 1, h - 2);
    }

    /// <summary>A strip of dark cloth below the thing, or above it at the lower edge.</summary>
    private void DrawTip(Graphics g, Rect place, string tip, KeyCaps.Cap? key)
    {
        int words = Letters.Bold.StringWidth(MyFormBase.LT(tip)), cap = key == null ? 0 : KeyCaps.Width(key.Value) + 4;
        int width = words + cap + 10, below = place.Y + place.Height + TIP_GAP;
        int x = Math.Clamp(place.X + (place.Width - width) / 2, 2, Math.Max(WholeWidth - width - 2, 2));
        // The keys of a wide view lie over its corner.
        int bottom = WholeHeight - (Desk.IsWide && x + width > WholeWidth - Desk.WIDTH ? Desk.KEYS_HEIGHT : 0);
        var box = new Area(null, g, x, below + TIP_HEIGHT < bottom ? below : place.Y - TIP_GAP - TIP_HEIGHT, width, TIP_HEIGHT);
        box.Plate(Palette.Sumi[0], Palette.Sumi[1]);
        box.Inset(5, 0, 0, 0).Text(tip, color: Palette.Cream[4], letters: Letters.Bold);
        if (key != null)
        {
            KeyCaps.Draw(box.Right(cap).Inset(0, 3, 4, 3), key.Value);
        }
    }
}
