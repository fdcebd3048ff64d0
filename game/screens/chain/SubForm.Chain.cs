#nullable disable
namespace form;

/// <summary>Ranks and the month's report, as other screens open them.</summary>
public partial class SubForm
{
    /// <summary>The points for each rank.</summary>
    public const int RANK_UP_POINT_MUL = 2;

    /// <param name="gachaOk">Whether it also leads to where more points can be had.</param>
    public static SubForm CreateRankBonus(bool gachaOk) => new(new BonusesScreen(gachaOk));

    /// <summary>The head shop moves to another prefecture.</summary>
    /// <param name="pay">Takes the price, once there was room for it.</param>
    public static SubForm CreateChangeRegion(Prefecture prefecture, Action pay = null) => new(new MapWorkScreen(prefecture, pay: pay) { RightKey = AppData.SOFT_NONE });

    /// <summary>The head shop grows.</summary>
    public static SubForm CreateExpansionShop(Action pay = null) => new(new MapWorkScreen(pay: pay) { RightKey = AppData.SOFT_NONE });

    /// <summary>An upgrade opens a part of the town, or mends its roads.</summary>
    public static SubForm CreateExpansionMuseum(Rank.Data d) => new(new MapWorkScreen(upgrade: d) { RightKey = AppData.SOFT_NONE });

    /// <summary>The row that the player has picked from the running month's report in this frame, or null.</summary>
    public ReportRow Picked => (screen_ as ReportScreen)?.Picked;

    /// <summary>The report at the end of a month, from 1 on.</summary>
    public static SubForm CreateMonthlyJudge(int month) => new(new ReportScreen(Math.Max(month % 13, 1)) { LeftKey = AppData.SOFT_SHINBUN, RightKey = AppData.SOFT_KANRYOU });

    public static SubForm CreateLogPage() => new(new ReportScreen());
}
