/*
 * Offers a choice between the clerk list of a shop and using one item on a whole group of its
 * clerks. The training screen pairs a grid of items with tabs of clerks: tab_ decides who is in
 * trainees_, and the price of an item is multiplied by their number. Confirming takes the research
 * points once and then pushes one event for each clerk. A separate check form keeps opening the
 * clerk list for shops that lack a cook or waiter until none is left.
 */
namespace form;

/// <summary>What can be done for all clerks of a shop: list them, or make them better together.</summary>
public partial class SubForm2
{
    /// <summary>
    /// 8 items in 4 columns are two rows of 48, which is why the drawing uses ITEM_STEP * 2 as the
    /// height of the view.
    /// </summary>
    private const int ITEM_COLUMNS = 4, ITEM_STEP = 48, ITEMS_IN_VIEW = 8;

    private static readonly string[] clerkModes_ = ["店員一覧", "まとめて強化"];

    internal static readonly Screen clerkModeScreen_ = new Screen<SubForm2>(TYPE_SELECT_CLERK_MODE)
    {
        Update = form => form.ProSelectClerkMode(),
        Draw = (form, g) => form.DrawSubCommandBox(g, "選択", clerkModes_, form.select_, GameView.VALUE_SELECT),
    };

    internal static readonly Screen clerkItemScreen_ = new Screen<SubForm2>(TYPE_USE_CLERK_ITEM)
    {
        Init = form => form.InitUseClerkItem(), Update = form => form.ProUseClerkItem(), Draw = (form, g) => form.DrawUseClerkItem(g),
    };

    internal static readonly Screen clerkCheckScreen_ = new Screen<SubForm2>(TYPE_CLERK_CHECK) { Update = form => form.ProClerkCheck() };

    private List<ItemData> clerkItems_;
    private List<HumanClerk> trainees_;
    /// <summary>
    /// The tab that trainees_ was made for; -1 is no tab, so the first ListTrainees always fetches
    /// the list.
    /// </summary>
    private int trainedTab_ = -1;

    /// <summary>The names of the tabs, each with how many clerks there are.</summary>
    private string[] traineeTabs_;

    public static SubForm2 CreateSelectClerkMode(StoreInfo store, bool shortCut) =>
        new(TYPE_SELECT_CLERK_MODE) { storeInfo_ = store, shortCut_ = shortCut };

    /// <summary>Uses an item on all of them.</summary>
    public static SubForm2 CreateUseClerkItem(StoreInfo store) => new(TYPE_USE_CLERK_ITEM) { storeInfo_ = store };

    private bool ProSelectClerkMode()
    {
        formMan_.DrawAllForms();
        if (IsPushKeyRepeat(Canvas.KEY_UP) || IsPushKeyRepeat(Canvas.KEY_DOWN))
        {
            // With two entries up and down do the same: 1 - 0 is 1, and 1 - 1 is 0.
            select_ = 1 - select_;
        }
        if (IsPushSelect)
        {
            Push(select_ == 0 ? CreateClerkList(storeInfo_, shortCut_) : CreateUseClerkItem(storeInfo_));
        }
        else if (IsPushBack)
        {
            Pop();
        }
        return true;
    }

    /// <summary>Asks for cooks and waiters until no shop lacks them.</summary>
    private bool ProClerkCheck()
    {
        if (processStep_ == 0)
        {
            processStep_ = 1;
            // Shown once; the step is raised before, so the next update goes on to the shops.
            Push(MakeTalkForm(Talk.TYPE_OPERATOR, "調理担当か接客担当がいない店舗があるみたいです。急いで設定し直しましょう。", ""));
        }
        else if (apdat_.player_.GetCheckClerkStore().FirstOrDefault() is { } shop)
        {
            Push(CreateClerkList(shop, true));
        }
        else
        {
            Pop();
        }
        return true;
    }

    private void InitUseClerkItem()
    {
        // Only items with stockFlag_ 0 that raise an ability of a clerk are offered.
        clerkItems_ = [.. apdat_.itemList_.Where(item => item.stockFlag_ == 0 && item.IsClerkParamUp())];
        // Counted once on opening, for all tabs, while trainees_ holds only the open one.
        traineeTabs_ = [.. CLERK_TAB_LIST.Select((name, tab) => $"{LT(name)} {GetClerkList(tab).Count}")];
        // Needed before the first drawing, which multiplies prices by trainees_.Count.
        ListTrainees();
    }

    /// <summary>
    /// Fetches the clerks only when the tab has changed since the last call, and so can be called
    /// in every update.
    /// </summary>
    private void ListTrainees()
    {
        if (tab_ != trainedTab_)
        {
            (trainedTab_, trainees_) = (tab_, GetClerkList(tab_));
        }
    }

    private bool ProUseClerkItem()
    {
        formMan_.DrawAllForms();
        // Tests the whole shop, not the tab: a tab without clerks is allowed and merely can't be
        // trained.
        if (storeInfo_.clerk_.IsEmpty())
        {
            Pop();
            Push("店員がいません");
            return true;
        }
        // Comes before the keys, so a tab changed elsewhere has its clerks at once; a tab changed
        // by MoveOverItems gets them in the next update.
        ListTrainees();
        MoveOverItems();
        if (IsPushBack)
        {
            Pop();
        }
        else if (IsPushSelect && select_ < clerkItems_.Count && trainees_.Count > 0)
        {
            Train(clerkItems_[select_]);
        }
        return true;
    }

    /// <summary>At the sides of the grid the keys go on to the next tab.</summary>
    private void MoveOverItems()
    {
        // The old index is stored first, because the scroll control moves the selection.
        int from = select_, to = SlipScrollControl(clerkItems_.Count, ITEMS_IN_VIEW, ITEM_STEP, ITEM_COLUMNS);
        // A step back that doesn't lower the index, or a step forward that doesn't raise it, has
        // run over the edge of the grid. Moving back from 0 and landing on 3 gives -1; with a
        // single item the index stays equal, and either key changes the tab.
        int step = slipScrollControlKeyState_[2] && to >= from ? -1 : slipScrollControlKeyState_[3] && to <= from ? 1 : 0;
        if (step != 0)
        {
            (select_, tab_) = (from, (tab_ + step + CLERK_TAB_LIST.Length) % CLERK_TAB_LIST.Length);
        }
    }

    private void Train(ItemData item)
    {
        // One unit for each clerk of the tab: at a price of 5, three clerks cost 15. It is all or
        // nothing, so nobody is trained if the points don't reach for everyone.
        int cost = item.GetShopBuyPrice() * trainees_.Count;
        if (apdat_.player_.GetResearchPoint() < cost)
        {
            Push(apdat_.player_.CreateLowCostResource(cost));
            return;
        }
        apdat_.player_.AddResearchPoint(-cost);
        for (int i = 0; i < trainees_.Count; i++)
        {
            // The points are already paid, so the events only apply the item; each gets its number
            // and the total, such as 2 of 3.
            Push(CreateUseItemClerkEvent(item, 1, trainees_[i].clerk_, false, i + 1, trainees_.Count));
        }
    }

    private void DrawUseClerkItem(Graphics g)
    {
        DrawWindow(g, 230, 210, 0, WINDOW_OFFSET_Y, "店員強化");
        for (int i = 0; i < CLERK_TAB_LIST.Length; i++)
        {
            AddTouch(g, Lib.DrawTab(g, traineeTabs_[i], 7 + 72 * i, 21, 70, 18, i == tab_), Enter(Tv(GameView.VALUE_TAB, i)));
        }
        apdat_.DrawBox(g, 7, 38, 216, ITEM_STEP * 2 + 6);
        foreach (var (i, top) in DrawRows(g, 10, 41, 208, ITEM_STEP * 2, ITEM_STEP, clerkItems_.Count, ITEMS_IN_VIEW, ITEM_COLUMNS))
        {
            DrawClerkItem(g, 12 + 52 * (i % ITEM_COLUMNS), top + 1, i);
        }
        if (select_ < clerkItems_.Count)
        {
            var item = clerkItems_[select_];
            // The tab character separates the values for the two places in the text.
            DrawMiddle(g, LT("<0>人に<1>を使用", $"{trainees_.Count}\t{item.GetName()}"), 8, 142, 214, 15, AppData.COLOR_FONT_BLACK);
            // Takes the first ability that the item raises; if it raises none, FirstOrDefault
            // gives 0 and ability 0 is shown.
            DrawTrainees(g, Enumerable.Range(0, Clerk.PARAM_LENGTH).FirstOrDefault(item.CheckClerkParamUp));
        }
    }

    private void DrawClerkItem(Graphics g, int x, int y, int index)
    {
        var item = clerkItems_[index];
        Lib.DrawTag(g, x, y, 50, ITEM_STEP - 2, index == select_ ? Palette.Amber : Palette.Hinoki);
        item.DrawIcon(g, x + 17, y + 6);
        apdat_.resCom_.DrawSeb(g, x + 3, y + 27, RESCOM_SEB_RESEARCH_POINT_ICON, 0, 1);
        // The price for the whole tab, calculated as in Train, so both have to change together.
        DrawCost(g, item.GetShopBuyPrice() * trainees_.Count, apdat_.player_.GetResearchPoint(), x + 47, y + 30);
        AddTouchSlipClick(g, x, y, 50, ITEM_STEP - 2, Tv(GameView.VALUE_SELECT, index), false);
    }

    /// <summary>Who gets it, with the ability that it raises.</summary>
    private void DrawTrainees(Graphics g, int ability)
    {
        for (int i = 0; i < trainees_.Count; i++)
        {
            // Four to a row: clerk 5 lands in column 1 of row 1, at x = 62 and y = 181.
            int x = 9 + 53 * (i % 4), y = 160 + 21 * (i / 4);
            DrawPortrait(g, x, y, trainees_[i].clerk_);
            g.FillRect(x + 21, y, 30, 17, Palette.Cream[4]);
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, trainees_[i].clerk_.GetParam(ability), x + 36, y + 4, 0, Graphics.ANCHOR_CENTER);
        }
    }
}
