using data;
using form;
using game;
using main;
using Noren.Host;
using surface;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>A festival from the menu to what it leaves, as a player holds it.</summary>
public class FestivalPlayTests
{
    private const int STAMINA = 20;

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    [WindowTheory]
    [InlineData(640)]
    [InlineData(520)]
    [InlineData(240)]
    public void AFestivalIsPreparedWatchedLeftAndSettled(int width)
    {
        using var play = Begin(width);
        OpenPlan(play);
        Turn(play, "タイムテーブル");
        play.TapOn("味噌1.2倍");
        play.TapOn("塩1.2倍");
        Assert.Equal([1, 3], Player.fesEventData_.Select(boost => boost.id_));
        Turn(play, "屋台");
        int stalls = Player.fesFriend_.Size();
        play.TapOn("かえる");
        play.TapOn("はずす");
        Assert.Equal(stalls - 1, Player.fesFriend_.Size());
        play.TapOn("よぶ");
        play.Settle();
        // Beside the list his stall is seen before he is asked.
        Assert.True(width < 640 || play.Sees(BowlRow.Shorten(FestivalPartners.GetCandidates()[0].recipe_!.name_)));
        if (width == 640)
        {
            play.TapOn("決めた！");
        }
        else
        {
            play.Tap(Key.Enter);
        }
        Assert.Equal(stalls, Player.fesFriend_.Size());

        long money = Player.GetMoney();
        int price = FestivalPlan.Price, seconds = FestivalPlan.Length;
        // At the last festival he looked at his shop alone.
        FestivalMode.Door = FestivalMode.SHOP;
        play.TapOn("フェスをはじめる");
        play.TapOn("はい");
        ListenUntil(play, $"{seconds / 60}:{seconds % 60:00}", never: "フェス開催中です");
        Assert.Same(Hub.frmGame_, play.Top);
        Assert.Equal(money - price, Player.GetMoney());
        Assert.Equal(FestivalMode.BOTH, FestivalMode.Door);
        play.Step(200);
        Assert.InRange(Player.fes_.time_, 1, 200);

        // The window is closed in the middle and opened again an hour later.
        Assert.True(play.CloseWindow());
        var (before, purse) = (Player.fes_.time_, Player.GetMoney());
        ((HeadlessClock)Machine.Clock).Set(DateTimeOffset.FromUnixTimeMilliseconds(Machine.Clock.UtcMilliseconds).AddHours(1));
        Hub.LoadGame();
        Assert.True(Player.fes_.IsOver && before < Player.fes_.time_);
        Assert.Equal(purse, Player.GetMoney());
    }

    /// <summary>It stands between title and task bar of a small display.</summary>
    [WindowFact]
    public void NothingOfThePlanIsCutOffInTheLowestWindow()
    {
        using var play = Begin(640);
        play.Host.Window.Resize(640, UnitSize.LeastHeight(640));
        OpenPlan(play);
        Turn(play, "タイムテーブル");
        play.Settle();
        var view = GameView.GetInstance();
        Assert.All(Enumerable.Range(0, view.GetComponentLength()).Select(view.GetComponent), area => Assert.InRange(area.y + area.height, 0, view.WholeHeight));
    }

    [WindowFact]
    public void WhoeverTurnsAwayFromThePartnersSeesTheTimeTable()
    {
        using var play = Begin(240);
        OpenPlan(play);
        play.TapOn("屋台");
        play.TapOn("かえる");
        play.Settle();
        Assert.True(play.Sees(BowlRow.Shorten(FestivalPartners.GetCandidates()[0].recipe_!.name_)));
        play.TapOn("タイムテーブル");
        play.TapOn("味噌1.2倍");
        Assert.Equal(1, Player.fesEventData_.Size());
    }

    [WindowFact]
    public void ADoublePressOnAPartnerShowsWhoElseCouldCome()
    {
        using var play = Begin(640);
        OpenPlan(play);
        // The first time somebody asks who is there.
        play.TapOn("かえる");
        play.Settle();
        play.Press(Key.Escape);
        play.Settle();
        var chosen = FestivalPlan.Stalls.ToArray();
        play.Tap(Key.Enter);
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Equal(chosen, FestivalPlan.Stalls);
        Assert.True(play.Sees(BowlRow.Shorten(FestivalPartners.GetCandidates()[0].recipe_!.name_)));
    }

    /// <summary>Where the second one of the list stands, there is a boost before and after.</summary>
    [WindowTheory]
    [InlineData(2)]
    [InlineData(6)]
    [InlineData(10)]
    public void ADoubleClickOnSomebodyInvitesHimAndBuysNoBoost(int pause)
    {
        using var play = Begin(640);
        // The others come by again.
        FestivalPlan.Stalls.SetSize(2);
        OpenPlan(play);
        play.TapOn("かえる");
        play.Settle();
        var guest = FestivalPartners.GetCandidates()[1];
        var place = play.Texts.Last(text => text.Text == guest.friendInfo_!.name_);
        for (int click = 0; click < 2; click++)
        {
            play.Tap((int)place.X + 4, (int)place.Y + 4);
            play.Step(pause);
        }
        play.Settle();
        Assert.Equal((true, 0), (FestivalPlan.Stalls.Contains(guest), FestivalPlan.TimeTable.Size()));
    }

    /// <summary>They are there between its halves.</summary>
    [Fact]
    public void ADoublePressLetsOthersComeByOnce()
    {
        using var play = Begin(640);
        OpenPlan(play);
        play.TapOn("かえる");
        play.Settle();
        int stamina = Player.GetStamina();
        play.TapOn("ほかの人");
        for (int i = 0; i < 2; i++)
        {
            Thread.Sleep(100);
            play.Step();
        }
        play.Tap((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        play.Settle();
        Assert.Equal(stamina - FestivalPartners.CALL_RAMDOM_RELOAD_COST, Player.GetStamina());
    }

    /// <summary>The first of the list stands in the stall on trial, while the player looks through it.</summary>
    [WindowFact]
    public void WhoeverWasChosenStaysIfTheFestivalOpensBesideTheList()
    {
        using var play = Begin(640);
        OpenPlan(play);
        play.TapOn("味噌1.2倍");
        var chosen = FestivalPlan.Stalls.ToArray();
        play.TapOn("かえる");
        play.Settle();
        play.TapOn("フェスをはじめる");
        play.Settle();
        Assert.Equal(chosen, FestivalPlan.Stalls);
    }

    [WindowTheory]
    [InlineData(640)]
    [InlineData(240)]
    public void TheResultIsHandedOverAndTheShopHasTheViewAgain(int width)
    {
        using var play = Begin(width);
        Fairground.Plan(0);
        BeginBesideTheTown();
        play.Step(30);
        // The door opens one half, then the other, then both.
        foreach (bool sharesView in (ReadOnlySpan<bool>)[true, false, true])
        {
            play.Tap(Key.D0);
            play.Step(3);
            Assert.Equal(sharesView, Hub.frmGame_.GetForeignLight() != null);
            Assert.Equal(sharesView, Hub.frmGame_.HidesKeys || width == 240 && play.Sees("醤油1.2倍") || play.Sees("開会"));
        }
        Player.fesReceiptTime_.Set(0);
        play.Open(FestivalScreen.OrHurry());
        ListenUntil(play, "フェス開催中です");
        Answer(play);
        long money = Player.GetMoney();
        Player.fes_.CatchUp(3600);
        int takings = Player.fes_.GetTotalSalePrice();
        ListenUntil(play, "フェス結果発表");
        Answer(play);
        play.Step(3);
        Assert.Same(Hub.frmGame_, play.Top);
        Assert.Null(Player.fes_);
        Assert.InRange(Player.GetMoney() - money, takings, takings + 20_000);
        Assert.False(Hub.frmGame_.HidesKeys);
        Assert.IsType<FestivalHurryScreen>(FestivalScreen.OrHurry());
    }

    [Fact]
    public void WhoeverHurriesTheCountingCanReadTheResult()
    {
        using var play = Begin(640);
        BeginBesideTheTown();
        Player.fes_.CatchUp(3600);
        play.WaitUntil(() => play.Sees("フェス結果発表"));
        int read = 0;
        for (; play.Sees("フェス結果発表"); read++)
        {
            play.Tap(Key.Enter);
        }
        Assert.InRange(read, 6, 20);
    }

    /// <summary>What the prize machine gives is strong, but short: in the place of a usual boost it takes points away.</summary>
    [WindowTheory]
    [InlineData(5, 0, true)]
    [InlineData(6, 0, false)]
    [InlineData(5, 1, true)]
    public void WhoeverOpensAFestivalThatCouldLastLongerHearsSo(int usual, int won, bool hears)
    {
        using var play = Begin(640);
        Fairground.Plan([.. Enumerable.Range(0, usual)]);
        for (int i = 0; i < won; i++)
        {
            FestivalPlan.Put(usual + i, new(FesEvent.TYPE_MISO, 30, 30, 1500));
        }
        OpenPlan(play);
        play.TapOn("フェスをはじめる");
        Assert.Equal(hears, play.Sees("タイムテーブルが長いほど"));
    }

    /// <summary>Upright one can open a festival without ever having seen the stalls. Whoever came to one long ago still sells what he did then.</summary>
    [Theory]
    [InlineData(1, "屋台もタイムテーブルも")]
    [InlineData(Fes.FES_MAX_TEAM, "星の多い人")]
    public void WhoeverLosesHearsWhatTheStallsLack(int stalls, string advice)
    {
        using var play = Begin(240);
        Hub.eventList_[FixEvent.EV_FES_SHORT].exeNum_ = Hub.eventList_[FixEvent.EV_FES_WEAK].exeNum_ = 0;
        FestivalPlan.Stalls.SetSize(stalls);
        Fairground.Plan([.. Enumerable.Range(0, Player.FES_EVENT_MAX)]);
        BeginBesideTheTown();
        Player.fes_.CatchUp(3600);
        Player.fes_.score_.Set(0);
        ListenUntil(play, advice);
    }

    [WindowFact]
    public void WhatHappensInTownIsSeenBesideTheFestival()
    {
        using var play = Begin(640);
        BeginBesideTheTown();
        play.Step(30);
        string shop = "お品書き";
        Assert.True(play.Sees(shop));
        play.Tap(Key.D0);
        play.Step(3);
        Assert.False(play.Sees(shop));
        Hub.frmGame_.ShowMap(Player.MAP_MODE_MAIN);
        play.Step(3);
        Assert.True(play.Sees(shop));

        // A scene has the whole view, and leaves the festival what it had.
        play.Tap(Key.D0);
        Neighbours.Invite(0);
        play.WaitUntil(() => (play.Top as SubForm)?.Screen is GuestArrivalScreen && Hub.frmGame_.GetForeignLight() == null);
        for (int i = 0; i < 60 && play.Top != Hub.frmGame_; i++)
        {
            play.Tap(Key.Enter);
            play.Step(20);
        }
        play.Step(3);
        Assert.NotNull(Hub.frmGame_.GetForeignLight());
        Assert.False(play.Sees(shop));
    }

    [WindowFact]
    public void ThroughTheWindowsOfPagesOneSeesTheFestivalsHour()
    {
        using var play = Begin(640);
        Fairground.Plan(0);
        BeginBesideTheTown();
        play.Step(3);
        Assert.True(Outlook.IsSunny);
        Player.fes_.time_ = 1500;
        play.Step(3);
        Assert.False(Outlook.IsSunny || Outlook.IsNight);
        Player.fes_.time_ = 2700;
        play.Step(3);
        Assert.False(Hub.IsNightTime());
        Assert.True(Outlook.IsNight);
        FestivalMode.Door = FestivalMode.SHOP;
        Assert.False(Outlook.IsNight);
    }

    /// <summary>It leapt from evening to night while the festival's ground still lay in the sun.</summary>
    [WindowFact]
    public void TheTownBesideAFestivalGrowsDarkWithIt()
    {
        using var play = Begin(640);
        Fairground.Plan(0);
        BeginBesideTheTown();
        play.Step(3);
        int before = Hub.GetTimeZoneColor(), largest = 0;
        Assert.Equal(Graphics.WHITE, before);
        for (int time = 1180; time < 2800; time += 20)
        {
            Player.fes_.time_ = time;
            play.Step();
            int light = Hub.GetTimeZoneColor();
            largest = Math.Max(largest, Math.Abs((light >> 16 & 255) - (before >> 16 & 255)));
            before = light;
        }
        Assert.Equal(Graphics.GetColorOfRGB(102, 120, 194), before);
        Assert.True(largest < 40, $"One second takes {largest} of the light");
    }

    /// <summary>They were black before clouds and ground of the evening.</summary>
    [WindowFact]
    public void TreesAtAFestivalGrowDarkWithTheGroundOnWhichTheyStand()
    {
        using var play = Begin(640, pictures: true);
        Fairground.Plan(0);
        BeginBesideTheTown();
        while (Player.fes_.processStep_ != Fes.PRO_FES)
        {
            Player.fes_.Update();
        }
        play.Step(30);
        FestivalMode.Door = FestivalMode.FESTIVAL;
        double evening = LightOfTrees(2380), dusk = LightOfTrees(2410), night = LightOfTrees(2750);
        Assert.True(evening > 1.5 * night, $"{evening:0} by day, {night:0} at night");
        Assert.InRange(dusk, evening - 5, evening + 5);

        double LightOfTrees(int time)
        {
            Player.fes_.time_ = time;
            play.Step(3);
            var picture = play.Photograph($"festival-trees-{time}");
            int scale = picture.Width / 640;
            return Enumerable.Range(170 * scale, 40 * scale).Average(y => Enumerable.Range(10 * scale, 80 * scale).Average(x => (double)(picture.Pixels[y * picture.Width + x] >> 8 & 255)));
        }
    }

    /// <summary>Beside a festival the cloth has a second line, for the street's sign.</summary>
    [WindowTheory]
    [InlineData(640)]
    [InlineData(853)]
    public void APressOnTheClothOpensNoShopBehindIt(int width)
    {
        using var play = Begin(width);
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        BeginBesideTheTown();
        play.Step(3);
        Assert.True(play.Sees("本店"));
        Array.ForEach(Hub.humans_, static people => people.Clear());
        int[] middle = Player.mainShopMap_.GetStoreMiddle(Player.GetMainShopInfo());
        (Hub.frmGame_.camX_, Hub.frmGame_.camY_) = (middle[0] - 20, middle[1] - 10);
        play.Tap(20, GameForm.VIEW_Y + 10);
        play.Step(3);
        Assert.Same(Hub.frmGame_, play.Top);
    }

    [WindowFact]
    public void AllFiguresOfAShopHaveRoomBesideIt()
    {
        using var play = Begin(640);
        var shop = Player.GetMainShopInfo();
        shop.AddStoreParam(StoreInfo.STORE_PARAM_POPULAR, 999);
        BeginBesideTheTown();
        play.Step(30);
        int[] middle = Player.mainShopMap_.GetCellCenter(shop.parentX_, shop.parentY_);
        Hub.frmGame_.SetCursor(middle[0], middle[1]);
        play.Tap(Key.Right);
        play.Step(10);
        // Left of the first one stands its heart.
        Assert.True(play.Texts.First(text => text.Text == $"{shop.GetStoreParam(StoreInfo.STORE_PARAM_POPULAR)}").X > 16);
    }

    /// <summary>A window as wide as half a display leaves little room beside it.</summary>
    [WindowFact]
    public void NewsHaveRoomBesideIt()
    {
        using var play = Begin(480);
        BeginBesideTheTown();
        Hub.AddPopup("丼原はなこさんのかわりに、働いてます！");
        play.WaitUntil(() => play.Sees("働いてます！"));
        var line = play.Texts.First(text => text.Text.StartsWith("丼原はなこ"));
        Assert.InRange(line.X + line.Width, 0, GameForm.BarWidth);
    }

    [WindowTheory]
    [InlineData(640)]
    [InlineData(240)]
    public void WhoeverBuildsMeanwhileFindsHisTownWhereItWas(int width)
    {
        using var play = Begin(width);
        BeginBesideTheTown();
        Hub.frmGame_.LookAtOwnShop();
        play.Step(30);
        int[] middle = [.. Player.GetCursor()];
        play.Tap(Key.B);
        play.Step(20);
        play.TapOn("撤去");
        play.Step(20);
        Assert.True(Hub.frmGame_.IsBuildState());
        play.Tap(Key.Escape);
        play.Step(20);
        play.Tap(Key.Escape);
        play.Step(20);
        Assert.True(Hub.frmGame_.IsMainState());
        Assert.InRange(Math.Abs(Player.GetCursor()[0] - middle[0]) + Math.Abs(Player.GetCursor()[1] - middle[1]), 0, 4);
    }

    /// <summary>It leaves the town a narrow strip, out of which a shop is soon lost.</summary>
    [WindowTheory]
    [InlineData(640, 140, 0)]
    [InlineData(240, 0, 110)]
    public void WhoeverPicksHisShopFromAListSeesItAgainBesideIt(int width, int dx, int dy)
    {
        using var play = Begin(width);
        BeginBesideTheTown();
        var shop = Player.GetMainShopInfo();
        foreach (bool isSales in (bool[])[false, true])
        {
            Hub.frmGame_.LookAtOwnShop();
            Hub.frmGame_.SetCursor(Player.GetCursor()[0] + dx, Player.GetCursor()[1] + dy);
            if (isSales)
            {
                play.Tap(Key.D3);
                play.Settle();
                play.Tap(Key.Tab);
            }
            else
            {
                play.Open(new ShopsScreen());
            }
            play.Settle();
            play.TapOn(shop.name_);
            play.Settle();
            while (play.Top != Hub.frmGame_)
            {
                play.Tap(Key.Escape);
                play.Settle();
            }
            Assert.True(Hub.frmGame_.IsMainState() && Hub.frmGame_.IsInSight(shop.chips_[shop.chips_.Length / 2][shop.chips_[0].Length / 2]), $"{isSales}");
        }
    }

    /// <summary>Half of a display leaves the town hardly more than 150 units.</summary>
    [WindowFact]
    public void WhatAFollowedGuestPaysHasRoomBesideIt()
    {
        const int headAndPurse = 50;
        using var play = Begin(480);
        BeginBesideTheTown();
        play.WaitUntil(() => Hub.humans_[1].Any());
        var guest = (HumanCustomer)Hub.humans_[1].First();
        guest.GetModel().likeFound_ = 99_999;
        guest.GetModel().param_[Customer.PARAM_BUDGET] = 10_000;
        Hub.frmGame_.focus_ = guest;
        play.Step(10);
        Assert.True(play.Texts.First(text => text.Text == Area.Figure(guest.GetModel().GetShowParam(0))).X > headAndPurse);
    }

    /// <summary>A stall comes to stand under the mouse while there is hardly room for it.</summary>
    [WindowFact]
    public void TheDoorIsThereFromTheBeginningWhereverTheMouseIs()
    {
        using var play = Begin(640);
        new FestivalPlan(FestivalPlan.Listed[0]).Open();
        play.MoveTo(450, 170);
        Hub.frmGame_.ChangeState(GameForm.STATE_MAIN);
        var names = new HashSet<float>();
        for (int i = 0; i < 20; i++)
        {
            play.Step();
            Assert.True(play.CanTapOn(surface.GameView.VALUE_1));
            names.Add(play.Texts.First(text => text.Text == FestivalPlan.Listed[0].name_).X);
        }
        // Its cloth doesn't come with the door, which would leave a gap beside the town's.
        Assert.Single(names);
    }

    [WindowTheory]
    [InlineData(640, 60, 0)]
    [InlineData(240, 0, 40)]
    public void TheDoorIsPulledOverTheShopAndBack(int width, int dx, int dy)
    {
        using var play = Begin(width);
        BeginBesideTheTown();
        play.Step(30);
        foreach (var (way, door) in (ReadOnlySpan<(int, int)>)[(-1, FestivalMode.FESTIVAL), (1, FestivalMode.BOTH), (1, FestivalMode.SHOP)])
        {
            var (x, y) = play.PlaceOf(surface.GameView.VALUE_1);
            play.Press(x, y);
            for (int step = 1; step <= 4; step++)
            {
                play.MoveTo(x + way * dx * step / 4, y + way * dy * step / 4);
            }
            play.LetGo();
            play.Step(3);
            Assert.Equal(door, FestivalMode.Door);
        }
        play.TapOn(surface.GameView.VALUE_1);
        play.Step(3);
        Assert.Equal(FestivalMode.BOTH, FestivalMode.Door);
    }

    [WindowTheory]
    [InlineData(640)]
    [InlineData(240)]
    public void KeysPointAtNothingInATownBehindTheFestival(int width)
    {
        using var play = Begin(width);
        BeginBesideTheTown();
        play.Step(30);
        var shop = Player.GetMainShopInfo();
        int[] middle = [.. shop.Map.GetStoreMiddle(shop)];
        Hub.frmGame_.SetCursor(middle[0], middle[1]);
        FestivalMode.Door = FestivalMode.FESTIVAL;
        Point();
        Assert.Same(Hub.frmGame_, play.Top);
        Assert.Null(Hub.frmGame_.focus_);
        Assert.Equal(middle[..2], Player.GetCursor()[..2]);
        FestivalMode.Door = FestivalMode.BOTH;
        Point();
        Assert.True(play.Top != Hub.frmGame_ || Hub.frmGame_.focus_ != null);

        void Point()
        {
            play.Tap(Key.Left);
            play.Tap(Key.Enter);
            play.Step(4);
        }
    }

    /// <summary>In a wide view that is far beside the ground.</summary>
    [WindowFact]
    public void WhoeverLeavesIsSeenAsFarAsTheViewsEdge()
    {
        const int width = 960, beside = (width - FestivalPictures.WIDTH) / 2;
        using var play = Begin(width);
        new FestivalPlan(FestivalPlan.Listed[0]).Open();
        using var pictures = new FestivalPictures();
        var scene = new FestivalScene(Player.fes_, pictures);
        play.Open(new Ground(scene, beside));
        play.Step(3);
        var seen = new Dictionary<Fes.Guest, int>();
        var left = new List<int>();
        for (int i = 0; i < 2000; i++)
        {
            Player.fes_.Update();
            left.AddRange(seen.Keys.Except(Player.fes_.guest_).Select(guest => seen[guest]));
            scene.Step();
            seen = Player.fes_.guest_.ToDictionary(guest => guest, guest => scene.SeenAt(guest).X);
        }
        Assert.NotEmpty(left);
        Assert.All(left, x => Assert.NotInRange(x, -beside, width - beside));
    }

    [WindowFact]
    public void TheCurtainHangsBehindWhoeverDancesBeforeTheStalls()
    {
        const int width = 480, height = 360, headX = 211, headY = 187;
        using var play = Begin(width, pictures: true);
        new FestivalPlan(FestivalPlan.Listed[0]).Open();
        using var pictures = new FestivalPictures();
        play.Open(new Ground(new FestivalScene(Player.fes_, pictures), 0));
        play.Step(3);
        var photo = play.Photograph();
        int scale = photo.Width / width, top = height - FestivalScene.HEIGHT;
        var colours = Enumerable.Range(headX - 4, 8).SelectMany(x => Enumerable.Range(headY - 4, 8).Select(y => photo.Pixels[(y + top) * scale * photo.Width + x * scale]));
        Assert.NotInRange(colours.Distinct().Count(), 1, 2);
    }

    private sealed class Ground(FestivalScene scene, int left) : Screen
    {
        protected override void Update()
        {
        }

        protected override void Draw(Graphics g) => scene.Draw(View(g), left);
    }

    /// <summary>The sign that says so hangs where the shop's part of the view is hardly wider.</summary>
    [WindowFact]
    public void TheFestivalIsSeenBesideAShopWithoutWaiters()
    {
        using var play = Begin(480);
        BeginBesideTheTown();
        play.Step(30);
        var shop = Player.GetMainShopInfo();
        foreach (var clerk in shop.clerk_)
        {
            clerk.Job = Job.Ramen;
        }
        int[] middle = Player.mainShopMap_.GetStoreMiddle(shop);
        (Hub.frmGame_.camX_, Hub.frmGame_.camY_) = (middle[0] - 100, middle[1] - 30);
        play.Step();
        Assert.True(play.CanTapOn(surface.GameView.VALUE_1));

        // With the shop behind the time table, a press there doesn't lead to its staff.
        (Hub.frmGame_.camX_, Hub.frmGame_.camY_) = (middle[0] - 400, middle[1] - 315);
        play.Step();
        var (x, y) = Hub.frmGame_.ToView(middle[0], middle[1]);
        play.Tap(x, y - 5);
        play.Step(3);
        Assert.Same(Hub.frmGame_, play.Top);
    }

    /// <summary>It hangs in the town, and not behind the festival.</summary>
    [WindowTheory]
    [InlineData(640)]
    [InlineData(480)]
    [InlineData(240)]
    public void WhatComesInTownIsReadBesideTheFestival(int width)
    {
        using var play = Begin(width);
        BeginBesideTheTown();
        Array.ForEach(Hub.trophyList_, trophy => trophy.clear_ = 0);
        Player.SetTrophyEffect(Hub.trophyList_[0]);
        Hub.frmGame_.Gains.Add(new GivenReward(Get.Money(2500)));
        ListenUntil(play, "賞品GET!!");
        ListenUntil(play, "2,500G");
        play.Step(200);

        // As long as nothing of the town is to be seen, it waits.
        play.Tap(Key.D0);
        Hub.frmGame_.Gains.Add(new GivenReward(Get.Money(3600)));
        play.Step(200);
        Assert.False(play.Sees("3,600G"));

        // The month's roulette doesn't, so it turns in the middle of the festival.
        Player.EventFlagOn(Player.FLAG_OPEN_ECONOMY_OK);
        Player.economyRoulette_.Add([0]);
        Player.economyStep_ = 3;
        play.Step(40);
        var roulette = play.Texts.Single(line => line.Text == "ラーメンルーレット");
        Assert.Equal(width / 2, roulette.X + roulette.Width / 2, 3f);
        Player.economyStep_ = 0;
        play.Tap(Key.D0);
        play.Step(20);
        Assert.True(play.Sees("3,600G"));
        play.Tap(Key.D0);
    }

    [WindowTheory]
    [InlineData(4, 0)]
    [InlineData(0, FestivalPartners.CALL_RAMDOM_RELOAD_COST)]
    public void AskingForOthersCostsOnlyIfSomebodyComes(int players, int cost)
    {
        using var play = Begin(640);
        Http.SetInside(Town.ROOT, new DeadLine());
        Hub.fesFriendList_ = [.. Enumerable.Range(0, players).Select(Neighbours.Make)];
        var friends = FriendData.GetInstance();
        friends.friendList_ = [.. Enumerable.Range(0, Neighbours.Count).Select(number => new Friend { storeInfo_ = Neighbours.Make(number) })];
        OpenPlan(play);
        play.TapOn("かえる");
        play.Settle();
        int stamina = Player.GetStamina();
        string[] known = Names();
        play.TapOn("ほかの人");
        play.Settle();
        Assert.Equal(cost == 0, play.Sees("来ませんでした"));
        Assert.Equal(stamina - cost, Player.GetStamina());
        // Also behind a row of friends they are seen.
        Assert.Equal(cost > 0, Names().Except(known).Any(play.Sees));
        (Hub.fesFriendList_, friends.friendList_) = (new(), new());

        static string[] Names() => [.. FestivalPartners.GetCandidates().Select(one => one.friendInfo_!.name_)];
    }

    /// <summary>By keys alone, in each view.</summary>
    [WindowTheory]
    [InlineData(640)]
    [InlineData(240)]
    public void ABoostOfAnyKindIsPutOnTheTimeTable(int width)
    {
        using var play = Begin(width);
        OpenPlan(play);
        Turn(play, "タイムテーブル");
        play.Settle();
        Assert.Equal(0, Player.fesEventData_.Size());
        // From its free place to the boosts, and to another kind of them.
        play.Press(Key.Enter, Key.Tab, Key.Enter);
        Assert.Equal(1, Player.fesEventData_.Get(0).GetTab());
    }

    [WindowTheory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoeverExchangesABoostAndAddsAnotherKeepsTheRest(bool clears)
    {
        using var play = Begin(640);
        Fairground.Plan(0, 2, 1);
        OpenPlan(play);
        // From the free place to the middle one.
        play.Press(Key.Left, Key.Left);
        if (clears)
        {
            play.TapOn("消去");
        }
        else
        {
            play.Press(Key.Enter);
        }
        play.TapOn("塩1.2倍");
        play.TapOn("豚骨1.2倍");
        Assert.Equal([0, 3, 1, 2], Player.fesEventData_.Select(boost => boost.id_));
    }

    [WindowFact]
    public void WhoeverTurnsFromThePartnersToTheBoostsHasTheKeysThere()
    {
        using var play = Begin(640);
        OpenPlan(play);
        play.TapOn("かえる");
        play.Settle();
        play.Press(Key.Tab, Key.Enter);
        Assert.Equal(1, Player.fesEventData_.Size());
    }

    /// <summary>Strength comes and goes while he prepares.</summary>
    [WindowFact]
    public void AFestivalOpensAsSoonAsThereIsStrengthForItAndNotBefore()
    {
        using var play = Begin(640);
        Fairground.Plan(0);
        OpenPlan(play);
        int stamina = Player.GetStamina();
        Player.UseStamina(stamina);
        play.Step(2);
        play.TapOn("フェスをはじめる");
        play.Settle();
        Assert.True(play.Sees("スタミナが足りません"));
        play.Tap(Key.Escape);
        play.Settle();
        Player.UseStamina(-stamina);
        play.Step(2);
        play.TapOn("フェスをはじめる");
        Assert.True(play.Sees("開催しますか"));
    }

    [WindowFact]
    public void WhoeverStandsInTheStallAsTheFestivalOpensComesAlong()
    {
        using var play = Begin(640);
        Fairground.Plan(0);
        FestivalPlan.Stalls.Remove(Fes.FES_MAX_TEAM - 1);
        OpenPlan(play);
        play.TapOn("よぶ");
        play.Settle();
        // His strength counts already: with just enough for the others, none could be held.
        int stamina = Player.GetStamina();
        Player.UseStamina(stamina - new FestivalPlan(FestivalPlan.Listed[0]).GetFesStamina());
        play.Step(2);
        Assert.True(play.Sees("スタミナが足りません"));
        Player.UseStamina(Player.GetStamina() - stamina);
        play.Step(2);
        play.TapOn("フェスをはじめる");
        play.TapOn("はい");
        play.WaitUntil(() => Player.fes_ != null);
        Assert.Equal(Fes.FES_MAX_TEAM, Player.fesFriend_.Size());
    }

    /// <summary>The head shop's first bowl, which stands for "none", is often the weakest.</summary>
    [WindowFact]
    public void WhoeverHasChosenNoBowlSellsTheMostPromisingOne()
    {
        using var play = Begin(640);
        var first = Player.GetMainShopInfo().menu_.Get(0);
        Player.SetEventRecipe(Clerk.EVENT_FES, first);
        OpenPlan(play);
        var best = new FestivalEntry(FestivalPlan.Listed[0], FestivalPlan.Own).RankBowls()[0].Entry.Recipe;
        Assert.NotSame(first, best);
        Assert.Equal((best, best), (Player.GetEventRecipe()[Clerk.EVENT_FES], FestivalPlan.Own.recipe_));
    }

    /// <summary>The first bowl of all isn't on the menu any more, but nobody has chosen it for the first festival.</summary>
    [WindowFact]
    public void TheFirstFestivalBeginsWithTheMostPromisingBowlToo()
    {
        using var play = Begin(640);
        var first = Player.GetMainShopInfo().menu_.Get(0);
        Player.GetMainShopInfo().menu_.RemoveElement(first);
        Player.ramenRecipe_.Add(first);
        Player.eventRecipe_[Clerk.EVENT_FES] = first;
        OpenPlan(play);
        var best = new FestivalEntry(FestivalPlan.Listed[0], FestivalPlan.Own).RankBowls()[0].Entry.Recipe;
        Assert.NotSame(first, best);
        Assert.Same(best, Player.GetEventRecipe()[Clerk.EVENT_FES]);
    }

    /// <summary>He has chosen it himself, though another one promises more.</summary>
    [WindowFact]
    public void ABowlThatWasChosenBeforeTheTeamStaysInTheStall()
    {
        using var play = Begin(640);
        foreach (var clerk in Player.waitingRoom_)
        {
            clerk.event_[Clerk.EVENT_FES] = 1;
        }
        var first = Player.GetMainShopInfo().menu_.Get(0);
        Player.SetEventRecipe(Clerk.EVENT_FES, first);
        OpenPlan(play);
        play.TapOn("ラーメン");
        play.Settle();
        play.TapOn("決定");
        play.Settle();
        Assert.Same(first, Player.GetEventRecipe()[Clerk.EVENT_FES]);
        play.TapOn("店員");
        play.Settle();
        play.TapOn("参加");
        play.Settle();
        play.Tap(Key.Escape);
        play.Settle();
        Assert.False(Player.GetEventWaitingRoomType(Clerk.EVENT_FES).IsEmpty());
        Assert.Same(first, Player.GetEventRecipe()[Clerk.EVENT_FES]);
    }

    /// <summary>A server that can't be reached.</summary>
    private sealed class DeadLine : IWeb
    {
        public WebReply Send(string address, byte[] body, string contentType, int timeoutSeconds) => throw new IOException("Nobody answers");
    }

    private static PlayedGame Begin(int width, bool pictures = false)
    {
        var play = new PlayedGame(width: width, pictures: pictures);
        play.WaitFor<TitleForm>();
        PreparedGame.Rich.Begin(play);
        Fairground.Prepare(Player.ramenRecipe_.Get(0));
        Player.UseStamina(-STAMINA);
        return play;
    }

    private static void BeginBesideTheTown()
    {
        new FestivalPlan(FestivalPlan.Listed[0]).Open();
        Hub.frmGame_.ChangeState(GameForm.STATE_MAIN);
    }

    private static void OpenPlan(PlayedGame play)
    {
        play.Open(FestivalScreen.OrHurry());
        ListenUntil(play, "フェスをはじめる");
    }

    /// <summary>An upright view has a page for each part.</summary>
    private static void Turn(PlayedGame play, string page)
    {
        if (play.Sees("ポスター"))
        {
            play.TapOn(page);
        }
    }

    /// <summary>Goes on until only the shop is there.</summary>
    private static void Answer(PlayedGame play)
    {
        for (int i = 0; i < 200 && play.Top != Hub.frmGame_; i++)
        {
            play.Tap(Key.Enter);
            play.Step(5);
        }
    }

    private static void ListenUntil(PlayedGame play, string text, string never = "")
    {
        for (int i = 0; i < 60 && !play.Sees(text); i++)
        {
            play.Tap(Key.Enter);
            play.Step(10);
            Assert.False(never != "" && play.Sees(never));
        }
        Assert.True(play.Sees(text), string.Join(" | ", play.Texts));
    }
}
