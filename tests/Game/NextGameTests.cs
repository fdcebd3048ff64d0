using data;
using game;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

public sealed class NextGameTests : IDisposable
{
    private readonly World world = new(1);

    public void Dispose() => world.Dispose();

    [Fact]
    public void AWonRegionStaysWonWithItsBestResult()
    {
        var region = world.Player.GetRegion();
        var board = region.sugoroku_.Get(0);
        (board.find_, board.highScore_, world.Player.gradeRankIndex_) = (0, 1200, 2);
        var result = new ClearPoints();
        Assert.Equal((2 * 5000, 1200), (result.Rows[0].Points, result.Rows[6].Points));
        Assert.Equal(result.Rows.Sum(row => row.Points), result.Total);
        result.Win();
        Assert.Equal((result.Total, 0), (region.highScore_, region.clear_));
        board.highScore_ = 0;
        result = new ClearPoints();
        Assert.False(result.IsRecord);
        long best = region.highScore_;
        result.Win();
        Assert.Equal(best, region.highScore_);
        Begin();
        Assert.Equal((best, 0, 1), (region.highScore_, region.clear_, world.Player.GetClearRegionNum()));
        Assert.True(world.Player.CheckEventFlag(Player.FLAG_USE_TAKE_DATA));
        // The first guest is as rich as all others, or he would leave without a bowl.
        var first = world.Guests.Single();
        Assert.Equal(first.GetModel().GetShowParam(Customer.PARAM_BUDGET), first.haveMoney_);
        // Among other players he keeps his place, wherever he goes.
        world.Hub.NewGame("", 1, [0, 0, 0], true);
        Assert.Equal(best, Visits.Score);
    }

    /// <summary>The player is told by whoever saves at the end of the frame, and goes on.</summary>
    [Fact]
    public void ARegionCanBeWonWhileTheDiskIsFull()
    {
        var system = (HeadlessSystem)Machine.System;
        string folder = system.DataFolder, full = Path.Combine(folder, "full");
        File.WriteAllText(full, "");
        system.DataFolder = full;
        new ClearPoints().Win();
        system.DataFolder = folder;
        Assert.Equal(0, world.Player.GetRegion().clear_);
        Assert.False(Directory.Exists(Path.Combine(folder, "rs")));
        world.Hub.SaveReserved();
        Assert.NotEmpty(Directory.GetFiles(Path.Combine(folder, "rs"), "*", SearchOption.AllDirectories));
    }

    /// <summary>Goods, looks, recipes and staff go along; the region's people and prefectures begin anew. That works more than once.</summary>
    [Fact]
    public void WhatWasCollectedGoesAlong()
    {
        var (hub, player) = (world.Hub, world.Player);
        var (topping, card, part, avatar) = (hub.toppingList_[3], hub.cardList_[2], hub.carPartsList_[^1], hub.avatarList_.First(look => look.find_ != 0));
        var (oven, next, guest) = (hub.storeEquipList_[0], player.GetRegion().GetPrefecture(1), hub.customerList_[0]);
        player.ramenRecipe_.Add(world.Cook(0, 0, 1));
        player.GetMainShopInfo().AddSideMenu(topping);
        int toppings = topping.GetNum(), staff = player.GetMainShopInfo().clerk_.Size() + player.waitingRoom_.Size();
        card.Add(7);
        oven.Add(9);
        (part.find_, avatar.find_, next.find_, guest.lv_) = (0, 0, 0, 30);
        hub.SaveNextGame();
        for (int i = 0; i < 2; i++)
        {
            Begin();
            player = world.Player;
            Assert.Equal((7, toppings + topping.GetFirstGetNum() + 1), (card.num_.Get(), topping.GetNum()));
            Assert.Equal((0, 0, 1), (part.find_, avatar.find_, next.find_));
            Assert.Equal((1, 1), (card.new_, topping.new_));
            Assert.True(oven.GetNum() <= 1 + 4 && guest.lv_ < 30);
            Assert.Equal((1, staff), (player.takeMenu_.Size(), player.takeClerk_.Size()));
            Assert.All(player.takeClerk_, clerk => Assert.All(clerk.event_, mark => Assert.Equal(1, mark)));
        }
        hub.NewGame("", 0, [0, 0, 0]);
        Assert.Equal((0, 0), (card.num_.Get(), world.Player.takeClerk_.Size()));
    }

    /// <summary>A festival uses a boost up by its number.</summary>
    [Fact]
    public void ABoostThatComesAlongIsNotMistakenForOneThatIsWonLater()
    {
        Get.Add(Get.FesEvent(FesEvent.TYPE_SALT, 20, 30, 1000));
        world.Hub.SaveNextGame();
        Begin();
        Get.Add(Get.FesEvent(FesEvent.TYPE_MISO, 20, 30, 1000));
        Assert.Equal(2, world.Player.getFesEventData_.Select(boost => boost.id_).Distinct().Count());
    }

    /// <summary>The player has won, and sets out while a new regular is still on his way to him with a gift.</summary>
    [Fact]
    public void WhatAGuestIsAboutToGiveComesAlong()
    {
        var (guest, gift) = world.Hub.customerList_.Select(guest => (guest, Get.Goods(world.Hub.eventList_[guest.gift_[0][0]].GetPrize()) as ItemData))
            .First(one => one.Item2 != null);
        int before = gift.GetNum();
        guest.AddRegularCount(10_000, "");
        // Somebody else has the grocer sell something from now on.
        var (seller, sold) = world.Hub.customerList_.Select(guest => (guest, Array.Find(world.Hub.eventList_[guest.gift_[0][0]].moveScript_, static step => step[0] == FixEvent.EVENT_TYPE_ARRIVAL_SOUP)))
            .First(one => one.Item2 != null);
        seller.AddRegularCount(10_000, "");
        // An old save may wait for a story that the game doesn't know any more.
        world.Player.delayEventStock_.Add(new(world.Hub.eventList_.Length));
        world.Player.EventFlagOn(Player.FLAG_ENDING);
        world.Hub.SaveGame(false, true);
        world.Hub.RenewNextGame();
        Begin();
        Assert.True(gift.GetNum() > before);
        Assert.Equal(0, world.Hub.soupMaterialList_[sold[1]].stockFlag_);
    }

    /// <summary>What he has supported was built overnight, and he sets out in the morning without a look at the town.</summary>
    [Fact]
    public void TheGrocerSellsWhatWasBuiltForHim()
    {
        var (plan, food) = (from one in world.Player.GetRegion().invests_
                            from gain in one.getScript_.Take(1)
                            where gain[0] == InvestBuild.SCR_TOPPING && world.Hub.toppingList_[gain[1]].stockFlag_ != 0
                            select (one, gain[1])).First();
        plan.find_ = 0;
        plan.StartExe(0);
        world.Player.EventFlagOn(Player.FLAG_ENDING);
        world.Hub.SaveGame(false, true);
        world.Hub.RenewNextGame();
        Begin();
        Assert.Equal(0, world.Hub.toppingList_[food].stockFlag_);
    }

    /// <summary>Its result would come next month, and he has gone by then.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(int.MaxValue, false)]
    public void AContestThatWasEnteredIsJudgedAsThePlayerLeaves(int goal, bool isWon)
    {
        var level = world.Hub.contestList_[Contest.KIND_CLERKS].block_[0];
        level.clearPoint_ = goal;
        world.Player.contestEntryIndex_ = Contest.KIND_CLERKS;
        world.Player.EventFlagOn(Player.FLAG_ENDING);
        int medals = world.Player.GetMedalNum();
        world.Hub.SaveGame(false, true);
        world.Hub.RenewNextGame();
        Begin();
        Assert.Equal((isWon, isWon), (level.clear_ == 0, world.Player.GetMedalNum() > medals));
        Assert.Equal(-1, world.Player.contestEntryIndex_);
    }

    /// <summary>It would have gone on beside his shop for some minutes, as it does while the game is closed.</summary>
    [Fact]
    public void AFestivalThatStillRunsBringsItsPrizeAsThePlayerLeaves()
    {
        var (plan, prize) = (Fairground.Prepare(world.Cook(0, 0, 1)), world.Hub.itemList_.First(item => item.GetFirstGetNum() == 0));
        (plan.Festival.point_, plan.Festival.prize_, plan.Festival.prizeIndex_) = (1, [[FesData.PRIZE_ITEM, prize.id_, 1]], 0);
        Fairground.Plan(0);
        plan.Open();
        world.Player.EventFlagOn(Player.FLAG_ENDING);
        int before = prize.GetNum();
        world.Hub.SaveGame(false, true);
        world.Hub.RenewNextGame();
        Begin();
        Assert.Equal(before + 1, prize.GetNum());
    }

    /// <summary>Guests who became regulars in one region count in the next one, but nobody gets a second prize for them.</summary>
    [Fact]
    public void WhatTheRegionsBeforeHaveReachedBringsNoPrizeAgain()
    {
        var regulars = world.Hub.trophyList_.Where(trophy => trophy.script_[0] == Trophy.SCR_GUEST_REGULAR).OrderBy(trophy => trophy.script_[1]).ToArray();
        foreach (var guest in world.Player.GetRegion().GetAllEnableCustomer())
        {
            guest.regularCount_ = 10_000;
        }
        world.Hub.SaveNextGame();
        int next = Array.FindIndex(world.Hub.japanRegionList_, region => region != world.Player.GetRegion() && region.prefecture_.Length > 0);
        world.Hub.NewGame("", next, [0, 0, 0], true);
        Assert.Equal((0, -1), (regulars[0].clear_, regulars[0].year_));
        Assert.DoesNotContain(world.Hub.trophyList_, trophy => trophy.CheckTerm());
    }

    /// <summary>Who passed them all once begins with the first exam again, and none of them is half done.</summary>
    [Fact]
    public void ExamsAskForWhatIsReachedInThisRegion()
    {
        foreach (var guest in world.Player.GetRegion().GetAllEnableCustomer())
        {
            guest.regularCount_ = 10_000;
        }
        Array.ForEach(world.Hub.rallyList_, rally => (rally.find_, rally.winNum_) = (0, 1));
        Assert.Contains(world.Hub.gradeReviewList_, exam => GetReached(exam).Any(value => value > 0));
        world.Hub.SaveNextGame();
        world.Hub.NewGame("", 1, [0, 0, 0], true);
        Assert.All(world.Hub.gradeReviewList_, exam => Assert.All(GetReached(exam), value => Assert.Equal(0, value)));
    }

    /// <summary>How much there is of the regulars, victories and guests' levels that an exam asks for.</summary>
    private IEnumerable<int> GetReached(GradeReview exam) => exam.term_.SelectMany(term => term.Chunk(2)).Select(goal => goal[0])
        .Except([GradeReview.TERM_MANAGE_RANK]).Select(world.Player.GetTermValue);

    /// <summary>A shop of an old save may have a machine that the game doesn't know any more.</summary>
    [Fact]
    public void AnUnknownMachineStaysBehind()
    {
        var machines = world.Player.GetMainShopInfo().equipChips_;
        int known = machines.Get(1).Equipment.modelID_;
        machines.Get(0).Equipment.modelID_ = world.Hub.storeEquipList_.Length;
        world.Hub.SaveNextGame();
        Begin();
        Assert.True(world.Hub.storeEquipList_[known].GetNum() > 0);
    }

    private void Begin() => world.Hub.NewGame("", 0, [0, 0, 0], true);
}
