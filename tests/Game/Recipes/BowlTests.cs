using data;
using game;
using Xunit;
using zanvo.vexa.util;
using static Noren.Tests.Pantry;

namespace Noren.Tests;

public sealed class BowlTests : IDisposable
{
    private readonly Pantry pantry = new();

    public void Dispose() => pantry.Dispose();

    [Fact]
    public void ParametersAddUpAndStayInTheirRange()
    {
        var bowl = Bowl();
        bowl.param_ = [12_000, -5, 100, 40];
        Assert.Equal((9999, 0), (bowl.GetParam(0), bowl.GetParam(1)));
        Assert.Equal([9999, 0, 100, 40], bowl.param_);
        bowl.AddTopping(new RamenRecipe.Topping { id_ = 0 });
        bowl.finishEffect_[FinishSkill.TYPE_VOLUME_UP] = 500;
        bowl.finishEffect_[FinishSkill.TYPE_VOLUME_DOWN] = 20;
        bowl.itemParam_[RamenRecipe.ITEM_PARAM_VOLUME][0] = 3;
        Assert.Equal(100 + 5 - 20 + 3, bowl.GetParam(RamenRecipe.PARAM_VOLUME));
    }

    [Fact]
    public void TasteCharmAndDifficultyFollowFromTheParameters()
    {
        var bowl = Bowl();
        bowl.param_ = [100, 60, 50, 20];
        Assert.Equal((75, 40, 28), (bowl.GetTaste(true), bowl.GetCharm(true), bowl.GetDifficult()));
        bowl.AddTopping(new RamenRecipe.Topping { id_ = 0 });
        Assert.Equal(((110 + 55) / 2 + 8, 40 + 6), (bowl.GetTaste(true), bowl.GetCharm(true)));
        Assert.Equal((((90 + 46) / 2) + 20) / 2, bowl.GetDifficult());
    }

    [Fact]
    public void PricesFollowNoodlesSoupSkillsAndToppings()
    {
        var bowl = Bowl();
        Assert.Equal((110, 30), (bowl.GetSalePrice(), bowl.GetCostPrice()));
        bowl.itemParam_[RamenRecipe.ITEM_PARAM_SALE_PRICE][0] = -500;
        Assert.Equal(10, bowl.GetSalePrice());
        bowl.itemParam_[RamenRecipe.ITEM_PARAM_SALE_PRICE][0] = 0;
        bowl.AddTopping(new RamenRecipe.Topping { id_ = 0 });
        Assert.Equal(132 + 120, bowl.GetSalePrice());
        Assert.Equal(30 + 50, bowl.GetCostPrice());
    }

    [Theory]
    [InlineData(false, 29, 0, 96)]
    [InlineData(false, 30, 1, 0)]
    [InlineData(false, 115, 2, 50)]
    [InlineData(false, 799, 6, 99)]
    [InlineData(false, 800, 7, 100)]
    [InlineData(false, 1500, 8, 0)]
    [InlineData(true, 499, 0, null)]
    [InlineData(true, 9999, 7, null)]
    public void ValuesHaveRanks(bool money, int value, int rank, int? progress)
    {
        Assert.Equal(rank, RamenRecipe._getParamRank(money, value));
        Assert.Equal(progress ?? RamenRecipe.GetNextParamRankRatio(value), RamenRecipe.GetNextParamRankRatio(value));
    }

    [Fact]
    public void SoldBowlsCanBeAnalysed()
    {
        var bowl = Bowl();
        bowl.param_ = [150, 150, 150, 150];
        int[] levels = [.. new[] { 99, 100, 200, 400 }.Select(sold => { bowl.buyCount_ = sold; return bowl.GetAnalysisLv(); })];
        Assert.Equal([0, 1, 2, 3], levels);
        Assert.Equal((150, 300), (bowl.GetAnalysPoint(true, 1000), bowl.GetAnalysPoint(false, 1000)));
        Assert.Equal(1, bowl.GetAnalysPointEvaluation(true));
    }

    [Fact]
    public void ToppingsWakeTheBestSkillOfEachType()
    {
        var bowl = new RamenRecipe(new NoodlesRecipe(), new SoupRecipe());
        bowl.AddTopping(new RamenRecipe.Topping { id_ = 0 });
        bowl.AddTopping(new RamenRecipe.Topping { id_ = 1 });
        Assert.Equal([1, 3], bowl.toppingSkill_.Select(skill => skill.id_));
        Assert.Equal([20, 0], bowl.GetSkillValue(RamenSkill.TYPE_PRICE));
        bowl.AddTopping(new RamenRecipe.Topping { id_ = 2 });
        Assert.Equal([1, 5], bowl.toppingSkill_.Select(skill => skill.id_));

        var woken = bowl.toppingSkill_.Get(1);
        woken.AddMoveSkill(bowl.topping_);
        woken.AddMoveSkill(bowl.topping_);
        bowl.RemoveTopping(0, true);
        woken.AddMoveSkill(bowl.topping_);
        Assert.Equal([[2], [0, 2]], woken.moves_);
    }

    [Fact]
    public void ToppingsThatPairAddTheirBonusForEachOfThem()
    {
        var bowl = Bowl();
        bowl.AddTopping(new RamenRecipe.Topping { id_ = 1, y_ = 9 });
        bowl.AddTopping(new RamenRecipe.Topping { id_ = 0, y_ = 4 });
        bowl.AddTopping(new RamenRecipe.Topping { id_ = 2, y_ = 7 });
        bowl.UpdateToppingComboEffect();
        Assert.Equal([14, 0, 0, 4], bowl.toppingComboEffect_);
        Assert.Equal([1, 0, 1], bowl.topping_.Select(topping => topping.combo_.Size()));

        var pairs = new Vector<object[]>();
        Hub.toppingComboList_[0].GetCheckList(bowl.topping_, pairs);
        Assert.Equal(2, ((int[])Assert.Single(pairs)[3])[0]);
    }

    [Fact]
    public void RemovedToppingsGoBackIntoStock()
    {
        var bowl = Bowl();
        var egg = Hub.toppingList_[1];
        egg.SetNum(99);
        bowl.AddTopping(new RamenRecipe.Topping { id_ = 1 });
        Assert.Equal((false, false, 1), (bowl.RemoveTopping(0), bowl.RemoveTopping(5, true), bowl.topping_.Size()));
        egg.SetNum(7);
        Assert.Equal((true, 8, 0), (bowl.RemoveTopping(0), egg.GetNum(), bowl.topping_.Size()));
    }

    [Fact]
    public void MonthsAreKeptForAYear()
    {
        var bowl = Bowl();
        bowl.AddMonthlyReport();
        bowl.AddMonthlyReport();
        bowl.ResetMonthlyReport(3);
        Assert.Equal((2, 220, 60), (bowl.oldMonthlyBuyCount_[2], bowl.oldMonthlySalePrice_[2], bowl.oldMonthlyCostPrice_[2]));
        bowl.AddMonthlyReport();
        bowl.ResetMonthlyReport(-1);
        Assert.Equal((0, 0), (bowl.monthlyBuyCount_, bowl.oldMonthlyBuyCount_.Sum()));
    }

    [Theory]
    [InlineData(24, 4)]
    [InlineData(249, 49)]
    [InlineData(1500, 300)]
    [InlineData(-50, 0)]
    public void AFifthOfWhatABowlGainsIsExperience(int gained, int experience)
    {
        var gains = new RamenGains(Bowl());
        gains.Launch([(RamenRecipe.PARAM_DEPTH, gained - 3), (RamenRecipe.PARAM_FLAVOR, 3)]);
        Assert.Equal(experience, gains.Experience);
    }

    [Fact]
    public void RecipeItemsChangeTheirFigureWithinLimits()
    {
        Hub.itemList_ = Rows(
            new ItemData { mainType_ = 2, subType_ = ItemData.OTHER_TYPE_RAMEN_SALE_PRICE_DOWN, ramenEffect_ = [2, 5], ramenEffectMax_ = 200 },
            new ItemData { mainType_ = 2, subType_ = ItemData.OTHER_TYPE_RAMEN_SALE_PRICE_UP, ramenEffect_ = [2, 5], ramenEffectMax_ = 300 });
        Assert.InRange(Hub.itemList_[0].GetRamenEffect(), -5, -2);
        Assert.Equal(0, Hub.itemList_[0].GetRamenEffect(RamenRecipe.ITEM_PARAM_TASTE));
        var bowl = Bowl();
        bowl.itemParam_[RamenRecipe.ITEM_PARAM_SALE_PRICE][0] = 77;
        Assert.Equal([-100, 300], Hub.itemList_[0].GetRamenItemTypeLimit(bowl));
        Assert.Equal(187, bowl.GetSalePrice());
    }

    [Fact]
    public void OrdersKeepTheBowlAsItWas()
    {
        var bowl = Bowl();
        bowl.param_ = [100, 60, 50, 20];
        bowl.toppingSkill_ = [new RamenSkill { type_ = RamenSkill.TYPE_EAT_SPEED, value1_ = 20 }];
        var order = new RamenTicket(null, null);
        order.SetTicketInfo(bowl, 3);
        bowl.param_[RamenRecipe.PARAM_VOLUME] = 900;
        bowl.soup_.AddParam(0, 500);
        Assert.Equal((3, 110, 1, 6500 * 80 / 100), (order.color_, order.salePrice_, order.GetSoupFeatureIndex(), order.GetEatVolume()));
        Assert.Equal(14, order.GetBoilTime(new StoreEquip { boilTime_ = 10 }));
    }
}
