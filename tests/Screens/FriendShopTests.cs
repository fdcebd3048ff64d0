#nullable enable
using data;
using ext.util;
using form;
using game;
using main;
using Noren.Host;
using system.coin;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Another player's shop opens beside the player's: it sells to him too, and leaves when its time is over.</summary>
public sealed class FriendShopTests : IDisposable
{
    private const int MINUTES = 10;

    private readonly PlayedGame play = new(width: 640);

    public FriendShopTests() => Entrants.Prepare(play);

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    private static ShopMap Street => Player.mainShopMap_;

    public void Dispose() => play.Dispose();

    [Fact]
    public void TheListOfPointsStaysInSightUntilTheNextOneComes()
    {
        Neighbours.Befriend(play.Host.Clock, 1);
        play.Open(new ScoresScreen());
        play.WaitUntil(() => play.CanTapOn("歴代"));
        play.TapOn("歴代");
        play.WaitUntil(() => play.TopWindow.Screen is ScoresScreen);
        using var answer = new ManualResetEventSlim();
        play.Open(new HttpForm(answer.Wait));
        play.Step(3);
        bool isSeen = play.Sees("最高プレイポイント");
        answer.Set();
        play.WaitUntil(() => play.TopWindow.Screen is ScoresScreen);
        Assert.True(isSeen);
    }

    /// <summary>The answer comes between its halves, and puts other buttons under the hand.</summary>
    [Fact]
    public void ADoublePressMeetsSomebodyAndAsksHimNothingYet()
    {
        Neighbours.Befriend(play.Host.Clock, 0);
        play.Open(new FriendsScreen(FriendsScreen.SEARCH));
        play.WaitUntil(() => play.CanTapOn("とおりかかった人に会う"));
        play.PointAt("とおりかかった人に会う");
        var (x, y) = ((int)play.Host.Input.MouseX - 60, (int)play.Host.Input.MouseY);
        play.Tap(x, y);
        for (int i = 0; i < 2; i++)
        {
            Thread.Sleep(100);
            play.Step();
        }
        play.Tap(x, y);
        play.Settle();
        Assert.True(play.CanTapOn("申請する"), string.Join(" | ", play.Texts));
    }

    /// <summary>There the button for whoever passes by lies under the hand.</summary>
    [Theory]
    [InlineData(FriendsScreen.FRIENDS, "空き地", "フレンドを探す")]
    [InlineData(FriendsScreen.SEARCH, "とおりかかった人に会う", "やめる")]
    public void ADoublePressLeadsToTheEmptyLotAndCallsNobodyThere(int tab, string before, string button)
    {
        Neighbours.Befriend(play.Host.Clock, 0);
        play.Open(new FriendsScreen(tab));
        Neighbours.WaitForPost(play);
        play.TapOn(before);
        Neighbours.WaitForPost(play);
        play.PointAt(button);
        var (x, y) = ((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        play.Tap(x, y);
        play.Tap(x, y);
        Neighbours.WaitForPost(play);
        Assert.True(play.CanTapOn("とおりかかった人に会う"), string.Join(" | ", play.Texts));
    }

    [Fact]
    public void WithoutAServerNobodyLooksForANumber()
    {
        Neighbours.Befriend(play.Host.Clock, 0);
        play.Open(new FriendsScreen(FriendsScreen.SEARCH));
        Neighbours.WaitForPost(play);
        Assert.True(play.CanTapOn("とおりかかった人に会う") && !play.Sees("フレンドのID") && !play.Sees("わたしのID"), string.Join(" | ", play.Texts));
    }

    [Fact]
    public void AGuestGreetsByNameSellsOneOfEachAndLeavesAfterTenMinutes()
    {
        var shop = Neighbours.Invite(0);
        WaitFor("ミカ");
        Watch();
        Assert.Same(shop, Street.stores_.ElementAt(1));
        Assert.StartsWith(shop.Friend.storeName_, shop.name_);
        Assert.False(Street.MoveMainShop(1, 0));

        play.TapOn("おとなり");
        play.Settle();
        var good = Visits.GetGoods(shop)[0];
        (int owned, long money) = (good.GetNum(), Player.GetMoney());
        play.TapOn(Area.Sum(good.GetShopBuyPrice()));
        play.Settle();
        Assert.Equal((owned, money), (good.GetNum(), Player.GetMoney()));
        play.TapOn(Area.Sum(good.GetShopBuyPrice()));
        play.Settle();
        Assert.Equal((owned + 1, money - good.GetShopBuyPrice()), (good.GetNum(), Player.GetMoney()));
        Assert.True(play.Sees("売切れ"));
        play.Tap(Key.Escape);
        play.Settle();

        for (int second = 0; second <= 60 * MINUTES && !Street.stores_.IsEmpty() && Visits.Guest is { escapeTime_: var rest } && rest > 0; second++)
        {
            play.Host.Clock.Turn(1001);
            play.Step();
            ConfirmAll();
        }
        Watch();
        Assert.Equal((1, 0, 1), (Street.stores_.Size(), Player.invitationFriend_.Size(), Player.sendEscapeFriend_.Size()));
    }

    [Fact]
    public void TheMonthCountsWhatAGuestSellsButNotWhatHisPeopleCost()
    {
        var guest = Neighbours.Invite(0);
        (guest.monthlyIncome_, guest.monthlyCostClerk_) = (700, 900_000);
        long income = Player.GetShopMaps().SelectMany(map => map.stores_).Sum(shop => shop.monthlyIncome_), money = Player.GetMoney();
        Player.SettleMonth(4);
        Assert.Equal(income + Player.GetMoney() - money, ReportRow.List(false).Sum(row => row.Profit));
    }

    /// <summary>What he takes was settled when he opened; one page leads to the other.</summary>
    [Fact]
    public void AGuestsPagesNameTheSamePricesThoughThePeopleInTheStreetHaveMoreMoneyNow()
    {
        var friend = Neighbours.Make(0);
        friend.info_!.menu_.Get(0).itemParam_[RamenRecipe.ITEM_PARAM_SALE_PRICE][0] = 99_999;
        Player.EventFlagOn(Player.FLAG_INVITATION_FRIEND);
        Assert.True(Visits.Open(friend, 0));
        Watch();
        Player.count_[Player.COUNT_INVEST_BUILD] += 3;
        string price = Area.Sum(Visits.GuestShop!.menu_.Get(0).GetSalePrice());
        play.TapOn("おとなり");
        play.Settle();
        Assert.True(play.Sees(price), string.Join(" | ", play.Texts));
        play.TapOn("詳細");
        play.Settle();
        Assert.True((play.Top as SubForm)?.Screen is FriendVisitScreen && play.Sees(price), string.Join(" | ", play.Texts));
    }

    /// <summary>His page brings him beside it, and there the player has no buttons for his own shop.</summary>
    [Fact]
    public void WhoeverHasLookedNextDoorIsBackAtHisShop()
    {
        Neighbours.Invite(0);
        Watch();
        Hub.frmGame_.LookAtOwnShop();
        play.Step(2);
        var before = (Hub.frmGame_.camX_, Hub.frmGame_.camY_);
        play.TapOn("おとなり");
        play.Settle();
        Assert.NotEqual(before, (Hub.frmGame_.camX_, Hub.frmGame_.camY_));
        play.Tap(Key.Escape);
        play.Settle();
        Assert.Equal((Hub.frmGame_, before), (play.Top, (Hub.frmGame_.camX_, Hub.frmGame_.camY_)));
        Assert.Same(Player.GetMainShopInfo(), Hub.frmGame_.ShownShop);
    }

    [Fact]
    public void APressOnAGuestsFloorOpensHisPage()
    {
        var shop = Neighbours.Invite(0);
        Watch();
        Array.ForEach(Hub.humans_, static people => people.Clear());
        var floor = shop.chips_.SelectMany(static row => row).First(static cell => cell is { building_: null, store_: { equip_: null, parts_: null } });
        int[] place = floor.GetCellCenter();
        Hub.frmGame_.SetCursor(place[0], place[1]);
        play.Step();
        var (x, y) = Hub.frmGame_.ToView(place[0], place[1]);
        play.Tap(x, y);
        play.Settle();
        Assert.True((play.Top as SubForm)?.Screen is FriendShopScreen, string.Join(" | ", play.Texts));
    }

    [Fact]
    public void TheButtonBesideOneOfAGuestsPeopleLeadsToHisPage()
    {
        var shop = Neighbours.Invite(0);
        Watch();
        Visits.ShowGuest();
        Hub.frmGame_.focus_ = shop.clerk_.Get(0);
        play.Step(2);
        play.TapOn("くわしく");
        play.Step(10);
        play.TapOn("くわしく");
        play.Settle();
        Assert.True((play.Top as SubForm)?.Screen is FriendShopScreen, string.Join(" | ", play.Texts));
    }

    [Fact]
    public void TheSlipOfSalesTellsNotWhatAGuestsBowlHasCostHim()
    {
        var shop = Neighbours.Invite(0);
        Watch();
        Array.ForEach(Hub.humans_, static people => people.Clear());
        var bowl = shop.menu_.Get(0);
        (bowl.monthlySalePrice_, bowl.monthlyCostPrice_) = (54_321, 12_345);
        Player.SetTakingInfo(shop, bowl);
        play.Step(6);
        Assert.Equal((true, false), (play.Sees(Area.Sum(54_321)), play.Sees(Area.Sum(-12_345))));
    }

    [Fact]
    public void AGuestWhoIsPickedAmongTheSalesIsSeen()
    {
        var shop = Neighbours.Invite(0);
        Watch();
        Hub.frmGame_.ShowMap(Player.MAP_MODE_MAIN);
        play.Step(10);
        Assert.Same(Player.GetMainShopInfo(), Hub.frmGame_.ShownShop);
        Hub.frmGame_.ChangeState(GameForm.STATE_LOG_PAGE);
        play.Step(10);
        play.Tap(Key.Tab);
        play.TapOn(shop.name_.TrimEnd('\b'));
        play.Step(10);
        Assert.Same(shop, Hub.frmGame_.ShownShop);
    }

    /// <summary>A low window has no room for five buttons below each other.</summary>
    [Fact]
    public void WhatTheOwnShopNeedsCanBePressedWhileAGuestStandsNextDoor()
    {
        Neighbours.Invite(0);
        Watch();
        Player.EventFlagOn(Player.FLAG_OPEN_ANALYSIS);
        Hub.save_.ints[AppData.SAVEI_COCO_TOUCH_ANALYSIS] = 1;
        Player.GetMainShopInfo().menu_.Get(0).buyCount_ = 9999;
        Hub.frmGame_.ShowMap(Player.MAP_MODE_MAIN);
        play.Host.Window.Resize(640, 344);
        play.Step(10);
        play.TapOn("解析");
        play.Settle();
        Assert.True((play.Top as SubForm)?.Screen is LaboratoryScreen, string.Join(" | ", play.Texts));
    }

    [Fact]
    public void MedalsReachTheGuestWhoGivesSomethingBackOnceAVisit()
    {
        Neighbours.Befriend(play.Host.Clock, 0);
        Neighbours.Invite(0);
        Watch();
        play.TapOn("おとなり");
        play.Settle();
        int owned = CountGoods();
        for (int visit = 0; visit < 2; visit++)
        {
            play.TapOn("＋");
            play.TapOn("メダルをおくる");
            Neighbours.WaitForPost(play);
            for (int i = 0; i < 600 && (i < 60 || play.Top is not SubForm { type_: SubForm.TYPE_FRIEND_SHOP }); i++)
            {
                play.Pass(1);
                if (i % 30 == 29 && play.Top is not SubForm { type_: SubForm.TYPE_FRIEND_SHOP })
                {
                    play.Tap(Key.Enter);
                }
            }
        }
        // People in the street may give him medals meanwhile.
        var sent = MyCoin.GetInstance().GetLog().Where(change => change.Type == MyCoin.LOGTYPE_NET).Select(change => change.After - change.Before);
        Assert.Equal([-1, -1], sent);
        Assert.Equal(owned + 1, CountGoods());
        Hub.SaveGame(false, true);
        Hub.LoadGame();
        Assert.Null(Visits.TakePresent(Visits.GetGoods(Visits.GuestShop!)));
    }

    [Fact]
    public void WhatAGuestGivesForMedalsStaysThoughTheWindowClosesWhileTheyFly()
    {
        Neighbours.Befriend(play.Host.Clock, 0);
        Neighbours.Invite(0);
        Watch();
        play.TapOn("おとなり");
        play.Settle();
        int owned = CountGoods(), medals = Hub.GetMedal();
        play.TapOn("＋");
        play.TapOn("メダルをおくる");
        play.WaitUntil(() => Hub.GetMedal() < medals);
        Assert.True(play.CloseWindow());
        Hub.LoadGame();
        Assert.Equal((owned + 1, medals - 1), (CountGoods(), Hub.GetMedal()));
    }

    /// <summary>A snowman stands beside whoever comes from the snow. He takes a click for himself, though the plot below him would open.</summary>
    [Fact]
    public void TheSnowmanIsTouchedInsteadOfThePlot()
    {
        var shop = Neighbours.Invite(0);
        Watch();
        Hub.frmGame_.SetCursor(Street.GetStoreMiddle(shop)[0], Street.GetStoreMiddle(shop)[1]);
        play.Step(2);
        TapCell(shop.parentX_ + shop.GetWidth(), shop.parentY_ + shop.GetHeight() - 3);
        Assert.Same(Hub.frmGame_, play.Top);
        TapCell(shop.parentX_ + shop.GetWidth() + 1, shop.parentY_ + shop.GetHeight() - 3);
        Assert.NotSame(Hub.frmGame_, play.Top);

        void TapCell(int x, int y)
        {
            int[] foot = Street.GetCellCenter(x, y);
            play.Tap(foot[0] - Hub.frmGame_.camX_, foot[1] - 4 - Hub.frmGame_.camY_ + GameForm.VIEW_Y);
            play.Step(4);
        }
    }

    private static int CountGoods() => Hub.toppingList_.Sum(topping => topping.GetNum()) + Hub.sideMenuList_.Sum(dish => dish.GetNum());

    /// <summary>The game's own numbers pay nothing; a version with others does.</summary>
    [Fact]
    public void WhatFriendsHavePlayedIsPaidOnceAndOnlyWhereItPays()
    {
        var friends = FriendData.GetInstance();
        friends.friSave_.ints[FriendData.FRISAVEI_MINUTE_DIFF] = 200;
        play.Step(40);
        Assert.Same(Hub.frmGame_, play.Top);
        try
        {
            (friends.PLAY_BONUS_INTERVAL_MINUTE, friends.PLAY_BONUS_MAX) = (60, 5);
            int medals = Player.GetMedalNum();
            WaitFor("受け取る");
            play.TapOn("受け取る");
            Watch();
            play.Step(40);
            Assert.Same(Hub.frmGame_, play.Top);
            Assert.Equal((medals + 3, 0), (Player.GetMedalNum(), friends.friSave_.ints[FriendData.FRISAVEI_MINUTE_DIFF]));
        }
        finally
        {
            (friends.PLAY_BONUS_INTERVAL_MINUTE, friends.PLAY_BONUS_MAX) = (0, 0);
        }
    }

    [Fact]
    public void WhoIsSentHomeLeavesAtOnceAndTheShopCanGrowAgain()
    {
        Neighbours.Invite(1);
        Watch();
        play.TapOn("おわかれ");
        play.TapOn("おわかれする");
        Watch();
        Assert.Equal((1, 0, 0), (Street.stores_.Size(), Player.invitationFriend_.Size(), Player.sendEscapeFriend_.Size()));
        Assert.True(Street.LevelpMainShop(1));
    }

    /// <summary>The answer lies where the button was, and half a second later nobody has read yet what is lost.</summary>
    [Theory]
    [InlineData(6)]
    [InlineData(10)]
    public void WhoeverDoubleClicksOnGoodbyeIsAskedFirst(int pause)
    {
        play.Open(new FriendShopScreen(Neighbours.Invite(1)));
        play.Settle();
        play.PointAt("おわかれ");
        var (x, y) = ((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        play.Tap(x, y);
        play.Step(pause);
        play.Tap(x, y);
        play.Settle();
        Assert.IsType<FriendGoodbyeScreen>(play.TopWindow.Screen);
        // Whoever has read it means his answer.
        play.Step(20);
        play.Tap(x, y);
        play.Settle();
        Assert.IsNotType<FriendGoodbyeScreen>(play.TopWindow.Screen);
    }

    /// <summary>Strangers stay on the list from which they were called.</summary>
    [Fact]
    public void WhoIsCalledAgainArrivesAgainAndHasNewGoods()
    {
        var friend = Neighbours.Make(0);
        Player.EventFlagOn(Player.FLAG_INVITATION_FRIEND);
        for (int visit = 0; visit < 2; visit++)
        {
            Assert.True(Visits.Open(friend, 0));
            play.WaitUntil(() => (play.Top as SubForm)?.Screen is GuestArrivalScreen);
            Watch();
            var good = Visits.GetGoods(Visits.GuestShop!)[0];
            Assert.False(Visits.IsSoldOut(good));
            Visits.Buy(good);
            friend.escapeTime_.Set(0);
            play.Host.Clock.Turn(1100);
            Watch();
            Assert.Null(Visits.Guest);
        }
    }

    /// <summary>It says next time, and there are only so many.</summary>
    [Fact]
    public void MedalsForNewFriendsWaitHoweverOftenThePlayerPutsThemOff()
    {
        var friends = FriendData.GetInstance();
        friends.Load([]);
        friends.newFriendList_.Add(new("12", "花", Friend.STATE_FRIEND, 30, 900));
        int medals = Player.GetMedalNum();
        for (int offer = 0; offer <= FriendData.BONUSES; offer++)
        {
            friends.InitializeData();
            WaitFor("受け取る");
            play.TapOn(offer < FriendData.BONUSES ? "また次回" : "受け取る");
            Watch();
        }
        Assert.Equal(medals + friends.PLAY_NEW_FRIEND_BONUS, Player.GetMedalNum());
        Assert.Equal(1, friends.friSave_.ints[FriendData.FRISAVEI_NEW_FRIEND_COUNT]);
    }

    [Fact]
    public void MedalsForANewFriendCanBeTakenThoughTheGameCantBeSaved()
    {
        var friends = FriendData.GetInstance();
        friends.Load([]);
        friends.newFriendList_.Add(new("12", "花", Friend.STATE_FRIEND, 30, 900));
        int medals = Player.GetMedalNum();
        WaitFor("受け取る");
        string saves = Path.Combine(play.Host.System.DataFolder, "rs");
        Directory.Delete(saves, true);
        File.WriteAllText(saves, "in the way");
        play.TapOn("受け取る");
        play.Settle();
        Assert.True(play.Sees("書き込めません"), string.Join(" | ", play.Texts));
        Assert.Equal(medals + friends.PLAY_NEW_FRIEND_BONUS, Player.GetMedalNum());
    }

    [Fact]
    public void WhatAGuestHadInHisShopLeavesTheStreetAsItWas()
    {
        var plant = Hub.chipModelList_.First(model => model is { type_: ChipModel.TYPE_BUILD, buildType_: ChipModel.BUILD_TYPE_ENVIRONMENT });
        var cells = Street.mapchips_.SelectMany(row => row).ToArray();
        cells.First(cell => Street.CheckBuild(plant, cell.GetAX(), cell.GetAY(), 1)).Build(Street, plant.id_, Lib.YES, 1);
        int[] ground = [.. cells.Select(cell => cell.modelID_[0])];
        Street.DestructStore(Neighbours.Invite(1).GetParentChip());
        Assert.Equal(ground, cells.Select(cell => cell.modelID_[0]));
    }

    [Fact]
    public void AShopThatDoesntFitCostsNothing()
    {
        var friend = Neighbours.Make(2);
        friend.info_!.chips_ = [.. Enumerable.Repeat(friend.info_.chips_[0], 60)];
        Player.EventFlagOn(Player.FLAG_INVITATION_FRIEND);
        int stamina = Player.GetStamina();
        Assert.False(Visits.Open(friend, 3));
        Assert.Equal((stamina, 0), (Player.GetStamina(), Player.invitationFriend_.Size()));
    }

    /// <summary>The ranking leads to the friends' street from the first day on.</summary>
    [Fact]
    public void NobodyOpensAShopBeforeThePlotIsThePlayers()
    {
        Assert.False(Player.CheckEventFlag(Player.FLAG_INVITATION_FRIEND));
        Assert.False(Visits.Open(Neighbours.Make(0), 0));
        Assert.Null(Visits.GuestShop);
    }

    [Fact]
    public void AGuestIsStillThereWhenTheGameGoesOn()
    {
        var shop = Neighbours.Invite(3);
        Watch();
        shop.Friend.escapeTime_.Set(77);
        Hub.SaveGame(false, true);
        Hub.LoadGame();
        var guest = Visits.GuestShop!;
        Assert.NotSame(shop, guest);
        Assert.Equal(("アオイ", 77, shop.menu_.Size()), (guest.Friend.name_, guest.Friend.escapeTime_.Get(), guest.menu_.Size()));
        Assert.Same(Visits.Guest, guest.friendInfo_);
    }

    /// <summary>Whoever was here gets a medal for it, and the player's own shop earns some in other towns.</summary>
    [Fact]
    public void ThePostTellsOfGuestsWhoHaveLeftAndBringsWhatWasEarned()
    {
        Neighbours.Befriend(play.Host.Clock, 0);
        ZanvoBase.ConnectGameData(new GameDataRecord(0, "v1=3", true));
        Player.sendEscapeFriend_.Add(Neighbours.Make(0));
        int medals = Player.GetMedalNum();
        for (int i = 0; i < 3000 && !play.Sees("お手伝い報酬"); i++)
        {
            play.Step();
            Thread.Sleep(1);
            if (play.Top != Hub.frmGame_ && !play.Sees("お手伝い報酬"))
            {
                play.Tap(Key.Enter);
            }
        }
        Assert.True(play.Sees("お手伝い報酬"), string.Join(" | ", play.Texts));
        Assert.True(Player.GetMedalNum() >= medals + 3);
        Assert.True(Player.sendEscapeFriend_.IsEmpty());
        play.Press(Key.Enter);
        play.WaitUntil(() => Visits.CountHelpMedals() == 0);
    }

    [Fact]
    public void WhoHasOnlyJustMetOthersHasNoMedalsFromThemYet()
    {
        Neighbours.Befriend(play.Host.Clock, 0);
        Assert.Equal(0, Visits.CountHelpMedals());
    }

    /// <summary>Nobody closes the window between the two, then.</summary>
    [Fact]
    public void MedalsWaitOnTheServerUntilTheGameHasThem()
    {
        Neighbours.Befriend(play.Host.Clock, 0);
        ZanvoBase.ConnectGameData(new GameDataRecord(0, "v1=3", true));
        Player.EventFlagOn(Player.FLAG_INVITATION_FRIEND);
        int medals = Player.GetMedalNum();
        var post = new FriendPost();
        for (int i = 0; i < 3000 && Player.GetMedalNum() == medals; i++, Thread.Sleep(1))
        {
            Assert.Equal(3, Visits.CountHelpMedals());
            post.Deliver();
        }
        for (int i = 0; i < 3000 && Visits.CountHelpMedals() > 0; i++, Thread.Sleep(1))
        {
            Assert.Equal(0, post.Deliver());
        }
        Assert.Equal((medals + 3, 0), (Player.GetMedalNum(), Visits.CountHelpMedals()));
    }

    [Fact]
    public void TheNextLetterComesInTimeThoughTheDevicesClockWasSetBack()
    {
        Neighbours.Befriend(play.Host.Clock, 0);
        Player.EventFlagOn(Player.FLAG_INVITATION_FRIEND);
        var post = new FriendPost();
        for (int letter = 0; letter < 2; letter++)
        {
            ZanvoBase.ConnectGameData(new GameDataRecord(0, "v1=3", true));
            for (int i = 0; i < 3000 && (Visits.CountHelpMedals() > 0 || Player.helpMedals_ > 0); i++, Thread.Sleep(1))
            {
                post.Deliver();
            }
            Assert.Equal((0, 0), (Visits.CountHelpMedals(), Player.helpMedals_));
            play.Host.Clock.Set(DateTimeOffset.FromUnixTimeMilliseconds(play.Host.Clock.UtcMilliseconds).AddHours(-9));
            play.Host.Clock.Turn(6 * 60_000);
        }
    }

    /// <summary>The program ended when the game had them and the server hadn't heard of it yet.</summary>
    [Fact]
    public void MedalsThatTheServerStillHasAreNotGivenAgain()
    {
        Neighbours.Befriend(play.Host.Clock, 0);
        Player.EventFlagOn(Player.FLAG_INVITATION_FRIEND);
        Player.helpMedals_ = 3;
        Hub.SaveGame(false, true);
        Hub.LoadGame();
        ZanvoBase.ConnectGameData(new GameDataRecord(0, "v1=5", true));
        int medals = Player.GetMedalNum();
        var post = new FriendPost();
        for (int i = 0; i < 3000 && Player.helpMedals_ != 0; i++, Thread.Sleep(1))
        {
            post.Deliver();
        }
        Assert.Equal((medals + 2, 0, 0), (Player.GetMedalNum(), Player.helpMedals_, Visits.CountHelpMedals()));
    }

    /// <summary>The program ends each time while the player reads of his medals.</summary>
    [Fact]
    public void MedalsComeThoughTheGameEndedAtTheNewsOfTheLastOnes()
    {
        Neighbours.Befriend(play.Host.Clock, 0);
        int medals = Player.GetMedalNum();
        for (int day = 0; day < 2; day++)
        {
            ZanvoBase.ConnectGameData(new GameDataRecord(0, "v1=v1+3", true));
            var post = new FriendPost();
            for (int i = 0; i < 3000 && post.Deliver() == 0; i++)
            {
                Thread.Sleep(1);
            }
            // He reads, and whatever has begun goes on.
            Thread.Sleep(100);
            Hub.SaveGame(false, true);
            Hub.LoadGame();
        }
        Assert.Equal(medals + 6, Player.GetMedalNum());
    }

    /// <summary>On a server others send some at any time, and the player may leave the news open for hours.</summary>
    [Fact]
    public void MedalsThatCameWhileThePlayerReadOfTheLastOnesAreHisToo()
    {
        Neighbours.Befriend(play.Host.Clock, 0);
        int medals = Player.GetMedalNum();
        var post = new FriendPost();
        for (int sent = 0; sent < 2; sent++)
        {
            ZanvoBase.ConnectGameData(new GameDataRecord(0, "v1=v1+3", true));
            for (int i = 0; i < 3000 && post.Deliver() == 0; i++)
            {
                Thread.Sleep(1);
            }
        }
        Assert.Equal(medals + 6, Player.GetMedalNum());
    }

    /// <summary>Their numbers are other people's there.</summary>
    [Fact]
    public void GuestsOfOneServerAreNobodysOnAnother()
    {
        Neighbours.Invite(0);
        Watch();
        Player.sendEscapeFriend_.Add(Neighbours.Make(1));
        Hub.SaveGame(false, true);
        Hub.LoadGame();
        Assert.Equal((1, 1), (Player.sendEscapeFriend_.Size(), Player.invitationFriend_.Size()));
        AWebServer.Name();
        Hub.LoadGame();
        Assert.Equal((0, 0, 1), (Player.sendEscapeFriend_.Size(), Visits.Guest!.friendID_.Get(), Visits.Guest.escapeTime_.Get()));
    }

    /// <summary>Nobody is thanked again because the rest of the letter was lost.</summary>
    [Fact]
    public void AGuestIsThankedOnce()
    {
        AWebServer.Name();
        Neighbours.Befriend(play.Host.Clock, 0);
        var answer = play.Host.Web.Reply!;
        play.Host.Web.Reply = (address, body) => address.Contains("friend_get.php") ? new(0, [], "Gone") : answer(address, body);
        Player.sendEscapeFriend_.Add(Neighbours.Make(0));
        var post = new FriendPost();
        for (int i = 0; i < 1000 && !Player.sendEscapeFriend_.IsEmpty(); i++, Thread.Sleep(1))
        {
            Assert.Equal(0, post.Deliver());
        }
        Assert.True(Player.sendEscapeFriend_.IsEmpty());
    }

    /// <summary>A shop that has nothing to show yet stays at home; the others can be seen all the same.</summary>
    [Fact]
    public void AShopWithoutDishesLooksOnInTheRanking()
    {
        Neighbours.Befriend(play.Host.Clock, 0);
        Player.GetMainShopInfo().menu_.RemoveAllElements();
        Player.ramenRecipe_.RemoveAllElements();
        Assert.Null(Visits.DescribeMyShop());
        Assert.NotEmpty(Visits.GetRanking(null));
        Assert.Equal(0, new FriendPost().Deliver());
    }

    [Fact]
    public void WhoeverBeginsIsLastInTheRankingAndSeesEverybodyBeforeHim()
    {
        Neighbours.Befriend(play.Host.Clock, 0);
        var all = Visits.GetRanking(Visits.DescribeMyShop());
        Assert.True(all[^1].IsPlayer);
        Assert.Equal(Enumerable.Range(1, Hub.residentList_.Length + 1), all.Select(one => one.Place));
    }

    /// <summary>The server is asked when the page has come down.</summary>
    [Theory]
    [InlineData(FriendsScreen.FRIENDS, "ここには、まだだれも")]
    [InlineData(FriendsScreen.RANKING, "ならんでいません。")]
    public void NobodyIsCalledMissingBeforeTheServerHasAnswered(int tab, string missing)
    {
        Neighbours.Befriend(play.Host.Clock, 2);
        FriendData.GetInstance().RefreshFriendList();
        AppData.Push(new FriendsScreen(tab));
        for (int i = 0; i < 1000 && !play.Sees("じまんの一杯"); i++)
        {
            play.Step();
            Assert.False(play.Sees(missing), $"After {i} frames");
        }
        Assert.True(play.Sees("じまんの一杯"), string.Join(" | ", play.Texts));
    }

    [Fact]
    public void TheCallerWhoIsWelcomeIsTheOneWhoIsShownAfterwards()
    {
        Neighbours.Befriend(play.Host.Clock, 2);
        play.Open(new FriendsScreen());
        Neighbours.WaitForPost(play);
        var caller = FriendData.GetInstance().applyList_.First();
        play.TapOn("ようこそ！");
        Neighbours.WaitForPost(play);
        play.Tap(Key.Enter);
        play.Settle();
        Assert.True(play.Sees(caller.storeInfo_!.storeName_) && play.CanTapOn("見にいく"), string.Join(" | ", play.Texts));
    }

    /// <summary>The button that calls somebody next door lies where the news was closed.</summary>
    [Theory]
    [InlineData(6)]
    [InlineData(10)]
    public void WhoeverDoubleClicksTheNewsOfAFriendCallsHimNotNextDoor(int pause)
    {
        Neighbours.Befriend(play.Host.Clock, 2);
        play.Open(new FriendsScreen());
        Neighbours.WaitForPost(play);
        play.TapOn("ようこそ！");
        Neighbours.WaitForPost(play);
        int strength = Player.GetStamina();
        play.PointAt("了解");
        var (x, y) = ((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        play.Tap(x, y);
        play.Step(pause);
        play.Tap(x, y);
        Neighbours.WaitForPost(play);
        Assert.Equal((null, strength), (Visits.Guest, Player.GetStamina()));
        // Whoever has looked at his page means it.
        play.Step(20);
        play.Tap(x, y);
        Neighbours.WaitForPost(play);
        Assert.NotNull(Visits.Guest);
    }

    [Fact]
    public void ThePlayersNewNameStandsInTheRankingAtOnce()
    {
        Neighbours.Befriend(play.Host.Clock, 0);
        play.Open(new FriendsScreen(FriendsScreen.RANKING));
        Neighbours.WaitForPost(play);
        play.TapOn("改名");
        play.Settle();
        play.TapOn("のぞみ");
        play.Settle();
        play.Host.Window.Type("ひかり");
        play.Press(Key.Enter);
        play.Settle();
        play.TapOn("決定");
        Neighbours.WaitForPost(play);
        Assert.True(play.Sees("ひかり"), string.Join(" | ", play.Texts));
    }

    [Fact]
    public void AFriendsShopCountsForNothingWhenARegionIsWon()
    {
        long alone = new ClearPoints().Total;
        var shop = Neighbours.Invite(0);
        Assert.True(shop.clerk_.Size() > 0);
        Assert.Equal(alone, new ClearPoints().Total);
    }

    [Fact]
    public void WhatAFriendSellsWinsNoTrophy()
    {
        var shop = Neighbours.Invite(0);
        Player.GetMainShopInfo().menu_.RemoveAllElements();
        Player.ramenRecipe_.RemoveAllElements();
        Assert.Contains(shop.menu_, bowl => bowl.GetParam(0) > 0);
        Assert.Equal(0, new data.Trophy { script_ = [data.Trophy.SCR_RAMEN_QUALITY, 0, 1] }.GetValue());
    }

    private void WaitFor(string text)
    {
        for (int i = 0; i < 200 && !play.Sees(text); i++)
        {
            play.Step();
        }
        Assert.True(play.Sees(text), string.Join(" | ", play.Texts));
    }

    /// <summary>Reads on until the street is all there is.</summary>
    private void Watch()
    {
        for (int i = 0; i < 2000 && (play.Top != Hub.frmGame_ || i < 60); i++)
        {
            play.Step();
            if (i % 30 == 29)
            {
                ConfirmAll();
            }
        }
        Assert.Same(Hub.frmGame_, play.Top);
    }

    private void ConfirmAll()
    {
        if (play.Top != Hub.frmGame_)
        {
            play.Tap(Key.Enter);
        }
    }

    [Theory]
    [InlineData(Key.Enter, 0)]
    [InlineData(Key.Escape, 120)]
    public void WhatFriendsHaveEarnedWaitsForWhoeverGoesBack(Key key, int left)
    {
        var data = FriendData.GetInstance();
        ref int minutes = ref data.friSave_.ints[FriendData.FRISAVEI_MINUTE_DIFF];
        minutes = 120;
        play.Open(new PlayBonusScreen());
        play.Press(key);
        play.Settle();
        Assert.Equal(left, minutes);
        minutes = 0;
    }
}
