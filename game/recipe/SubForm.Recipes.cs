namespace form;

/// <summary>The recipes that screens hand to one another, and the screens that are opened with them.</summary>
public partial class SubForm
{
    public const int SCENE_CHANGE_MODE_NOODLES = 2, SCENE_CHANGE_MODE_SOUP = 3, SCENE_CHANGE_MODE_RAMEN = 4, SCENE_CHANGE_MODE_TOPPING = 5;

    /// <summary>What was made, for the screen that asked for it; null if the player left without.</summary>
    public NoodlesRecipe couseNoodles_;
    public SoupRecipe couseSoup_;
    public RamenRecipe couseRamen_;

    /// <summary>One of the steps in which noodles, a soup and a bowl are made in a row.</summary>
    public bool couseCreate_;

    /// <summary>The rally, festival or board for which something is made, or null.</summary>
    public object eventObject_;

    /// <summary>The other half of the bowl that something is chosen for.</summary>
    public NoodlesRecipe noodlesRecipe_;
    public SoupRecipe soupRecipe_;

    /// <summary>The bowls of a list, and what they are served in; null for the bowls of their own shops.</summary>
    public List<RamenEntry> ramenList_;
    public Bowl[] bowl_;

    /// <summary>The item that is being used.</summary>
    public ItemData item_;

    /// <summary>Chooses noodles for a soup.</summary>
    /// <param name="selectIndex">The current choice.</param>
    public static SubForm CreateNoodlesList2(Vector<NoodlesRecipe> list, int selectIndex, SoupRecipe soup, int mainType) => new(TYPE_NOODLES_LIST_2)
    {
        noodlesList_ = list, value1_ = selectIndex, select_ = selectIndex, soupRecipe_ = soup, value3_ = mainType,
    };

    /// <summary>Chooses a soup for noodles.</summary>
    public static SubForm CreateSoupList2(Vector<SoupRecipe> list, int selectIndex, NoodlesRecipe noodles, int mainType) => new(TYPE_SOUP_LIST_2)
    {
        soupList_ = list, value1_ = selectIndex, select_ = selectIndex, noodlesRecipe_ = noodles, value2_ = mainType,
    };

    /// <summary>Everything in a new bowl gains experience.</summary>
    public static SubForm CreateAddAllExp(int exp, RamenRecipe recipe) => new(TYPE_ADD_ALL_EXP) { ramenRecipe_ = recipe, value1_ = exp };

    /// <summary>Guests taste a new bowl.</summary>
    public static SubForm CreateTastingParty(RamenRecipe recipe) => new(TYPE_TASTING_PARTY) { ramenRecipe_ = recipe };

    /// <summary>Uses an item on one of the bowls of a list.</summary>
    public static SubForm CreateUseRamenItem(List<RamenEntry> list, int focus, ItemData item) => new(TYPE_USE_RAMEN_ITEM)
    {
        ramenList_ = list, focus_ = focus, item_ = item,
    };

    /// <summary>Makes noodles, a soup and a bowl in a row.</summary>
    /// <param name="send">0: the bowl goes to the screen that asked for it, not into stock.</param>
    /// <param name="obj">The event that it is made for, or null.</param>
    public static SubForm CreateCouseCreate(sbyte send, object obj) => new(TYPE_COUSE_CREATE) { mode_ = send == 0 ? 1 : 0, eventObject_ = obj };

    /// <summary>The banner between two steps.</summary>
    /// <param name="mode">One of the constants of the scene change.</param>
    /// <param name="open">1: it covers what was; 0: it uncovers what comes.</param>
    public static SubForm CreateSceneChange(int mode, sbyte open) => new(TYPE_SCENE_CHANGE) { mode_ = mode, value1_ = open };

    /// <summary>What a bowl is like: paged through a list, for instance of a shop's menu.</summary>
    /// <param name="isEditMenu">With what rivals take from it.</param>
    public static SubForm CreateRamenDetail(List<RamenEntry> list, int index, Bowl[] bowl, bool isEditMenu) => throw null;

    /// <summary>A new bowl.</summary>
    public static SubForm CreateRamenComplete(RamenRecipe recipe, Bowl[] bowl) => throw null;

    /// <summary>The bowls of a friend's shop.</summary>
    public static SubForm CreateFriendRamenDetail(StoreInfo info, int index) => throw null;

    /// <summary>Old bowls that can be bought back for medals.</summary>
    public static SubForm CreateTakeBuyRamenDetail(List<RamenEntry> list, int index) => throw null;

    /// <summary>Chooses a bowl in stock for a shop's menu. It is the form's <see cref="couseRamen_"/> then and has left the stock.</summary>
    public static SubForm CreateRamenListSelect2(StoreInfo info) => throw null;

    /// <summary>Chooses the bowl that an item is used on.</summary>
    public static SubForm CreateUseItemRamenList(ItemData item) => throw null;

    /// <summary>The skills that toppings wake in bowls. The form ends with the one that was seen last as its focus.</summary>
    public static SubForm CreateRamenMoveSkill(List<RamenRecipe> list, int focus) => throw null;

    public static SubForm CreateRamenMoveSkill(RamenRecipe recipe) => throw null;

    /// <summary>Analyses a bowl, which is used up.</summary>
    /// <param name="stock">Where it is taken from, unless it is on a menu.</param>
    /// <param name="type">What it yields: 0 research points, 1 experience, 2 items.</param>
    public static SubForm CreateRamenAnalysisEvent(Vector<RamenRecipe> stock, int index, int type) => throw null;
}
