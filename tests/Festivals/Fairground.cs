#nullable enable
using data;
using ext.util;
using game;

namespace Noren.Tests;

/// <summary>A festival's ground in a region full of regulars, a good bowl, two cooks and three partners.</summary>
internal static class Fairground
{
    public static FestivalPlan Prepare(World world, int festival = 0)
    {
        var (hub, player) = (world.Hub, world.Player);
        world.Shop.SoupCharge();
        foreach (Prefecture place in hub.prefectureList_)
        {
            place.find_ = 0;
            Array.Fill(place.customerFind_, (sbyte)0);
        }
        foreach (int[] guest in player.GetPrefecture().customer_)
        {
            hub.customerList_[guest[Prefecture.CUS_INDEX]].regularCount_ = 10_000;
        }
        var bowl = world.Cook(0, 0, 0, 1);
        for (int value = 0; value < RamenRecipe.PARAM_LIST.Length; value++)
        {
            bowl.AddParam(value, 100);
        }
        player.ramenRecipe_.Add(bowl);
        player.eventRecipe_[Clerk.EVENT_FES] = bowl;
        for (int i = 0; i < 2; i++)
        {
            player.waitingRoom_.Add(new Clerk { name_ = "祭り", param_ = [9999, 9999, 9999], event_ = [1, 0, 1] });
        }
        player.state_[Player.STATE_EVENT_HUMAN].Set(2);
        player.stamina_[PlayerBase.STAMINA_RANK] = 30;
        player.AddMoney(Player.MONEY_TYPE_OTHER, 100_000);
        hub.fesDataList_[festival].Find();
        player.fesReceiptTime_.Set(100);
        var plan = new FestivalPlan(hub.fesDataList_[festival]);
        while (FestivalPlan.Stalls.Size() < Fes.FES_MAX_TEAM)
        {
            FestivalPlan.Stalls.Add(FestivalPartners.GetCandidates()[0]);
        }
        return plan;
    }

    /// <summary>Puts the first levels of some kinds of boosts on the time table.</summary>
    public static void Plan(World world, params int[] kinds)
    {
        foreach (int kind in kinds)
        {
            FestivalPlan.Put(FestivalPlan.TimeTable.Size(), world.Hub.fesEvent_[kind].GetData(0));
        }
    }
}
