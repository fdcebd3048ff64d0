namespace form;

/// <summary>The player's noodles, or the best that were ever made.</summary>
internal sealed class NoodlesListScreen(bool isLog = false) : Screen(SubForm.TYPE_NOODLES_LIST)
{
    private const int FIGURE = 40, HEAD = 16;

    private readonly Choice rows_ = new();
    private ListPortrait portrait_ = null!;
    private string[] names_ = [];

    protected override Choice Selected => rows_;

    private Vector<NoodlesRecipe> All => isLog ? Hub.player_.logNoodlesRecipes_ : Hub.player_.noodlesRecipes_;

    protected override void Begin()
    {
        portrait_ = new();
        List();
    }

    protected override void End() => portrait_.Dispose();

    private void List()
    {
        names_ = [.. All.Select(noodles => noodles.GetName())];
        rows_.Count = names_.Length;
    }

    protected override void Update()
    {
        if (All.IsEmpty())
        {
            Close();
            if (Form.update_ == 1)
            {
                Say(isLog ? "作成履歴はありません" : LT("麺を所持していません") + "<br>" + LT("ラーメンに使うと、なくなります"));
            }
            return;
        }
        rows_.Move(All.Size());
        if (rows_.IsPressed)
        {
            Show(new NoodlesPageScreen(first: rows_.Current, isLog: isLog), Return);
        }
        else if (Back)
        {
            Close();
        }
    }

    /// <summary>The noodles that were seen last stay chosen; some may have been thrown away.</summary>
    private void Return(SubForm page)
    {
        List();
        rows_.Current = Math.Max(page.focus_, 0);
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, isLog ? "作成履歴" : "所持麺一覧");
        page = portrait_.Draw(page, HEAD, rows_, null, All.Get(rows_.Shown), Form.loopCounter_);
        var head = page.Top(HEAD, out page).Inset(0, 0, Area.BAR + 6, 0);
        head.Right(FIGURE, out head).Text("コシ", Graphics.ANCHOR_RIGHT, Palette.Sumi[1]);
        head.Right(FIGURE, out head).Text("風味", Graphics.ANCHOR_RIGHT, Palette.Sumi[1]);
        head.Inset(24, 0, 0, 0).Text("名前", color: Palette.Sumi[1]);
        var paper = page.Paper();
        foreach (var row in paper.Rows(rows_, Area.ROW))
        {
            var noodles = All.Get(row.Index);
            var line = row.Ground().Inset(0, 0, paper.X + paper.Width - row.X - row.Width < Area.BAR ? Area.BAR : 0, 0);
            line.Left(20, out line).Icon(noodles.IsOriginal() ? Icon.Flour : Icon.Bag);
            line.Right(FIGURE, out line).Number(noodles.texture_);
            line.Right(FIGURE, out line).Number(noodles.flavor_);
            line.Name(BowlRow.Fit(names_[row.Index], line.Width), row.IsChosen);
        }
    }
}
