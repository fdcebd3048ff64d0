using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>What the wholesaler sells becomes recipes; what he takes back was one.</summary>
public sealed class WholesaleTests : IDisposable
{
    private readonly PlayedGame play = new(width: 640);

    public WholesaleTests()
    {
        Entrants.Prepare(play);
        Player.noodlesRecipes_.Clear();
        Player.soupRecipe_.Clear();
        Player.noodlesRecipes_.Add(new NoodlesRecipe { wheatIndex_ = 0, brineIndex_ = -1 });
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 1_000 - Player.GetMoney());
    }

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    private static InstantNoodles Plain => Hub.instandNoodlesList_[0];

    public void Dispose() => play.Dispose();

    [Fact]
    public void NoodlesAndSoupsAreBoughtTogetherAndSoldAgain()
    {
        play.Open(new WholesaleScreen());
        play.Settle();
        play.Tap(Key.Enter);
        play.Tap(Key.Enter);
        play.TapOn("スープ");
        play.Settle();
        play.Tap(Key.Enter);
        play.Settle();
        int price = 2 * Plain.GetShopBuyPrice() + Hub.instantSoupList_[0].GetShopBuyPrice();
        play.TapOn("購入");
        play.Settle();
        Assert.Equal((3, 1, 1_000 - price), (Player.noodlesRecipes_.Size(), Player.soupRecipe_.Size(), Player.GetMoney()));
        Assert.Equal((2, 1), (Wholesale.CountOwned(Plain), Wholesale.CountOwned(Hub.instantSoupList_[0])));

        play.TapOn("売る");
        play.Settle();
        play.Tap(Key.Enter);
        play.Settle();
        play.TapOn("売却");
        play.Settle();
        Assert.Equal((0, 1_000 - price + Hub.instantSoupList_[0].GetShopSalePrice()), (Player.soupRecipe_.Size(), Player.GetMoney()));
        play.TapOn("麺");
        play.Settle();
        play.TapOn("ひとつずつ");
        play.Settle();
        play.TapOn("売却");
        play.Settle();
        Assert.Equal((1, 2), (Wholesale.CountOwned(Plain), Player.noodlesRecipes_.Size()));
        // The player's own noodles are never sold.
        Assert.Null(Player.noodlesRecipes_.Get(0).GetModel());
    }

    [Fact]
    public void MoreThanThePurseOrTheStoreHoldsStaysInItsCrate()
    {
        var trade = new Wholesale(false);
        int affordable = 1_000 / Plain.GetShopBuyPrice();
        Assert.Equal(affordable, trade.LimitOf(Plain));
        Assert.Equal("お金が足りないよ", trade.Take(Plain, affordable + 1));
        Assert.Equal((0, 0), (trade.Count, trade.Total));
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 1_000_000);
        for (int i = 0; i < Wholesale.MOST - 1; i++)
        {
            Player.AddNoodlesRecipe(Plain.GetRecipe());
        }
        Assert.Equal("最大数をこえます", trade.Take(Plain, 2));
        Assert.Null(trade.Take(Plain, 1));
    }
}
