namespace form;

/// <summary>The pairs of materials that are better together in a soup.</summary>
internal sealed class SoupPairsScreen(List<SoupPair> pairs) : Screen(SubForm.TYPE_SOUP_COMBO_LIST)
{
    private const int ROW = 28, ICON = 24;

    private readonly Choice rows_ = new() { OnlyReads = true };

    protected override void Begin() => rows_.Count = pairs.Count;

    protected override void Update()
    {
        rows_.Move(pairs.Count);
        if (Back || rows_.IsPressed)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        foreach (var row in Window(g, "コンボの確認").Paper().Rows(rows_, ROW, empty: "発生したコンボは<br>ありません"))
        {
            var (affinity, first, second) = pairs[row.Index];
            var line = row.Ground();
            second.DrawIcon(g, line.X + line.Width - ICON, line.Y + 1);
            line.At(line.Width - ICON - 14, 0, 12, line.Height).Icon(Icon.Plus);
            first.DrawIcon(g, line.X + line.Width - 2 * ICON - 16, line.Y + 1);
            line.Inset(0, 0, 2 * ICON + 20, 0).Text(affinity.name_, letters: Letters.Bold);
        }
    }
}
