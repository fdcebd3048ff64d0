namespace main;

/// <summary>Medals, the second currency. They lie in the wallet; every change is logged with its source.</summary>
public partial class AppData
{
    public int GetMedal() => MyCoin.GetInstance().GetCoin();

    public int AddMedal(int add, int logType, int[]? logParams)
    {
        MyCoin.GetInstance().AddCoin(add, logType, logParams ?? []);
        return ShowMedals();
    }

    public int SubMedal(int sub, int logType, int[] logParams)
    {
        MyCoin.GetInstance().UseCoin(sub, logType, logParams);
        return ShowMedals();
    }

    /// <summary>Something of that type was bought in the medal shop.</summary>
    public bool CheckMedalItem(int type)
    {
        foreach (var item in medalList_)
        {
            if (item.type_ == type && item.buyCount_ > 0)
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>Lets the main screen under the open windows show the new number.</summary>
    private int ShowMedals()
    {
        if (FormManagerBase.GetInstance() is { } forms && frmGame_ != null && forms.GetTopForm() != frmGame_)
        {
            frmGame_.ResetOffscreen();
            forms.DrawAllForms();
        }
        return GetMedal();
    }
}
