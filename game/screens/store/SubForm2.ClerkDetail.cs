namespace form;

/// <summary>All about one clerk after the other; applicants are hired here.</summary>
public partial class SubForm2
{
    internal static readonly Screen clerkDetailScreen_ = new Screen<SubForm2>(TYPE_CLERK_DETAIL)
    {
        Init = form => form.InitClerkDetail(), Update = form => form.ProClerkDetail(), Draw = (form, g) => form.DrawClerkDetail(g),
    };

    /// <summary>Takes somebody off the list of applicants; null when nobody is for hire.</summary>
    private Func<Clerk, bool> hire_;

    private static SubForm2 CreateClerkDetail(List<ClerkRow> clerks, int index, Func<Clerk, bool> hire) =>
        new(TYPE_CLERK_DETAIL) { clerkRows_ = clerks, focus_ = index, hire_ = hire };

    /// <summary>Opened for a clerk on the map, it shows all of the shop.</summary>
    private void InitClerkDetail()
    {
        if (clerkRows_ == null)
        {
            var worker = (HumanClerk)human_;
            clerkRows_ = [.. worker.storeInfo_.clerk_.Select(other => new ClerkRow(other.clerk_, other))];
            focus_ = worker.storeInfo_.clerk_.IndexOf(worker);
        }
    }

    private bool ProClerkDetail()
    {
        formMan_.DrawAllForms();
        if (dialog_ is { } answered)
        {
            dialog_ = null;
            if (answered.result_ == 0)
            {
                Hire();
                return true;
            }
        }
        if (item_ != null)
        {
            ProClerkItem(clerkRows_[focus_].Clerk);
            return true;
        }
        int step = (IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (IsPushKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0);
        focus_ = (focus_ + step + clerkRows_.Count) % clerkRows_.Count;
        if (IsPushBack)
        {
            Pop();
        }
        else if (hire_ != null && IsPushSelect)
        {
            AskForHire(clerkRows_[focus_]);
        }
        return true;
    }

    private void AskForHire(ClerkRow applicant)
    {
        int[] cost = applicant.Cost;
        bool money = cost[0] == Clerk.COST_TYPE_MONEY;
        if (!Boss.IsAddWaitingRoom())
        {
            Push("控室が満員で<br>これ以上雇うことができません");
        }
        else if (cost[1] < 1)
        {
            Hire();
        }
        else if (cost[1] > (money ? Boss.GetMoney() : Boss.GetMedalNum()))
        {
            Push(money ? Boss.CreateLowMoneyDialog(cost[1]) : Boss.CreateLowMedalDialog());
        }
        else
        {
            string question = money ? "<0>Ｇを支払い<br><1>さんを雇用します" : "メダル <0>枚使用し<br><1>さんを雇用します";
            Push(LT(question, $"{Comma(cost[1])}\t{applicant.Clerk.name_}"), BUTTONSTR_HAI_IIE);
        }
    }

    private void Hire()
    {
        var (clerk, _, cost) = clerkRows_[focus_];
        hire_(clerk);
        Boss.waitingRoom_.Add(clerk);
        if (cost[0] == Clerk.COST_TYPE_MONEY)
        {
            Boss.AddMoney(Player.MONEY_TYPE_OTHER, -cost[1]);
        }
        else if (cost[1] > 0)
        {
            Boss.AddMedal(PlayerBase.MEDAL_ADD_GAME, -cost[1]);
        }
        Pop();
        Push(LT("<0>さんは<br>控室に向かいました", clerk.name_));
        Greet(FixEvent.EMPLOYMENT_GREETINGS, clerk);
        apdat_.AutoSave();
    }

    private void DrawClerkDetail(Graphics g)
    {
        var (clerk, worker, cost) = clerkRows_[focus_];
        bool button = hire_ != null || item_ != null;
        DrawWindow(g, 222, button ? 222 : 200, 0, WINDOW_OFFSET_Y, "店員詳細", focus_, item_ == null ? clerkRows_.Count : 1);
        DrawBold(g, clerk.name_, 10, 20, 110, 16, AppData.COLOR_FONT_BLACK);
        if (worker != null)
        {
            DrawMiddle(g, worker.GetCategoryStr(), 122, 20, 90, 16, AppData.COLOR_FONT_BLUE);
        }
        apdat_.DrawBox(g, 9, 38, 204, 156);
        g.FillRect(19, 44, 84, 30, Palette.Leaf[4]);
        g.ClipRect(19, 44, 84, 30, true);
        clerk.Draw(g, 61, 72, RESCLERK_SEB_WAIT_DOWN, apdat_.resClerk_.seb[RESCLERK_SEB_WAIT_DOWN].GetCurFrame());
        g.PopClip();
        DrawLabelled(g, 19, 76, 84, 16, 34, "月給", Palette.Shu);
        DrawNumber(g, 54, 76, 49, 16, clerk.salary_);
        DrawLabelled(g, 19, 93, 84, 16, 34, "体力", Palette.Leaf);
        DrawNumber(g, 54, 93, 49, 16, clerk.GetParam(Clerk.PARAM_PHYSICAL));
        DrawRise(g, 105, 96, Clerk.PARAM_PHYSICAL);
        for (int i = 0; i < Clerk.PARAM_LENGTH; i++)
        {
            DrawAbility(g, 124, 46 + 21 * i, i, worker?.GetParam(i) ?? clerk.GetParam(i));
            DrawRise(g, 192, 50 + 21 * i, i);
        }
        var (finish, skill) = (clerk.GetFinishSkill(), clerk.GetEventSkill());
        DrawClerkSkill(g, 112, "仕上げスキル", finish.name_, finish.explain_, finish.DrawIcon);
        DrawClerkSkill(g, 152, "ｲﾍﾞﾝﾄｽｷﾙ", skill.name_, skill.GetExplain(), skill.DrawIcon);
        if (hire_ != null)
        {
            DrawSelectBox(g, "雇用する", 70, 197, 90, Graphics.ANCHOR_CENTER, true, true, Click());
            DrawHireCost(g, cost, 206, 202);
        }
        else if (item_ != null)
        {
            DrawClerkItem(g, 197);
        }
    }

    /// <summary>An arrow blinks beside what the item raises.</summary>
    private void DrawRise(Graphics g, int x, int y, int param)
    {
        if (item_?.CheckClerkParamUp(param) == true && loopCounter_ / 12 % 2 == 0)
        {
            apdat_.resCom_.DrawSeb(g, x, y, RESCOM_SEB_UP_DOWN);
        }
    }

    private static void DrawClerkSkill(Graphics g, int y, string kind, string name, string explain, Action<Graphics, float, float> drawIcon)
    {
        DrawPaleBlueBox(g, 17, y, 188, 38);
        DrawMiddle(g, kind, 21, y + 2, 62, 14, AppData.COLOR_FONT_BLUE);
        drawIcon(g, 86, y + 2);
        DrawMiddle(g, name, 104, y + 2, 97, 14, AppData.COLOR_FONT_BLACK);
        DrawMiddle(g, explain, 21, y + 18, 180, 17, AppData.COLOR_FONT_BLACK);
    }
}
