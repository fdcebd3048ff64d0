using game;
using Xunit;
using static Noren.Tests.Pantry;

namespace Noren.Tests;

/// <summary>Noodles and soups of the player's own.</summary>
public sealed class CookingTests : IDisposable
{
    private readonly Pantry pantry = new();

    public void Dispose() => pantry.Dispose();

    [Fact]
    public void NoodlesAreMadeFromWhatIsOffered()
    {
        Hub.noodlesMaterialList_[0].SetNum(3);
        Hub.noodlesMaterialList_[1].SetNum(1);
        var work = new NoodlesRecipe.WorkNoodles { addRatio_ = 20 };
        Assert.Equal((1, 2, 0, 1), (work.wheats_.Size(), work.brines_.Size(), work.recipe_[0], work.recipe_[1]));
        work.recipe_[NoodlesRecipe.WorkNoodles.RECIPE_THICK] = NoodlesRecipe.THICK_TYPE_EX_THIN;
        Assert.Equal([14, 6, 100, 30], Enumerable.Range(0, 4).Select(work.GetParam));
        work.DecideParam();
        Assert.Equal(10, work.randParams_.Count(cell => cell[0] == 2));
        Assert.Equal(4, work.randParams_.Count(cell => cell[2] == 0));
        Assert.All(work.randParams_, cell => Assert.InRange(cell[1], 15, 30));

        var noodles = work.GetNoodlesRecipe();
        Assert.Equal((0, 1, 14, 2), (noodles.wheatIndex_, noodles.brineIndex_, noodles.flavor_, noodles.shapeType_));
        Assert.Equal((40, 30, 1), (noodles.GetSalePrice(), noodles.GetCostPrice(), noodles.GetStamina()));
        Assert.Equal("極細ちぢれ麺", noodles.GetName());
        Assert.Equal(["太い弱ウェーブ麺", "太ちぢれ麺", "弱ウェーブ麺"], [NoodlesRecipe.GetName(3, 1), NoodlesRecipe.GetName(3, 2), NoodlesRecipe.GetName(2, 1)]);
    }

    [Fact]
    public void NothingAtHandMakesNoNoodles()
    {
        var work = new NoodlesRecipe.WorkNoodles();
        Assert.False(work.HaveWheats());
        work.DecideParam();
        Assert.All(work.randParams_, cell => Assert.Equal((1, 0), (cell[0], cell[1])));
        Assert.Equal(0, work.GetNoodlesRecipe().GetSalePrice());
    }

    [Fact]
    public void ASoupIsMoreThanItsIngredients()
    {
        var soup = new SoupRecipe { materials_ = [2, -1, 1, 0, 0, 99] };
        soup.AddParam(SoupRecipe.PARAM_SOY_SAUCE, 12_000);
        soup.AddParam(SoupRecipe.PARAM_MISO, -5);
        soup.AddColor(Hub.soupMaterialList_[0]);
        Assert.Equal([60, 0, 40, 0], soup.color_);
        Assert.Equal([2, 0], soup.GetSoupColor());
        Assert.Equal((9999, 0, 8, 0), (soup.GetParam(0), soup.GetParam(1), soup.GetParamRank(0), soup.GetParamRankAve()));
        Assert.Equal((120, 80, 2), (soup.GetSalePrice(), soup.GetCostPrice(), soup.GetStamina()));
        Assert.Contains(soup.GetName(), new[] { "醤油昆布スープ", "醤油鶏ガラスープ" });
        Assert.Equal("スープ", new SoupRecipe().GetName());
    }

    /// <summary>One bone makes a clear broth white; a trace of something brown doesn't show.</summary>
    [Theory]
    [InlineData(60, 0, 0, 40, 3)]
    [InlineData(85, 0, 15, 0, 2)]
    [InlineData(95, 0, 5, 0, 0)]
    public void ASoupTakesTheColourOfWhatTintsIt(int clear, int red, int brown, int white, int seen) =>
        Assert.Equal(seen, SoupRecipe.GetShownColor([clear, red, brown, white]));

    /// <summary>Bones whiten a broth, but not one that is sold as soy soup.</summary>
    [Theory]
    [InlineData(SoupRecipe.PARAM_SOY_SAUCE, 25, SoupRecipe.COLOR_BROWN)]
    [InlineData(SoupRecipe.PARAM_SOY_SAUCE, 0, SoupRecipe.COLOR_BROWN)]
    [InlineData(SoupRecipe.PARAM_PORK, 25, SoupRecipe.COLOR_WHITE)]
    public void ASoupLooksLikeItsName(int strongest, int brown, int seen)
    {
        var soup = new SoupRecipe { color_ = [60 - brown, 0, brown, 40] };
        soup.AddParam(strongest, 40);
        Assert.Equal(seen, soup.GetShownColor());
    }

    [Theory]
    [InlineData(50, 0)]
    [InlineData(51, 1)]
    [InlineData(800, 7)]
    [InlineData(801, 8)]
    [InlineData(5000, 8)]
    public void TastesHaveRanks(int value, int rank)
    {
        var soup = new SoupRecipe();
        soup.AddParam(SoupRecipe.PARAM_SMELL, value);
        Assert.Equal(rank, soup.GetParamRank(SoupRecipe.PARAM_SMELL));
    }

    [Fact]
    public void ReadyMadeSoupsKnowTheirKind()
    {
        var soup = Hub.instantSoupList_[0].GetRecipe();
        Assert.Equal((1, "業務用醤油", 50, 2), (soup.GetFeatureIndex(), soup.GetName(), soup.GetSalePrice(), soup.GetStamina()));
        Assert.Equal([0, 2], soup.GetSoupColor());
    }
}
