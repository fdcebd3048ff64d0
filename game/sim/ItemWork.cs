namespace game;

/// <summary>What items do that help everybody at once. None is used up that changes nothing.</summary>
public static class ItemWork
{
    /// <summary>The usual gain for a prefecture, and from where on it is a quarter of all.</summary>
    private const int REGION_GAIN = 5, REGION_SHARE = 25;

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    /// <summary>Why an item can't be used here and now; null if it can.</summary>
    public static string? FindObstacle(ItemData item) => Player.AddCheckUseItem(item) switch
    {
        1 => "これ以上発動できません",
        2 => "同じ効果が発動中です",
        _ when item.IsGachaTicket() => "ガチャ婆のところへ<br>持っていこう",
        _ when item == ItemData.buildUpItem_ => "メイン画面で<br>施設 or 環境物を<br>タッチして使いましょう",
        _ when item == ItemData.GetPointItem() && Player.GetResearchPoint() + item.effectValue_ > Player.GetResearchPointMax() => "魂ポイントの<br>最大を超えてしまいます",
        _ => null,
    };

    /// <summary>Uses one up. False if it would change nothing.</summary>
    public static bool Use(ItemData item)
    {
        if (!Help(item))
        {
            return false;
        }
        item.Add(-1);
        if (item.IsTimeType())
        {
            Player.AddUseItem(item);
        }
        return true;
    }

    /// <summary>Everybody who works for the player.</summary>
    public static IEnumerable<HumanClerk> ListWorkers() => Player.OwnStores().SelectMany(store => store.clerk_);

    /// <summary>Lets an item work on everybody whom it is for. False if it changed nothing.</summary>
    private static bool Help(ItemData item) => (item.mainType_, item.subType_) switch
    {
        (ItemData.MAIN_TYPE_CLERK, ItemData.CLERK_TYPE_HP_HEAL) => ForWorkers(worker => !worker.IsPhysicalMax(), worker => worker.PhysicalChage()),
        (ItemData.MAIN_TYPE_CLERK, _) => ForWorkers(_ => true, worker => worker.AddAura()),
        (ItemData.MAIN_TYPE_CUSTOMER, ItemData.CUSTOMER_TYPE_AURA) => ForGuests(guest => guest.AddAura()),
        (ItemData.MAIN_TYPE_CUSTOMER, ItemData.CUSTOMER_TYPE_MONEY_UP) => ForGuests(FillPurse) || true,
        (ItemData.MAIN_TYPE_CUSTOMER, ItemData.CUSTOMER_TYPE_INTEREST_UP) => Player.HasTown,
        (ItemData.MAIN_TYPE_OTHER, ItemData.OTHER_TYPE_REGION_VIBRANCY) => CheerUp(Player.GetPrefecture()),
        (ItemData.MAIN_TYPE_OTHER, ItemData.OTHER_TYPE_REGION_APPETITE) => MakeHungry(Player.GetPrefecture()),
        (ItemData.MAIN_TYPE_OTHER, ItemData.OTHER_TYPE_SOUP_HEAL) => Player.FillStoves(),
        (ItemData.MAIN_TYPE_OTHER, ItemData.OTHER_TYPE_RIVAL_GUARD) => !Player.museumShopMap_.GetEnemyStore().IsEmpty(),
        _ => true,
    };

    private static bool ForWorkers(Func<HumanClerk, bool> needsIt, Action<HumanClerk> help)
    {
        HumanClerk[] workers = [.. ListWorkers().Where(needsIt)];
        Array.ForEach(workers, help);
        return workers.Length > 0;
    }

    private static bool ForGuests(Action<HumanCustomer> help)
    {
        HumanCustomer[] guests = [.. Hub.humans_[AppData.HUMAN_CUSTOMER].Cast<HumanCustomer>().Where(guest => guest.reviewer_ != 0)];
        Array.ForEach(guests, help);
        return guests.Length > 0;
    }

    private static void FillPurse(HumanCustomer guest)
    {
        int budget = guest.GetModel().GetShowParam(Customer.PARAM_BUDGET);
        (guest.haveMoney_, guest.haveMoneyMax_) = (guest.haveMoney_ + budget, guest.haveMoneyMax_ + budget);
    }

    private static bool CheerUp(Prefecture place)
    {
        int before = place.GetVibrancy();
        place.AddVibrancy(GainOf(place.vibrancyDef_));
        return place.GetVibrancy() > before;
    }

    private static bool MakeHungry(Prefecture place)
    {
        int before = place.GetAppetite();
        place.AddAppetite(GainOf(place.appetiteDef_));
        return place.GetAppetite() > before;
    }

    private static int GainOf(int most) => Math.Max(most * REGION_SHARE / 100, REGION_GAIN);
}
