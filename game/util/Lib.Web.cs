namespace ext.util;

/// <summary>Pages for the player and scripts on the game's server. Without a server there are none.</summary>
public static partial class Lib
{
    /// <summary>The terms of use.</summary>
    public static string GetNotesUrl() => Config.URL_NOTES;

    public static string GetPrivacyUrl() => Config.URL_PRIVACY;

    /// <summary>Opens the terms of use: the server's page, or the game's own.</summary>
    /// <param name="form">Tells the player if that fails; may be null.</param>
    public static void OpenNotesPage(MyFormBase form)
    {
        if (string.IsNullOrEmpty(GetNotesUrl()))
        {
            form?.Push(new TermsScreen());
        }
        else if (!Canvas.OpenBrowser(GetNotesUrl()))
        {
            form?.Push("通信に失敗しました");
        }
    }
}
