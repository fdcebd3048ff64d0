using data;
using game;
using main;
using Xunit;

namespace Noren.Tests;

/// <summary>Entering events: which bowl, who cooks it, what it costs, and what comes back.</summary>
public sealed class EntryTests : IDisposable
{
    private readonly Arena arena = new(2);

    private Player Player => arena.World.Player;

    private AppData Hub => arena.World.Hub;

    public void Dispose() => arena.Dispose();

    [Fact]
    public void TheMostPromisingBowlComesFirst()
    {
        var entry = new RallyEntry(arena.Data);
        var (best, sold, fair, weak) = (arena.Bowl(200), arena.Bowl(150), arena.Bowl(100), arena.Bowl(50));
        foreach (var bowl in new[] { weak, best, fair })
        {
            Player.ramenRecipe_.Add(bowl);
        }
        arena.World.Shop.AddMenu(sold);
        // A branch sells the same.
        Player.ramenRecipe_.Add(fair.GetCopy());
        var bowls = entry.RankBowls();
        Assert.Equal(new[] { best, sold, fair, weak }.Select(bowl => bowl.GetTaste(false)), bowls.Select(bowl => bowl.Entry.Recipe.GetTaste(false)));
        Assert.Equal([true, false, true, true], bowls.Select(bowl => bowl.Entry.InStock));
        entry.Bowl = best;
        Assert.Equal(best, new RallyEntry(arena.Data).Bowl);
        Assert.True(bowls[0].Forecast.Grade > bowls[^1].Forecast.Grade);
    }

    [Fact]
    public void ATeamThatCanDoItAndIsAwakeMayBegin()
    {
        var entry = new RallyEntry(arena.Data);
        arena.World.OpenShop();
        Assert.Equal(Obstacle.None, entry.FindObstacle());
        var hard = arena.Bowl(900);
        Player.ramenRecipe_.Add(hard);
        (entry.Bowl, Player.waitingRoom_.Get(0).param_) = (hard, [20, 20, 20]);
        Assert.Equal(Obstacle.HardBowl, entry.FindObstacle());
        Player.UseStamina(Player.GetStamina() - entry.Stamina + 1);
        Assert.Equal(Obstacle.Tired, entry.FindObstacle());
        Assert.Equal(Obstacle.HardBowl, new RallyEntry(arena.Data, isRetry: true).FindObstacle());
        Player.waitingRoom_.Get(0).event_[Clerk.EVENT_RALLY] = 1;
        Assert.Equal(Obstacle.NoTeam, entry.FindObstacle());
    }

    /// <summary>Who is told to make a better bowl makes a harder one, and has no more chances than before.</summary>
    [Fact]
    public void WhereTheTeamIsTheTroubleNobodyAsksForABetterBowl()
    {
        var entry = new RallyEntry(arena.Data);
        var bowl = arena.Bowl(200);
        Player.ramenRecipe_.Add(bowl);
        entry.Bowl = bowl;
        Assert.Equal(EventEntry.GRADE_MAX, entry.Judge(bowl).Grade);
        Player.waitingRoom_.Get(0).param_ = [20, 20, 20];
        Assert.Equal(0, entry.Judge(bowl).Grade);
        Assert.Contains("むずかしすぎます", entry.GetAdvice(entry.Judge(bowl)));
        Assert.Contains("むずかしすぎました", form.Verdict.Of(entry, bowl, false).Words);
    }

    [Fact]
    public void WhoeverLeavesHisBestCookAtWorkReadsThatTheTeamIsTheTrouble()
    {
        var entry = new RallyEntry(arena.Data);
        var (good, simple) = (arena.Bowl(200), arena.Bowl(30));
        Player.ramenRecipe_.Add(good);
        Player.ramenRecipe_.Add(simple);
        entry.Bowl = simple;
        Player.waitingRoom_.Get(0).param_ = [simple.GetDifficult(), 20, 20];
        Assert.Contains("作りましょう", entry.GetAdvice(entry.Judge(simple)));
        arena.World.Hire(arena.World.Shop, HumanClerk.MAIN_CATEGORY_COOKING, 0, 9999);
        Assert.Contains("勝てる一杯は、チームには", entry.GetAdvice(entry.Judge(simple)));
    }

    [Fact]
    public void ItsPriceIsTakenOnce()
    {
        var rally = arena.Data;
        ChargeStrategy(2);
        var before = Purse();
        new RallyEntry(rally).Pay();
        Assert.Equal((before.Stamina - rally.stamina_, before.Points - 50, 1), (Purse().Stamina, Purse().Points, rally.challengeNum_));
    }

    [Fact]
    public void EveryAttemptIsDearerAndStronger()
    {
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, 100);
        List<int> prices = [], levels = [];
        while (!RallyRetry.IsOver)
        {
            int medals = Player.GetMedalNum();
            levels.Add(RallyRetry.NextLevel);
            RallyRetry.Pay(arena.Data);
            prices.Add(medals - Player.GetMedalNum());
        }
        Assert.Equal([3, 5, 7, 9, 11], prices);
        Assert.Equal([2, 4, 6, 8, 10], levels);
    }

    [Fact]
    public void ABattleHasJudgesEvenWithoutRegularsAndNoneWithoutAnybody()
    {
        var rival = new StoreInfo { enemyInfo_ = new() { modelID_ = 1 } };
        var battle = RallyData.CreateBattle(rival);
        Assert.Equal(4, battle.guest_.Select(row => Hub.customerList_[row[0]].imgHead_).Distinct().Count());
        arena.World.OpenShop();
        var rally = Arena.Hold(new Rally(battle, new RallyEntry(battle).Bowl));
        Assert.Equal((2, 0), (rally.team_.Count, rally.prizeExp_));
        long money = Player.GetMoney();
        new RallyEntry(battle).Pay();
        Assert.Equal(money - battle.stamina_, Player.GetMoney());
        foreach (var place in Hub.prefectureList_)
        {
            Array.Fill(place.customerFind_, (sbyte)1);
        }
        Assert.Null(RallyData.CreateBattle(rival));
    }

    [Fact]
    public void TheJudgesOfABattleWaitForWhoeverGoesToCookForThem()
    {
        var rival = Hub.enemyStoreList_[1];
        int[] judges = Draw();
        Assert.All(Enumerable.Range(0, 5), _ => Assert.Equal(judges, Draw()));
        rival.appearNum_++;
        Assert.NotEqual(judges, Draw());

        int[] Draw() => [.. RallyData.CreateBattle(new StoreInfo { enemyInfo_ = new() { modelID_ = rival.id_ } }).guest_.Select(row => row[0])];
    }

    /// <summary>Against whomever it is: an early rival, a late one, and a pupil of the old master; also with a bowl that is charming rather than tasty.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(30)]
    [InlineData(31)]
    public void TheStarsBeforeABattleTellWhoWillWinIt(int rival)
    {
        const int BATTLES = 12;
        var wins = new List<int>[EventEntry.GRADE_MAX + 1];
        for (int grade = 0; grade < wins.Length; grade++)
        {
            wins[grade] = [];
        }
        var battle = RallyData.CreateBattle(new StoreInfo { enemyInfo_ = new() { modelID_ = rival } });
        for (int strength = 40; strength <= 1000; strength += strength / 20)
        {
            var bowl = arena.Bowl(strength, strength % 2 == 0 ? strength : 2 * strength);
            wins[new RallyEntry(battle).Judge(bowl).Grade].Add(
                Enumerable.Range(0, BATTLES).Count(_ => Arena.Hold(new Rally(battle, bowl), Arena.Always(Rally.Command.TYPE_POPULAR_UP)).IsWon()));
        }
        double[] chances = Array.ConvertAll(wins, grade => grade.DefaultIfEmpty().Average() / BATTLES);
        Assert.True(chances[0] < 0.2 && chances[1] is > 0.25 and < 0.75 && chances[2] > 0.7 && chances[3] > 0.9, string.Join(" ", chances));
    }

    /// <summary>Where a contest is close, the player's hand decides it: at a rally by drawing judges, in a battle by making them glow.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheTeamNamesTheCommandThatWinsMost(bool isBattle)
    {
        const int CONTESTS = 120;
        var contest = isBattle ? RallyData.CreateBattle(new StoreInfo { enemyInfo_ = new() { modelID_ = 2 } }) : arena.Data;
        var entry = new RallyEntry(contest);
        var bowl = Enumerable.Range(40, 200).Select(strength => arena.Bowl(strength)).First(bowl => entry.Judge(bowl).Grade == 1);
        var best = Rally.Command.All.MaxBy(command => Enumerable.Range(0, CONTESTS).Count(_ => Arena.Hold(new Rally(contest, bowl), Arena.Always(command.Type)).IsWon()));
        Assert.Contains(best.Name, entry.GetAdvice(entry.Judge(bowl)));
        // Nothing wins as much as another bowl that suits them better.
        Player.ramenRecipe_.Add(arena.Bowl(900));
        Assert.Contains("もっと合う一杯", entry.GetAdvice(entry.Judge(bowl)));
    }

    [Fact]
    public void FestivalsAndBoardsAreEnteredInTheSameWay()
    {
        arena.World.OpenShop();
        var cook = Player.waitingRoom_.Get(0);
        (cook.event_[Clerk.EVENT_FES], cook.event_[Clerk.EVENT_SUGOROKU]) = (0, 0);
        var festival = Hub.fesDataList_[0];
        festival.Find();
        var stall = new FesFriend(FesFriend.TYPE_PLAYER);
        foreach (EventEntry entry in new EventEntry[] { new FestivalEntry(festival, stall), new BoardEntry(Hub.sugorokuMapList_[0]) })
        {
            var bowl = arena.Bowl(150);
            Player.ramenRecipe_.Add(bowl);
            entry.Bowl = bowl;
            Assert.Equal(bowl, entry.RankBowls()[0].Entry.Recipe);
            Assert.NotEmpty(entry.Guests);
            Assert.All(entry.Guests, guest => Assert.InRange(entry.GetFace(guest.Guest, bowl), Customer.HEAD_NORMAL, Customer.HEAD_SMILE));
            Assert.Equal(Obstacle.None, entry.FindObstacle());
        }
        Assert.Equal(Player.eventRecipe_[Clerk.EVENT_FES], stall.recipe_);
    }

    /// <summary>A guest at a festival, and one on the road, gives as many points as the sheet has told.</summary>
    [Fact]
    public void ForecastsCountTheSkillsOfToppingsAndTeam()
    {
        const int SALES = 500;
        var (cook, bowl) = (Player.waitingRoom_.Get(0), arena.Bowl(60));
        (cook.event_[Clerk.EVENT_FES], cook.event_[Clerk.EVENT_SUGOROKU], cook.eventSkill_) = (0, 0, EventSkill.TYPE_MAIN_RAMEN);
        Hub.eventSkillList_[EventSkill.TYPE_MAIN_RAMEN].effect_ = 40;
        var festival = Hub.fesDataList_[0];
        festival.Find();
        Player.fesFriend_.Add(new(FesFriend.TYPE_PLAYER) { recipe_ = bowl });
        var stall = Fes.Create(0, Player.fesFriend_).stores_.Get(0);
        var entry = new FestivalEntry(festival, Player.fesFriend_.Get(0));
        Assert.InRange(entry.Judge(bowl).Score - entry.Guests.Average(guest => stall.Grade(guest.Guest)), -1, 1);
        var road = Hub.sugorokuMapList_[0];
        var truck = new Car(road, new() { recipe_ = bowl }, 0, 0);
        Assert.InRange(new BoardEntry(road).Judge(bowl).Score - Enumerable.Range(0, SALES).Average(_ => truck.GetPoint()), -3, 3);
    }

    /// <summary>The shop's crockery makes it richer and harder to cook, and a clerk who knows the knack easier again.</summary>
    [Fact]
    public void ABowlFromAMenuIsWorthTheSameAtFestivalsAndOnTheRoad()
    {
        arena.World.OpenShop();
        var (shop, bowl) = (arena.World.Shop, arena.Bowl(400));
        shop.AddMenu(bowl);
        shop.GetBowl()[bowl.mainType_].effect_ = RamenRecipe.PARAM_DEPTH;
        var clerk = shop.clerk_.Get(0).clerk_;
        clerk.AddSkill(Array.FindIndex(Hub.clerkSkillList_, skill => skill.type_ == ClerkSkill.TYPE_DIFFICULT));
        clerk.UseSkill(0, clerk.learnSkill_.LastElement()[0]);
        for (int type = 0; type < Clerk.EVENT_LIST.Length; type++)
        {
            Player.SetEventRecipe(type, bowl);
        }
        Hub.fesDataList_[0].Find();
        new FestivalPlan(Hub.fesDataList_[0]).Open();
        Sugoroku.Start(Hub.sugorokuMapList_[0]);
        // Later the bowl is changed, and others are told of today's menu.
        var worth = Worth(bowl);
        bowl.itemParam_[RamenRecipe.ITEM_PARAM_TASTE][0] += 100;
        FriendInfo.CreateSendData(Player);
        Assert.All([FestivalPlan.Own.recipe_, Player.sugoroku_.PlayersCar.model_.recipe_], served => Assert.Equal(worth, Worth(served)));

        // What is sold at home makes toppings richer, but nobody who has set out finds that he can't cook any more.
        Array.ForEach(Hub.toppingList_, topping => topping.AddExp(100_000));
        Assert.True(bowl.GetDifficult() > worth.Item3);
        Assert.All([FestivalPlan.Own.recipe_, Player.sugoroku_.PlayersCar.model_.recipe_], served => Assert.Equal(worth.Item3, served.GetDifficult()));

        static (int, int, int, int) Worth(RamenRecipe bowl) => (bowl.GetTaste(false), bowl.GetCharm(false), bowl.GetDifficult(), bowl.GetSalePrice());
    }

    private (int Stamina, int Points, long Money) Purse() => (Player.GetStamina(), Player.GetResearchPoint(), Player.GetMoney());

    private void ChargeStrategy(int charge)
    {
        Rank.strategyCharge_.data_[0].getNum_ = 1;
        Player.state_[Player.STATE_POINT].Set(500);
        Player.AddResearchPoint(100);
        Player.strategyCharge_ = charge;
    }
}
