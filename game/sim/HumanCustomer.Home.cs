namespace game;

/// <summary>What comes after a visit: money, exercise, curiosity, another shop, or the way home.</summary>
public partial class HumanCustomer
{
    /// <summary>The interest lost with each reason to leave.</summary>
    private static readonly int[] INTEREST_LOSS = [0, 50, 100, 25, 0];

    /// <summary>How likely a guest is to visit one more building, by its steps of interest.</summary>
    private static readonly int[] CURIOSITY = [75, 75, 50, 25];

    protected override bool Work(int[] command)
    {
        switch (command[0])
        {
            case SCR_STORE_VISIT_QUEUE_WAIT:
                return WaitInQueue(new(command));
            case SCR_GO_HOME_CUSTOMER:
                GoHomeCustomer(GO_HOME_STATE_EAT_END);
                return false;
            case SCR_EAT_ORDER:
                return Eat(new(command));
            case SCR_VISIT_BUILD:
                return UseBuild(new(command));
            case SCR_VISIT_BUILD_QUEUE:
                return WaitAtBuild();
            case SCR_EAT_SIDE_MENU:
                return EatSideMenu(new(command));
            default:
                return false;
        }
    }

    public void ForceGoHome() => GoHomeCustomer(GO_HOME_STATE_FORCE_END);

    protected override void BeginAnew() => ForceGoHome();

    public void StoreLineWaitOver() => GoHomeCustomer(GO_HOME_STATE_LINE_OVER);

    /// <summary>Leaves whatever the guest is doing and chooses where to go next.</summary>
    /// <param name="state">The reason, one of <c>GO_HOME_STATE_</c>.</param>
    public void GoHomeCustomer(int state)
    {
        GetVisitBuildChip()?.Building.ClearVisiterInfo();
        (inShopFlag_, reviewEatEnd_) = (1, 0);
        ClearVisitStore();
        ClearVisitBuild();
        ClearScript();
        LeaveShops();
        if (apdat_.IsNightTime())
        {
            Home();
            return;
        }
        evaluationRatio_ = 0;
        if (apdat_.player_.GetEntryReview() != null)
        {
            Home();
            return;
        }
        if (state is GO_HOME_STATE_LINE_OVER or GO_HOME_STATE_EAT_END)
        {
            aura_ = Math.Max(aura_ - 1, -1);
        }
        AddInterest(-INTEREST_LOSS[state]);
        if (!IsInTown() || !GoOn())
        {
            Home();
        }
    }

    /// <summary>Walks off the map.</summary>
    public void Home()
    {
        ChangeState(STATE_GO_HOME);
        AddCommandMoveRoute(Player.RandomAppearCell(Map).GetCellCenter());
        AddCommandRemove();
    }

    private bool IsInTown() => map_ == apdat_.player_.museumShopMap_;

    /// <summary>Gives back seats, orders and bowls.</summary>
    private void LeaveShops()
    {
        foreach (StoreInfo store in Map.stores_)
        {
            if (store.GetMyChair(id_) is { } chair)
            {
                chair.humanID_ = -1;
            }
            if (ticket_ != null || sideTicket_.Size() > 0)
            {
                store.ClearTicketInfo(this);
            }
        }
        ticket_ = null;
        sideTicket_.RemoveAllElements();
    }

    /// <summary>Looks for something else to do in town.</summary>
    private bool GoOn()
    {
        if (Lib.GetRatio(haveMoney_, haveMoneyMax_) <= 30 && atmChage_ == 1 && VisitNew((ChipModel.BUILD_TYPE_ATM, 101)))
        {
            return true;
        }
        if (GetSatietyRatio() >= 75 && Lib.Chance(75) && VisitNew((ChipModel.BUILD_TYPE_EXERCISE, 101)))
        {
            return true;
        }
        if (Lib.Chance(CURIOSITY[interestCount_])
            && VisitNew((ChipModel.BUILD_TYPE_FACILITY, 75), (ChipModel.BUILD_TYPE_EXERCISE, 50)))
        {
            return true;
        }
        if (interestCount_ < 1 || apdat_.player_.GetIsStopStore(Map, visitStoreHistoty_, GetModel()) is not { } store)
        {
            return false;
        }
        if (visitStoreHistoty_.Size() > 0)
        {
            SetRandomFukidashi(NEXT_SHOP_BALLOONS, 20);
        }
        GoStore(store);
        return true;
    }
}
