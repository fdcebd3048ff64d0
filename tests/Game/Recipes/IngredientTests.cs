using data;
using game;
using Xunit;
using static Noren.Tests.Pantry;

namespace Noren.Tests;

public sealed class IngredientTests : IDisposable
{
    private readonly Pantry pantry = new();

    public void Dispose() => pantry.Dispose();

    [Theory]
    [InlineData(1, 100)]
    [InlineData(2, 110)]
    [InlineData(40, 490)]
    [InlineData(41, 500)]
    [InlineData(80, 890)]
    public void ValuesGrowWithTheLevelAndBeyondTheirAim(int level, int value) =>
        Assert.Equal(value, new SoupMaterial { lv_ = level }.GetLvParam(100, 500));

    [Fact]
    public void IngredientsLearnUpToTheirLastLevel()
    {
        var soup = new SoupMaterial { lv_ = 1 };
        Assert.Equal((100, 0), (soup.GetNextExpRatio(), soup.GetNextExp()));
        Assert.Equal((1, 2), (soup.AddExp(0), soup.lv_));
        Assert.Equal((1, 3), (soup.AddExp(30), soup.lv_));
        Assert.Equal((16, 30), (soup.GetNextExpRatio(), soup.GetNextExp()));
        soup.AddExp(1_000_000);
        Assert.Equal((0, 40, soup.GetLvExp(40)), (soup.AddExp(500), soup.lv_, soup.exp_));
        pantry.Player.getClearRegionNumTmp_ = 2;
        Assert.Equal(240, soup.GetLvMax(false));

        var topping = new ToppingMaterial { lv_ = 1, exp_ = 50 };
        Assert.Equal((98, 1), (topping.GetNextExpRatio(), topping.GetNextExp()));
        Assert.Equal(1, topping.AddExp(1));
    }

    [Fact]
    public void ImprovementsRaiseWhatIsThere()
    {
        Hub.customList_[Custom.TYPE_QUALITY_UP].exeNum_ = 2;
        Assert.Equal([106, 0], Hub.soupMaterialList_[0].GetParams()[..2]);
        var flour = Hub.noodlesMaterialList_[2];
        Assert.Equal([0, 11, 0, 20], flour.GetAllParam());
        Hub.customList_[Custom.TYPE_DIFFICULT_DOWN].exeNum_ = 1;
        Assert.Equal(10, new ToppingMaterial { difficultDef_ = 15 }.GetDifficult());
    }

    [Theory]
    [InlineData(0, 3, 22)]
    [InlineData(1, 4, 54)]
    [InlineData(2, 3, 45)]
    [InlineData(3, 2, 0)]
    [InlineData(4, 1, -13)]
    [InlineData(5, 0, -22)]
    public void IngredientsBoilAlongTheirCurve(int step, int state, int richness)
    {
        var soup = Hub.soupMaterialList_[0];
        Assert.Equal((state, richness), (soup.GetBoilType(step), soup.GetBoilParam(SoupRecipe.PARAM_DARK, step)));
    }

    [Fact]
    public void SoupIngredientsPairByTheirKindsInEitherOrder()
    {
        var pair = new SoupAffinity { types_ = [[2, -1], [4, 7]] };
        SoupMaterial soy = Hub.soupMaterialList_[0], chicken = Hub.soupMaterialList_[1], kelp = Hub.soupMaterialList_[2];
        Assert.True(pair.CheckAffinity(soy, chicken) && pair.CheckAffinity(chicken, soy));
        Assert.False(pair.CheckAffinity(chicken, chicken) || pair.CheckAffinity(soy, kelp) || pair.CheckAffinity(soy, null));
    }

    [Theory]
    [InlineData(95, 14, 90, 10)]
    [InlineData(7, 25, 7, 20)]
    [InlineData(-5, 8, 0, 10)]
    public void ToppingsSellAtRoundPrices(int price, int cost, int sale, int material)
    {
        var topping = new ToppingMaterial { salePriceDef_ = price, costPriceDef_ = cost };
        Assert.Equal((sale, material), (topping.GetSalePrice(), topping.GetCostPrice()));
    }

    [Fact]
    public void SkillsChangeThePricesOfToppingsOneAfterTheOther()
    {
        var topping = new ToppingMaterial { salePriceDef_ = 200, costPriceDef_ = 200 };
        Assert.Equal(210, topping.GetSalePrice(new Skills { [ClerkSkill.TYPE_PRICE_DOWN] = 10, [100 + RamenSkill.TYPE_PRICE] = 20 }));
        Assert.Equal(140, topping.GetCostPrice(new Skills { [ClerkSkill.TYPE_COST_DOWN] = 10, [100 + RamenSkill.TYPE_SAVING] = 20 }));
    }

    [Theory]
    [InlineData("1,s0,2,*", 1, 80)]
    [InlineData("0,n3,10,*", 0, 30)]
    [InlineData("2,s5,s1,+,3,/", 2, 30)]
    [InlineData("3,s0,0,/,7,+", 3, 7)]
    [InlineData("4,s0", -1, 0)]
    [InlineData("0,3,s1,-", -1, 0)]
    public void FormulasSayWhatSoupAndNoodlesGiveToABowl(string formula, int param, int gain)
    {
        var calc = new RamenCalc { calc_ = [[], [], [formula], [], []] };
        var gains = calc.GetParam(2, Hub.instantSoupList_[0].GetRecipe(), new NoodlesRecipe { thickType_ = 0 });
        Assert.Equal(param < 0 ? 0 : 1, gains.Size());
        if (param >= 0)
        {
            Assert.Equal(param, gains.Get(0)[0]);
            Assert.InRange(gains.Get(0)[1], Math.Max(gain * 90 / 100, 1), gain * 110 / 100);
        }
    }

    [Theory]
    [InlineData(4, 4, 3, 3)]
    [InlineData(3, 1, 2, 1)]
    [InlineData(2, -1, 1, 0)]
    [InlineData(0, -1, 0, 0)]
    public void NoodlesSuitSoups(int thickRate, int shapeRate, int withSoup, int withIngredient)
    {
        Hub.compatiList_ =
        [
            new() { mainType_ = Compati.MAIN_TYPE_THICK, subType_ = 2, rate_ = [thickRate] },
            new() { mainType_ = Compati.MAIN_TYPE_SHAPE, subType_ = shapeRate < 0 ? 3 : 0, rate_ = [Math.Max(shapeRate, 0)] },
        ];
        var noodles = new NoodlesRecipe();
        Assert.Equal(withSoup, Compati.GetCompati(noodles, new SoupRecipe()));
        Assert.Equal(withIngredient, Compati.GetCompatiNoodles(noodles, 0, Hub.soupMaterialList_[0]));
        Assert.Equal((0, 1), (Compati.GetCompati(noodles, null), Compati.GetCompatiNoodles(noodles, 0, null)));
    }

    /// <summary>Skills by type, those of the bowl from 100 on.</summary>
    private sealed class Skills : Dictionary<int, int>, IBowlSkills
    {
        public int GetClerkSkillValue(int skillType) => this.GetValueOrDefault(skillType);

        public int[] GetSkillValue(int type) => [this.GetValueOrDefault(100 + type), 0];
    }
}
