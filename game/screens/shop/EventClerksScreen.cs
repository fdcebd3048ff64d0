namespace form;

/// <summary>The team for an event is put together from those who rest. Who goes stands on a seat.</summary>
/// <param name="eventType">One of the events of <see cref="Clerk"/>.</param>
/// <param name="bowl">What they will cook, or null.</param>
/// <param name="changed">Called whenever the team may be another one: whoever shows it, too, tells the same at once.</param>
internal sealed class EventClerksScreen(int eventType, RamenRecipe? bowl, Action? changed = null) : Screen(SubForm.TYPE_EVENT_CLERK_LIST)
{
    private const int SEATS = 62, SEAT = 40;

    /// <summary>What can be done with the clerk of the list.</summary>
    private const int ENTER = 0, TRAIN = 1, SWAP = 2;

    private readonly Choice people_ = new(), commands_ = new(3) { IsQuiet = true };
    private StaffPictures pictures_ = null!;
    private readonly EventNeeds needs_ = new(bowl, eventType);
    private Member[] listed_ = [], team_ = [];
    private string title_ = "", bonus_ = "";

    private static Player Player => Hub.player_;

    private static int Seats => Player.state_[Player.STATE_EVENT_HUMAN].Get();

    protected override Choice Selected => people_;

    protected override int? Lesson => FixEvent.EV_EVENT_CHANGE_CLERK;

    protected override void Begin()
    {
        pictures_ = new();
        List();
        Focus = people_;
    }

    protected override void End() => pictures_.Dispose();

    /// <summary>Lists those first who can cook the bowl, of these whose skills help; and of equal skills the best cooks.</summary>
    /// <param name="wanted">On whom the hand comes to rest; null leaves it where it is.</param>
    private void List(Clerk? wanted = null)
    {
        var chosen = wanted ?? listed_.ElementAtOrDefault(people_.Current)?.Clerk;
        listed_ =
        [
            .. Player.waitingRoom_.Select(clerk => new Member(clerk, needs: needs_)).GroupBy(member => (IsOvertaxed: member.Trouble != null, Skill: member.Clerk.eventSkill_))
                .OrderBy(equals => equals.Key.IsOvertaxed).ThenByDescending(equals => equals.First().Helps).ThenBy(equals => equals.Key.Skill)
                .SelectMany(equals => Lib.Sort(true, [.. equals], member => member.GetParam(Clerk.PARAM_COOK))),
        ];
        Tell();
        people_.Current = Math.Max(Array.FindIndex(listed_, clerk => clerk.Clerk == chosen), 0);
    }

    /// <summary>Whoever has got a job on his page rests no longer.</summary>
    private Member[] ListMembers()
    {
        List();
        return listed_;
    }

    protected override void Update()
    {
        if (listed_.Length == 0)
        {
            AskForPeople();
            return;
        }
        SetKeys(AppData.SOFT_KOYOU, AppData.SOFT_MODORU);
        people_.Move(listed_.Length);
        commands_.Move(3);
        if (people_.IsPressed)
        {
            SwitchSeat();
        }
        else if (commands_.IsPressed)
        {
            Do(commands_.Current, listed_[people_.Current].Clerk);
        }
        else if (PressedListKey)
        {
            Do(SWAP, listed_[people_.Current].Clerk);
        }
        else if (PressedSoft(AppData.SOFT_KOYOU))
        {
            Recruit();
        }
        else if (Back)
        {
            Close();
        }
    }

    /// <summary>The points that the team and the bowl's skills add at an event; "" without a bowl.</summary>
    public static string TellBonus(RamenRecipe? bowl, int eventType)
    {
        if (bowl == null)
        {
            return "";
        }
        int[] bonus = bowl.GetEventEffect(Player.waitingRoom_, eventType);
        int all = bonus[RamenRecipe.POINT_MAIN];
        return eventType == Clerk.EVENT_SUGOROKU ? LT("得点 +<0>点", all) : LT(
            "<co=0064ff>男性</co>+<0>点 <co=ff0000>女性</co>+<1>点 食事早さ+<2>%",
            $"{all + bonus[RamenRecipe.POINT_MAN]}\t{all + bonus[RamenRecipe.POINT_WOMAN]}\t{bonus[RamenRecipe.POINT_EAT]}");
    }

    /// <summary>They are hired, or called from the shop to rest here.</summary>
    private void AskForPeople() => Show(SubForm.MakeDialog(
        LT("控室に店員がいません<br>店員を雇いますか") + "<br>" + LT("お店の人も、休めば出られます"), "雇う\tお店の人\t戻る"), answer =>
    {
        if (answer.result_ == 0)
        {
            Recruit();
        }
        else if (answer.result_ == 1)
        {
            Show(Player.OwnStores().Count(shop => !shop.clerk_.IsEmpty()) > 1 ? new StaffListScreen(needs: needs_) : new StaffScreen(needs: needs_), _ => CallFromWork());
        }
        else
        {
            Close();
        }
    });

    /// <summary>Whoever has just left his work for this goes back after the event.</summary>
    private void CallFromWork()
    {
        Player.MissLeavers();
        List();
    }

    private void Recruit() => Show(new RecruitScreen(needs: needs_), _ => List());

    private void Do(int command, Clerk clerk)
    {
        switch (command)
        {
            case ENTER:
                SwitchSeat();
                break;
            case TRAIN:
                Show(new ClerkScreen(ListMembers, clerk), _ => List(clerk));
                break;
            case SWAP when Player.GetEngagement(clerk) is { } engagement:
                Say(LT("<0>に参加中は<br>交代できません", engagement));
                break;
            case SWAP:
                Show(new SwapScreen(clerk, needs_), list => Exchange(clerk, list.object_ as HumanClerk));
                break;
        }
    }

    /// <summary>Whoever has taken a place at work says so in town, where it is easily forgotten after the event.</summary>
    /// <param name="worker">Null for nobody; some may have been sent to rest on their pages all the same.</param>
    private void Exchange(Clerk waiting, HumanClerk? worker)
    {
        if (worker != null)
        {
            if (waiting.absence_ is { } left && Player.FindStandIn(left) is { clerk_: var standIn } place && place != worker)
            {
                // He was called here himself, and goes back to his own work. Whoever did that meanwhile takes over the next one's.
                Player.Relieve(place, waiting, left, eventType);
                Hub.Silence(standIn);
                waiting = standIn;
            }
            Player.Exchange(waiting, worker, eventType);
            Hub.Silence(worker.clerk_);
            Hub.AddPopup(LT("<0>さんのかわりに、働いてます！", worker.clerk_.name_), waiting);
            Focus = people_;
        }
        List(worker?.clerk_);
    }

    /// <summary>Enters a clerk for the event, or takes him off the team.</summary>
    private void SwitchSeat()
    {
        var clerk = listed_[people_.Current].Clerk;
        bool goes = clerk.event_[eventType] == 0;
        if (!goes && Player.GetEventWaitingRoomCount(eventType) >= Seats)
        {
            Say("参加人数が最大です<br>他の店員を解除してから<br>もう一度選択してください");
            return;
        }
        clerk.event_[eventType] = (sbyte)(goes ? 1 : 0);
        Tell();
        // A second half of the press would take that back.
        BeginPage();
    }

    /// <summary>How many go, of how many, and what they are worth.</summary>
    private void Tell()
    {
        team_ = Array.FindAll(listed_, member => member.Clerk.event_[eventType] == 0);
        title_ = LT("チーム <0>/<1>人", $"{Player.GetEventWaitingRoomCount(eventType)}\t{Seats}");
        bonus_ = TellBonus(bowl, eventType);
        changed?.Invoke();
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, title_);
        DrawSeats(page.Top(SEATS, out page));
        if (bonus_ != "")
        {
            page.Top(16, out page).Centred(bonus_, letters: Letters.Small);
        }
        bool goes = listed_.ElementAtOrDefault(people_.Current)?.Clerk.event_[eventType] == 0;
        var keys = page.Bottom(Area.BUTTON, out page);
        keys.Buttons(commands_, goes ? "休む" : "参加", "強化", "交代");
        keys.Column(SWAP, 3).ListKey();
        foreach (var row in page.Inset(0, 3, 0, 4).Paper().Rows(people_, ClerkRow.HEIGHT))
        {
            DrawCandidate(row, listed_[row.Index]);
        }
    }

    /// <summary>Those who take part, from the left on.</summary>
    private void DrawSeats(Area stage)
    {
        stage.Fill(Palette.Hinoki[1]);
        stage.Inset(1).Fill(Palette.Indigo[4]);
        stage.Inset(1, stage.Height - 14, 1, 1).Fill(Palette.Hinoki[3]);
        int left = stage.X + (stage.Width - SEAT * Seats) / 2 + SEAT / 2, foot = stage.Y + stage.Height - 6;
        stage.Inset(1).Clip();
        for (int seat = 0; seat < team_.Length; seat++)
        {
            if (team_[seat].Helps)
            {
                pictures_.DrawGlow(stage.G, left + SEAT * seat, foot);
            }
        }
        for (int seat = 0; seat < Math.Max(Seats, team_.Length); seat++)
        {
            if (seat < team_.Length)
            {
                var member = team_[seat];
                pictures_.DrawDoll(stage.G, left + SEAT * seat, foot, member.Clerk, member.Trouble != null ? Clerk.HEAD_WOW : Clerk.HEAD_SMILE, false, Form.loopCounter_);
            }
            else
            {
                pictures_.Draw(stage.G, left + SEAT * seat, foot - 2, RESSTAFF_CUSHION);
            }
        }
        stage.G.PopClip();
    }

    private void DrawCandidate(Area row, Member member)
    {
        var line = row.Ground();
        var tick = line.Left(18, out line).Middle(14, 14);
        tick.Plate(Palette.Cedar[0], Palette.Cream[4]);
        if (member.Clerk.event_[eventType] == 0)
        {
            tick.Icon(Icon.Tick);
        }
        ClerkRow.DrawForEvent(line, member);
    }
}
