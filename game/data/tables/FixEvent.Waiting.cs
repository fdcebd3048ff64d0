namespace data;

/// <summary>An event whose steps lead to a screen waits as long as the game doesn't have that screen.</summary>
public partial class FixEvent
{
    /// <summary>Where the player goes on after a kind of step.</summary>
    public static readonly Dictionary<int, int> screens_ = new()
    {
        [EVENT_TYPE_RALLY_OPEN] = SubForm.TYPE_RALLY_SELECT,
        [EVENT_TYPE_FIND_RALLY] = SubForm.TYPE_RALLY_SELECT,
        [EVENT_TYPE_OPEN_STRENGTH] = SubForm.TYPE_CUSTOM_SHOP,
        [EVENT_TYPE_RIVAL_ENABLE] = SubForm.TYPE_APPEAR_ENEMY_STORE,
        [EVENT_APPEAR_RIVAL] = SubForm.TYPE_APPEAR_ENEMY_STORE,
        [EVENT_TYPE_FIND_SUGOROKU] = SubForm.TYPE_SUGOROKU_SELECT,
        [EVENT_TYPE_OPEN_GACHA] = SubForm.TYPE_GACHA,
        [EVENT_TYPE_FIND_GACHA] = SubForm.TYPE_GACHA,
        [EVENT_TYPE_FIND_FES] = SubForm.TYPE_FES,
        [EVENT_TYPE_FRIEND] = SubForm.TYPE_OPEN_FRIEND,
        [EVENT_TYPE_ENDING] = SubForm.TYPE_CLEAR_POINT,
    };

    /// <summary>Whether the player can go on after a kind of step.</summary>
    public static bool IsPossible(int step) => !screens_.TryGetValue(step, out int screen) || Screen.Of(screen) != null;

    public bool IsPossible() => Array.TrueForAll(moveScript_, step => IsPossible(step[0]));

    /// <summary>
    /// Brings back what earlier versions have used up although they had no screens for it: events that come once a game, and rivals.
    /// </summary>
    public static void BringBackSpent()
    {
        var spent = apdat_.eventList_.Where(one => one is { oneLimit_: 0 } && Array.Exists(one.moveScript_, step => screens_.ContainsKey(step[0]))).ToHashSet();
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
