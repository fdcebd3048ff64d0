#nullable disable
namespace form;

/// <summary>Opening what is about a shop's clerks and bowls: the staff's house, lists, pages, masters, training.</summary>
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

    /// <summary>The items are taken from the stock, and the training's place in a row of such.</summary>
    public bool useItem_;
    public int useItemIndex_, useItemMax_;

    public static SubForm CreateClerkList(StoreInfo info, bool shortCut) => new SubForm2(new StaffScreen(info)) { storeInfo_ = info, shortCut_ = shortCut };

    /// <summary>Chooses what the shop serves its ramen in.</summary>
    public static SubForm CreateSelectBowl(StoreInfo info) => new(new ShopBowlScreen()) { storeInfo_ = info };

    /// <summary>Who works for a friend; they can only be looked at.</summary>
    public static SubForm CreateFriendClerkList(StoreInfo info) => new SubForm2(new StaffListScreen(friends: info)) { storeInfo_ = info, mode_ = CLERK_LIST_FRIEND };

    /// <summary>Everybody in the waiting room, to give somebody a place in a shop.</summary>
    /// <param name="selectType">The ability that matters.</param>
    public static SubForm CreateClerkAssignList(StoreInfo info, int selectType) =>
        new SubForm2(new StaffScreen(info, StaffScreen.RESTING)) { storeInfo_ = info, mode_ = CLERK_LIST_ASSIGN, value4_ = Math.Max(selectType, 0) };

    /// <summary>Everybody whom the player employs.</summary>
    public static SubForm CreateCreakAllList() => new SubForm2(new StaffListScreen()) { mode_ = CLERK_LIST_ALL };

    public static SubForm CreateWaitingRoom(bool change, bool employ) =>
        new SubForm2(new StaffScreen(floor: StaffScreen.RESTING)) { mode_ = CLERK_LIST_WAITING_ROOM, waitingRoomChange_ = change, waitingRoomEmploy_ = employ };

    /// <summary>Those who apply for a job.</summary>
    /// <param name="recipe">The bowl of the event that somebody is wanted for, or null.</param>
    /// <param name="eventType">-1 for none.</param>
    public static SubForm CreateEmploymentList(ClerkCreate c, RamenRecipe recipe, int eventType) =>
        new SubForm2(new StaffScreen(wanted: c)) { mode_ = CLERK_LIST_EMPLOYMENT_LIST, clerkCreate_ = c, ramenRecipe_ = recipe, value1_ = eventType };

    /// <summary>Clerks of an earlier game, who would come back.</summary>
    public static SubForm CreateBuyTakeClerk() => new SubForm2(new StaffScreen(visitors: apdat_.player_.takeClerk_)) { mode_ = CLERK_LIST_BUY_TAKE };

    /// <summary>The masters whom the player knows.</summary>
    public static SubForm CreateMasterList() => new(new MastersScreen());

    /// <summary>The masters under whom a clerk can train.</summary>
    public static SubForm CreateMasterSelect(Clerk clerk) => new(new MastersScreen(clerk)) { clerk_ = clerk };

    /// <summary>What a clerk has learned, to be used in one of his two places for skills.</summary>
    public static SubForm CreateSetClerkSkill(Clerk clerk, int index) => new(new SkillsScreen(clerk, index)) { clerk_ = clerk, value1_ = index };

    public static SubForm CreateSetSkill(Clerk c) => new(new SkillsScreen(c, type: TYPE_SET_SKILL)) { clerk_ = c };

    /// <summary>Uses items on a clerk.</summary>
    /// <param name="useItem">Takes them from the stock.</param>
    /// <param name="max">When several clerks get them in a row, how many; else 0.</param>
    public static SubForm CreateUseItemClerkEvent(ItemData item, int itemNum, Clerk c, bool useItem, int index, int max) =>
        new(new TrainingScreen(item, itemNum, c, useItem)) { item_ = item, clerk_ = c, useItem_ = useItem, useItemIndex_ = index, useItemMax_ = max };

    /// <summary>What a clerk has learned at an event.</summary>
    public static SubForm CreateEventClerkParamUp(Clerk c, int type) => new(new TrainingScreen(clerk: c, eventType: type) { RightKey = AppData.SOFT_NONE }) { clerk_ = c, value5_ = type };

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
