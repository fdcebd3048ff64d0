/*
 * Offers two lists, one of noodles and one of soups, from which one half of a bowl is chosen to go
 * with the other. The Init methods store in each recipe how well it suits that other half and
 * build the shown list; the Pro methods change tab or column and end in EndChoice, which closes
 * the form with the result. Rows come from shownNoodles_ or shownSoups_, but value1_ and the
 * result are indexes in noodlesList_ or soupList_. Drawing also changes state: See marks the drawn
 * recipes as seen.
 */
namespace form;

/// <summary>The lists from which noodles and a soup are chosen for a bowl. They tell how each suits the other half.</summary>
public partial class SubForm
{
    private const int CHOICE_ROW = 20, CHOICE_ROWS = 5;

    /// <summary>What the columns beside the names tell. Of a soup it is its price, or some of its tastes.</summary>
    private const int COLUMN_PRICE = 0, COLUMN_QUALITY = 1, COLUMN_THICK = 2, COLUMN_SHAPE = 3, NOODLES_COLUMNS = 4, SOUP_PRICE_PAGE = 3;

    /// <summary>The column that belongs to each order of <see cref="NOODLES_LSIT_SORT"/>.</summary>
    private static readonly int[] orderColumns_ = [COLUMN_PRICE, COLUMN_QUALITY, COLUMN_QUALITY, COLUMN_THICK, COLUMN_SHAPE];

    internal static readonly Screen noodlesChoiceScreen_ = new Screen<SubForm>(TYPE_NOODLES_LIST_2)
    {
        LeftKey = AppData.SOFT_KIRIKAE, Init = form => form.InitNoodlesChoice(), Update = form => form.ProNoodlesChoice2(), Draw = (form, g) => form.DrawNoodlesChoice2(g),
    };

    internal static readonly Screen soupChoiceScreen_ = new Screen<SubForm>(TYPE_SOUP_LIST_2)
    {
        LeftKey = AppData.SOFT_KIRIKAE, Init = form => form.InitSoupChoice(), Update = form => form.ProSoupChoice2(), Draw = (form, g) => form.DrawSoupChoice2(g),
    };

    private void InitNoodlesChoice()
    {
        // compatiTmp_ lives in the recipe itself and holds for this soup only, so it is worked out
        // anew when the list opens.
        foreach (var noodles in noodlesList_)
        {
            noodles.compatiTmp_ = apdat_.player_.CheckCompati(noodles, soupRecipe_);
        }
        SortNoodlesList(tab_, value3_, soupRecipe_);
        result_ = -1;
    }

    private void InitSoupChoice()
    {
        foreach (var soup in soupList_)
        {
            soup.compatiTmp_ = apdat_.player_.CheckCompati(noodlesRecipe_, soup);
        }
        ChangeSoupList2(SOUP_TYPES[tab_], value2_, noodlesRecipe_);
        (page_, result_) = (SOUP_PRICE_PAGE, -1);
    }

    private bool ProNoodlesChoice2()
    {
        int tab = NextTab(NOODLES_LSIT_SORT.Length);
        // A new order brings its own column, for instance order 3 the thickness. The soft key
        // changes the column alone, without sorting, and is read only if the tab stayed.
        if (tab != tab_)
        {
            (tab_, value2_) = (tab, orderColumns_[tab]);
            SortNoodlesList(tab_, value3_, soupRecipe_);
        }
        else if (IsPushSoftLabel(AppData.SOFT_KIRIKAE))
        {
            value2_ = (value2_ + 1) % NOODLES_COLUMNS;
        }
        // select_ counts in the sorted list, so the recipe is looked up in noodlesList_ for the
        // result. Passed as a function, this runs only when a row is chosen, and an empty list
        // isn't indexed.
        return EndChoice(shownNoodles_.Count, () => noodlesList_.IndexOf(shownNoodles_[select_].Recipe));
    }

    private bool ProSoupChoice2()
    {
        // Goes past kinds without soups in the direction of the key, and does nothing if NextTab
        // answered tab_. Left is kept as an addition: with 10 kinds, left from 0 tries 9, then (9
        // + 9) % 10 = 8.
        for (int tab = NextTab(SOUP_TYPES.Length), step = tab == (tab_ + 1) % SOUP_TYPES.Length ? 1 : SOUP_TYPES.Length - 1; tab != tab_;
            tab = (tab + step) % SOUP_TYPES.Length)
        {
            ChangeSoupList2(SOUP_TYPES[tab], value2_, noodlesRecipe_);
            // Only a kind with soups becomes the tab. SOUP_TYPE_OWN_ORDER opens on the price page,
            // the other kinds on taste page 0.
            if (shownSoups_.Count > 0)
            {
                (tab_, select_, page_) = (tab, 0, SOUP_TYPES[tab] == SOUP_TYPE_OWN_ORDER ? SOUP_PRICE_PAGE : 0);
                ResetSlipCameraValue();
                break;
            }
        }
        if (IsPushSoftLabel(AppData.SOFT_KIRIKAE))
        {
            // Runs through 0, 1, 2, 3 and back to 0, where 3 is the price page.
            page_ = (page_ + 1) % (SOUP_PRICE_PAGE + 1);
        }
        return EndChoice(shownSoups_.Count, () => soupList_.IndexOf(shownSoups_[select_].Recipe));
    }

    /// <summary>
    /// Answers tab_ itself if neither key is pressed, which the callers read as no change. Left
    /// adds count - 1 to avoid a negative remainder: tab 0 of 5 gives 4.
    /// </summary>
    private int NextTab(int count) =>
        (tab_ + (IsPushKeyRepeat(Canvas.KEY_LEFT) ? count - 1 : IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0)) % count;

    /// <summary>
    /// Scrolls first, as that can move select_, and only then asks chosen for the index. A result
    /// of -1 stands for no choice.
    /// </summary>
    private bool EndChoice(int rows, Func<int> chosen)
    {
        SlipScrollControl(rows, CHOICE_ROWS, CHOICE_ROW);
        if (IsPushSelect && rows > 0)
        {
            Pop(chosen());
        }
        else if (IsPushBack)
        {
            Pop(-1);
        }
        return true;
    }

    private void DrawNoodlesChoice2(Graphics g)
    {
        DrawChoiceWindow(g, "麺一覧", NOODLES_LSIT_SORT[tab_]);
        if (value2_ == COLUMN_QUALITY)
        {
            DrawColumn(g, 160, "風味", w: QUALITY_WIDTH);
            DrawColumn(g, 197, "コシ", w: QUALITY_WIDTH);
        }
        else
        {
            DrawColumn(g, 182, value2_ switch { COLUMN_PRICE => "製作費用", COLUMN_THICK => "太さ", _ => "形状" });
        }
        foreach (var (i, top) in DrawRows(g, 11, 41, 203, 101, CHOICE_ROW, shownNoodles_.Count, CHOICE_ROWS))
        {
            var (noodles, wished) = shownNoodles_[i];
            // The rows that DrawRows yields are marked as seen here; recipes that aren't drawn
            // keep their marks.
            bool isNew = See(noodles.GetModel(), noodles.new_, ref noodles.newDelete_);
            DrawChoiceRow(g, top, i, noodles.compatiTmp_, noodles.IsOriginal(), 0, noodles == noodlesList_.Get(value1_), wished, isNew);
            DrawScrollString(g, noodles.GetName(), 53, top + 5, 92, i == select_);
            DrawNoodlesColumn(g, noodles, top);
        }
        if (shownNoodles_.Count > 0)
        {
            // Min keeps the index inside the list: with 4 rows and select_ 6, the recipe at 3 is
            // shown.
            DrawNoodlesList2Box(g, 4, 140, shownNoodles_[Math.Min(select_, shownNoodles_.Count - 1)].Recipe);
        }
    }

    private void DrawNoodlesColumn(Graphics g, NoodlesRecipe noodles, int y)
    {
        switch (value2_)
        {
            case COLUMN_PRICE:
                DrawHeldOrPrice(g, noodles.GetModel(), y);
                break;
            case COLUMN_QUALITY:
                apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, noodles.flavor_, 170, y + 5, 0, Graphics.ANCHOR_RIGHT);
                apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, noodles.texture_, 208, y + 5, 0, Graphics.ANCHOR_RIGHT);
                break;
            default:
                DrawMiddle(
                    g, value2_ == COLUMN_THICK ? noodles.GetParamThickStr() : noodles.GetShapeStrShort(), 150, y + 2, 62, 14, AppData.COLOR_FONT_BLACK);
                break;
        }
    }

    private void DrawSoupChoice2(Graphics g)
    {
        int filter = SOUP_TYPES[tab_];
        // The price page is caught before tastePages_ is indexed, and its empty array makes the
        // loops over tastes draw nothing.
        int[] tastes = page_ == SOUP_PRICE_PAGE ? [] : tastePages_[page_];
        // All tastes together need the whole width.
        bool named = tastes.Length < SoupRecipe.PARAM_END;
        // With names the grades begin at 140, behind a name that ends at 53 + 84 = 137; without
        // them they begin at 55, where the name would stand.
        int left = named ? 140 : 55, step = named ? 19 : 20;
        // The two named types are picked before the general arm for negative numbers, and only 0
        // and above indexes the taste names. Null drops the caption and its arrows, whose place
        // the grades need.
        DrawChoiceWindow(g, "スープ一覧", !named ? null : filter switch
        {
            SOUP_TYPE_OWN_ORDER => "所持順",
            SOUP_TYPE_COMPATI => "相性",
            < 0 => "合算値",
            _ => LT("<0>味", LT(SoupRecipe.PARAM_BASE_NAMES[filter])),
        });
        if (page_ == SOUP_PRICE_PAGE)
        {
            DrawColumn(g, 182, "製作費用");
        }
        foreach (var (i, top) in DrawRows(g, 11, 41, 203, 101, CHOICE_ROW, shownSoups_.Count, CHOICE_ROWS))
        {
            var (soup, wished) = shownSoups_[i];
            bool isNew = See(soup.GetModel(), soup.new_, ref soup.newDelete_);
            DrawChoiceRow(g, top, i, soup.compatiTmp_, soup.IsOriginal(), 1, soup == soupList_.Get(value1_), wished, isNew);
            if (named)
            {
                DrawScrollString(g, soup.GetName(), 53, top + 5, tastes.Length == 0 ? 108 : 84, i == select_);
            }
            for (int j = 0; j < tastes.Length; j++)
            {
                apdat_.resCom_.DrawSeb(g, left + step * j, top + 3, RESCOM_SEB_GRADE, soup.GetParamRank(tastes[j]));
            }
            if (page_ == SOUP_PRICE_PAGE)
            {
                DrawHeldOrPrice(g, soup.GetModel(), top);
            }
        }
        for (int i = 0; i < tastes.Length; i++)
        {
            apdat_.resWindow_.DrawSeb(g, left + 2 + step * i, 24, RESWINDOW_SEB_SOUP_STATE_ICON, tastes[i]);
        }
        if (shownSoups_.Count > 0)
        {
            DrawNoodlesList2Box(g, 4, 140, shownSoups_[Math.Min(select_, shownSoups_.Count - 1)].Recipe);
        }
    }

    /// <param name="order">In what order the rows stand, or which there are; null leaves the place free.</param>
    private void DrawChoiceWindow(Graphics g, string title, string order)
    {
        DrawWindow(g, 230, 220, 0, WINDOW_OFFSET_Y, title);
        if (order != null)
        {
            DrawMiddle(g, order, 30, 22, 72, 14, AppData.COLOR_FONT_BLACK);
            DrawLRArrow(g, 26, 29, 80);
        }
        apdat_.DrawBox(g, 9, 38, 212, 106);
    }

    /// <summary>The marks at the left of a row: the current choice, a wish that it would meet, how well it suits the other half, and whether it is bought or new.</summary>
    private void DrawChoiceRow(Graphics g, int y, int index, int suits, bool own, int kind, bool current, bool wished, bool isNew)
    {
        DrawRow(g, 11, y - 1, 203, index, 19);
        if (current)
        {
            g.DrawRect2(12, y, 200, 18, Palette.Leaf[3]);
        }
        if (wished)
        {
            apdat_.resCom_.DrawSeb(g, 0, y, RESCOM_SEB_WISH);
        }
        DrawCompati(g, 22, y + 10, suits);
        DrawGenreIcon(g, 34, y + 2, own, kind);
        DrawNew(g, 30, y - 1, isNew);
        // Left set for the caller, whose DrawScrollString takes no colour, so it has to come last.
        g.SetColor(AppData.COLOR_FONT_BLACK);
    }

    /// <summary>Whether a recipe or the goods that it stands for are new to the player. When the kitchen closes they aren't any more.</summary>
    internal static bool See(BaseDataExt goods, sbyte isNew, ref sbyte seen)
    {
        // Without goods the recipe's own flags are used; otherwise those of the goods count and
        // the recipe's field behind seen stays untouched. Only the seen mark is written, while the
        // answer comes from the other flag, so drawing a row doesn't end its newness.
        if (goods == null)
        {
            seen = Lib.YES;
            return isNew == Lib.YES;
        }
        goods.stockNewDelete_ = Lib.YES;
        return goods.stockNew_ == Lib.YES;
    }

    /// <summary>How many of the ready-made goods there are, or what one costs.</summary>
    private static void DrawHeldOrPrice(Graphics g, BaseDataExt goods, int y)
    {
        // A count above 0 is shown as such, a count of 0 gives way to the price, and null leaves
        // the column empty.
        if (goods is { } && goods.GetNum() > 0)
        {
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, goods.GetNum(), 208, y + 5, 0, Graphics.ANCHOR_RIGHT);
        }
        else if (goods != null)
        {
            DrawCost(g, goods.ShopPrice(), apdat_.player_.GetMoney(), 208, y + 5);
        }
    }
}
