namespace form;

/// <summary>The player's soups or those that were made lately: in their order, by their sum, or one kind at a time.</summary>
internal sealed class SoupsScreen(bool isLog = false) : Screen(SubForm.TYPE_SOUP_LIST)
{
    private const int TASTE = 14, HEAD = 16;

    /// <summary>What the tabs show: one of the orders of <see cref="RecipeOrder"/>, or a kind of soup.</summary>
    private static readonly (string Name, int Type)[] kinds_ =
        [("所持順", RecipeOrder.OWN), ("総合", RecipeOrder.SCORE), .. SoupRecipe.MAIN_PARAM_TYPES.Select(taste => (SoupRecipe.PARAM_BASE_NAMES[taste], taste))];

    private static readonly string[] names_ = [.. kinds_.Select(kind => kind.Name)];

    private readonly Tabs tabs_ = new();
    private readonly Choice rows_ = new(), pairs_ = new() { IsQuiet = true };
    private List<SoupRecipe> soups_ = [];
    private readonly SoupIngredients ingredients_ = new();
    private ListPortrait portrait_ = null!;

    private static Player Player => Hub.player_;

    private Vector<SoupRecipe> All => isLog ? Player.logSoupRecipe_ : Player.soupRecipe_;

    private SoupRecipe? Current => soups_.ElementAtOrDefault(rows_.Current);

    protected override void Begin()
    {
        portrait_ = new();
        Focus = rows_;
        List();
    }

    protected override void End() => portrait_.Dispose();

    protected override void Update()
    {
        if (All.IsEmpty())
        {
            Close();
            if (Form.update_ == 1)
            {
                Say(isLog ? "履歴がありません" : LT("スープを所持していません") + "<br>" + LT("ラーメンに使うと、なくなります"));
            }
            return;
        }
        if (tabs_.Turn(kinds_.Length))
        {
            rows_.Reset();
            List();
        }
        rows_.Move(soups_.Count);
        pairs_.Move(Current == null ? 0 : 1);
        if (soups_.ElementAtOrDefault(rows_.Shown) is { } shown)
        {
            ingredients_.Show(shown);
        }
        if (Current is { } soup && (pairs_.IsPressed || Pressed(Canvas.KEY_3)))
        {
            Show(new SoupPairsScreen(SoupPair.Find(soup)));
        }
        else if (rows_.IsPressed)
        {
            Show(new SoupPageScreen(first: All.IndexOf(Current!), isLog: isLog), _ => List());
        }
        else if (Back)
        {
            Close();
        }
    }

    private void List()
    {
        soups_ = RecipeOrder.Soups(All, kinds_[tabs_.Current].Type);
        rows_.Count = soups_.Count;
        rows_.Current = Math.Clamp(rows_.Current, 0, Math.Max(soups_.Count - 1, 0));
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, isLog ? "作成履歴" : "所持スープ一覧");
        page.Top(Area.TAB, out page).Tabs(tabs_, 0, names_);
        if (Current != null)
        {
            ingredients_.Draw(page.Bottom(SoupIngredients.HEIGHT, out page), pairs_);
            page = portrait_.Draw(page.Inset(0, 6, 0, 0), HEAD + 6, rows_, soups_[rows_.Shown], null, Form.loopCounter_);
        }
        else
        {
            page.CentredLines("この種類のスープは<br>まだありません", Palette.Sumi[1]);
        }
        var head = page.Inset(0, 3, 0, 0).Top(HEAD);
        for (int taste = 0; taste < SoupRecipe.PARAM_END; taste++)
        {
            Hub.resWindow_.DrawSeb(g, PlaceOf(head, taste), head.Y + 2, RESWINDOW_SEB_SOUP_STATE_ICON, taste);
        }
        foreach (var row in page.Inset(0, HEAD + 3, 0, 3).Rows(rows_, Area.ROW))
        {
            DrawSoup(row.Ground(), soups_[row.Index], head);
        }
    }

    /// <summary>Grades stand below the pictures of their tastes, whether there is a bar beside the list or not.</summary>
    private static int PlaceOf(Area head, int taste) => head.X + head.Width - Area.BAR - 4 - TASTE * (SoupRecipe.PARAM_END - taste);

    private static void DrawSoup(Area row, SoupRecipe soup, Area head)
    {
        for (int taste = 0; taste < SoupRecipe.PARAM_END; taste++)
        {
            row.At(PlaceOf(head, taste) - row.X, 3, TASTE, TASTE).Grade(soup.GetParamRank(taste));
        }
        var name = row.Left(PlaceOf(head, 0) - row.X - 2);
        name.Name(BowlRow.Fit(soup.GetName(), name.Width));
    }
}
