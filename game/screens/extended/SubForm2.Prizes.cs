/*
 * Shows what one rank of the prize machine can give, in two steps. The rank list is built from a
 * board and opens the prize screen for the chosen GachaPrize, which has one tab for each number of
 * stars. Its update turns the raw prizes of the open tab into rewards, and the drawing reads them
 * together with find_, count_ and new_, which are indexed by tab and row in the same way. Drawing
 * a known prize marks it as seen in newDelete_, and closing the screen turns that mark into "no
 * longer new".
 */
namespace form;

/// <summary>What a board of the prize machine can give: its ranks, and the prizes of one rank as far as they are known.</summary>
public partial class SubForm2
{
    /// <summary>
    /// The heights of both list views come from these: 4 ranks of 30 make 120 pixels, 8 prizes of
    /// 20 make 160.
    /// </summary>
    private const int RANK_STEP = 30, RANKS_IN_VIEW = 4, PRIZE_STEP = 20, PRIZES_IN_VIEW = 8;

    private static readonly string[] starTabs_ = ["☆", "☆☆", "☆☆☆"];

    internal static readonly Screen prizeRanksScreen_ = new Screen<SubForm2>(TYPE_GACHA_PRIZE_LIST)
    {
        Update = form => form.ProGachaPrizeList(), Draw = (form, g) => form.DrawGachaPrizeList(g),
    };

    internal static readonly Screen prizesScreen_ = new Screen<SubForm2>(TYPE_GACHA_PRIZE)
    {
        Update = form => form.ProGachaPrize(), Draw = (form, g) => form.DrawGachaPrize(g), Finish = form => form.FinishGachaPrize(),
    };

    /// <summary>
    /// Set only by CreateGachaPrizeList, so the prize screen must not touch it; gachaPrize_ is the
    /// counterpart for that screen.
    /// </summary>
    private GachaPrize[] prizeRanks_;
    private GachaPrize gachaPrize_;

    /// <summary>The prizes of the open tab, as rewards.</summary>
    private int[][] prizes_ = [];

    /// <param name="panel">The board; each of its ranks is listed once, the best first.</param>
    public static SubForm2 CreateGachaPrizeList(GachaPanel panel) => new(TYPE_GACHA_PRIZE_LIST)
    {
        prizeRanks_ = [.. panel.inputLv_.Distinct().OrderDescending().Select(rank => apdat_.gachaPrizeList_[rank])],
    };

    public static SubForm2 CreateGachaPrize(GachaPrize prize) => new(TYPE_GACHA_PRIZE) { gachaPrize_ = prize };

    /// <summary>
    /// The raw entries of the open tab; prizes_ holds the same rows converted, so an index into one
    /// fits the other.
    /// </summary>
    private int[][] Prizes => tab_ switch { 0 => gachaPrize_.star1_, 1 => gachaPrize_.star2_, _ => gachaPrize_.star3_ };

    private bool ProGachaPrizeList()
    {
        formMan_.DrawAllForms();
        // A board without ranks has nothing to select. The form is popped before the message is
        // pushed, so the message takes its place and this branch isn't reached again after it
        // closes.
        if (prizeRanks_.Length == 0)
        {
            Pop();
            return Push("獲得した景品はありません");
        }
        SlipScrollControl(prizeRanks_.Length, RANKS_IN_VIEW, RANK_STEP);
        if (IsPushSelect)
        {
            return Push(CreateGachaPrize(prizeRanks_[select_]));
        }
        // Without the back key this is true and Pop isn't called.
        return !IsPushBack || Pop();
    }

    private void DrawGachaPrizeList(Graphics g)
    {
        DrawWindow(g, 152, 158, 0, WINDOW_OFFSET_Y, "景品情報");
        apdat_.DrawBox(g, 8, 22, 136, 128);
        foreach (var (row, top) in DrawRows(g, 8, 26, 131, RANKS_IN_VIEW * RANK_STEP, RANK_STEP, prizeRanks_.Length, RANKS_IN_VIEW))
        {
            Lib.DrawTag(g, 14, top + 1, 122, RANK_STEP - 3, row == select_ ? Palette.Amber : Palette.Hinoki);
            DrawRank(g, 75, top + 6, prizeRanks_[row], AppData.COLOR_FONT_BLACK, "ランク");
            DrawNew(g, 16, top + 5, prizeRanks_[row].IsNew());
            AddTouchSlipClick(g, 14, top, 122, RANK_STEP, Tv(GameView.VALUE_SELECT, row), false);
            DrawFinger(g, 128, top + 14, row == select_);
        }
    }

    /// <summary>The letter of a rank and a text behind it, around a point.</summary>
    private static void DrawRank(Graphics g, int x, int y, GachaPrize rank, int color, string text)
    {
        // Icon and text are centred as one block, with 20 pixels for the icon. A text 40 wide
        // around x = 75 starts its icon at 45 and its letters at 65, and ends at 105.
        int left = x - (Lib.TagStringWidth(g, text, "") + 20) / 2;
        apdat_.resCom_.DrawSeb(g, left, y, RESCOM_SEB_GRADE, rank.id_);
        g.DrawString2(text, left + 20, y + 1, 0, color);
    }

    private bool ProGachaPrize()
    {
        formMan_.DrawAllForms();
        int tabs = starTabs_.Length;
        // Left adds tabs - 1 instead of subtracting 1, which keeps the sum from going negative:
        // from tab 0 it gives (0 + 2) % 3 = 2, the last tab.
        tab_ = (tab_ + (IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : IsPushKeyRepeat(Canvas.KEY_LEFT) ? tabs - 1 : 0)) % tabs;
        // value1_ remembers which tab prizes_ was made for. Comparing it with tab_ catches a
        // change from any source, and the first update fills the list even though both may still
        // be equal. Without the rebuild, the rows would be looked up in the find_ and count_ of
        // another tab.
        if (update_ == 1 || tab_ != value1_)
        {
            (value1_, select_) = (tab_, 0);
            prizes_ = Array.ConvertAll(Prizes, prize => GachaPrize.GetPrize(prize, true));
            ResetSlipCameraValue();
        }
        SlipScrollControl(prizes_.Length, PRIZES_IN_VIEW, PRIZE_STEP);
        return !IsPushBack || Pop();
    }

    /// <summary>What was seen isn't new any more.</summary>
    private void FinishGachaPrize()
    {
        // Covers all tabs, also those that weren't opened; their entries keep new_ unless
        // newDelete_ is 0.
        for (int star = 0; star < starTabs_.Length; star++)
        {
            for (int i = 0; i < gachaPrize_.new_[star].Length; i++)
            {
                // In new_ 0 means new, and in newDelete_ 0 means drawn since the last reset. Only
                // drawn prizes become 1 here, and the mark must be read before the next line
                // resets it.
                gachaPrize_.new_[star][i] = gachaPrize_.newDelete_[star][i] == 0 ? (sbyte)1 : gachaPrize_.new_[star][i];
                gachaPrize_.newDelete_[star][i] = 1;
            }
        }
    }

    private void DrawGachaPrize(Graphics g)
    {
        DrawWindow(g, 229, 238, 0, WINDOW_OFFSET_Y / 2, "");
        DrawRank(g, 114, 4, gachaPrize_, AppData.COLOR_FONT_WHITE, "ランク景品情報");
        for (int i = 0; i < starTabs_.Length; i++)
        {
            Lib.DrawTab(g, starTabs_[i], 12 + 70 * i, 22, 66, 19, i == tab_);
            AddTouch(g, 12 + 70 * i, 22, 66, 19, Enter(Tv(GameView.VALUE_TAB, i)));
            DrawNew(g, 12 + 70 * i, 19, gachaPrize_.IsNew(i));
        }
        apdat_.DrawBox(g, 9, 40, 211, 168);
        foreach (var (row, top) in DrawRows(g, 6, 44, 207, PRIZES_IN_VIEW * PRIZE_STEP, PRIZE_STEP, prizes_.Length, PRIZES_IN_VIEW))
        {
            DrawPrizeRow(g, row, top);
        }
        // An empty tab has no row at select_, and the type of a prize is told only once it has
        // been found (find_ is 0).
        if (select_ < prizes_.Length && gachaPrize_.find_[tab_][select_] == 0)
        {
            DrawMiddle(g, GachaPrize.GetPrizeTypeName(Prizes[select_]), 9, 212, 211, 16, AppData.COLOR_FONT_BLACK);
        }
    }

    private void DrawPrizeRow(Graphics g, int row, int top)
    {
        if (row == select_)
        {
            g.FillRect(14, top + 1, 198, PRIZE_STEP - 2, AppData.COLOR_COMMAND_BG);
        }
        AddTouchSlipEnter(g, 14, top, 198, PRIZE_STEP, Tv(GameView.VALUE_SELECT, row));
        // Leaves before the seen mark is set, so a prize that is still hidden keeps its "new"
        // state for the day it is found.
        if (gachaPrize_.find_[tab_][row] != 0)
        {
            g.DrawString2("？？？？", 29, top + 4, 0, AppData.COLOR_FONT_BLACK);
            return;
        }
        // Drawing has this side effect on purpose of FinishGachaPrize: rows that were never
        // scrolled into view stay new.
        gachaPrize_.newDelete_[tab_][row] = 0;
        Get.Draw(g, 29, top, 0, prizes_[row], false, true, false);
        g.DrawString2(LT("<0>回", gachaPrize_.count_[tab_][row]), 208, top + 4, Graphics.ANCHOR_RIGHT, AppData.COLOR_FONT_BLACK);
        DrawNew(g, 6, top + 4, gachaPrize_.new_[tab_][row] == 0);
    }
}
