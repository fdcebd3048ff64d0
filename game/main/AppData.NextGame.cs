namespace main;

/// <summary>What a new playthrough takes over from a won region. It lies in the system save, and may be taken over more than once.</summary>
public partial class AppData
{
    /// <summary>The tables of which something is taken over, with their slots.</summary>
    public (BaseData[] Table, int Slot)[] GetTakeDataList() =>
    [
        (noodlesMaterialList_, SYSSAVEB_NOODLES_MATERIAL), (soupMaterialList_, SYSSAVEB_SOUP_MATERIAL), (toppingList_, SYSSAVEB_TOPPING_MATERIAL),
        (sideMenuList_, SYSSAVEB_SIDE_MENU), (itemList_, SYSSAVEB_ITEM), (cardList_, SYSSAVEB_CARD), (carPartsList_, SYSSAVEB_CAR_PARTS),
        (avatarList_, SYSSAVEB_AVATAR), (fesEvent_, SYSSAVEB_FES_EVENT), (contestList_, SYSSAVEB_CONTEST), (investBuildList_, SYSSAVEB_INVEST),
        (customerList_, SYSSAVEB_CUSTOMER), (prefectureList_, SYSSAVEB_PREFECTURE), (japanRegionList_, SYSSAVEB_REGION), (rallyList_, SYSSAVEB_RALLY),
        (ramenSkillList_, SYSSAVEB_RAMEN_SKILL), (medalList_, SYSSAVEB_MEDAL_ITEM), (buildComboList_, SYSSAVEB_BUILD_COMBO),
    ];

    /// <summary>Whether there is something to take over.</summary>
    public bool IsTakeData() => sysSave_.ints[SYSSAVEI_ADD_TAKE_SAVE_DATA] == 0;

    /// <summary>Keeps what the next playthrough may take over from this one.</summary>
    public void SaveNextGame()
    {
        SetNextGameSideMenu();
        var buildings = CountBuildings();
        var equipment = CountEquipment();
        byte[][] blocks = sysSave_.bins;
        blocks[SYSSAVEB_PLAYER] = Bytes(player_.SaveTakeData);
        blocks[SYSSAVEB_MAPCHIP] = SaveCounts(chipModelList_, (model, os) => model.SaveTakeData(os, buildings.GetValueOrDefault(model)));
        blocks[SYSSAVEB_STORE_EQUIP] = SaveCounts(storeEquipList_, (model, os) => model.SaveTakeData(os, equipment.GetValueOrDefault(model)));
        foreach (var (table, slot) in GetTakeDataList())
        {
            blocks[slot] = Bytes(os => SaveTable(table, os, (record, part) => record.SaveTakeData(part)));
        }
        sysSave_.ints[SYSSAVEI_ADD_TAKE_SAVE_DATA] = 0;
        ReserveSystem();
    }

    /// <summary>Whoever has played on after he had won takes along what there is in his save now. One that can't be read changes nothing. Only the title does so.</summary>
    public void RenewNextGame()
    {
        if (LoadWonGame())
        {
            player_.TakeWhatIsDue();
            SaveNextGame();
        }
        (player_, save_) = (null, null);
    }

    /// <summary>Whether the saved game has won its region, and the next one takes over what is in it. Only the title asks: no game is being played.</summary>
    /// <param name="leavesOld">Bowls or people of an earlier journey still wait to be called back. The next one has no room for them.</param>
    public bool HasWon(out bool leavesOld)
    {
        bool isWon = LoadWonGame();
        leavesOld = isWon && !(player_.takeMenu_.IsEmpty() && player_.takeClerk_.IsEmpty());
        (player_, save_) = (null, null);
        return isWon;
    }

    /// <summary>An earlier game may have won the same region, so that only the saved one knows.</summary>
    private bool LoadWonGame()
    {
        try
        {
            LoadGame();
            return player_.CheckEventFlag(Player.FLAG_ENDING);
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            Log.Error("The saved game can't be read before the next one", e);
            return false;
        }
    }

    /// <summary>Counts the toppings and side dishes on the menus, so that they aren't lost with the shops.</summary>
    public void SetNextGameSideMenu()
    {
        foreach (var material in toppingList_.Concat<CookMaterial>(sideMenuList_))
        {
            material.takeNum_ = 0;
        }
        foreach (var shop in player_.OwnStores())
        {
            foreach (var material in shop.sideMenu_)
            {
                material.takeNum_++;
            }
        }
    }

    /// <summary>Gives the new game what was kept. Its region begins from the start all the same.</summary>
    public void LoadNextGame(int regionID)
    {
        byte[][] blocks = sysSave_.bins;
        player_.LoadTakeData(new ByteArrayInputStream(blocks[SYSSAVEB_PLAYER]));
        LoadCounts(chipModelList_, blocks[SYSSAVEB_MAPCHIP]);
        LoadCounts(storeEquipList_, blocks[SYSSAVEB_STORE_EQUIP]);
        foreach (var (table, slot) in GetTakeDataList())
        {
            LoadTable(table, blocks[slot], record => record.LoadTakeData);
        }
        foreach (var part in carPartsList_.Where(static part => part.find_ == Lib.YES).OrderBy(static part => part.cost_))
        {
            // The truck keeps its best parts.
            player_.carData_.setModel(part);
        }
        BeginRegion(japanRegionList_[regionID]);
        player_.getClearRegionNumTmp_ = -1;
        foreach (var trophy in trophyList_.Where(trophy => trophy.CheckTerm()))
        {
            trophy.Inherit();
        }
    }

    /// <summary>Reads what of a table would be taken over, to show it before a game begins. Nothing is shown of what can't be read.</summary>
    public void ReadTaken(BaseData[] table)
    {
        if (!IsTakeData())
        {
            return;
        }
        try
        {
            LoadTable(table, sysSave_.bins[GetTakeDataList().First(taken => taken.Table == table).Slot], record => record.LoadTakeData);
        }
        catch (Exception e) when (Lib.IsDamage(e))
        {
            Log.Error("What an earlier game left can't be read", e);
            Array.ForEach(table, record => record?.NewGame());
        }
    }

    private void BeginRegion(JapanRegion region)
    {
        Array.Clear(region.enemyStoreApperCount_);
        foreach (var place in region.prefecture_.Select(id => prefectureList_[id]))
        {
            place.NewGame();
            Array.ForEach(place.customer_, guest => customerList_[guest[Prefecture.CUS_INDEX]].NewGame());
        }
        foreach (var invest in region.invests_)
        {
            invest.NewGame();
        }
        foreach (var rally in rallyList_.Where(rally => rally.IsHeldIn(region)))
        {
            rally.NewGame();
        }
    }

    /// <summary>What the player has built, by kind.</summary>
    private Dictionary<ChipModel, int> CountBuildings() => player_.GetShopMaps().SelectMany(map => map.builds_)
        .Where(chip => !chip.IsNotPlayerStore()).Select(chip => chip.Building.GetModel()).Where(model => model.type_ == ChipModel.TYPE_BUILD)
        .CountBy(model => model).ToDictionary();

    private Dictionary<StoreEquip, int> CountEquipment() =>
        player_.OwnStores().SelectMany(shop => shop.equipChips_).Select(chip => chip.Equipment.GetModel()).OfType<StoreEquip>().CountBy(model => model).ToDictionary();

    private static byte[] SaveCounts<T>(T[] models, Action<T, OutputStream> save) => Bytes(os =>
    {
        StreamUtil.WriteInt(os, models.Length);
        Array.ForEach(models, model => save(model, os));
    });

    private static void LoadCounts(BaseData[] models, byte[] block)
    {
        var stream = new ByteArrayInputStream(block);
        int count = StreamUtil.ReadInt(stream);
        foreach (var model in models.Take(count))
        {
            model.LoadTakeData(stream);
        }
    }
}
