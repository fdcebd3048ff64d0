/*
 * Draws the state that the trading code keeps: the choice of mode, or the window with tabs, rows,
 * total, description and speech. Prices and sums come from GetGoodPrice and GetShopTotalInfo,
 * which trading uses too, so what is shown agrees with what is paid. Drawing isn't free of
 * effects: DrawGood notes each good that it shows as seen, and FinishFoodShop relies on that note.
 */
namespace form;

/// <summary>How the grocer's shop looks.</summary>
public partial class SubForm
{
    /// <summary>
    /// ProFoodShop scrolls with the same GOODS_IN_VIEW and GOODS_STEP, so list and picture stay in
    /// step. Five rows of 25 make 125 pixels, and the box around them adds 3 above and 3 below.
    /// </summary>
    private const int GOODS_IN_VIEW = 5, GOODS_STEP = 25, GOODS_TOP = 41, SHOP_WIDTH = 230;

    private void DrawFoodShop(Graphics g)
    {
        if (processStep_ == FOOD_SHOP_PRO_MODE_SELECT)
        {
            DrawSubCommandBox(g, "ﾏﾛｳﾋﾞｰ食材店", tradeModes_, mode_, GameView.VALUE_MODE);
            return;
        }
        DrawWindow(g, SHOP_WIDTH, 249, 0, WINDOW_OFFSET_Y, "ﾏﾛｳﾋﾞｰ食材店");
        for (int i = 0; i < shopTabs_.Length; i++)
        {
            DrawFoodShopTab(g, 7 + 72 * i, 21, i);
        }
        apdat_.DrawBox(g, 5, GOODS_TOP - 3, 220, GOODS_IN_VIEW * GOODS_STEP + 6);
        foreach (var (row, top) in DrawRows(g, -6, GOODS_TOP, 227, GOODS_IN_VIEW * GOODS_STEP, GOODS_STEP, goods_.Count, GOODS_IN_VIEW))
        {
            DrawRow(g, 8, top, 212, row);
            DrawGood(g, goods_[row], top, row == select_);
        }
        if (goods_.Count == 0)
        {
            DrawMiddle(g, "品物がありません", 8, GOODS_TOP, 212, 40, AppData.COLOR_FONT_BROWN);
        }
        DrawShopTotal(g, 172);
        // With an empty list select_ is not below the count, and null then leaves the box empty.
        DrawShopBox(g, 5, 189, 220, 54, select_ < goods_.Count ? goods_[select_] : null);
        DrawShopFukidasi(g, 7, 20, 197, 1);
    }

    private void DrawFoodShopTab(Graphics g, int x, int y, int tab)
    {
        var (label, goods, sale) = shopTabs_[tab];
        // The sale tag belongs to buying, so it doesn't appear while the player sells.
        bool half = mode_ == BUY && apdat_.player_.checkWeeklyBonus(sale);
        AddTouch(g, Lib.DrawTab(g, half ? "" : label, x, y, 70, 18, tab == page_), Enter(Tv(GameView.VALUE_PAGE, tab)));
        if (half)
        {
            // On a sale day the label is drawn apart, in a width of 40, to leave room for the tag
            // at x + 43.
            DrawMiddle(g, label, x + 2, y + 1, 40, 15, tab == page_ ? AppData.COLOR_FONT_BLACK : AppData.COLOR_FONT_WHITE);
            // Makes the tag hop by one pixel every 12 counts: 30 / 12 % 2 is 0 and 40 / 12 % 2 is
            // 1.
            DrawRedTag(g, x + 43, y + 2 + loopCounter_ / 12 % 2, "半額", 26);
        }
        if (mode_ == BUY)
        {
            // Marks the tab while it has a good for sale whose stockNew_ is 0. Looking at the
            // goods doesn't remove the mark at once, as stockNew_ is written only on leaving.
            DrawNew(g, x - 4, y - 5, Array.Exists(shopItems_[goods], good => good is { stockFlag_: 0, stockNew_: 0 }));
        }
    }

    /// <summary>Icon, name, what is put aside, the price and what the player has.</summary>
    private void DrawGood(Graphics g, BaseDataExt good, int top, bool focus)
    {
        good.DrawShopIcon(g, 15, top);
        DrawNew(g, -5, top + 7, good.stockNew_ == 0);
        // Notes the good as seen. stockNew_ itself is left alone, or the mark drawn above would be
        // gone the next time.
        good.stockNewDelete_ = 0;
        TextLayout.Draw(g, good.GetName(), 41, top + 5, 74, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_MIDDLE, false);
        apdat_.DrawNumImage(
            g, good.reserveNum_ > 0 ? RESCOM_SEB_NUM_BLUE : RESCOM_SEB_NUM_YELLOW_2, good.reserveNum_, 133, top + 8, 0, Graphics.ANCHOR_CENTER);
        if (focus)
        {
            DrawLRArrow2(g, 119, top + 12, 28);
        }
        long price = GetGoodPrice(good);
        // Compares the price of a single piece with the balance, whatever is already put aside;
        // Reserve is what counts the total.
        DrawPrice(g, price, mode_ == BUY && price > GetBalance(good), CostsPoints(good), 193, top + 8);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_WHITE, good.GetNum(), 217, top + 8, 0, Graphics.ANCHOR_RIGHT);
    }

    private static void DrawPrice(Graphics g, long price, bool tooMuch, bool points, int right, int y)
    {
        // A price that is too high is passed as a negative number, to be drawn as one. The first
        // of the returned ends then places the points icon, 15 pixels to its left.
        int[] ends = Lib.DrawCommaNum(g, tooMuch ? -price : price, right, y, Graphics.ANCHOR_RIGHT, Lib.NO, points ? Lib.NO : Lib.YES);
        if (points)
        {
            apdat_.resCom_.DrawSeb(g, ends[0] - 15, y - 2, RESCOM_SEB_RESEARCH_POINT_ICON, 0, 1);
        }
    }

    /// <summary>The sum, what the player has, and the button that settles it.</summary>
    private void DrawShopTotal(Graphics g, int y)
    {
        var (count, money, points) = GetShopTotalInfo();
        DrawLabelled(g, 7, y, 104, 15, 38, "所持金", Palette.Indigo);
        Lib.DrawCommaNum(g, apdat_.player_.GetMoney(), 108, y + 3, Graphics.ANCHOR_RIGHT, Lib.NO, Lib.NO);
        DrawLabelled(g, 113, y, 88, 15, 30, "合計", Palette.Amber);
        DrawPrice(g, money, false, false, 198, y + 3);
        // Points get a line of their own, 13 pixels above the money, and only when something put
        // aside costs them.
        if (points > 0)
        {
            DrawPrice(g, points, false, true, 198, y - 10);
        }
        // Settle does nothing when the count is 0, so there is no button for it then.
        if (count > 0)
        {
            AddTouchShortcut(g, GameView.ID_EXT_BUTTON, mode_ == BUY ? SHORTCUT_BUY : SHORTCUT_SALE, 202, y - 6, GameView.KEYID_1, false);
        }
    }
}
