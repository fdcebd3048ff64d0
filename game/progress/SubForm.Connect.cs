/*
 * Asks the server in background tasks and polls them at each update, so the game keeps drawing
 * while it waits. answer_ holds the running task for both screens. The time screen starts its task
 * in its update and repeats it on failure; the version screen starts its task once in Init and
 * then opens nextForm_, a question or an error message.
 */
namespace form;

/// <summary>Waiting for the server: for its time, and for its word on the newest version before screens that meet other players.</summary>
public partial class SubForm
{
    private const int TIME_ATTEMPTS = 6;

    internal static readonly Screen
        serverTimeScreen_ = new Screen<SubForm>(TYPE_GET_SERVER_TIME)
        {
            RightKey = AppData.SOFT_NONE, Update = form => form.ProGetServerTime(),
            Draw = (form, g) => form.DrawConnect(g, "時刻取得中", form.loopCounter_),
        },
        versionScreen_ = new Screen<SubForm>(TYPE_CHECK_VERSION)
        {
            RightKey = AppData.SOFT_NONE, Init = form => form.answer_ = Task.Run(ZanvoService.GetInstance().CheckAppliVersion),
            Update = form => form.ProCheckVersion(), Draw = (form, g) => form.DrawConnect(g, "通信中", form.loopCounter_),
        };

    private SubForm nextForm_;

    /// <summary>The server's answer: whether there is something newer.</summary>
    private Task<bool> answer_;

    /// <param name="next">The screen that opens if there is no newer version.</param>
    public static SubForm CreateCheckVersion(SubForm next) => new(TYPE_CHECK_VERSION) { nextForm_ = next };

    /// <summary>Covers the game while a server is asked.</summary>
    public void DrawConnect(Graphics g, string text, int frame)
    {
        FillFullAlpha(g);
        Lib.SetCenterOrigin(g, VIEW_SIZE, VIEW_SIZE);
        g.FillRect(0, 86, VIEW_SIZE, 68, Palette.Indigo[2]);
        g.FillRect(0, 88, VIEW_SIZE, 64, Palette.Indigo[4]);
        DrawMiddle(g, text, 20, 100, 200, 16, AppData.COLOR_FONT_BLACK);
        // Shows 0 to 3 dots, each count for 4 frames: frame 13 gives 13 / 4 % 4 = 3.
        DrawMiddle(g, "・・・"[..(frame / 4 % 4)], 20, 124, 200, 16, AppData.COLOR_FONT_BLACK);
    }

    private bool ProGetServerTime()
    {
        formMan_.DrawAllForms();
        // Starts a task on the first update and again after each failed attempt, when answer_ is
        // null. The result true only serves the field's type; failure shows as an exception.
        answer_ ??= Task.Run(() =>
        {
            ZanvoService.GetInstance().ConnectTime();
            return true;
        });
        if (!answer_.IsCompleted)
        {
            return true;
        }
        bool failed = answer_.IsFaulted;
        answer_ = null;
        // value1_ counts failures: the first five return here to try again, the sixth goes on to
        // the message.
        if (failed && ++value1_ < TIME_ATTEMPTS)
        {
            return true;
        }
        apdat_.player_.RefreshServerInfo();
        Pop();
        return !failed || Push("時刻の取得に失敗しました");
    }

    private bool ProCheckVersion()
    {
        formMan_.DrawAllForms();
        // Set once the question was asked, so this is the update after the player's answer. Result
        // 0 leads to the screen for ending the app; any other closes this one without opening
        // nextForm_.
        if (dialog_ != null)
        {
            Pop();
            return dialog_.result_ != 0 || Push(CreateAppliEnd());
        }
        if (!answer_.IsCompleted)
        {
            return true;
        }
        // The state is checked first, as Result would throw on a faulted task.
        if (answer_.IsCompletedSuccessfully && answer_.Result)
        {
            return Push(dialog_ = MakeDialog("最新版があります<br>アプリを終了しますか", BUTTONSTR_HAI_IIE));
        }
        Pop();
        return answer_.IsFaulted ? Push("通信に失敗しました") : Push(nextForm_);
    }
}
