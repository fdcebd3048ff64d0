/*
 * Lists the bowls in the player's takeMenu_ with their price in medals, and opens a detail page
 * for the selected one. The screen works on ramenList_, a list of entries made from takeMenu_, and
 * makes it again when the two differ in size. It closes itself when nothing is left.
 */
namespace form;

/// <summary>Bowls of an earlier game, which can be bought back.</summary>
public partial class SubForm2
{
    /// <summary>
    /// The doctor's office uses the same two values for its own list of bowls, so a change here
    /// alters that screen too.
    /// </summary>
    private const int BOWL_STEP = 49, BOWLS_IN_VIEW = 3;

    internal static readonly Screen oldRecipesScreen_ = new Screen<SubForm2>(TYPE_TAKE_BUY_RAMEN)
    {
        Init = form => form.ListOldRecipes(), Update = form => form.ProTakeBuyRamen(), Draw = (form, g) => form.DrawTakeBuyRamen(g),
    };

    private void ListOldRecipes() => ramenList_ = [.. apdat_.player_.takeMenu_.Select(recipe => new RamenEntry(recipe))];

    private bool ProTakeBuyRamen()
    {
        formMan_.DrawAllForms();
        // takeMenu_ can change while another screen is on top. This must come before the test for
        // an empty list, which would otherwise judge the old entries.
        if (ramenList_.Count != apdat_.player_.takeMenu_.Size())
        {
            ListOldRecipes();
        }
        // Returns before scrolling and selecting, which would have no bowl to work on.
        if (ramenList_.Count == 0)
        {
            Pop();
            return true;
        }
        SlipScrollControl(ramenList_.Count, BOWLS_IN_VIEW, BOWL_STEP);
        if (IsPushSelect)
        {
            Push(CreateTakeBuyRamenDetail(ramenList_, select_));
        }
        else if (IsPushBack)
        {
            Pop();
        }
        return true;
    }

    private void DrawTakeBuyRamen(Graphics g)
    {
        DrawWindow(g, 232, 184, 0, WINDOW_OFFSET_Y, "過去のレシピ");
        apdat_.DrawBox(g, 6, 24, 219, 152);
        foreach (var (row, top) in DrawRows(g, 0, 27, 221, BOWLS_IN_VIEW * BOWL_STEP, BOWL_STEP, ramenList_.Count, BOWLS_IN_VIEW))
        {
            DrawRamenuMenuBox2(g, ramenList_[row].Recipe, 12, top + 1, null, row == select_, row, ramenList_[row]);
            apdat_.player_.DrawMedalIcon(g, 14, top + 31);
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, ramenList_[row].Recipe.GetMedalCost(), 31, top + 35);
            // Comes after the bowl and its price, so that the frame lies over them.
            DrawBowlFocus(g, top, row);
        }
    }

    /// <summary>Makes the row of a bowl touchable, and frames it when it is selected.</summary>
    private void DrawBowlFocus(Graphics g, int top, int row)
    {
        if (row == select_)
        {
            DrawSelectBox(g, 11, top, 207, BOWL_STEP);
        }
        AddTouchSlipClick(g, 12, top, 206, BOWL_STEP, Tv(GameView.VALUE_SELECT, row), true);
    }
}
