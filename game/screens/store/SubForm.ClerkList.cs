namespace form;

/// <summary>The lists of clerks: those of a shop, applicants, the waiting room, and all.</summary>
public partial class SubForm
{
    /// <summary>The variants of the list.</summary>
    public const int CLERK_LIST_NORMAL = 0, CLERK_LIST_FRIEND = 1, CLERK_LIST_WAITING_ROOM = 2, CLERK_LIST_EMPLOYMENT_LIST = 3,
        CLERK_LIST_ASSIGN = 4, CLERK_LIST_BUY_TAKE = 6, CLERK_LIST_ALL = 8;

    public static readonly string[] CLERK_TAB_LIST = ["全員", "調理", "接客"];

    public Clerk clerk_;

    /// <summary>From what kind of person applicants are made up.</summary>
    public ClerkCreate clerkCreate_;

    /// <summary>Opened from the main screen, not from the screens of a shop.</summary>
    public bool shortCut_;

    /// <summary>Clerks of the waiting room can change places with those of shops; more can be hired.</summary>
    public bool waitingRoomChange_, waitingRoomEmploy_;

    public static SubForm CreateClerkList(StoreInfo info, bool shortCut) => new SubForm2(TYPE_CLERK_LIST) { storeInfo_ = info, shortCut_ = shortCut };

    /// <summary>Who works for a friend; they can only be looked at.</summary>
    public static SubForm CreateFriendClerkList(StoreInfo info) => new SubForm2(TYPE_CLERK_LIST) { storeInfo_ = info, mode_ = CLERK_LIST_FRIEND };

    /// <summary>Everybody in the waiting room, to give somebody a place in a shop.</summary>
    /// <param name="selectType">The ability that puts them in order.</param>
    public static SubForm CreateClerkAssignList(StoreInfo info, int selectType) =>
        new SubForm2(TYPE_CLERK_LIST) { storeInfo_ = info, mode_ = CLERK_LIST_ASSIGN, value4_ = Math.Max(selectType, 0) };

    /// <summary>Everybody whom the player employs.</summary>
    public static SubForm CreateCreakAllList() => new SubForm2(TYPE_CLERK_LIST) { mode_ = CLERK_LIST_ALL };

    public static SubForm CreateWaitingRoom(bool change, bool employ) =>
        new SubForm2(TYPE_CLERK_LIST) { mode_ = CLERK_LIST_WAITING_ROOM, waitingRoomChange_ = change, waitingRoomEmploy_ = employ };

    /// <summary>Those who apply for a job.</summary>
    /// <param name="recipe">The bowl of the event that somebody is wanted for, or null.</param>
    /// <param name="eventType">-1 for none.</param>
    public static SubForm CreateEmploymentList(ClerkCreate c, RamenRecipe recipe, int eventType) =>
        new SubForm2(TYPE_CLERK_LIST) { mode_ = CLERK_LIST_EMPLOYMENT_LIST, clerkCreate_ = c, ramenRecipe_ = recipe, value1_ = eventType };

    /// <summary>Clerks of an earlier game, who would come back.</summary>
    public static SubForm CreateBuyTakeClerk() => new SubForm2(TYPE_CLERK_LIST) { mode_ = CLERK_LIST_BUY_TAKE };

    /// <summary>The shop's clerks on a tab of <see cref="CLERK_TAB_LIST"/>; cooks and waiters with the best first.</summary>
    public List<HumanClerk> GetClerkList(int tab) => tab switch
    {
        0 => [.. storeInfo_.clerk_],
        1 => ListByAbility(HumanClerk.MAIN_CATEGORY_COOKING, Clerk.PARAM_COOK),
        _ => ListByAbility(HumanClerk.MAIN_CATEGORY_SERVICE, Clerk.PARAM_SERVICE),
    };

    private List<HumanClerk> ListByAbility(int category, int param) =>
        Lib.Sort(true, [.. storeInfo_.clerk_.Where(clerk => clerk.mainCategory_ == category)], clerk => clerk.GetParam(param));
}
