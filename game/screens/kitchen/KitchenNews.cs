namespace form;

/// <summary>Whether the player has seen everything that there is to cook with. Menus ask in every frame, so that it takes no memory.</summary>
internal static class KitchenNews
{
    private static AppData Hub => AppData.GetInstance();

    /// <param name="type">A kitchen or the wholesaler, as <see cref="SubForm"/> numbers screens.</param>
    public static bool WaitIn(int type) => type switch
    {
        SubForm.TYPE_COOK_RAMEN_2 => HasNewGoods || HasNewRecipes,
        SubForm.TYPE_RAMEN_LIST_2 => Array.Exists(Hub.toppingList_, IsNew),
        SubForm.TYPE_COOK_NOODLES_2 => Array.Exists(Hub.noodlesMaterialList_, IsNew),
        SubForm.TYPE_COOK_SOUP_2 => Array.Exists(Hub.soupMaterialList_, IsNew),
        SubForm.TYPE_INSTANT_NOODLES_SHOP => HasNewGoods,
        _ => false,
    };

    private static bool HasNewGoods => Array.Exists(Hub.instandNoodlesList_, IsNewInShops) || Array.Exists(Hub.instantSoupList_, IsNewInShops);

    /// <summary>Those that the player has made: what he has bought was new in the shop.</summary>
    private static bool HasNewRecipes
    {
        get
        {
            foreach (var soup in Hub.player_.soupRecipe_)
            {
                if (soup.new_ == 0 && soup.IsOriginal())
                {
                    return true;
                }
            }
            foreach (var noodles in Hub.player_.noodlesRecipes_)
            {
                if (noodles.new_ == 0 && noodles.IsOriginal())
                {
                    return true;
                }
            }
            return false;
        }
    }

    private static bool IsNewInShops(BaseDataExt goods) => goods.stockFlag_ == 0 && goods.stockNew_ == 0;

    private static bool IsNew(BaseDataExt material) => (material.GetNum() > 0 || material.stockFlag_ == 0) && material.new_ == 0;
}
