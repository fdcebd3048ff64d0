using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Bowls cooked by clicks in a running game, from the choice of the soup to the finished bowl.</summary>
public sealed class RamenCookingTests : GameScreenTests
{
    private const int FRAMES = 2000;

    public RamenCookingTests() : base(lessons: true)
    {
        play.Show(new PaintedForm((_, _) => { }));
    }

    [Theory]
    [InlineData(RamenRecipe.MAIN_TYPE_RAMEN)]
    [InlineData(RamenRecipe.MAIN_TYPE_OIL)]
    [InlineData(RamenRecipe.MAIN_TYPE_TUKE)]
    [InlineData(RamenRecipe.MAIN_TYPE_HIYASHI)]
    public void ABowlIsCookedWithAFinishingTouch(int dish)
    {
        Player.EventFlagOn(Player.FLAG_RAMEN_TYPE_OIL);
        Player.EventFlagOn(Player.FLAG_RAMEN_TYPE_TUKE);
        Player.EventFlagOn(Player.FLAG_RAMEN_TYPE_HIYASHI);
        long money = Player.GetMoney();
        int stamina = Player.GetStamina();
        var kitchen = new BowlScreen();
        play.Open(kitchen);
        play.Step(3);
        play.TapOn(data.Bowl.TYPE_LIST[dish][..2]);
        play.Step(2);
        int cost = kitchen.Cost, effort = kitchen.Stamina;
        play.TapOn("作る");
        PlayUntil(() => play.TopWindow.type_ == SubForm.TYPE_FINISH_SKILL_LIST);
        play.Press(Key.Enter);
        PlayUntil(() => Player.ramenRecipe_.Size() > 0);
        var bowl = Player.ramenRecipe_.Get(0);
        Assert.Equal((dish, money - cost, stamina - effort), (bowl.mainType_, Player.GetMoney(), Player.GetStamina()));
        Assert.True(Enumerable.Range(0, 4).Sum(param => bowl.GetParam(param, false)) > 0);
        Assert.NotEqual(-1, Player.CheckCompati(bowl.noodles_, bowl.soup_));
        Assert.False(string.IsNullOrEmpty(bowl.name_));
    }

    [Fact]
    public void EnterLeadsFromTheKindOfDishToCookingIt()
    {
        Player.EventFlagOn(Player.FLAG_RAMEN_TYPE_HIYASHI);
        int stamina = Player.GetStamina();
        play.Open(new BowlScreen());
        play.Step(3);
        play.TapOn(data.Bowl.TYPE_LIST[RamenRecipe.MAIN_TYPE_HIYASHI][..2]);
        play.Press(Key.Enter, Key.Enter, Key.Enter);
        Assert.True(Player.GetStamina() < stamina);
    }

    /// <summary>He hasn't seen yet which noodles would go into the soup.</summary>
    [Fact]
    public void WhoeverPressesEnterTwiceOnASoupHasCookedNothingYet()
    {
        int stamina = Player.GetStamina();
        play.Open(new BowlScreen());
        play.Press(Key.Enter);
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Equal(stamina, Player.GetStamina());
        play.Press(Key.Enter);
        Assert.True(Player.GetStamina() < stamina);
    }

    /// <summary>Enter hurries the cook until the list is there, and nobody has read yet who could do what.</summary>
    [Fact]
    public void WhoeverHurriesTheCookStillChoosesWhoFinishesTheBowl()
    {
        play.Open(new BowlScreen());
        play.Step(3);
        play.TapOn("作る");
        PlayUntil(() =>
        {
            play.Tap(Key.Enter);
            return play.TopWindow.type_ == SubForm.TYPE_FINISH_SKILL_LIST;
        });
        var list = play.TopWindow;
        play.Step(3);
        play.Tap(Key.Enter);
        play.Step(20);
        Assert.Same(list, play.Top);
        play.Tap(Key.Enter);
        Assert.NotSame(list, play.Top);
    }

    [Fact]
    public void WithoutAnyoneToFinishItTheBowlIsReadyAtOnce()
    {
        foreach (var clerk in Player.GetAllClerk())
        {
            clerk.finishSkill_ = -1;
        }
        play.Open(new BowlScreen());
        play.Step(3);
        play.TapOn("作る");
        PlayUntil(() => Player.ramenRecipe_.Size() > 0);
    }

    [Fact]
    public void ThePageOfANewBowlKnowsWhatItsIngredientsHaveJustLearnt()
    {
        var noodles = new NoodlesRecipe { wheatIndex_ = 0 };
        Player.noodlesRecipes_.Add(noodles);
        noodles.GetWheat()!.exp_ = noodles.GetWheat()!.GetNextExp() - 1;
        int price = noodles.GetSalePrice();
        Cook(new BowlScreen(noodles));
        Assert.True(noodles.GetSalePrice() > price);
        Assert.True(play.Sees(Area.Sum(Player.ramenRecipe_.Get(0).GetSalePrice())));
    }

    /// <summary>Whoever buys in advance at the wholesaler's doesn't pay again in the kitchen.</summary>
    [Fact]
    public void WhatWasBoughtInAdvanceIsCookedForNothing()
    {
        var (noodles, soup) = (Hub.instandNoodlesList_[0], Hub.instantSoupList_[1]);
        soup.stockFlag_ = 0;
        for (int i = 0; i < 2; i++)
        {
            Player.AddNoodlesRecipe(noodles.GetRecipe());
            Player.AddSoupRecipe(soup.GetRecipe());
        }
        long money = Player.GetMoney();
        var kitchen = new BowlScreen(soup: Player.soupRecipe_.Get(0));
        play.Open(kitchen);
        play.Step(3);
        Assert.Equal(0, kitchen.Cost);
        for (int order = 0; order < 3; order++)
        {
            play.TapOn("並べ替え");
            play.Step(2);
        }
        play.TapOn("作る");
        PlayUntil(() => play.TopWindow.type_ == SubForm.TYPE_FINISH_SKILL_LIST);
        play.Press(Key.Enter);
        PlayUntil(() => Player.ramenRecipe_.Size() > 0);
        Assert.Same(soup, Player.ramenRecipe_.Get(0).soup_.GetModel());
        Assert.Equal((money, 1, 1), (Player.GetMoney(), Wholesale.CountOwned(noodles), Wholesale.CountOwned(soup)));
    }

    [Fact]
    public void OfSoupsThatMatchAsWellTheBestComesFirst()
    {
        Array.ForEach(Hub.instantSoupList_, static goods => goods.stockFlag_ = 1);
        foreach (var (name, taste, value) in (ReadOnlySpan<(string, int, int)>)[("うすい", 0, 10), ("あわない", 1, 90), ("こい", 0, 40)])
        {
            var soup = new SoupRecipe(2) { name_ = name, materials_ = [0, 1] };
            soup.AddParam(taste, value);
            Player.soupRecipe_.Add(soup);
        }
        for (int kind = 0; kind < 25; kind++)
        {
            Player.compati_.Add([2, kind % 5, kind / 5, 0]);
        }
        play.Open(new BowlScreen());
        play.Step(3);
        play.TapOn("並べ替え");
        play.Step(2);
        Assert.Equal(["こい", "うすい", "あわない"], play.Texts.Select(line => line.Text).Where(text => text is "こい" or "うすい" or "あわない"));
    }

    /// <summary>Wishes and tastes ask for toppings, which a new bowl gets on its page.</summary>
    [Fact]
    public void GuestsTasteANewBowlWhenItHasItsToppings()
    {
        Cook(new BowlScreen());
        Assert.False(IsTasted());
        for (int i = 0; i < 20 && !IsTasted(); i++)
        {
            play.Tap(Key.Escape);
            play.Step(10);
        }
        Assert.True(IsTasted());

        static bool IsTasted() => Enumerable.Range(0, FormManager.GetInstance().GetFormsNum()).Any(i => FormManager.GetInstance().GetForm(i) is SubForm { Screen: TastingScreen });
    }

    [Fact]
    public void WithNothingToCookTheKitchenCanOnlyBeLeft()
    {
        foreach (var goods in Hub.instandNoodlesList_)
        {
            goods.SetNum(0);
            goods.stockFlag_ = 1;
        }
        foreach (var goods in Hub.instantSoupList_)
        {
            goods.SetNum(0);
            goods.stockFlag_ = 1;
        }
        var below = play.Top;
        var kitchen = play.Open(new BowlScreen());
        play.Step(3);
        foreach (var key in (Key[])[Key.Enter, Key.Right, Key.Down, Key.Enter, Key.Left, Key.Down, Key.Enter])
        {
            play.Tap(key);
            play.Step(3);
        }
        Assert.Same(kitchen, play.Top);
        play.Tap(Key.Escape);
        play.Step(3);
        Assert.Same(below, play.Top);
    }

    /// <summary>But whoever sells only what is too dear for everybody can cook something cheaper.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(20, true)]
    public void NothingIsCookedWithoutMoney(int guestsWhoCannotPay, bool cooks)
    {
        for (int i = 0; i < guestsWhoCannotPay; i++)
        {
            Shop.MissSale(new HumanCustomer(Hub.customerList_[0]));
        }
        Shop.CloseMissedSales(mayTell: true);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, -Player.GetMoney());
        play.Open(new BowlScreen());
        play.Step(3);
        play.TapOn("作る");
        play.Step(5);
        Assert.Equal((!cooks, 0), (play.TopWindow.type_ == SubForm.TYPE_LOW_COST_DIALOG, Player.GetMoney()));
    }

    /// <summary>Until the page of the new bowl is there.</summary>
    private void Cook(BowlScreen screen)
    {
        play.Open(screen);
        play.Step(3);
        play.TapOn("作る");
        PlayUntil(() => play.TopWindow.type_ == SubForm.TYPE_FINISH_SKILL_LIST);
        play.Press(Key.Enter);
        PlayUntil(() => Player.ramenRecipe_.Size() > 0);
        for (int i = 0; i < 20 && !play.Sees("トッピング"); i++)
        {
            play.Tap(Key.Enter);
            play.Step(10);
        }
    }

    /// <summary>Plays on; whenever somebody speaks or a tap is awaited, one comes.</summary>
    private void PlayUntil(Func<bool> done)
    {
        for (int frame = 0; !done(); frame++)
        {
            Assert.True(frame < FRAMES, $"{play.Top} goes on and on.");
            play.Step();
            if (play.Top is SubForm { type_: SubForm.TYPE_TALK } or SubForm { type_: SubForm.TYPE_COOK_RAMEN_2, processStep_: 3 } && frame % 10 == 0)
            {
                play.Tap(Key.Enter);
            }
        }
        play.Step(3);
    }
}
