namespace game;

/// <summary>Who comes, and when: planned every hour, released minute by minute.</summary>
public partial class Player
{
    /// <summary>The more experienced the guests, the more of them come: {average level, least more, most more}.</summary>
    private static readonly int[][] GUEST_COME_TABLE = [[6, 0, 1], [12, 1, 1], [24, 1, 2], [40, 2, 2], [70, 2, 3]];

    private const int CROWD_MAX = 200;

    /// <summary>Refusals after which a draw by acceptance takes the next candidate as it comes.</summary>
    private const int DRAW_MAX = 101;

    private static readonly List<int> acceptance_ = [];

    /// <summary>One step of the arrivals.</summary>
    /// <param name="hour">A new hour has begun.</param>
    /// <param name="min">A new minute has begun.</param>
    public void Process(GameForm form, bool hour, bool min)
    {
        if (takingInfo_ != null && --((int[])takingInfo_[2])[0] < 0)
        {
            takingInfo_ = null;
        }
        if (hour || min)
        {
            foreach (ShopMap map in GetShopMaps())
            {
                if (map == mainShopMap_)
                {
                    StoreInfo shop = GetMainShopInfo();
                    AddCustomer(map, GetPrefecture(), hour, min, customerStack_,
                        shop.GetStoreParam(StoreInfo.STORE_PARAM_POPULAR), shop.GetStoreParam(StoreInfo.STORE_PARAM_CHARISMA), true);
                }
                else
                {
                    AddTownCustomers(map, hour, min);
                }
            }
        }
        ProReview(form);
    }

    private void AddTownCustomers(ShopMap town, bool hour, bool min)
    {
        Vector<Prefecture> places = GetRegion().GetEnablePrefecture();
        // All shops of the town are asked for these, so only if somebody comes.
        bool isAwaited = min && SomebodyComes(places);
        int popular = isAwaited ? town.GetAllParamRate(true) / 4 : 0, charisma = isAwaited ? town.GetAllParamRate(false) : 0;
        int first = Lib.Random(places.Size());
        for (int i = 0; i < places.Size(); i++)
        {
            Prefecture place = places.ElementAt((first + i) % places.Size());
            AddCustomer(town, place, hour, min, place.customerStack_, popular, charisma, false);
        }
    }

    private static bool SomebodyComes(Vector<Prefecture> places)
    {
        foreach (Prefecture place in places)
        {
            foreach (int[] arrival in place.customerStack_)
            {
                if (arrival[0] <= 1)
                {
                    return true;
                }
            }
        }
        return false;
    }

    /// <summary>Plans the next hour's arrivals from a prefecture, or lets those come whose time it is.</summary>
    public void AddCustomer(
        ShopMap map, Prefecture prefecture, bool hour, bool min, Vector<int[]> queue, int popular, int charisma, bool main)
    {
        if (hour && (main || CountGuests(map) < CROWD_MAX))
        {
            Plan(prefecture, queue, main);
        }
        else if (min)
        {
            Release(map, prefecture, queue, popular, charisma, main);
        }
    }

    private int CountGuests(ShopMap map)
    {
        int count = 0;
        foreach (HumanBase human in Hub.humans_[AppData.HUMAN_CUSTOMER])
        {
            count += human.map_ == map ? 1 : 0;
        }
        return count;
    }

    private void Plan(Prefecture prefecture, Vector<int[]> queue, bool main)
    {
        int second = Hub.Second;
        if (second is < 4 * 3600 or >= 21 * 3600)
        {
            return;
        }
        int guests = CountArrivals(prefecture.GetEnableCustomer());
        guests += GetUseOtherItem(ItemData.OTHER_TYPE_GUEST_UP) != null ? Lib.GetRand(1, 2) : 0;
        guests += !main && checkWeeklyBonus(WeeklyBonus.TYPE_RAMEN_KAN_UP) ? 2 : 0;
        guests = guests * prefecture.GetVibrancyRatio() / 100;
        guests = main ? guests * 2 : guests * 125 / 100;
        for (int i = 0; i < guests; i++)
        {
            queue.AddElement([60 / guests + i + Lib.GetRand(5, 15), i % 2]);
        }
    }

    private static int CountArrivals(Vector<Customer> kinds)
    {
        int guests = kinds.Size() == 1 ? 1 : kinds.Size() / 2;
        int lv = GetAverageLv(kinds);
        int[]? more = Array.FindLast(GUEST_COME_TABLE, row => row[0] <= lv);
        return more == null ? guests : guests + Lib.GetRand(more[1], more[2]);
    }

    private static int GetAverageLv(Vector<Customer> kinds)
    {
        int sum = 0;
        foreach (Customer kind in kinds)
        {
            sum += kind.lv_;
        }
        return sum / Math.Max(kinds.Size(), 1);
    }

    private void Release(ShopMap map, Prefecture prefecture, Vector<int[]> queue, int popular, int charisma, bool main)
    {
        for (int i = queue.Size() - 1; i >= 0; i--)
        {
            int[] arrival = queue.ElementAt(i);
            if (--arrival[0] > 0)
            {
                continue;
            }
            queue.RemoveElementAt(i);
            Vector<Customer> kinds = main ? prefecture.GetEnableCustomer() : prefecture.GetRegularCustomer();
            if (kinds.IsEmpty())
            {
                continue;
            }
            if (arrival[1] == 0 || !Lib.Chance(50))
            {
                AddCustomer(map, DrawCustomer(kinds), Lib.Chance(GetShopChance(prefecture, popular, charisma)), false);
            }
            else
            {
                AddCustomer(map, kinds.ElementAt(Lib.Random(kinds.Size())), false, true);
            }
        }
    }

    /// <summary>How likely an arrival wants to eat, in percent.</summary>
    private int GetShopChance(Prefecture prefecture, int popular, int charisma)
    {
        int chance = popular / 30 + prefecture.GetAppetiteRatio() / 2 + (GetUseOtherItem(ItemData.OTHER_TYPE_GUEST_UP) != null ? 30 : 0);
        return Lib.Random(1001) < charisma ? 100 : Math.Clamp(chance, 10, 75);
    }

    /// <summary>Draws a kind of guest; those far below the average come more often, so that they catch up.</summary>
    private static Customer DrawCustomer(Vector<Customer> kinds)
    {
        int average = GetAverageLv(kinds);
        acceptance_.Clear();
        foreach (Customer kind in kinds)
        {
            acceptance_.Add(Lib.GetRatio(kind.lv_, average) <= 50 ? 50 : 20);
        }
        return kinds.ElementAt(DrawAccepted());
    }

    /// <summary>Draws from candidates that accept by chance and with every refusal more gladly.</summary>
    private static int DrawAccepted()
    {
        for (int refused = 0; ; refused++)
        {
            int index = Lib.Random(acceptance_.Count);
            if (refused >= DRAW_MAX || Lib.Chance(acceptance_[index]))
            {
                return index;
            }
            acceptance_[index] += 10;
        }
    }

    /// <summary>Lets a guest appear and choose where to go.</summary>
    /// <param name="inShop">Wants to eat.</param>
    /// <param name="passer">Only walks through the town and its buildings.</param>
    public void AddCustomer(ShopMap map, Customer customerType, bool inShop, bool passer)
    {
        HumanCustomer guest = AppearCustomer(map, RandomAppearCell(map), customerType);
        if (IsDeepNight())
        {
            guest.Home();
        }
        else if (inShop && GetIsStopStore(map, null, customerType) is { } shop)
        {
            guest.GoStore(shop);
        }
        else if (map == mainShopMap_ || !Lib.Chance(passer || HasStage(map) ? 100 : 50) || !AddBuildCustomer(map, guest))
        {
            guest.Home();
        }
        guest.appearWait_ = FindGap(guest);
    }

    /// <summary>The steps that a new guest stays behind others who come the same way, so that each of them can be seen.</summary>
    private static int FindGap(HumanCustomer guest)
    {
        const int BREADTH = 16, STEPS = 8;
        int gap = 0;
        foreach (HumanBase human in Hub.humans_[AppData.HUMAN_CUSTOMER])
        {
            if (human != guest && human.map_ == guest.map_ && Math.Abs(human.x_ - guest.x_) < BREADTH && Math.Abs(human.y_ - guest.y_) < BREADTH / 2)
            {
                gap = Math.Max(gap, ((HumanCustomer)human).appearWait_ + STEPS);
            }
        }
        return gap;
    }

    /// <summary>Sends a guest to a building in town, if one attracts it.</summary>
    public bool AddBuildCustomer(ShopMap map, HumanCustomer human)
    {
        if (map == mainShopMap_ || IsDeepNight())
        {
            return false;
        }
        int share = map.GetBuildChip(ChipModel.BUILD_TYPE_STAGE).Count > 0 ? 10 : 1;
        if (!human.VisitNew((ChipModel.BUILD_TYPE_FACILITY, 50 / share), (ChipModel.BUILD_TYPE_EXERCISE, 25 / share), (ChipModel.BUILD_TYPE_STAGE, 80)))
        {
            return false;
        }
        (human.interestCount_, human.interestValue_) = (Lib.Chance(10) ? 1 : 0, 0);
        if (human.GetVisitBuildChip()?.Building.GetStageRegion() != null)
        {
            human.exerciseEffect_ = 25;
        }
        return true;
    }

    /// <summary>The shop that a guest of a kind enters on a map, or null.</summary>
    /// <param name="oldVisit">The first cells of shops where the guest has been; null for none.</param>
    public StoreInfo? GetIsStopStore(ShopMap map, Vector<int[]>? oldVisit, Customer customerType)
    {
        Vector<StoreInfo> shops = map.GetEnableStores();
        for (int i = shops.Size() - 1; i >= 0; i--)
        {
            StoreInfo shop = shops.ElementAt(i);
            if (WasVisited(shop, oldVisit) || (!shop.IsEnemyStore() && !Attracts(shop, map, customerType)))
            {
                shops.RemoveElementAt(i);
            }
            else if (!shop.IsEnemyStore() && map != mainShopMap_ && shop.GetLastQueueIndex() >= shop.waitFloors_.Size() * 270 / 100)
            {
                if (Lib.Chance(25))
                {
                    return null;
                }
                shops.RemoveElementAt(i);
            }
        }
        if (shops.IsEmpty())
        {
            return null;
        }
        acceptance_.Clear();
        foreach (StoreInfo shop in shops)
        {
            acceptance_.Add(Math.Min(shop.GetRamenSkillInRatio(), 50));
        }
        return shops.ElementAt(DrawAccepted());
    }

    private static bool WasVisited(StoreInfo shop, Vector<int[]>? oldVisit)
    {
        foreach (int[] visit in oldVisit ?? [])
        {
            if (visit[0] == shop.parentX_ && visit[1] == shop.parentY_)
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>Whether there is a soup that the guest likes; one in four comes anyway.</summary>
    private bool Attracts(StoreInfo shop, ShopMap map, Customer customerType)
    {
        if (map != mainShopMap_ && GetEntryReview() != null)
        {
            return false;
        }
        foreach (RamenRecipe recipe in shop.menu_)
        {
            if (recipe.soup_.GetFeatureIndex() == customerType.ramen_[Customer.RAMEN_S_TYPE])
            {
                return true;
            }
        }
        return Lib.Chance(25);
    }

    /// <summary>Somebody performs in town, even if there is no place left to watch.</summary>
    private static bool HasStage(ShopMap map)
    {
        foreach (ShopChip chip in map.builds_)
        {
            if (chip.Building.GetStageRegion() != null)
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>From 23:00 to 4:00.</summary>
    private static bool IsDeepNight() => Hub.IsNightTime() && !Hub.IsNightEndNear();
}
