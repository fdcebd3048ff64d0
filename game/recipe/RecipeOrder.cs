namespace game;

/// <summary>In which order recipes are listed, and which of them somebody wishes for.</summary>
internal static class RecipeOrder
{
    /// <summary>As the player has them, by how well they suit, by their figures. A kind of soup stands for those of that kind alone.</summary>
    public const int OWN = -1, MATCH = -2, SCORE = -3;

    /// <summary>The soups of a kind, the best first; or all of them in an order.</summary>
    public static List<SoupRecipe> Soups(IEnumerable<SoupRecipe> soups, int order, NoodlesRecipe? noodles = null) => Down(
        soups.Where(soup => order < 0 || soup.GetFeatureIndex() == order), order switch { OWN => null, MATCH => soup => soup.GetScore() * (MatchOf(noodles, soup) + 1), _ => soup => soup.GetScore() });

    /// <summary>A copy with the largest keys first; without a key as it was.</summary>
    public static List<T> Down<T>(IEnumerable<T> items, Func<T, int>? key) => key == null ? [.. items] : [.. items.OrderByDescending(key)];

    /// <summary>Whether such a bowl, as far as it is chosen, is one that guests wish for now.</summary>
    public static bool MeetsWish(int mainType, SoupRecipe? soup, NoodlesRecipe? noodles) =>
        Array.Exists(AppData.GetInstance().wishList_, wish => wish.IsListUp() && wish.Check(mainType, soup, noodles, null));

    public static int MatchOf(NoodlesRecipe? noodles, SoupRecipe? soup) => AppData.GetInstance().player_.CheckCompati(noodles, soup);
}
