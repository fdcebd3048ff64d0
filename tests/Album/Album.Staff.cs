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
        Rich.See("clerks-dear", () =>
        {
            HeadShop.clerk_.Get(0).clerk_.salary_ = 10_400;
            return new StaffScreen(HeadShop, fromTown: true);
        }),
        Rich.See("clerks", () => new StaffScreen(HeadShop, fromTown: true)).Then("page", Key.Enter),
        Rich.See("clerks-full", () => new StaffScreen(Crowd())).Then("last", [.. Enumerable.Repeat<Deed>(Key.Right, 10)]),
        Rich.See("clerks-without-waiter", () =>
        {
            HeadShop.clerk_.First(clerk => !clerk.Job.IsCooking).Job = Job.Ramen;
            return new StaffScreen(HeadShop);
        }).Then("question", Key.Escape),
        Rich.See("clerks-all", () => new StaffListScreen()).Then("page", Key.Enter),
        Rich.See("clerks-waiting", () => new StaffScreen(floor: StaffScreen.RESTING)).Then("rain", new Deed(_ => Player.BeginRain()), 2)
            .Then("night", Night),
        Rich.See("recruit", () => new RecruitScreen()),
        Rich.See("recruit-all", () =>
        {
            Array.ForEach(Hub.clerkCreateList_, kind => kind.find_ = 0);
            return new RecruitScreen();
        }).Then("last", Key.Up),
        Rich.See("applicants", () => new StaffScreen(wanted: Hub.clerkCreateList_[2])).Then("page", Key.Enter),
        Rich.See("applicants-for-event", () =>
        {
            var bowl = Gather();
            bowl.AddParam(0, 900);
            return new StaffScreen(wanted: Hub.clerkCreateList_[2], needs: new(bowl, Clerk.EVENT_RALLY));
        }).Then("another", Key.Right).Then("page", Key.Enter),
        Opened.See("old-friends", () =>
        {
            Player.takeClerk_.Add(Hub.clerkCreateList_[4].Create());
            Player.takeClerk_.Add(Hub.clerkCreateList_[0].Create());
            Player.takeClerk_.LastElement().param_[Clerk.PARAM_COOK] = 184;
            Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, 99);
            return new StaffScreen(visitors: Player.takeClerk_);
        }).Then("page", Key.Enter).Then("too-dear", Key.Enter),
        Rich.See("masters", () => new MastersScreen(Pupil())).Then("another", Key.Down),
        Rich.See("masters-all", () =>
        {
            Array.ForEach(Hub.masterList_, master => master.find_ = 0);
            return new MastersScreen(Pupil());
        }).Then("middle", Key.Down, Key.Down, Key.Down, Key.Down).Then("last", Key.Down),
        Rich.See("skills", () => new SkillsScreen(Pupil())),
        Rich.See("training", () =>
        {
            foreach (var item in Hub.itemList_.Where(item => item.IsClerkParamUp()))
            {
                item.stockFlag_ = 0;
            }
            return new TrainAllScreen(HeadShop);
        }).Then("second", Key.Right).Then("raised", Key.Enter, 70),
        Rich.See("clerk-inspired", () => new TrainingScreen(clerk: HeadShop.clerk_.Get(0).clerk_, eventType: 1)),
        Rich.See("team", () => new EventClerksScreen(Clerk.EVENT_RALLY, Gather())).Then("members", Key.Down, Key.Enter),
        Opened.See("team-of-nobody", () =>
        {
            Player.waitingRoom_.Clear();
            return new EventClerksScreen(Clerk.EVENT_RALLY, HeadShop.menu_.Get(0));
        }, 5),
        Rich.See("team-swap", () =>
        {
            Gather();
            return new SwapScreen(Player.waitingRoom_.Get(0));
        }),
        Rich.See("team-swap-event", () => new SwapScreen(Player.waitingRoom_.Get(0), new(Gather(), Clerk.EVENT_RALLY))),
    ];

    /// <summary>A shop in which there is somebody for everything, and some are tired or shine.</summary>
    private static StoreInfo Crowd()
    {
        var shop = HeadShop;
        // As many as work in the largest shop.
        for (int i = 0; shop.clerk_.Size() < Hub.storeDataList_.Max(kind => kind.clerkNum_); i++)
        {
            shop.AddClerk(Hub.clerkCreateList_[i % 3].Create(), false).Job = Job.All[i % Job.All.Length];
        }
        shop.clerk_.Get(1).physical_ /= 3;
        shop.clerk_.Get(2).AddAura();
        shop.clerk_.Get(4).physical_ /= 10;
        return shop;
    }

    /// <summary>Somebody who has learned for a while.</summary>
    private static Clerk Pupil()
    {
        var clerk = HeadShop.clerk_.Get(1).clerk_;
        clerk.BecomePupil(Hub.masterList_[1]);
        clerk.AddBaseExp(40_000);
        return clerk;
    }

    /// <summary>Two clerks for an event, and the bowl that they cook.</summary>
    private static RamenRecipe Gather()
    {
        Player.state_[Player.STATE_EVENT_HUMAN].Set(3);
        Player.waitingRoom_.Get(0).event_[Clerk.EVENT_RALLY] = Player.waitingRoom_.Get(2).event_[Clerk.EVENT_RALLY] = 0;
        return HeadShop.menu_.Get(1);
    }
}
