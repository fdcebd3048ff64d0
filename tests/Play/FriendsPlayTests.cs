#nullable enable
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Meeting somebody and becoming neighbours, as a player does it, in the real window.</summary>
public sealed class FriendsPlayTests : IDisposable
{
    private const int DAY = 86_400_000;

    private readonly PlayedGame play = new(window: true, width: 640);

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    private static FriendData Friends => FriendData.GetInstance();

    public void Dispose() => play.Dispose();

    [WindowFact]
    public void AStrangerIsMetBecomesAFriendIsVisitedAndComesToSellNextDoor()
    {
        Entrants.Prepare(play);
        Neighbours.LetThemTalk();
        Player.EventFlagOn(Player.FLAG_INVITATION_FRIEND);

        // A name first, then the street with nobody in it.
        Open("フレンド");
        play.TapOn("ここをタッチ");
        play.Settle();
        play.Type("のぞみ");
        Press("決定");
        Press("規約に同意して進む");
        Listen("FriendsScreen");
        Assert.Equal("のぞみ", Friends.GetFriendName().TrimEnd('\b'));
        Press("さがす");
        Press("とおりかかった人に会う");
        Press("申請する");
        Assert.True(play.Sees("申請しました"), string.Join(" | ", play.Texts));
        Press(Key.Enter);
        Press(Key.Escape);
        Press(Key.Escape);

        // The next day there is an answer.
        play.Host.Clock.Turn(DAY);
        Listen();
        Open("フレンド");
        Listen("FriendsScreen");
        var friend = Friends.friendList_.Single();
        play.TapOn(friend.name_.TrimEnd('\b'));
        Press("見にいく");
        Assert.Equal(SubForm.TYPE_SHOW_FRIEND_DETAIL, play.TopWindow.type_);
        Press("お品書き");
        Press(Key.Escape);
        Press(Key.Escape);
        int stamina = Player.GetStamina();
        Press("よぶ");
        Assert.Equal(stamina - SubForm2.GetCallRandomStaminaCost(), Player.GetStamina());
        var shop = Visits.GuestShop!;
        Assert.Equal(friend.friendId_, $"{shop.Friend.friendID_.Get()}");
        Listen();

        // He sells next door, is thanked, gives something back and goes home.
        Press("おとなり");
        int price = Visits.GetGoods(shop)[0].GetShopBuyPrice();
        long money = Player.GetMoney();
        Press(Area.Sum(price));
        Press(Area.Sum(price));
        Assert.Equal(money - price, Player.GetMoney());
        int medals = Player.GetMedalNum();
        Press("＋");
        Press("メダルをおくる");
        Listen("FriendShopScreen");
        Assert.Equal(medals - 1, Player.GetMedalNum());
        Press(Key.Escape);
        shop.Friend.escapeTime_.Set(1);
        for (int i = 0; i < 3; i++)
        {
            play.Host.Clock.Turn(1100);
            play.Step(2);
        }
        Listen();
        Assert.True(shop.IsClosed && Visits.Guest == null);
    }

    [WindowFact]
    public void WhoeverCallsForOthersMeetsSomebodyNewAmongAsMany()
    {
        Entrants.Prepare(play);
        Neighbours.Befriend(play.Host.Clock, 0);
        play.Open(new StrangersScreen());
        Neighbours.WaitForPost(play);
        for (int i = 0; i < 3; i++)
        {
            int[] met = Ids();
            Press("ほかの人をよぶ");
            Assert.DoesNotContain(Ids()[0], met);
            Assert.Equal(met.Length, Ids().Length);
        }

        static int[] Ids() => [.. Hub.friendList_.Select(stranger => stranger.friendID_.Get())];
    }

    private void Open(string row)
    {
        Press(Key.M);
        Press("経営");
        Press(row);
    }

    private void Press(string text)
    {
        play.TapOn(text);
        Neighbours.WaitForPost(play);
    }

    private void Press(Key key)
    {
        play.Tap(key);
        Neighbours.WaitForPost(play);
    }

    /// <summary>Hears out everybody until a screen is there again.</summary>
    private void Listen(string screen = nameof(GameForm))
    {
        for (int i = 0; i < 30; i++)
        {
            Neighbours.WaitForPost(play);
            play.Pass(screen == nameof(GameForm) ? 40 : 0);
            if ((play.Top is SubForm { Screen: { } open } ? open.GetType() : play.Top.GetType()).Name == screen)
            {
                return;
            }
            play.Tap(Key.Enter);
        }
        Assert.Fail($"{play.Top} stays: {string.Join(" | ", play.Texts)}");
    }
}
