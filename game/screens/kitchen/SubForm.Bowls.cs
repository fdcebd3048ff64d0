namespace form;

/// <summary>Opening what is about finished bowls and their places on menus.</summary>
public partial class SubForm
{
    public static readonly string[] SIDE_MENU_TAB = ["食べ物", "飲み物", "トッピング"];

    /// <summary>What the bowls are served in; null for the bowls of their own shops.</summary>
    public Bowl[]? bowl_;

    /// <summary>What a bowl is like: paged through a list, for instance of a shop's menu.</summary>
    /// <param name="bowl">What they are served in; null for the bowls of their own shops.</param>
    /// <param name="isEditMenu">They are on a menu, and rivals lower what they are worth.</param>
    public static SubForm CreateRamenDetail(List<RamenEntry> list, int index, Bowl[]? bowl, bool isEditMenu) =>
        new(new BowlPageScreen(list, index, bowl, list[index].Recipe.parent_?.IsEnemyStore() == true ? BowlPurpose.Foreign : BowlPurpose.Own, isEditMenu));

    /// <summary>Bowls for a rally, with how many of its judges like them.</summary>
    public static SubForm CreateRallyRamenSelect(List<RamenEntry> list, int index, RallyData rally) =>
        new(new BowlPageScreen(list, index, purpose: BowlPurpose.Rally, rally: rally));

    /// <summary>A new bowl.</summary>
    public static SubForm CreateRamenComplete(RamenRecipe recipe, Bowl[] bowl) => new(new BowlPageScreen([new(recipe)], bowls: bowl, purpose: BowlPurpose.New));

    /// <summary>The bowls of a friend's shop.</summary>
    public static SubForm CreateFriendRamenDetail(StoreInfo info, int index) =>
        new(new BowlPageScreen([.. info.menu_.Select(recipe => new RamenEntry(recipe))], index, info.GetBowl(), BowlPurpose.Foreign));

    /// <summary>Old bowls that can be bought back for medals.</summary>
    public static SubForm CreateTakeBuyRamenDetail(List<RamenEntry> list, int index) => new(new BowlPageScreen(list, index, purpose: BowlPurpose.Old));

    /// <summary>The bowls on a shop's menu, one after the other.</summary>
    internal static SubForm CreateMenuDetail(StoreInfo info, int index)
    {
        int[] place = apdat_.player_.GetStoreIndex(info);
        return CreateRamenDetail([.. info.menu_.Select(recipe => new RamenEntry(recipe, place[0], place[1]))], index, info.GetBowl(), true);
    }

    /// <summary>
    /// Chooses a bowl in stock for a shop's menu; people say what they think of it. The bowl is the form's <see cref="couseRamen_"/> then and
    /// has left the stock.
    /// </summary>
    public static SubForm CreateRamenListSelect2(StoreInfo info) => new(new BowlsScreen(info)) { storeInfo_ = info };

    /// <summary>Chooses the bowl that an item is used on.</summary>
    public static SubForm CreateUseItemRamenList(ItemData item) => new(new BowlsScreen(item: item)) { item_ = item };

    /// <summary>Uses an item on one of the bowls of a list.</summary>
    public static SubForm CreateUseRamenItem(List<RamenEntry> list, int focus, ItemData item) => new(new BowlItemScreen(list, focus, item)) { item_ = item };

    /// <summary>The skills of several bowls, which can be looked through. The form ends with the one that was seen last as its focus.</summary>
    public static SubForm CreateRamenMoveSkill(List<RamenRecipe> list, int focus) => new(new BowlSkillsScreen(list, focus));

    public static SubForm CreateRamenMoveSkill(RamenRecipe recipe) => CreateRamenMoveSkill([recipe], 0);

    /// <summary>Analyses a bowl, which is used up.</summary>
    /// <param name="stock">Where it is taken from, unless it is on a menu.</param>
    /// <param name="type">What it yields: 0 research points, 1 experience, 2 items.</param>
    public static SubForm CreateRamenAnalysisEvent(Vector<RamenRecipe> stock, int index, int type) => new(new AnalysisScreen(stock, index, type));

    /// <param name="shorCut">Opened from the main screen: whoever leaves without staff is sent to hire some.</param>
    public static SubForm CreateMenuEdit(StoreInfo info, bool shorCut) => new(new DishesScreen(info)) { storeInfo_ = info, shortCut_ = shorCut };

    /// <summary>A friend's menu can only be looked at.</summary>
    public static SubForm CreateShowFriendMenu(StoreInfo info) => new(new DishesScreen(info, isForeign: true)) { storeInfo_ = info };
}
