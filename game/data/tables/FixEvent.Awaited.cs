namespace data;

/// <summary>What the story waits for, so that the player can read how far he is.</summary>
public partial class FixEvent
{
    /// <summary>What the story still waits for before it opens a feature: a kind of condition, its value, and how much is missing.</summary>
    /// <param name="flag">One of <see cref="Player"/>.</param>
    /// <returns>Null if nothing that can be counted opens it in the player's region.</returns>
    public static (int Kind, int Value, long Missing)? GetAwaited(int flag)
    {
        // A town waits for some guests and for the first regular, who comes later.
        if (Array.FindLast(FindOpener(flag)?.termScript_ ?? [], static term => IsCounted(term) && !Holds(term)) is not { } term)
        {
            return null;
        }
        int value = term[0] == TERM_REGION_REGULAR ? term[2] : term[1];
        long now = term[0] switch
        {
            TERM_GUEST_NUM => apdat_.player_.count_[Player.COUNT_GUEST_NUM],
            TERM_REGION_REGULAR => apdat_.player_.GetRegion().GetAllRegularCount(),
            _ => apdat_.player_.GetStaminaRank(),
        };
        return (term[0], value, value - now);
    }

    /// <summary>The player has all that can be counted for a feature: somebody comes with it as soon as others have had their say.</summary>
    public static bool IsOnItsWay(int flag) => FindOpener(flag) is { } opener && Array.Exists(opener.termScript_, IsCounted) && Array.TrueForAll(opener.termScript_, static term => !IsCounted(term) || Holds(term));

    private static bool IsCounted(int[] term) => term[0] is TERM_GUEST_NUM or TERM_MANAGE_RANK or TERM_REGION_REGULAR;

    /// <summary>What opens a feature in the player's region, or null.</summary>
    private static FixEvent? FindOpener(int flag)
    {
        int region = apdat_.player_.GetRegion().id_;
        return Array.Find(apdat_.eventList_, story => story?.MayStartIn(region) == true && story.IsForPlayer && Array.Exists(story.moveScript_, step => flags.GetValueOrDefault(step[0], -1) == flag));
    }

    /// <summary>What still keeps the region's next road, its final or its end closed, once the player has won what leads there: what can be counted, and rivals.</summary>
    /// <returns>The kind of the step that opens it.</returns>
    public static (int Opens, int[][] Missing) GetAwaitedWay()
    {
        var region = apdat_.player_.GetRegion();
        foreach (var story in apdat_.eventList_)
        {
            // What opens the same out of pity after some years isn't what the player is told of.
            if (story is { termScript_.Length: > 0 } && !Array.Exists(story.termScript_, static term => term[0] == TERM_YEAR)
                && Array.Find(story.moveScript_, step => story.LeadsOn(step, region)) is { } step)
            {
                return (step[0], Array.FindAll(story.termScript_, static term => IsAim(term) && !Holds(term)));
            }
        }
        return (-1, []);
    }

    /// <summary>
    /// The way on asks for more regulars than the player knows people, and most of those are regulars. Others come only where he supports their towns, and he
    /// supports none of them.
    /// </summary>
    public static bool IsShortOfPeople()
    {
        var region = apdat_.player_.GetRegion();
        int known = region.GetAllEnableCustomer().Size();
        var invitations = region.invests_.Where(static plan => plan.isListup() && plan.GetScript() is [InvestBuild.SCR_CUSTOMER, ..]).ToArray();
        return 3 * region.GetAllRegularCount() >= 2 * known && invitations.Length > 0 && !Array.Exists(invitations, static plan => plan.IsExe())
            && Array.Exists(GetAwaitedWay().Missing, term => term[0] == TERM_REGION_REGULAR && term[2] > known);
    }

    /// <summary>The final or the regulars for which the chairman has promised a prize, as a condition; null before that, and when both are there or the years over.</summary>
    public static int[]? GetPromised()
    {
        if (!apdat_.eventList_[EV_PROMISE].CheckEvent())
        {
            return null;
        }
        int region = apdat_.player_.GetRegion().id_;
        var prize = Array.Find(apdat_.eventList_, story => story?.MayStartIn(region) == true && Array.Exists(story.termScript_, static term => term is [TERM_YEAR, _, Lib.COMPARA_UNDER] && Holds(term)));
        return Array.Find(prize?.termScript_ ?? [], static term => term[0] is TERM_RALLY_CLEAR or TERM_REGION_REGULAR && !Holds(term));
    }

    /// <summary>The rival who has to be beaten before an event can happen, or null.</summary>
    public static EnemyStoreModel? FindRival(int story) => Array.Find(apdat_.enemyStoreList_, rival => rival.defeatEvent_ == story)
        ?? (apdat_.eventList_[story].termScript_ ?? []).Where(static term => term[0] == TERM_MOVE_EVENT && !Holds(term)).Select(static term => FindRival(term[1])).FirstOrDefault(static rival => rival != null);

    private static bool IsAim(int[] term) => term[0] is TERM_GUEST_NUM or TERM_MANAGE_RANK or TERM_REGION_REGULAR or TERM_PREFECTURE_REGULAR or TERM_GRADE_REVIEW
        || term[0] == TERM_MOVE_EVENT && FindRival(term[1]) != null;

    /// <summary>The player hasn't won his region yet, and neither a road nor the final still waits for an exam: the next one would only raise his grade.</summary>
    public static bool WinsWithoutExam()
    {
        var region = apdat_.player_.GetRegion();
        return !apdat_.player_.CheckEventFlag(Player.FLAG_ENDING) && !Array.Exists(apdat_.eventList_, story => story?.termScript_ is { Length: > 0 } terms
            && Array.Exists(terms, static term => term[0] == TERM_GRADE_REVIEW && !Holds(term)) && Array.Exists(story.moveScript_, step => story.Opens(step, region)));
    }

    private bool LeadsOn(int[] step, JapanRegion region) => Opens(step, region) && Follows(step[0] == EVENT_TYPE_ENDING ? TERM_RALLY_CLEAR : TERM_MOVE_EVENT);

    /// <summary>It takes the player on in his region, sooner or later.</summary>
    private bool Opens(int[] step, JapanRegion region) => step[0] switch
    {
        EVENT_TYPE_FIND_SUGOROKU => apdat_.sugorokuMapList_[step[1]] is { find_: 1 } road && region.sugoroku_.Contains(road),
        EVENT_TYPE_FIND_RALLY => apdat_.rallyList_[step[1]] is { IsFinal: true } rally && !rally.IsFind() && rally.japanRegion_ == region.id_,
        EVENT_TYPE_ENDING => !apdat_.player_.CheckEventFlag(Player.FLAG_ENDING) && MayStartIn(region.id_),
        _ => false,
    };

    /// <summary>The first thing of a kind that it comes after has happened.</summary>
    private bool Follows(int kind) => Array.Find(termScript_, term => term[0] == kind) is not { } before || Holds(before);
}
