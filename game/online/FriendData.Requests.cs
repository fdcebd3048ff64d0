namespace game;

/// <summary>Finding other players, asking them for friendship and answering them. All of it waits for the server, so workers do it.</summary>
public abstract partial class FriendData
{
    /// <summary>Somebody asks for friendship, and there is room for him.</summary>
    public bool requestFlag_;

    /// <summary>More entries than this no list of friends has.</summary>
    private const int LIST_MAX = 200;

    /// <summary>How many friends a player may have.</summary>
    public int FRIEND_MAX = 10;

    /// <summary>How many minutes of friends' play earn a medal, and how many medals at once: none, unless a version sets them.</summary>
    public int PLAY_BONUS_INTERVAL_MINUTE, PLAY_BONUS_MAX;

    /// <summary>Medals that the friends' play has earned and that weren't paid yet.</summary>
    public int GetPlayBonus() => PLAY_BONUS_MAX == 0 || PLAY_BONUS_INTERVAL_MINUTE == 0
        ? 0 : Math.Min(friSave_.ints[FRISAVEI_MINUTE_DIFF] / PLAY_BONUS_INTERVAL_MINUTE, PLAY_BONUS_MAX);

    /// <summary>Medals for a new friend.</summary>
    public int PLAY_NEW_FRIEND_BONUS = 7;

    /// <summary>The player's minutes when the friends' screens sent them last.</summary>
    public int previousUpdateMinute_ = -1;

    /// <summary>A player whom the server proposes, or null.</summary>
    protected Friend? randomFriend_;

    /// <summary>The last refresh met somebody who was never a friend.</summary>
    protected bool friendDataUpdated_;

    public bool IsFriendDataUpdated() => friendDataUpdated_;

    public bool ExistRandomFriend() => randomFriend_ != null;

    public Friend? GetRandomFriend() => randomFriend_;

    /// <summary>Tells the server the player's name, and how long he has played unless it is -1.</summary>
    public void CgiRegistFriend(string name, int minute) =>
        ZanvoBase.Connect("friend/regist_friend.php" + ZanvoBase.MakeQuery("name", name) + (minute == -1 ? "" : ZanvoBase.MakeQuery("m", minute)));

    /// <summary>Gets the friends, and those who ask for friendship. After a failure nobody is known to be either.</summary>
    public virtual Vector<Friend> CgiGetFriendList()
    {
        (friendList_, applyList_) = (new(), new());
        (friendList_, applyList_) = FetchFriends();
        return friendList_;
    }

    /// <summary>
    /// Asks the server without changing who is known: the lists that this brings have no shops yet. Each new friend is told of and brings medals, so that
    /// no more are believed than a player can have.
    /// </summary>
    internal static (Vector<Friend> Friends, Vector<Friend> Applicants) FetchFriends()
    {
        string reply = ZanvoBase.GetText(ZanvoBase.Connect("friend/friend_get.php"));
        var players = (reply == "" ? [] : reply.Split(',', LIST_MAX + 1)).Take(LIST_MAX).Select(Friend.Parse).ToLookup(player => player.state_);
        // Others may have said yes on another machine: there is room for them when those whom the player knows have theirs.
        var friends = players[Friend.STATE_FRIEND].OrderByDescending(player =>
            instance_.friendHistory_.Any(known => known.friendId_ == player.friendId_ && known.state_ == Friend.STATE_FRIEND)).Take(instance_.FRIEND_MAX).ToHashSet();
        return (ToVector(players[Friend.STATE_FRIEND].Where(friends.Contains)), ToVector(players[Friend.STATE_APPLY]));
    }

    /// <summary>The player with that id, or null.</summary>
    public Friend? CgiSearchFriend(string friendId) => Ask("friend_search", friendId.Trim(), limited: false);

    public void CgiApplyFriend(string friendId) => Ask("friend_apply", friendId, limited: true);

    public void CgiApproveFriend(string friendId) => Ask("friend_approve", friendId, limited: true);

    /// <summary>Refuses somebody's friendship, or ends it.</summary>
    public void CgiRefuseFriend(string friendId) => Ask("friend_refuse", friendId, limited: false);

    /// <summary>Somebody whom the player may not know yet, or null.</summary>
    public Friend? CgiRandomFriend() => CheckRegistFriend() ? Ask("friend_random", null, limited: false) : null;

    /// <summary>Looks for somebody to propose. False when there is nobody, or no server.</summary>
    public bool UpdateRandomFriend()
    {
        try
        {
            randomFriend_ = CgiRandomFriend();
        }
        catch (Exception e) when (e is IOException or ZanvoException)
        {
            Log.Info("Nobody can be proposed", e);
            randomFriend_ = null;
        }
        return randomFriend_ != null;
    }

    private Friend? Ask(string script, string? friendId, bool limited)
    {
        if (!CheckRegistFriend())
        {
            throw new InvalidOperationException();
        }
        string query = ZanvoBase.MakeQuery("friendid", friendId) + (limited ? ZanvoBase.MakeQuery("max", FRIEND_MAX) : "");
        string reply = ZanvoBase.GetText(ZanvoBase.Connect($"friend/{script}.php{query}"));
        return limited || script == "friend_refuse" || reply == "" ? null : Friend.Parse(reply);
    }
}
