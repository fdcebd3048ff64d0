namespace form;

/// <summary>The settings: picture quality of the game that runs, volumes, full screen and the view's shape.</summary>
public sealed class ConfigForm : MyFormBase
{
    private const int WIDTH = 210, ROW_HEIGHT = 28, LEFT = 12, VALUES = 78, VALUES_WIDTH = 118;

    private readonly Row[] rows_;

    /// <summary>A setting by its touch value. Without names for its values it is a level up to 5.</summary>
    private sealed record Row(string Name, int Value, string[] Names, string Help)
    {
        public int Count => Names?.Length ?? 6;
    }

    public ConfigForm() : base(AppData.FORMID_SUB)
    {
        Row[] rows =
        [
            new("画質", GameView.VALUE_QUALITY, ["高", "中", "低"], "低くすると、一日の光の色がなくなります"),
            new("音楽", GameView.VALUE_BGM_VOLUME, null, "ゲーム中の音楽の大きさです"),
            new("効果音", GameView.VALUE_SE_VOLUME, null, "ゲーム中の効果音の大きさです"),
            new("画面", GameView.VALUE_FULLSCREEN, ["ウィンドウ", "全画面"], "F11キーでも切り替えられます"),
            new("画面の形", GameView.VALUE_ORIENTATION, ["縦長", "自動"], "自動では、広い画面に町が広く映ります"),
        ];
        rows_ = apdat_.save_ == null ? rows[1..] : rows;
    }

    private int Focus { get; set; }

    public override bool Init()
    {
        base.Init();
        SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_MODORU);
        return true;
    }

    public override bool Update()
    {
        base.Update();
        int down = (IsPushKeyRepeat(Canvas.KEY_DOWN) ? 1 : 0) - (IsPushKeyRepeat(Canvas.KEY_UP) ? 1 : 0);
        int right = (IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (IsPushKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0);
        Focus = (Focus + down + rows_.Length) % rows_.Length;
        if (right != 0)
        {
            var row = rows_[Focus];
            SetTouchValue(row.Value, (GetTouchValue(row.Value, 0) + right + row.Count) % row.Count);
        }
        if (IsPushBack)
        {
            apdat_.ReserveSystem();
            Pop();
        }
        return true;
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        int height = rows_.Length * ROW_HEIGHT + 62;
        DrawWindow(g, WIDTH, height, 0, 0, "設定");
        apdat_.DrawBox(g, 8, 24, WIDTH - 16, rows_.Length * ROW_HEIGHT + 6);
        for (int i = 0; i < rows_.Length; i++)
        {
            DrawRow(g, rows_[i], 27 + i * ROW_HEIGHT, i);
        }
        TextLayout.Draw(
            g, rows_[Focus].Help, LEFT, height - 27, WIDTH - 2 * LEFT, 16, AppData.COLOR_FONT_BLACK, 0,
            Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
    }

    public override int GetTouchValue(int type, int index) =>
        (type & ~0xFFFF) == GameView.VALUE_SELECT ? Focus : base.GetTouchValue(type, index);

    public override void SetTouchValue(int type, int value)
    {
        if ((type & ~0xFFFF) == GameView.VALUE_SELECT)
        {
            Focus = value;
            return;
        }
        base.SetTouchValue(type, value);
    }

    private void DrawRow(Graphics g, Row row, int y, int index)
    {
        FillCommandArea(g, index == Focus, LEFT, y, WIDTH - 2 * LEFT, ROW_HEIGHT - 4, false, Enter(Tv(GameView.VALUE_SELECT, index)));
        g.DrawString(row.Name, LEFT + 6, y + 6, Graphics.ANCHOR_LEFT, AppData.COLOR_FONT_BLACK);
        if (row.Names == null)
        {
            DrawLevel(g, row, y, index);
            return;
        }
        int width = VALUES_WIDTH / row.Count, current = GetTouchValue(row.Value, 0);
        for (int i = 0; i < row.Count; i++)
        {
            Lib.DrawTag(g, VALUES + i * width, y + 3, width - 3, 18, i == current ? Palette.Amber : Palette.Hinoki);
            TextLayout.Draw(
                g, row.Names[i], VALUES + i * width + 2, y + 3, width - 7, 16, AppData.COLOR_FONT_BLACK, 0,
                Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
            view_.AddTouch(g, GameView.ID_KEYDOWN, VALUES + i * width, y + 3, width - 3, 18, Tv(row.Value, i), Selecting(index));
        }
    }

    private void DrawLevel(Graphics g, Row row, int y, int index)
    {
        const int Sign = 24, Track = VALUES + Sign + 2, TrackWidth = VALUES_WIDTH - 2 * Sign - 7;
        view_.AddTouch(g, GameView.ID_MINUS, VALUES - 7, y + 2, Sign + 6, 20, GameView.KEYID_LEFT, Selecting(index));
        view_.AddTouch(g, GameView.ID_PLUS, VALUES + VALUES_WIDTH - Sign - 3, y + 2, Sign + 6, 20, GameView.KEYID_RIGHT, Selecting(index));
        var places = TouchOption.Drag(Track + g.GetOriginX(), 0, TrackWidth, 1, row.Count, 1).ExtendValues(Tv(GameView.VALUE_SELECT, index));
        view_.AddTouch(g, GameView.ID_TRACKBAR, Track, y + 2, TrackWidth, 20, row.Value, places);
    }

    private static TouchOption Selecting(int index) => TouchOption.Create().ExtendValues(Tv(GameView.VALUE_SELECT, index));
}
