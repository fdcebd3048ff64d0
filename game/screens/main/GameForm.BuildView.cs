namespace form;

/// <summary>What is drawn while the player builds, and how fingers move it.</summary>
public partial class GameForm
{
    private const int BLINK_FRAMES = 20;

    /// <summary>The finger drags the thing instead of the map.</summary>
    private bool dragsOutline_;

    private void PressOutline(int[] place)
    {
        int[] cell = CurrentMap.GetCellLocation(place[0], place[1]);
        int x = cell[0], y = cell[1];
        int[] current = GetCurCellLocation();
        dragsOutline_ = Math.Abs(x - current[0]) <= 1 && Math.Abs(y - current[1]) <= 1;
    }

    /// <summary>The thing follows the finger if that went down on it; else the map does.</summary>
    private bool DragOutline(int[] place)
    {
        if (IsBuildState() && (dragsOutline_))
        {
            Player.SetCursor(place[0], place[1]);
            return true;
        }
        return false;
    }

    /// <summary>A tap beside the thing brings it there; a tap on it puts it down.</summary>
    private void TapOutline(int[] place)
    {
        if (dragsOutline_)
        {
            canvas_.KeyClick(Canvas.KEY_SELECT);
        }
        else if (CurrentMap.GetCellLocation(place[0], place[1]) is var cell && CurrentMap.CheckRange(cell[0], cell[1]))
        {
            GlideTo(CurrentMap.GetMapChip(cell[0], cell[1]));
        }
    }

    private void DrawBuildPreview(Graphics g, ShopMap map, ShopChip cursor, int x, int y)
    {
        int left = x + cursor.GetDrawX(), top = y + cursor.GetDrawY();
        if (loopCounter_ % BLINK_FRAMES < BLINK_FRAMES / 2)
        {
            DrawReach(g, map, cursor, x, y);
            held_?.Draw(g, left, top);
            if (state_ == STATE_BUILD_STORE)
            {
                newStore_.Draw(g, left, top, newStoreTurn_ == 0);
            }
        }
        if (state_ is STATE_BUILD_ROAD or STATE_DESTRUCT)
        {
            foreach (var chip in GetBuildRoadList())
            {
                apdat_.resGame_.DrawSeb(g, x + chip.GetDrawX(), y + chip.GetDrawY(), RESGAME_SEB_AREA_CURSOR);
            }
        }
        if (state_ is STATE_BUILD_STORE_ROAD or STATE_ADD_WAIT_FLOOR)
        {
            var mark = apdat_.resGame_.seb[RESGAME_SEB_BUILD_WAIT_FLOOR_CURSOR];
            foreach (int[] cell in GetQueueCells())
            {
                var chip = map.GetMapChip(cell[0], cell[1]);
                mark.Draw(g, x + chip.GetDrawX(), y + chip.GetDrawY(), loopCounter_ % mark.GetMaxFrame(), -1);
            }
        }
    }

    /// <summary>Marks the cells that a building will do good, or those where an entrance may stand.</summary>
    private void DrawReach(Graphics g, ShopMap map, ShopChip cursor, int x, int y)
    {
        if (held_ is HeldBuilding building)
        {
            bool entrance = building.Model.type_ == ChipModel.TYPE_ENTRANCE;
            foreach (var chip in entrance ? map.GetEntranceBuildPos(building.Rotation) : map.GetEffectArea(cursor, building.Model))
            {
                apdat_.resGame_.DrawSeb(g, x + chip.GetDrawX(), y + chip.GetDrawY(), entrance ? RESGAME_SEB_BUILD_OK : RESGAME_SEB_AREA_CURSOR);
            }
        }
    }

    /// <summary>How many are left of what is put down; null when there is always one more.</summary>
    private int? GetRest() => state_ switch
    {
        STATE_BUILD or STATE_BUILD_KITCHEN => held_.Stock?.GetNum(),
        STATE_BUILD_STORE_ROAD or STATE_ADD_WAIT_FLOOR => Math.Max(Player.state_[Player.STATE_LINE_FLOOR].Get() - queueStore_.waitFloors_.Size(), 0),
        _ => null,
    };

    /// <summary>Whether the thing could be put down, or something taken away, at the cell.</summary>
    private bool IsAllowed(ShopChip chip) => state_ switch
    {
        STATE_MAIN => true,
        _ when chip == null => false,
        STATE_DESTRUCT => chip.IsDestruct(false),
        STATE_BUILD_ROAD => chip.CheckBuildFloor(),
        STATE_BUILD_STORE => FitsStore(chip),
        STATE_BUILD_STORE_ROAD or STATE_ADD_WAIT_FLOOR => IsQueueCell(chip),
        STATE_REPLACE when held_ == null => chip.IsDestruct(true),
        _ => held_ == null || held_.Fits(CurrentMap, chip),
    };

    private void DrawBuildButtons(Graphics g)
    {
        if (!Active())
        {
            return;
        }
        var view = GameView.GetInstance();
        int lift = view.IsSideMode() ? 10 : 0;
        AddTouchShortcut(g, SHORTCUT_DECIDE, view.GetGameWidth() - 40, view.GetGameHeight() - 60 - lift, GameView.KEYID_SELECT, true);
        AddTouchShortcut(g, SHORTCUT_CLOSE, view.GetGameWidth() - 40, VIEW_Y + 50, GameView.KEYID_ASTERISK, true);
    }

    /// <summary>Tells what to do next, and what it costs.</summary>
    private void DrawBuildInfoBar(Graphics g)
    {
        int top = Bottom - BAR_HEIGHT, right = BarWidth;
        var (text, price) = GetBuildInfo();
        DrawBar(g, RESGAME_SEB_BTMBAR, top);
        TextLayout.Draw(
            g, text, price > 0 ? 80 : 8, top + 3, right - (price > 0 ? 88 : 16), 17, AppData.COLOR_FONT_BLACK, 0,
            Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE, false);
        if (price > 0)
        {
            apdat_.resCom_.DrawSeb(g, 10, top + 5, RESCOM_SEB_ROLL_MONEY);
            Lib.DrawEnoughNum(g, price, Player.GetMoney() < price, 28, top + 6, Graphics.ANCHOR_LEFT);
        }
    }

    /// <summary>What would be taken away at the cell, or null.</summary>
    private static string GetNameAt(ShopChip chip) => chip == null || !chip.IsDestruct(false) ? null
        : chip.building_ is { } building ? building.GetModel().name_
        : chip.store_ is not { } store ? apdat_.chipModelList_.At(chip.floorIndex_)?.name_
        : store.equip_?.GetModel() is { } equipment ? equipment.name_
        : store.GetParts() is { } parts && parts.IsFreeBuild() ? parts.name_ : Player.IsMainShop() ? null : store.info_.name_;

    private (string Text, int Price) GetBuildInfo() => state_ switch
    {
        STATE_DESTRUCT when roadStart_ != null => ("どこまで撤去しますか?", 0),
        STATE_DESTRUCT => (GetNameAt(GetCursorChip()) is { } name ? LT("『<0>』を撤去", LT(name)) : "撤去するものを選択してください", 0),
        STATE_BUILD or STATE_BUILD_KITCHEN or STATE_BUILD_IN_STORE or STATE_BUILD_STORE when !IsAllowed(GetCursorChip()) =>
            (CurrentMap.buildOkPos_.IsEmpty() ? "設置できる場所がありません" : "<co=25,25,255>青枠</co>の場所に設置できます", 0),
        STATE_BUILD_ROAD when roadStart_ == null => (LT("どこから<0>を敷きますか", LT(roadModel_.name_)), 0),
        STATE_BUILD_ROAD => ("どこまで敷きますか?", GetBuildRoadPrice()),
        STATE_REPLACE => (held_ == null ? "移動元を選択してください" : "移動先を選択してください", 0),
        STATE_BUILD_STORE => (newStore_.name_, newStore_.buildCost_),
        STATE_BUILD_STORE_ROAD or STATE_ADD_WAIT_FLOOR => ("行列床を設定しましょう", 0),
        _ => (held_?.Name ?? "", held_?.Price ?? 0),
    };
}
