#nullable enable
namespace form;

/// <summary>The player's soups or those that were made lately: in their order, by their sum, or one kind at a time.</summary>
internal sealed class SoupsScreen(bool isLog = false) : Screen(SubForm.TYPE_SOUP_LIST)
{
    private const int TASTE = 14, HEAD = 16, INGREDIENT = 26;

    /// <summary>What the tabs show: one of <see cref="SubForm.SOUP_TYPES"/>.</summary>
    private static readonly (string Name, int Type)[] kinds_ =
        [("所持順", -1), ("総合", -3), .. SoupRecipe.MAIN_PARAM_TYPES.Select(taste => (SoupRecipe.PARAM_BASE_NAMES[taste], taste))];

    private static readonly string[] names_ = [.. kinds_.Select(kind => kind.Name)];

    private readonly Tabs tabs_ = new();
    private readonly Choice rows_ = new(), pairs_ = new() { IsQuiet = true };
    private List<SoupRecipe> soups_ = [];
    private string pairCount_ = "";
    private SoupRecipe? paired_;

    private static Player Player => Hub.player_;

    private Vector<SoupRecipe> All => isLog ? Player.logSoupRecipe_ : Player.soupRecipe_;

    private SoupRecipe? Current => soups_.ElementAtOrDefault(rows_.Current);

    protected override void Begin()
    {
        Focus = rows_;
        List();
    }

    protected override void Update()
    {
        if (All.IsEmpty())
        {
            Close();
            if (Form.update_ == 1)
            {
                Say(isLog ? "履歴がありません" : "スープを所持していません");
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
        CountPairs();
        if (pairs_.IsPressed || Pressed(Canvas.KEY_3))
        {
            Show(SubForm.CreateSoupComboList(SoupPair.Find(Current!)));
        }
        else if (rows_.IsPressed)
        {
            Show(SubForm.CreateSoupDetail(All.IndexOf(Current!), isLog), _ => List());
        }
        else if (Back)
        {
            Close();
        }
    }

    private void List()
    {
        soups_ = SubForm.GetSoups(All, kinds_[tabs_.Current].Type);
        rows_.Count = soups_.Count;
        rows_.Current = Math.Clamp(rows_.Current, 0, Math.Max(soups_.Count - 1, 0));
    }

    private void CountPairs()
    {
        if (Current is { } soup && soup != paired_)
        {
            (paired_, pairCount_) = (soup, LT("相性 <0>組", SoupPair.Find(soup).Count));
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, isLog ? "作成履歴" : "所持スープ一覧");
        page.Top(Area.TAB, out page).Tabs(tabs_, 0, names_);
        if (Current is { } soup)
        {
            DrawIngredients(page.Bottom(INGREDIENT, out page), soup);
        }
        else
        {
            page.CentredLines("この種類のスープは、<br>まだありません", Palette.Sumi[1]);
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
            Hub.resCom_.DrawSeb(row.G, PlaceOf(head, taste), row.Y + 3, RESCOM_SEB_GRADE, soup.GetParamRank(taste));
        }
        row.Left(PlaceOf(head, 0) - row.X - 2).Text(soup.GetName(), letters: Letters.Bold);
    }

    /// <summary>What it was boiled from, and how many of that are better together.</summary>
    private void DrawIngredients(Area place, SoupRecipe soup)
    {
        place.Right(70, out place).Inset(0, 2, 0, 2).Item(pairs_, 0).Button(pairCount_);
        for (int i = 0, x = 0; i < soup.materials_.Length; i++)
        {
            if (Hub.soupMaterialList_.At(soup.materials_[i]) is { } material)
            {
                material.DrawIcon(place.G, place.X + x, place.Y + 1);
                x += INGREDIENT - 1;
            }
        }
    }
}
