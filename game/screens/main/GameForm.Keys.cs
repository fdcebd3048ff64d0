namespace form;

/// <summary>What the keys do on the map. Buttons on the screen press them too.</summary>
public partial class GameForm
{
    /// <summary>The room that a walker takes: half its width, and its height.</summary>
    private const int WALKER_REACH = 10, WALKER_HEIGHT = 30;

    /// <summary>The same of his figure alone, and by how much a finger may miss that.</summary>
    private const int FIGURE_REACH = 7, FIGURE_HEIGHT = 25, NEAR_WALKER = 6;

    /// <summary>How far buildings are seen above their cells at most, equipment and tables always; and in which steps they are looked for.</summary>
    private const int HIGHEST = 60, STOVE_TOP = 20, TABLE_TOP = 12, STOREY = 4;

    /// <summary>The frames after a page in which a click can still be meant for it.</summary>
    private const int AFTER_PAGE = 30;

    /// <summary>Where the finger points, and where it pointed last, with the frames that this is kept.</summary>
    public int[]? drugPos_, drugEndPos_;

    private readonly int[] cellLocation_ = new int[2];

    /// <summary>
    /// Somebody has read on, or one press too many has shown the hand, and nobody has moved it since: he may not mean what lies there, or whom he follows.
    /// </summary>
    private bool isStray_;

    /// <summary>Where mouse and finger were when the last page over the town closed, when, and whether a tap has closed it.</summary>
    private ((float, float) Mouse, (int X, int Y) Finger, int Time, bool IsByTap) left_;

    /// <summary>Where the player was before the page about what he has pressed moved the town, and whether a page has closed since.</summary>
    private (int X, int Y, bool HasClosed)? cameFrom_;

    /// <summary>
    /// Whoever presses "Back" once too often doesn't mean the key that now lies there, as long as his hand rests. Whoever went back by a key or the right
    /// button does, also if he opens the same thing again.
    /// </summary>
    private bool IsOneTooMany => left_.IsByTap && FormManager.GetInstance().HandTime - left_.Time < AFTER_PAGE && GameView.GetInstance().IsStillAt(left_.Finger)
        && (canvas_.GetCurrentInputDevice() == Canvas.InputDevices.Touch || canvas_.IsPointing() && canvas_.IsMouseStillAt(left_.Mouse));

    /// <summary>Whether the player sees where the hand is: while he moves or presses it, and for a moment after.</summary>
    private bool IsPointing => cursorHideWait_ > 0 || drugPos_ != null || drugEndPos_ != null;

    /// <summary>A page over the town has closed.</summary>
    internal void ComeBack()
    {
        ResetOffscreen();
        left_ = (canvas_.GetMouse(), GameView.GetInstance().LastTouch, FormManager.GetInstance().HandTime, FormManager.GetInstance().WasTap);
        // Where another page lies below, he has only read on to that.
        isStray_ |= FormManager.GetInstance() is { WasEnter: true } forms && forms.GetFormsNum() == 2;
        cameFrom_ = cameFrom_ is var (x, y, _) ? (x, y, true) : null;
    }

    /// <summary>The place on the map that everything acts on.</summary>
    public int[] GetDrugPos() => drugEndPos_ ?? drugPos_ ?? (IsStepping ? steppedTo_ : Player.GetCursor());

    /// <summary>The cell there, or null outside the map. Things rise over the cells behind them, so the mouse may mean one that stands up to a cell nearer.</summary>
    public ShopChip? GetCursorChip()
    {
        int[] place = GetDrugPos();
        bool isSeen = state_ == STATE_MAIN || IsAtMouse && mode_.ChoosesThings;
        var chip = isSeen ? FindPressed(place[0], place[1]) : CellAt(place[0], place[1]);
        if (IsAtMouse && mode_.SeesThingsBefore(chip))
        {
            for (int near = 1; near <= 2; near++)
            {
                if (CellAt(place[0], place[1] + near * ShopMap.STEP_Y) is var thing && mode_.Allows(thing))
                {
                    return thing;
                }
            }
        }
        return chip;
    }

    /// <summary>The cell of the foremost thing that is seen at a place: whoever presses a roof means its house, not what is behind.</summary>
    private ShopChip? FindPressed(int x, int y)
    {
        for (int up = HIGHEST; up > 0; up -= STOREY)
        {
            if (CellAt(x, y + up) is { } cell && up <= GetTop(cell, x))
            {
                return cell;
            }
        }
        return CellAt(x, y);
    }

    /// <summary>How far what stands on a cell is seen above it.</summary>
    private static int GetTop(ShopChip cell, int x)
    {
        if (cell.building_ is not { parentChip_: var corner } building)
        {
            return cell.store_?.equip_ != null ? STOVE_TOP : cell.store_?.parts_?.GetTableCompati() != null ? TABLE_TOP : 0;
        }
        if (building.GetModel() is not { type_: ChipModel.TYPE_BUILD } model)
        {
            return 0;
        }
        int[] box = model.GetBoundingRect(corner.angle_);
        int left = corner.GetDrawX() + box[0];
        return x >= left && x < left + box[2] ? -box[1] - (model.sizeW_ + model.sizeH_ - 2) * ShopMap.STEP_Y : 0;
    }

    private ShopChip? CellAt(int x, int y) =>
        CurrentMap is { } map && map.GetCellLocation(x, y) is var cell && map.CheckRange(cell[0], cell[1]) ? map.GetMapChip(cell[0], cell[1]) : null;

    public int[] GetCurCellLocation()
    {
        int[] place = GetDrugPos(), cell = Player.GetCurrentMap().GetCellLocation(place[0], place[1]);
        (cellLocation_[0], cellLocation_[1]) = (cell[0], cell[1]);
        return cellLocation_;
    }

    /// <summary>Back leaves whoever is followed before it may end the game.</summary>
    public override bool ProcessBackKey()
    {
        if (focus_ == null)
        {
            return base.ProcessBackKey();
        }
        cursorHideWait_ = 0;
        LetGo();
        return true;
    }

    internal void WatchKeys()
    {
        if (cameFrom_ is (var x, var y, true))
        {
            cameFrom_ = null;
            SetCursor(x, y);
        }
        if (MapChange())
        {
            return;
        }
        if (MoveCursor())
        {
            (focus_, isPursuit_, isAway_) = (null, false, false);
        }
        if (drugPos_ == null && drugEndPos_ == null)
        {
            if (focus_ != null && !IsThere(focus_))
            {
                LetGo();
            }
            if (cursorHideWait_ > 0)
            {
                focus_ ??= FindWalker(GetDrugPos());
            }
            Pursue();
        }
        if (canvas_.CheckKeyPulse(Canvas.KEY_3) && !IsOneTooMany)
        {
            ChangeState(STATE_LOG_PAGE);
        }
        else if (IsPushSelect && !mode_.CoversTown)
        {
            if (IsPointing || focus_ != null)
            {
                OpenPointedAt();
            }
            else
            {
                // Whoever pressed once too often when somebody spoke sees where the hand is, and opens nothing.
                (cursorHideWait_, isStray_) = (CURSOR_FRAMES, true);
            }
        }
    }

    /// <summary>Goes along with the walker that is pointed at; asked again, tells about him. Else tells about the building or the shop there.</summary>
    private void OpenPointedAt()
    {
        if (focus_ != null)
        {
            if (!isPursuit_)
            {
                int[] cursor = Player.GetCursor();
                pursuedFrom_ = isAway_ ? pursuedFrom_ : (cursor[0], cursor[1]);
                isPursuit_ = isAway_ = true;
            }
            else if (focus_ is HumanCustomer { reviewer_: 1 } guest)
            {
                OpenFound(new GuestScreen([guest.GetModel()], walker: guest));
            }
            else if (focus_ is HumanClerk clerk)
            {
                OpenClerk(clerk);
            }
            return;
        }
        if (GetCursorChip() is not { } chip)
        {
            return;
        }
        bool isOwn = Player.CanCook && chip.store_?.info_.IsPlayerStore() == true;
        if (Player.CheckEventFlag(Player.FLAG_INVITATION_FRIEND) && chip.store_ == null && chip.friendFrame_ != -1)
        {
            OpenFound(new CallScreen());
        }
        else if (chip.building_ is { } building && building.GetModel().type_ != ChipModel.TYPE_ENTRANCE)
        {
            OpenBeside(chip.GetCellCenter(), FacilityScreen.Of(chip));
        }
        else if (isOwn && chip.store_?.equip_ is { } equipment)
        {
            OpenBeside(chip.GetCellCenter(), new EquipmentScreen(equipment));
        }
        else if (isOwn && chip.building_ == null && chip.store_?.parts_?.GetTableCompati() != null)
        {
            OpenBeside(chip.GetCellCenter(), new TableScreen(chip));
        }
        else if (chip.store_?.info_ is { } shop && (isOwn || !shop.IsPlayerStore()))
        {
            OpenBeside(CurrentMap.GetStoreMiddle(shop), PageOf(shop));
        }
    }

    private void OpenBeside(int[] place, Screen screen)
    {
        ComeBeside(place);
        OpenFound(screen);
    }

    /// <summary>What was pressed stays in sight beside its page, which opens next. Afterwards the town is where it was.</summary>
    private void ComeBeside(int[] place)
    {
        int[] cursor = Player.GetCursor();
        cameFrom_ = (cursor[0], cursor[1], false);
        ComeTo(place);
    }

    private void OpenFound(Screen screen)
    {
        screen.IsUnasked = isStray_;
        Open(screen);
    }

    private void OpenClerk(HumanClerk clerk)
    {
        var store = clerk.Shop;
        if (!store.IsPlayerStore())
        {
            OpenFound(PageOf(store));
        }
        else if (Player.CanCook)
        {
            OpenFound(new ShopScreen(store, ClerkScreen.Of(clerk)));
        }
    }

    private bool IsThere(HumanBase human) =>
        human.Visible() && human.map_ == Player.GetCurrentMap() && apdat_.humans_.Any(list => list.Contains(human));

    /// <summary>
    /// Whose figure is seen at a place: of several the foremost one's. A finger may miss everybody by a little. Over whoever is followed hangs a hand, also
    /// behind a house.
    /// </summary>
    private HumanBase? FindWalker(int[] place)
    {
        var (map, thing) = (Player.GetCurrentMap(), FindPressed(place[0], place[1]));
        HumanBase? found = null;
        int least = NEAR_WALKER;
        foreach (var list in apdat_.humans_)
        {
            foreach (var human in list)
            {
                if (human.map_ == map && human.Visible() && (human == focus_ || !IsBehind(human, thing))
                    && GetMiss(human, place[0], place[1]) is var miss && miss <= least && (miss < least || found == null || human.depth_ > found.depth_))
                {
                    (found, least) = (human, miss);
                }
            }
        }
        return found;
    }

    /// <summary>A building hides him.</summary>
    private static bool IsBehind(HumanBase human, ShopChip? thing) => thing?.building_ is { } building && human.GetUnderChip() is ShopChip cell
        && cell.building_ != building && cell.GetAX() + cell.GetAY() < thing.GetAX() + thing.GetAY();

    /// <summary>How far a place is beside somebody's figure, or above it; nobody is meant by what is below his feet.</summary>
    private static int GetMiss(HumanBase human, int x, int y)
    {
        int[] foot = human.GetDrawPos();
        int up = foot[1] - human.GetHeight()[0] - y;
        return up <= 0 ? int.MaxValue : Math.Max(Math.Max(Math.Abs(foot[0] - x) - FIGURE_REACH, up - FIGURE_HEIGHT), 0);
    }
}
