namespace game;

/// <summary>Ranks, and what an analysis of the bowl yields.</summary>
public partial class RamenRecipe
{
    public const int PARAM_RANK_F = 0;
    public const int PARAM_RANK_E = 1;
    public const int PARAM_RANK_D = 2;
    public const int PARAM_RANK_C = 3;
    public const int PARAM_RANK_B = 4;
    public const int PARAM_RANK_A = 5;
    public const int PARAM_RANK_S = 6;
    public const int PARAM_RANK_SS = 7;
    public const int PARAM_RANK_SSS = 8;

    public const int ANALYSIS_POINT = 10;
    public const int ANALYSIS_EXP = 5;

    /// <summary>Where each rank begins: for parameters, for money.</summary>
    public static readonly int[][] PARAM_RANK =
    [
        [0, 0], [30, 500], [80, 750], [150, 1000], [230, 1500], [340, 2000], [650, 4500], [800, 6500], [1500, 10000],
    ];

    public static int _getParamRank(bool money, int value)
    {
        var next = GetNextRank(money, value);
        return (next < 0 ? PARAM_RANK.Length : next) - 1;
    }

    public int GetParamRank(int type, bool enemy) => _getParamRank(false, GetParam(type, enemy));

    public int GetMainParamRank(int type, bool enemy) =>
        _getParamRank(type is MAIN_PARAM_SALE_PRICE or MAIN_PARAM_COST_PRICE, GetMainParam(type, enemy));

    public int GetTotalParamRank(bool enemy)
    {
        var sum = 0;
        for (var i = 0; i < PARAM_LIST.Length; i++)
        {
            sum += GetParamRank(i, enemy);
        }
        return sum / PARAM_LIST.Length;
    }

    /// <summary>How far a parameter has come towards its next rank, in percent.</summary>
    public static int GetNextParamRankRatio(int now)
    {
        var next = GetNextRank(money: false, now);
        return next switch
        {
            < 0 => 0,
            PARAM_RANK_SSS => 100,
            _ => Lib.GetRatio(now - PARAM_RANK[next - 1][0], PARAM_RANK[next][0] - PARAM_RANK[next - 1][0]),
        };
    }

    public int GetAnalysisLv() => Lib.GetRatio(buyCount_, Math.Max(GetWorth(), 400)) switch
    {
        > 99 => 3,
        > 49 => 2,
        > 24 => 1,
        _ => 0,
    };

    public bool IsAnalysis() => GetAnalysisLv() > 0;

    public bool IsAnalysisMax() => GetAnalysisLv() == 3;

    /// <summary>The research points, or the experience, that an analysis gives.</summary>
    public int GetAnalysPoint(bool isPoint) => GetAnalysPoint(isPoint, GetWorth() + buyCount_);

    public int GetAnalysPoint(bool isPoint, int all)
    {
        var value = all / (isPoint ? ANALYSIS_POINT : ANALYSIS_EXP);
        if (!isPoint && apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_ANALYSIS_EXP_ADD))
        {
            value = value * 120 / 100;
        }
        return value.Raised(GetAnalysisLv() switch { 1 => 15, 2 => 30, 3 => 50, _ => 0 });
    }

    public int GetAnalysPointEvaluation(bool isPoint) => (GetAnalysPoint(isPoint) * 80) switch
    {
        < 100 => 0,
        var yield when yield >= (isPoint ? 20000 : 60000) => 3,
        var yield when yield >= (isPoint ? 10000 : 20000) => 2,
        _ => 1,
    };

    /// <summary>The first rank that begins above a value; -1 beyond the last.</summary>
    private static int GetNextRank(bool money, int value)
    {
        for (var i = 1; i < PARAM_RANK.Length; i++)
        {
            if (PARAM_RANK[i][money ? 1 : 0] > value)
            {
                return i;
            }
        }
        return -1;
    }
}
