namespace game;

/// <summary>Where a clerk finds the next job, the soup, and whether the shop can serve.</summary>
public partial class StoreInfo
{
    /// <summary>The jobs for which <see cref="GetAvailableEquipChip"/> finds equipment.</summary>
    public const int AVAILABLE_EQUIP_ADD_BOILE = 0;
    public const int AVAILABLE_EQUIP_COMPLETE_BOIL = 1;
    public const int AVAILABLE_EQUIP_SOUP_STOVE = 2;
    public const int AVAILABLE_EQUIP_EMPTY_WORKTOP = 3;
    public const int AVAILABLE_EQUIP_COMPLETED_WAITING = 4;
    public const int AVAILABLE_EQUIP_CARRY_RAMEN = 5;
    public const int AVAILABLE_EQUIP_WASH_BOWL = 6;
    public const int AVALIABLE_EQUIP_DRINK = 7;
    public const int AVALIABLE_EQUIP_FOOD = 8;
    public const int AVALIABLE_EQUIP_FOOD_COMPLETED = 9;

    /// <summary>By job, the type of equipment and when it will do.</summary>
    private static readonly (int Type, Predicate<ShopChip.Equip> IsFit)[] jobs_ =
    [
        (StoreEquip.TYPE_BOIL, equip => equip.AddNoodlesCheck()),
        (StoreEquip.TYPE_BOIL, HasBoiled),
        (StoreEquip.TYPE_STOVE, _ => true),
        (StoreEquip.TYPE_WORKTOP, IsCleared),
        (StoreEquip.TYPE_WORKTOP, HasUnfinished),
        (StoreEquip.TYPE_WORKTOP, HasFinished),
        (StoreEquip.TYPE_WORKTOP, equip => equip.emptyBowl_ > 0),
        (StoreEquip.TYPE_DRINK, _ => true),
        (StoreEquip.TYPE_FOOD, _ => true),
        (StoreEquip.TYPE_FOOD, equip => !equip.sideOrder_.IsEmpty()),
    ];

    private readonly CacheArray<ShopChip> chipCache_ = new();

    /// <summary>What the equipment had to do when the step began.</summary>
    private Chores chores_ = Chores.All;

    public bool MayHave(Chores chore) => (chores_ & chore) != 0;

    /// <summary>Whether anything may be to do, in the kitchen or for the guests.</summary>
    public bool HasChores => chores_ != Chores.None || order_.Size() > 0 || mayHaveEmptyBowls_;

    /// <summary>The cells whose equipment is free and fit for a job, until the next call.</summary>
    public CacheArray<ShopChip> GetAvailableEquipChip(int state)
    {
        chipCache_.RemoveAllElements();
        if (!Lib.CheckLength(jobs_, state))
        {
            return chipCache_;
        }
        (int type, Predicate<ShopChip.Equip> isFit) = jobs_[state];
        foreach (ShopChip chip in equipChips_)
        {
            ShopChip.Equip equip = chip.Equipment;
            if (equip.GetModelType() == type && equip.Available() && isFit(equip))
            {
                chipCache_.Add(chip);
            }
        }
        return chipCache_;
    }

    /// <summary>Any of them, or null.</summary>
    public ShopChip? GetAvaliableEquipChip(int state)
    {
        CacheArray<ShopChip> chips = GetAvailableEquipChip(state);
        return chips.Count == 0 ? null : chips[Lib.Random(chips.Count)];
    }

    /// <summary>The boiler with the most room for noodles.</summary>
    public ShopChip? GetAddBoileChip() => FindBest(AVAILABLE_EQUIP_ADD_BOILE, equip => equip.GetEmptyNoodlesNum());

    /// <summary>The boiler whose noodles have been done the longest.</summary>
    public ShopChip? GetCompleteBoilChip() =>
        FindBest(AVAILABLE_EQUIP_COMPLETE_BOIL, equip => Most(equip, place => IsBoiled(place) ? place.count_ : -1));

    /// <summary>The stove with the fullest pot.</summary>
    public ShopChip? GetSoupStoveChip() => FindBest(AVAILABLE_EQUIP_SOUP_STOVE, equip => Most(equip, place => place.count_));

    public ShopChip? GetEmptyWorktopChip() => GetAvaliableEquipChip(AVAILABLE_EQUIP_EMPTY_WORKTOP);

    /// <summary>A worktop with a bowl to finish.</summary>
    public ShopChip? GetCompletedWaitingChip() => GetAvaliableEquipChip(AVAILABLE_EQUIP_COMPLETED_WAITING);

    /// <summary>A worktop with a bowl to serve.</summary>
    public ShopChip? GetCarryRamenChip() => GetAvaliableEquipChip(AVAILABLE_EQUIP_CARRY_RAMEN);

    public ShopChip? GetDrinkChip() => GetAvaliableEquipChip(AVALIABLE_EQUIP_DRINK);

    public ShopChip? GetSideFoodChip() => GetAvaliableEquipChip(AVALIABLE_EQUIP_FOOD);

    /// <summary>A machine with a side dish to serve.</summary>
    public ShopChip? GetSideFoodCompleted() => GetAvaliableEquipChip(AVALIABLE_EQUIP_FOOD_COMPLETED);

    public bool IsSoupOut() => !AnyPot(pot => pot.count_ > 0);

    public bool IsSoupFullMax() => !AnyPot(pot => pot.count_ < pot.GetCountMax());

    /// <summary>A stove with a pot that could hold more, or null.</summary>
    public ShopChip? GetSoupChargeChip()
    {
        foreach (ShopChip chip in equipChips_)
        {
            ShopChip.Equip equip = chip.Equipment;
            if (equip.GetModelType() == StoreEquip.TYPE_STOVE && Any(equip, pot => pot.count_ < pot.GetCountMax()))
            {
                return chip;
            }
        }
        return null;
    }

    /// <summary>Fills all pots.</summary>
    public void SoupCharge()
    {
        foreach (ShopChip chip in equipChips_)
        {
            if (chip.Equipment.GetModelType() == StoreEquip.TYPE_STOVE)
            {
                foreach (ShopChip.Equip.Obj pot in chip.Equipment.objects_)
                {
                    pot.count_ = pot.GetCountMax();
                }
            }
        }
    }

    /// <summary>Whether the shop can serve now.</summary>
    public bool IsStopAt(bool soupCheck)
    {
        foreach (HumanClerk clerk in clerk_)
        {
            if (clerk.GetFirstScript()?[0] == HumanClerk.SCR_CREATE_SOUP)
            {
                return false;
            }
        }
        return IsSetMenu() && !clerk_.IsEmpty() && (!soupCheck || !IsSoupOut());
    }

    /// <summary>How hard a bowl is on this menu, in the shop's own crockery, wherever it is now.</summary>
    public int GetDifficult(RamenRecipe recipe)
    {
        var menu = recipe.parent_;
        recipe.parent_ = this;
        int difficulty = recipe.GetDifficult();
        recipe.parent_ = menu;
        return difficulty;
    }

    /// <summary>The first cook who can't make a bowl, or null.</summary>
    public HumanClerk? CheckDifficult(RamenRecipe recipe)
    {
        HumanClerk? found = null;
        recipe.difficultTmp_ = GetDifficult(recipe);
        foreach (HumanClerk clerk in clerk_)
        {
            if (MakesRamen(clerk) && clerk.clerk_.CheckDifficult(recipe))
            {
                found = clerk;
                break;
            }
        }
        recipe.difficultTmp_ = -1;
        return found;
    }

    /// <summary>Somebody in the kitchen can't cook a bowl that is as hard as this.</summary>
    public bool IsOvertaxedBy(int difficulty)
    {
        foreach (HumanClerk clerk in clerk_)
        {
            if (MakesRamen(clerk) && clerk.clerk_.IsOvertaxedBy(difficulty))
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>The first bowl on the menu that somebody in the kitchen can't cook, or null. The main screen asks in every frame.</summary>
    public RamenRecipe? FindTooDifficult()
    {
        foreach (RamenRecipe recipe in menu_)
        {
            if (CheckDifficult(recipe) != null)
            {
                return recipe;
            }
        }
        return null;
    }

    /// <summary>The first bowl on the menu that a cook can't make, or null.</summary>
    public RamenRecipe? CheckDifficult(HumanClerk clerk)
    {
        if (MakesRamen(clerk))
        {
            foreach (RamenRecipe recipe in menu_)
            {
                if (clerk.clerk_.CheckDifficult(recipe))
                {
                    return recipe;
                }
            }
        }
        return null;
    }

    private static bool IsBoiled(ShopChip.Equip.Obj basket) => basket.ticket_?.state_ == RamenTicket.STATE_BOIL_END && basket.step_ == 1;

    private static bool HasBoiled(ShopChip.Equip equip) => Any(equip, static basket => IsBoiled(basket));

    private static bool IsCleared(ShopChip.Equip equip) => !Any(equip, static place => place.step_ != 0 || place.ticket_ != null);

    private static bool HasUnfinished(ShopChip.Equip equip) =>
        Any(equip, static place => place.ticket_ != null && place.ticket_.state_ != RamenTicket.STATE_COMPLETE);

    private static bool HasFinished(ShopChip.Equip equip) => Any(equip, static place => place.ticket_?.state_ == RamenTicket.STATE_COMPLETE);

    private static bool Any(ShopChip.Equip equip, Predicate<ShopChip.Equip.Obj> judge)
    {
        foreach (ShopChip.Equip.Obj place in equip.objects_)
        {
            if (judge(place))
            {
                return true;
            }
        }
        return false;
    }

    private static int Most(ShopChip.Equip equip, Func<ShopChip.Equip.Obj, int> value)
    {
        int most = -1;
        foreach (ShopChip.Equip.Obj place in equip.objects_)
        {
            most = Math.Max(most, value(place));
        }
        return most;
    }

    /// <summary>The free equipment for a job that is worth the most; the first of several.</summary>
    private ShopChip? FindBest(int state, Func<ShopChip.Equip, int> value)
    {
        CacheArray<ShopChip> chips = GetAvailableEquipChip(state);
        ShopChip? best = null;
        int most = int.MinValue;
        for (int i = 0; i < chips.Count; i++)
        {
            if (value(chips[i].Equipment) is var worth && worth > most)
            {
                (best, most) = (chips[i], worth);
            }
        }
        return best;
    }

    private bool AnyPot(Predicate<ShopChip.Equip.Obj> judge)
    {
        foreach (ShopChip chip in equipChips_)
        {
            if (chip.store_?.equip_ is { } equip && equip.GetModelType() == StoreEquip.TYPE_STOVE && Any(equip, judge))
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>Cooks for side dishes make ramen only where nobody else does.</summary>
    private bool MakesRamen(HumanClerk clerk) => !IsEnemyStore() && clerk.Job.IsCooking && (clerk.Job == Job.Ramen || !HasRamenCook());

    private bool HasRamenCook()
    {
        foreach (HumanClerk clerk in clerk_)
        {
            if (clerk.Job == Job.Ramen)
            {
                return true;
            }
        }
        return false;
    }
}
