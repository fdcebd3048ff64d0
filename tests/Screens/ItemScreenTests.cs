/*
 * Checks the rules for using, buying and refusing items by playing the screens with keys and taps,
 * then comparing amounts, money and the window on top. The game, the player and the shop are
 * inherited from the base class, and tests set amounts directly on the shared item objects before
 * opening a screen. Item finds such an object by its two types, and Choose opens a list, moves to
 * the item and presses Enter. Most checks compare tuples, so that the outcome and what it cost are
 * judged together.
 */
using data;
using form;
using game;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Items are bought and used, and facilities are improved with them.</summary>
public sealed class ItemScreenTests : GameScreenTests
{
    /// <summary>
    /// A rested clerk keeps physical_ (divided by 1), so both teas stay and a dialog answers. A
    /// tired one is halved, so one tea goes and the item event opens. Everyone ends at the maximum
    /// either way, which is why the last check needs no condition.
    /// </summary>
    [Theory]
    [InlineData(false, 2, SubForm.TYPE_DIALOG)]
    [InlineData(true, 1, SubForm.TYPE_USE_ITEM_EVENT)]
    public void AnItemIsOnlyUsedUpIfItHelps(bool tired, int left, int top)
    {
        var tea = Item(ItemData.MAIN_TYPE_CLERK, ItemData.CLERK_TYPE_HP_HEAL);
        tea.SetNum(2);
        foreach (var clerk in Shop.clerk_)
        {
            clerk.PhysicalChage();
            clerk.physical_ /= tired ? 2 : 1;
        }
        Choose(new ItemsScreen(), tea);
        Assert.Equal((left, top), (tea.GetNum(), play.TopWindow.type_));
        Assert.All(Shop.clerk_, clerk => Assert.True(clerk.IsPhysicalMax()));
    }

    [Theory]
    [InlineData(ItemData.MAIN_TYPE_OTHER, ItemData.OTHER_TYPE_RIVAL_GUARD)]
    [InlineData(ItemData.MAIN_TYPE_CUSTOMER, ItemData.CUSTOMER_TYPE_INTEREST_UP)]
    public void NothingForATownIsUsedUpBeforeThereIsOne(int type, int subType)
    {
        // One is owned, so a refusal can't be put down to having none. The amount and the list of
        // items at work must both stay untouched.
        var item = Item(type, subType);
        item.SetNum(1);
        Choose(new ItemsScreen(), item);
        Assert.Equal((1, 0), (item.GetNum(), Player.useItem_.Size()));
    }

    [Fact]
    public void OnlyOneItemOfAKindIsAtWork()
    {
        var fan = Item(ItemData.MAIN_TYPE_CUSTOMER, ItemData.CUSTOMER_TYPE_DASH);
        fan.SetNum(2);
        Player.state_[Player.STATE_MOVE_ITEM].Set(5);
        for (int i = 0; i < 2; i++)
        {
            Choose(new ItemsScreen(), fan);
        }
        // Two tries spend one fan, 2 to 1, and leave one entry. That entry is the pair of id and
        // effect time, still at its full length.
        Assert.Equal((1, 1), (fan.GetNum(), Player.useItem_.Size()));
        Assert.Equal([fan.id_, fan.GetEffectTime()], Player.useItem_.Get(0));
    }

    [Fact]
    public void AnAuraTakesNoPlaceAmongTheItemsAtWork()
    {
        var headband = Item(ItemData.MAIN_TYPE_CLERK, ItemData.CLERK_TYPE_AURA);
        headband.SetNum(2);
        for (int i = 0; i < 2; i++)
        {
            Choose(new ItemsScreen(), headband);
        }
        // Unlike the fan, both headbands are spent, 2 to 0, and useItem_ stays empty.
        Assert.Equal((0, 0), (headband.GetNum(), Player.useItem_.Size()));
    }

    [Fact]
    public void ATabOfTheCupboardOpensAtOnceAlsoFromTheMedals()
    {
        play.Host.Window.Resize(640, 360);
        var room = play.OpenAlone(new ItemsScreen());
        play.TapOn("スタミナ回復");
        play.TapOn("お客さん");
        Assert.Equal(ItemData.MAIN_TYPE_CUSTOMER, room.ChosenItem.mainType_);
        // Goes back to the other tab first. Without this the customer tab would still be open, and
        // the check after the Tab key would pass even if the key did nothing.
        play.TapOn("スタミナ回復");
        play.Press(Key.Tab);
        Assert.Equal(ItemData.MAIN_TYPE_CUSTOMER, room.ChosenItem.mainType_);
    }

    [Fact]
    public void WhatIsOnSaleIsBoughtForMoney()
    {
        var tea = Item(ItemData.MAIN_TYPE_CLERK, ItemData.CLERK_TYPE_HP_HEAL);
        int owned = tea.GetNum();
        long money = Player.GetMoney();
        Choose(new ItemsScreen(isShop: true), tea);
        // Choose has already pressed Enter on the tea, so Right raises the amount from one to two
        // and the next Enter pays. The price is charged twice, and buyCount_ counts pieces, not
        // purchases.
        play.Tap(Key.Right);
        play.Tap(Key.Enter);
        Assert.Equal((owned + 2, 2, money - 2 * tea.GetShopBuyPrice()), (tea.GetNum(), tea.buyCount_, Player.GetMoney()));
    }

    [Fact]
    public void WhoeverComesForOneThingFindsItChosen()
    {
        var fan = Item(ItemData.MAIN_TYPE_CUSTOMER, ItemData.CUSTOMER_TYPE_DASH);
        var shop = new ItemsScreen(isShop: true, wanted: fan);
        // Opened without Choose, which would move the selection itself and so hide whether the
        // shop had chosen the wanted item.
        play.Open(shop);
        play.Step(3);
        Assert.Same(fan, shop.ChosenItem);
    }

    /// <summary>
    /// The first case has plenty of money but already owns 99; the second owns none but has only 5
    /// to spend. Each gets its own kind of window, and neither money nor amount moves.
    /// </summary>
    [Theory]
    [InlineData(99, 100_000, SubForm.TYPE_DIALOG)]
    [InlineData(0, 5, SubForm.TYPE_LOW_COST_DIALOG)]
    public void NothingIsPaidForWhatCantBeHad(int owned, int money, int answer)
    {
        var tea = Item(ItemData.MAIN_TYPE_CLERK, ItemData.CLERK_TYPE_HP_HEAL);
        tea.SetNum(owned);
        // Adds the difference, which may be negative, so the player ends with exactly the wanted
        // sum: from 3000 to 5 it adds -2995.
        Player.AddMoney(0, money - Player.GetMoney());
        Choose(new ItemsScreen(isShop: true), tea);
        Assert.Equal((answer, money, owned), (play.TopWindow.type_, Player.GetMoney(), tea.GetNum()));
    }

    [Fact]
    public void AClerkGetsANewNameForABrush()
    {
        var brush = Item(ItemData.MAIN_TYPE_OTHER, ItemData.OTHER_TYPE_NAME_CHANGE);
        brush.SetNum(2);
        var clerk = Shop.clerk_.Get(0).clerk_;
        string old = clerk.name_;
        play.Open(ClerkScreen.Of(clerk, brush));
        play.Step(3);
        play.Tap(Key.Enter);
        play.Step(3);
        // Leaving the name entry with Escape must cost nothing: the old name and both brushes
        // remain. Only the second round, confirmed with Enter, spends one.
        play.Tap(Key.Escape);
        play.Step(3);
        Assert.Equal((old, 2), (clerk.name_, brush.GetNum()));
        play.Tap(Key.Enter);
        play.Step(3);
        // Removes an old name of up to twelve characters, so that the typed one stands alone.
        for (int i = 0; i < 12; i++)
        {
            play.Tap(Key.Backspace);
        }
        play.Type("Mei");
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.Equal(("Mei", 1), (clerk.name_.Trim('\b'), brush.GetNum()));
    }

    [Fact]
    public void WhoCantGetBetterKeepsTheItem()
    {
        var book = Hub.itemList_.First(item => item.CheckClerkParamUp(Clerk.PARAM_SERVICE));
        book.SetNum(2);
        var clerk = Shop.clerk_.Get(0).clerk_;
        // Puts the clerk exactly at the limit of this book, so it has nothing left to add.
        clerk.addParam_[Clerk.PARAM_SERVICE] = book.clerkLimit_;
        play.Open(ClerkScreen.Of(clerk, book));
        play.Step(3);
        play.Tap(Key.Enter);
        Assert.Equal((2, SubForm.TYPE_DIALOG), (book.GetNum(), play.TopWindow.type_));
    }

    [Fact]
    public void WhatCantChangeABowlAnyMoreIsKept()
    {
        var memo = Item(ItemData.MAIN_TYPE_OTHER, ItemData.OTHER_TYPE_RAMEN_DIFFICULT_DOWN);
        memo.SetNum(3);
        // Built from the first noodles and the first soup, as a bowl on which the memo has no
        // effect. All three memos must still be there after Enter.
        var easy = new RamenRecipe(Hub.instandNoodlesList_[0].GetRecipe(), Hub.instantSoupList_[0].GetRecipe());
        play.Open(new BowlItemScreen([new RamenEntry(easy)], 0, memo));
        play.Step(3);
        play.Tap(Key.Enter);
        Assert.Equal(3, memo.GetNum());
    }

    [Fact]
    public void ImprovingAFacilityTakesToolsAndRaisesItsUpkeep()
    {
        var bench = Hub.chipModelList_.First(model => model.type_ == ChipModel.TYPE_BUILD && model.buildType_ == ChipModel.BUILD_TYPE_FACILITY);
        // Read before the screen opens, because improving changes this same model object.
        int cost = bench.GetLvupCost(ChipModel.PARAM_EFFECT_AREA), reach = bench.buildEffectArea_, upkeep = bench.GetRunningCost();
        // Exactly enough for one improvement. The first Enter uses up all tools, adds 1 to the
        // reach and 200 to the upkeep; the second finds none left, so the reach stays and a dialog
        // opens.
        ItemData.buildUpItem_.SetNum(cost);
        Hub.eventList_[FixEvent.EV_USE_BUILD_ITEM].exeNum_ = 1;
        play.Open(new FacilityScreen(bench));
        play.Step(3);
        play.Tap(Key.Enter);
        Assert.Equal((0, reach + 1, upkeep + 200), (ItemData.buildUpItem_.GetNum(), bench.buildEffectArea_, bench.GetRunningCost()));
        play.Tap(Key.Enter);
        Assert.Equal((reach + 1, SubForm.TYPE_DIALOG), (bench.buildEffectArea_, play.TopWindow.type_));
    }

    [Fact]
    public void WhoeverBuysTheLastToolForAFacilityReadsWhatItAddsToTheUpkeep()
    {
        var bench = Hub.chipModelList_.First(model => model.type_ == ChipModel.TYPE_BUILD && model.buildType_ == ChipModel.BUILD_TYPE_FACILITY);
        // One tool short, so the arrow to the new values is missing at first. Buying a single tool
        // on the same screen must bring it up without reopening.
        ItemData.buildUpItem_.SetNum(bench.GetLvupCost(ChipModel.PARAM_EFFECT_AREA) - 1);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 100_000);
        play.Open(new FacilityScreen(bench));
        play.Settle();
        Assert.False(play.Sees("→"));
        play.TapOn("とんかち箱を買う");
        play.Settle();
        play.Tap(Key.Enter);
        play.Settle();
        Assert.True(play.Sees("→"));
    }

    /// <summary>
    /// Returns the game's own object, so changes made by a screen show in it. It throws if no item
    /// has both types.
    /// </summary>
    private static ItemData Item(int mainType, int subType) => Hub.itemList_.First(item => (item.mainType_, item.subType_) == (mainType, subType));

    /// <summary>Opens a list of items and selects one.</summary>
    private void Choose(Screen screen, ItemData item)
    {
        // The item must be in the list at or after the place selected at the start, since the loop
        // below only moves forward and ends only when the name is seen.
        var list = play.Open(screen);
        play.Settle();
        // Only what is chosen has its name beside it.
        for (; !play.Sees(item.GetName()); play.Step(2))
        {
            list.select_++;
        }
        play.Tap(Key.Enter);
        play.Step(3);
    }
}
