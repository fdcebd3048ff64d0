#nullable enable
using game;
using main;
using Xunit;

namespace Noren.Tests;

public sealed class ScoresTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ThePlayerStandsAmongTheOthersByWhatHeMadeThisWeekAndEver(bool overHttp)
    {
        using var game = new OnlineGame(overHttp);
        OnlineGame.Register();
        Assert.DoesNotContain(ListAll(Scores.ALL), line => line.Name == "たろう");
        long middle = ListAll(Scores.ALL)[17].Points;

        var (places, best) = Scores.Register(middle + 1);
        Assert.Equal([1, 18], places.Select(place => place.Place));
        Assert.Equal((middle + 1, 37), (best, places[1].Of));
        var own = Scores.GetPage(Scores.ALL, Scores.OWN);
        Assert.Equal((1, 2, 10, new Scores.Line(18, middle + 1, "たろう")), (own.Number, own.Next, own.Lines.Length, own.Lines[7]));
        Assert.Equal(Enumerable.Range(1, 37), ListAll(Scores.ALL).Select(line => line.Place));

        // A worse result changes nothing, and in another week only what is new counts.
        Assert.Equal(middle + 1, Scores.Register(5).Best);
        OnlineGame.Wait(TimeSpan.FromDays(4));
        Scores.Register(middle + 101);
        OnlineGame.Wait(TimeSpan.FromDays(4));
        Assert.Equal(100, ListAll(Scores.WEEK).Single(line => line.Name == "たろう").Points);
        OnlineGame.Wait(TimeSpan.FromDays(4));
        Assert.DoesNotContain(ListAll(Scores.WEEK), line => line.Name == "たろう");
        Assert.Contains(ListAll(Scores.ALL), line => line.Name == "たろう" && line.Points == middle + 101);
    }

    /// <summary>Who plays is somewhere else on the list every week.</summary>
    [Fact]
    public void TheOthersPlayOn()
    {
        using var game = new OnlineGame();
        var (week, ever) = (ListAll(Scores.WEEK), ListAll(Scores.ALL));
        OnlineGame.Wait(TimeSpan.FromDays(14));
        Assert.NotEqual(week.Select(line => line.Name), ListAll(Scores.WEEK).Select(line => line.Name));
        Assert.True(ListAll(Scores.ALL).Sum(line => line.Points) > ever.Sum(line => line.Points));
        Assert.True(week[0].Points < ever[0].Points);
    }

    [Fact]
    public void AServerThatRemembersMoreMovesThePlayersBest()
    {
        using var game = new OnlineGame();
        AppData.GetInstance().SetHighScore(700);
        Assert.Equal(700, Scores.Recall(600));
        Assert.Equal((900, 700), (Scores.Recall(900), AppData.GetInstance().GetHighScore()));
        Assert.Equal(700, Scores.Recall(0));
    }

    private static Scores.Line[] ListAll(int period)
    {
        var lines = new List<Scores.Line>();
        for (int page = Scores.TOP; page >= 0;)
        {
            var next = Scores.GetPage(period, page);
            lines.AddRange(next.Lines);
            page = next.Next;
        }
        return [.. lines];
    }
}
