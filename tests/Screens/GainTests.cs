using data;
using ext.util;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>What comes to the player while the street goes on.</summary>
public sealed class GainTests : GameScreenTests
{
    private const int Story = 4, Waits = 20, Longest = 120;

    public GainTests() => play.EnterShop();

    [Fact]
    public void GiftsPassByOneAfterTheOtherAndCanBeReadAgain()
    {
        var (topping, road) = (Hub.toppingList_[0], Hub.sugorokuMapList_[0]);
        var (money, owned) = (Player.GetMoney(), topping.GetNum());
        Happen([11, 500], [20, 0, 3], [38, 0]);
        Assert.Equal((money + 500, owned + 3, 0), (Player.GetMoney(), topping.GetNum(), road.find_));
        foreach (string gain in (string[])["500G", $"{topping.name_} ×3", road.name_])
        {
            for (int i = 0; i < Longest && !play.Sees(gain); i++)
            {
                play.Step();
            }
            Assert.IsType<GameForm>(play.Top);
            play.TapOn(gain);
            play.Step(3);
            Assert.IsType<GainsScreen>(play.TopWindow.Screen);
            Assert.True(play.Sees("500G") && play.Sees(road.name_));
            Assert.Equal(0, Hub.frmGame_.Gains.Coming);
            play.Tap(Key.Escape);
            play.Step(3);
        }
        play.Step(Longest);
        Assert.False(play.Sees(road.name_));
    }

    /// <summary>He has read it, and it would look like another one.</summary>
    [Fact]
    public void ACardThatWasSeenDoesntHangThereAnyMoreAfterAPage()
    {
        Happen([20, 0, 3]);
        string gain = $"{Hub.toppingList_[0].name_} ×3";
        for (int i = 0; i < Longest && !play.Sees(gain); i++)
        {
            play.Step();
        }
        play.Step(35);
        Assert.True(play.Sees(gain));
        play.TapOn("メニュー");
        play.Settle();
        play.Tap(Key.Escape);
        play.Step(15);
        Assert.True(play.Top is GameForm && !play.Sees(gain));
    }

    /// <summary>A pond from each of three guests would bring nothing twice.</summary>
    [Fact]
    public void WhoeverCanPutUpABuildingThatHeIsGivenGetsWhatItCosts()
    {
        var building = Hub.chipModelList_.First(model => model is { IsAtHand: false, noNumLimit_: Lib.YES, buildCost_: > 0 });
        long money = Player.GetMoney();
        Happen([FixEvent.EVENT_TYPE_GET_MAP_CHIP, building.id_, 1], [FixEvent.EVENT_TYPE_GET_MAP_CHIP, building.id_, 1]);
        Assert.Equal((true, money + building.buildCost_, building.buildCost_), (building.IsAtHand, Player.GetMoney(), Hub.frmGame_.Gains.Coming));
    }

    [Fact]
    public void WhatATrophyBringsFollowsIt()
    {
        var trophy = Hub.trophyList_.First(trophy => trophy.prize_[0] == Trophy.PRIZE_ITEM);
        var thing = Hub.itemList_[trophy.prize_[1]];
        int owned = thing.GetNum();
        Player.SetTrophyEffect(trophy);
        for (int i = 0; i < 2 * Longest && !play.Sees(thing.name_); i++)
        {
            play.Step();
        }
        Assert.Equal((true, owned + trophy.prize_[2]), (play.Sees(thing.name_), thing.GetNum()));
    }

    /// <summary>While a card waits, the player may have been there.</summary>
    [Fact]
    public void WhatThePlayerHasFoundBeforeItsCardIsNoNewsAnyMore()
    {
        var buildings = Hub.chipModelList_.Where(building => building.noNumLimit_ == 0).Take(2).ToArray();
        var rallies = Hub.rallyList_[..2];
        for (int i = 0; i < 2; i++)
        {
            buildings[i].find_ = buildings[i].new_ = 0;
            Hub.frmGame_.Gains.Add(new NewGoods(InvestBuild.SCR_MAP_CHIP, buildings[i].id_));
            Hub.frmGame_.Gains.Add(CompetitionNews.Of(rallies[i]));
        }
        buildings[0].See();
        rallies[0].winNum_ = 1;
        play.Step(Waits);
        Assert.Equal((false, true), (play.Sees(buildings[0].name_), play.Sees(buildings[1].name_)));
        play.Step(Longest);
        Assert.Equal((false, true), (play.Sees(rallies[0].name_), play.Sees(rallies[1].name_)));
    }

    [Fact]
    public void WhoGoesToWhatACardTellsDoesntFindItThereWhenHeComesBack()
    {
        var building = Hub.chipModelList_.First(building => building.noNumLimit_ == 0);
        building.find_ = building.new_ = 0;
        Hub.frmGame_.Gains.Add(new NewGoods(InvestBuild.SCR_MAP_CHIP, building.id_));
        play.Step(Waits);
        Assert.True(play.Sees(building.name_));
        building.See();
        play.Step(10);
        Assert.False(play.Sees(building.name_));
    }

    /// <summary>One message at a time hangs over the street.</summary>
    [Fact]
    public void GiftsWaitUntilTheRouletteHasChosenTheMonth()
    {
        Player.EventFlagOn(Player.FLAG_OPEN_ECONOMY_OK);
        Player.economyRoulette_.Add([0]);
        Player.economyStep_ = 3;
        Happen([11, 500]);
        play.Step(30);
        Assert.False(play.Sees("500G"));
        for (int i = 0; i < 2 * Longest && !play.Sees("500G"); i++)
        {
            play.Step();
        }
        Assert.Equal((true, 0), (play.Sees("500G"), Player.economyStep_));
    }

    /// <summary>They hang over the street, which has other things to show then.</summary>
    [Fact]
    public void GiftsWaitWhileThePlayerBuildsOrReadsTheSales()
    {
        foreach (var turnAway in (Action[])[() => Hub.frmGame_.DestructMode(0), () => Hub.frmGame_.ChangeState(GameForm.STATE_LOG_PAGE)])
        {
            turnAway();
            Hub.frmGame_.Gains.Add(new GivenReward(Get.Money(777)));
            play.Step(Longest);
            Assert.False(play.Sees("777G"));
            Hub.frmGame_.ChangeState(GameForm.STATE_MAIN);
            for (int i = 0; i < Longest && !play.Sees("777G"); i++)
            {
                play.Step();
            }
            Assert.True(play.Sees("777G"));
            play.Step(Longest);
        }
    }

    /// <summary>A shop or a master comes once, and the grocer says hello as soon as his goods can be seen.</summary>
    [Theory]
    [InlineData(SubForm.TYPE_GET_EVENT, 21, 1)]
    [InlineData(SubForm.TYPE_GET_EVENT, 49, 1)]
    [InlineData(SubForm.TYPE_TALK, 29, 22)]
    public void GreatThingsStopTheStreet(int screen, params int[] step)
    {
        Hub.eventList_[FixEvent.EV_ARRIVAL_MATERIAL].exeNum_ = 0;
        Happen(step);
        play.Step(Waits);
        Assert.Equal(screen, play.TopWindow.type_);
    }

    [Fact]
    public void WhoKnowsTheGrocerHearsOfNewGoodsInPassing()
    {
        var topping = Hub.toppingList_[5];
        (topping.stockFlag_, Hub.eventList_[FixEvent.EV_ARRIVAL_MATERIAL].exeNum_) = (1, 1);
        int owned = topping.GetNum();
        Happen([29, 5]);
        Assert.IsType<GameForm>(play.Top);
        Assert.True(play.Sees("食材屋に入荷"));
        Assert.Equal((0, owned + 3), (topping.stockFlag_, topping.GetNum()));
    }

    [Fact]
    public void WhatWasToldCanBeReadInTheLoadedGame()
    {
        Hub.eventList_[FixEvent.EV_ARRIVAL_MATERIAL].exeNum_ = 1;
        Happen([11, 500], [20, 0, 3], [29, 22], [38, 0], [7, 1], [8, 1], [40, 1]);
        Hub.frmGame_.Gains.Add(new PlanNews(Hub.investBuildList_[0], 2));
        var known = Hub.chipModelList_.First(model => model is { noNumLimit_: Lib.YES, buildCost_: > 0 });
        known.find_ = 0;
        Hub.frmGame_.Gains.Add(new GivenReward(Get.Mapchip(known.id_, 1)));
        string[] told = [.. Names()];
        Assert.True(told.Length > 5);
        Hub.SaveGame(false, true);
        Hub.LoadGame();
        Assert.Equal(told, Names());

        static IEnumerable<string> Names() => Hub.frmGame_.Gains.All.Select(one => $"{one.Month} {one.Hour} {one.Item.Kind} {one.Item.Name}");
    }

    [Fact]
    public void AGameLoadsWithoutThePlanThatItTellsOf()
    {
        var plans = Hub.investBuildList_;
        var gone = new InvestBuild { id_ = Array.IndexOf(plans, null), name_ = "" };
        Hub.frmGame_.Gains.Add(new PlanNews(gone));
        Hub.frmGame_.Gains.Add(new PlanNews(plans[0]));
        Hub.SaveGame(false, true);
        Hub.LoadGame();
        Assert.Equal([NewsMark.PLAN, 0, 1], Assert.Single(Hub.frmGame_.Gains.All).Item.Mark);
    }

    [Fact]
    public void ASupportedTownGivesABuildingThatIsNew()
    {
        ChipModel[] buildings = [.. Hub.chipModelList_.Where(model => model is { type_: ChipModel.TYPE_BUILD, find_: not 0 })];
        var plan = Player.GetRegion().invests_.First(plan => plan.list_.Length > 1);
        plan.getScript_ = [[InvestBuild.SCR_MAP_CHIP, buildings[0].id_]];
        for (int found = 1; found <= 2; found++)
        {
            plan.lv_ = 0;
            play.Open(new InvestEndScreen(plan));
            for (int i = 0; i < 8; i++)
            {
                play.Step(20);
                play.Tap(Key.Enter);
            }
            Assert.Equal(found, buildings.Count(model => model.find_ == 0));
        }
    }

    [Fact]
    public void WhoCanBuildAllThatARegionGivesGetsMoneyForOneMore()
    {
        var plan = Player.GetRegion().invests_.First(plan => plan.list_.Length > 1);
        var building = Hub.chipModelList_.First(model => model is { type_: ChipModel.TYPE_BUILD, buildCost_: > 0 });
        (plan.getScript_, plan.endScript_) = ([[InvestBuild.SCR_MAP_CHIP, building.id_]], []);
        Assert.Equal("お礼は新しい施設", InvestmentsScreen.TellGains(plan));
        Array.ForEach(Hub.chipModelList_, model => model?.find_ = 0);
        Assert.Equal("お礼は施設ひとつ", InvestmentsScreen.TellGains(plan));
        long money = Player.GetMoney();
        play.Open(new InvestEndScreen(plan));
        for (int i = 0; i < 8; i++)
        {
            play.Step(20);
            play.Tap(Key.Enter);
        }
        Assert.Equal(money + building.buildCost_, Player.GetMoney());
    }

    [Fact]
    public void ASupportTellsWhereItsGuestWillCome()
    {
        var plan = Player.GetRegion().invests_.First();
        Prefecture here = Player.GetPrefecture(), there = Hub.prefectureList_.First(place => place != here);
        (plan.getScript_, plan.endScript_) = ([[InvestBuild.SCR_CUSTOMER, here.customer_[0][Prefecture.CUS_INDEX]]], []);
        Assert.Equal("お礼は新しいお客さん", InvestmentsScreen.TellGains(plan));
        plan.getScript_ = [[InvestBuild.SCR_CUSTOMER, there.customer_[0][Prefecture.CUS_INDEX]]];
        Assert.Equal($"お礼は{there.name_}に来るお客さん", InvestmentsScreen.TellGains(plan));
    }

    [Fact]
    public void ASupportPromisesNoNewFoodThatTheGrocerHas()
    {
        var plan = Player.GetRegion().invests_.First();
        var food = Hub.toppingList_.First(topping => topping.stockFlag_ != 0);
        (plan.getScript_, plan.endScript_) = ([[InvestBuild.SCR_TOPPING, food.id_]], []);
        Assert.Equal("お礼は新しい食材", InvestmentsScreen.TellGains(plan));
        food.stockFlag_ = 0;
        Assert.Equal("お礼は食材ひと箱", InvestmentsScreen.TellGains(plan));
    }

    [Fact]
    public void ALaterSupportIsToldWithItsLevel()
    {
        var plan = Player.GetRegion().invests_.First(plan => plan.list_.Length > 1);
        for (int level = 1; level <= 2; level++)
        {
            play.Open(new InvestEndScreen(plan, isInTown: false));
            play.Step(10);
            Assert.IsType<FoundScreen>(play.TopWindow.Screen);
            Assert.Equal((true, level == 2), (play.Sees(plan.name_), play.Sees(plan.name_ + " Lv2")));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverLooksAtASupportAsItEndsIsToldThere(bool onTheMap)
    {
        var plan = Player.GetRegion().invests_.First();
        plan.find_ = 0;
        plan.StartExe(1);
        play.Open(onTheMap ? new NationScreen() : new InvestmentsScreen());
        play.Step(10);
        plan.buildTime_ = 1;
        play.Step(10);
        Assert.IsType<FoundScreen>(play.TopWindow.Screen);
    }

    [Fact]
    public void WhoeverEndsTheLastSupportOnTheMapCannotPayForItAgain()
    {
        var plan = Player.GetRegion().invests_.First();
        (plan.find_, plan.lv_) = (0, plan.list_.Length - 1);
        plan.StartExe(1);
        play.Open(new InvestmentsScreen());
        Assert.True(play.Sees(plan.name_));
        play.TapOn(MyFormBase.LT(AppData.softLabels_[AppData.SOFT_NIHON_TIZU]));
        new Owner(play).Listen();
        play.Settle();
        plan.buildTime_ = 1;
        for (int i = 0; i < 20 && play.TopWindow.Screen is not InvestmentsScreen; i++)
        {
            play.Step(10);
            play.Tap(Key.Escape);
        }
        play.Step(10);
        Assert.IsType<InvestmentsScreen>(play.TopWindow.Screen);
        Assert.True(plan.isLvMax());
        Assert.False(play.Sees(plan.name_));
    }

    [Fact]
    public void AfterThatTheListIsWhereItWas()
    {
        foreach (var plan in Player.GetRegion().invests_)
        {
            plan.find_ = 0;
        }
        var list = play.Open(new InvestmentsScreen());
        play.Press(Key.Down, Key.Down, Key.Down);
        var first = Player.GetRegion().invests_.First();
        first.StartExe(1);
        first.buildTime_ = 1;
        play.Step(10);
        Assert.NotSame(list, play.Top);
        while (play.Top != list)
        {
            play.Tap(Key.Enter);
            play.Step(10);
        }
        Assert.Equal(3, list.select_);
    }

    private void Happen(params int[][] steps)
    {
        Hub.eventList_[Story] = new() { id_ = Story, moveScript_ = steps };
        Hub.StartEvent(Story);
        play.Step(Waits);
    }
}
