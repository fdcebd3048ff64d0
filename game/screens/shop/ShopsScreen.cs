#nullable enable
namespace form;

/// <summary>All shops of the chain. A press opens one.</summary>
internal sealed class ShopsScreen() : Screen(SubForm.TYPE_STORE_ALL_LIST)
{
    private const int ROW = 40, ICON = 14;

    private readonly Choice shops_ = new();
    private (StoreInfo Shop, string Staff, string Menu)[] rows_ = [];

    protected override Choice Selected => shops_;

    protected override void Begin() => List();

    private void List() => rows_ =
    [
        .. Hub.player_.GetShopMaps().SelectMany(map => map.stores_).Where(shop => shop.IsPlayerStore())
            .Select(shop => (shop, $"{shop.clerk_.Size()}/{shop.GetBaseModelData().clerkNum_}", $"{shop.menu_.Size()}/{shop.GetBaseModelData().menuNum_}")),
    ];

    protected override void Update()
    {
        shops_.Move(rows_.Length);
        if (shops_.IsPressed)
        {
            Show(SubForm.CreateStoreEdit(rows_[shops_.Current].Shop), _ => List());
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

    private static void DrawShop(Area row, (StoreInfo Shop, string Staff, string Menu) entry)
    {
        var shop = entry.Shop;
        var card = row.Ground();
        Hub.player_.DrawStoreIcon(card.G, shop, card.X, card.Y + 8);
        card = card.Inset(27, 2, 3, 2);
        card.Top(18, out var figures).Text(shop.name_, letters: Letters.Bold).Text(Area.Sum(shop.monthlyIncome_), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        Figure(figures.Column(0, 4, 2), Icon.People, Area.Figure(shop.GetStoreParam(StoreInfo.STORE_PARAM_POPULAR)));
        Figure(figures.Column(1, 4, 2), Icon.Star, Area.Figure(shop.GetStoreParam(StoreInfo.STORE_PARAM_CHARISMA)));
        Figure(figures.Column(2, 4, 2), Icon.Cook, entry.Staff);
        Figure(figures.Column(3, 4, 2), Icon.MenuStrip, entry.Menu);
    }

    private static void Figure(Area place, Icon icon, string value)
    {
        place.Left(ICON, out place).Icon(icon);
        place.Inset(3, 0, 0, 0).Text(value, color: Palette.Sumi[1]);
    }
}
