using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Somebody begins to talk while the player is about to press one of the town's buttons.</summary>
public sealed class SpeechTests
{
    private const int Story = 4, Talk = 0, Money = 11, Gift = 500;

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    [Theory]
    [InlineData(240, "メニュー")]
    [InlineData(640, "メニュー")]
    [InlineData(240, "店員")]
    [InlineData(640, "店員")]
    public void TheButtonIsHeardFirstAndTheWordsComeAfterwards(int width, string button)
    {
        using var play = Begin(width);
        long money = Player.GetMoney();
        play.TapOn(button);
        play.Step(5);
        Assert.IsNotType<TalkScreen>(Top(play).Screen);
        Assert.Equal((2, money), (FormManager.GetInstance().GetFormsNum(), Player.GetMoney()));
        Assert.True(Hub.IsAtRest);

        play.Tap(Key.Escape);
        play.Step(10);
        Assert.IsType<TalkScreen>(Top(play).Screen);
        for (int i = 0; i < 20 && play.Top is SubForm; i++)
        {
            play.Tap(Key.Enter);
            play.Step(3);
        }
        play.Step(5);
        Assert.Equal(money + Gift, Player.GetMoney());
        Assert.Empty(Player.delayEventStock_);
    }

    [Fact]
    public void WordsThatWereReadArentSaidAgain()
    {
        using var play = Begin(640);
        long money = Player.GetMoney();
        Read(play);
        Assert.True(Top(play).textLay_.IsEnd());
        play.TapOn("メニュー");
        play.Step(5);
        play.Tap(Key.Escape);
        play.Step(10);
        Assert.Equal(money + Gift, Player.GetMoney());
        Assert.IsType<GameForm>(play.Top);
    }

    /// <summary>He has read where to go, and goes there straight away.</summary>
    [Theory]
    [InlineData("解析所", FixEvent.EVENT_TYPE_OPEN_ANALYSIS)]
    [InlineData("段位審査", FixEvent.EVENT_TYPE_REVIEW_OPEN)]
    [InlineData("お願い", FixEvent.EVENT_TYPE_FIND_WISH)]
    [InlineData("すごろく", FixEvent.EVENT_TYPE_FIND_SUGOROKU)]
    public void WhatTheWordsLeadToIsOpen(string row, int step)
    {
        using var play = Begin(640);
        Hub.eventList_[Story].moveScript_ = [[Talk, 1], [Money, Gift], [step, 0]];
        Read(play);
        play.TapOn("メニュー");
        play.Step(5);
        Assert.Contains(MenuFlap.All.SelectMany(flap => flap.Rows), one => one.Label == row && one.IsListed() && one.IsOpen);
    }

    /// <summary>Also for whoever goes there before he has read all.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ALessonBeginsWhereItWasSpokenOf(bool isRead)
    {
        using var play = Begin(640);
        Hub.eventList_[Story].moveScript_ = isRead ? [[Talk, 1], [FixEvent.EVENT_TYPE_OPEN_GACHA]] : [[Talk, 1], [Talk, 1], [FixEvent.EVENT_TYPE_OPEN_GACHA]];
        if (isRead)
        {
            Read(play);
        }
        play.TapOn("メニュー");
        play.Step(20);
        play.TapOn("チャンス");
        play.Step(20);
        Assert.IsType<MachineScreen>(Top(play).Screen);
    }

    /// <summary>His hand was on its way to the button when somebody began to speak.</summary>
    [Fact]
    public void WhatWasWrittenButCantHaveBeenReadIsSaidAgain()
    {
        using var play = Begin(640);
        Hub.eventList_[Story].moveScript_ = [[Talk, 1], [Money, Gift], [Talk, 2]];
        Top(play).textLay_.Flush();
        play.TapOn("メニュー");
        play.Step(5);
        play.Tap(Key.Escape);
        play.Step(10);
        Assert.Equal(Hub.talkList_[1].txt_, Top(play).textAry_[0]);
    }

    /// <summary>He has just closed something, and closes what he thinks is the next page.</summary>
    [Theory]
    [InlineData(Key.Escape)]
    [InlineData(Key.Enter)]
    public void ThePressThatMeantSomethingElseTurnsNoPage(Key key)
    {
        using var play = Begin(640);
        Hub.eventList_[Story].moveScript_ = [[Talk, 1], [Talk, 2]];
        play.Step(10);
        Top(play).textLay_.Flush();
        play.Tap(key);
        play.Step(5);
        Assert.Equal(Hub.talkList_[1].txt_, Top(play).textAry_[0]);
        play.Tap(key);
        play.Step(5);
        Assert.Equal(Hub.talkList_[2].txt_, Top(play).textAry_[0]);
    }

    /// <summary>The greengrocer's field was ready just as a guest told his story.</summary>
    [Fact]
    public void NobodyComesInBetweenTheWordsOfAStory()
    {
        using var play = Begin(640);
        Hub.eventList_[Story].moveScript_ = [[Talk, 1], [Talk, 2]];
        var plan = Player.GetRegion().invests_.Get(0);
        (plan.find_, plan.new_) = (0, 1);
        plan.StartExe(0);
        Read(play);
        play.Tap(Key.Enter);
        play.Step(5);
        Assert.Equal((Hub.talkList_[2].txt_, true), (Top(play).textAry_[0], plan.IsComplete()));
        Read(play);
        play.Tap(Key.Enter);
        play.Step(5);
        Assert.False(plan.IsComplete());
    }

    [Fact]
    public void WhoeverTurnsAwayTwiceHasHeardEnough()
    {
        using var play = Begin(640);
        Hub.eventList_[Story].moveScript_ = Hub.eventList_[Story].moveScript_[..1];
        foreach (bool comesBack in (ReadOnlySpan<bool>)[true, false])
        {
            play.TapOn("メニュー");
            play.Step(5);
            play.Tap(Key.Escape);
            play.Step(10);
            Assert.Equal(comesBack, play.Top is SubForm { Screen: TalkScreen });
        }
        Assert.Empty(Player.delayEventStock_);
    }

    /// <summary>He has got a bench or a griddle, reads that he should put it into the kitchen, and does so before he has heard the rest.</summary>
    [Theory]
    [InlineData(FixEvent.EV_FIRST_SLEEP)]
    [InlineData(838)]
    public void WhoeverBuildsWhatHeWasGivenIsntToldToDoSoAgain(int story)
    {
        using var play = Begin(640);
        Hub.eventList_[Story].moveScript_ = [[Talk, 1], .. Hub.eventList_[story].moveScript_.Where(static step => step[0] == Talk)];
        while (!play.Texts.Any(static seen => seen.Text.Contains("厨房")))
        {
            Read(play);
            play.Tap(Key.Enter);
            play.Step(5);
        }
        string told = Top(play).textAry_[0];
        Read(play);
        play.TapOn("たてる");
        play.Step(20);
        play.Tap(Key.Escape);
        play.Step(20);
        Assert.IsType<TalkScreen>(Top(play).Screen);
        Assert.NotEqual(told, Top(play).textAry_[0]);
    }

    /// <summary>Who was advised to hire somebody has done so meanwhile.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(0, true)]
    public void WhatIsTrueNoLongerIsntSaidLater(int spent, bool isSaid)
    {
        using var play = Begin(640);
        Hub.eventList_[Story].termScript_ = [[FixEvent.TERM_MONEY, (int)Player.GetMoney(), 1]];
        Player.eventList_ = null;
        play.TapOn("メニュー");
        play.Step(5);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, -spent);
        play.Tap(Key.Escape);
        play.Step(10);
        Assert.Equal(isSaid, play.Top is SubForm { Screen: TalkScreen });
        Assert.Equal(isSaid, Hub.CheckEvent(Story));
    }

    /// <param name="isAsked">He turns away from the question itself, or already when he has read what leads to it.</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AQuestionThatWasLeftComesAgainWithWhatLedToIt(bool isAsked)
    {
        using var play = Begin(640);
        Hub.talkList_[2].txt_ = "どちらにします？\tこっち\tあっち";
        Hub.eventList_[Story].moveScript_ = [[Talk, 1], [FixEvent.EVENT_TYPE_ASK, 2, Story, Story], [Money, Gift]];
        if (isAsked)
        {
            play.Press(Key.Enter);
            play.Step(5);
        }
        else
        {
            Read(play);
        }
        Assert.Equal(isAsked, Top(play).Screen is AskScreen);
        play.TapOn("メニュー");
        play.Step(5);
        play.Tap(Key.Escape);
        play.Step(10);
        Assert.IsType<TalkScreen>(Top(play).Screen);
        play.Press(Key.Enter);
        play.Step(5);
        Assert.IsType<AskScreen>(Top(play).Screen);
    }

    [Theory]
    [InlineData(240)]
    [InlineData(640)]
    public void TheTownsSpeedChangesAndHeTalksOn(int width)
    {
        using var play = Begin(width);
        var talk = Top(play);
        int speed = Hub.save_.ints[AppData.SAVEI_GAME_SPEED];
        play.TapOn("はやさ");
        play.Step(2);
        Assert.NotEqual(speed, Hub.save_.ints[AppData.SAVEI_GAME_SPEED]);
        Assert.Same(talk, play.Top);
        Assert.False(talk.textLay_.IsEnd());
    }

    [Fact]
    public void ADoublePressOnSpeedChangesItOnceWhileSomebodyTalks()
    {
        using var play = Begin(640);
        int speed = Hub.save_.ints[AppData.SAVEI_GAME_SPEED];
        play.TapOn("はやさ");
        play.TapOn("はやさ");
        play.Step(3);
        Assert.NotEqual(speed, Hub.save_.ints[AppData.SAVEI_GAME_SPEED]);
    }

    /// <summary>Only the second half of a double press is without effect there, and that comes from the same key.</summary>
    [Theory]
    [InlineData(Key.Enter)]
    [InlineData(Key.Escape)]
    public void AnotherKeyWorksRightAfterTheLastWords(Key on)
    {
        using var play = Begin(640);
        play.Settle();
        Assert.IsType<TalkScreen>(Top(play).Screen);
        for (int i = 0; i < 20 && play.Top is SubForm; i++)
        {
            play.Step(20);
            play.Tap(on);
        }
        play.Step(1);
        play.Tap(Key.M);
        play.Step(3);
        Assert.IsType<MainMenuScreen>(Top(play).Screen);
    }

    /// <summary>It is the button that stands on "Speed".</summary>
    [Fact]
    public void AControllersButtonChangesTheSpeedWhileSomebodyTalks()
    {
        using var play = Begin(640);
        int speed = Hub.save_.ints[AppData.SAVEI_GAME_SPEED];
        play.Step(30);
        play.Host.Input.SetPad(PadButton.West, true);
        play.Step(2);
        play.Host.Input.SetPad(PadButton.West, false);
        play.Step(2);
        Assert.NotEqual(speed, Hub.save_.ints[AppData.SAVEI_GAME_SPEED]);
    }

    /// <summary>The mouse still rests where "Back" was, but he has read for a while.</summary>
    [Fact]
    public void TheTownsSpeedChangesAlsoWhileSomebodyTalksRightAfterAPage()
    {
        using var play = Begin(640);
        int speed = Hub.save_.ints[AppData.SAVEI_GAME_SPEED];
        play.Open(new ShopScreen(Player.GetMainShopInfo()));
        play.Settle();
        play.TapOn("戻る");
        play.Step(40);
        Assert.IsType<TalkScreen>(Top(play).Screen);
        play.TapOn("はやさ");
        play.Step(2);
        Assert.NotEqual(speed, Hub.save_.ints[AppData.SAVEI_GAME_SPEED]);
    }

    private static SubForm Top(PlayedGame play) => play.TopWindow;

    private static void Read(PlayedGame play) => play.Step(Top(play).textAry_[^1].Length + 2);

    /// <summary>An event lets somebody talk at length, and then gives something.</summary>
    private static PlayedGame Begin(int width)
    {
        var play = new PlayedGame(width: width);
        play.WaitFor<TitleForm>();
        Hub.NewGame("", 0, [0, 0, 0]);
        World.EndLessons();
        play.EnterShop();
        Player.EventFlagOn(Player.FLAG_OPEN_CREATE);
        Hub.talkList_[1].txt_ = string.Concat(Enumerable.Repeat("いらっしゃいませ！", 8));
        Hub.eventList_[Story] = new() { id_ = Story, moveScript_ = [[Talk, 1], [Money, Gift]] };
        play.Step(5);
        Hub.StartEvent(Story);
        for (int i = 0; i < 20 && play.Top is GameForm; i++)
        {
            play.Step();
        }
        play.Step();
        return play;
    }
}
