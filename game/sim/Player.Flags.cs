namespace game;

/// <summary>The flags that open the game's features step by step.</summary>
public partial class Player
{
    public const int FLAG_ENDING = 0;
    public const int FLAG_MAP_CHANGE = 1;
    public const int FLAG_APPEAR_RIVAL_STORE = 2;
    public const int FLAG_REVIEW_OPEN = 3;
    public const int FLAG_RALLY_OPEN = 4;
    public const int FLAG_RANK_BONUS = 5;
    public const int FLAG_PARAM_LIMIT = 6;
    public const int FLAG_OPEN_MARROWBY = 7;
    public const int FLAG_OPEN_STRENGTH = 8;
    public const int FLAG_OPEN_ITEM_SHOP = 9;
    public const int FLAG_OPEN_ANALYSIS = 10;
    public const int FLAG_OPEN_CREATE = 11;
    public const int FLAG_FIND_MARROWBY = 12;
    public const int FLAG_FIND_STRENGTH = 13;
    public const int FLAG_FIND_ITEM_SHOP = 14;
    public const int FLAG_FIND_ANALYSIS = 15;
    public const int FLAG_FIND_CREATE = 16;
    public const int FLAG_OPEN_CREATE_INFO = 17;
    public const int FLAG_OPEN_S_N_CREATE = 18;
    public const int FLAG_OPEN_ECONOMY_OK = 19;
    public const int FLAG_USE_TAKE_DATA = 20;
    public const int FLAG_RAMEN_TYPE_RAMEN = 22;
    public const int FLAG_RAMEN_TYPE_OIL = 23;
    public const int FLAG_RAMEN_TYPE_TUKE = 24;
    public const int FLAG_RAMEN_TYPE_HIYASHI = 25;
    public const int FLAG_INVITATION_FRIEND = 26;
    public const int FLAG_OPEN_GACHA = 27;
    public const int FLAG_OPEN_SUGOROKU = 28;
    public const int FLAG_END = 29;

    public ExByte[] eventFlag_ = NewFlags();

    /// <summary>The first cooking lesson is over: from then on the player cooks, hires and builds by himself.</summary>
    public bool CanCook => CheckEventFlag(FLAG_OPEN_CREATE);

    /// <summary>The square with the branches is open, where buildings go together.</summary>
    public bool HasTown => CheckEventFlag(FLAG_MAP_CHANGE);

    /// <summary>The player won a region before he began here: he knows the lessons, and may do more than they allow.</summary>
    public bool HasWonBefore => CheckEventFlag(FLAG_USE_TAKE_DATA);

    public bool CheckEventFlag(int index) => IsFlag(index) && eventFlag_[index].Get() == 0;

    public void EventFlagOn(int index) => SetFlag(index, 0);

    public void EventFlagOff(int index) => SetFlag(index, 1);

    /// <summary>A new game's flags: the two shops and plain ramen are open.</summary>
    private static ExByte[] NewFlags()
    {
        int[] open = [FLAG_OPEN_MARROWBY, FLAG_FIND_MARROWBY, FLAG_OPEN_ITEM_SHOP, FLAG_FIND_ITEM_SHOP, FLAG_RAMEN_TYPE_RAMEN];
        var flags = new ExByte[FLAG_END];
        for (int i = 0; i < flags.Length; i++)
        {
            flags[i] = new ExByte((sbyte)(open.Contains(i) ? 0 : 1));
        }
        return flags;
    }

    private bool IsFlag(int index) => index >= 0 && index < eventFlag_.Length;

    private void SetFlag(int index, sbyte value)
    {
        if (!IsFlag(index))
        {
            return;
        }
        eventFlag_[index].Set(value);
        if (index == FLAG_INVITATION_FRIEND)
        {
            UpdataMapInfo(null);
        }
    }
}
