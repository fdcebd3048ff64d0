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
    public int GetFeatureIndex() => SoupRecipe.GetFeatureIndex(param_);

    public SoupRecipe GetRecipe()
    {
        var soup = new SoupRecipe(0) { modelID_ = id_ };
        for (var i = 0; i < param_.Length; i++)
        {
            soup.AddParam(i, param_[i]);
        }
        soup.color_[colorType_] = 100;
        return soup;
    }

    public override int ShopPrice() => price_;

    public override string GetName() => name_;

    public override int GetMaxNum() => 99;

    public override int GetFirstGetNum() => 0;

    public override int GetStockIntervalMax() => 0;

    public override void DrawIcon(Graphics g, float x, float y) => InstantNoodles.DrawIcon(g, x, y, 1, rare_);

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        stamina_ = sa.GetInt();
        price_ = sa.GetInt();
        firstArrivalOfGoods_ = sa.GetByte();
        _ = sa.GetInt();
        rare_ = sa.GetInt();
        colorType_ = sa.GetInt();
        salePrice_ = sa.GetInt();
        costPrice_ = sa.GetInt();
        param_ = sa.GetIntArray();
    }

    public override void NewGame()
    {
        base.NewGame();
        stockFlag_ = (sbyte)(firstArrivalOfGoods_ == 0 ? 0 : 1);
    }
}
