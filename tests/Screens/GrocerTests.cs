using data;
using form;
using game;
using main;
using Noren.Host;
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
        play.Tap(Key.Enter);
        play.TapOn("トッピング");
        play.Settle();
        play.Tap(Key.Enter);
        play.Tap(Key.Enter);
        play.Settle();
        play.TapOn("購入");
        play.Settle();
        Assert.Equal((flours + 1, porks + 2), (flour.GetNum(), Pork.GetNum()));
        Assert.Equal(money - flour.GetShopBuyPrice() - 2 * Pork.GetShopBuyPrice(), Player.GetMoney());
        Assert.Same(shop, play.Top);
    }

    [Fact]
    public void TheRightButtonPutsOneBackAndElsewhereLeaves()
    {
        var shop = Open(SubForm.FOOD_SHOP_TAB_TOPPING);
        play.Press(Key.Enter, Key.Enter);
        Assert.Equal(2, Pork.reserveNum_);
        foreach (int left in (int[])[1, 0])
        {
            play.RightClickOn(Pork.GetName());
            play.Settle();
            Assert.Equal(left, Pork.reserveNum_);
        }
        Assert.Same(shop, play.Top);
        play.TapOn(Pork.GetName());
        play.Settle();
        Assert.Equal(1, Pork.reserveNum_);
        play.RightClickOn("売る");
        play.Settle();
        Assert.NotSame(shop, play.Top);
    }

    /// <summary>Whoever presses twice to leave would else lose what he has chosen without a word.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ADoublePressOnTheWayOutAsksWhatBecomesOfTheBasket(bool byKey)
    {
        var shop = Open(SubForm.FOOD_SHOP_TAB_TOPPING);
        int owned = Pork.GetNum();
        play.Press(Key.Enter);
        play.PointAt("戻る");
        var (x, y) = ((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        for (int i = 0; i < 2; i++)
        {
            if (byKey)
            {
                play.Tap(Key.Escape);
            }
            else
            {
                play.Tap(x, y);
            }
        }
        play.Settle();
        Assert.True(play.Sees("かごの物を買いますか"));
        play.TapOn("はい");
        play.Settle();
        Assert.NotSame(shop, play.Top);
        Assert.Equal(owned + 1, Pork.GetNum());
    }

    [Fact]
    public void TheCratesStayWhereTheyAreWhenOneIsPaid()
    {
        Array.ForEach(Hub.toppingList_, static topping => topping.stockFlag_ = 0);
        Open(SubForm.FOOD_SHOP_TAB_TOPPING);
        play.Press(Key.Down, Key.Down, Key.Down, Key.Down, Key.Down, Key.Up, Key.Enter);
        play.Settle();
        var beside = play.Texts.First(text => text.Text == Hub.toppingList_[Array.FindIndex(Hub.toppingList_, static topping => topping.reserveNum_ > 0) + 1].GetName());
        play.TapOn("購入");
        play.Settle();
        Assert.Contains(beside, play.Texts);
    }

    [Fact]
    public void AHighUprightWindowShowsMoreCratesAboveAllFigures()
    {
        Array.ForEach(Hub.toppingList_, static topping => topping.stockFlag_ = 0);
        Open(SubForm.FOOD_SHOP_TAB_TOPPING);
        int usual = Crates();
        play.Host.Window.Resize(240, 504);
        play.Settle();
        Assert.Equal((4, 6), (usual, Crates()));
        Assert.True(play.Sees("材料費"));

        int Crates() => Hub.toppingList_.Count(topping => play.CanTapOn(topping.GetName()));
    }

    [Fact]
    public void PlusAndMinusCountEachPress()
    {
        Open(SubForm.FOOD_SHOP_TAB_TOPPING);
        foreach (var (sign, count) in (ReadOnlySpan<(string, int)>)[("＋", 1), ("＋", 2), ("＋", 3), ("−", 2), ("−", 1), ("＋", 2)])
        {
            play.TapOn(sign);
            play.Settle();
            Assert.Equal(count, Pork.reserveNum_);
        }
    }

    [Fact]
    public void WhatWasPutAsideForSaleIsntBoughtLater()
    {
        Pork.SetNum(99);
        var shop = Open(SubForm.FOOD_SHOP_TAB_TOPPING);
        play.TapOn("売る");
        play.Settle();
        play.Tap(Key.Enter);
        Assert.Equal(1, Pork.reserveNum_);
        play.Tap(Key.Escape);
        play.Settle();
        Close(shop);
        Assert.Equal((0, 99), (Pork.reserveNum_, Pork.GetNum()));

        Pork.reserveNum_ = 5;
        long money = Player.GetMoney();
        Open(SubForm.FOOD_SHOP_TAB_TOPPING);
        Assert.Equal(0, Pork.reserveNum_);
        play.Tap(Key.Enter);
        Assert.Equal((0, money, 99), (Pork.reserveNum_, Player.GetMoney(), Pork.GetNum()));
    }

    [Fact]
    public void WhoeverLeavesWithAFullBasketMayBuyIt()
    {
        var shop = Open(SubForm.FOOD_SHOP_TAB_TOPPING);
        int before = Pork.GetNum();
        play.Press(Key.Enter, Key.Enter, Key.Escape);
        play.Settle();
        play.TapOn("はい");
        play.Settle();
        Assert.Equal((0, before + 2), (Pork.reserveNum_, Pork.GetNum()));
        Assert.NotSame(shop, play.Top);
    }

    /// <summary>Nor does anybody leave without it who only wants to go back.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AfterALookAtSellingTheBasketHoldsWhatItHeld(bool goesBack)
    {
        Open(SubForm.FOOD_SHOP_TAB_TOPPING);
        play.Press(Key.Enter, Key.Enter);
        play.TapOn("売る");
        play.Settle();
        Assert.Equal(0, Pork.reserveNum_);
        if (goesBack)
        {
            play.Press(Key.Escape);
        }
        else
        {
            play.TapOn("買いに戻る");
        }
        play.Settle();
        Assert.Equal(2, Pork.reserveNum_);
    }

    [Fact]
    public void OneMoreOfEverythingStopsWhereTheMoneyEnds()
    {
        var goods = Hub.toppingList_.Where(good => good.stockFlag_ == 0).ToList();
        long money = goods[0].GetShopBuyPrice() + goods[1].GetShopBuyPrice() + 5;
        Player.AddMoney(0, money - Player.GetMoney());
        Open(SubForm.FOOD_SHOP_TAB_TOPPING);
        play.TapOn("ひとつずつ");
        play.Step();
        Assert.Equal(2, goods.Sum(good => good.reserveNum_));
    }

    /// <summary>Toppings cost half on Tuesdays.</summary>
    [Fact]
    public void WhoeverIsAtTheStallAtMidnightPaysWhatStandsThere()
    {
        play.Host.Clock.Set(new(2024, 4, 9, 23, 59, 0, play.Host.Clock.ZoneOffset));
        Player.RefreshServerInfo();
        Player.updateDatasFlag_ = true;
        var (money, half) = (Player.GetMoney(), Pork.GetShopBuyPrice());
        Open(SubForm.FOOD_SHOP_TAB_TOPPING);
        play.Press(Key.Enter);
        play.Host.Clock.Turn(58_000);
        play.Settle();
        play.Press(Key.Enter);
        play.TapOn("購入");
        play.Settle();
        Assert.Equal(money - 2 * half, Player.GetMoney());
        while (play.Top is SubForm)
        {
            play.Press(Key.Escape);
        }
        play.Host.Clock.Turn(1000);
        play.Step(3);
        Assert.Equal(2 * half, Pork.GetShopBuyPrice());
    }

    [Fact]
    public void BeforeTheKitchenOpensOnlyToppingsAreSold()
    {
        Player.eventFlag_[Player.FLAG_OPEN_S_N_CREATE].Set(1);
        Open(SubForm.FOOD_SHOP_TAB_TOPPING);
        play.Tap(Key.Enter);
        Assert.Equal(1, Pork.reserveNum_);
    }

    [Fact]
    public void OnlyGoodsThatWereSeenLoseTheirMark()
    {
        foreach (var good in Hub.toppingList_)
        {
            good.stockFlag_ = 0;
        }
        Close(Open(SubForm.FOOD_SHOP_TAB_TOPPING));
        Assert.Equal((1, 0), (Hub.toppingList_[0].stockNew_, Hub.toppingList_[^1].stockNew_));
        // The kitchen has the same on its shelf.
        Assert.Equal((1, 0), (Hub.toppingList_[0].new_, Hub.toppingList_[^1].new_));
    }

    [Fact]
    public void WhatIsntSoldForMoneyIsPaidWithPoints()
    {
        Pork.shopMedal_ = 3;
        try
        {
            Player.AddResearchPoint(7 - Player.GetResearchPoint());
            var trade = new Groceries(false);
            Assert.Equal(("魂ポイントが足りないよ", null), (trade.Take(Pork, 3), trade.Take(Pork, 2)));
            long money = Player.GetMoney();
            trade.Settle();
            Assert.Equal((1, money), (Player.GetResearchPoint(), Player.GetMoney()));
        }
        finally
        {
            Pork.shopMedal_ = 0;
        }
    }

    private SubForm Open(int tab)
    {
        var shop = play.Open(new GrocerScreen(tab));
        play.Settle();
        return shop;
    }

    private void Close(SubForm shop)
    {
        play.Tap(Key.Escape);
        play.Settle();
        Assert.NotSame(shop, play.Top);
    }
}
