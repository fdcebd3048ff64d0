namespace form;

/// <summary>The recipes that screens hand to one another, and the screens that are opened with them.</summary>
public partial class SubForm
{
    /// <summary>Which kitchen comes next: the row of <see cref="CREATE_MENU"/> whose sign the banner carries.</summary>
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
}
