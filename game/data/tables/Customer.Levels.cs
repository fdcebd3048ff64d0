namespace data;

/// <summary>Guests grow with every bowl: they spend more, eat faster and ask for more.</summary>
public partial class Customer
{
    private const int LV_MAX = 99;

    /// <summary>The experience that a level takes in all; guests of a region's later prefectures need more.</summary>
    public long GetLvExp(int lv)
    {
        long exp = 150L * lv * lv;
        var place = GetPrefecture();
        return exp / 10 + exp / 100 * (place.id_ - place.GetRegion().prefecture_[0] + 1);
    }

    public int GetLv() => lv_;

    public int GetLvMax() => LV_MAX;

    public bool IsLvMax() => lv_ >= LV_MAX;

    /// <summary>The level that the experience is enough for.</summary>
    public int GetExpLv()
    {
        int lv = 1;
        while (lv < LV_MAX && GetLvExp(lv + 1) <= exp_)
        {
            lv++;
        }
        return lv;
    }

    /// <returns>The number of levels gained.</returns>
    public int AddExp(long exp)
    {
        if (IsLvMax())
        {
            lv_ = LV_MAX;
            exp_ = GetLvExp(LV_MAX);
            return 0;
        }
        exp_ += exp;
        int gained = GetExpLv() - lv_;
        if (gained <= 0)
        {
            return 0;
        }
        lv_ += gained;
        Lvup();
        return gained;
    }

    /// <summary>Works out what the guest is like at the present level.</summary>
    public void Lvup()
    {
        int speed = defParam_[PARAM_EAT_SPEED];
        param_ =
        [
            defParam_[PARAM_BUDGET] + lv_ * 50 + lv_ / 5 * 100,
            speed * 100 + speed * Lib.GetRatio(lv_, LV_MAX) * 2400 / 100,
            (defParam_[PARAM_LINE_LIMIT] + lv_ / 4) * 100,
        ];
        ramenParam_ = Array.ConvertAll(defRamenParam_, demand => demand < 1 ? demand * 100 : demand * 100 + lv_ * 1000);
    }

    /// <summary>The same for a guest who may not have grown yet; after loading too, since the table may have changed.</summary>
    public void AdjustLv()
    {
        if (lv_ > 1)
        {
            Lvup();
            return;
        }
        param_ = [defParam_[PARAM_BUDGET], defParam_[PARAM_EAT_SPEED] * 100, defParam_[PARAM_LINE_LIMIT] * 100];
        ramenParam_ = Array.ConvertAll(defRamenParam_, demand => demand * 100);
    }

    public int GetNextExpRatio() =>
        IsLvMax() ? 100 : Lib.GetRatio(exp_ - GetLvExp(lv_), GetLvExp(lv_ + 1) - GetLvExp(lv_));

    public long GetNextExp() => IsLvMax() ? 0 : GetLvExp(lv_ + 1) - exp_;

    /// <summary>Budget, eating speed or patience as shown and used.</summary>
    public int GetShowParam(int type) => type switch
    {
        PARAM_BUDGET => GetBudget(apdat_.player_.GetClearRegionNum(), apdat_.player_.count_[Player.COUNT_INVEST_BUILD]),
        PARAM_EAT_SPEED or PARAM_LINE_LIMIT => apdat_.player_.GrowWithRegions(param_[type] / 100),
        _ => 0,
    };

    public int GetShowRamenParam(int i) => apdat_.player_.GrowWithRegions(ramenParam_[i] / 100);

    /// <summary>The demand on a bowl's parameter at a rally, which may ask for more.</summary>
    public int GetRamenParam(RallyData rally, int i) => Math.Max(GetShowRamenParam(i), rally.GetGuestParam(i));

    public int GetAuraMax() => lv_ * 10000;

    /// <summary>The rating that a bowl needs to satisfy the guest. Whoever has won regions is expected to do better.</summary>
    public int PassPoint() => Math.Min(GetPrefecture().passPoint_ + lv_ / 5, 50 + 2 * apdat_.player_.GetClearRegionNum());

    /// <summary>Once a region is won, guests count more closely: what they have stays just above the price of the best bowl, so that it can be too dear.</summary>
    private int GetBudget(int wonRegions, int investments) => wonRegions < 1 ? param_[PARAM_BUDGET] + 50 * investments
        : defParam_[PARAM_BUDGET] + 30 * (lv_ - 1) + 20 * investments + 1000 * wonRegions;
}
