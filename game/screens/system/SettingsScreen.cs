namespace form;

/// <summary>The settings. Every value is a button and works at once; what one changes is told below.</summary>
internal sealed class SettingsScreen() : Screen(SubForm.TYPE_CONFIG)
{
    private const int ROW = 27, LABEL = 88, UPRIGHT_LABEL = 62, LEVELS = 6, ANSWER = 21, NOTHING = -1, NEWS = -2;

    /// <summary>Those that stand beside each other; behind the last button are all others.</summary>
    private static readonly string[] languages_ = [Language.ZANVO_JAPANESE, Language.ZANVO_ENGLISH];

    private Row[] rows_ = [];

    /// <summary>A setting by its touch value. Without names for its values it is a level up to 5.</summary>
    private sealed record Row(string Name, Icon Icon, string Help, int Value, params string[] Names)
    {
        public int Count => Names.Length == 0 ? LEVELS : Names.Length;

        /// <summary>What opens, for buttons that aren't values.</summary>
        public Func<Screen>[] Opens { get; init; } = [];

        public Choice Answers { get; } = new() { IsQuiet = Value == NOTHING };

        /// <summary>The value as the page has seen it last.</summary>
        public int Known { get; set; }
    }

    private static bool IsInGame => Hub.save_ != null && Hub.player_ != null;

    private static int CurrentLanguage => Array.IndexOf(languages_, Language.GetLanguagePackFile()) is >= 0 and var index ? index : languages_.Length;

    private static string OtherLanguage => CurrentLanguage < languages_.Length ? "ほか" : Language.GetLanguagePackTitle() + "\b";

    protected override void Begin()
    {
        Row[] rows =
        [
            new("言葉", Icon.Globe, "言葉をえらぶと、すぐに変わります", GameView.VALUE_KEY, "日本語", "English", OtherLanguage),
            new("音楽", Icon.Note, "音楽の大きさです", GameView.VALUE_BGM_VOLUME),
            new("効果音", Icon.Bowl, "どんぶりの音でためせます", GameView.VALUE_SE_VOLUME),
            new("画面", Icon.Magnifier, "F11キーでも切り替えられます", GameView.VALUE_FULLSCREEN, "ウィンドウ", "全画面"),
            new("画面の形", Icon.Turn, "自動では、広い画面に町が広く映ります", GameView.VALUE_ORIENTATION, "縦長", "自動"),
            new("画質", Icon.Sparkle, "低くすると、一日の光と店の壁が消えます", GameView.VALUE_QUALITY, "高", "中", "低"),
            new("町のうわさ", Icon.Newspaper, "ひと息つくあいだに、町の話が読めます", NEWS, "読む", "読まない"),
            new("操作", Icon.Gamepad, "ボタンとキーの使いかたです", NOTHING, "コントローラー") { Opens = [() => new ControllerScreen()] },
            new("ゲーム", Icon.Bag, "ほかのパソコンや、前の日にうつれます", NOTHING, "引っこし", "バックアップ") { Opens = [() => new TransferScreen(), () => new BackupsScreen()] },
            new("その他", Icon.Question, "こまったときの報告と、記録の削除です", NOTHING, "報告", "削除") { Opens = [() => new SupportScreen(), () => new ForgetScreen()] },
        ];
        rows_ = [.. rows.Where(row => IsInGame || row.Value != GameView.VALUE_QUALITY)];
        foreach (var row in rows_.Where(row => row.Opens.Length == 0))
        {
            row.Answers.Current = row.Known = Read(row);
        }
        Focus = rows_[0].Answers;
    }

    protected override void Update()
    {
        foreach (var row in rows_)
        {
            row.Answers.Columns = row.Count;
            row.Answers.Move(row.Count);
            if (row.Opens.Length > 0)
            {
                if (row.Answers.IsPressed)
                {
                    Show(row.Opens[row.Answers.Current]());
                }
            }
            else if (Read(row) is var value && value != row.Known)
            {
                // F11 doesn't ask the page, and a window may take some frames to change.
                row.Answers.Current = row.Known = value;
            }
            else if (row.Answers.Current != value || row.Answers.Current == languages_.Length && row.Value == GameView.VALUE_KEY && row.Answers.IsPressed)
            {
                Write(row);
                row.Known = Read(row);
                // The window may close at any moment.
                Hub.ReserveSystem();
            }
        }
        if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = WideWindow(g, "設定");
        var help = page.Bottom(Area.ROW, out page);
        int height = Math.Min(ROW, page.Height / rows_.Length);
        foreach (var row in rows_)
        {
            DrawRow(page.Top(height, out page), row);
            if (row.Answers.HasFocus)
            {
                help.Centred(row.Help, Palette.Sumi[1]);
            }
        }
    }

    private void DrawRow(Area place, Row row)
    {
        if (row.Answers.HasFocus)
        {
            place.Fill(Palette.Amber[4]);
        }
        place.Bottom(1).Fill(row.Answers.HasFocus ? Palette.Amber[2] : Palette.Cream[2]);
        var answers = place.Inset(IsWide ? LABEL : UPRIGHT_LABEL, 2, 4, 3).Top(ANSWER);
        var name = place.Left(IsWide ? LABEL : UPRIGHT_LABEL).Inset(4, 0, 2, 1);
        if (IsWide)
        {
            name.Left(20, out name).Icon(row.Icon);
            name = name.Inset(5, 0, 0, 0);
        }
        name.Text(row.Name, letters: row.Answers.HasFocus ? Letters.Bold : null);
        if (row.Names.Length == 0)
        {
            answers.Slider(row.Answers, LEVELS);
        }
        else
        {
            answers.Buttons(row.Answers, row.Names);
        }
    }

    private int Read(Row row) => row.Value switch
    {
        GameView.VALUE_KEY => CurrentLanguage,
        NEWS => NewsForm.IsWanted ? 0 : 1,
        _ => Form.GetTouchValue(row.Value, 0),
    };

    private void Write(Row row)
    {
        if (row.Value == NEWS)
        {
            NewsForm.IsWanted = row.Answers.Current == 0;
        }
        else if (row.Value != GameView.VALUE_KEY)
        {
            Form.SetTouchValue(row.Value, row.Answers.Current);
        }
        else if (row.Answers.Current == languages_.Length)
        {
            row.Answers.Current = Read(row);
            Show(new LanguageForm());
        }
        else if (!LanguageScreen.Change(languages_[row.Answers.Current], new ConfigForm()))
        {
            row.Answers.Current = Read(row);
        }
    }
}
