namespace form;

/// <summary>Puts something new down, again and again as long as money and stock last.</summary>
internal sealed class PlaceMode : HeldMode
{
    /// <summary>Frames in which the last of a kind lands before the catalogue opens again. The rope isn't back by then.</summary>
    private const int LAST = 8;

    private readonly string none_;
    private int leavesIn_;

    public PlaceMode(GameForm town, int state, HeldThing thing) : base(town, state) => (Held, none_) = (thing, TellNone(thing.Name));

    public override int? Rest => Thing.Stock?.GetNum();

    /// <summary>Over what was just put down it tells where the next one may stand.</summary>
    public override (string Text, int Price) Advice => Rest == 0 && leavesIn_ == 0 ? (none_, 0)
        : Town.GetCursorChip() is { } cell && Allows(cell) && !Thing.Stands(cell) ? (Thing.Name, Thing.Price)
        : (Thing.IsEntrance || HasRoom ? "縫い目のある場所に置けます" : Map.buildOkPos_.IsEmpty() ? "設置できる場所がありません" : "空きはありません。置き換えはできます", 0);

    public override bool MarksRoom => !Thing.IsEntrance;

    public override MarkedData? Record => Thing.Record;

    private HeldThing Thing => Held!;

    private bool HasRoom
    {
        get
        {
            foreach (ShopChip cell in Map.buildOkPos_)
            {
                if (cell.IsVacant)
                {
                    return true;
                }
            }
            return false;
        }
    }

    /// <summary>A gate begins turned to where it has places.</summary>
    public override void Begin()
    {
        if (Thing.IsEntrance && Map.GetEntranceBuildPos(Thing.Rotation).IsEmpty())
        {
            Turn();
        }
        base.Begin();
        if (Thing.IsEntrance)
        {
            Town.GlideToNearest(Map.GetEntranceBuildPos(Thing.Rotation));
        }
    }

    protected override void Act(ShopChip? cell)
    {
        if (cell != null)
        {
            Thing.Adapt(cell);
        }
        if (leavesIn_ > 0)
        {
            if (--leavesIn_ == 0)
            {
                Hub.Landing.End();
                Leave(back: true);
            }
        }
        else if (Town.IsPushSelect && cell != null && Thing.Fits(Map, cell))
        {
            // A second click on what was just put down does nothing.
            if (!Thing.Stands(cell))
            {
                Try(cell);
            }
        }
        else if (!TurnByKey())
        {
            LeaveByKey();
        }
    }

    protected override void Agreed(ShopChip cell) => Place(cell);

    private void Try(ShopChip cell)
    {
        if (!CanPay(Thing.Price))
        {
            return;
        }
        if (Thing.Stock is { } stock && stock.GetNum() < 1)
        {
            Refuse(none_);
        }
        else if (Thing.Missing(cell, null) is { Length: > 0 } missing)
        {
            Town.Push(MyFormBase.LT("ここの<0>は最後の一つ。<br>どけられません。", MyFormBase.LT(missing)));
        }
        else if (Thing.IsTaken(Map, cell))
        {
            AskToReplace(cell);
        }
        else
        {
            Place(cell);
        }
    }

    private void Place(ShopChip cell)
    {
        Thing.Buy(Map, cell);
        Hub.Landing.Begin(Map, cell);
        if (Thing.Record is StoreEquip { type_: StoreEquip.TYPE_FOOD or StoreEquip.TYPE_DRINK } station
            && !cell.Interior.info_.sideMenu_.OfType<SideMenu>().Any(dish => StoreInfo.GetMachineFor(dish) == station.type_))
        {
            Hub.StartEvent(FixEvent.EV_SIDE_MENU_BUILD);
        }
        Hook.Lower();
        Mark();
        Town.ResetOffscreen();
        leavesIn_ = Rest == 0 ? LAST : 0;
    }
}
