namespace form;

/// <summary>What was supported is built: it brings guests, goods and buildings, which are told one after the other.</summary>
internal sealed class InvestEndScreen : Screen
{
    /// <summary>How many somebody brings whose goods the grocer has already.</summary>
    private const int CRATE = 10;

    /// <summary>What is still to be told.</summary>
    private readonly Queue<int[]> gains_ = [];
    private readonly InvestBuild plan_;
    private readonly bool isInTown_;
    private bool isTold_;

    /// <param name="isInTown">The player looks at the town, where cards can tell of it.</param>
    public InvestEndScreen(InvestBuild plan, bool isInTown = true) : base(SubForm.TYPE_INVEST_END_2) => (plan_, isInTown_, RightKey) = (plan, isInTown, AppData.SOFT_NONE);

    protected override void Begin()
    {
        // It may still wait behind other news.
        Hub.Forget(InvestScreen.TellBegin(plan_));
        foreach (int[] gain in plan_.GetGains())
        {
            gains_.Enqueue(gain);
        }
        (plan_.buildTime_, plan_.buildMaxTime_) = (-1, 0);
        plan_.lv_++;
        Hub.player_.count_[Player.COUNT_INVEST_BUILD]++;
    }

    protected override void Update()
    {
        if (!isTold_)
        {
            isTold_ = true;
            Tell(new FoundScreen(new PlanNews(plan_, plan_.lv_)));
        }
        else if (gains_.TryDequeue(out int[]? gain))
        {
            Receive(gain[0], gain[1]);
        }
        else
        {
            Close();
        }
    }

    private void Receive(int kind, int index)
    {
        switch (kind)
        {
            case InvestBuild.SCR_NONE:
                return;
            case InvestBuild.SCR_EVENT:
                Hub.eventList_[index].ExeEvent();
                return;
            case InvestBuild.SCR_CUSTOMER:
                var guest = Hub.customerList_[index];
                guest.GetPrefecture().customerFind_[guest.GetPrefecture().IndexOfCustomer(guest)] = 0;
                break;
            case InvestBuild.SCR_MAP_CHIP or InvestBuild.SCR_LIMIT_CHIP:
                var building = FindNew(index);
                if (building.IsAtHand)
                {
                    Tell(new RewardScreen(new GivenReward(Get.Mapchip(index, 1))));
                    return;
                }
                building.Add(1);
                index = building.id_;
                break;
            case var _ when GetGoods(kind, index) is { stockFlag_: 0 }:
                Tell(new RewardScreen(new GivenReward(NewGoods.Of(kind, index, CRATE))));
                return;
        }
        if (GetGoods(kind, index) is { } goods && kind != InvestBuild.SCR_LIMIT_CHIP)
        {
            (goods.stockFlag_, goods.stockNum_) = (0, 1);
        }
        Tell(InvestGainScreen.Of(kind, index));
    }

    /// <summary>On a card over the town, if the player sees that and it needs no window.</summary>
    private void Tell(Screen news)
    {
        if (!isInTown_ || !GainCards.TellLater(news))
        {
            Show(news);
        }
    }

    /// <summary>Whoever can build it already gets what else the people of the region give and costs about as much, or money for it if he can build all of that.</summary>
    internal static ChipModel FindNew(int index) => Hub.chipModelList_[index] is var building && !building.IsAtHand ? building
        : Hub.player_.GetRegion().invests_.SelectMany(plan => plan.getScript_.Concat(plan.endScript_)).Where(gain => gain[0] is InvestBuild.SCR_MAP_CHIP or InvestBuild.SCR_LIMIT_CHIP)
            .Select(gain => Hub.chipModelList_[gain[1]]).Where(other => other.find_ != 0).MinBy(other => Math.Abs(other.buildCost_ - building.buildCost_)) ?? building;

    internal static BaseDataExt? GetGoods(int kind, int index) => kind switch
    {
        InvestBuild.SCR_MAP_CHIP or InvestBuild.SCR_LIMIT_CHIP => Hub.chipModelList_[index],
        InvestBuild.SCR_TOPPING => Hub.toppingList_[index],
        InvestBuild.SCR_SOUP => Hub.soupMaterialList_[index],
        InvestBuild.SCR_NOODLES => Hub.noodlesMaterialList_[index],
        _ => null,
    };
}
