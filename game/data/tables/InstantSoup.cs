namespace data;

/// <summary>A ready-made soup.</summary>
public partial class InstantSoup : BaseDataExt
{
    public string name_;
    public int stamina_, price_;

    /// <summary>0: on sale from the start.</summary>
    public sbyte firstArrivalOfGoods_;

    public int rare_, colorType_, salePrice_, costPrice_;

    /// <summary>The tastes, in the order of <see cref="SoupRecipe"/>.</summary>
    public int[] param_;

    /// <summary>The kind of soup: its strongest taste among the first four.</summary>
    public int GetFeatureIndex() => throw null;

    public SoupRecipe GetRecipe() => throw null;

    public override int ShopPrice() => price_;

    public override string GetName() => name_;

    public override int GetMaxNum() => 99;

    public override int GetFirstGetNum() => 0;

    public override int GetStockIntervalMax() => 0;

    public override void DrawIcon(Graphics g, float x, float y) => throw null;
}
