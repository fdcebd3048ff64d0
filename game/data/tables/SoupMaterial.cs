namespace data;

/// <summary>A soup ingredient: what it tastes of, how it boils, and what it goes with.</summary>
public partial class SoupMaterial : CookMaterial
{
    public const int TYPE_WATER = 0;
    public const int TYPE_VEGETABLES = 1;
    public const int TYPE_MEAT = 2;
    public const int TYPE_SEA_FOOD = 3;
    public const int TYPE_SEASONING = 4;
    public const int TYPE_ALL = 5;

    public const int COMBO_NO = 0;
    public const int COMBO_CHECK = 1;
    public const int COMBO_OK = 2;

    public const int ALL_TYPE_SALE_PRICE = 0;
    public const int ALL_TYPE_COST_PRICE = 1;
    public const int ALL_TYPE_END = 10;

    public const int DRAW_OPT_NONE = 0;
    public const int DRAW_OPT_DARK = 1;
    public const int DRAW_OPT_FLASH = 2;

    /// <summary>The names of prices and tastes, by the constants ALL_TYPE_*; the tastes begin at 2.</summary>
    public static readonly string[] ALL_TYPE_LIST = ["販売価格", "材料費", "醤油", "味噌", "豚骨", "塩", "魚介", "旨味", "香り", "コク"];

    /// <summary>The size that <see cref="DrawCenter"/> drew, as {0, 0, width, height}.</summary>
    public static readonly int[] bbox = new int[4];

    /// <summary>The word it gives to a soup's name.</summary>
    public string subName_ = "";

    public float stamina_;
    public int iconU_, iconV_, imgID_;

    /// <summary>Its <see cref="SoupBoilTime"/>.</summary>
    public int boilType_;

    /// <summary>The colour it gives to the soup, and how much of it.</summary>
    public int colorType_, colorRatio_;

    /// <summary>The kinds that pairings ask for.</summary>
    public int firstType_, secondType_;

    /// <summary>Per taste {at level 1, where the levels lead}.</summary>
    public int[][] defParam_ = [];

    public string explain_ = "";

    /// <summary>What the player knows of pairing it with each ingredient.</summary>
    public sbyte[] combo_ = [];

    /// <summary>A count of the soup list's.</summary>
    public int workNum_;

    public int GetParam(int type) => GetQuality(defParam_[type]);

    public int[] GetParams() => Array.ConvertAll(defParam_, GetQuality);

    public int GetAllTypeParam(int type) => type switch
    {
        ALL_TYPE_SALE_PRICE => GetSalePrice(),
        ALL_TYPE_COST_PRICE => GetCostPrice(),
        _ => GetParam(type - 2),
    };

    public int GetBoilParam(int type, int time) => (int)(Curve[time] * GetParam(type));

    public int[] GetBoilParams(int time)
    {
        var boiled = new int[defParam_.Length];
        for (var i = 0; i < boiled.Length; i++)
        {
            boiled[i] = GetBoilParam(i, time);
        }
        return boiled;
    }

    /// <summary>How it fares in the pot, from 0, the worst of its curve, to 4, the peak.</summary>
    public int GetBoilType(int time)
    {
        var factor = Curve[time];
        return factor switch
        {
            > 0 => factor == Curve.Max() ? 4 : 3,
            0 => 2,
            _ => factor == Curve.Min() ? 0 : 1,
        };
    }

    public override int GetStockIntervalMax() => NoodlesMaterial.CalStockIntervalMax(rare_);

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        subName_ = sa.GetString();
        stamina_ = sa.GetFloat();
        rare_ = sa.GetInt();
        LoadPrices(sa);
        firstGet_ = sa.GetInt();
        iconU_ = sa.GetInt();
        iconV_ = sa.GetInt();
        imgID_ = sa.GetInt();
        boilType_ = sa.GetInt();
        colorType_ = sa.GetInt();
        colorRatio_ = sa.GetInt();
        firstType_ = sa.GetInt();
        secondType_ = sa.GetInt();
        defParam_ = sa.GetDoubleArray();
        explain_ = sa.GetString();
    }

    public override void NewGame()
    {
        base.NewGame();
        combo_ = new sbyte[apdat_.soupMaterialList_?.Length ?? 0];
    }

    protected override void Transfer(SaveStream save)
    {
        base.Transfer(save);
        save.Bytes(ref combo_);
        if (save.Loading)
        {
            Array.Resize(ref combo_, apdat_.soupMaterialList_.Length);
        }
    }

    protected override bool HasSale() => apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_SOUP_SALE);

    private float[] Curve => apdat_.soupBoilTimeList_[boilType_].time_;
}
