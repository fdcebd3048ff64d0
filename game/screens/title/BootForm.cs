using R.Library;

namespace form;

/// <summary>The loading screen: guests come to a counter while the game gets ready.</summary>
public sealed class BootForm : MyFormBase
{
    /// <summary>Repaints a second: lively, and with time left for the pictures that come in.</summary>
    private const int FPS = 30;

    private const int SIZE = 240, SEATS = 5;

    /// <summary>The repaints that each step of the dots, the guests and the turning mark takes.</summary>
    private const int DOT_FRAMES = 8, GUEST_FRAMES = 5, TURN_FRAMES = 3;

    /// <summary>From this progress on the guests drink up.</summary>
    private const int DRINK_PROGRESS = 70;

    /// <summary>How long the first picture waits for those that load, in milliseconds: they need its thread, which is busy with it for longer.</summary>
    private const int PICTURES_PATIENCE = 50;

    /// <summary>How long the title waits for a server, in milliseconds. After that the services get ready while the player plays.</summary>
    private const int SERVER_PATIENCE = 2000;

    /// <summary>Of the services for a server's answer.</summary>
    private static CancellationTokenSource patience_ = new();

    private readonly ResourceManager resLoad_ = new();
    private readonly ContentLoader loader_ = new();
    private Task loading_ = null!;
    private bool settingsLost_;

    /// <summary>Everything is read anew in another language; a game that ran goes on at once.</summary>
    private readonly bool isAgain_;
    private bool goesOn_;

    private readonly SaveChange? saves_;
    private readonly MyFormBase? then_;

    /// <param name="then">What was open and shall be again.</param>
    public BootForm(bool isAgain = false, MyFormBase? then = null) : base(AppData.FORMID_BOOT)
    {
        (frameRate_, isAgain_, then_, goesOn_) = (FPS, isAgain, then, isAgain && apdat_.player_ != null);
        if (!isAgain)
        {
            loader_.Begin();
        }
    }

    /// <summary>Begins again with other saves, or none. What runs now has to be saved before.</summary>
    public BootForm(SaveChange saves) : this(isAgain: true) => saves_ = saves;

    /// <summary>The services' start, which may go on behind the title.</summary>
    public static Task Services { get; private set; } = Task.CompletedTask;

    public override bool UsesWholeView => true;

    public override bool Init()
    {
        base.Init();
        LoadTexts();
        if (saves_?.Make() == true)
        {
            goesOn_ = false;
        }
        settingsLost_ = !apdat_.LoadSystem();
        apdat_.UpdateVolume();
        app_.SetOrientation(apdat_.sysSave_.ints[AppData.SYSSAVEI_SCREEN_ORIENTATION]);
        resLoad_.Load(Storage.Read(Storage.MEDIA_RESOURCE, "load.dat"));
        if (isAgain_)
        {
            // It notes where the town's music is, which goes on from there.
            apdat_.PlayBgm(-1);
            ContentLoader.Unload();
            SurfaceManager.LoadPictures();
            Zanvolib.Load();
            loader_.Begin();
        }
        // What concerns other players is answered out of the tables. Whoever knows nobody yet only logs in, which can be done meanwhile.
        bool isAlone = ZanvoService.GetInstance().IsAlone;
        if (isAlone)
        {
            BeginServices();
        }
        loading_ = Background.Run(() =>
        {
            loader_.Finish();
            if (!isAlone)
            {
                BeginServices();
            }
            // A server may take its time to answer, or never do.
            Services.Wait(SERVER_PATIENCE);
        });
        loading_.GetAwaiter().OnCompleted(app_.HurryFrame);
        app_.Wait(() => ext.util.ThreadPool.GetWorkCount() == 0, 1, PICTURES_PATIENCE);
        return true;
    }

    public override bool Update()
    {
        base.Update();
        if (loading_.IsCompleted)
        {
            // A failure while loading is raised here.
            loading_.GetAwaiter().GetResult();
            if (settingsLost_)
            {
                Tell("設定のファイルが壊れていたため、<br>最初の設定に戻しました。<br>ゲームのデータは無事です。");
            }
            if (saves_ != null)
            {
                if (!saves_.Prove())
                {
                    // They began with the player who is gone again.
                    BeginServices();
                }
                Tell(saves_.Message);
            }
            if (!isAgain_ && Language.LanguagePackFault is { } fault)
            {
                Tell(LT("翻訳を読みこめませんでした:<br><0>", fault + "\b"));
            }
            CountStart();
            if (goesOn_)
            {
                apdat_.LoadGame();
                apdat_.frmGame_.HasToldNews = true;
            }
            formMan_.ChangeCurrentForm(goesOn_ ? apdat_.frmGame_ : new TitleForm { HasOpened = isAgain_ });
            if (then_ != null)
            {
                formMan_.Push(then_);
                if (goesOn_)
                {
                    apdat_.frmGame_.PlayBGM();
                }
            }
        }
        return true;
    }

    private static void Tell(string text) => new Dialog(Dialog.DIALOG_INFO, "メッセージ").SetText(text).Show();

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        int width = view_.GetGameWidth(), height = view_.GetGameHeight(), progress = loader_.Progress;
        DrawBack(g, width, height);
        g.SetOrigin((width - SIZE) / 2, (height - SIZE) / 2);
        resLoad_.DrawSeb(g, 120, 118, RESLOAD_SEAT, 0);
        DrawGuests(g, progress);
        Lib.DrawBox(g, 69, 130, 102, 19, [Palette.Cedar[0], Palette.Cream[2], Palette.Cream[4]]);
        DrawText(g);
        Lib.DrawMater(g, resLoad_, RESLOAD_GAUGE, 120, 154, progress);
        resLoad_.DrawSeb(g, 120, 172, RESLOAD_COMPANY, draw_ / TURN_FRAMES);
    }

    public override bool Finish()
    {
        resLoad_.Dispose();
        return true;
    }

    /// <summary>A newer version's settings stay marked as such.</summary>
    private static void CountStart()
    {
        int[] settings = apdat_.sysSave_.ints;
        settings[AppData.SYSSAVEI_VER] = Math.Max(settings[AppData.SYSSAVEI_VER], AppData.APPLI_VERSION);
        settings[AppData.SYSSAVEI_REGIST_WAIT]--;
        apdat_.ReserveSystem();
    }

    /// <summary>Other saves come: what a server still answers is about the player who was here before.</summary>
    public static void EndServices()
    {
        patience_.Cancel();
        IApplication.GetCurrentApp().Wait(() => Services.IsCompleted, 1, 0);
    }

    private static void BeginServices()
    {
        patience_ = new();
        Services = Http.Run(StartServices, patience_.Token);
    }

    /// <summary>The game goes on without its services.</summary>
    private static void StartServices()
    {
        try
        {
            ZanvoService.GetInstance().Start();
            NewsForm.GetInstance().FetchNews();
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            Log.Error("The services don't start", e);
        }
    }

    /// <summary>The translations of what is written in code and tables; Japanese needs none.</summary>
    private static void LoadTexts()
    {
        Language.ClearTextTable();
        Language.ClearSoftLabelTable();
        TextLayout.ClearCache();
        Language.RegistTranslateTable(() => Language.LoadTranslateTable(new JarInflater(RecordStore.ReadRecord(1, AppData.RES_XLS))));
        Language.LoadTranslateTable();
        AppData.MixInks();
    }

    /// <summary>The noren above, paper in the middle, the counter below.</summary>
    private void DrawBack(Graphics g, int width, int height)
    {
        var back = resLoad_.seb[RESLOAD_BACK];
        back.DrawRepeat(g, 0, 0, width, height, 1);
        back.DrawRepeat(g, 0, 0, width, back.GetBRect(0).Height, 0);
        back.DrawRepeat(g, 0, height, width, back.GetBRect(2).Height, 2);
    }

    /// <summary>One guest sits there from the beginning, the last one comes towards the end. All move alike.</summary>
    private void DrawGuests(Graphics g, int progress)
    {
        var guest = resLoad_.seb[progress < DRINK_PROGRESS ? RESLOAD_EAT : RESLOAD_DRINK];
        for (int i = 0; i < Math.Min(progress * SEATS / 100 + 1, SEATS); i++)
        {
            var seat = resLoad_.seb[RESLOAD_SEAT].Get(0, i + 1);
            var part = guest.Get((draw_ / GUEST_FRAMES + i) % guest.Length, 0);
            Lib.DrawPart(g, resLoad_.GetImage(i), seat.X + 120, seat.Y + 121, part);
        }
    }

    /// <summary>The dots come one after the other and don't move the text.</summary>
    private void DrawText(Graphics g)
    {
        string text = LT("ｱﾌﾟﾘ起動中");
        int x = (SIZE - g.StringWidth(text)) / 2;
        g.SetColor(AppData.COLOR_FONT_BLACK);
        g.DrawString(text, x, 133);
        g.DrawString("..."[..(draw_ / DOT_FRAMES % 4)], x + g.StringWidth(text), 133);
    }
}
