using data;
using game;
using main;
using Xunit;

namespace Noren.Tests;

/// <summary>Investments, trends, boosts, upgrades, wishes, bonus days and names, with their rules and prices.</summary>
public sealed class ProgressTests : IDisposable
{
    private readonly World world = new(1);

    private AppData Hub => world.Hub;

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(1000, 0, 0, InvestBuild.SCR_MAP_CHIP, 500)]
    [InlineData(1000, 0, 0, InvestBuild.SCR_CUSTOMER, 1000)]
    [InlineData(10_000, 40, 1, InvestBuild.SCR_CUSTOMER, 35_000)]
    [InlineData(10_000, 41, 1, InvestBuild.SCR_CUSTOMER, 35_000)]
    [InlineData(50_000_000, 40, 2, InvestBuild.SCR_CUSTOMER, 200_000_000)]
    [InlineData(2_000_000_000, 40, 2, InvestBuild.SCR_CUSTOMER, int.MaxValue)]
    public void InvestmentsCostMoreTheMoreIsKnown(int money, int found, int regions, int gain, int cost)
    {
        world.Player.regionClearCount_ = regions;
        Assert.Equal(cost, Invest(gain, found, new InvestBuild.Data { costMoney_ = money }).GetCostData().GetCostMoney());
    }

    [Theory]
    [InlineData(300, InvestBuild.SCR_CUSTOMER, 300)]
    [InlineData(400, InvestBuild.SCR_CUSTOMER, 325)]
    [InlineData(400, InvestBuild.SCR_MAP_CHIP, 162)]
    public void MostOfManyPointsAreSpared(int points, int gain, int cost) =>
        Assert.Equal(cost, Invest(gain, 0, new InvestBuild.Data { costDevelopment_ = points }).GetCostData().GetCostPoint());

    [Fact]
    public void AnInvestmentIsUnderConstructionUntilItsTimeIsOver()
    {
        var invest = Invest(InvestBuild.SCR_CUSTOMER, 0, new InvestBuild.Data(), new InvestBuild.Data());
        Assert.False(invest.IsExe() || invest.IsComplete());
        invest.StartExe(100);
        invest.buildTime_ = 99;
        Assert.Equal((true, false, 99, 1), (invest.IsExe(), invest.IsComplete(), invest.GetExeRatio(), invest.GetExeTime()));
        invest.buildTime_ = 130;
        Assert.Equal((true, 0), (invest.IsComplete(), invest.GetExeTime()));
        invest.lv_ = 2;
        Assert.Equal(("池 Lv3", true, invest.list_[1]), (invest.GetName(), invest.isLvMax(), invest.GetCostData()));
    }

    [Fact]
    public void ATrendChangesWhatItIsAbout()
    {
        var trend = new Economy { type_ = Economy.TYPE_GUEST_MONEY_DOWN, effect_ = 10 };
        Assert.Equal((50, 55, 55), (trend.GetCustomerParam(0, 55), trend.GetCustomerParam(1, 55), trend.GetRamenPrice(55)));
        trend.type_ = Economy.TYPE_SOUP_BOOM_MISO;
        Assert.Equal([false, true, false, false, false], Enumerable.Range(0, 5).Select(trend.IsBoomSoupType));
    }

    [Theory]
    [InlineData(50, 1, 50, 16, 0, 1)]
    [InlineData(150, 2, 100, 50, 8, 3)]
    [InlineData(350, 3, 100, 100, 41, 4)]
    [InlineData(5000, 3, 100, 100, 100, 4)]
    public void BoostsGrowWithTheirExperience(int experience, int level, int first, int second, int third, int listed)
    {
        var boost = Hub.fesEvent_[0];
        (boost.expList_, boost.exp_) = ([0, 100, 300, 600], experience);
        boost.mulList_ = boost.effectList_ = boost.costList_ = [1, 2, 3, 4];
        Assert.Equal(level, boost.GetLv());
        Assert.Equal([first, second, third, 100], Enumerable.Range(0, 4).Select(lv => boost.GetData(lv).GetNextLvExpRatio()));
        Assert.Equal(listed, boost.GetDataList().Size());
    }

    [Fact]
    public void WonBoostsHaveNumbersOfTheirOwn()
    {
        Hub.save_.ints[AppData.SAVEI_FES_EVENT_ID] = int.MaxValue - 1;
        world.Player.getFesEventData_.Add(new FesEvent.Data { id_ = 0 });
        var boost = new FesEvent.Data(FesEvent.TYPE_SOY_SAUCE, 15, 30, 7);
        Assert.Equal((int.MaxValue - 1, 1, null, 0), (boost.id_, Hub.save_.ints[AppData.SAVEI_FES_EVENT_ID], boost.GetModel(), boost.GetNextLvExpRatio()));
        Assert.Equal(("醤油1.5倍", "醤油味の得点が1.5倍"), (boost.GetName(), boost.Explain()));
    }

    [Fact]
    public void BonusesOfTheDayHalvePrices()
    {
        var (card, boost, rally) = (Hub.cardList_[0], new FesEvent.Data(0, 0, 0, 0, 0, 7), Hub.rallyList_[0]);
        (card.priceMedal_, rally.stamina_) = (5, 15);
        Assert.Equal((5, 7, 15), (card.GetPriceMedal(), boost.GetCost(), rally.GetStamina()));
        foreach (int type in new[] { WeeklyBonus.TYPE_SUGOROKU_CARD_SALE, WeeklyBonus.TYPE_FES_EVENT_SALE, WeeklyBonus.TYPE_RALLY_STAMINA })
        {
            world.Player.weeklyBonusList_.Add(new WeeklyBonus { type_ = type });
        }
        Assert.Equal((2, 3, 7), (card.GetPriceMedal(), boost.GetCost(), rally.GetStamina()));
    }

    [Theory]
    [InlineData("4,5", "<bold>金</bold>曜日ボーナス", true)]
    [InlineData("5", "<bold>月～金</bold>曜日ボーナス", true)]
    [InlineData("6", "", false)]
    [InlineData("1,12 2,25", "12月25日ボーナス", true)]
    [InlineData("1,12 2,24", "", false)]
    [InlineData("3,5", "5の付く日ボーナス", true)]
    [InlineData("7,0,5", "<bold>金</bold>曜日ボーナス", true)]
    [InlineData("9", "", false)]
    public void BonusDaysAreNamed(string script, string words, bool active)
    {
        const int FRIDAY = 6;
        var bonus = new WeeklyBonus { script_ = [.. script.Split(' ').Select(term => term.Split(',').Select(int.Parse).ToArray())] };
        Assert.Equal(active, bonus.check(2026, 12, 25, FRIDAY));
        Assert.Equal((active, active ? words : ""), (bonus.IsEnable(), bonus.explain_));
    }

    [Fact]
    public void UpgradesComeWithTheRankOneStepAfterTheOther()
    {
        var upgrade = new Rank { name_ = "店員", type_ = Rank.TYPE_RECRUIT, level_ = [[2, 5, 1], [2, 8, 1]] };
        upgrade.NewGame();
        var (first, second) = (upgrade.data_[0], upgrade.data_[1]);
        Assert.False(first.IsLineup());
        world.Player.stamina_[PlayerBase.STAMINA_RANK] = 2;
        Assert.Equal((true, false, true), (first.IsLineup(), second.IsLineup(), upgrade.IsMenuNew()));
        first.getNum_ = 1;
        Assert.Equal((false, true, true), (first.IsLineup(), second.IsLineup(), upgrade.IsGet()));
        Assert.Equal(("店員2", 8, 1), (second.GetName(), second.GetPointCost(), second.GetRestNum()));
        upgrade.type_ = Rank.TYPE_TOPPING_UP;
        Assert.True(second.IsLineup());
        upgrade.type_ = Rank.TYPE_STRATEGY_UP;
        Assert.False(second.IsLineup());
        world.Player.EventFlagOn(Player.FLAG_RALLY_OPEN);
        Assert.True(second.IsLineup());
    }

    [Fact]
    public void AWishOpensAfterItsExamAtItsHour()
    {
        var wish = new Wish { gradeReview_ = 0, time_ = [[Wish.TIME_MONTH, 5], [Wish.TIME_HOUR, 18]] };
        wish.Open(5, 18);
        Assert.False(wish.IsListUp());
        Hub.gradeReviewList_[0].clear_ = 0;
        wish.Open(5, 17);
        wish.Open(4, 18);
        Assert.False(wish.IsListUp());
        wish.Open(5, 18);
        Assert.True(wish.IsListUp());
        wish.clear_ = 0;
        Assert.False(wish.IsListUp());
        var never = new Wish { gradeReview_ = -1, time_ = [[Wish.TIME_HOUR, 18]] };
        never.Open(5, 18);
        Assert.False(never.IsListUp());
    }

    /// <summary>Letters come from other regions, too, where nobody can say how their writers come by such things.</summary>
    [Fact]
    public void FromElsewherePeopleOnlyAskForWhatCanBeHad()
    {
        Hub.gradeReviewList_[0].clear_ = 0;
        int far = Hub.prefectureList_[Hub.japanRegionList_[1].prefecture_[0]].customer_[0][1];
        var rare = Hub.toppingList_.First(topping => topping.stockFlag_ == 1 && topping.GetNum() == 0);
        Assert.True(Opens(0));
        Assert.False(Opens(far));
        rare.stockFlag_ = 0;
        Assert.True(Opens(far));

        bool Opens(int guest)
        {
            var wish = new Wish { gradeReview_ = 0, customer_ = guest, time_ = [[Wish.TIME_HOUR, 18]], script_ = [[Wish.SCR_TOPPING, rare.id_]] };
            wish.Open(5, 18);
            return wish.IsListUp();
        }
    }

    [Theory]
    [InlineData(Wish.SCR_MAIN_TYPE, 0, 1)]
    [InlineData(Wish.SCR_SOUP_INSTANT_, 0, 1)]
    [InlineData(Wish.SCR_NOODLES_INSTANT, 0, 2)]
    [InlineData(Wish.SCR_TOPPING, 1, 5)]
    [InlineData(Wish.SCR_TOOPING_NUM, 2, 3)]
    public void AWishIsForACertainBowl(int kind, int right, int wrong)
    {
        var bowl = world.Cook(0, 0, 0, 1);
        Assert.True(new Wish { script_ = [[kind, right]] }.Check(bowl));
        Assert.False(new Wish { script_ = [[kind, right], [kind, wrong]] }.Check(bowl));
    }

    [Fact]
    public void TrophiesAreWonOnce()
    {
        var trophy = new Trophy { name_ = "<0>の<1>", script_ = [Trophy.SCR_RAMEN_QUALITY, 0, 1], prize_ = [Trophy.PRIZE_MONEY, 12345] };
        Assert.Equal(($"{RamenRecipe.PARAM_LIST[0]}の1", "お金「12,345G」"), (trophy.GetName(), trophy.GetPrizeName()));
        Assert.False(trophy.CheckTerm());
        world.Player.ramenRecipe_.Add(world.Cook(0, 0, 0, 1));
        Assert.True(trophy.CheckTerm());
        trophy.clear_ = 0;
        Assert.False(trophy.CheckTerm());
        Assert.False(new Trophy { script_ = [Trophy.SCR_GUEST_NUM, 10] }.CheckTerm());
        world.Player.count_[Player.COUNT_GUEST_NUM] = 10;
        Assert.True(new Trophy { script_ = [Trophy.SCR_GUEST_NUM, 10] }.CheckTerm());
    }

    [Fact]
    public void AChestHoldsSomethingOfAGrade()
    {
        var chest = new Casket
        {
            ratio_ = [0, 101], gets_ = [[[101, Casket.SCR_MEDAL, 1, 1]], [[0, Casket.SCR_POINT, 1, 1, 0], [101, Casket.SCR_ITEM, 7, 2, 3]], []],
        };
        for (int i = 0; i < 50; i++)
        {
            Assert.True(chest.Lottery() is [1, Casket.SCR_ITEM, 7, 2 or 3]);
        }
        chest.ratio_ = [0, 0];
        Assert.Equal(1, chest.Lottery()[0]);
    }

    private static InvestBuild Invest(int gain, int found, params InvestBuild.Data[] levels)
    {
        var invest = new InvestBuild { name_ = "池", list_ = levels, getScript_ = [[gain, 0], [gain, 0]], endScript_ = [], findCount_ = found };
        Array.ForEach(levels, level => level.parent_ = invest);
        return invest;
    }
}
