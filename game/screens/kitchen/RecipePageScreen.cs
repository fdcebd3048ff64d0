namespace form;

/// <summary>One kind of noodles or one soup: out of a list, or just made and to be kept or thrown away, which gives research points.</summary>
/// <param name="made">What was just made; null for those of a list. The form's result is 0 to keep it, 1 to throw it away.</param>
/// <param name="leadsOn">Something else is made next.</param>
internal abstract class RecipePageScreen<T>(int type, T? made, int first, bool isLog, bool leadsOn) : Screen(type) where T : class
{
    private const int KEEP = 0, THROW_AWAY = 1, SPACE = 4;

    private readonly Tabs pages_ = new();
    private readonly Choice buttons_ = new() { IsQuiet = true };
    private string[] captions_ = [];
    private BowlPortrait portrait_ = null!;
    private FigureRow[] figures_ = [];
    private string name_ = "", points_ = "";

    protected bool IsNew => made != null;

    protected T Shown => made ?? List.Get(pages_.Current);

    /// <summary>Where it is taken from.</summary>
    protected abstract Vector<T> List { get; }

    /// <summary>The research points for throwing it away.</summary>
    protected abstract int Points { get; }

    protected abstract string Name { get; }

    protected abstract FigureRow[] Figures { get; }

    /// <summary>How high <see cref="DrawMore"/> is.</summary>
    protected abstract int More { get; }

    /// <summary>Its best figures are records from now on, whether it is kept or not.</summary>
    protected abstract void NoteRecords();

    /// <summary>Reads what only this kind of page shows.</summary>
    protected abstract void Read(BowlPortrait portrait);

    internal override bool MayLeave => true;

    protected override void Begin()
    {
        portrait_ = new();
        pages_.Current = first;
        captions_ = IsNew ? [leadsOn ? "次へ" : "残す", "破棄"] : isLog ? ["閉じる"] : ["破棄"];
        Focus = buttons_;
        ReadPage();
    }

    protected override void End() => portrait_.Dispose();

    private void ReadPage()
    {
        Form.focus_ = pages_.Current;
        (name_, figures_) = (LT(Name), Figures);
        int room = AnalysisScreen.RoomForPoints;
        points_ = Points == 0 ? "" : room < 1 ? "魂ポイントは、もう入りません" : LT("破棄すると、魂ポイント +<0>", Math.Min(Points, room));
        Read(portrait_);
    }

    protected override void Update()
    {
        SetKeys(AppData.SOFT_NONE, IsNew ? AppData.SOFT_NONE : AppData.SOFT_MODORU);
        if (!IsNew && pages_.Turn(List.Size()))
        {
            ReadPage();
        }
        buttons_.Move(captions_.Length);
        if (buttons_.IsPressed && !isLog && buttons_.Current == captions_.Length - 1)
        {
            Ask(LT("<0>を<br>破棄しますか", name_), "破棄", IsNew ? "戻る" : "残す", () => Leave(true));
        }
        else if (buttons_.IsPressed || IsNew && Pressed(Canvas.KEY_BACK))
        {
            // Who only wants to go on keeps what he made.
            Leave(false);
        }
        else if (!IsNew && Back)
        {
            Close();
        }
    }

    private void Leave(bool goes)
    {
        if (goes)
        {
            Hub.player_.AddResearchPoint(Points);
        }
        if (IsNew)
        {
            NoteRecords();
            Form.Pop(goes ? THROW_AWAY : KEEP);
            return;
        }
        if (goes)
        {
            List.Remove(pages_.Current);
            Form.focus_ = Math.Min(pages_.Current, List.Size() - 1);
        }
        Close();
    }

    protected override void Draw(Graphics g)
    {
        if (!IsNew && pages_.Current >= List.Size())
        {
            return;
        }
        var page = Window(g, name_);
        if (!IsNew)
        {
            page.Pages(pages_, name_);
        }
        page.Bottom(Area.BUTTON, out page).Buttons(buttons_, captions_);
        if (!isLog)
        {
            page.Bottom(Area.SLIP, out page).Centred(points_, Palette.Sumi[1]);
        }
        DrawMore(page.Bottom(More + SPACE, out page).Inset(0, 0, 0, SPACE));
        FigureRow.Draw(page.Inset(0, 0, 0, SPACE).Bottom((figures_.Length + 1) / 2 * Area.FIGURE), figures_);
        portrait_.Draw(page.Inset(0, 0, 0, 2 * SPACE + (figures_.Length + 1) / 2 * Area.FIGURE), Form.loopCounter_);
    }

    /// <summary>What stands below the figures.</summary>
    protected abstract void DrawMore(Area place);
}
