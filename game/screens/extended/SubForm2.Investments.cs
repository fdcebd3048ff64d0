/*
 * Shows the region's investments in three tabs and opens a dialog for the chosen one. A change of
 * tab rebuilds plans_ and, in the same order, explains_, so that select_ fits both. The mark for
 * new plans lasts for the whole visit: opening the screen sets newDelete_ to 1, drawing a plan's
 * row sets it to 0, and leaving takes the mark from the plans that were drawn. Plans that were
 * never scrolled into view keep theirs for the next visit.
 */
namespace form;

/// <summary>The towns and people that the player can support.</summary>
public partial class SubForm2
{
    private const int INVEST_STEP = 22, INVESTS_IN_VIEW = 4;

    private static readonly string[] INVEST_TAB_LIST = ["集客", "食材", "その他"];

    internal static readonly Screen investmentScreen_ = new Screen<SubForm2>(TYPE_INVESTMENT_2)
    {
        LeftKey = AppData.SOFT_NIHON_TIZU,
        Init = form => form.InitInvestment(), Update = form => form.ProInvestment(), Draw = (form, g) => form.DrawInvestment(g),
        Finish = form => Array.ForEach([.. Boss.GetRegion().invests_], plan => plan.new_ = plan.newDelete_ == 0 ? Lib.NO : plan.new_),
    };

    private List<InvestBuild> plans_;

    /// <summary>What each plan is about. Some end with goods.</summary>
    private string[] explains_ = [];

    private static int RunningPlans => Boss.GetRegion().invests_.Count(plan => plan.IsExe());

    private static int PlanLimit => Boss.state_[Player.STATE_INVEST_NUM].Get();

    /// <summary>
    /// The switch binds tighter than ==, so tab is compared with the tab number that the type
    /// yields: TYPE_SOUP yields 1 and passes only for tab 1. A type not named here falls into tab
    /// 2.
    /// </summary>
    private static bool checkInvestBuildTab(int tab, InvestBuild invest) => tab == invest.GetType() switch
    {
        InvestBuild.TYPE_CUSTOMER => 0,
        InvestBuild.TYPE_NOODLES or InvestBuild.TYPE_SOUP or InvestBuild.TYPE_TOPPING => 1,
        _ => 2,
    };

    private void InitInvestment()
    {
        Array.ForEach([.. Boss.GetRegion().invests_], plan => plan.newDelete_ = 1);
        ChangeInvestList(0);
    }

    /// <summary>
    /// Must run whenever the tab changes. value2_ keeps the tab the list was built for, while page_
    /// can also be moved by a touch on a tab; ProInvestment sees from the difference that the list
    /// is out of date.
    /// </summary>
    private void ChangeInvestList(int tab)
    {
        plans_ = Lib.Sort(true, [.. Boss.GetRegion().invests_.Where(plan => plan.isListup() && checkInvestBuildTab(tab, plan))], plan => plan.GetPriority());
        // The line about goods needs both a priority above 0 and a text in endScript_.
        explains_ = [.. plans_.Select(plan => LT(plan.explain_)
            + (plan.GetPriority() > 0 && plan.endScript_.Length > 0 ? LT("<br><co=25,25,255>最後まで投資完了で食材入荷!!</co>") : ""))];
        (page_, value2_, select_) = (tab, tab, 0);
        ResetSlipCameraValue();
    }

    private bool ProInvestment()
    {
        formMan_.DrawAllForms();
        int tabs = INVEST_TAB_LIST.Length;
        // Adding the number of tabs keeps the sum from falling below zero: left from tab 0 gives
        // (0 + 3 - 1) % 3 = 2, and right from tab 2 gives 6 % 3 = 0. Both keys together cancel
        // out.
        int tab = (page_ + tabs + (IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (IsPushKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0)) % tabs;
        if (tab != value2_)
        {
            ChangeInvestList(tab);
        }
        SlipScrollControl(plans_.Count, INVESTS_IN_VIEW, INVEST_STEP);
        // In an empty tab select_ is 0 and so is the count, so the select key does nothing instead
        // of reading past the end.
        if (IsPushSelect && select_ < plans_.Count)
        {
            return Push(CreateInvestDialog(plans_[select_]));
        }
        if (IsPushSoftLabel(AppData.SOFT_NIHON_TIZU))
        {
            Push(Screen.Of(TYPE_JAPAN_MAP).Open());
            return apdat_.eventList_[FixEvent.EV_JAPAN_MAP_OPEN].ExeEvent();
        }
        return !IsPushBack || Pop();
    }

    private void DrawInvestment(Graphics g)
    {
        DrawWindow(g, 230, 198, 0, WINDOW_OFFSET_Y, "投資一覧");
        DrawMiddle(g, "どの投資を実行しますか", 9, 21, 146, 15, AppData.COLOR_FONT_BLUE);
        g.DrawString2(LT("実行 <0>/<1>", $"{RunningPlans}\t{PlanLimit}"), 219, 22, Graphics.ANCHOR_RIGHT, AppData.COLOR_FONT_BLACK);
        for (int i = 0; i < INVEST_TAB_LIST.Length; i++)
        {
            int tab = i;
            AddTouch(g, Lib.DrawTab(g, INVEST_TAB_LIST[i], 9 + 71 * i, 39, 69, 18, i == page_), Enter(Tv(GameView.VALUE_PAGE, i)));
            // A tab is marked as long as one of its listed plans is new, even while another tab is
            // open.
            DrawNew(g, 5 + 71 * i, 34, Boss.GetRegion().invests_.Any(plan => plan.isListup() && plan.new_ == 0 && checkInvestBuildTab(tab, plan)));
        }
        apdat_.DrawBox(g, 8, 56, 213, 95);
        // Has to return here, because explains_[select_] below has no entry when the tab is empty.
        if (plans_.Count == 0)
        {
            DrawMiddle(g, "投資はありません", 12, 62, 205, 20, AppData.COLOR_FONT_BLACK);
            return;
        }
        foreach (var (row, top) in DrawRows(g, -6, 59, 220, INVEST_STEP * INVESTS_IN_VIEW, INVEST_STEP, plans_.Count, INVESTS_IN_VIEW))
        {
            DrawRow(g, 12, top, 202, row);
            DrawPlan(g, plans_[row], top);
        }
        apdat_.DrawBox(g, 8, 154, 213, 37);
        g.PushFont(11);
        DrawMiddle(g, explains_[select_], 12, 155, 205, 34, AppData.COLOR_FONT_BLACK, 2);
        g.PopFont();
    }

    private static void DrawPlan(Graphics g, InvestBuild plan, int top)
    {
        apdat_.resWindow_.DrawSeb(g, 14, top + 1, RESWINDOW_SEB_INVESTMENT_ICON, plan.GetType());
        DrawNew(g, -4, top + 5, plan.new_ == 0);
        // Only notes that the row was seen. new_ stays as it is, or the mark would vanish after a
        // single frame.
        plan.newDelete_ = 0;
        TextLayout.Draw(g, plan.GetName(), 36, top + 2, 90, 16, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_MIDDLE, false);
        // A running plan shows its time and gauge in place of the cost.
        if (plan.IsExe())
        {
            Lib.DrawTime2(g, 160, top + 3, plan.GetExeTime());
            Lib.DrawMater(g, apdat_.resWindow_, RESWINDOW_SEB_EXP_GAUGE, 150, top + 14, plan.GetExeRatio());
            return;
        }
        DrawPlanCost(g, plan.GetCostData(), 212, top + 6);
    }

    /// <summary>Money, and before it research points if it takes any.</summary>
    private static void DrawPlanCost(Graphics g, InvestBuild.Data level, int right, int y)
    {
        DrawCost(g, level.GetCostMoney(), Boss.GetMoney(), right, y);
        if (level.GetCostPoint() > 0)
        {
            Boss.DrawResearchIcon(g, right - 84, y - 3);
            DrawCost(g, level.GetCostPoint(), Boss.GetResearchPoint(), right - 46, y);
        }
    }
}
