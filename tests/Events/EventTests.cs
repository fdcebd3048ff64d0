using data;
using form;
using game;
using main;
using Xunit;

namespace Noren.Tests;

/// <summary>How scripted events start, wait, queue and are saved.</summary>
public sealed class EventTests : IDisposable
{
    private const int MainScreen = 2, Number = 4;

    private readonly World world = new(1);
    private readonly TinyGame game = TinyGame.Begin(new NotingForm("main"));
    private readonly AppData hub;
    private readonly HashSet<SubForm> taken = [];

    public EventTests()
    {
        hub = world.Hub;
        hub.player_.eventList_ = new();
    }

    public void Dispose()
    {
        game.Dispose();
        world.Dispose();
    }

    [Fact]
    public void AQueuedEventWaitsAndShowsOneScreenAtATime()
    {
        Script([[11, 5], [13, 2], [1, 10], [11, 500]]);
        Assert.True(hub.StartEvent(Number));
        Assert.Equal([0], Next(1));
        Assert.Equal([2], Next(1));
        Assert.Empty(Next(8));
        Assert.Empty(Next(3, state: 4));
        Assert.Equal([0], Next(1));
        Assert.True(hub.player_.delayEventStock_.IsEmpty());
        Assert.False(hub.ExeEvent(MainScreen));
    }

    [Fact]
    public void AnEventThatRunsAtOnceEndsAtAWait()
    {
        Script([[11, 5], [13, 2], [1, 10], [11, 500]]);
        Assert.True(hub.eventList_[Number].ExeEvent());
        Assert.Equal([2, 0], Rewards());
        Assert.True(hub.player_.delayEventStock_.IsEmpty());
    }

    [Fact]
    public void WhatHappensOnceDoesNotHappenTwice()
    {
        var once = Script([[11, 5]], once: true);
        Assert.True(hub.StartEvent(Number));
        Assert.False(hub.StartEvent(Number));
        Assert.False(once.ExeEvent());
        Assert.Null(once.ExeAutoEvent(true, false));
        Assert.Equal((1, true), (once.exeNum_, hub.CheckEvent(Number)));
        Script([[11, 5]]);
        Assert.True(hub.StartEvent(Number) && hub.StartEvent(Number));
    }

    [Fact]
    public void ARegionThatIsWonDoesNotEndAgain()
    {
        var ending = Script([[FixEvent.EVENT_TYPE_ENDING]], once: true, term: [[FixEvent.TERM_MONEY, 0, 1]]);
        hub.player_.EventFlagOn(Player.FLAG_ENDING);
        Assert.Null(ending.ExeAutoEvent(true));
        hub.player_.EventFlagOff(Player.FLAG_ENDING);
        Assert.NotNull(ending.ExeAutoEvent(true));
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(99999)]
    public void AnEventThatDoesNotExistDoesNotStart(int number) => Assert.False(hub.StartEvent(number));

    [Fact]
    public void AnEventStartsByItselfWhenItsCaseHasComeAndNothingElseIsUnderWay()
    {
        var rich = Script([[11, 5]], once: true, term: [[FixEvent.TERM_MONEY, 9000, 1]]);
        hub.player_.eventList_.Add(rich);
        Assert.Empty(Next(3));
        hub.player_.money_.Set(9000);
        Assert.Empty(Next(3, state: 4));
        hub.player_.delayEventStock_.Add(new DelayEvent(3) { delayFrame_ = 5 });
        Assert.Empty(Next(4));
        Assert.Equal(0, rich.exeNum_);
        Assert.Equal([0], Next(3));
        Assert.Empty(Next(5));
    }

    [Fact]
    public void AGameSavedInTheMiddleOfAnEventGoesOnWithIt()
    {
        Script([[11, 5], [1, 10], [13, 3]]);
        hub.StartEvent(Number, Talk.TYPE_CUSTOMER, 7, "ハル");
        Assert.Equal([0], Next(4));
        hub.SaveGame(false, true);
        hub.player_ = null;
        hub.LoadGame();
        hub.player_.eventList_ = new();
        var run = Assert.Single(hub.player_.delayEventStock_);
        Assert.Equal((Number, 2, 7, 7, "ハル"), (run.eventID_, run.exeLine_, run.delayFrame_, run.charIndex_, run.repParam_));
        Assert.True(hub.CheckEvent(Number));
        Assert.Empty(Next(6));
        Assert.Equal([2], Next(1));
    }

    [Fact]
    public void ARunOfAnEventThatIsGoneEnds()
    {
        hub.player_.delayEventStock_.Add(new DelayEvent(99999));
        Assert.Empty(Next(1));
        Assert.True(hub.player_.delayEventStock_.IsEmpty());
    }

    [Fact]
    public void WhatGuestsSayWithTheSameGiftIsReadOnceAndThenPassesBy()
    {
        Script([[FixEvent.EVENT_TYPE_TALK, Array.FindIndex(hub.talkList_, talk => talk.txt_.Length is > 0 and < 12)], [11, 5]]);
        for (int gift = 0; gift < 3; gift++)
        {
            hub.StartEvent(Number, Talk.TYPE_CUSTOMER, gift, "");
            Assert.Equal([0], Next(4));
            Assert.Equal((1, gift > 0), (Enumerable.Range(0, game.Stack.GetFormsNum()).Count(i => game.Stack.GetForm(i) is SubForm { type_: SubForm.TYPE_TALK }), hub.popupBuff_.Count > 0));
        }
    }

    /// <summary>They are asked for in every step of the simulation.</summary>
    [Fact]
    public void WaitingForEventsTakesNoMemory()
    {
        hub.player_.eventList_ = null;
        hub.player_.UpdateDatas();
        hub.ExeEvent(MainScreen);
        Assert.NotEmpty(hub.player_.eventList_);
        hub.player_.delayEventStock_.Clear();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 1000; i++)
        {
            hub.ExeEvent(MainScreen);
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private FixEvent Script(int[][] steps, bool once = false, int[][] term = null) => hub.eventList_[Number] =
        new() { id_ = Number, oneLimit_ = (sbyte)(once ? 0 : 1), moveScript_ = steps, termScript_ = term };

    /// <summary>Runs the main screen's events for some steps and answers the kinds of the rewards that were shown.</summary>
    private int[] Next(int steps, int state = MainScreen)
    {
        for (int i = 0; i < steps; i++)
        {
            hub.ExeEvent(state);
        }
        return Rewards();
    }

    /// <summary>Takes the rewards from the screens, the top one first.</summary>
    private int[] Rewards()
    {
        var rewards = new List<int>();
        for (int i = game.Stack.GetFormsNum() - 1; i >= 0; i--)
        {
            if (game.Stack.GetForm(i) is SubForm { Screen: RewardScreen { Item: GivenReward reward } } form && taken.Add(form))
            {
                rewards.Add(reward.What.Type);
            }
        }
        return [.. rewards];
    }
}
