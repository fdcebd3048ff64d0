/*
 * Runs the command box over the list of clerks. ListCommands fills commandLabels_ and commands_ to
 * suit the mode, ProClerkCommands moves commandFocus_ and calls the chosen action, and AskForJob
 * replaces both arrays with the jobs, so the same update and drawing serve that second box.
 * Commands that move a clerk keep three places in step: the shop's staff, the people on the map
 * and the waiting room of Boss. They end in BackToClerks.
 */
namespace form;

/// <summary>What can be done with a clerk on the list: another job, a rest in the waiting room, or goodbye.</summary>
public partial class SubForm2
{
    /// <summary>The jobs as {main category, sub-category}.</summary>
    private static readonly (int Main, int Sub)[] jobs_ =
    [
        (HumanClerk.MAIN_CATEGORY_COOKING, HumanClerk.COOK_CATEGORY_RAMEN), (HumanClerk.MAIN_CATEGORY_COOKING, HumanClerk.COOK_CATEGORY_SIDE_MENU),
        (HumanClerk.MAIN_CATEGORY_SERVICE, HumanClerk.SERVICE_CATEGORY_ORDER), (HumanClerk.MAIN_CATEGORY_SERVICE, HumanClerk.SERVICE_CATEGORY_PASS),
    ];

    /// <summary>
    /// Runs parallel to commands_: the same index gives the caption and its action, so both must be
    /// replaced together.
    /// </summary>
    private string[] commandLabels_;
    private Action[] commands_;

    private ClerkRow ChosenClerk => clerkRows_[select_];

    /// <summary>
    /// Only the normal list offers a job, the waiting room and dismissal together; its clerks have
    /// a worker, which SendToWaitingRoom needs. The swap is offered only where waitingRoomChange_
    /// is set.
    /// </summary>
    private void ListCommands()
    {
        (string Label, Action Do)[] all = mode_ == CLERK_LIST_NORMAL
            ? [("担当", AskForJob), ("アイテムで強化", Strengthen), ("詳細", ShowDetail), ("控室へ", SendToWaitingRoom), ("解雇", AskForDismissal)]
            : mode_ == CLERK_LIST_ALL
            ? [("アイテムで強化", Strengthen), ("詳細", ShowDetail)]
            : waitingRoomChange_
            ? [("アイテムで強化", Strengthen), ("詳細", ShowDetail), ("店舗と交代", AskForSwap), ("解雇", AskForDismissal)]
            : [("アイテムで強化", Strengthen), ("詳細", ShowDetail), ("解雇", AskForDismissal)];
        (commandLabels_, commands_) = ([.. all.Select(command => command.Label)], [.. all.Select(command => command.Do)]);
    }

    private void ProClerkCommands()
    {
        int step = (IsPushKeyRepeat(Canvas.KEY_DOWN) ? 1 : 0) - (IsPushKeyRepeat(Canvas.KEY_UP) ? 1 : 0);
        // Adding the length first keeps the remainder from going negative: with 5 commands, up
        // from 0 gives (0 - 1 + 5) % 5 = 4.
        commandFocus_ = (commandFocus_ + step + commandLabels_.Length) % commandLabels_.Length;
        if (IsPushSelect)
        {
            commands_[commandFocus_]();
        }
        else if (IsPushBack)
        {
            // Back leads to the list from the jobs as well, not to the commands before them.
            processStep_ = LIST_STEP;
        }
    }

    private void DrawClerkCommands(Graphics g)
    {
        if (processStep_ == LIST_STEP)
        {
            return;
        }
        bool job = processStep_ == JOB_STEP;
        g.SetOrigin(0, 0);
        DrawSubCommandBox(g, job ? "どの役割にしますか" : ChosenClerk.Clerk.name_, commandLabels_, commandFocus_, GameView.VALUE_COMMAND_FOCUS);
        if (job)
        {
            // The job labels are made from jobs_ in its order, so the focus is also an index into
            // it.
            var (main, sub) = jobs_[commandFocus_];
            int y = view_.GetGameHeight() / 2 + 88;
            DrawMiniBox(g, 22, y, 196);
            DrawMiddle(g, HumanClerk.CATEGORY_EXPLAIN[main][sub], 26, y + 1, 188, 15, AppData.COLOR_FONT_BLACK);
        }
    }

    /// <summary>Tells for each job how many do it already.</summary>
    private void AskForJob()
    {
        // Tested before anything changes, so a refusal leaves the player where they were.
        if (mode_ == CLERK_LIST_ASSIGN && IsAway("フェスに参加中は<br>配属できません"))
        {
            return;
        }
        var worker = ChosenClerk.Worker;
        processStep_ = JOB_STEP;
        // Somebody at work starts on their present job, which is found because tuples compare by
        // value. For others it is the first service job, index 2, or the first cooking job, index
        // 0, depending on value4_.
        commandFocus_ = worker != null ? Array.IndexOf(jobs_, (worker.mainCategory_, worker.subCategory_)) : value4_ == Clerk.PARAM_SERVICE ? 2 : 0;
        commandLabels_ = [.. jobs_.Select(job => $"{LT(JobName(job))} {Workers(job)}")];
        commands_ = [.. jobs_.Select(job => (Action)(() => TakeJob(job)))];

        // Main and sub-category must both match, as sub-categories are numbered within their main
        // category.
        int Workers((int Main, int Sub) job) => storeInfo_.clerk_.Count(other => (other.mainCategory_, other.subCategory_) == job);
    }

    private static string JobName((int Main, int Sub) job) =>
        (job.Main == HumanClerk.MAIN_CATEGORY_COOKING ? HumanClerk.COOK_CATEGORY_STR : HumanClerk.SERVICE_CATEGORY_STR)[job.Sub];

    private void TakeJob((int Main, int Sub) job)
    {
        var worker = ChosenClerk.Worker;
        // No worker means that the clerk is still waiting and has to be hired into the shop first.
        // ChosenClerk stays valid after the removal because it reads the listed rows, not the
        // waiting room.
        if (worker == null)
        {
            Boss.waitingRoom_.Remove(ChosenClerk.Clerk);
            worker = storeInfo_.AddClerk(ChosenClerk.Clerk, true);
            Pop();
        }
        (worker.mainCategory_, worker.subCategory_) = job;
        BackToClerks();
    }

    /// <summary>
    /// Ends the commands that change somebody's job or place. Details and strengthening only set
    /// the step back and leave listedClerks_ alone.
    /// </summary>
    private void BackToClerks() => (processStep_, listedClerks_) = (LIST_STEP, -1);

    private void ShowDetail()
    {
        processStep_ = LIST_STEP;
        Visit(CreateClerkDetail(clerkRows_, select_, null));
    }

    private void Strengthen()
    {
        processStep_ = LIST_STEP;
        Visit(CreateUseItemClerk(ChosenClerk.Clerk));
    }

    private void SendToWaitingRoom()
    {
        SendToWaitingRoom(ChosenClerk.Worker);
        BackToClerks();
    }

    private static void SendToWaitingRoom(HumanClerk worker)
    {
        TakeOffWork(worker);
        Boss.waitingRoom_.Add(worker.clerk_);
    }

    private static void TakeOffWork(HumanClerk worker)
    {
        // Clear comes first, yet storeInfo_ is read after it, and callers go on to use clerk_ and
        // the categories. Clear must therefore leave these fields in place.
        worker.Clear();
        apdat_.humans_[AppData.HUMAN_CLERK].Remove(worker);
        worker.storeInfo_.clerk_.Remove(worker);
    }

    private void AskForDismissal()
    {
        if (!IsAway("フェスに参加中は<br>解雇できません"))
        {
            Ask(LT("<0>さんを<br>解雇しますか", ChosenClerk.Clerk.name_), Dismiss);
        }
    }

    private void Dismiss()
    {
        // Taken apart once at the start, so that the greeting below still has the clerk after the
        // removal.
        var (clerk, worker, _) = ChosenClerk;
        if (worker != null)
        {
            TakeOffWork(worker);
        }
        else
        {
            Boss.waitingRoom_.Remove(clerk);
        }
        Greet(FixEvent.DISMISSAL_GREETINGS, clerk);
        BackToClerks();
    }

    /// <summary>The clerk says one of some things.</summary>
    private static void Greet(int[] greetings, Clerk clerk) =>
        apdat_.eventList_[greetings[Lib.Random(greetings.Length)]].ExeEvent(Talk.TYPE_CLERK, clerk.GetModelData(), clerk.name_);

    private void AskForSwap()
    {
        if (IsAway("フェスに参加中は<br>交代できません"))
        {
            return;
        }
        dialog_ = CreateEventChangeList(ChosenClerk.Clerk, null, -1);
        Push(dialog_);
    }

    /// <summary>Who takes part in a running festival can't be sent elsewhere, and the player is told so.</summary>
    private bool IsAway(string refusal) =>
        ChosenClerk.Clerk.event_[Clerk.EVENT_FES] == 0 && Boss.fes_ != null && Push(refusal);

    /// <summary>The newcomer takes the job over, and the other one the place in the waiting room.</summary>
    private void Swap(HumanClerk worker)
    {
        var clerk = ChosenClerk.Clerk;
        // The shop is noted before its worker is taken off, since the newcomer has to be added to
        // it.
        var shop = worker.storeInfo_;
        TakeOffWork(worker);
        // IsAway looks for 0 in the festival entry, so with 1 everywhere the one who leaves
        // doesn't count as taking part.
        Array.Fill(worker.clerk_.event_, (sbyte)1);
        // Overwrites the newcomer's own place, so the waiting room keeps its length and order. The
        // index has to be looked up while the newcomer is still in it.
        Boss.waitingRoom_.Set(worker.clerk_, Boss.waitingRoom_.IndexOf(clerk));
        var newcomer = shop.AddClerk(clerk, false);
        (newcomer.mainCategory_, newcomer.subCategory_) = (worker.mainCategory_, worker.subCategory_);
        BackToClerks();
    }
}
