namespace form;

/// <summary>The mouse leads the chopsticks over the bowl. A click lays what they hold, or picks up what lies there; so does a drag.</summary>
internal sealed partial class ToppingScreen
{
    private Point mouse_;

    /// <summary>A finger that has moved less still taps.</summary>
    private const int DRAG_WAY = 5;

    /// <summary>It was picked up by this very touch, and it has been dragged since.</summary>
    private bool isFresh_, isDragged_;

    /// <summary>It is being dragged from its card; where the finger leaves it, it is laid.</summary>
    private bool comesFromShelf_;

    private int downX_, downY_, untouched_;

    internal override bool DoTouch(TouchEvent e)
    {
        if (comesFromShelf_)
        {
            Drag(e);
            return false;
        }
        if (e.component.id == GameView.ID_TOPPING)
        {
            TouchBowl(e);
            return false;
        }
        if (e is { type: TouchEvent.TYPE_CLICK, component.id: GameView.ID_DRUG_CLICK } && ChoiceOf(e.component.value) == shelf_)
        {
            CountOut();
            if (Now == Doing.Holding && goods_[e.component.value & 0xFFFF] != hand_!.GetMaterial())
            {
                // The press means the other topping; it doesn't lay this one.
                Release();
            }
        }
        bool fromShelf = e.component.id == CameraOf(shelf_) && Stage.Contains(e.x, e.y);
        if (fromShelf && e.type == TouchEvent.TYPE_GRID_DRAG && Now is Doing.Choosing or Doing.Holding && Shelved?.GetNum() > 0 && Shelved != hand_?.GetMaterial())
        {
            // It takes the place of another one that the chopsticks hold.
            Release();
            Take();
            shelf_.Settle();
            comesFromShelf_ = Now == Doing.Holding;
            return false;
        }
        return base.DoTouch(e);
    }

    private void TouchBowl(TouchEvent e)
    {
        switch (e.type)
        {
            case TouchEvent.TYPE_DOWN:
                (isFresh_, isDragged_, downX_, downY_) = (Now == Doing.Choosing && PickUp(e.x, e.y), false, e.x, e.y);
                break;
            case TouchEvent.TYPE_GRID_DRAG when Now == Doing.Holding && (isDragged_ || Math.Abs(e.x - downX_) + Math.Abs(e.y - downY_) >= DRAG_WAY):
                isDragged_ = true;
                Lead(e.x, e.y);
                break;
            case TouchEvent.TYPE_CLICK when Now == Doing.Holding && !isFresh_:
                Lead(e.x, e.y);
                PutDown();
                break;
            case TouchEvent.TYPE_CLICK when Now is Doing.Rolling or Doing.Pairing:
                Form.canvas_.KeyClick(Canvas.KEY_SELECT);
                break;
            case TouchEvent.TYPE_UP or TouchEvent.TYPE_LOST when Now == Doing.Holding && isDragged_:
                isDragged_ = false;
                if (Stage.Contains(e.x, e.y))
                {
                    PutDown();
                }
                else
                {
                    TakeOff();
                }
                break;
        }
    }

    /// <summary>With empty hands the mouse brings the chopsticks wherever it goes.</summary>
    private void FollowMouse()
    {
        var mouse = GameView.GetInstance().GetMouseCursor();
        if (!mouse.IsEmpty && mouse != mouse_ && Stage.Contains(mouse.X, mouse.Y))
        {
            Lead(mouse.X, mouse.Y);
        }
        mouse_ = mouse;
    }

    /// <summary>What comes from the shelf follows the finger, whatever that is over, and is laid where it leaves the view.</summary>
    private void Drag(TouchEvent e)
    {
        Lead(e.x, e.y);
        if (!GameView.GetInstance().IsTouch())
        {
            PutDown();
        }
    }

    /// <summary>The finger is gone without a word, as over another window.</summary>
    private bool IsForgotten()
    {
        untouched_ = GameView.GetInstance().IsTouch() ? 0 : untouched_ + 1;
        return comesFromShelf_ && untouched_ > 1;
    }

    private void Lead(int viewX, int viewY)
    {
        var (x, y) = Stage.FromView(viewX, viewY);
        // It is held by its middle.
        var (column, row) = GreatBowl.CellAt(Dish, x, y + picture_.PlaceOf(Dish, hand_!).Height / 2);
        if (area_.Lead(column, row) is { } cell)
        {
            (hand_!.x_, hand_.y_) = cell;
        }
    }

    /// <summary>Takes the foremost topping at a place of the bowl.</summary>
    private bool PickUp(int viewX, int viewY)
    {
        var (x, y) = Stage.FromView(viewX, viewY);
        Bowl.ToppingSort();
        for (int i = Bowl.topping_.Size() - 1; i >= 0; i--)
        {
            var topping = Bowl.topping_.Get(i);
            if (picture_.PlaceOf(Dish, topping).Contains(x, y))
            {
                (hand_, held_) = (topping.GetCopy(), i);
                Now = Doing.Holding;
                return true;
            }
        }
        return false;
    }
}
