namespace form;

/// <summary>Clearing cells, laying roads, and founding shops with their queues.</summary>
public partial class GameForm
{
    private ChipModel roadModel_;

    /// <summary>Where the dragged floor begins.</summary>
    private ShopChip roadStart_;

    private StoreData newStore_;
    private int newStoreTurn_;

    /// <summary>The shop whose queue is laid, and the cells laid since.</summary>
    private StoreInfo queueStore_;
    private readonly Vector<ShopChip> storeBuildWaitFloor_ = new();

    private void RemoveKeys()
    {
        if (TakeAnswer() is { } agreed)
        {
            CloseShop(agreed);
            return;
        }
        BuildMapChange();
        MoveCursor();
        var chip = GetCursorChip();
        if (chip != lastBuilt_)
        {
            buildEffectWait_ = 0;
        }
        if (!IsPushSelect || chip == null || chip.GetArea() != null)
        {
            LeaveByKey(null);
            return;
        }
        if (buildEffectWait_ > 0 || chip.IsNotPlayerStore())
        {
            return;
        }
        if (roadStart_ != null)
        {
            LayFloor(-1, REMOVALS);
        }
        else if (chip.building_ != null)
        {
            RemoveBuilding(chip);
        }
        else if (chip.store_ == null)
        {
            roadStart_ = chip.floorIndex_ != -1 ? chip : null;
        }
        else
        {
            RemoveFromShop(chip);
        }
    }

    private void RemoveBuilding(ShopChip chip)
    {
        var model = chip.building_.GetModel();
        if (model.type_ == ChipModel.TYPE_ENTRANCE && CurrentMap.entrance_.Size() < 2)
        {
            ShowOnly(LT("入口の最後の一つは撤去できません"));
            return;
        }
        Dust([.. chip.building_.areaChips_.SelectMany(row => row)]);
        chip.Destruct();
        if (model.noNumLimit_ == Lib.NO)
        {
            model.Add(1);
        }
        EndRemoval(chip);
    }

    private void RemoveFromShop(ShopChip chip)
    {
        var store = chip.store_.info_;
        if (store.CheckDestruct(chip.GetAX(), chip.GetAY()) == null)
        {
            if (!Player.IsMainShop() && chip.store_.equip_ == null && chip.store_.parts_ == null)
            {
                Ask("店舗を撤去しますか", chip);
            }
            return;
        }
        if (chip.store_.equip_ != null && store.CheckNeedEquip(chip, null) is { Length: > 0 } missing)
        {
            Push(LT("<0>の<br>最後の一つは撤去できません", LT(missing)));
            return;
        }
        if (store.Destruct(chip.GetAX(), chip.GetAY()))
        {
            Dust([chip]);
            EndRemoval(chip);
        }
    }

    private void CloseShop(ShopChip chip)
    {
        var store = CurrentMap.GetStore(chip);
        Dust([.. store.chips_.SelectMany(row => row), .. store.waitFloors_]);
        store.GetBaseModelData().Add(1);
        CurrentMap.DestructStore(chip);
        EndRemoval(chip);
        ShowOnly(LT("店員を控室に移動しました"));
    }

    private void EndRemoval(ShopChip chip)
    {
        apdat_.PlaySe(RESSND_SE_DESTRUCT);
        Player.AddEffectChipParamUp(CurrentMap, CurrentMap.UpdateBuildParam());
        Rest(chip);
        Player.UpdataMapInfo(new[] { REMOVALS });
        ResetOffscreen();
    }

    private void Dust(ShopChip[] chips)
    {
        foreach (var chip in chips)
        {
            apdat_.AddEffect(0, CurrentMap, chip.GetDrawX() + ShopMap.STEP_X, chip.GetDrawY() + ShopMap.STEP_Y, 4);
        }
    }

    private void RoadKeys()
    {
        MoveCursor();
        if (!IsPushSelect || GetCursorChip() is not { } chip || !chip.CheckBuildFloor())
        {
            LeaveByKey(null);
            return;
        }
        if (roadStart_ == null)
        {
            roadStart_ = chip;
            return;
        }
        int price = GetBuildRoadPrice();
        if (Player.GetMoney() < price)
        {
            ShowOnly(Player.GetLowCostText(0));
            return;
        }
        apdat_.PlaySe(RESSND_SE_SECCHI);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, -price);
        LayFloor(roadModel_.id_, FLOORS);
    }

    private void LayFloor(int floor, int code)
    {
        foreach (var chip in GetBuildRoadList())
        {
            chip.floorIndex_ = floor;
        }
        roadStart_ = null;
        Player.UpdataMapInfo(new[] { code });
        ResetOffscreen();
    }

    /// <summary>The cells between the start and the cursor that can carry a floor.</summary>
    private IEnumerable<ShopChip> GetBuildRoadList()
    {
        if (roadStart_ == null)
        {
            yield break;
        }
        int[] cell = GetCurCellLocation();
        int x = Math.Clamp(cell[0], 0, CurrentMap.GetWidthNum() - 1), y = Math.Clamp(cell[1], 0, CurrentMap.GetHeightNum() - 1);
        for (int iy = Math.Min(y, roadStart_.GetAY()); iy <= Math.Max(y, roadStart_.GetAY()); iy++)
        {
            for (int ix = Math.Min(x, roadStart_.GetAX()); ix <= Math.Max(x, roadStart_.GetAX()); ix++)
            {
                if (CurrentMap.GetMapChip(ix, iy) is { } chip && chip.CheckBuildFloor())
                {
                    yield return chip;
                }
            }
        }
    }

    private int GetBuildRoadPrice() => GetBuildRoadList().Count(chip => chip.floorIndex_ != roadModel_.id_) * roadModel_.buildCost_;

    /// <summary>A new shop of some kind is founded next, in town.</summary>
    public void StoreBuildMode(int id)
    {
        Enter(STATE_BUILD_STORE, null, null);
        (newStore_, newStoreTurn_, queueStore_) = (apdat_.storeDataList_[id], 1, null);
        newStore_.new_ = Lib.NO;
        MarkStoreCells();
    }

    /// <summary>The queue of a shop is made longer.</summary>
    public void AddWaitFloorMode(StoreInfo info)
    {
        Enter(STATE_ADD_WAIT_FLOOR, null, null);
        SetScale(100);
        queueStore_ = info;
        storeBuildWaitFloor_.RemoveAllElements();
    }

    private void MarkStoreCells() => Player.UpdataMapInfo(new Player.BuildStoreInfo { model_ = newStore_, rotate_ = newStoreTurn_ });

    private void FoundKeys()
    {
        MoveCursor();
        if (IsPushSoftLabel(AppData.SOFT_ROTATE))
        {
            newStoreTurn_ = 1 - newStoreTurn_;
            MarkStoreCells();
        }
        else if (IsPushSelect && GetCursorChip() is { } chip && FitsStore(chip))
        {
            Found(chip);
        }
        else
        {
            LeaveByKey(null);
        }
    }

    private bool FitsStore(ShopChip chip) => CurrentMap.StoreAddCheck(newStore_, chip.GetAX(), chip.GetAY(), newStoreTurn_ == 0);

    private void Found(ShopChip chip)
    {
        storeBuildWaitFloor_.RemoveAllElements();
        if (Player.GetMoney() < newStore_.buildCost_)
        {
            ShowOnly(Player.GetLowCostText(0));
        }
        else if (newStore_.GetNum() < 1)
        {
            ShowOnly(LT("<0>を持っていません", LT(newStore_.name_)));
        }
        else if (CurrentMap.GetSetWaitFloorList(newStore_, chip.GetAX(), chip.GetAY(), newStoreTurn_ == 0, storeBuildWaitFloor_).Size() == 0)
        {
            ShowOnly(LT("行列床が設置できません"));
        }
        else
        {
            apdat_.PlaySe(RESSND_SE_SECCHI);
            CurrentMap.BuildStore(chip, newStore_.id_, (sbyte)newStoreTurn_, Lib.YES);
            queueStore_ = CurrentMap.GetStore(chip);
            ChangeState(STATE_BUILD_STORE_ROAD);
            GlideTo(queueStore_.GetTicketChip() ?? chip);
            if (!apdat_.CheckEvent(FixEvent.EV_BUILD_WAIT_FLOOR))
            {
                apdat_.StartEvent(FixEvent.EV_BUILD_WAIT_FLOOR);
            }
            Player.UpdataMapInfo(null);
            ShowOnly(LT("行列床を設定しましょう"));
        }
    }

    private Vector<int[]> GetQueueCells() => CurrentMap.GetSetWaitFloorList(queueStore_);

    /// <summary>Lays the cells on which guests queue, one by one.</summary>
    private void QueueKeys()
    {
        MoveCursor();
        if (IsPushSelect && GetCursorChip() is { } chip && IsQueueCell(chip))
        {
            apdat_.PlaySe(RESSND_SE_SECCHI);
            queueStore_.AddWaitFloor(chip);
            storeBuildWaitFloor_.Add(chip);
            ResetOffscreen();
            if (queueStore_.waitFloors_.Size() >= Player.state_[Player.STATE_LINE_FLOOR])
            {
                EndQueue();
            }
        }
        else if (IsPushSoftLabel(AppData.SOFT_KANRYOU) && (state_ == STATE_ADD_WAIT_FLOOR || storeBuildWaitFloor_.Size() > 0))
        {
            EndQueue();
        }
        else if (IsPushBack || canvas_.CheckKeyPulse(Canvas.KEY_ASTERISK))
        {
            TakeQueueCellBack();
        }
    }

    private bool IsQueueCell(ShopChip chip) => GetQueueCells().Any(cell => cell[0] == chip.GetAX() && cell[1] == chip.GetAY());

    private void TakeQueueCellBack()
    {
        if (storeBuildWaitFloor_.Size() > 0)
        {
            queueStore_.RemoveLastWaitFloor();
            storeBuildWaitFloor_.RemoveElementAt(storeBuildWaitFloor_.Size() - 1);
        }
        else if (state_ == STATE_ADD_WAIT_FLOOR)
        {
            EndQueue();
        }
        else
        {
            CurrentMap.AbandonStore(queueStore_);
            StoreBuildMode(newStore_.id_);
        }
        ResetOffscreen();
    }

    /// <summary>The new shop is finished and paid for, or the queue of an old one is.</summary>
    private void EndQueue()
    {
        bool founded = state_ == STATE_BUILD_STORE_ROAD;
        if (founded)
        {
            newStore_.Add(-1);
            Player.AddMoney(Player.MONEY_TYPE_OTHER, -newStore_.buildCost_);
            apdat_.StartEvent(FixEvent.EV_BUILD_WAIT_FLOOR_END);
        }
        Player.UpdataMapInfo(null);
        ChangeState(STATE_MAIN);
        if (!founded)
        {
            Open(SubForm.CreateStoreReturnEdit(queueStore_));
        }
    }
}
