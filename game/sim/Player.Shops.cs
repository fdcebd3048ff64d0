namespace game;

/// <summary>The two maps and the shops on them.</summary>
public partial class Player
{
    /// <summary>Frames for which a sale shows.</summary>
    private const int TAKING_FRAMES = 60;

    private readonly int[] cursorTmp_ = new int[2];
    private ShopMap[] mapTmps_ = [];
    private int museumPopular_ = -1;

    /// <summary>The head shop's street and, once it is open, the town. The array is shared.</summary>
    public ShopMap[] GetShopMaps()
    {
        int count = HasTown ? MAP_END : 1;
        if (mapTmps_.Length != count || mapTmps_[0] != mainShopMap_ || mapTmps_[^1] != GetMap(count - 1))
        {
            mapTmps_ = count == 1 ? [mainShopMap_] : [mainShopMap_, museumShopMap_];
        }
        return mapTmps_;
    }

    public MapBase? GetMap(int index) => index switch
    {
        MAP_MODE_MAIN => mainShopMap_,
        MAP_MODE_MUSEUM => museumShopMap_,
        _ => null,
    };

    /// <summary>The map on the screen.</summary>
    public MapBase GetCurrentMap() => GetMap(mapFocus_) ?? mainShopMap_;

    public bool IsMainShop() => mapFocus_ == MAP_MODE_MAIN;

    public bool IsMainShop(MapBase? map) => map == mainShopMap_;

    public int MapIndexOf(MapBase? map) => map == mainShopMap_ ? MAP_MODE_MAIN : map == museumShopMap_ ? MAP_MODE_MUSEUM : -1;

    public StoreInfo GetMainShopInfo() => mainShopMap_.stores_.Get(0);

    /// <summary>{map, place among its shops that aren't rivals'}, or -1 twice.</summary>
    public int[] GetStoreIndex(StoreInfo store)
    {
        var (map, place) = PlaceOf(store);
        return [map, place];
    }

    private (int Map, int Place) PlaceOf(StoreInfo store)
    {
        var maps = GetShopMaps();
        for (int i = 0; i < maps.Length; i++)
        {
            int place = 0;
            foreach (var other in maps[i].stores_)
            {
                if (other == store && !store.IsEnemyStore())
                {
                    return (i, place);
                }
                place += other.IsEnemyStore() ? 0 : 1;
            }
        }
        return (-1, -1);
    }

    public IEnumerable<StoreInfo> OwnStores() => GetShopMaps().SelectMany(map => map.stores_).Where(store => store.IsPlayerStore());

    /// <summary>Gives the chain another name, and its branches with it.</summary>
    public void Rename(string name)
    {
        saveName_ = name;
        RenameBranches();
    }

    /// <summary>The chain's name as the player reads it. What he has typed stays marked as his own.</summary>
    public string ChainName => saveName_.Contains(Friend.OWN_TEXT) ? saveName_ : MyFormBase.LT(saveName_);

    /// <summary>What a branch is called: after the chain, with a number that it keeps.</summary>
    public string NameBranch(int number) => $"{ChainName} {MyFormBase.LT("<0>号店", number)}";

    private void RenameBranches()
    {
        foreach (var branch in museumShopMap_.stores_.Where(shop => shop.IsPlayerStore()))
        {
            branch.name_ = branch.GetNumber() is { } number ? NameBranch(number) : branch.name_;
        }
    }

    /// <summary>The own shops, each as {int[] {map, place among its own shops}, the shop}.</summary>
    public Vector<object[]> GetAllMapPlayerStore()
    {
        var list = new Vector<object[]>();
        var maps = GetShopMaps();
        for (int i = 0; i < maps.Length; i++)
        {
            int place = 0;
            foreach (var store in maps[i].stores_)
            {
                if (store.IsPlayerStore())
                {
                    list.Add([new[] { i, place++ }, store]);
                }
            }
        }
        return list;
    }

    /// <summary>The own shops whose staff can't run them.</summary>
    public Vector<StoreInfo> GetCheckClerkStore()
    {
        var list = new Vector<StoreInfo>();
        foreach (var store in OwnStores())
        {
            if (!store.CheckClerk())
            {
                list.Add(store);
            }
        }
        return list;
    }

    /// <summary>The popularity of the whole town, worked out anew with <paramref name="reset"/>.</summary>
    public int GetMuseumAllPoplar(bool reset)
    {
        if (reset || museumPopular_ == -1)
        {
            museumPopular_ = 0;
            foreach (var store in museumShopMap_.stores_)
            {
                museumPopular_ += store.IsEnemyStore() ? 0 : store.GetStoreParam(StoreInfo.STORE_PARAM_POPULAR);
            }
            foreach (var chip in museumShopMap_.builds_)
            {
                bool counts = chip.noRoad_ == 1 && chip.Building.GetModel().type_ != ChipModel.TYPE_ENTRANCE;
                museumPopular_ += counts ? chip.Building.popular_ : 0;
            }
        }
        return museumPopular_;
    }

    public void DrawStoreIcon(Graphics g, StoreInfo store, int x, int y)
    {
        if (store.IsEnemyStore())
        {
            store.DrawRivalStoreIcon(g, x, y);
        }
        else if (store.IsFriendStore())
        {
            Hub.resGame_.DrawSeb(g, x + 1, y + 1, RESGAME_SEB_STORE_FRIEND_ICON);
        }
        else
        {
            var (map, place) = PlaceOf(store);
            DrawStoreIcon(g, map, place, x, y);
        }
    }

    public void DrawStoreIcon(Graphics g, int mapID, int storeID, int x, int y)
    {
        bool isHeadShop = mapID == MAP_MODE_MAIN;
        Hub.resGame_.DrawSeb(g, x, y, RESGAME_SEB_STORE_ICON, isHeadShop ? 0 : 2);
        if (!isHeadShop)
        {
            Hub.DrawNumImage(g, RESCOM_SEB_NUM_MINI_WHITE, NumberOf(mapID, storeID), x + 10, y + 5, 0, Graphics.ANCHOR_CENTER);
        }
    }

    /// <summary>What marks and news call a branch: the number in its name, which it keeps when others close.</summary>
    public int NumberOf(int map, int place)
    {
        var shops = GetShopMaps().ElementAtOrDefault(map)?.stores_;
        for (int i = 0, left = place; i < shops?.Size(); i++)
        {
            if (!shops.Get(i).IsEnemyStore() && left-- == 0)
            {
                return shops.Get(i).GetNumber() ?? place + 1;
            }
        }
        return place + 1;
    }

    /// <summary>Fills all stoves of the chain with soup. False if none needed any.</summary>
    public bool FillStoves()
    {
        bool any = false;
        foreach (var store in GetShopMaps().SelectMany(map => map.stores_).Where(store => !store.IsEnemyStore()))
        {
            any |= store.GetSoupChargeChip() != null;
            store.SoupCharge();
        }
        return any;
    }

    /// <summary>One step of the simulation on all maps.</summary>
    public void MapFrame(int frameCount)
    {
        foreach (ShopMap map in GetShopMaps())
        {
            map.Frame(frameCount);
        }
    }

    public void MapOneHourProcess() => Array.ForEach(GetShopMaps(), map => map.MapOneHourProcess());

    public void SetCursor(int x, int y)
    {
        var map = GetCurrentMap();
        (map.curX_, map.curY_) = (x, y);
    }

    /// <summary>The cursor's cell on the current map. The array is shared.</summary>
    public int[] GetCursor()
    {
        var map = GetCurrentMap();
        (cursorTmp_[0], cursorTmp_[1]) = (map.curX_, map.curY_);
        return cursorTmp_;
    }

    /// <summary>Brings both maps up to date and marks where that which is being built may stand.</summary>
    /// <param name="o">A selection of the build modes, an int[] with -3 for floors, -2 for moving, -1 for tearing down, or null.</param>
    public void UpdataMapInfo(object? o)
    {
        mainShopMap_.UpdataMapInfo();
        museumShopMap_.UpdataMapInfo();
        Hub.frmGame_.resetOffscreen_ = true;
        MarkBuildArea(mainShopMap_, o);
        MarkBuildArea(museumShopMap_, o);
    }

    /// <summary>Shows the latest sale.</summary>
    public void SetTakingInfo(StoreInfo store, object obj) => takingInfo_ = [store, obj, new[] { TAKING_FRAMES }];

    public JapanRegion GetRegion() => Hub.japanRegionList_[regionIndex_];

    public Prefecture GetPrefecture() => Hub.prefectureList_[prefectureIndex_];

    /// <summary>What the found prefectures add to the level of every region.</summary>
    public int GetPrefectureAddLv() => prefectureAllLv_ / 4;

    public int GetClearRegionNum()
    {
        if (getClearRegionNumTmp_ == -1)
        {
            getClearRegionNumTmp_ = Hub.japanRegionList_.Count(region => region.clear_ == 0);
        }
        return getClearRegionNumTmp_;
    }

    /// <summary>Each region that the player has won makes guests, rivals and rallies 30 percent more of what they are.</summary>
    public int GrowWithRegions(int value) => value.Raised(30 * GetClearRegionNum());

    /// <summary>A known street loses its appetite for a shop that stays.</summary>
    public bool CheckDownEnableRegion() => GetRegion().GetEnablePrefectureNum() > 2;

    /// <summary>Moves the head shop to another prefecture; false when it couldn't and stays where it was.</summary>
    public bool ChangePrefecture(int id)
    {
        if (!mainShopMap_.MoveMainShop(id, mainShopScale_))
        {
            return false;
        }
        (prefectureIndex_, emptyPlace_, quietPlace_) = (id, -1, -1);
        // Whoever has moved isn't told any more that he should, nor what people loved where he was.
        delayEventStock_.List.RemoveAll(run => ((DelayEvent)run).eventID_ is FixEvent.EV_EMPTY_STREET or FixEvent.EV_POOR_MOVE or FixEvent.EV_FIRST_REGION_DOWN
            or FixEvent.EV_TIRED_AGAIN or FixEvent.EV_LOCAL_SOUP or FixEvent.EV_MOVED_UNKNOWN);
        Hub.eventList_[FixEvent.EV_TIRED_AGAIN].Hush();
        return true;
    }

    /// <summary>
    /// Enlarges the head shop by one size; false when it couldn't be rebuilt and stays as it was. The furniture lies in the shed then, and
    /// the player gets back what it costs to put it up again.
    /// </summary>
    public bool ExpansionMainShop()
    {
        int scale = Math.Min(mainShopScale_ + 1, MAIN_SHOP_SCALE_MAX - 1), furniture = scale == mainShopScale_ ? 0 : GetMainShopInfo().GetFurnitureWorth();
        if (!mainShopMap_.LevelpMainShop(scale))
        {
            return false;
        }
        mainShopScale_ = scale;
        AddMoney(MONEY_TYPE_OTHER, furniture);
        if (GetMainShopInfo().FreeLines > 0)
        {
            // The menu's button has its mark until somebody looks at the free place.
            Hub.save_.ints[AppData.SAVEI_COCO_TOUCH_00] = 0;
        }
        return true;
    }

    private static void MarkBuildArea(ShopMap map, object? o)
    {
        switch (o)
        {
            case null: map.buildOkPos_ = new(); break;
            case BuildChipInfo chip: map.SetBuildOkArea(chip); break;
            case StoreEquip equip: map.SetBuildKitchenOkArea(equip); break;
            case BuildTableInfo table: map.SetStoreInBuildOkArea(table); break;
            case BuildStoreInfo store: map.SetStoreOkArea(store); break;
            case int[] and [-3, ..]: map.SetFloorOkArea(); break;
            case int[] and [-2, ..]: map.SetReplaceOkArea(); break;
            case int[] and [-1, ..]: map.SetDestructOkArea(); break;
        }
    }

    /// <summary>A building that the player is about to place.</summary>
    public sealed class BuildChipInfo
    {
        public ChipModel model_ = null!;
        public int rotale_;
    }

    /// <summary>A piece of a shop's furniture that the player is about to place.</summary>
    public sealed class BuildTableInfo
    {
        public StoreParts parts_ = null!;
        public int rotate_;
    }

    /// <summary>A shop that the player is about to found.</summary>
    public sealed class BuildStoreInfo
    {
        public StoreData model_ = null!;
        public int rotate_;
    }
}
