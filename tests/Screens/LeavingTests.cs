using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>The player closes the window, whatever is open, and goes on another day.</summary>
public sealed class LeavingTests : GameScreenTests
{
    private const int Story = 4, Talk = 0, Money = 11;

    public LeavingTests() => play.EnterShop();

    private string Saves => Path.Combine(play.Host.System.DataFolder, "rs");

    [Fact]
    public void AnOpenMenuLosesNothing()
    {
        Player.money_.Set(8888);
        play.Open(new MainMenuScreen());
        ComeBack();
        Assert.Equal(8888, Player.GetMoney());
    }

    /// <summary>The program is killed, or the power fails.</summary>
    [Fact]
    public void WithoutAGoodbyeAFewMinutesAreLostAtMost()
    {
        Hub.SaveGame(false, true);
        Player.money_.Set(8888);
        play.Host.Clock.Turn(60_000);
        play.Step(3);
        Hub.LoadGame();
        Assert.NotEqual(8888, Player.GetMoney());
        Player.money_.Set(8888);
        play.Host.Clock.Turn(125_000);
        play.Step(3);
        Hub.LoadGame();
        Assert.Equal(8888, Player.GetMoney());
    }

    [Fact]
    public void AnOpenRewardIsHandedOver()
    {
        long money = Player.GetMoney();
        play.Open(new RewardScreen(new GivenReward(Get.Money(500))));
        ComeBack();
        Assert.Equal(money + 500, Player.GetMoney());
    }

    [Fact]
    public void AStoryThatWasntHeardToItsEndBeginsAgain()
    {
        long money = Player.GetMoney();
        Hub.eventList_[Story] = new() { id_ = Story, moveScript_ = [[Talk, 1], [Money, 500], [Talk, 2], [Talk, 1]] };
        Hub.StartEvent(Story);
        Hub.KeepRest(true);
        play.Step(5);
        play.Tap(Noren.Host.Key.Enter);
        for (int i = 0; i < 100 && Player.GetMoney() == money; i++)
        {
            play.Tap(Noren.Host.Key.Enter);
            play.Step(3);
        }
        Assert.Equal((SubForm.TYPE_TALK, money + 500), (play.TopWindow.type_, Player.GetMoney()));
        ComeBack();
        var run = Assert.Single(Player.delayEventStock_);
        Assert.Equal((Story, 0, money), (run.eventID_, run.exeLine_, Player.GetMoney()));
    }

    [Fact]
    public void WhatGuestsPaidUntilSomebodySpeaksIsKept()
    {
        Hub.eventList_[Story] = new() { id_ = Story, moveScript_ = [[Talk, 1]] };
        Hub.KeepRest(true);
        play.Step(5);
        Player.money_.Set(8888);
        int second = Hub.Second;
        Hub.StartEvent(Story);
        play.Step(2);
        Assert.Equal(SubForm.TYPE_TALK, play.TopWindow.type_);
        ComeBack();
        var run = Assert.Single(Player.delayEventStock_);
        Assert.Equal((Story, 0, 8888, second), (run.eventID_, run.exeLine_, Player.GetMoney(), Hub.Second));
    }

    [Fact]
    public void WhatTheLastGuestsPayWhileTheClockWaitsIsKept()
    {
        Hub.KeepRest(true);
        Player.money_.Set(8888);
        ((HeadlessClock)Machine.Clock).Set(DateTimeOffset.FromUnixTimeMilliseconds(Machine.Clock.UtcMilliseconds + 5000));
        Hub.KeepRest(false);
        // Somebody begins to speak as the window closes.
        AppData.Push(SubForm.MakeDialog("", SubForm.BUTTONSTR_HAI_IIE));
        Hub.SaveToLeave();
        Player.money_.Set(1);
        Hub.LoadGame();
        Assert.Equal(8888, Player.GetMoney());
    }

    /// <summary>In the settings, which open during a rally too, some pages save the game themselves.</summary>
    [Fact]
    public void NoPageSavesWhatIsHalfDone()
    {
        Player.money_.Set(8888);
        Hub.KeepRest(true);
        play.Open(new ContestSelectScreen());
        Player.money_.Set(1);
        play.Open(new SupportScreen());
        play.Open(new TransferScreen());
        ComeBack();
        Assert.Equal(8888, Player.GetMoney());
    }

    [Fact]
    public void WhenSavingFailsThePlayerDecidesWhetherToStay()
    {
        if (Directory.Exists(Saves))
        {
            Directory.Delete(Saves, true);
        }
        File.WriteAllText(Saves, "in the way");
        play.Answers.Enqueue(1);
        Assert.False(play.CloseWindow());
        Assert.Contains("セーブしないで終わりますか", Assert.Single(play.Questions));
        Assert.IsType<GameForm>(play.Top);
        Assert.True(play.CloseWindow());
    }

    /// <summary>The game is kept at every press. What that throws away is collected while the player plays.</summary>
    [Fact]
    public void APressThrowsAwayLittleMoreThanAGame()
    {
        Hub.KeepRest(true);
        Hub.KeepRest(true);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Hub.KeepRest(true);
        long thrownAway = GC.GetAllocatedBytesForCurrentThread() - before;
        Assert.True(play.CloseWindow());
        Assert.InRange(thrownAway, 0, 3 * new FileInfo(Path.Combine(Saves, "0001")).Length);
    }

    /// <summary>Closes the window, and loads what that has saved.</summary>
    private void ComeBack()
    {
        Assert.True(play.CloseWindow());
        Hub.LoadGame();
    }
}
