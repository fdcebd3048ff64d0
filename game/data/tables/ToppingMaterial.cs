namespace data;

/// <summary>A topping: laid on bowls, or sold beside them.</summary>
public partial class ToppingMaterial : CookMaterial
{
    public const int ROTATE_NONE = 0;
    public const int ROTATE_LR = 1;
    public const int ROTATE_ALL = 2;

    public string name_;
    public int imgID_;

    /// <summary>The kind that pairings ask for.</summary>
    public int attribute_;

    public int iconU_, iconV_;

    /// <summary>How it may be turned, one of the constants ROTATE_*.</summary>
    public int rotate_;

    public int firstGet_;

    /// <summary>Each at level 1, and where the levels lead.</summary>
    public int flavorDef_, flavorMax_, charmDef_, charmMax_, difficultDef_, difficultMax_;

    /// <summary>Per parameter of the bowl {at level 1, where the levels lead}.</summary>
    public int[][] defParam_;

    /// <summary>What it brings for the bowl's skills: {type of skill, points}.</summary>
    public int[][] ramenSkil_;

    public string explain_;

    public int monthlyBuyCount_, monthlySalePrice_, monthlyCostPrice_;

    public int GetParam(int type) => GetQuality(defParam_[type]);

    public override int GetFlavor() => GetQuality(flavorDef_, flavorMax_);

    public override int GetCharm() => GetQuality(charmDef_, charmMax_);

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
    public int GetSalePrice(object obj)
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

    public int GetCostPrice(object obj)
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

    public void AddMonthlyReport() => AddMonthlyReport(null);

    public void AddMonthlyReport(object obj)
    {
        AddExp(apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_EXP_SIDE_MENU) ? 2 : 1);
        monthlyBuyCount_++;
        monthlySalePrice_ += GetSalePrice(obj);
        monthlyCostPrice_ += GetCostPrice(obj);
    }

    public void ResetMonthlyReport() => monthlyBuyCount_ = monthlySalePrice_ = monthlyCostPrice_ = 0;

    public override string GetName() => name_;

    public override int GetMaxNum() => 99;

    public override int GetFirstGetNum() => firstGet_;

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
        flavorDef_ = sa.GetInt();
        flavorMax_ = sa.GetInt();
        charmDef_ = sa.GetInt();
        charmMax_ = sa.GetInt();
        difficultDef_ = sa.GetInt();
        difficultMax_ = sa.GetInt();
        defParam_ = sa.GetDoubleArray();
        ramenSkil_ = sa.GetDoubleArray();
        explain_ = sa.GetString();
    }

    public override void NewGame()
    {
        base.NewGame();
        ResetMonthlyReport();
    }

    public override void Save(OutputStream os)
    {
        base.Save(os);
        StreamUtil.WriteInt(os, monthlyBuyCount_);
        StreamUtil.WriteInt(os, monthlySalePrice_);
        StreamUtil.WriteInt(os, monthlyCostPrice_);
    }

    public override void Load(InputStream ism)
    {
        base.Load(ism);
        monthlyBuyCount_ = StreamUtil.ReadInt(ism);
        monthlySalePrice_ = StreamUtil.ReadInt(ism);
        monthlyCostPrice_ = StreamUtil.ReadInt(ism);
    }

    protected override bool HasSale() => apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_TOPPING_SALE);
}
