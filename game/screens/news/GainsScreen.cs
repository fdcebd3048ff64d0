namespace form;

/// <summary>What came while the player watched his shop, to be read again.</summary>
internal sealed class GainsScreen(IReadOnlyList<GainCards.Told> told) : Screen
{
    private const int ROW = 48, PICTURE = 52;

    private readonly Choice rows_ = new() { OnlyReads = true };
    private string[] times_ = [];

    protected override void Begin()
    {
        times_ = [.. told.Select(one => LT("<0> <1>時", $"{MyFormBase.MonthName(one.Month)}\t{one.Hour}"))];
        rows_.Count = told.Count;
    }

    protected override void Update()
    {
        rows_.Move(told.Count);
        if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        foreach (var row in Window(g, "お知らせ").Paper().Rows(rows_, ROW, empty: "まだありません"))
        {
            var item = told[row.Index].Item;
            var ground = row.Ground();
            var picture = ground.Left(PICTURE, out var words).Inset(0, 2, 0, 2);
            picture.Clip();
            item.DrawSmall(picture);
            g.PopClip();
            words = words.Inset(6, 6, 0, 6);
            words.Top(17).Name(item.Name ?? "");
            var foot = words.Bottom(16);
            foot.Right(Letters.Small.StringWidth(times_[row.Index]) + 4, out foot).Text(times_[row.Index], Graphics.ANCHOR_RIGHT, Palette.Sumi[2], Letters.Small);
            foot.Text(item.Kind, color: Palette.Cedar[1]);
        }
    }
}
