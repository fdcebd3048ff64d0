namespace game;

/// <summary>
/// The clerk in a save. It names its shop, its map and the guests of its orders by their places in lists, which are looked up
/// once everything is loaded.
/// </summary>
public partial class HumanClerk
{
    private int loadFinalStoreIndex_ = -1, loadFinalMapIndex_ = -1;
    private Vector<int> loadFinalOrders_ = new();
    private Vector<SavedTicket> loadFinalSideMenu_ = new();

    public override void Save(OutputStream os)
    {
        (loadFinalStoreIndex_, loadFinalMapIndex_) = (Map.stores_.IndexOf(Shop), apdat_.player_.MapIndexOf(map_));
        foreach (RamenTicket ticket in order_)
        {
            loadFinalOrders_.Add(SavedTicket.IndexOf(ticket.human_));
        }
        foreach (HumanCustomer.SideTicket side in sideOrder_)
        {
            loadFinalSideMenu_.Add(SavedTicket.Of(side));
        }
        Transfer(new(os));
        Forget();
    }

    public override void Load(InputStream ism) => Transfer(new(ism));

    public override void DeserializeFinal()
    {
        map_ = (ShopMap?)apdat_.player_.GetMap(loadFinalMapIndex_);
        storeInfo_ = Map.stores_.ElementAt(loadFinalStoreIndex_);
        foreach (int guest in loadFinalOrders_)
        {
            if (SavedTicket.CustomerAt(guest)?.ticket_ is { } ticket)
            {
                order_.AddElement(ticket);
            }
        }
        foreach (SavedTicket saved in loadFinalSideMenu_)
        {
            if (saved.Find() is { } ticket)
            {
                sideOrder_.AddElement(ticket);
            }
        }
        Forget();
    }

    private void Transfer(SaveStream save)
    {
        TransferBase(save);
        clerk_ = save.Loading ? new() : clerk_;
        clerk_.Transfer(save);
        save.Value(ref loadFinalStoreIndex_);
        save.Ints(ref targetAx_);
        save.Ints(ref targetAy_);
        save.Ints(ref targetModelID_);
        if (((int[][])[targetAx_, targetAy_, targetModelID_]).Any(targets => targets.Length != StoreEquip.TYPE_ALL))
        {
            ForgetTargets();
        }
        save.Places(ref loadFinalOrders_);
        save.Value(ref mainCategory_);
        save.Value(ref subCategory_);
        save.IntArrays(ref subScript_);
        save.OptionalInts(ref carrySoup_);
        save.Value(ref hotWaterLimit_);
        save.Value(ref loadFinalMapIndex_);
        save.Value(ref physical_);
        save.Value(ref boostServiceTime_);
        save.Value(ref boostCookTime_);
        save.Value(ref boostSpeedTime_);
        save.Value(ref finishBoostCount_);
        save.Value(ref auraValue_);
        save.Value(ref auraTime_);
        save.Value(ref auraLv_);
        save.Value(ref emptyBowlCount_);
        save.List(ref loadFinalSideMenu_, ticket => SavedTicket.Transfer(save, ticket));
    }

    private void Forget()
    {
        loadFinalOrders_.Clear();
        loadFinalSideMenu_.Clear();
    }
}
