using System.Text;
using form;
using game;
using main;
using Xunit;
using zanvo.common.cfg;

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
        var menu = play.Open(Place(width));
        play.Step(60);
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
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 80 * 30);

        play.EnterShop();
        play.Open(new ConfigForm());
        play.TapOn("読まない");
        play.EnterShop();
        play.Open(Place(width));
        play.Settle();
        Assert.DoesNotContain(news, play.Sees);
    }

    /// <summary>A click on the strip isn't one on what covers everything else.</summary>
    [Fact]
    public void TheNoticeOfTheDayStaysWhileNewsAreTurned()
    {
        using var play = new PlayedGame();
        Begin(play);
        var notice = play.Open(new NoticeScreen(["いらっしゃいませ"]));
        play.Step(60);
        play.TapOn(">");
        play.Step(30);
        Assert.True(play.Sees(News[1]));
        Assert.Same(notice, play.Top);
    }

    /// <summary>Whatever a server sends is a line of plain words, and only pages on the web open.</summary>
    [Fact]
    public void AServersNewsComeFirstAndStayWhenItIsGone()
    {
        using var play = new PlayedGame(width: 640);
        Begin(play);
        string own = News[0], list = "a.png#新しい<co=ff0000>地方</co>が<br>できました#新地方#https://example.com/a|b#c|../x#悪い話#悪い#file:///etc/passwd|x####|";
        string server = Config.SERVER;
        try
        {
            (Config.SERVER, Config.INTERNET) = ("https://news.invalid/", true);
            play.Host.Web.Reply = (address, _) => new(200, Encoding.UTF8.GetBytes(address.Contains("getCommonNews") ? "OK\n" + list : "OK\n"), "");
            NewsForm.GetInstance().FetchNews();
            Assert.Equal(["新地方\b", "悪い\b", own], News[..3]);
            play.Host.Web.Reply = null;
            NewsForm.GetInstance().FetchNews();
            Assert.Equal("新地方\b", News[0]);
            play.Open(Place(640));
            play.TapOn("新地方");
            play.Step(30);
            play.TapOn("新しい地方が できました");
            play.TapOn(">");
            play.Step(30);
            play.TapOn("悪い");
            play.Step(30);
            play.TapOn("悪い話");
            Assert.StartsWith("https://example.com/a", Assert.Single(play.Host.System.OpenedLinks));
        }
        finally
        {
            Config.SERVER = server;
            NewsForm.GetInstance().FetchNews();
        }
        Assert.Equal(own, News[0]);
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
        Array.ForEach(Hub.prefectureList_, place => Array.Fill(place.customerFind_, (sbyte)0));
        Assert.DoesNotContain(hint, News);
        Assert.Equal(2, News.Length);
    }

    /// <summary>A screen that leaves the shelf free.</summary>
    private static Screen Place(int width) => width == 640 ? new MainMenuScreen() : new NoticeScreen(["いらっしゃいませ"]);

    private static void Begin(PlayedGame play)
    {
        play.WaitFor<TitleForm>();
        Hub.NewGame("のれん", 0, [0, 0, 0]);
        play.EnterShop();
    }
}
