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
internal sealed class LeavingScreen(Action<SubForm>? leave = null) : SavingScreen(SubForm.TYPE_WEB)
{
    protected override void GoOn() => leave!(Form);
}
