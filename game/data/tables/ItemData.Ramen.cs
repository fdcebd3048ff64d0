namespace data;

/// <summary>Items that change a bowl. They name its figures by the constants ITEM_PARAM_* of <see cref="RamenRecipe"/>.</summary>
public partial class ItemData
{
    /// <summary>The figures that the kinds of recipe items change.</summary>
    private static readonly int[] FIGURES =
    [
        RamenRecipe.ITEM_PARAM_DIFFICULT, RamenRecipe.ITEM_PARAM_SALE_PRICE, RamenRecipe.ITEM_PARAM_SALE_PRICE,
        RamenRecipe.ITEM_PARAM_TASTE, RamenRecipe.ITEM_PARAM_CHARM, RamenRecipe.ITEM_PARAM_COST_PRICE,
        RamenRecipe.ITEM_PARAM_DEPTH, RamenRecipe.ITEM_PARAM_FLAVOR, RamenRecipe.ITEM_PARAM_VOLUME,
        RamenRecipe.ITEM_PARAM_VOLUME, RamenRecipe.ITEM_PARAM_CHARISMA,
    ];

    private static readonly int[] limits_ = new int[2];

    public bool IsRamenItem() =>
        mainType_ == MAIN_TYPE_OTHER && subType_ is >= OTHER_TYPE_RAMEN_DIFFICULT_DOWN and <= OTHER_TYPE_RAMEN_CHARISMA_UP;

    /// <summary>The figure that it changes.</summary>
    public int GetRamenItemType() => IsRamenItem() ? FIGURES[subType_ - OTHER_TYPE_RAMEN_DIFFICULT_DOWN] : 0;

    /// <summary>What one piece does now, by chance.</summary>
    public int GetRamenEffect() => GetRamenEffect(GetRamenItemType());

    public int GetRamenEffect(int type) => IsRamenItem() && GetRamenItemType() == type ? Signed(Lib.GetRand(ramenEffect_)) : 0;

    public int GetRamenMainParamEffect(int type) => type switch
    {
        RamenRecipe.MAIN_PARAM_TASTE => GetRamenEffect(RamenRecipe.ITEM_PARAM_TASTE),
        RamenRecipe.MAIN_PARAM_CHARM => GetRamenEffect(RamenRecipe.ITEM_PARAM_CHARM),
        RamenRecipe.MAIN_PARAM_DIFFICULT => GetRamenEffect(RamenRecipe.ITEM_PARAM_DIFFICULT),
        RamenRecipe.MAIN_PARAM_SALE_PRICE => GetRamenEffect(RamenRecipe.ITEM_PARAM_SALE_PRICE),
        RamenRecipe.MAIN_PARAM_COST_PRICE => GetRamenEffect(RamenRecipe.ITEM_PARAM_COST_PRICE),
        _ => 0,
    };

    public int GetRamenParamEffect(int type) => type is >= RamenRecipe.PARAM_DEPTH and <= RamenRecipe.PARAM_CHARISMA
        ? GetRamenEffect(RamenRecipe.ITEM_PARAM_DEPTH + type)
        : 0;

    /// <summary>The largest change, below 0 for items that lower their figure.</summary>
    public int GetRamenEffectLimit() => mainType_ == MAIN_TYPE_OTHER ? Signed(ramenEffectMax_) : -1;

    /// <summary>How far items may change the figure of this bowl, down and up; valid until the next call.</summary>
    public int[] GetRamenItemTypeLimit(RamenRecipe recipe)
    {
        var type = GetRamenItemType();
        Array.Clear(limits_);
        foreach (var item in apdat_.itemList_)
        {
            if (item.IsRamenItem() && item.GetRamenItemType() == type)
            {
                var limit = item.GetRamenEffectLimit();
                limits_[limit > 0 ? 1 : 0] = limit;
            }
        }
        // Toppings keep their price, whatever the rest costs: below that nothing changes any more.
        limits_[0] = Math.Max(limits_[0], Math.Max(GetParamWith(recipe, type, -RamenRecipe.GetMaxParam()), 10) - GetParamWith(recipe, type, 0));
        return limits_;
    }

    /// <summary>Whether any number of them would still change the bowl.</summary>
    public bool Changes(RamenRecipe recipe)
    {
        int type = GetRamenItemType(), now = recipe.itemParam_[type][0];
        int[] limits = GetRamenItemTypeLimit(recipe);
        return GetParamWith(recipe, type, GetRamenEffectLimit() > 0 ? Math.Max(limits[1], now) : Math.Min(limits[0], now)) != recipe.GetItemParam(type);
    }

    /// <summary>As many as surely change the bowl, even if each does its best; more could be thrown away.</summary>
    public int GetMostOnRamen(RamenRecipe recipe)
    {
        int[] limits = GetRamenItemTypeLimit(recipe);
        int now = recipe.itemParam_[GetRamenItemType()][0], room = GetRamenEffectLimit() > 0 ? limits[1] - now : now - limits[0];
        return Math.Max((room - 1) / Math.Max(ramenEffect_[1], 1) + 1, 1);
    }

    /// <summary>Uses some of them up on a bowl, as far as its figure can be changed, and answers by how much that was.</summary>
    public int UseOnRamen(RamenRecipe recipe, int count)
    {
        int type = GetRamenItemType(), before = recipe.GetItemParam(type);
        int[] change = recipe.itemParam_[type], limits = GetRamenItemTypeLimit(recipe);
        // What already lies beyond a limit stays there, unless it comes nearer. Where that makes no difference it counts from the limit.
        int was = GetParamWith(recipe, type, limits[0]) == before ? Math.Max(change[0], limits[0]) : change[0];
        int now = was, low = Math.Min(limits[0], was), high = Math.Max(limits[1], was);
        for (int i = 0; i < count && now >= low && now <= high; i++)
        {
            now += GetRamenEffect();
        }
        Add(-count);
        change[0] = Math.Clamp(now, low, high);
        if (recipe.GetItemParam(type) == before)
        {
            change[0] = was;
        }
        return change[0] - was;
    }

    private int Signed(int change) => subType_ is OTHER_TYPE_RAMEN_DIFFICULT_DOWN or OTHER_TYPE_RAMEN_SALE_PRICE_DOWN
        or OTHER_TYPE_RAMEN_COST_DOWN or OTHER_TYPE_RAMEN_VOLUME_DOWN ? -change : change;

    /// <summary>What the figure would be if items had changed it by so much.</summary>
    private static int GetParamWith(RamenRecipe recipe, int type, int changed)
    {
        var change = recipe.itemParam_[type];
        var was = change[0];
        change[0] = changed;
        var value = recipe.GetItemParam(type);
        change[0] = was;
        return value;
    }
}
