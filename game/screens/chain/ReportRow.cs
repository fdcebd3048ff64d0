namespace form;

/// <summary>A row of the monthly report: a shop, or one of its dishes.</summary>
/// <param name="Map">The shop's map; -1 for a rival's.</param>
/// <param name="Place">The shop's place on it, without rivals.</param>
/// <param name="Recipe">The dish of an own or a friend's shop.</param>
/// <param name="Dish">The dish of a rival's.</param>
public sealed record ReportRow(int Map, int Place, StoreInfo Store, RamenRecipe? Recipe = null, EnemyStoreModel.Menu? Dish = null)
{
    /// <summary>This month, for <see cref="Of"/>.</summary>
    public const int NOW = -1;

    public bool IsDish => Recipe != null || Dish != null;

    public string Name => Recipe?.name_ ?? Dish?.name_ ?? (Store.IsEnemyStore() ? Store.enemyInfo_.GetModel().name_ : Store.name_);

    public long Profit => Of(NOW) is var month ? month.Sales - month.Cost : 0;

    /// <summary>What a shop has left the player this month.</summary>
    public long Earnings => Store.IsEnemyStore() ? 0 : Profit;

    /// <summary>What came in, what it cost, and how many guests or bowls there were. What a friend sells is the player's, and the friend bears the costs.</summary>
    /// <param name="month">A month of the last year, from 0, or <see cref="NOW"/>.</param>
    public (long Sales, long Cost, int Count) Of(int month) => Store.IsFriendStore() ? Read(month) with { Cost = 0 } : Read(month);

    private (long Sales, long Cost, int Count) Read(int month) => (Recipe, Dish, month) switch
    {
        ({ } own, _, NOW) => (own.monthlySalePrice_, own.monthlyCostPrice_, own.monthlyBuyCount_),
        ({ } own, _, _) => (own.oldMonthlySalePrice_[month], own.oldMonthlyCostPrice_[month], own.oldMonthlyBuyCount_[month]),
        (_, { } dish, NOW) => (dish.monthlySalePrice_, dish.monthlyCostPrice_, dish.monthlyBuyCount_),
        (_, { } dish, _) => (dish.oldMonthlySalePrice_[month], dish.oldMonthlyCostPrice_[month], dish.oldMonthlyBuyCount_[month]),
        (_, _, NOW) => (Store.monthlyIncome_, Store.monthlyCostRamen_ + Store.monthlyCostClerk_, Store.monthlyGuestNum_),
        _ => (Store.oldMonthlyIncome_[month], Store.oldMonthlyCostRamen_[month] + Store.oldMonthlyCostClerk_[month], Store.oldMonthlyGuestNum_[month]),
    };

    /// <summary>All shops, or all dishes that they sell.</summary>
    public static List<ReportRow> List(bool dishes)
    {
        var player = AppData.GetInstance().player_;
        var rows = new List<ReportRow>();
        foreach (ShopMap map in player.GetShopMaps())
        {
            foreach (StoreInfo store in map.stores_)
            {
                int[] place = player.GetStoreIndex(store);
                var shop = new ReportRow(place[0], place[1], store);
                if (!dishes)
                {
                    rows.Add(shop);
                    continue;
                }
                foreach (EnemyStoreModel.Menu dish in store.enemyInfo_?.menu_ ?? [])
                {
                    rows.Add(shop with { Dish = dish });
                }
                foreach (RamenRecipe recipe in store.menu_)
                {
                    rows.Add(shop with { Recipe = recipe });
                }
            }
        }
        return rows;
    }

    /// <summary>Puts the largest profit first. The rows stay the same as long as nothing overtakes.</summary>
    public static void Sort(List<ReportRow> rows)
    {
        for (int i = 1; i < rows.Count; i++)
        {
            for (int j = i; j > 0 && rows[j - 1].Profit < rows[j].Profit; j--)
            {
                (rows[j - 1], rows[j]) = (rows[j], rows[j - 1]);
            }
        }
    }
}
