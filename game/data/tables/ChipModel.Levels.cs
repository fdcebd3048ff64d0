namespace data;

/// <summary>What a kind of building can be raised in, with items and at a running cost.</summary>
public partial class ChipModel
{
    public const int PARAM_EFFECT_AREA = 0;
    public const int PARAM_EFFECT_POPULAR = 1;
    public const int PARAM_EFFECT_CHARISMA = 2;
    public const int PARAM_EFFECT_USAGEFEE = 3;
    public const int PRAME_EFFECT_THIS_POPULAR = 4;
    public const int PARAM_EFFECT_POINT_GET_INTERVAL = 5;
    public const int PARAM_EFFECT_INTEREST_HEAL = 6;
    public const int PRAMA_EFFECT_EXERCISE = 7;

    /// <summary>The result of <see cref="GetParam"/>, filled anew by the next call.</summary>
    public static readonly int[] getParamTmp_ = new int[4];

    /// <summary>A parameter as {now, at the start, at most, items for a step}.</summary>
    public int[] GetParam(int type)
    {
        (int now, int def, int max, int cost)? found = type switch
        {
            PARAM_EFFECT_AREA => (buildEffectArea_, buildEffectAreaDef_, buildEffectAreaMax_, 5),
            PARAM_EFFECT_POPULAR => (buildEffectPopular_, buildEffectPopularDef_, buildEffectPopularMax_, 1),
            PARAM_EFFECT_CHARISMA => (buildEffectCharisma_, buildEffectCharismaDef_, buildEffectCharismaMax_, 1),
            PARAM_EFFECT_USAGEFEE => (usageFee_, usageFeeDef_, usageFeeMax_, 1),
            PRAME_EFFECT_THIS_POPULAR => (thisPopular_, thisPopularDef_, thisPopularMax_, 1),
            PARAM_EFFECT_POINT_GET_INTERVAL => (pointGetInterval_, pointGetIntervalDef_, pointGetIntervalMax_, 2),
            PARAM_EFFECT_INTEREST_HEAL => (interestHeal_, interestHealDef_, interestHealMax_, 2),
            PRAMA_EFFECT_EXERCISE => (exercise_, exerciseDef_, exerciseMax_, 1),
            _ => null,
        };
        if (found is var (now, def, max, cost))
        {
            (getParamTmp_[0], getParamTmp_[1], getParamTmp_[2], getParamTmp_[3]) = (now, def, max, cost);
        }
        return getParamTmp_;
    }

    /// <summary>Raises a parameter by a step.</summary>
    public void LvupParam(int type)
    {
        if (type is >= PARAM_EFFECT_AREA and <= PRAMA_EFFECT_EXERCISE)
        {
            ref int now = ref Current(type);
            now = Math.Min(now + StepOf(type), GetParam(type)[2]);
        }
        addRunningCost_ += GetLvupUpkeep(type);
    }

    /// <summary>What a step adds to the monthly cost of each building of the kind.</summary>
    public static int GetLvupUpkeep(int type) => type switch
    {
        PARAM_EFFECT_AREA => 200,
        PARAM_EFFECT_USAGEFEE => 0,
        _ => 25,
    };

    /// <summary>Brings all parameters back below what the table allows today.</summary>
    public void ParamCheck()
    {
        for (int type = PARAM_EFFECT_AREA; type <= PRAMA_EFFECT_EXERCISE; type++)
        {
            ref int now = ref Current(type);
            now = Math.Min(now, GetParam(type)[2]);
        }
    }

    public bool IsParamMax(int type)
    {
        int[] param = GetParam(type);
        return param[0] >= param[2] && IsEnabled(type, param[0]);
    }

    /// <summary>The items for the next step; 0 when there is none.</summary>
    public int GetLvupCost(int type)
    {
        int[] param = GetParam(type);
        if (IsParamMax(type) || !IsEnabled(type, param[0]))
        {
            return 0;
        }
        bool rising = type is PARAM_EFFECT_AREA or PARAM_EFFECT_USAGEFEE or PRAMA_EFFECT_EXERCISE;
        return (rising ? (param[0] - param[1]) / StepOf(type) + 1 : 1) * param[3];
    }

    /// <summary>A building has only the parameters that start above nothing; the two with names for levels start at 0.</summary>
    private static bool IsEnabled(int type, int now) =>
        now >= (type is PARAM_EFFECT_POINT_GET_INTERVAL or PARAM_EFFECT_INTEREST_HEAL ? 0 : 1);

    private static int StepOf(int type) => type switch
    {
        PARAM_EFFECT_USAGEFEE => 10,
        PRAMA_EFFECT_EXERCISE => 5,
        _ => 1,
    };

    private ref int Current(int type)
    {
        switch (type)
        {
            case PARAM_EFFECT_AREA: return ref buildEffectArea_;
            case PARAM_EFFECT_POPULAR: return ref buildEffectPopular_;
            case PARAM_EFFECT_CHARISMA: return ref buildEffectCharisma_;
            case PARAM_EFFECT_USAGEFEE: return ref usageFee_;
            case PRAME_EFFECT_THIS_POPULAR: return ref thisPopular_;
            case PARAM_EFFECT_POINT_GET_INTERVAL: return ref pointGetInterval_;
            case PARAM_EFFECT_INTEREST_HEAL: return ref interestHeal_;
            default: return ref exercise_;
        }
    }
}
