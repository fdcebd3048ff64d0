namespace form;

/// <summary>Putting things on the map, moving them and taking them away.</summary>
public partial class GameForm
{
    /// <summary>Steps that a cell which was just built on is safe from being cleared.</summary>
    private const int BUILD_REST = 40;

    public int buildEffectWait_;

    private HeldThing held_;

    /// <summary>Where the held thing was picked up, while it is moved.</summary>
    private ShopChip heldFrom_;

    /// <summary>The cell that an open question is about.</summary>
    private ShopChip askedChip_;

    private SubForm question_;
    private ShopChip lastBuilt_;

    /// <summary>The building that the player chose is placed next.</summary>
    public bool BuildMode(int no)
    {
        var model = apdat_.chipModelList_[no];
        model.new_ = Lib.NO;
        if (model.buildType_ == ChipModel.BUILD_TYPE_FLOOR)
        {
            roadModel_ = model;
            Enter(STATE_BUILD_ROAD, null, new[] { FLOORS });
        }
        else
        {
            Hold(STATE_BUILD, new HeldBuilding(model));
        }
        return true;
    }

    public bool DestructMode(int destructNo)
    {
        Enter(STATE_DESTRUCT, null, new[] { REMOVALS });
        return true;
    }

    public void ReplaceMode(int des) => Enter(STATE_REPLACE, null, new[] { MOVES });

    public void BuildKitchenMode(int id)
    {
        apdat_.storeEquipList_[id].new_ = Lib.NO;
        Hold(STATE_BUILD_KITCHEN, new HeldEquipment(apdat_.storeEquipList_[id]));
    }

    public void BuildInStoreMode(int id)
    {
        apdat_.storePartsList_[id].new_ = Lib.NO;
        Hold(STATE_BUILD_IN_STORE, new HeldFurniture(apdat_.storePartsList_[id]));
    }

    /// <summary>The codes by which the maps mark the cells for removing, moving and laying floors.</summary>
    private const int REMOVALS = -1, MOVES = -2, FLOORS = -3;

    private void Hold(int state, HeldThing thing) => Enter(state, thing, thing.Selection);

    private void Enter(int state, HeldThing thing, object selection)
    {
        ChangeState(state);
        (held_, heldFrom_, question_, askedChip_, roadStart_) = (thing, null, null, null, null);
        // Whatever is held begins where the player looks.
        SetCameraPosition(camX_, camY_);
        Player.UpdataMapInfo(selection);
    }

    private void BuildKeys()
    {
        switch (state_)
        {
            case STATE_BUILD or STATE_BUILD_KITCHEN or STATE_BUILD_IN_STORE:
                PlaceKeys();
                break;
            case STATE_REPLACE:
                MoveKeys();
                break;
            case STATE_DESTRUCT:
                RemoveKeys();
                break;
            case STATE_BUILD_ROAD:
                RoadKeys();
                break;
            case STATE_BUILD_STORE:
                FoundKeys();
                break;
            case STATE_BUILD_STORE_ROAD or STATE_ADD_WAIT_FLOOR:
                QueueKeys();
                break;
        }
    }

    /// <summary>Asks in the next frames; the answer is read by <see cref="TakeAnswer"/>.</summary>
    private void Ask(string text, ShopChip chip)
    {
        askedChip_ = chip;
        question_ = SubForm.MakeDialog(LT(text), SubForm.BUTTONSTR_HAI_IIE);
        Push(question_);
    }

    /// <summary>The cell of a question that was answered with yes; null otherwise.</summary>
    private ShopChip TakeAnswer()
    {
        if (question_ == null)
        {
            return null;
        }
        var chip = question_.result_ == 0 ? askedChip_ : null;
        (question_, askedChip_) = (null, null);
        return chip;
    }

    private void PlaceKeys()
    {
        if (TakeAnswer() is { } agreed)
        {
            Place(agreed);
            return;
        }
        BuildMapChange();
        MoveCursor();
        if (IsPushSelect && GetCursorChip() is { } chip && held_.Fits(CurrentMap, chip))
        {
            TryPlace(chip);
        }
        else if (IsPushSoftLabel(AppData.SOFT_ROTATE))
        {
            held_.Turn();
            Player.UpdataMapInfo(held_.Selection);
        }
        else
        {
            LeaveByKey(held_);
        }
    }

    private void TryPlace(ShopChip chip)
    {
        if (Player.GetMoney() < held_.Price)
        {
            ShowOnly(Player.GetLowCostText(0));
        }
        else if (held_.Stock is { } stock && stock.GetNum() < 1)
        {
            ShowOnly(LT("<0>を持っていません", LT(held_.Name)));
        }
        else if (held_.Missing(chip, null) is { Length: > 0 } missing)
        {
            Push(LT("<0>の<br>最後の一つは撤去できません", LT(missing)));
        }
        else if (held_.IsTaken(CurrentMap, chip))
        {
            Ask(held_ is HeldEquipment ? "下に厨房機材がありますが<br>置き換えますか" : "<po=m>下に施設がありますが<br>置き換えますか", chip);
        }
        else
        {
            Place(chip);
        }
    }

    private void Place(ShopChip chip)
    {
        apdat_.PlaySe(RESSND_SE_SECCHI);
        held_.Put(CurrentMap, chip);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, -held_.Price);
        held_.Stock?.Add(-1);
        if (held_ is HeldEquipment && held_.Stock == null && held_.Price > 0)
        {
            apdat_.StartEvent(FixEvent.EV_SIDE_MENU_BUILD);
        }
        Rest(chip);
        Player.UpdataMapInfo(held_.Selection);
        ResetOffscreen();
    }

    private void MoveKeys()
    {
        if (TakeAnswer() is { } agreed)
        {
            Drop(agreed);
            return;
        }
        BuildMapChange();
        MoveCursor();
        if (IsPushSelect && GetCursorChip() is { } chip && !chip.IsNotPlayerStore())
        {
            if (held_ == null)
            {
                PickUp(chip);
            }
            else if (held_.Fits(CurrentMap, chip))
            {
                TryDrop(chip);
            }
        }
        else if (held_ != null && IsPushSoftLabel(AppData.SOFT_ROTATE))
        {
            held_.Turn();
            Player.UpdataMapInfo(held_.Selection);
        }
        else
        {
            LeaveByKey(null);
        }
    }

    private void PickUp(ShopChip chip)
    {
        if (chip.building_ is { } building)
        {
            held_ = new HeldBuilding(building.GetModel()) { Rotation = chip.building_.areaChips_[^1][^1].angle_ };
        }
        else if (chip.store_?.equip_ is { } equip && equip.GetModel() != null)
        {
            held_ = new HeldEquipment(equip.GetModel()) { Rotation = equip.dir_ };
        }
        else if (chip.store_?.GetParts() is { } parts && parts.IsFreeBuild())
        {
            held_ = new HeldFurniture(parts) { Rotation = chip.store_.GetPartsFrame() };
        }
        else
        {
            return;
        }
        heldFrom_ = chip;
        apdat_.PlaySe(RESSND_SE_01);
        Player.UpdataMapInfo(held_.Selection);
    }

    private void TryDrop(ShopChip chip)
    {
        if (held_.Missing(chip, heldFrom_) is { Length: > 0 } missing)
        {
            Push(LT("<0>の<br>最後の一つは撤去できません", LT(missing)));
        }
        else if (held_.IsTaken(CurrentMap, chip) && chip != heldFrom_)
        {
            Ask(held_ is HeldEquipment ? "下に厨房機材がありますが<br>置き換えますか" : "下に施設がありますが<br>置き換えますか", chip);
        }
        else
        {
            Drop(chip);
        }
    }

    private void Drop(ShopChip chip)
    {
        held_.Move(heldFrom_, CurrentMap, chip);
        (held_, heldFrom_) = (null, null);
        apdat_.PlaySe(RESSND_SE_SECCHI);
        Player.UpdataMapInfo(new[] { MOVES });
        ResetOffscreen();
    }

    /// <summary>Whether the maps can be changed in this state. Most buildings belong to one of them.</summary>
    private bool CanChangeMap => MapChangeEnable()
        && state_ is STATE_MAIN or STATE_MAP_SELECT or STATE_BUILD or STATE_DESTRUCT or STATE_REPLACE or STATE_BUILD_KITCHEN or STATE_BUILD_IN_STORE
        && (held_ is not HeldBuilding building || building.Model.IsMapChange());

    private void BuildMapChange()
    {
        if (CanChangeMap && (canvas_.CheckKeyPulse(Canvas.KEY_1) || canvas_.CheckKeyPulse(Canvas.KEY_2)))
        {
            Player.mapFocus_ = 1 - Player.mapFocus_;
            mapChangeEffectFrame_ = 0;
            MapChangeUpdate(true);
        }
    }

    /// <summary>Back leads to the list from which the thing was chosen.</summary>
    private void LeaveByKey(HeldThing thing)
    {
        bool back = IsPushBack;
        if (!back && !canvas_.CheckKeyPulse(Canvas.KEY_ASTERISK))
        {
            return;
        }
        Player.UpdataMapInfo(null);
        ChangeState(STATE_MAIN);
        if (back)
        {
            OpenFor(SubForm.TYPE_BUILD_2, form => form.object_ = thing?.Record);
        }
    }

    private void Rest(ShopChip chip) => (lastBuilt_, buildEffectWait_) = (chip, BUILD_REST);

    private static void ShowOnly(string text)
    {
        apdat_.RemoveAllPopup();
        apdat_.AddPopup(text);
    }
}
