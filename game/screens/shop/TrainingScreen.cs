namespace form;

/// <summary>A clerk has got better, by items or by taking part in an event: the item flies in, the values count up.</summary>
/// <param name="item">Null after an event.</param>
/// <param name="takes">The items come out of the player's stock.</param>
/// <param name="eventType">The event that it was.</param>
/// <param name="training">What he has learned already.</param>
/// <param name="turn">His place among those who are trained in a row, and how many they are.</param>
internal sealed class TrainingScreen(
    ItemData? item = null, int count = 0, Clerk? clerk = null, bool takes = false, int eventType = 0, Training? training = null, (int Place, int All) turn = default)
    : Screen(SubForm.TYPE_USE_ITEM_CLERK_EVENT, turn.Place < turn.All ? AppData.SOFT_SAIGOHE : AppData.SOFT_NONE, item == null ? AppData.SOFT_NONE : AppData.SOFT_TUGIHE)
{
    /// <summary>Updates in which the item flies, and in which the values count up.</summary>
    private const int FLIGHT = 12, COUNT = 16;

    private const int WIDTH = 196, HEIGHT = 186, STAGE = 70;

    /// <summary>What he says of an item.</summary>
    private const int NO_EFFECT = 5, SUCCESS = 6, GREAT_SUCCESS = 7;

    private readonly string?[] gains_ = new string?[Training.ABILITIES];
    private Training training_ = null!;
    private StaffPictures pictures_ = null!;
    private string title_ = "", pay_ = "";
    private int effect_, time_;

    internal override bool MayLeave => true;

    internal override int MainKey => 1;

    private int Flight => item == null ? 0 : FLIGHT;

    private int Counted => Flight + Hub.GetEffectMaxFrame(effect_);

    private bool IsOver => time_ >= Counted + COUNT;

    protected override void Begin()
    {
        pictures_ = new();
        item?.Add(takes ? -count : 0);
        training_ = training ?? (item == null ? Training.AtEvent(clerk!) : Training.With(item, count, clerk!));
        effect_ = !training_.Helps ? RESEFFECT_SEB_NO_EFFECT : training_.IsLucky ? RESEFFECT_SEB_PARAM_UP_TRIPLE : RESEFFECT_SEB_PARAM_UP;
        title_ = item == null ? LT("<0>参加ボーナス", LT(Clerk.EVENT_LIST[eventType])) : turn.All > 0 ? $"{LT("特訓")} {turn.Place}/{turn.All}" : "特訓";
        int pay = clerk!.salary_;
        pay_ = pay == training_.OldPay ? "" : LT("月給が<0>G → <1>Gにアップ", $"{Area.Figure(training_.OldPay)}\t{Area.Figure(pay)}");
    }

    protected override void End() => pictures_.Dispose();

    protected override void Update()
    {
        if (time_ == Flight && training_.Helps)
        {
            Hub.PlaySe(training_.IsLucky ? RESSND_SE_DENKYU : RESSND_SE_KIRAN);
        }
        time_++;
        if (PressedSoft(AppData.SOFT_SAIGOHE))
        {
            CloseAll();
            return;
        }
        if (!Enter && !PressedSoft(AppData.SOFT_TUGIHE))
        {
            return;
        }
        if (IsOver)
        {
            Close();
        }
        else
        {
            time_ = Counted + COUNT;
        }
    }

    /// <summary>All have learned already; the others of the row aren't looked at.</summary>
    private static void CloseAll()
    {
        var forms = FormManager.GetInstance();
        for (int i = forms.GetFormsNum() - 1; i >= 0; i--)
        {
            if (forms.GetForm(i) is SubForm { Screen: TrainingScreen } row)
            {
                row.Pop();
            }
        }
    }

    protected override void Draw(Graphics g)
    {
        GameView.GetInstance().AddTouch(GameView.ID_KEYCLICK);
        var page = Box(g, title_, WIDTH, HEIGHT);
        DrawStage(page.Top(STAGE, out page));
        page = page.Inset(0, 3, 0, 0);
        for (int i = 0; i < Training.ABILITIES; i++)
        {
            DrawAbility(page.Top(Area.FIGURE - 1, out page), i);
        }
        if (time_ > Counted)
        {
            page.Centred(pay_, Palette.Cedar[1], Letters.Small);
        }
        if (item == null && IsOver)
        {
            Hub.resCom_.DrawSeb(g, page.X + page.Width - 8, page.Y + page.Height - 8, RESCOM_SEB_PUSH_BLINK, Form.loopCounter_);
        }
    }

    private void DrawStage(Area stage)
    {
        var g = stage.G;
        stage.Fill(Palette.Hinoki[1]);
        stage = stage.Inset(1);
        stage.Fill(Palette.Indigo[4]);
        stage.Bottom(16).Fill(Palette.Grass[3]);
        // There is room for a long name beside the balloon.
        int x = stage.X + stage.Width * 3 / 5, y = stage.Y + stage.Height - 6;
        bool works = time_ > Flight;
        pictures_.DrawDoll(g, x, y, clerk!, works && training_.Helps ? Clerk.HEAD_SMILE : works ? Clerk.HEAD_NORMAL : Clerk.HEAD_WOW, works && training_.IsLucky, time_);
        stage.Clip();
        if (!works && item != null)
        {
            int left = FLIGHT - time_;
            item.DrawIcon(g, x - 8 - 6 * left, y - 34 - left * left / 3);
        }
        else if (time_ < Counted)
        {
            Hub.DrawEffect(g, x, y - 14, effect_, time_ - Flight, false);
        }
        g.PopClip();
        if (works && item != null)
        {
            BalloonData.DrawFukidashi(g, !training_.Helps ? NO_EFFECT : training_.IsLucky ? GREAT_SUCCESS : SUCCESS, x + 18, y - 43);
        }
        new Area(null, g, stage.X + 4, stage.Y + 3, 80, 14).Text(clerk!.name_, letters: Letters.Bold);
    }

    /// <summary>What the clerk could do before, and what he gains.</summary>
    private void DrawAbility(Area row, int ability)
    {
        row.Bottom(1).Fill(Palette.Cream[2]);
        var line = row.Inset(3, 0, 3, 1).Text(ClerkModel.PARAM_LIST_ALL[ability], color: Palette.Sumi[1]);
        int gain = training_.Gains[ability], counted = gain * Math.Clamp(time_ - Counted, 0, COUNT) / COUNT;
        if (gain > 0 && time_ > Flight)
        {
            line.Right(30, out line).Text(gains_[ability] ??= $"+{gain}", Graphics.ANCHOR_RIGHT, Palette.Leaf[1], Letters.Bold);
        }
        else
        {
            line.Right(30, out line);
        }
        line.Number(training_.Before[ability] + counted);
    }
}
