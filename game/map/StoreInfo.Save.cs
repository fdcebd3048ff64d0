/*
 * Writes the shop to a stream and restores it in two stages. Load reads the plain values and takes
 * the cells from the map, but keeps clerks, orders and the friend as indexes, because the lists
 * they point into may not be filled yet. LoadFinal then turns those indexes into objects and drops
 * the temporary lists. The stream carries no field names, so Save and Load must handle the same
 * values in the same order and width.
 */
namespace game;

/// <summary>The shop's part of a saved game. Its cells are saved with the map and named here by their places.</summary>
public partial class StoreInfo
{
    /// <summary>What is found only when walkers and friends are loaded: places in their lists.</summary>
    private int[] loadFinalTmp_, loadFinalOrder_;
    private List<SavedTicket> loadFinalSideMenu_;
    /// <summary>
    /// -1 lies outside any list, so LoadFinal then leaves friendInfo_ as it is.
    /// </summary>
    private int loadFinalIsFriendStoreIndex_ = -1;

    public void Save(OutputStream os)
    {
        StreamUtil.WriteInt(os, id_);
        StreamUtil.WriteString(os, name_);
        StreamUtil.WriteInt(os, parentX_);
        StreamUtil.WriteInt(os, parentY_);
        StreamUtil.WriteByte(os, reverse_);
        Lib.WriteIntArray(os, pattern_);
        // Only the size is kept; with the parent cell it is enough for Load to cut the same
        // rectangle out of the map.
        StreamUtil.WriteInt(os, GetWidth());
        StreamUtil.WriteInt(os, GetHeight());
        SaveChips(os, waitFloors_);
        SaveChips(os, equipChips_);
        SaveChips(os, chairChips_);
        StreamUtil.WriteInt(os, dataModelID_);
        StreamUtil.WriteInt(os, menu_.Size());
        foreach (RamenRecipe recipe in menu_)
        {
            recipe.Save(os);
        }
        // Clerks are named by their place in humans_[0], so that list must be restored in the same
        // order.
        Lib.WriteIntArray(os, [.. clerk_.Select(clerk => apdat_.humans_[0].IndexOf(clerk))]);
        StreamUtil.WriteByte(os, reserveClose_);
        // An order is named by its guest; LoadFinal gets the ticket back from that guest.
        Lib.WriteIntArray(os, [.. order_.Select(ticket => SavedTicket.IndexOf(ticket.human_))]);
        StreamUtil.WriteLong(os, monthlyIncome_);
        StreamUtil.WriteLong(os, monthlyCostRamen_);
        StreamUtil.WriteLong(os, monthlyCostClerk_);
        StreamUtil.WriteInt(os, monthlyGuestNum_);
        Lib.WriteIntArray(os, bowlIndex_);
        // 0 marks a rival. Load reads an EnemyStore after 0 and nothing after 1, so the flag must
        // agree with whether enemyInfo_ is set.
        StreamUtil.WriteByte(os, IsEnemyStore() ? 0 : 1);
        enemyInfo_?.Save(os);
        Lib.WriteIntDoubleArray(os, storeParam_);
        StreamUtil.WriteByte(os, isLeftPos_);
        StreamUtil.WriteInt(os, sideMenu_.Size());
        foreach (CookMaterial item in sideMenu_)
        {
            // An id is a place in one of two tables, so this byte tells which: 0 for toppings, 1
            // for side dishes.
            StreamUtil.WriteByte(os, item is ToppingMaterial ? 0 : 1);
            StreamUtil.WriteInt(os, item.id_);
        }
        StreamUtil.WriteInt(os, popularValue_);
        StreamUtil.WriteInt(os, popularStep_);
        StreamUtil.WriteInt(os, popularFrame_);
        Lib.WriteIntDoubleArray(os, popularScr_.ToArray());
        StreamUtil.WriteInt(os, escapeMoney_);
        StreamUtil.WriteInt(os, escapeMoneyMax_);
        StreamUtil.WriteInt(os, oneDayMoneyMax_);
        Lib.WriteLongArray(os, oldMonthlyIncome_);
        Lib.WriteLongArray(os, oldMonthlyCostRamen_);
        Lib.WriteLongArray(os, oldMonthlyCostClerk_);
        Lib.WriteIntArray(os, oldMonthlyGuestNum_);
        StreamUtil.WriteInt(os, sideOrder_.Size());
        foreach (HumanCustomer.SideTicket ticket in sideOrder_)
        {
            SavedTicket.Of(ticket).Save(os);
        }
        StreamUtil.WriteInt(os, apdat_.player_.invitationFriend_.IndexOf(friendInfo_));
    }

    /// <summary>Reads the shop of a map whose cells are loaded.</summary>
    public void Load(InputStream ism, ShopMap map)
    {
        // Must be set before the cell lists are read, as LoadChips looks the cells up through
        // map_.
        map_ = map;
        id_ = StreamUtil.ReadInt(ism);
        name_ = StreamUtil.ReadString(ism);
        parentX_ = StreamUtil.ReadInt(ism);
        parentY_ = StreamUtil.ReadInt(ism);
        reverse_ = StreamUtil.ReadByte(ism);
        pattern_ = Lib.ReadIntArray(ism);
        int columns = StreamUtil.ReadInt(ism), rows = StreamUtil.ReadInt(ism);
        // GetArea wants the last cell, not the first: from parentX_ 5 with 4 columns that is 8,
        // and GetArea counts back to 8 - 4 + 1 = 5.
        chips_ = map.GetArea(map.GetMapChip(parentX_ + columns - 1, parentY_ + rows - 1), rows, columns);
        foreach (ShopChip[] row in chips_)
        {
            foreach (ShopChip chip in row)
            {
                // The cells came with the map and don't know their shop yet; each needs its store_
                // by now.
                chip.store_.info_ = this;
            }
        }
        waitFloors_ = LoadChips(ism);
        equipChips_ = LoadChips(ism);
        chairChips_ = LoadChips(ism);
        dataModelID_ = StreamUtil.ReadInt(ism);
        ReplaceUnknownParts();
        for (int i = StreamUtil.ReadInt(ism); i > 0; i--)
        {
            var recipe = new RamenRecipe();
            recipe.Load(ism, this);
            // Menu, side menu and flying points are appended, not replaced, so Load expects a new
            // shop; a second call would double them.
            menu_.AddElement(recipe);
        }
        loadFinalTmp_ = Lib.ReadIntArray(ism);
        reserveClose_ = StreamUtil.ReadByte(ism);
        loadFinalOrder_ = Lib.ReadIntArray(ism);
        monthlyIncome_ = StreamUtil.ReadLong(ism);
        monthlyCostRamen_ = StreamUtil.ReadLong(ism);
        monthlyCostClerk_ = StreamUtil.ReadLong(ism);
        monthlyGuestNum_ = StreamUtil.ReadInt(ism);
        LoadBowls(Lib.ReadIntArray(ism));
        if (StreamUtil.ReadByte(ism) == 0)
        {
            enemyInfo_ = new EnemyStore();
            enemyInfo_.Load(ism);
        }
        storeParam_ = Lib.ReadIntDoubleArray(ism);
        isLeftPos_ = StreamUtil.ReadByte(ism);
        for (int i = StreamUtil.ReadInt(ism); i > 0; i--)
        {
            LoadSideMenu(StreamUtil.ReadByte(ism) == 0 ? apdat_.toppingList_ : apdat_.sideMenuList_, StreamUtil.ReadInt(ism));
        }
        popularValue_ = StreamUtil.ReadInt(ism);
        popularStep_ = StreamUtil.ReadInt(ism);
        popularFrame_ = StreamUtil.ReadInt(ism);
        foreach (int[] point in Lib.ReadIntDoubleArray(ism))
        {
            popularScr_.AddElement(point);
        }
        escapeMoney_ = StreamUtil.ReadInt(ism);
        escapeMoneyMax_ = StreamUtil.ReadInt(ism);
        oneDayMoneyMax_ = StreamUtil.ReadInt(ism);
        oldMonthlyIncome_ = Lib.ReadLongArray(ism);
        oldMonthlyCostRamen_ = Lib.ReadLongArray(ism);
        oldMonthlyCostClerk_ = Lib.ReadLongArray(ism);
        oldMonthlyGuestNum_ = Lib.ReadIntArray(ism);
        loadFinalSideMenu_ = [];
        for (int i = StreamUtil.ReadInt(ism); i > 0; i--)
        {
            loadFinalSideMenu_.Add(SavedTicket.Load(ism));
        }
        loadFinalIsFriendStoreIndex_ = StreamUtil.ReadInt(ism);
    }

    /// <summary>Finds clerks, orders and the friend, once all of them are loaded.</summary>
    public void LoadFinal()
    {
        // Runs once after each Load: the temporary lists are null at the end, and a second run
        // would fail on them.
        foreach (int index in loadFinalTmp_)
        {
            if (Lib.CheckLength(apdat_.humans_[0], index))
            {
                clerk_.AddElement((HumanClerk)apdat_.humans_[0].ElementAt(index));
            }
        }
        foreach (int index in loadFinalOrder_)
        {
            // The order is dropped when its guest isn't found or no longer holds a ticket.
            if (SavedTicket.CustomerAt(index)?.ticket_ is { } ticket)
            {
                order_.AddElement(ticket);
            }
        }
        foreach (ShopChip chip in equipChips_)
        {
            // Every cell in equipChips_ must hold equipment here; its places have references of
            // their own to restore.
            foreach (ShopChip.Equip.Obj place in chip.store_.equip_.objects_)
            {
                place.LoadFinal();
            }
        }
        foreach (SavedTicket saved in loadFinalSideMenu_)
        {
            if (saved.Find() is { } ticket)
            {
                sideOrder_.AddElement(ticket);
            }
        }
        if (Lib.CheckLength(apdat_.player_.invitationFriend_, loadFinalIsFriendStoreIndex_))
        {
            friendInfo_ = apdat_.player_.invitationFriend_.ElementAt(loadFinalIsFriendStoreIndex_);
        }
        (loadFinalTmp_, loadFinalOrder_, loadFinalSideMenu_) = (null, null, null);
    }

    /// <summary>
    /// Writes the count, then x and y for each cell, so two cells take five integers.
    /// </summary>
    private static void SaveChips(OutputStream os, Vector<ShopChip> chips)
    {
        StreamUtil.WriteInt(os, chips.Size());
        foreach (ShopChip chip in chips)
        {
            StreamUtil.WriteInt(os, chip.GetAX());
            StreamUtil.WriteInt(os, chip.GetAY());
        }
    }

    /// <summary>Cells that the map doesn't have are left out.</summary>
    private Vector<ShopChip> LoadChips(InputStream ism)
    {
        var chips = new Vector<ShopChip>();
        for (int i = StreamUtil.ReadInt(ism); i > 0; i--)
        {
            // Both numbers are read before the lookup, so a cell that is left out still uses up
            // its share of the stream and the next one is read correctly.
            int x = StreamUtil.ReadInt(ism), y = StreamUtil.ReadInt(ism);
            if (map_.GetMapChip(x, y) is { } chip)
            {
                chips.AddElement(chip);
            }
        }
        return chips;
    }

    /// <summary>Interiors that the tables no longer have give way to the usual one.</summary>
    private void ReplaceUnknownParts()
    {
        int[] usual = GetBaseModelData().GetModel().pattern_;
        // The usual pattern sets the length. With usual 2, 5, 7, saved 3, 99 and a table of 10
        // parts, the result is 3, 5, 7: 99 isn't in the table and the third was never saved.
        pattern_ = [.. usual.Select((part, i) => Lib.CheckLength(pattern_, i) && Lib.CheckLength(apdat_.storePartsList_, pattern_[i]) ? pattern_[i] : part)];
    }

    private void LoadBowls(int[] saved)
    {
        // The usual bowls come first, so a slot whose saved number is missing or unknown keeps a
        // valid one. Saved numbers beyond the slots are ignored.
        TakeUsualBowls();
        for (int i = 0; i < Math.Min(saved.Length, bowlIndex_.Length); i++)
        {
            if (Lib.CheckLength(apdat_.bowlList_, saved[i]))
            {
                bowlIndex_[i] = saved[i];
            }
        }
    }

    private void LoadSideMenu(CookMaterial[] table, int id)
    {
        // An id that the table no longer has is skipped, which leaves the menu shorter instead of
        // failing the load.
        if (Lib.CheckLength(table, id))
        {
            sideMenu_.AddElement(table[id]);
        }
    }

    /// <summary>The shop as other players get to see it.</summary>
    public byte[] CreateSendData() => NetStoreData.Create(this).ToByteArray();
}
