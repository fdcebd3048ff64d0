namespace form;

/// <summary>Chooses a soup for noodles, or the other way round. The form's result is its number in the list that it was opened with, or -1.</summary>
/// <param name="list">Lists the halves in one of the orders.</param>
internal sealed class HalvesScreen(string title, string[] orders, Func<int, HalvesScreen.Half[]> list, int current, int type = Screen.UNLISTED) : Screen(type)
{
    private const int HEART = 13;

    private static readonly string[] noodleOrders_ = ["所持順", "相性", "合算値", "太さ", "形状"];

    /// <summary>In the player's order, by how well they suit, by their figures; then the four kinds of soup.</summary>
    private static readonly int[] soupKinds_ = [RecipeOrder.OWN, RecipeOrder.MATCH, RecipeOrder.SCORE, 0, 1, 2, 3];

    private static readonly string[] soupOrders_ = ["所持順", "相性", "合算値", .. SoupRecipe.MAIN_PARAM_TYPES.Select(taste => SoupRecipe.PARAM_BASE_NAMES[taste])];

    private readonly Tabs tabs_ = new();
    private readonly Choice rows_ = new();
    private Half[] halves_ = [];
    private ListPortrait portrait_ = null!;

    /// <param name="Number">Its place in the list that the screen was opened with.</param>
    /// <param name="Match">How well it suits the other half; -1 while nobody knows.</param>
    /// <param name="Price">What new ready-made goods cost, or how many there are.</param>
    /// <param name="Soup">What would be in the bowl, with the noodles.</param>
    public sealed record Half(int Number, string Name, Icon Icon, int Match, bool IsWished, string Price, SoupRecipe Soup, NoodlesRecipe Noodles)
    {
        public static Half Of(int number, string name, bool isOwn, int wanted, SoupRecipe soup, NoodlesRecipe noodles, ReadyMade? goods) => new(
            number, name, isOwn ? Icon.CookingPot : Icon.Bag, RecipeOrder.MatchOf(noodles, soup), RecipeOrder.MeetsWish(wanted, soup, noodles),
            goods == null ? "" : Wholesale.CountOwned(goods) is > 0 and var owned ? Area.Count(owned) : Area.Sum(goods.ShopPrice()), soup, noodles);
    }

    /// <summary>Chooses noodles for a soup.</summary>
    /// <param name="wanted">The kind of dish that guests wish for.</param>
    public static HalvesScreen ForSoup(SoupRecipe soup, Vector<NoodlesRecipe> list, int current, int wanted)
    {
        Func<NoodlesRecipe, int>?[] keys =
            [null, noodles => noodles.GetScore() * (RecipeOrder.MatchOf(noodles, soup) + 1), noodles => noodles.GetScore(), noodles => noodles.thickType_, noodles => noodles.shapeType_];
        return new("麺", noodleOrders_, order => [.. RecipeOrder.Down(list, keys[order]).Select(Read)], current, SubForm.TYPE_NOODLES_LIST_2);

        Half Read(NoodlesRecipe noodles) => Half.Of(
            list.IndexOf(noodles), noodles.GetName(), noodles.IsOriginal(), wanted, soup, noodles, noodles.GetModel());
    }

    /// <summary>Chooses a soup for noodles.</summary>
    public static HalvesScreen ForNoodles(NoodlesRecipe noodles, Vector<SoupRecipe> list, int current, int wanted)
    {
        return new("スープ", soupOrders_, order => [.. RecipeOrder.Soups(list, soupKinds_[order], noodles).Select(Read)], current, SubForm.TYPE_SOUP_LIST_2);

        Half Read(SoupRecipe soup) => Half.Of(
            list.IndexOf(soup), soup.GetName(), soup.IsOriginal(), wanted, soup, noodles, soup.GetModel());
    }

    protected override void Begin()
    {
        Form.result_ = -1;
        portrait_ = new(Area.GAP);
        Focus = rows_;
        halves_ = list(0);
        rows_.Count = halves_.Length;
        rows_.Current = Math.Max(Array.FindIndex(halves_, half => half.Number == current), 0);
    }

    protected override void End() => portrait_.Dispose();

    protected override void Update()
    {
        if (tabs_.Turn(orders.Length))
        {
            halves_ = list(tabs_.Current);
            rows_.Reset();
        }
        rows_.Move(halves_.Length);
        if (rows_.IsPressed)
        {
            Form.Pop(halves_[rows_.Current].Number);
        }
        else if (Back)
        {
            Form.Pop(-1);
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, title);
        page.Top(Area.TAB, out page).Tabs(tabs_, 0, orders);
        if (halves_.ElementAtOrDefault(rows_.Shown) is { } shown)
        {
            page = portrait_.Draw(page, 0, rows_, shown.Soup, shown.Noodles, Form.loopCounter_);
        }
        foreach (var row in page.Paper().Rows(rows_, Area.ROW))
        {
            DrawHalf(row.Ground(), halves_[row.Index], row.IsChosen);
        }
    }

    private static void DrawHalf(Area line, Half half, bool isChosen)
    {
        line.Left(18, out line).Icon(half.IsWished ? Icon.Star : half.Icon);
        line.Right(34, out line).Text(half.Price, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        for (int i = 0; i < half.Match; i++)
        {
            line.Right(HEART, out line).Icon(Icon.Heart);
        }
        line.Text(half.Name, letters: isChosen ? Letters.Bold : null);
    }
}
