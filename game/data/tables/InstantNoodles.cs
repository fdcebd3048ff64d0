namespace data;

/// <summary>Ready-made noodles.</summary>
public partial class InstantNoodles : BaseDataExt
{
    public string name_;
    public int stamina_, price_;

    /// <summary>0: on sale from the start.</summary>
    public sbyte firstArrivalOfGoods_;

    public int rare_, salePrice_, costPrice_;
    public int flavor_, texture_, thickType_, shapeType_;

    public NoodlesRecipe GetRecipe() => throw null;

    public string GetBoilTime() => GetBoilTime(thickType_);

    public static string GetBoilTime(int thickType) => throw null;

    public string GetParamThickStr() => NoodlesRecipe.GetThickStr(thickType_);

    public string GetParamShapeStr() => NoodlesRecipe.GetShapeStr(shapeType_);

    public override int ShopPrice() => price_;

    public override string GetName() => name_;

    public override int GetMaxNum() => 99;

    public override int GetFirstGetNum() => 0;

    public override int GetStockIntervalMax() => 0;

    public override void DrawIcon(Graphics g, float x, float y) => throw null;
}
