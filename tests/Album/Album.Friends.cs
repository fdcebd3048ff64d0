#nullable enable
using form;
using game;
using Noren.Host;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Other players: their street, their shops next door, and what they bring along.</summary>
internal static partial class Album
{
    /// <summary>Waits for the post.</summary>
    private static readonly Deed post_ = new(Neighbours.WaitForPost);

    private static Page[] Friends =>
    [
        PreparedGame.Rich.See("friends", () => Meet(7), 10).Then("here", post_).Then("next", Key.Right).Then("requests", "申請").Then("search", "さがす").Then("found", "とおりかかった人に会う", post_).Then("ranking", "ランキング", post_).Then("points", "今週と歴代", post_).Then("points-ever", "歴代", post_),
        PreparedGame.Rich.See("friends-server", MeetOnTheWeb, 10).Then("search", post_, "さがす").Then("applied", "とおりかかった人に会う", post_, "申請する", post_).Then("left", LeaveTheWeb),
        PreparedGame.Rich.See("strangers", () => Meet(0) is var _ ? Screen.Of(SubForm.TYPE_RANDOM_FRIEND_LIST)!.Open() : null, 10).Then("here", post_),
        PreparedGame.Rich.See("friend-shop", () => SubForm2.CreateFriendShop(Neighbours.Invite(0)), 40).Then("dish", Key.Up).Then("goodbye", "おわかれ"),
        PreparedGame.Rich.See("friend-shop-sea", () => SubForm2.CreateFriendShop(Neighbours.Invite(5)), 40),
        PreparedGame.Rich.See("friend-guest", () => Guest(0), 30).Then("bonus", Key.Escape, 20).Then("town", Key.Enter, 20),
        PreparedGame.Rich.See("friend-guest-second", () => Guest(1), 30),
        PreparedGame.Rich.See("friend-visit", () => SubForm2.CreateShowFriendDetail(Neighbours.Make(1))),
        PreparedGame.Rich.See("friend-name", () => FriendForm.CreateNameInput()),
        PreparedGame.Rich.See("friend-call", () => Meet(0) is var _ ? Screen.Of(SubForm.TYPE_CALL_SELECT_FRIEND)!.Open() : null, 10).Then("here", post_),
        PreparedGame.Rich.See("friend-plot", () => Screen.Of(SubForm.TYPE_OPEN_FRIEND)!.Open(), 40).Then("news", 30),
    ];

    /// <summary>The next page is at home again.</summary>
    private static Deed LeaveTheWeb => new(_ => ZanvoBase.GetInstance().Reboot());

    private static SubForm MeetOnTheWeb()
    {
        AWebServer.Name();
        return Meet(2);
    }

    private static SubForm Meet(int friends)
    {
        Neighbours.Befriend((HeadlessClock)Machine.Clock, friends);
        return FriendForm.GetCurrentForm();
    }

    /// <summary>One of those who live in the game opens his shop next door.</summary>
    private static SubForm Guest(int number)
    {
        Neighbours.Befriend((HeadlessClock)Machine.Clock, 0);
        var who = Visits.FindStrangers([]).Get(number);
        Visits.LoadShop(who);
        Visits.Open(who, 0);
        return SubForm2.CreateFriendShop(Visits.GuestShop!);
    }
}
