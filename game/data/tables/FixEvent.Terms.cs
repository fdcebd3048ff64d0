namespace data;

/// <summary>The conditions of events, each {kind, value, sign}: the value is compared with that of the game.</summary>
public partial class FixEvent
{
    public const int TERM_MOVE_EVENT = 0;
    public const int TERM_YEAR = 1;
    public const int TERM_MONTH = 2;
    public const int TERM_HOUR = 3;
    public const int TERM_MIN = 4;
    public const int TERM_MONEY = 5;
    public const int TERM_POINT = 6;
    public const int TERM_MEDAL = 7;
    public const int TERM_REVIEW_CLEAR_NUM = 8;
    public const int TERM_REVIEW_CLEAR = 9;
    public const int TERM_REVIEW_ALL_CLEAR = 10;
    public const int TERM_RALLY_CLEAR_NUM = 11;
    public const int TERM_RALLY_CLEAR = 12;
    public const int TERM_RALLY_ALL_CLEAR = 13;
    public const int TERM_CREATE_NOODLES_NUM = 14;
    public const int TERM_CREATE_SOUP_NUM = 15;
    public const int TERM_CREATE_RAMEN = 16;
    public const int TERM_GUEST_NUM = 17;
    public const int TERM_CONTEST_CLEAR = 18;
    public const int TERM_CONTEST_CLEAR_NUM = 19;
    public const int TERM_CONTEST_ALL_CLEAR = 20;
    public const int TERM_MANAGE_RANK = 21;
    public const int TERM_REGULAR = 22;
    public const int TERM_PREFECTURE_REGULAR = 23;
    public const int TERM_REGION_REGULAR = 24;
    public const int TERM_ALL_REGULAR = 25;
    public const int TERM_REGION_CHECK = 26;
    public const int TERM_FES_CLEAR = 27;
    public const int TERM_GRADE_REVIEW = 28;
    public const int TERM_BEFORE_EVENT = 29;
    public const int TERM_QUIET = 30;
    public const int TERM_LULL = 31;

    /// <summary>1: only for whoever has won a region before, 0: only for everybody else.</summary>
    public const int TERM_VETERAN = 32;

    /// <summary>Bowls in stock for which the head shop's menu has a free line.</summary>
    public const int TERM_UNSOLD = 33;

    /// <summary>The player isn't on his way to another prefecture.</summary>
    public const int TERM_OFF_THE_ROAD = 34;

    private const int FRAMES_OF_SECOND = 20;

    /// <summary>Frames in which the player has watched the open shop, and nobody has said anything to him.</summary>
    private static int quietFrames_;

    /// <summary>When the player was last told something new, whatever he was doing, in milliseconds, and the seconds since then.</summary>
    private static long lastNews_, lull_;

    /// <summary>Conditions are asked for many times a second, but a mistake in them is told once.</summary>
    private static readonly HashSet<int[]> reported_ = [];

    /// <summary>Whether all conditions hold. One that asks for something that doesn't exist never does.</summary>
    public static bool Term(int[][] script)
    {
        foreach (int[] term in script ?? [])
        {
            try
            {
                if (!Holds(term))
                {
                    return false;
                }
            }
            catch (Exception e) when (IsMistake(e))
            {
                if (reported_.Add(term))
                {
                    Log.Error($"A condition of an event can't be asked for: {string.Join(' ', term)}", e);
                }
                return false;
            }
        }
        return script is { Length: > 0 };
    }

    /// <summary>Whether it starts by itself, and not only in another region.</summary>
    public bool MayStartIn(int region) =>
        termScript_ is { Length: > 0 } && !Array.Exists(termScript_, term => term[0] is TERM_REGION_CHECK or TERM_REGION_REGULAR && term[1] != region);

    public bool ComesWithRank => Array.Exists(termScript_, static term => term[0] == TERM_MANAGE_RANK);

    /// <summary>Neither only for whoever has won a region, if he hasn't, nor only for all others.</summary>
    private bool IsForPlayer => !Array.Exists(termScript_, static term => term[0] == TERM_VETERAN && !Holds(term));

    /// <summary>All holds that it asks for, but for the player's peace.</summary>
    private bool BeginsByItself => Term(Array.FindAll(termScript_ ?? [], static term => term[0] is not (TERM_QUIET or TERM_LULL)));

    /// <summary>Called once a frame.</summary>
    public static void CountQuiet()
    {
        var forms = FormManager.GetInstance();
        quietFrames_ = forms.GetTopForm() is GameForm { state_: GameForm.STATE_MAIN } && !apdat_.IsNightTime()
            && apdat_.player_.GetMainShopInfo()?.GetMissingStaff() == null ? quietFrames_ + 1 : 0;
        if (forms.GetDownForm() is not GameForm || forms.GetTopForm() is SubForm { Screen: TellingScreen or ArticleScreen })
        {
            TellNews();
        }
        lull_ = (JSystem.CurrentTimeMillis() - lastNews_) / 1000;
    }

    /// <summary>Whether the player has only watched for so many seconds.</summary>
    public static bool IsQuietFor(int seconds) => quietFrames_ >= seconds * FRAMES_OF_SECOND;

    /// <summary>What the player is told now is new to him, so that nobody needs to entertain him for a while.</summary>
    public static void TellNews() => (lastNews_, lull_) = (JSystem.CurrentTimeMillis(), 0);

    private static bool Holds(int[] term)
    {
        int value = term[1];
        var player = apdat_.player_;
        return term[0] switch
        {
            TERM_MOVE_EVENT => apdat_.eventList_[value].CheckEvent(),
            TERM_YEAR => Compare(apdat_.Year),
            TERM_MONTH => Compare(apdat_.Month),
            TERM_HOUR => Compare(apdat_.GetHour()),
            TERM_MIN => Compare(apdat_.Second % AppData.HOUR / 60),
            TERM_MONEY => Compare(player.GetMoney()),
            TERM_POINT => Compare(player.GetResearchPoint()),
            TERM_MEDAL => Compare(player.GetMedalNum()),
            TERM_REVIEW_CLEAR_NUM => Compare(Count(apdat_.reviewList_, review => review.clear_ == 0)),
            TERM_REVIEW_CLEAR => apdat_.reviewList_[value].clear_ != 1,
            TERM_REVIEW_ALL_CLEAR => Array.TrueForAll(apdat_.reviewList_, review => review.clear_ != 1),
            TERM_RALLY_CLEAR_NUM => Compare(rallyWin_),
            TERM_RALLY_CLEAR => apdat_.rallyList_[value].IsWin(),
            TERM_RALLY_ALL_CLEAR => Array.TrueForAll(apdat_.rallyList_, rally => rally.IsWin()),
            TERM_CREATE_NOODLES_NUM => Compare(player.count_[Player.COUNT_CREATE_NOODLE]),
            TERM_CREATE_SOUP_NUM => Compare(player.count_[Player.COUNT_CREATE_SOUP]),
            TERM_CREATE_RAMEN => Compare(player.count_[Player.COUNT_CREATE_RAMEN]),
            TERM_GUEST_NUM => Compare(player.count_[Player.COUNT_GUEST_NUM]),
            TERM_CONTEST_CLEAR => apdat_.contestList_[value].block_[term[2]].clear_ != 1,
            TERM_CONTEST_CLEAR_NUM => Compare(CountContests(0)),
            TERM_CONTEST_ALL_CLEAR => CountContests(1) == 0,
            // What a rank brings is told after the rank.
            TERM_MANAGE_RANK => Compare(player.GetStaminaRank() - player.GetStaminaRankUpNum()),
            TERM_REGULAR => regularNum_ >= value,
            TERM_PREFECTURE_REGULAR => player.GetRegion().CheckPrefecture(apdat_.prefectureList_[value])
                && apdat_.prefectureList_[value].regularNum_ >= term[2],
            TERM_REGION_REGULAR => player.GetRegion() == apdat_.japanRegionList_[value] && player.GetRegion().GetAllRegularCount() >= term[2],
            TERM_ALL_REGULAR => CountRegulars() >= value,
            TERM_REGION_CHECK => player.GetRegion().id_ == value && (term[2] == -1 || term[2] == player.GetPrefecture().id_),
            TERM_FES_CLEAR => apdat_.fesDataList_[value].IsWin(),
            TERM_GRADE_REVIEW => apdat_.gradeReviewList_[value].clear_ != 1,
            TERM_BEFORE_EVENT => !apdat_.eventList_[value].CheckEvent(),
            TERM_QUIET => Compare(quietFrames_ / FRAMES_OF_SECOND),
            // Who comes by at night finds a dark shop, and nobody in the queue that he speaks of.
            TERM_LULL => !apdat_.IsNightTime() && Compare(lull_),
            TERM_UNSOLD => Compare(Math.Min(player.CountNewBowls(), player.GetMainShopInfo().FreeLines)),
            TERM_VETERAN => player.HasWonBefore == (value == 1),
            TERM_OFF_THE_ROAD => player.sugoroku_ == null,
            _ => true,
        };

        bool Compare(long current) => Lib.Comp(value, term[2], current);
    }

    private static int CountContests(int clear)
    {
        int count = 0;
        foreach (var contest in apdat_.contestList_)
        {
            foreach (var block in contest.block_)
            {
                count += block.clear_ == clear ? 1 : 0;
            }
        }
        return count;
    }

    private static int CountRegulars()
    {
        int count = 0;
        foreach (var region in apdat_.japanRegionList_)
        {
            count += region.GetAllRegularCount();
        }
        return count;
    }

    private static int Count<T>(T[] rows, Predicate<T> holds)
    {
        int count = 0;
        foreach (var row in rows)
        {
            count += holds(row) ? 1 : 0;
        }
        return count;
    }

    /// <summary>A script names a row that doesn't exist, or says too little.</summary>
    private static bool IsMistake(Exception e) => e is IndexOutOfRangeException or ArgumentOutOfRangeException or NullReferenceException;
}
