using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>Noodles, soups and bowls made, kept, chosen and used up by clicks in a running game.</summary>
public sealed class CookingScreenTests : GameScreenTests
{
    private const int FRAMES = 3000;

    public CookingScreenTests() : base(lessons: true)
    {
        foreach (var material in ((BaseDataExt[])Hub.noodlesMaterialList_).Concat(Hub.soupMaterialList_))
        {
            (material.find_, material.stockFlag_) = (0, 0);
            material.SetNum(5);
        }
        play.Show(new PaintedForm((_, _) => { }));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void NoodlesAreMadeWithAFewClicksAndMedals(int medals)
    {
        var kitchen = play.Open(new NoodleScreen());
        play.Step(4);
        play.Tap(Key.Right);
        int owned = Hub.GetMedal();
        play.TapOn("開始");
        WaitFor(SubForm.TYPE_CREATE_NOODLE_ADD);
        play.Tap(Key.Up);
        play.Step(2);
        for (int i = 0; i < medals; i++)
        {
            play.Tap(Key.Right);
        }
        play.Tap(Key.Enter);
        WaitFor(SubForm.TYPE_NOODLES_DETAIL);
        Assert.Equal(owned - medals, Hub.GetMedal());
        Assert.Equal(1, Player.noodlesRecipes_.Size());
        play.TapOn("残す");
        play.Step(3);
        Assert.Equal(1, Player.noodlesRecipes_.Get(0).wheatIndex_);
        Assert.Same(kitchen.couseNoodles_, Player.noodlesRecipes_.Get(0));
        Assert.Equal(4, Hub.noodlesMaterialList_[1].GetNum());
    }

    [Fact]
    public void WhoeverPressesTwiceWhileTheGaugesRiseCanReadWhatWasLearnt() =>
        ExpectToReadAfterDoublePresses(play.Open(new ResultScreen(140, Pantry.Bowl())));

    [Theory]
    [InlineData(-1, 2)]
    [InlineData(0, 0)]
    public void OnlyNoodlesOfHisOwnBringPointsWhenTheyAreThrownAway(int product, int points)
    {
        Player.noodlesRecipes_.Add(new NoodlesRecipe { modelID_ = product, wheatIndex_ = 0 });
        int before = Player.GetResearchPoint();
        play.Open(new NoodlesPageScreen());
        play.Step(4);
        play.TapOn("破棄");
        play.Settle();
        play.TapOn("破棄");
        play.Step(3);
        Assert.Equal((0, before + points), (Player.noodlesRecipes_.Size(), Player.GetResearchPoint()));
    }

    [Fact]
    public void ASoupThatIsThrownAwayIsStillWrittenDown()
    {
        int points = Player.GetResearchPoint();
        var kitchen = play.Open(new SoupScreen());
        play.Step(4);
        play.Tap(Key.Enter);
        Play(() => kitchen.leftSoftLabelCode_ == AppData.SOFT_COMP);
        play.TapOn("完成");
        play.Step(3);
        Assert.Equal(SubForm.TYPE_DIALOG, Top.type_);
        play.Tap(Key.Left);
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.Equal((AppData.SOFT_NONE, AppData.SOFT_NONE), (kitchen.leftSoftLabelCode_, kitchen.rightSoftLabelCode_));
        WaitFor(SubForm.TYPE_SOUP_DETAIL);
        play.Tap(Key.Right);
        play.Tap(Key.Enter);
        play.Settle();
        play.TapOn("破棄");
        play.Step(3);
        Assert.Null(kitchen.couseSoup_);
        Assert.Equal((0, 1, points + 1), (Player.soupRecipe_.Size(), Player.logSoupRecipe_.Size(), Player.GetResearchPoint()));
        Assert.Equal(4, Hub.soupMaterialList_[0].GetNum());
    }

    [Fact]
    public void BuyingMoreForThePotCanBeLeftWithEscape()
    {
        Hub.soupMaterialList_[0].SetNum(1);
        var kitchen = play.Open(new SoupScreen());
        play.Step(4);
        play.Tap(Key.Enter);
        Play(() => kitchen.leftSoftLabelCode_ == AppData.SOFT_COMP);
        play.Tap(Key.Enter);
        play.Settle();
        Assert.True(play.CanTapOn("戻る"));
        play.Tap(Key.Escape);
        play.Settle();
        Assert.False(play.CanTapOn("戻る"));
        Assert.Equal((kitchen, 0), (play.Top, Hub.soupMaterialList_[0].GetNum()));
        Assert.Equal(AppData.SOFT_COMP, kitchen.leftSoftLabelCode_);
    }

    /// <summary>While the pot still works on the first one.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatIsWantedInTheBoilingPotFallsInWhenItCan(bool byKeys)
    {
        var (first, second) = (Hub.soupMaterialList_[0], Hub.soupMaterialList_[1]);
        first.SetNum(3);
        second.SetNum(3);
        play.Open(new SoupScreen());
        play.Step(4);
        play.Tap(Key.Enter);
        play.Step(8);
        if (byKeys)
        {
            play.Tap(Key.Right);
            play.Tap(Key.Enter);
        }
        else
        {
            play.TapOn(surface.GameView.VALUE_SELECT + 1);
            play.TapOn(surface.GameView.KEYID_SOFT2);
        }
        Play(() => second.GetNum() == 2);
        Assert.Equal((2, 2), (first.GetNum(), second.GetNum()));
    }

    [Fact]
    public void WhatThePotHoldsIsReadWhileItBoils()
    {
        play.Open(new SoupScreen());
        play.Step(4);
        play.Tap(Key.Enter);
        play.Step(8);
        play.TapOn("情報");
        play.Step(3);
        Assert.IsType<KitchenInfoScreen>(play.TopWindow.Screen);
    }

    [Fact]
    public void TheLastPieceOfAGiftCanNotBeBoughtAgain()
    {
        var gift = Hub.soupMaterialList_[0];
        gift.SetNum(1);
        gift.stockFlag_ = 1;
        var kitchen = play.Open(new SoupScreen());
        play.Step(4);
        play.Tap(Key.Enter);
        Play(() => kitchen.leftSoftLabelCode_ == AppData.SOFT_COMP);
        Assert.True(play.Sees("×0"));
        play.Tap(Key.Enter);
        play.Settle();
        Assert.True(play.Sees("今は売っていません"));
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Equal((kitchen, 0), (play.Top, gift.GetNum()));
    }

    [Fact]
    public void FlourThatIsSoldMeanwhileMakesNoNoodles()
    {
        World.EndLessons();
        Player.EventFlagOn(Player.FLAG_OPEN_S_N_CREATE);
        Array.ForEach(Hub.noodlesMaterialList_, static material => material.SetNum(0));
        Hub.noodlesMaterialList_.First(static material => material.type_ == NoodlesMaterial.TYPE_WHEAT).SetNum(1);
        play.Open(new NoodleScreen());
        play.Press(Key.Enter, Key.Enter);
        play.TapOn("買い物");
        play.TapOn("売る");
        play.Press(Key.Enter, Key.Escape);
        play.TapOn("はい");
        play.TapOn("開始");
        play.Settle();
        Assert.True(play.Sees("粉をえらんでください"));
    }

    [Fact]
    public void OneTapBuysTheOnlyFlour()
    {
        World.EndLessons();
        Player.EventFlagOn(Player.FLAG_OPEN_S_N_CREATE);
        Array.ForEach(Hub.noodlesMaterialList_, static material =>
        {
            material.stockFlag_ = 1;
            material.SetNum(0);
        });
        var flour = Hub.noodlesMaterialList_.First(static material => material.type_ == NoodlesMaterial.TYPE_WHEAT);
        flour.stockFlag_ = 0;
        play.Open(new NoodleScreen());
        play.TapOn($"{flour.GetShopBuyPrice()}G");
        play.Settle();
        Assert.True(play.Sees("の購入"), string.Join(" | ", play.Texts));
    }

    [Fact]
    public void FlourThatHasRunOutIsBoughtBeforeTheMachineStarts()
    {
        World.EndLessons();
        Player.EventFlagOn(Player.FLAG_OPEN_S_N_CREATE);
        var flours = Array.FindAll(Hub.noodlesMaterialList_, static material => material.type_ == NoodlesMaterial.TYPE_WHEAT);
        foreach (var flour in flours)
        {
            flour.stockFlag_ = 0;
            flour.SetNum(flour == flours[0] ? 1 : 0);
        }
        play.Open(new NoodleScreen());
        play.Press(Key.Right);
        play.TapOn("開始");
        play.Settle();
        Assert.True(play.Sees("の購入"), string.Join(" | ", play.Texts));
    }

    [Fact]
    public void RalliesAreOnlyReadAboutInTheKitchen()
    {
        Player.EventFlagOn(Player.FLAG_RALLY_OPEN);
        var rallies = Hub.rallyList_[..2];
        Array.ForEach(rallies, rally => rally.Find());
        play.Open(new KitchenInfoScreen(isSoup: true));
        play.Settle();
        play.TapOn(rallies[1].name_);
        play.Settle();
        Assert.Equal((SubForm.TYPE_RALLY_SELECT, 1), (Top.type_, Top.select_));
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Equal(SubForm.TYPE_RALLY_SELECT, Top.type_);
    }

    [Fact]
    public void AnOldSoupGoesInOnlyIfEverythingIsThereAndFits()
    {
        Player.logSoupRecipe_.Add(new SoupRecipe { materials_ = [0, 1, 1, -1], name_ = "前のスープ" });
        Hub.soupMaterialList_[1].SetNum(1);
        var log = Choose();
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Equal("材料が足りません", play.TopWindow.text_);
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Same(log, play.Top);
        play.Tap(Key.Escape);
        play.Step(3);

        Hub.soupMaterialList_[1].SetNum(2);
        Choose();
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.Equal((4, 0), (Hub.soupMaterialList_[0].GetNum(), Hub.soupMaterialList_[1].GetNum()));

        SubForm Choose()
        {
            if (play.Top is not SubForm { Screen: SoupScreen })
            {
                play.Open(new SoupScreen());
                play.Step(4);
            }
            play.TapOn("履歴");
            play.Step(4);
            return Top;
        }
    }

    [Fact]
    public void WithTheLastNoodlesTheirListGoes()
    {
        var below = play.Top;
        Player.noodlesRecipes_.Add(new NoodlesRecipe { wheatIndex_ = 0 });
        play.Open(new NoodlesListScreen());
        play.Step(3);
        play.Tap(Key.Enter);
        play.Step(3);
        play.Tap(Key.Enter);
        play.Settle();
        play.TapOn("破棄");
        play.Step(3);
        Assert.Equal(0, Player.noodlesRecipes_.Size());
        Assert.Same(below, play.Top);
        play.Open(new NoodlesListScreen());
        Assert.Equal(SubForm.TYPE_DIALOG, Top.type_);
    }

    /// <summary>What is read for a while must not make the game stumble.</summary>
    [Fact]
    public void PagesThatRestTakeNoMemory()
    {
        new World(play.Host).Prosper();
        play.Show(new PaintedForm((_, _) => { }));
        var shop = Player.GetMainShopInfo();
        var bowl = shop.menu_.Get(0);
        Screen[] pages =
        [
            new DishesScreen(shop), new BowlsScreen(shop), new BowlsScreen(), new BowlPageScreen([new(bowl)], isSold: true),
            new BowlSkillsScreen([bowl]), new NoodlesListScreen(true), new SoupsScreen(true), new SoupPageScreen(first: 0, isLog: true), new SideDishesScreen(),
            new LaboratoryScreen(), new BowlScreen(),
        ];
        Assert.All(pages, screen =>
        {
            var page = play.Open(screen);
            long least = long.MaxValue;
            for (int i = 0; i < 6; i++)
            {
                play.Step(20);
                long before = GC.GetAllocatedBytesForCurrentThread();
                play.Step(20);
                least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
            }
            page.Pop();
            play.Step(3);
            Assert.Equal(0, least);
        });
    }

    /// <summary>Most tabs are empty after the first soup, and so there is nothing whose pairs the key could show.</summary>
    [Fact]
    public void AKindWithoutSoupsHasNoPairsToShow()
    {
        Player.logSoupRecipe_.Add(new SoupRecipe { materials_ = [0, 1, 1, -1], name_ = "前のスープ" });
        var soups = play.Open(new SoupsScreen(true));
        play.Step(4);
        for (int tab = 0; tab < SoupRecipe.MAIN_PARAM_TYPES.Length; tab++)
        {
            play.Tap(Key.Left);
            play.Tap(Key.D3);
            play.Step(4);
            if (play.Top != soups)
            {
                play.Tap(Key.Escape);
                play.Step(4);
            }
            Assert.Same(soups, play.Top);
        }
    }

    [Fact]
    public void ItemsAreUsedOnABowlUntilNoneIsLeft()
    {
        AddBowl(0);
        var bowl = Player.ramenRecipe_.Get(0);
        var item = Array.Find(Hub.itemList_, item => item.IsRamenItem() && item.GetRamenItemType() == RamenRecipe.ITEM_PARAM_DEPTH);
        item.SetNum(3);
        int depth = bowl.GetParam(0);
        var list = play.Open(new BowlsScreen(item: item));
        play.Step(3);
        play.Tap(Key.Enter);
        play.Step(3);
        play.Tap(Key.Right);
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.Equal(1, item.GetNum());
        Assert.True(bowl.GetParam(0) > depth);
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.Equal(0, item.GetNum());
        play.Tap(Key.Enter);
        play.Step(4);
        Assert.NotSame(list, play.Top);
        Assert.IsType<PaintedForm>(play.Top);
    }

    [Fact]
    public void NoodlesThatSuitTheSoupComeFirst()
    {
        var soup = Hub.instantSoupList_[0].GetRecipe();
        Vector<NoodlesRecipe> noodles = [new() { flavor_ = 9, thickType_ = 0 }, new() { flavor_ = 5, thickType_ = 3 }];
        Player.compati_.Add([3, 3, 0, soup.GetFeatureIndex()]);
        var list = play.Open(HalvesScreen.ForSoup(soup, noodles, 0, 0));
        play.Step(3);
        play.Tap(Key.Right);
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.Equal(1, list.result_);
    }

    /// <summary>From its page one gets to all menus, and may put it on one there.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ABowlForAMenuLeavesTheStockOnce(bool isGone)
    {
        AddBowl(0);
        AddBowl(1);
        var list = play.Open(new BowlsScreen(Player.GetMainShopInfo()));
        play.Step(3);
        play.Tap(Key.Enter);
        play.Step(3);
        play.Tap(Key.Tab);
        var shown = Player.ramenRecipe_.Get(1);
        if (isGone)
        {
            Player.ramenRecipe_.RemoveElement(shown);
        }
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.Same(isGone ? null : shown, list.couseRamen_);
        Assert.Equal(1, Player.ramenRecipe_.Size());
    }

    [Fact]
    public void ABowlForAMenuIsAsHardAsItWillBeThere()
    {
        AddBowl(0);
        var (shop, bowl) = (Player.GetMainShopInfo(), Player.ramenRecipe_.Get(0));
        Array.Fill(bowl.param_, 400);
        int inStock = bowl.GetDifficult();
        shop.GetBowl()[bowl.mainType_].effect_ = RamenRecipe.PARAM_DEPTH;
        foreach (HumanClerk cook in shop.clerk_)
        {
            cook.clerk_.param_[Clerk.PARAM_COOK] = inStock;
        }
        play.Open(new BowlsScreen(shop));
        play.Step(3);
        string[] told = [.. play.Texts.Select(line => line.Text)];
        shop.AddMenu(bowl);
        Assert.True(bowl.GetDifficult() > inStock);
        Assert.Contains(told, text => text.Contains($"{bowl.GetDifficult()}"));
    }

    /// <summary>Whoever opens a branch with beginners looks for the easiest bowl so.</summary>
    [Fact]
    public void OfEachBowlUnderTheMouseOneReadsWhatTheCooksNeedForIt()
    {
        AddBowl(0);
        AddBowl(0);
        var (shop, bowls) = (Player.GetMainShopInfo(), Player.ramenRecipe_.ToArray());
        (bowls[0].name_, bowls[1].name_) = ("むずかしい丼", "やさしい丼");
        (bowls[0].itemParam_[RamenRecipe.ITEM_PARAM_DIFFICULT][0], bowls[1].itemParam_[RamenRecipe.ITEM_PARAM_DIFFICULT][0]) = (700, 300);
        play.Open(new BowlsScreen(shop));
        Assert.All(bowls, bowl =>
        {
            play.PointAt(bowl.name_);
            play.Step(2);
            Assert.True(play.Sees($"調理が{shop.GetDifficult(bowl)}必要です"));
        });
    }

    [Fact]
    public void ABowlForABranchIsJudgedByThoseWhoCookThere()
    {
        var branch = FoundBranch();
        AddBowl(0);
        var bowl = Player.ramenRecipe_.Get(0);
        Array.Fill(bowl.param_, 400);
        foreach (HumanClerk cook in Player.GetMainShopInfo().clerk_)
        {
            cook.clerk_.param_[Clerk.PARAM_COOK] = 999;
        }
        branch.AddClerk(Hub.clerkCreateList_[0].Create(), false).Job = Job.All[0];
        play.Open(new BowlsScreen(branch));
        play.Step(3);
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.True(play.Sees(SubForm.TOO_HARD));
        play.Tap(Key.Escape);
        play.Step(3);
        play.Tap(Key.Escape);
        play.Settle();
        Assert.Null(bowl.parent_);
    }

    /// <summary>The shop's crockery makes more of it and harder work, which is known before it is sold there.</summary>
    [Fact]
    public void ANewBowlIsAsHardAsOnTheMenu()
    {
        var shop = Player.GetMainShopInfo();
        AddBowl(0);
        var bowl = Player.ramenRecipe_.Get(0);
        shop.bowlIndex_[bowl.mainType_] = Hub.bowlList_.First(crockery => crockery.type_ == bowl.mainType_ && crockery.effect_ == RamenRecipe.PARAM_DEPTH).id_;
        bowl.itemParam_[RamenRecipe.ITEM_PARAM_DIFFICULT][0] = 100 - bowl.GetDifficult();
        foreach (HumanClerk cook in shop.clerk_)
        {
            cook.clerk_.param_[Clerk.PARAM_COOK] = 50;
        }
        play.Open(new BowlPageScreen([new(bowl)]));
        play.Step(3);
        Assert.Equal((100, true, true), (bowl.GetDifficult(), play.Sees(SubForm.TOO_HARD), play.Sees(shop.GetDifficult(bowl).ToString())));
    }

    /// <summary>The best cook goes to the event, and somebody stands in for him who could make little of the bowl.</summary>
    [Theory]
    [InlineData(10, 999, false, false)]
    [InlineData(999, 10, false, true)]
    [InlineData(10, 999, true, false)]
    public void ABowlForAnEventIsJudgedByTheTeam(int shop, int team, bool isSold, bool isTooHard)
    {
        AddBowl(0);
        var bowl = Player.ramenRecipe_.Get(0);
        bowl.parent_ = isSold ? Player.GetMainShopInfo() : null;
        Array.Fill(bowl.param_, 400);
        // No guest could pay for it, which no judge minds.
        bowl.itemParam_[RamenRecipe.ITEM_PARAM_SALE_PRICE][0] = 99_999;
        foreach (HumanClerk cook in Player.GetMainShopInfo().clerk_)
        {
            cook.clerk_.param_[Clerk.PARAM_COOK] = shop;
        }
        var clerk = Hub.clerkCreateList_[0].Create();
        clerk.param_[Clerk.PARAM_COOK] = team;
        clerk.event_[Clerk.EVENT_RALLY] = 0;
        Player.waitingRoom_.RemoveAllElements();
        Player.waitingRoom_.Add(clerk);
        play.Open(new BowlPageScreen([new(bowl)], team: EventTaste.FindTeam(Hub.rallyList_[0])));
        play.Step(3);
        Assert.Equal(isTooHard, play.Sees(SubForm.TOO_HARD));
        Assert.False(play.Sees("高すぎます"));
    }

    [Fact]
    public void ABowlGetsANameOfItsOwn()
    {
        AddBowl(0);
        var bowl = Player.ramenRecipe_.Get(0);
        play.Open(new BowlPageScreen([new(bowl)], bowls: bowl.GetBowl(), purpose: BowlPurpose.New));
        WaitFor(SubForm.TYPE_RA_MEN_DETAIL_2);
        play.Step(3);
        play.TapOn("名前を変更");
        play.Step(3);
        Assert.IsType<MainPanel>(Top.Screen);
        play.Tap(Key.End);
        play.Host.Window.Type("!");
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.EndsWith("ラーメン!", bowl.name_.Replace("\b", ""));
    }

    [Fact]
    public void EveryKnownPrefectureHasAnOpinionOfABowlForAMenu()
    {
        AddBowl(0);
        foreach (int id in Player.GetRegion().prefecture_)
        {
            Hub.prefectureList_[id].find_ = 0;
        }
        var shop = Player.GetMainShopInfo();
        shop.clerk_.Clear();
        play.Open(new BowlsScreen(shop));
        play.Step(3);
        var places = Player.GetRegion().GetEnablePrefecture();
        int here = places.IndexOf(Player.GetPrefecture());
        play.TapOn($"{places.Get(here).name_}のお客さん");
        play.Step(2);
        Assert.True(play.Sees($"{places.Get((here + 1) % places.Size()).name_}のお客さん"));
    }

    /// <summary>A shop's crockery makes the bowl richer, which doesn't change what he likes.</summary>
    [Fact]
    public void WhoLikesAnotherKindOfBowlMarksThisOneTheSameInStockAndOnAMenu()
    {
        AddBowl(0);
        var bowl = Player.ramenRecipe_.Get(0);
        bowl.topping_.Clear();
        var guest = Hub.customerList_.First(guest => guest.GetShowRamenParam(RamenRecipe.PARAM_DEPTH) >= 10 && !guest.FindsFavourite(bowl.noodles_, bowl.soup_)
            && guest.GetShowParam(Customer.PARAM_BUDGET) >= bowl.GetSalePrice());
        guest.likeFound_ = 99_999;
        bowl.param_ = [guest.GetShowRamenParam(RamenRecipe.PARAM_DEPTH) * 9 / 10, 999, 999, 999];
        var inStock = Opinion.Of(guest, bowl);
        Player.GetMainShopInfo().AddMenu(bowl);
        Assert.Equal(inStock, Opinion.Of(guest, bowl));
    }

    [Fact]
    public void OnlySoupsOfWhichThereAreBowlsHaveATab()
    {
        AddBowl(0);
        int feature = Player.ramenRecipe_.Get(0).soup_.GetFeatureIndex();
        play.Open(new BowlsScreen());
        play.Step(3);
        Assert.Equal([SoupRecipe.PARAM_BASE_NAMES[feature]], SoupRecipe.MAIN_PARAM_TYPES.Select(soup => SoupRecipe.PARAM_BASE_NAMES[soup]).Where(play.CanTapOn));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void AnAnalysisUsesTheBowlUp(int type)
    {
        AddBowl(0);
        var shop = Player.GetMainShopInfo();
        shop.AddMenu(Player.ramenRecipe_.Get(0));
        int points = Player.GetResearchPoint(), items = Hub.itemList_.Sum(item => item.GetNum());
        play.Open(new AnalysisScreen(shop.menu_, 0, type));
        var analysis = Top;
        Play(() => analysis.processStep_ == 4);
        play.Step(40);
        play.Tap(120, 100);
        play.Step(3);
        Assert.Equal(0, shop.menu_.Size());
        Assert.True(type == 0 ? Player.GetResearchPoint() > points : Hub.itemList_.Sum(item => item.GetNum()) > items);
    }

    [Fact]
    public void EveryGuestOfTheTownTastesANewBowl()
    {
        AddBowl(0);
        var guests = Player.GetPrefecture().GetEnableCustomer();
        long experience = guests.Sum(guest => guest.exp_);
        var below = play.Top;
        var party = play.Open(new TastingScreen(Player.ramenRecipe_.Get(0)));
        Play(() =>
        {
            play.Tap(Key.Enter);
            return play.Sees("ごちそうさまでした");
        });
        Assert.Equal(guests.Size(), party.focus_);
        Assert.True(guests.Sum(guest => guest.exp_) > experience);
        Play(() =>
        {
            play.Tap(Key.Enter);
            return play.Top == below;
        });
    }

    /// <summary>In the shop they would leave most of it over.</summary>
    [Fact]
    public void NobodyWantsMoreOfABowlThatHeCannotFinish()
    {
        AddBowl(0);
        var bowl = Player.ramenRecipe_.Get(0);
        bowl.param_ = [900, 900, 5000, 900];
        foreach (var guest in Player.GetPrefecture().GetEnableCustomer())
        {
            guest.ramenParam_ = [0, 0, 900_000, 0];
        }
        play.Open(new TastingScreen(bowl));
        Play(() =>
        {
            play.Tap(Key.Enter);
            return play.Sees("ごちそうさまでした");
        });
        Assert.False(play.Sees("もっと食べたかったようです。"));
    }

    /// <summary>With a soup that was missing on the menu, a second bowl brought up to twice as many guests; with more of the value that was named, hardly any.</summary>
    [Theory]
    [InlineData(true, true, false, true)]
    [InlineData(false, true, false, false)]
    [InlineData(true, false, false, false)]
    [InlineData(true, true, true, false)]
    public void WhatTheyMissMostIsASoupThatNoBowlHasYet(bool isKnown, bool isForThem, bool isSold, bool isTold)
    {
        AddBowl(0);
        var bowl = Player.ramenRecipe_.Get(0);
        var menu = Player.GetMainShopInfo().menu_;
        menu.RemoveAllElements();
        int loved = (bowl.soup_.GetFeatureIndex() + 1) % 4;
        foreach (var guest in Player.GetPrefecture().GetEnableCustomer())
        {
            guest.ramenParam_ = [900_000, 0, 0, 0];
            guest.ramen_[Customer.RAMEN_S_TYPE] = loved;
            guest.likeFound_ = isKnown ? guest.GetPrefecture().likeFoundValueMax_ : 0;
        }
        if (isSold)
        {
            var other = Pantry.Bowl();
            other.soup_.param_[loved] = 9999;
            menu.Add(other);
        }
        play.Open(new TastingScreen(bowl, isForThem));
        Play(() =>
        {
            play.Tap(Key.Enter);
            return play.Sees("ごちそうさまでした");
        });
        Assert.Equal((isTold, !isTold), (play.Sees("ほかのスープが好みだったようです。"), play.Sees("もっと濃い味がほしかったようです。")));
    }

    /// <summary>Whoever hurries the last guest, and is a moment late, still reads what all of them have missed.</summary>
    [Fact]
    public void APressThatWasMeantForTheLastGuestDoesNotCloseTheTasting()
    {
        AddBowl(0);
        var party = play.Open(new TastingScreen(Player.ramenRecipe_.Get(0)));
        Play(() =>
        {
            play.Tap(Key.Enter);
            return play.Sees("ごちそうさまでした");
        });
        play.Tap(Key.Enter);
        Assert.Same(party, play.Top);
    }

    [Fact]
    public void TheHistoryKeepsWhatWasThrownAway()
    {
        Player.AddNoodlesRecipeLog(new NoodlesRecipe { wheatIndex_ = 0, flavor_ = 7 });
        Player.AddNoodlesRecipeLog(new NoodlesRecipe { wheatIndex_ = 0, flavor_ = 9 });
        var kitchen = play.Open(new NoodleScreen());
        play.Step(4);
        play.TapOn("情報");
        play.Step(3);
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.Equal(SubForm.TYPE_NOODLES_LIST, Top.type_);
        play.Tap(Key.Down);
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.Equal((SubForm.TYPE_NOODLES_DETAIL, 1), (Top.type_, Top.focus_));
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.Equal(2, Player.logNoodlesRecipes_.Size());
        for (int i = 0; i < 2; i++)
        {
            play.Tap(Key.Escape);
            play.Step(3);
        }
        Assert.Same(kitchen, play.Top);
    }

    [Theory]
    [InlineData(SubForm.TYPE_COOK_NOODLES_2, 0)]
    [InlineData(SubForm.TYPE_COOK_SOUP_2, 1)]
    public void TheKitchensHaveTheirTipsAtHand(int kitchen, int about)
    {
        play.Open(kitchen == SubForm.TYPE_COOK_SOUP_2 ? new SoupScreen() : new NoodleScreen());
        play.Step(4);
        play.TapOn("情報");
        play.Step(3);
        play.Tap(Key.Down);
        for (int i = 0; i < 2; i++)
        {
            play.Tap(Key.Enter);
            play.Step(3);
        }
        Assert.IsType<ArticleScreen>(Top.Screen);
        Assert.True(play.Sees(Hub.topicsList_.First(tip => tip.type_ == about).headLine_));
    }

    [Fact]
    public void ABowlOnTheMenuGetsItemsFromThere()
    {
        var shop = Player.GetMainShopInfo();
        AddBowl(0);
        shop.AddMenu(Player.ramenRecipe_.Get(0));
        var menu = play.Open(new DishesScreen(shop));
        play.Step(3);
        play.Tap(Key.Enter);
        play.Step(4);
        Assert.Equal(SubForm.TYPE_RA_MEN_DETAIL_2, Top.type_);
        play.TapOn("アイテム");
        play.Step(3);
        Assert.IsType<ItemsScreen>(Top.Screen);
        Assert.True(play.Sees(shop.menu_.Get(0).name_));
        for (int i = 0; i < 2; i++)
        {
            play.Tap(Key.Escape);
            play.Step(3);
        }
        Assert.Same(menu, play.Top);
    }

    [Fact]
    public void GoodsThatWereSeenInTheKitchenAreNotNewAnyMore()
    {
        foreach (var soup in Hub.instantSoupList_)
        {
            (soup.stockFlag_, soup.stockNew_) = (0, 0);
        }
        Hub.instantSoupList_[^1].SetNum(0);
        Hub.instantSoupList_[^1].stockFlag_ = 1;
        play.Open(new BowlScreen());
        play.Step(4);
        play.Tap(Key.Escape);
        play.Step(3);
        Assert.Equal((1, 0), (Hub.instantSoupList_[0].stockNew_, Hub.instantSoupList_[^1].stockNew_));
    }

    [Theory]
    [InlineData(SubForm.SCENE_CHANGE_MODE_NOODLES, "製麺")]
    [InlineData(SubForm.SCENE_CHANGE_MODE_SOUP, "スープ作り")]
    [InlineData(SubForm.SCENE_CHANGE_MODE_RAMEN, "ラーメン製作")]
    [InlineData(SubForm.SCENE_CHANGE_MODE_TOPPING, "トッピング")]
    public void EveryKitchenHasItsSignOnTheBanner(int kitchen, string sign)
    {
        var below = play.Top;
        play.Open(new BannerScreen(kitchen, falls: true));
        play.Step(10);
        Assert.True(play.Sees(sign));
        Play(() => play.Top == below);
    }

    private SubForm Top => (SubForm)play.Top;

    private static void AddBowl(int soup)
    {
        var recipe = new RamenRecipe(Hub.instandNoodlesList_[0].GetRecipe(), Hub.instantSoupList_[soup].GetRecipe());
        recipe.AddParam(0, 500);
        Player.ramenRecipe_.Add(recipe);
    }

    /// <summary>Plays on and listens to whoever speaks.</summary>
    private void WaitFor(int type) => Play(() =>
    {
        if (Top.type_ == SubForm.TYPE_TALK)
        {
            play.Tap(Key.Enter);
        }
        return Top.type_ == type;
    });

    private void Play(Func<bool> until)
    {
        for (int frame = 0; !until(); frame++)
        {
            Assert.True(frame < FRAMES, $"{play.Top} goes on and on.");
            play.Step();
        }
        play.Step(3);
    }
}
