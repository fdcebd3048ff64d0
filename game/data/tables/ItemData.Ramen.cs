namespace data;

/// <summary>Items that change a bowl. They name its figures by the constants ITEM_PARAM_* of <see cref="RamenRecipe"/>.</summary>
public partial class ItemData
{
    public bool IsRamenItem() =>
        mainType_ == MAIN_TYPE_OTHER && subType_ is >= OTHER_TYPE_RAMEN_DIFFICULT_DOWN and <= OTHER_TYPE_RAMEN_CHARISMA_UP;

    /// <summary>The figure that it changes.</summary>
    public int GetRamenItemType() => throw null;

    /// <summary>What one piece does now, by chance.</summary>
    public int GetRamenEffect() => GetRamenEffect(GetRamenItemType());

    public int GetRamenEffect(int type) => throw null;

    public int GetRamenMainParamEffect(int type) => throw null;

    public int GetRamenParamEffect(int type) => throw null;

    /// <summary>The largest change, below 0 for items that lower their figure.</summary>
    public int GetRamenEffectLimit() => throw null;

    /// <summary>How far items may change the figure of this bowl, down and up; valid until the next call.</summary>
    public int[] GetRamenItemTypeLimit(RamenRecipe recipe) => throw null;
}
