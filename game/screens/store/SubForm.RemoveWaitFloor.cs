/*
 * Takes cells off the end of a shop's queue in a loop of two steps. In QUEUE_CHOOSE a finger
 * points at the last cell, and select removes it and starts QUEUE_SMOKE; there the smoke plays
 * where the cell was while the cursor glides to the new last cell. value1_ and value2_ keep the
 * place of the removed cell, from which both the smoke and the glide start. Then the player can
 * choose again if more than one cell is left; otherwise the screen closes.
 */
namespace form;

/// <summary>Makes the queue of a shop shorter, on the map itself: the last cell goes first, and one always stays.</summary>
public partial class SubForm
{
    private const int QUEUE_CHOOSE = 0, QUEUE_SMOKE = 1;

    /// <summary>Frames in which the view glides to the next cell.</summary>
    private const int QUEUE_GLIDE = 10;

    internal static readonly Screen removeWaitFloorScreen_ = new Screen<SubForm>(TYPE_REMOVE_WAIT_FLOOR)
    {
        Init = form => form.InitRemoveWaitFloor(), Update = form => form.ProRemoveWaitFloor(),
        Draw = (form, g) => form.DrawRemoveWaitFloor(g),
    };

    /// <param name="info">A shop with at least two cells.</param>
    public static SubForm CreateRemoveWaitFloor(StoreInfo info) => new(TYPE_REMOVE_WAIT_FLOOR) { storeInfo_ = info };

    /// <summary>
    /// The cell's drawing position moved by one map step, or (0, 0) when the queue has no last
    /// element.
    /// </summary>
    private (int X, int Y) QueueEnd =>
        storeInfo_.waitFloors_.LastElement() is var chip ? (chip.GetDrawX() + ShopMap.STEP_X, chip.GetDrawY() + ShopMap.STEP_Y) : default;

    private void InitRemoveWaitFloor()
    {
        LookAtShop();
        (selectX_, selectY_) = QueueEnd;
        apdat_.frmGame_.SetScale(100);
        apdat_.frmGame_.SetCursor(selectX_, selectY_);
    }

    private bool ProRemoveWaitFloor()
    {
        formMan_.DrawAllForms();
        if (processStep_ == QUEUE_SMOKE)
        {
            return FollowQueue();
        }
        if (IsPushSelect)
        {
            (value1_, value2_) = (selectX_, selectY_);
            // The old place has to be saved before this, because from here on QueueEnd answers the
            // cell before it.
            storeInfo_.RemoveLastWaitFloor();
            apdat_.player_.UpdataMapInfo(null);
            apdat_.frmGame_.ResetOffscreen();
            apdat_.PlaySe(RESSND_SE_DESTRUCT);
            (processStep_, frame_) = (QUEUE_SMOKE, 0);
        }
        return !IsPushBack || Pop();
    }

    /// <summary>While the smoke clears, the view glides to what is now the last cell.</summary>
    private bool FollowQueue()
    {
        frame_++;
        var (x, y) = QueueEnd;
        (selectX_, selectY_) = (Graph.Easing(value1_, x, QUEUE_GLIDE, frame_, 100), Graph.Easing(value2_, y, QUEUE_GLIDE, frame_, 100));
        apdat_.frmGame_.SetCursor(selectX_, selectY_);
        // Waits for the longer of glide and smoke, so neither is cut off: with a smoke of 16
        // frames, frame 16 still returns here and frame 17 goes on.
        if (frame_ <= Math.Max(QUEUE_GLIDE, apdat_.GetEffectMaxFrame(RESEFFECT_SEB_DESTRUCT_SMOKE)))
        {
            return true;
        }
        processStep_ = QUEUE_CHOOSE;
        return storeInfo_.waitFloors_.Size() > 1 || Pop();
    }

    private void DrawRemoveWaitFloor(Graphics g)
    {
        // Turns map positions into screen positions: the camera is taken off and the corner of the
        // view added.
        int left = GameForm.VIEW_X - apdat_.frmGame_.camX_, top = GameForm.VIEW_Y - apdat_.frmGame_.camY_;
        if (processStep_ == QUEUE_SMOKE)
        {
            apdat_.DrawEffect(g, left + value1_, top + value2_, RESEFFECT_SEB_DESTRUCT_SMOKE, frame_);
            return;
        }
        apdat_.resCom_.DrawSeb(g, left + selectX_, top + selectY_ - 20, RESCOM_SEB_FINGER_D);
        DrawSelectBox(g, "撤去", left + selectX_, top + selectY_ + 24, 0, Graphics.ANCHOR_CENTER, true, true, Click());
    }
}
