namespace game;

/// <summary>Who the player is among other players, and whom he knows there. Without a server it counts his play time.</summary>
public abstract partial class FriendData
{
    public const int FRISAVEI_FLAG = 0, FRISAVEI_MINUTE_MY = 1, FRISAVEI_MINUTE_PREVIOUS = 2, FRISAVEI_MINUTE_DIFF = 3, FRISAVEI_MINUTE_TOTAL = 4,
        FRISAVEI_SAVE_VERSION = 5, FRISAVEI_NEW_FRIEND_COUNT = 6, FRISAVEI_END = 7;

    public const int FRISAVES_FRIEND_NAME = 0, FRISAVEB_FRIEND_HISTORY = 0, FRISAVEB_NEW_FRIEND = 1;

    /// <summary>When the player first came to the town that lives in the game, in milliseconds; 0 if he wasn't there yet.</summary>
    public const int FRISAVEL_TOWN = 0;

    private const int SECOND = 1000, MINUTE = 60;

    protected static FriendData instance_ = null!;

    /// <summary>The record is saved while a worker may be bringing news of the friends.</summary>
    private readonly Lock recordLock_ = new();

    public Property friSave_ = NewRecord();

    /// <summary>The friends, and those who ask for friendship.</summary>
    public Vector<Friend> friendList_ = new(), applyList_ = new();

    /// <summary>Friends whom the player wasn't told of yet. Like the history it is replaced and never changed, so that nobody reads half of it.</summary>
    public Vector<Friend> newFriendList_ = new();

    public Vector<FriendPlayTimeData> friendHistory_ = new();

    /// <summary>The bonuses were handled since the game began or went on.</summary>
    public bool alreadyCheckPlayTimeBonus_, alreadyCheckNewFriendBonus_;

    private long playTimeBegin_ = -1;
    private int playTimeSec_;

    public static FriendData GetInstance() => instance_;

    /// <summary>Reads the record out of the system save; an empty one is a new player's.</summary>
    public void Load(byte[] data)
    {
        lock (recordLock_)
        {
            friSave_ = NewRecord();
            (friendList_, applyList_, requestFlag_) = (new(), new(), false);
            if (data is { Length: > 0 })
            {
                friSave_.Load(data);
            }
            friendHistory_ = Unpack<FriendPlayTimeData>(FRISAVEB_FRIEND_HISTORY);
            newFriendList_ = Unpack<Friend>(FRISAVEB_NEW_FRIEND);
            friSave_.ints[FRISAVEI_MINUTE_PREVIOUS] = friSave_.ints[FRISAVEI_MINUTE_TOTAL];
        }
    }

    public byte[] Write()
    {
        lock (recordLock_)
        {
            Pack(FRISAVEB_FRIEND_HISTORY, friendHistory_);
            Pack(FRISAVEB_NEW_FRIEND, newFriendList_);
            return friSave_.ToByteArray();
        }
    }

    /// <summary>On another server their numbers are other people's. The player keeps his name.</summary>
    public void ForgetFriends()
    {
        lock (recordLock_)
        {
            (friendList_, applyList_, newFriendList_, friendHistory_, requestFlag_) = (new(), new(), new(), new(), false);
        }
    }

    /// <summary>The new friends, each of whom is told of once.</summary>
    public Friend[] TakeNewFriends()
    {
        lock (recordLock_)
        {
            Friend[] friends = newFriendList_.ToArray();
            newFriendList_ = new();
            return friends;
        }
    }

    /// <summary>A game began or goes on.</summary>
    public void InitializeData() => alreadyCheckPlayTimeBonus_ = alreadyCheckNewFriendBonus_ = false;

    /// <summary>The player chose a name for other players.</summary>
    public bool CheckRegistFriend() => !string.IsNullOrEmpty(GetFriendName());

    public string GetFriendName() => friSave_.strs[FRISAVES_FRIEND_NAME];

    public void SetFriendName(string name) => friSave_.strs[FRISAVES_FRIEND_NAME] = name;

    public string GetFriendID() => ZanvoBase.GetInstance().GetFriendId();

    /// <param name="max">How many characters it may have; -1 for any number.</param>
    public static bool IsEffectiveRegistName(string name, int max = -1) => !string.IsNullOrWhiteSpace(name) && (max == -1 || name.Length <= max);

    /// <summary>Counts the player's minutes. Called with every update of the main screen; a pause in between counts as a second.</summary>
    public void UpdatePlayTime()
    {
        long now = JSystem.CurrentTimeMillis();
        if (playTimeBegin_ == -1)
        {
            playTimeBegin_ = now;
        }
        else if (now - playTimeBegin_ > SECOND)
        {
            playTimeBegin_ = now;
            playTimeSec_ = (playTimeSec_ + 1) % MINUTE;
            friSave_.ints[FRISAVEI_MINUTE_MY] += playTimeSec_ == 0 ? 1 : 0;
        }
        OfferBonuses();
    }

    /// <summary>Opens the screen that tells of new friends when there are some, or of what friends' play has earned.</summary>
    partial void OfferBonuses();

    /// <summary>Pays a bonus.</summary>
    public abstract void PlayBonus(int value);

    private static Property NewRecord() => new([], new int[FRISAVEI_END], [0], [""], [[], []]);

    private void Pack<T>(int slot, Vector<T> list) where T : class, ISaved, new()
    {
        var os = new ByteArrayOutputStream();
        new SaveStream(os).List(ref list);
        friSave_.bins[slot] = os.ToByteArray();
    }

    private Vector<T> Unpack<T>(int slot) where T : class, ISaved, new()
    {
        var list = new Vector<T>();
        if (friSave_.bins[slot] is { Length: > 0 } data)
        {
            new SaveStream(new ByteArrayInputStream(data)).List(ref list);
        }
        return list;
    }
}
