namespace form;

/// <summary>
/// Entering an event: at one table the team, the bowl and those who will judge it. Its form's result is 0 when the player begins; whoever
/// opened it charges then, and starts the event.
/// </summary>
internal sealed partial class EntryScreen(EventEntry? event_ = null) : Screen(SubForm.TYPE_EXHIBIT_RAMEN_SELECT)
{
    private const int STARTS = 0, LEAVES = 1;

    /// <summary>The three sheets, each with a button.</summary>
    private const int TEAM = 0, BOWL = 1, START = 2, PAGES = 3;

    private readonly Choice buttons_ = new(3) { Current = START }, helpers_ = new();
    private readonly Amount flames_ = new(0);
    private readonly Tabs pages_ = new() { Current = START };

    private RamenRecipe? bowl_;
    private Forecast forecast_;
    private string outlook_ = "", advice_ = "";
    private List<Helper> team_ = [];
    private bool hasTeam_;

    /// <summary>The player has looked through his bowls here: what he has left on the table stays.</summary>
    private bool hasSeenBowls_;

    private static Player Player => Hub.player_;

    private EventEntry Entry => event_!;

    private RallyEntry? Rally => event_ as RallyEntry;

    private bool CanCharge => Entry.HasStrategy && Player.CanChargeStrategy;

    /// <summary>Spoken when the bowl stands on the table, and everybody has looked at it.</summary>
    protected override int? Lesson => Rally != null && sinceChange_ >= ARRIVAL + NEXT_FACE * seats_.Length ? FixEvent.EV_RALLY_ENTRY_SELECT_RAMEN : null;

    internal override bool CoversCloth => true;

    protected override void Begin()
    {
        Form.result_ = LEAVES;
        Form.ForceDraw();
        // Another attempt goes on with the points that were set for it already.
        flames_.Value = Rally is { IsRetry: true } ? Player.strategyCharge_ : 0;
        Focus = buttons_;
        pictures_ = new();
        Entry.Propose();
        HangPortrait();
        Refresh();
    }

    protected override void End() => pictures_?.Dispose();

    protected override void Update()
    {
        sinceChange_++;
        if (bowl_ == null)
        {
            Close();
            Show(SubForm.MakeTalkForm(0, "おっと、本店にメニューが設定されていないようです。\t急いで設定しましょう。", ""));
            return;
        }
        SetKeys(CanCharge ? AppData.SOFT_TAMASHII : AppData.SOFT_NONE, AppData.SOFT_MODORU);
        MoveButtons();
        helpers_.Move(team_.Count);
        ReadOnInTeam();
        MoveFlames();
        if (buttons_.IsPressed)
        {
            Press(buttons_.Current);
        }
        else if (helpers_.IsPressed)
        {
            Press(TEAM);
        }
        else if (CanCharge && PressedSoft(AppData.SOFT_TAMASHII))
        {
            Show(MedalShopScreen.ForCharge(), _ => Refresh());
        }
        else if (Back)
        {
            Close();
        }
    }

    /// <summary>Upright, each button has a page of its own, and the page that is open is the button that is chosen.</summary>
    private void MoveButtons()
    {
        if (!IsWide && pages_.Turn(PAGES))
        {
            buttons_.Current = pages_.Current;
        }
        buttons_.Move(PAGES);
        pages_.Current = buttons_.Current;
    }

    /// <summary>The last button reaches higher than the list, so that no arrow of a wide view leads there. The one below the list reads on in it.</summary>
    private void ReadOnInTeam()
    {
        if (IsWide && buttons_ is { HasFocus: true, Current: TEAM })
        {
            int way = (Form.IsPushKeyRepeat(Canvas.KEY_DOWN) ? 1 : 0) - (Form.IsPushKeyRepeat(Canvas.KEY_UP) ? 1 : 0);
            helpers_.Current = Math.Clamp(helpers_.Current + HELPERS * way, 0, Math.Max(team_.Count - 1, 0));
        }
    }

    private void Press(int button)
    {
        if (button == START)
        {
            // What led here lay in the same place: whoever presses that twice, however slowly, has seen neither bowl nor chances yet.
            if (sinceChange_ >= READS || !GameView.GetInstance().IsStillAt(ledBy_))
            {
                Start();
            }
        }
        else if (button == BOWL)
        {
            hasSeenBowls_ = true;
            Show(new BowlChoiceScreen(Entry), _ => Refresh());
        }
        else
        {
            Show(new EventClerksScreen(Entry.Type, bowl_, ReadTeam), _ =>
            {
                if (!hasSeenBowls_)
                {
                    Entry.Propose();
                }
                Refresh();
            });
        }
    }

    /// <summary>Looks again at bowl, team and chances. What has changed is shown to the eye.</summary>
    protected override void Refresh()
    {
        var before = bowl_;
        bowl_ = Entry.Bowl;
        if (bowl_ != null)
        {
            ReadTeam();
            SeatGuests(bowl_ != before);
        }
    }

    /// <summary>Who cooks, and what comes of the bowl and of the chances with them.</summary>
    private void ReadTeam()
    {
        var bowl = bowl_!;
        forecast_ = Entry.Judge(bowl);
        bool hadTeam = hasTeam_;
        hasTeam_ = Entry.FindObstacle() != Obstacle.NoTeam;
        if (!hadTeam || !hasTeam_)
        {
            // Without a team, choosing one is what comes next.
            buttons_.Current = hasTeam_ ? START : TEAM;
        }
        outlook_ = hasTeam_ ? Entry.GetOutlook(forecast_) : "";
        advice_ = hasTeam_ ? Entry.GetAdvice(forecast_) : "";
        team_ =
        [
            .. Entry.Team.Select(clerk => Helper.Of(clerk, Entry, bowl)), .. Entry.GetSkills(bowl).OfType<RamenSkill>().Select(Helper.Of),
            .. bowl.GetEventEffect(Player.waitingRoom_, Entry.Type).Any(gain => gain != 0)
                ? [new Helper(null, "みんなの力", EventClerksScreen.TellBonus(bowl, Entry.Type), "", false)] : Array.Empty<Helper>(),
        ];
        helpers_.Count = team_.Count;
        for (int value = 0; value < values_.Length; value++)
        {
            // Before anybody cooks it, the bowl is what it is on its own page.
            (values_[value], wishes_[value]) = (ValueOf(bowl, value), Entry.GetWish(value));
        }
        // With one scale for all, the player sees which bowl has more.
        int most = Player.GetAllRecipe().Max(other => Enumerable.Range(0, values_.Length).Max(value => ValueOf(other, value)));
        scale_ = Math.Max(values_.Concat(wishes_).Append(most).Max() * 6 / 5, 1);
    }

    private int ValueOf(RamenRecipe bowl, int value) => hasTeam_ ? bowl.GetEventParam(value, Entry.Team, Entry.Type) : bowl.GetParam(value, false);

    private void MoveFlames()
    {
        if (CanCharge)
        {
            flames_.Move(Player.GetStrategyChargeMax());
        }
        Player.strategyCharge_ = CanCharge ? flames_.Value : 0;
    }

    private void Start()
    {
        switch (Entry.FindObstacle())
        {
            case Obstacle.NoTeam:
                Say("出場する店員をえらんでください");
                // That is what Enter does next.
                buttons_.Current = TEAM;
                break;
            case Obstacle.Tired:
                CanPay(new(Strength: Entry.Stamina));
                break;
            case Obstacle.HardBowl:
                Ask("<co=1919ff>調理</co>が足りない店員がいます<br>挑戦しますか", Leave, focus: 1);
                break;
            default:
                Leave();
                break;
        }
    }

    private void Leave() => Form.Pop(STARTS);

    /// <summary>Someone or something that makes the bowl better here.</summary>
    /// <param name="Clerk">Null for a skill of the toppings.</param>
    private sealed record Helper(Clerk? Clerk, string Name, string Skill, string Gain, bool IsLost)
    {
        public static Helper Of(Clerk clerk, EventEntry entry, RamenRecipe bowl)
        {
            var skill = clerk.GetEventSkill();
            bool works = skill.IsActive(bowl, entry.Type), lost = clerk.CheckDifficult(bowl);
            string text = lost ? SubForm.GetDifficultText(false, bowl.GetDifficult()) : MyFormBase.LT(skill.name_);
            return new(clerk, clerk.name_, text, works && !lost ? Plus(skill.effect_, skill.type_ == EventSkill.TYPE_EAT_SPEED) : "", lost);
        }

        public static Helper Of(RamenSkill skill) =>
            new(null, MyFormBase.LT(skill.name_), MyFormBase.LT("トッピングスキル"), Plus(skill.value1_, skill.type_ == RamenSkill.TYPE_EAT_SPEED), false);

        private static string Plus(int value, bool isPercent) => isPercent ? $"+{value}%" : $"+{value}";
    }
}
