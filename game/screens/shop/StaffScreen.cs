namespace form;

/// <summary>
/// The staff's house, cut open: who rests upstairs, who works in the shop, and who stands at the door to apply. People are moved between
/// the storeys by dragging them, or by what stands on their page.
/// </summary>
/// <param name="shop">Whose staff works on the middle floor; the head shop's without one.</param>
/// <param name="floor">The storey that is looked at first.</param>
/// <param name="wanted">Whom people are invited like as the screen opens; null for nobody.</param>
/// <param name="visitors">Those who stand at the door as the screen opens; null for nobody.</param>
/// <param name="needs">The event for which people are wanted, or null.</param>
/// <param name="fromTown">Opened from the main screen, so the shop's dishes are a step away too.</param>
internal sealed partial class StaffScreen(
    StoreInfo? shop = null, int floor = StaffScreen.WORKING, ClerkCreate? wanted = null, Vector<Clerk>? visitors = null,
    EventNeeds? needs = null, bool fromTown = false, int type = SubForm.TYPE_CLERK_LIST) : ClerkPageScreen(type)
{
    public const int RESTING = 0, WORKING = 1, APPLYING = 2, FLOORS = 3;

    /// <summary>The notice stands before the applicants.</summary>
    private const int NOTICES = 1;

    private const int APPLICANTS_LEAST = 4, APPLICANTS_MOST = 6;

    private readonly Choice[] floors_ = [new() { IsQuiet = true }, new() { IsQuiet = true }, new() { IsQuiet = true }];
    private readonly Tabs tabs_ = new();
    private readonly Member[][] people_ = [[], [], []];

    /// <summary>Who stands at the door, and what kind of person was looked for; null for those of an earlier game.</summary>
    private Vector<Clerk> applicants_ = new();
    private ClerkCreate? wanted_ = wanted;

    private StoreInfo shop_ = null!;
    private int floor_ = floor;

    /// <summary>Those at the door were called for free places at work, not for the waiting room.</summary>
    private bool callsToWork_;

    /// <summary>Whoever was looked at last in the waiting room since the screen opened.</summary>
    private Clerk? looked_;

    /// <summary>More room to rest can be bought.</summary>
    private bool sellsRoom_;

    /// <summary>The shop had dishes and nobody to serve them when the player came.</summary>
    private bool rests_;

    protected override StoreInfo Shop => shop_;

    private Choice Row => floors_[floor_];

    protected override int? Lesson => applicants_.Size() > 0 ? FixEvent.EV_RECRUIT_PAY_MONEY : null;

    protected override void Begin()
    {
        Form.ForceDraw();
        shop_ = shop ?? Boss.GetMainShopInfo();
        rests_ = shop_.clerk_.IsEmpty() && shop_.IsSetMenu();
        if (wanted_ != null)
        {
            Invite(wanted_);
        }
        else if (visitors != null)
        {
            Welcome(visitors);
        }
        base.Begin();
        tabs_.Current = floor_;
        Focus = Row;
        if (floor_ == WORKING && shop_.FindSleeper() is { } sleeper)
        {
            Row.Current = shop_.clerk_.IndexOf(sleeper);
        }
        OpenCurrent();
    }

    protected override void Read()
    {
        // Keys may have sent elsewhere whoever hangs from the finger.
        drag_.Reset();
        // Nobody needs more room as long as there are free places.
        sellsRoom_ = MedalItem.IsLineUp(MedalItem.TYPE_ROOM_ADD) && Boss.waitingRoom_.Size() + 1 >= Boss.state_[Player.STATE_WAITING_ROOM].Get();
        people_[RESTING] = [.. Boss.waitingRoom_.Select(clerk => new Member(clerk, needs: needs))];
        people_[WORKING] = [.. shop_.clerk_.Select(worker => new Member(worker.clerk_, worker, needs: needs))];
        int first = applicants_.IsEmpty() ? 0 : applicants_.ElementAt(0).imgHead_;
        var applying = applicants_.Select((clerk, i) => new Member(clerk, price: Player.GetHiringPrice(clerk), needs: needs) { Turn = first + i, Returns = wanted_ == null });
        // Of many old friends those stand in front whom one can pay.
        people_[APPLYING] = [.. applying.OrderBy(member => member.Returns && Boss.FindShortage(member.Price ?? default) != null)];
        for (int i = 0; i < FLOORS; i++)
        {
            // The house is seen beside somebody who speaks, too.
            floors_[i].Count = CountOn(i);
        }
        Write();
        // Whoever was open may stand on another storey now.
        if (Shown is { } before)
        {
            Follow(before.Clerk);
        }
    }

    /// <summary>Looks at somebody wherever he is now; if he has left, at whoever stood beside him, or on the other storey.</summary>
    private void Follow(Clerk clerk)
    {
        int storey = Array.FindIndex(people_, people => Array.Exists(people, member => member.Clerk == clerk));
        if (storey >= 0)
        {
            // Keys that move among people go with him.
            Focus = Focus == Row ? floors_[storey] : Focus;
            floor_ = tabs_.Current = storey;
            Row.Current = Array.FindIndex(people_[storey], member => member.Clerk == clerk) + (storey == APPLYING ? NOTICES : 0);
        }
        else if (floor_ != APPLYING && (people_[RESTING].Length > 0 || people_[WORKING].Length > 0))
        {
            floor_ = tabs_.Current = people_[floor_].Length > 0 ? floor_ : people_[WORKING].Length > 0 ? WORKING : RESTING;
            Row.Current = Math.Min(Row.Current, people_[floor_].Length - 1);
            Focus = Row;
        }
        OpenCurrent();
    }

    /// <summary>How many things stand on a storey: people, the notice at the door, and a place that waits for somebody.</summary>
    private int CountOn(int storey) => people_[storey].Length + (storey == APPLYING ? NOTICES : HasFreePlace(storey) ? 1 : 0);

    private bool HasFreePlace(int storey) => storey == WORKING ? shop_.AddClerkCheck() : storey == RESTING && sellsRoom_;

    private Member? MemberAt(int storey, int place) => people_[storey].ElementAtOrDefault(place - (storey == APPLYING ? NOTICES : 0));

    private void OpenCurrent()
    {
        var member = MemberAt(floor_, Row.Current);
        looked_ = floor_ == RESTING ? member?.Clerk : looked_;
        Open(member);
    }

    protected override void Update()
    {
        SetKeys(AppData.SOFT_TRAIN, AppData.SOFT_MODORU);
        // Whoever wasn't hired when he was carried in waits like others if he is hired later.
        beginner_ = null;
        MoveFloors();
        menu_.Move(1);
        if (Row.IsPressed)
        {
            Press();
        }
        else if (IsWide && UpdatePage())
        {
        }
        else if (menu_.IsPressed)
        {
            Close();
            Show(new DishesScreen(shop_, fromTown: true));
        }
        else if (PressedSoft(AppData.SOFT_TRAIN))
        {
            Show(new TrainAllScreen(shop_), _ => Refresh());
        }
        else if (Back)
        {
            Leave();
        }
    }

    /// <summary>The storey that has the keys is the one that is looked at; upright, tabs turn to another.</summary>
    private void MoveFloors()
    {
        if (!IsWide && tabs_.Turn(FLOORS))
        {
            floor_ = tabs_.Current;
            Focus = Row;
        }
        for (int i = 0; i < FLOORS; i++)
        {
            int count = CountOn(i);
            floors_[i].Columns = IsWide ? Math.Max(count, 1) : COLUMNS;
            floors_[i].Move(count);
            if (IsWide && Keypad.InvalidKeyRepeat && floors_[i].IsHovered)
            {
                var keys = Form.canvas_;
                first_[i] += (keys.CheckKeyState(Canvas.KEY_DOWN | Canvas.KEY_RIGHT) ? 1 : 0) - (keys.CheckKeyState(Canvas.KEY_UP | Canvas.KEY_LEFT) ? 1 : 0);
            }
            // On an empty storey the keys have nothing to hold, and wait on another one.
            if (count > 0 && Focus == floors_[i] && (IsWide || i == floor_))
            {
                floor_ = tabs_.Current = i;
                OpenCurrent();
            }
        }
    }

    private void Press()
    {
        if (MemberAt(floor_, Row.Current) is { } member)
        {
            OpenPage(member);
        }
        else if (IsWide && FormManager.GetInstance().WasTap && IsAtArrow(GameView.GetInstance().LastTouch))
        {
            // He only wants to see the place, or clicks on and on at the arrow to see who else there is, and has come to the end.
        }
        else if (floor_ == APPLYING)
        {
            LookForPeople();
        }
        else if (floor_ == RESTING)
        {
            Show(new MedalShopScreen(MedalItem.TYPE_ROOM_ADD), _ => Refresh());
        }
        else if (people_[RESTING].Where(waiting => Boss.GetEngagement(waiting.Clerk) == null && !(waiting.Clerk.HasJustLeft && waiting.Clerk.LeftShop == shop_))
            .OrderBy(static waiting => waiting.Freshness).ToArray() is [.., var rested] free)
        {
            // Whoever was looked at last in the waiting room takes the free place, unless he is on the road or has just left it. Else it is whoever has rested
            // best, and of several the one who came last.
            var next = Array.Find(free, waiting => waiting.Clerk == looked_) ?? rested;
            SendToWork(next, Job.For(next.Clerk, shop_), isWanted: false);
        }
        else
        {
            callsToWork_ = true;
            LookForPeople();
        }
    }

    /// <summary>A wide view shows the page all the time; upright it comes over the house.</summary>
    private void OpenPage(Member member)
    {
        if (IsWide)
        {
            TurnToPage();
            return;
        }
        int storey = floor_;
        Show(new ClerkScreen(() => List(storey), member.Clerk, shop: shop_, takeIn: TakeIn, turnsTo: Follow), _ => Refresh());
    }

    private Member[] List(int storey)
    {
        Read();
        return people_[storey];
    }

    private void LookForPeople()
    {
        if (Boss.IsAddWaitingRoom())
        {
            Show(new RecruitScreen(Invite, Welcome), _ => Refresh());
        }
        else
        {
            Say("控室が満員で<br>これ以上雇うことができません");
        }
    }

    private void Invite(ClerkCreate template)
    {
        (wanted_, applicants_) = (template, new());
        for (int i = Lib.GetRand(APPLICANTS_LEAST, APPLICANTS_MOST); i > 0; i--)
        {
            applicants_.Add(Boss.FindApplicant(template, applicants_));
        }
        TurnToDoor();
    }

    /// <summary>People of an earlier game stand at the door again.</summary>
    private void Welcome(Vector<Clerk> friends)
    {
        (wanted_, applicants_) = (null, friends);
        TurnToDoor();
    }

    private void TurnToDoor()
    {
        floor_ = tabs_.Current = APPLYING;
        Row.Current = NOTICES;
        Focus = Row;
    }

    /// <summary>The others go home; friends of an earlier game wait on. Whoever was brought to work, or is missing there, begins at once.</summary>
    protected override void TakeIn(Clerk clerk)
    {
        bool isNeeded = needs == null && (callsToWork_ || shop_.GetMissingStaff() != null);
        if (applicants_ == Boss.takeClerk_)
        {
            applicants_.Remove(clerk);
            ZanvoService.Count("buyoldclerk");
        }
        else
        {
            (applicants_, callsToWork_) = (new(), false);
        }
        if ((isNeeded || clerk == beginner_) && shop_.AddClerkCheck())
        {
            Boss.PutToWork(clerk, shop_, Job.For(clerk, shop_));
        }
    }

    /// <summary>A shop can't do without a cook and somebody for the guests. Whoever has nobody for it may let it rest, and is asked once.</summary>
    private void Leave()
    {
        if (shop_.GetMissingStaff() is { } missing && !(rests_ && shop_.clerk_.IsEmpty()))
        {
            Ask(LT("<0><br>お店をお休みにしますか", LT(missing)), CloseShop, focus: 1);
        }
        else
        {
            Close();
        }
    }

    /// <summary>Who was there waits for colleagues.</summary>
    private void CloseShop()
    {
        while (!shop_.clerk_.IsEmpty())
        {
            Boss.LetRest(shop_.clerk_.Get(0));
        }
        Close();
        if (Boss.IsShorthanded())
        {
            Say("見習いなら<br>無料で雇えます");
        }
    }
}
