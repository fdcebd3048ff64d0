using data;
using form;
using Xunit;

namespace Noren.Tests;

/// <summary>The truck in its garage.</summary>
public sealed class TruckScreenTests() : GameScreenTests(width: 640)
{
    private const int ENGINE_X = 325, ENGINE_Y = 262;

    [Fact]
    public void APartIsPressedOnTheTruckAndAnotherOneTried()
    {
        play.EnterShop();
        var (mounted, other) = (Player.carData_.getModel(CarParts.TYPE_ENGINE), Hub.carPartsList_.First(part => part.type_ == CarParts.TYPE_ENGINE && part.isCustom()));
        play.Open(new TruckScreen(Hub.sugorokuMapList_[0]));
        play.Step(10);
        Assert.False(play.Sees(other.name_));
        play.Tap(ENGINE_X, ENGINE_Y);
        play.Step(10);
        Assert.True(play.Sees(other.name_), string.Join(" | ", play.Texts));
        Assert.Same(mounted, Player.carData_.getModel(CarParts.TYPE_ENGINE));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APartThatWasBoughtIsMounted(bool byKey)
    {
        play.EnterShop();
        var tyres = Hub.carPartsList_.First(part => part.type_ == CarParts.TYPE_TIRE && part.isCustom() && part.find_ != 0);
        Player.AddMoney(game.Player.MONEY_TYPE_OTHER, tyres.cost_);
        play.Open(new PartsScreen(CarParts.TYPE_TIRE));
        play.Step(10);
        play.TapOn(tyres.name_);
        play.Step(2);
        play.TapOn(byKey ? "購入" : tyres.name_);
        play.TapOn("はい");
        play.Step(5);
        Assert.Same(tyres, Player.carData_.getModel(CarParts.TYPE_TIRE));
    }

    [Fact]
    public void WhatHindersARoadIsNamed()
    {
        play.EnterShop();
        var road = Hub.sugorokuMapList_.First(board => board.weather_[SugorokuParts.WEATHER_WHIRLING_TIDES] != 1);
        play.Open(new TruckScreen(road));
        play.Step(10);
        Assert.True(play.Sees("うず潮"), string.Join(" | ", play.Texts));
    }

    /// <summary>Some roads have two kinds of bad ground, and the sign of an upright window is small.</summary>
    [Fact]
    public void WhatIsWrittenOnTheSignCanBeRead()
    {
        const int SMALLEST = 6;
        play.EnterShop();
        play.Host.Window.Resize(240, 360);
        play.Open(new TruckScreen(Hub.sugorokuMapList_.First(board => board.terrin_.Count(ground => ground != 1) > 1)));
        play.Step(10);
        Assert.DoesNotContain(play.Texts, text => text.Size < SMALLEST);
    }
}
