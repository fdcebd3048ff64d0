using data;
using game;
using Xunit;
using static Noren.Tests.Pantry;

namespace Noren.Tests;

/// <summary>The machine and its roulette, without a screen.</summary>
public sealed class NoodleMakingTests : IDisposable
{
    private const int FRAMES = 2000;

    private readonly Pantry pantry = new();

    public NoodleMakingTests() => Hub.noodlesMaterialList_[0].SetNum(1);

    public void Dispose() => pantry.Dispose();

    [Fact]
    public void TheLightStopsFourTimesAndOnlyGainsCount()
    {
        for (int round = 0; round < 20; round++)
        {
            var noodles = new NoodlesRecipe.WorkNoodles();
            int flavor = noodles.GetParam(NoodlesMaterial.PARAM_FLAVOR), texture = noodles.GetParam(NoodlesMaterial.PARAM_TEXTURE);
            var making = new NoodleMaking(noodles);
            Run(making, step =>
            {
                if (step == NoodleMaking.Step.Spin)
                {
                    Assert.InRange(making.Target - making.Light / 1000 * 1000, 20_000 - 1000, 40_000);
                }
            });
            int[][] cells = noodles.randParams_;
            Assert.Equal(NoodleMaking.STOPS, making.Picks.Distinct().Count());
            Assert.All(making.Picks, cell => Assert.Equal(0, cells[cell][2]));
            Assert.Equal(flavor + making.Picks.Take(2).Sum(cell => Math.Max(cells[cell][1], 0)), noodles.GetParam(NoodlesMaterial.PARAM_FLAVOR));
            Assert.Equal(texture + making.Picks.Skip(2).Sum(cell => Math.Max(cells[cell][1], 0)), noodles.GetParam(NoodlesMaterial.PARAM_TEXTURE));
        }
    }

    [Fact]
    public void WithoutBrineNoneIsPouredAndNoneIsUsed()
    {
        var making = new NoodleMaking(new NoodlesRecipe.WorkNoodles());
        var steps = Run(making);
        Assert.DoesNotContain(NoodleMaking.Step.Brine, steps);
        Assert.DoesNotContain(NoodleMaking.Step.Point, steps);
        var recipe = making.TakeOut();
        Assert.Equal((0, -1, 0), (recipe.wheatIndex_, recipe.brineIndex_, Hub.noodlesMaterialList_[0].GetNum()));
        Assert.Equal((1, 1), (pantry.Player.count_[Player.COUNT_CREATE_NOODLE], pantry.Player.logNoodlesRecipes_.Size()));
    }

    [Fact]
    public void CellsWithResearchPointsAreGainsToo()
    {
        var brine = Hub.noodlesMaterialList_[1];
        brine.SetNum(1);
        Hub.noodlesMaterialList_[0].defParam_ = Levels(10, 5, 100, 20);
        int before = pantry.Player.GetResearchPoint(), points = 0;
        for (int round = 0; round < 30 && points == 0; round++)
        {
            var making = new NoodleMaking(new NoodlesRecipe.WorkNoodles());
            Run(making, step => points += step == NoodleMaking.Step.Point ? making.Points : 0);
            Assert.True(making.GetBonus(0) > 0 && making.GetBonus(1) > 0);
        }
        Assert.InRange(points, 8, 48);
        Assert.Equal(Math.Min(before + points, pantry.Player.GetResearchPointMax()), pantry.Player.GetResearchPoint());
    }

    /// <summary>Runs it to its end and answers its steps.</summary>
    private static List<NoodleMaking.Step> Run(NoodleMaking making, Action<NoodleMaking.Step> begun = null)
    {
        var steps = new List<NoodleMaking.Step> { making.Phase };
        for (int frame = 0; making.Phase != NoodleMaking.Step.Done; frame++)
        {
            Assert.True(frame < FRAMES, $"{making.Phase} doesn't end.");
            making.Update();
            if (making.Frame == 0)
            {
                steps.Add(making.Phase);
                begun?.Invoke(making.Phase);
            }
        }
        return steps;
    }
}
