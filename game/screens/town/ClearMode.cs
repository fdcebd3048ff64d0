namespace form;

/// <summary>Takes away what stands on the map: buildings, what is in a shop, floors, and branches as a whole.</summary>
internal sealed class ClearMode(GameForm town) : AreaMode(town, GameForm.STATE_DESTRUCT)
{
    /// <summary>Frames that a place rests where something was just cleared, so that one press doesn't take the floor too.</summary>
    private const int REST = 40;

    private const string AGAIN = "また置くときは、<0>かかります";

    private readonly Written<string> advice_ = new(name => MyFormBase.LT("『<0>』を撤去", MyFormBase.LT(name)));

    public override bool TurnsMap => true;

    public override int? Cursor => RESGAME_SEB_DESTRUCT;

    public override (string Text, int Price) Advice => Start != null ? ("どこまで撤去しますか?", 0)
        : (NameAt(Town.GetCursorChip()) is { } name ? advice_.Of(name) : "撤去するものを選択してください", 0);

    public override bool MarksRoom => false;

    protected override object Selection => new[] { REMOVALS };

    public override bool Allows(ShopChip? cell) => Start != null ? cell != null : cell?.IsDestruct(false) == true;

    public override bool ChoosesThings => Start == null;

    /// <summary>Where something was just cleared, another press doesn't take what stands before it.</summary>
    public override bool SeesThingsBefore(ShopChip? cell) => Start == null && !HasStayed && IsBare(cell);

    protected override void Act(ShopChip? cell)
    {
        if (!Town.IsPushSelect || cell == null || cell.GetArea() != null)
        {
            LeaveByKey();
        }
        else if (!IsResting && !cell.IsNotPlayerStore())
        {
            Clear(cell);
        }
    }

    protected override void Agreed(ShopChip cell)
    {
        if (cell.building_ != null || cell.store_?.info_?.CheckDestruct(cell.GetAX(), cell.GetAY()) != null)
        {
            Remove(cell);
        }
        else
        {
            CloseBranch(cell);
        }
    }

    private void CloseBranch(ShopChip cell)
    {
        if (Map.GetStore(cell) is not { } store)
        {
            return;
        }
        Dust([.. store.chips_.SelectMany(row => row), .. store.waitFloors_]);
        store.GetBaseModelData().Add(1);
        bool hadStaff = !store.clerk_.IsEmpty();
        Map.DestructStore(cell);
        Cleared();
        if (hadStaff)
        {
            Tell(MyFormBase.LT("店員を控室に移動しました"));
        }
    }

    private void Clear(ShopChip cell)
    {
        if (Start != null)
        {
            Lay(-1);
        }
        else if (cell.building_ is { } building)
        {
            if (building.GetModel().type_ == ChipModel.TYPE_ENTRANCE && Map.entrance_.Size() < 2)
            {
                Refuse(MyFormBase.LT("入口の最後の一つは撤去できません"));
            }
            else
            {
                AskForDear(cell);
            }
        }
        else if (cell.store_ == null)
        {
            Start = cell.floorIndex_ != -1 ? cell : null;
        }
        else
        {
            ClearFromShop(cell);
        }
    }

    private void ClearFromShop(ShopChip cell)
    {
        var store = cell.Interior.info_;
        if (store.CheckDestruct(cell.GetAX(), cell.GetAY()) == null)
        {
            if (cell.Interior.equip_ != null || cell.Interior.parts_ != null)
            {
                Refuse(MyFormBase.LT("お店の一部なので<br>撤去できません"));
            }
            else if (!Player.IsMainShop())
            {
                int furniture = store.GetFurnitureWorth() + store.GetInteriorWorth();
                AskToLose(
                    store.name_ + "<br>" + MyFormBase.LT("店舗を撤去しますか"), cell, store.GetBaseModelData().buildCost_ + furniture,
                    furniture > 0 ? "家具ごと建てなおすときは、<br><0>かかります" : AGAIN);
            }
        }
        else if (cell.Interior.equip_ != null && store.CheckNeedEquip(cell, null) is { Length: > 0 } missing)
        {
            RefuseLast(Town, missing);
        }
        else
        {
            AskForDear(cell);
        }
    }

    private void AskForDear(ShopChip cell)
    {
        int price = HeldThing.PriceOf(cell);
        string? loss = cell.building_ == null ? cell.Interior.equip_?.Loss : null;
        string question = MyFormBase.LT("<0>を<br>撤去しますか", MyFormBase.LT(NameAt(cell) ?? "")) + (loss == null ? "" : "<br>" + MyFormBase.LT(loss));
        if (price >= DEAR)
        {
            AskToLose(question, cell, price);
        }
        else if (loss != null)
        {
            Ask(question, cell, focus: 1);
        }
        else
        {
            Remove(cell);
        }
    }

    private void AskToLose(string question, ShopChip cell, int price, string cost = AGAIN) => Ask(question + "<br>" + MyFormBase.LT(cost, Area.Sum(price)), cell, focus: 1);

    private void Remove(ShopChip cell)
    {
        if (cell.building_ is { } building)
        {
            Dust([.. building.areaChips_.SelectMany(row => row)]);
            HeldBuilding.Clear([cell]);
            Cleared();
        }
        else if (cell.Interior.info_.Destruct(cell.GetAX(), cell.GetAY()))
        {
            Dust([cell]);
            Cleared();
        }
    }

    private void Cleared()
    {
        Hub.PlaySe(RESSND_SE_DESTRUCT);
        Player.AddEffectChipParamUp(Map, Map.UpdateBuildParam());
        RestHand(REST);
        Mark();
        Town.ResetOffscreen();
    }

    private void Dust(ShopChip[] cells)
    {
        foreach (var cell in cells)
        {
            Hub.AddEffect(0, Map, cell.GetDrawX() + ShopMap.STEP_X, cell.GetDrawY() + ShopMap.STEP_Y, 4);
        }
    }

    /// <summary>What would be taken away, or null.</summary>
    private static string? NameAt(ShopChip? cell) => cell?.IsDestruct(false) != true ? null
        : cell.building_ is { } building ? building.GetModel().name_
        : cell.store_ is not { } place ? Hub.chipModelList_.At(cell.floorIndex_)?.name_
        : place.equip_?.GetModel() is { } equipment ? equipment.name_
        : place.GetParts() is { } parts && parts.IsFreeBuild() ? parts.name_ : Player.IsMainShop() ? null : place.info_.name_;
}
