namespace form;

/// <summary>All bowls of the player: to look at, to put one on a shop's menu, or to use an item on one.</summary>
/// <param name="shop">For whose menu one is chosen. It is the form's <see cref="SubForm.couseRamen_"/> then, and has left the stock.</param>
/// <param name="item">It is used on the bowl.</param>
internal sealed class BowlsScreen(StoreInfo? shop = null, ItemData? item = null) : Screen(SubForm.TYPE_RAMEN_LIST_2)
{
    private const int ALL = -1, WORDS = 16, HALVES = 136;

    private readonly Tabs tabs_ = new();
    private readonly Choice rows_ = new(), place_ = new() { IsQuiet = true };
    private readonly List<Row> all_ = [];
    private List<Row> shown_ = [];
    private (string Name, int Soup)[] kinds_ = [];
    private string[] names_ = [];
    private (string Name, Customer[] Guests)[] asked_ = [];
    private string figure_ = "";
    private ListPortrait portrait_ = null!;

    /// <summary>The group of guests that says what it thinks.</summary>
    private int asking_;

    /// <summary>A bowl with what people say to it.</summary>
    /// <param name="Trouble">What the shop's cooks lack for it, or null.</param>
    private sealed record Row(RamenEntry Entry, string Price, string Halves, Opinion[] Opinions, string? Trouble)
    {
        public bool IsTooHard => Trouble != null;
    }

    protected override Choice Selected => rows_;

    /// <summary>Whoever has several shops looks here for the bowls of the others.</summary>
    private string prompt_ = "どれをお店に出しますか";

    protected override void Begin()
    {
        prompt_ = shop != null && Hub.player_.OwnStores().Any(other => other != shop && other.IsSetMenu()) ? "ほかの店で売る丼は、ここにありません" : prompt_;
        LendStock(shop);
        FindGuests();
        figure_ = item == null ? "" : NameOf(item.GetRamenItemType());
        Focus = rows_;
        portrait_ = new(Area.GAP);
        List();
    }

    protected override void End()
    {
        portrait_.Dispose();
        LendStock(null);
    }

    /// <summary>As long as one is chosen for a menu, each bowl is worth what it would be there: with the shop's cooks, in its crockery, beside its rivals.</summary>
    private void LendStock(StoreInfo? menu)
    {
        foreach (var bowl in shop == null ? [] : Hub.player_.ramenRecipe_)
        {
            bowl.parent_ = menu;
        }
    }

    /// <summary>Those who eat in the shop are asked first.</summary>
    private void FindGuests()
    {
        if (shop == null)
        {
            return;
        }
        var here = Hub.player_.GetPrefecture();
        var places = Hub.player_.GetRegion().GetEnablePrefecture().Where(place => place.find_ != 1).OrderBy(place => place != here)
            .Select(place => (LT("<0>のお客さん", LT(place.name_)), Opinion.GuestsOf(place)));
        asked_ = Opinion.RegularsOf(shop) is { Length: > 0 } regulars ? [(LT("常連のみなさん"), regulars), .. places] : [.. places];
    }

    private static string NameOf(int figure) => figure >= RamenRecipe.ITEM_PARAM_DEPTH ? ToppingFigures.Tastes[figure - RamenRecipe.ITEM_PARAM_DEPTH].Name
        : Array.Find(ToppingFigures.Main, row => row.Figure == figure).Name;

    /// <summary>Reads all bowls anew. Only kinds of soup of which there are bowls have a tab.</summary>
    private void List()
    {
        all_.Clear();
        if (shop == null)
        {
            foreach (object[] sold in Hub.player_.GetAllMapPlayerStore())
            {
                int[] place = (int[])sold[0];
                all_.AddRange(((StoreInfo)sold[1]).menu_.Select(bowl => Read(new(bowl, place[0], place[1]))));
            }
        }
        // What the shop's cooks can make comes first.
        all_.AddRange(Hub.player_.ramenRecipe_.Select(bowl => Read(new(bowl))).OrderBy(row => row.IsTooHard));
        kinds_ = [("すべて", ALL), .. SoupRecipe.MAIN_PARAM_TYPES.Where(soup => all_.Exists(row => IsOf(row, soup))).Select(soup => (SoupRecipe.PARAM_BASE_NAMES[soup], soup))];
        names_ = [.. kinds_.Select(kind => kind.Name)];
        Sort();
    }

    private Row Read(RamenEntry entry) => new(
        entry, Area.Sum(entry.Recipe.GetSalePrice()), NameHalves(entry.Recipe),
        [.. (asked_.ElementAtOrDefault(asking_).Guests ?? []).Select(guest => Opinion.Of(guest, entry.Recipe))],
        shop?.CheckDifficult(entry.Recipe) is { } cook ? SubForm.GetDifficultText(cook.clerk_, shop.GetDifficult(entry.Recipe)) : null);

    private static string NameHalves(RamenRecipe bowl)
    {
        string noodles = $" + {LT(bowl.noodles_.GetShortName())}";
        return BowlRow.Fit(bowl.soup_.GetName(), HALVES - Letters.Small.StringWidth(noodles)) + noodles;
    }

    private void Sort()
    {
        int soup = kinds_[Math.Min(tabs_.Current, kinds_.Length - 1)].Soup;
        shown_ = soup == ALL ? all_ : all_.FindAll(row => IsOf(row, soup));
        rows_.Count = shown_.Count;
    }

    /// <summary>Guests of several places can be asked.</summary>
    private bool HasChoice => asked_.Length > 1;

    private static bool IsOf(Row row, int soup) => row.Entry.Recipe.soup_.GetFeatureIndex() == soup;

    protected override void Update()
    {
        if (all_.Count == 0)
        {
            Close();
            if (Form.update_ == 1)
            {
                Say(shop == null ? "ラーメンを所持していません"
                    : Hub.player_.OwnStores().Any(other => other != shop && !other.menu_.IsEmpty()) ? "出せるラーメンがありません。<br>一つのラーメンを売れるのは、<br>一つのお店だけです。"
                    : "ほかのラーメンがありません。<br>「つくる」で新しい一杯を！");
            }
            return;
        }
        if (tabs_.Turn(kinds_.Length))
        {
            rows_.Reset();
            Sort();
        }
        rows_.Move(shown_.Count);
        place_.Move(HasChoice ? 1 : 0);
        if (place_.IsPressed)
        {
            asking_ = (asking_ + 1) % asked_.Length;
            List();
        }
        else if (rows_.IsPressed)
        {
            OpenPage();
        }
        else if (Back)
        {
            Close();
        }
    }

    private void OpenPage()
    {
        List<RamenEntry> list = [.. shown_.Select(row => row.Entry)];
        Show(item != null ? new BowlItemScreen(list, rows_.Current, item)
            : new BowlPageScreen(list, rows_.Current, shop?.GetBowl(), shop == null ? BowlPurpose.Own : BowlPurpose.Choice, isSold: true), Return);
    }

    /// <summary>The bowl that was seen last stays chosen.</summary>
    private void Return(SubForm page)
    {
        // Its page leads far: by now it may be on a menu.
        if (shop != null && page.result_ >= 0 && Hub.player_.ramenRecipe_.RemoveElement(shown_[page.result_].Entry.Recipe))
        {
            Form.couseRamen_ = shown_[page.result_].Entry.Recipe;
            Close();
        }
        else if (item?.GetNum() < 1)
        {
            Close();
        }
        else
        {
            var seen = shown_[page.focus_].Entry.Recipe;
            List();
            rows_.Current = Math.Max(shown_.FindIndex(row => row.Entry.Recipe == seen), 0);
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "所持ラーメン一覧");
        page.Top(Area.TAB, out page).Tabs(tabs_, 0, names_);
        if (shop != null)
        {
            DrawWords(page.Bottom((HasChoice ? Area.BUTTON : 0) + WORDS, out page));
        }
        page = portrait_.Draw(page, rows_, shown_.ElementAtOrDefault(rows_.Shown)?.Entry.Recipe, shop?.GetBowl(), Form.loopCounter_);
        foreach (var row in page.Inset(0, 2, 0, 3).Paper().Rows(rows_, BowlRow.HEIGHT))
        {
            DrawBowl(row.Ground(), shown_[row.Index]);
        }
    }

    private void DrawBowl(Area line, Row row)
    {
        var (bowl, g) = (row.Entry.Recipe, line.G);
        var below = BowlRow.Draw(line.Inset(-3, 0, 0, 0), bowl, shop?.GetBowl(), row.Price);
        if (!row.Entry.InStock)
        {
            Hub.player_.DrawStoreIcon(g, row.Entry.Map, row.Entry.Shop, line.X - 2, line.Y + 1);
        }
        if (shop != null)
        {
            if (row.IsTooHard)
            {
                line.At(-2, 0, 16, 16).Icon(Icon.Warning);
            }
            DishesScreen.DrawOpinions(below, row.Opinions);
            return;
        }
        if (item != null)
        {
            BowlRow.DrawFigures(below.Top(BowlRow.LINE, out below), (figure_, bowl.GetItemParam(item.GetRamenItemType())));
        }
        else
        {
            BowlRow.DrawFigures(below.Top(BowlRow.LINE, out below), ("味", bowl.GetTaste(true)), ("魅力", bowl.GetCharm(true)));
        }
        below.Clip();
        below.Top(BowlRow.LINE).Text(row.Halves, color: Palette.Sumi[1], letters: Letters.Small);
        g.PopClip();
    }

    /// <summary>Whose opinions are shown, and whether the shop's cooks could make the bowl.</summary>
    private void DrawWords(Area place)
    {
        place.Top(WORDS, out place).Centred(shown_.ElementAtOrDefault(rows_.Shown)?.Trouble ?? prompt_);
        if (HasChoice)
        {
            place.Item(place_, 0).Button(asked_[asking_].Name);
        }
    }
}
