namespace data;

/// <summary>What the story waits for, so that the player can read how far he is.</summary>
public partial class FixEvent
{
    /// <summary>What the story still waits for before it opens a feature: a kind of condition, its value, and how much is missing.</summary>
    /// <param name="flag">One of <see cref="Player"/>.</param>
    /// <returns>Null if nothing that can be counted opens it in the player's region.</returns>
    public static (int Kind, int Value, long Missing)? GetAwaited(int flag)
    {
        int region = apdat_.player_.GetRegion().id_;
        var opener = Array.Find(apdat_.eventList_, story => story?.MayStartIn(region) == true && Array.Exists(story.moveScript_, step => flags.GetValueOrDefault(step[0], -1) == flag));
        var term = Array.Find(opener?.termScript_ ?? [], term => term[0] is TERM_GUEST_NUM or TERM_MANAGE_RANK && !Holds(term));
        long now = term?[0] == TERM_GUEST_NUM ? apdat_.player_.count_[Player.COUNT_GUEST_NUM] : apdat_.player_.GetStaminaRank();
        return term == null ? null : (term[0], term[1], term[1] - now);
    }

    /// <summary>What still keeps the region's next road or its final closed, once the last road before it is won, as far as it can be counted.</summary>
    public static (bool IsFinal, int[][] Missing) GetAwaitedWay()
    {
        var region = apdat_.player_.GetRegion();
        var opener = Array.Find(apdat_.eventList_, story => story?.LeadsOn(region) == true);
        return (Array.Exists(opener?.moveScript_ ?? [], static step => step[0] == EVENT_TYPE_FIND_RALLY && apdat_.rallyList_[step[1]].IsFinal),
            Array.FindAll(opener?.termScript_ ?? [], static term => IsCounted(term) && !Holds(term)));
    }

    private static bool IsCounted(int[] term) => term[0] is TERM_GUEST_NUM or TERM_MANAGE_RANK or TERM_REGION_REGULAR or TERM_PREFECTURE_REGULAR or TERM_GRADE_REVIEW;

    /// <summary>The first event that it comes after is the road before it. What opens the same out of pity after some years isn't what the player is told of.</summary>
    private bool LeadsOn(JapanRegion region) =>
        Array.Exists(moveScript_, step => step[0] switch
        {
            EVENT_TYPE_FIND_SUGOROKU => apdat_.sugorokuMapList_[step[1]] is { find_: 1 } road && region.sugoroku_.Contains(road),
            EVENT_TYPE_FIND_RALLY => apdat_.rallyList_[step[1]] is { IsFinal: true } rally && !rally.IsFind() && rally.japanRegion_ == region.id_,
            _ => false,
        })
        && !Array.Exists(termScript_, static term => term[0] == TERM_YEAR)
        && (Array.Find(termScript_, static term => term[0] == TERM_MOVE_EVENT) is not { } before || Holds(before));
}
