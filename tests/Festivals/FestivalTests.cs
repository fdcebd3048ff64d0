#nullable enable
using data;
using ext.util;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Festivals from their time table to what they leave.</summary>
public sealed class FestivalTests : IDisposable
{
    private const int HOUR = 3600;

    private readonly World world = new(1);
    private readonly FestivalPlan plan;

    public FestivalTests()
    {
        world.OpenShop();
        // Nobody whom an earlier game has met stands at the stalls.
        Hub.fesFriendList_.Clear();
        FriendData.GetInstance().friendList_.Clear();
        foreach (Prefecture place in Hub.prefectureList_)
        {
            place.find_ = 0;
            Array.Fill(place.customerFind_, (sbyte)0);
        }
        for (int i = 0; i < 2; i++)
        {
            Player.waitingRoom_.Add(new Clerk { name_ = "祭り", param_ = [0, 0, 0], event_ = [1, 1, 1] });
        }
        var bowl = world.Cook(0, 0, 0, 1);
        Player.ramenRecipe_.Add(bowl);
        plan = Fairground.Prepare(bowl);
        // He can afford whoever chance puts beside him.
        Player.UseStamina(-Player.GetStaminaMax());
    }

    private AppData Hub => world.Hub;

    private Player Player => world.Player;

    private Fes Fes => Player.fes_!;

    public void Dispose()
    {
        FriendData.GetInstance().SetFriendName("");
        world.Dispose();
    }

    [Fact]
    public void ThoseWhoStrollThereAreGuestsWhomThePlayerKnows()
    {
        foreach (Prefecture place in Hub.prefectureList_)
        {
            Array.Fill(place.customerFind_, (sbyte)1);
        }
        var home = Player.GetPrefecture();
        home.customerFind_[0] = home.customerFind_[2] = home.customerFind_[3] = 0;
        Customer[] known = [.. home.GetEnableCustomer()];
        Assert.Equal(3, known.Length);
        Assert.Equal(known, FestivalScene.FindStrollers().Distinct());
    }

    [Fact]
    public void GuestsQueueSitAndEatOnlyWhereSomebodyCooks()
    {
        FestivalPlan.Stalls.Remove(3);
        Fairground.Plan(0, 9);
        plan.Open();
        int longest = 0, score = 0;
        while (!Fes.IsOver)
        {
            Fes.Update();
            longest = Math.Max(longest, Fes.stores_.Max(stall => stall.GetLineNum()));
            foreach (var stall in Fes.stores_)
            {
                var line = Fes.guest_.Where(guest => guest.teamIndex_ == stall.id_ && guest.teamQueueIndex_ >= 0).Select(guest => guest.teamQueueIndex_);
                Assert.Equal(Enumerable.Range(0, stall.GetLineNum()), line.Order());
                Assert.All(stall.chair_.Where(guest => guest != null), guest => Assert.Contains(guest, Fes.guest_));
            }
            Assert.True(Fes.score_.Get() >= score, "Points are never lost.");
            score = Fes.score_.Get();
        }
        Assert.InRange(longest, 1, Fes.Store.LINE_MAX);
        Assert.All(Fes.stores_.Take(3), stall => Assert.InRange(stall.saleCount_, 20, 200));
        Assert.Equal(0, Fes.stores_.Get(3).saleCount_);
        Assert.Equal(Fes.stores_.Sum(stall => stall.GetSales()), Fes.GetTotalSalePrice());
        Assert.Equal(0, Fes.RestTime);
    }

    [Theory]
    [InlineData(FesEvent.TYPE_SOY_SAUCE, 3.0, 1.0, 1.0)]
    [InlineData(FesEvent.TYPE_RAMEN, 3.0, 1.0, 1.0)]
    [InlineData(FesEvent.TYPE_ATTRACT_CUSTOMERS, 0.9, 1.1, 1.1)]
    [InlineData(FesEvent.TYPE_VISITOR, 0.9, 1.03, 1.0)]
    [InlineData(FesEvent.TYPE_FRENZY, 0.9, 0.95, 2.0)]
    public void EveryBoostDoesWhatItSays(int type, double points, double bowls, double frenzies)
    {
        FestivalPlan.Stalls.List.RemoveRange(1, type < FesEvent.TYPE_FRENZY ? 3 : 0);
        var (plain, boosted) = (Hold(type, 10), Hold(type, 40));
        Assert.True(boosted.Points >= plain.Points * points);
        Assert.True(boosted.Bowls >= plain.Bowls * bowls);
        Assert.True(boosted.Frenzies >= plain.Frenzies * frenzies);
        Assert.Equal(plain, Hold(FesEvent.TYPE_MISO, 10));
    }

    [Fact]
    public void PriceAndFestivalAreSavedTogetherAndItGoesOnWhileTheGameIsClosed()
    {
        Fairground.Plan(0, 9);
        var (stamina, money) = (Player.GetStamina(), Player.GetMoney());
        int cost = plan.GetFesStamina();
        Assert.Equal(FestivalObstacle.None, plan.FindObstacle());
        plan.Open();
        ReturnAfter(0);
        Assert.Equal((stamina - cost, money - FestivalPlan.Price, 0), (Player.GetStamina(), Player.GetMoney(), Fes.time_));
        ReturnAfter(-2 * HOUR);
        Assert.Equal(0, Fes.time_);
        ReturnAfter(2 * 60);
        Assert.InRange(Fes.time_, 2200, 2400);
        Assert.NotEqual(0, Fes.score_.Get());
        ReturnAfter(400 * 24 * HOUR);
        Assert.True(Fes.IsOver);
        int score = Fes.score_.Get();
        ReturnAfter(HOUR);
        Assert.Equal(score, Fes.score_.Get());
    }

    /// <param name="name">By which other players know the player. Without one nobody can be thanked, and nothing waits for it in the save.</param>
    [Theory]
    [InlineData("のぞみ")]
    [InlineData("")]
    public void WhatItBroughtIsHandedOver(string name)
    {
        FriendData.GetInstance().SetFriendName(name);
        Fairground.Plan(0);
        Player.getFesEventData_.Add(new FesEvent.Data(FesEvent.TYPE_RAMEN, 30, 60, 10));
        Assert.True(FestivalPlan.Put(1, Player.getFesEventData_.Get(0)));
        // One of the partners is another player, the others are teams of the arena.
        var partner = FestivalPlan.Stalls.Get(2).friendInfo_!;
        partner.friendID_.Set(77);
        plan.Open();
        Fes.CatchUp(HOUR);
        Fes.score_.Set(2 * plan.Festival.point_);
        var outcome = new FestivalOutcome(Fes);
        Assert.Equal((200, 2, 10, true), (outcome.Percent, outcome.Grade, outcome.Medals, outcome.IsRecord));
        (plan.Festival.prize_, plan.Festival.prizeIndex_) = ([[FesData.PRIZE_MONEY, 4000]], 0);
        var (money, medals) = (Player.GetMoney(), Player.GetMedalNum());
        outcome.Settle();
        Assert.Equal((money + outcome.Takings + 4000, medals + 10), (Player.GetMoney(), Player.GetMedalNum()));
        Assert.Equal((1, 2, outcome.Score), (plan.Festival.winNum_, plan.Festival.evaluation_, plan.Festival.highScore_));
        Assert.Equal(name == "" ? [] : [partner], Player.sendEscapeFriend_);
        Assert.Empty(Player.getFesEventData_);
        var boost = Assert.Single(Player.fesEventData_);
        Assert.Equal(100, boost.GetNextLvExpRatio());
        Assert.InRange(boost.workExp_, 1, outcome.BoostExperience);
        Assert.Equal((0, Player.GetFesWaitTime()), (Player.fesReceiptTime_.Get(), Player.fesWaitTime_.Get()));
        ReturnAfter(HOUR);
        Assert.Null(Fes);
    }

    [Fact]
    public void ABoostStandsOnceOnTheTimeTableWhichHasSixPlaces()
    {
        Fairground.Plan(0, 1, 2, 3, 4, 5, 6);
        Assert.Equal(Player.FES_EVENT_MAX, FestivalPlan.TimeTable.Size());
        Assert.False(FestivalPlan.Put(2, Hub.fesEvent_[0].GetData(0)));
        Assert.True(FestivalPlan.Put(2, Hub.fesEvent_[8].GetData(0)));
        Assert.Equal([0, 1, 8, 3, 4, 5], FestivalPlan.TimeTable.Select(boost => boost.id_));
    }

    [Fact]
    public void TheFirstThingThatIsMissingIsTold()
    {
        Assert.Equal(FestivalObstacle.NoTimeTable, plan.FindObstacle());
        Fairground.Plan(0);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, -Player.GetMoney());
        Assert.Equal(FestivalObstacle.NoMoney, plan.FindObstacle());
        foreach (var clerk in Player.waitingRoom_)
        {
            clerk.event_[Clerk.EVENT_FES] = 1;
        }
        Assert.Equal(FestivalObstacle.NoTeam, plan.FindObstacle());
        Player.UseStamina(Player.GetStamina() - plan.GetFesStamina() + 1);
        Assert.Equal(FestivalObstacle.Tired, plan.FindObstacle());
        Player.stamina_[PlayerBase.STAMINA_RANK] = plan.Festival.rank_ - 1;
        Assert.Equal(FestivalObstacle.Rank, plan.FindObstacle());
    }

    /// <summary>A festival of one boost, ten times as long as usual so that chance evens out.</summary>
    private (int Points, int Bowls, int Frenzies) Hold(int type, int factor)
    {
        Lib.Randomize(7);
        Player.fesEventData_.Clear();
        Player.fesEventData_.Add(new FesEvent.Data(type, factor, 3000, 0));
        var fes = Fes.Create(0, FestivalPlan.Stalls);
        int frenzies = 0;
        for (bool before = false; !fes.IsOver; before = fes.IsFrenzy())
        {
            fes.Update();
            frenzies += fes.IsFrenzy() && !before ? 1 : 0;
        }
        return (fes.score_.Get() / Math.Max(fes.GetTotalSaleCount(), 1), fes.GetTotalSaleCount(), frenzies);
    }

    /// <summary>The game was closed for so many seconds by the device's clock.</summary>
    private void ReturnAfter(int seconds)
    {
        Hub.SaveGame(false, true);
        ((HeadlessClock)Machine.Clock).Set(DateTimeOffset.FromUnixTimeMilliseconds(Machine.Clock.UtcMilliseconds + 1000L * seconds));
        Hub.LoadGame();
    }
}
