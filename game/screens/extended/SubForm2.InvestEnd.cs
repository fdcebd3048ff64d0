namespace form;

/// <summary>What was supported is built: it brings guests, goods and buildings, which are told one after the other.</summary>
public partial class SubForm2
{
    internal static readonly Screen investEndScreen_ = new Screen<SubForm2>(TYPE_INVEST_END_2)
    {
        RightKey = AppData.SOFT_NONE, Init = form => form.InitInvestEnd(), Update = form => form.ProInvestEnd(),
    };

    /// <summary>What is still to be told.</summary>
    private readonly Queue<int[]> gains_ = [];

    public static SubForm2 CreateInvestEnd(InvestBuild invest) => new(TYPE_INVEST_END_2) { invest_ = invest };

    /// <summary>Everything is handed over at once, so that nothing is lost if the game is left before all is told.</summary>
    private void InitInvestEnd()
    {
        if (invest_.GetScript() is { } gain)
        {
            gains_.Enqueue(gain);
        }
        (invest_.buildTime_, invest_.buildMaxTime_) = (-1, 0);
        invest_.lv_++;
        Boss.count_[Player.COUNT_INVEST_BUILD]++;
        if (invest_.isLvMax())
        {
            Array.ForEach(invest_.endScript_, gains_.Enqueue);
        }
        foreach (int[] gained in gains_)
        {
            Receive(gained[0], gained[1]);
        }
    }

    private static void Receive(int kind, int index)
    {
        switch (kind)
        {
            case InvestBuild.SCR_CUSTOMER:
                var guest = apdat_.customerList_[index];
                guest.GetPrefecture().customerFind_[guest.GetPrefecture().IndexOfCustomer(guest)] = 0;
                break;
            case InvestBuild.SCR_MAP_CHIP or InvestBuild.SCR_LIMIT_CHIP:
                apdat_.chipModelList_[index].Add(1);
                break;
        }
        if (GetGoods(kind, index) is { } goods && kind != InvestBuild.SCR_LIMIT_CHIP)
        {
            (goods.stockFlag_, goods.stockNum_) = (0, 1);
        }
    }

    private static BaseDataExt GetGoods(int kind, int index) => kind switch
    {
        InvestBuild.SCR_MAP_CHIP or InvestBuild.SCR_LIMIT_CHIP => apdat_.chipModelList_[index],
        InvestBuild.SCR_TOPPING => apdat_.toppingList_[index],
        InvestBuild.SCR_SOUP => apdat_.soupMaterialList_[index],
        InvestBuild.SCR_NOODLES => apdat_.noodlesMaterialList_[index],
        _ => null,
    };

    private bool ProInvestEnd()
    {
        if (processStep_++ == 0)
        {
            return Push(CreateInvestEndDialog(invest_));
        }
        if (!gains_.TryDequeue(out int[] gain))
        {
            apdat_.AutoSave();
            return Pop();
        }
        if (gain[0] == InvestBuild.SCR_EVENT)
        {
            apdat_.eventList_[gain[1]].ExeEvent();
            return true;
        }
        return gain[0] == InvestBuild.SCR_NONE || Push(new InvestGainScreen(gain[0], gain[1]).Open());
    }
}
