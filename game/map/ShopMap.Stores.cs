namespace game;

/// <summary>The shops on the map.</summary>
public partial class ShopMap
{
    /// <summary>The shops; on the head shop's street that one is the first.</summary>
    public Vector<StoreInfo> stores_ = new();

    /// <summary>Founds a shop.</summary>
    /// <param name="chip">Its first cell.</param>
    /// <param name="isBuild">0: the player founds it now, so it gets some of the bowls that are on no menu.</param>
    public StoreInfo BuildStore(ShopChip chip, int modelID, sbyte reverse, sbyte isBuild)
    {
        StoreData model = apdat_.storeDataList_[modelID];
        var store = new StoreInfo(this, chip, model, reverse, null);
        Player player = apdat_.player_;
        if (model.type_ == StoreData.TYPE_MUSEUM)
        {
            store.name_ = player.NameBranch(player.buildStoresCount_ + 1);
            player.buildStoresCount_ = (player.buildStoresCount_ + 1) % 1000;
        }
        if (isBuild == 0)
        {
            // Each bowl taken leaves one less to choose from, so half of them always stay.
            for (int i = 0; i < model.menuNum_ && i < player.ramenRecipe_.Size(); i++)
            {
                // What was cooked for contests may be too dear for everybody here: it waits until nothing else is left.
                RamenRecipe[] spare = [.. player.ramenRecipe_], affordable = Array.FindAll(spare, bowl => !Opinion.IsTooDear(bowl, store));
                spare = affordable.Length > 0 ? affordable : spare;
                RamenRecipe recipe = spare[Lib.Random(spare.Length)];
                player.ramenRecipe_.RemoveElement(recipe);
                store.Plan(recipe);
            }
        }
        stores_.AddElement(store);
        return store;
    }

    /// <summary>Adds a cell to the queue of the shop at <paramref name="parent"/>.</summary>
    public void BuildWaitFloor(ShopChip parent, ShopChip floor) => parent.Interior.info_.AddWaitFloor(floor);

    public void DeleteWaitoFloor(ShopChip parent, ShopChip floor)
    {
        parent.Interior.info_.waitFloors_.RemoveElement(floor);
        parent.Interior.info_.AdjustFloor();
    }

    /// <summary>Works out the queues of all shops.</summary>
    public void AdjustFloor()
    {
        foreach (StoreInfo store in stores_)
        {
            store.AdjustFloor();
        }
    }

    /// <summary>The shop that a cell belongs to, if it is one of this map.</summary>
    public StoreInfo? GetStore(ShopChip? chip) => chip?.store_?.info_ is { } store && stores_.Contains(store) ? store : null;

    /// <summary>Closes the shop that a cell belongs to.</summary>
    public void DestructStore(ShopChip? chip)
    {
        if (GetStore(chip) is { } store)
        {
            apdat_.player_.ForgetAdvice(store);
            store.Dispose();
            stores_.RemoveElement(store);
            // A branch whose funds have run out leaves as a new month begins, and owes nothing for that.
            if (!store.IsEnemyStore() && store.monthlyIncome_ > 0)
            {
                apdat_.player_.GetMainShopInfo().TakeOverFigures(store);
            }
            if (store.IsFriendStore())
            {
                // What he had set up has left its floor on the street.
                RenewStreet(apdat_.player_.prefectureIndex_);
            }
            RequestRedraw();
        }
    }

    /// <summary>Closes a shop in whose place houses or a meadow will be: nobody stays there, and whoever was on the way to it goes elsewhere.</summary>
    public void TakeDown(StoreInfo shop)
    {
        var guests = apdat_.humans_[AppData.HUMAN_CUSTOMER];
        for (int i = guests.Size() - 1; i >= 0; i--)
        {
            var guest = (HumanCustomer)guests.ElementAt(i);
            bool isThere = guest.map_ == this && guest.GetUnderChip() is ShopChip cell && (cell.store_?.info_ == shop || shop.waitFloors_.Contains(cell));
            if (isThere || guest.GetVisitStore() == shop)
            {
                guest.ForceGoHome();
            }
            if (isThere)
            {
                guests.RemoveElement(guest);
            }
        }
        DestructStore(shop.GetParentChip());
        UpdataMapInfo();
    }

    /// <summary>Takes a shop back that the player began to found and never paid for. The next one gets its number.</summary>
    public void AbandonStore(StoreInfo store)
    {
        store.Dispose(false);
        stores_.RemoveElement(store);
        apdat_.player_.buildStoresCount_ = (apdat_.player_.buildStoresCount_ + 999) % 1000;
        RequestRedraw();
    }

    /// <summary>The shops that can serve now.</summary>
    public Vector<StoreInfo> GetEnableStores() => GetStores(store => store.IsStopAt(true));

    public Vector<StoreInfo> GetEnemyStore() => GetStores(store => store.IsEnemyStore());

    /// <summary>The cells beside a road where a rival may open.</summary>
    public Vector<ShopChip> GetEnemyApperPos() => GetChips(chip =>
        chip.baseType_ == ShopChip.BASE_TYPE_ENEMY_AREA && chip.GetArea() == null && chip.store_ == null
        && (chip.GetNeighbor(Lib.DIR_RIGHT)?.baseType_ == ShopChip.BASE_TYPE_SHOP_OUT_ROAD
            || chip.GetNeighbor(Lib.DIR_LEFT)?.baseType_ == ShopChip.BASE_TYPE_SHOP_OUT_ROAD));

    /// <summary>Whether a rival's shop fits there.</summary>
    public bool CheckApperEnemyStore(StoreData d, ShopChip c) => AllChips(c, d.height_, d.width_, chip => chip.store_ == null);

    /// <summary>Opens a rival's shop.</summary>
    /// <param name="isLeft">1: the road lies on its left.</param>
    public void BuildEnemyStore(EnemyStoreModel e, ShopChip chip, StoreData model, sbyte isLeft)
    {
        var store = new StoreInfo(this, chip, model, 1, isLeft == 1 ? model.GetRightModel() : model.GetModel()) { isLeftPos_ = isLeft };
        store.SetEnemyStore(e);
        stores_.AddElement(store);
    }

    /// <summary>Whether all cells from one on exist and pass a test.</summary>
    private bool AllChips(ShopChip first, int rows, int columns, Predicate<ShopChip> judge)
    {
        for (int y = first.GetAY(); y < first.GetAY() + rows; y++)
        {
            for (int x = first.GetAX(); x < first.GetAX() + columns; x++)
            {
                if (GetMapChip(x, y) is not { } chip || !judge(chip))
                {
                    return false;
                }
            }
        }
        return true;
    }

    /// <summary>The cells that pass a test, row by row.</summary>
    private Vector<ShopChip> GetChips(Predicate<ShopChip> judge)
    {
        var found = new Vector<ShopChip>();
        foreach (ShopChip[] row in mapchips_)
        {
            foreach (ShopChip chip in row)
            {
                if (judge(chip))
                {
                    found.AddElement(chip);
                }
            }
        }
        return found;
    }

    private Vector<StoreInfo> GetStores(Predicate<StoreInfo> judge)
    {
        var found = new Vector<StoreInfo>();
        foreach (StoreInfo store in stores_)
        {
            if (judge(store))
            {
                found.AddElement(store);
            }
        }
        return found;
    }
}
