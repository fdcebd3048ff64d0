using Noren.Host;

namespace main;

/// <summary>The game as the window drives it.</summary>
public sealed class Main : IApplication
{
    /// <summary>Frames a second; forms may want others.</summary>
    private const int FPS = 20;

    /// <summary>After so many frames the player is done with drawing the window larger or smaller.</summary>
    private const int SETTLES = 10;

    private const string SERVER_PREF = "SERVER", SERVER_KEY_PREF = "SERVER_KEY", FULL_SCREEN_PREF = "FULL_SCREEN", WIDTH_PREF = "WINDOW_WIDTH", HEIGHT_PREF = "WINDOW_HEIGHT";

    private readonly FormManager forms_ = new();

    /// <summary>The window fills the screen, as far as the next start will know. Null as long as nothing may be written.</summary>
    private bool? isFullScreen_;

    /// <summary>The window's size, and for how many frames it has been another one than the next start will know.</summary>
    private (int Width, int Height) size_;
    private int sinceResize_;

    public Main() => Init(this);

    public static Main GetInstance() => (Main)GetCurrentApp();

    protected override Type Settings => typeof(cfg.MyConfig);

    public override FormManager GetFormManager() => forms_;

    /// <summary>Plays a sound for which the music falls silent; null ends it.</summary>
    public static void SetJingle(SoundBase sound) => SoundPlayer.GetInstance().PlayJingle(sound);

    public static SoundBase GetJingle() => SoundPlayer.GetInstance().GetJingle();

    protected override void OnCreate()
    {
        if (!CanStart())
        {
            // Without a form the program ends.
            return;
        }
        Storage.RemoveLeftovers();
        RestoreWindow();
        NameServer();
        Config.Init();
        RecordStore.SetResourceFiles(AppData.RSFILENAMESS[1]);
        // It begins to load at once, while the rest gets ready.
        var boot = new BootForm();
        Image.Prepare();
        RecordStore.SetListener(new RecordStoreResume());
        RecordStore.FinishTogether();
        SurfaceManager.Setup();
        AppData.RegistWaysOut();
        RunRecord.Prepare();
        forms_.ChangeCurrentForm(boot);
    }

    /// <summary>It sounds like the game's own questions.</summary>
    protected override void OnQuestion()
    {
        AppData.GetInstance()?.PlaySe(RESSND_SE_PANEL_LOW);
        AppData.GetInstance()?.PlaySeFinal();
    }

    protected override void OnAnswer(bool backsOut) => AppData.GetInstance()?.AnswerPress(backsOut);

    protected override void OnUpdate()
    {
        forms_.tagFps_ = FPS;
        KeepWindow();
        try
        {
            forms_.Execute();
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            End(e);
        }
    }

    protected override void OnDraw() => forms_.OnDraw();

    private void RestoreWindow()
    {
        if (PlayerPrefs.GetInt(WIDTH_PREF) is > 0 and var width && PlayerPrefs.GetInt(HEIGHT_PREF) is > 0 and var height)
        {
            Machine.Window.Size = (width, height);
        }
        if (PlayerPrefs.HasKey(FULL_SCREEN_PREF))
        {
            Machine.Window.FullScreen = PlayerPrefs.GetInt(FULL_SCREEN_PREF) != 0;
        }
        (isFullScreen_, size_) = (Machine.Window.FullScreen, Machine.Window.Size);
    }

    /// <summary>The next start finds it as it is now, whether the settings have changed it, a key or the mouse at its edge.</summary>
    private void KeepWindow()
    {
        if (isFullScreen_ is not { } wasFull)
        {
            return;
        }
        bool isFull = Machine.Window.FullScreen;
        if (wasFull != isFull)
        {
            (isFullScreen_, sinceResize_) = (isFull, 0);
            PlayerPrefs.SetInt(FULL_SCREEN_PREF, isFull ? 1 : 0);
            PlayerPrefs.Save();
        }
        sinceResize_ = isFull || Machine.Window.Minimised || Machine.Window.Size == size_ ? 0 : sinceResize_ + 1;
        if (sinceResize_ == SETTLES)
        {
            (size_, sinceResize_) = (Machine.Window.Size, 0);
            PlayerPrefs.SetInt(WIDTH_PREF, size_.Width);
            PlayerPrefs.SetInt(HEIGHT_PREF, size_.Height);
            PlayerPrefs.Save();
        }
    }

    /// <summary>The settings file may name a server on the web, in place of the town in the program. Without one no request leaves the machine.</summary>
    private static void NameServer()
    {
        string server = PlayerPrefs.GetString(SERVER_PREF).Trim();
        if (Uri.TryCreate(server, UriKind.Absolute, out var address) && (address.Scheme == Uri.UriSchemeHttp || address.Scheme == Uri.UriSchemeHttps))
        {
            (Config.SERVER, Config.QUERY_KEY) = (server.TrimEnd('/') + "/", PlayerPrefs.GetString(SERVER_KEY_PREF));
        }
        (Config.INTERNET, Config.HTTPS) = (Config.SERVER != "", !Config.SERVER.StartsWith("http:", StringComparison.OrdinalIgnoreCase));
        // So that whoever looks finds where to write it.
        PlayerPrefs.SetString(SERVER_PREF, server);
    }

    /// <summary>Tells the player if the game's own files are missing or his folder can't be used.</summary>
    private static bool CanStart()
    {
        if (!Storage.Exists(Storage.MEDIA_RESOURCE, SurfaceManager.PICTURES))
        {
            return Refuse(Language.LT("ゲームのファイルが足りません:<br><0>", Machine.System.AssetsFolder));
        }
        switch (Machine.System.TakeDataFolder())
        {
            case FolderState.InUse:
                Refuse("ゲームはもう開いています。");
                Machine.System.ShowOtherCopy();
                return false;
            case FolderState.Denied:
                return Refuse(NotPermitException.FolderAdvice);
            default:
                return true;
        }
    }

    private static bool Refuse(string reason)
    {
        new Dialog(Dialog.DIALOG_INFO, "メッセージ").SetText(reason).Show();
        return false;
    }

    /// <summary>
    /// Tells the player what happened and where it is written down, and ends the program. The game isn't saved, since
    /// whatever failed might be in it; the last save is good.
    /// </summary>
    private void End(Exception e)
    {
        string report = ErrorReport.Write(e);
        AppData.GetInstance().SuspectSave();
        new Dialog(Dialog.DIALOG_ERROR, "ｴﾗｰ")
            .SetText(Language.LT("エラーが発生しました。<br>最後のセーブデータは無事です。<br><br>くわしい記録:<br><0>", report)).Show();
        forms_.RemoveAllForms();
    }
}
