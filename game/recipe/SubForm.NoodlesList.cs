/*
 * Shows noodles as a scrolling list and opens a detail page for the chosen one. ProNoodlesList
 * pushes that page as dialog_ with the same mode_, so both read the same ListedNoodles, and takes
 * the page's focus_ back as select_ when it closes. DrawNoodlesList draws the visible rows, and
 * DrawRow makes each of them touchable.
 */
namespace form;

/// <summary>The player's noodles, or the best that were ever made.</summary>
public partial class SubForm
{
    private const int NOODLES_ROW = 22, NOODLES_ROWS = 5, QUALITY_WIDTH = 34;

    internal static readonly Screen noodlesListScreen_ = new Screen<SubForm>(TYPE_NOODLES_LIST)
    {
        Update = form => form.ProNoodlesList(), Draw = (form, g) => form.DrawNoodlesList(g),
    };

    /// <summary>The best noodles that were ever made, kept or not.</summary>
    public static SubForm CreateNoodlesRecipeLog() => new(TYPE_NOODLES_LIST) { mode_ = RECIPE_MODE_LOG };

    /// <summary>What the list and its pages show.</summary>
    private Vector<NoodlesRecipe> ListedNoodles => IsRecipeLog ? apdat_.player_.logNoodlesRecipes_ : apdat_.player_.noodlesRecipes_;

    /// <summary>
    /// It also decides what selecting does on the detail page: entries of the log are only closed,
    /// the player's own are thrown away.
    /// </summary>
    private bool IsRecipeLog => mode_ == RECIPE_MODE_LOG;

    private bool ProNoodlesList()
    {
        formMan_.DrawAllForms();
        // The page can turn to other entries or remove one, so its position replaces the old one
        // here.
        if (dialog_ != null)
        {
            select_ = dialog_.focus_;
            dialog_ = null;
        }
        // This must come before anything that uses select_: when the last noodles were thrown
        // away, the page leaves focus_ at -1. The message is tied to update_ 1, so a list that
        // runs empty later closes without it.
        if (ListedNoodles.IsEmpty())
        {
            Pop();
            if (update_ == 1)
            {
                Push(IsRecipeLog ? "作成履歴はありません" : "麺を所持していません");
            }
            return true;
        }
        SlipScrollControl(ListedNoodles.Size(), NOODLES_ROWS, NOODLES_ROW);
        if (IsPushSelect)
        {
            dialog_ = new(TYPE_NOODLES_DETAIL) { mode_ = mode_, focus_ = select_ };
            Push(dialog_);
        }
        else if (IsPushBack)
        {
            Pop();
        }
        return true;
    }

    private void DrawNoodlesList(Graphics g)
    {
        DrawWindow(g, 222, 183, 0, WINDOW_OFFSET_Y, IsRecipeLog ? "作成履歴" : "所持麺一覧");
        DrawColumn(g, 66, "名前");
        // The default width of 60 would make the two heads overlap, as they are only 36 apart. At
        // 34 they cover 133 to 167 and 169 to 203.
        DrawColumn(g, 150, "風味", w: QUALITY_WIDTH);
        DrawColumn(g, 186, "コシ", w: QUALITY_WIDTH);
        apdat_.DrawBox(g, 9, 38, 204, 121);
        foreach (var (i, top) in DrawRows(g, 11, 42, 196, 113, NOODLES_ROW, ListedNoodles.Size(), NOODLES_ROWS))
        {
            var noodles = ListedNoodles.Get(i);
            DrawRow(g, 11, top, 196, i);
            DrawGenreIcon(g, 16, top + 3, noodles.IsOriginal(), 0);
            g.SetColor(AppData.COLOR_FONT_BLACK);
            // Only the selected row is told to scroll its name.
            DrawScrollString(g, noodles.GetName(), 36, top + 5, 96, i == select_);
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, noodles.flavor_, 152, top + 5, 0, Graphics.ANCHOR_CENTER);
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, noodles.texture_, 188, top + 5, 0, Graphics.ANCHOR_CENTER);
        }
        DrawHint(g, 111, 163, "タッチで選択");
    }

    /// <summary>The head of a column, around x.</summary>
    protected static void DrawColumn(Graphics g, int x, string name, int y = 22, int w = 60) => TextLayout.Draw(
        g, name, x - w / 2, y, w, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);

    private static void DrawHint(Graphics g, int x, int y, string text) =>
        g.DrawString(text, x, y, Graphics.ANCHOR_CENTER, AppData.COLOR_FONT_BLACK);

    /// <summary>The ground of a list's row, which a tap opens.</summary>
    protected void DrawRow(Graphics g, int x, int y, int w, int index, int h = 20)
    {
        // The line lies on the lowest pixel row of the highlight, at y + h.
        if (index == select_)
        {
            g.FillRect(x, y + 1, w, h, AppData.COLOR_COMMAND_BG);
            g.FillRect(x, y + h, w, 1, Palette.Amber[2]);
        }
        AddTouchSlipClick(g, x, y + 1, w, h, Tv(GameView.VALUE_SELECT, index), false);
    }

    /// <summary>Whether a recipe is the player's own or bought: 0 noodles, 1 a soup.</summary>
    private static void DrawGenreIcon(Graphics g, int x, int y, bool own, int kind) =>
        apdat_.resWindow_.DrawSeb(g, x, y, own ? RESWINDOW_SEB_GENRE_ICON_CUSTOM : RESWINDOW_SEB_GENRE_ICON, kind);
}
