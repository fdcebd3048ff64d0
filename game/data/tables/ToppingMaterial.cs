namespace data;

/// <summary>A topping: laid on bowls, or sold beside them.</summary>
public partial class ToppingMaterial : SoldMaterial
{
    public const int ROTATE_NONE = 0;
    public const int ROTATE_LR = 1;
    public const int ROTATE_ALL = 2;

    public int imgID_;

    /// <summary>The kind that pairings ask for.</summary>
    public int attribute_;

    /// <summary>How it may be turned, one of the constants ROTATE_*.</summary>
    public int rotate_;

    /// <summary>At level 1, and where the levels lead.</summary>
    public int difficultDef_, difficultMax_;

    /// <summary>Per parameter of the bowl {at level 1, where the levels lead}.</summary>
    public int[][] defParam_ = [];

    /// <summary>What it brings for the bowl's skills: {type of skill, points}.</summary>
    public int[][] ramenSkil_ = [];

    public int GetParam(int type) => GetQuality(defParam_[type]);

    /// <summary>What it brings for a type of skill.</summary>
    public int GetSkillPoint(int type)
    {
        int points = 0;
        foreach (int[] skill in ramenSkil_)
        {
            points += skill[0] == type ? skill[1] : 0;
        }
        return points;
    }

    public int GetDifficult() => Math.Max(GetLvParam(difficultDef_, difficultMax_) - UpPoint(Custom.TYPE_DIFFICULT_DOWN), 10);

    public override int GetSalePrice() => GetSalePrice(null);

    /// <param name="obj">The bowl or the order it lies on, whose skills count; null for a piece alone.</param>
    public int GetSalePrice(object? obj)
    {
        var price = base.GetSalePrice();
        if (obj is IBowlSkills bowl)
        {
            price = price.Lowered(bowl.GetClerkSkillValue(ClerkSkill.TYPE_PRICE_DOWN))
                .Raised(bowl.GetSkillValue(RamenSkill.TYPE_PRICE)[0])
                .Raised(bowl.GetSkillValue(RamenSkill.TYPE_BUSINESS)[0]);
        }
        return price > 10 ? price / 10 * 10 : Math.Max(price, 0);
    }

    public override int GetCostPrice() => GetCostPrice(null);

    public int GetCostPrice(object? obj)
    {
        var cost = GetLvParam(costPriceDef_, costPriceMax_) - UpPoint(Custom.TYPE_COST_DOWN);
        if (obj is IBowlSkills bowl)
        {
            cost = cost.Lowered(bowl.GetClerkSkillValue(ClerkSkill.TYPE_COST_DOWN))
                .Lowered(bowl.GetSkillValue(RamenSkill.TYPE_SAVING)[0])
                .Lowered(bowl.GetSkillValue(RamenSkill.TYPE_BUSINESS)[1]);
        }
        return Math.Max(cost / 10 * 10, 10);
    }

    public override long GetLvExp(int lv) => lv * (lv + 50L);

    /// <param name="obj">The order that it was sold with.</param>
    public void AddMonthlyReport(object obj) => AddMonthlyReport(GetSalePrice(obj), GetCostPrice(obj));

    public override int GetStockIntervalMax() => NoodlesMaterial.CalStockIntervalMax(rare_);

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        imgID_ = sa.GetInt();
        attribute_ = sa.GetInt();
        iconU_ = sa.GetInt();
        iconV_ = sa.GetInt();
        rotate_ = sa.GetInt();
        firstGet_ = sa.GetInt();
        rare_ = sa.GetInt();
        LoadPrices(sa);
        LoadQualities(sa);
        difficultDef_ = sa.GetInt();
        difficultMax_ = sa.GetInt();
        defParam_ = sa.GetDoubleArray();
        ramenSkil_ = sa.GetDoubleArray();
        explain_ = sa.GetString();
    }

    protected override bool HasSale() => apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_TOPPING_SALE);
}
