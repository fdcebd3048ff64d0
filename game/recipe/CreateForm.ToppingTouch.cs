namespace form;

/// <summary>Toppings are dragged off the shelf and over the bowl, and picked up from it.</summary>
public partial class CreateForm
{
    private const int SHELF_TOP = 143, CELL_SIZE = 46, SHELF_DRAWN = 12;

    /// <summary>How far a finger moves up or down before it drags a topping and not the shelf, and where the shelf ends.</summary>
    private const int DRAG_WAY = 11, SHELF_EDGE = 135;

    /// <summary>The chosen topping follows the finger.</summary>
    private bool dragging_;

    /// <summary>Where the finger went down on a topping of the shelf, and where it is now.</summary>
    private (int X, int Y)? shelfTouch_;
    private int dragX_, dragY_;

    /// <summary>From the finger to the foot of the topping in hand: it doesn't jump when it is taken by its middle.</summary>
    private int gripX_, gripY_;

    /// <summary>Where the square in the middle of the view begins; all places on this screen count from there.</summary>
    private int SquareX => (view_.GetGameWidth() - VIEW_SIZE) / 2;

    private int SquareY => (view_.GetGameHeight() - VIEW_SIZE) / 2;

    /// <summary>Where the bowl stands in its picture, and where what lies in it does.</summary>
    private int BowlY => RAMEN_Y - (ramenRecipe_.mainType_ == RamenRecipe.MAIN_TYPE_HIYASHI ? 10 : 0);

    private int FillingY => ramenRecipe_.GetTop(BowlY);

    private bool TouchToppings(TouchEvent e)
    {
        int x = e.x - SquareX, y = e.y - SquareY;
        switch (e.component.id)
        {
            case GameView.ID_CAMERA when processStep_ == TOPPING_SHELF && Shelved != null:
                TouchShelf(e.type, x, y);
                break;
            case GameView.ID_CHOICE when e.type == TouchEvent.TYPE_DOWN && processStep_ == TOPPING_SHELF:
                PickUp(x, y);
                break;
            case GameView.ID_TOPPING:
                TouchHand(e.type, x, y);
                break;
        }
        return true;
    }

    /// <summary>Drags the topping in hand. A tap puts it down or, beside it, brings it there.</summary>
    private void TouchHand(int type, int x, int y)
    {
        switch (type)
        {
            case TouchEvent.TYPE_DOWN:
                Grip(x, y);
                break;
            case TouchEvent.TYPE_CLICK when IsInHand(x, y):
                canvas_.KeyClick(Canvas.KEY_SELECT);
                break;
            case TouchEvent.TYPE_MOVE or TouchEvent.TYPE_GRID_DRAG or TouchEvent.TYPE_CLICK:
                LeadHand(x + gripX_, y + gripY_);
                break;
        }
    }

    private void Grip(int x, int y)
    {
        var box = GetZoomedBox(hand_);
        (gripX_, gripY_) = IsInHand(x, y) ? (box.X + box.Width / 2 - x, box.Bottom - y) : (0, 0);
    }

    private void StopDragging() => (dragging_, shelfTouch_) = (false, null);

    private void TouchShelf(int type, int x, int y)
    {
        switch (type)
        {
            case TouchEvent.TYPE_DOWN:
                int column = (x + (int)camX_ - 3) / SHELF_STEP, row = (y - SHELF_TOP) / SHELF_STEP, item = column * SHELF_ROWS + row;
                if (y >= SHELF_TOP && row < SHELF_ROWS && item < shelf_.Length)
                {
                    (select_, shelfTouch_) = (item, (x, y));
                }
                break;
            case TouchEvent.TYPE_GRID_DRAG when shelfTouch_ is { } start:
                dragging_ |= Math.Abs(y - start.Y) >= DRAG_WAY && Shelved.GetNum() > 0;
                (dragX_, dragY_) = (x, y);
                if (dragging_ && y <= SHELF_EDGE)
                {
                    TakeTopping();
                }
                break;
            case TouchEvent.TYPE_UP or TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL:
                StopDragging();
                break;
        }
    }

    /// <summary>Takes the foremost topping at a place of the bowl.</summary>
    private void PickUp(int x, int y)
    {
        ramenRecipe_.ToppingSort();
        for (int i = ramenRecipe_.topping_.Size() - 1; i >= 0; i--)
        {
            var topping = ramenRecipe_.topping_.Get(i);
            if (GetZoomedBox(topping).Contains(x, y))
            {
                (hand_, held_) = (topping.GetCopy(), i);
                (panelBefore_, panelOpen_) = (false, false);
                Grip(x, y);
                GoTo(TOPPING_MOVE);
                return;
            }
        }
    }

    private void LeadHand(int x, int y)
    {
        int[] area = Bowl.GetToppingAreaPos(ramenRecipe_.mainType_);
        int left = 2 * (area[0] + RAMEN_X - ZOOM_X), top = 2 * (area[1] + FillingY - ZOOM_Y);
        if (toppingArea_.Lead((x - left) / 2, (y - top) / 2) is { } cell)
        {
            (hand_.x_, hand_.y_) = cell;
        }
    }

    private bool IsInHand(int x, int y)
    {
        var box = GetZoomedBox(hand_);
        return new Rect(box.X, box.Y - 5, box.Width, box.Height + 5).Contains(x, y);
    }

    /// <summary>Where a topping shows while the bowl's middle is zoomed in.</summary>
    private Rect GetZoomedBox(RamenRecipe.Topping topping)
    {
        int[] area = Bowl.GetToppingAreaPos(ramenRecipe_.mainType_);
        int[] box = topping.GetBBox(area[0] + RAMEN_X - ZOOM_X, area[1] + FillingY - ZOOM_Y);
        return new Rect(2 * box[0], 2 * box[1], 2 * box[2], 2 * box[3]);
    }
}
