namespace game;

/// <summary>The beginning of a playthrough.</summary>
public partial class Player
{
    public const int FIRST_MEDALS = 5;

    /// <summary>The steps that the first guest has already walked when the game opens.</summary>
    private const int FIRST_STEPS = 100;

    public Player()
    {
        Hub.likePopup_.Clear();
        Hub.lvupPopup_.Clear();
        Hub.popupBuff_.Clear();
        UpdateHighScore();
    }

    /// <summary>Opens the first shop in a region, with its staff.</summary>
    public void NewGame(int regionIndex, int[] avatar)
    {
        AddMedal(MEDAL_ADD_GAME, FIRST_MEDALS);
        regionIndex_ = regionIndex;
        avatar_ = [.. avatar];
        prefectureIndex_ = GetRegion().prefecture_.Last(id => Hub.prefectureList_[id].startPos_ == 0);
        GetPrefecture().find_ = 0;
        mainShopMap_ = ShopMap.CreateMainShop(GetPrefecture().mapID_);
        museumShopMap_ = ShopMap.CreateMuseum();
        HireFirstClerks(GetMainShopInfo());
        HireSpareClerk();
        GetMainShopInfo().SoupCharge();
        RefreshServerInfo();
    }

    /// <summary>The town's first shop gets its staff, and the bowls of the head shop under names of their own.</summary>
    public void OpenFirstBranch()
    {
        if (museumShopMap_.stores_.IsEmpty())
        {
            return;
        }
        var shop = museumShopMap_.stores_.Get(0);
        HireFirstClerks(shop);
        // Nobody has to sleep off the first soup before a guest has come.
        shop.SoupCharge();
        foreach (var recipe in GetMainShopInfo().menu_.Take(shop.GetBaseModelData().menuNum_))
        {
            var copy = recipe.GetCopy();
            copy.buyCount_ = 0;
            copy.name_ = copy.NameWith(MyFormBase.LT(shop.menu_.IsEmpty() ? "支店の" : "のれん分け"));
            shop.AddMenu(copy);
        }
    }

    /// <summary>The better cooks cook, the others serve.</summary>
    private void HireFirstClerks(StoreInfo shop)
    {
        int count = shop.GetBaseModelData().clerkNum_, cooks = count / 2;
        var recruits = new List<Clerk>();
        while (recruits.Count < count)
        {
            recruits.Add(FindApplicant(Hub.clerkCreateList_[0], recruits, recruits.Count < cooks ? ClerkCreate.CREATE_COOK : ClerkCreate.CREATE_SERVICE));
        }
        recruits = [.. recruits.OrderByDescending(clerk => clerk.GetParam(Clerk.PARAM_COOK))];
        for (int i = 0; i < count; i++)
        {
            var human = shop.AddClerk(recruits[i], true);
            human.mainCategory_ = i < cooks ? HumanClerk.MAIN_CATEGORY_COOKING : HumanClerk.MAIN_CATEGORY_SERVICE;
            human.subCategory_ = i < cooks ? human.subCategory_ : i % 2;
        }
    }

    /// <summary>One more is there for whoever falls tired.</summary>
    private void HireSpareClerk()
    {
        var spare = FindApplicant(Hub.clerkCreateList_[0], [], ClerkCreate.CREATE_COOK);
        Array.Clear(spare.event_);
        waitingRoom_.Add(spare);
    }

    /// <summary>The first guest of a region is on his way. His purse knows how many others the player has won.</summary>
    public void SendFirstCustomer()
    {
        var types = GetPrefecture().GetEnableCustomer();
        var guest = AppearCustomer(mainShopMap_, RandomAppearCell(mainShopMap_), types.Get(Lib.Random(types.Size())));
        guest.GoStore(GetMainShopInfo());
        for (int i = 0; i < FIRST_STEPS; i++)
        {
            guest.Control(0);
            guest.Update(0);
        }
    }

    /// <summary>A cell at the map's edge where guests come and go.</summary>
    public static ShopChip RandomAppearCell(ShopMap map)
    {
        var group = map.appearPos_.Get(Lib.Random(map.appearPos_.Size()));
        return group.Get(Lib.Random(group.Size()));
    }

    /// <summary>A guest enters a map at a cell.</summary>
    private static HumanCustomer AppearCustomer(ShopMap map, ShopChip cell, Customer type)
    {
        var guest = new HumanCustomer(type);
        Hub.humans_[AppData.HUMAN_CUSTOMER].Add(guest);
        guest.SetMap(map);
        guest.SetPosition(cell.GetCellCenter(), 2);
        return guest;
    }
}
