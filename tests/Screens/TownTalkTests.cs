using form;
using game;
using main;
using Xunit;

namespace Noren.Tests;

/// <summary>The strip of news on the shelf.</summary>
public sealed class TownTalkTests
{
    private static AppData Hub => AppData.GetInstance();

    private static string[] News
    {
        get
        {
            NewsForm.GetInstance().GetNewsData();
            return [.. Enumerable.Range(0, NewsForm.GetInstance().Count).Select(NewsForm.GetInstance().GetBnrIntro)];
        }
    }

    [Theory]
    [InlineData(240)]
    [InlineData(640)]
    public void NewsAreReadTurnedAndSwitchedOff(int width)
    {
        using var play = new PlayedGame(width: width);
        Begin(play);
        string[] news = News;
        var menu = play.Open(SubForm2.CreateWairoShop(-1));
        play.Settle();
        Assert.True(play.Sees(news[0]));
        play.TapOn(">");
        play.Step(30);
        Assert.True(play.Sees(news[1]));
        play.TapOn(news[1]);
        play.Step(30);
        Assert.True(play.Sees(NewsForm.GetInstance().GetIntro(1)));
        play.TapOn("<");
        play.Step(30);
        Assert.True(play.Sees(news[0]));
        Assert.Same(menu, play.Top);
        play.Step(200);
        long before = GC.GetAllocatedBytesForCurrentThread();
        play.Step(30);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 64 * 30);

        play.EnterShop();
        play.Open(new ConfigForm());
        play.TapOn("読まない");
        play.EnterShop();
        play.Open(SubForm2.CreateWairoShop(-1));
        play.Settle();
        Assert.DoesNotContain(news, play.Sees);
    }

    /// <summary>A click on the strip isn't one on what covers everything else.</summary>
    [Fact]
    public void TheNoticeOfTheDayStaysWhileNewsAreTurned()
    {
        using var play = new PlayedGame();
        Begin(play);
        var notice = play.Open(SubForm2.CreateNotice(["いらっしゃいませ"]));
        play.Step(60);
        play.TapOn(">");
        play.Step(30);
        Assert.True(play.Sees(News[1]));
        Assert.Same(notice, play.Top);
        Assert.False(play.Sees("いらっしゃいませ"));
    }

    [Fact]
    public void EveryMonthHasItsOwnAndWhatIsKnownIsNoNews()
    {
        using var play = new PlayedGame();
        Begin(play);
        var months = Enumerable.Range(1, 12).Select(month =>
        {
            Hub.save_.ints[AppData.SAVEI_MONTH] = month;
            return News;
        }).ToArray();
        Assert.All(months, news => Assert.InRange(news.Length, 4, 6));
        Assert.Equal(12, months.Select(news => news[0]).Distinct().Count());
        Assert.True(months.SelectMany(news => news).Distinct().Count() > 50);

        string hint = months[11][^1];
        Array.ForEach(Hub.toppingComboList_, pair => pair.find_ = 0);
        Array.ForEach(Hub.buildComboList_, pair => pair.find_ = 0);
        Array.ForEach(Hub.customerList_, guest => guest.find_ = 0);
        Assert.DoesNotContain(hint, News);
        Assert.Equal(2, News.Length);
    }

    private static void Begin(PlayedGame play)
    {
        play.WaitFor<TitleForm>();
        Hub.NewGame("のれん", 0, [0, 0, 0]);
        play.EnterShop();
    }
}
