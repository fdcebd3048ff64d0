namespace game;

/// <summary>
/// The clerk in a save. It names its shop, its map and the guests of its orders by their places in lists, which are looked up
/// once everything is loaded.
/// </summary>
public partial class HumanClerk
{
    private int loadFinalStoreIndex_ = -1, loadFinalMapIndex_ = -1;
    private List<int> loadFinalOrders_ = [];
    private List<(int Guest, int Side)> loadFinalSideMenu_ = [];

    private static Vector<HumanBase> Guests => apdat_.humans_[AppData.HUMAN_CUSTOMER];

    public override void Save(OutputStream os)
    {
        SaveBase(os);
        clerk_.Save(os);
        StreamUtil.WriteInt(os, map_.stores_.IndexOf(storeInfo_));
        Lib.WriteIntArray(os, targetAx_);
        Lib.WriteIntArray(os, targetAy_);
        Lib.WriteIntArray(os, targetModelID_);
        StreamUtil.WriteInt(os, order_.Size());
        foreach (RamenTicket ticket in order_)
        {
            StreamUtil.WriteInt(os, Guests.IndexOf(ticket.human_));
        }
        StreamUtil.WriteInt(os, mainCategory_);
        StreamUtil.WriteInt(os, subCategory_);
        SaveRows(os, subScript_);
        Lib.WriteIntArray(os, carrySoup_);
        StreamUtil.WriteInt(os, hotWaterLimit_);
        StreamUtil.WriteInt(os, apdat_.player_.MapIndexOf(map_));
        StreamUtil.WriteInt(os, physical_);
        StreamUtil.WriteInt(os, boostServiceTime_);
        StreamUtil.WriteInt(os, boostCookTime_);
        StreamUtil.WriteInt(os, boostSpeedTime_);
        StreamUtil.WriteInt(os, finishBoostCount_);
        StreamUtil.WriteInt(os, auraValue_);
        StreamUtil.WriteInt(os, auraTime_);
        StreamUtil.WriteInt(os, auraLv_);
        StreamUtil.WriteInt(os, emptyBowlCount_);
        StreamUtil.WriteInt(os, sideOrder_.Size());
        foreach (HumanCustomer.SideTicket side in sideOrder_)
        {
            StreamUtil.WriteInt(os, Guests.IndexOf(side.human_));
            StreamUtil.WriteInt(os, side.human_.sideTicket_.IndexOf(side));
        }
    }

    public override void Load(InputStream ism)
    {
        LoadBase(ism);
        clerk_ = new Clerk();
        clerk_.Load(ism);
        loadFinalStoreIndex_ = StreamUtil.ReadInt(ism);
        targetAx_ = Lib.ReadIntArray(ism);
        targetAy_ = Lib.ReadIntArray(ism);
        targetModelID_ = Lib.ReadIntArray(ism);
        for (int count = StreamUtil.ReadInt(ism); count > 0; count--)
        {
            loadFinalOrders_.Add(StreamUtil.ReadInt(ism));
        }
        mainCategory_ = StreamUtil.ReadInt(ism);
        subCategory_ = StreamUtil.ReadInt(ism);
        subScript_ = LoadRows(ism);
        carrySoup_ = Lib.ReadIntArray(ism);
        hotWaterLimit_ = StreamUtil.ReadInt(ism);
        loadFinalMapIndex_ = StreamUtil.ReadInt(ism);
        physical_ = StreamUtil.ReadInt(ism);
        boostServiceTime_ = StreamUtil.ReadInt(ism);
        boostCookTime_ = StreamUtil.ReadInt(ism);
        boostSpeedTime_ = StreamUtil.ReadInt(ism);
        finishBoostCount_ = StreamUtil.ReadInt(ism);
        auraValue_ = StreamUtil.ReadInt(ism);
        auraTime_ = StreamUtil.ReadInt(ism);
        auraLv_ = StreamUtil.ReadInt(ism);
        emptyBowlCount_ = StreamUtil.ReadInt(ism);
        for (int count = StreamUtil.ReadInt(ism); count > 0; count--)
        {
            loadFinalSideMenu_.Add((StreamUtil.ReadInt(ism), StreamUtil.ReadInt(ism)));
        }
    }

    public override void DeserializeFinal()
    {
        map_ = (ShopMap)apdat_.player_.GetMap(loadFinalMapIndex_);
        storeInfo_ = map_.stores_.ElementAt(loadFinalStoreIndex_);
        foreach (int guest in loadFinalOrders_)
        {
            if (FindGuest(guest)?.ticket_ is { } ticket)
            {
                order_.AddElement(ticket);
            }
        }
        foreach ((int guest, int side) in loadFinalSideMenu_)
        {
            if (FindGuest(guest) is { } human && Lib.CheckLength(human.sideTicket_, side))
            {
                sideOrder_.AddElement(human.sideTicket_.ElementAt(side));
            }
        }
        (loadFinalOrders_, loadFinalSideMenu_) = (null, null);
    }

    private static HumanCustomer FindGuest(int index) => Lib.CheckLength(Guests, index) ? (HumanCustomer)Guests.ElementAt(index) : null;
}
