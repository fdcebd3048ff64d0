using data;
using game;
using Xunit;

namespace Noren.Tests;

/// <summary>Whether it pays to stand at the stove oneself.</summary>
public class FirstSoupTests
{
    private const int TRIES = 10;

    /// <summary>The simplest that somebody can boil on his first day, one thing alone, on the market's noodles: no worse than the market's soup of that kind.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    [InlineData(2, 3)]
    [InlineData(3, 2)]
    public void ASoupOfOnesOwnPleasesAsMuchAsTheMarkets(int ingredient, int bought)
    {
        using var world = new World(1);
        var guests = world.Player.GetPrefecture().GetEnableCustomer().ToArray();
        double market = Rate(world.Hub.instantSoupList_[bought].GetRecipe);
        double own = Rate(() => Boil(world.Hub.soupMaterialList_[ingredient]));
        Assert.True(own >= market, $"{own:0} points for his own, {market:0} for the market's");

        double Rate(Func<SoupRecipe> boil)
        {
            double points = 0;
            for (int i = 0; i < TRIES; i++)
            {
                var bowl = Cook(world.Hub.instandNoodlesList_[0].GetRecipe(), boil());
                points += guests.Average(guest => HumanCustomer.RatingRamen(bowl, guest, false)) / TRIES;
            }
            return points;
        }
    }

    private static SoupRecipe Boil(SoupMaterial ingredient)
    {
        ingredient.Add(1);
        var pot = new SoupMaking(1);
        pot.PutIn(ingredient, true);
        Wait(SoupMaking.Step.Idle);
        pot.Complete(20);
        Wait(SoupMaking.Step.Done);
        return pot.TakeOut();

        void Wait(SoupMaking.Step step)
        {
            do
            {
                pot.Update();
            }
            while (pot.Phase != step);
        }
    }

    private static RamenRecipe Cook(NoodlesRecipe noodles, SoupRecipe soup)
    {
        var bowl = new RamenRecipe(noodles, soup);
        var making = new RamenMaking(bowl);
        while (!making.IsDone)
        {
            making.Update();
        }
        return bowl;
    }
}
