#nullable enable
using System.Buffers.Binary;
using System.Collections.Concurrent;
using game;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Who the player is on a server on the web, whatever he takes in from elsewhere.</summary>
public sealed class AccountTests : IDisposable
{
    private const string SERVER = "https://noren.example/";

    private readonly OnlineGame game_ = new();
    private readonly ConcurrentQueue<string> asked_ = new();

    private static ZanvoService Hub => OnlineGame.Hub;

    public void Dispose() => game_.Dispose();

    /// <summary>Old saves don't say where they come from.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AShopFromElsewhereBringsNeitherItsPlayerNorItsRequests(bool saysWhere)
    {
        string stranger = Hub.GetUserId();
        OnlineGame.Friends.SetFriendName("たろう");
        OnlineGame.Friends.friendHistory_.Add(new() { friendId_ = "204118000", state_ = Friend.STATE_FRIEND });
        ZanvoBase.ConnectAsync("https://evil.example/beacon.php?who=me", [1, 2, 3], -1, -1);
        ZanvoBase.ConnectAsync("counter.php", null, -1, -1);
        byte[] record = Hub.Write();
        if (!saysWhere)
        {
            BinaryPrimitives.WriteInt64BigEndian(record.AsSpan(1 + 4 + stranger.Length + 4 + Hub.GetFriendId().Length + 1 + 4), 0);
        }
        MoveTo(SERVER);
        var own = (Hub.GetUserId(), Hub.GetFriendId());
        Assert.NotEqual(stranger, own.Item1);

        Begin(record);
        Assert.Equal((own.Item1, false, 0), (Hub.GetUserId(), Hub.IsLogin(), Hub.GetAsyncConnectNum()));
        Assert.Equal(("たろう", 0), (OnlineGame.Friends.GetFriendName(), OnlineGame.Friends.friendHistory_.Size()));
        Assert.True(ZanvoBase.ConnectUser(ZanvoBase.USER_DELETE, null));
        Assert.Equal(own, (Hub.GetUserId(), Hub.GetFriendId()));
        Assert.All(asked_, address => Assert.StartsWith(SERVER, address));
        Assert.DoesNotContain(asked_.Select(ZanvoBase.DecodeUrl), address => address.Contains("userid=" + stranger));
    }

    /// <summary>The same player goes on, on this machine or another.</summary>
    [Fact]
    public void AShopFromTheSameServerBringsItsPlayer()
    {
        MoveTo(SERVER);
        ZanvoBase.ConnectAsync("counter.php", null, -1, -1);
        ZanvoBase.ConnectAsync("https://evil.example/beacon.php", null, -1, -1);
        var (player, record) = (Hub.GetUserId(), Hub.Write());
        Hub.Restart();
        Assert.Equal(0, Hub.GetAsyncConnectNum());
        Assert.NotEqual(player, Hub.GetUserId());
        Begin(record);
        Assert.Equal((player, 1), (Hub.GetUserId(), Hub.GetAsyncConnectNum()));
    }

    [Fact]
    public void NobodyElseIsDeleted()
    {
        MoveTo(SERVER);
        Begin(Hub.Write());
        ((HeadlessWeb)Machine.Web).Reply = (address, _) =>
        {
            asked_.Enqueue(address);
            return new(200, "OK\n165\n5000\n77\n88\n116"u8.ToArray(), "");
        };
        asked_.Clear();
        Assert.False(ZanvoBase.ConnectUser(ZanvoBase.USER_DELETE, null));
        Assert.Contains("login.php", Assert.Single(asked_));
    }

    /// <summary>Who waited a minute for the login needn't wait another one.</summary>
    [Fact]
    public void ASilentServerIsAskedOnce()
    {
        MoveTo(SERVER);
        Begin(Hub.Write());
        ((HeadlessWeb)Machine.Web).Reply = (address, _) =>
        {
            asked_.Enqueue(address);
            return new(0, [], "No reply within 60 s");
        };
        asked_.Clear();
        Assert.ThrowsAny<IOException>(() => ZanvoBase.Connect("friend/friend_get.php"));
        Assert.Single(asked_);
    }

    /// <summary>A machine where the settings name this server.</summary>
    private void MoveTo(string server)
    {
        ((HeadlessWeb)Machine.Web).Reply = (address, body) =>
        {
            asked_.Enqueue(address);
            return AWebServer.Answer(address, body, AppData.APPLI_VERSION);
        };
        Begin([], server);
        Hub.Restart();
    }

    private static void Begin(byte[] record, string server = SERVER)
    {
        Hub.Reboot();
        Hub.Init(AppData.APPLI_VERSION, server, server, record, ZanvoBase.NETLEVEL_LOW);
    }
}
