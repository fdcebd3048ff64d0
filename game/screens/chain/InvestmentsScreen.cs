namespace form;

/// <summary>The towns and people that the player can support.</summary>
internal sealed class InvestmentsScreen : Screen
{
    private const int EXPLANATION = 54, PRICE = 58, TIME = 62;

    private static readonly string[] names_ = ["集客", "食材", "その他"];

    private readonly Tabs tabs_ = new();
    private readonly Choice plans_ = new() { ChoosesFirst = true, IsFree = true }, invest_ = new() { IsQuiet = true };
    private readonly Written<(int, int)> running_ = new(count => LT("実行 <0>/<1>", $"{count.Item1}\t{count.Item2}"));
    private InvestBuild[] listed_ = [];

    /// <summary>What each plan is about, and what it brings.</summary>
    private string[] explanations_ = [];

    public InvestmentsScreen() : base(SubForm.TYPE_INVESTMENT_2) => LeftKey = AppData.SOFT_NIHON_TIZU;

    protected override Choice Selected => plans_;

    private static Player Player => Hub.player_;

    /// <summary>How many plans are carried out now.</summary>
    public static int Running
    {
        get
        {
            int running = 0;
            foreach (var plan in Player.GetRegion().invests_)
            {
                running += plan.IsExe() ? 1 : 0;
            }
            return running;
        }
    }

    public static int Limit => Player.state_[Player.STATE_INVEST_NUM].Get();

    protected override void Begin()
    {
        tabs_.Current = FirstTab();
        List();
    }

    /// <summary>What the player has looked at isn't new any more.</summary>
    protected override void End()
    {
        foreach (var plan in Player.GetRegion().invests_.Where(static plan => plan.newDelete_ == 0))
        {
            Hub.Forget(InvestScreen.TellFound(plan));
        }
        MarkedData.EndNewMarks(Player.GetRegion().invests_);
    }

    /// <summary>Where somebody new asks for help, else where anybody does.</summary>
    private static int FirstTab()
    {
        InvestBuild[] known = [.. Player.GetRegion().invests_.Where(plan => plan.isListup())], fresh = Array.FindAll(known, plan => plan.new_ == 0);
        return (fresh.Length > 0 ? fresh : known).Select(TabOf).DefaultIfEmpty().Min();
    }

    private static int TabOf(InvestBuild plan) => plan.GetType() switch
    {
        InvestBuild.TYPE_CUSTOMER => 0,
        InvestBuild.TYPE_NOODLES or InvestBuild.TYPE_SOUP or InvestBuild.TYPE_TOPPING => 1,
        _ => plan.GetScript() is [InvestBuild.SCR_NOODLES or InvestBuild.SCR_SOUP or InvestBuild.SCR_TOPPING, ..] ? 1 : 2,
    };

    private void List()
    {
        listed_ = [.. Lib.Sort(true, [.. Player.GetRegion().invests_.Where(plan => plan.isListup() && TabOf(plan) == tabs_.Current)], plan => plan.GetPriority())];
        explanations_ = [.. listed_.Select(plan => $"{LT(plan.explain_)}<br><co=25,25,255>{TellGains(plan)}</co>")];
        plans_.Count = listed_.Length;
    }

    /// <summary>What comes with the next level, and what follows in the end.</summary>
    public static string TellGains(InvestBuild plan)
    {
        string[] gains = [.. plan.endScript_.Prepend(plan.GetScript() ?? [InvestBuild.SCR_EVENT]).Select(NameGain).Distinct()];
        return gains.Length > 1 ? LT("お礼は<0>、最後に<1>", $"{gains[0]}\t{gains[1]}") : LT("お礼は<0>", gains[0]);
    }

    /// <summary>A guest comes only while the head shop is where he lives. The player shall know that before he pays.</summary>
    private static string NameGain(int[] gain) =>
        gain[0] == InvestBuild.SCR_CUSTOMER && Hub.customerList_[gain[1]].GetPrefecture() is var home && home != Player.GetPrefecture() ? LT("<0>に来るお客さん", LT(home.name_))
        : LT(gain[0] switch
        {
            InvestBuild.SCR_CUSTOMER => "新しいお客さん",
            InvestBuild.SCR_MAP_CHIP or InvestBuild.SCR_LIMIT_CHIP => InvestEndScreen.FindNew(gain[1]).IsAtHand ? "施設ひとつ" : "新しい施設",
            InvestBuild.SCR_EVENT or InvestBuild.SCR_NONE => "お楽しみ",
            var kind when InvestEndScreen.GetGoods(kind, gain[1]) is { stockFlag_: 0 } => "食材ひと箱",
            _ => "新しい食材",
        });

    protected override void Update()
    {
        if (tabs_.Turn(names_.Length))
        {
            plans_.Reset();
            List();
        }
        plans_.Move(listed_.Length);
        invest_.Move(Math.Min(listed_.Length, 1));
        if (GameForm.FinishedPlan is { } finished)
        {
            Show(new InvestEndScreen(finished, isInTown: false), _ => List());
        }
        else if (plans_.IsPressed || invest_.IsPressed)
        {
            Show(new InvestScreen(listed_[plans_.Current]));
        }
        else if (PressedSoft(AppData.SOFT_NIHON_TIZU))
        {
            Show(new NationScreen(), _ => List());
            Hub.eventList_[FixEvent.EV_JAPAN_MAP_OPEN].ExeEvent();
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "投資一覧");
        var head = page.Top(Area.FIGURE, out page).Text(running_.Of((Running, Limit)), Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
        if (IsWide)
        {
            head.Text("どの投資を実行しますか", color: Palette.Sumi[1]);
        }
        else
        {
            // The cloth has no room for the points that some take.
            head.Left(18, out head).Icon(Icon.Flask);
            head.Text(Area.Figure(Player.GetResearchPoint()), letters: Letters.Bold);
        }
        var tabs = page.Top(Area.TAB, out page);
        tabs.Tabs(tabs_, 0, names_);
        DrawDots(tabs);
        if (listed_.Length == 0)
        {
            page.CentredLines("投資はありません", Palette.Sumi[2]);
            return;
        }
        var plan = listed_[Math.Min(plans_.Current, listed_.Length - 1)];
        page.Bottom(Area.BUTTON, out page).Item(invest_, 0).Button(plan.IsExe() ? "追加" : "投資する", InvestScreen.Takes(plan), isNext: true);
        page.Bottom(EXPLANATION, out page).Inset(4, 4, 4, 4).CentredLines(explanations_[Math.Min(plans_.Shown, listed_.Length - 1)]);
        foreach (var row in page.Inset(0, 2, 0, 0).Paper().Rows(plans_, Area.ROW + 2))
        {
            DrawPlan(row.Ground(), listed_[row.Index]);
        }
    }

    private void DrawDots(Area tabs)
    {
        foreach (var plan in Player.GetRegion().invests_)
        {
            if (plan.new_ == 0 && plan.isListup() && TabOf(plan) != tabs_.Current)
            {
                tabs.Column(TabOf(plan), names_.Length, 0).Dot();
            }
        }
    }

    private static void DrawPlan(Area row, InvestBuild plan)
    {
        var icon = row.Left(20, out row);
        icon.Picture(Hub.resWindow_, RESWINDOW_SEB_INVESTMENT_ICON, plan.GetType());
        icon.Inset(0, 5, 3, 0).Dot(plan.new_ == 0);
        plan.newDelete_ = 0;
        if (plan.IsExe())
        {
            row.Right(TIME, out row).Inset(0, 7, 0, 0).Gauge(plan.GetExeRatio(), Palette.Leaf);
        }
        else
        {
            DrawCost(ref row, plan.GetCostData());
        }
        row.Inset(1, 0, 0, 0).Name(plan.GetName(), row.IsChosen);
    }

    /// <summary>Money, and before it research points if it takes any.</summary>
    public static void DrawCost(ref Area row, InvestBuild.Data level)
    {
        row.Right(PRICE, out row).Price(level.GetCostMoney(), Player.GetMoney());
        if (level.GetCostPoint() > 0)
        {
            var points = row.Right(30, out row);
            points.Left(16, out points).Icon(Icon.Flask);
            points.Number(level.GetCostPoint(), level.GetCostPoint() > Player.GetResearchPoint() ? Palette.Shu[1] : null);
        }
    }
}
