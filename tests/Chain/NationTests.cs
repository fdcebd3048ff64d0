using form;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>The map of the country, from which the player supports towns.</summary>
public class NationTests
{
    private static AppData Hub => AppData.GetInstance();

    [WindowTheory]
    [InlineData(640)]
    [InlineData(240)]
    public void APlanIsChosenOnTheMapAndBegins(int width)
    {
        using var play = new PlayedGame(width: width);
        play.WaitFor<TitleForm>();
        PreparedGame.Rich.Begin(play);
        var region = Hub.player_.GetRegion();
        foreach (int prefecture in region.prefecture_)
        {
            Hub.prefectureList_[prefecture].find_ = (sbyte)(prefecture == 0 ? 0 : 1);
        }
        var plan = region.GetPrefecture(0).GetFindInvest().Get(1);
        long money = Hub.player_.GetMoney();
        play.Open(Screen.Of(SubForm.TYPE_INVESTMENT_2).Open());
        play.TapOn(MyFormBase.LT(AppData.softLabels_[AppData.SOFT_NIHON_TIZU]));
        new Owner(play).Listen();
        play.Settle();
        play.Tap(Key.Right);
        Assert.True(play.Sees(plan.name_), string.Join(" | ", play.Texts));
        play.TapOn("投資する");
        play.TapOn("実行する");
        Assert.True(plan.IsExe());
        Assert.Equal(money - plan.GetCostData().GetCostMoney(), Hub.player_.GetMoney());
    }
}
