using data;
using game;
using Xunit;
using zanvo.vexa.util;
using static Noren.Tests.Pantry;

namespace Noren.Tests;

/// <summary>What materials do in the pot, without a screen.</summary>
public sealed class SoupMakingTests : IDisposable
{
    private const int SOY = 0, CHICKEN = 1, KELP = 2, WATER = 3;

    private readonly Pantry pantry = new();

    public SoupMakingTests()
    {
        // Soy sauce and chicken go together.
        Hub.soupAffinityList_ = Rows(new SoupAffinity { name_ = "しょうゆ一筋", addRatio_ = BitUtil.Join(5, 10), types_ = [[4, -1], [2, -1]] });
        foreach (var material in Hub.soupMaterialList_)
        {
            material.find_ = 0;
            material.SetNum(9);
            material.combo_ = new sbyte[Hub.soupMaterialList_.Length];
        }
    }

    public void Dispose() => pantry.Dispose();

    [Theory]
    [InlineData(137, "50 50 25 10 1 1")]
    [InlineData(-30, "-25 -5")]
    [InlineData(0, "")]
    public void GainsFlyInPieces(int amount, string pieces) => Assert.Equal(pieces, string.Join(' ', GainPieces.Cut(amount)));

    [Fact]
    public void CombosShareTheTaste()
    {
        Assert.Equal([100], SoupMaking.Share([100], 1).Select(share => share[0]));
        Assert.Equal([12, 88], SoupMaking.Share([100], 2).Select(share => share[0]));
        int[] seven = [.. SoupMaking.Share([100], 7).Select(share => share[0])];
        Assert.Equal((0, 100), (seven[0], seven.Sum()));
    }

    [Fact]
    public void ThePotHoldsClearWaterUntilSomethingFallsIn()
    {
        var soup = new SoupMaking(4);
        for (int frame = 0; frame < 3 * SoupMaking.COLOR_FRAMES; frame++)
        {
            soup.Update();
        }
        Assert.Equal(SoupRecipe.SHOWN_WATER, soup.OldColor);
        PutIn(soup, SOY);
        Assert.Equal(soup.Soup.GetShownColor(), soup.OldColor);
    }

    [Fact]
    public void AloneAMaterialGivesItsTasteAndBoils()
    {
        var soup = new SoupMaking(4);
        PutIn(soup, SOY);
        // 100 points of soy sauce, scattered by a fifth, and half of it from boiling.
        Assert.InRange(soup.Soup.GetParam(SoupRecipe.PARAM_SOY_SAUCE, false), 130, 170);
        Assert.Equal(8, Hub.soupMaterialList_[SOY].GetNum());
        Assert.True(soup.Items[0].Age > SoupMaking.SINK_FRAMES);
    }

    [Fact]
    public void PartnersAddToTheTasteAndAreRevealedOnce()
    {
        int points = pantry.Player.GetResearchPoint();
        var soup = new SoupMaking(4);
        PutIn(soup, CHICKEN);
        PutIn(soup, KELP);
        int before = soup.Soup.GetParam(SoupRecipe.PARAM_SOY_SAUCE, false);
        var steps = PutIn(soup, SOY);
        // Half as much again for the pair; boiling adds half of the plain taste, and what is older boils on.
        Assert.InRange(soup.Soup.GetParam(SoupRecipe.PARAM_SOY_SAUCE, false) - before, 120 + 50, 180 + 50 + 20);
        Assert.Contains(SoupMaking.Step.Reveal, steps);
        Assert.Equal(points + SoupMaking.PAIR_POINTS, pantry.Player.GetResearchPoint());
        Assert.Equal(SoupMaterial.COMBO_OK, Hub.soupMaterialList_[CHICKEN].combo_[SOY]);
        Assert.Equal(SoupMaterial.COMBO_CHECK, Hub.soupMaterialList_[SOY].combo_[KELP]);
        Assert.DoesNotContain(SoupMaking.Step.Reveal, PutIn(soup, SOY));
        Assert.True(soup.IsFull);
    }

    [Fact]
    public void APouredInSoupFillsTheNextSlotsEvenIfOneOfItsMaterialsIsGone()
    {
        var soup = new SoupMaking(6);
        PutIn(soup, WATER);
        soup.PourIn(new SoupRecipe { materials_ = [SOY, 99, CHICKEN, -1, KELP] });
        Run(soup);
        Assert.Equal([WATER, SOY, CHICKEN, KELP], soup.Items.Select(item => item.Material.id_));
        Assert.All(soup.Items, item => Assert.True(item.Age >= 0));
        Assert.Equal([WATER, SOY, CHICKEN, KELP, -1, -1], soup.TakeOut().materials_);
    }

    [Fact]
    public void WhatHasBoiledOutIsUsedOnce()
    {
        var soup = new SoupMaking(8);
        soup.PourIn(new SoupRecipe { materials_ = [SOY] });
        Run(soup);
        int before = soup.Soup.GetParam(SoupRecipe.PARAM_SOY_SAUCE, false);
        soup.PourIn(new SoupRecipe { materials_ = [WATER] });
        Run(soup);
        // The soy sauce boils on by one step of its curve, 1.2; its first step isn't added again.
        Assert.Equal(120, soup.Soup.GetParam(SoupRecipe.PARAM_SOY_SAUCE, false) - before);
    }

    [Fact]
    public void NothingValidToPourEndsAtOnce()
    {
        var soup = new SoupMaking(4);
        soup.PourIn(new SoupRecipe { materials_ = [99, -1] });
        Run(soup);
        Assert.Empty(soup.Items);
        Assert.Equal(0, soup.Soup.GetTotalParam());
    }

    [Fact]
    public void PairsAreFoundOnceAndNamedInTheOrderOfThePot()
    {
        var list = Hub.soupMaterialList_;
        // They may be friends for two reasons.
        Hub.soupAffinityList_ = [.. Hub.soupAffinityList_, .. Hub.soupAffinityList_];
        var pair = Assert.Single(SoupPair.Find([list[WATER], list[CHICKEN], list[SOY], list[CHICKEN]]));
        Assert.Equal((list[CHICKEN], list[SOY]), (pair.First, pair.Second));
        Assert.Empty(SoupPair.Find([list[SOY], list[SOY]]));
    }

    private static List<SoupMaking.Step> PutIn(SoupMaking soup, int material)
    {
        soup.PutIn(Hub.soupMaterialList_[material], true);
        return Run(soup);
    }

    private static List<SoupMaking.Step> Run(SoupMaking soup)
    {
        var steps = new List<SoupMaking.Step>();
        do
        {
            soup.Update();
            steps.Add(soup.Phase);
            Assert.True(steps.Count < 2000, $"{soup.Phase} doesn't end.");
        }
        while (soup.Phase != SoupMaking.Step.Idle);
        return steps;
    }
}
