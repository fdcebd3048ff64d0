#nullable enable
namespace zanvo.vexa.system.social;

/// <summary>A store or console that keeps its players' achievements and scores. A program that runs on one names it here.</summary>
public interface ISocialPlatform
{
    /// <summary>Null where there is none; then everything stays in the program.</summary>
    static ISocialPlatform? Current { get; set; }

    bool IsAuthenticateNativeUser { get; }

    void AchievementShow();

    /// <param name="progress">In percent.</param>
    void AchievementSend(string achievementID, int progress);

    void AchievementResetAll();

    void ShowScores();

    void SendScore(string scoreID, long score);

    /// <param name="scoreIDs">With "|" between them.</param>
    void StartRankingLoad(string scoreIDs);

    /// <summary>How many places were loaded; below 0 a <c>RESULT</c> of the <see cref="Leaderboard"/>.</summary>
    int IsEndRankingLoad();

    string GetResultRankingLoad();
}
