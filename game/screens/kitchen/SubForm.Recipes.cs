#nullable disable
namespace form;

/// <summary>The recipes that screens hand to one another, and the screens that are opened with them.</summary>
public partial class SubForm
{
    /// <summary>Which kitchen comes next: the banner carries its sign.</summary>
    public const int SCENE_CHANGE_MODE_NOODLES = 2, SCENE_CHANGE_MODE_SOUP = 3, SCENE_CHANGE_MODE_RAMEN = 4, SCENE_CHANGE_MODE_TOPPING = 5;

    /// <summary>The tabs of soups: in the player's order, by how well they suit, by their figures; then the four kinds.</summary>
    public static readonly int[] SOUP_TYPES = [RecipeOrder.OWN, RecipeOrder.MATCH, RecipeOrder.SCORE, 0, 1, 2, 3];

    public static readonly string[] NOODLES_LSIT_SORT = ["所持順", "相性", "合算値", "太さ", "形状"];

    private static readonly string[] soupOrders_ = ["所持順", "相性", "合算値", .. SoupRecipe.MAIN_PARAM_TYPES.Select(taste => SoupRecipe.PARAM_BASE_NAMES[taste])];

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

    /// <summary>How many materials a pot holds.</summary>
    public static int GetCookSoupMax() => apdat_.player_.state_[Player.STATE_SOUP_MATERIAL].Get();

    /// <summary>Chooses noodles for a soup.</summary>
    /// <param name="selectIndex">The current choice.</param>
    public static SubForm CreateNoodlesList2(Vector<NoodlesRecipe> list, int selectIndex, SoupRecipe soup, int mainType)
    {
        Func<NoodlesRecipe, int>[] keys =
            [null, noodles => noodles.GetScore() * (RecipeOrder.MatchOf(noodles, soup) + 1), noodles => noodles.GetScore(), noodles => noodles.thickType_, noodles => noodles.shapeType_];
        return new(new HalvesScreen(TYPE_NOODLES_LIST_2, "麺", NOODLES_LSIT_SORT, order => [.. RecipeOrder.Down(list, keys[order]).Select(Read)], selectIndex));

        HalvesScreen.Half Read(NoodlesRecipe noodles) => HalvesScreen.Half.Of(
            list.IndexOf(noodles), noodles.GetName(), noodles.IsOriginal(), RecipeOrder.MatchOf(noodles, soup), RecipeOrder.MeetsWish(mainType, soup, noodles), noodles.GetModel());
    }

    /// <summary>Chooses a soup for noodles.</summary>
    public static SubForm CreateSoupList2(Vector<SoupRecipe> list, int selectIndex, NoodlesRecipe noodles, int mainType)
    {
        return new(new HalvesScreen(TYPE_SOUP_LIST_2, "スープ", soupOrders_, order => [.. RecipeOrder.Soups(list, SOUP_TYPES[order], noodles).Select(Read)], selectIndex));

        HalvesScreen.Half Read(SoupRecipe soup) => HalvesScreen.Half.Of(
            list.IndexOf(soup), soup.GetName(), soup.IsOriginal(), RecipeOrder.MatchOf(noodles, soup), RecipeOrder.MeetsWish(mainType, soup, noodles), soup.GetModel());
    }

    /// <summary>Everything in a new bowl gains experience.</summary>
    public static SubForm CreateAddAllExp(int exp, RamenRecipe recipe) => new(new ResultScreen(exp)) { ramenRecipe_ = recipe };

    /// <summary>Guests taste a new bowl.</summary>
    public static SubForm CreateTastingParty(RamenRecipe recipe) => new(TYPE_TASTING_PARTY) { ramenRecipe_ = recipe };

    /// <summary>Makes noodles, a soup and a bowl in a row.</summary>
    /// <param name="send">0: the bowl goes to the screen that asked for it, not into stock.</param>
    /// <param name="obj">The event that it is made for, or null.</param>
    public static SubForm CreateCouseCreate(sbyte send, object obj) => new(new WholeBowlScreen(isAsked: send == 0)) { eventObject_ = obj };

    /// <summary>The banner between two steps.</summary>
    /// <param name="mode">One of the constants of the scene change.</param>
    /// <param name="open">1: it covers what was; 0: it uncovers what comes.</param>
    public static SubForm CreateSceneChange(int mode, sbyte open) => new(new BannerScreen(mode, open != 0));

    /// <summary>The best noodles that were ever made, kept or not.</summary>
    public static SubForm CreateNoodlesRecipeLog() => new(new NoodlesListScreen(true));

    /// <summary>Shows new noodles and asks whether to keep them: the result is 0, or 1 to throw them away.</summary>
    /// <param name="couseCreate">Something follows.</param>
    public static SubForm CreateNoodlesResult(NoodlesRecipe recipe, bool couseCreate) => new(new NoodlesPageScreen(recipe)) { noodlesRecipe_ = recipe, couseCreate_ = couseCreate };

    /// <summary>The soups that were made lately, kept or not.</summary>
    public static SubForm CreateSoupLogList() => new(new SoupsScreen(true));

    /// <summary>One of the player's soups, or of those that were made lately.</summary>
    public static SubForm CreateSoupDetail(int index, bool isLog) => new(new SoupPageScreen(first: index, isLog: isLog));

    /// <summary>Shows a new soup and asks whether to keep it: the result is 0, or 1 to throw it away.</summary>
    /// <param name="couseCreate">Something follows.</param>
    public static SubForm CreateSoupResult(SoupRecipe recipe, bool couseCreate) => new(new SoupPageScreen(recipe)) { soupRecipe_ = recipe, couseCreate_ = couseCreate };

    public static SubForm CreateSoupComboList(List<SoupPair> pairs) => new(new SoupPairsScreen(pairs));
}
