namespace form;

/// <summary>Everybody in a shop, or all of one trade, gets the same item at once. What isn't in stock is paid in research points.</summary>
internal sealed class TrainAllScreen(StoreInfo shop) : Screen(SubForm.TYPE_USE_CLERK_ITEM)
{
    private const int ROW = 30, HEADS = 6, HEAD = 34, LINE = 14, BREATH = 15;

    private static readonly string[] abilities_ = [.. ClerkModel.PARAM_LIST, "体力"];

    private readonly Written<(int Now, int Then)> points_ = new(points => points.Then < 0 || points.Then == points.Now ? Area.Figure(points.Now) : $"{Area.Figure(points.Now)} → {Area.Figure(points.Then)}");
    private readonly Choice items_ = new() { ChoosesFirst = true }, buttons_ = new() { IsQuiet = true };
    private readonly Tabs trades_ = new();
    private readonly string[] names_ = new string[StoreInfo.CLERK_TAB_LIST.Length];
    private ItemData[] offered_ = [];
    private List<HumanClerk> clerks_ = [];

    /// <summary>What each item adds to the monthly pay, and what it does for everybody.</summary>
    private string[] rises_ = [], gains_ = [];

    /// <summary>Until then no press pays: it was still meant for the last of those who were trained.</summary>
    private int restsUntil_;

    /// <summary>Whom each item still makes better. Nobody else pays for it.</summary>
    private List<HumanClerk>[] pupils_ = [];

    private ItemData? Chosen => offered_.ElementAtOrDefault(items_.Current);

    protected override void Begin()
    {
        offered_ = [.. Hub.itemList_.Where(item => item.stockFlag_ == 0 && item.IsClerkParamUp() && item.subType_ == ItemData.CLERK_TYPE_PARAM_UP)];
        gains_ = Array.ConvertAll(offered_, item => $"{LT(abilities_[GetRaised(item)])} {ClerkItems.GainOf(item, GetRaised(item))}");
        Gather();
    }

    protected override void Refresh() => Gather();

    private void Gather()
    {
        for (int i = 0; i < names_.Length; i++)
        {
            names_[i] = $"{LT(StoreInfo.CLERK_TAB_LIST[i])} {shop.GetClerkList(i).Count}";
        }
        clerks_ = shop.GetClerkList(trades_.Current);
        pupils_ = Array.ConvertAll(offered_, item => clerks_.FindAll(clerk => ClerkItems.Helps(item, clerk.clerk_)));
        rises_ = Array.ConvertAll(offered_, item => LT("月給 約+<0>G", Area.Figure(clerks_.Sum(clerk => Training.GuessRise(item, clerk.clerk_)))));
    }

    protected override void Update()
    {
        if (shop.clerk_.IsEmpty())
        {
            Close();
            Say("店員がいません");
            return;
        }
        if (trades_.Turn(names_.Length))
        {
            Gather();
        }
        items_.Move(offered_.Length);
        buttons_.Move(1);
        if ((buttons_.IsPressed || items_.IsPressed) && Form.loopCounter_ >= restsUntil_ && clerks_.Count > 0 && Chosen is { } item)
        {
            Train(item, pupils_[items_.Current]);
        }
        else if (Back)
        {
            Close();
        }
    }

    private int CostOf(int item) => offered_[item].GetShopBuyPrice() * (pupils_[item].Count - FromStock(item));

    private int FromStock(int item) => Math.Min(offered_[item].GetNum(), pupils_[item].Count);

    private void Train(ItemData item, List<HumanClerk> pupils)
    {
        if (pupils.Count == 0)
        {
            Say("これ以上強化できません");
            return;
        }
        int owned = FromStock(items_.Current);
        if (!Pay(new(Points: CostOf(items_.Current))))
        {
            return;
        }
        item.Add(-owned);
        for (int i = 0; i < pupils.Count; i++)
        {
            Show(new TrainingScreen(item, 1, pupils[i].clerk_, turn: (i + 1, pupils.Count)), _ => Rest());
        }
    }

    private void Rest()
    {
        Gather();
        restsUntil_ = Form.loopCounter_ + BREATH;
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "まとめて強化");
        page.Top(Area.TAB, out page).Tabs(trades_, 0, names_);
        var button = page.Bottom(Area.BUTTON + 2, out page).Item(buttons_, 0);
        DrawHeads(page.Bottom(HEAD * Math.Min((clerks_.Count + HEADS - 1) / HEADS, 2), out page));
        DrawGain(page.Bottom(LINE, out page), gains_.ElementAtOrDefault(items_.Shown) ?? "");
        foreach (var row in page.Inset(0, 2, 0, 2).Paper().Rows(items_, ROW))
        {
            var item = offered_[row.Index];
            var line = row.Ground();
            var icon = line.Left(20, out line);
            item.DrawIcon(g, icon.X, icon.Y + 6);
            line.Right(40, out line).Text(Area.Figure(CostOf(row.Index)), Graphics.ANCHOR_RIGHT, CostOf(row.Index) > Hub.player_.GetResearchPoint() ? Palette.Shu[1] : null, Letters.Figures);
            line.Right(18, out line).Icon(Icon.Flask);
            line = line.Inset(2, 1, 0, 1);
            var name = line.Top(15, out line);
            if (item.GetNum() > 0)
            {
                name.Right(28, out name).Text(Area.Count(item.GetNum()), Graphics.ANCHOR_RIGHT, Palette.Sumi[1]);
            }
            name.Text(item.GetName(), letters: Letters.Bold);
            line.Text(rises_[row.Index], color: Palette.Sumi[1], letters: Letters.Small);
        }
        button.Button("みんなで使う", clerks_.Count > 0 && offered_.Length > 0, isNext: true);
        if (Chosen != null)
        {
            var price = button.Right(52).Inset(0, 0, 8, 2);
            price.Left(16, out price).Icon(Icon.Flask);
            price.Number(CostOf(items_.Current), CostOf(items_.Current) > Hub.player_.GetResearchPoint() ? Palette.Shu[1] : null);
        }
    }

    /// <summary>What it does for everybody, and upright, where the cloth doesn't tell it, how many points the player has and will have.</summary>
    private void DrawGain(Area line, string gain)
    {
        if (IsWide)
        {
            line.Centred(gain, Palette.Leaf[1], Letters.Bold);
            return;
        }
        int now = Hub.player_.GetResearchPoint();
        string points = points_.Of((now, now - (Chosen != null ? CostOf(items_.Current) : 0)));
        line = line.Inset(4, 0, 8, 0).Text(gain, color: Palette.Leaf[1], letters: Letters.Bold);
        line.Right(Letters.Words.StringWidth(points), out line).Text(points, color: Palette.Sumi[1]);
        line.Right(18).Icon(Icon.Flask);
    }

    /// <summary>Everybody with the ability that it raises, in grey if it can't.</summary>
    private void DrawHeads(Area place)
    {
        int ability = offered_.ElementAtOrDefault(items_.Shown) is { } item ? GetRaised(item) : Clerk.PARAM_COOK;
        var pupils = pupils_.ElementAtOrDefault(items_.Shown);
        for (int i = 0; i < clerks_.Count; i++)
        {
            var cell = place.At(i % HEADS * place.Width / HEADS, i / HEADS * HEAD, place.Width / HEADS, HEAD);
            clerks_[i].clerk_.DrawHead(cell.G, cell.X + cell.Width / 2, cell.Y + 20, Clerk.HEAD_NORMAL);
            cell.Bottom(12).Centred(Area.Figure(clerks_[i].clerk_.GetParam(ability)), pupils?.Contains(clerks_[i]) == true ? null : Palette.Sumi[3], Letters.Bold);
        }
    }

    private static int GetRaised(ItemData item)
    {
        for (int ability = 0; ability < Training.ABILITIES; ability++)
        {
            if (item.CheckClerkParamUp(ability))
            {
                return ability;
            }
        }
        return Clerk.PARAM_COOK;
    }
}
