using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Contests are entered, and a month later won or not.</summary>
public sealed class ContestTests : IDisposable
{
    private readonly PlayedGame play = new(width: 640);

    public ContestTests() => Entrants.Prepare(play);

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    private static Contest.Block Staff => Hub.contestList_[Contest.KIND_CLERKS].block_[0];

    public void Dispose() => play.Dispose();

    [Fact]
    public void AContestIsChosenAndEnteredAndLookingAgainWithdrawsTheEntry()
    {
        play.Open(new ContestSelectScreen());
        play.Settle();
        Assert.True(play.Sees(Hub.contestList_[Contest.KIND_CLERKS].explain_));
        play.Tap(Key.Down);
        play.TapOn("応募する");
        play.Settle();
        play.TapOn("はい");
        Leave();
        Assert.Equal(Contest.KIND_SHOPS, Player.contestEntryIndex_);
        play.Open(new ContestSelectScreen());
        play.Settle();
        for (int i = 0; i < 5; i++)
        {
            // Asks, says no, and rests.
            play.Tap(Key.Escape);
            play.Settle();
        }
        play.TapOn("今回は見送る");
        play.Settle();
        play.TapOn("はい");
        Leave();
        Assert.Equal(-1, Player.contestEntryIndex_);
    }

    /// <summary>Whoever only confirmed entered his staff each time, and lost 11 contests of 24 though another would have been won.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AContestThatWouldBeWonIsProposed(bool glows)
    {
        if (glows)
        {
            // For some hours his staff would win, too.
            Player.GetMainShopInfo().clerk_.Get(0).AddAura();
            Staff.clearPoint_ = Staff.GetScore();
        }
        Hub.contestList_[Contest.KIND_GUESTS].block_[0].clearPoint_ = Player.GetGuestLevels();
        play.Open(new ContestSelectScreen());
        play.Settle();
        play.TapOn("応募する");
        play.Settle();
        play.TapOn("はい");
        Leave();
        Assert.Equal(Contest.KIND_GUESTS, Player.contestEntryIndex_);
    }

    [Fact]
    public void ATapOnAnotherContestDoesntChangeWhoseResultItIs()
    {
        Player.contestEntryIndex_ = Contest.KIND_CLERKS;
        play.Open(new ContestResultScreen());
        for (int i = 0; i < 100 && !play.Sees("何位になれるでしょう"); i++)
        {
            play.Tap(Key.Enter);
            play.Step(2);
        }
        play.TapOn(Contest.TYPE_LIST[Contest.KIND_SHOPS]);
        play.Step(3);
        Assert.False(play.Sees("お店の人気とカリスマをきそいます"));
    }

    /// <summary>Nothing shortens the drum roll, and who presses all the same sees what it was for.</summary>
    [Fact]
    public void WhoeverCannotWaitForThePlaceStillReadsIt()
    {
        Player.contestEntryIndex_ = Contest.KIND_CLERKS;
        var result = play.Open(new ContestResultScreen());
        for (int i = 0; i < 200 && !play.Sees("ありがとう！"); i++)
        {
            play.Tap(Key.Enter);
            play.Step(2);
        }
        play.Step(3);
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.Same(result, play.Top);
    }

    [Theory]
    [InlineData(100, 1, 0)]
    [InlineData(99, 2, 1)]
    [InlineData(40, 36, 1)]
    public void OnlyTheFullScoreIsWorthTheFirstPlace(int percent, int place, int stillOpen)
    {
        int score = Staff.GetScore();
        (Staff.clearPoint_, Staff.humanNum_) = (score * 100 / percent + (percent < 100 ? 1 : 0), 60);
        Hub.eventList_[Staff.clearEvent_].oneLimit_ = Hub.eventList_[Staff.failedEvent_].oneLimit_ = 1;
        int won = Hub.eventList_[Staff.clearEvent_].exeNum_;
        Player.contestEntryIndex_ = Contest.KIND_CLERKS;
        play.Open(new ContestResultScreen());
        Leave();
        Assert.Equal((score, stillOpen), (Staff.oldPoint_, Staff.clear_));
        Assert.InRange(Staff.oldRank_, place, place + (percent < 99 ? 1 : 0));
        Assert.Equal(won + 1 - stillOpen, Hub.eventList_[Staff.clearEvent_].exeNum_);
    }

    [Fact]
    public void WhoeverIsAheadReadsThatTheLastLevelAwaitsTheOtherContests()
    {
        var levels = Hub.contestList_[Contest.KIND_CLERKS].block_;
        Array.ForEach(levels[..^2], level => level.clear_ = 0);
        levels[^2].clearPoint_ = 1;
        play.Open(new ContestSelectScreen());
        play.Settle();
        Assert.True(play.Sees("三部門そろってから"));
    }

    [Fact]
    public void WithoutAnEntryThereIsNoResult()
    {
        play.Open(new ContestResultScreen());
        play.Step(3);
        Assert.Same(Hub.frmGame_, play.Top);
    }

    private void Leave()
    {
        for (int i = 0; i < 1500 && play.Top != Hub.frmGame_; i++)
        {
            play.Step();
            if (i % 20 == 19)
            {
                play.Tap(Key.Enter);
            }
        }
        Assert.Same(Hub.frmGame_, play.Top);
    }
}
