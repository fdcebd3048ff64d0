namespace form;

/// <summary>Whether the shop goes on meanwhile, and whether the dice are thrown by themselves. Both work at once.</summary>
internal sealed class BoardSettingsScreen() : Screen(SubForm.TYPE_SUGOROKU_CONFIG)
{
    private static readonly (string Name, string[] Values, int Setting, string Help)[] rows_ =
    [
        ("時間経過", ["経過", "停止"], AppData.SYSSAVEI_SUGOROKU_TIME, "スゴロク画面にいる場合<br>メイン画面の時間が停止します"),
        ("サイコロ自動", ["手動", "自動"], AppData.SYSSAVEI_SUGOROKU_AUTO, "メイン画面を表示している場合に<br>一定時間経過後、自動でサイコロ<br>を投げます"),
    ];

    private readonly Choice[] values_ = [new(2), new(2)];

    protected override void Begin()
    {
        for (int i = 0; i < rows_.Length; i++)
        {
            values_[i].Current = Hub.sysSave_.ints[rows_[i].Setting];
        }
    }

    protected override void Update()
    {
        for (int i = 0; i < rows_.Length; i++)
        {
            values_[i].Move(rows_[i].Values.Length);
            Hub.sysSave_.ints[rows_[i].Setting] = values_[i].Current;
        }
        if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "スゴロク設定");
        for (int i = 0; i < rows_.Length; i++)
        {
            page.Top(Area.ROW, out page).Text(rows_[i].Name, letters: Letters.Bold);
            page.Top(Area.BUTTON, out page).Buttons(values_[i], rows_[i].Values);
            page.Top(56, out page).Inset(4, 6, 4, 0).Lines(rows_[i].Help, color: Palette.Sumi[1]);
        }
    }
}
