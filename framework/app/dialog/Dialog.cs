using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Asks the player something and waits for the answer, also in the middle of an update.</summary>
public sealed class Dialog(int type, string title)
{
    public const int DIALOG_INFO = 0, DIALOG_WARNING = 1, DIALOG_ERROR = 2, DIALOG_YESNO = 3, DIALOG_YESNOCANCEL = 4;

    public const int BUTTON_OK = 1, BUTTON_CANCEL = 2, BUTTON_YES = 4, BUTTON_NO = 8;

    /// <summary>The captions; null for those of the type.</summary>
    public string[] cmds_;

    private string message_ = "", url_;

    /// <summary>Sets the message. "&lt;br&gt;" breaks the line; a web address after a TAB opens when the player agrees.</summary>
    public Dialog SetText(string text)
    {
        string[] parts = (text ?? "").Split('\t', StringSplitOptions.TrimEntries);
        message_ = Language.TranslateText(parts[0], false).Replace("<br>", "\n");
        url_ = parts.ElementAtOrDefault(1);
        return this;
    }

    /// <summary>Answers the result of the pressed button. Whoever backs out answers <see cref="BUTTON_CANCEL"/>.</summary>
    public int Show()
    {
        var buttons = new DialogButtons(type, cmds_);
        string heading = Language.TranslateText(title, true);
        int button = IApplication.GetCurrentApp().RunOnUiThread(() => Machine.Window.Ask(heading, message_, buttons.Captions));
        int result = button < 0 ? BUTTON_CANCEL : buttons.GetResult(button);
        if (url_ != null && result is BUTTON_OK or BUTTON_YES)
        {
            Canvas.OpenBrowser(url_);
        }
        Canvas.GetInstance().ClearKeyBuffer();
        return result;
    }
}
