namespace form;

/// <summary>Starts to support somebody, or makes it go faster: every medal saves an hour.</summary>
public partial class SubForm2
{
    private const int HOUR = 60 * 60, LAST_MINUTE = 61, TRUCK_FRAMES = 40, CHOOSES_HOURS = 0, TRUCK_LEAVES = 1;

    internal static readonly Screen investDialogScreen_ = new Screen<SubForm2>(TYPE_INVEST_DIALOG)
    {
        Init = form => form.SetEvent(EVENT_INVEST), Update = form => form.ProInvestDialog(), Draw = (form, g) => form.DrawInvestDialog(g),
    };

    public static SubForm2 CreateInvestDialog(InvestBuild ib) => new(TYPE_INVEST_DIALOG) { invest_ = ib };

    /// <summary>The seconds that are left without medals.</summary>
    private int PlanTime => invest_.IsExe() ? invest_.GetExeTime() : invest_.GetCostData().GetBuildTime();

    private int TimeLeft => Math.Max(PlanTime - value3_ * HOUR, 0);

    private bool ProInvestDialog()
    {
        formMan_.DrawAllForms();
        if (processStep_ == TRUCK_LEAVES)
        {
            return ++value4_ <= TRUCK_FRAMES && !IsPushSelect || Pop();
        }
        if (!invest_.IsExe() && RunningPlans >= PlanLimit)
        {
            Pop();
            var lesson = apdat_.eventList_[FixEvent.EV_FIRST_INVEST_OVER];
            return !lesson.CheckEvent() && lesson.ExeEvent() || Push("投資の最大実行数を<br>超えてしまいます");
        }
        if (GetRefusal() is { } refusal)
        {
            Pop();
            return Push(refusal);
        }
        int most = Math.Min((PlanTime + HOUR - 1) / HOUR, Boss.GetMedalNum());
        int more = IsPushKeyRepeat(Canvas.KEY_UP) || IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0;
        int less = IsPushKeyRepeat(Canvas.KEY_DOWN) || IsPushKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0;
        value3_ = Math.Clamp(value3_ + more - less, 0, most);
        if (IsPushSelect && (!invest_.IsExe() || value3_ > 0))
        {
            Invest();
        }
        return !IsPushBack || Pop();
    }

    /// <summary>Why it can't be started now, or null.</summary>
    private SubForm GetRefusal()
    {
        if (invest_.IsExe())
        {
            return invest_.GetExeTime() < LAST_MINUTE ? MakeDialog("残り1分未満は<br>追加投資できません") : null;
        }
        var level = invest_.GetCostData();
        return Boss.GetMoney() < level.GetCostMoney() ? Boss.CreateLowMoneyDialog(level.GetCostMoney())
            : Boss.GetResearchPoint() < level.GetCostPoint() ? Boss.CreateLowCostResource(level.GetCostPoint()) : null;
    }

    private void Invest()
    {
        int time = TimeLeft;
        if (!invest_.IsExe())
        {
            var level = invest_.GetCostData();
            Boss.AddMoney(Player.MONEY_TYPE_OTHER, -level.GetCostMoney());
            Boss.AddResearchPoint(-level.GetCostPoint());
            apdat_.eventList_[FixEvent.EV_INVEST_START].ExeEvent(LT(invest_.name_));
            apdat_.AddPopup(LT("<co=25,25,255><0></co>に投資を開始", invest_.name_));
        }
        if (value3_ > 0)
        {
            Boss.AddMedal(PlayerBase.MEDAL_ADD_GAME, -value3_);
            ZanvoService.GetInstance().AccessCounter(0, "invest", 1, false);
        }
        invest_.StartExe(time);
        processStep_ = TRUCK_LEAVES;
    }

    private void DrawInvestDialog(Graphics g)
    {
        DrawWindow(g, 210, 180, 0, WINDOW_OFFSET_Y, invest_.GetName());
        if (!invest_.IsExe())
        {
            g.DrawString2("費用", 14, 23, 0, AppData.COLOR_FONT_RED);
            DrawPlanCost(g, invest_.GetCostData(), 196, 25);
        }
        DrawTruck(g);
        apdat_.DrawBox(g, 12, 87, 186, 62);
        DrawMiddle(g, "投資完了まで", 18, 91, 86, 15, AppData.COLOR_FONT_BLUE);
        DrawMiddle(g, Lib.GetTimeStr(TimeLeft), 106, 91, 88, 15, AppData.COLOR_FONT_BLACK);
        FillCommandArea(g, processStep_ == CHOOSES_HOURS, 54, 108, 102, 19, false, null);
        Boss.DrawMedalIcon(g, 80, 109);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, value3_, 128, 113, 0, Graphics.ANCHOR_RIGHT);
        if (processStep_ == CHOOSES_HOURS)
        {
            DrawLRArrow(g, 60, 117, 90);
        }
        DrawMiddle(g, "1メダルで1時間短くなるよ", 16, 130, 178, 15, AppData.COLOR_FONT_BLUE);
        DrawSelectBox(g, "実行する", 105, 154, 100, Graphics.ANCHOR_CENTER, !invest_.IsExe() || value3_ > 0, processStep_ == CHOOSES_HOURS, Click());
    }

    /// <summary>The goods wait on the street, with a bag for each medal, and drive off in the end.</summary>
    private void DrawTruck(Graphics g)
    {
        int x = 117 + 2 * value4_, bounce = processStep_ == TRUCK_LEAVES ? loopCounter_ / 3 % 2 : 0;
        resEvent_.DrawSeb(g, 14, 41, RESINVEST_BACK);
        g.ClipRect(14, 41, 183, 43, true);
        resEvent_.DrawSeb(g, 65, 79, processStep_ == TRUCK_LEAVES ? RESINVEST_HISYO_SHAKE : RESINVEST_HISYO_THROW, processStep_ == TRUCK_LEAVES ? bounce : 0);
        resEvent_.DrawSeb(g, x, 79, RESINVEST_CAR, bounce);
        var bags = resEvent_.seb[RESINVEST_BAG_POS];
        for (int i = 0; i < Math.Min(value3_, bags.GetLayersNum()); i++)
        {
            Lib.DrawPart(g, resEvent_.GetImage(bags.Get(bounce, i).TexId), x, 79, bags.Get(bounce, i));
        }
        g.PopClip();
    }
}
