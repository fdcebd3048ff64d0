namespace form;

/// <summary>Waiting for a server, with a text.</summary>
internal abstract class ServerScreen : WaitingScreen
{
    private const int STEP = 4;

    /// <summary>The text, with more and more dots below it.</summary>
    private readonly string[] texts_;

    private readonly Choice buttons_ = new();

    protected ServerScreen(int type, string text) : base(type) => texts_ = [.. ((string[])[" ", ".", "..", "..."]).Select(dots => $"{LT(text)}<br>{dots}")];

    protected override void Draw(Graphics g) => Tell(g, texts_[Form.loopCounter_ / STEP % texts_.Length]);

    protected void Tell(Graphics g, string text) => Question(g, text, buttons_, []);
}

/// <summary>Asks for the time, several times if nobody answers.</summary>
internal sealed class ServerTimeScreen() : ServerScreen(SubForm.TYPE_GET_SERVER_TIME, "時刻取得中")
{
    private const int ATTEMPTS = 6;

    private Task? answer_;
    private int failures_;

    protected override void Update()
    {
        answer_ ??= Request(ZanvoService.GetInstance().ConnectTime);
        if (Waits(ActionReplay.HasEnded(answer_)))
        {
            return;
        }
        bool failed = answer_.IsFaulted;
        answer_ = null;
        if (failed && ++failures_ < ATTEMPTS)
        {
            return;
        }
        Hub.player_.RefreshServerInfo();
        Close();
        if (failed)
        {
            Say("時刻の取得に失敗しました");
        }
    }
}

/// <summary>Asks whether there is something newer, before a screen that meets other players.</summary>
/// <param name="next">That screen.</param>
internal sealed class VersionScreen(SubForm next) : ServerScreen(SubForm.TYPE_CHECK_VERSION, "通信中")
{
    private Task<bool>? answer_;

    protected override void Begin() => answer_ = Request(ZanvoService.GetInstance().CheckAppliVersion);

    protected override void Update()
    {
        if (Waits(ActionReplay.HasEnded(answer_!)))
        {
            return;
        }
        if (answer_ is { IsCompletedSuccessfully: true, Result: true })
        {
            Show(new NewerVersionScreen(), answer =>
            {
                Close();
                if (answer.result_ == NewerVersionScreen.LATER)
                {
                    Show(next);
                }
            });
            return;
        }
        Close();
        if (answer_!.IsFaulted)
        {
            Say("通信に失敗しました");
        }
        else
        {
            Show(next);
        }
    }
}

/// <summary>There is a newer version. Its page opens if the server has one, and the game ends to make room for it; or the player goes on for now.</summary>
internal sealed class NewerVersionScreen() : Screen
{
    public const int END = 0, LATER = 1;

    private static readonly string[] answers_ = ["アプリ終了", "あとで"];

    private readonly Choice buttons_ = new(2) { Current = LATER };

    internal override bool CoversDesk => false;

    protected override void Update()
    {
        buttons_.Move(answers_.Length);
        if (buttons_.IsPressed && buttons_.Current == END)
        {
            Form.Pop(END);
            GoToNewer();
        }
        else if (buttons_.IsPressed || Back)
        {
            Form.Pop(LATER);
        }
    }

    private void GoToNewer()
    {
        Canvas.OpenBrowser(Config.URL_SITE);
        if (Hub.player_ != null)
        {
            Show(LeavingScreen.ToNothing());
        }
        else
        {
            FormManager.GetInstance().RemoveAllForms();
        }
    }

    protected override void Draw(Graphics g) => Question(g, "最新版があります<br>アプリを終了しますか", buttons_, answers_);
}

/// <summary>Asks a server for something, and hands on what it answers.</summary>
/// <param name="progress">How much is done, in percent, if anybody knows.</param>
internal sealed class RequestScreen(Func<object?> request, Action<object?> then, Func<int>? progress = null) : ServerScreen(UNLISTED, "通信中")
{
    /// <summary>Who answers sooner needs no box.</summary>
    private const int PATIENCE = 4;

    private readonly Written<int> percent_ = new(done => $"{LT("通信中")}<br>{done}%\b");

    private Task<object?>? answer_;

    private string failure_ = "通信に失敗しました";

    protected override void Begin() => answer_ = Request(Ask);

    /// <summary>Only the worker that asked knows what went wrong.</summary>
    private object? Ask()
    {
        try
        {
            return request();
        }
        catch
        {
            failure_ = Http.GetErrorCode() > Http.HTTP_OK ? Http.GetErrorText() : failure_;
            throw;
        }
    }

    protected override void Update()
    {
        if (Waits(answer_!.IsCompleted))
        {
            return;
        }
        Close();
        if (answer_.IsCompletedSuccessfully)
        {
            then(answer_.Result);
        }
        else
        {
            Log.Info("A request failed", answer_.Exception);
            Say(failure_);
        }
    }

    protected override void Draw(Graphics g)
    {
        if (Form.update_ > PATIENCE && progress != null)
        {
            Tell(g, percent_.Of(progress()));
        }
        else if (Form.update_ > PATIENCE)
        {
            base.Draw(g);
        }
    }
}
