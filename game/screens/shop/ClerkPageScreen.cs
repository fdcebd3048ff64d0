namespace form;

/// <summary>
/// A screen with the page of one clerk on the desk: how he does, what he does, and what makes him better. Whom it shows, and what lies
/// beside it, is up to the screens that derive from this one.
/// </summary>
internal abstract partial class ClerkPageScreen(int type) : Screen(type)
{
    /// <summary>The last place among the jobs is the waiting room.</summary>
    private const int REST = 4, PLACES = 5;

    private const int FINISH = 0, EVENT = 1;

    private const int MASTER = 0, USE = 1;

    private readonly Choice dismissal_ = new() { IsQuiet = true }, jobs_ = new(PLACES), skills_ = new(2) { IsQuiet = true }, items_ = new() { ChoosesFirst = true },
        buttons_ = new(2) { IsQuiet = true, Current = USE };

    private ClerkItems trainer_ = new();

    /// <summary>What somebody who came or went said last.</summary>
    private static int said_;

    protected StaffPictures Pictures { get; private set; } = null!;

    /// <summary>Where somebody worked who was sent to rest here, and may be wanted back.</summary>
    private StoreInfo? left_;

    /// <summary>Whose page it is; null while there is nobody.</summary>
    protected Member? Shown { get; private set; }

    /// <summary>The shop in which somebody who rests would begin to work; null if none is looked at.</summary>
    protected virtual StoreInfo? Shop => Shown?.Worker?.storeInfo_ ?? left_;

    /// <summary>Nothing can be done for them, as in a friend's shop.</summary>
    protected virtual bool OnlyLooks => false;

    protected static Player Boss => Hub.player_;

    protected int Time => Form.loopCounter_;

    /// <summary>Lists everybody again, since somebody has come, gone or changed.</summary>
    protected abstract void Read();

    protected override void Begin()
    {
        Pictures = new();
        Boss.CheckEventWaitingRoom();
        trainer_ = new();
        Read();
    }

    protected override void End() => Pictures.Dispose();

    protected void Open(Member? member)
    {
        if (Shown != member)
        {
            // Only he himself is wanted back there.
            left_ = Shown?.Clerk == member?.Clerk ? left_ : null;
            Shown = member;
            ReadPage();
        }
    }

    /// <summary>Lets an item lie ready.</summary>
    protected void Offer(ItemData item) => items_.Current = Math.Max(trainer_.IndexOf(item), 0);

    /// <summary>The keys go to what can be done for the clerk.</summary>
    /// <param name="toUse">To the button that uses an item.</param>
    protected void TurnToPage(bool toUse = false) => Focus = Shown is { Price: null } && !toUse ? jobs_ : buttons_;

    /// <summary>Moves what the page has, and does what is pressed there. False if nothing was.</summary>
    protected bool UpdatePage()
    {
        if (Shown is not { } member)
        {
            return false;
        }
        MoveChoices(member);
        if (skills_.IsPressed)
        {
            Say(skills_.Current == FINISH ? finish_.Explanation : event_.Explanation);
        }
        else if (dismissal_.IsPressed)
        {
            AskForDismissal(member);
        }
        else if (jobs_.IsPressed)
        {
            Place(member, jobs_.Current);
        }
        else if (items_.IsPressed)
        {
            Use(member.Clerk, trainer_[items_.Current]);
        }
        else if (buttons_.IsPressed)
        {
            PressButton(member);
        }
        else
        {
            return false;
        }
        return true;
    }

    private void PressButton(Member member)
    {
        if (member.Price != null)
        {
            AskForHire(member);
        }
        else if (buttons_.Current == USE)
        {
            Use(member.Clerk, trainer_[items_.Current]);
        }
        else
        {
            Show(new MastersScreen(member.Clerk), _ => Refresh());
        }
    }

    private void MoveChoices(Member member)
    {
        bool employed = member.Price == null && !OnlyLooks;
        if (!jobs_.HasFocus)
        {
            jobs_.Current = PlaceOf(member);
        }
        dismissal_.Move(employed ? 1 : 0);
        jobs_.Move(employed ? PLACES : 0);
        skills_.Move(2);
        items_.Columns = trainer_.Count;
        items_.Move(employed ? trainer_.Count : 0);
        buttons_.Columns = employed ? 2 : 1;
        buttons_.Move(employed ? 2 : OnlyLooks ? 0 : 1);
    }

    /// <summary>Reads lists and page anew after something was done; the same clerk stays open if he is still there.</summary>
    protected sealed override void Refresh()
    {
        Hub.frmGame_?.CheckStaff();
        trainer_.AddNew();
        Read();
        ReadPage();
    }

    private static int PlaceOf(Member member) => member.Worker is { } worker ? Array.IndexOf(Job.All, worker.Job) : REST;

    /// <summary>Gives a job, takes one away, or leaves all as it is.</summary>
    private void Place(Member member, int place)
    {
        if (place == PlaceOf(member))
        {
            return;
        }
        if (place == REST)
        {
            SendToRest(member);
        }
        else if (member.Worker is { } worker)
        {
            worker.Job = Job.All[place];
            Refresh();
        }
        else
        {
            SendToWork(member, Job.All[place]);
        }
    }

    protected void SendToRest(Member member)
    {
        left_ = member.Worker!.Shop;
        Boss.LetRest(member.Worker);
        Refresh();
    }

    /// <summary>Where there is no room left, somebody of the shops has to change places.</summary>
    /// <param name="isWanted">The player has named the job; otherwise whoever comes takes over the one of whoever goes.</param>
    /// <param name="partner">With whom the player exchanges him; null if he has shown nobody.</param>
    protected void SendToWork(Member member, Job job, bool isWanted = true, HumanClerk? partner = null)
    {
        if (!IsFree(member.Clerk, "<0>に参加中は<br>配属できません"))
        {
            return;
        }
        var shop = Shop ?? Boss.FindFreePlace(member.Clerk);
        if (shop?.AddClerkCheck() == true)
        {
            Boss.PutToWork(member.Clerk, shop, job);
            Refresh();
        }
        else if (partner != null)
        {
            Exchange(partner);
        }
        else
        {
            Show(new SwapScreen(member.Clerk, job: job, shop: Shop), list => Exchange(list.object_ as HumanClerk));
        }

        void Exchange(HumanClerk? worker)
        {
            if (worker != null)
            {
                var successor = Boss.Exchange(member.Clerk, worker, -1);
                successor.Job = isWanted ? job : successor.Job;
            }
            Refresh();
        }
    }

    protected void AskForDismissal(Member member)
    {
        if (IsFree(member.Clerk, "<0>に参加中は<br>解雇できません"))
        {
            Ask(LT("<0>さんを<br>解雇しますか", member.Clerk.name_), () => Dismiss(member), focus: 1);
        }
    }

    private void Dismiss(Member member)
    {
        Boss.Dismiss(member.Clerk, member.Worker);
        Greet(FixEvent.DISMISSAL_GREETINGS, member.Clerk);
        Refresh();
    }

    /// <summary>Who takes part in a running event can't be sent elsewhere, and the player is told so.</summary>
    private bool IsFree(Clerk clerk, string refusal)
    {
        if (Boss.GetEngagement(clerk) is { } engagement)
        {
            // His job is the chosen one again, not the one that he can't have.
            jobs_.Current = REST;
            Say(LT(refusal, engagement));
            return false;
        }
        return true;
    }

    protected void AskForHire(Member applicant)
    {
        if (!Boss.IsAddWaitingRoom())
        {
            Say("控室が満員で<br>これ以上雇うことができません");
        }
        else if (CanPay(applicant.Price!.Value))
        {
            if (applicant.Returns && Boss.ForeseeMoney() < applicant.Price.Value.Money + applicant.Clerk.salary_)
            {
                Warn(applicant);
            }
            else
            {
                AskForPrice(applicant);
            }
        }
    }

    /// <summary>Whoever comes back knows what he earns, and that a new shop doesn't bring that much yet.</summary>
    private void Warn(Member friend)
    {
        const string QUESTION = "店長、月給は<0>ですけど、<br>今のお金だと、すぐに<br>足りなくなりそうです。\tそれでも来て\tもう少し待って";
        var clerk = friend.Clerk;
        var talk = SubForm.MakeTalkForm(QUESTION, $"{clerk.name_}\t{Area.Sum(clerk.salary_)}", Talk.TYPE_CLERK, clerk.GetModelData(), "");
        bool comes = false;
        Show(new AskScreen(talk, answer => comes = answer == 0, first: 1, back: 1), _ =>
        {
            if (comes)
            {
                AskForPrice(friend);
            }
        });
    }

    private void AskForPrice(Member applicant)
    {
        switch (applicant.Price)
        {
            case { Money: > 0 and var money }:
                Ask(LT("<0>Ｇを支払い<br><1>さんを雇用します", $"{Area.Figure(money)}\t{applicant.Clerk.name_}"), () => Hire(applicant));
                break;
            case { Medals: > 0 and var medals }:
                Ask(LT("メダル <0>枚使用し<br><1>さんを雇用します", $"{Area.Figure(medals)}\t{applicant.Clerk.name_}"), () => Hire(applicant));
                break;
            default:
                Hire(applicant);
                break;
        }
    }

    private void Hire(Member applicant)
    {
        Boss.Hire(applicant.Clerk, applicant.Price!.Value);
        TakeIn(applicant.Clerk);
        Refresh();
        if (Boss.waitingRoom_.Contains(applicant.Clerk))
        {
            Say(LT("<0>さんは<br>控室に向かいました", applicant.Clerk.name_));
        }
        Greet(applicant.Returns ? FixEvent.REUNIONS : FixEvent.EMPLOYMENT_GREETINGS, applicant.Clerk);
        Hub.AutoSave();
    }

    /// <summary>Somebody has been hired, and stands at the door no longer.</summary>
    protected virtual void TakeIn(Clerk clerk)
    {
    }

    /// <summary>The clerk says one of some things, but not what was said last.</summary>
    private static void Greet(int[] greetings, Clerk clerk)
    {
        int[] others = Array.FindAll(greetings, greeting => greeting != said_);
        said_ = others[Lib.Random(others.Length)];
        Hub.eventList_[said_].ExeEvent(Talk.TYPE_CLERK, clerk.GetModelData(), clerk.name_);
    }
}
