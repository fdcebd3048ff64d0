namespace data;

/// <summary>Earlier versions lacked the screens that some events lead to, and used the events up all the same.</summary>
public partial class FixEvent
{
    private static readonly HashSet<int> spentSteps_ =
    [
        EVENT_TYPE_RALLY_OPEN, EVENT_TYPE_FIND_RALLY, EVENT_TYPE_OPEN_STRENGTH, EVENT_TYPE_RIVAL_ENABLE, EVENT_APPEAR_RIVAL, EVENT_TYPE_FIND_SUGOROKU,
        EVENT_TYPE_OPEN_GACHA, EVENT_TYPE_FIND_GACHA, EVENT_TYPE_FIND_FES, EVENT_TYPE_FRIEND, EVENT_TYPE_ENDING,
    ];

    /// <summary>Brings back those that come once a game, and rivals.</summary>
    public static void BringBackSpent()
    {
        var spent = apdat_.eventList_.Where(one => one is { oneLimit_: 0 } && Array.Exists(one.moveScript_, step => spentSteps_.Contains(step[0]))).ToHashSet();
        foreach (var one in spent)
        {
            one.exeNum_ = 0;
        }
        apdat_.player_.delayEventStock_.List.RemoveAll(run => apdat_.eventList_.At(((DelayEvent)run).eventID_) is { } late && spent.Contains(late));
        foreach (var rival in apdat_.enemyStoreList_)
        {
            rival.appearNum_ = 0;
        }
    }
}
