namespace game;

/// <summary>What happens when a guest buys.</summary>
public partial class StoreInfo
{
    /// <summary>The chance in percent that the guest takes the favourite; the next ones get half of it each, down to the last.</summary>
    private const int FIRST_CHOICE = 60, LAST_CHOICE = 5;

    /// <summary>A shop is too dear when so many guests a month can't pay for any bowl, and so many times as many as can.</summary>
    private const int MISSED_SALES = 8, MISSED_RATIO = 4;

    /// <summary>Months until the player hears again of a shop about which he has done nothing.</summary>
    private const int REMINDER = 3;

    /// <summary>A branch with fewer guests in a month is quiet.</summary>
    private const int QUIET = 12;

    private static (RamenRecipe Recipe, int Rating)[] choice_ = new (RamenRecipe, int)[4];

    private int missedSales_, dearMonths_;

    /// <summary>The soup that guests miss most here, and for how many quiet months already.</summary>
    private (int Soup, int Months) missed_;

    /// <summary>Last month hardly anybody could pay for any bowl.</summary>
    public bool IsTooDear => dearMonths_ > 0;

    /// <summary>A guest chooses a bowl and pays.</summary>
    /// <returns>The place of the bowl on the menu.</returns>
    public int SellRamen(HumanCustomer c)
    {
        monthlyGuestNum_++;
        return IsEnemyStore() ? SellRivalDish(c) : SellRecipe(c, ChooseRecipe(c));
    }

    /// <summary>
    /// True if since the month began more people have gone away from the prices than have eaten, or if nobody here could pay for any bowl. The player hears
    /// it now, and not once more tonight.
    /// </summary>
    public bool TellOfPrices()
    {
        bool isDear = missedSales_ > Math.Max(monthlyGuestNum_, 2) || menu_.All(Opinion.IsTooDear);
        dearMonths_ = isDear ? 1 : dearMonths_;
        return isDear;
    }

    /// <summary>Every bowl is too dear for a guest. Whoever has spent money elsewhere says nothing about the prices here.</summary>
    public void MissSale(HumanCustomer c) => missedSales_ += c.haveMoney_ >= c.haveMoneyMax_ ? 1 : 0;

    /// <summary>Ends a month's count of missed sales.</summary>
    /// <param name="mayTell">False when the player hears of another shop: this one waits for its turn.</param>
    /// <returns>Whether the player should hear that nearly everybody finds the shop too dear.</returns>
    public bool CloseMissedSales(bool mayTell)
    {
        bool isDear = IsPlayerStore() && missedSales_ >= MISSED_SALES && missedSales_ > MISSED_RATIO * monthlyGuestNum_;
        dearMonths_ = !isDear ? 0 : mayTell ? dearMonths_ + 1 : dearMonths_;
        missedSales_ = 0;
        return mayTell && dearMonths_ % REMINDER == 1;
    }

    /// <summary>
    /// Ends a month in which a branch had guests. Its first month says nothing, since it may have opened late. Whoever leaves the menu as it is hears of the
    /// same soup once more, and then once a year. Where nobody can pay for any bowl, another soup wouldn't help.
    /// </summary>
    /// <returns>The kind of soup that would bring more of them, if the player should hear of it; else -1.</returns>
    public int CloseQuietMonth()
    {
        int missing = FindMissingSoup();
        missed_ = missing == missed_.Soup ? missed_ : (missing, 0);
        bool isQuiet = monthlyGuestNum_ < QUIET && GetMissingStaff() == null && oldMonthlyGuestNum_.Max() is > 0 and var best && monthlyGuestNum_ <= best
            && !IsTooDear && !menu_.All(Opinion.IsTooDear);
        missed_.Months += isQuiet ? 1 : 0;
        return isQuiet && (missed_.Months == 1 + REMINDER || missed_.Months % 12 == 1) ? missing : -1;
    }

    /// <summary>A guest buys a side dish, a drink or an extra topping.</summary>
    public void SellSideMenu(HumanCustomer human, CookMaterial cm)
    {
        switch (cm)
        {
            case SideMenu side:
                human.sideTicket_.AddElement(new HumanCustomer.SideTicket(human, side.id_));
                side.AddMonthlyReport();
                Pay(human, side);
                break;
            case ToppingMaterial topping:
                RamenTicket ticket = human.Ticket;
                ticket.toppings_ = [.. ticket.toppings_ ?? [], topping.id_];
                ticket.addToppinng_.AddElement(topping);
                topping.AddMonthlyReport();
                Pay(human, topping);
                for (int i = 0; i < ticket.param_.Length; i++)
                {
                    ticket.param_[i] = Math.Max(ticket.param_[i] + topping.GetParam(i), 0);
                }
                break;
        }
    }

    private int SellRivalDish(HumanCustomer c)
    {
        int index = Lib.Random(Rival.menu_.Size());
        EnemyStoreModel.Menu dish = Rival.menu_.ElementAt(index);
        dish.AddMonthlyReport();
        monthlyIncome_ += dish.price_;
        monthlyCostRamen_ += dish.price_ / 4;
        c.haveMoney_ = Math.Max(c.haveMoney_ - dish.price_, 0);
        c.Ticket.SetTicketInfo(dish, index);
        return index;
    }

    private int SellRecipe(HumanCustomer c, RamenRecipe recipe)
    {
        int price = recipe.GetSalePrice(), index = menu_.IndexOf(recipe);
        apdat_.player_.SetTakingInfo(this, recipe);
        apdat_.player_.AddMoney(Player.MONEY_TYPE_SALE, price);
        apdat_.frmGame_?.FlyToPurse(c, price);
        apdat_.player_.count_[Player.COUNT_GUEST_NUM]++;
        apdat_.player_.AddStaminaExp(c.GetModel().lv_ / 4);
        recipe.buyCount_++;
        recipe.seasonCount_++;
        monthlyIncome_ += price;
        monthlyCostRamen_ += recipe.GetCostPrice();
        recipe.AddMonthlyReport();
        c.haveMoney_ = Math.Max(c.haveMoney_ - price, 0);
        c.Ticket.SetTicketInfo(recipe, index);
        return index;
    }

    private void Pay(HumanCustomer human, CookMaterial item)
    {
        monthlyIncome_ += item.GetSalePrice();
        monthlyCostRamen_ += item.GetCostPrice();
        human.haveMoney_ = Math.Max(human.haveMoney_ - item.GetSalePrice(), 0);
        apdat_.player_.SetTakingInfo(this, item);
        apdat_.player_.AddMoney(Player.MONEY_TYPE_SALE, item.GetSalePrice());
        apdat_.frmGame_?.FlyToPurse(human, item.GetSalePrice());
    }

    /// <summary>The better a bowl is to the guest's liking, the likelier it is taken. Critics take the first one.</summary>
    private RamenRecipe ChooseRecipe(HumanCustomer c)
    {
        if (c.reviewer_ == 0 && apdat_.player_.GetEntryReview() != null)
        {
            return menu_.ElementAt(0);
        }
        int budget = c.haveMoney_ + ((c.GetUnderChip() as ShopChip)?.store_?.parts_?.GetTableCompatiAddMoney() ?? 0);
        int count = RankRecipes(c, budget);
        if (count == 0)
        {
            count = RankRecipes(c, int.MaxValue);
        }
        int chance = FIRST_CHOICE;
        for (int i = 0; i < count * 1000; i++)
        {
            if (Lib.Chance(chance))
            {
                return choice_[i % count].Recipe;
            }
            chance = chance > 9 ? chance / 2 : LAST_CHOICE;
        }
        return menu_.ElementAt(0);
    }

    /// <summary>Puts the bowls that cost no more than the budget in order, the best first.</summary>
    private int RankRecipes(HumanCustomer c, int budget)
    {
        if (choice_.Length < menu_.Size())
        {
            choice_ = new (RamenRecipe, int)[menu_.Size()];
        }
        int count = 0;
        foreach (RamenRecipe recipe in menu_)
        {
            if (recipe.GetSalePrice() <= budget)
            {
                choice_[count++] = (recipe, c.RatingMenu(recipe));
            }
        }
        for (int i = 0; i < count; i++)
        {
            for (int j = count - 1; j > i; j--)
            {
                if (choice_[j].Rating > choice_[i].Rating)
                {
                    (choice_[i], choice_[j]) = (choice_[j], choice_[i]);
                }
            }
        }
        return count;
    }
}
