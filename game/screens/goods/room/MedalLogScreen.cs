namespace form;

/// <summary>Where medals came from and went to, the latest first.</summary>
internal sealed class MedalLogScreen() : Screen(SubForm.TYPE_MEDAL_HISTORY_2)
{
    private readonly Choice changes_ = new() { OnlyReads = true };
    private (string Time, string Source, string Change, bool IsLoss)[] rows_ = [];

    /// <summary>The time of a change today, or else its date.</summary>
    public static string GetTime(JCalendar time, JCalendar today) =>
        time.Get(JCalendar.YEAR) == today.Get(JCalendar.YEAR) && time.Get(JCalendar.DAY_OF_YEAR) == today.Get(JCalendar.DAY_OF_YEAR)
            ? $"{time.Get(JCalendar.HOUR_OF_DAY)}:{time.Get(JCalendar.MINUTE):00}"
            : $"{time.Get(JCalendar.MONTH) + 1}/{time.Get(JCalendar.DATE):00}";

    protected override void Begin()
    {
        var today = Hub.GetCalendar(Hub.player_.GetTime() * 1000);
        rows_ =
        [
            .. MyCoin.GetInstance().log_.Reverse().Select(log => (
                GetTime(Hub.GetCalendar(log.Time), today), MyCoin.MEDAL_ADD_LIST.ElementAtOrDefault(log.Type) ?? "", $"{log.Before} → {log.After}", log.After < log.Before)),
        ];
    }

    protected override void Update()
    {
        changes_.Move(rows_.Length);
        if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "メダルの増減状況");
        var foot = page.Bottom(Area.ROW, out page).Inset(6, 0, 6, 0);
        foot.Left(18, out foot).Icon(Icon.Medal);
        foot.Text("所持", color: Palette.Sumi[1]).Number(Hub.player_.GetMedalNum());
        foreach (var row in page.Paper().Rows(changes_, Area.ROW, empty: "まだありません"))
        {
            var (time, source, change, isLoss) = rows_[row.Index];
            var line = row.Ground();
            line.Left(34, out line).Text(time, Graphics.ANCHOR_RIGHT, Palette.Sumi[1]);
            line.Right(66, out line).Text(change, Graphics.ANCHOR_RIGHT, isLoss ? Palette.Shu[1] : Palette.Leaf[1], Letters.Bold);
            line.Inset(8, 0, 0, 0).Text(source);
        }
    }
}
