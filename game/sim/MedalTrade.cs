namespace game;

/// <summary>What medals buy: the goods of the table, and strength.</summary>
public static class MedalTrade
{
    /// <summary>Places that come with a larger waiting room.</summary>
    private const int ROOM_STEP = 5;

    private const int STRENGTH_PRICE = 3, STRENGTH_SALE_PRICE = 1;

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    /// <summary>Who can be paid to leave. Whoever is beaten goes by himself, and what he has is the player's.</summary>
    private static StoreInfo[] RivalsToPay => [.. Player.museumShopMap_.GetEnemyStore().Where(static shop => shop.Rival.BeatenWith < 0)];

    public static int StrengthPrice => Player.checkWeeklyBonus(WeeklyBonus.TYPE_STAMINA_SALE) ? STRENGTH_SALE_PRICE : STRENGTH_PRICE;

    /// <summary>What is sold now, in the order of the list.</summary>
    public static MedalItem[] ListGoods() => [.. Hub.medalList_.Where(item => item.IsListUp()).OrderBy(item => item.sortID_)];

    /// <summary>Several can be had at once.</summary>
    public static bool IsByNumber(MedalItem good) => good.type_ is MedalItem.TYPE_POINT or MedalItem.TYPE_MONEY || good.IsSingleItem();

    /// <summary>As many as there are medals and room for.</summary>
    public static int GetMost(MedalItem good)
    {
        int medals = Player.GetMedalNum() / Math.Max(good.GetPrice(), 1);
        return good.type_ switch
        {
            MedalItem.TYPE_POINT => Math.Min(medals, (Player.GetResearchPointMax() - Player.GetResearchPoint()) / good.value_),
            MedalItem.TYPE_MONEY => medals,
            _ => Math.Min(medals, (good.GetSingleItem()?.GetMaxNum() ?? 0) - good.GetSingleItemNum()),
        };
    }

    /// <summary>Why so many can't be had or would be of no use; null if they can.</summary>
    public static string? FindObstacle(MedalItem good, int count)
    {
        if (Player.GetMedalNum() < good.GetPrice() * count)
        {
            return Player.GetLowCostText(Player.LOW_COST_MEDAL);
        }
        return good.type_ switch
        {
            MedalItem.TYPE_POINT when Player.GetResearchPoint() + good.value_ * count > Player.GetResearchPointMax() => "ぜんぶは入りきりません",
            MedalItem.TYPE_RIVAL when RivalsToPay.Length == 0 => "ライバル店がありません",
            MedalItem.TYPE_BUY when good.script_.Select(line => Get.Goods(GetReward(line, 1))).OfType<BaseDataExt>().FirstOrDefault(goods => !goods.AddCheck(good.value_ * count)) is { } full =>
                MyFormBase.LT("<0>の最大がこえます", MyFormBase.LT(full.GetName())),
            _ => null,
        };
    }

    /// <summary>Pays for so many and hands them over.</summary>
    public static void Buy(MedalItem good, int count)
    {
        // Paid first, since the next game takes the medals along that are left.
        Player.AddMedal(PlayerBase.MEDAL_ADD_OSUSUME, -good.GetPrice() * count);
        good.buyCount_++;
        HandOver(good, count);
        ZanvoService.Count("osusume");
        Hub.AutoSave();
    }

    /// <summary>One of the things of a bundle, as <see cref="Get"/> counts rewards.</summary>
    public static int[] GetReward(int[] line, int count) => line[0] switch
    {
        MedalItem.SCR_NOODLES => Get.Noodles(line[1], count),
        MedalItem.SCR_SOUP => Get.Soup(line[1], count),
        MedalItem.SCR_TOPPING => Get.Topping(line[1], count),
        MedalItem.SCR_SIDE => Get.SideMenu(line[1], count),
        _ => Get.Item(line[1], count),
    };

    private static void HandOver(MedalItem good, int count)
    {
        int amount = good.value_ * count;
        switch (good.type_)
        {
            case MedalItem.TYPE_POINT:
                Player.AddResearchPoint(amount);
                break;
            case MedalItem.TYPE_MONEY:
                Player.AddMoney(Player.MONEY_TYPE_OTHER, amount);
                break;
            case MedalItem.TYPE_BUY:
                Array.ForEach(good.script_, line => Get.Add(GetReward(line, amount)));
                break;
            case MedalItem.TYPE_ROOM_ADD:
                Player.state_[Player.STATE_WAITING_ROOM].Add(ROOM_STEP);
                break;
            case MedalItem.TYPE_RIVAL:
                foreach (var rival in RivalsToPay)
                {
                    rival.Map.TakeDown(rival);
                }
                break;
            case MedalItem.TYPE_CONTINUE:
                Hub.SaveNextGame();
                break;
            case MedalItem.TYPE_SUGOROKU_SPEED when Player.sugoroku_ is { } drive:
                // Who finds a road long buys it on the way.
                drive.debugSkip_ = 1;
                break;
            case MedalItem.TYPE_POINT_LIMIT_UP:
                Player.state_[Player.STATE_POINT_LIMIT_UP].Add(good.value_);
                break;
        }
    }
}
