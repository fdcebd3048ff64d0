#nullable disable
namespace form;

/// <summary>Regions and investments, as other screens open them.</summary>
public partial class SubForm2
{
    private static readonly string[] weekdays_ = ["日曜", "月曜", "火曜", "水曜", "木曜", "金曜", "土曜"], daytimes_ = ["朝", "夕", "夜"];

    /// <param name="prefecture">The one that is shown first; null for that of the head shop.</param>
    public static SubForm2 CreateRegion(Prefecture prefecture) => new(new RegionScreen(prefecture));

    /// <summary>The mist leaves a prefecture on the map of the country.</summary>
    public static SubForm CreateOpenedPrefecture(Prefecture prefecture) => new(new NationScreen(prefecture) { RightKey = AppData.SOFT_TUGIHE });

    /// <summary>Only to look at.</summary>
    public static SubForm2 CreateLookRegion(Prefecture prefecture = null) => new(new RegionScreen(prefecture, true));

    public static SubForm2 CreateInvestDialog(InvestBuild ib) => new(new InvestScreen(ib));

    public static SubForm2 CreateInvestEnd(InvestBuild invest) => new(new InvestEndScreen(invest));

    /// <summary>Thanks for every wish that a new bowl fulfils.</summary>
    public static SubForm2 CreateCheckWish(RamenRecipe recipe) => new(new CheckWishScreen(recipe));

    /// <param name="notices">Line by line.</param>
    public static SubForm2 CreateNotice(string[] notices) => new(new NoticeScreen(notices));

    /// <summary>Month, day, weekday and part of the day.</summary>
    public static string GetDateLine(JCalendar now)
    {
        int month = now.Get(JCalendar.MONTH) + 1;
        string date = LT("<0>月<1>日", $"{(Jp() ? month : MonthName(month))}\t{now.Get(JCalendar.DATE)}");
        string weekday = weekdays_[now.Get(JCalendar.DAY_OF_WEEK) - 1], daytime = LT(daytimes_[Notice.GetTimeZone(now.Get(JCalendar.HOUR_OF_DAY))]);
        return Jp() ? $"{date}({weekday[..1]}) {daytime}" : $"{LT(weekday)}, {date}, {daytime}";
    }
}
