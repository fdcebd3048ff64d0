namespace data;

/// <summary>What guests buy by the piece: toppings, dishes and drinks. The month's sales are counted.</summary>
public abstract class SoldMaterial : CookMaterial
{
    /// <summary>Each at level 1, and where the levels lead.</summary>
    public int flavorDef_, flavorMax_, charmDef_, charmMax_;

    public int iconU_, iconV_;
    public string explain_ = "";

    public int monthlyBuyCount_, monthlySalePrice_, monthlyCostPrice_;

    public override int GetFlavor() => GetQuality(flavorDef_, flavorMax_);

    public override int GetCharm() => GetQuality(charmDef_, charmMax_);

    /// <summary>One was sold, which also gives experience.</summary>
    public void AddMonthlyReport() => AddMonthlyReport(GetSalePrice(), GetCostPrice());

    public void ResetMonthlyReport() => monthlyBuyCount_ = monthlySalePrice_ = monthlyCostPrice_ = 0;

    public override void NewGame()
    {
        base.NewGame();
        ResetMonthlyReport();
    }

    protected override void Transfer(SaveStream save)
    {
        base.Transfer(save);
        save.Value(ref monthlyBuyCount_);
        save.Value(ref monthlySalePrice_);
        save.Value(ref monthlyCostPrice_);
    }

    protected void AddMonthlyReport(int salePrice, int costPrice)
    {
        AddExp(apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_EXP_SIDE_MENU) ? 2 : 1);
        monthlyBuyCount_++;
        monthlySalePrice_ += salePrice;
        monthlyCostPrice_ += costPrice;
    }

    /// <summary>Reads the columns of taste and charm.</summary>
    protected void LoadQualities(StringArrayStream sa)
    {
        flavorDef_ = sa.GetInt();
        flavorMax_ = sa.GetInt();
        charmDef_ = sa.GetInt();
        charmMax_ = sa.GetInt();
    }
}
