namespace form;

/// <summary>Lays the cells on which guests queue, one by one.</summary>
/// <param name="founded">The kind of shop that is being founded by this; null for a shop that is there already.</param>
internal sealed class QueueMode(GameForm town, StoreInfo store, StoreData? founded = null)
    : BuildMode(town, founded == null ? GameForm.STATE_ADD_WAIT_FLOOR : GameForm.STATE_BUILD_STORE_ROAD)
{
    /// <summary>How many were laid since.</summary>
    private int laid_;

    /// <summary>How large the town was before: an old shop's queue is laid at its usual size.</summary>
    private readonly int scaleBefore_ = town.scale_;

    /// <summary>The new shop isn't paid yet. Whoever turns to something else gives it up.</summary>
    private bool isOwed_ = founded != null;

    public override int LeftKey => founded == null || laid_ > 0 ? AppData.SOFT_KANRYOU : AppData.SOFT_NONE;

    public override int? Rest => Math.Max(Player.state_[Player.STATE_LINE_FLOOR].Get() - store.waitFloors_.Size(), 0);

    public override (string Text, int Price) Advice => (FoundMode.LAY_QUEUE, 0);

    public override bool MarksRoom => false;

    private Vector<int[]> Cells => Map.GetSetWaitFloorList(store);

    public override bool Allows(ShopChip? cell) => cell != null && Cells.Any(next => next[0] == cell.GetAX() && next[1] == cell.GetAY());

    public override void DrawPreview(Graphics g, ShopChip cell, int x, int y, bool lit)
    {
        var mark = Hub.resGame_.seb[RESGAME_SEB_BUILD_WAIT_FLOOR_CURSOR];
        foreach (int[] next in Cells)
        {
            var chip = Map.mapchips_[next[1]][next[0]];
            mark.Draw(g, x + chip.GetDrawX(), y + chip.GetDrawY(), Town.loopCounter_ % mark.GetMaxFrame(), -1);
        }
    }

    /// <summary>Takes the last cell back; without any the shop is given up again.</summary>
    public void TakeBack()
    {
        if (laid_ > 0)
        {
            laid_--;
            store.RemoveLastWaitFloor();
        }
        else if (founded == null)
        {
            Finish();
        }
        else
        {
            Town.StoreBuildMode(founded.id_);
        }
        Town.ResetOffscreen();
    }

    public override void End()
    {
        base.End();
        if (isOwed_)
        {
            for (; laid_ > 0; laid_--)
            {
                store.RemoveLastWaitFloor();
            }
            store.Map.AbandonStore(store);
        }
        if (founded == null && Town.scale_ == 100)
        {
            // Whoever has zoomed meanwhile wants it so.
            Town.SetScale(scaleBefore_);
        }
    }

    protected override void Act(ShopChip? cell)
    {
        if (Town.IsPushSelect && cell != null && Allows(cell))
        {
            Hub.PlaySe(RESSND_SE_SECCHI);
            store.AddWaitFloor(cell);
            laid_++;
            Town.ResetOffscreen();
            if (store.waitFloors_.Size() >= Player.state_[Player.STATE_LINE_FLOOR])
            {
                Finish();
            }
        }
        else if (LeftKey != AppData.SOFT_NONE && Town.IsPushSoftLabel(AppData.SOFT_KANRYOU))
        {
            Finish();
        }
        else if (Town.IsPushBack || Town.canvas_.CheckKeyPulse(Canvas.KEY_ASTERISK))
        {
            TakeBack();
        }
    }

    /// <summary>The new shop is finished and paid for, or the queue of an old one is.</summary>
    private void Finish()
    {
        if (founded != null)
        {
            founded.Add(-1);
            Player.Pay(new(founded.buildCost_));
            isOwed_ = false;
            foreach (var bowl in store.menu_)
            {
                store.BeginSales(bowl);
            }
            Hub.PlaySe(RESSND_SE_KIRAN_2);
            Town.LookAt(store.chips_.SelectMany(static row => row));
            if (!store.menu_.IsEmpty())
            {
                Hub.AddPopup(MyFormBase.LT("手持ちの一杯を、お品書きにのせました"));
            }
            if (!Hub.StartFirst(FixEvent.EV_BUILD_WAIT_FLOOR))
            {
                Hub.StartEvent(FixEvent.EV_BUILD_WAIT_FLOOR_END);
            }
        }
        Player.UpdataMapInfo(null);
        Town.ChangeState(GameForm.STATE_MAIN);
        if (founded == null)
        {
            Town.Push(new ShopScreen(store));
        }
    }
}
