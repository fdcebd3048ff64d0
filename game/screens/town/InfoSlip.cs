namespace form;

/// <summary>A slip of paper on the shelf's upper edge: what lies under the cursor, or how somebody does who is followed.</summary>
internal static class InfoSlip
{
    /// <summary>One line, or two beside a head.</summary>
    public const int LOW = 20, HIGH = 38;

    /// <summary>Where the longest one ends.</summary>
    public const int RIGHT = 318;

    private const int X = 3, MOST = RIGHT - X, HEAD = 34, ICON = 14, LINE = 18, GIFT = 16, INTEREST = 30, LEVEL = 30, FIGURES = 126, PURSE = 42;

    /// <summary>How much room figures of buildings take.</summary>
    private const int POPULARITY = 44, PAIRS = 40, POINTS = 56;

    /// <summary>And those of shops, which all fit beside a festival.</summary>
    private const int FAME = 36, ROOM = 40;

    /// <summary>Wider places have a word besides the icon.</summary>
    private const int WORDS = 76;

    /// <summary>What a shop has of each kind, and how much of it fits in.</summary>
    private static readonly Written<(int Has, int Most)>[] rooms_ = [Room(), Room(), Room()];

    private static readonly Written<int> level_ = new(level => $"Lv {level}");

    private static AppData Hub => AppData.GetInstance();

    /// <param name="bottom">The upper edge of the shelf.</param>
    /// <param name="hidden">How much of it is still behind the shelf, in percent.</param>
    public static void DrawCell(Graphics g, ShopChip chip, int width, int bottom, int hidden)
    {
        if (chip.building_ is { } building)
        {
            var model = building.GetModel();
            bool gathersPoints = model.IsPointGetChip();
            var line = Begin(model.name_, (gathersPoints ? POINTS : 0) + PAIRS + POPULARITY);
            if (gathersPoints)
            {
                var points = line.Right(POINTS, out line);
                points.At(0, 2, ICON, ICON).Icon(Icon.Flask);
                points.Inset(ICON + 2, 6, 4, 0).Gauge(building.GetPointGetRatio(), Palette.Teal);
            }
            line = Figure(line, PAIRS, Icon.Plus, Area.Figure(building.combo_.Size()));
            Figure(line, POPULARITY, Icon.Heart, Area.Figure(building.popular_));
        }
        else if (chip.store_?.info_ is { } store && store.IsEnemyStore())
        {
            var line = Begin("", 0);
            store.DrawRivalStoreIcon(g, line.X, line.Y);
            line.Inset(26, 0, 0, 0).Text(store.enemyInfo_.GetModel().name_, letters: Letters.Bold);
        }
        else if (chip.store_?.info_ is { } own)
        {
            DrawShop(Begin(own.name_, rooms_.Length * ROOM + 2 * FAME), own);
        }

        // Writes the name; answers the place for figures. Where both are too much for a line, the name has one of its own.
        Area Begin(string name, int figures)
        {
            int words = name == "" ? 0 : Letters.Bold.StringWidth(name) + 6;
            int height = words + figures + 8 > Math.Min(width - 2 * X, MOST) ? HIGH : LOW;
            var line = Slip(g, width, bottom + height * hidden / 100, height).Inset(6, 0, 2, 0);
            (height == HIGH ? line.Top(LINE, out line) : line.Left(words, out line)).Text(name, letters: Letters.Bold);
            return line;
        }
    }

    public static void DrawWalker(Graphics g, HumanBase human, int width, int bottom)
    {
        switch (human)
        {
            case HumanClerk { storeInfo_: { } store } when store.IsEnemyStore():
                Slip(g, width, bottom, LOW).Inset(6, 0, 6, 0).Text(MyFormBase.LT("<0>の店員", MyFormBase.LT(store.enemyInfo_.GetModel().name_)), letters: Letters.Bold);
                break;
            case HumanClerk clerk:
                DrawClerk(Slip(g, width, bottom, HIGH), clerk);
                break;
            case HumanCustomer { reviewer_: 1 } guest:
                DrawGuest(Slip(g, width, bottom, HIGH), guest);
                break;
            default:
                Slip(g, width, bottom, LOW).Inset(6, 0, 6, 0).Text("審査員", letters: Letters.Bold);
                break;
        }
    }

    private static Written<(int Has, int Most)> Room() => new(room => $"{room.Has}/{room.Most}");

    private static Area Slip(Graphics g, int width, int bottom, int height) =>
        new Area(null, g, X, bottom - height + 1, Math.Min(width - 2 * X, MOST), height).Plate(Palette.Cedar[0], Palette.Cream[4]);

    private static void DrawShop(Area line, StoreInfo shop)
    {
        var model = shop.GetBaseModelData();
        line = Figure(line, ROOM, Icon.Cook, rooms_[0].Of((shop.clerk_.Size(), model.clerkNum_)));
        line = Figure(line, ROOM, Icon.Dumplings, rooms_[1].Of((shop.sideMenu_.Size(), model.sideMenuNum_)));
        line = Figure(line, ROOM, Icon.MenuStrip, rooms_[2].Of((shop.menu_.Size(), model.menuNum_)));
        line = Figure(line, FAME, Icon.Star, Area.Figure(shop.GetStoreParam(StoreInfo.STORE_PARAM_CHARISMA)));
        Figure(line, FAME, Icon.Heart, Area.Figure(shop.GetStoreParam(StoreInfo.STORE_PARAM_POPULAR)));
    }

    /// <summary>Draws a figure at the right end; answers what is left.</summary>
    private static Area Figure(Area line, int width, Icon icon, string value)
    {
        var place = line.Right(width, out line);
        place.At(0, 2, ICON, ICON).Icon(icon);
        place.Inset(ICON, 0, 4, 0).Text(value, Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
        return line;
    }

    private static void DrawClerk(Area slip, HumanClerk clerk)
    {
        var (upper, lower) = Lines(slip);
        clerk.clerk_.DrawHead(slip.G, slip.X + HEAD / 2, slip.Y + HIGH - 6);
        var strength = upper.Right(Math.Min(upper.Width / 2, 110), out upper);
        upper.Text(clerk.clerk_.name_, letters: Letters.Bold);
        strength.Left(strength.Width / 2 - 4, out strength).Text("体力", Graphics.ANCHOR_RIGHT, Palette.Sumi[1]);
        strength.Inset(4, 6, 4, 0).Gauge(Member.FreshnessOf(clerk.clerk_, clerk), Palette.Leaf);
        for (int i = 0; i < ClerkModel.PARAM_LIST.Length; i++)
        {
            var place = lower.Column(i, ClerkModel.PARAM_LIST.Length);
            Hub.resWindow_.DrawSeb(slip.G, place.X, place.Y + 2, RESWINDOW_SEB_CLERK_STATUS_ICON, i);
            bool hasWord = place.Width >= WORDS;
            var words = place.Inset(ICON, 0, 8, 0);
            if (hasWord)
            {
                words.Text(ClerkModel.PARAM_LIST[i], color: Palette.Sumi[1]);
            }
            words.Inset(hasWord ? 0 : 4, 0, 0, 0).Text(Area.Figure(clerk.clerk_.GetParam(i)), hasWord ? Graphics.ANCHOR_RIGHT : Graphics.ANCHOR_LEFT, letters: Letters.Bold);
        }
    }

    private static void DrawGuest(Area slip, HumanCustomer guest)
    {
        var (upper, lower) = Lines(slip);
        Customer model = guest.GetModel();
        bool regular = model.IsRegular(), inMainShop = Hub.player_.IsMainShop();
        model.DrawHead(slip.G, slip.X + HEAD / 2, slip.Y + HIGH - 6, regular ? Customer.HEAD_SMILE : Customer.HEAD_NORMAL);
        if (regular)
        {
            slip.At(2, 2, 12, 12).Icon(Icon.Star);
        }
        upper.Left(upper.Width * 2 / 5, out upper).Text(model.name_, letters: Letters.Bold);
        if (inMainShop)
        {
            DrawLoyalty(upper, model);
        }
        else
        {
            DrawAppetite(upper, guest);
        }
        if (model.IsLikeFound())
        {
            DrawLevel(lower, guest, model);
        }
        else if (inMainShop)
        {
            lower.Left(lower.Width * 3 / 5, out lower).Text("好みを調査中", color: Palette.Indigo[1]);
            lower.Inset(0, 6, 6, 0).Gauge(model.GetLikeFoundRatio(), Palette.Indigo);
        }
        else
        {
            lower.Text("本店で聞き取りできます", color: Palette.Sumi[1]);
        }
    }

    /// <summary>How near the guest is to coming regularly, or to the next gift, and what a bowl has to reach.</summary>
    private static void DrawLoyalty(Area line, Customer model)
    {
        bool regular = model.IsRegular();
        var (word, loyalty) = GuestScreen.LoyaltyOf(model);
        var pass = line.Right(line.Width * 2 / 5, out line);
        pass.Tip("合格点");
        pass.Left(pass.Width / 2, out pass).Right(14).Icon(Icon.Heart);
        pass.Inset(0, 0, 6, 0).Text(Area.Figure(model.PassPoint()), Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
        line.Left(line.Width / 2, out line).Text(word, color: regular ? Palette.Shu[1] : Palette.Sumi[1]);
        if (regular && model.GetGiftIndex() is >= 0 and var gift)
        {
            bool isRare = model.gift_[gift][1] == 0;
            Hub.resGame_.DrawSeb(line.G, line.X, line.Y + 1, isRare ? RESGAME_SEB_GIFT_RARE_BOX : RESGAME_SEB_GIFT_BOX);
            line = line.Inset(GIFT, 0, 0, 0);
        }
        if (loyalty is { } ratio)
        {
            line.Inset(2, 6, 5, 0).Gauge(ratio, Palette.Sakura);
        }
    }

    /// <summary>Interest in the shops, how full the guest is, and what is left of the money.</summary>
    private static void DrawAppetite(Area line, HumanCustomer guest)
    {
        guest.DrawInterestGauge(line.G, line.X, line.Y + 2);
        var next = line.At(0, 14, INTEREST, 2).Fill(Palette.Sumi[1]);
        next.Left(INTEREST * guest.GetInterestOneRatio() / 100).Fill(Palette.Leaf[3]);
        line = line.Inset(INTEREST + 8, 0, 0, 0);
        int full = guest.GetSatietyRatio();
        for (int i = 0; i < 2; i++)
        {
            var place = line.Column(i, 2);
            place.At(0, 2, ICON, ICON).Icon(i == 0 ? Icon.Bowl : Icon.Coin);
            place.Inset(ICON + 2, 6, 4, 0).Gauge(i == 0 ? Math.Min(full, 100) : Lib.GetRatio(guest.haveMoney_, guest.haveMoneyMax_), i == 0 ? Palette.Shu : Palette.Amber);
        }
    }

    private static void DrawLevel(Area line, HumanCustomer guest, Customer model)
    {
        // In a narrow town the figures need the gauge's room, and in half of one, beside a festival, that of the level as well.
        int room = Math.Min(line.Width * 2 / 5, line.Width - FIGURES);
        if (room >= LEVEL)
        {
            var level = line.Left(room, out line);
            level.Left(Math.Max(level.Width / 2, LEVEL), out level).Text(level_.Of(model.lv_), letters: Letters.Bold);
            if (level.Width > LEVEL / 2)
            {
                level.Inset(0, 6, 8, 0).Gauge(model.GetNextExpRatio());
            }
        }
        line = line.Inset(0, 0, 4, 0);
        for (int i = 0; i < Customer.PARAM_LIST.Length; i++)
        {
            // The purse has most digits.
            var place = i == 0 ? line.Left(Math.Max(line.Width * 3 / 8, PURSE), out line) : line.Column(i - 1, Customer.PARAM_LIST.Length - 1);
            Hub.resWindow_.DrawSeb(line.G, place.X, place.Y + 1, RESWINDOW_SEB_CUSTOMER_ICON, i);
            long value = i == 0 ? model.GetShowParam(0) : guest.GetParam(i);
            place.Inset(ICON, 0, 2, 0).Text(Area.Figure(value), Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
        }
    }

    /// <summary>The lines beside the head's ground.</summary>
    private static (Area Upper, Area Lower) Lines(Area slip)
    {
        slip.At(1, 1, HEAD, HIGH - 2).Fill(Palette.Indigo[4]);
        slip.At(HEAD + 1, 1, 1, HIGH - 2).Fill(Palette.Cedar[0]);
        var lines = slip.Inset(HEAD + 6, 0, 0, 0);
        return (lines.At(0, 1, lines.Width, LINE), lines.At(0, 1 + LINE, lines.Width, LINE));
    }
}
