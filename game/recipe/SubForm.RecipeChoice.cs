namespace form;

/// <summary>The lists from which noodles and a soup are chosen for a bowl. They tell how each suits the other half.</summary>
public partial class SubForm
{
    private const int CHOICE_ROW = 20, CHOICE_ROWS = 5;

    internal static readonly Screen noodlesChoiceScreen_ = new Screen<SubForm>(TYPE_NOODLES_LIST_2)
    {
        Init = form => form.InitNoodlesChoice(), Update = form => form.ProNoodlesChoice2(), Draw = (form, g) => form.DrawNoodlesChoice2(g),
    };

    internal static readonly Screen soupChoiceScreen_ = new Screen<SubForm>(TYPE_SOUP_LIST_2)
    {
        Init = form => form.InitSoupChoice(), Update = form => form.ProSoupChoice2(), Draw = (form, g) => form.DrawSoupChoice2(g),
    };

    private void InitNoodlesChoice()
    {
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
        result_ = -1;
    }

    private bool ProNoodlesChoice2()
    {
        int tab = NextTab(NOODLES_LSIT_SORT.Length);
        if (tab != tab_)
        {
            tab_ = tab;
            SortNoodlesList(tab_, value3_, soupRecipe_);
        }
        return EndChoice(shownNoodles_.Count, () => noodlesList_.IndexOf(shownNoodles_[select_].Recipe));
    }

    private bool ProSoupChoice2()
    {
        for (int tab = NextTab(SOUP_TYPES.Length), step = tab == (tab_ + 1) % SOUP_TYPES.Length ? 1 : SOUP_TYPES.Length - 1; tab != tab_;
            tab = (tab + step) % SOUP_TYPES.Length)
        {
            ChangeSoupList2(SOUP_TYPES[tab], value2_, noodlesRecipe_);
            if (shownSoups_.Count > 0)
            {
                (tab_, select_) = (tab, 0);
                ResetSlipCameraValue();
                break;
            }
        }
        return EndChoice(shownSoups_.Count, () => soupList_.IndexOf(shownSoups_[select_].Recipe));
    }

    private int NextTab(int count) =>
        (tab_ + (IsPushKeyRepeat(Canvas.KEY_LEFT) ? count - 1 : IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0)) % count;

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
        foreach (var (i, top) in DrawRows(g, 11, 41, 203, 101, CHOICE_ROW, shownNoodles_.Count, CHOICE_ROWS))
        {
            var (noodles, wished) = shownNoodles_[i];
            noodles.newDelete_ = Lib.YES;
            DrawChoiceRow(g, top, i, noodles.compatiTmp_, noodles.IsOriginal(), 0, noodles.GetName(), noodles == noodlesList_.Get(value1_), wished);
            DrawHeldOrPrice(g, noodles.GetModel(), top);
        }
        if (shownNoodles_.Count > 0)
        {
            DrawNoodlesList2Box(g, 4, 140, shownNoodles_[Math.Min(select_, shownNoodles_.Count - 1)].Recipe);
        }
    }

    private void DrawSoupChoice2(Graphics g)
    {
        int filter = SOUP_TYPES[tab_];
        DrawChoiceWindow(g, "スープ一覧", filter switch
        {
            SOUP_TYPE_OWN_ORDER => "所持順",
            SOUP_TYPE_COMPATI => "相性",
            < 0 => "合算値",
            _ => LT("<0>味", LT(SoupRecipe.PARAM_BASE_NAMES[filter])),
        });
        foreach (var (i, top) in DrawRows(g, 11, 41, 203, 101, CHOICE_ROW, shownSoups_.Count, CHOICE_ROWS))
        {
            var (soup, wished) = shownSoups_[i];
            soup.newDelete_ = Lib.YES;
            DrawChoiceRow(g, top, i, soup.compatiTmp_, soup.IsOriginal(), 1, soup.GetName(), soup == soupList_.Get(value1_), wished);
            DrawHeldOrPrice(g, soup.GetModel(), top);
        }
        if (shownSoups_.Count > 0)
        {
            DrawNoodlesList2Box(g, 4, 140, shownSoups_[Math.Min(select_, shownSoups_.Count - 1)].Recipe);
        }
    }

    private void DrawChoiceWindow(Graphics g, string title, string order)
    {
        DrawWindow(g, 230, 220, 0, WINDOW_OFFSET_Y, title);
        TextLayout.Draw(g, order, 30, 22, 72, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        DrawLRArrow(g, 26, 29, 80);
        apdat_.DrawBox(g, 9, 38, 212, 106);
    }

    private void DrawChoiceRow(Graphics g, int y, int index, int suits, bool own, int kind, string name, bool current, bool wished)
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
        g.SetColor(AppData.COLOR_FONT_BLACK);
        DrawScrollString(g, name, 53, y + 5, 108, index == select_);
    }

    /// <summary>How many of the ready-made goods there are, or what one costs.</summary>
    private static void DrawHeldOrPrice(Graphics g, BaseDataExt goods, int y)
    {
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
