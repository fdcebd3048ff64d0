using R.Library;

namespace form;

/// <summary>The title. Its picture puts itself together; then a game can be begun or gone on with.</summary>
public sealed class TitleForm : MyFormBase
{
    /// <summary>The entries.</summary>
    public const int NEW_GAME = 0, CONTINUE = 1, SETTINGS = 2, QUIT = 3, MOVE = 4, LANGUAGE = 5, NEW_REGION = 6;

    private const int FPS = 30, INTRO_FRAMES = 3 * FPS, LOGO_FRAMES = FPS / 2;

    /// <summary>The wooden plates of a wide window.</summary>
    private const int PLATE_X = 14, PLATE_Y = 126, PLATE_WIDTH = 226;

    private const int WIDTH = 240, HEIGHT = 360;

    private const int LEAVES_COUNT = 22;

    /// <summary>From the place in the wide window's bowl to the one in this bowl.</summary>
    private const int LANDMARK_X = -16, LANDMARK_Y = 114;

    /// <summary>Updates after the opening in which a press was still meant to end it.</summary>
    private const int LATE = 8;

    private const string
        AGAIN_QUESTION = "セーブデータを読み込めませんでした。<br>データは消さずに残してあります。<br>もう一度読み込みますか？<br><br>くわしい記録:<br><0>",
        BACKUP_QUESTION = "セーブデータを読み込めませんでした。<br>バックアップからえらびますか？<br><br>くわしい記録:<br><0>",
        OLDER_QUESTION = "セーブデータを読み込めませんでした。<br>ひとつ前のセーブからつづけますか？<br><br>くわしい記録:<br><0>";

    /// <summary>What isn't a game, side by side.</summary>
    private static readonly int[] small_ = [SETTINGS, LANGUAGE, MOVE, QUIT];

    /// <summary>What falls, by season.</summary>
    private static readonly int[] LEAVES = [Palette.Sakura[3], Palette.Leaf[3], Palette.Shu[3], Palette.Cream[4]];

    private static readonly (int X, int Y, int Phase)[] BIRDS = [(8, 142, 0), (20, 136, 1), (188, 141, 2)];

    private static readonly Font menuFont_ = new() { size_ = 12, usedSize_ = 12, style_ = Font.STYLE_BOLD },
        lineFont_ = new() { size_ = 10, usedSize_ = 10, style_ = Font.STYLE_BOLD }, summaryFont_ = new() { size_ = 8, usedSize_ = 8 };

    /// <summary>The line is longer in English.</summary>
    private static readonly TextFormat lineFormat_ = new("9");

    /// <summary>Named in its own letters, for those who can't read the one that is shown.</summary>
    private readonly (string Name, string File) otherLanguage_ = Language.Japanese() ? ("English", Language.ZANVO_ENGLISH) : ("日本語", Language.ZANVO_JAPANESE);

    /// <summary>The newest version that the player was told of since the program began.</summary>
    private static int toldVersion_;

    private readonly ResourceManager res_ = apdat_.resTitle_;
    private readonly Choice plates_ = new() { IsAlone = true };
    private int introFrame_, season_;
    private SavedShop? shop_;
    private WideTitlePicture picture_ = null!;

    /// <summary>The name, looks and region of a new game are being chosen.</summary>
    private OwnerScreen? newGame_;

    public TitleForm() : base(AppData.FORMID_TITLE) => frameRate_ = FPS;

    public override bool UsesWholeView => true;

    /// <summary>The player has seen the picture come together a moment ago.</summary>
    public bool HasOpened { get; init; }

    /// <summary>The entry that is chosen.</summary>
    public int Focus { get; private set; }

    private bool CanChoose => introFrame_ > INTRO_FRAMES + LATE;

    private static bool HasGame => apdat_.sysSave_.ints[AppData.SYSSAVEI_SAVE1_DATE] != -1;

    public override bool Init()
    {
        base.Init();
        (apdat_.player_, apdat_.save_) = (null, null);
        apdat_.DropReservedGame();
        apdat_.ClearEffects();
        ZanvoService.GetInstance().SetGameState(false);
        introFrame_ = HasOpened ? INTRO_FRAMES + LATE : 0;
        season_ = AppData.GetSeason(apdat_.GetCalendar(JSystem.CurrentTimeMillis()).Get(JCalendar.MONTH) + 1);
        Focus = HasGame ? CONTINUE : NEW_GAME;
        shop_ = SavedShop.Read();
        picture_ = new(shop_);
        apdat_.PlayBgm(RESSND_BGM_TITLE_INTRO, RESSND_BGM_TITLE);
        return true;
    }

    /// <summary>The pictures of the title are larger than those of a whole game, which doesn't show them.</summary>
    public override bool Finish()
    {
        res_.UnuseAllImages();
        return base.Finish();
    }

    public override bool Update()
    {
        base.Update();
        if (RunRecord.IsWaiting)
        {
            ContinueGame();
            return true;
        }
        if (newGame_?.Form.result_ == 0)
        {
            BeginGame(newGame_);
            return true;
        }
        introFrame_++;
        if (introFrame_ < INTRO_FRAMES)
        {
            introFrame_ = IsPushSelect ? INTRO_FRAMES - 1 : introFrame_;
            return true;
        }
        if (introFrame_ == INTRO_FRAMES)
        {
            // The picture has come to rest, so nobody sees that what loading left behind is cleared away.
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, true, true);
        }
        if (HasNewerVersion())
        {
            Push(new NewerVersionScreen());
            return true;
        }
        MoveFocus();
        if (CanChoose && IsPushSelect)
        {
            Choose();
        }
        return true;
    }

    public override bool OnTouchEvent(TouchEvent e) => introFrame_ < INTRO_FRAMES || CanChoose;

    /// <summary>True once for every version that a server tells of.</summary>
    private static bool HasNewerVersion()
    {
        var services = ZanvoService.GetInstance();
        int latest = services.GetLatestVersion();
        bool isNews = latest > Math.Max(services.GetAppliVersion(), toldVersion_);
        toldVersion_ = isNews ? latest : toldVersion_;
        return isNews;
    }

    /// <summary>How the entries stand. After a region was won, the next one can be begun with what was collected there.</summary>
    private static int[][] Rows()
    {
        int[] begin = apdat_.IsTakeData() ? [NEW_GAME, NEW_REGION] : [NEW_GAME];
        return Desk.IsWide ? HasGame ? [[CONTINUE], begin, small_] : [begin, small_]
            : HasGame ? [small_, [NEW_GAME, CONTINUE], begin[1..]] : [small_, begin];
    }

    /// <summary>Through the rows of entries as they stand, from either end to the other.</summary>
    private void MoveFocus()
    {
        int down = (canvas_.CheckKeyPulse(Canvas.KEY_DOWN) ? 1 : 0) - (canvas_.CheckKeyPulse(Canvas.KEY_UP) ? 1 : 0);
        int right = (canvas_.CheckKeyPulse(Canvas.KEY_RIGHT) ? 1 : 0) - (canvas_.CheckKeyPulse(Canvas.KEY_LEFT) ? 1 : 0);
        if ((down, right) != (0, 0))
        {
            int[][] rows = [.. Rows().Where(row => row.Length > 0)];
            int row = Math.Max(Array.FindIndex(rows, row => row.Contains(Focus)), 0), column = Math.Max(Array.IndexOf(rows[row], Focus), 0);
            row = (row + down + rows.Length) % rows.Length;
            column = Math.Min(column, rows[row].Length - 1);
            Focus = rows[row][(column + right + rows[row].Length) % rows[row].Length];
        }
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        if (Desk.IsWide)
        {
            DrawWide(g);
            return;
        }
        HangCloth(g);
        g.SetOrigin((view_.GetGameWidth() - WIDTH) / 2, Math.Max((view_.GetGameHeight() - HEIGHT) / 2, 0));
        g.PushClip();
        g.SetClip(0, 0, WIDTH, HEIGHT);
        DrawPicture(g);
        if (introFrame_ < INTRO_FRAMES)
        {
            view_.AddTouch(GameView.ID_KEYCLICK);
        }
        else if (Active())
        {
            DrawMenu(g);
        }
        int white = Graph.Easing(255, 0, LOGO_FRAMES, Math.Min(introFrame_, LOGO_FRAMES), 0);
        if (white > 0)
        {
            Lib.FillAlpha(g, true, Palette.Cream[4], 0, 0, WIDTH, HEIGHT, white);
        }
        g.PopClip();
    }

    private void DrawWide(Graphics g)
    {
        picture_.Draw(g, introFrame_);
        if (introFrame_ < INTRO_FRAMES)
        {
            view_.AddTouch(GameView.ID_KEYCLICK);
        }
        else if (Active())
        {
            DrawPlates(g);
        }
    }

    /// <summary>The entries as wooden plates below the curtain; the first one tells of the shop that waits.</summary>
    private void DrawPlates(Graphics g)
    {
        g.PushFont(lineFont_);
        g.SetColor(Palette.Sumi[0]);
        g.DrawStringBold(null, "一杯からはじまる町", PLATE_X + PLATE_WIDTH / 2, 112, Palette.Cream[4], Graphics.ANCHOR_CENTER);
        g.PopFont();
        int y = PLATE_Y;
        if (shop_ != null)
        {
            DrawSavedShop(DrawPlate(g, CONTINUE, "", PLATE_X, y, PLATE_WIDTH, 54));
            y += 60;
        }
        bool hasRegion = apdat_.IsTakeData();
        DrawPlate(g, NEW_GAME, "はじめから", PLATE_X, y, hasRegion ? 111 : PLATE_WIDTH, shop_ == null ? 40 : 25);
        if (hasRegion)
        {
            DrawPlate(g, NEW_REGION, "新しい地方へ", PLATE_X + 115, y, 111, shop_ == null ? 40 : 25);
        }
        y += shop_ == null ? 46 : 31;
        for (int i = 0; i < small_.Length; i++)
        {
            DrawPlate(g, small_[i], CaptionOf(small_[i]), PLATE_X + 173 * i / 3, y, 53, 22);
        }
        new Area(null, g, view_.GetGameWidth() - 60, view_.GetGameHeight() - 14, 54, 12).Text(
            AppData.VERSION_TEXT, Graphics.ANCHOR_RIGHT, VersionInk, Letters.Small);
    }

    private int VersionInk => picture_.IsNight ? Palette.Cream[1] : Palette.Cedar[1];

    private string CaptionOf(int entry) => entry switch { SETTINGS => "設定", LANGUAGE => otherLanguage_.Name, MOVE => "引っこし", _ => "終了" };

    private Area DrawPlate(Graphics g, int entry, string caption, int x, int y, int w, int h)
    {
        var plate = new Area(null, g, x, y, w, h) { Choice = plates_, Index = entry };
        plates_.Current = Focus;
        plate.Tag(foot: 3).Centred(caption, letters: Letters.Figures);
        view_.AddTouch(g, GameView.ID_DLGSEL, x, y, w, h, Tv(GameView.VALUE_SELMENU, entry), TouchOption.Create().Margin(1, 1, 1, 1));
        return plate;
    }

    private void DrawSavedShop(Area plate)
    {
        plate.Top(20).Centred("つづきから", letters: Letters.Figures);
        var slip = plate.Inset(6, 20, 6, 5);
        slip.Plate(Palette.Amber[1], Palette.Cream[4]);
        shop_?.Draw(slip.Inset(1));
    }

    /// <summary>What the picture leaves of a longer view is cloth.</summary>
    private void HangCloth(Graphics g)
    {
        int width = view_.GetGameWidth(), height = view_.GetGameHeight();
        if (width > WIDTH || height > HEIGHT)
        {
            SurfaceManager.Pictures.seb[RESSYSTEM_BAND].DrawRepeat(g, 0, 0, width, height, 0);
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
        if (picture_.Light is { } light)
        {
            g.PushBlendMode(Graphics.BLEND_LIGHT, light);
        }
        res_.DrawSeb(g, 0, 0, RESTITLE_SKY, season_);
        foreach (var (x, y, phase) in BIRDS)
        {
            res_.DrawSeb(g, x + Coming(phase < 2 ? -60 : 60), y + Coming(-40), RESTITLE_BIRD, draw_ / 5 + phase);
        }
        res_.DrawSeb(g, 0, Coming(30), RESTITLE_BACK, season_);
        int town = Coming(240);
        res_.DrawSeb(g, 0, town, RESTITLE_COUNTER, season_);
        res_.DrawSeb(g, 0, town, RESTITLE_TOWN_BOWL, shop_?.Region ?? 0);
        DrawHouses(g, town);
        res_.DrawSeb(g, 0, town, RESTITLE_PEOPLE, draw_ / 15);
        res_.DrawSeb(g, 0, town, RESTITLE_STEAM, draw_ / 6);
        if (picture_.Light != null)
        {
            g.PopBlendMode();
        }
        DrawLeaves(g);
        res_.DrawSeb(g, 0, Coming(-100), RESTITLE_NOREN, 0);
        int alpha = Graph.Easing(0, 255, LOGO_FRAMES, Math.Clamp(introFrame_ - INTRO_FRAMES + LOGO_FRAMES, 0, LOGO_FRAMES), 0);
        if (alpha > 0)
        {
            Lib.SetAlpha(g, alpha);
            res_.DrawSeb(g, 0, 0, RESTITLE_LOGO, 0);
            Lib.ClearAlpha(g);
            g.PushFont(lineFont_);
            g.SetColor(Palette.Sumi[0]);
            g.DrawStringBold(lineFormat_, "一杯からはじまる町", WIDTH / 2, 121, Palette.Cream[4], Graphics.ANCHOR_CENTER);
            g.PopFont();
        }
    }

    /// <summary>The first house gives way to what the region of the saved shop is known for.</summary>
    private void DrawHouses(Graphics g, int y)
    {
        var houses = res_.seb[RESTITLE_HOUSES];
        if (shop_?.Region is > 0 and var region)
        {
            res_.DrawSeb(g, LANDMARK_X, y + LANDMARK_Y, RESTITLE_LANDMARK, region);
        }
        else
        {
            houses.Draw(g, 0, y, season_, 0);
        }
        houses.Draw(g, 0, y, season_, 1);
    }

    /// <summary>Petals, leaves or snow drift down.</summary>
    private void DrawLeaves(Graphics g)
    {
        g.SetColor(LEAVES[season_]);
        for (int i = 0; i < LEAVES_COUNT; i++)
        {
            int y = (i * 83 + draw_ * (2 + i % 2) / 3) % HEIGHT, x = (i * 59 + y / 4 + (int)(Lib.Sin(y * 4 + i * 70) * 6)) % WIDTH;
            g.FillRect(x, y, 2, 1 + i % 2);
        }
    }

    /// <summary>How far something is still away that comes from a distance.</summary>
    private int Coming(int distance) => Graph.Easing(distance, 0, INTRO_FRAMES - LOGO_FRAMES, Math.Min(introFrame_, INTRO_FRAMES - LOGO_FRAMES), 100);

    private void DrawMenu(Graphics g)
    {
        g.PushFont(menuFont_);
        if (HasGame)
        {
            DrawEntry(g, CONTINUE, "つづきから", 122, 317, 109, 34, 13);
            g.PushFont(summaryFont_);
            DrawCaption(g, shop_?.Line ?? "", 126, 333, 101, 12);
            g.PopFont();
        }
        bool hasRegion = apdat_.IsTakeData();
        if (hasRegion)
        {
            // Two low plates, one over the other, leave the bowl its foot.
            g.SetFont(lineFont_);
            DrawEntry(g, NEW_REGION, "新しい地方へ", HasGame ? 9 : 65, 335, 109, 18);
        }
        DrawEntry(g, NEW_GAME, "はじめから", HasGame ? 9 : hasRegion ? 65 : 60, hasRegion ? 315 : 317, HasGame || hasRegion ? 109 : 120, hasRegion ? 18 : 34);
        g.SetFont(lineFont_);
        for (int i = 0; i < small_.Length; i++)
        {
            DrawEntry(g, small_[i], CaptionOf(small_[i]), 6 + 58 * i, 98, 54, 18);
        }
        g.SetFont(summaryFont_);
        g.DrawString2(AppData.VERSION_TEXT, WIDTH - 4, HEIGHT - 10, Graphics.ANCHOR_RIGHT, VersionInk);
        if (!string.IsNullOrEmpty(Config.URL_PRIVACY))
        {
            Zanvolib.DrawPrivacyPolicy(g, 5, 5, Graphics.ANCHOR_LEFT);
        }
        g.PopFont();
    }

    /// <param name="room">Stays free below the caption.</param>
    private void DrawEntry(Graphics g, int entry, string caption, int x, int y, int w, int h, int room = 0)
    {
        Lib.DrawTag(g, x, y, w, h, entry == Focus ? Palette.Amber : Palette.Hinoki);
        DrawCaption(g, caption, x + 4, y, w - 8, h - 3 - room);
        view_.AddTouch(
            g, GameView.ID_DLGSEL, x, y, w, h, Tv(GameView.VALUE_SELMENU, entry),
            TouchOption.Create(TouchOption.FLAG_TOUCH_F_RECT).Margin(2, 2, 2, 2));
    }

    private static void DrawCaption(Graphics g, string text, int x, int y, int w, int h) => TextLayout.Draw(
        g, text, x, y, w, h, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);

    private void Choose()
    {
        switch (Focus)
        {
            case NEW_GAME when !HasGame || Ask("はじめから", WhatIsGone):
                PackAgain();
                Push(newGame_ = new OwnerScreen(isNewGame: true));
                break;
            case NEW_REGION when !HasGame || Ask("新しい地方へ", WhatComesAlong):
                PackAgain();
                Push(newGame_ = new OwnerScreen(isNewGame: true, takesData: true));
                break;
            case CONTINUE:
                ContinueGame();
                break;
            case SETTINGS:
                Push(new ConfigForm());
                break;
            case MOVE:
                Push(new TransferScreen());
                break;
            case LANGUAGE when Language.GetOwnLanguagePacks().Length > 0:
                Push(new LanguageForm());
                break;
            case LANGUAGE:
                LanguageScreen.Change(otherLanguage_.File);
                break;
            case QUIT:
                formMan_.ShowTerminationDialog();
                break;
        }
    }

    /// <summary>Whoever has played on after his victory has found more since, and may wear it.</summary>
    private static void PackAgain()
    {
        if (HasGame && apdat_.IsTakeData())
        {
            apdat_.RenewNextGame();
        }
    }

    /// <summary>There is room for what was packed once: the next victory packs anew.</summary>
    private static string WhatIsGone => apdat_.IsTakeData()
        ? "今のセーブデータは<br>消えてしまいます。<br>包んだ荷物は、つぎに地方を<br>制覇するまで残ります。<br>はじめから遊びますか？"
        : "今のセーブデータは<br>消えてしまいます。<br>はじめから遊びますか？";

    /// <summary>Whoever leaves a region before he has won it sets out again with what he brought there.</summary>
    private string WhatComesAlong => (apdat_.HasWon(out bool leavesOld), leavesOld) switch
    {
        (false, _) => "この地方は、まだ途中です。<br>ここで手に入れた物は置いて、<br>前に包んだ荷物で出かけます。<br>旅に出ますか？",
        (_, false) => "持ち物とメダルは、いっしょです。<br>レシピと店員さんは、旅先で<br>呼びもどせます。お店と建物、<br>内装、丼、お金、魂ポイント、<br>ランク、道場の帯とは、<br>ここでお別れです。旅に出ますか？",
        _ => "持ち物とメダルは、いっしょです。<br>今のレシピと店員さんは、旅先で<br>呼びもどせます。前の旅から<br>まだ呼んでいないレシピと<br>店員さんとは、お別れです。<br>お店と建物、内装、丼、お金、<br>魂ポイント、ランク、道場の帯とも<br>お別れです。旅に出ますか？",
    };

    private static bool Ask(string title, string question) => new Dialog(Dialog.DIALOG_YESNO, title).SetText(question).Show() == Dialog.BUTTON_YES;

    /// <summary>Without a new game, as when what an earlier one left can't be read, the title stays, and so does the saved game.</summary>
    private void BeginGame(OwnerScreen owner)
    {
        newGame_ = null;
        try
        {
            apdat_.NewGame(owner.Form.text_, owner.Form.value1_, owner.Looks, owner.TakesData);
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            (apdat_.player_, apdat_.save_) = (null, null);
            Push(SubForm.MakeDialog(LT("ゲーム開始に失敗しました<br><br>くわしい記録:<br><0>", ErrorReport.Write(e))));
            return;
        }
        try
        {
            // Whatever happens from now on can be repeated from this save.
            apdat_.SaveGame(false, true);
            RunRecord.Begin();
            apdat_.LoadGame();
        }
        catch (Exception e) when (e is IOException or NotPermitException)
        {
            apdat_.SaveGame(false, false);
        }
        OpenShop();
    }

    /// <summary>A save that can't be read stays where it is. If there is one before it, that is offered.</summary>
    private void ContinueGame()
    {
        bool again = true;
        bool goesBack = AppData.TakeSuspicion() && AppData.HasOlderGame
            && Ask("つづきから", "前はとちゅうで止まってしまいました。<br>ひとつ前のセーブからつづけますか？");
        while (again)
        {
            try
            {
                if (goesBack)
                {
                    AppData.GoBackToOlderGame();
                }
                RunRecord.Begin();
                apdat_.LoadGame();
                OpenShop();
                return;
            }
            catch (Exception e) when (e is not ThreadEndException)
            {
                string report = ErrorReport.Write(e);
                goesBack = AppData.HasOlderGame;
                if (!goesBack && BackupsScreen.HasAny && Ask("つづきから", LT(BACKUP_QUESTION, report)))
                {
                    Push(new BackupsScreen());
                    return;
                }
                again = Ask("つづきから", LT(goesBack ? OLDER_QUESTION : AGAIN_QUESTION, report));
            }
        }
    }

    private void OpenShop()
    {
        formMan_.ChangeCurrentForm(apdat_.frmGame_);
    }
}
