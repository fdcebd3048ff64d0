#nullable enable
using form;
using game;
using Xunit;

namespace Noren.Tests;

/// <summary>Whoever buys something has paid for it. Where anything is missing, nothing is taken, and he hears what it is.</summary>
public sealed class PayingTests : GameScreenTests
{
    /// <summary>Sells whatever is wanted.</summary>
    private sealed class Counter : Screen
    {
        public bool Sell(Price price) => Pay(price);
    }

    [Theory]
    [InlineData(300, 0, 0, 0, Player.LOW_COST_MONEY)]
    [InlineData(300, 20, 0, 0, Player.LOW_COST_RESOURCES)]
    [InlineData(0, 20, 4, 0, Player.LOW_COST_MEDAL)]
    [InlineData(300, 20, 4, 5, Player.LOW_COST_STAMINA)]
    public void APriceIsPaidAsAWholeOrNotAtAll(int money, int points, int medals, int strength, int missing)
    {
        var price = new Price(money, points, medals, strength);
        var counter = new Counter();
        var below = play.Open(counter);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 2 * money - Player.GetMoney());
        Player.AddResearchPoint(2 * points - Player.GetResearchPoint());
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, 2 * medals - Player.GetMedalNum());
        Player.UseStamina(Player.GetStamina() - 2 * strength);
        Assert.True(counter.Sell(price));
        Assert.Equal((price, below), (Purse, play.Top));
        // Of what is asked for last there is one too few now.
        TakeOne(missing);
        var before = Purse;
        Assert.False(counter.Sell(price));
        play.Step(3);
        Assert.Equal(before, Purse);
        Assert.True(play.Sees(Player.GetLowCostText(missing)));
    }

    /// <summary>Medals are offered for what is missing only where there are enough of them.</summary>
    [Theory]
    [InlineData(27_000, 4, false)]
    [InlineData(27_000, 20, true)]
    [InlineData(6_000, 4, true)]
    public void TheWayToTheShopIsShownWhereItHelps(int price, int medals, bool helps)
    {
        Player.AddMoney(Player.MONEY_TYPE_OTHER, -Player.GetMoney());
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, medals - Player.GetMedalNum());
        var counter = new Counter();
        play.Open(counter);
        Assert.False(counter.Sell(new(price)));
        play.Step(3);
        Assert.Equal((true, helps), (play.Sees("お金が足りません"), play.Sees("ショップへ")));
    }

    [Fact]
    public void WhoIsInDebtStillDoesWhatCostsNoMoney()
    {
        var counter = new Counter();
        play.Open(counter);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, -Player.GetMoney() - 22_000);
        int medals = Player.GetMedalNum();
        Assert.True(counter.Sell(new(Medals: 1)));
        Assert.Equal(medals - 1, Player.GetMedalNum());
        Assert.False(counter.Sell(new(Money: 1)));
    }

    private Price Purse => new(Player.GetMoney(), Player.GetResearchPoint(), Player.GetMedalNum(), Player.GetStamina());

    private void TakeOne(int what) => Player.Pay(what switch
    {
        Player.LOW_COST_MONEY => new(1), Player.LOW_COST_RESOURCES => new(Points: 1), Player.LOW_COST_MEDAL => new(Medals: 1), _ => new(Strength: 1),
    });
}
