#nullable disable
using data;
using ext.util;
using game;
using main;

namespace Noren.Tests;

/// <summary>What a player would have built by now, and time passing.</summary>
internal sealed partial class World
{
    /// <summary>Puts a first bowl on the menu, as the player does when the first guest sits and waits.</summary>
    public void OpenShop()
    {
        Shop.AddMenu(Cook(0, 0, 0, 1));
        Player.EventFlagOn(Player.FLAG_OPEN_CREATE);
    }

    /// <summary>Nothing has to be told or explained any more.</summary>
    public static void EndLessons()
    {
        foreach (FixEvent happened in AppData.GetInstance().eventList_)
        {
            if (happened != null)
            {
                (happened.exeNum_, happened.oneLimit_) = (1, 0);
            }
        }
    }

    /// <summary>Cooks a bowl of ready-made soup and noodles; each taste of the soup meets one value of the noodles.</summary>
    public RamenRecipe Cook(int soup, int noodles, params int[] toppings)
    {
        var bowl = new RamenRecipe(Hub.instandNoodlesList_[noodles].GetRecipe(), Hub.instantSoupList_[soup].GetRecipe());
        for (int taste = 0; taste < Hub.ramenCalcList_.Length; taste++)
        {
            foreach (int[] gain in Hub.ramenCalcList_[taste].GetParam(taste % 4, bowl.soup_, bowl.noodles_))
            {
                bowl.AddParam(gain[0], gain[1]);
            }
        }
        foreach (int topping in toppings)
        {
            bowl.AddTopping(new RamenRecipe.Topping { id_ = topping, x_ = 44, y_ = 28 });
        }
        bowl.UpdateToppingComboEffect();
        return bowl;
    }

    /// <summary>Hires somebody for a job.</summary>
    public HumanClerk Hire(StoreInfo shop, int job, int part, int ability)
    {
        var clerk = new Clerk { name_ = $"店員{shop.clerk_.Size()}", param_ = [ability, ability, ability], physicalMax_ = 80 + ability / 10, salary_ = ability };
        HumanClerk human = shop.AddClerk(clerk, true);
        (human.mainCategory_, human.subCategory_) = (job, part);
        return human;
    }

    /// <summary>Puts equipment that was paid for on kitchen floor without any, and turns it like that which is there.</summary>
    public static void Equip(StoreInfo shop, params int[] models)
    {
        var free = new Queue<ShopChip>(shop.chips_.SelectMany(row => row)
            .Where(chip => chip.store_.equip_ == null && chip.store_.GetFloor()?.type_ == StoreParts.TYPE_KITCHEN_FLOOR));
        foreach (int model in models)
        {
            ShopChip chip = free.Dequeue();
            chip.store_.equip_ = new ShopChip.Equip(model, shop.equipChips_.ElementAt(0).store_.equip_.dir_, chip);
            shop.equipChips_.AddElement(chip);
            shop.NoteEquipmentCost(chip.store_.equip_.GetModel().price_);
        }
    }

    /// <summary>The largest head shop with everything in it.</summary>
    public void OpenPalace()
    {
        OpenShop();
        while (Player.mainShopScale_ < Player.MAIN_SHOP_SCALE_MAX - 1)
        {
            Player.ExpansionMainShop();
        }
        Equip(Shop, 5, 8, 9, 10, 11, 12, 14, 15, 17);
        foreach (int dish in new[] { 1, 2, 3 })
        {
            Shop.AddMenu(Cook(dish, dish, dish));
        }
        foreach (SideMenu side in Hub.sideMenuList_)
        {
            Shop.AddSideMenu(side);
        }
        Hire(Shop, HumanClerk.MAIN_CATEGORY_COOKING, HumanClerk.COOK_CATEGORY_RAMEN, 400);
        Hire(Shop, HumanClerk.MAIN_CATEGORY_COOKING, HumanClerk.COOK_CATEGORY_SIDE_MENU, 300);
        Hire(Shop, HumanClerk.MAIN_CATEGORY_SERVICE, HumanClerk.SERVICE_CATEGORY_ORDER, 300);
        Shop.clerk_.ElementAt(1).subCategory_ = HumanClerk.SERVICE_CATEGORY_ORDER;
        Hire(Shop, HumanClerk.MAIN_CATEGORY_SERVICE, HumanClerk.SERVICE_CATEGORY_PASS, 500);
        Shop.SoupCharge();
    }

    /// <summary>Opens the town: as many branches as there is room for, at most <paramref name="branches"/>, and a building of each kind.</summary>
    public void OpenTown(int branches)
    {
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        foreach (int[] guest in Player.GetPrefecture().customer_)
        {
            Hub.customerList_[guest[Prefecture.CUS_INDEX]].regularCount_ = 10_000;
        }
        ShopMap town = Player.museumShopMap_;
        StoreData model = Hub.storeDataList_.First(shop => shop.type_ == StoreData.TYPE_MUSEUM);
        foreach (ShopChip chip in town.mapchips_.SelectMany(row => row))
        {
            if (town.stores_.Size() < branches && town.HasRoomFor(model, chip, false))
            {
                town.BuildStore(chip, model.id_, 1, 1);
            }
        }
        foreach (StoreInfo shop in town.stores_)
        {
            OpenBranch(town, shop);
        }
        foreach (int use in new[] { ChipModel.BUILD_TYPE_FACILITY, ChipModel.BUILD_TYPE_EXERCISE, ChipModel.BUILD_TYPE_ATM, ChipModel.BUILD_TYPE_STAGE })
        {
            ChipModel building = Hub.chipModelList_.First(chip => chip.type_ == ChipModel.TYPE_BUILD && chip.buildType_ == use);
            ShopChip site = town.mapchips_.SelectMany(row => row).First(chip =>
                town.CheckBuild(building, chip.GetAX(), chip.GetAY(), 1) && town.builds_.All(other => Lib.Length(chip.GetAX(), chip.GetAY(), other.GetAX(), other.GetAY()) > 8));
            site.Build(town, building.id_, 1, 1);
            town.UpdataMapInfo();
        }
        town.UpdataMapInfo();
    }

    /// <summary>Opens branches all over the map, more than the town has room for.</summary>
    public void OpenChain(int branches)
    {
        OpenTown(0);
        ShopMap town = Player.museumShopMap_;
        for (int y = 0; y < town.GetHeightNum() - 6; y += 6)
        {
            for (int x = 0; x < town.GetWidthNum() - 6 && town.stores_.Size() < branches; x += 6)
            {
                if (Enumerable.Range(0, 36).All(i => town.GetMapChip(x + i % 6, y + i / 6) is { store_: null, wallSeb_: -1 }))
                {
                    town.BuildStore(town.GetMapChip(x + 1, y), 5, 1, 1);
                    StoreInfo shop = town.stores_.LastElement();
                    shop.AddWaitFloor(town.GetMapChip(x, y + 4));
                    OpenBranch(town, shop);
                }
            }
        }
        town.UpdataMapInfo();
    }

    private void OpenBranch(ShopMap town, StoreInfo shop)
    {
        for (int i = 0; i < 3 && town.GetSetWaitFloorList(shop) is { } free && !free.IsEmpty(); i++)
        {
            shop.AddWaitFloor(town.GetMapChip(free.Get(0)[0], free.Get(0)[1]));
        }
        if (shop.menu_.IsEmpty())
        {
            shop.AddMenu(Cook(0, 0, 0, 1));
        }
        while (shop.clerk_.Size() < 2)
        {
            Hire(shop, shop.clerk_.Size(), 0, 60);
        }
        shop.SoupCharge();
    }

    /// <summary>Runs frames of one step each by day and of several at night, as the game does.</summary>
    public void Run(int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            Player.UpdateDatas();
            int steps = Hub.IsNightTime() ? 9 : 1;
            for (int step = 0; step < steps; step++)
            {
                Step(step);
            }
        }
    }

    /// <summary>One step of the simulation, with the end of the month when it comes.</summary>
    public void Step(int frameCount)
    {
        int month = Hub.save_.ints[AppData.SAVEI_MONTH];
        Player.MapFrame(frameCount);
        Player.MoveWalkers(frameCount);
        Player.PassTime(Hub.frmGame_, Player.STEP_SECONDS);
        if (Hub.save_.ints[AppData.SAVEI_MONTH] != month)
        {
            Player.SettleMonth(month);
            foreach (StoreInfo shop in Player.GetShopMaps().SelectMany(map => map.stores_))
            {
                Player.BeginFigures(shop, month);
            }
        }
    }
}
