#nullable enable
using System.Globalization;

namespace zanvo.vexa.system.social;

/// <summary>Trophies as consoles have them, each worth some points by its grade. Off unless the program runs on such a platform.</summary>
public static class Trophy
{
    public const int TROPHY_GRADE_BRONZE = 0, TROPHY_GRADE_SILVER = 1, TROPHY_GRADE_GOLD = 2, TROPHY_GRADE_PLATINUM = 3, TROPHY_GRADE_MAX = 4;

    private static int[] trophyPoints_ = [3, 6, 18, 36];
    private static TrophyData[] trophyDatas_ = [];

    public static bool Enabled { get; set; } = Config.Platform is Platforms.PS4 or Platforms.x86;

    /// <param name="trophies">A line for each: number, grade, 1 for a hidden one, title and explanation, with TABs between them.</param>
    public static void SetData(string[] trophies) => trophyDatas_ = Array.ConvertAll(trophies, TrophyData.Load);

    public static TrophyData[] GetData() => trophyDatas_;

    /// <param name="checkOnetime">A trophy that the player has already keeps its time.</param>
    public static void Unlock(int trophyId, bool checkOnetime = true)
    {
        if (Find(trophyId) is { } trophy && !(checkOnetime && trophy.IsUnlocked))
        {
            trophy.getDate_ = JSystem.CurrentTimeMillis();
        }
    }

    public static bool IsUnlock(int trophyId) => Find(trophyId)?.IsUnlocked == true;

    public static bool shouldUnlock(int trophyId) => Find(trophyId)?.IsUnlocked == false;

    public static int GetGradePoint(int grade) => trophyPoints_[grade % TROPHY_GRADE_MAX];

    /// <summary>What all trophies that the player has are worth.</summary>
    public static int GetUnlockPoint() => trophyDatas_.Where(trophy => trophy.IsUnlocked).Sum(trophy => GetGradePoint(trophy.grade_));

    public static int GetUnlockPoint(int trophyId) => Find(trophyId) is { IsUnlocked: true } trophy ? GetGradePoint(trophy.grade_) : 0;

    /// <param name="points">By grade.</param>
    public static void SetPoints(int[] points) =>
        trophyPoints_ = points.Length == TROPHY_GRADE_MAX ? points : throw new ArgumentException("Every grade needs its points.");

    private static TrophyData? Find(int id) => Enabled && id >= 0 && id < trophyDatas_.Length ? trophyDatas_[id] : null;

    public sealed record TrophyData(int id_, int grade_, bool hide_, string title_, string explain_)
    {
        private const long LOCKED = -1;

        /// <summary>When the player got it.</summary>
        public long getDate_ { get; internal set; } = LOCKED;

        public bool IsUnlocked => getDate_ != LOCKED;

        public static TrophyData Load(string line) => line.Split('\t') is [var id, var grade, var hide, var title, var explain]
            ? new(int.Parse(id, CultureInfo.InvariantCulture), int.Parse(grade, CultureInfo.InvariantCulture), hide == "1", title, explain)
            : throw new FormatException($"{line} is no trophy.");
    }
}
