#nullable enable
using System.Globalization;

namespace zanvo.vexa.system.social;

/// <summary>The achievements of a program, as its platform knows them. Until the program ends it remembers which are reached.</summary>
public static class Achievement
{
    private static AchievementData[] achievementDatas_ = [];

    /// <param name="achievements">A line for each: its number and the platform's name for it, with a TAB between them.</param>
    public static void SetData(string[] achievements) => achievementDatas_ = Array.ConvertAll(achievements, line => line.Split('\t') is [var id, var key, ..]
        ? new AchievementData(int.Parse(id, CultureInfo.InvariantCulture), key) : throw new FormatException($"{line} is no achievement."));

    public static AchievementData[] GetData() => achievementDatas_;

    public static bool IsLogin() => ISocialPlatform.Current?.IsAuthenticateNativeUser == true;

    public static void Show() => ISocialPlatform.Current?.AchievementShow();

    /// <summary>Tells the platform how far the player has come.</summary>
    /// <param name="progress">In percent; with 100 it is reached.</param>
    /// <param name="checkOnetime">Says nothing about what is reached already.</param>
    public static void Unlock(int achievementId, int progress, bool checkOnetime)
    {
        if (Find(achievementId) is not { key_: not "" } data || checkOnetime && data.IsUnlocked)
        {
            return;
        }
        progress = Math.Clamp(progress, 0, 100);
        if (progress == 100 && !data.IsUnlocked)
        {
            data.getDate_ = JSystem.CurrentTimeMillis();
        }
        ISocialPlatform.Current?.AchievementSend(data.key_, progress);
    }

    public static string GetKey(int achievementId) => Find(achievementId)?.key_ ?? "";

    public static void ResetAll()
    {
        Array.ForEach(achievementDatas_, data => data.getDate_ = AchievementData.LOCKED);
        ISocialPlatform.Current?.AchievementResetAll();
    }

    private static AchievementData? Find(int id) => id >= 0 && id < achievementDatas_.Length ? achievementDatas_[id] : null;

    public sealed record AchievementData(int id_, string key_)
    {
        public const long LOCKED = -1;

        /// <summary>When it was reached.</summary>
        public long getDate_ { get; internal set; } = LOCKED;

        public bool IsUnlocked => getDate_ != LOCKED;
    }
}
