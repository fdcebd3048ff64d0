namespace form;

/// <summary>What today is about, line by line, for whoever comes back.</summary>
internal sealed class NoticeScreen : Screen
{
    private const int REST = 10, LINE = 14, LINES = 12, KEY = 104;

    private static readonly string[] weekdays_ = ["日曜", "月曜", "火曜", "水曜", "木曜", "金曜", "土曜"], daytimes_ = ["朝", "夕", "夜"];

    private readonly Choice lines_ = new() { IsQuiet = true }, next_ = new();
    private readonly string[] notices_;
    private string date_ = "";

    /// <param name="notices">Line by line.</param>
    public NoticeScreen(string[]? notices = null) : base(SubForm.TYPE_NOTICE) => (notices_, RightKey) = (notices ?? [], AppData.SOFT_NONE);

    internal override bool CoversDesk => false;

    /// <summary>Whoever has just taken the day's bonus keeps it.</summary>
    internal override bool MayLeave => true;

    /// <summary>In a wide view a festival has its time table there.</summary>
    internal override bool TellsNews => !IsWide || Hub.player_.fes_ == null;

    /// <summary>Month, day, weekday and part of the day.</summary>
    public static string WriteDate(JCalendar now)
    {
        int month = now.Get(JCalendar.MONTH) + 1;
        string date = LT("<0>月<1>日", $"{(MyFormBase.Jp() ? month : MyFormBase.MonthName(month))}\t{now.Get(JCalendar.DATE)}");
        int hour = now.Get(JCalendar.HOUR_OF_DAY);
        string weekday = weekdays_[now.Get(JCalendar.DAY_OF_WEEK) - 1], daytime = LT(hour is >= 12 and < 16 ? "昼" : daytimes_[Notice.GetTimeZone(hour)]);
        return MyFormBase.Jp() ? $"{date}({weekday[..1]}) {daytime}" : $"{LT(weekday)}, {date}, {daytime}";
    }

    protected override void Begin()
    {
        date_ = WriteDate(Hub.GetCalendar(Hub.player_.GetTime() * 1000));
        lines_.Count = notices_.Length;
    }

    protected override void Announce() => Hub.PlaySe(RESSND_SE_PINGPONG);

    protected override void Update()
    {
        lines_.Move(notices_.Length);
        if (Enter && Form.update_ > REST)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Sheet(g, "今日のお知らせ", Area.WINDOW + Area.ROW + Math.Clamp(notices_.Length, 3, LINES) * LINE + Area.BUTTON + 2 * Area.GAP);
        var head = page.Top(Area.ROW, out page);
        head.Left(18, out head).Icon(Icon.Clock);
        head.Inset(4, 0, 0, 0).Text(date_, letters: Letters.Bold);
        page.Bottom(Area.BUTTON, out page).Middle(KEY, Area.BUTTON).Item(next_, 0).Tag().Centred("了解", letters: Letters.Bold);
        GameView.GetInstance().AddTouch(GameView.ID_KEYCLICK);
        foreach (var line in page.Inset(0, 2, 0, Area.GAP).Rows(lines_, LINE))
        {
            line.Centred(notices_[line.Index]);
        }
    }
}
