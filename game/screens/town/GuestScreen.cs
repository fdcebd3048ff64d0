namespace form;

/// <summary>What is known about a guest: who he is, what he likes, and what he brings. Arrows lead to the next one of several.</summary>
/// <param name="known">Who can be turned to.</param>
/// <param name="walker">Somebody on the map; null if only his kind is looked at.</param>
internal sealed class GuestScreen(Customer[] known, int first = 0, HumanCustomer? walker = null) : Screen(SubForm.TYPE_CUSTOMER_INFO)
{
    private const int PORTRAIT = 48, HEAD = 58, COMMENT = 32, GIFT = 17, TASTES = 4, GAP = 9;

    /// <summary>What stands before and behind the gauges beside his picture.</summary>
    private const int NAME = 46, NEXT = 50;

    private static readonly (string Name, Icon Icon)[] tastes_ = ToppingFigures.Tastes;

    private readonly Tabs guests_ = new();
    private readonly Choice empty_ = new();
    private string level_ = "", next_ = "", dish_ = "", soup_ = "", noodles_ = "", patience_ = "";

    private Customer Guest => known[guests_.Current];

    protected override void Begin()
    {
        (guests_.Count, guests_.Current) = (known.Length, first);
        Read();
    }

    private void Read()
    {
        var guest = Guest;
        level_ = $"Lv {guest.lv_}";
        next_ = guest.IsLvMax() ? "MAX" : LT("あと<0>点", guest.GetNextExp());
        patience_ = LT("<0>人まで", walker?.GetParam(Customer.PARAM_LINE_LIMIT) ?? guest.GetShowParam(Customer.PARAM_LINE_LIMIT));
        dish_ = Bowl.TYPE_LIST[guest.ramen_[Customer.RAMEN_MAIN_TYPE]];
        soup_ = SoupRecipe.PARAM_BASE_NAMES[guest.ramen_[Customer.RAMEN_S_TYPE]];
        noodles_ = guest.GetLikeNoodlesStr();
    }

    protected override void Update()
    {
        empty_.Move(0);
        if (guests_.Turn(known.Length))
        {
            Read();
        }
        if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, Guest.name_);
        page.Pages(guests_, Guest.name_);
        DrawHead(page.Top(HEAD, out page), Guest);
        page.Top(COMMENT, out page).Inset(0, 2, 0, 2).Balloon().CentredLines(Guest.comment_, space: 2);
        page = page.Inset(0, GAP, 0, 0);
        DrawFigures(page.Top(3 * Area.FIGURE, out page), Guest);
        page = page.Inset(0, GAP, 0, 0);
        if (Guest.IsLikeFound())
        {
            DrawFavourite(page.Top(2 * Area.SLIP + 3, out page));
        }
        else
        {
            var slip = page.Top(Area.SLIP, out page).Plate(Palette.Hinoki[1], Palette.Hinoki[4]).Inset(5, 0, 5, 0);
            slip.Left(110, out slip).Text("好みを調査中", letters: Letters.Bold);
            slip.Inset(0, 6, 0, 0).Gauge(Guest.GetLikeFoundRatio(), Palette.Indigo);
        }
        DrawDemands(page.Inset(0, GAP, 0, 0));
    }

    /// <summary>His picture; how much he has learned to like ramen, how loyal he is, and his gifts.</summary>
    private void DrawHead(Area place, Customer guest)
    {
        bool isRegular = guest.IsRegular();
        var ground = place.Left(PORTRAIT, out place).Plate(Palette.Leaf[1], Palette.Leaf[4]);
        ground.Inset(1, 40, 1, 1).Fill(Palette.Leaf[3]);
        Lib.BeginDouble(ground.G, ground.X + PORTRAIT / 2, ground.Y + HEAD - 6);
        guest.Draw(ground.G, 0, 0, RESBODY_SEB_WAIT_DOWN, 0, null);
        Lib.EndScale(ground.G);
        if (isRegular)
        {
            ground.At(2, 2, 14, 14).Icon(Icon.Star);
        }
        place = place.Inset(6, 0, 0, 0);
        var line = place.Top(Area.FIGURE, out place);
        line.Left(NAME, out line).Text(level_, letters: Letters.Bold);
        line.Right(NEXT, out line).Text(next_, Graphics.ANCHOR_RIGHT, Palette.Sumi[1]);
        line.Inset(0, 6, 4, 0).Gauge(guest.GetNextExpRatio());
        line = place.Top(Area.FIGURE, out place);
        var (word, loyalty) = LoyaltyOf(guest);
        line.Left(NAME, out line).Text(word, color: isRegular ? Palette.Shu[1] : Palette.Sumi[1]);
        if (loyalty is { } ratio)
        {
            line.Inset(0, 6, NEXT + 4, 0).Gauge(ratio, Palette.Sakura);
        }
        for (int i = 0; i < guest.gift_.Length; i++)
        {
            int box = guest.gift_[i][1] == 0 ? RESGAME_SEB_GIFT_RARE_BOX : RESGAME_SEB_GIFT_BOX;
            Hub.resGame_.DrawSeb(place.G, place.X + GIFT * i, place.Y + 3, box, guest.giftGet_[i] == 0 ? 1 : 0);
        }
    }

    /// <summary>How near somebody is to coming regularly, or to his next gift; no ratio once he has given all.</summary>
    public static (string Word, int? Ratio) LoyaltyOf(Customer guest) => !guest.IsRegular() ? ("常連まで", guest.GetRegularRatio())
        : guest.GetGiftIndex() >= 0 ? ("常連さん", guest.GetGiftRatio()) : ("贈物完了", null);

    private void DrawFigures(Area place, Customer guest)
    {
        int speed = walker?.GetParam(Customer.PARAM_EAT_SPEED) ?? guest.GetShowParam(Customer.PARAM_EAT_SPEED);
        var row = place.Top(Area.FIGURE, out place);
        row.Column(0, 2).Value(walker == null ? "平均予算" : "所持金", Area.Sum(walker?.haveMoney_ ?? guest.GetShowParam(Customer.PARAM_BUDGET)));
        row.Column(1, 2).Value("食事早さ", speed);
        row = place.Top(Area.FIGURE, out place);
        row.Column(0, 2).Value("行列限界", patience_);
        row.Column(1, 2).Value("合格点", guest.PassPoint());
        row = place.Top(Area.FIGURE);
        row.Left(row.Width * 3 / 5, out row).Value("合計獲得点数", guest.exp_);
        if (walker != null)
        {
            var full = row.Inset(6, 0, 3, 0);
            full.Left(40, out full).Text("満腹度", color: Palette.Sumi[1]);
            full.Inset(0, 6, 0, 0).Gauge(Math.Min(walker.GetSatietyRatio(), 100), Palette.Shu);
        }
    }

    private void DrawFavourite(Area place)
    {
        var row = place.Top(Area.SLIP, out place);
        row.Column(0, 2).Slip(dish_).Icon(Icon.Heart);
        row.Column(1, 2).Slip(soup_).Icon(SoupIcons.Of(Guest.ramen_[Customer.RAMEN_S_TYPE]));
        place.Inset(0, 3, 0, 0).Slip(noodles_).Icon(Icon.Chopsticks);
    }

    /// <summary>What a bowl must have for him; nothing where he doesn't mind.</summary>
    private void DrawDemands(Area place)
    {
        for (int i = 0; i < TASTES; i++)
        {
            var cell = place.At(0, i / 2 * Area.FIGURE, place.Width, Area.FIGURE).Column(i % 2, 2);
            int demand = Guest.GetShowRamenParam(i);
            cell.Left(15, out var value).Icon(tastes_[i].Icon);
            value.Bottom(1).Fill(Palette.Cream[2]);
            value.Inset(3, 0, 3, 1).Text(tastes_[i].Name, color: Palette.Sumi[1]).Text(demand > 0 ? Area.Figure(demand) : "−", Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        }
    }
}
