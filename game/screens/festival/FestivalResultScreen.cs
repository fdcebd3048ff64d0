namespace form;

/// <summary>The score is counted, a stamp falls on it, and what the stalls have taken is handed over.</summary>
internal sealed class FestivalResultScreen(FestivalOutcome outcome) : Screen(SubForm.TYPE_FES_RESULT, right: AppData.SOFT_NONE)
{
    /// <summary>Updates after which something comes: the score is counted, stamped, graded; the prize, the takings.</summary>
    private const int COUNT = 8, STAMP = 34, GRADE = 46, PRIZE = 56, SALES = 64, END = 88;

    /// <summary>Whoever has pressed to see all of it at once reads it all the same.</summary>
    private const int GOES_ON = END + READS;

    private const int COUNT_TIME = 20, FALL = 6, LINE = 19;

    private readonly Written<int> percent_ = new(percent => percent + "%");
    private int tick_;

    private FestivalOutcome Outcome => outcome;

    protected override void Update()
    {
        bool isPressed = Enter;
        int before = tick_;
        tick_ = isPressed && tick_ < END ? END : tick_ + 1;
        if (before < STAMP && tick_ >= STAMP)
        {
            Hub.PlayFanfare(Outcome.IsWon ? RESSND_SE_YOROKOBI : RESSND_SE_KANASHIMI);
        }
        else if (tick_ == SALES)
        {
            Hub.PlaySe(RESSND_SE_GOUKEICHI);
        }
        else if (tick_ > GOES_ON && isPressed)
        {
            GoOn();
        }
    }

    /// <summary>Boosts, the player and those who cooked have learned from it.</summary>
    private void GoOn()
    {
        bool hadRoom = FestivalPlan.TimeTable.Size() < Player.FES_EVENT_MAX || FestivalPlan.Stalls.Size() < Fes.FES_MAX_TEAM;
        Outcome.Settle();
        Hub.AutoSave();
        Hub.frmGame_.PlayBGM();
        Show(new BoostGrowthScreen(Outcome));
        Show(new ExperienceScreen(Outcome.Experience));
        if (Outcome.IsWon)
        {
            Show(EventGrowthScreen.After(Clerk.EVENT_FES));
        }
        if (Outcome.IsWon || !Hub.eventList_[hadRoom ? FixEvent.EV_FES_SHORT : FixEvent.EV_FES_WEAK].ExeEvent())
        {
            Hub.eventList_[FixEvent.EV_FES_END].ExeEvent();
        }
        Close();
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "フェス結果発表");
        page.Top(15, out page).Centred(Outcome.Festival.GetLongName(), letters: Letters.Bold);
        DrawScore(page.Top(46, out page));
        DrawStamp(page.Top(48, out page));
        page = page.Inset(0, 4, 0, 0);
        for (int i = 0; i < Outcome.Stalls.Size(); i++)
        {
            if (Outcome.Stalls.Get(i).GetModel() != null)
            {
                DrawStall(page.Top(LINE, out page), Outcome.Stalls.Get(i));
            }
        }
        page = page.Inset(0, 4, 0, 0);
        DrawSum(page.Top(LINE, out page), Icon.Coin, "売上", Area.Sum(Counted(Outcome.Takings, SALES)));
        DrawSum(page.Top(LINE, out page), Icon.Flask, Get.GetThing(Outcome.Points) ?? "魂ポイント", Area.Figure(Counted(Outcome.Points.Number, SALES)));
        if (tick_ > GOES_ON)
        {
            Hub.resCom_.DrawSeb(g, page.X + page.Width - 12, page.Y + page.Height - 12, RESCOM_SEB_PUSH_BLINK, tick_);
        }
        View(g).Key(GameView.KEYID_SELECT);
    }

    private int Counted(int value, int since) => (int)((long)value * Math.Clamp(tick_ - since, 0, COUNT_TIME) / COUNT_TIME);

    private void DrawScore(Area place)
    {
        int score = Counted(Outcome.Score, COUNT), goal = Outcome.Festival.point_;
        var line = place.Top(20, out place);
        line.Left(19, out line).Left(16).Icon(Icon.Drum);
        line.Text("得点", color: Palette.Indigo[1], letters: Letters.Bold);
        string rest = "/" + Area.Figure(goal);
        line.Text(rest, Graphics.ANCHOR_RIGHT, Palette.Sumi[1], Letters.Figures);
        line.Inset(0, 0, Letters.Figures.StringWidth(rest), 0).Digits(score);
        place.Top(7, out place).Gauge(Lib.GetRatio(score, goal), score >= goal ? Palette.Leaf : null);
        int percent = goal == 0 ? 0 : (int)Math.Min(100L * score / goal, 9999);
        place.Text(percent_.Of(percent), Graphics.ANCHOR_RIGHT, percent >= 100 ? Palette.Leaf[1] : null, Letters.Figures);
        if (Outcome.IsRecord && tick_ >= STAMP)
        {
            place.Text("新記録！", color: Palette.Shu[1], letters: Letters.Bold);
        }
    }

    /// <summary>The stamp, the medals of a better grade than ever, and the prize.</summary>
    private void DrawStamp(Area box)
    {
        box.Plate(Palette.Amber[1], Palette.Amber[4]);
        if (tick_ >= STAMP)
        {
            int size = Math.Max(FALL - (tick_ - STAMP), 0);
            // Beside it lies what was won.
            var stamp = box.At((Outcome.IsWon ? 8 : (box.Width - 64) / 2) - size, 9 - size, 64 + 2 * size, 30 + 2 * size);
            var ramp = Outcome.IsWon ? Palette.Shu : Palette.Stone;
            stamp.Plate(ramp[1], ramp[1]);
            stamp.Inset(2).Fill(Palette.Cream[4]);
            stamp.Centred(Outcome.IsWon ? "合格" : "ざんねん", ramp[1], Letters.Figures);
        }
        var right = box.Inset(80, 3, 5, 3);
        if (tick_ >= GRADE)
        {
            var grade = right.Top(20);
            for (int i = 0; i <= Outcome.Grade && Outcome.IsWon; i++)
            {
                grade.At(18 * i, 0, 18, 20).Icon(Icon.Star);
            }
            if (Outcome.Medals > 0)
            {
                grade.Text(Area.Count(Outcome.Medals), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
                grade.Inset(0, 0, 22, 0).Right(18).Icon(Icon.Medal);
            }
        }
        if (tick_ >= PRIZE && Outcome.IsWon)
        {
            var prize = right.Bottom(20);
            prize.Left(23, out prize).Left(20).Icon(Icon.Gift);
            prize.Text(Outcome.Prize, letters: Letters.Bold);
        }
    }

    private static void DrawSum(Area row, Icon icon, string name, string value)
    {
        row.Text(value, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        row.Left(19, out row).Left(16).Icon(icon);
        row.Text(name, letters: Letters.Bold);
    }

    private void DrawStall(Area row, Fes.Store stall)
    {
        row.Bottom(1).Fill(Palette.Cream[2]);
        row.Right(60, out row).Text(Area.Sum(Counted(stall.GetSales(), SALES)), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        var bowls = row.Right(34, out row);
        bowls.Text(Area.Figure(Counted(stall.saleCount_, SALES)), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        row.Right(14, out row).Icon(Icon.Bowl);
        row.Text(stall.GetModel()?.friendInfo_?.name_ ?? "わたしの屋台");
    }
}
