using data;
using ext.util;
using form;
using game;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Experience, ranks and their upgrades, and the windows that tell of something new.</summary>
public sealed class RankAndDiscoveryTests : GameScreenTests
{
    [Theory]
    [InlineData(40, false)]
    [InlineData(40, true)]
    [InlineData(0, true)]
    public void TheMeterAddsExactlyTheExperience(int points, bool hurry)
    {
        Player.stamina_[PlayerBase.STAMINA_RANK] = 12;
        play.Open(new ExperienceScreen(points));
        play.Step(hurry ? 4 : 35);
        if (hurry)
        {
            play.Tap(Key.Enter);
            Assert.IsType<SubForm>(play.Top);
        }
        Assert.Equal(points, Player.stamina_[PlayerBase.STAMINA_EXP]);
        play.Tap(Key.Enter);
        play.Step();
        Assert.IsType<TitleForm>(play.Top);
    }

    [Fact]
    public void RanksBringPointsRoomAndStrength()
    {
        int limit = Player.GetResearchPointMax();
        Player.UseStamina(5);
        Player.SetStaminaRankUpNum(2);
        play.Open(new RankUpScreen());
        play.Step(40);
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.Equal((4, limit + 20, 0), (Player.rankUpBonusPoint_.Get(), Player.GetResearchPointMax(), Player.GetStaminaRankUpNum()));
        Assert.True(Player.IsStaminaMax());
        Assert.Equal(SubForm.TYPE_RANK_UP_BONUS, play.TopWindow.type_);
    }

    [Fact]
    public void NobodyPaysForApplicantsWhoDontExist()
    {
        Array.ForEach(Hub.clerkCreateList_, template => template.find_ = 0);
        var recruit = Choose(Rank.TYPE_RECRUIT, 50);
        Assert.Equal(SubForm.TYPE_DIALOG, play.TopWindow.type_);
        Assert.Equal((50, 0), (Player.rankUpBonusPoint_.Get(), recruit.getNum_));
        play.Tap(Key.Enter);

        Hub.clerkCreateList_[^1].find_ = 1;
        play.Step(4);
        play.Tap(Key.Enter);
        Assert.Equal((50 - recruit.GetPointCost(), 1), (Player.rankUpBonusPoint_.Get(), recruit.getNum_));
        Assert.Equal(0, Hub.clerkCreateList_[^1].find_);
    }

    [Fact]
    public void AsManyUpgradesAsThePointsAllowCanBeBoughtAtOnce()
    {
        Hub.rankList_.First(rank => rank.type_ == Rank.TYPE_POINT_UP).level_[0] = [1, 3, 5];
        var research = Choose(Rank.TYPE_POINT_UP, 7);
        play.Step(4);
        play.Tap(Key.Left);
        play.Tap(Key.Enter);
        play.Step(60);
        play.Tap(Key.Enter);
        Assert.Equal((2, 1), (research.getNum_, Player.rankUpBonusPoint_.Get()));
    }

    /// <summary>The town as it is at first holds two branches.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void WhoTakesABranchForWhichThereIsNoRoomIsTold(int branches, bool isTold)
    {
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        var town = Player.museumShopMap_;
        for (int i = town.stores_.Size(); i < branches; i++)
        {
            FoundBranch();
            town.UpdataMapInfo();
        }
        var invitation = Hub.eventList_[FixEvent.EV_RANK_BONUS_GET_STORE];
        invitation.exeNum_ = 0;
        Choose(Rank.TYPE_STORE_ADD, 9);
        Assert.Equal(isTold, play.Sees("置ける場所がありません。"));
        play.TapOn(isTold ? "もらう" : "はい");
        play.Step(60);
        play.TapOn("受け取る");
        play.Step(30);
        Assert.Equal((1, !isTold), (Hub.storeDataList_.Sum(store => store.GetNum()), invitation.CheckEvent()));
    }

    /// <summary>There may be room for either of them, but not for both.</summary>
    [Fact]
    public void WhoTakesABranchBeforeTheLastOneIsBuiltIsReminded()
    {
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        BranchKind.SetNum(1);
        Choose(Rank.TYPE_STORE_ADD, 9);
        Assert.True(play.Sees("まだ建てていない"));
    }

    [Fact]
    public void NobodyWaitsForTheTownToGrowWithABranchThatHasNoGroundThenEither()
    {
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        var town = Player.museumShopMap_;
        Array.ForEach(Hub.hideArea_, static area => area.open_ = Lib.YES);
        town.UpdataMapInfo();
        while (town.HasRoomFor(BranchKind))
        {
            FoundBranch();
            town.UpdataMapInfo();
        }
        Choose(Rank.TYPE_STORE_ADD, 9);
        Assert.True(play.Sees("支店をどけないと"));
    }

    [Fact]
    public void WhoCanPayForOneStepOnlyIsToldToWhatItIsGood()
    {
        Hub.rankList_.First(rank => rank.type_ == Rank.TYPE_THICK_LIMIT_UP).level_[0] = [1, 3, 5];
        var told = Hub.eventList_[FixEvent.EV_RANK_BONUS_SHAPE];
        told.exeNum_ = 0;
        Choose(Rank.TYPE_THICK_LIMIT_UP, 3);
        Assert.True(told.CheckEvent());
    }

    /// <summary>Upright "Take it" lies where he has read on, and "Yes" where he taps next.</summary>
    [Fact]
    public void WhoeverTapsOnAfterANewRankTakesNoBonus()
    {
        Player.rankUpBonusPoint_.Set(12);
        play.Open(new ExperienceScreen(Player.GetStaminaNextExp()));
        for (int i = 0; i < 12; i++)
        {
            play.Tap(105, 299);
            play.Step(20);
        }
        Assert.IsType<BonusesScreen>(play.TopWindow.Screen);
        Assert.Equal(12 + RankGain.POINTS, Player.rankUpBonusPoint_.Get());
    }

    [Fact]
    public void ItemsAreChangedIntoPoints()
    {
        ItemData.rankBonus_.SetNum(3);
        int points = Player.rankUpBonusPoint_.Get();
        play.Open(new BonusesScreen());
        play.Step(4);
        play.Tap(Key.D1);
        play.Step(4);
        play.Tap(Key.Right);
        play.Tap(Key.Enter);
        play.Step(4);
        Assert.Equal((points + 2, 1), (Player.rankUpBonusPoint_.Get(), ItemData.rankBonus_.GetNum()));
    }

    [Fact]
    public void WhoHasNoItemsBuysThemInTheMedalShopAndIsOfferedToUseThem()
    {
        ItemData.rankBonus_.SetNum(0);
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, 20);
        int points = Player.rankUpBonusPoint_.Get();
        play.Open(new BonusesScreen(true));
        play.Step(4);
        play.Tap(Key.D1);
        play.Step(4);
        Assert.IsType<MedalShopScreen>(play.TopWindow.Screen);
        play.Press(Key.Right, Key.Enter, Key.Enter, Key.Escape);
        Assert.IsType<BonusesScreen>(play.TopWindow.Screen);
        play.Press(Key.Right, Key.Enter);
        Assert.Equal((points + 2, 0), (Player.rankUpBonusPoint_.Get(), ItemData.rankBonus_.GetNum()));
    }

    [Fact]
    public void SeenUpgradesArentNewAnyMore()
    {
        Choose(Rank.TYPE_TOPPING_UP, 0);
        play.Tap(Key.Enter);
        play.Step(4);
        play.Tap(Key.Escape);
        play.Step(2);
        var steps = Hub.rankList_.SelectMany(rank => rank.data_).Where(step => step.IsLineup()).ToList();
        Assert.Contains(steps, step => step.new_ == 1);
        Assert.Contains(steps, step => step.new_ == 0);
    }

    [Fact]
    public void ANewCompetitionCantBeClosedByAccident()
    {
        var window = play.Open(new NewCompetitionScreen(CompetitionNews.Of(Hub.rallyList_[0])));
        play.Step(15);
        play.Tap(Key.Enter);
        Assert.Same(window, play.Top);
        play.Step(18);
        play.Tap(Key.Enter);
        play.Step();
        Assert.IsType<TitleForm>(play.Top);
    }

    [Fact]
    public void NewIngredientsAreShownOneByOneAndStocked()
    {
        int[] rows = [10, 11, 12];
        var toppings = rows.Select(row => Hub.toppingList_[row]).ToList();
        toppings[0].SetNum(98);
        toppings[1].SetNum(0);
        play.Open(new ArrivalScreen(FixEvent.EVENT_TYPE_ARRIVAL_TOPPING, rows));
        for (int i = 0; i < rows.Length; i++)
        {
            play.Step(38);
            Assert.Equal(0, toppings[i].stockFlag_);
            play.Step(20);
            play.Tap(Key.Enter);
        }
        play.Step(2);
        Assert.IsType<TitleForm>(play.Top);
        Assert.Equal((99, 3), (toppings[0].GetNum(), toppings[1].GetNum()));
    }

    /// <summary>Opens the list of upgrades, and takes the first of a kind.</summary>
    private Rank.Data Choose(int type, int points)
    {
        Player.stamina_[PlayerBase.STAMINA_RANK] = 30;
        Player.EventFlagOn(Player.FLAG_OPEN_S_N_CREATE);
        Player.rankUpBonusPoint_.Set(points);
        var list = play.Open(new BonusesScreen());
        var offered = Hub.rankList_.OrderBy(rank => rank.sortID_).SelectMany(rank => rank.data_)
            .Where(step => step.IsLineup()).ToList();
        var wanted = offered.First(step => step.GetTypeA() == type);
        list.select_ = offered.IndexOf(wanted);
        play.Step(3);
        play.Tap(Key.Enter);
        play.Step(4);
        return wanted;
    }
}
