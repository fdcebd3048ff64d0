namespace form;

/// <summary>Fills the stoves of all shops with soup, for an item or for research points.</summary>
internal sealed class SoupRefillScreen() : Screen(SubForm.TYPE_SOUP_CHARGE)
{
    private const int PRICE = 24, PICTURE = 108, GAP = 8;

    private readonly Choice button_ = new();

    /// <summary>Read whenever the stock changes: Komugi gives some to whoever comes here for the first time.</summary>
    private readonly Written<int> caption_ = new(left => left > 0 ? "使用する" : LT("<0>ポイントで使用する", Item.GetShopBuyPrice())), stock_ = new(left => LT("残り <0>", left));
    private BowlPortrait portrait_ = null!;

    private static ItemData Item => ItemData.soupCharge_;

    protected override void Begin()
    {
        portrait_ = new();
        portrait_.Show(Hub.instantSoupList_[0].GetRecipe(), null);
    }

    protected override void End() => portrait_.Dispose();

    protected override void Update()
    {
        if (Item.GetNum() == 0 && Item.stockFlag_ != 0)
        {
            Close();
            Say(LT("<0>を<br>所持していません", Item.GetName()));
            return;
        }
        button_.Move(1);
        if (button_.IsPressed)
        {
            Refill();
        }
        else if (Back)
        {
            Close();
        }
    }

    private void Refill()
    {
        var price = Item.GetNum() > 0 ? default : Price.Of(Item);
        if (!CanPay(price))
        {
            return;
        }
        if (!Hub.player_.FillStoves())
        {
            Say("今使っても<br>効果がありません");
        }
        else if (Pay(price))
        {
            Item.Add(-1);
            Close();
            Show(new ItemWorksScreen(Item));
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "スープの補充");
        portrait_.Draw(page.Top(PICTURE, out page), Form.loopCounter_);
        page.Top(GAP, out page);
        var item = page.Top(PRICE, out page);
        Item.DrawIcon(g, item.X + 4, item.Y);
        item.Inset(30, 0, 4, 0).Text(Item.GetName(), letters: Letters.Bold).Text(stock_.Of(Item.GetNum()), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        page.Bottom(Area.BUTTON, out page).Item(button_, 0).Button(caption_.Of(Item.GetNum()));
        page.CentredLines("厨房のコンロの数を増やすと<br>スープ切れになりにくくなります", Palette.Sumi[1]);
    }
}
