namespace form;

/// <summary>Messages and questions, and ways out of the game. The number of the pressed button is their result; it stays -1 when the player goes back.</summary>
public partial class SubForm
{
    public const string BUTTONSTR_HAI_IIE = "はい\tいいえ";

    public string[] selectButtons_ = [];

    /// <summary>A message with one button.</summary>
    public static SubForm MakeDialog(string text) => MakeDialog(text, "");

    /// <summary>A question.</summary>
    /// <param name="buttons">The captions, separated by TABs.</param>
    public static SubForm MakeDialog(string text, string buttons, int defaultSelect = 0) => new(TYPE_DIALOG)
    {
        text_ = text, selectButtons_ = buttons == "" ? ["了解"] : buttons.Split('\t'), select_ = defaultSelect,
    };

    public static SubForm CreateManualPage(Help help) => new(new ChapterScreen(help));

    /// <summary>Saves and goes back to the title.</summary>
    public static SubForm CreateGoTitle() => new(new LeavingScreen(form => form.formMan_.ChangeCurrentForm(new TitleForm())));

    /// <summary>Saves and ends the program.</summary>
    public static SubForm CreateAppliEnd() => new(new LeavingScreen(form => form.formMan_.RemoveAllForms()));

    /// <summary>Saves and opens a page in the browser.</summary>
    public static SubForm CreateWeb(string url) => new(new LeavingScreen(form =>
    {
        form.Pop();
        if (!Canvas.OpenBrowser(url))
        {
            form.Push("通信に失敗しました");
        }
    }));

    public static SubForm CreateNotesPage() => CreateWeb(Lib.GetNotesUrl());

    public static SubForm CreatePrivacyPolicy() => CreateWeb(Lib.GetPrivacyUrl());

    public static SubForm CreateThisAppliPage() => CreateWeb(Config.URL_SITE);

    /// <param name="next">The screen that opens if there is no newer version.</param>
    public static SubForm CreateCheckVersion(SubForm next) => new(new VersionScreen(next));
}
