namespace data;

/// <summary>A dish or a drink beside the bowls.</summary>
public partial class SideMenu : CookMaterial
{
    public const int MAIN_TYPE_FOOD = 0;
    public const int MAIN_TYPE_DRINK = 1;

    public string name_;
    public int mainType_, iconU_, iconV_, firstGet_;

    /// <summary>Each at level 1, and where the levels lead.</summary>
    public int flavorDef_, flavorMax_, charmDef_, charmMax_;

    public string explain_;

    public int monthlyBuyCount_, monthlySalePrice_, monthlyCostPrice_;

    public override int GetFlavor() => GetQuality(flavorDef_, flavorMax_);

    public override int GetCharm() => GetQuality(charmDef_, charmMax_);

    public override long GetLvExp(int lv) => lv * (lv + 125L);

    public void AddMonthlyReport()
    {
        AddExp(apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_EXP_SIDE_MENU) ? 2 : 1);
        monthlyBuyCount_++;
        monthlySalePrice_ += GetSalePrice();
        monthlyCostPrice_ += GetCostPrice();
    }

    public void ResetMonthlyReport() => monthlyBuyCount_ = monthlySalePrice_ = monthlyCostPrice_ = 0;

    public override string GetName() => name_;

    public override int GetMaxNum() => 99;

    public override int GetFirstGetNum() => firstGet_;

    public override int GetStockIntervalMax() => 0;

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        mainType_ = sa.GetInt();
        _ = sa.GetInt();
        iconU_ = sa.GetInt();
        iconV_ = sa.GetInt();
        firstGet_ = sa.GetInt();
        rare_ = sa.GetInt();
        LoadPrices(sa);
        flavorDef_ = sa.GetInt();
        flavorMax_ = sa.GetInt();
        charmDef_ = sa.GetInt();
        charmMax_ = sa.GetInt();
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
}
