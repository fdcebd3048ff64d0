/*
 * Lists the player's bowls by kind of soup and opens a page for the marked one, in one of three
 * modes: look, choose for a menu, use an item. InitRamenList2 gathers allRamen_, TurnRamenTab
 * filters it into ramenList_, and select_, the drawing and the page opened by OpenRamen work on
 * that filtered list. When the page closes, ProRamenList2 lets ReadRamenDialog take over its
 * outcome before the keys are read.
 */
namespace form;

/// <summary>All bowls of the player: to look at, to put on a menu, or to use an item on.</summary>
public partial class SubForm
{
    private const int RAMEN_LIST_MODE_NORMAL = 0, RAMEN_LIST_MODE_SELECT = 1, RAMEN_LIST_MODE_USE_ITEM = 3;

    /// <summary>
    /// Three rows of 49 make the 147 that DrawRows gets as its height.
    /// </summary>
    private const int RAMEN_ROW = 49, RAMEN_ROWS = 3;

    internal static readonly Screen ramenListScreen_ = new Screen<SubForm>(TYPE_RAMEN_LIST_2)
    {
        Init = form => form.InitRamenList2(), Update = form => form.ProRamenList2(), Draw = (form, g) => form.DrawRamenList2(g),
    };

    /// <summary>Every bowl; the tab shows some of them.</summary>
    private List<RamenEntry> allRamen_;

    /// <summary>The known prefectures, whose people say what they think of a bowl for a menu.</summary>
    private List<Prefecture> places_;

    private bool ShowsOpinions => mode_ == RAMEN_LIST_MODE_SELECT && value4_ == 1;

    /// <summary>
    /// Chooses a bowl in stock for a shop's menu, beginning with what people think of it. The bowl is the form's <see cref="couseRamen_"/> then
    /// and has left the stock.
    /// </summary>
    public static SubForm CreateRamenListSelect2(StoreInfo info) => new(TYPE_RAMEN_LIST_2)
    {
        mode_ = RAMEN_LIST_MODE_SELECT, storeInfo_ = info, bowl_ = info.GetBowl(), value4_ = 1,
    };

    /// <summary>Chooses the bowl that an item is used on.</summary>
    public static SubForm CreateUseItemRamenList(ItemData item) => new(TYPE_RAMEN_LIST_2) { mode_ = RAMEN_LIST_MODE_USE_ITEM, item_ = item };

    /// <summary>
    /// Bowls on menus are left out when choosing for a menu, since ReadRamenDialog takes the chosen
    /// one out of the stock in ramenRecipe_.
    /// </summary>
    private void InitRamenList2()
    {
        allRamen_ = [];
        if (mode_ != RAMEN_LIST_MODE_SELECT)
        {
            foreach (object[] shop in apdat_.player_.GetAllMapPlayerStore())
            {
                int[] place = (int[])shop[0];
                allRamen_.AddRange(((StoreInfo)shop[1]).menu_.Select(recipe => new RamenEntry(recipe, place[0], place[1])));
            }
        }
        allRamen_.AddRange(apdat_.player_.ramenRecipe_.Select(recipe => new RamenEntry(recipe)));
        // A copy, as the tabs replace ramenList_ and need the full list to filter again.
        ramenList_ = [.. allRamen_];
        places_ = [.. apdat_.player_.GetRegion().GetEnablePrefecture().Where(place => place.find_ != 1)];
        // IndexOf gives -1 if the player's prefecture isn't among them; Max turns that into the
        // first place.
        value1_ = Math.Max(places_.IndexOf(apdat_.player_.GetPrefecture()), 0);
        // The page with the figure that the item changes comes first.
        value3_ = mode_ == RAMEN_LIST_MODE_USE_ITEM
            && item_.GetRamenItemType() is not (RamenRecipe.ITEM_PARAM_DIFFICULT or RamenRecipe.ITEM_PARAM_COST_PRICE) ? 1 : 0;
    }

    private bool ProRamenList2()
    {
        formMan_.DrawAllForms();
        // True means that the form was popped, so the rest of this update has to be skipped.
        if (dialog_ != null && ReadRamenDialog())
        {
            return true;
        }
        if (ramenList_.Count == 0)
        {
            Pop();
            if (update_ == 1)
            {
                Push("ラーメンを所持していません");
            }
            return true;
        }
        SetSoftLabel(mode_ == RAMEN_LIST_MODE_SELECT ? AppData.SOFT_KIRIKAE : AppData.SOFT_NONE, AppData.SOFT_MODORU);
        if (IsPushSoftLabel(AppData.SOFT_KIRIKAE))
        {
            value4_ = 1 - value4_;
        }
        else if (IsPushKeyRepeat(Canvas.KEY_LEFT))
        {
            TurnRamenTab(SOUP_TYPES.Length - 1);
        }
        else if (IsPushKeyRepeat(Canvas.KEY_RIGHT))
        {
            TurnRamenTab(1);
        }
        SlipScrollControl(ramenList_.Count, RAMEN_ROWS, RAMEN_ROW);
        if (IsPushSelect)
        {
            OpenRamen();
        }
        else if (IsPushBack)
        {
            Pop();
        }
        return true;
    }

    /// <summary>Takes over what happened on the page about a bowl; true when the list closes.</summary>
    private bool ReadRamenDialog()
    {
        var dialog = dialog_;
        dialog_ = null;
        // The page may have been turned to another bowl; the mark follows it, unless its index is
        // outside the list.
        select_ = Lib.CheckLength(ramenList_, dialog.focus_) ? dialog.focus_ : select_;
        if (mode_ == RAMEN_LIST_MODE_SELECT && dialog.result_ >= 0)
        {
            // The result is an index in the same ramenList_ that OpenRamen handed over, so it fits
            // the current tab and not allRamen_.
            couseRamen_ = ramenList_[dialog.result_].Recipe;
            apdat_.player_.ramenRecipe_.RemoveElement(couseRamen_);
            // Pop runs, and the result is true whatever it answers. In the return below, && keeps
            // Pop from running while some of the item is left.
            return Pop() || true;
        }
        return mode_ == RAMEN_LIST_MODE_USE_ITEM && item_.GetNum() < 1 && (Pop() || true);
    }

    private void OpenRamen()
    {
        dialog_ = mode_ == RAMEN_LIST_MODE_USE_ITEM
            ? CreateUseRamenItem(ramenList_, select_, item_)
            : CreateRamenDetail(
                ramenList_, select_, bowl_, mode_ == RAMEN_LIST_MODE_SELECT ? RAMEN_DETAIL_MODE_SELECT : RAMEN_DETAIL_MODE_DETAIL);
        Push(dialog_);
    }

    /// <summary>Shows the next kind of soup of which there are bowls.</summary>
    private void TurnRamenTab(int step)
    {
        // Steps on until a tab has bowls. Left comes as Length - 1: with 5 tabs, (2 + 4) % 5 = 1.
        // The tab of SOUP_TYPE_OWN_ORDER lets each bowl through, so the search ends there at the
        // latest; with an empty list ProRamenList2 has left before it reads the keys.
        do
        {
            tab_ = (tab_ + step) % SOUP_TYPES.Length;
            int type = SOUP_TYPES[tab_];
            ramenList_ = [.. allRamen_.Where(entry => type == SOUP_TYPE_OWN_ORDER || entry.Recipe.soup_.GetFeatureIndex() == type)];
        }
        while (ramenList_.Count == 0);
        select_ = 0;
        ResetSlipCameraValue();
    }

    private void DrawRamenList2(Graphics g)
    {
        if (!Lib.CheckLength(ramenList_, select_))
        {
            return;
        }
        int type = SOUP_TYPES[tab_];
        // A negative type is no taste and can't index the names.
        string title = type < 0 ? "所持ラーメン一覧" : LT("<0>味", SoupRecipe.PARAM_BASE_NAMES[type]);
        DrawWindow(g, 232, 222, 0, WINDOW_OFFSET_Y / 2, title);
        DrawLRArrow(g, 36, 9, 160);
        apdat_.DrawBox(g, 6, 20, 219, 153);
        foreach (var (i, top) in DrawRows(g, 9, 23, 210, 147, RAMEN_ROW, ramenList_.Count, RAMEN_ROWS))
        {
            var entry = ramenList_[i];
            if (i == select_)
            {
                Lib.FillCut(g, 10, top - 1, 209, 50, 1, Palette.Amber[2]);
            }
            DrawRamenuMenuBox2(g, entry.Recipe, 12, top + 1, bowl_, i == select_, i, entry);
            AddTouchSlipClick(g, 12, top, 206, 48, Tv(GameView.VALUE_SELECT, i), true);
        }
        if (ShowsOpinions)
        {
            DrawOpinions(g, ramenList_[select_].Recipe);
        }
        else
        {
            DrawRamenParamBox(g, ramenList_[select_].Recipe, 8, 174, GameView.VALUE_3, value3_);
        }
    }

    private void DrawOpinions(Graphics g, RamenRecipe recipe)
    {
        // A cook comes back if the bowl is too hard for him; the notice then takes the place of
        // the opinions and their arrows.
        if (storeInfo_?.CheckDifficult(recipe) is { } cook)
        {
            DrawTooHard(g, cook, recipe, 8, 174);
            return;
        }
        DrawRamenLike(g, places_[value1_], recipe, 231, 170);
        if (places_.Count > 1)
        {
            int count = places_.Count;
            // Both arrows carry the place they lead to, wrapping at the ends: with 3 places and
            // value1_ 0, left leads to (0 + 3 - 1) % 3 = 2 and right to 1.
            DrawSetValueLRArrow(
                g, 13, 202, 205, Tv(GameView.VALUE_1, (value1_ + count - 1) % count), Tv(GameView.VALUE_1, (value1_ + 1) % count));
        }
    }
}
