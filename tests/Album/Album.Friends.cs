#nullable enable
using form;
using game;
using Noren.Host;

namespace Noren.Tests;

/// <summary>Other players: their street, their shops next door, and what they bring along.</summary>
internal static partial class Album
{
    private static Page[] Friends =>
    [
        PreparedGame.Rich.See("friend-shop", () => SubForm2.CreateFriendShop(Neighbours.Invite(0)), 40).Then("dish", Key.Up).Then("goodbye", "おわかれ"),
        PreparedGame.Rich.See("friend-shop-sea", () => SubForm2.CreateFriendShop(Neighbours.Invite(5)), 40),
        PreparedGame.Rich.See("friend-visit", () => SubForm2.CreateShowFriendDetail(Neighbours.Make(1))),
        PreparedGame.Rich.See("friend-name", () => FriendForm.CreateNameInput()),
        PreparedGame.Rich.See("friend-call", () => Screen.Of(SubForm.TYPE_CALL_SELECT_FRIEND)!.Open()),
        PreparedGame.Rich.See("friend-plot", () => Screen.Of(SubForm.TYPE_OPEN_FRIEND)!.Open(), 40).Then("news", 30),
    ];
}
