namespace form;

/// <summary>A rally from the first drum to the last word.</summary>
/// <param name="grade">The chances that the bowl had; the less they were, the more a victory teaches.</param>
internal sealed partial class RallyScreen(Rally rally, int grade = 0) : Screen(SubForm.TYPE_RALLY, AppData.SOFT_SPEED, AppData.SOFT_SETTEI)
{
    /// <summary>The rally runs; its end is read.</summary>
    private const int FIGHT = 0, RESULT = 1;

    /// <summary>Ticks before the end in which a clock beats, and those in which the music's last stroke rings.</summary>
    private const int LAST_BEATS = (RallyScene.NERVOUS - 1) * Rally.TICKS_A_SECOND, RINGING_TIME = 10;

    /// <summary>The second of the music at which that stroke falls.</summary>
    private const float LAST_STROKE = Rally.MAX_TIME - Rally.CLOSING_TIME / (float)Rally.TICKS_A_SECOND;

    private static readonly int[] speeds_ = [1, 2, 4];

    private readonly Choice commands_ = new();
    private RallyScene? scene_;
    private RallyRanking? ranking_;
    private (Customer Guest, bool IsSpecial, int Face)[] judges_ = [];
    private Verdict? verdict_;
    private int resultFrame_;

    private Rally Rally => rally;

    /// <summary>Holds a rally with the bowl that is entered.</summary>
    public static RallyScreen Of(RallyData rally)
    {
        var entry = new RallyEntry(rally);
        return new(new(rally, entry.Bowl!), entry.Judge(entry.Bowl!).Grade);
    }

    /// <summary>Takes the price of a rally or battle that was entered, and begins it in place of the menus.</summary>
    public static void Hold(RallyData rally)
    {
        new RallyEntry(rally).Pay();
        Hub.RemoveAllMenuForms();
        AppData.Push(Of(rally));
    }

    private static Player Player => Hub.player_;

    private static int Speed => speeds_[Hub.frmGame_.rallySpeed_];

    internal override bool HidesKeys => true;

    internal override bool MayLeave => Mode == RESULT;

    protected override void Begin()
    {
        Canvas.GetInstance().RegistBackSoftLabel(AppData.softLabels_[AppData.SOFT_SETTEI]);
        Form.ForceDraw();
        // The same keys change the speed as in town.
        Form.JoystickYKeycode = Noren.Host.Key.Tab;
        ranking_ = new(Rally);
        scene_ = new(Rally) { PlaceOfFigure = ranking_.PlaceOf, PlaceOfCommand = PlaceOf, OnGain = ranking_.Gain };
        Rally.Audience = scene_;
        prize_ = Rally.IsBattle ? null : Rally.data_.NamePrize();
        var entry = new RallyEntry(Rally.data_);
        judges_ = [.. entry.Guests.Select(judge => (judge.Guest, judge.IsSpecial, entry.Bowl is { } bowl ? entry.GetFace(judge.Guest, bowl) : 0))];
        Hub.PlayBgm(-1);
        Lib.InitFpsBoost();
    }

    protected override void End()
    {
        Canvas.GetInstance().UnregistBackSoftLabel(AppData.softLabels_[AppData.SOFT_SETTEI]);
        scene_?.Dispose();
    }

    protected override void Update()
    {
        switch (Mode)
        {
            case FIGHT:
                Fight();
                break;
            case RESULT:
                scene_!.Step();
                SetKeys(AppData.SOFT_NONE, AppData.SOFT_TUGIHE);
                // Until then a press is still meant for the drum roll, which nothing shortens.
                if (++resultFrame_ > READS && (Enter || PressedSoft(AppData.SOFT_TUGIHE)))
                {
                    Hub.frmGame_.PlayBGM();
                    Close();
                }
                break;
        }
    }

    private void Fight()
    {
        commands_.Columns = IsWide ? 1 : Rally.commandList_.Length;
        commands_.Move(Rally.commandList_.Length);
        if (!Rally.IsBattle && TellHowItGoes())
        {
            return;
        }
        Lib.CheckFpsBoost();
        for (int steps = Lib.GetFpsSkipNum() * Speed; steps > 0 && Mode == FIGHT; steps--)
        {
            Mode = Rally.Update() ? FIGHT : RESULT;
            scene_!.Step();
            ranking_!.Step();
            PlayClock();
        }
        if (Mode == RESULT)
        {
            // Won or lost, nobody looks at the result in silence.
            Hub.frmGame_.PlayBGM();
            var entry = new RallyEntry(Rally.data_);
            Rally.data_.defeat_ = Rally.CompareWithLeader();
            verdict_ = entry.Bowl is { } bowl ? Verdict.Of(entry, bowl, Rally.IsWon()) : null;
            Settle();
            return;
        }
        UseCommands();
        if (PressedSoft(AppData.SOFT_SPEED) || Pressed(Canvas.KEY_USER1))
        {
            Hub.frmGame_.rallySpeed_ = (Hub.frmGame_.rallySpeed_ + 1) % speeds_.Length;
        }
        else if (PressedSoft(AppData.SOFT_SETTEI))
        {
            Show(new ConfigForm());
        }
    }

    /// <summary>A beat in each of the last seconds, and at any speed the music's last stroke falls when nobody may cook any more.</summary>
    private void PlayClock()
    {
        int rest = Rally.GetRestTime() - Rally.CLOSING_TIME;
        if (Rally.ClosingTime == RINGING_TIME)
        {
            Hub.PlayBgm(-1);
        }
        else if (rest == 2 * LAST_BEATS)
        {
            Hub.PrepareMusicEnd(SecondsFor(LAST_BEATS), LAST_STROKE);
        }
        else if (rest is > 0 and <= LAST_BEATS && rest % Rally.TICKS_A_SECOND == 0)
        {
            Hub.PlaySe(RESSND_SE_DAMAGE);
            Hub.EndMusicIn(SecondsFor(rest), LAST_STROKE);
        }
    }

    /// <summary>How long some of the rally's ticks take at this speed.</summary>
    private float SecondsFor(int ticks) => ticks / (float)(Rally.TICKS_A_SECOND * Speed);

    private void UseCommands()
    {
        int touched = commands_.IsPressed ? commands_.Current : -1;
        for (int i = 0; i < Rally.commandList_.Length; i++)
        {
            if (Pressed(Canvas.KEY_1 << i) || i == touched)
            {
                Press(i);
            }
        }
    }

    private void Press(int command)
    {
        if (Rally.commandList_[command].IsExe())
        {
            Rally.commandList_[command].Use();
            pressed_[command] = PRESS_TIME;
        }
        else
        {
            missing_ = PRESS_TIME;
            Hub.PlaySe(RESSND_SE_MISS);
        }
    }

    protected override void Draw(Graphics g)
    {
        var view = View(g);
        (scene_!.PointedRow, ranking_!.PointedStall) = (ranking_.Pointed, scene_.PointedStall);
        if (IsWide)
        {
            var column = view.Right(COLUMN, out var arena);
            int free = arena.Width - RallyScene.WIDTH;
            if (free < 0)
            {
                DrawPart(arena, free, 0);
            }
            else
            {
                scene_!.Draw(arena, free / 2, 0);
            }
            DrawJudges(arena);
            DrawColumn(column);
            if (Mode == FIGHT)
            {
                DrawKeys(arena);
            }
        }
        else
        {
            DrawUpright(view);
        }
        DrawCurtainsAndCalls(view);
        scene_!.DrawFlying(g);
        if (!scene_.ShowsClock)
        {
            scene_.DrawSmallClock(view.At(4, 4, 60, 27));
        }
        if (Mode == RESULT)
        {
            view.Key(GameView.KEYID_SELECT);
        }
    }
}
