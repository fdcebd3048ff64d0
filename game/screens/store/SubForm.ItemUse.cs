/*
 * Decides what happens when an item is used: it is refused, passed to a screen that asks for a
 * clerk or a bowl, or put to work at once. UseItem asks GetRefusal first, so a refused item costs
 * nothing. For items that work at once, Work applies the effect and tells whether it took, and
 * only then is one taken off the stock and, if Lasts says so, registered with the player. Clerk
 * and bowl items aren't taken off here.
 */
namespace form;

/// <summary>What the items of the player's list do. None is used up that changes nothing.</summary>
public partial class SubForm
{
    /// <summary>The usual gain for a prefecture, and from where on it is a quarter of all.</summary>
    private const int REGION_GAIN = 5, REGION_SHARE = 25;

    private void UseItem(ItemData item)
    {
        if (GetRefusal(item) is { } refusal)
        {
            Push(refusal);
        }
        else if (item.IsClerkParamUp() || item.IsRenamer())
        {
            // clerk_ is set only if the list was opened for one clerk; otherwise a list of clerks
            // comes first. The bowl case below works the same way with ramenRecipe_.
            Push(clerk_ == null ? SubForm2.CreateUseItemClerkList(item) : SubForm2.CreateClerkUseItem(clerk_, item));
        }
        else if (item.IsRamenItem())
        {
            Push(ramenRecipe_ == null ? CreateUseItemRamenList(item) : CreateUseRamenItem([WhereSold(ramenRecipe_)], 0, item));
        }
        else if (item == ItemData.GetPointItem())
        {
            // Points don't go through Work; GetRefusal has already made sure that they fit under
            // the maximum.
            item.Add(-1);
            Push(CreateGetEvent(Get.Point(item.effectValue_), true));
        }
        else if (Work(item))
        {
            item.Add(-1);
            if (Lasts(item))
            {
                apdat_.player_.AddUseItem(item);
            }
            Push(CreateUseItemEvent(item, 1));
        }
        else
        {
            Push("今使っても<br>効果がありません");
        }
    }

    private static RamenEntry WhereSold(RamenRecipe recipe)
    {
        // A recipe without a parent_ is on no shop's menu and gets -1 for both indices.
        int[] place = recipe.parent_ == null ? [-1, -1] : apdat_.player_.GetStoreIndex(recipe.parent_);
        return new(recipe, place[0], place[1]);
    }

    /// <summary>Whether the item stays at work. Auras don't: they belong to people from then on, and fade by themselves.</summary>
    private static bool Lasts(ItemData item) => item.IsTimeType() && (item.mainType_, item.subType_)
        is not ((ItemData.MAIN_TYPE_CLERK, ItemData.CLERK_TYPE_AURA) or (ItemData.MAIN_TYPE_CUSTOMER, ItemData.CUSTOMER_TYPE_AURA));

    /// <summary>Why the item can't be used here and now; null if it can.</summary>
    private static string GetRefusal(ItemData item)
    {
        var player = apdat_.player_;
        // The player's check is made only for items that last, and its codes 1 and 2 come before
        // the other reasons. Points may fill the store exactly: with a maximum of 100 and an item
        // worth 5, 95 passes and 96 is refused.
        return (Lasts(item) ? player.AddCheckUseItem(item) : 0) switch
        {
            1 => "これ以上発動できません",
            2 => "同じ効果が発動中です",
            _ when item.IsGachaTicket() => "ガチャ婆のところへ<br>持っていこう",
            _ when item == ItemData.buildUpItem_ => "メイン画面で<br>施設 or 環境物を<br>タッチして使いましょう",
            _ when item == ItemData.GetPointItem() && player.GetResearchPoint() + item.effectValue_ > player.GetResearchPointMax() =>
                "魂ポイントの<br>最大を超えてしまいます",
            _ => null,
        };
    }

    /// <summary>Lets an item work on everybody whom it is for. False if it changed nothing.</summary>
    private static bool Work(ItemData item)
    {
        var player = apdat_.player_;
        // The healing case must stand before the general clerk case, which would otherwise give an
        // aura instead. More money for guests counts as success even if no guest is there, so that
        // item is spent all the same; the other cases with people need at least one. Kinds without
        // a case here report true and have no immediate effect.
        return (item.mainType_, item.subType_) switch
        {
            (ItemData.MAIN_TYPE_CLERK, ItemData.CLERK_TYPE_HP_HEAL) => ForWorkers(worker => !worker.IsPhysicalMax(), worker => worker.PhysicalChage()),
            (ItemData.MAIN_TYPE_CLERK, _) => ForWorkers(_ => true, worker => worker.AddAura()),
            (ItemData.MAIN_TYPE_CUSTOMER, ItemData.CUSTOMER_TYPE_AURA) => ForGuests(guest => guest.AddAura()),
            (ItemData.MAIN_TYPE_CUSTOMER, ItemData.CUSTOMER_TYPE_MONEY_UP) => ForGuests(FillPurse) || true,
            (ItemData.MAIN_TYPE_OTHER, ItemData.OTHER_TYPE_REGION_VIBRANCY) => CheerUp(player.GetPrefecture()),
            (ItemData.MAIN_TYPE_OTHER, ItemData.OTHER_TYPE_REGION_APPETITE) => MakeHungry(player.GetPrefecture()),
            (ItemData.MAIN_TYPE_OTHER, ItemData.OTHER_TYPE_SOUP_HEAL) => player.FillStoves(),
            _ => true,
        };
    }

    private static bool ForWorkers(Predicate<HumanClerk> needsIt, Action<HumanClerk> help)
    {
        // The workers are collected into an array before any is helped. A lazy query counted
        // afterwards would test needsIt again, find healed workers no longer in need and report
        // that nothing happened.
        HumanClerk[] workers =
        [
            .. apdat_.player_.GetShopMaps().SelectMany(map => map.stores_).Where(store => store.IsPlayerStore())
                .SelectMany(store => store.clerk_).Where(worker => needsIt(worker)),
        ];
        Array.ForEach(workers, help);
        return workers.Length > 0;
    }

    private static bool ForGuests(Action<HumanCustomer> help)
    {
        // Guests whose reviewer_ is 0 are left out, and don't count for the result either.
        HumanCustomer[] guests = [.. apdat_.humans_[AppData.HUMAN_CUSTOMER].Cast<HumanCustomer>().Where(guest => guest.reviewer_ != 0)];
        Array.ForEach(guests, help);
        return guests.Length > 0;
    }

    private static void FillPurse(HumanCustomer guest)
    {
        // Both amounts rise by the same budget, so what was already spent stays spent: 300 of 500
        // with a budget of 1000 becomes 1300 of 1500.
        int budget = guest.GetModel().GetShowParam(Customer.PARAM_BUDGET);
        (guest.haveMoney_, guest.haveMoneyMax_) = (guest.haveMoney_ + budget, guest.haveMoneyMax_ + budget);
    }

    private static bool CheerUp(Prefecture place)
    {
        // Success is measured by comparing before and after, so a value that doesn't rise gives
        // false and the item is kept. MakeHungry follows the same pattern.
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

    /// <summary>
    /// REGION_SHARE is a percentage and the division drops fractions: 100 gives 25, 20 gives 5, and
    /// 12 would give 3 but is raised to REGION_GAIN, 5.
    /// </summary>
    private static int GainOf(int most) => Math.Max(most * REGION_SHARE / 100, REGION_GAIN);
}
