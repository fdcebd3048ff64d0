namespace game;

/// <summary>The shop's part of a saved game. Its cells are saved with the map and named here by their places.</summary>
public partial class StoreInfo
{
    /// <summary>What is found only when walkers and friends are loaded: places in their lists.</summary>
    private int[] loadFinalTmp_ = [], loadFinalOrder_ = [];
    private Vector<SavedTicket> loadFinalSideMenu_ = new();
    private int loadFinalIsFriendStoreIndex_ = -1;

    /// <summary>
    /// This month's scores, what guests have waited for, the soup that they miss, how many find it too dear, and what the equipment has cost, which a save
    /// keeps apart from the rest.
    /// </summary>
    public int[] Memories
    {
        get => [scores_.Sum, scores_.Count, .. lacks_, missed_.Soup, missed_.Months, missedSales_, dearMonths_, equipmentCosts_];
        set
        {
            scores_ = value is [>= 0 and var sum, >= 0 and var count, ..] ? (sum, count) : default;
            for (int i = 0; i < lacks_.Length; i++)
            {
                lacks_[i] = Math.Clamp(value.ElementAtOrDefault(2 + i), 0, REMEMBERED);
            }
            // Earlier versions end before.
            int[] late = [0, 0, 0, 0, UNCOUNTED], saved = [.. value.Skip(2 + lacks_.Length).Take(late.Length)];
            saved.CopyTo(late, 0);
            missed_ = (late[0], Math.Max(late[1], 0));
            (missedSales_, dearMonths_, equipmentCosts_) = (Math.Max(late[2], 0), Math.Max(late[3], 0), Math.Clamp(late[4], 0, UNCOUNTED));
        }
    }

    /// <param name="map">The shop's map; when reading, its cells are there already.</param>
    public void Transfer(SaveStream save, ShopMap map)
    {
        map_ = map;
        if (!save.Loading)
        {
            NotePlaces();
        }
        save.Value(ref id_);
        save.Value(ref name_);
        save.Value(ref parentX_);
        save.Value(ref parentY_);
        save.Value(ref reverse_);
        save.Ints(ref pattern_);
        TransferCells(save);
        TransferChips(save, ref waitFloors_);
        TransferChips(save, ref equipChips_);
        TransferChips(save, ref chairChips_);
        save.Value(ref dataModelID_);
        if (save.Loading)
        {
            // Nobody could work or sit outside.
            equipChips_ = [.. equipChips_.Where(IsInside)];
            chairChips_ = [.. chairChips_.Where(IsInside)];
            ReplaceUnknownParts();
        }
        save.List(ref menu_, recipe =>
        {
            recipe ??= new();
            save.Part(recipe.Save, ism => recipe.Load(ism, this));
            return recipe;
        });
        save.Ints(ref loadFinalTmp_);
        save.Value(ref reserveClose_);
        save.Ints(ref loadFinalOrder_);
        save.Value(ref monthlyIncome_);
        save.Value(ref monthlyCostRamen_);
        save.Value(ref monthlyCostClerk_);
        save.Value(ref monthlyGuestNum_);
        int[] bowls = bowlIndex_;
        save.Ints(ref bowls);
        if (save.Loading)
        {
            LoadBowls(bowls);
        }
        save.Optional(ref enemyInfo_);
        save.IntTable(ref storeParam_);
        save.Value(ref isLeftPos_);
        TransferSideMenu(save);
        save.Value(ref popularValue_);
        save.Value(ref popularStep_);
        save.Value(ref popularFrame_);
        int[][] flights = [.. popularScr_];
        save.IntTable(ref flights);
        popularScr_ = [.. flights];
        save.Value(ref escapeMoney_);
        save.Value(ref escapeMoneyMax_);
        save.Value(ref oneDayMoneyMax_);
        save.Longs(ref oldMonthlyIncome_);
        save.Longs(ref oldMonthlyCostRamen_);
        save.Longs(ref oldMonthlyCostClerk_);
        save.Ints(ref oldMonthlyGuestNum_);
        save.List(ref loadFinalSideMenu_, ticket => SavedTicket.Transfer(save, ticket));
        save.Value(ref loadFinalIsFriendStoreIndex_);
    }

    /// <summary>Finds clerks, orders and the friend, once all of them are loaded.</summary>
    public void LoadFinal()
    {
        foreach (int index in loadFinalTmp_)
        {
            if (Lib.CheckLength(apdat_.humans_[AppData.HUMAN_CLERK], index))
            {
                clerk_.AddElement((HumanClerk)apdat_.humans_[AppData.HUMAN_CLERK].ElementAt(index));
            }
        }
        foreach (int index in loadFinalOrder_)
        {
            if (SavedTicket.CustomerAt(index)?.ticket_ is { } ticket)
            {
                order_.AddElement(ticket);
            }
        }
        foreach (ShopChip chip in equipChips_)
        {
            foreach (ShopChip.Equip.Obj place in chip.Equipment.objects_)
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
        (loadFinalTmp_, loadFinalOrder_, loadFinalSideMenu_) = ([], [], new());
    }

    /// <summary>Notes where clerks, orders and the friend stand in their lists.</summary>
    private void NotePlaces()
    {
        loadFinalTmp_ = [.. clerk_.Select(clerk => apdat_.humans_[AppData.HUMAN_CLERK].IndexOf(clerk))];
        loadFinalOrder_ = [.. order_.Select(ticket => SavedTicket.IndexOf(ticket.human_))];
        loadFinalSideMenu_ = SavedTicket.Of(sideOrder_);
        loadFinalIsFriendStoreIndex_ = apdat_.player_.invitationFriend_.IndexOf(friendInfo_!);
    }

    private void TransferCells(SaveStream save)
    {
        int columns = save.Loading ? 0 : GetWidth(), rows = save.Loading ? 0 : GetHeight();
        save.Value(ref columns);
        save.Value(ref rows);
        if (save.Loading)
        {
            chips_ = Map.TakeArea(Map.GetMapChip(parentX_ + columns - 1, parentY_ + rows - 1), rows, columns);
            foreach (ShopChip chip in chips_.SelectMany(row => row))
            {
                chip.Interior.info_ = this;
            }
        }
    }

    private bool IsInside(ShopChip cell) => cell.store_?.info_ == this;

    private void TransferSideMenu(SaveStream save)
    {
        Vector<CookMaterial?> dishes = [.. sideMenu_];
        save.List(ref dishes, item =>
        {
            sbyte table = (sbyte)(item is ToppingMaterial ? 0 : 1);
            int row = item?.id_ ?? 0;
            save.Value(ref table);
            save.Value(ref row);
            return save.Loading ? ((CookMaterial[])(table == 0 ? apdat_.toppingList_ : apdat_.sideMenuList_)).At(row) : item;
        });
        if (save.Loading)
        {
            sideMenu_ = [.. dishes.OfType<CookMaterial>()];
        }
    }

    /// <summary>Cells by their places; those that the map doesn't have are left out.</summary>
    private void TransferChips(SaveStream save, ref Vector<ShopChip> chips)
    {
        Vector<ShopChip?> places = [.. chips];
        save.List(ref places, chip =>
        {
            int x = chip?.GetAX() ?? 0, y = chip?.GetAY() ?? 0;
            save.Value(ref x);
            save.Value(ref y);
            return Map.GetMapChip(x, y);
        });
        if (save.Loading)
        {
            chips = [.. places.OfType<ShopChip>()];
        }
    }

    /// <summary>Interiors that the tables no longer have give way to the usual one.</summary>
    private void ReplaceUnknownParts()
    {
        int[] usual = GetBaseModelData().GetModel().pattern_;
        pattern_ = [.. usual.Select((part, i) => Lib.CheckLength(pattern_, i) && Lib.CheckLength(apdat_.storePartsList_, pattern_[i]) ? pattern_[i] : part)];
    }

    private void LoadBowls(int[] saved)
    {
        TakeUsualBowls();
        for (int i = 0; i < Math.Min(saved.Length, bowlIndex_.Length); i++)
        {
            if (Lib.CheckLength(apdat_.bowlList_, saved[i]))
            {
                bowlIndex_[i] = saved[i];
            }
        }
    }

    /// <summary>The shop as other players get to see it.</summary>
    public byte[] CreateSendData() => NetStoreData.Create(this).ToByteArray();
}
