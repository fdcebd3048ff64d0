#nullable enable
using form;
using game;
using main;
using Xunit;

namespace Noren.Tests;

/// <summary>What hangs over people who stand at the edge of an upright view.</summary>
public sealed class TownEdgeTests : GameScreenTests
{
    public TownEdgeTests()
    {
        Player.EventFlagOn(Player.FLAG_OPEN_CREATE);
        play.EnterShop();
        play.Step(10);
    }

    private static GameForm Game => Hub.frmGame_;

    [Theory]
    [InlineData(12)]
    [InlineData(38)]
    public void TheSignOverASleeperHangsBelowTheCloth(int below)
    {
        const int CLOTH = 45;
        Hub.save_.ints[AppData.SAVEI_SEC] = 12 * AppData.HOUR;
        foreach (var waiter in Shop.clerk_.Where(clerk => !clerk.Job.IsCooking))
        {
            waiter.Clear();
            waiter.physical_ = 0;
        }
        play.WaitUntil(() => Shop.FindSleeper() != null);
        Place(Shop.FindSleeper()!, 120, CLOTH + below);
        Assert.True(play.Sees("接客は、うたた寝中"));
    }

    [Theory]
    [InlineData(-30, false)]
    [InlineData(-5, true)]
    [InlineData(120, true)]
    [InlineData(245, true)]
    public void ASpeechIsWholeWhereverSomethingOfTheSpeakerIsInTheView(int x, bool isHeard)
    {
        const int THANKS = 90;
        string words = Hub.fukidashiList_[THANKS].text_;
        var clerk = Shop.clerk_.ElementAt(0);
        clerk.SetFukidashi(THANKS, 100);
        Place(clerk, x, 160);
        var speech = play.Texts.Where(text => text.Text == words).ToArray();
        Assert.Equal(isHeard, speech.Length > 0);
        Assert.All(speech, text => Assert.True(text.X >= 0 && text.X + text.Width <= 240));
    }

    [Fact]
    public void WordsOfPeopleBesideEachOtherDontMeet()
    {
        const int THANKS = 90, WELCOME = 91;
        var (first, second) = (Shop.clerk_.ElementAt(0), Shop.clerk_.ElementAt(1));
        (second.drawX_, second.drawY_) = (first.drawX_ + 6, first.drawY_ + 3);
        first.SetFukidashi(THANKS, 100);
        Place(first, 120, 160);
        second.SetFukidashi(WELCOME, 100);
        play.Step();
        int one = HeightOf(THANKS), other = HeightOf(WELCOME);
        Assert.True(Math.Abs(one - other) >= 16, $"{one} and {other}");

        int HeightOf(int words) => (int)play.Texts.Last(text => text.Text == Hub.fukidashiList_[words].text_).Y;
    }

    [Fact]
    public void WhereTooManySpeakAtOnceNobodyCoversAnothersWords()
    {
        const int THANKS = 90, MOST = 3;
        while (Shop.clerk_.Size() <= MOST)
        {
            Shop.AddClerk(Hub.clerkCreateList_[0].Create(), false);
        }
        foreach (var clerk in Shop.clerk_)
        {
            (clerk.drawX_, clerk.drawY_) = (Shop.clerk_.ElementAt(0).drawX_, Shop.clerk_.ElementAt(0).drawY_);
            clerk.SetFukidashi(THANKS, 100);
        }
        Place(Shop.clerk_.ElementAt(0), 120, 160);
        // Somebody may have gone aside meanwhile, and speaks there. Each speech is drawn as often.
        var speeches = play.Texts.Where(text => text.Text == Hub.fukidashiList_[THANKS].text_).GroupBy(text => (text.X, text.Y, text.Width)).ToArray();
        Assert.All(speeches, speech => Assert.Equal(speeches[0].Count(), speech.Count()));
        Assert.All(speeches, one => Assert.DoesNotContain(speeches, other =>
            other != one && Math.Abs(other.Key.X - one.Key.X) * 2 < one.Key.Width && Math.Abs(other.Key.Y - one.Key.Y) < 15));
    }

    /// <summary>Looks at the town so that somebody's feet are there in the view.</summary>
    private void Place(HumanBase somebody, int x, int y)
    {
        int[] foot = somebody.GetDrawPos();
        var (left, top) = Game.ToView(foot[0], foot[1]);
        (Game.camX_, Game.camY_) = (Game.camX_ + left - x, Game.camY_ + top - y);
        play.Step();
    }
}
