namespace data;

/// <summary>Ready-made noodles.</summary>
public partial class InstantNoodles : BaseDataExt
{
    private const int SEB_READY_MADE = 215;

    private static readonly string[] BOIL_TIMES = ["最速", "短い", "普通", "長い", "最長"];

    public string name_;
    public int stamina_, price_;

    /// <summary>0: on sale from the start.</summary>
    public sbyte firstArrivalOfGoods_;

    public int rare_, salePrice_, costPrice_;
    public int flavor_, texture_, thickType_, shapeType_;

    public NoodlesRecipe GetRecipe() => new()
    {
        modelID_ = id_,
        flavor_ = flavor_,
        texture_ = texture_,
        thickType_ = thickType_,
        shapeType_ = shapeType_,
    };

    public string GetBoilTime() => GetBoilTime(thickType_);

    public static string GetBoilTime(int thickType) => BOIL_TIMES[Lib.CheckLength(BOIL_TIMES, thickType) ? thickType : 0];

    public string GetParamThickStr() => NoodlesRecipe.GetThickStr(thickType_);

    public string GetParamShapeStr() => NoodlesRecipe.GetShapeStr(shapeType_);

    public override int ShopPrice() => price_;

    public override string GetName() => name_;

    public override int GetMaxNum() => 99;

    public override int GetFirstGetNum() => 0;

    public override int GetStockIntervalMax() => 0;

    public override void DrawIcon(Graphics g, float x, float y) => DrawIcon(g, x, y, 0, rare_);

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        stamina_ = sa.GetInt();
        price_ = sa.GetInt();
        firstArrivalOfGoods_ = sa.GetByte();
        _ = sa.GetInt();
        rare_ = sa.GetInt();
        salePrice_ = sa.GetInt();
        costPrice_ = sa.GetInt();
        flavor_ = sa.GetInt();
        texture_ = sa.GetInt();
        _ = sa.GetInt();
        thickType_ = sa.GetInt();
        shapeType_ = sa.GetInt();
    }

    public override void NewGame()
    {
        base.NewGame();
        stockFlag_ = (sbyte)(firstArrivalOfGoods_ == 0 ? 0 : 1);
    }

    /// <summary>Draws the icon of a ready-made product: 0 noodles, 1 a soup.</summary>
    internal static void DrawIcon(Graphics g, float x, float y, int kind, int rare)
    {
        apdat_.resWindow_.DrawSeb(g, x, y, SEB_READY_MADE, kind);
        apdat_.resWindow_.DrawSeb(g, x, y + 15, RESWINDOW_SEB_RARE_STAR);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_MINI, rare, (int)x + 21, (int)y + 15, 0, Graphics.ANCHOR_RIGHT);
    }
}
