#nullable enable
using System.Diagnostics;
using game;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>Whatever a server answers: the game refuses it or makes something harmless of it.</summary>
public sealed class StrangeReplyTests
{
    private const int ROUNDS = 80;

    /// <summary>A strange reply may cost so much time and memory.</summary>
    private const long MEMORY = 256 << 20;

    private static readonly (string Name, Action<OnlineGame> Ask)[] requests_ =
    [
        ("login", _ => OnlineGame.Hub.ConnectLogin(true)),
        ("time", _ => OnlineGame.Hub.ConnectTime()),
        ("version", _ => OnlineGame.Hub.ConnectVersion()),
        ("friends", _ => OnlineGame.Friends.RefreshFriendList()),
        ("search", _ => OnlineGame.Friends.CgiSearchFriend("204118000")),
        ("propose", _ => OnlineGame.Friends.UpdateRandomFriend()),
        ("numbers", _ => ZanvoBase.ConnectGameDataNumbers(null)),
        ("rows", _ => ZanvoBase.ConnectGameDataSearch("friendid, number, v0", null, null, "v0", 7, 1, 17, "5,5", 2)),
        ("ranking", _ => ZanvoBase.ConnectGameDataRanking(1, "v0,t_user.name", null, "v0", "9", true, null)),
        ("visit", Visit),
        ("points", _ => Scores.Register(5000)),
        ("list of points", _ => Scores.GetPage(Scores.ALL, Scores.OWN)),
    ];

    /// <summary>How many strange strangers were good enough to come.</summary>
    private static int visits_;

    public static TheoryData<int> Requests => [.. Enumerable.Range(0, requests_.Length)];

    [Theory]
    [MemberData(nameof(Requests))]
    public void NoReplyEndsTheProgram(int number)
    {
        using var game = new OnlineGame();
        OnlineGame.Register();
        OnlineGame.Friends.CgiApplyFriend("204118000");
        OnlineGame.Wait(TimeSpan.FromHours(1));
        OnlineGame.Friends.RefreshFriendList();
        var random = new Random(number);
        for (int round = 0; round < ROUNDS; round++)
        {
            int kind = round;
            game.Disturb = reply => Break(reply, kind, random);
            long before = GC.GetAllocatedBytesForCurrentThread();
            var watch = Stopwatch.StartNew();
            try
            {
                requests_[number].Ask(game);
            }
            catch (Exception e) when (e is IOException or ZanvoException or FormatException or OverflowException or ArgumentException or InvalidDataException)
            {
                // Refused.
            }
            Assert.True(watch.Elapsed < TimeSpan.FromSeconds(10), $"{requests_[number].Name} took {watch.Elapsed} in round {round}");
            Assert.True(GC.GetAllocatedBytesForCurrentThread() - before < MEMORY, $"{requests_[number].Name} took too much memory in round {round}");
            KeepAndLoad(OnlineGame.Friends);
        }
        game.Disturb = null;
        OnlineGame.Friends.RefreshFriendList();
        Assert.NotEmpty(OnlineGame.Friends.friendList_);
        Assert.True(requests_[number].Ask != Visit || visits_ > 0);
    }

    /// <summary>Whatever a server's clock says, the game can tell the day, and some days more.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(253_370_764_799_999)]
    [InlineData(253_402_300_799_000)]
    [InlineData(long.MaxValue)]
    public void NoClockIsTooWrong(long time)
    {
        using var game = new OnlineGame();
        game.Disturb = _ => new(200, System.Text.Encoding.UTF8.GetBytes($"OK\n{time}"), "");
        try
        {
            OnlineGame.Hub.ConnectTime();
            ClockTime.SetTime(time);
        }
        catch (IOException)
        {
            // Refused.
        }
        Assert.Equal(8, AppData.GetInstance().GetCalendar2(ClockTime.GetTime() + 7 * 86_400_000L).Length);
    }

    [Fact]
    public void NobodyHasMoreFriendsThanAreAllowed()
    {
        using var game = new OnlineGame();
        OnlineGame.Register();
        game.Disturb = _ => new(200, System.Text.Encoding.UTF8.GetBytes("OK\n" + string.Join(',', Enumerable.Range(1, 150).Select(id => $"{id}|Ken|3|5|1"))), "");
        Assert.Equal(OnlineGame.Friends.FRIEND_MAX, OnlineGame.Friends.CgiGetFriendList().Size());
    }

    /// <summary>A stranger comes to town with whatever arrived of him, and goes into the save.</summary>
    private static void Visit(OnlineGame game)
    {
        var row = ZanvoBase.ConnectGameData(new GameDataRecord(204_118_000 + 13 * 3, 0, "v0,d0,d1,login,t_user.name", true));
        if (FriendInfo.Receive(row, row.GetString("t_user.name"), 0) is not { } guest)
        {
            return;
        }
        guest.info_ = new();
        guest.info_.Load(row.GetData("d1") ?? throw new IOException());
        var map = game.Street.Map;
        map.BuildFriendStore(guest);
        guest.info_.Draw(Image.CreateImage(240, 240).GetGraphics(), 0, 0);
        var shop = guest.info_.ToStoreInfo();
        Assert.All(shop.menu_, bowl => Assert.InRange(bowl.GetSalePrice(), 1, 1_000_000));
        if (map.stores_.Size() == 2)
        {
            for (int step = 0; step < 20; step++)
            {
                map.stores_.ElementAt(1).Process();
            }
            SaveAndLoad(map);
            map.DestructStore(map.stores_.ElementAt(1).GetParentChip());
        }
        var os = new ByteArrayOutputStream();
        guest.Save(os);
        new FriendInfo().Load(new ByteArrayInputStream(os.ToByteArray()));
        visits_++;
    }

    private static void SaveAndLoad(ShopMap map)
    {
        var saved = new ByteArrayOutputStream();
        map.Save(saved);
        var loaded = new ShopMap();
        loaded.Load(new ByteArrayInputStream(saved.ToByteArray()));
        loaded.LoadFinal();
        loaded.UpdataMapInfo();
        Assert.Equal(2, loaded.stores_.Size());
    }

    private static void KeepAndLoad(FriendData friends) => friends.Load(friends.Write());

    /// <summary>Cuts a reply off, changes some of it, claims enormous lengths, repeats it, or answers something else.</summary>
    private static WebReply Break(WebReply reply, int kind, Random random)
    {
        byte[] body = [.. reply.Body];
        switch (kind % 8)
        {
            case 0:
                return reply with { Body = body[..random.Next(body.Length)] };
            case 1:
                return reply with { Body = [.. body, .. body] };
            case 2:
                return new(random.Next(100, 600), "<html>Not here</html>"u8.ToArray(), "");
            case 3:
                return new(0, [], "Lost");
            case 4 when body.Length > 7:
                int at = random.Next(3, body.Length - 3);
                new byte[] { 0x7F, 0xFF, 0xFF, 0xFF }.CopyTo(body, at);
                break;
            default:
                for (int i = random.Next(1, 12); i > 0 && body.Length > 3; i--)
                {
                    body[random.Next(3, body.Length)] = (byte)random.Next(256);
                }
                break;
        }
        return reply with { Body = body };
    }
}
