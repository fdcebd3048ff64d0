namespace form;

/// <summary>The title. Its picture puts itself together; then a game can be begun or gone on with.</summary>
public sealed class TitleForm : MyFormBase
{
    /// <summary>The entries, in two rows of two.</summary>
    public const int NEW_GAME = 0, CONTINUE = 1, SETTINGS = 2, QUIT = 3;

    private const int FPS = 60, INTRO_FRAMES = 3 * FPS, LOGO_FRAMES = FPS / 2;

    private const int WIDTH = 240, HEIGHT = 360;

    private static readonly (int X, int Y, int Phase)[] BIRDS = [(20, 118, 0), (32, 112, 1), (206, 124, 2)];

    private static readonly Font menuFont_ = new() { size_ = 12, usedSize_ = 12, style_ = Font.STYLE_BOLD },
        lineFont_ = new() { size_ = 10, usedSize_ = 10, style_ = Font.STYLE_BOLD };

    private readonly ResourceManager res_ = apdat_.resTitle_;
    private int introFrame_, season_;

    public TitleForm() : base(AppData.FORMID_TITLE) => frameRate_ = FPS;

    /// <summary>The entry that is chosen.</summary>
    public int Focus { get; private set; }

    private static bool HasGame => apdat_.sysSave_.ints[AppData.SYSSAVEI_SAVE1_DATE] != -1;

    public override bool Init()
    {
        base.Init();
        (apdat_.player_, apdat_.save_) = (null, null);
        introFrame_ = 0;
        season_ = AppData.GetSeason(apdat_.GetCalendar(JSystem.CurrentTimeMillis()).Get(JCalendar.MONTH) + 1);
        Focus = HasGame ? CONTINUE : NEW_GAME;
        apdat_.PlayBgm(RESSND_BGM_TITLE_INTRO, RESSND_BGM_TITLE);
        return true;
    }

    public override bool Update()
    {
        base.Update();
        introFrame_++;
        if (introFrame_ < INTRO_FRAMES)
        {
            introFrame_ = IsPushSelect ? INTRO_FRAMES : introFrame_;
            return true;
        }
        bool across = IsPushKeyRepeat(Canvas.KEY_LEFT | Canvas.KEY_RIGHT), down = IsPushKeyRepeat(Canvas.KEY_UP | Canvas.KEY_DOWN);
        Focus ^= (across ? 1 : 0) | (down ? 2 : 0);
        Focus = Focus == CONTINUE && !HasGame ? NEW_GAME : Focus;
        if (IsPushSelect)
        {
            Choose();
        }
        return true;
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        DrawPicture(g);
        if (introFrame_ >= INTRO_FRAMES)
        {
            DrawMenu(g);
        }
        else
        {
            view_.AddTouch(GameView.ID_KEYCLICK);
        }
        int white = Graph.Easing(255, 0, LOGO_FRAMES, Math.Min(introFrame_, LOGO_FRAMES), 0);
        if (white > 0)
        {
            Lib.FillAlpha(g, true, Palette.Cream[4], 0, 0, WIDTH, HEIGHT, white);
        }
    }

    public override int GetTouchValue(int type, int index) =>
        (type & ~0xFFFF) == GameView.VALUE_SELMENU ? Focus : base.GetTouchValue(type, index);

    public override void SetTouchValue(int type, int value)
    {
        if ((type & ~0xFFFF) == GameView.VALUE_SELMENU)
        {
            Focus = value;
        }
        else
        {
            base.SetTouchValue(type, value);
        }
    }

    /// <summary>The noren comes down, the town rises, and the name appears.</summary>
    private void DrawPicture(Graphics g)
    {
        res_.DrawSeb(g, 0, 0, RESTITLE_SKY, season_);
        foreach (var (x, y, phase) in BIRDS)
        {
            res_.DrawSeb(g, x + Coming(phase < 2 ? -60 : 60), y + Coming(-40), RESTITLE_BIRD, draw_ / 9 + phase);
        }
        res_.DrawSeb(g, 0, Coming(30), RESTITLE_BACK, 0);
        int town = Coming(240);
        res_.DrawSeb(g, 0, town, RESTITLE_TOWN, season_);
        res_.DrawSeb(g, 0, town, RESTITLE_PEOPLE, draw_ / 30);
        res_.DrawSeb(g, 0, town, RESTITLE_STEAM, draw_ / 12);
        res_.DrawSeb(g, 0, Coming(-100), RESTITLE_NOREN, 0);
        int alpha = Graph.Easing(0, 255, LOGO_FRAMES, Math.Clamp(introFrame_ - INTRO_FRAMES + LOGO_FRAMES, 0, LOGO_FRAMES), 0);
        if (alpha > 0)
        {
            Lib.SetAlpha(g, alpha);
            res_.DrawSeb(g, 0, 0, RESTITLE_LOGO, 0);
            Lib.ClearAlpha(g);
            g.PushFont(lineFont_);
            g.SetColor(Palette.Sumi[0]);
            g.DrawStringBold("一杯からはじまる町", WIDTH / 2, 101, Palette.Cream[4], Graphics.ANCHOR_CENTER);
            g.PopFont();
        }
    }

    /// <summary>How far something is still away that comes from a distance.</summary>
    private int Coming(int distance) => Graph.Easing(distance, 0, INTRO_FRAMES - LOGO_FRAMES, Math.Min(introFrame_, INTRO_FRAMES - LOGO_FRAMES), 100);

    private void DrawMenu(Graphics g)
    {
        g.PushFont(menuFont_);
        if (HasGame)
        {
            DrawEntry(g, NEW_GAME, "はじめから", 9, 317, 109, 34);
            DrawEntry(g, CONTINUE, "つづきから", 122, 317, 109, 34);
        }
        else
        {
            DrawEntry(g, NEW_GAME, "はじめから", 60, 317, 120, 34);
        }
        g.PopFont();
        DrawEntry(g, SETTINGS, "設定", 6, 98, 44, 17);
        DrawEntry(g, QUIT, "終了", 190, 98, 44, 17);
    }

    private void DrawEntry(Graphics g, int entry, string caption, int x, int y, int w, int h)
    {
        Lib.DrawTag(g, x, y, w, h, entry == Focus ? Palette.Amber : Palette.Hinoki);
        TextLayout.Draw(
            g, caption, x + 4, y, w - 8, h - 3, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        view_.AddTouch(
            g, GameView.ID_DLGSEL, x, y, w, h, Tv(GameView.VALUE_SELMENU, entry), TouchOption.Create(TouchOption.FLAG_TOUCH_F_RECT).Margin(2, 2, 2, 2));
    }

    private void Choose()
    {
        switch (Focus)
        {
            case NEW_GAME when !HasGame || Ask("今のセーブデータは<br>消えてしまいます"):
                NewGame();
                break;
            case CONTINUE:
                ContinueGame();
                break;
            case SETTINGS:
                Push(new ConfigForm());
                break;
            case QUIT:
                formMan_.ShowTerminationDialog();
                break;
        }
    }

    private static bool Ask(string question) => new Dialog(Dialog.DIALOG_YESNO, "確認").SetText(question).Show() == Dialog.BUTTON_YES;

    private void NewGame()
    {
        apdat_.NewGame("", 0, [0, 0, 0]);
        apdat_.SaveGame(false, true);
        OpenShop();
    }

    /// <summary>A save that can't be read stays where it is.</summary>
    private void ContinueGame()
    {
        bool again;
        do
        {
            try
            {
                apdat_.LoadGame();
                OpenShop();
                return;
            }
            catch (Exception e) when (e is not ThreadEndException)
            {
                string report = ErrorReport.Write(e);
                again = Ask(LT("セーブデータを読み込めませんでした。<br>データは消さずに残してあります。<br>もう一度読み込みますか？<br><br>くわしい記録:<br><0>", report));
            }
        }
        while (again);
    }

    private void OpenShop()
    {
        new Dialog(Dialog.DIALOG_INFO, "確認").SetText("お店はもうすぐ開店します。<br>どうぞお楽しみに！").Show();
        Init();
    }
}
