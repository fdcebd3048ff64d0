namespace form;

/// <summary>Granny's prize machine: the player chooses a cabinet and a board, drops marbles, and gets what the stars say.</summary>
/// <param name="isLesson">Somebody explains the machine.</param>
internal sealed partial class MachineScreen(bool isLesson = false) : Screen(SubForm.TYPE_GACHA)
{
    /// <summary>What the screen is doing: a board is chosen, marbles fall, the stars turn, a prize comes, the full jar is emptied.</summary>
    private const int BOARDS = 0, PLAY = 1, STARS = 3, PRIZE = 4, FEVER = 5;

    private readonly Choice drop_ = new() { IsButton = true, IsQuiet = true }, buy_ = new() { IsButton = true, IsQuiet = true }, bowls_ = new(MachinePicture.BOWLS) { IsQuiet = true };
    private readonly Choice panels_ = new(GachaPanel.PANEL_LIST.Length), boards_ = new(levels_.Length) { ChoosesFirst = true }, start_ = new();

    private MachinePicture picture_ = null!;
    private Gacha machine_ = null!;
    private int frame_;

    /// <summary>Frames for which the machine has had the whole view.</summary>
    private int alone_;

    /// <summary>Beside the machine there are keys of wood; below the window of boards the usual ones.</summary>
    internal override bool HidesKeys => Mode != BOARDS;

    internal override bool IsScene => true;

    /// <summary>
    /// The machine stays as it is, with the marbles in it, so that nobody shoots twice. Only when a full jar has paid, the stars turn once more before
    /// it writes that down.
    /// </summary>
    internal override bool MayLeave => !isLesson && machine_ is not { IsFever: true };

    private static Player Player => Hub.player_;

    /// <summary>Today everybody may use the golden cabinet for the price of the plain one.</summary>
    private static bool IsChanceDay => Player.checkWeeklyBonus(WeeklyBonus.TYPE_RAMEN_CHANCE_DAY);

    /// <summary>Whoever wants to leave a prize that lies there takes it.</summary>
    internal override bool OnlyTells => Mode == PRIZE;

    private bool CanLeave => !isLesson && machine_.Balls.Count == 0;

    private static GachaPanel[] Boards => Hub.gachaPanelList_;

    protected override int? Lesson => isLesson ? FixEvent.EV_GACHA_TUTORIAL_START : Mode == PLAY && alone_ > GLIDE ? FixEvent.EV_GACHA_EXPLAIN : null;

    protected override void Begin()
    {
        Form.ForceDraw();
        picture_ = new();
        machine_ = isLesson ? new(picture_.Pictures, 0, picture_, true) : Gacha.Open(picture_.Pictures, picture_);
        if (isLesson)
        {
            machine_.PrepareLesson();
        }
        Array.ForEach(Hub.gachaPrizeList_, prizes => prizes.Shuffle(isLesson));
        picture_.Show(machine_);
        // In a new region a board from the one before is wrapped again, though it still hangs in the machine.
        (panels_.Current, boards_.Current) = (machine_.Panel, machine_.Board.find_ == 0 ? machine_.Stage : 0);
        Mode = isLesson || machine_.IsPaying || machine_.Balls.Count > 0 ? PLAY : BOARDS;
        (Focus, alone_) = Mode == PLAY ? (drop_, GLIDE) : (start_, 0);
    }

    protected override void End()
    {
        picture_.Dispose();
        if (FormManager.GetInstance().GetForm(0) is GameForm game)
        {
            game.PlayBGM();
        }
    }

    protected override void Update()
    {
        Hub.PlayOn(RESSND_BGM_GACHA);
        frame_++;
        alone_ = Mode == BOARDS ? 0 : alone_ + 1;
        picture_.Step();
        SetKeys(AppData.SOFT_NONE, Mode == BOARDS || Mode == PLAY && CanLeave ? AppData.SOFT_MODORU : AppData.SOFT_NONE);
        switch (Mode)
        {
            case BOARDS:
                ChooseBoard();
                break;
            case PLAY:
                Play();
                break;
            case STARS:
                TurnStars();
                break;
            case PRIZE:
                HandOverPrize();
                break;
            case FEVER:
                DrainJar();
                break;
        }
    }

    private void ChooseBoard()
    {
        if (Hub.GetMedal() < Gacha.GetUseMedal(0) && !machine_.HasTicket && !Gacha.HasMarbles)
        {
            Close();
            Hub.eventList_[FixEvent.EV_LOW_COST_RAMEN_CHANCE].ExeEvent();
            return;
        }
        panels_.Move(GachaPanel.PANEL_LIST.Length);
        boards_.Move(Boards.Length);
        start_.Move(1);
        panels_.Current = IsChanceDay ? GachaPanel.PANEL_LIST.Length - 1 : panels_.Current;
        bool isOpen = Boards[boards_.Current].find_ == 0;
        if (isOpen && (machine_.Panel, machine_.Stage) != (panels_.Current, boards_.Current))
        {
            machine_.Choose(panels_.Current, boards_.Current);
        }
        if (start_.IsPressed || boards_.IsPressed)
        {
            if (isOpen)
            {
                Boards[boards_.Current].new_ = 1;
                picture_.Speak("ひっひっ。よく来たねえ。");
                GoTo(PLAY, drop_);
                if (machine_.Credit == 0 && machine_.Balls.Count == 0 && machine_.GetTickets(machine_.Panel) > 0)
                {
                    // The button stands below what it costs. Medals are for much else, and wait for a press of their own.
                    Buy();
                }
            }
            else
            {
                Hub.PlaySe(RESSND_SE_GACHA_NAIL_HIT_00);
            }
        }
        else if (Back)
        {
            Close();
        }
    }

    private void GoTo(int mode, Choice focus)
    {
        (Mode, Focus, frame_) = (mode, focus, 0);
        // A second half of the press would drop a marble that nobody has aimed.
        BeginPage();
    }

    private void Play()
    {
        if (machine_.IsPaying)
        {
            WakeStars();
            return;
        }
        machine_.Process();
        drop_.Move(1);
        buy_.Move(1);
        bowls_.Move(MachinePicture.BOWLS);
        if (Pressed(Canvas.KEY_3) || drop_.IsPressed)
        {
            Drop();
        }
        else if (Pressed(Canvas.KEY_1) || buy_.IsPressed)
        {
            Buy();
        }
        else if (!isLesson && (Pressed(Canvas.KEY_4) || bowls_.IsPressed))
        {
            Show(new PrizeListsScreen(machine_.Board));
        }
        else if (CanLeave && Back)
        {
            // They stay in sight, but the keys can't be for them.
            drop_.Count = buy_.Count = bowls_.Count = 0;
            GoTo(BOARDS, start_);
        }
    }

    private void Drop()
    {
        if (machine_.Fire())
        {
            Hub.PlaySe(RESSND_SE_GACHA_BALL_FIRE);
            picture_.Tip();
        }
        else
        {
            Knock("ビー玉を買っとくれ。");
        }
    }

    private void Buy()
    {
        if (machine_.Balls.Count > 0 || !machine_.CanBuy)
        {
            Knock(machine_.Balls.Count > 0 ? "" : !machine_.HasRoom ? "もう持ちきれないよ。" : "メダルが足りないねえ。");
            return;
        }
        machine_.Buy();
        Hub.PlaySe(RESSND_SE_GACHA_MEDAL_IN);
        picture_.Speak("はい、四つ。大事にお使い。");
        Focus = drop_;
    }

    /// <summary>Nothing happens but a dull sound of wood.</summary>
    private void Knock(string words)
    {
        Hub.PlaySe(RESSND_SE_MISS);
        if (words != "")
        {
            picture_.Speak(words);
        }
    }

    private void WakeStars()
    {
        picture_.WakeStars(machine_.Foresee());
        GoTo(STARS, drop_);
    }

    private void TurnStars()
    {
        if (!machine_.TurnReel())
        {
            Hub.PlaySe(RESSND_SE_GACHA_ROULETTE_STOP);
            picture_.BringPrize();
            GoTo(PRIZE, drop_);
        }
    }

    private void HandOverPrize()
    {
        drop_.Move(1);
        if (picture_.PrizeSeenFor < READS || !Enter)
        {
            // Until then a press is still meant for the stars, which nothing hurries.
            return;
        }
        bool isLook = machine_.Prize is [Get.TYPE_AVATAR, ..];
        bool isFever = machine_.Pay();
        picture_.TakePrize();
        GoTo(isFever ? FEVER : PLAY, drop_);
        if (isLesson)
        {
            Close();
            Hub.eventList_[FixEvent.EV_GACHA_TUTORIAL_END].ExeEvent();
        }
        if (isLook)
        {
            TellFirst(FixEvent.EV_FIRST_GET_AVATAR);
        }
        if (isFever)
        {
            Hub.eventList_[FixEvent.EV_GACHA_GAUGE_MAX].ExeEvent();
        }
    }

    /// <summary>The marbles go back to granny, and the stars turn once more for nothing.</summary>
    private void DrainJar()
    {
        if (frame_ % 2 == 0 && !machine_.DrainJar())
        {
            WakeStars();
        }
    }
}
