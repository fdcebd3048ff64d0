/*
 * Lists the trophies that are won or already known and shows the prize of the selected one.
 * InitTrophy updates which are known and fills trophies_, ProTrophy scrolls through them, and
 * DrawTrophy draws the visible rows with DrawTrophyBox. In clear_, new_ and newDelete_ a 0 means
 * that the thing is so: won, new, seen.
 */
namespace form;

/// <summary>The trophies that were won, and those that can be.</summary>
public partial class SubForm
{
    private const int TROPHY_STEP = 28, TROPHIES_IN_VIEW = 5;

    /// <summary>
    /// Finish takes the new mark only from trophies whose newDelete_ became 0, that is, those drawn
    /// since InitTrophy.
    /// </summary>
    internal static readonly Screen trophyScreen_ = new Screen<SubForm>(TYPE_TROPHY)
    {
        LeftKey = AppData.SOFT_INFO, Init = form => form.InitTrophy(), Update = form => form.ProTrophy(), Draw = (form, g) => form.DrawTrophy(g),
        Finish = form => Array.ForEach(apdat_.trophyList_, trophy => trophy.new_ = trophy.newDelete_ == 0 ? Lib.NO : trophy.new_),
    };

    private Trophy[] trophies_;

    private void InitTrophy()
    {
        int rank = apdat_.player_.GetStaminaRank();
        foreach (var trophy in apdat_.trophyList_)
        {
            // Not seen yet; DrawTrophyBox sets it to 0.
            trophy.newDelete_ = 1;
            // A won trophy is known, and so is one whose rank is reached: openRank_ 3 shows it
            // from rank 3 on, while 0 never does so by rank. Otherwise find_ stays as it was.
            trophy.find_ = trophy.clear_ == 0 || trophy.openRank_ > 0 && rank >= trophy.openRank_ ? Lib.YES : trophy.find_;
        }
        trophies_ = [.. apdat_.trophyList_.Where(trophy => trophy.find_ != 1)];
    }

    private bool ProTrophy()
    {
        formMan_.DrawAllForms();
        SlipScrollControl(trophies_.Length, TROPHIES_IN_VIEW, TROPHY_STEP);
        // Without the info or back key the result is true; with back it is that of Pop.
        return IsPushSoftLabel(AppData.SOFT_INFO) ? Push(new SubForm(TYPE_INFO)) : !IsPushBack || Pop();
    }

    private void DrawTrophy(Graphics g)
    {
        DrawWindow(g, 222, 208, 0, WINDOW_OFFSET_Y, "所持トロフィー");
        apdat_.DrawBox(g, 8, 22, 206, 146);
        foreach (var (row, top) in DrawRows(g, -2, 25, 215, TROPHY_STEP * TROPHIES_IN_VIEW, TROPHY_STEP, trophies_.Length, TROPHIES_IN_VIEW))
        {
            DrawTrophyBox(g, 12, top + 1, trophies_[row], row == select_, row);
        }
        if (select_ < trophies_.Length)
        {
            var trophy = trophies_[select_];
            DrawLabelled(g, 10, 174, 202, 22, 44, "賞品", Palette.Amber);
            string won = trophy.clear_ == 0 ? " " + LT("獲得済み") : "";
            DrawMiddle(g, trophy.GetPrizeName() + won, 58, 175, 150, 20, AppData.COLOR_FONT_BLACK);
        }
    }

    /// <summary>A trophy: in gold with its date once it is won.</summary>
    public void DrawTrophyBox(Graphics g, int x, int y, Trophy t, bool focus, int index)
    {
        bool won = t.clear_ == 0;
        Lib.DrawTag(g, x, y, 190, TROPHY_STEP - 2, focus ? Palette.Amber : won ? Palette.Hinoki : Palette.Sumi);
        AddTouchSlipEnter(g, x, y, 190, TROPHY_STEP - 2, Tv(GameView.VALUE_SELECT, index));
        if (won)
        {
            t.DrawIcon(g, x + 4, y + 3);
        }
        for (int i = 0; i < t.difficult_; i++)
        {
            apdat_.resWindow_.DrawSeb(g, x + 26 + 6 * i, y + 1, RESWINDOW_SEB_RARE_STAR);
        }
        int color = won || focus ? AppData.COLOR_FONT_BLACK : AppData.COLOR_FONT_WHITE;
        // A won trophy's name ends at x + 26 + 106 = x + 132, where the date begins.
        TextLayout.Draw(g, t.GetName(), x + 26, y + 9, won ? 106 : 156, 14, color, 0, Graphics.ANCHOR_MIDDLE, false);
        if (won)
        {
            string date = LT("<0>年 <1>月", $"{t.year_}\t{t.month_}");
            TextLayout.Draw(g, date, x + 132, y + 4, 52, 16, color, 0, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE, false);
        }
        DrawNew(g, x - 13, y + 7, t.new_ == 0);
        DrawFinger(g, x + 188, y + 12, focus);
        // Drawing a row counts as seeing it, so trophies that were never scrolled into view stay
        // new.
        t.newDelete_ = 0;
    }
}
