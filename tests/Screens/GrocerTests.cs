using data;
using form;
using game;
using main;
using Noren.Host;
using surface;
using Xunit;

namespace Noren.Tests;

/// <summary>The grocer's shop, and buying one thing from another screen.</summary>
public sealed class GrocerTests : GameScreenTests
{
    public GrocerTests() : base(lessons: true)
    {
        Player.EventFlagOn(Player.FLAG_OPEN_S_N_CREATE);
    }

    private static ToppingMaterial Pork => Hub.toppingList_[0];

    [Fact]
    public void GoodsOfAllTabsAreSettledTogether()
    {
        var flour = Hub.noodlesMaterialList_.First(good => good.stockFlag_ == 0 && good.type_ == NoodlesMaterial.TYPE_WHEAT);
        var (money, flours, porks) = (Player.GetMoney(), flour.GetNum(), Pork.GetNum());
        var shop = Open(SubForm.FOOD_SHOP_TAB_NOODLE);
        play.Tap(Key.Right);
        play.TapOn(GameView.VALUE_PAGE + SubForm.FOOD_SHOP_TAB_TOPPING);
        play.Step();
        play.Tap(Key.Right);
        play.Tap(Key.Right);
        play.TapOn(GameView.KEYID_1);
        play.Step();
        Assert.Equal((flours + 1, porks + 2), (flour.GetNum(), Pork.GetNum()));
        Assert.Equal(money - flour.GetShopBuyPrice() - 2 * Pork.GetShopBuyPrice(), Player.GetMoney());
        Assert.Same(shop, play.Top);
    }

    [Fact]
    public void WhatWasPutAsideForSaleIsntBoughtLater()
    {
        Pork.SetNum(99);
        var shop = Open(SubForm.FOOD_SHOP_TAB_TOPPING);
        shop.mode_ = 1;
        play.Tap(Key.Right);
        Assert.Equal(1, Pork.reserveNum_);
        play.Tap(Key.Escape);
        play.Step(3);
        play.Tap(Key.Escape);
        play.Step(2);
        Assert.NotSame(shop, play.Top);
        Assert.Equal(0, Pork.reserveNum_);

        Pork.reserveNum_ = 5;
        long money = Player.GetMoney();
        Open(SubForm.FOOD_SHOP_TAB_TOPPING);
        Assert.Equal(0, Pork.reserveNum_);
        play.Tap(Key.Right);
        Assert.Equal((0, money, 99), (Pork.reserveNum_, Player.GetMoney(), Pork.GetNum()));
    }

    [Fact]
    public void OneMoreOfEverythingStopsWhereTheMoneyEnds()
    {
        var goods = Hub.toppingList_.Where(good => good.stockFlag_ == 0).ToList();
        long money = goods[0].GetShopBuyPrice() + goods[1].GetShopBuyPrice() + 5;
        Player.AddMoney(0, money - Player.GetMoney());
        Open(SubForm.FOOD_SHOP_TAB_TOPPING);
        play.Tap(Key.LeftShift);
        play.Step();
        Assert.Equal(2, goods.Sum(good => good.reserveNum_));
    }

    [Fact]
    public void BeforeTheKitchenOpensOnlyToppingsAreSold()
    {
        Player.eventFlag_[Player.FLAG_OPEN_S_N_CREATE].Set(1);
        Open(SubForm.FOOD_SHOP_TAB_NOODLE);
        play.Tap(Key.Right);
        Assert.Equal(1, Pork.reserveNum_);
    }

    [Fact]
    public void OnlyGoodsThatWereSeenLoseTheirMark()
    {
        var goods = Hub.toppingList_.Where(good => good.stockFlag_ == 0).ToList();
        Open(SubForm.FOOD_SHOP_TAB_TOPPING);
        play.Tap(Key.Escape);
        play.Step(3);
        play.Tap(Key.Escape);
        play.Step(2);
        Assert.Equal((1, 0), (goods[0].stockNew_, goods[^1].stockNew_));
    }

    [Fact]
    public void AScreenSellsOneThingWithoutBeingLeft()
    {
        var (money, porks) = (Player.GetMoney(), Pork.GetNum());
        var buyer = play.Open(new Buyer(Pork));
        play.Tap(Key.Right);
        play.Tap(Key.Right);
        play.Tap(Key.Enter);
        Assert.False(buyer.Done);
        play.Tap(Key.Enter);
        Assert.True(buyer.Done);
        Assert.Equal((money - 3 * Pork.GetShopBuyPrice(), porks + 3), (Player.GetMoney(), Pork.GetNum()));
    }

    [Theory]
    [InlineData(99, 100000, true)]
    [InlineData(0, 5, false)]
    public void NothingIsPaidForWhatCantBeHad(int owned, int money, bool closes)
    {
        Pork.SetNum(owned);
        Player.AddMoney(0, money - Player.GetMoney());
        var buyer = play.Open(new Buyer(Pork));
        play.Tap(Key.Left);
        play.Tap(Key.Enter);
        play.Tap(Key.Enter);
        Assert.Equal((closes, money, owned), (buyer.Done, Player.GetMoney(), Pork.GetNum()));
    }

    private SubForm Open(int tab)
    {
        var shop = play.Open(SubForm.CreateFoodShop(tab));
        play.Step(4);
        return shop;
    }
}
