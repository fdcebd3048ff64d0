using data;
using game;

namespace Noren.Tests;

internal sealed partial class RegionRun
{
    /// <summary>Medals that he keeps for people, those from which on he thinks of more rank points, and of granny's machine.</summary>
    private const int MEDALS_KEPT = 8, MEDALS_TO_SPARE = 30, MEDALS_FOR_PLAY = 20, SCROLLS_AT_ONCE = 3;

    /// <summary>Somebody plays for an evening, and goes on the next one. Both in seconds.</summary>
    private const double EVENING = 90 * 60, NIGHT = 22 * 60 * 60;

    private double evenings_;

    /// <summary>The cheapest plan that he has the money, but not the points for.</summary>
    private static InvestBuild Dream => Region.invests_.Where(plan => plan.isListup() && !plan.IsExe() && plan.GetCostData().GetCostMoney() < Player.GetMoney() - SAVINGS
        && plan.GetCostData().GetCostPoint() > Player.GetResearchPoint()).MinBy(plan => plan.GetCostData().GetCostPoint());

    /// <summary>Takes somebody up a level.</summary>
    private static ItemData Scroll => Hub.itemList_.First(item => item is { mainType_: ItemData.MAIN_TYPE_CLERK, subType_: ItemData.CLERK_TYPE_LV_UP });

    private static bool HasRoomForPlans => Region.invests_.Count(one => one.IsExe()) < Player.state_[Player.STATE_INVEST_NUM].Get();

    /// <summary>Medals that nobody needs become points for a plan, or for the next rank's bonus.</summary>
    private static void SpendMedals()
    {
        var points = MedalItem.GetPointItem();
        while (HasRoomForPlans && Dream is { } plan && plan.GetCostData().GetCostPoint() <= Player.GetResearchPointMax() && TryBuy(points, MEDALS_KEPT))
        {
        }
        while (TryBuy(MedalItem.rankBonus_, MEDALS_TO_SPARE))
        {
            ItemData.rankBonus_.Add(-1);
            Player.rankUpBonusPoint_.Add(1);
        }
    }

    private static bool TryBuy(MedalItem good, int kept)
    {
        bool buys = good.IsListUp() && Player.GetMedalNum() - good.GetPrice() >= kept && MedalTrade.FindObstacle(good, 1) == null;
        if (buys)
        {
            MedalTrade.Buy(good, 1);
        }
        return buys;
    }

    /// <summary>Whoever has medals left needn't wait until he is rested.</summary>
    private static void Refresh()
    {
        if (Player.GetStamina() < Player.GetStaminaMax() / 2 && Player.GetMedalNum() - MedalTrade.StrengthPrice >= MEDALS_KEPT)
        {
            Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, -MedalTrade.StrengthPrice);
            Player.UseStamina(-Player.GetStaminaMax());
        }
    }

    /// <summary>After an evening comes a night, in which plans go on and he sleeps.</summary>
    private void Sleep()
    {
        if (diary_.Seconds - evenings_ > EVENING)
        {
            evenings_ = diary_.Seconds;
            play_.Host.Clock.Turn((long)(NIGHT * 1000));
            play_.Step(4);
            owner_.Answer();
        }
    }
}
