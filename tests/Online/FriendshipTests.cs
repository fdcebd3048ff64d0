#nullable enable
using data;
using game;
using Noren.Host;
using Xunit;
using zanvo.common.cfg;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

public sealed class FriendshipTests
{
    private static MyFriend Friends => OnlineGame.Friends;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoIsAskedAnswersAfterAWhile(bool overHttp)
    {
        using var game = new OnlineGame(overHttp);
        Assert.True(OnlineGame.Hub.CheckUserId());
        Assert.Throws<InvalidOperationException>(() => Friends.CgiApplyFriend("1"));
        OnlineGame.Register();
        Assert.Null(Friends.CgiSearchFriend("123"));
        var open = Street.Hub.residentList_.First(who => who.temper_ == Resident.TEMPER_OPEN);
        var proud = Street.Hub.residentList_.Last(who => who.temper_ == Resident.TEMPER_PROUD);
        var found = Meet(open);
        Assert.Equal(open.name_ + "\b", found.name_);
        Friends.CgiApplyFriend(found.friendId_);
        Friends.CgiApplyFriend(Meet(proud).friendId_);
        Assert.Equal(ErrorCode.ERROR_FRIEND_ALREADY_APPLY, Fails(() => Friends.CgiApplyFriend(found.friendId_)));
        Friends.RefreshFriendList();
        Assert.True(Friends.friendList_.IsEmpty());

        OnlineGame.Wait(TimeSpan.FromHours(4));
        Friends.RefreshFriendList();
        var friend = Friends.friendList_.Single();
        Assert.Equal((found.friendId_, open.shopName_, 1), (friend.friendId_, friend.storeInfo_!.storeName_, Friends.newFriendList_.Size()));
        Assert.Equal(ErrorCode.ERROR_FRIEND_ALREADY_FRIEND, Fails(() => Friends.CgiApplyFriend(found.friendId_)));

        // Meanwhile somebody has come by himself, whom there may be no room for.
        var caller = Friends.applyList_.Single();
        Assert.True(Friends.requestFlag_);
        Friends.FRIEND_MAX = 1;
        Assert.Equal(ErrorCode.ERROR_FRIEND_FULL, Fails(() => Friends.CgiApproveFriend(caller.friendId_)));
        Friends.FRIEND_MAX = 10;
        Friends.CgiApproveFriend(caller.friendId_);
        Friends.CgiRefuseFriend(found.friendId_);
        Friends.RefreshFriendList();
        Assert.Equal([caller.friendId_], Friends.friendList_.Select(known => known.friendId_));
        Assert.Equal(-1, Friends.friendHistory_.First(known => known.friendId_ == found.friendId_).state_);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void PlayersFindAndRankOneAnotherByTheirRows(bool overHttp)
    {
        using var game = new OnlineGame(overHttp);
        OnlineGame.Register();
        int own = OnlineGame.Hub.GetFriendIdInt();
        var shop = new GameDataRecord(0, true);
        shop.Add("v0", 7);
        shop.Add("is_alive", 1);
        shop.Add("d1", game.Street.Shop.CreateSendData());
        Assert.True(ZanvoBase.ConnectGameData(shop).Exist());
        var home = new NetStoreData();
        home.Load(ZanvoBase.ConnectGameData(new GameDataRecord(0, "d1", true)).GetData("d1"));
        Assert.Equal(game.Street.Shop.GetChair().Count > 0, home.chips_.SelectMany(row => row).Any(chip => chip.isPartsParent_ == 0));

        var found = ZanvoBase.ConnectGameDataSearch(
            "friendid, number, v0", $"pid={Config.PID}, ban=0, is_alive=1, reg_friend=1, d0=1", null, "v0", 7, 1, 17, "5,5", 2);
        Assert.Equal(10, found.Size());
        Assert.All(found, row => Assert.InRange(row.GetInteger("v0"), 1, 17));
        Assert.DoesNotContain(found, row => row.GetFriendId() == own);

        var lists = ZanvoBase.ConnectGameDataRanking(own, "v0,t_user.name", null, "v0", "3", true, null);
        Assert.Equal([1, 2, 3], lists[0].Select(row => row.GetInteger("_rank")));
        Assert.True(lists[0].Get(0).GetInteger("v0") > lists[0].Get(2).GetInteger("v0"));
        Assert.Equal("たろう", lists[1].Single(row => row.GetFriendId() == own).GetString("t_user.name"));
    }

    [Fact]
    public void WhoLooksForStrangersStillSeesHisFriends()
    {
        using var game = new OnlineGame();
        OnlineGame.Register();
        var friend = Meet(Street.Hub.residentList_[0]);
        Friends.CgiApplyFriend(friend.friendId_);
        OnlineGame.Wait(TimeSpan.FromHours(1));
        Friends.RefreshFriendList();
        var strangers = Visits.FindStrangers([]);
        Assert.Equal(Visits.STRANGERS, strangers.Size());
        Assert.DoesNotContain(strangers, stranger => $"{stranger.friendID_.Get()}" == friend.friendId_);
        Assert.NotNull(Friends.friendList_.Single().storeInfo_);
    }

    [Fact]
    public void FriendsAreMetAgainBeforeAGameIsLoaded()
    {
        using var game = new OnlineGame();
        OnlineGame.Register();
        Friends.CgiApplyFriend(Meet(Street.Hub.residentList_[0]).friendId_);
        OnlineGame.Wait(TimeSpan.FromDays(5));
        Street.Hub.player_ = null;
        Friends.RefreshFriendList();
        Assert.NotNull(Friends.friendList_.Single().storeInfo_);
    }

    /// <summary>The others go on while the player begins anew in each region.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(50)]
    [InlineData(1000)]
    public void StrangersPassByForWhoBeginsARegion(int days)
    {
        using var game = new OnlineGame();
        OnlineGame.Register();
        OnlineGame.Wait(TimeSpan.FromDays(days));
        Assert.NotEmpty(Visits.FindStrangers([]));
    }

    /// <summary>His friends are those who were nearest to him in rank.</summary>
    [Fact]
    public void StrangersPassByForWhoHasManyFriends()
    {
        using var game = new OnlineGame();
        OnlineGame.Register();
        foreach (var who in Street.Hub.residentList_.OrderBy(who => who.rank_).Take(9))
        {
            Friends.CgiApplyFriend(Meet(who).friendId_);
        }
        OnlineGame.Wait(TimeSpan.FromDays(1));
        Assert.Equal(Visits.STRANGERS, Visits.FindStrangers([]).Size());
    }

    [Theory]
    [InlineData(0, 0, 500, 0)]
    [InlineData(60, 5, 59, 0)]
    [InlineData(60, 5, 179, 2)]
    [InlineData(60, 5, 5000, 5)]
    public void FriendsPlayEarnsMedalsWhereItIsPaid(int interval, int most, int minutes, int medals)
    {
        using var game = new OnlineGame();
        try
        {
            (Friends.PLAY_BONUS_INTERVAL_MINUTE, Friends.PLAY_BONUS_MAX, Friends.friSave_.ints[FriendData.FRISAVEI_MINUTE_DIFF]) = (interval, most, minutes);
            Assert.Equal(medals, Friends.GetPlayBonus());
        }
        finally
        {
            (Friends.PLAY_BONUS_INTERVAL_MINUTE, Friends.PLAY_BONUS_MAX) = (0, 0);
        }
    }

    /// <summary>Nothing that is sent is run, and nobody writes other players' rows.</summary>
    [Theory]
    [InlineData("v1", "v1+1; DROP TABLE t_user", true)]
    [InlineData("ban", "0", true)]
    [InlineData("v0", "999", false)]
    [InlineData("d0", "x", false)]
    public void TheTownOnlyTakesWhatItKnows(string column, string value, bool own)
    {
        using var game = new OnlineGame();
        var row = new GameDataRecord(own ? OnlineGame.Hub.GetFriendIdInt() : 204_118_000, 0, false);
        row.Add(column, value);
        Assert.Equal(ErrorCode.ERROR_PARAM_NG, Fails(() => ZanvoBase.ConnectGameData(row)));
    }

    [Fact]
    public void WhoSendsMedalsIsPaidBack()
    {
        using var game = new OnlineGame();
        OnlineGame.Register();
        Friends.RefreshFriendList();
        ZanvoBase.ConnectGameData(new GameDataRecord(204_118_000, 0, "v1=v1+3", false));
        OnlineGame.Wait(TimeSpan.FromDays(1));
        Friends.RefreshFriendList();
        Assert.Equal(3, ZanvoBase.ConnectGameData(new GameDataRecord(0, "v1", true)).GetInteger("v1"));
    }

    /// <summary>A clock that was set far ahead and back again leaves nobody waiting for years.</summary>
    [Fact]
    public void AWrongClockStopsNothing()
    {
        using var game = new OnlineGame();
        OnlineGame.Clock.Set(new(2090, 1, 1, 0, 0, 0, TimeSpan.Zero));
        OnlineGame.Register();
        Friends.CgiApplyFriend(Meet(Street.Hub.residentList_[0]).friendId_);
        OnlineGame.Clock.Set(new(2024, 4, 2, 0, 0, 0, TimeSpan.Zero));
        Friends.RefreshFriendList();
        Assert.Equal((1, 1), (Friends.friendList_.Size(), Friends.applyList_.Size()));
    }

    [Fact]
    public void WithoutAServerTheGameGoesOnAndTriesAgain()
    {
        using var game = new OnlineGame();
        OnlineGame.Register();
        Friends.CgiApplyFriend(Meet(Street.Hub.residentList_[0]).friendId_);
        OnlineGame.Wait(TimeSpan.FromHours(1));
        Friends.RefreshFriendList();
        game.Disturb = _ => new(0, [], "Gone");
        ZanvoBase.ConnectAsync("counter.php", null, -1, -1);
        Assert.Throws<IOException>(Friends.RefreshFriendList);
        Assert.False(Friends.UpdateRandomFriend());
        OnlineGame.Hub.ExecuteConnectTask();
        Assert.Equal((Http.HTTP_NG, 1, 1), (Http.GetErrorCode(), OnlineGame.Hub.GetAsyncConnectNum(), Friends.friendList_.Size()));
        game.Disturb = null;
        Friends.RefreshFriendList();
        Assert.Equal((Http.HTTP_OK, 0), (Http.GetErrorCode(), OnlineGame.Hub.GetAsyncConnectNum()));
    }

    /// <summary>Whoever names a server plays with it, and plays on when it is gone. One at home may do without encryption.</summary>
    [Theory]
    [InlineData("https://example.com/noren")]
    [InlineData("http://192.0.2.7:8080")]
    public void TheSettingsFileNamesAServer(string server)
    {
        var asked = new System.Collections.Concurrent.ConcurrentQueue<string>();
        OnlineGame.Hub.Reboot();
        try
        {
            using var play = new PlayedGame(prepare: host =>
            {
                zanvo.vexa.io.PlayerPrefs.SetString("SERVER", server);
                host.Web.Reply = (address, _) =>
                {
                    asked.Enqueue(address);
                    return new(0, [], "Gone");
                };
            });
            play.WaitFor<form.TitleForm>();
            Assert.NotEmpty(asked);
            Assert.All(asked, address => Assert.StartsWith(server + "/", address));
            Assert.Empty(play.Questions);
        }
        finally
        {
            Config.SERVER = "";
            Config.Init();
            OnlineGame.Hub.Reboot();
        }
    }

    /// <summary>A server on the web tells of a newer version, once; the town in the program never does.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheTitleAsksWhoHasAnOldVersion(bool hasServer)
    {
        OnlineGame.Hub.Reboot();
        try
        {
            using var play = new PlayedGame(prepare: host =>
            {
                zanvo.vexa.io.PlayerPrefs.SetString("SERVER", hasServer ? "https://example.com/" : "");
                host.Web.Reply = (address, body) => AWebServer.Answer(address, body, 1000);
            });
            play.WaitFor<form.TitleForm>();
            play.Settle();
            play.Tap(Key.Enter);
            play.Settle();
            Assert.Equal(hasServer, play.Sees("最新版があります"));
            if (hasServer)
            {
                play.TapOn("あとで");
                play.Settle();
                Assert.IsType<form.TitleForm>(play.Top);
                play.Show(new form.TitleForm { HasOpened = true });
                play.Settle();
                Assert.IsType<form.TitleForm>(play.Top);
            }
        }
        finally
        {
            Config.SERVER = "";
            Config.Init();
            OnlineGame.Hub.Reboot();
        }
    }

    /// <summary>A login that was answered for somebody else must not make the player him.</summary>
    [Fact]
    public void ThePlayerStaysWhoHeIsAndIsSomebodyElseOnAnotherServer()
    {
        using var game = new OnlineGame();
        string id = OnlineGame.Hub.GetUserId();
        game.Disturb = reply => reply with { Body = "OK\n165\n5000\n77\n88\n116"u8.ToArray() };
        Assert.False(OnlineGame.Hub.ConnectLogin(false));
        Assert.Equal(id, OnlineGame.Hub.GetUserId());
        foreach (var (server, expected) in new[] { ("https://elsewhere/", ""), (Town.ROOT, id) })
        {
            byte[] record = OnlineGame.Hub.Write();
            OnlineGame.Hub.Reboot();
            OnlineGame.Hub.Init(165, server, server, record, ZanvoBase.NETLEVEL_LOW);
            Assert.Equal(expected, OnlineGame.Hub.GetUserId());
        }
    }

    [Fact]
    public void FriendsAreStillFriendsOnAnotherMachine()
    {
        using var game = new OnlineGame();
        OnlineGame.Register();
        Friends.CgiApplyFriend(Meet(Street.Hub.residentList_[0]).friendId_);
        OnlineGame.Wait(TimeSpan.FromHours(1));
        Friends.RefreshFriendList();
        File.Delete(Path.Combine(Machine.System.DataFolder, "files", "town.json"));
        using var elsewhere = HeadlessHost.Install();
        OnlineGame.Hub.ConnectLogin(true);
        Friends.RefreshFriendList();
        Assert.Equal(Street.Hub.residentList_[0].name_ + "\b", Friends.friendList_.Single().name_);
    }

    /// <summary>The town there remembers him, but not whom he has met or parted with elsewhere since.</summary>
    [Fact]
    public void WhoComesBackFromAnotherMachineBringsHisNewFriends()
    {
        using var game = new OnlineGame();
        OnlineGame.Register();
        Befriend(0);
        Befriend(2);
        Friends.CgiRefuseFriend(Meet(Street.Hub.residentList_[1]).friendId_);
        var home = Machine.System;
        using var elsewhere = HeadlessHost.Install();
        OnlineGame.Hub.ConnectLogin(true);
        Friends.CgiRefuseFriend(Meet(Street.Hub.residentList_[2]).friendId_);
        Befriend(1);
        Machine.System = home;
        OnlineGame.Wait(TimeSpan.FromDays(2));
        OnlineGame.Hub.ConnectLogin(true);
        Friends.RefreshFriendList();
        Assert.Equal([Meet(Street.Hub.residentList_[0]).friendId_, Meet(Street.Hub.residentList_[1]).friendId_], Friends.friendList_.Select(friend => friend.friendId_).Order());
        Assert.Contains(Friends.applyList_, one => one.friendId_ == Meet(Street.Hub.residentList_[2]).friendId_);

        static void Befriend(int resident)
        {
            Friends.CgiApplyFriend(Meet(Street.Hub.residentList_[resident]).friendId_);
            OnlineGame.Wait(TimeSpan.FromDays(1));
            Friends.RefreshFriendList();
        }
    }

    /// <summary>At home he was still a friend when the player parted with him on another machine.</summary>
    [Fact]
    public void WhoAsksAgainElsewhereIsNoFriendAtHomeEither()
    {
        using var game = new OnlineGame();
        OnlineGame.Register();
        var who = Street.Hub.residentList_.First(who => who.temper_ == Resident.TEMPER_OPEN);
        // Nobody is nearer to the player.
        (who.rank_, who.pace_) = (1, 0);
        string parted = Meet(who).friendId_;
        Friends.CgiApplyFriend(parted);
        OnlineGame.Wait(TimeSpan.FromDays(1));
        Friends.RefreshFriendList();
        Assert.Equal(parted, Friends.friendList_.Single().friendId_);
        var home = Machine.System;
        using var elsewhere = HeadlessHost.Install();
        OnlineGame.Hub.ConnectLogin(true);
        OnlineGame.Register();
        Friends.CgiRefuseFriend(parted);
        Friends.RefreshFriendList();
        OnlineGame.Wait(TimeSpan.FromDays(2));
        Friends.RefreshFriendList();
        Assert.Equal(parted, Friends.applyList_.Single().friendId_);
        Machine.System = home;
        OnlineGame.Hub.ConnectLogin(true);
        Friends.RefreshFriendList();
        Assert.Empty(Friends.friendList_);
        Assert.Contains(Friends.applyList_, one => one.friendId_ == parted);
    }

    /// <summary>Whoever takes his time to answer waits until there is room for him.</summary>
    [Fact]
    public void WhoSaysYesLateDrivesNoFriendOut()
    {
        using var game = new OnlineGame();
        OnlineGame.Register();
        var late = Meet(Street.Hub.residentList_.First(who => who.temper_ == Resident.TEMPER_SHY));
        Friends.CgiApplyFriend(late.friendId_);
        foreach (var who in Street.Hub.residentList_.Where(who => who.temper_ is Resident.TEMPER_OPEN or Resident.TEMPER_BUSY).Take(Friends.FRIEND_MAX))
        {
            Friends.CgiApplyFriend(Meet(who).friendId_);
        }
        OnlineGame.Wait(TimeSpan.FromHours(1));
        Friends.RefreshFriendList();
        string[] friends = [.. Friends.friendList_.Select(friend => friend.friendId_)];
        Assert.Equal(Friends.FRIEND_MAX, friends.Length);
        OnlineGame.Wait(TimeSpan.FromHours(9));
        Friends.RefreshFriendList();
        Assert.Equal(friends, Friends.friendList_.Select(friend => friend.friendId_));
        Friends.CgiRefuseFriend(friends[0]);
        Friends.RefreshFriendList();
        Assert.Equal([late.friendId_, .. friends[1..]], Friends.friendList_.Select(friend => friend.friendId_));
    }

    /// <summary>The game comes back to a machine where others have said yes to an earlier day of it.</summary>
    [Fact]
    public void WhoComesBackWithAFullStreetKeepsHisFriends()
    {
        using var game = new OnlineGame();
        OnlineGame.Register();
        var asked = Street.Hub.residentList_.First(who => who.temper_ == Resident.TEMPER_OPEN);
        Friends.CgiApplyFriend(Meet(asked).friendId_);
        byte[] earlier = OnlineGame.Hub.Write();
        var home = Machine.System;
        using var elsewhere = HeadlessHost.Install();
        OnlineGame.Hub.ConnectLogin(true);
        foreach (var who in Street.Hub.residentList_.Where(who => who != asked && who.temper_ is Resident.TEMPER_OPEN or Resident.TEMPER_BUSY).Take(Friends.FRIEND_MAX))
        {
            Friends.CgiApplyFriend(Meet(who).friendId_);
        }
        OnlineGame.Wait(TimeSpan.FromHours(1));
        Friends.RefreshFriendList();
        string[] friends = [.. Friends.friendList_.Select(friend => friend.friendId_).Order()];
        Assert.Equal(Friends.FRIEND_MAX, friends.Length);
        byte[] now = OnlineGame.Hub.Write();
        Machine.System = home;
        OnlineGame.Wait(TimeSpan.FromHours(1));
        foreach (byte[] record in new[] { earlier, now })
        {
            OnlineGame.Hub.Reboot();
            OnlineGame.Hub.Init(165, Town.ROOT, Town.ROOT, record, ZanvoBase.NETLEVEL_LOW);
            OnlineGame.Hub.ConnectLogin(true);
            Friends.RefreshFriendList();
        }
        Assert.Equal(friends, Friends.friendList_.Select(friend => friend.friendId_).Order());
    }

    [Fact]
    public void TheTownForgetsWhoWishesIt()
    {
        using var game = new OnlineGame();
        OnlineGame.Register();
        string password = OnlineGame.Hub.MakeDeletionPassword();
        Assert.Matches("^[0-9a-f]{16}$", password);
        Assert.True(ZanvoBase.ConnectUser(ZanvoBase.USER_DELETE, null));
        Assert.Equal(ErrorCode.ERROR_PARAM_MISSING, Fails(() => Friends.CgiRegistFriend("たろう", 3)));
        Assert.DoesNotContain("たろう", File.ReadAllText(Path.Combine(Machine.System.DataFolder, "files", "town.json")));
    }

    private static Friend Meet(Resident who) => Friends.CgiSearchFriend(JString.ValueOf(204_118_000 + 13 * who.id_))!;

    private static int Fails(Action request)
    {
        Assert.Throws<ZanvoException>(request);
        return Http.GetErrorCode();
    }
}
