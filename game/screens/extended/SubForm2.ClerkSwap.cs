namespace form;

/// <summary>Chooses who of the shops changes places with a clerk of the waiting room.</summary>
public partial class SubForm2
{
    private const int SKILL_PAGE = 0, JOB_PAGE = 1;

    private static readonly string[] swapCommands_ = ["交代する", "アイテムで強化"];

    internal static readonly Screen clerkSwapScreen_ = new Screen<SubForm2>(TYPE_EVENT_CHANGE_LIST)
    {
        LeftKey = AppData.SOFT_KIRIKAE, Init = form => form.InitEventChangeList(), Update = form => form.ProEventChangeList(),
        Draw = (form, g) => form.DrawEventChangeList(g),
    };

    private List<HumanClerk> workers_;

    /// <summary>It ends with a <see cref="HumanClerk"/> as its <see cref="SubForm.object_"/>, or null.</summary>
    /// <param name="recipe">The bowl of the event, or null.</param>
    /// <param name="eventType">-1 for none.</param>
    public static SubForm2 CreateEventChangeList(Clerk clerk, RamenRecipe recipe, int eventType) =>
        new(TYPE_EVENT_CHANGE_LIST) { clerk_ = clerk, ramenRecipe_ = recipe, value1_ = eventType };

    private void InitEventChangeList()
    {
        workers_ = [.. apdat_.player_.GetAllHumanClerk(false).Select(entry => (HumanClerk)entry[0])];
        page_ = value1_ < 0 ? JOB_PAGE : SKILL_PAGE;
    }

    private bool ProEventChangeList()
    {
        formMan_.DrawAllForms();
        if (processStep_ == COMMANDS)
        {
            ProSwapCommands(workers_[select_]);
            return true;
        }
        SetSoftLabel(AppData.SOFT_KIRIKAE, AppData.SOFT_MODORU);
        SlipScrollControl(workers_.Count, CLERKS_IN_VIEW, CLERK_STEP);
        if (IsPushSelect && select_ < workers_.Count)
        {
            (processStep_, value2_) = (COMMANDS, 0);
        }
        else if (IsPushSoftLabel(AppData.SOFT_KIRIKAE))
        {
            page_ = 1 - page_;
        }
        else if (IsPushBack)
        {
            Pop();
        }
        return true;
    }

    private void ProSwapCommands(HumanClerk worker)
    {
        SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_MODORU);
        value2_ = Stepped(value2_, swapCommands_.Length, Canvas.KEY_UP, Canvas.KEY_DOWN);
        bool select = IsPushSelect;
        if (select || IsPushBack)
        {
            processStep_ = CHOOSES;
        }
        if (select && value2_ == 0)
        {
            object_ = worker;
            Pop();
        }
        else if (select)
        {
            Push(CreateUseItemClerk(worker.clerk_));
        }
    }

    private void DrawEventChangeList(Graphics g)
    {
        DrawWindow(g, 230, 184, 0, WINDOW_OFFSET_Y, "店員一覧");
        DrawMiddle(g, LT("<0>さんと交代", clerk_.name_), 8, 22, 214, 15, AppData.COLOR_FONT_BLACK);
        apdat_.DrawBox(g, 6, 38, 218, 138);
        foreach (var (row, top) in DrawRows(g, 8, 41, 211, CLERKS_IN_VIEW * CLERK_STEP, CLERK_STEP, workers_.Count, CLERKS_IN_VIEW))
        {
            DrawEventChangeBox(g, 9, top + 1, workers_[row], row == select_);
            AddTouchSlipClick(g, 8, top, 211, CLERK_STEP, Tv(GameView.VALUE_SELECT, row), true);
        }
        if (processStep_ == COMMANDS)
        {
            g.SetOrigin(0, 0);
            DrawSubCommandBox(g, "選択", swapCommands_, value2_, GameView.VALUE_2);
        }
    }

    private void DrawEventChangeBox(Graphics g, int x, int y, HumanClerk worker, bool focus)
    {
        var clerk = worker.clerk_;
        DrawClerkRow(g, x, y, 208, clerk, focus);
        apdat_.player_.DrawStoreIcon(g, worker.storeInfo_, x + 27, y + 3);
        DrawNameOrWarning(g, x + 50, y + 4, 87, clerk);
        if (page_ == SKILL_PAGE)
        {
            DrawAbility(g, x + 139, y + 3, Clerk.PARAM_COOK, clerk.GetParam(Clerk.PARAM_COOK), IsTooHard(clerk));
            DrawEventSkill(g, x + 3, y + 21, 202, clerk);
            return;
        }
        DrawMiddle(g, worker.GetCategoryShortStr(), x + 139, y + 4, 64, 15, AppData.COLOR_FONT_BLUE);
        for (int i = 0; i < Clerk.PARAM_LENGTH; i++)
        {
            DrawAbility(g, x + 3 + 68 * i, y + 21, i, clerk.GetParam(i), i == Clerk.PARAM_COOK && IsTooHard(clerk));
        }
    }
}
