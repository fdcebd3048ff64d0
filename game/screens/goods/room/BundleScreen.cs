namespace form;

/// <summary>What came with a bundle out of the medal shop.</summary>
internal sealed class BundleScreen(MedalItem bundle) : Screen(BillingForm.TYPE_EX_SHOP_CHECK)
{
    private const int ROW = 30;

    private readonly Choice buttons_ = new();
    private BaseDataExt[] contents_ = [];
    private string count_ = "";

    protected override void Begin()
    {
        contents_ = [.. bundle.script_.Select(line => Get.Goods(MedalTrade.GetReward(line, 1))).OfType<BaseDataExt>()];
        count_ = Area.Count(bundle.value_);
    }

    protected override void Update()
    {
        buttons_.Move(1);
        if (buttons_.IsPressed || Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "商品を受け取りました!");
        page.Bottom(Area.BUTTON, out page).Middle(104, Area.BUTTON).Buttons(buttons_, "了解");
        page = page.Inset(0, 0, 0, 4).Paper().Inset(6, 4, 6, 4);
        foreach (var good in contents_)
        {
            var row = page.Top(ROW, out page);
            good.DrawIcon(row.G, row.X, row.Y + 2);
            row.Inset(28, 0, 0, 0).Text(good.GetName(), letters: Letters.Bold).Text(count_, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
            row.Bottom(1).Fill(Palette.Cream[2]);
        }
    }
}
