namespace data;

/// <summary>The finishing touch that a cook gives to a bowl.</summary>
public class FinishSkill : BaseData
{
    public const int TYPE_DEPTH_UP = 0;
    public const int TYPE_FLAVOR = 1;
    public const int TYPE_VOLUME_UP = 2;
    public const int TYPE_VOLUME_DOWN = 3;
    public const int TYPE_CHARISMA = 4;
    public const int TYPE_DIFFICULT = 5;
    public const int TYPE_SALE_PRICE_UP = 6;
    public const int TYPE_SALE_PRICE_DOWN = 7;
    public const int TYPE_MAIN_FLAVOR = 8;
    public const int TYPE_CHARM_UP = 9;
    public const int TYPE_COST_PRICE_DOWN = 10;
    public const int TYPE_END = 11;

    public string name_ = "";
    public int type_, effectMax_;

    /// <summary>The abilities at which it has its full effect; 0 for those that don't matter.</summary>
    public int[] param_ = [];

    public string explain_ = "";

    /// <summary>The events of which one is spoken.</summary>
    public int[] finishTalk_ = [];

    /// <summary>The effect on a bowl, with some chance in it.</summary>
    public int GetValue(RamenRecipe recipe, Clerk c)
    {
        var value = GetStrength(c);
        value = type_ switch
        {
            TYPE_VOLUME_DOWN => value * recipe.GetParam(RamenRecipe.PARAM_VOLUME, false) / 100,
            TYPE_SALE_PRICE_UP or TYPE_SALE_PRICE_DOWN => value * recipe.GetSalePrice() / 100,
            TYPE_COST_PRICE_DOWN => value * recipe.GetCostPrice() / 100,
            _ => value,
        };
        return Math.Max(Lib.GetRatioValue((int)value, 80, 120), 5);
    }

    public int GetValue(Clerk c) => Math.Max((int)GetStrength(c), 5);

    public int GetParamMaxValue(Clerk c) => Params().Sum(c.GetParam);

    /// <summary>What the clerk does with it today, and what makes him better at it.</summary>
    public string Describe(Clerk c) => $"{MyFormBase.LT(explain_, Math.Max((int)GetStrength(c), 1))}<br>{GetEffectParamStr()}";

    public string GetEffectParamStr() => MyFormBase.LT("<0>で効果UP").Replace("<0>", string.Join(" / ", Params().Select(ParamName)));

    public string GetEffectParamClerk(Clerk c) => string.Join(" ", Params().Select(i => $"{ParamName(i)} {c.GetParam(i)}"));

    public void DrawIcon(Graphics g, float x, float y) => IconSheet.Draw(g, apdat_.resCom_, RESCOM_SEB_FINISH_SKILL_ICON, type_, 0, x, y);

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        type_ = sa.GetInt();
        effectMax_ = sa.GetInt();
        param_ = sa.GetIntArray();
        explain_ = sa.GetString();
        finishTalk_ = sa.GetIntArray();
    }

    /// <summary>The full effect in equal parts, each as far as the clerk meets its demand.</summary>
    private float GetStrength(Clerk c)
    {
        float part = (float)effectMax_ / Params().Count(), sum = 0;
        foreach (var i in Params())
        {
            sum += part * Lib.GetRatio(c.GetParam(i), param_[i]) / 100;
        }
        return sum;
    }

    /// <summary>The abilities that matter.</summary>
    private IEnumerable<int> Params() => Enumerable.Range(0, param_.Length).Where(i => param_[i] > 0);

    private static string ParamName(int i) => $"<co=25,25,255>{MyFormBase.LT(ClerkModel.PARAM_LIST_ALL[i])}</co>";
}
