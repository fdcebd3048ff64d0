#nullable enable
using System.Globalization;

namespace zanvo.vexa.system.social;

/// <summary>The score boards of a program, as its platform knows them.</summary>
public static class Leaderboard
{
    /// <summary>The ranking is still on its way, or why it doesn't come.</summary>
    public const int RESULT_CONNECTING = -1, RESULT_ERROR = -2, RESULT_ERROR_OS = -3, RESULT_ERROR_NODATA = -4, RESULT_ERROR_CLOSE = -5;

    private static LeaderboardData[] leaderboardDatas_ = [];

    /// <param name="leaderboards">A line for each: its number, the platform's name for it and, if need be, 0 for one that is off, and a title.</param>
    public static void SetData(string[] leaderboards) => leaderboardDatas_ = Array.ConvertAll(leaderboards, line => line.Split('\t') is [var id, var key, .. var rest]
        ? new LeaderboardData(int.Parse(id, CultureInfo.InvariantCulture), key, rest.ElementAtOrDefault(1) ?? "", rest is not ["0", ..])
        : throw new FormatException($"{line} is no score board."));

    public static LeaderboardData[] GetData() => leaderboardDatas_;

    public static bool IsLogin() => ISocialPlatform.Current?.IsAuthenticateNativeUser == true;

    public static void Show() => ISocialPlatform.Current?.ShowScores();

    /// <summary>Empty for a board that is off or isn't there.</summary>
    public static string GetKey(int leaderboardId) =>
        leaderboardId >= 0 && leaderboardId < leaderboardDatas_.Length && leaderboardDatas_[leaderboardId] is { enable_: true } board ? board.key_ : "";

    public static string GetAllKey() => string.Join('|', leaderboardDatas_.Where(board => board.enable_ && board.key_ != "").Select(board => board.key_));

    public static void Send(int leaderboardId, long score)
    {
        if (GetKey(leaderboardId) is { Length: > 0 } key)
        {
            ISocialPlatform.Current?.SendScore(key, score);
        }
    }

    /// <summary>False when there is nothing to load.</summary>
    public static bool StartRankingLoad()
    {
        if (GetAllKey() is not { Length: > 0 } keys || ISocialPlatform.Current is not { } platform)
        {
            return false;
        }
        platform.StartRankingLoad(keys);
        return true;
    }

    public static int IsEndRankingLoad() => ISocialPlatform.Current?.IsEndRankingLoad() ?? RESULT_ERROR_NODATA;

    public static string GetResultRankingLoad() => ISocialPlatform.Current?.GetResultRankingLoad() ?? "";

    public sealed record LeaderboardData(int id_, string key_, string title_, bool enable_);
}
