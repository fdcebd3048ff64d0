namespace form;

/// <summary>
/// Deletes what the services know of the player, or everything there is of him and his shops. Four locks have to be opened before, so that
/// nobody does it in passing.
/// </summary>
internal sealed class ForgetScreen() : Screen
{
    private const int SERVICES = 0, ALL = 1, LOCKS = 4, KIND = 54, LOCK = 40, LABEL = 18;

    private static readonly (Icon Icon, string Name, string Text)[] kinds_ =
    [
        (Icon.People, "サービスの記録", "名前とフレンド、見せているお店。<br>ゲームはつづけられます。"),
        (Icon.House, "ゲームもぜんぶ", "お店もバックアップも消えて、<br>もとにもどせません。"),
    ];

    private readonly Choice kind_ = new(), locks_ = new(LOCKS) { IsQuiet = true }, delete_ = new() { IsQuiet = true };
    private readonly bool[] open_ = new bool[LOCKS];

    /// <summary>For the people behind a server on the web, should the player have to write to them; empty without one.</summary>
    private string password_ = "";

    private bool IsUnlocked => !open_.Contains(false);

    protected override void Begin()
    {
        var services = ZanvoService.GetInstance();
        password_ = services.HasServer && services.CheckUserId() ? services.MakeDeletionPassword() : "";
    }

    protected override void Update()
    {
        bool isOther = kind_.Move(kinds_.Length);
        locks_.Move(LOCKS);
        delete_.Move(1);
        if (isOther)
        {
            // What was unlocked was meant for the other one.
            Array.Fill(open_, false);
        }
        if (kind_.IsPressed)
        {
            // Arrows lead from the first one to the locks only over the other one.
            Focus = locks_;
        }
        else if (locks_.IsPressed)
        {
            open_[locks_.Current] = !open_[locks_.Current];
        }
        else if (delete_.IsPressed && IsUnlocked)
        {
            Ask(kind_.Current == ALL ? "お店をぜんぶ消します。<br>本当にいいですか？" : "サービスの記録を消します。<br>本当にいいですか？", "消す", "やめる", Delete);
        }
        else if (Back)
        {
            Close();
        }
    }

    private void Delete() => Show(new ForgettingScreen(kind_.Current == ALL), _ => Close());

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "記録の削除");
        foreach (var row in page.Top(kinds_.Length * KIND + 4, out page).Paper().Rows(kind_, KIND))
        {
            var (icon, name, text) = kinds_[row.Index];
            var line = row.Ground();
            line.Left(20, out line).Middle(16, 16).Icon(icon);
            line = line.Inset(6, 4, 0, 2);
            line.Top(16, out line).Text(name, letters: Letters.Bold);
            line.Lines(text, color: Palette.Sumi[1], letters: Letters.Small, space: 3);
        }
        page = page.Inset(0, 8, 0, 0);
        page.Top(LABEL, out page).Centred("カギを四つとも開けると消せます", Palette.Sumi[1]);
        var locks = page.Top(LOCK, out page);
        for (int i = 0; i < LOCKS; i++)
        {
            var place = locks.Column(i, LOCKS).Item(locks_, i);
            place.Wood(open_[i] ? Palette.Amber : Palette.Hinoki, place.IsHovered || place.IsChosen, open_[i]).Middle(16, 16).Icon(open_[i] ? Icon.Key : Icon.Lock);
            place.Touch();
        }
        page.Inset(0, 8, 0, 0).Top(Area.KEY, out page).Item(delete_, 0).Button("消す", IsUnlocked, 3);
        if (password_ != "")
        {
            page.Inset(0, 5, 0, 0).Top(Area.FIGURE).Value("Password:", password_);
        }
    }
}

/// <summary>The services are told, and only when they have deleted what they know, the saves go too.</summary>
/// <param name="all">The saves too.</param>
internal sealed class ForgettingScreen(bool all = false) : ServerScreen(UNLISTED, "通信中")
{
    private Task? answer_;

    protected override void Update()
    {
        answer_ ??= Request(ZanvoService.GetInstance().Forget);
        if (Waits(answer_.IsCompleted))
        {
            return;
        }
        bool failed = answer_.IsFaulted;
        answer_ = null;
        if (failed)
        {
            Show(SubForm.MakeDialog("エラーが発生しました<br>リトライしますか？", SubForm.BUTTONSTR_HAI_IIE), again =>
            {
                if (again.result_ != 0)
                {
                    Close();
                }
            });
        }
        else if (all)
        {
            FormManager.GetInstance().ChangeCurrentForm(new BootForm(new SaveChange(null, "すべての記録を消しました。")));
        }
        else
        {
            Close();
            Say("サービスの記録を消しました。");
        }
    }
}
