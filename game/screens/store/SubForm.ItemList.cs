/*
 * Shows items in a grid of five columns and lets the player use or buy the selected one; mode_
 * decides which items are listed and whether select buys or uses. ListItems fills items_ from the
 * master list, and select_ points into it. ProItemList runs in two steps kept in processStep_:
 * choosing, where scrolling, tab changes and ChooseItem happen, and purchase, where ProQuickShop
 * has control until it is done. Drawing also records which items were seen, and FinishItemList
 * uses that to end their marks.
 */
namespace form;

/// <summary>Items: the player's own, to be used, and those of the shop. What is on sale can be bought on every list.</summary>
public partial class SubForm
{
    /// <summary>The variants: everything, the shop, and what is good for one clerk or one bowl.</summary>
    public const int ITEM_LIST_TYPE_LIST = 0, ITEM_LIST_TYPE_SHOP = 1, ITEM_LIST_TYPE_USE_CLERK = 2, ITEM_LIST_TYPE_USE_RAMEN = 3;

    private const int ITEM_CHOICE = 0, ITEM_PURCHASE = 1;

    /// <summary>
    /// Fifteen items in view make three rows of five, which is why the drawing code uses 3 *
    /// ITEM_STEP for the height of the grid.
    /// </summary>
    private const int ITEM_COLUMNS = 5, ITEM_STEP = 51, ITEM_STEP_X = 40, ITEMS_IN_VIEW = 15;

    internal static readonly Screen itemListScreen_ = new Screen<SubForm>(TYPE_ITEM_LIST)
    {
        Init = form => form.InitItemList(), Update = form => form.ProItemList(), Draw = (form, g) => form.DrawItemList(g),
        Finish = form => form.FinishItemList(),
    };

    private ItemData[] items_;

    /// <summary>The tab whose items are listed.</summary>
    private int listedTab_ = -1;

    public static SubForm CreateItemShop() => new(TYPE_ITEM_LIST) { mode_ = ITEM_LIST_TYPE_SHOP };

    /// <summary>What can help a clerk.</summary>
    public static SubForm CreateUseItemClerk(Clerk c) => new(TYPE_ITEM_LIST) { mode_ = ITEM_LIST_TYPE_USE_CLERK, clerk_ = c };

    public static SubForm CreateUseItemRamen(RamenRecipe recipe) => new(TYPE_ITEM_LIST) { mode_ = ITEM_LIST_TYPE_USE_RAMEN, ramenRecipe_ = recipe };

    private bool IsItemShop => mode_ == ITEM_LIST_TYPE_SHOP;

    private bool HasItemTabs => mode_ is ITEM_LIST_TYPE_LIST or ITEM_LIST_TYPE_SHOP;

    /// <summary>
    /// Null when the list is empty, as select_ is then 0 and the length is 0 too; callers test for
    /// that before they use it.
    /// </summary>
    public ItemData ChosenItem => select_ < items_.Length ? items_[select_] : null;

    private void InitItemList()
    {
        // With both flags at 1 nothing counts as seen yet; only cells drawn during this visit set
        // theirs to 0.
        foreach (var item in apdat_.itemList_)
        {
            (item.newDelete_, item.stockNewDelete_) = (1, 1);
        }
        ListItems();
    }

    private void ListItems()
    {
        // Remembers which tab items_ belongs to, so that TurnItemTab can tell when the list is out
        // of date.
        listedTab_ = page_;
        // An item must be in stock or, outside the shop, owned; only then does the variant decide.
        // Items that rename are listed under the clerk tab whatever their mainType_. The list
        // isn't rebuilt after a use or a purchase, so an item whose count has dropped to 0 keeps
        // its cell until the tab changes.
        items_ = Array.FindAll(apdat_.itemList_, item => (item.stockFlag_ == 0 || !IsItemShop && item.GetNum() > 0) && mode_ switch
        {
            ITEM_LIST_TYPE_USE_RAMEN => item.IsRamenItem(),
            ITEM_LIST_TYPE_USE_CLERK => item.IsClerkParamUp() || item.IsRenamer(),
            _ => (item.IsRenamer() ? ItemData.MAIN_TYPE_CLERK : item.mainType_) == page_,
        });
    }

    /// <summary>What was seen isn't new any more.</summary>
    private void FinishItemList()
    {
        BaseDataExt.EndNewMarks(apdat_.itemList_);
        // The shop has its own pair of flags. An item whose cell was drawn there has
        // stockNewDelete_ at 0 and loses its mark; the others keep theirs, and the flag goes back
        // to 1.
        foreach (var item in apdat_.itemList_)
        {
            (item.stockNew_, item.stockNewDelete_) = (item.stockNewDelete_ == 0 ? (sbyte)1 : item.stockNew_, 1);
        }
    }

    private bool ProItemList()
    {
        formMan_.DrawAllForms();
        // As long as the greeting's check fails, the event is run and the rest of the update is
        // skipped, so nothing can be chosen before it.
        if (IsItemShop && apdat_.eventList_[FixEvent.EV_ITEM_SHOP_FIRST_GREETING] is var greeting && !greeting.CheckEvent())
        {
            greeting.ExeEvent();
            return true;
        }
        if (processStep_ == ITEM_PURCHASE)
        {
            // The count is read before ProQuickShop runs, because a rise afterwards is the only
            // sign here that something was bought. Closing without buying leaves it equal, and the
            // bubble is emptied instead of saying thanks.
            int owned = ChosenItem.GetNum();
            if (ProQuickShop(ChosenItem))
            {
                processStep_ = ITEM_CHOICE;
                SetShopFukidashi(IsItemShop && ChosenItem.GetNum() > owned ? "ありがとうございます" : "");
            }
            // Leaving here keeps the grid from scrolling during a purchase; select_ must not move,
            // since ChosenItem is looked up anew each time.
            return true;
        }
        ProShopFukidashi();
        SlipScrollControl(items_.Length, ITEMS_IN_VIEW, ITEM_STEP, ITEM_COLUMNS);
        // Must follow SlipScrollControl, since it tests the key states and the selection as that
        // call leaves them.
        TurnItemTab();
        if (IsPushBack)
        {
            Pop();
        }
        else if (IsPushSelect && ChosenItem is { } item)
        {
            ChooseItem(item);
        }
        return true;
    }

    /// <summary>At the sides of the grid the keys go on to the next tab.</summary>
    private void TurnItemTab()
    {
        if (!HasItemTabs)
        {
            return;
        }
        int tabs = ItemData.MAIN_TYPE_LIST.Length, column = select_ % ITEM_COLUMNS;
        bool left = slipScrollControlKeyState_[2], right = slipScrollControlKeyState_[3];
        // The tests fit a selection that has wrapped round: left ends in the last column or on the
        // last item, right in the first column. With 12 items, left turns the tab at 4, 9 and 11,
        // right at 0, 5 and 10.
        if (left && (column == ITEM_COLUMNS - 1 || select_ == items_.Length - 1) || right && column == 0)
        {
            // Adding tabs - 1 steps back without a negative remainder: with 3 tabs, left from 0
            // gives 2.
            page_ = (page_ + (left ? tabs - 1 : 1)) % tabs;
        }
        // Comparing with listedTab_ also catches a page_ that was set by a touch on a tab. The
        // selection returns to 0 because the new list may be shorter than the old one.
        if (page_ != listedTab_)
        {
            select_ = 0;
            ResetSlipCameraValue();
            ListItems();
        }
    }

    /// <summary>In the shop items are bought, elsewhere used; what the player doesn't have he can buy first.</summary>
    private void ChooseItem(ItemData item)
    {
        // The order matters: an owned item is used before the limit is looked at, so a full stock
        // blocks only buying. An item that is neither owned nor in stock, such as one just used
        // up, matches no case and select does nothing.
        if (!IsItemShop && item.GetNum() > 0)
        {
            UseItem(item);
        }
        else if (item.IsMaxNum())
        {
            SetShopFukidashi("これ以上持てないよ");
        }
        else if (item.stockFlag_ == 0)
        {
            processStep_ = ITEM_PURCHASE;
        }
    }

    private void DrawItemList(Graphics g)
    {
        DrawWindow(g, 222, 246, 0, WINDOW_OFFSET_Y, IsItemShop ? "アイテムショップ" : "所持アイテム");
        if (HasItemTabs)
        {
            DrawItemTabs(g);
        }
        else
        {
            DrawMiddle(g, clerk_?.name_ ?? ramenRecipe_?.name_ ?? "", 9, 20, 204, 16, AppData.COLOR_FONT_BLACK);
        }
        apdat_.DrawBox(g, 7, 38, 208, 3 * ITEM_STEP + 6);
        foreach (var (i, top) in DrawRows(g, 10, 41, 200, 3 * ITEM_STEP, ITEM_STEP, items_.Length, ITEMS_IN_VIEW, ITEM_COLUMNS))
        {
            // The column comes from the remainder and the height from DrawRows: item 7 stands in
            // column 2, at x = 12 + 80 = 92.
            DrawItemCell(g, items_[i], 12 + ITEM_STEP_X * (i % ITEM_COLUMNS), top + 1, i);
        }
        if (ChosenItem is { } item)
        {
            DrawItemFacts(g, item, 200);
        }
        else
        {
            string missing = LT("<0>できるｱｲﾃﾑはありません", LT(IsItemShop ? "購入" : "使用"));
            DrawMiddle(g, missing, 12, 60, 198, 40, AppData.COLOR_FONT_BROWN, 4);
        }
        DrawShopFukidasi(g, 7, 20, 197, -1);
        if (processStep_ == ITEM_PURCHASE)
        {
            DrawQuickShop(g, ChosenItem, -1);
        }
    }

    private void DrawItemTabs(Graphics g)
    {
        for (int i = 0; i < ItemData.MAIN_TYPE_LIST.Length; i++)
        {
            AddTouch(g, Lib.DrawTab(g, ItemData.MAIN_TYPE_LIST[i], 8 + 69 * i, 21, 67, 18, i == page_), Enter(Tv(GameView.VALUE_PAGE, i)));
            DrawNew(g, 4 + 69 * i, 16, HasNewItem(i));
        }
    }

    private bool HasNewItem(int kind)
    {
        // Searches the whole master list and not items_, because the tabs that aren't open need
        // their marks too.
        foreach (var item in apdat_.itemList_)
        {
            if (item.mainType_ == kind && (item.stockFlag_ == 0 || !IsItemShop && item.GetNum() > 0) && IsNewOnList(item))
            {
                return true;
            }
        }
        return false;
    }

    private bool IsNewOnList(ItemData item) => (IsItemShop ? item.stockNew_ : item.new_) == 0;

    private void DrawItemCell(Graphics g, ItemData item, int x, int y, int index)
    {
        Lib.DrawTag(g, x, y, ITEM_STEP_X - 2, ITEM_STEP - 2, index == select_ ? Palette.Amber : Palette.Hinoki);
        item.DrawIcon(g, x + 10, y + 5);
        // In the shop a count of 0 is shown as a number; elsewhere it is replaced by a tag saying
        // that the item must be bought first.
        if (item.GetNum() > 0 || IsItemShop)
        {
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, item.GetNum(), x + 34, y + 36, 0, Graphics.ANCHOR_RIGHT);
        }
        else
        {
            DrawRedTag(g, x + 2, y + 34, "購入", ITEM_STEP_X - 6);
        }
        // The mark is drawn before the item is noted as seen. The assignment below changes only
        // the flag of the current kind of list and gives the other its own value back, so a visit
        // to the shop doesn't end marks in the player's list.
        DrawNew(g, x - 1, y - 1, IsNewOnList(item));
        (item.newDelete_, item.stockNewDelete_) = IsItemShop ? (item.newDelete_, (sbyte)0) : ((sbyte)0, item.stockNewDelete_);
        AddTouchSlipClick(g, x, y, ITEM_STEP_X - 2, ITEM_STEP - 2, Tv(GameView.VALUE_SELECT, index), false);
    }

    /// <summary>What it is called and does, for how long, and in the shop what it costs.</summary>
    private void DrawItemFacts(Graphics g, ItemData item, int y)
    {
        DrawExBox(g, 7, y, 208, 40);
        // A price or a duration takes up the right side of the first line, so the name gets 130
        // instead of 200 pixels.
        bool right = IsItemShop || item.IsTimeType();
        DrawBold(g, item.GetName(), 11, y + 3, right ? 130 : 200, 15, AppData.COLOR_FONT_BLACK);
        DrawMiddle(g, item.explain_, 11, y + 20, 200, 16, AppData.COLOR_FONT_BLACK);
        if (IsItemShop)
        {
            DrawPrice(g, item.GetShopBuyPrice(), GetBalance(item) < item.GetShopBuyPrice(), item.IsShopPriceTypeMedal(), 210, y + 6);
        }
        else if (item.IsTimeType())
        {
            apdat_.resWindow_.DrawSeb(g, 152, y + 4, RESWINDOW_SEB_CLOCK_MINI_ICON);
            Lib.DrawTime(g, 186, y + 7, item.GetEffectTime(), false);
        }
    }

    private static void DrawPrice(Graphics g, long price, bool tooMuch, bool points, int right, int y)
    {
        // A price above the balance is handed over negated, to set it apart from one that can be
        // paid. The returned ends place the point icon 15 pixels left of the number, however long
        // it is.
        int[] ends = Lib.DrawCommaNum(g, tooMuch ? -price : price, right, y, Graphics.ANCHOR_RIGHT, Lib.NO, points ? Lib.NO : Lib.YES);
        if (points)
        {
            apdat_.resCom_.DrawSeb(g, ends[0] - 15, y - 2, RESCOM_SEB_RESEARCH_POINT_ICON, 0, 1);
        }
    }
}
