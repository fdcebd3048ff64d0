namespace form;

/// <summary>Some shop has nobody for its kitchen or its guests: it is looked at until none is left.</summary>
internal sealed class StaffCheckScreen() : Screen(SubForm.TYPE_CLERK_CHECK)
{
    private bool told_;

    protected override void Update()
    {
        if (!told_)
        {
            told_ = true;
            Show(SubForm.MakeTalkForm(Talk.TYPE_OPERATOR, "調理担当か接客担当がいない店舗があるみたいです。急いで設定し直しましょう。", ""));
        }
        else if (Hub.player_.GetCheckClerkStore().FirstOrDefault() is { } shop)
        {
            Show(new StaffScreen(shop, fromTown: true));
        }
        else
        {
            Close();
        }
    }
}
