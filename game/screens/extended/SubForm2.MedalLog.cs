/*
 * Shows the log of medal changes as rows of text. The rows are built once, when the screen opens,
 * and drawing only reads them, so a change logged later is not listed until they are built again.
 * The total at the bottom is read from the player on each draw.
 */
namespace form;

/// <summary>Where medals came from and went to, the latest first.</summary>
public partial class SubForm2
{
    private const int LOG_STEP = 18, LOGS_IN_VIEW = 7;

    internal static readonly Screen medalLogScreen_ = new Screen<SubForm2>(TYPE_MEDAL_HISTORY_2)
    {
        Init = form => form.InitMedalHistory2(), Update = form => form.ProMedalHistory2(), Draw = (form, g) => form.DrawMedalHistory2(g),
    };

    private sealed record MedalChange(string Time, string Source, string Change, bool IsLoss);

    private MedalChange[] medalChanges_;

    private void InitMedalHistory2()
    {
        // The player's time is multiplied by 1000 to suit GetCalendar, while log.Time below is
        // passed as it stands. GetLogTime compares both year and day of the year, since the day
        // alone would also match the same day of another year.
        var today = apdat_.GetCalendar(apdat_.player_.GetTime() * 1000);
        // Reversing puts the end of the log on top. A type beyond MEDAL_ADD_LIST gives an empty
        // source instead of an exception. A change from 5 to 3 reads 5⇒3 and counts as a loss;
        // equal numbers do not.
        medalChanges_ =
        [
            .. MyCoin.GetInstance().log_.Reverse().Select(log => new MedalChange(
                GetLogTime(apdat_.GetCalendar(log.Time), today), MyCoin.MEDAL_ADD_LIST.ElementAtOrDefault(log.Type) ?? "",
                $"{log.Before}⇒{log.After}", log.After < log.Before)),
        ];
    }

    /// <summary>The time of a change today, or else its date.</summary>
    public static string GetLogTime(JCalendar time, JCalendar today) =>
        time.Get(JCalendar.YEAR) == today.Get(JCalendar.YEAR) && time.Get(JCalendar.DAY_OF_YEAR) == today.Get(JCalendar.DAY_OF_YEAR)
            ? $"{time.Get(JCalendar.HOUR_OF_DAY)}:{time.Get(JCalendar.MINUTE):00}"
            : $"{time.Get(JCalendar.MONTH) + 1}/{time.Get(JCalendar.DATE):00}";

    private bool ProMedalHistory2()
    {
        formMan_.DrawAllForms();
        SlipScrollControl(medalChanges_.Length, LOGS_IN_VIEW, LOG_STEP);
        // Pop runs only when back is pressed; otherwise the result is true.
        return !IsPushBack || Pop();
    }

    private void DrawMedalHistory2(Graphics g)
    {
        DrawWindow(g, 228, 197, 0, WINDOW_OFFSET_Y, "メダルの増減状況");
        DrawMiddle(g, "直近のﾒﾀﾞﾙの取得・使用履歴", 9, 21, 210, 15, AppData.COLOR_FONT_BLUE);
        apdat_.DrawBox(g, 9, 38, 210, 134);
        foreach (var (row, top) in DrawRows(g, 12, 42, 201, LOGS_IN_VIEW * LOG_STEP, LOG_STEP, medalChanges_.Length, LOGS_IN_VIEW))
        {
            if (row == select_)
            {
                g.FillRect(13, top + 1, 200, LOG_STEP - 2, AppData.COLOR_SELECT_BG);
            }
            AddTouchSlipEnter(g, 12, top, 201, LOG_STEP, Tv(GameView.VALUE_SELECT, row));
            DrawMedalChange(g, medalChanges_[row], top + 2);
        }
        g.DrawString2("所持", 120, 177, 0, AppData.COLOR_FONT_BLUE);
        g.DrawString2(LT("<0> 枚", apdat_.player_.GetMedalNum()), 216, 177, Graphics.ANCHOR_RIGHT, AppData.COLOR_FONT_BLACK);
    }

    private static void DrawMedalChange(Graphics g, MedalChange row, int y)
    {
        // A loss turns the whole row red, not just its numbers.
        int color = row.IsLoss ? AppData.COLOR_FONT_RED : AppData.COLOR_FONT_BLACK;
        g.DrawString(row.Time, 45, y, Graphics.ANCHOR_RIGHT, color);
        TextLayout.Draw(g, row.Source, 52, y - 1, 78, 14, color, 0, Graphics.ANCHOR_MIDDLE, false);
        apdat_.player_.DrawMedalIcon(g, 133, y - 2);
        g.DrawString(row.Change, 210, y, Graphics.ANCHOR_RIGHT, color);
    }
}
