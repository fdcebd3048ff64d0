namespace game;

/// <summary>The end of a month: what the shops cost, and what they leave behind.</summary>
public partial class Player
{
    /// <summary>Settles a month for all shops and pays their upkeep. The head shop bears that of all buildings.</summary>
    /// <param name="month">From 1 on.</param>
    /// <returns>The upkeep.</returns>
    public long SettleMonth(int month)
    {
        long upkeep = 0;
        GetMainShopInfo().monthlyCostRamen_ += SumBuildingUpkeep();
        foreach (StoreInfo shop in GetShopMaps().SelectMany(map => map.stores_))
        {
            long costs = shop.monthlyCostRamen_ + shop.monthlyCostClerk_, profit = shop.monthlyIncome_ - costs;
            shop.escapeMoneyTmp_ = shop.escapeMoney_;
            if (!shop.IsInFirstMonth)
            {
                shop.escapeMoney_ = (int)Math.Min(Math.Max(shop.escapeMoney_ + profit - shop.oneDayMoneyMax_, 0), shop.escapeMoneyMax_);
            }
            if (shop.enemyInfo_ is { } rival)
            {
                rival.satisfactionMoney_ = (int)Math.Min(rival.satisfactionMoney_ + Math.Max(profit, 0), int.MaxValue);
            }
            else if (shop.IsPlayerStore())
            {
                upkeep += costs;
            }
            KeepReports(shop, month);
        }
        AdviseShops();
        foreach (var bowl in ramenRecipe_)
        {
            bowl.ResetMonthlyReport(month);
        }
        Array.ForEach(Hub.toppingList_, topping => topping.ResetMonthlyReport());
        Array.ForEach(Hub.sideMenuList_, side => side.ResetMonthlyReport());
        if (upkeep > 0)
        {
            AddMoney(MONEY_TYPE_RAMEN_COST, -upkeep);
        }
        return upkeep;
    }

    /// <summary>What all buildings cost a month.</summary>
    public long SumBuildingUpkeep() => GetShopMaps().SelectMany(map => map.builds_).Sum(chip => (long)chip.Building.GetModel().GetRunningCost());

    /// <summary>Nobody gives advice any more about a shop that closes, or has somebody or something new. Friends' shops get all that before they have a name.</summary>
    public void ForgetAdvice(StoreInfo shop)
    {
        if (!delayEventStock_.IsEmpty() && OwnStores().Contains(shop))
        {
            delayEventStock_.List.RemoveAll(run => ((DelayEvent)run).repParam_.Split('\t')[0] == shop.SpokenName
                || ((DelayEvent)run).eventID_ == FixEvent.EV_LOCAL_SOUP && shop.IsMainShop() && FindLocalSoup(shop) < 0);
        }
    }

    /// <summary>What there will be after the month's end if guests bring as much as last month.</summary>
    public long ForeseeMoney()
    {
        int last = (Hub.Month + 10) % 12;
        return GetMoney() + OwnStores().Sum(shop =>
            Math.Max(shop.oldMonthlyIncome_[last] - shop.monthlyIncome_, 0) - shop.monthlyCostRamen_ - shop.monthlyCostClerk_) - SumBuildingUpkeep();
    }

    /// <summary>Whoever pays this, and would have ended the month with something, may end it with debts.</summary>
    public bool LeadsIntoDebt(Price price) => price.Money > 0 && ForeseeMoney() is >= 0 and var left && left < price.Money;

    /// <summary>Files the month's figures of a shop away and begins new ones with the clerks' pay.</summary>
    public static void BeginFigures(StoreInfo shop, int month)
    {
        Months.Close(month, shop.oldMonthlyIncome_, ref shop.monthlyIncome_);
        Months.Close(month, shop.oldMonthlyCostRamen_, ref shop.monthlyCostRamen_);
        Months.Close(month, shop.oldMonthlyCostClerk_, ref shop.monthlyCostClerk_);
        Months.Close(month, shop.oldMonthlyGuestNum_, ref shop.monthlyGuestNum_);
        shop.ForgetScores();
        foreach (HumanClerk clerk in shop.clerk_)
        {
            shop.monthlyCostClerk_ += clerk.clerk_.salary_;
        }
    }

    /// <summary>Tells of a shop whose prices keep people away, or else of a branch whose menu does. One a month: the next one has its turn.</summary>
    private void AdviseShops()
    {
        StoreInfo? dear = null;
        foreach (StoreInfo shop in GetShopMaps().SelectMany(map => map.stores_))
        {
            if (shop.CloseMissedSales(mayTell: dear == null))
            {
                dear = shop;
            }
        }
        if (dear != null)
        {
            Hub.StartEvent(FixEvent.EV_TOO_DEAR, dear.SpokenName);
            return;
        }
        foreach (StoreInfo branch in OwnStores().Where(shop => !shop.IsMainShop()))
        {
            if (branch.CloseQuietMonth() is >= 0 and var soup)
            {
                Hub.StartEvent(FixEvent.EV_SOUP_MISSING, $"{branch.SpokenName}\t{MyFormBase.LT(SoupRecipe.PARAM_NAMES[soup][0])}");
                return;
            }
        }
    }

    private static void KeepReports(StoreInfo shop, int month)
    {
        foreach (EnemyStoreModel.Menu dish in shop.enemyInfo_?.menu_ ?? [])
        {
            dish.ResetMonthlyReport(month);
        }
        foreach (RamenRecipe recipe in shop.menu_)
        {
            recipe.ResetMonthlyReport(month);
        }
    }
}
