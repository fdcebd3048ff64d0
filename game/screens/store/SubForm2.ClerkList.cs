namespace form;

/// <summary>The list of clerks: a shop's, the waiting room, applicants, or all.</summary>
public partial class SubForm2
{
    private const int LIST_STEP = 0, COMMAND_STEP = 1, JOB_STEP = 2, CLERK_PAGES = 4;

    internal static readonly Screen clerkListScreen_ = new Screen<SubForm2>(TYPE_CLERK_LIST)
    {
        LeftKey = AppData.SOFT_KIRIKAE, Init = form => form.InitClerkList(), Update = form => form.ProClerkList(),
        Draw = (form, g) => form.DrawClerkList(g),
    };

    /// <summary>What the abilities on each tab are good for.</summary>
    private static readonly string[] clerkHints_ =
    [
        "速さは移動の早さ、<br>体力は眠くなりにくさです", "調理が高いほど一度にたくさん作れ<br>難しいラーメンも上手に作れます",
        "接客が高いほど一度にたくさん運べ<br>お客さんのオーラが出やすくなります",
    ];

    private List<ClerkRow> clerkRows_;

    /// <summary>The last row, by which somebody is added; null without one.</summary>
    private string addRow_;

    /// <summary>More room can be bought.</summary>
    private bool sellsRoom_;

    private List<Clerk> applicants_;

    /// <summary>The tab that is listed; -1 when the list has to be made anew.</summary>
    private int listedClerks_ = -1;

    /// <summary>What happens if the player says yes to the open question.</summary>
    private Action onYes_;

    /// <param name="Worker">Null for somebody who doesn't work in a shop.</param>
    /// <param name="Cost">What it costs to hire somebody, as <see cref="Clerk.GetEmploymentCost"/> tells it.</param>
    private readonly record struct ClerkRow(Clerk Clerk, HumanClerk Worker = null, int[] Cost = null);

    private static Player Boss => apdat_.player_;

    private bool IsForHire => mode_ is CLERK_LIST_EMPLOYMENT_LIST or CLERK_LIST_BUY_TAKE;

    private void InitClerkList()
    {
        if (mode_ == CLERK_LIST_EMPLOYMENT_LIST)
        {
            applicants_ = [.. Enumerable.Range(0, Lib.GetRand(4, 6)).Select(_ => clerkCreate_.Create())];
        }
        Boss.CheckEventWaitingRoom();
        ListClerks();
    }

    private void ListClerks()
    {
        listedClerks_ = tab_;
        sellsRoom_ = mode_ == CLERK_LIST_WAITING_ROOM && BillingForm.Sells(MedalItem.TYPE_ROOM_ADD);
        clerkRows_ = mode_ switch
        {
            CLERK_LIST_NORMAL => [.. GetClerkList(tab_).Select(worker => new ClerkRow(worker.clerk_, worker))],
            CLERK_LIST_WAITING_ROOM => [.. Boss.waitingRoom_.Select(clerk => new ClerkRow(clerk))],
            CLERK_LIST_ASSIGN => [.. Boss.waitingRoom_.OrderByDescending(clerk => clerk.GetParam(value4_)).Select(clerk => new ClerkRow(clerk))],
            CLERK_LIST_EMPLOYMENT_LIST => [.. applicants_.Select(clerk => new ClerkRow(clerk, Cost: CostOf(clerk)))],
            CLERK_LIST_BUY_TAKE => [.. Boss.takeClerk_.Select(clerk => new ClerkRow(clerk, Cost: clerk.GetEmploymentCost()))],
            CLERK_LIST_FRIEND => [.. storeInfo_.clerk_.Select(worker => new ClerkRow(worker.clerk_, worker))],
            _ => [.. Boss.GetAllHumanClerk(true).Select(entry => (HumanClerk)entry[0])
                .Select(worker => new ClerkRow(worker.clerk_, worker.storeInfo_ == null ? null : worker))],
        };
        addRow_ = mode_ switch
        {
            CLERK_LIST_NORMAL when storeInfo_.AddClerkCheck() => "追加する",
            CLERK_LIST_WAITING_ROOM when waitingRoomEmploy_ && Boss.IsAddWaitingRoom() => "雇用する",
            _ => null,
        };
    }

    private int[] CostOf(Clerk applicant) =>
        clerkCreate_ == apdat_.clerkCreateList_[0] && Boss.IsShorthanded() ? [Clerk.COST_TYPE_MEDAL, 0] : applicant.GetEmploymentCost();

    private bool ProClerkList()
    {
        formMan_.DrawAllForms();
        if (dialog_ is { } answered)
        {
            dialog_ = null;
            if (answered.object_ is HumanClerk other)
            {
                Swap(other);
                return true;
            }
            if (answered.result_ == 0)
            {
                onYes_();
                return true;
            }
        }
        if (mode_ == CLERK_LIST_EMPLOYMENT_LIST)
        {
            // Applicants don't wait: after a closer look they are gone.
            if (listedClerks_ < 0)
            {
                return Pop();
            }
            if (apdat_.eventList_[FixEvent.EV_RECRUIT_PAY_MONEY].ExeEvent())
            {
                return true;
            }
        }
        if (listedClerks_ != tab_)
        {
            ListClerks();
        }
        if (item_?.GetNum() < 1)
        {
            return Pop();
        }
        if (clerkRows_.Count == 0 && mode_ != CLERK_LIST_NORMAL)
        {
            Pop();
            return mode_ != CLERK_LIST_WAITING_ROOM || Push("控室に店員がいません");
        }
        SetSoftLabel(processStep_ == LIST_STEP ? AppData.SOFT_KIRIKAE : AppData.SOFT_NONE, AppData.SOFT_MODORU);
        if (processStep_ == LIST_STEP)
        {
            ProClerkRows();
        }
        else
        {
            ProClerkCommands();
        }
        return true;
    }

    private void ProClerkRows()
    {
        SlipScrollControl(clerkRows_.Count + (addRow_ == null ? 0 : 1), CLERKS_IN_VIEW, CLERK_STEP);
        if (mode_ == CLERK_LIST_NORMAL)
        {
            TurnClerkTab();
        }
        else if (mode_ == CLERK_LIST_ASSIGN)
        {
            SortByAnother();
        }
        if (IsPushSelect)
        {
            ChooseClerk();
        }
        else if (IsPushSoftLabel(AppData.SOFT_KIRIKAE))
        {
            page_ = (page_ + 1) % CLERK_PAGES;
        }
        else if (IsPushBack)
        {
            LeaveClerks();
        }
        else if (mode_ == CLERK_LIST_NORMAL && canvas_.CheckKeyPulse(Canvas.KEY_1))
        {
            Visit(CreateWaitingRoom(false, true));
        }
        else if (sellsRoom_ && canvas_.CheckKeyPulse(Canvas.KEY_1))
        {
            Visit(BillingForm.CreateBuyRoomAdd());
        }
        else if (mode_ == CLERK_LIST_NORMAL && canvas_.CheckKeyPulse(Canvas.KEY_2))
        {
            Visit(CreateEmploymentRecruit(null, -1));
        }
        else if (HasMenuShortCut && canvas_.CheckKeyPulse(Canvas.KEY_3))
        {
            Pop();
            Push(CreateMenuEdit(storeInfo_, true));
        }
    }

    /// <summary>Opened from the main screen, the list leads on to what the shop sells.</summary>
    private bool HasMenuShortCut => shortCut_ && mode_ == CLERK_LIST_NORMAL;

    private void TurnClerkTab()
    {
        int tabs = CLERK_TAB_LIST.Length, step = slipScrollControlKeyState_[3] ? 1 : slipScrollControlKeyState_[2] ? tabs - 1 : 0;
        tab_ = (tab_ + step) % tabs;
        if (tab_ != listedClerks_)
        {
            select_ = 0;
            ResetSlipCameraValue();
            ListClerks();
        }
    }

    /// <summary>Those who wait can be put in order by each of their abilities.</summary>
    private void SortByAnother()
    {
        int step = slipScrollControlKeyState_[3] ? 1 : slipScrollControlKeyState_[2] ? Clerk.PARAM_LENGTH - 1 : 0;
        if (step != 0)
        {
            (value4_, select_) = ((value4_ + step) % Clerk.PARAM_LENGTH, 0);
            ForceUpdateSlipScroll();
            ListClerks();
        }
    }

    /// <summary>Opens a screen on which the list may change.</summary>
    private void Visit(SubForm form)
    {
        listedClerks_ = -1;
        Push(form);
    }

    private void ChooseClerk()
    {
        if (select_ >= clerkRows_.Count)
        {
            AddSomebody();
        }
        else if (IsForHire)
        {
            Visit(CreateClerkDetail(clerkRows_, select_, mode_ == CLERK_LIST_BUY_TAKE ? Boss.takeClerk_.Remove : applicants_.Remove));
        }
        else if (item_ != null)
        {
            Visit(CreateClerkUseItem(clerkRows_, select_, item_));
        }
        else if (mode_ == CLERK_LIST_FRIEND)
        {
            Visit(CreateClerkDetail(clerkRows_, select_, null));
        }
        else if (mode_ == CLERK_LIST_ASSIGN)
        {
            AskForJob();
        }
        else
        {
            (processStep_, commandFocus_) = (COMMAND_STEP, 0);
            ListCommands();
        }
    }

    private void AddSomebody()
    {
        if (mode_ == CLERK_LIST_WAITING_ROOM)
        {
            Visit(CreateEmploymentRecruit(null, -1));
        }
        else if (Boss.waitingRoom_.IsEmpty())
        {
            Ask("控室に店員がいません<br>雇用しますか", () => Visit(CreateEmploymentRecruit(null, -1)));
        }
        else
        {
            Visit(CreateClerkAssignList(storeInfo_, tab_ == 2 ? Clerk.PARAM_SERVICE : Clerk.PARAM_COOK));
        }
    }

    private void Ask(string question, Action onYes)
    {
        onYes_ = onYes;
        Push(question, BUTTONSTR_HAI_IIE);
    }

    /// <summary>A shop can't do without a cook and somebody for the guests. Whoever has nobody for it may let it rest.</summary>
    private void LeaveClerks()
    {
        if (mode_ == CLERK_LIST_NORMAL && storeInfo_.GetMissingStaff() is { } missing)
        {
            onYes_ = CloseShop;
            Push(LT("<0><br>お店をお休みにしますか", LT(missing)), BUTTONSTR_HAI_IIE, 1);
        }
        else
        {
            Pop();
        }
    }

    /// <summary>Who was there waits for colleagues.</summary>
    private void CloseShop()
    {
        while (!storeInfo_.clerk_.IsEmpty())
        {
            SendToWaitingRoom(storeInfo_.clerk_.Get(0));
        }
        Pop();
        if (Boss.IsShorthanded())
        {
            Push("見習いなら今は<br>無料で雇えます");
        }
    }

    private void DrawClerkList(Graphics g)
    {
        string title = mode_ is CLERK_LIST_WAITING_ROOM or CLERK_LIST_ASSIGN ? "控室" : IsForHire ? "店員募集" : "店員一覧";
        bool shop = mode_ == CLERK_LIST_NORMAL;
        bool sorts = mode_ == CLERK_LIST_ASSIGN;
        DrawWindow(g, 230, shop ? 242 : sorts || sellsRoom_ ? 206 : 182, 0, WINDOW_OFFSET_Y, title);
        DrawClerkHead(g);
        apdat_.DrawBox(g, 6, 38, 218, 138);
        int rows = clerkRows_.Count + (addRow_ == null ? 0 : 1);
        foreach (var (i, top) in DrawRows(g, 8, 41, 211, CLERKS_IN_VIEW * CLERK_STEP, CLERK_STEP, rows, CLERKS_IN_VIEW))
        {
            if (i < clerkRows_.Count)
            {
                DrawClerkBox(g, 9, top + 1, clerkRows_[i], i == select_);
            }
            else
            {
                Lib.DrawTag(g, 9, top + 1, 208, CLERK_ROW_H, i == select_ ? Palette.Amber : Palette.Leaf);
                DrawMiddle(g, addRow_, 13, top + 1, 200, CLERK_ROW_H - 3, AppData.COLOR_FONT_BLACK);
            }
            AddTouchSlipClick(g, 9, top + 1, 208, CLERK_ROW_H, Tv(GameView.VALUE_SELECT, i), false);
        }
        if (shop)
        {
            DrawMiddle(g, clerkHints_[tab_], 8, 178, 214, 32, AppData.COLOR_FONT_BLACK, 3);
            DrawSelectBox(g, "控室", 62, 213, 90, Graphics.ANCHOR_CENTER, true, false, Click(GameView.KEYID_1));
            DrawSelectBox(g, "雇用", 168, 213, 90, Graphics.ANCHOR_CENTER, true, false, Click(GameView.KEYID_2));
        }
        if (sellsRoom_)
        {
            DrawSelectBox(g, "控室を拡張", 115, 181, 110, Graphics.ANCHOR_CENTER, true, false, Click(GameView.KEYID_1));
        }
        if (HasMenuShortCut)
        {
            AddTouchShortcut(g, SHORTCUT_MENU, 205, 8, GameView.KEYID_3, false);
        }
        if (sorts)
        {
            DrawExBox(g, 40, 180, 150, 17);
            DrawMiddle(g, ClerkModel.PARAM_LIST[value4_], 60, 181, 110, 15, AppData.COLOR_FONT_BLACK);
            DrawLRArrow(g, 52, 188, 126);
        }
        DrawClerkCommands(g);
    }

    /// <summary>The tabs of a shop, or how full the waiting room is.</summary>
    private void DrawClerkHead(Graphics g)
    {
        if (mode_ == CLERK_LIST_NORMAL)
        {
            for (int i = 0; i < CLERK_TAB_LIST.Length; i++)
            {
                AddTouch(g, Lib.DrawTab(g, CLERK_TAB_LIST[i], 7 + 50 * i, 21, 48, 18, i == tab_), Enter(Tv(GameView.VALUE_TAB, i)));
            }
            DrawCount(g, 150, storeInfo_.clerk_.Size(), storeInfo_.GetClerkMaxNum());
        }
        else if (mode_ != CLERK_LIST_ALL)
        {
            DrawMiddle(g, "控室", 100, 21, 60, 15, AppData.COLOR_FONT_BLACK);
            DrawCount(g, 160, Boss.waitingRoom_.Size(), Boss.state_[Player.STATE_WAITING_ROOM].Get());
        }
    }

    private static void DrawCount(Graphics g, int x, int count, int most)
    {
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, count, x + 26, 25, 0, Graphics.ANCHOR_RIGHT);
        DrawMiddle(g, "/", x + 26, 21, 10, 15, AppData.COLOR_FONT_BLACK);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, most, x + 37, 25, 0, Graphics.ANCHOR_LEFT);
    }

    private void DrawClerkBox(Graphics g, int x, int y, ClerkRow row, bool focus)
    {
        var (clerk, worker, _) = row;
        DrawClerkRow(g, x, y, 208, clerk, focus);
        DrawNameOrWarning(g, x + 28, y + 4, 88, clerk);
        if (worker != null)
        {
            DrawMiddle(g, worker.GetCategoryShortStr(), x + 118, y + 4, 84, 15, AppData.COLOR_FONT_BLUE);
        }
        else if (IsForHire)
        {
            DrawHireCost(g, row.Cost, x + 200, y + 7);
        }
        switch (page_)
        {
            case 0:
                for (int i = 0; i < Clerk.PARAM_LENGTH; i++)
                {
                    DrawAbility(g, x + 3 + 68 * i, y + 21, i, worker?.GetParam(i) ?? clerk.GetParam(i), i == Clerk.PARAM_COOK && IsTooHard(clerk));
                }
                break;
            case 1:
                DrawLabelled(g, x + 3, y + 21, 98, 17, 40, "体力", Palette.Leaf);
                DrawNumber(g, x + 44, y + 21, 57, 17, clerk.GetParam(Clerk.PARAM_PHYSICAL));
                DrawLabelled(g, x + 105, y + 21, 98, 17, 40, "月給", Palette.Shu);
                DrawNumber(g, x + 146, y + 21, 57, 17, clerk.salary_);
                break;
            case 2:
                g.FillRect(x + 3, y + 21, 202, 17, Palette.Cream[4]);
                DrawMiddle(g, "仕上げスキル", x + 5, y + 22, 64, 14, AppData.COLOR_FONT_BLUE);
                clerk.GetFinishSkill().DrawIcon(g, x + 72, y + 22);
                DrawMiddle(g, clerk.GetFinishSkill().name_, x + 90, y + 22, 112, 14, AppData.COLOR_FONT_BLACK);
                break;
            default:
                DrawEventSkill(g, x + 3, y + 21, 202, clerk);
                break;
        }
    }

    /// <summary>What it costs to hire somebody, ending at x: nothing, money or medals.</summary>
    private static void DrawHireCost(Graphics g, int[] cost, int x, int y)
    {
        if (cost is not [var kind, > 0 and var amount])
        {
            DrawMiddle(g, "無料", x - 50, y - 3, 50, 15, AppData.COLOR_FONT_BLUE);
            return;
        }
        bool money = kind == Clerk.COST_TYPE_MONEY;
        DrawCost(g, amount, money ? Boss.GetMoney() : Boss.GetMedalNum(), x, y);
        if (money)
        {
            apdat_.resCom_.DrawSeb(g, x - 64, y - 3, RESCOM_SEB_ROLL_MONEY);
        }
        else
        {
            Boss.DrawMedalIcon(g, x - 40, y - 4);
        }
    }
}
