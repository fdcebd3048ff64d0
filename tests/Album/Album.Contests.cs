#nullable enable
using data;
using form;
using game;
using Noren.Host;

namespace Noren.Tests;

/// <summary>Entering events, and rallies.</summary>
internal static partial class Album
{
    private static Page[] Contests =>
    [
        PreparedGame.Rich.See("entry", () => new EntryScreen(new RallyEntry(Enter(0)))).Then("bowls", Key.Left, Key.Enter),
        PreparedGame.Rich.See("entry-board", () => new EntryScreen(new BoardEntry(Hub.sugorokuMapList_[0]))),
        PreparedGame.Rich.See("rally-choice", OpenRallies).Then("second", Key.Down, 4).Then("third", Key.Down, 4),
        PreparedGame.Rich.See("rally-lost", () => new RallyRetryScreen(Enter(1))),
        PreparedGame.Rich.See("rally-lost-charge", () =>
        {
            Rank.strategyCharge_!.data_[0].getNum_ = 1;
            return new RallyRetryScreen(Enter(1));
        }).Then("sheet", Key.Down, Key.Enter),
        PreparedGame.Rich.See("rally", () => RallyScreen.Of(Enter(0))).Then("crowd", 600).Then("command", Key.D1, 8)
            .Then("secret", 360).Then("judgement", 270).Then("result", 200)
            .Then("experience", Key.Enter, 40).Then("growth", Until(SubForm.TYPE_USE_ITEM_CLERK_EVENT), 60).Then("prize", Until(SubForm.TYPE_GET_EVENT), 30),
    ];

    /// <summary>Closes one screen after the other until that one is open.</summary>
    private static Deed Until(int type) => new(play =>
    {
        for (int i = 0; i < 50 && (play.Top as SubForm)?.type_ != type; i++)
        {
            play.Tap(Key.Enter);
            play.Settle();
        }
    });

    private static SubForm OpenRallies()
    {
        Array.ForEach([0, 2, 3], rally => Enter(rally));
        return new(SubForm.TYPE_RALLY_SELECT);
    }

    /// <summary>The rally is open, with a good bowl and three cooks for it.</summary>
    private static RallyData Enter(int rally)
    {
        var bowl = Player.ramenRecipe_.Get(0);
        for (int value = 0; value < RamenRecipe.PARAM_LIST.Length; value++)
        {
            bowl.AddParam(value, 160);
        }
        Player.SetEventRecipe(Clerk.EVENT_RALLY, bowl);
        foreach (var cook in Player.waitingRoom_.Take(3))
        {
            cook.event_[Clerk.EVENT_RALLY] = 0;
        }
        Hub.rallyList_[rally].Find();
        return Hub.rallyList_[rally];
    }
}
