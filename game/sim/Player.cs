namespace game;

/// <summary>
/// Everything one playthrough knows: money, maps, recipes, staff, opened features, events.
/// One file a concern; byte flags mean yes at 0.
/// </summary>
public partial class Player : PlayerBase
{
    public const int STATE_THICK_PLUS = 0;
    public const int STATE_THICK_MINUS = 1;
    public const int STATE_SOUP_MATERIAL = 2;
    public const int STATE_TOPPING = 3;
    public const int STATE_POINT = 4;
    public const int STATE_LINE_FLOOR = 5;
    public const int STATE_INVEST_NUM = 6;
    public const int STATE_ROAD_UP = 7;
    public const int STATE_STRATEGY = 8;
    public const int STATE_MOVE_ITEM = 9;
    public const int STATE_WAITING_ROOM = 10;
    public const int STATE_EVENT_HUMAN = 11;
    public const int STATE_POINT_LIMIT_UP = 12;
    public const int STATE_END = 13;

    public const int COUNT_CREATE_NOODLE = 0;
    public const int COUNT_CREATE_SOUP = 1;
    public const int COUNT_CREATE_RAMEN = 2;
    public const int COUNT_GUEST_NUM = 3;
    public const int COUNT_LINE_MAX = 4;
    public const int COUNT_SUPER_STORE = 5;
    public const int COUNT_INVEST_BUILD = 6;
    public const int COUNT_END = 7;

    public const int NEW_RECORD_NOODLES = 0;
    public const int NEW_RECORD_SOUP = 1;
    public const int NEW_RECORD_RAMEN = 2;
    public const int NEW_RECORD_END = 3;

    public const int YEAR_EVENT_ENTER_CONTEST = 0;
    public const int YEAR_EVENT_RESULT_CONTEST = 1;
    public const int YEAR_EVENT_END = 2;

    public const int MAP_MODE_MAIN = 0;
    public const int MAP_MODE_MUSEUM = 1;
    public const int MAP_END = 2;
    public const int MAIN_SHOP_SCALE_MAX = 5;
    public const int FES_EVENT_MAX = 6;

    public static readonly string defTeamName = "すこやか一番";

    /// <summary>How far floating numbers rise in their first frames.</summary>
    public static readonly int[] damageTable = [1, 1, 0, 0];

    /// <summary>The name of the player's chain, which is the save's name too.</summary>
    public string saveName_ = defTeamName;

    /// <summary>The worn avatar part per type.</summary>
    public int[] avatar_ = new int[3];

    public int regionIndex_;

    /// <summary>The prefecture of the head shop.</summary>
    public int prefectureIndex_;

    public int regionClearCount_;

    /// <summary>The street of the head shop.</summary>
    public ShopMap mainShopMap_ = null!;

    /// <summary>The town of the branch shops.</summary>
    public ShopMap museumShopMap_ = null!;

    /// <summary>The map on the screen.</summary>
    public int mapFocus_;

    public int mainShopScale_;

    /// <summary>The number that the next branch shop gets.</summary>
    public int buildStoresCount_;

    public int prefectureAllLv_;
    public int getClearRegionNumTmp_ = -1;

    public ExInt[] state_ = [1, 1, 4, 2, 100, 3, 1, 0, 0, 1, 5, 1, 0];
    public int[] count_ = new int[COUNT_END];
    public ExInt rankUpBonusPoint_ = new();

    /// <summary>The grade exams passed.</summary>
    public int gradeRankIndex_;

    /// <summary>Strategy charges chosen for the next rally; not saved.</summary>
    public int strategyCharge_;

    /// <summary>The latest sale: its shop, what was sold and the steps it still shows; null without one.</summary>
    public object[]? takingInfo_;

    /// <summary>Found matches of noodles and soup: {value, thickness, shape, soup feature}.</summary>
    public Vector<int[]> compati_ = new();

    /// <summary>The employees who work in no shop.</summary>
    public Vector<Clerk> waitingRoom_ = new();

    /// <summary>The bowl entered for each kind of event.</summary>
    public RamenRecipe?[] eventRecipe_ = new RamenRecipe?[3];

    /// <summary>The game itself has entered it, not the player; null for what was entered before the start of the program.</summary>
    internal readonly bool?[] isProposedRecipe_ = new bool?[3];

    public Vector<NoodlesRecipe> noodlesRecipes_ = new();
    public Vector<SoupRecipe> soupRecipe_ = new();

    /// <summary>The bowls on no shop's menu.</summary>
    public Vector<RamenRecipe> ramenRecipe_ = new();

    public Vector<NoodlesRecipe> logNoodlesRecipes_ = new();
    public Vector<SoupRecipe> logSoupRecipe_ = new();
    public Vector<RamenRecipe> logRamenRecipe_ = new();

    /// <summary>The best values reached so far, a row per <c>NEW_RECORD_</c> kind.</summary>
    public int[][] newRecordParam_ =
        [new int[2], new int[SoupRecipe.PARAM_BASE_NAMES.Length], new int[RamenRecipe.PARAM_LIST.Length]];

    /// <summary>Timed items at work: {item, seconds left}.</summary>
    public Vector<int[]> useItem_ = new();

    /// <summary>Scripted events that wait or are under way.</summary>
    public Vector<DelayEvent> delayEventStock_ = new();

    /// <summary>Scripted events whose conditions are tested; null until the first refresh.</summary>
    public Vector<FixEvent>? eventList_;

    /// <summary>Arrivals planned for the head shop's street.</summary>
    public Vector<int[]> customerStack_ = new();

    /// <summary>A place in the save that nothing needs any more: the hour tells whether it is night.</summary>
    public int nightHighSpeedFrame_;

    public int contestEntryIndex_ = -1;
    public int rallyLoseCount_;
    public sbyte[] yearEventFlag_ = [1, 1];

    /// <summary>Found investments per type.</summary>
    public int[] findInvest_ = new int[7];

    /// <summary>Rival shops that left since the daily check last looked.</summary>
    public int defeatRival_;

    /// <summary>Friends whose shops stand in town.</summary>
    public Vector<FriendInfo> invitationFriend_ = new();

    /// <summary>Friends whose shops left and who haven't been told.</summary>
    public Vector<FriendInfo> sendEscapeFriend_ = new();

    /// <summary>Medals from other towns that the player has and the server, so far as anybody knows, hasn't given away yet.</summary>
    public int helpMedals_;

    /// <summary>The festival under way, or null.</summary>
    public Fes? fes_;

    public Vector<FesEvent.Data> fesEventData_ = new();
    public Vector<FesEvent.Data> getFesEventData_ = new();
    public Vector<FesFriend> fesFriend_ = new();

    /// <summary>Real seconds for which festivals can still be entered; 0 while they can't.</summary>
    public ExInt fesReceiptTime_ = new();

    /// <summary>Real seconds until festivals can be entered again.</summary>
    public ExInt fesWaitTime_ = new();

    public CarData carData_ = new();

    /// <summary>The drive under way, or null.</summary>
    public Sugoroku? sugoroku_;

    /// <summary>Bowls of an earlier playthrough that can be bought back.</summary>
    public Vector<RamenRecipe> takeMenu_ = new();

    /// <summary>Employees of an earlier playthrough that can be hired again.</summary>
    public Vector<Clerk> takeClerk_ = new();
}
