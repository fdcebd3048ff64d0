using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Asks the player something and waits for the answer, also in the middle of an update.</summary>
public sealed class Dialog(int type, string title)
{
    public const int DIALOG_INFO = 0, DIALOG_WARNING = 1, DIALOG_ERROR = 2, DIALOG_YESNO = 3, DIALOG_YESNOCANCEL = 4;

    public const int BUTTON_OK = 1, BUTTON_CANCEL = 2, BUTTON_YES = 4, BUTTON_NO = 8;

    /// <summary>The captions; null for those of the type.</summary>
    public string[] cmds_;

    private string url_;

    public string Message { get; private set; } = "";

    /// <summary>Sets the message. "&lt;br&gt;" breaks the line; a web address after a TAB opens when the player agrees.</summary>
    public Dialog SetText(string text)
    {
        string[] parts = (text ?? "").Split('\t', StringSplitOptions.TrimEntries);
        Message = Language.TranslateText(parts[0], false).Replace("<br>", "\n");
        url_ = parts.ElementAtOrDefault(1);
        return this;
    }

    /// <summary>The question that a form asks at the moment, or null.</summary>
    public static Dialog Current { get; private set; }

    /// <summary>
    /// Asks and hands the result on. With <see cref="Config.GUI_DIALOG"/> a form of the game asks, and the result comes later.
    /// </summary>
    public void Show(Action<int> onFinish)
    {
        if (!Config.GUI_DIALOG)
        {
            onFinish?.Invoke(Show());
            return;
        }
        Current = this;
        string commands = cmds_ == null ? null : string.Join(',', cmds_);
        IApplication.GetCurrentApp().GetFormManager().Push(new DialogForm(type, Language.TranslateText(title, true), Message, commands)
        {
            Finished = result =>
            {
                Current = null;
                onFinish?.Invoke(result);
                OpenLink(result);
            },
        });
    }

    /// <summary>Answers the result of the pressed button. Whoever backs out answers <see cref="BUTTON_CANCEL"/>.</summary>
    public int Show()
    {
        var buttons = new DialogButtons(type, cmds_);
        string heading = Language.TranslateText(title, true);
        var app = IApplication.GetCurrentApp();
        int button = app.RunOnUiThread(() =>
        {
            app.OnQuestion();
            return ActionReplay.Keep(() => Machine.Window.Ask(heading, Message, buttons.Captions));
        });
        app.OnAnswer(button < 0);
        int result = button < 0 ? BUTTON_CANCEL : buttons.GetResult(button);
        OpenLink(result);
        Canvas.GetInstance().ClearKeyBuffer();
        return result;
    }

    private void OpenLink(int result)
    {
        if (url_ != null && result is BUTTON_OK or BUTTON_YES)
        {
            Canvas.OpenBrowser(url_);
        }
    }
}
