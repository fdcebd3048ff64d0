namespace form;

/// <summary>Dragging, tapping and zooming the map.</summary>
public partial class GameForm
{
    private readonly DragGlide glide_ = new();

    public override bool OnTouchEvent(TouchEvent e)
    {
        if (e.component.id is GameView.ID_UP or GameView.ID_DRUG_CLICK or GameView.ID_ENTER && FormManager.GetInstance().IsSecondTap)
        {
            // The first half was for what lay there before: somebody's words over the dice, or the catalogue's cards where its tabs are now.
            return false;
        }
        if (e is { type: TouchEvent.TYPE_UP, component.id: GameView.ID_UP })
        {
            FormManager.GetInstance().NoteTap();
        }
        if (!mode_.Touch(e))
        {
            return false;
        }
        if (catalogue_ != null && e.component.id is >= GameView.ID_SCROLL_CAMERA and < GameView.ID_SCROLL_CHANGE)
        {
            return catalogue_.OnTouchEvent(e);
        }
        if (e.component.id != GameView.ID_CAMERA)
        {
            return true;
        }
        OnTouchCamera(e);
        return false;
    }

    public override void SetTouchValue(int type, int value)
    {
        switch (type & ~0xFFFF)
        {
            case VALUE_MAP_BOX when Player.mapFocus_ != value:
                TurnMap();
                break;
            case VALUE_SHOP_ICON when value < CurrentMap.stores_.Size():
                ComeBeside(CurrentMap.GetStoreMiddle(CurrentMap.stores_.ElementAt(value)));
                Open(PageOf(CurrentMap.stores_.ElementAt(value)));
                break;
            case VALUE_STAFF when value < CurrentMap.stores_.Size():
                ComeBeside(CurrentMap.GetStoreMiddle(CurrentMap.stores_.ElementAt(value)));
                Open(new StaffScreen(CurrentMap.stores_.ElementAt(value), fromTown: true));
                break;
            case VALUE_POINT_LIMIT:
                ZanvoService.Count("limitup");
                Open(new MedalShopScreen(MedalItem.TYPE_POINT_LIMIT_UP));
                break;
            case VALUE_MEDALS:
                ZanvoService.Count("wairoshort");
                Open(new MedalsScreen());
                break;
            case VALUE_RANK:
                Open(value == EXAM ? new ExamScreen() : new BonusesScreen(true));
                break;
            case VALUE_GOAL when goal_.Page is { } page:
                Open(page());
                break;
            case VALUE_MOODS:
                Open(new RegionScreen());
                break;
            case VALUE_GAINS:
                Open(new GainsScreen(gains_.All));
                break;
            case VALUE_MAP_STRIP:
                ChangeState(STATE_MAP_SELECT);
                break;
            case VALUE_MAP_BOX when FindNearestShop() is { } home:
                // He is there already, but may have lost his way.
                ComeTo(home);
                break;
            case VALUE_MAP_BOX or VALUE_SHOP_ICON or VALUE_STAFF:
                break;
            case var kind when IsForCatalogue(kind):
                TouchCatalogue(type, value);
                break;
            default:
                base.SetTouchValue(type, value);
                break;
        }
    }

    private static Screen PageOf(StoreInfo store) =>
        store.IsEnemyStore() ? new RivalScreen(store) : store.IsFriendStore() ? new FriendShopScreen(store) : new ShopScreen(store);

    private void OnTouchCamera(TouchEvent e)
    {
        if (e.type is TouchEvent.TYPE_DOWN or TouchEvent.TYPE_CLICK && (e.y < StatusY || e.y >= VIEW_Y + ViewHeight - Shelf.Height - Taken.Bottom))
        {
            // A gap between the signs on the cloth, or between the keys or figures below it.
            return;
        }
        int[] place = [camX_ + e.x * 100 / scale_, camY_ + (e.y - VIEW_Y) * 100 / scale_];
        bool dragged = glide_.IsDrag;
        var (dx, dy) = glide_.Follow(e);
        switch (e.type)
        {
            case TouchEvent.TYPE_DOWN:
                Press(place);
                break;
            case TouchEvent.TYPE_GRID_DRAG when glide_.IsDrag:
                drugPos_ = drugEndPos_ = null;
                isPursuit_ = isAway_ = false;
                if (!DragOutline(place))
                {
                    DragMap(dx, dy);
                }
                break;
            case TouchEvent.TYPE_UP:
                if (!dragged || IsBuildState() && dragsOutline_)
                {
                    // Only the map glides on. A thing hangs where it was let go.
                    glide_.Reset();
                }
                if (drugPos_ != null)
                {
                    drugEndPos_ = [drugPos_[0], drugPos_[1], CURSOR_FRAMES];
                }
                drugPos_ = null;
                break;
            case TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL:
                drugPos_ = null;
                break;
            case TouchEvent.TYPE_CLICK when !dragged:
                Tap(place);
                break;
            case TouchEvent.TYPE_PINCH:
                Pinch(e);
                break;
        }
    }

    /// <summary>Moves the map with the finger, or on after a flick. What is built hangs where it was in the view.</summary>
    private void DragMap(int dx, int dy)
    {
        var (x, y) = zoom_.Drag(scale_, dx, dy);
        if (IsBuildState())
        {
            ScrollWithOutline(-x, -y);
        }
        else
        {
            SetCameraPosition(camX_ - x, camY_ - y);
        }
    }

    /// <summary>
    /// The town zooms around fingers and mouse, but around whoever is followed, and around the thing that is built if the mouse doesn't carry that: it
    /// stays over its cell.
    /// </summary>
    private void Pinch(TouchEvent e)
    {
        int scale = zoom_.Pinch(scale_, e.pinch);
        if (isPursuit_ || IsBuildState() && !IsCarriedByMouse)
        {
            int[] cursor = Player.GetCursor();
            int x = cursor[0], y = cursor[1];
            SetScale(scale, (x - camX_) * scale_ / 100, (y - camY_) * scale_ / 100);
            Player.SetCursor(x, y);
            return;
        }
        SetScale(scale, e.x - VIEW_X, e.y - VIEW_Y);
        // The mouse hasn't moved, but the town has below what it carries.
        carriedTo_ = default;
    }

    private void Press(int[] place)
    {
        drugPos_ = drugEndPos_ = null;
        isStray_ = false;
        glideFrame_ = GLIDE_FRAMES;
        if (IsBuildState())
        {
            PressOutline(place);
            return;
        }
        if (state_ != STATE_MAIN)
        {
            return;
        }
        var human = FindWalker(place);
        if (human == null)
        {
            drugPos_ = place;
        }
        if (human != focus_)
        {
            (focus_, isPursuit_) = (human, false);
        }
    }

    private void Tap(int[] place)
    {
        if (IsBuildState())
        {
            TapOutline(place);
        }
        else if (IsFarAway && focus_ == null)
        {
            // A tap beside whoever he goes along with leads back.
            LetGo();
        }
        else if (state_ == STATE_MAIN && !CurrentMap.Snowman.Touch(place[0], place[1]) && !IsOneTooMany)
        {
            canvas_.KeyClick(Canvas.KEY_SELECT);
        }
    }

    private void CoolDownDrag()
    {
        if (drugPos_ != null || drugEndPos_ != null && --drugEndPos_[2] < 0)
        {
            drugEndPos_ = null;
        }
    }
}
