namespace form;

/// <summary>Starts to support somebody, or makes it go faster: every medal saves an hour.</summary>
internal sealed class InvestScreen(InvestBuild plan) : Screen(SubForm.TYPE_INVEST_DIALOG)
{
    private const int HOUR = 60 * 60, LAST_MINUTE = 61, TRUCK_FRAMES = 40, CHOOSES = 0, LEAVES = 1;

    private const int STREET = 43, STREET_WIDTH = 183, GROUND = 38, TRUCK = 103, SECRETARY = 51, STEP = 2, KEY = 104;

    private readonly Amount medals_ = new(0);
    private readonly Choice go_ = new();

    /// <summary>With its hours, of which medals take one each.</summary>
    private readonly Written<int> time_ = new(seconds => TimeUtil.GetTimeDigital(seconds * 1000L, true, true));

    private readonly ResourceManager pictures_ = new($"img_{SubForm.EVENT_INVEST:00}.inf", $"seb_{SubForm.EVENT_INVEST:00}.inf");
    private string gains_ = "";
    private int left_;

    /// <summary>It was begun here, which is told when the truck has left.</summary>
    private bool begins_;

    internal override bool CoversDesk => false;

    private static Player Player => Hub.player_;

    /// <summary>The seconds that are left without medals.</summary>
    private int PlanTime => plan.IsExe() ? plan.GetExeTime() : plan.GetCostData().GetBuildTime();

    private int TimeLeft => Math.Max(PlanTime - medals_.Value * HOUR, 0);

    /// <summary>For less than a minute nobody needs medals.</summary>
    private bool IsLong => PlanTime >= LAST_MINUTE;

    /// <summary>It can be begun beside those that run already, or medals can still shorten it.</summary>
    public static bool Takes(InvestBuild plan) => plan.IsExe() ? plan.GetExeTime() >= LAST_MINUTE : !HasMost;

    /// <summary>No other plan can be begun before one is done.</summary>
    private static bool HasMost => InvestmentsScreen.Running >= InvestmentsScreen.Limit;

    private bool CanGo => !plan.IsExe() || medals_.Value > 0;

    protected override void Begin()
    {
        pictures_.Load(1, AppData.RES_EVENT, 0);
        (Focus, gains_) = (go_, InvestmentsScreen.TellGains(plan));
    }

    protected override void End() => pictures_.Dispose();

    protected override void Update()
    {
        if (Mode == LEAVES)
        {
            if (++left_ > TRUCK_FRAMES || Enter || Back)
            {
                Close();
                if (begins_)
                {
                    Hub.eventList_[FixEvent.EV_INVEST_START].ExeEvent(LT(plan.name_));
                }
            }
            return;
        }
        if (!plan.IsExe() && HasMost)
        {
            Close();
            if (!TellFirst(FixEvent.EV_FIRST_INVEST_OVER))
            {
                Say("投資の最大実行数を<br>超えてしまいます");
            }
            return;
        }
        if (!Takes(plan))
        {
            Close();
            Say("残り1分未満は<br>追加投資できません");
            return;
        }
        if (!CanPay(Price))
        {
            Close();
            return;
        }
        medals_.Move(IsLong ? Math.Min((PlanTime + HOUR - 1) / HOUR, Player.GetMedalNum()) : 0);
        go_.Move(1);
        if (Back)
        {
            Close();
        }
        else if (Enter && CanGo)
        {
            Invest();
        }
    }

    /// <summary>What it takes to begin; what runs already takes nothing but medals.</summary>
    private Price Price => plan.IsExe() ? default : new(plan.GetCostData().GetCostMoney(), plan.GetCostData().GetCostPoint());

    /// <summary>The news that a plan can be supported.</summary>
    public static string TellFound(InvestBuild plan) => LT("<po=m><co=1919ff>投資</co> <0> を発見", plan.name_);

    /// <summary>The news that a plan is supported from now on.</summary>
    public static string TellBegin(InvestBuild plan) => LT("<co=25,25,255><0></co>に投資を開始", plan.name_);

    private void Invest()
    {
        int time = TimeLeft;
        if (!Pay(Price with { Medals = medals_.Value }))
        {
            return;
        }
        if (plan.IsExe())
        {
            plan.Hurry(medals_.Value * HOUR);
        }
        else
        {
            plan.StartExe(time);
            begins_ = true;
            Hub.Forget(TellFound(plan));
            // With enough medals it is built at once, and that is told.
            if (time > 0)
            {
                Hub.AddPopup(TellBegin(plan));
            }
        }
        if (medals_.Value > 0)
        {
            ZanvoService.Count("invest");
        }
        Mode = LEAVES;
    }

    protected override void Draw(Graphics g)
    {
        var page = Sheet(g, plan.GetName(), Area.WINDOW + STREET + 3 * Area.FIGURE + Area.BUTTON + 4 * Area.GAP + (IsLong ? Area.FIGURE + Area.BUTTON : 0));
        DrawTruck(page.Top(STREET, out page));
        page = page.Inset(0, Area.GAP, 0, 0);
        page.Top(Area.FIGURE, out page).Centred(gains_, letters: Letters.Bold);
        var cost = page.Top(Area.FIGURE, out page);
        if (!plan.IsExe())
        {
            cost.Text("費用", color: Palette.Sumi[1]);
            InvestmentsScreen.DrawCost(ref cost, plan.GetCostData());
        }
        page.Top(Area.FIGURE, out page).Text("投資完了まで", color: Palette.Sumi[1]).Text(time_.Of(TimeLeft), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        if (IsLong)
        {
            var medals = page.Top(Area.BUTTON, out page);
            medals.Left(20).Icon(Icon.Medal);
            medals.Amount(medals_);
            page.Top(Area.FIGURE, out page).Centred("1メダルで1時間短くなるよ", Palette.Sumi[2]);
        }
        page.Bottom(Area.BUTTON).Middle(KEY, Area.BUTTON).Item(go_, 0).Button("実行する", CanGo && Mode == CHOOSES);
    }

    /// <summary>The goods wait on the street, with a bag for each medal, and drive off in the end.</summary>
    private void DrawTruck(Area place)
    {
        var street = place.Middle(STREET_WIDTH, STREET);
        var g = street.G;
        bool leaves = Mode == LEAVES;
        int x = street.X + TRUCK + STEP * left_, y = street.Y + GROUND, bounce = leaves ? Form.loopCounter_ / 3 % 2 : 0;
        street.Clip();
        pictures_.DrawSeb(g, street.X, street.Y, RESINVEST_BACK);
        pictures_.DrawSeb(g, street.X + SECRETARY, y, leaves ? RESINVEST_HISYO_SHAKE : RESINVEST_HISYO_THROW, bounce);
        pictures_.DrawSeb(g, x, y, RESINVEST_CAR, bounce);
        var bags = pictures_.seb[RESINVEST_BAG_POS];
        for (int i = 0; i < Math.Min(medals_.Value, bags.GetLayersNum()); i++)
        {
            Lib.DrawPart(g, pictures_.GetImage(bags.Get(bounce, i).TexId), x, y, bags.Get(bounce, i));
        }
        g.PopClip();
        street.Outline(Palette.Cedar[0]);
    }
}
