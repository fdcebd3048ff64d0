#nullable enable
using form;
using game;
using Noren.Host;
using static Noren.Tests.PreparedGame;

namespace Noren.Tests;

/// <summary>Clerks: their lists, jobs, training and teams.</summary>
internal static partial class Album
{
    private static Page[] Staff =>
    [
        Rich.See("clerks", () => SubForm.CreateClerkList(HeadShop, true)).Then("clerk", Key.Enter),
        Rich.See("clerks-all", SubForm.CreateCreakAllList),
        Rich.See("clerks-waiting", () => SubForm.CreateWaitingRoom(false, true)),
        Rich.See("clerks-assign", () => new SubForm2(SubForm.TYPE_CLERK_LIST) { mode_ = SubForm.CLERK_LIST_ASSIGN, storeInfo_ = HeadShop }).Then("second-tab", Key.Right),
        Rich.See("recruit", () => SubForm2.CreateEmploymentRecruit(null, -1)).Then("applicants", Key.Enter),
        Rich.See("clerk-commands", () => SubForm2.CreateSelectClerkMode(HeadShop, true)),
        Rich.See("training", () =>
        {
            foreach (var item in Hub.itemList_.Where(item => item.IsClerkParamUp()))
            {
                item.stockFlag_ = 0;
            }
            return SubForm2.CreateUseClerkItem(HeadShop);
        }).Then("second", Key.Right).Then("raised", Key.Enter, 70),
        Rich.See("clerk-inspired", () => SubForm.CreateEventClerkParamUp(HeadShop.clerk_.Get(0).clerk_, 1)).Then("raised", Key.Enter),
        Rich.See("team", () => SubForm2.CreateClerkEventTypeList(Clerk.EVENT_RALLY, Gather())).Then("members", Key.Down, Key.Enter),
        Rich.See("team-swap", () =>
        {
            Gather();
            return SubForm2.CreateEventChangeList(Player.waitingRoom_.Get(0), HeadShop.menu_.Get(1), Clerk.EVENT_RALLY);
        }),
    ];

    /// <summary>Two clerks for an event, and the bowl that they cook.</summary>
    private static RamenRecipe Gather()
    {
        Player.state_[Player.STATE_EVENT_HUMAN].Set(3);
        Player.waitingRoom_.Get(0).event_[Clerk.EVENT_RALLY] = Player.waitingRoom_.Get(2).event_[Clerk.EVENT_RALLY] = 0;
        return HeadShop.menu_.Get(1);
    }
}
