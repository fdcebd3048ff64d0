#nullable enable
using data;
using form;
using game;
using main;
using Noren.Host;
using surface;
using Xunit;
using Graphics = zanvo.vexa.ui.Graphics;

namespace Noren.Tests;

/// <summary>The main screen in a wide view: its hand, its windows, its money and its nights.</summary>
public sealed class TownScreenTests : GameScreenTests
{
    public TownScreenTests() : base(width: 640)
    {
        Player.EventFlagOn(Player.FLAG_OPEN_CREATE);
        play.EnterShop();
        play.Step(10);
    }

    private static GameForm Game => Hub.frmGame_;

    private static ShopMap Street => (ShopMap)Player.GetCurrentMap();

    [Fact]
    public void TheHandShowsWhatCanBePressedAndATipNamesIt()
    {
        play.PointAt("お品書き");
        play.Step(2);
        Assert.True(play.Host.Window.ShowsHand);
        play.MoveTo(150, 345);
        play.Step(20);
        Assert.True(play.Sees("今月売れた杯数"));
        play.MoveTo(330, 60);
        play.Step(2);
        Assert.Equal((false, false), (play.Host.Window.ShowsHand, play.Sees("今月売れた杯数")));
    }

    /// <summary>At night everybody may sleep.</summary>
    [Fact]
    public void ASignOverTheOnlyWaiterSaysThatHeSleepsAndLeadsToTheStaff()
    {
        const string ASLEEP = "接客は、うたた寝中";
        Hub.save_.ints[AppData.SAVEI_SEC] = 12 * AppData.HOUR;
        foreach (var waiter in Shop.clerk_.Where(clerk => !clerk.Job.IsCooking))
        {
            waiter.Clear();
            waiter.physical_ = 0;
        }
        play.Step(20);
        play.TapOn(ASLEEP);
        play.Step(10);
        Assert.IsType<StaffScreen>(play.TopWindow.Screen);
        Assert.True(play.Sees("は寝ています"));
        play.RightClick();
        Hub.save_.ints[AppData.SAVEI_SEC] = 2 * AppData.HOUR;
        play.Step(10);
        Assert.False(play.Sees(ASLEEP));
    }

    [Fact]
    public void TheStreetsSignAsksWhereToLook()
    {
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        play.Step(2);
        play.TapOn("本店");
        play.Step(12);
        Assert.True(play.Sees("ヌボラ館"));
    }

    [Fact]
    public void ARightClickClosesAWindowAndNeverLeavesTheTown()
    {
        play.TapOn("たてる");
        play.Step(8);
        Assert.IsAssignableFrom<SubForm>(play.Top);
        play.RightClick();
        play.Step(8);
        Assert.Same(Game, play.Top);
        play.RightClick();
        play.Step(8);
        Assert.Equal((Game, false), (play.Top, play.HasEnded));
    }

    [Fact]
    public void WhoeverPressedOnTheTownAsAPageOpenedIsLedOnByTheArrows()
    {
        play.Press(200, 200);
        play.Press(Key.M);
        play.LetGo();
        play.Press(Key.Escape, Key.Right);
        Assert.Same(Game, play.Top);
        Assert.Equal(Player.GetCursor(), Game.GetDrugPos());
    }

    [Fact]
    public void TheButtonsBesideAWindowLeadOnToAnother()
    {
        play.TapOn("お品書き");
        play.Step(10);
        play.TapOn("たてる");
        play.Step(10);
        Assert.IsType<BuildScreen>(play.TopWindow.Screen);
        play.TapOn("お品書き");
        play.Step(10);
        Assert.IsType<DishesScreen>(play.TopWindow.Screen);
        play.RightClick();
        play.Step(10);
        Assert.Same(Game, play.Top);
    }

    /// <summary>The page's own button closes it, but not by the second half of the press that has opened it.</summary>
    [Theory]
    [InlineData("お品書き")]
    [InlineData("たてる")]
    public void ADoublePressOnAButtonOpensItsPage(string button)
    {
        play.PointAt(button);
        Click();
        play.Step();
        Click();
        play.Step(10);
        Assert.IsAssignableFrom<SubForm>(play.Top);
        Click();
        play.Step(10);
        Assert.Same(Game, play.Top);

        void Click()
        {
            play.Host.Input.MouseDown(MouseButton.Left);
            play.Step();
            play.LetGo();
        }
    }

    [Fact]
    public void BesideAMenuTheWayLeadsToTheStaffOfThatShopWhicheverIsInSight()
    {
        new World(play.Host).OpenTown(1);
        var branch = Player.museumShopMap_.stores_.Get(0);
        play.Open(new DishesScreen(branch, fromTown: true));
        play.Step(10);
        play.TapOn(GameView.KEYID_6);
        play.Step(10);
        Assert.IsType<StaffScreen>(play.TopWindow.Screen);
        play.TapOn("お品書き");
        play.Step(10);
        Assert.True(play.Sees(branch.name_));
    }

    /// <summary>The button stays in sight, and closes its page again.</summary>
    [Theory]
    [InlineData("お品書き", 5)]
    [InlineData("たてる", 10)]
    public void WhoeverClicksTwiceOnAButtonSeesItsPage(string button, int pause)
    {
        play.TapOn(button);
        play.Step(pause);
        play.Tap((int)Machine.Input.MouseX, (int)Machine.Input.MouseY);
        play.Step(20);
        Assert.True(play.Top is SubForm { Screen: DishesScreen or BuildScreen });
        play.TapOn(button);
        play.Step(10);
        Assert.Same(Game, play.Top);
    }

    [Fact]
    public void TheShopStandsBesideAWindowAndComesBack()
    {
        int before = Game.camX_;
        play.TapOn("たてる");
        play.Step(10);
        Assert.Equal(before + Desk.WIDTH / 2, Game.camX_);
        play.RightClick();
        play.Step(12);
        Assert.Equal(before, Game.camX_);
    }

    /// <summary>Its picture is taken from the town's.</summary>
    [Fact]
    public void ATableAtTheEdgeStaysInSightBesideItsPage()
    {
        var table = Street.mapchips_.SelectMany(row => row).First(cell => cell?.store_?.parts_?.GetTableCompati() != null && cell.building_ == null);
        int x = table.GetDrawX() + ShopMap.STEP_X, y = table.GetDrawY() + ShopMap.STEP_Y;
        Game.SetCursor(x + Game.GetGameWidth() / 2 - 60, y);
        play.Step();
        var (left, top) = Game.ToView(x, y);
        play.Tap(left, top);
        play.Step(12);
        Assert.IsType<TableScreen>(play.TopWindow.Screen);
        Assert.True(Game.IsInSight(table));
    }

    /// <summary>It is seen above its cell, over the floor behind.</summary>
    [Fact]
    public void APressOnATablesTopTellsAboutThatTable()
    {
        var table = Street.mapchips_.SelectMany(row => row).First(cell => cell is { building_: null, store_.parts_: not null }
            && cell.store_.parts_.GetTableCompati() != null && Street.GetMapChip(cell.GetAX() - 1, cell.GetAY() - 1) is { building_: null, store_: { parts_: null, equip_: null } });
        Game.SetCursor(table.GetDrawX() + ShopMap.STEP_X, table.GetDrawY());
        play.Step();
        var (x, y) = Game.ToView(table.GetDrawX() + ShopMap.STEP_X, table.GetDrawY() - 5);
        play.Tap(x, y);
        play.Step(12);
        Assert.IsType<TableScreen>(play.TopWindow.Screen);
    }

    /// <summary>A counter's top lies over half of the one behind.</summary>
    [Fact]
    public void OfTwoTablesTheOneIsMeantWhoseTopIsPressed()
    {
        var table = Street.mapchips_.SelectMany(row => row).First(cell => IsTable(cell) && IsTable(Street.GetMapChip(cell.GetAX() - 1, cell.GetAY())));
        Game.drugPos_ = [table.GetDrawX() + ShopMap.STEP_X / 2, table.GetDrawY() + 1];
        Assert.Same(table, Game.GetCursorChip());

        static bool IsTable(ShopChip? cell) => cell is { building_: null, store_.parts_: { } parts } && parts.GetTableCompati() != null;
    }

    [Fact]
    public void TheLatestSaleIsToldForAWhile()
    {
        var dish = Hub.sideMenuList_[0];
        (dish.monthlyBuyCount_, dish.monthlySalePrice_, dish.monthlyCostPrice_) = (41, 12_300, 4_560);
        Player.SetTakingInfo(Shop, dish);
        play.Step(8);
        Assert.Equal([true, true, true, true], new[] { dish.name_, "×41", "12,300G", "-4,560G" }.Select(play.Sees));
        Player.SetTakingInfo(Shop, new RamenRecipe { name_ = "つぎの一杯", monthlyBuyCount_ = 7 });
        play.Step(2);
        Assert.Equal((true, false), (play.Sees(dish.name_), play.Sees("つぎの一杯")));
        play.Step(25);
        Assert.Equal((false, true), (play.Sees(dish.name_), play.Sees("つぎの一杯")));
        play.Step(60);
        Assert.False(play.Sees("つぎの一杯"));
    }

    /// <summary>It stood there for a blink when the news was over.</summary>
    [Fact]
    public void ASaleThatOtherNewsHasHiddenDoesNotComeAgain()
    {
        var dish = Hub.sideMenuList_[0];
        (dish.monthlyBuyCount_, dish.monthlySalePrice_) = (41, 12_300);
        Player.SetTakingInfo(Shop, dish);
        play.Step(40);
        Assert.True(play.Sees(dish.name_));
        Hub.AddPopup("開店");
        for (int i = 0; i < 150; i++)
        {
            play.Step();
            Assert.False(play.Sees(dish.name_), $"frame {i}");
        }
        Assert.Empty(Hub.popupBuff_);
    }

    /// <summary>The picture has its fullest soups at the bottom.</summary>
    [Fact]
    public void TheMoreAGuestEatsTheLessIsLeftInHisBowl()
    {
        float[] soups = [.. new[] { 0, 60, 100 }.Select(eaten =>
        {
            play.Show(new PaintedForm((_, g) => Hub.DrawTableBowl(g, Hub.bowlList_[0], 0, eaten, 50, 50)));
            return Drawing.Read(play.Host.Renderer).Quads.Where(static quad => quad.State.Texture != null).ElementAt(1).Corners[0].V;
        })];
        Assert.True(soups[0] > soups[1] && soups[1] > soups[2], string.Join(" ", soups));
    }

    /// <summary>The purse shows money when its coin has arrived.</summary>
    [Fact]
    public void WhatAGuestPaysFliesToThePurse()
    {
        var coins = new CoinFlights();
        coins.Add(Street, 0, 0, 700);
        var sums = new List<long>();
        play.Show(new PaintedForm((_, g) =>
        {
            sums.Add(coins.Sum);
            coins.Draw(g, Game, (600, 12));
        }));
        play.Step(30);
        Assert.Equal((700, 0), (sums[20], sums[^1]));
    }

    [Fact]
    public void WhatIsCoveredTellsNothingUnderTheMouse()
    {
        const string TIP = "町の活気";
        foreach (int prefecture in Player.GetRegion().prefecture_)
        {
            Hub.prefectureList_[prefecture].find_ = 0;
        }
        play.MoveTo(600, 50);
        play.Step(20);
        Assert.True(play.Sees(TIP));
        Player.trophyEffect_ = [0, 1, 0];
        play.Step(2);
        Assert.False(play.Sees(TIP));
        Player.trophyEffect_ = null;
        play.Step(20);
        Assert.True(play.Sees(TIP));
        Game.ChangeState(GameForm.STATE_LOG_PAGE);
        play.Step(2);
        Assert.False(play.Sees(TIP));
    }

    /// <summary>The town sells on while the player reads of a dish.</summary>
    [Fact]
    public void ADishThatWasChosenAmongTheSalesStaysSoThoughOthersOvertakeIt()
    {
        new World(play.Host).Prosper();
        var dishes = Shop.menu_.Take(3).ToArray();
        for (int i = 0; i < dishes.Length; i++)
        {
            (dishes[i].name_, dishes[i].monthlySalePrice_) = ($"ラーメン{i}", 900_000 - i);
        }
        Game.ChangeState(GameForm.STATE_LOG_PAGE);
        play.Step(2);
        dishes[1].monthlySalePrice_ += 10;
        BeginNextHour();
        play.Tap(Host.Key.Down);
        dishes[2].monthlySalePrice_ += 20;
        BeginNextHour();
        play.Tap(Host.Key.Enter);
        play.Step(2);
        Assert.IsType<BowlPageScreen>(play.TopWindow.Screen);
        Assert.True(play.Sees("ラーメン0"));

        void BeginNextHour()
        {
            Hub.save_.ints[AppData.SAVEI_SEC] += AppData.HOUR;
            play.Step(2);
        }
    }

    /// <summary>In a full town somebody is always overtaken.</summary>
    [Fact]
    public void WhoeverPressesADishAmongTheSalesMeansTheOneThatHeHasRead()
    {
        new World(play.Host).Prosper();
        var dishes = Shop.menu_.Take(2).ToArray();
        for (int i = 0; i < dishes.Length; i++)
        {
            (dishes[i].name_, dishes[i].monthlySalePrice_) = ($"ラーメン{i}", 900_000 - i);
        }
        Hub.save_.ints[AppData.SAVEI_SEC] = 10 * AppData.HOUR;
        Game.ChangeState(GameForm.STATE_LOG_PAGE);
        play.Step(4);
        dishes[1].monthlySalePrice_ += 10;
        play.Step(4);
        Assert.True(HeightOf("ラーメン0") < HeightOf("ラーメン1"));

        float HeightOf(string name) => play.Texts.First(text => text.Text == name).Y;
    }

    /// <summary>The next month begins without sales, in the order of the menu.</summary>
    [Fact]
    public void ADishThatWasChosenAmongTheSalesStaysSoWhenAMonthHasEnded()
    {
        new World(play.Host).Prosper();
        RamenRecipe[] dishes = [.. ReportRow.List(dishes: true).Select(row => row.Recipe!)];
        Sell(dishes[0]);
        Game.ChangeState(GameForm.STATE_LOG_PAGE);
        play.Step(2);
        play.Tap(Host.Key.Down);
        Sell(dishes[1]);
        play.Step(2);
        play.Open(new FiguresScreen());
        Sell(null);
        play.Press(Host.Key.Escape, Host.Key.Enter);
        play.Step(2);
        Assert.IsType<BowlPageScreen>(play.TopWindow.Screen);
        Assert.True(play.Sees(dishes[1].name_));

        void Sell(RamenRecipe? best) => Array.ForEach(dishes, dish => (dish.monthlySalePrice_, dish.monthlyCostPrice_) = (dish == best ? 900_000 : 0, 0));
    }

    [Fact]
    public void TheWheelScrollsTheSales()
    {
        const string BEST = "いちばん";
        new World(play.Host).Prosper();
        for (int i = 0; i < 12; i++)
        {
            Shop.menu_.Add(new RamenRecipe());
        }
        (Shop.menu_.Get(0).name_, Shop.menu_.Get(0).monthlySalePrice_) = (BEST, 900_000);
        Game.ChangeState(GameForm.STATE_LOG_PAGE);
        play.PointAt(BEST);
        play.Step(2);
        play.TurnWheel(-5);
        Assert.False(play.Sees(BEST));
    }

    /// <summary>Time goes on beside the sales: a month may end there, and shops close.</summary>
    [Fact]
    public void TheSalesForgetAShopThatHasClosedMeanwhile()
    {
        const string NAME = "きえる店";
        new World(play.Host).OpenTown(1);
        var town = Player.museumShopMap_;
        var branch = town.stores_.ElementAt(0);
        branch.name_ = NAME;
        Game.ChangeState(GameForm.STATE_LOG_PAGE);
        play.TapOn("店舗");
        play.Step(3);
        Assert.True(play.Sees(NAME));
        play.Open(new FiguresScreen());
        town.DestructStore(branch.chips_[0][0]);
        play.Press(Host.Key.Escape);
        play.Step(3);
        Assert.Equal((GameForm.STATE_LOG_PAGE, false, true), (Game.state_, play.Sees(NAME), play.Sees(Shop.name_)));
    }

    /// <summary>Fukushima, Hakodate and Okinawa in April and in January.</summary>
    [Theory]
    [InlineData(0, 4, 0)]
    [InlineData(0, 1, 3)]
    [InlineData(6, 4, 3)]
    [InlineData(48, 1, 1)]
    public void SpringIsLateInTheNorthAndWinterNeverComesToTheSouth(int prefecture, int month, int shown)
    {
        Player.prefectureIndex_ = prefecture;
        Hub.LoadSeason(AppData.GetSeason(month));
        Assert.Equal(shown, Hub.ShownSeason);
    }

    [Theory]
    [InlineData(12, false)]
    [InlineData(21, true)]
    public void LampsLightUpWhoStandsBelowThemAtNight(int hour, bool burns)
    {
        Hub.save_.ints[AppData.SAVEI_SEC] = hour * 3600;
        var lamps = new LampLight();
        lamps.Find(Street);
        lamps.Begin(0, 0);
        int[] lamp = Street.mapchips_.SelectMany(row => row).First(chip => chip.GetBaseModel()?.id_ == ChipModel.STREET_LAMP).GetCellCenter();
        int tint = Hub.GetTimeZoneColor(), below = lamps.GetTint(lamp[0], lamp[1], tint), beside = lamps.GetTint(lamp[0] + 100, lamp[1] - 100, tint);
        Assert.Equal(burns, (below >> 16 & 255) > (beside >> 16 & 255) + 50);
    }

    /// <summary>The view follows somebody of the shop far away. Answers where it was.</summary>
    private int[] GoAlong()
    {
        play.Step(60);
        int[] home = [.. Player.GetCursor()];
        var clerk = Player.GetMainShopInfo().clerk_.Get(0);
        Hub.frmGame_.focus_ = clerk;
        play.Tap(Noren.Host.Key.Enter);
        (clerk.x_, clerk.y_) = (clerk.x_ + 300, clerk.y_ + 300);
        play.Step(20);
        return home;
    }

    /// <summary>What lies behind it isn't meant.</summary>
    [Fact]
    public void APressOnTheSlipAboutWhoeverIsFollowedTellsMore()
    {
        Game.focus_ = Player.GetMainShopInfo().clerk_.Get(0);
        play.Tap(Key.Enter);
        play.Step(10);
        play.TapOn("体力");
        play.Settle();
        Assert.IsType<ClerkScreen>(play.TopWindow.Screen);
    }

    /// <summary>There is no page about critics.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(0, false)]
    public void TheButtonForMoreIsThereWhereThereIsMore(sbyte reviewer, bool isThere)
    {
        var guest = new HumanCustomer(Hub.customerList_[0]) { map_ = Street, reviewer_ = reviewer };
        guest.SetPosition(Player.GetCursor(), 0);
        Hub.humans_[AppData.HUMAN_CUSTOMER].Add(guest);
        Game.focus_ = guest;
        play.Step(2);
        Assert.Same(guest, Game.focus_);
        Assert.Equal(isThere, play.Sees("くわしく"));
    }

    [Fact]
    public void WhoeverIsLookedAtIsToldAboutThoughOthersReachLevels()
    {
        var guest = new HumanCustomer(Hub.customerList_[0]) { map_ = Street };
        guest.SetPosition(Player.GetCursor(), 0);
        Hub.humans_[AppData.HUMAN_CUSTOMER].Add(guest);
        Game.focus_ = guest;
        Hub.AddLvupPopup(new HumanCustomer(Hub.customerList_[1]), 0, 0, 0);
        play.Step(2);
        Assert.True(play.Sees("くわしく"));
        Hub.AddLvupPopup(guest, 0, 0, 0);
        play.Step(2);
        Assert.Equal(guest.GetModel().id_, Assert.Single(Hub.lvupPopup_).customerID_);
    }

    /// <summary>In a queue everybody hides a part of whoever stands behind him.</summary>
    [Fact]
    public void APressOnAFaceInAQueueMeansThatGuest()
    {
        play.Step(60);
        int[] place = Player.GetCursor();
        HumanCustomer[] queue = [.. Enumerable.Range(0, 4).Select(i => new HumanCustomer(Hub.customerList_[i]) { map_ = Street })];
        for (int i = 0; i < queue.Length; i++)
        {
            queue[i].SetPosition([place[0] + 8 * i, place[1] - 4 * i], 0);
            Hub.humans_[AppData.HUMAN_CUSTOMER].Add(queue[i]);
        }
        play.Step(2);
        foreach (var guest in queue)
        {
            var (x, y) = Game.ToView((int)guest.x_, (int)guest.y_);
            play.Tap(x + 2, y - 15);
            Assert.Same(guest, Game.focus_);
            Game.focus_ = null;
        }
    }

    /// <summary>Whoever has pressed a guest by mistake would else look for his shop in strange streets.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverHasGoneAlongWithAGuestComesBack(bool choosesStreet)
    {
        int[] home = GoAlong();
        var town = Hub.frmGame_;
        Assert.True(Distance() > 100, $"{Distance()}");
        if (choosesStreet)
        {
            town.ChangeState(GameForm.STATE_MAP_SELECT);
            play.Step(10);
            play.Tap(Noren.Host.Key.Enter);
        }
        else
        {
            play.Tap(20, 120);
        }
        play.Step(60);
        Assert.InRange(Distance(), 0, 40);

        int Distance() => Math.Abs(Player.GetCursor()[0] - home[0]) + Math.Abs(Player.GetCursor()[1] - home[1]);
    }

    [Fact]
    public void BackLeavesWhoeverIsFollowedAndNotTheGame()
    {
        int[] home = GoAlong();
        play.Tap(Key.Escape);
        Assert.Equal((null, false), (Game.focus_, play.HasEnded));
        play.Step(60);
        Assert.InRange(Math.Abs(Player.GetCursor()[0] - home[0]) + Math.Abs(Player.GetCursor()[1] - home[1]), 0, 40);
    }

    /// <summary>Else the first press on the shop's floor would be lost there.</summary>
    [Fact]
    public void WhoeverChangesTheStreetIsLedBackNoMore()
    {
        int[] home = GoAlong();
        var town = Hub.frmGame_;
        town.TurnTo(1 - Player.mapFocus_);
        Assert.Null(town.focus_);
        town.TurnTo(1 - Player.mapFocus_);
        play.Tap(300, 200);
        play.Step(60);
        Assert.True(Math.Abs(Player.GetCursor()[0] - home[0]) + Math.Abs(Player.GetCursor()[1] - home[1]) > 100);
    }

    [Fact]
    public void TheWheelZoomsAroundWhoeverIsFollowedWhereverTheMouseRests()
    {
        Game.focus_ = Player.GetMainShopInfo().clerk_.Get(0);
        play.Tap(Noren.Host.Key.Enter);
        play.MoveTo(60, 60);
        play.Step(20);
        int[] middle = [.. Player.GetCursor()];
        play.Host.Input.TurnWheel(2);
        play.Step();
        Assert.NotEqual(100, Game.scale_);
        Assert.InRange(Math.Abs(Player.GetCursor()[0] - middle[0]) + Math.Abs(Player.GetCursor()[1] - middle[1]), 0, 10);
    }

    /// <summary>The morning's light changes all the time, and the land is drawn anew in it. Only the clock and who comes by need memory, now and then.</summary>
    [Fact]
    public void TheLightChangesWithoutNewMemory()
    {
        play.Step(100);
        int frames = 0;
        for (int i = 0; i < 100; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            play.Step();
            frames += GC.GetAllocatedBytesForCurrentThread() > before ? 1 : 0;
        }
        Assert.InRange(frames, 0, 20);
    }

    /// <summary>It neither lies at the feet of the one nor hangs over the head of the other, who could carry more.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void ADishIsInTheHandsOfWhoeverEatsItAndOnTheTrayOfWhoeverBringsIt(int way)
    {
        int food = Hub.sideMenuList_.First(side => side.mainType_ == SideMenu.MAIN_TYPE_FOOD).id_;
        var dish = new HumanCustomer.SideTicket(null!, food) { state_ = HumanCustomer.SideTicket.STATE_CARRY };
        Assert.Equal(Eat(null).Bottom, Eat(dish).Bottom);
        Assert.Equal((Bring().Top, Bring().Parts + 1), (Bring(dish).Top, Bring(dish).Parts));
        // One more than he could take now.
        Assert.Equal(Bring().Parts + 6, Bring(dish, dish, dish, dish, dish, dish).Parts);

        (float Top, float Bottom, int Parts) Eat(HumanCustomer.SideTicket? side) =>
            Measure(g => Hub.customerList_[0].Draw(g, 100, 100, -1, ResourceNumbers.RESBODY_SEB_FOOD_UP + way, 0, null, side));

        (float Top, float Bottom, int Parts) Bring(params HumanCustomer.SideTicket[] sides) => Measure(g =>
            ClerkModel.Draw(g, 100, 100, ResourceNumbers.RESCLERK_SEB_CARRY_SIDE_MENU_UP + way, 0, 0, 0, 0, -1, -1, null, 5, null, [.. sides]));

        (float Top, float Bottom, int Parts) Measure(Action<Graphics> draw)
        {
            play.Host.Renderer.BeginFrame();
            var g = new Graphics();
            g.BeginPaint();
            draw(g);
            g.EndPaint();
            var boxes = Drawing.Read(play.Host.Renderer).Quads.ConvertAll(quad => quad.Box);
            return (boxes.Min(box => box.Item2), boxes.Max(box => box.Item2 + box.Item4), boxes.Count);
        }
    }

    [Fact]
    public void TheShelfTellsWhatGuestsThink()
    {
        Assert.Equal(0, Shop.GetRating());
        Shop.AddScore(217);
        Shop.AddScore(60);
        Assert.Equal(42, Shop.GetRating());

        // The evening's guests aren't forgotten overnight, nor what they waited for.
        FoundBranch().AddScore(90);
        Shop.Note(Lack.Waiter, 50);
        Shop.Note(Lack.Cook, 300);
        Shop.Note(Lack.Kitchen, 50);
        Hub.SaveGame(false, true);
        Hub.LoadGame();
        Assert.Equal((42, 46), (Shop.GetRating(), Player.museumShopMap_.stores_.LastElement().GetRating()));
        Assert.Equal((75, 100), (Shop.GetLackShare(Lack.Cook), Enum.GetValues<Lack>().Sum(Shop.GetLackShare)));
    }
}
