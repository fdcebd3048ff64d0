namespace form;

/// <summary>What lies on the shelf can be dragged into the pot, as a topping onto a bowl.</summary>
internal sealed partial class SoupScreen
{
    /// <summary>How far below the finger the foot of a thing is that it carries.</summary>
    private const int GRIP = 12;

    /// <summary>How far from the middle of the rim the finger still means the pot. Below, an upright shelf is scrolled.</summary>
    private const int POT_SIDE = 160, POT_DEPTH = 70;

    /// <summary>The longest swipe, in frames.</summary>
    private const int SWIPE = 10;

    private int touchedAt_;

    /// <summary>Where the finger has it on the picture of the stove, or null.</summary>
    private (int X, int Y)? carried_;

    internal override bool DoTouch(TouchEvent e)
    {
        if (carried_ == null && !(LeavesShelf(e) && !making_.IsFull && Shelved?.GetNum() > 0))
        {
            return base.DoTouch(e);
        }
        shelf_.Settle();
        var (x, y) = Stage.FromView(e.x, e.y);
        carried_ = (x, y + GRIP);
        return false;
    }

    /// <summary>Upright the pot stands above the shelf: there a quick swipe only scrolls, as nothing comes out of a pot again.</summary>
    private bool LeavesShelf(TouchEvent e)
    {
        if (e.component.id != CameraOf(shelf_))
        {
            return false;
        }
        touchedAt_ = e.type == TouchEvent.TYPE_DOWN ? Frame : touchedAt_;
        return e.type == TouchEvent.TYPE_GRID_DRAG && Stage.Contains(e.x, e.y) && (IsWide || !shelf_.IsLong || Frame - touchedAt_ >= SWIPE);
    }

    /// <summary>It falls if the finger leaves it over the pot, as soon as the last one has done its work; elsewhere the chopsticks take it back.</summary>
    private void Carry((int X, int Y) place)
    {
        if (GameView.GetInstance().IsTouch())
        {
            return;
        }
        bool isOverPot = Math.Abs(place.X - POT_X) <= POT_SIDE && place.Y <= POT_Y + POT_DEPTH;
        awaited_ = isOverPot ? Shelved : awaited_;
        if (!isOverPot || !IsReady)
        {
            carried_ = null;
        }
    }
}
