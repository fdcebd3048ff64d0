namespace game;

/// <summary>The menu and the bowls.</summary>
public partial class StoreInfo
{
    public Vector<RamenRecipe> menu_ = new();

    /// <summary>Side dishes, drinks and extra toppings.</summary>
    public Vector<CookMaterial> sideMenu_ = new();

    /// <summary>The bowl for each kind of dish.</summary>
    public int[] bowlIndex_ = new int[4];

    /// <summary>The same as records.</summary>
    private readonly Bowl[] bowls_ = new Bowl[Bowl.TYPE_ALL];

    private readonly CacheArray<CookMaterial> enableSideMenuTmp_ = new();

    /// <summary>Puts a bowl on the menu; its sales count from now on, or go on if it had only been taken off.</summary>
    public void AddMenu(RamenRecipe recipe)
    {
        Plan(recipe);
        BeginSales(recipe);
        apdat_.player_?.ForgetAdvice(this);
    }

    /// <summary>Writes a bowl on the menu of a shop that isn't paid for yet. If that never opens, the bowl remembers where it was sold before.</summary>
    public void Plan(RamenRecipe recipe)
    {
        recipe.parent_ = this;
        menu_.AddElement(recipe);
    }

    /// <summary>The sales of a bowl on the menu count from now on.</summary>
    public void BeginSales(RamenRecipe recipe)
    {
        if (recipe.lastShop_ != this)
        {
            recipe.ResetMonthlyReport(-1);
        }
        recipe.lastShop_ = this;
    }

    /// <summary>So many bowls more have room on the menu.</summary>
    public int FreeLines => GetBaseModelData().menuNum_ - menu_.Size();

    public void AddSideMenu(CookMaterial item) => sideMenu_.AddElement(item);

    public bool IsSetMenu() => IsEnemyStore() ? !enemyInfo_.menu_.IsEmpty() : !menu_.IsEmpty();

    /// <summary>Whether the guest can afford any bowl.</summary>
    public bool CheckBuyMenu(HumanCustomer c)
    {
        if (IsEnemyStore())
        {
            foreach (EnemyStoreModel.Menu dish in enemyInfo_.menu_)
            {
                if (dish.price_ <= c.haveMoney_)
                {
                    return true;
                }
            }
            return false;
        }
        foreach (RamenRecipe recipe in menu_)
        {
            if (recipe.GetSalePrice() <= c.haveMoney_)
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>The kind of soup that the menu lacks for most regulars; -1 when no bowl more, or in the place of another, would suit more of them.</summary>
    public int FindMissingSoup()
    {
        int[] fans = new int[SoupRecipe.PARAM_NAMES.Length];
        foreach (Customer guest in apdat_.player_.GetRegion().GetAllRegularCustomer())
        {
            fans[guest.ramen_[Customer.RAMEN_S_TYPE]]++;
        }
        int[] served = [.. menu_.Select(recipe => recipe.soup_.GetFeatureIndex())];
        int missing = Enumerable.Range(0, fans.Length).Except(served).MaxBy(soup => fans[soup]);
        bool hasRoom = FreeLines > 0 || served.Distinct().Count() < served.Length;
        return fans[missing] > (hasRoom ? 0 : served.Min(soup => fans[soup])) ? missing : -1;
    }

    /// <summary>What of the side menu can be had, until the next call.</summary>
    /// <param name="human">Only what this guest can afford; null for everything.</param>
    public CacheArray<CookMaterial> GetEnableSideMenu(HumanCustomer human, bool drinkOk)
    {
        enableSideMenuTmp_.RemoveAllElements();
        if (IsEnemyStore())
        {
            return enableSideMenuTmp_;
        }
        foreach (CookMaterial item in sideMenu_)
        {
            bool affordable = human == null || item.GetSalePrice() <= human.haveMoney_;
            if (affordable && CanMake(item) && (drinkOk || item is not SideMenu { mainType_: SideMenu.MAIN_TYPE_DRINK }))
            {
                enableSideMenuTmp_.Add(item);
            }
        }
        return enableSideMenuTmp_;
    }

    /// <summary>Whether everything on the side menu has its equipment.</summary>
    public bool SideMenuOk()
    {
        foreach (CookMaterial item in sideMenu_)
        {
            if (item is SideMenu side && !HasEquip(GetMachineFor(side)))
            {
                return false;
            }
        }
        return true;
    }

    /// <summary>The bowls by kind of dish. Pages keep them, so each shop has its own.</summary>
    public Bowl[] GetBowl()
    {
        for (int i = 0; i < bowls_.Length; i++)
        {
            bowls_[i] = apdat_.bowlList_[bowlIndex_[i]];
        }
        return bowls_;
    }

    public Bowl? GetBowl(RamenRecipe? recipe) => recipe == null ? null : GetBowl()[recipe.mainType_];

    public Bowl? GetBowl(RamenTicket? ticket) => ticket == null ? null : GetBowl()[ticket.mainType_];

    public Bowl GetRamenBowl() => apdat_.bowlList_[bowlIndex_[0]];

    /// <summary>How much the bowls' skills draw people in.</summary>
    public int GetRamenSkillInRatio()
    {
        int sum = 0;
        foreach (RamenRecipe recipe in menu_)
        {
            sum += recipe.GetSkillValue(RamenSkill.TYPE_COMING)[0];
        }
        return sum;
    }

    /// <summary>Whether a bowl on the menu can be studied.</summary>
    public bool IsAnalysTiming() => HasRecipe(recipe => recipe.IsAnalysis());

    public bool IsAnalysMax() => HasRecipe(recipe => recipe.IsAnalysisMax());

    /// <summary>Adds the toppings of all bowls to a list of {topping, count}.</summary>
    public void GetTakeTopping(Vector<int[]> list)
    {
        foreach (RamenRecipe recipe in menu_)
        {
            recipe.GetTakeTopping(list);
        }
    }

    public static int GetMachineFor(SideMenu side) => side.mainType_ == SideMenu.MAIN_TYPE_DRINK ? StoreEquip.TYPE_DRINK : StoreEquip.TYPE_FOOD;

    /// <summary>Side dishes and drinks need a machine, toppings don't.</summary>
    private bool CanMake(CookMaterial item) => item is not SideMenu side || IsSetEquip(GetMachineFor(side));

    /// <summary>
    /// A friend's own guests may have more money than those of the player's street. Here he takes less for all bowls, by the same share, if somebody couldn't
    /// pay for any.
    /// </summary>
    private void SuitGuests()
    {
        int[] prices = [.. menu_.Select(recipe => recipe.GetSalePrice())];
        int least = prices.DefaultIfEmpty().Min();
        int money = apdat_.player_.GetPrefecture().GetEnableCustomer().Select(guest => guest.GetShowParam(Customer.PARAM_BUDGET)).DefaultIfEmpty(least).Min();
        for (int i = 0; i < prices.Length && money < least; i++)
        {
            menu_.Get(i).LowerPrice((int)((long)prices[i] * money / least));
        }
    }

    private bool HasRecipe(Predicate<RamenRecipe> judge)
    {
        foreach (RamenRecipe recipe in menu_)
        {
            if (judge(recipe))
            {
                return true;
            }
        }
        return false;
    }
}
