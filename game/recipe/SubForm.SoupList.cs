namespace form;

/// <summary>The player's soups or those that were made lately, with the ranks of their tastes.</summary>
public partial class SubForm
{
    /// <summary>The tastes of each page. The last has no room for names.</summary>
    private static readonly int[][] tastePages_ = [[0, 1, 2, 3], [4, 5, 6, 7], [0, 1, 2, 3, 4, 5, 6, 7]];

    internal static readonly Screen soupListScreen_ = new Screen<SubForm>(TYPE_SOUP_LIST)
    {
        LeftKey = AppData.SOFT_KIRIKAE, Update = form => form.ProSoupList(), Draw = (form, g) => form.DrawSoupList(g),
    };

    /// <summary>How many pairs there are in the soup that was shown last.</summary>
    private SoupRecipe soupPairsOf_;
    private int soupPairs_;

    /// <summary>The soups that were made lately, kept or not.</summary>
    public static SubForm CreateSoupLogList() => new(TYPE_SOUP_LIST) { mode_ = RECIPE_MODE_LOG };

    /// <summary>Chooses one of the player's soups for noodles. Its place is the form's result; -1 for none.</summary>
    /// <param name="selectIndex">The current choice.</param>
    public static SubForm CreateSoupListSelect(int selectIndex, NoodlesRecipe recipe) =>
        new(TYPE_SOUP_LIST) { mode_ = RECIPE_MODE_CHOICE, value2_ = selectIndex, select_ = Math.Max(selectIndex, 0), noodlesRecipe_ = recipe };

    private Vector<SoupRecipe> ListedSoups => IsRecipeLog ? apdat_.player_.logSoupRecipe_ : apdat_.player_.soupRecipe_;

    private bool ProSoupList()
    {
        formMan_.DrawAllForms();
        if (dialog_ != null)
        {
            var closed = dialog_;
            (select_, dialog_) = (closed.focus_, null);
            if (mode_ == RECIPE_MODE_CHOICE && closed.result_ >= 0)
            {
                return Pop(closed.result_);
            }
        }
        if (ListedSoups.IsEmpty())
        {
            Pop();
            if (update_ == 1)
            {
                Push(IsRecipeLog ? "履歴がありません" : "スープを所持していません");
            }
            return true;
        }
        SlipScrollControl(ListedSoups.Size(), 5, 22);
        if (IsPushSelect)
        {
            dialog_ = new(TYPE_SOUP_DETAIL) { mode_ = mode_, focus_ = select_ };
            Push(dialog_);
        }
        else if (IsPushBack)
        {
            Pop();
        }
        else if (IsPushSoftLabel(AppData.SOFT_KIRIKAE))
        {
            page_ = (page_ + 1) % tastePages_.Length;
        }
        else
        {
            ProSoupCombos(ListedSoups.Get(select_));
        }
        return true;
    }

    private void DrawSoupList(Graphics g)
    {
        DrawWindow(g, 222, 190, 0, WINDOW_OFFSET_Y, IsRecipeLog ? "作成履歴" : "所持スープ一覧");
        if (ListedSoups.IsEmpty())
        {
            return;
        }
        int[] tastes = tastePages_[page_];
        bool named = tastes.Length < SoupRecipe.PARAM_END;
        int left = named ? 127 : 40, step = named ? 20 : 21;
        for (int i = 0; i < tastes.Length; i++)
        {
            apdat_.resWindow_.DrawSeb(g, left + 2 + step * i, 25, RESWINDOW_SEB_SOUP_STATE_ICON, tastes[i]);
        }
        apdat_.DrawBox(g, 9, 38, 204, 121);
        foreach (var (row, top) in DrawRows(g, 11, 42, 196, 113, 22, ListedSoups.Size(), 5))
        {
            var soup = ListedSoups.Get(row);
            DrawRow(g, 11, top, 196, row);
            if (mode_ == RECIPE_MODE_CHOICE && row == value2_)
            {
                g.DrawRect2(12, top + 1, 194, 19, Palette.Leaf[3]);
            }
            DrawGenreIcon(g, 16, top + 4, soup.IsOriginal(), 1);
            if (named)
            {
                g.SetColor(AppData.COLOR_FONT_BLACK);
                DrawScrollString(g, soup.GetName(), 34, top + 5, 90, row == select_);
            }
            for (int i = 0; i < tastes.Length; i++)
            {
                apdat_.resCom_.DrawSeb(g, left + step * i, top + 4, RESCOM_SEB_GRADE, soup.GetParamRank(tastes[i]));
            }
        }
        var selected = ListedSoups.Get(select_);
        DrawSoupMaterialList(g, selected, 162, 222, GameView.VALUE_1, value1_);
        DrawSoupCombosIcon(g, selected, 4, 2);
    }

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
