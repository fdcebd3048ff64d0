namespace form;

/// <summary>What recipe lists show, and in which order.</summary>
public partial class SubForm
{
    /// <summary>The tabs of soups and bowls: in the player's order, by how well they suit, by their figures; then the four kinds of soup.</summary>
    public static readonly int[] SOUP_TYPES = [-1, -2, -3, 0, 1, 2, 3];

    private const int SOUP_TYPE_OWN_ORDER = -1, SOUP_TYPE_COMPATI = -2;

    public static readonly string[] NOODLES_LSIT_SORT = ["所持順", "相性", "風味+コシ", "太さ", "形状"];

    private static readonly Func<NoodlesRecipe, int>[] noodlesKeys_ =
    [
        null, noodles => noodles.GetScore() * (noodles.compatiTmp_ + 1), noodles => noodles.GetScore(), noodles => noodles.thickType_,
        noodles => noodles.shapeType_,
    ];

    /// <summary>What a choice list offers, and then what it shows: with a mark for whatever would meet a wish.</summary>
    public Vector<NoodlesRecipe> noodlesList_;
    public Vector<SoupRecipe> soupList_;
    public List<(NoodlesRecipe Recipe, bool MeetsWish)> shownNoodles_ = [];
    public List<(SoupRecipe Recipe, bool MeetsWish)> shownSoups_ = [];

    /// <summary>How many materials a pot holds.</summary>
    public static int GetCookSoupMax() => apdat_.player_.state_[Player.STATE_SOUP_MATERIAL].Get();

    /// <summary>Fills <see cref="shownNoodles_"/> for a bowl of a dish type with a soup.</summary>
    /// <param name="type">A place in <see cref="NOODLES_LSIT_SORT"/>.</param>
    public void SortNoodlesList(int type, int mainType, SoupRecipe soup) =>
        shownNoodles_ = [.. SortDown(noodlesList_, noodlesKeys_[type]).Select(noodles => (noodles, MeetsWish(mainType, soup, noodles)))];

    /// <summary>Fills <see cref="shownSoups_"/> for a bowl of a dish type with noodles.</summary>
    /// <param name="type">One of <see cref="SOUP_TYPES"/>.</param>
    public void ChangeSoupList2(int type, int mainType, NoodlesRecipe noodles) =>
        shownSoups_ = [.. GetSoups(soupList_, type).Select(soup => (soup, MeetsWish(mainType, soup, noodles)))];

    /// <summary>The soups of a kind, the best first; or all of them in an order.</summary>
    /// <param name="type">One of <see cref="SOUP_TYPES"/>.</param>
    public static List<SoupRecipe> GetSoups(IEnumerable<SoupRecipe> soups, int type) => SortDown(
        soups.Where(soup => type < 0 || soup.GetFeatureIndex() == type),
        type switch
        {
            SOUP_TYPE_OWN_ORDER => null,
            SOUP_TYPE_COMPATI => soup => soup.GetScore() * (soup.compatiTmp_ + 1),
            _ => soup => soup.GetScore(),
        });

    /// <summary>A copy with the largest keys first; without a key as it was.</summary>
    public static List<T> SortDown<T>(IEnumerable<T> items, Func<T, int> key) =>
        key == null ? [.. items] : [.. items.OrderByDescending(key)];

    /// <summary>Whether such a bowl, as far as it is chosen, is one that guests wish for now.</summary>
    internal static bool MeetsWish(int mainType, SoupRecipe soup, NoodlesRecipe noodles)
    {
        var bowl = new RamenRecipe { mainType_ = mainType, noodles_ = noodles, soup_ = soup, topping_ = null };
        return Array.Exists(apdat_.wishList_, wish => wish.IsListUp() && wish.Check(bowl));
    }
}
