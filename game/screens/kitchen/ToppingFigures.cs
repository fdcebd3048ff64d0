namespace form;

/// <summary>The figures of a bowl that toppings change, numbered as in <see cref="ToppingGains"/>, and how they were graded when the first was laid.</summary>
/// <param name="team">Is to cook it at an event, or null.</param>
internal sealed class ToppingFigures(RamenRecipe bowl, Vector<Clerk>? team)
{
    /// <summary>The five at the left. The grade is counted as a main value of the bowl; -1 for none.</summary>
    public static readonly (string Name, int Figure, int Grade)[] Main =
    [
        ("価格", RamenRecipe.ITEM_PARAM_SALE_PRICE, RamenRecipe.MAIN_PARAM_SALE_PRICE), ("味", RamenRecipe.ITEM_PARAM_TASTE, RamenRecipe.MAIN_PARAM_TASTE),
        ("魅力", RamenRecipe.ITEM_PARAM_CHARM, RamenRecipe.MAIN_PARAM_CHARM), ("難しさ", RamenRecipe.ITEM_PARAM_DIFFICULT, -1),
        ("材料費", RamenRecipe.ITEM_PARAM_COST_PRICE, -1),
    ];

    public static readonly (string Name, Icon Icon)[] Tastes = [("コク", Icon.CookingPot), ("香り", Icon.Aroma), ("ボリューム", Icon.Bowl), ("カリスマ", Icon.Star)];

    /// <summary>What was tried, on how many others, and what it would change.</summary>
    private (ToppingMaterial? Topping, int Laid) tried_;
    private int[] changes_ = [];

    public int this[int figure] => figure switch
    {
        RamenRecipe.ITEM_PARAM_DIFFICULT => bowl.GetDifficult(team),
        RamenRecipe.ITEM_PARAM_SALE_PRICE => bowl.GetSalePrice(),
        RamenRecipe.ITEM_PARAM_TASTE => bowl.GetTaste(false),
        RamenRecipe.ITEM_PARAM_CHARM => bowl.GetCharm(false),
        RamenRecipe.ITEM_PARAM_COST_PRICE => bowl.GetCostPrice(),
        _ => bowl.GetParam(figure - RamenRecipe.ITEM_PARAM_DEPTH, false),
    };

    /// <summary>What one more topping would change, without the pairs and skills that it may make. It is tried once.</summary>
    public int ChangeBy(ToppingMaterial topping, int figure)
    {
        if (tried_ != (topping, bowl.topping_.Size()))
        {
            int[] before = All();
            bowl.topping_.Add(new(topping.id_, 0, 0, 0, 1, 1));
            changes_ = Since(before);
            bowl.topping_.Remove(bowl.topping_.Size() - 1);
            tried_ = (topping, bowl.topping_.Size());
        }
        return changes_[figure];
    }

    public int[] All() => [.. Enumerable.Range(0, ToppingGains.SKILL_POINTS).Select(figure => this[figure])];

    /// <summary>How much more each figure is now.</summary>
    public int[] Since(int[] before)
    {
        tried_ = default;
        return [.. All().Zip(before, (now, was) => now - was)];
    }
}
