namespace form;

/// <summary>The waiting room, from which clerks go to rallies, festivals and board games. Those who go stand in a row at the top.</summary>
public partial class SubForm2
{
    private const int SEAT_STEP = 30, EVENT_CLERKS_IN_VIEW = 3;

    private const int CHOOSES = 0, COMMANDS = 1;

    /// <summary>What can be done with a clerk of the list.</summary>
    private const int COMMAND_ENTER = 0, COMMAND_STRENGTHEN = 1, COMMAND_SWAP = 2;

    private static readonly string[] eventCommands_ = ["参加", "アイテムで強化", "店舗と交代"],
        fullCommands_ = ["参加人数が最大", "アイテムで強化", "店舗と交代"];

    internal static readonly Screen eventClerksScreen_ = new Screen<SubForm2>(TYPE_EVENT_CLERK_LIST)
    {
        LeftKey = AppData.SOFT_KOYOU, Init = form => form.InitEventClerkList(), Update = form => form.ProEventClerkList(),
        Draw = (form, g) => form.DrawEventClerkList(g),
    };

    private List<Clerk> eventClerks_ = [];
    private string eventBonus_;
    private readonly int[] entered_ = new int[1];

    /// <summary>The clerk who was given items. He may stand elsewhere in the list after that.</summary>
    private Clerk strengthened_;

    /// <param name="eventType">One of the events of <see cref="Clerk"/>.</param>
    public static SubForm2 CreateClerkEventTypeList(int eventType, RamenRecipe recipe) =>
        new(TYPE_EVENT_CLERK_LIST) { value1_ = eventType, ramenRecipe_ = recipe };

    private static Vector<Clerk> WaitingRoom => apdat_.player_.waitingRoom_;

    private static int Seats => apdat_.player_.state_[Player.STATE_EVENT_HUMAN].Get();

    private void InitEventClerkList()
    {
        SetEvent(EVENT_CLERK);
        SortEventClerk();
    }

    /// <summary>Lists those first whose skills help this bowl at this event; and of equal skills the best cooks.</summary>
    private void SortEventClerk()
    {
        var bySkill = apdat_.eventSkillList_
            .OrderByDescending(skill => skill.IsActive(ramenRecipe_, value1_))
            .Select(skill => Lib.Sort(true, [.. WaitingRoom.Where(clerk => clerk.GetEventSkill() == skill)], clerk => clerk.GetParam(Clerk.PARAM_COOK)));
        eventClerks_ = [.. bySkill.SelectMany(clerks => clerks)];
        eventBonus_ = GetEventSkillText(ramenRecipe_, value1_);
    }

    private bool ProEventClerkList()
    {
        formMan_.DrawAllForms();
        if (dialog_ is { } closed)
        {
            dialog_ = null;
            if (closed.type_ == TYPE_DIALOG)
            {
                Pop();
                if (closed.result_ == 0)
                {
                    Push(CreateEmploymentRecruit(ramenRecipe_, value1_));
                }
                return true;
            }
            if (closed.object_ is HumanClerk worker)
            {
                Swap(eventClerks_[select_], worker, value1_);
            }
        }
        if (strengthened_ != null)
        {
            SortEventClerk();
            (select_, strengthened_) = (Math.Max(eventClerks_.IndexOf(strengthened_), 0), null);
        }
        if (eventClerks_.Count != WaitingRoom.Size() || !eventClerks_.TrueForAll(WaitingRoom.Contains))
        {
            SortEventClerk();
        }
        if (apdat_.eventList_[FixEvent.EV_EVENT_CHANGE_CLERK].ExeEvent())
        {
            return true;
        }
        if (eventClerks_.Count == 0)
        {
            Push("控室に店員がいません<br>店員を雇いますか", BUTTONSTR_HAI_IIE);
        }
        else if (processStep_ == COMMANDS)
        {
            ProEventCommands(eventClerks_[select_]);
        }
        else
        {
            ChooseEventClerk();
        }
        return true;
    }

    private void ChooseEventClerk()
    {
        SlipScrollControl(eventClerks_.Count, EVENT_CLERKS_IN_VIEW, CLERK_STEP);
        if (canvas_.CheckKeyPulse(Canvas.KEY_1))
        {
            SwitchEntry(eventClerks_[select_]);
        }
        else if (IsPushSelect)
        {
            (processStep_, value2_) = (COMMANDS, 0);
        }
        else if (IsPushSoftLabel(AppData.SOFT_KOYOU))
        {
            Push(CreateEmploymentRecruit(ramenRecipe_, value1_));
        }
        else if (IsPushBack)
        {
            Pop();
        }
    }

    private void ProEventCommands(Clerk clerk)
    {
        value2_ = Stepped(value2_, eventCommands_.Length, Canvas.KEY_UP, Canvas.KEY_DOWN);
        if (IsPushBack)
        {
            processStep_ = CHOOSES;
        }
        else if (IsPushSelect)
        {
            switch (value2_)
            {
                case COMMAND_ENTER:
                    SwitchEntry(clerk);
                    break;
                case COMMAND_STRENGTHEN:
                    strengthened_ = clerk;
                    Push(CreateUseItemClerk(clerk));
                    break;
                case COMMAND_SWAP:
                    processStep_ = CHOOSES;
                    dialog_ = CreateEventChangeList(clerk, ramenRecipe_, value1_);
                    Push(dialog_);
                    break;
            }
        }
    }

    /// <summary>Enters a clerk for the event, or takes him off the list.</summary>
    private void SwitchEntry(Clerk clerk)
    {
        if (clerk.event_[value1_] != 0 && apdat_.player_.GetEventWaitingRoomCount(value1_) >= Seats)
        {
            Push("参加人数が最大です<br>他の店員の解除してから<br>もう一度選択してください");
            return;
        }
        clerk.event_[value1_] = (sbyte)(clerk.event_[value1_] == 0 ? 1 : 0);
        eventBonus_ = GetEventSkillText(ramenRecipe_, value1_);
    }

    /// <summary>The one goes to work in the other's place; the other takes over his place at the event, and only that.</summary>
    private static void Swap(Clerk waiting, HumanClerk worker, int eventType)
    {
        var (shop, other) = (worker.storeInfo_, worker.clerk_);
        sbyte entered = waiting.event_[eventType];
        WaitingRoom.RemoveElement(waiting);
        worker.Clear();
        apdat_.humans_[0].RemoveElement(worker);
        shop.clerk_.RemoveElement(worker);
        Array.Fill(other.event_, (sbyte)1);
        other.event_[eventType] = entered;
        WaitingRoom.Add(other);
        var newcomer = shop.AddClerk(waiting, false);
        (newcomer.mainCategory_, newcomer.subCategory_) = (worker.mainCategory_, worker.subCategory_);
    }

    private void DrawEventClerkList(Graphics g)
    {
        DrawWindow(g, 230, 228, 0, WINDOW_OFFSET_Y, "控室の店員を設定できます");
        DrawSeats(g);
        apdat_.DrawBox(g, 6, 59, 218, 138);
        foreach (var (row, top) in DrawRows(g, 8, 62, 213, EVENT_CLERKS_IN_VIEW * CLERK_STEP, CLERK_STEP, eventClerks_.Count, EVENT_CLERKS_IN_VIEW))
        {
            DrawEventClerkListBox(g, 33, top + 1, eventClerks_[row], row == select_);
            AddTouchSlipClick(g, 33, top, 188, CLERK_STEP, Tv(GameView.VALUE_SELECT, row), false);
            apdat_.resCom_.DrawSeb(g, 10, top + 22, RESCOM_SEB_ENTRY_CHECK, eventClerks_[row].event_[value1_] == 0 ? 1 : 0);
            AddTouchSlipEnter(g, 9, top + 2, 22, 40, Tv(GameView.VALUE_SELECT, row));
            AddTouch(g, 9, top + 2, 22, 40, Click(GameView.KEYID_1));
        }
        DrawMiddle(g, eventBonus_, 8, 202, 214, 16, AppData.COLOR_FONT_BLACK);
        if (processStep_ == COMMANDS && eventClerks_.Count > 0)
        {
            g.SetOrigin(0, 0);
            bool entered = eventClerks_[select_].event_[value1_] == 0, full = !entered && apdat_.player_.GetEventWaitingRoomCount(value1_) >= Seats;
            entered_[0] = entered ? 0 : 1;
            DrawSubCommandBox(g, "選択", full ? fullCommands_ : eventCommands_, value2_, GameView.VALUE_2, full ? null : entered_);
        }
    }

    /// <summary>Those who take part, and how many places there are.</summary>
    private void DrawSeats(Graphics g)
    {
        resEvent_.DrawSeb(g, 10, 21, RESWAITING_ROOM);
        int x = 10 + (159 - SEAT_STEP * (Seats - 1)) / 2, taken = 0;
        for (int i = 0; i < eventClerks_.Count; i++)
        {
            var clerk = eventClerks_[i];
            if (clerk.event_[value1_] == 0)
            {
                if (i == select_)
                {
                    g.DrawRect2(x - 14, 22, 28, 31, Palette.Leaf[3]);
                    g.DrawRect2(x - 13, 23, 26, 29, Palette.Leaf[4]);
                }
                AddTouch(g, x - 15, 21, SEAT_STEP, 33, Enter(Tv(GameView.VALUE_SELECT, i)));
                clerk.Draw(g, x, 51, RESCLERK_SEB_WAIT_DOWN, apdat_.resClerk_.seb[RESCLERK_SEB_WAIT_DOWN].GetCurFrame());
                if (ramenRecipe_ != null && clerk.CheckDifficult(ramenRecipe_))
                {
                    apdat_.resWindow_.DrawSeb(g, x - 8, 22, RESWINDOW_SEB_CAUTION);
                }
                x += SEAT_STEP;
                taken++;
            }
        }
        for (int free = taken; free < Seats; free++, x += SEAT_STEP)
        {
            resEvent_.DrawSeb(g, x, 51, RESWAITING_SEAT);
        }
        DrawLabelled(g, 174, 21, 50, 34, 0, "", Palette.Indigo);
        DrawMiddle(g, "参加者", 176, 23, 46, 13, AppData.COLOR_FONT_BLUE);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, taken, 194, 40, 0, Graphics.ANCHOR_RIGHT);
        g.DrawString("/", 196, 38, 0, AppData.COLOR_FONT_BLACK);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, Seats, 205, 40);
    }

    private void DrawEventClerkListBox(Graphics g, int x, int y, Clerk clerk, bool focus)
    {
        DrawClerkRow(g, x, y, 186, clerk, focus);
        DrawNameOrWarning(g, x + 27, y + 4, 86, clerk);
        DrawAbility(g, x + 116, y + 3, Clerk.PARAM_COOK, clerk.GetParam(Clerk.PARAM_COOK), IsTooHard(clerk));
        DrawEventSkill(g, x + 3, y + 21, 180, clerk);
    }

    private bool IsTooHard(Clerk clerk) => ramenRecipe_ != null && clerk.CheckDifficult(ramenRecipe_);

    /// <summary>Now and then the name gives way to what the clerk lacks for the event's bowl.</summary>
    private void DrawNameOrWarning(Graphics g, int x, int y, int w, Clerk clerk)
    {
        bool warns = IsTooHard(clerk) && loopCounter_ / 30 % 2 == 0;
        TextLayout.Draw(
            g, warns ? GetDifficultText(false, ramenRecipe_.GetDifficult()) : clerk.name_, x, y, w, 15, AppData.COLOR_FONT_BLACK, 0,
            Graphics.ANCHOR_MIDDLE, false);
    }

    /// <summary>The skill for events, with a mark if it helps at this one.</summary>
    private void DrawEventSkill(Graphics g, int x, int y, int w, Clerk clerk)
    {
        var skill = clerk.GetEventSkill();
        g.FillRect(x, y, w, 17, Palette.Cream[4]);
        DrawMiddle(g, "ｲﾍﾞﾝﾄｽｷﾙ", x + 2, y + 1, 54, 14, AppData.COLOR_FONT_BLUE);
        skill.DrawIcon(g, x + 58, y + 1);
        TextLayout.Draw(g, skill.name_, x + 76, y + 1, w - 94, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_MIDDLE, false);
        if (value1_ >= 0 && skill.IsActive(ramenRecipe_, value1_))
        {
            apdat_.resWindow_.DrawSeb(g, x + w - 16, y + 1, RESWINDOW_SEB_COMPATI_ICON, 2);
        }
    }
}
