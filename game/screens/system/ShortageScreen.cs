namespace form;

/// <summary>Something is missing, and the shop may have it.</summary>
internal sealed class ShortageScreen() : Screen(SubForm.TYPE_LOW_COST_DIALOG)
{
    /// <summary>What the medal menu begins with.</summary>
    private const int WAIRO_STAMINA = 1, WAIRO_MEDALS = 2;

    private readonly Choice buttons_ = new();

    protected override Choice Selected => buttons_;

    protected override void Update()
    {
        DialogScreen.Answer(Form, buttons_);
        if (Form.result_ == 0)
        {
            Show(Shop);
        }
    }

    protected override void Draw(Graphics g) => Question(g, Form.text_, buttons_, Form.selectButtons_);

    /// <summary>The shop that sells what is missing.</summary>
    private SubForm Shop => Form.mode_ switch
    {
        Player.LOW_COST_MONEY => BillingForm.CreateBuyMoney(Form.value2_),
        Player.LOW_COST_RESOURCES => BillingForm.CreateBuyPoint(Form.value2_),
        Player.LOW_COST_STAMINA => SubForm2.CreateWairoShop(WAIRO_STAMINA),
        _ => SubForm2.CreateWairoShop(WAIRO_MEDALS),
    };
}
