namespace form;

/// <summary>
/// A slip of paper with the latest sale of the chain: in which shop, what, how often this month, and what that has brought and cost. It rises
/// from behind the shelf and sinks when nothing is sold for a while. A click opens the sales.
/// </summary>
internal sealed class SaleSlip
{
    private const int HEIGHT = NewsSlip.HEIGHT, EDGE = 5, SHOP = 20, PICTURE = 24, ICON = 18, GAP = 8, RISE = 4, WIDEST = 330;

    /// <summary>The frames in which a sale can be read. In a full town several follow it in each second.</summary>
    private const int READ = 30;

    private object[]? told_;
    private int up_, since_;

    private static Player Player => AppData.GetInstance().player_;

    /// <param name="bottom">Behind this line it is hidden.</param>
    /// <param name="left">As far as this something else is seen.</param>
    public void Draw(Graphics g, int bottom, int left)
    {
        bool isRead = told_ == null || IApplication.TotalFrames - since_ >= READ;
        if (isRead && Player.takingInfo_ is { } latest && latest != told_)
        {
            (told_, since_) = (latest, IApplication.TotalFrames);
        }
        up_ = Math.Clamp(up_ + (isRead && Player.takingInfo_ == null ? -1 : 1), 0, RISE);
        if (up_ == 0 || told_ is not [StoreInfo shop, { } sold, ..])
        {
            return;
        }
        var (name, count, brought, cost) = Read(sold);
        // An upright view has no room for what it cost, nor one as wide as half a display beside a long goal, and a friend pays that himself.
        string times = count > 0 ? Area.Count(count) : "", sum = Area.Sum(brought), expense = Desk.IsWide && !shop.IsFriendStore() ? Area.Sum(-cost) : "";
        int view = GameView.GetInstance().WholeWidth - 2 * EDGE, head = EDGE + SHOP + PICTURE, room = Math.Min(view - left, WIDEST);
        int width = head + Letters.Bold.StringWidth(MyFormBase.LT(name)) + Letters.Bold.StringWidth(times) + Letters.Bold.StringWidth(sum) + ICON + 3 * (GAP + 1) + EDGE;
        if (room < WIDEST && width + Letters.Bold.StringWidth(expense) > room)
        {
            expense = "";
        }
        width = Math.Min(width + Letters.Bold.StringWidth(expense), room);
        g.PushClip(0, 0, GameView.GetInstance().WholeWidth, bottom);
        var slip = new Area(null, g, EDGE + view - width, bottom - HEIGHT * up_ / RISE, width, HEIGHT).Plate(Palette.Cedar[0], Palette.Cream[4]);
        Player.DrawStoreIcon(g, shop, slip.X + EDGE - 2, slip.Y + 1);
        DrawPicture(slip.At(EDGE + SHOP, 1, PICTURE, HEIGHT - 2), sold);
        var line = slip.Inset(head, 0, EDGE, 0);
        if (expense != "")
        {
            line = Figure(line, expense, Palette.Shu[1]).Inset(0, 0, GAP, 0);
        }
        line = Figure(line, sum, null);
        line.Right(ICON, out line).Icon(Icon.Coin);
        line = Figure(line.Inset(0, 0, GAP, 0), times, Palette.Cedar[1]).Inset(0, 0, GAP, 0);
        line.Name(BowlRow.Fit(name, line.Width));
        slip.Press(GameView.ID_EXT_BUTTON, GameView.KEYID_3);
        g.PopClip();
    }

    /// <summary>Other news is told instead, and afterwards what was sold before it is old.</summary>
    public void MakeWay() => (told_, up_) = (null, 0);

    /// <summary>Draws a figure at the right end; answers what is left.</summary>
    private static Area Figure(Area line, string figure, int? color)
    {
        line.Right(Letters.Bold.StringWidth(figure) + 1, out line).Text(figure, Graphics.ANCHOR_RIGHT, color, Letters.Bold);
        return line;
    }

    private static void DrawPicture(Area place, object sold)
    {
        if (sold is CookMaterial goods)
        {
            goods.DrawIcon(place.G, place.X, place.Y - 1);
        }
        else
        {
            place.Icon(Icon.Bowl);
        }
    }

    private static (string Name, int Count, int Brought, int Cost) Read(object sold) => sold switch
    {
        RamenRecipe bowl => (bowl.name_, bowl.monthlyBuyCount_, bowl.monthlySalePrice_, bowl.monthlyCostPrice_),
        // Most of its month lies on bowls and was paid with them, so a slice tells only of itself.
        ToppingMaterial topping => (topping.GetName(), 0, topping.GetSalePrice(), topping.GetCostPrice()),
        SoldMaterial goods => (goods.GetName(), goods.monthlyBuyCount_, goods.monthlySalePrice_, goods.monthlyCostPrice_),
        _ => ("", 0, 0, 0),
    };
}
