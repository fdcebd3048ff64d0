using System.Text;
using game;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

public sealed class ServicesTests : IDisposable
{
    private const string SERVER = "https://server/", NO_ANSWER = "通信を許可し電波状況<br>を確認して下さい";

    private readonly HeadlessHost host = HeadlessHost.Install();

    public void Dispose()
    {
        ZanvoBase.SetOfflineMode(true);
        ClockTime.Connect = null;
        ClockTime.SetTime(null);
        host.Dispose();
    }

    [Fact]
    public void TheHubRemembersWhoThePlayerIsAndWhatWaits()
    {
        var hub = Begin([]);
        Assert.Empty(new Hub().Write());
        hub.On(0x30001);
        for (int i = 0; i < 200; i++)
        {
            hub.AccessCounter(ZanvoBase.ACCESSCOUNT_USER, $"count{i:000}", i);
        }
        hub.Waiting.Add(new ConnectTask(SERVER + "gift.php", [1, 2], 99, 1, 2, 3));
        hub.Waiting.Add(new ConnectTask(SERVER + "news.php", null, 100, 0, 0, 0));
        byte[] record = hub.Write();

        var next = Begin(record);
        Assert.Equal(2, next.GetStartCount());
        Assert.Equal((true, false), (next.Check(1), next.Check(0x30000)));
        Assert.Equal(hub.Waiting.Select(task => (task.Url, task.Time, task.CountLimit)), next.Waiting.Select(task => (task.Url, task.Time, task.CountLimit)));
        Assert.Equal([1, 2], next.Waiting[0].Send);
        Assert.Equal("mine", next.Own);
    }

    [Fact]
    public void AnotherStartGoesOnWhereTheLastOneFailed()
    {
        ZanvoBase.SetOfflineMode(true);
        var hub = new Hub();
        Assert.Throws<InvalidOperationException>(hub.Start);
        hub = Begin([]);
        hub.Fails = true;
        Assert.Throws<IOException>(hub.Start);
        Assert.Equal((true, false, 50), (hub.IsLogin(), hub.IsStart(), hub.GetStartProgress()));
        hub.Fails = false;
        hub.Start();
        Assert.Equal((true, 100, 1), (hub.IsStart(), hub.GetStartProgress(), hub.Starts));
    }

    [Fact]
    public void AResetForgetsThePlayerOnce()
    {
        byte[] record = Begin([]).Write();
        new Hub().Reset();
        Assert.Equal(1, Begin(record).GetStartCount());
        Assert.Equal(2, Begin(record).GetStartCount());
    }

    [Fact]
    public void TheLoginTellsIdsTimeAndArguments()
    {
        ZanvoBase.SetOfflineMode(false);
        var hub = Begin([]);
        Assert.False(hub.ConnectLogin(false));
        Assert.Throws<IOException>(() => hub.ConnectLogin(true));

        var asked = new List<string>();
        host.Web.Reply = (address, _) =>
        {
            asked.Add(address);
            return new(200, Encoding.UTF8.GetBytes(address.Contains("login") ? "OK\n170\n5000\n12\n34\n7\n\n12,0x1F,abc" : "OK\n"), "");
        };
        Assert.True(hub.ConnectLogin(true));
        Assert.Equal((170, 12, 34, 7), (hub.GetLatestVersion(), hub.GetUserIdInt(), hub.GetFriendIdInt(), hub.GetPackageId()));
        Assert.Equal([12, 31, 0, 0], Enumerable.Range(0, 4).Select(hub.GetArgumentInt));
        Assert.InRange(ClockTime.GetTime(), 5000, 65_000);
        Assert.Contains(asked.Select(ZanvoBase.DecodeUrl), address => address.StartsWith(SERVER + Http.ScriptFolder + "counter.php?values=boot+1,first_boot+1&") && address.Contains("&ver=165&userid=12"));
        asked.Clear();
        hub.ConnectAccessCounter();
        Assert.Empty(asked);
    }

    [Fact]
    public void TwoRequestsThatEndAtOnceCountOnce()
    {
        ZanvoBase.SetOfflineMode(false);
        var hub = Begin([]);
        var boots = new List<int>();
        host.Web.Reply = (address, _) =>
        {
            address = ZanvoBase.DecodeUrl(address);
            if (address.Contains("counter.php"))
            {
                boots.Add(int.Parse(address.Split("boot")[1].Split(',', '&')[0].Replace("+", "")));
                if (boots.Count == 1)
                {
                    hub.ConnectAccessCounter();
                }
            }
            return new(200, Encoding.UTF8.GetBytes(address.Contains("login") ? "OK\n170\n5000\n12\n34\n7\n" : "OK\n"), "");
        };
        Assert.True(hub.ConnectLogin(true));
        hub.ConnectAccessCounter();
        Assert.Equal(1, boots.Sum());
    }

    [Theory]
    [InlineData(200, "NG\r-3\nEnough|for today", true, -3, "Enough<br>for today")]
    [InlineData(200, "NG\nStrange ", true, Http.HTTP_NG, "Strange")]
    [InlineData(200, "NG\n<h1>Oh</h1>", true, Http.HTTP_NG, "(h1)Oh(/h1)")]
    [InlineData(404, "Not found", false, Http.HTTP_NG, NO_ANSWER)]
    [InlineData(503, "<html>", true, Http.HTTP_NG, NO_ANSWER)]
    [InlineData(500, "OK\nhalf of it", true, Http.HTTP_NG, NO_ANSWER)]
    [InlineData(500, "NG\n200\nFull", true, ErrorCode.ERROR_FRIEND_FULL, "Full")]
    [InlineData(200, "O", true, Http.HTTP_NG, NO_ANSWER)]
    public void ABadReplyIsAFailureWithItsReason(int status, string reply, bool check, int code, string text)
    {
        host.Web.Reply = (_, _) => new(status, Encoding.UTF8.GetBytes(reply), "");
        Assert.ThrowsAny<Exception>(() => Http.Connect(SERVER + "x", null, check));
        Assert.Equal((code, text), (Http.GetErrorCode(), Http.GetErrorText()));
    }

    [Fact]
    public void NoServerTalksForLong()
    {
        host.Web.Reply = (_, _) => new(200, [.. "NG\n-3\n"u8, .. new byte[5_000_000].Select(_ => (byte)'x')], "");
        Assert.Throws<ZanvoException>(() => Http.Connect(SERVER + "x", null, true));
        Assert.InRange(Http.GetErrorText().Length, 1, 900);
    }

    /// <summary>Records from before the services stored anything have six empty blocks and no marks.</summary>
    [Fact]
    public void TheGamesServicesKeepTheirRecords()
    {
        var friends = MyFriend.GetInstance();
        friends.Load([]);
        Assert.False(friends.CheckRegistFriend());
        friends.SetFriendName("たろう");
        friends.newFriendList_.Add(new("12", "花", Friend.STATE_FRIEND, 30, 900));
        friends.friendHistory_.Add(new() { friendId_ = "12", minute_ = 30, state_ = Friend.STATE_FRIEND });
        friends.Load(friends.Write());
        Assert.Equal(("たろう", "花\b", 30), (friends.GetFriendName(), friends.newFriendList_.Get(0).name_, friends.friendHistory_.Get(0).minute_));

        var bonuses = MyInstall.GetInstance();
        bonuses.installList_.Add(new() { gid_ = 5, gottenTime_ = 77 });
        byte[] record = bonuses.Write();
        bonuses.installList_.Clear();
        bonuses.Load(record);
        Assert.Equal(77, bonuses.installList_.Get(0).gottenTime_);

        MyLineup.GetInstance().Load([0, 2, 0x80, 3]);
        Assert.Equal([0, 2, 0x80, 3], MyLineup.GetInstance().Write());
        MyMigration.GetInstance().Load([]);
        Assert.False(Migration.IsMigrationStarted());
    }

    [Theory]
    [InlineData("12|%E5%A4%AA%E9%83%8E|3|120|900", "太郎\b", Friend.STATE_FRIEND, 120)]
    [InlineData("34|Bob+B|1", "Bob B\b", Friend.STATE_APPLY, 0)]
    [InlineData("34", "\b", Friend.STATE_APPLY, 0)]
    public void TheServersListNamesFriends(string entry, string name, int state, int minute)
    {
        var friend = Friend.Parse(entry);
        Assert.Equal((name, state, minute), (friend.name_, friend.state_, friend.minute_));
    }

    private static Hub Begin(byte[] record)
    {
        var hub = new Hub();
        hub.Init(AppData.APPLI_VERSION, SERVER, SERVER, record, ZanvoBase.NETLEVEL_LOW);
        return hub;
    }

    private sealed class Hub : ZanvoBase
    {
        public bool Fails { get; set; }

        public int Starts { get; private set; }

        public string Own { get; private set; }

        public List<ConnectTask> Waiting => connectTaskList_;

        protected override void OnStart() => Starts += Fails ? throw new IOException() : 1;

        protected override void OnWrite(OutputStream os) => StreamUtil.WriteString(os, "mine");

        protected override void OnLoad(InputStream stream) => Own = StreamUtil.ReadString(stream);
    }
}
