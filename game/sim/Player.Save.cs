namespace game;

/// <summary>The player's record in the game save. Its order is for good.</summary>
public partial class Player
{
    /// <summary>Where the bowls for events stand in the list of all bowls, between writing or reading and tying together.</summary>
    private int[] eventRecipeIndex_ = [-1, -1, -1];

    public void Save(OutputStream os)
    {
        var all = GetAllRecipe();
        eventRecipeIndex_ = Array.ConvertAll(GetEventRecipe(), recipe => recipe == null ? -1 : all.IndexOf(recipe));
        Transfer(new(os));
    }

    /// <summary>Reads the record. What refers to walkers and shops is tied together by <see cref="LoadFinal"/>.</summary>
    public void Load(InputStream ism)
    {
        Transfer(new(ism));
        DropUnknown();
    }

    /// <summary>The second pass, when the walkers are there too.</summary>
    public void LoadFinal()
    {
        mainShopMap_.LoadFinal();
        museumShopMap_.LoadFinal();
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
        save.List(ref delayEventStock_, (run, os) => run.Save(os), (run, ism) => run.Load(ism));
        save.Fixed(researchPoint_);
        Array.ForEach(moneyTable_, save.Fixed);
        save.Flags(eventFlag_);
        save.Spare(0);
        Noodles(ref noodlesRecipes_);
        Soups(ref soupRecipe_);
        Bowls(ref ramenRecipe_);
        save.Record(ref mainShopMap_, (map, os) => map.Save(os), (map, ism) => map.Load(ism));
        save.Record(ref museumShopMap_, (map, os) => map.Save(os), (map, ism) => map.Load(ism));
        TransferPlaces(save);
        TransferReview(save);
        save.IntTable(ref newRecordParam_);
        save.IntArrays(ref customerStack_);
        save.Value(ref nightHighSpeedFrame_);
        save.Value(ref rallyLoseCount_);
        Noodles(ref logNoodlesRecipes_);
        Soups(ref logSoupRecipe_);
        Bowls(ref logRamenRecipe_);
        TransferGifts(save);
        save.Value(ref defeatRival_);
        save.Fixed(findInvest_);
        save.IntArrays(ref compati_);
        save.Value(ref gradeRankIndex_);
        TransferEconomy(save);
        save.Ints(ref avatar_);
        Friends(ref invitationFriend_);
        Friends(ref sendEscapeFriend_);
        save.List(ref waitingRoom_, (clerk, os) => clerk.Save(os), (clerk, ism) => clerk.Load(ism));
        TransferEvents(save);
        save.Value(rankUpBonusPoint_);
        save.Value(fesReceiptTime_);
        save.Value(fesWaitTime_);

        void Noodles(ref Vector<NoodlesRecipe> list) => save.List(ref list, (noodles, os) => noodles.Save(os), (noodles, ism) => noodles.Load(ism));
        void Soups(ref Vector<SoupRecipe> list) => save.List(ref list, (soup, os) => soup.Save(os), (soup, ism) => soup.Load(ism, null));
        void Bowls(ref Vector<RamenRecipe> list) => save.List(ref list, (bowl, os) => bowl.Save(os), (bowl, ism) => bowl.Load(ism, null));
        void Friends(ref Vector<FriendInfo> list) => save.List(ref list, (friend, os) => friend.Save(os), (friend, ism) => friend.Load(ism));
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
        save.Ints(ref trophyEffect_);
        save.Fixed(state_);
    }

    private void TransferGifts(SaveStream save) => save.List(ref guestGift_, gift =>
    {
        var (ids, ramenName) = save.Loading ? (null, null) : ((int[])gift[0], (string)gift[1]);
        save.Value(ref ramenName);
        save.Ints(ref ids);
        return [ids, ramenName];
    });

    private void TransferEvents(SaveStream save)
    {
        save.List(ref fesEventData_, (data, os) => data.Save(os), (data, ism) => data.Load(ism));
        save.List(ref getFesEventData_, (data, os) => data.Save(os), (data, ism) => data.Load(ism));
        save.Optional(ref fes_, (fes, os) => fes.Save(os), (fes, ism) => fes.Load(ism));
        save.Counted(eventRecipeIndex_);
        save.List(ref fesFriend_, (friend, os) => friend.Save(os), (friend, ism) => friend.Load(ism));
        save.Record(ref carData_, (car, os) => car.Save(os), (car, ism) => car.Load(ism));
        save.Optional(ref sugoroku_, (game, os) => game.Save(os), (game, ism) => game.Load(ism));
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
        fes_ = Hub.fesDataList_.Has(fes_?.fesIndex_ ?? -1) ? fes_ : null;
        guestGift_.List.RemoveAll(gift => !IsKnownGift((int[])((object[])gift)[0]));
    }

    private static bool IsKnownGift(int[] gift) =>
        Lib.CheckLength(Hub.customerList_, gift[GIFT_ID]) && Lib.CheckLength(Hub.customerList_[gift[GIFT_ID]].gift_, gift[GIFT_INDEX]);
}
