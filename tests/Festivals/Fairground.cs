#nullable enable
using data;
using game;
using main;

namespace Noren.Tests;

/// <summary>A festival's ground in a region with regulars, a good bowl, two cooks and three partners.</summary>
internal static class Fairground
{
    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    /// <param name="bowl">What the player sells there; it becomes better.</param>
    public static FestivalPlan Prepare(RamenRecipe bowl, int festival = 0)
    {
        foreach (int[] guest in Player.GetPrefecture().customer_)
        {
            Hub.customerList_[guest[Prefecture.CUS_INDEX]].regularCount_ = 10_000;
        }
        for (int value = 0; value < RamenRecipe.PARAM_LIST.Length; value++)
        {
            bowl.AddParam(value, 100);
        }
        Player.eventRecipe_[Clerk.EVENT_FES] = bowl;
        foreach (var cook in Player.waitingRoom_.Take(2))
        {
            (cook.param_, cook.event_[Clerk.EVENT_FES]) = ([9999, 9999, 9999], 0);
        }
        Player.state_[Player.STATE_EVENT_HUMAN].Set(2);
        Player.stamina_[PlayerBase.STAMINA_RANK] = 30;
        // Enough for whichever partners come by.
        Player.stamina_[PlayerBase.STAMINA_NOW] = Player.GetStaminaMax();
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 100_000);
        Hub.fesDataList_[festival].Find();
        Player.fesReceiptTime_.Set(100);
        var plan = new FestivalPlan(Hub.fesDataList_[festival]);
        while (FestivalPlan.Stalls.Size() < Fes.FES_MAX_TEAM)
        {
            FestivalPlan.Stalls.Add(FestivalPartners.GetCandidates()[0]);
        }
        return plan;
    }

    /// <summary>Puts the first levels of some kinds of boosts on the time table.</summary>
    public static void Plan(params int[] kinds)
    {
        foreach (int kind in kinds)
        {
            FestivalPlan.Put(FestivalPlan.TimeTable.Size(), Hub.fesEvent_[kind].GetData(0));
        }
    }
}
