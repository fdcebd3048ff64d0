#nullable enable
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>A wide view of the town has buttons at its left edge.</summary>
public sealed class TownButtonTests() : GameScreenTests(width: 640)
{
    [Fact]
    public void WhoeverHasClosedHisLastBranchCanFoundAnother()
    {
        Player.EventFlagOn(Player.FLAG_OPEN_CREATE);
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        play.EnterShop();
        Hub.frmGame_.ShowMap(Player.MAP_MODE_MUSEUM);
        play.Step(10);
        play.Tap(Key.B);
        play.Settle();
        Assert.True(play.Sees("店舗"), string.Join(" | ", play.Texts));
    }

    [Fact]
    public void WhoeverHasFoundedABranchFindsItsOwnStaffBehindThem()
    {
        PreparedGame.Chain.Begin(play);
        var (game, town) = (Hub.frmGame_!, Player.museumShopMap_!);
        game.ShowMap(Player.MAP_MODE_MUSEUM);
        play.Step(40);
        var founded = town.stores_.Last(store => store.IsPlayerStore());
        while (!founded.clerk_.IsEmpty())
        {
            Player.LetRest(founded.clerk_.Get(0));
        }
        founded.RemoveLastWaitFloor();
        int[] queue = town.GetSetWaitFloorList(founded).Get(0);
        game.Go(new QueueMode(game, founded, BranchKind));
        int[] middle = town.GetMapChip(queue[0], queue[1])!.GetCellCenter();
        game.SetCursor(middle[0], middle[1]);
        play.Press(Key.Enter, Key.D6);
        play.Settle();
        Assert.True(play.Sees($"0/{founded.GetClerkMaxNum()}"), string.Join(" | ", play.Texts));
    }

    /// <summary>Else the second half takes back what the first one did, and the button seems to do nothing.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(30)]
    public void ADoublePressOnSpeedChangesItOnce(int later)
    {
        play.EnterShop();
        int before = Hub.save_.ints[AppData.SAVEI_GAME_SPEED];
        play.TapOn("はやさ");
        play.Step(later);
        play.TapOn("はやさ");
        play.Step(3);
        Assert.Equal(later > 0, before == Hub.save_.ints[AppData.SAVEI_GAME_SPEED]);
    }

    /// <summary>"Speed" lies where "Back" lay.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OnePressTooManyOnBackChangesNoSpeed(bool byFinger)
    {
        play.EnterShop();
        int before = Hub.save_.ints[AppData.SAVEI_GAME_SPEED];
        play.Open(new ShopScreen(Player.GetMainShopInfo()));
        play.Settle();
        Press("戻る");
        play.Step(3);
        Assert.IsType<GameForm>(play.Top);
        Press("はやさ");
        play.Step(3);
        Assert.Equal(before, Hub.save_.ints[AppData.SAVEI_GAME_SPEED]);
        play.Step(30);
        Press("はやさ");
        play.Step(3);
        Assert.NotEqual(before, Hub.save_.ints[AppData.SAVEI_GAME_SPEED]);

        void Press(string text)
        {
            if (byFinger)
            {
                Touch(text);
            }
            else
            {
                play.TapOn(text);
            }
        }
    }

    /// <summary>Only the key under the finger may be meant for the page before.</summary>
    [Theory]
    [InlineData("メニュー")]
    [InlineData("店員")]
    public void AFingerThatGoesOnToAnotherButtonIsHeardAtOnce(string button)
    {
        PreparedGame.Opened.Begin(play);
        play.Open(new ShopScreen(Player.GetMainShopInfo()));
        play.Settle();
        Touch("戻る");
        play.Step(3);
        Assert.IsType<GameForm>(play.Top);
        Touch(button);
        play.Step(3);
        Assert.IsType<SubForm>(play.Top);
    }

    private void Touch(string text)
    {
        play.PointAt(text);
        foreach (var phase in (FingerPhase[])[FingerPhase.Began, FingerPhase.Ended])
        {
            play.Host.Input.Touch(new(1, play.Host.Input.MouseX, play.Host.Input.MouseY, phase));
            play.Step();
        }
    }

    /// <summary>The pennant above the shelf leads to what it names.</summary>
    [Fact]
    public void WhatToPlayForNextIsAPressAway()
    {
        foreach (int flag in (int[])[Player.FLAG_OPEN_CREATE, Player.FLAG_OPEN_S_N_CREATE, Player.FLAG_OPEN_GACHA, Player.FLAG_OPEN_ANALYSIS, Player.FLAG_MAP_CHANGE,
            Player.FLAG_OPEN_STRENGTH, Player.FLAG_REVIEW_OPEN, Player.FLAG_RALLY_OPEN])
        {
            Player.EventFlagOn(flag);
        }
        var rally = Hub.rallyList_[0];
        rally.Find();
        // A rally and an exam take turns.
        Hub.save_.ints[AppData.SAVEI_MONTH] = 4;
        play.EnterShop();
        play.Step(30);
        play.TapOn(rally.name_);
        play.Settle();
        Assert.IsType<RallySelectScreen>(play.TopWindow.Screen);
    }

    /// <summary>Half of what the queue said was behind them.</summary>
    [Theory]
    [InlineData(30, 180, 47)]
    [InlineData(60, 180, 47)]
    [InlineData(30, 300, 0)]
    public void ASpeechBeginsBesideTheButtons(int x, int y, int edge)
    {
        const int WORDS = 90;
        Player.EventFlagOn(Player.FLAG_OPEN_CREATE);
        play.EnterShop();
        play.Step(10);
        string words = Hub.fukidashiList_[WORDS].text_;
        var clerk = Shop.clerk_.ElementAt(0);
        clerk.SetFukidashi(WORDS, 100);
        int[] foot = clerk.GetDrawPos();
        var (left, top) = Hub.frmGame_.ToView(foot[0], foot[1]);
        (Hub.frmGame_.camX_, Hub.frmGame_.camY_) = (Hub.frmGame_.camX_ + left - x, Hub.frmGame_.camY_ + top - y);
        play.Step();
        Assert.Contains(play.Texts, text => text.Text == words && text.X >= edge && text.X < edge + 20);
    }
}
