/*
 * Shows one soup with its figures and acts on it according to mode_. A new soup comes from
 * soupRecipe_ and its keys are left to ProResult; otherwise the soup is the one at focus_ in
 * ListedSoups, which can be paged through and, by mode, thrown away or chosen. Removing a soup
 * changes the list that the drawing reads, so the drawing checks focus_ before it fetches
 * anything.
 */
namespace form;

/// <summary>One soup: out of a list, or just made.</summary>
public partial class SubForm
{
    internal static readonly Screen soupDetailScreen_ = new Screen<SubForm>(TYPE_SOUP_DETAIL)
    {
        Update = form => form.ProSoupDetail(), Draw = (form, g) => form.DrawSoupDetail(g),
    };

    /// <summary>Shows a new soup and asks whether to keep it: the result is 0, or 1 to throw it away.</summary>
    /// <param name="couseCreate">Something follows.</param>
    public static SubForm CreateSoupResult(SoupRecipe recipe, bool couseCreate) => new(TYPE_SOUP_DETAIL)
    {
        mode_ = RECIPE_MODE_RESULT, soupRecipe_ = recipe, couseCreate_ = couseCreate,
    };

    private SoupRecipe ShownSoup => mode_ == RECIPE_MODE_RESULT ? soupRecipe_ : ListedSoups.Get(focus_);

    private bool ProSoupDetail()
    {
        formMan_.DrawAllForms();
        var soup = ShownSoup;
        ProSoupCombos(soup);
        if (mode_ == RECIPE_MODE_RESULT)
        {
            // The records are updated only when ProResult answers true. The return below keeps a
            // result away from the paging and removal, which work on ListedSoups.
            if (ProResult(soup.AvailableMaterialNum()))
            {
                soup.UpdateNewRecord();
            }
            return true;
        }
        TurnPage(ListedSoups.Size());
        bool select = IsPushSelect;
        if (select && mode_ == RECIPE_MODE_OWN)
        {
            apdat_.player_.AddResearchPoint(soup.AvailableMaterialNum());
            ListedSoups.Remove(focus_);
            // Keeps focus_ within the shorter list: with 3 soups and focus_ 2, two remain and it
            // becomes 1. Removing the only soup leaves -1.
            focus_ = Math.Min(focus_, ListedSoups.Size() - 1);
        }
        if (select || IsPushBack)
        {
            // Selecting answers with an index only in choice mode; in the other modes it gives -1,
            // just as going back does.
            Pop(select && mode_ == RECIPE_MODE_CHOICE ? focus_ : -1);
        }
        return true;
    }

    private void DrawSoupDetail(Graphics g)
    {
        bool result = mode_ == RECIPE_MODE_RESULT;
        // Catches the -1 left by an emptied list, for which ShownSoup would have no entry to
        // fetch.
        if (!result && !Lib.CheckLength(ListedSoups, focus_))
        {
            return;
        }
        var soup = ShownSoup;
        DrawWindow(g, 222, 187, 0, WINDOW_OFFSET_Y, result ? "製作結果" : IsRecipeLog ? "作成履歴" : "所持スープ一覧", focus_, result ? 1 : ListedSoups.Size());
        apdat_.DrawBox(g, 5, 22, 212, 138);
        DrawRecipeName(g, soup.GetName(), soup.IsOriginal(), 1);
        g.FillRect(14, 46, 88, 45, Palette.Cedar[1]);
        g.FillRect(15, 47, 86, 43, Palette.Cedar[3]);
        DrawSoupPicture(g, soup, 15, 47, 86, 43);
        DrawPriceBox(g, 107, 48, soup.GetSalePrice(), soup.GetCostPrice(), 22);
        int[] records = apdat_.player_.newRecordParam_[Player.NEW_RECORD_SOUP];
        for (int i = 0; i < SoupRecipe.PARAM_END; i++)
        {
            // Four figures to a row: i = 5 gives x = 9 + 51 = 60 and y = 93 + 32 = 125.
            int x = 9 + 51 * (i % 4), y = 93 + 32 * (i / 4);
            DrawSoupStateBack(g, x, y, SOUP_STATE_BACK_COLOR_BLUE);
            apdat_.resWindow_.DrawSeb(g, x + 2, y + 2, RESWINDOW_SEB_SOUP_STATE_ICON, i);
            // A record of 0 counts as none, and an equal figure is not marked: against 50, 51 is
            // and 50 is not.
            bool record = soup.IsOriginal() && records[i] > 0 && soup.GetParam(i, false) > records[i];
            DrawFigureName(g, x + 15, y + 2, RESWINDOW_SEB_SOUP_STATE_FONT, i, record);
            apdat_.resCom_.DrawSeb(g, x + 2, y + 15, RESCOM_SEB_GRADE, soup.GetParamRank(i));
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, soup.GetParam(i, false), x + 49, y + 18, 0, Graphics.ANCHOR_RIGHT);
        }
        if (IsRecipeLog)
        {
            DrawSoupMaterialList(g, soup, 162, 222, GameView.VALUE_1, value1_);
        }
        else
        {
            DrawDetailButtons(g, soup.AvailableMaterialNum());
        }
        DrawSoupCombosIcon(g, soup, 70, 62);
    }
}
