using game;

namespace Noren.Tests;

internal sealed partial class RegionRun
{
    private const int MOST_BOOSTS = 4;

    /// <summary>Holds a festival with his best bowl for it, first one that he hasn't won. The shop goes on meanwhile.</summary>
    private void HoldFestival()
    {
        if (Player.fes_ != null || Player.sugoroku_ != null || Player.fesReceiptTime_.Get() <= 0
            || FestivalPlan.Listed.Where(one => one.rank_ <= Player.GetStaminaRank()).MinBy(one => one.winNum_) is not { } festival || !FindTeam())
        {
            return;
        }
        var plan = new FestivalPlan(festival);
        var entry = new FestivalEntry(festival, FestivalPlan.Own);
        entry.Bowl = entry.RankBowls()[0].Entry.Recipe;
        while (FestivalPlan.Stalls.Size() < Fes.FES_MAX_TEAM && FestivalPartners.GetCandidates() is [var partner, ..])
        {
            FestivalPlan.Stalls.Add(partner);
        }
        FestivalPlan.TimeTable.RemoveAllElements();
        foreach (var boost in FestivalPlan.GetFesData().Where(boost => boost.GetCost() < Spare / 10).OrderByDescending(boost => boost.GetCost()).Take(MOST_BOOSTS))
        {
            FestivalPlan.Put(FestivalPlan.TimeTable.Size(), boost);
        }
        if (plan.FindObstacle() == FestivalObstacle.None)
        {
            plan.Open();
            Ponder(THINKS);
        }
    }
}
