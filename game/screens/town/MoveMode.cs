namespace form;

/// <summary>Takes something up and brings it to another place.</summary>
internal sealed class MoveMode(GameForm town) : HeldMode(town, GameForm.STATE_REPLACE)
{
    private ShopChip? from_;

    protected override ShopChip? From => from_;

    public override (string Text, int Price) Advice => (Held == null ? "移動元を選択してください" : "移動先を選択してください", 0);

    public override bool MarksRoom => Held != null;

    protected override object Selection => Held?.Selection ?? new[] { MOVES };

    public override bool Allows(ShopChip? cell) => Held == null ? cell?.IsDestruct(true) == true : base.Allows(cell);

    public override bool ChoosesThings => Held == null;

    public override bool SeesThingsBefore(ShopChip? cell) => Held == null ? IsBare(cell) : base.SeesThingsBefore(cell);

    protected override void Act(ShopChip? cell)
    {
        if (Town.IsPushSelect && cell != null && !cell.IsNotPlayerStore())
        {
            if (IsResting && FormManager.GetInstance().WasTap)
            {
                return;
            }
            if (Held == null)
            {
                PickUp(cell);
            }
            else if (Held.Fits(Map, cell))
            {
                Try(Held, cell);
            }
        }
        else if (TurnByKey())
        {
            // Whoever only turns it puts it down where it was.
            RestHand(0);
        }
        else
        {
            LeaveByKey();
        }
    }

    protected override void Agreed(ShopChip cell) => Drop(cell);

    /// <summary>Soup comes along into another shop, guests don't.</summary>
    protected override string? LeavesBehind(ShopChip cell) =>
        Held is HeldEquipment && from_!.Interior.info_ != cell.Interior.info_ && from_.Equipment is { HoldsSoup: false, Loss: { } loss } ? loss : null;

    private void PickUp(ShopChip cell)
    {
        Held = cell switch
        {
            { building_: { } building } => new HeldBuilding(building.GetModel(), building) { Rotation = building.areaChips_[^1][^1].angle_ },
            { store_.equip_: { } equipment } when equipment.GetModel() is { } model => new HeldEquipment(model) { Rotation = equipment.dir_ },
            { store_: { } place } when place.GetParts() is { } parts && parts.IsFreeBuild() => new HeldFurniture(parts) { Rotation = place.GetPartsFrame() },
            _ => null,
        };
        if (Held != null)
        {
            from_ = cell;
            Hub.PlaySe(RESSND_SE_01);
            Mark();
            RestHand(FormManager.DOUBLE_CLICK);
        }
        else if (cell.store_?.info_ is { } shop && Player.MapIndexOf(shop.map_) != 0)
        {
            Refuse(MyFormBase.LT("支店は動かせません"));
        }
    }

    private void Try(HeldThing thing, ShopChip cell)
    {
        if (thing.Missing(cell, from_) is { Length: > 0 } missing)
        {
            RefuseLast(Town, missing);
        }
        else if (thing.IsTaken(Map, cell, from_))
        {
            AskToReplace(cell);
        }
        else if (LeavesBehind(cell) is { } loss)
        {
            Ask(MyFormBase.LT("<0>を<br>移しますか", MyFormBase.LT(thing.Name)) + "<br>" + MyFormBase.LT(loss), cell, focus: 1);
        }
        else
        {
            Drop(cell);
        }
    }

    private void Drop(ShopChip cell)
    {
        Held!.Move(from_!, Map, cell);
        (Held, from_) = (null, null);
        Hub.Landing.Begin(Map, cell);
        Mark();
        Town.ResetOffscreen();
        RestHand(FormManager.DOUBLE_CLICK);
    }
}
