#nullable enable
using form;
using game;
using Noren.Host;
using surface;
using Xunit;
using zanvo.common.cfg;
using zanvo.vexa.form;
using zanvo.vexa.io;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests.Toolbox;

/// <summary>Screens that another program can open.</summary>
public sealed class ScreenTests : IDisposable
{
    private readonly PlayedGame play = new(pictures: PlayedGame.PicturesFolder != null);

    public ScreenTests() => play.WaitFor<TitleForm>();

    public void Dispose()
    {
        Config.SERVER = "";
        Config.Init();
        ReviewManager.Reset();
        play.Dispose();
    }

    [Fact]
    public void ThePlayerIsAskedForAReviewOnce()
    {
        ReviewManager.Start(0);
        Assert.False(ReviewManager.Update());
        (Config.SERVER, Config.INTERNET) = ("https://maker.invalid/", true);
        Config.Init();
        ReviewManager.Start(2);
        Assert.Equal([false, true, false], new[] { ReviewManager.Update(), ReviewManager.Update(), ReviewManager.Update() });
        play.Step(15);
        Photograph("review");
        play.Tap(Key.Enter);
        Assert.StartsWith("https://maker.invalid/", play.Host.System.OpenedLinks.Single());
        Assert.IsType<ReviewForm>(play.Top);
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.IsType<TitleForm>(play.Top);
        ReviewManager.Start(0);
        Assert.True(ReviewManager.IsFinish && !ReviewManager.Update());
    }

    [Fact]
    public void AMenuTellsWhatWasChosen()
    {
        var menu = play.Open(new SampleMenu());
        play.Step(2);
        Photograph("menu");
        play.Tap(Key.Up);
        play.Tap(Key.Enter);
        Assert.Equal([30, 1], menu.Chosen!);
        play.Tap(Key.Backspace);
        play.Step(2);
        Assert.Equal((7, true), (menu.result_, play.Top is TitleForm));
    }

    [Fact]
    public void APromotionOpensItsLinkOrMakesWay()
    {
        string usual = play.Host.System.AssetsFolder, assets = Directory.CreateTempSubdirectory("noren-assets-").FullName;
        var data = new AssetWriter(assets);
        data.Write("applist.txt", MakerTests.List(MakerTests.NextDate, "0,2,1,12\n5,Soup,ja,1"));
        var archive = new JarDeflater();
        archive.Add("list.bin", Compressor.Compress("5\tスープだけの店。一日一杯、心をこめて。@https://a.invalid/@@0@0,5"u8.ToArray()));
        var icon = new Picture(48, 48);
        Array.Fill(icon.Pixels, 0xFFDE4C3E);
        archive.Add("gm5.png", icon.EncodePng());
        data.Write("lineup.dat", archive.ToByteArray());
        play.Host.System.AssetsFolder = assets;
        TitleList.LoadAppList();
        var lineup = new TitleLineup(new LineupManager());
        lineup.Start();
        play.Host.System.AssetsFolder = usual;
        Directory.Delete(assets, true);

        play.Open(new LineupForm(lineup));
        play.Tap(Key.Enter);
        play.Step(50);
        Photograph("lineup");
        play.Tap(Key.Up);
        play.Tap(Key.Enter);
        Assert.StartsWith("https://a.invalid/", play.Host.System.OpenedLinks.Single());
        play.Tap(Key.Down);
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.IsType<TitleForm>(play.Top);
        Assert.False(lineup.CheckShowableLineup());
    }

    /// <summary>A tap leads to the page that fits; who holds the button for long gives the game free.</summary>
    [Fact]
    public void TheAccountButtonOpensTheRightPage()
    {
        var links = play.Host.System.OpenedLinks;
        play.Show(new PaintedForm((_, g) => LoginForm.DrawButton(g, 100, 100)));
        play.Tap(110, 110);
        play.Step(5);
        Assert.Empty(links);
        (Config.SERVER, Config.INTERNET) = ("https://maker.invalid/", true);
        Config.Init();
        string id = "";
        play.Host.Web.Reply = (address, _) => new(200, System.Text.Encoding.UTF8.GetBytes(address.EndsWith("getUsrObjId.php") ? id : "code"), "");
        play.Step(2);
        Photograph("unlinked");
        play.Tap(110, 110);
        WaitForLink(1);
        Assert.Contains("login.html", links[0]);
        id = "me";
        play.Tap(110, 110);
        WaitForLink(2);
        Assert.Contains("mypage.php", links[1]);
        Assert.True(ZanvoAccount.IsLogined);
        play.Press(110, 110);
        play.Step(400);
        play.LetGo();
        WaitForLink(3);
        play.Step(10);
        Assert.Contains("login.html", links[2]);
        Assert.Equal((3, false), (links.Count, ZanvoAccount.IsLogined));
    }

    /// <summary>A game that was handed over is found again through the player's account.</summary>
    [Fact]
    public void TheAccountKeepsTheCodeOfAGame()
    {
        Assert.False(ZanvoAccountConnect.SendZanvoAccountMigData("abc"));
        (Config.SERVER, Config.INTERNET) = ("https://maker.invalid/", true);
        Config.Init();
        PlayerPrefs.SetString("USR_OBJ_ID", "me");
        string reply = "-99", asked = "";
        play.Host.Web.Reply = (address, body) =>
        {
            // A mark follows whatever is posted.
            asked = $"{address} {System.Text.Encoding.UTF8.GetString(body![..^4])}";
            return new(200, System.Text.Encoding.UTF8.GetBytes("OK\n" + reply), "");
        };
        Assert.Null(ZanvoAccountConnect.GetZanvoAccountMigData());
        reply = "12, abc ,1700000000";
        Assert.Equal(["12", "abc", "1700000000"], ZanvoAccountConnect.GetZanvoAccountMigData()!);
        Assert.True(ZanvoAccountConnect.SendZanvoAccountMigData("a&b"));
        Assert.StartsWith("https://maker.invalid/web/external_zanvogame/zanvogame_migration.php?", asked);
        Assert.EndsWith(" me", asked);
        reply = "1,2";
        Assert.Null(ZanvoAccountConnect.GetZanvoAccountMigData());
        play.Host.Web.Reply = (_, _) => new(0, [], "Gone");
        Assert.False(ZanvoAccountConnect.SendZanvoAccountMigData("abc"));
        ZanvoAccount.Reset();
    }

    /// <summary>The game goes on below them.</summary>
    [Fact]
    public void DevelopersSeeNumbersOverTheScreen()
    {
        FormManager.GetInstance().SetPrintForm(new PrintForm());
        play.Step(20);
        Assert.True(play.Sees("HEAP"));
        play.Step(40);
        Assert.False(play.Sees("HEAP"));
        Photograph("print");
        FormManager.GetInstance().SetPrintForm(null);
    }

    /// <summary>Whatever he presses, and whatever the window's size.</summary>
    [Fact]
    public void WhoHasToStartAgainIsToldSo()
    {
        var form = play.Open(new GameoverForm());
        Photograph("gameover");
        Assert.True(play.Sees("ゲームを再起動して下さい。"));
        play.Tap(Key.Enter);
        play.Tap(Key.Backspace);
        play.Tap(120, 180);
        play.Step(5);
        Assert.Same(form, play.Top);
    }

    /// <summary>Nobody paints here, so what comes from the window is transparent and what was added is black.</summary>
    [Fact]
    public void TheGameIsPhotographedInTheSizesOfShops()
    {
        var forms = FormManager.GetInstance();
        string[]? files = null;
        forms.Capture(GameView.GetInstance(), ["120:180,_same", "100 : 300, _tall", "480:120,_wide", ","], saved => files = saved, fullscreen: true);
        Assert.True(forms.IsCapturing() && forms.IsPause() && play.Host.Window.FullScreen);
        play.Step(60);
        Assert.False(forms.IsCapturing() || forms.IsPause() || play.Host.Window.FullScreen);
        var pictures = Array.ConvertAll(files!, file => Picture.Decode(File.ReadAllBytes(file)));
        Assert.Equal([(120, 180), (100, 300), (480, 120)], pictures[..3].Select(picture => (picture.Width, picture.Height)));
        Assert.EndsWith("_tall.png", files![1]);
        Assert.Equal([0, 0, 0], new[] { pictures[0].Pixels[^1], pictures[1].Pixels[0], pictures[2].Pixels[^1] });
        Assert.Equal(0xFF000000, pictures[1].Pixels[^1]);
        Assert.Equal(GameView.GetInstance().GetGameWidth(), pictures[3].Width);

        files = null;
        forms.Capture(GameView.GetInstance(), ["1920"], saved => files = saved);
        play.Step(2);
        Assert.False(forms.IsCapturing() || forms.IsPause() || files != null);
    }

    /// <summary>A wide picture takes the whole screen, any other comes and goes in its middle.</summary>
    [Fact]
    public void TheMakersLogoComesAndGoes()
    {
        int rate = play.Host.Window.FrameRate, finished = 0;
        SplashScreen.OnFinishedMethod = () => finished++;
        var splash = SplashScreen.Start;
        var alphas = new List<uint>();
        foreach (int pause in new[] { 0, 200, 350, 450, 1_200, 400, 399 })
        {
            play.Host.Clock.Turn(pause);
            var logo = Paint(splash.Draw).Last();
            alphas.Add(logo.State.Texture == null ? 0 : logo.Color >> 24);
            if (alphas.Count == 4)
            {
                Photograph("splash");
                Assert.Equal(60, play.Host.Window.FrameRate);
            }
        }
        Assert.Equal([0, 0, 127, 255, 153, 0, 0], alphas.Select(alpha => (int)alpha));
        Assert.Equal((false, 0), (splash.IsDisposed, finished));
        play.Host.Clock.Turn(1);
        splash.Draw();
        splash.Draw();
        Assert.Equal((true, 1, rate), (splash.IsDisposed, finished, play.Host.Window.FrameRate));
        SplashScreen.OnFinishedMethod = null;

        using var wide = Image.CreateImage(1920, 1080);
        float width = play.Host.Window.Width, height = play.Host.Window.Height, part = width * 9 / 16;
        var boxes = Paint(() =>
        {
            SplashScreen.DrawWide(Canvas.GetInstance().BeginPaint(), wide, 0, 0);
            Canvas.GetInstance().EndPaint();
        }).ConvertAll(quad => quad.Box);
        var (_, top, _, drawn) = boxes[2];
        Assert.Equal((part, 0), (drawn, (int)(top - (height - part) / 2)));
        Assert.Equal([(0, 0, width, top + 1), (0, top + part - 1, width, height - top - part + 1), (0, top, width, part)], boxes);
    }

    /// <summary>Who wants to keep his damaged save is asked again; nothing is deleted before he agrees.</summary>
    [Fact]
    public void TheFirstFormOpensWhenAllIsReady()
    {
        int deleted = 0;
        var game = new GameoverForm();
        play.Show(new SplashForm { nextForm_ = game, DeleteBrokenSave = () => deleted++ });
        play.Step(20);
        Photograph("splashform");
        Assert.True(play.Sees("システム準備中"));
        play.WaitFor<DialogForm>();
        play.Step(2);
        play.Tap(Key.Right);
        play.Tap(Key.Enter);
        play.Step(5);
        Assert.True(play.Sees("ゲームを終了してください。"));
        play.Tap(Key.Enter);
        play.Step(5);
        Assert.Equal(0, deleted);
        play.Tap(Key.Enter);
        play.Step(5);
        Assert.Equal((1, true), (deleted, play.Top == game));

        var notice = new SplashForm { nextForm_ = new GameoverForm() };
        notice.SetState(SplashForm.STATE_AUTOSAVE);
        play.Show(notice);
        Photograph("autosave");
        Assert.True(play.Sees("電源を切らないでください。"));
        play.Step(125);
        Assert.Same(notice.nextForm_, play.Top);
    }

    private List<Drawing.Quad> Paint(Action draw)
    {
        play.Host.Renderer.BeginFrame();
        draw();
        return Drawing.Read(play.Host.Renderer).Quads;
    }

    /// <summary>Workers ask the server first.</summary>
    private void WaitForLink(int count) => play.WaitUntil(() => play.Host.System.OpenedLinks.Count >= count);

    private void Photograph(string name)
    {
        if (PlayedGame.PicturesFolder != null)
        {
            play.Photograph(name);
        }
    }

    private sealed class SampleMenu : MenuForm
    {
        public SampleMenu() : base("メニュー")
        {
            AddMenu(10, "麺");
            AddMenu(20, "具");
            AddMenu(30, "汁", 1);
        }

        public int[]? Chosen { get; private set; }

        public override bool Init()
        {
            base.Init();
            SetSoftLabel(1, 3);
            return true;
        }

        public override bool Update()
        {
            base.Update();
            Chosen = FrameMenu(7) ?? Chosen;
            return true;
        }

        public override void Draw(Graphics g)
        {
            base.Draw(g);
            DrawMenu(g);
        }
    }
}
