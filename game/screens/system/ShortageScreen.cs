namespace form;

/// <summary>Something is missing, and the shop may have it.</summary>
/// <param name="what">One of <c>Player.LOW_COST_</c>.</param>
/// <param name="need">How much the player would have to have.</param>
internal sealed class ShortageScreen(int what, long need) : Screen(SubForm.TYPE_LOW_COST_DIALOG)
{
    private const int SHOP = 0, BACK = 1;

    private readonly Choice buttons_ = new();

    protected override Choice Selected => buttons_;

    protected override bool IsRefusal => true;

    protected override void Begin()
    {
        (Form.text_, Form.selectButtons_) = (Hub.player_.GetLowCostText(what), ["ショップへ", "戻る"]);
        buttons_.Current = BACK;
    }

    protected override void Update()
    {
        DialogScreen.Answer(Form, buttons_);
        if (Form.result_ == SHOP)
        {
            Show(Shop);
        }
    }

    protected override void Draw(Graphics g) => Question(g, Form.text_, buttons_, Form.selectButtons_);

    /// <summary>The shop that sells what is missing.</summary>
    private Screen Shop => what switch
    {
        Player.LOW_COST_MONEY => new MedalShopScreen(MedalItem.TYPE_MONEY, need),
        Player.LOW_COST_RESOURCES => new MedalShopScreen(MedalItem.TYPE_POINT, need),
        _ => new MedalsScreen(),
    };
}
