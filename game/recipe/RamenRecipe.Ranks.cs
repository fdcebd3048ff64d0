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

    public static int _getParamRank(bool money, int value) => throw null;

    public int GetParamRank(int type, bool enemy) => _getParamRank(false, GetParam(type, enemy));

    public int GetMainParamRank(int type, bool enemy) => throw null;

    public int GetTotalParamRank(bool enemy) => throw null;

    /// <summary>How far a parameter has come towards its next rank, in percent.</summary>
    public static int GetNextParamRankRatio(int now) => throw null;

    public int GetAnalysisLv() => throw null;

    public bool IsAnalysis() => GetAnalysisLv() > 0;

    public bool IsAnalysisMax() => GetAnalysisLv() == 3;

    /// <summary>The research points, or the experience, that an analysis gives.</summary>
    public int GetAnalysPoint(bool isPoint) => throw null;

    public int GetAnalysPoint(bool isPoint, int all) => throw null;

    public int GetAnalysPointEvaluation(bool isPoint) => throw null;
}
