namespace form;

/// <summary>Something is missing, and the shop may have it.</summary>
public partial class SubForm
{
    /// <summary>What the medal menu begins with.</summary>
    private const int WAIRO_STAMINA = 1, WAIRO_MEDALS = 2;

    internal static readonly Screen shortageScreen_ = new Screen<SubForm>(TYPE_LOW_COST_DIALOG)
    {
        Init = form => form.InitShortage(), Update = form => form.ProShortage(), Draw = (form, g) => form.DrawDialog(g),
    };

    /// <summary>The shop that sells what is missing, or null.</summary>
    private SubForm OpenShop()
    {
        int wish = mode_ switch { Player.LOW_COST_MEDAL => WAIRO_MEDALS, Player.LOW_COST_STAMINA => WAIRO_STAMINA, _ => -1 };
        var shop = wish < 0 ? null : Screen.Of(TYPE_WAIRO_SHOP)?.Open();
        if (shop != null)
        {
            shop.mode_ = wish;
        }
        return shop;
    }

    private void InitShortage()
    {
        if (OpenShop() == null)
        {
            (selectButtons_, select_) = (["戻る"], 0);
        }
    }

    private bool ProShortage()
    {
        ProDialog();
        if (result_ == 0 && selectButtons_.Length > 1)
        {
            Push(OpenShop());
        }
        return true;
    }
}
