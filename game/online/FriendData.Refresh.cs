namespace game;

/// <summary>What the server knows of the player's friends, brought home.</summary>
public abstract partial class FriendData
{
    private readonly Lock refreshLock_ = new();

    /// <summary>Gets the friends with their shops. It waits for the server, so workers call it.</summary>
    public void RefreshFriendList()
    {
        lock (refreshLock_)
        {
            if (CheckRegistFriend())
            {
                Refresh();
            }
        }
    }

    /// <summary>Everything changes when all is there: until then, and without a server, the friends stay as they were last seen.</summary>
    private void Refresh()
    {
        friendDataUpdated_ = false;
        var record = friSave_;
        var (friends, applicants) = FetchFriends();
        Friend[] players = [.. friends, .. applicants];
        LoadRecords(players);
        lock (recordLock_)
        {
            if (record != friSave_)
            {
                // Meanwhile the player has become somebody else, who doesn't know these friends.
                return;
            }
            CreditPlayTime(players);
            friendList_ = ToVector(friends.Where(friend => friend.storeInfo_ != null));
            applyList_ = ToVector(applicants.Where(friend => friend.storeInfo_ != null));
            requestFlag_ = !applyList_.IsEmpty() && friendList_.Size() < FRIEND_MAX;
        }
        var hub = AppData.GetInstance();
        Remove(ref hub.friendList_, players);
        Remove(ref hub.fesFriendList_, players);
        ZanvoBase.GetInstance().Save();
    }

    /// <summary>Who is on the list isn't somebody met by chance any more. Whom the player has met since the worker looked stays.</summary>
    private static void Remove(ref Vector<FriendInfo> met, Friend[] players)
    {
        var known = met;
        var others = ToVector(known.Where(info => !players.Any(player => player.friendId_ == JString.ValueOf(info.friendID_.Get()))));
        Interlocked.CompareExchange(ref met, others, known);
    }

    private static Vector<T> ToVector<T>(IEnumerable<T> items)
    {
        var list = new Vector<T>();
        foreach (var item in items)
        {
            list.Add(item);
        }
        return list;
    }

    /// <summary>Notes how long the friends have played since the last time, and who is new among them.</summary>
    private void CreditPlayTime(Friend[] players)
    {
        int credit = 0;
        foreach (var player in players)
        {
            bool isFriend = player.state_ == Friend.STATE_FRIEND;
            var known = friendHistory_.FirstOrDefault(entry => entry.friendId_ == player.friendId_);
            if (isFriend)
            {
                credit += Math.Max(0, player.minute_ - (known?.minute_ ?? 0));
            }
            if (known != null)
            {
                (known.minute_, known.state_) = (isFriend ? player.minute_ : known.minute_, player.state_);
                continue;
            }
            friendDataUpdated_ = true;
            if (isFriend)
            {
                friendHistory_ = ToVector(friendHistory_.Append(new() { friendId_ = player.friendId_, minute_ = player.minute_, state_ = player.state_ }));
                newFriendList_ = ToVector(newFriendList_.Append(player));
            }
        }
        friSave_.ints[FRISAVEI_MINUTE_DIFF] += credit;
        friSave_.ints[FRISAVEI_MINUTE_TOTAL] += credit;
        foreach (var entry in friendHistory_)
        {
            if (entry.state_ == Friend.STATE_FRIEND && !players.Any(player => player.state_ == Friend.STATE_FRIEND && player.friendId_ == entry.friendId_))
            {
                entry.state_ = FriendPlayTimeData.LEFT;
            }
        }
    }

    /// <summary>Gets the players' shops. Who has none, or one that this game can't make anything of, keeps null and isn't shown.</summary>
    private static void LoadRecords(Friend[] players)
    {
        var rows = new Vector<GameDataRecord>();
        foreach (var player in players)
        {
            player.storeInfo_ = null;
            rows.Add(new(JInteger.ParseInt(player.friendId_), 0, "v0,d0", true));
        }
        rows = ZanvoBase.ConnectGameData(rows);
        for (int i = 0; i < players.Length; i++)
        {
            players[i].storeInfo_ = FriendInfo.Receive(rows.Get(i), players[i].name_, players[i].updated_);
        }
    }
}
