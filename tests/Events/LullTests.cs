#nullable enable
using data;
using form;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Somebody has something to say when the player hasn't been told anything new for long.</summary>
public sealed class LullTests
{
    private const int Story = 4, Other = 5, Seconds = 150;

    private static AppData Hub => AppData.GetInstance();

    [Fact]
    public void TheTimeInOtherRoomsCountsAndWordsAreHeardBackInTheShop()
    {
        using var play = new PlayedGame();
        Begin(play);
        Pass(Seconds - 5);
        Assert.Equal((0, 0), Told());

        play.TapOn("メニュー");
        play.Step(5);
        Pass(10);
        Assert.Equal((0, 0), Told());
        play.Tap(Key.Escape);
        play.Step(20);
        Assert.Equal((1, 0), Told());

        // What he has heard is news for a while.
        Pass(Seconds - 5);
        Assert.Equal((1, 0), Told());
        Pass(10);
        Assert.Equal((1, 1), Told());

        void Pass(int seconds)
        {
            play.Host.Clock.Turn(seconds * 1000L);
            play.Step(20);
        }
    }

    [Fact]
    public void NobodyComesToADarkShop()
    {
        using var play = new PlayedGame();
        Begin(play);
        Hub.save_.ints[AppData.SAVEI_SEC] = 2 * AppData.HOUR;
        play.Host.Clock.Turn(2 * Seconds * 1000L);
        play.Step(20);
        Assert.Equal((0, 0), Told());
        Hub.save_.ints[AppData.SAVEI_SEC] = 8 * AppData.HOUR;
        play.Step(20);
        Assert.Equal((1, 0), Told());
    }

    [Fact]
    public void BetweenThoseWhoComeForANewRankThePlayerSeesHisShop()
    {
        using var play = new PlayedGame();
        play.WaitFor<TitleForm>();
        Hub.NewGame("", 0, [0, 0, 0]);
        World.EndLessons();
        play.EnterShop();
        int[] stories = [Story, Other, Other + 1];
        Array.ForEach(stories, id => Hub.eventList_[id] = new() { id_ = id, moveScript_ = [[FixEvent.EVENT_TYPE_ASIDE, 1]], termScript_ = [[FixEvent.TERM_MANAGE_RANK, 1, 1]] });
        Hub.player_.eventList_ = [.. stories.Select(id => Hub.eventList_[id])];
        play.Step(60);
        Assert.Equal((1, 1), Told());
        Assert.False(Hub.CheckEvent(stories[2]));
        play.Step(300);
        Assert.True(Hub.CheckEvent(stories[2]));
    }

    private static void Begin(PlayedGame play)
    {
        play.WaitFor<TitleForm>();
        Hub.NewGame("", 0, [0, 0, 0]);
        World.EndLessons();
        play.EnterShop();
        Array.ForEach([Story, Other], id => Hub.eventList_[id] = new() { id_ = id, moveScript_ = [[FixEvent.EVENT_TYPE_ASIDE, 1]], termScript_ = [[FixEvent.TERM_LULL, Seconds, 1]] });
        Hub.player_.eventList_ = new() { Hub.eventList_[Story], Hub.eventList_[Other] };
    }

    private static (int, int) Told() => (Hub.eventList_[Story].exeNum_, Hub.eventList_[Other].exeNum_);
}
