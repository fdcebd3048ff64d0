/*
 * Draws the report from report_, tab_ and select_, which InitLogPage and ProLogPage keep up to
 * date. DrawLogPage chooses the layout by mode: at the month's end up to three rows and a box with
 * the funds, otherwise two tabs and room for four rows. DrawReportRow shows the running figures of
 * a row, while DrawYear reads twelve months of the selected one. The touch areas are laid while
 * drawing; in the running report TouchLogPage splits their values into kind and index.
 */
namespace form;

/// <summary>How the monthly report looks.</summary>
public partial class SubForm
{
    private const int REPORT_STEP = 37, REPORT_WIDTH = 206, REPORT_LEFT = 9;

    /// <summary>
    /// The order must match DISH_TAB and SHOP_TAB, as the index is compared with tab_ and sent as
    /// the touch value.
    /// </summary>
    private static readonly string[] reportTabs_ = ["メニュー", "店舗"];

    private void DrawLogPage(Graphics g)
    {
        bool judge = mode_ == LOG_PAGE_MODE_JUDGE;
        // At the month's end the window shrinks to its rows, but an empty list keeps one row's
        // height for the message. Three rows give bottom = 24 + 3 * 37 = 135 and a window 223
        // high; the running report has bottom = 42 + 4 * 37 = 190 and a window 241 high.
        int shown = judge ? Math.Clamp(report_.Count, 1, 3) : 4, top = judge ? 24 : 42, bottom = top + shown * REPORT_STEP;
        DrawWindow(g, 228, bottom + (judge ? 88 : 51), 0, WINDOW_OFFSET_Y, judge ? "今月の各店舗売上" : "売上");
        if (!judge)
        {
            for (int i = 0; i < reportTabs_.Length; i++)
            {
                int[] tab = Lib.DrawTab(g, reportTabs_[i], REPORT_LEFT + 74 * i, 22, 72, 18, i == tab_);
                AddTouch(g, tab, Enter(Tv(GameView.VALUE_TAB, i)));
            }
        }
        foreach (var (i, y) in DrawRows(g, REPORT_LEFT, top, REPORT_WIDTH, shown * REPORT_STEP, REPORT_STEP, report_.Count, shown))
        {
            DrawReportRow(g, REPORT_LEFT, y + 1, i, report_[i], i == select_);
            // At the month's end the select key closes the report, so that a row is only marked.
            if (judge)
            {
                AddTouchSlipEnter(g, REPORT_LEFT, y, REPORT_WIDTH, REPORT_STEP, Tv(GameView.VALUE_SELECT, i));
            }
            else
            {
                AddTouchSlipClick(g, REPORT_LEFT, y, REPORT_WIDTH, REPORT_STEP, Tv(GameView.VALUE_SELECT, i), false);
            }
        }
        if (report_.Count == 0)
        {
            TextLayout.Draw(
                g, "まだ何も売っていません", REPORT_LEFT, top, REPORT_WIDTH, bottom - top, AppData.COLOR_FONT_BROWN, 0,
                Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        }
        else
        {
            if (judge)
            {
                DrawFunds(g, REPORT_LEFT, bottom + 3, report_[select_]);
            }
            // Below the funds box, which ends at bottom + 36, or directly below the rows. The
            // chart is 41 high, so 7 pixels remain under it in both windows.
            DrawYear(g, REPORT_LEFT, bottom + (judge ? 40 : 3), report_[select_]);
        }
    }

    private void DrawReportRow(Graphics g, int x, int y, int rank, ReportRow row, bool focus)
    {
        Lib.DrawTag(g, x, y, REPORT_WIDTH, REPORT_STEP - 2, focus ? Palette.Amber : Palette.Hinoki);
        g.FillRect(x + 3, y + 3, 18, 13, Palette.Indigo[1]);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_WHITE, rank + 1, x + 12, y + 5, 0, Graphics.ANCHOR_CENTER);
        DrawShopMark(g, x + 25, y + 1, row);
        g.SetColor(AppData.COLOR_FONT_BLACK);
        DrawScrollString(g, row.Name, x + 48, y + 4, 110, focus);
        var (sales, cost, count) = row.Of(ReportRow.NOW);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, count, x + 190, y + 5, 0, Graphics.ANCHOR_RIGHT);
        apdat_.resCom_.DrawSeb(g, x + 192, y + 4, row.IsDish ? RESCOM_SEB_TEN : RESCOM_SEB_NUM_YELLOW_2, row.IsDish ? 2 : 21);
        // A dish shows its sales and, as a negative number, its cost; a shop shows the difference.
        // Sales of 1200 and a cost of 500 give 1200 and -500 for a dish, but 700 for a shop.
        DrawFigure(g, x + 3, y, row.IsDish ? "売上" : "利益", row.IsDish ? sales : sales - cost);
        if (row.IsDish)
        {
            DrawFigure(g, x + 104, y, "原価", -cost);
        }
        else
        {
            DrawShopFunds(g, x + 104, y, row);
        }
    }

    private static void DrawShopMark(Graphics g, int x, int y, ReportRow row)
    {
        if (row.Store.IsEnemyStore())
        {
            row.Store.DrawRivalStoreIcon(g, x - 4, y);
        }
        else if (row.Store.IsFriendStore())
        {
            apdat_.resGame_.DrawSeb(g, x - 2, y, RESGAME_SEB_STORE_FRIEND_ICON);
        }
        else
        {
            // The player's own shops have no fixed icon; theirs is found by map and place.
            apdat_.player_.DrawStoreIcon(g, row.Map, row.Place, x, y);
        }
    }

    private static void DrawFigure(Graphics g, int x, int y, string name, long value)
    {
        DrawFigureLabel(g, x, y, name);
        Lib.DrawCommaNum(g, value, x + 96, y + 20, Graphics.ANCHOR_RIGHT, Lib.NO, Lib.NO);
    }

    private static void DrawFigureLabel(Graphics g, int x, int y, string name)
    {
        g.FillRect(x, y + 18, 98, 13, Palette.Cream[4]);
        g.FillRect(x, y + 18, 27, 13, Palette.Leaf[1]);
        TextLayout.Draw(g, name, x + 1, y + 18, 25, 13, AppData.COLOR_FONT_WHITE, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
    }

    /// <summary>Shops in town have to live on their own money; the head shop doesn't.</summary>
    private void DrawShopFunds(Graphics g, int x, int y, ReportRow row)
    {
        DrawFigureLabel(g, x, y, "資金");
        if (row.Map == Player.MAP_MODE_MAIN)
        {
            apdat_.resCom_.DrawSeb(g, x + 56, y + 20, RESCOM_SEB_NUM_YELLOW_2, 15);
            apdat_.resCom_.DrawSeb(g, x + 65, y + 20, RESCOM_SEB_NUM_YELLOW_2, 15);
            return;
        }
        // Used as a percentage. Exactly 50 is already Amber and exactly 25 is Sakura; 50 makes the
        // bar 69 * 50 / 100 = 34 pixels long.
        int ratio = Lib.GetRatio(row.Store.escapeMoney_, row.Store.escapeMoneyMax_);
        int[] ramp = ratio > 50 ? Palette.Leaf : ratio > 25 ? Palette.Amber : Palette.Sakura;
        g.FillRect(x + 28, y + 19, 69 * ratio / 100, 11, ramp[3]);
        // Only at the month's end does a shop without money blink, 12 frames on and 12 off, in
        // place of its amount. BeginMonth tests the same limit when that report is closed.
        if (mode_ == LOG_PAGE_MODE_REAL || row.Store.escapeMoney_ > 0)
        {
            Lib.DrawCommaNum(g, row.Store.escapeMoney_, x + 96, y + 20, Graphics.ANCHOR_RIGHT, Lib.NO, Lib.NO);
        }
        else if (loopCounter_ / 12 % 2 == 0)
        {
            g.DrawString("撤退…", x + 62, y + 19, Graphics.ANCHOR_CENTER, AppData.COLOR_FONT_RED);
        }
    }

    /// <summary>How a shop in town has come to what it has left.</summary>
    private static void DrawFunds(Graphics g, int x, int y, ReportRow row)
    {
        apdat_.DrawBox(g, x, y, REPORT_WIDTH, 33);
        var (upper, lower) = ("本店は資金を心配しなくて大丈夫です", "");
        if (row.Map != Player.MAP_MODE_MAIN)
        {
            // What is left is read from escapeMoney_ and not added up here. A start of 1000, a
            // profit of 300 and an upkeep of 200 go with 1100 left.
            var shop = row.Store;
            upper = "資金 + (利益 - 運営費) ＝ 残り";
            lower = $"{Comma(shop.escapeMoneyTmp_)}G+({Comma(row.Profit)}G-{Comma(shop.oneDayMoneyMax_)}G)={Comma(shop.escapeMoney_)}G";
        }
        int height = lower == "" ? 33 : 17;
        const int Middle = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;
        TextLayout.Draw(g, upper, x + 4, y, REPORT_WIDTH - 8, height, AppData.COLOR_FONT_BLACK, 0, Middle, false);
        TextLayout.Draw(g, lower, x + 4, y + 16, REPORT_WIDTH - 8, 14, AppData.COLOR_FONT_BROWN, 0, Middle, false);
    }

    /// <summary>Sales and costs of twelve months as bars, guests or bowls as a line. Months that are still to come show last year's.</summary>
    private void DrawYear(Graphics g, int x, int y, ReportRow row)
    {
        // Counted from 0, so month 12 is 11. At the month's end it is the month being settled,
        // which CreateMonthlyJudge keeps at 1 or above.
        int now = (mode_ == LOG_PAGE_MODE_JUDGE ? value1_ : apdat_.save_.ints[AppData.SAVEI_MONTH]) - 1;
        long most = 0;
        int mostCount = 0;
        // The scales must be known before the first bar is drawn. Sales and costs share one, so
        // that their bars can be compared; the counts have their own.
        for (int i = 0; i < 12; i++)
        {
            var (sales, cost, count) = row.Of(i == now ? ReportRow.NOW : i);
            (most, mostCount) = (Math.Max(most, Math.Max(sales, cost)), Math.Max(mostCount, count));
        }
        g.FillRect(x, y, REPORT_WIDTH, 41, Palette.Cedar[0]);
        g.FillRect(x + 1, y + 1, REPORT_WIDTH - 2, 39, Palette.Indigo[1]);
        g.FillRect(x + 8 + 16 * now, y + 2, 15, 37, Palette.Indigo[2]);
        int lineY = 0;
        for (int i = 0; i < 12; i++)
        {
            var (sales, cost, count) = row.Of(i == now ? ReportRow.NOW : i);
            int left = x + 9 + 16 * i, next = y + 28 - 22 * Lib.GetRatio(count, mostCount) / 100;
            DrawYearBar(g, left, y + 29, 23 * Lib.GetRatio(sales, most) / 100, Palette.Leaf);
            DrawYearBar(g, left + 6, y + 29, 23 * Lib.GetRatio(cost, most) / 100, Palette.Shu);
            g.SetColor(Palette.Amber[3]);
            if (i > 0 && mostCount > 0)
            {
                // Joins this month's point to the one before, 16 pixels to the left. The first
                // month has none before it, and without any count there is no line.
                Lib.DrawLine(g, left - 10, lineY, left + 6, next);
            }
            lineY = next;
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_MINI, i + 1, left + 6, y + 32, 0, Graphics.ANCHOR_CENTER);
        }
    }

    private static void DrawYearBar(Graphics g, int x, int bottom, int height, int[] ramp)
    {
        // A bar needs room for its edge and its filling. With 23 as the full height, a ratio of 13
        // gives 2 and is left out, while 14 gives 3 and is drawn.
        if (height > 2)
        {
            g.FillRect(x, bottom - height, 5, height, ramp[0]);
            g.FillRect(x + 1, bottom - height + 1, 3, height - 1, ramp[3]);
        }
    }
}
