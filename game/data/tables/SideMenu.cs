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

    public override int GetFlavor() => throw null;

    public override int GetCharm() => throw null;

    public override long GetLvExp(int lv) => lv * (lv + 125L);

    public void AddMonthlyReport() => throw null;

    public void ResetMonthlyReport() => monthlyBuyCount_ = monthlySalePrice_ = monthlyCostPrice_ = 0;

    public override string GetName() => name_;

    public override int GetMaxNum() => 99;

    public override int GetFirstGetNum() => firstGet_;

    public override int GetStockIntervalMax() => 0;
}
