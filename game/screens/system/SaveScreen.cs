namespace form;

/// <summary>Saving, because the player wants it.</summary>
internal sealed class SaveScreen() : SavingScreen(SubForm.TYPE_SAVE)
{
    protected override void GoOn()
    {
        if (Enter)
        {
            Close();
        }
    }
}

/// <summary>Whoever leaves the game for its title, a web page or altogether saves first.</summary>
internal sealed class LeavingScreen(Action<SubForm> leave) : SavingScreen(SubForm.TYPE_WEB)
{
    public static LeavingScreen ToTitle() => new(static form => form.formMan_.ChangeCurrentForm(new TitleForm()));

    /// <summary>Ends the program.</summary>
    public static LeavingScreen ToNothing() => new(static form => form.formMan_.RemoveAllForms());

    /// <summary>Opens a page in the browser.</summary>
    public static LeavingScreen To(string url) => new(form =>
    {
        form.Pop();
        if (!Canvas.OpenBrowser(url))
        {
            form.Push("通信に失敗しました");
        }
    });

    protected override void GoOn() => leave(Form);
}
