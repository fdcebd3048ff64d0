namespace form;

/// <summary>Dishes, drinks and toppings in stock, to choose one for a shop's menu. The choice is the form's object, or null.</summary>
internal sealed class SideDishesScreen() : Screen(SubForm.TYPE_SIDE_MENU_LIST)
{
    private const int TOPPINGS = 2, WORDS = 30;

    private static readonly string[] kinds_ = ["食べ物", "飲み物", "トッピング"];

    private readonly Tabs tabs_ = new();
    private readonly Choice rows_ = new() { ChoosesFirst = true }, sell_ = new() { IsQuiet = true };
    private SoldMaterial[] goods_ = [];
    private SideFigures[] figures_ = [];
    private string none_ = "";

    /// <summary>Whoever has nothing to eat in stock sees at once what else he can sell.</summary>
    protected override void Begin()
    {
        tabs_.Current = Math.Max(Array.FindIndex([0, 1, TOPPINGS], static tab => InStock(tab).Any()), 0);
        List();
    }

    private static IEnumerable<SoldMaterial> InStock(int tab)
    {
        IEnumerable<SoldMaterial> all = tab == TOPPINGS ? Hub.toppingList_ : Hub.sideMenuList_.Where(side => side.mainType_ == tab);
        return all.Where(static goods => goods.find_ != 1 && goods.GetNum() > 0);
    }

    private void List()
    {
        int tab = tabs_.Current;
        goods_ = [.. InStock(tab)];
        figures_ = [.. goods_.Select(SideFigures.Of)];
        none_ = LT("<0>を<br>所持していません", LT(kinds_[tab]));
        rows_.Reset();
        rows_.Count = goods_.Length;
    }

    protected override void Update()
    {
        if (tabs_.Turn(kinds_.Length))
        {
            List();
        }
        rows_.Move(goods_.Length);
        sell_.Move(Math.Min(goods_.Length, 1));
        if (rows_.IsPressed || sell_.IsPressed)
        {
            Form.object_ = goods_[rows_.Current];
            Close();
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "サイドメニュー一覧");
        page.Top(Area.TAB, out page).Tabs(tabs_, 0, kinds_);
        if (goods_.Length > 0)
        {
            page.Bottom(Area.BUTTON, out page).Item(sell_, 0).Button("売り出す", isNext: true);
        }
        var words = page.Bottom(WORDS, out page);
        var paper = page.Paper();
        if (goods_.Length == 0)
        {
            paper.CentredLines(none_, Palette.Sumi[1]);
            words.CentredLines(tabs_.Current == TOPPINGS ? "食材屋で売っています" : "お祭りとガチャ婆がくれます");
            return;
        }
        foreach (var row in paper.Rows(rows_, SideFigures.ROW))
        {
            figures_[row.Index].Draw(row.Ground(), goods_[row.Index].GetNum());
        }
        words.CentredLines(goods_[rows_.Shown].explain_, space: 2);
    }
}
