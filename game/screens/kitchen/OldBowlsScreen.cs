namespace form;

/// <summary>Bowls of an earlier game, which can be bought back for medals.</summary>
internal sealed class OldBowlsScreen() : Screen(SubForm.TYPE_TAKE_BUY_RAMEN)
{
    private readonly Choice rows_ = new();
    private List<RamenEntry> bowls_ = [];
    private string[] prices_ = [];
    private ListPortrait portrait_ = null!;

    protected override void Begin()
    {
        ZanvoService.Count("sendbuyrecipe");
        portrait_ = new();
        List();
    }

    protected override void End() => portrait_.Dispose();

    private void List()
    {
        bowls_ = [.. Hub.player_.takeMenu_.Select(recipe => new RamenEntry(recipe))];
        prices_ = [.. bowls_.Select(bowl => Area.Count(bowl.Recipe.GetMedalCost()))];
        rows_.Count = bowls_.Count;
    }

    protected override void Update()
    {
        rows_.Move(bowls_.Count);
        if (bowls_.Count == 0)
        {
            Close();
        }
        else if (rows_.IsPressed)
        {
            Show(new BowlPageScreen(bowls_, rows_.Current, purpose: BowlPurpose.Old), _ => List());
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = portrait_.Draw(Window(g, "過去のレシピ"), rows_, bowls_.ElementAtOrDefault(rows_.Shown)?.Recipe, null, Form.loopCounter_);
        foreach (var row in page.Paper().Rows(rows_, BowlRow.HEIGHT))
        {
            var (line, bowl) = (row.Ground(), bowls_[row.Index].Recipe);
            var below = BowlRow.Draw(line.Inset(-3, 0, 0, 0), bowl, null, "");
            BowlRow.DrawFigures(below.Top(BowlRow.LINE, out below), ("味", bowl.GetTaste(false)), ("魅力", bowl.GetCharm(false)));
            below.Left(16, out below).Top(BowlRow.LINE).Icon(Icon.Medal);
            below.Top(BowlRow.LINE).Text(prices_[row.Index], letters: Letters.Figures);
        }
    }
}
