using data;
using form;
using game;
using Noren.Host;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>A shop's own screen, its menu, interior, bowls and queue.</summary>
public sealed class StoreScreenTests : GameScreenTests
{
    public StoreScreenTests() : base(lessons: true)
    {
        Hub.eventList_[FixEvent.EV_FIRST_DIFFICLUT_MENU].ExeEvent();
        Hub.eventList_[FixEvent.EV_FIRST_OPEN_SIDE_MENU].ExeEvent();
        CloseWindows();
    }

    private SubForm Window => Assert.IsAssignableFrom<SubForm>(play.Top);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheHeadShopKeepsItsLastBowl(bool byKey)
    {
        var (first, second) = (Pantry.Bowl(), Pantry.Bowl());
        Shop.AddMenu(first);
        Shop.AddMenu(second);
        Player.ramenRecipe_.Clear();
        play.Open(new DishesScreen(Shop));
        play.Step(3);
        if (byKey)
        {
            play.Tap(Key.D1);
        }
        else
        {
            play.TapOn("外す");
        }
        play.Step(2);
        Assert.Equal([second], Shop.menu_);
        Assert.Same(first, Player.ramenRecipe_.Get(0));
        Assert.Null(first.parent_);
        play.Step(20);
        play.TapOn("外す");
        play.Step(2);
        Assert.Equal([second], Shop.menu_);
        Assert.Equal("本店の最後の一つは<br>はずせません", Window.text_);
    }

    /// <summary>Right goes to the next guest, who says what is wrong for him.</summary>
    [Fact]
    public void EveryGuestSaysWhatABowlLacks()
    {
        var bowl = Pantry.Bowl();
        Shop.AddMenu(bowl);
        Vector<Customer> guests = Player.GetPrefecture().GetEnableCustomer();
        guests.Get(0).likeFound_ = 0;
        var rich = guests.Get(1);
        (rich.likeFound_, rich.ramen_) = (99_999, [bowl.mainType_, bowl.soup_.GetFeatureIndex(), bowl.noodles_.thickType_, bowl.noodles_.shapeType_]);
        Array.Clear(rich.ramenParam_);
        play.Open(new DishesScreen(Shop));
        play.Step(3);
        Assert.True(play.Sees("好みはまだわかりません"));
        play.Tap(Key.Right);
        play.Step();
        Assert.True(play.Sees("これ大好き!!"));
        bowl.itemParam_[RamenRecipe.ITEM_PARAM_SALE_PRICE][0] = 99_999;
        play.Tap(Key.Enter);
        play.Step(3);
        play.Tap(Key.Escape);
        play.Step(3);
        Assert.True(play.Sees("予算は"));
    }

    /// <summary>As somebody finds who begins in another region with his best bowls.</summary>
    [Fact]
    public void WhoeverBuysABowlBackHearsThatNobodyCanPayForItAndKnowsItsHalves()
    {
        var bowl = Pantry.Bowl();
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, 100);
        Player.takeMenu_.Add(bowl);
        play.Open(new OldBowlsScreen());
        play.Press(Key.Enter);
        play.Settle();
        Assert.False(play.Sees("高すぎます"));
        play.Press(Key.Escape);
        bowl.itemParam_[RamenRecipe.ITEM_PARAM_SALE_PRICE][0] = 99_999;
        play.Settle();
        play.Press(Key.Enter);
        play.Settle();
        play.TapOn("購入");
        play.Settle();
        Assert.True(play.Sees("高すぎます"));
        Player.compati_.Clear();
        play.TapOn("はい");
        play.Settle();
        Assert.Contains(bowl, Player.ramenRecipe_);
        Assert.NotEqual(-1, Player.CheckCompati(bowl.noodles_, bowl.soup_));
    }

    /// <summary>"Back" means "later", whatever is marked.</summary>
    [Fact]
    public void WhoeverTurnsAwayFromTheOfferSellsNothingYet()
    {
        while (Shop.FreeLines < 1)
        {
            Shop.menu_.RemoveElementAt(0);
        }
        var bowl = Pantry.Bowl();
        Player.ramenRecipe_.Add(bowl);
        play.Open(BowlPageScreen.OfferToSell(bowl));
        play.Settle();
        play.Press(Key.Escape);
        play.Settle();
        Assert.Contains(bowl, Player.ramenRecipe_);
        Assert.DoesNotContain(bowl, Shop.menu_);
    }

    [Fact]
    public void ANewBowlTakesTheLineThatIsMadeFreeForIt()
    {
        while (Shop.FreeLines > 0)
        {
            Shop.AddMenu(Pantry.Bowl());
        }
        var (first, bowl) = (Shop.menu_.Get(0), Pantry.Bowl());
        Player.ramenRecipe_.Add(bowl);
        play.Open(BowlPageScreen.OfferToSell(bowl));
        play.Settle();
        play.TapOn("お品書きを見る");
        play.Settle();
        play.TapOn("外す");
        play.Settle();
        Assert.Contains(bowl, Shop.menu_);
        Assert.DoesNotContain(first, Shop.menu_);
        play.TapOn("外す");
        play.Settle();
        Assert.DoesNotContain(bowl, Shop.menu_);
    }

    [Fact]
    public void InTownTheRegularsOfAllPlacesEat()
    {
        var branch = new StoreInfo { map_ = Player.museumShopMap_ };
        var elsewhere = Hub.prefectureList_[Player.GetRegion().prefecture_[1]];
        elsewhere.find_ = 0;
        var regular = elsewhere.GetEnableCustomer().Get(0);
        Assert.DoesNotContain(regular, Opinion.GuestsOf(branch));
        regular.regularCount_ = elsewhere.GetRegularCountMax();
        Assert.Equal([regular], Opinion.GuestsOf(branch));
        Assert.Equal(Opinion.GuestsOf(Player.GetPrefecture()), Opinion.GuestsOf(Shop));
    }

    [Fact]
    public void SideDishesMoveBetweenStockAndMenu()
    {
        var pork = Hub.toppingList_[0];
        pork.SetNum(5);
        var menu = play.Open(new DishesScreen(Shop));
        play.Step(3);
        play.Tap(Key.Tab);
        play.TapOn("サイドを追加");
        play.Step(3);
        play.TapOn("トッピング");
        play.Step(3);
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.Same(menu, play.Top);
        Assert.Equal((4, 1), (pork.GetNum(), Shop.sideMenu_.Size()));
        play.TapOn("外す");
        play.Step(2);
        Assert.Equal((5, 0), (pork.GetNum(), Shop.sideMenu_.Size()));
    }

    [Theory]
    [InlineData(new int[0], "店員を設定してください")]
    [InlineData(new[] { HumanClerk.MAIN_CATEGORY_COOKING }, "接客担当がいません")]
    [InlineData(new[] { HumanClerk.MAIN_CATEGORY_SERVICE }, "調理担当がいません")]
    [InlineData(new[] { HumanClerk.MAIN_CATEGORY_SERVICE, HumanClerk.MAIN_CATEGORY_COOKING }, null)]
    public void WhoeverLeavesTheMenuWithoutStaffIsTold(int[] staff, string warning)
    {
        while (Shop.clerk_.Size() > staff.Length)
        {
            Shop.clerk_.RemoveElementAt(0);
        }
        for (int i = 0; i < staff.Length; i++)
        {
            Shop.clerk_.ElementAt(i).mainCategory_ = staff[i];
        }
        play.Open(new DishesScreen(Shop, fromTown: true));
        play.Step(3);
        play.Tap(Key.Escape);
        play.Step(2);
        if (warning == null)
        {
            Assert.IsType<TitleForm>(play.Top);
            return;
        }
        Assert.Equal(warning, Window.text_);
        Assert.Equal(SubForm.TYPE_CLERK_LIST, Assert.IsAssignableFrom<SubForm>(FormManager.GetInstance().GetForm(1)).type_);
    }

    [Theory]
    [InlineData(100000, true)]
    [InlineData(5, false)]
    public void AnInteriorIsPaidForTheWholeShop(int money, bool bought)
    {
        Player.AddMoney(0, money - Player.GetMoney());
        var floors = Hub.storePartsList_.Where(part => part.type_ == StoreParts.TYPE_FLOOR).ToList();
        floors.ForEach(part => part.find_ = 0);
        int before = Shop.pattern_[StorePattern.ID_FLOOR];
        var choice = play.Open(new InteriorScreen(Shop, StorePattern.ID_FLOOR));
        play.Settle();
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Same(choice, play.Top);
        Assert.Equal(money, Player.GetMoney());
        play.Tap(Key.Down);
        play.Tap(Key.Enter);
        play.Settle();
        var floor = floors[(floors.FindIndex(part => part.id_ == before) + 1) % floors.Count];
        int cost = Shop.GetStorePartsNum(StoreParts.TYPE_FLOOR) * floor.price_;
        Assert.Equal((bought ? floor.id_ : before, money - (bought ? cost : 0)), (Shop.pattern_[StorePattern.ID_FLOOR], Player.GetMoney()));
        Assert.Equal(bought, play.Top == choice);
    }

    /// <summary>The mouse rests on another floor while the keys buy one.</summary>
    [Fact]
    public void TheInteriorThatIsPaidIsInstalled()
    {
        var floors = Hub.storePartsList_.Where(part => part.type_ == StoreParts.TYPE_FLOOR).ToList();
        floors.ForEach(part => part.find_ = 0);
        int before = Shop.pattern_[StorePattern.ID_FLOOR];
        play.Open(new InteriorScreen(Shop, StorePattern.ID_FLOOR));
        play.Settle();
        play.Tap(Key.Down);
        play.PointAt(floors.Find(part => part.id_ == before)!.name_);
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Equal(floors[(floors.FindIndex(part => part.id_ == before) + 1) % floors.Count].id_, Shop.pattern_[StorePattern.ID_FLOOR]);
    }

    [Fact]
    public void TheTownsPopularityFollowsAMenuBeforeThePlayerIsBackInTown()
    {
        var branch = FoundBranch();
        Player.updateDatasFlag_ = true;
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        play.Open(new FiguresScreen());
        int before = Player.GetTermValue(GradeReview.TERM_MUSEUM_POPULAR);
        branch.AddStoreParam(StoreInfo.STORE_PARAM_POPULAR, 100);
        play.Step(2);
        Assert.True(Player.GetTermValue(GradeReview.TERM_MUSEUM_POPULAR) >= before + 100);
    }

    /// <summary>The page of a branch's dish keeps it, while clerks of the head shop carry theirs through the town.</summary>
    [Fact]
    public void ABranchHasItsOwnCrockeryWhileOthersServe()
    {
        var branch = FoundBranch();
        branch.bowlIndex_[Bowl.TYPE_RAMEN] = Hub.bowlList_.Last(bowl => bowl.type_ == Bowl.TYPE_RAMEN).id_;
        var crockery = branch.GetBowl();
        Assert.NotSame(branch.GetRamenBowl(), Shop.GetBowl()[Bowl.TYPE_RAMEN]);
        Assert.Same(branch.GetRamenBowl(), crockery[Bowl.TYPE_RAMEN]);
    }

    [Fact]
    public void ABowlIsChosenAmongThoseForRamen()
    {
        Array.ForEach(Hub.bowlList_, bowl => bowl.find_ = 0);
        var bowls = Hub.bowlList_.Where(bowl => bowl.type_ == Bowl.TYPE_RAMEN).ToList();
        play.Open(new ShopBowlScreen(Shop));
        play.Step(3);
        play.Tap(Key.Up);
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.Same(bowls[(bowls.Count - 1 + bowls.IndexOf(Hub.bowlList_[0])) % bowls.Count], Shop.GetRamenBowl());
        Assert.IsType<TitleForm>(play.Top);
    }

    /// <summary>From near, too: the bowls of far regions had the colours of others there.</summary>
    [WindowFact]
    public void ABowlHasTheColourThatItHasInTheShop()
    {
        using var game = new PlayedGame(pictures: true);
        game.EnterShop();
        Array.ForEach(Hub.bowlList_, static bowl => bowl.find_ = 0);
        Assert.All(Hub.bowlList_.Where(static bowl => bowl.type_ == Bowl.TYPE_RAMEN), bowl =>
        {
            Hub.player_.GetMainShopInfo().bowlIndex_[Bowl.TYPE_RAMEN] = bowl.id_;
            game.Open(new ShopBowlScreen(Hub.player_.GetMainShopInfo()));
            game.Settle();
            var small = Hub.resBowl_.GetImage(bowl.imgID_);
            // Most of it is the white inside; its wall is dark and light. Hardly anything else on the page is as light.
            uint light = (uint)small.GetARGBPixels(0, 0, small.width_, small.height_).Where(static pixel => pixel != 0).CountBy(static pixel => pixel)
                .OrderByDescending(static color => color.Value).ElementAt(2).Key;
            Assert.InRange(game.Photograph().Pixels.Count(pixel => pixel == light), 7_000, 20_000);
            game.Tap(Key.Escape);
        });
    }

    [Fact]
    public void TheButtonsOfAShopLeadToItsScreens()
    {
        var shop = play.Open(new ShopScreen(Shop));
        foreach (var (button, type) in new[] { ("店員", SubForm.TYPE_CLERK_LIST), ("お品書き", SubForm.TYPE_MENU_EDIT), ("内装", SubForm.TYPE_CHANGE_INTERIOR) })
        {
            play.Settle();
            play.TapOn(button);
            play.Settle();
            Assert.Equal(type, Window.type_);
            play.Tap(Key.Escape);
            play.Settle();
            Assert.Same(shop, play.Top);
        }
    }

    /// <summary>A small window has no line for both.</summary>
    [Fact]
    public void WhoeverPointsAtAShopReadsItsNameAndAllItsFigures()
    {
        PointAtTheFloor();
        play.Step(8);
        var model = Shop.GetBaseModelData();
        string[] slip =
        [
            Shop.name_, $"{Shop.GetStoreParam(StoreInfo.STORE_PARAM_POPULAR)}", $"{Shop.GetStoreParam(StoreInfo.STORE_PARAM_CHARISMA)}",
            $"{Shop.menu_.Size()}/{model.menuNum_}", $"{Shop.sideMenu_.Size()}/{model.sideMenuNum_}", $"{Shop.clerk_.Size()}/{model.clerkNum_}",
        ];
        Assert.Empty(slip.Except(play.Texts.Select(static line => line.Text)));
    }

    /// <summary>Interior, crockery and dojo are behind it.</summary>
    [Fact]
    public void APressOnAShopsFloorOpensItsPage()
    {
        PointAtTheFloor();
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Equal(SubForm.TYPE_STORE_EDIT, Window.type_);
    }

    [Fact]
    public void AQueueIsLaidOutAndTakenUpOnTheMap()
    {
        World.EndLessons();
        play.EnterShop();
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        play.Open(new TownOpensScreen());
        play.Step(160);
        var branch = Player.museumShopMap_.stores_.Get(0);
        int cells = branch.waitFloors_.Size();
        Player.state_[Player.STATE_LINE_FLOOR].Set(cells + 1);
        play.Open(new ShopScreen(branch));
        Press("行列 ＋");
        Assert.Equal(GameForm.STATE_ADD_WAIT_FLOOR, Hub.frmGame_.state_);
        int[] cell = branch.map_.GetSetWaitFloorList(branch).Get(0);
        var chip = branch.map_.GetMapChip(cell[0], cell[1]);
        Hub.frmGame_.SetCursor(chip.GetDrawX() + ShopMap.STEP_X, chip.GetDrawY() + ShopMap.STEP_Y);
        play.Tap(Key.Enter);
        play.Step(4);
        Assert.Equal((cells + 1, SubForm.TYPE_STORE_EDIT), (branch.waitFloors_.Size(), Window.type_));

        Press("行列 ＋");
        Assert.Equal("これ以上行列床を設置できません", Window.text_);
        play.Tap(Key.Enter);
        Player.state_[Player.STATE_LINE_FLOOR].Add(1);
        var bench = Hub.chipModelList_.First(model => model is { type_: ChipModel.TYPE_BUILD, sizeW_: 1, sizeH_: 1 });
        foreach (int[] next in branch.map_.GetSetWaitFloorList(branch).ToArray())
        {
            branch.map_.GetMapChip(next[0], next[1]).Build(branch.map_, bench.id_, 1, 1);
        }
        Press("行列 ＋");
        Assert.Equal("行列の先がふさがっています。<br>まわりの物を動かすか、<br>短くして曲げましょう", Window.text_);
        play.Tap(Key.Enter);
        Press("行列 −");
        for (int left = cells; left > 0; left--)
        {
            Assert.Equal(SubForm.TYPE_REMOVE_WAIT_FLOOR, Window.type_);
            play.Tap(Key.Enter);
            play.Step(30);
            Assert.Equal(left, branch.waitFloors_.Size());
        }
        Press("行列 −");
        Assert.Equal("撤去できる行列床がありません", Window.text_);

        void Press(string button)
        {
            play.Settle();
            play.TapOn(button);
            play.Step(4);
        }
    }

    private void CloseWindows()
    {
        for (int i = 0; i < 200 && play.Top is SubForm; i++)
        {
            play.Tap(Key.Enter);
            play.Step(2);
        }
    }

    /// <summary>With the keys: the first press only shows the hand.</summary>
    private void PointAtTheFloor()
    {
        World.EndLessons();
        play.EnterShop();
        Player.EventFlagOn(Player.FLAG_OPEN_CREATE);
        Array.ForEach(Hub.humans_, static people => people.Clear());
        var floor = Shop.chips_.SelectMany(static row => row).First(static cell => cell is { building_: null, store_: { equip_: null } store } && store.parts_?.GetTableCompati() == null);
        Hub.frmGame_.SetCursor(floor.GetDrawX() + ShopMap.STEP_X, floor.GetDrawY() + ShopMap.STEP_Y);
        play.Tap(Key.Enter);
    }
}
