namespace form;

/// <summary>
/// The afternoon before a festival: the stalls that will stand there at night, who cooks at them, and the time table. What is chosen happens
/// at once.
/// </summary>
internal sealed partial class FestivalScreen() : Screen(SubForm.TYPE_FES)
{
    /// <summary>The buttons of the cards: the player's bowl and team, then one for each partner.</summary>
    private const int BOWL = 0, TEAM = 1, CARD_BUTTONS = 5;

    private const int NOBODY = -1, NOWHERE = -1, TAB_COUNT = 3;

    private readonly Choice turn_ = new(2) { IsQuiet = true }, cards_ = new() { IsQuiet = true }, slots_ = new() { IsQuiet = true };
    private readonly Choice boosts_ = new(1) { IsQuiet = true }, people_ = new(1) { IsQuiet = true }, open_ = new() { IsQuiet = true }, tools_ = new(2) { IsQuiet = true };
    private readonly Tabs tabs_ = new(), pages_ = new();

    private FesData[] festivals_ = [];
    private int festival_;
    private FestivalPlan plan_ = null!;
    private FestivalEntry entry_ = null!;
    private List<FesEvent.Data> shelf_ = [];
    private List<FesFriend> candidates_ = [];

    /// <summary>What is told of each of them.</summary>
    private StallCard[] offers_ = [];

    /// <summary>The stall for which somebody is looked for; else the boosts are shown.</summary>
    private int invites_ = NOBODY;

    /// <summary>The place from which a boost was just taken: what is chosen next comes in between.</summary>
    private int gap_ = NOWHERE;

    /// <summary>Who is looked at for it; null for nobody.</summary>
    private FesFriend? guest_;

    /// <summary>New boosts that were shown; they count as new until the screen closes.</summary>
    private readonly HashSet<FesEvent.Data> seen_ = [];

    /// <summary>The player has looked through his bowls here: what he has left in the stall stays.</summary>
    private bool hasSeenBowls_;

    private readonly bool[] news_ = new bool[TAB_COUNT];
    private int lesson_;

    private static Player Player => Hub.player_;

    private FesData Festival => festivals_[festival_];

    /// <summary>There is a boost at the chosen place of the time table.</summary>
    private bool IsFilled => slots_.Current < FestivalPlan.TimeTable.Size();

    /// <summary>Strength and money change while the screen is open: he rests, buys some, or spends it on asking others.</summary>
    private FestivalObstacle Obstacle => plan_.FindObstacle();

    internal override bool HidesKeys => IsRoomy;

    internal override bool IsScene => true;

    /// <summary>One thing a festival: first the stalls, then the time table.</summary>
    protected override int? Lesson => lesson_;

    /// <summary>Festivals are held in some hours only; the next one may be hurried. Whoever is busy is told so before he pays for anything.</summary>
    public static Screen OrHurry() =>
        Hub.player_.fes_ != null || Hub.player_.sugoroku_ != null || Hub.player_.fesReceiptTime_.Get() > 0 ? new FestivalScreen() : new FestivalHurryScreen();

    protected override void Begin()
    {
        Form.ForceDraw();
        lesson_ = Hub.CheckEvent(FixEvent.EV_FES_STORE_SELECT) ? FixEvent.EV_FES_TIME_TABLE : FixEvent.EV_FES_STORE_SELECT;
        festivals_ = FestivalPlan.Listed;
        pictures_ = new();
        if (FindRefusal() == null)
        {
            Focus = slots_;
            slots_.Current = Math.Min(FestivalPlan.TimeTable.Size(), Player.FES_EVENT_MAX - 1);
            Read();
            entry_.Propose();
            ReadStalls();
        }
    }

    protected override void End()
    {
        foreach (var boost in seen_)
        {
            boost.See();
        }
        foreach (var festival in festivals_)
        {
            festival.new_ = festival == Festival ? Lib.NO : festival.new_;
        }
        pictures_?.Dispose();
    }

    protected override void Update()
    {
        tick_++;
        if (FindRefusal() is { } refusal)
        {
            Close();
            Say(refusal);
            return;
        }
        MoveChoices();
        Act();
        LookAtGuest();
    }

    private string? FindRefusal() =>
        Player.sugoroku_ != null ? "すごろくに参加中は<br>フェスを開催できません" : Player.fes_ != null ? "フェス開催中です" : festivals_.Length == 0 ? "参加できる<br>フェスがありません" : null;

    private void MoveChoices()
    {
        // While the keys are on the boosts, the tab key is theirs, and not the page's.
        if (boosts_.HasFocus)
        {
            TurnShelf();
            TurnPage();
        }
        else
        {
            TurnPage();
            TurnShelf();
        }
        // Upright the first partner stands beside the player, and the others below them.
        (cards_.Columns, slots_.Columns) = IsRoomy ? (CARD_BUTTONS, Player.FES_EVENT_MAX) : (3, 2);
        turn_.Move(festivals_.Length > 1 ? 2 : 0);
        cards_.Move(CARD_BUTTONS);
        slots_.Move(Math.Min(FestivalPlan.TimeTable.Size() + 1, Player.FES_EVENT_MAX));
        boosts_.Move(invites_ == NOBODY ? shelf_.Count : 0);
        // Behind the people stands, if somebody has the place, the way to nobody.
        people_.Move(invites_ == NOBODY ? 0 : candidates_.Count + (invites_ < FestivalPlan.Stalls.Size() ? 1 : 0));
        tools_.Move(2);
        // Upright there is no way back beside the first one, and that isn't always there.
        tools_.Current = !IsRoomy ? 0 : invites_ != NOBODY || IsFilled ? tools_.Current : 1;
        open_.Move(1);
    }

    private void TurnPage()
    {
        if (IsRoomy)
        {
            // All pages are seen. If the window is turned, the one goes on that the player is busy with.
            pages_.Current = slots_.HasFocus || boosts_.HasFocus ? TIMES : cards_.HasFocus || people_.HasFocus ? STALLS : pages_.Current;
        }
        else if (pages_.Turn(PAGES))
        {
            invites_ = NOBODY;
        }
    }

    private void TurnShelf()
    {
        if (tabs_.Turn(TAB_COUNT))
        {
            // The boosts take the place of the people on the shelf.
            Focus = people_.HasFocus ? boosts_ : Focus;
            (invites_, boosts_.Current) = (NOBODY, 0);
            FillShelf();
        }
    }

    private void LookAtGuest()
    {
        var guest = invites_ == NOBODY ? null : candidates_.ElementAtOrDefault(people_.Shown);
        if (guest_ != guest)
        {
            guest_ = guest;
            ReadStalls();
        }
        plan_.Guest = guest_ == null ? null : (invites_, guest_);
    }

    private void Act()
    {
        if (open_.IsPressed)
        {
            if (guest_ != null && invites_ >= FestivalPlan.Stalls.Size())
            {
                // Whoever is looked at stands in the stall already.
                Invite(people_.Current);
            }
            // Nobody who was chosen has to leave for somebody who was only looked at.
            invites_ = NOBODY;
            LookAtGuest();
            TryToOpen();
        }
        else if (cards_.IsPressed)
        {
            PressCard(cards_.Current);
        }
        else if (boosts_.IsPressed && boosts_.Current < shelf_.Count)
        {
            Choose(shelf_[boosts_.Current]);
        }
        else if (people_.IsPressed)
        {
            Invite(people_.Current);
        }
        else if (turn_.IsPressed)
        {
            TurnFestival(turn_.Current == 0 ? -1 : 1);
        }
        else if (tools_.IsPressed)
        {
            UseTool(tools_.Current);
        }
        else if (Pressed(Canvas.KEY_2))
        {
            Clear();
        }
        else if (slots_.IsPressed)
        {
            // A boost for that place comes next.
            (invites_, gap_, Focus) = (NOBODY, NOWHERE, boosts_);
        }
        else if (Back)
        {
            Leave();
        }
    }

    /// <summary>The first one is about the boosts or, while somebody is looked for, about who comes by; the second one leads back.</summary>
    private void UseTool(int tool)
    {
        if (tool > 0)
        {
            Leave();
        }
        else if (invites_ == NOBODY)
        {
            Clear();
        }
        else
        {
            AskOthers();
        }
    }

    /// <summary>Out of the list of people first, then out of the screen.</summary>
    private void Leave()
    {
        if (invites_ == NOBODY)
        {
            Close();
            return;
        }
        invites_ = NOBODY;
        Focus = cards_;
    }

    private void TurnFestival(int way)
    {
        Festival.new_ = Lib.NO;
        festival_ = (festival_ + way + festivals_.Length) % festivals_.Length;
        Read();
    }

    private void PressCard(int button)
    {
        if (button == TEAM && entry_.Bowl == null)
        {
            Say("メニューがありません");
            return;
        }
        if (button == BOWL)
        {
            hasSeenBowls_ = true;
            Show(new BowlChoiceScreen(entry_), _ => Read());
            return;
        }
        if (button == TEAM)
        {
            Show(new EventClerksScreen(Clerk.EVENT_FES, entry_.Bowl, Read), _ =>
            {
                if (!hasSeenBowls_)
                {
                    entry_.Propose();
                }
                Read();
            });
            return;
        }
        if (button - TEAM == invites_ && guest_ != null)
        {
            Invite(people_.Current);
            return;
        }
        if (button - TEAM > FestivalPlan.Stalls.Size())
        {
            return;
        }
        invites_ = button - TEAM;
        (Focus, people_.Current) = (people_, 0);
        ListCandidates();
        if (Hub.fesFriendList_.IsEmpty())
        {
            Meet();
        }
    }

    /// <summary>Other players come by; if none do, the teams are there.</summary>
    private void Meet() => Show(new HttpForm(FestivalPartners.Meet, isQuiet: true), _ => ListCandidates());

    private void ListCandidates()
    {
        candidates_ = FestivalPartners.GetCandidates();
        offers_ = [.. candidates_.Select(Describe)];
    }

    private void Choose(FesEvent.Data boost)
    {
        if (FestivalPlan.Put(slots_.Current, boost, slots_.Current == gap_))
        {
            Hub.PlaySe(RESSND_SE_PANEL_HIGH);
            // The next one is one more. Only on a full table it takes another's place.
            int filled = FestivalPlan.TimeTable.Size();
            slots_.Current = filled < Player.FES_EVENT_MAX ? filled : Math.Min(slots_.Current + 1, Player.FES_EVENT_MAX - 1);
            gap_ = NOWHERE;
            Read();
        }
    }

    private void Clear()
    {
        if (IsFilled)
        {
            FestivalPlan.TimeTable.Remove(slots_.Current);
            gap_ = slots_.Current;
            Focus = IsFilled ? Focus : slots_;
            Read();
        }
    }

    /// <summary>Somebody takes the place, or leaves it.</summary>
    private void Invite(int index)
    {
        var stalls = FestivalPlan.Stalls;
        bool isTaken = invites_ < stalls.Size();
        if (index == candidates_.Count)
        {
            stalls.Remove(invites_);
        }
        else if (isTaken)
        {
            stalls.Set(candidates_[index], invites_);
        }
        else
        {
            stalls.Add(candidates_[index]);
        }
        Hub.PlaySe(RESSND_SE_PANEL_HIGH);
        invites_ = NOBODY;
        Focus = cards_;
        Read();
        // Where he stood there are boosts again: a second half of the press would put one on the time table.
        BeginPage();
    }

    private void AskOthers()
    {
        if (CanPay(new(Strength: FestivalPartners.CALL_RAMDOM_RELOAD_COST)))
        {
            Show(new HttpForm(FestivalPartners.Meet, isQuiet: true), answer =>
            {
                if (answer.result_ != HttpForm.LEFT)
                {
                    WelcomeOthers();
                }
                // Often they are there within a double press, whose second half would send them away again.
                BeginPage();
            });
        }
    }

    /// <summary>It costs only if somebody has come who wasn't there before.</summary>
    private void WelcomeOthers()
    {
        var before = candidates_.Select(one => one.friendInfo_?.friendID_.Get()).ToHashSet();
        FestivalPartners.Draw();
        ListCandidates();
        int newcomer = candidates_.FindIndex(one => !before.Contains(one.friendInfo_?.friendID_.Get()));
        if (newcomer == -1)
        {
            Say("ほかの人は<br>来ませんでした");
        }
        else if (Pay(new(Strength: FestivalPartners.CALL_RAMDOM_RELOAD_COST)))
        {
            // Behind many friends nobody would see him.
            people_.Current = newcomer;
            Hub.AutoSave();
        }
    }

    /// <summary>What is missing is asked for where it can be had.</summary>
    private void TryToOpen()
    {
        switch (Obstacle)
        {
            case FestivalObstacle.None:
                Ask(LT("<0>を<br>開催しますか", Festival.GetLongName()) + (FestivalPlan.MayBeLonger ? "<br>" + LT("タイムテーブルが長いほど、点がふえます") : ""), Hold);
                break;
            case FestivalObstacle.Tired:
                CanPay(new(Strength: plan_.GetFesStamina()));
                break;
            case FestivalObstacle.NoMoney:
                CanPay(new(FestivalPlan.Price));
                break;
            case FestivalObstacle.NoTeam:
                PressCard(TEAM);
                break;
            default:
                Say(ObstacleText);
                break;
        }
    }

    private void Hold()
    {
        plan_.Open();
        Close();
        Hub.RemoveAllMenuForms();
        // However he left the door of the last one, he sees this one begin.
        FestivalMode.Door = FestivalMode.BOTH;
        Hub.frmGame_.ChangeState(GameForm.STATE_MAIN);
    }

    protected override void Refresh() => Read();

    /// <summary>Looks again at everything that the player may have changed.</summary>
    private void Read()
    {
        plan_ = new(Festival);
        entry_ = new(Festival, FestivalPlan.Own);
        FillShelf();
        ReadStalls();
    }

    private void FillShelf()
    {
        shelf_ = [.. FestivalPlan.GetFesData().Where(boost => boost.GetTab() == tabs_.Current)];
        // It is seen at once, also behind a question.
        boosts_.Count = shelf_.Count;
        seen_.UnionWith(shelf_.Where(boost => boost.IsNew));
        for (int tab = 0; tab < TAB_COUNT; tab++)
        {
            news_[tab] = FestivalPlan.IsFesEventNew(tab);
        }
    }
}
