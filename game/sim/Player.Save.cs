namespace game;

/// <summary>The player's record in the game save. Its order is for good; new fields go to the end.</summary>
public partial class Player
{
    /// <summary>Where the bowls for events stand in the list of all bowls, between writing or reading and tying together.</summary>
    private int[] eventRecipeIndex_ = [-1, -1, -1];

    public void Save(OutputStream os)
    {
        var all = GetAllRecipe();
        eventRecipeIndex_ = Array.ConvertAll(GetEventRecipe(), recipe => recipe == null ? -1 : all.IndexOf(recipe));
        WriteAbsences();
        Transfer(new(os));
    }

    /// <summary>Reads the record. What refers to walkers and shops is tied together by <see cref="LoadFinal"/>.</summary>
    public void Load(InputStream ism)
    {
        Transfer(new(ism) { MayEnd = true });
        DropUnknown();
    }

    /// <summary>The second pass, when the walkers are there too.</summary>
    public void LoadFinal()
    {
        mainShopMap_.LoadFinal();
        mainShopMap_.RenewStreet(prefectureIndex_);
        museumShopMap_.LoadFinal();
        // The language may be another one now.
        RenameBranches();
        UpdataMapInfo(null);
        fes_?.LoadFinal();
        var all = GetAllRecipe();
        for (int i = 0; i < eventRecipe_.Length; i++)
        {
            eventRecipe_[i] = Lib.CheckLength(eventRecipeIndex_, i) && Lib.CheckLength(all, eventRecipeIndex_[i])
                ? all.Get(eventRecipeIndex_[i]) : null;
        }
        GetEventRecipe();
        RefreshServerInfo();
    }

    private void Transfer(SaveStream save)
    {
        TransferBase(save);
        save.Value(money_);
        save.Value(ref saveName_);
        save.List(ref delayEventStock_);
        save.Fixed(researchPoint_);
        Array.ForEach(moneyTable_, save.Fixed);
        save.Flags(eventFlag_);
        save.Spare(0);
        save.List(ref noodlesRecipes_);
        save.List(ref soupRecipe_);
        save.List(ref ramenRecipe_);
        save.Record(ref mainShopMap_);
        save.Record(ref museumShopMap_);
        TransferPlaces(save);
        TransferReview(save);
        save.IntTable(ref newRecordParam_);
        save.IntArrays(ref customerStack_);
        save.Value(ref nightHighSpeedFrame_);
        save.Value(ref rallyLoseCount_);
        save.List(ref logNoodlesRecipes_);
        save.List(ref logSoupRecipe_);
        save.List(ref logRamenRecipe_);
        TransferGifts(save);
        save.Value(ref defeatRival_);
        save.Fixed(findInvest_);
        save.IntArrays(ref compati_);
        save.Value(ref gradeRankIndex_);
        TransferEconomy(save);
        save.Ints(ref avatar_);
        save.List(ref invitationFriend_);
        save.List(ref sendEscapeFriend_);
        save.List(ref waitingRoom_);
        TransferEvents(save);
        save.Value(rankUpBonusPoint_);
        save.Value(fesReceiptTime_);
        save.Value(fesWaitTime_);
        save.Value(ref noticeTime_);
        save.Value(ref helpMedals_);
        TransferMemories(save);
        save.Value(ref rainyMonth_);
        save.Value(ref emptyPlace_);
        // The drive's own record lies in the middle and can't grow.
        save.Value(ref (sugoroku_ ?? new()).found_);
        save.Value(ref quietPlace_);
        save.Ints(ref standIns_);
        save.IntTable(ref absences_);
    }

    /// <summary>What each shop knows of its guests, and which one a bowl in stock was sold in.</summary>
    private void TransferMemories(SaveStream save)
    {
        StoreInfo[] shops = [.. mainShopMap_.stores_, .. museumShopMap_.stores_];
        int[][] memories = [.. shops.Select(shop => shop.Memories)];
        save.IntTable(ref memories);
        foreach (var (shop, saved) in shops.Zip(memories))
        {
            shop.Memories = saved;
        }
        int[] sellers = [.. ramenRecipe_.Select(bowl => Array.IndexOf(shops, bowl.lastShop_))];
        save.Ints(ref sellers);
        foreach (var (bowl, seller) in ramenRecipe_.Zip(sellers))
        {
            bowl.lastShop_ = shops.ElementAtOrDefault(seller);
        }
    }

    private void TransferPlaces(SaveStream save)
    {
        save.Value(ref buildStoresCount_);
        save.Value(ref mainShopScale_);
        save.Value(ref mapFocus_);
        save.Value(ref regionIndex_);
        save.Value(ref prefectureIndex_);
        save.Value(ref regionClearCount_);
        save.IntArrays(ref useItem_);
        save.Value(ref contestEntryIndex_);
        save.Fixed(count_);
        save.Fixed(yearEventFlag_);
        save.OptionalInts(ref trophyEffect_);
        save.Fixed(state_);
    }

    private void TransferGifts(SaveStream save) => save.List(ref guestGift_, gift =>
    {
        var (ids, ramenName) = gift == null ? ([], "") : ((int[])gift[0], (string)gift[1]);
        save.Value(ref ramenName);
        save.Ints(ref ids);
        return [ids, ramenName];
    });

    private void TransferEvents(SaveStream save)
    {
        save.List(ref fesEventData_);
        save.List(ref getFesEventData_);
        save.Optional(ref fes_);
        save.Counted(eventRecipeIndex_);
        save.List(ref fesFriend_);
        save.Record(ref carData_);
        save.Optional(ref sugoroku_);
    }

    /// <summary>Forgets what a save names that today's tables don't have.</summary>
    private void DropUnknown()
    {
        regionIndex_ = Lib.CheckLength(Hub.japanRegionList_, regionIndex_) ? regionIndex_ : 0;
        prefectureIndex_ = Lib.CheckLength(Hub.prefectureList_, prefectureIndex_) ? prefectureIndex_ : GetRegion().prefecture_[0];
        useItem_.List.RemoveAll(use => !Lib.CheckLength(Hub.itemList_, ((int[])use)[USE_ITEM_ID]));
        economyRoulette_.List.RemoveAll(trend => !Lib.CheckLength(Hub.economyList_, ((int[])trend)[0]));
        if (economyRoulette_.IsEmpty())
        {
            economyStep_ = ECONOMY_IDLE;
        }
        if (trophyEffect_ != null && !Lib.CheckLength(Hub.trophyList_, trophyEffect_[TROPHY_ID]))
        {
            trophyEffect_ = null;
        }
        fesEventData_.List.RemoveAll(boost => !((FesEvent.Data)boost).IsKnown());
        getFesEventData_.List.RemoveAll(boost => !((FesEvent.Data)boost).IsKnown());
        fes_ = Hub.fesDataList_.Has(fes_?.fesIndex_ ?? -1) ? fes_ : null;
        sugoroku_ = sugoroku_?.IsKnown() == true ? sugoroku_ : null;
        guestGift_.List.RemoveAll(gift => !IsKnownGift((int[])((object[])gift)[0]));
    }

    private static bool IsKnownGift(int[] gift) =>
        Lib.CheckLength(Hub.customerList_, gift[GIFT_ID]) && Lib.CheckLength(Hub.customerList_[gift[GIFT_ID]].gift_, gift[GIFT_INDEX]);
}
