using data;
using ext.util;
using form;
using game;
using main;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>Rallies, contests, festivals and boards: who takes part, how bowls do, and what is won.</summary>
public sealed class CompetitionTests : IDisposable
{
    private readonly World world = new(1);

    private AppData Hub => world.Hub;

    public void Dispose() => world.Dispose();

    [Fact]
    public void ARallyIsOpenOnceItIsFoundAndUntilItIsWonForGood()
    {
        var rally = Hub.rallyList_[0];
        rally.oneLimit_ = 0;
        Assert.False(rally.IsListUp());
        rally.Find();
        Assert.True(rally.IsListUp());
        rally.winNum_ = 1;
        Assert.False(rally.IsListUp());
        rally.oneLimit_ = 1;
        Assert.True(rally.IsListUp());
    }

    [Theory]
    [InlineData(99, 99, 5, 4)]
    [InlineData(99, 99, 2, 3)]
    [InlineData(99, 0, 0, 3)]
    [InlineData(0, 99, 0, 4)]
    public void GuestsComeFromARegionAPrefectureOrAList(int region, int prefecture, int free, int count)
    {
        Hub.prefectureList_[0].customerFind_ = [0, 0, .. Enumerable.Repeat((sbyte)1, Hub.prefectureList_[0].customer_.Length - 2)];
        Hub.prefectureList_[1].find_ = 0;
        int[][] panel = GuestPanel.Draw(30, region, prefecture, [.. Enumerable.Range(40, free)]);
        Assert.Equal([30, 0], panel[0]);
        Assert.Equal(count, panel.Length);
        Assert.Equal(count, panel.Select(guest => guest[0]).Distinct().Count());
        Assert.All(panel[1..], guest => Assert.Equal(1, guest[1]));
    }

    [Fact]
    public void TheFirstRivalIsTheStrongestAndASuperRivalAFifthStronger()
    {
        var rally = Hub.rallyList_[0];
        (rally.rank_, rally.rivalTaste_, rally.rivalCharm_) = (100, 1000, 2000);
        for (int i = 0; i < 200; i++)
        {
            var (first, third, super) = (new RallyData.Rival(rally, 1, Hub.rallyStoreList_[0], 0),
                new RallyData.Rival(rally, 1, Hub.rallyStoreList_[0], 2), new RallyData.Rival(rally, 0, Hub.rallyStoreList_[0], 0));
            Assert.InRange(first.taste_, 1000, 1200);
            Assert.InRange(third.charm_, 1400, 2200);
            Assert.InRange(super.taste_, 1200, 1440);
            Assert.InRange(super.rank_, 108, 132);
        }
    }

    [Fact]
    public void WonRegionsMakeRivalsAndDemandsStronger()
    {
        var (rally, board) = (Hub.rallyList_[0], Hub.sugorokuMapList_[0]);
        (rally.guestParam_, board.rivalPower_) = ([100, -1, 0, 0], 250);
        Assert.Equal((100, 250), (rally.GetGuestParam(0), board.GetRivalPowerMax()));
        world.Player.getClearRegionNumTmp_ = 3;
        Assert.Equal((190, -1, 325), (rally.GetGuestParam(0), rally.GetGuestParam(1), board.GetRivalPowerMax()));
        Assert.Equal(0, rally.GetCustomerTaste(1)[0]);
    }

    [Theory]
    [InlineData(20, 60, 3)]
    [InlineData(120, 120, 1)]
    [InlineData(9000, 9000, 0)]
    public void ABowlIsGradedAgainstTheStrongestRival(int weak, int strong, int grade)
    {
        var (rally, bowl) = (Hub.rallyList_[0], Team(Clerk.EVENT_RALLY));
        rally.gradeRank_ = 0;
        rally.guest_ = [[0, 0], [1, 1]];
        int taste = bowl.GetTaste(false);
        rally.rivals_ = [new() { taste_ = taste * weak / 100, super_ = 1 }, new() { taste_ = taste * strong / 100, super_ = 1 }];
        object[] entry = [new int[4], bowl];
        rally.SetScore([entry], world.Player.waitingRoom_);
        var result = (int[])entry[0];
        Assert.Equal(strong < 100, result[3] > 100);
        Assert.Equal(grade, result[2]);
    }

    [Fact]
    public void TheLastLevelOfAContestOpensWhenAllContestsHaveComeToTheirLast()
    {
        var (clerks, shops, guests) = (Hub.contestList_[0], Hub.contestList_[1], Hub.contestList_[2]);
        Assert.Equal(clerks.block_[0], clerks.GetBlock());
        Array.ForEach(clerks.block_[..^1], block => block.clear_ = 0);
        Array.ForEach(shops.block_[..^1], block => block.clear_ = 0);
        Assert.Null(clerks.GetBlock());
        Array.ForEach(guests.block_[..^1], block => block.clear_ = 0);
        Assert.Equal(clerks.block_[^1], clerks.GetBlock());
        clerks.block_[^1].clear_ = 0;
        Assert.Null(clerks.GetBlock());
    }

    /// <summary>Some in other regions are known by name, but have never been there.</summary>
    [Fact]
    public void OnlyGuestsOfRegionsThatThePlayerHasEnteredCountForTheirContest()
    {
        var (home, next) = (Hub.japanRegionList_[0], Hub.japanRegionList_[1]);
        int here = home.GetAllEnableCustomer().Sum(guest => guest.GetLv()), there = next.GetAllEnableCustomer().Sum(guest => guest.GetLv());
        var contest = Hub.contestList_[Contest.KIND_GUESTS].block_[0];
        Assert.Equal(here, contest.GetScore());
        next.clear_ = 0;
        Assert.Equal(here + there, contest.GetScore());
    }

    [Fact]
    public void AFestivalLikesWhatItIsAbout()
    {
        var (festival, bowl) = (Hub.fesDataList_[0], Team(Clerk.EVENT_FES));
        var guest = Hub.customerList_[0];
        guest.ramenParam_ = [0, 0, 0, 0];
        festival.likeRamen_ = [bowl.mainType_, bowl.soup_.GetFeatureIndex(), -1, -1];
        guest.ramen_ = [3, 3, bowl.noodles_.thickType_, 9];
        Assert.Equal(45, festival.Grading(bowl, guest, world.Player.waitingRoom_));
        guest.ramenParam_ = [100 * bowl.GetParam(0, false), 0, 0, 0];
        Assert.Equal(95, festival.Grading(bowl, guest, world.Player.waitingRoom_));
        festival.guest_ = [[0, 0]];
        Assert.Equal([3, 95], festival.Recommended(bowl, world.Player.waitingRoom_));
        festival.name_ = "春のﾌｪｽ!";
        Assert.Contains("ﾌｪｽ!", festival.GetLongName());
    }

    [Fact]
    public void TheKitchensMarkWhatGuestsOfAnEventLove()
    {
        var (rally, board) = (Hub.rallyList_[0], Hub.sugorokuMapList_[0]);
        (Hub.customerList_[0].ramen_, Hub.customerList_[1].ramen_, Hub.customerList_[2].ramen_) = ([0, 1, 4, 0], [0, 1, 4, 2], [3, 2, 0, 1]);
        (rally.guest_, rally.likeRamen_) = ([[0, 1], [1, 1], [2, 0]], null);
        Assert.Equal(["0×2 3×1", "1×2 2×1", "0×1 4×2", "0×1 1×1 2×1"], FindLoved(rally));
        rally.likeRamen_ = [-1, 3, -1, 1];
        Assert.Equal(["0×2 3×1", "3×3", "0×1 4×2", "1×3"], FindLoved(rally));
        (board.ramenMainType_, board.ramenSoup_, board.ramenNThick_, board.ramenNShape_) = (3, 2, 1, 0);
        Assert.Equal(["3×1", "2×1", "1×1", "0×1"], FindLoved(board));
        Assert.Equal(["", "", "", ""], FindLoved(null));
        var noodles = new NoodlesRecipe { thickType_ = 4, shapeType_ = 1 };
        Assert.Equal((2, 0), (EventTaste.CountLovers(rally, noodles), EventTaste.CountLovers(board, noodles)));
    }

    /// <summary>By dish, soup, thickness and shape, which ones how many love.</summary>
    private static IEnumerable<string> FindLoved(object event_) =>
        Enumerable.Range(0, 4).Select(trait => string.Join(' ', Enumerable.Range(0, 5)
            .Select(kind => (Kind: kind, Lovers: EventTaste.CountLovers(event_, (trait, kind)))).Where(kind => kind.Lovers > 0).Select(kind => $"{kind.Kind}×{kind.Lovers}")));

    [Theory]
    [InlineData(119, 80, 0)]
    [InlineData(120, 80, 1)]
    [InlineData(160, 80, 2)]
    [InlineData(160, 0, 0)]
    public void AFestivalIsGradedByHowFarItsGoalWasPassed(int score, int goal, int grade)
    {
        Hub.fesDataList_[0].point_ = goal;
        Assert.Equal(grade, Hub.fesDataList_[0].GetEvaluation(score));
    }

    [Fact]
    public void PrizesAreHandedOver()
    {
        var festival = Hub.fesDataList_[0];
        int before = Hub.itemList_[12].GetNum();
        foreach (int[] prize in new int[][] { [FesData.PRIZE_ITEM, 12, 1], [FesData.PRIZE_ITEM, 12], [99, 1] })
        {
            (festival.prize_, festival.prizeIndex_) = ([prize], 0);
            festival.GetPrize();
        }
        Assert.Equal(before + 2, Hub.itemList_[12].GetNum());
        var rally = Hub.rallyList_[0];
        (rally.prize_, rally.prizeIndex_) = ([[RallyData.PRIZE_GET_TOPPING, 4, 5]], 0);
        Assert.Equal([4, 5], Assert.IsType<ArrivalScreen>(rally.CreatePrize().Screen).Rows);
    }

    [Fact]
    public void WhoeverWinsPointsWithAFullPurseGetsVouchers()
    {
        var festival = Hub.fesDataList_[0];
        (festival.prize_, festival.prizeIndex_) = ([[FesData.PRIZE_POINT, 40]], 0);
        world.Player.AddResearchPoint(world.Player.GetResearchPointMax());
        festival.GetPrize();
        Assert.Equal(40 / ItemData.GetPointItem().effectValue_, ItemData.GetPointItem().GetNum());
    }

    [Fact]
    public void AnInteriorIsWonOnce()
    {
        var rally = Hub.rallyList_[1];
        foreach (bool hasWon in (bool[])[false, true])
        {
            rally.winNum_ = hasWon ? 1 : 0;
            for (int draws = 0; draws < 9; draws++)
            {
                rally.Shuffle();
                Assert.Equal(hasWon, rally.prize_[rally.prizeIndex_][0] != RallyData.PRIZE_STORE_PATTERN);
            }
        }
    }

    [Theory]
    [InlineData(70, 0)]
    [InlineData(71, 1)]
    [InlineData(90, 2)]
    [InlineData(121, 3)]
    public void ABoardRecommendsBowlsThatBeatTheRivals(int percent, int grade)
    {
        var (board, bowl) = (Hub.sugorokuMapList_[0], Team(Clerk.EVENT_SUGOROKU));
        (board.ramenMainType_, board.ramenNThick_, board.ramenNShape_) = (bowl.mainType_, bowl.noodles_.thickType_, bowl.noodles_.shapeType_);
        (board.ramenSoup_, board.ramenJudgmentScore_) = (bowl.soup_.GetFeatureIndex(), bowl.GetWorth());
        Assert.Equal(100, board.Grading(bowl, world.Player.waitingRoom_));
        board.rivalPower_ = Enumerable.Range(1, 200).Last(power => 100 * 100 / power >= percent);
        Assert.Equal(grade, board.Recommended(bowl, world.Player.waitingRoom_)[0]);
        Assert.Equal(0, board.Grading(bowl, new Vector<Clerk>()));
        board.ramenJudgmentScore_ /= 3;
        Assert.InRange(board.Grading(bowl, world.Player.waitingRoom_), 108, 109);
    }

    [Fact]
    public void ATruckIsTheSumOfItsParts()
    {
        var truck = new CarData();
        Assert.All(Enumerable.Range(0, 4), type => Assert.Equal(type, truck.getModel(type).type_));
        foreach (int type in Enumerable.Range(0, 4))
        {
            (truck.getModel(type).gusTank_, truck.getModel(type).diceAdd_) = (1, -1);
        }
        Assert.Equal((5, -4), (truck.getFuel(), truck.getDice()));
        truck.getModel(CarParts.TYPE_TANK).gusTank_ = 3;
        Assert.Equal(6, truck.getFuel());
        truck.getModel(CarParts.TYPE_BODY).bodyDef_ = [1, 0, 1, 1, 1];
        Assert.Equal([0, 1, 0, 0, 0], Enumerable.Range(-1, 5).Select(truck.checkBodyResistant));
        truck.getModel(CarParts.TYPE_BODY).bodyDef_[0] = 0;
        Assert.Equal(-1, truck.checkBodyResistant(SugorokuParts.WEATHER_MAGMA));
        world.Player.carData_.engine_ = 999;
        Hub.SaveGame(false, true);
        Hub.LoadGame();
        Assert.Equal(CarParts.TYPE_ENGINE, world.Player.carData_.getModel(CarParts.TYPE_ENGINE).type_);
    }

    [Fact]
    public void AFestivalGoesOnWhereItWasSaved()
    {
        var player = world.Player;
        player.fesEventData_.Add(new FesEvent.Data(FesEvent.TYPE_MISO, 15, 30, 0));
        player.eventRecipe_[Clerk.EVENT_FES] = Team(Clerk.EVENT_FES);
        player.ramenRecipe_.Add(player.eventRecipe_[Clerk.EVENT_FES]);
        player.fesEventData_.Add(new FesEvent.Data(999, 0, FesEvent.TYPE_MISO, 15, 30, 0));
        player.fesFriend_.Add(new FesFriend(FesFriend.TYPE_PLAYER));
        var festival = player.fes_ = Fes.Create(1, player.fesFriend_);
        Assert.Equal((80, 4), (festival.allTime_, festival.timeTable_.Size()));
        var guest = new Fes.Guest(festival) { id_ = 5, x_ = 12.5f, teamIndex_ = 0, chairIndex_ = 1 };
        guest.script_.Add([4, 34, 0, 1, 9, 0, 0, 0]);
        festival.guest_.Add(new Fes.Guest(festival) { id_ = 9999 });
        festival.guest_.Add(guest);
        festival.stores_.Get(0).chair_[1] = guest;
        (festival.time_, festival.processStep_) = (77, Fes.PRO_FES);
        Hub.SaveGame(false, true);
        player.fes_ = null;
        Hub.LoadGame();
        festival = world.Player.fes_;
        Assert.Equal((1, 77, Fes.PRO_FES, 50), (festival.fesIndex_, festival.time_, festival.processStep_, festival.allTime_));
        guest = Assert.Single(festival.guest_);
        Assert.Equal((5, 12.5f, 9), (guest.id_, guest.x_, guest.script_.Get(0)[4]));
        Assert.Equal([null, guest], festival.stores_.Get(0).chair_);
        Assert.Equal(world.Player.waitingRoom_.Get(0), Assert.Single(festival.stores_.Get(0).clerk_).clerk_);
        Assert.Null(festival.stores_.Get(1).GetModel());
    }

    /// <summary>A bowl, and a clerk in the waiting room who can cook it at an event.</summary>
    private RamenRecipe Team(int eventType)
    {
        world.Player.waitingRoom_.Clear();
        var cook = new Clerk { param_ = [999, 999, 999], event_ = [1, 1, 1] };
        cook.event_[eventType] = 0;
        world.Player.waitingRoom_.Add(cook);
        return world.Cook(0, 0, 0, 1);
    }
}
