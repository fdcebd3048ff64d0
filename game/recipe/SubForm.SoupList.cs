namespace form;

/// <summary>Soups, as their list and their pages know them.</summary>
public partial class SubForm
{
    /// <summary>The tastes of each page. The last has no room for names.</summary>
    private static readonly int[][] tastePages_ = [[0, 1, 2, 3], [4, 5, 6, 7], [0, 1, 2, 3, 4, 5, 6, 7]];

    /// <summary>How many pairs there are in the soup that was shown last.</summary>
    private SoupRecipe soupPairsOf_;
    private int soupPairs_;

    /// <summary>The soups that were made lately, kept or not.</summary>
    public static SubForm CreateSoupLogList() => new SoupsScreen(true).Open();

    /// <summary>One of the player's soups, or of those that were made lately.</summary>
    public static SubForm CreateSoupDetail(int index, bool isLog) => new(TYPE_SOUP_DETAIL) { mode_ = isLog ? RECIPE_MODE_LOG : RECIPE_MODE_OWN, focus_ = index };

    private Vector<SoupRecipe> ListedSoups => IsRecipeLog ? apdat_.player_.logSoupRecipe_ : apdat_.player_.soupRecipe_;

    /// <summary>The key that opens the pairs in a soup.</summary>
    private void ProSoupCombos(SoupRecipe soup)
    {
        if (canvas_.CheckKeyPulse(Canvas.KEY_3))
        {
            Push(CreateSoupComboList(SoupPair.Find(soup)));
        }
    }

    /// <summary>Its icon, with how many there are.</summary>
    private void DrawSoupCombosIcon(Graphics g, SoupRecipe soup, int x, int y)
    {
        AddTouchShortcut(g, GameView.ID_EXT_BUTTON, SHORTCUT_SOUP_COMBO, x, y, 3, false);
        if (soup != soupPairsOf_)
        {
            (soupPairsOf_, soupPairs_) = (soup, SoupPair.Find(soup).Count);
        }
        if (soupPairs_ > 0)
        {
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, soupPairs_, x + 30, y + 20, 0, Graphics.ANCHOR_RIGHT);
        }
    }
}
