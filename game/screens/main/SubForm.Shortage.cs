namespace form;

/// <summary>Something is missing, and the shop may have it.</summary>
public partial class SubForm
{
    /// <summary>What the medal menu begins with.</summary>
    private const int WAIRO_STAMINA = 1, WAIRO_MEDALS = 2;

    internal static readonly Screen shortageScreen_ = new Screen<SubForm>(TYPE_LOW_COST_DIALOG)
    {
        Update = form => form.ProShortage(), Draw = (form, g) => form.DrawDialog(g),
    };

    /// <summary>The shop that sells what is missing.</summary>
    private SubForm OpenShop() => mode_ switch
    {
        Player.LOW_COST_MONEY => BillingForm.CreateBuyMoney(value2_),
        Player.LOW_COST_RESOURCES => BillingForm.CreateBuyPoint(value2_),
        Player.LOW_COST_STAMINA => SubForm2.CreateWairoShop(WAIRO_STAMINA),
        _ => SubForm2.CreateWairoShop(WAIRO_MEDALS),
    };

    private bool ProShortage()
    {
        ProDialog();
        if (result_ == 0)
        {
            Push(OpenShop());
        }
        return true;
    }
}
