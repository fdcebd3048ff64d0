using data;
using game;
using Xunit;

namespace Noren.Tests;

public sealed class PopularityTests : IDisposable
{
    private const int VALUE = StoreInfo.STORE_PARAM_TYPE_VALUE, POPULAR = StoreInfo.STORE_PARAM_POPULAR;

    private readonly Street street = new();

    private StoreInfo Shop => street.Shop;

    public void Dispose() => street.Dispose();

    [Fact]
    public void MealsCountByTheirScore()
    {
        foreach (int score in new[] { 100, 99, 80, 79, 31 })
        {
            Shop.AddStoreParamPopular(score);
        }
        Assert.Equal(5, Shop.storeParam_[POPULAR][VALUE]);
        Shop.AddStoreParamPopular(30);
        Assert.Equal(4, Shop.storeParam_[POPULAR][VALUE]);
    }

    [Fact]
    public void PopularityGrowsWithTheMenuAndTheInterior()
    {
        RamenRecipe bowl = Street.Bowl();
        bowl.param_ = [800, 800, 800, 800];
        int before = Shop.GetStoreParam(POPULAR);
        Shop.AddMenu(bowl);
        Assert.Equal(before, Shop.GetStoreParam(POPULAR));
        Shop.ClearCaches();
        int low = Shop.GetBaseModelData().popularBase_ + bowl.GetTaste(true) / 8;
        int effect = Shop.pattern_.Select(id => Street.Hub.storePartsList_[id])
            .Where(part => part.effectType_ == StoreParts.EFFECT_TYPE_POPULAR).Sum(part => part.effectValue_);
        Assert.Equal(low + low * effect / 100, Shop.GetStoreParam(POPULAR));
    }

    [Fact]
    public void FameSettlesNotFarAboveWhatTheMenuEarns()
    {
        for (int i = 0; i < 50_000; i++)
        {
            Shop.Process();
            if (i % 20 == 0)
            {
                Shop.AddStoreParamPopular(100);
            }
        }
        int famous = Shop.storeParam_[POPULAR][VALUE];
        Assert.InRange(famous, 10, 200);
        Shop.storeParam_[POPULAR][VALUE] += 5000;
        Run(41);
        Assert.InRange(Shop.storeParam_[POPULAR][VALUE], 4000, 4600);
    }

    [Fact]
    public void AFullGaugeBringsARushOfSixHours()
    {
        HumanClerk clerk = Shop.AddClerk(Street.Employee(), true);
        Shop.AddPopular(790);
        Shop.AddPopular(50);
        Shop.AddPopular(50);
        Assert.Equal((800, 2), (Shop.popularValue_, Shop.popularScr_.Size()));
        Run(20);
        Assert.Equal(0, Shop.popularStep_);
        Run(1 + 40);
        Assert.Equal(1, Shop.popularStep_);
        Run(1);
        Assert.True(Shop.IsFever());
        Assert.Equal((6, 1), (Shop.popularValue_, clerk.auraLv_));
        // Nobody can be served, so nobody comes; the hours pass all the same, but for the night.
        Street.Hub.save_.ints[main.AppData.SAVEI_SEC] = 0;
        Shop.OneHourProcess();
        Assert.Equal(6, Shop.popularValue_);
        Street.Hub.save_.ints[main.AppData.SAVEI_SEC] = 12 * 60 * 60;
        for (int i = 0; i < 6; i++)
        {
            Assert.True(Shop.IsFever());
            Shop.OneHourProcess();
        }
        Assert.Equal((0, 0), (Shop.popularStep_, Shop.popularValue_));
    }

    [Theory]
    [InlineData(1000, 300, 900, -200)]
    [InlineData(9_000_000_000, 1, 1, int.MaxValue)]
    [InlineData(0, 9_000_000_000, 0, int.MinValue)]
    public void AMonthsProfitKeepsItsSign(long income, long ramen, long clerks, int profit)
    {
        (Shop.monthlyIncome_, Shop.monthlyCostRamen_, Shop.monthlyCostClerk_) = (income, ramen, clerks);
        (Shop.oldMonthlyIncome_[3], Shop.oldMonthlyCostRamen_[3], Shop.oldMonthlyCostClerk_[3]) = (income, ramen, clerks);
        Assert.Equal((profit, profit), (Shop.GetMonthlyProfit(), Shop.GetOldMonthlyProfit(3)));
    }

    private void Run(int steps)
    {
        for (int i = 0; i < steps; i++)
        {
            Shop.Process();
        }
    }
}
