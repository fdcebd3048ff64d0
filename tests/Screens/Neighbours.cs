#nullable enable
using data;
using game;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>Other players as the tests need them: each runs a shop like the player's, with a name and looks of his own.</summary>
internal static class Neighbours
{
    private static readonly (string Name, string Shop, int Rank, int HoursAgo)[] people_ =
    [
        ("ミカ", "しろくま軒", 9, 0), ("ナミ", "やしの木ラーメン", 12, 1), ("ゴロー", "どんどん亭", 8, 7), ("アオイ", "ふうせん屋", 5, 3), ("テツ", "赤のれん", 14, 20),
        ("ウメ", "梅の庵", 21, 50), ("リク", "あめだま食堂", 3, 220),
    ];

    private static AppData Hub => AppData.GetInstance();

    public static int Count => people_.Length;

    /// <summary>Somebody with his shop as it stands at home.</summary>
    public static FriendInfo Make(int number)
    {
        var (name, shop, rank, hours) = people_[number];
        var info = new FriendInfo();
        info.LoadReceiveData(FriendInfo.CreateSendData(Hub.player_));
        int[] heads = PartsOf(Avatar.TYPE_HEAD), bodies = PartsOf(Avatar.TYPE_BODY);
        (info.name_, info.storeName_, info.rank_, info.loginTime_) = (name, shop, rank, ClockTime.GetTime() / 1000 - 3600 * hours);
        (info.avater_, info.prefecture_) = ([heads[7 * number % heads.Length], bodies[5 * number % bodies.Length], -1], (number + 4) % Hub.prefectureList_.Length);
        info.friendID_.Set(204_118_000 + 13 * number);
        info.info_ = NetStoreData.Create(Hub.player_.GetMainShopInfo());
        return info;
    }

    /// <summary>Opens somebody's shop on the free plot, as if he had been invited.</summary>
    public static StoreInfo Invite(int number)
    {
        Hub.player_.EventFlagOn(Player.FLAG_INVITATION_FRIEND);
        LetThemTalk();
        Assert.True(Visits.Open(Make(number), 0));
        return Visits.GuestShop!;
    }

    /// <summary>Guests greet and say goodbye, even where all lessons are over.</summary>
    public static void LetThemTalk()
    {
        foreach (int words in FixEvent.INVITATION_FRIEND.Concat(FixEvent.ESCAPE_FRIEND).Concat(FixEvent.FORCE_RETURN_FRIEND))
        {
            Hub.eventList_[words].oneLimit_ = 1;
        }
    }

    /// <summary>Gives the player a name and some friends among those who live in the game; others have asked or have just come by.</summary>
    public static void Befriend(HeadlessClock clock, int friends)
    {
        var data = FriendData.GetInstance();
        data.Load([]);
        Hub.friendList_ = new();
        ZanvoBase.GetInstance().ConnectLogin(true);
        data.SetFriendName("のぞみ");
        data.CgiRegistFriend("のぞみ", 0);
        ZanvoBase.ConnectGameData(Visits.DescribeMyShop()!);
        for (int number = 0; number < friends; number++)
        {
            data.CgiApplyFriend(JString.ValueOf(204_118_000 + 13 * number));
        }
        clock.Turn(3 * 86_400_000L);
        data.CgiGetFriendList();
        data.friSave_.ints[FriendData.FRISAVEI_FLAG] |= FriendData.FRISAVE_FLAG_ABOUT_FRIEND;
        Hub.player_.EventFlagOn(Player.FLAG_INVITATION_FRIEND);
    }

    /// <summary>Plays on until the server has answered.</summary>
    public static void WaitForPost(PlayedGame play)
    {
        play.Pass(10);
        play.Settle();
    }

    private static int[] PartsOf(int type) => [.. Hub.avatarList_.Where(part => part.type_ == type).Select(part => part.id_)];
}
