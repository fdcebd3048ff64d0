namespace form;

/// <summary>All shops of the chain. A press opens one.</summary>
internal sealed class ShopsScreen() : Screen(SubForm.TYPE_STORE_ALL_LIST)
{
    private const int ROW = 88, ROOM = 104, ICON = 14, WORD = 24;

    private readonly Choice shops_ = new();
    private (StoreInfo Shop, string Short, string Staff, string Menu)[] rows_ = [];

    protected override Choice Selected => shops_;

    protected override void Begin() => List();

    private void List() => rows_ =
    [
        .. Hub.player_.OwnStores().Select(shop => (shop, shop.GetNumber() is { } number ? LT("<0>号店", number) : shop.name_, $"{shop.clerk_.Size()}/{shop.GetBaseModelData().clerkNum_}", $"{shop.menu_.Size()}/{shop.GetBaseModelData().menuNum_}")),
    ];

    protected override void Update()
    {
        shops_.Move(rows_.Length);
        if (shops_.IsPressed)
        {
            var shop = rows_[shops_.Current].Shop;
            ShopScreen.ShowMapOf(shop);
            Hub.frmGame_.GoTo(shop);
            Show(new ShopScreen(shop), _ => List());
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        foreach (var row in Window(g, "店舗一覧").Paper().Rows(shops_, ROW))
        {
            DrawShop(row, rows_[row.Index]);
        }
    }

    private static void DrawShop(Area row, (StoreInfo Shop, string Short, string Staff, string Menu) entry)
    {
        var shop = entry.Shop;
        var card = row.Ground();
        var room = card.Left(ROOM, out card).Inset(0, 4, 0, 4);
        ShopPicture.Draw(room, shop, shop.pattern_);
        Hub.player_.DrawStoreIcon(card.G, shop, room.X + 3, room.Y + 3);
        card = card.Inset(6, 6, 2, 5);
        card.Top(18, out card).Name(Letters.Small.StringWidth(shop.name_) > card.Width ? entry.Short : shop.name_);
        var sum = card.Top(20, out card);
        sum.Left(ICON, out sum).Icon(Icon.Coin);
        string income = Area.Sum(shop.monthlyIncome_);
        sum = sum.Inset(4, 0, 2, 0).Text(income, letters: Letters.Figures);
        if (Letters.Figures.StringWidth(income) + WORD <= sum.Width)
        {
            sum.Text("売上", Graphics.ANCHOR_RIGHT, Palette.Sumi[2], Letters.Small);
        }
        card.Top(1, out card).Fill(Palette.Cream[2]);
        Figure(card.Cell(0, 2, 2, 2), Icon.Heart, Area.Figure(shop.GetStoreParam(StoreInfo.STORE_PARAM_POPULAR)));
        Figure(card.Cell(1, 2, 2, 2), Icon.Star, Area.Figure(shop.GetStoreParam(StoreInfo.STORE_PARAM_CHARISMA)));
        Figure(card.Cell(2, 2, 2, 2), Icon.Cook, entry.Staff);
        Figure(card.Cell(3, 2, 2, 2), Icon.MenuStrip, entry.Menu);
    }

    private static void Figure(Area place, Icon icon, string value)
    {
        place.Left(ICON, out place).Icon(icon);
        place.Inset(3, 0, 0, 0).Text(value, color: Palette.Sumi[1]);
    }
}
