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

    public int GetParam(int type) => throw null;

    public override int GetFlavor() => throw null;

    public override int GetCharm() => throw null;

    public int GetDifficult() => throw null;

    public override int GetSalePrice() => GetSalePrice(null);

    /// <param name="obj">The bowl or the order it lies on, whose skills count; null for a piece alone.</param>
    public int GetSalePrice(object obj) => throw null;

    public override int GetCostPrice() => GetCostPrice(null);

    public int GetCostPrice(object obj) => throw null;

    public override long GetLvExp(int lv) => lv * (lv + 50L);

    public void AddMonthlyReport() => AddMonthlyReport(null);

    public void AddMonthlyReport(object obj) => throw null;

    public void ResetMonthlyReport() => monthlyBuyCount_ = monthlySalePrice_ = monthlyCostPrice_ = 0;

    public override string GetName() => name_;

    public override int GetMaxNum() => 99;

    public override int GetFirstGetNum() => firstGet_;

    public override int GetStockIntervalMax() => NoodlesMaterial.CalStockIntervalMax(rare_);
}
