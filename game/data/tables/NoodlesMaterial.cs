namespace data;

/// <summary>A flour or a brine to make noodles from.</summary>
public partial class NoodlesMaterial : CookMaterial
{
    public const int PARAM_FLAVOR = 0;
    public const int PARAM_TEXTURE = 1;
    public const int PARAM_STABILITY = 2;
    public const int PARAM_WIDTH = 3;
    public const int PARAM_END = 4;

    public const int TYPE_WHEAT = 0;
    public const int TYPE_BRINE = 1;

    public const int ALL_TYPE_SALE_PRICE = 0;
    public const int ALL_TYPE_COST_PRICE = 1;
    public const int ALL_TYPE_FLAVOR = 2;
    public const int ALL_TYPE_TEXTURE = 3;
    public const int ALL_TYPE_STABILITY = 4;
    public const int ALL_TYPE_WIDTH = 5;
    public const int ALL_TYPE_END = 6;

    public const string NO_USE = "使用しない";

    public static readonly string[] PARAM_LIST = ["風味", "コシ", "アタリ率", "ボーナス"];
    public static readonly string[] ALL_TYPE_LIST = ["販売価格", "材料費", "風味", "コシ", "アタリ率", "ぶれ幅"];

    public float stamina_;
    public int type_;

    /// <summary>Per property {at level 1, where the levels lead}.</summary>
    public int[][] defParam_ = [];

    /// <summary>How many bonus cells a brine marks: {least, most}.</summary>
    public int[] brineGetPoint_ = [];

    /// <summary>The shape that a brine gives to noodles.</summary>
    public int brineShape_;

    public int GetParam(int type) => type is PARAM_FLAVOR or PARAM_TEXTURE
        ? GetQuality(defParam_[type])
        : GetLvParam(defParam_[type][0], defParam_[type][1]);

    public int[] GetAllParam() => [.. Enumerable.Range(0, defParam_.Length).Select(GetParam)];

    public int GetAllTypeParam(int type) => type switch
    {
        ALL_TYPE_SALE_PRICE => GetSalePrice(),
        ALL_TYPE_COST_PRICE => GetCostPrice(),
        < ALL_TYPE_END => GetParam(type - ALL_TYPE_FLAVOR),
        _ => 0,
    };

    public override int GetStockIntervalMax() => CalStockIntervalMax(rare_);

    public static int CalStockIntervalMax(int rare)
    {
        var interval = 0;
        for (var part = 12 * (rare + 1); part > 0; part /= 3)
        {
            interval += part;
        }
        return interval;
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        _ = sa.GetString();
        stamina_ = sa.GetFloat();
        firstGet_ = sa.GetInt();
        rare_ = sa.GetInt();
        type_ = sa.GetInt();
        _ = (sa.GetInt(), sa.GetInt());
        LoadPrices(sa);
        defParam_ = sa.GetDoubleArray();
        _ = sa.GetInt();
        brineGetPoint_ = sa.GetIntArray();
        brineShape_ = sa.GetInt();
    }

    protected override bool HasSale() => apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_NOODLES_SALE);
}
