namespace form;

/// <summary>Founds a branch in town. Its queue is laid next, and then it is paid.</summary>
internal sealed class FoundMode(GameForm town, StoreData kind) : BuildMode(town, GameForm.STATE_BUILD_STORE)
{
    /// <summary>What is told once it stands, and as long as its queue is laid.</summary>
    internal const string LAY_QUEUE = "行列床を設定しましょう";

    private readonly string none_ = TellNone(kind.name_);

    /// <summary>What helps where no place is left for it.</summary>
    private string noRoom_ = "";

    /// <summary>0 or 1: which way it looks.</summary>
    private int turn_ = 1;

    public override int LeftKey => AppData.SOFT_ROTATE;

    public override (string Text, int Price) Advice => kind.GetNum() < 1 ? (none_, 0) : Allows(Town.GetCursorChip()) ? (kind.name_, kind.buildCost_)
        : (Map.buildOkPos_.IsEmpty() ? noRoom_ : "縫い目のある場所に置けます", 0);

    protected override object Selection => new Player.BuildStoreInfo { model_ = kind, rotate_ = turn_ };

    public override bool Allows(ShopChip? cell) => cell != null && Map.HasRoomFor(kind, cell, turn_ == 0);

    /// <summary>There are few places for a shop in town, so it leads to one of them.</summary>
    public override void Begin()
    {
        base.Begin();
        Town.GlideToNearest(Map.buildOkPos_);
    }

    /// <summary>Nor may it stand where its queue would have no place.</summary>
    protected override void Mark()
    {
        base.Mark();
        Map.buildOkPos_.List.RemoveAll(cell => !Allows((ShopChip)cell));
        noRoom_ = !Map.buildOkPos_.IsEmpty() ? "" : Map.HasRoomFor(kind) ? "回転すると、置けます" : AdviseRoom();
    }

    /// <summary>Between two branches there may be too little ground, whatever is cleared away. Nor does more of it always help: the last piece is narrow.</summary>
    private string AdviseRoom()
    {
        bool hasGround = Map.HasGroundFor(kind);
        return (Map.IsSoOnceGrown(() => hasGround ? Map.HasRoomFor(kind) : Map.HasGroundFor(kind)), hasGround) switch
        {
            (true, true) => "建てたものをどけるか、町をひろげましょう",
            (true, false) => MyFormBase.LT("<0>。町をひろげましょう。", MyFormBase.LT("設置できる場所がありません")),
            (false, true) => "建てたものをどけましょう",
            _ => "設置できる場所がありません",
        };
    }

    public override void DrawPreview(Graphics g, ShopChip cell, int x, int y, bool lit)
    {
        if (lit)
        {
            kind.Draw(g, x + cell.GetDrawX(), y + cell.GetDrawY(), turn_ == 0);
        }
    }

    protected override void Act(ShopChip? cell)
    {
        if (Hub.IsPushSoftLabel(AppData.SOFT_ROTATE, 1 << GameView.KEYID_TURN))
        {
            turn_ = 1 - turn_;
            Mark();
        }
        else if (Town.IsPushSelect && Allows(cell))
        {
            Found(cell!);
        }
        else
        {
            LeaveByKey();
        }
    }

    private void Found(ShopChip cell)
    {
        if (!CanPay(kind.buildCost_))
        {
            return;
        }
        if (kind.GetNum() < 1)
        {
            Refuse(none_);
        }
        else if (Map.GetSetWaitFloorList(kind, cell.GetAX(), cell.GetAY(), turn_ == 0, new()).Size() == 0)
        {
            Refuse(MyFormBase.LT("行列床が設置できません"));
        }
        else
        {
            Hub.PlaySe(RESSND_SE_SECCHI);
            var store = Map.BuildStore(cell, kind.id_, (sbyte)turn_, Lib.YES);
            Town.Go(new QueueMode(Town, store, kind));
            Town.GlideTo(store.GetTicketChip() ?? cell);
            Tell(MyFormBase.LT(LAY_QUEUE));
        }
    }
}
