using data;
using form;
using game;
using main;
using Noren.Host;
using surface;
using Xunit;
using zanvo.vexa.ui;
using static main.ResourceNumbers;

namespace Noren.Tests;

/// <summary>What a tap means on every screen: where a press costs something, the first one only chooses.</summary>
public sealed class HandTests
{
    /// <summary>The touch values of the first choice that a screen draws; those of the next one follow.</summary>
    private const int FIRST = 100 << 16, SECOND = 101 << 16;

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    /// <summary>Three things to buy, and the button for it.</summary>
    /// <param name="isFree">They are only asked for.</param>
    private sealed class Market(bool isFree = false) : Screen
    {
        public readonly Choice goods_ = new() { ChoosesFirst = true, IsFree = isFree }, button_ = new();

        public int Count { get; set; } = 3;

        public List<string> Log { get; } = [];

        protected override void Update()
        {
            goods_.Move(Count);
            button_.Move(1);
            if (goods_.IsPressed || button_.IsPressed)
            {
                Log.Add($"buys {goods_.Current}");
            }
            else if (Back)
            {
                Log.Add("leaves");
            }
        }

        protected override void Draw(Graphics g)
        {
            var page = Window(g, "Market");
            // It is drawn first, and yet the keys begin in the list.
            page.Bottom(Area.BUTTON, out page).Item(button_, 0).Button("Buy", isNext: true);
            page.Bottom(Area.ROW, out page).Text($"About {goods_.Shown}");
            foreach (var row in page.Rows(goods_, Area.ROW))
            {
                row.Ground().Text($"Good {row.Index}");
            }
        }
    }

    /// <summary>Its button leads to a market, and lies where that has its own.</summary>
    /// <param name="isHigh">It lies where the market has its first good.</param>
    private sealed class Gate(Screen next, bool isHigh = false) : Screen
    {
        private readonly Choice button_ = new();

        protected override void Update()
        {
            button_.Move(1);
            if (button_.IsPressed)
            {
                Show(next);
            }
        }

        protected override void Draw(Graphics g)
        {
            var page = Window(g, "Gate");
            (isHigh ? page.Top(Area.BUTTON) : page.Bottom(Area.BUTTON)).Item(button_, 0).Button("Enter");
        }
    }

    /// <summary>Its button asks first.</summary>
    /// <param name="asksNumber">How many shall come, instead of whether.</param>
    private sealed class Office(bool asksNumber) : Screen
    {
        private readonly Choice button_ = new();

        public bool HasHired { get; private set; }

        protected override void Update()
        {
            button_.Move(1);
            if (!button_.IsPressed)
            {
                return;
            }
            if (asksNumber)
            {
                AskNumber("How many shall come?", () => 3, _ => HasHired = true);
            }
            else
            {
                Ask("Shall he come?", () => HasHired = true);
            }
        }

        protected override void Draw(Graphics g) => Window(g, "Office").Bottom(Area.BUTTON).Item(button_, 0).Button("Hire");
    }

    /// <summary>Leafed through by arrows.</summary>
    private sealed class Book : Screen
    {
        public readonly Tabs pages_ = new();

        protected override void Update() => pages_.Turn(5);

        protected override void Draw(Graphics g) => Window(g, "Book").Pages(pages_, "");
    }

    private static Market Visit(PlayedGame play) => play.OpenAlone(new Market());

    [Fact]
    public void PressesAreHeardAndMovingAboutIsnt()
    {
        using var play = new PlayedGame(width: 240);
        play.WaitFor<TitleForm>();
        // The game before may have tapped at the same moment, and nothing is heard twice at once.
        play.Host.Clock.Turn((long)TimeSpan.FromDays(400).TotalMilliseconds);
        FormManager.GetInstance().Push(new Market().Open());
        Assert.Equal([RESSND_SE_PANEL_LOW], Hear(10));
        for (int i = 0; i < 4; i++)
        {
            // Through the list and on to the button.
            play.Tap(Key.Down);
            Assert.Empty(Hear(5));
        }
        // What nothing else answers is a tap on wood, and a refusal sounds like one.
        ((InputState)Machine.Input).KeyDown(Key.Enter);
        Assert.Equal([RESSND_SE_PANEL_HIGH], Hear(10));
        FormManager.GetInstance().Push(SubForm.MakeDialog("Sold out"));
        Assert.Equal([RESSND_SE_MISS], Hear(10));
        // The machine's own questions are heard as they open, and so are their answers.
        new Dialog(Dialog.DIALOG_YESNO, "Sell").SetText("All of it?").Show();
        Assert.Equal([RESSND_SE_PANEL_HIGH, RESSND_SE_PANEL_LOW], Hear(10));
        // What waits below another page is heard when the player sees it.
        ((InputState)Machine.Input).KeyUp(Key.Enter);
        FormManager.GetInstance().Push(new Market().Open());
        FormManager.GetInstance().Push(SubForm.MakeDialog("Sold out"));
        Assert.Equal([RESSND_SE_MISS], Hear(10));
        ((InputState)Machine.Input).KeyDown(Key.Enter);
        Assert.Equal([RESSND_SE_PANEL_LOW], Hear(10));

        int[] Hear(int steps) => [.. Enumerable.Range(0, steps).SelectMany(_ =>
        {
            play.Step();
            return AppData.SE.Where(sound => Hub.resSound_.sound[sound]?.GetState() == SoundBase.PLAYING);
        }).Distinct()];
    }

    [Theory]
    [InlineData(240)]
    [InlineData(640)]
    public void TheFirstTapChoosesAndTheSecondPresses(int width)
    {
        using var play = new PlayedGame(width: width);
        var market = Visit(play);
        // What is chosen from the beginning was chosen by nobody.
        play.TapOn("Good 0");
        play.Step(2);
        play.TapOn("Good 2");
        play.Step(2);
        Assert.Equal((2, 0), (market.goods_.Current, market.Log.Count));
        play.TapOn("Good 2");
        play.Step(2);
        play.TapOn("Good 1");
        play.Step(2);
        play.TapOn("Buy");
        play.Step(2);
        Assert.Equal(["buys 2", "buys 1"], market.Log);
        // Something else may stand there now.
        play.TapOn("Good 1");
        play.Step(2);
        market.Count = 2;
        play.Step(2);
        play.TapOn("Good 1");
        play.Step(2);
        market.goods_.Reset();
        play.Step(2);
        play.TapOn("Good 1");
        play.Step(2);
        Assert.Equal(2, market.Log.Count);
    }

    /// <summary>Opens a page by itself, while the mouse still rests where its button comes to lie.</summary>
    private static Market ComeByItself(PlayedGame play)
    {
        Visit(play);
        play.TapOn("Buy");
        play.Step(2);
        var market = new Market { IsUnasked = true };
        play.Open(market);
        return market;
    }

    /// <summary>He still clicks through what was told before, and doesn't look.</summary>
    [Fact]
    public void AMouseThatRestsPressesNothingOnAPageThatCameByItself()
    {
        using var play = new PlayedGame(width: 640);
        var market = ComeByItself(play);
        play.Step(40);
        play.TapOn("Buy");
        play.Step(2);
        Assert.Empty(market.Log);
        var (x, y) = PlaceOf(FIRST);
        play.MoveTo(x + 9, y);
        play.Tap(x + 9, y);
        play.Step(2);
        Assert.Equal(["buys 0"], market.Log);
    }

    /// <summary>He has read for two seconds, and clicks faster and faster on what does nothing.</summary>
    [Fact]
    public void WhoeverInsistsIsHeard()
    {
        using var play = new PlayedGame(width: 640);
        var market = ComeByItself(play);
        play.Step(40);
        var (x, y) = PlaceOf(FIRST);
        for (int i = 0; i < 4 && market.Log.Count == 0; i++)
        {
            play.Tap(x + i % 2, y);
            play.Step(6);
        }
        Assert.Equal(["buys 0"], market.Log);
    }

    /// <summary>He hasn't seen yet what the second half would buy.</summary>
    [Theory]
    [InlineData("mouse")]
    [InlineData("finger")]
    [InlineData("key")]
    public void ADoublePressMeansOnlyThePageThatItBeganOn(string hand)
    {
        using var play = new PlayedGame(width: 640);
        var market = new Market();
        play.OpenAlone(new Gate(market));
        var (x, y) = PlaceOf(FIRST);
        play.MoveTo(x, y);
        Press();
        play.Step(2);
        Press();
        play.Step(20);
        Assert.Same(market, play.TopWindow.Screen);
        Assert.Empty(market.Log);
        Press();
        play.Step(3);
        Assert.Equal(["buys 0"], market.Log);

        void Press()
        {
            switch (hand)
            {
                case "mouse":
                    play.Tap(x, y);
                    break;
                case "finger":
                    foreach (var phase in (FingerPhase[])[FingerPhase.Began, FingerPhase.Ended])
                    {
                        play.Host.Input.Touch(new(1, x, y, phase));
                        play.Step();
                    }
                    break;
                default:
                    play.Tap(Key.Enter);
                    break;
            }
        }
    }

    /// <summary>Else the next tap, which is the first one on that page, would buy it.</summary>
    [Fact]
    public void TheSecondHalfOfADoubleTapChoosesNothing()
    {
        using var play = new PlayedGame(width: 640);
        var market = new Market();
        play.OpenAlone(new Gate(market, isHigh: true));
        DoubleClick(play, "Enter");
        play.Step(20);
        play.TapOn("Good 0");
        play.Step(3);
        Assert.Empty(market.Log);
        play.TapOn("Good 0");
        play.Step(3);
        Assert.Equal(["buys 0"], market.Log);
    }

    /// <summary>Back costs nothing. A controller's button for it presses Backspace.</summary>
    [Theory]
    [InlineData(Key.Escape)]
    [InlineData(Key.Backspace)]
    public void WhoeverGoesBackQuicklyLeavesSeveralPages(Key back)
    {
        using var play = Begin(640);
        play.EnterShop();
        play.Open(new DishesScreen(Player.GetMainShopInfo()));
        play.Press(Key.Enter);
        play.Settle();
        Assert.IsType<BowlPageScreen>(play.TopWindow.Screen);
        play.Tap(back);
        play.Step(1);
        play.Tap(back);
        play.Step(10);
        Assert.IsType<GameForm>(play.Top);
    }

    /// <summary>The way back comes to light there when everything is explained.</summary>
    /// <param name="back">The key that he reads on with; none for the mouse.</param>
    [Theory]
    [InlineData(Key.None)]
    [InlineData(Key.Escape)]
    [InlineData(Key.Backspace)]
    public void WhoeverPressesTwiceThroughAnExplanationStaysOnThePageThatItWasAbout(Key back)
    {
        using var play = Begin(640);
        play.Open(new BonusesScreen());
        play.PointAt("戻る");
        var (x, y) = ((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        play.TapOn("戻る");
        Hub.eventList_[FixEvent.EV_FIRST_RANK_UP].exeNum_ = 0;
        play.Open(new BonusesScreen());
        play.Settle();
        PressTwiceThroughWords(play, () =>
        {
            if (back == Key.None)
            {
                play.Tap(x, y);
            }
            else
            {
                play.Tap(back);
            }
        });
        Assert.IsType<BonusesScreen>(play.TopWindow.Screen);
    }

    /// <summary>Back from them leads another key than back from a page.</summary>
    [Fact]
    public void WhoeverPressesEscapeTwiceThroughTheWordsBeforeARallyStaysThere()
    {
        using var play = new PlayedGame("en", width: 640);
        play.WaitFor<TitleForm>();
        Album.Pages.Single(page => page.Pictures.First() == "explained-rally").Open(play);
        play.Settle();
        PressTwiceThroughWords(play, () => play.Tap(Key.Escape));
        Assert.IsType<RallyScreen>(play.TopWindow.Screen);
    }

    private static void PressTwiceThroughWords(PlayedGame play, Action press)
    {
        Assert.IsType<TalkScreen>(play.TopWindow.Screen);
        for (int i = 0; play.TopWindow.Screen is TalkScreen; i++)
        {
            Assert.True(i < 20);
            press();
            play.Step(1);
            press();
            play.Step(20);
        }
    }

    /// <summary>The press has brought something else under the hand there, which nobody has seen yet.</summary>
    /// <param name="pressed">What is clicked on; none for Enter.</param>
    [Theory]
    [InlineData("noodles", null)]
    [InlineData("shop-menu", "外す")]
    [InlineData("made-bowl", "醤油昆布スープ")]
    [InlineData("month", "なるとか、花びらか")]
    [InlineData("menu", "設定")]
    [InlineData("wholesaler", "売る")]
    [InlineData("laboratory", null)]
    public void ADoublePressDoesWhatOneDoes(string page, string pressed)
    {
        using var play = new PlayedGame(width: 640);
        play.WaitFor<TitleForm>();
        Assert.Equal(Press(1), Press(2));

        string[] Press(int times)
        {
            Album.Pages.Single(each => each.Pictures.First() == page).Open(play);
            play.Step(20);
            if (pressed != null)
            {
                play.PointAt(pressed);
            }
            var (x, y) = ((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
            for (int i = 0; i < times; i++)
            {
                if (pressed != null)
                {
                    play.Tap(x, y);
                }
                else
                {
                    play.Tap(Key.Enter);
                }
            }
            play.Step(20);
            return [.. play.Texts.Select(text => text.Text)];
        }
    }

    /// <summary>The button lies where it was, and there are three orders.</summary>
    [Fact]
    public void QuickClicksGoOnFromOneOrderToTheNext()
    {
        using var play = new PlayedGame(width: 640);
        play.WaitFor<TitleForm>();
        Album.Pages.Single(page => page.Pictures.First() == "cook").Open(play);
        play.PointAt("並べ替え");
        var (x, y) = ((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        play.Tap(x, y);
        play.Tap(x, y);
        play.Step(10);
        Assert.True(play.Sees("並び: 合算値"), string.Join(" | ", play.Texts));
    }

    /// <summary>Nobody has read it yet.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheSecondHalfOfADoublePressAnswersNoQuestion(bool asksNumber)
    {
        using var play = new PlayedGame(width: 640);
        var office = play.OpenAlone(new Office(asksNumber));
        play.Tap(Key.Enter);
        play.Step(2);
        play.Tap(Key.Enter);
        play.Step(20);
        Assert.False(office.HasHired);
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.True(office.HasHired);
    }

    /// <summary>The button that has asked lies there, and asked again.</summary>
    [Theory]
    [InlineData(640, 6)]
    [InlineData(640, 10)]
    [InlineData(240, 10)]
    public void WhoeverDoubleClicksOnNoIsntAskedAgain(int width, int pause)
    {
        using var play = PreparedGame.Rich.Play(width: width);
        play.Open(new LaboratoryScreen(Player.GetMainShopInfo()));
        play.TapOn("トッピングをはずす");
        play.Settle();
        Assert.True(play.Sees("外しますか"));
        DoubleClick(play, "いいえ", pause);
        play.Settle();
        Assert.IsType<LaboratoryScreen>(play.TopWindow.Screen);
    }

    /// <summary>"Yes" lies where the next line would be, and he knows that.</summary>
    [Fact]
    public void WhoeverMovesOnToTheAnswerIsHeardHalfASecondLater()
    {
        using var play = PreparedGame.Rich.Play(width: 640);
        play.Open(new LaboratoryScreen(Player.GetMainShopInfo()));
        play.TapOn("おみくじ");
        play.Step(8);
        Assert.IsType<DialogScreen>(play.TopWindow.Screen);
        play.PointAt("はい");
        play.Tap((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        play.Step(10);
        Assert.IsNotType<DialogScreen>(play.TopWindow.Screen);
    }

    /// <summary>The next one has moved up.</summary>
    /// <param name="hold">So long the second click is held.</param>
    [Theory]
    [InlineData(640, 6, 0)]
    [InlineData(640, 10, 0)]
    [InlineData(240, 10, 0)]
    [InlineData(640, 12, 4)]
    public void WhoeverDoubleClicksOnTakeOffTakesOneBowlOffTheMenu(int width, int pause, int hold)
    {
        using var play = PreparedGame.Rich.Play(width: width);
        var menu = Player.GetMainShopInfo().menu_;
        int bowls = menu.Size();
        Assert.InRange(bowls, 3, 99);
        play.Open(new DishesScreen(Player.GetMainShopInfo()));
        play.Settle();
        DoubleClick(play, "外す", pause, hold);
        play.Settle();
        Assert.Equal(bowls - 1, menu.Size());
        // Whoever has looked means the next one, too.
        play.TapOn("外す");
        play.Settle();
        Assert.Equal(bowls - 2, menu.Size());
    }

    /// <summary>The key that cooks lies where "back" was, and upright the pot is where the menu had its line.</summary>
    [Theory]
    [InlineData(640, "soup", "情報", "戻る", 2)]
    [InlineData(640, "soup", "情報", "戻る", 10)]
    [InlineData(240, "soup", "情報", "戻る", 10)]
    [InlineData(640, "bowl", "好み", "戻る", 10)]
    [InlineData(640, "noodles", "情報", "戻る", 10)]
    [InlineData(240, "menu", "つくる", "スープ", 10)]
    public void WhoeverDoubleClicksOnTheWayToTheKitchenCooksNothing(int width, string page, string door, string way, int pause)
    {
        using var play = PreparedGame.Rich.Play(width: width);
        Player.UseStamina(-Player.GetStaminaMax());
        play.Open(page switch { "soup" => new SoupScreen(), "bowl" => new BowlScreen(), "noodles" => new NoodleScreen(), _ => (Screen)new MainMenuScreen() });
        play.Settle();
        play.TapOn(door);
        play.Settle();
        var before = Count();
        DoubleClick(play, way, pause);
        play.Step(20);
        Assert.IsAssignableFrom<KitchenScreen>(play.TopWindow.Screen);
        Assert.Equal(before, Count());
        // Whoever has looked cooks with the next click.
        play.TapOn(page == "bowl" ? "作る" : page == "noodles" ? "開始" : "投入");
        play.Step(20);
        Assert.True(before != Count() || play.TopWindow.Screen is NoodleBoostScreen);

        static (int, int, int) Count() =>
            (Hub.soupMaterialList_.Sum(material => material.GetNum()), Hub.noodlesMaterialList_.Sum(material => material.GetNum()), Player.GetStamina());
    }

    /// <summary>"Back" lies there in the box that the key has opened, so that it was shut again and no noodles were made.</summary>
    [Theory]
    [InlineData(640, 6)]
    [InlineData(640, 10)]
    [InlineData(240, 10)]
    public void WhoeverDoubleClicksOnStartSeesWhatItHasOpened(int width, int pause)
    {
        using var play = PreparedGame.Rich.Play(width: width);
        play.Open(new NoodleScreen());
        play.Settle();
        DoubleClick(play, "開始", pause);
        play.Step(20);
        Assert.IsType<NoodleBoostScreen>(play.TopWindow.Screen);
        // Whoever has looked goes back with the next click.
        play.TapOn("戻る");
        play.Settle();
        Assert.IsType<NoodleScreen>(play.TopWindow.Screen);
        // The right button means "back" wherever it is pressed.
        play.TapOn("開始");
        play.Step(pause);
        play.RightClick();
        play.Settle();
        Assert.IsType<NoodleScreen>(play.TopWindow.Screen);
    }

    /// <summary>The key that starts the machine, and asks for what it lacks, lies there, too.</summary>
    [Fact]
    public void ADoubleClickOnTheWayOutOfANumberAsksForNoOther()
    {
        using var play = PreparedGame.Rich.Play(width: 640);
        Array.ForEach(Hub.noodlesMaterialList_, material => material.SetNum(0));
        play.Open(new NoodleScreen());
        play.Press(Key.Enter);
        Assert.True(play.Sees("の購入"));
        DoubleClick(play, "戻る");
        play.Step(20);
        Assert.False(play.Sees("の購入"));
    }

    /// <summary>Nothing comes out of a pot again, and nobody gives back what an exam, a lesson, a better building or a packed trunk has cost.</summary>
    [Theory]
    [InlineData(typeof(SoupScreen))]
    [InlineData(typeof(OldSoupsScreen))]
    [InlineData(typeof(ExamScreen))]
    [InlineData(typeof(FacilityScreen))]
    [InlineData(typeof(DojoScreen))]
    [InlineData(typeof(NextGameScreen))]
    [InlineData(typeof(SoupRefillScreen))]
    public void WhoeverPressesTwiceToOpenAPageHasPaidNothingThere(Type page)
    {
        using var play = PreparedGame.Rich.Play(width: 640);
        Player.logSoupRecipe_.Add(new SoupRecipe { materials_ = [0, 1, 1, -1], name_ = "前のスープ" });
        Player.count_[Player.COUNT_CREATE_RAMEN] = 100;
        ItemData.buildUpItem_!.SetNum(9);
        ItemData.soupCharge_.SetNum(0);
        ItemData.soupCharge_.stockFlag_ = 0;
        Array.ForEach([.. Player.GetMainShopInfo().equipChips_], chip => chip.store_.equip_.objects_.ToList().ForEach(pot => pot.count_ = 0));
        Screen next = page.Name switch
        {
            nameof(SoupScreen) => new SoupScreen(),
            nameof(OldSoupsScreen) => new OldSoupsScreen(10),
            nameof(ExamScreen) => new ExamScreen(),
            nameof(FacilityScreen) => new FacilityScreen(Array.Find(Hub.chipModelList_, model => model.IsLvupBuild())!),
            nameof(DojoScreen) => new DojoScreen(),
            nameof(SoupRefillScreen) => new SoupRefillScreen(),
            _ => new NextGameScreen(Array.Find(Hub.medalList_, good => good.type_ == MedalItem.TYPE_CONTINUE)!),
        };
        play.Open(new Gate(next));
        play.Settle();
        var before = Count();
        play.Tap(Key.Enter);
        play.Step(2);
        play.Tap(Key.Enter);
        play.Step(20);
        Assert.Same(next, play.TopWindow.Screen);
        Assert.Equal(before, Count());

        static (int, long, int, int) Count() =>
            (Hub.soupMaterialList_.Sum(material => material.GetNum()), Player.GetMoney(), Player.GetResearchPoint(), ItemData.buildUpItem_!.GetNum());
    }

    [Fact]
    public void WhoeverClosesATrainingTwiceUsesUpNoOtherItem()
    {
        using var play = PreparedGame.Rich.Play(width: 640);
        var item = Hub.itemList_[2];
        item.SetNum(2);
        play.Open(ClerkScreen.Of(Player.GetMainShopInfo().clerk_.Get(0).clerk_, item));
        play.Settle();
        for (int i = 0; play.TopWindow.Screen is not TrainingScreen && i < 3; i++)
        {
            play.Tap(Key.Enter);
            play.Step(10);
        }
        // What counts up is there at once.
        play.Tap(Key.Enter);
        play.Step(10);
        play.Tap(Key.Enter);
        play.Step(2);
        play.Tap(Key.Enter);
        play.Step(10);
        Assert.IsType<ClerkScreen>(play.TopWindow.Screen);
        Assert.Equal(1, item.GetNum());
    }

    /// <summary>He knows that "back" lies under "next" there, and means both.</summary>
    [Fact]
    public void WhoeverClosesATrainingCanLeaveTheClerkAtOnce()
    {
        using var play = PreparedGame.Rich.Play(width: 640);
        var clerk = Player.GetMainShopInfo().clerk_.Get(0).clerk_;
        play.Open(ClerkScreen.Of(clerk, Hub.itemList_[2]));
        play.Settle();
        play.Open(new TrainingScreen(Hub.itemList_[2], 1, clerk));
        play.Tap(Key.Enter);
        play.Settle();
        DoubleClick(play, "次へ", 8);
        play.Step(20);
        Assert.False(play.Top is SubForm { Screen: TrainingScreen or ClerkScreen });
    }

    /// <summary>Where he has clicked, the next page takes a bowl off the menu, or sells strength for medals.</summary>
    [Theory]
    [InlineData("売り出す", 2)]
    [InlineData("売り出す", 10)]
    [InlineData("アイテム", 2)]
    [InlineData("アイテム", 10)]
    public void WhoeverDoubleClicksLosesNothingOnTheNextPage(string button, int pause)
    {
        using var play = PreparedGame.Rich.Play(width: 640);
        Player.UseStamina(5);
        var shop = Player.GetMainShopInfo();
        while (shop.FreeLines < 1)
        {
            shop.menu_.RemoveElementAt(0);
        }
        if (button == "アイテム")
        {
            play.Open(new BowlChoiceScreen(new RallyEntry(Hub.rallyList_[0])));
        }
        else
        {
            play.Open(new DishesScreen(shop));
            play.Settle();
            play.TapOn("ラーメンを追加");
            play.Press(Key.Enter);
        }
        play.Settle();
        var (bowls, medals) = (shop.menu_.Size(), Player.GetMedalNum());
        DoubleClick(play, button, pause);
        play.Settle();
        Assert.Equal((button == "売り出す" ? bowls + 1 : bowls, medals), (shop.menu_.Size(), Player.GetMedalNum()));
    }

    /// <summary>Most lists want two clicks. In this one the first opens somebody's page, and his jobs come to lie where he stood.</summary>
    [Fact]
    public void WhoeverClicksTwiceOnAClerkGivesHimNoOtherJob()
    {
        using var play = PreparedGame.Chain.Play(width: 640);
        string before = Jobs();
        for (int line = 0; line < 5; line++)
        {
            for (int aside = -60; aside <= 60; aside += 40)
            {
                play.Open(new StaffListScreen());
                play.Settle();
                var (x, y) = play.PlaceOf(GameView.VALUE_SELECT + line);
                play.Tap(x + aside, y);
                play.Step(8);
                play.Tap(x + aside, y);
                play.Settle();
                Assert.Equal(before, Jobs());
                new Owner(play).Leave();
            }
        }

        static string Jobs() =>
            string.Join(", ", Player.OwnStores().SelectMany(shop => shop.clerk_).Select(worker => $"{worker.clerk_.name_} {worker.Shop.name_} {worker.Job}"));
    }

    /// <summary>Each gate lies where the last one was. The second click does nothing, and whoever goes on is heard.</summary>
    [Fact]
    public void WhoeverClicksOnAndOnMeansEachClickButTheSecond()
    {
        using var play = PreparedGame.Rich.Play(width: 640);
        Gate third = new(new Market()), second = new(third);
        play.Open(new Gate(second));
        play.Settle();
        play.PointAt("Enter");
        foreach (var page in new[] { typeof(Gate), typeof(Gate), typeof(Gate), typeof(Market) })
        {
            play.Tap((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
            play.Step(7);
            Assert.IsType(page, play.TopWindow.Screen);
        }
    }

    /// <summary>The key lies where "back" was, and he has chosen what falls in as soon as he saw the page.</summary>
    [Fact]
    public void WhoeverChoosesAtOnceAndThinksAboutItCooksWithOneClick()
    {
        using var play = PreparedGame.Rich.Play(width: 640);
        Player.UseStamina(-Player.GetStaminaMax());
        play.Open(new SoupScreen());
        play.Settle();
        play.TapOn("情報");
        play.Settle();
        play.TapOn("戻る");
        play.Step(6);
        play.TapOn(GameView.VALUE_SELECT + 1);
        play.Step(40);
        int before = Count();
        play.TapOn("投入");
        play.Step(20);
        Assert.NotEqual(before, Count());

        static int Count() => Hub.soupMaterialList_.Sum(material => material.GetNum());
    }

    /// <summary>He knows the way, and has moved his hand to the line below within half a second.</summary>
    [Fact]
    public void WhoeverHurriesToTheNextLineIsHeard()
    {
        using var play = PreparedGame.Rich.Play(width: 640);
        var market = new Market();
        play.Open(new Gate(market, isHigh: true));
        play.Settle();
        play.TapOn("Enter");
        int x = (int)play.Host.Input.MouseX;
        play.Step(5);
        play.PointAt("Good 1");
        play.Tap(x, (int)play.Host.Input.MouseY);
        play.Step();
        Assert.Equal(1, market.goods_.Current);
    }

    /// <summary>He knows where the job will lie, and is there before the page can be seen.</summary>
    [Fact]
    public void WhoeverHurriesToAnotherButtonIsHeard()
    {
        using var play = PreparedGame.Chain.Play(width: 640);
        var worker = Player.OwnStores().First().clerk_.First();
        var before = worker.Job;
        play.Open(ClerkScreen.Of(worker));
        play.Settle();
        play.PointAt("注文");
        var (x, y) = ((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        new Owner(play).Leave();
        play.Tap(10, 200);
        play.MoveTo(x, y);
        play.Open(ClerkScreen.Of(worker));
        play.Step(6);
        play.Tap(x, y);
        play.Settle();
        Assert.NotEqual(before, worker.Job);
    }

    /// <summary>The menu has the key for saving in the same place, and upright the page of dishes that for the staff.</summary>
    [Theory]
    [InlineData(640, "メニュー", typeof(MainMenuScreen), 2)]
    [InlineData(640, "メニュー", typeof(MainMenuScreen), 6)]
    [InlineData(640, "メニュー", typeof(MainMenuScreen), 10)]
    [InlineData(240, "メニュー", typeof(MainMenuScreen), 10)]
    [InlineData(240, "お品書き", typeof(DishesScreen), 10)]
    public void ADoubleClickInTownOpensThePage(int width, string key, Type page, int pause)
    {
        using var play = Begin(width);
        play.EnterShop();
        DoubleClick(play, key, pause);
        play.Step(10);
        Assert.IsType(page, (play.Top as SubForm)?.Screen);
    }

    /// <summary>While a page loads there are more pictures than usual; his hand is no faster for that.</summary>
    [Fact]
    public void ADoubleClickOpensThePageAlsoAtManyPicturesASecond()
    {
        const int PICTURES = 60;
        using var play = Begin(240);
        play.EnterShop();
        play.TapOn("お品書き");
        var (x, y) = ((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        for (int i = 0; i < PICTURES / 2; i++)
        {
            play.Step();
            play.Host.Clock.Turn(1000 / PICTURES - 50);
        }
        play.Tap(x, y);
        play.Step(10);
        Assert.IsType<DishesScreen>((play.Top as SubForm)?.Screen);
    }

    /// <summary>The key for the speed lies there.</summary>
    [Fact]
    public void ADoubleClickOnTheWayBackToTheTownLeavesTheSpeed()
    {
        using var play = Begin(640);
        play.EnterShop();
        play.TapOn("お品書き");
        play.Settle();
        int speed = Hub.save_.ints[AppData.SAVEI_GAME_SPEED];
        DoubleClick(play, "戻る", 10);
        play.Step(10);
        Assert.Equal((Hub.frmGame_, speed), (play.Top, Hub.save_.ints[AppData.SAVEI_GAME_SPEED]));
    }

    /// <summary>The buttons at the edge of the town come to lie where the menu had its lines.</summary>
    [Fact]
    public void ADoubleClickInTheMenuOpensTheCatalogue()
    {
        using var play = Begin(640);
        play.EnterShop();
        play.Tap(Key.M);
        play.Settle();
        DoubleClick(play, "環境", 10);
        play.Step(10);
        Assert.IsType<BuildScreen>((play.Top as SubForm)?.Screen);
    }

    /// <summary>The page has its tabs where the sign was, and showed the people of another place.</summary>
    [Theory]
    [InlineData(640)]
    [InlineData(240)]
    public void ADoubleClickOnTheSignForTheTownsMoodShowsThatTown(int width)
    {
        using var play = PreparedGame.Rich.Play(width: width);
        play.EnterShop();
        play.Settle();
        var (x, y) = PlaceOf(GameForm.VALUE_MOODS);
        play.Tap(x, y);
        play.Step();
        play.Tap(x, y);
        play.Step(10);
        Assert.IsType<RegionScreen>(play.TopWindow.Screen);
        Assert.True(play.Sees("出店中です"), string.Join(" | ", play.Texts));
    }

    /// <summary>Upright the shelf's figures lie where news is put away, and the shop's floor where people talk. Whoever waits a moment means them.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OnePressTooManyOnWhatIsToldOpensNothing(bool isTalk)
    {
        using var play = Begin(240);
        play.EnterShop();
        play.Open(isTalk ? SubForm.MakeTalkForm(Talk.TYPE_OPERATOR, "伝言", "") : SubForm.MakeDialog("伝言"));
        play.Step(30);
        play.PointAt(isTalk ? "伝言" : "了解");
        var (x, y) = isTalk ? (110, 215) : ((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        play.Tap(x, y);
        play.Step(6);
        play.Tap(x, y);
        play.Step(30);
        Assert.Equal((Hub.frmGame_, GameForm.STATE_MAIN), (play.Top, Hub.frmGame_.state_));
        play.Tap(x, y);
        play.Step(10);
        Assert.NotEqual((Hub.frmGame_, GameForm.STATE_MAIN), (play.Top, Hub.frmGame_.state_));
    }

    /// <summary>An arrow has brought him there, though OK still lies where he has put the news away.</summary>
    [Fact]
    public void WhoeverGoesOnByTheKeysOnTheScreenOpensWhatIsThere()
    {
        using var play = PreparedGame.Rich.Play(height: 520);
        GamePad.GetInstance().SetMode(GamePad.MODE_FULL);
        play.EnterShop();
        play.Open(SubForm.MakeDialog("伝言"));
        play.Step(30);
        play.Tap(120, 460);
        play.Step(6);
        Assert.Same(Hub.frmGame_, play.Top);
        foreach (int x in (int[])[160, 120])
        {
            play.Tap(x, 460);
            play.Step(6);
        }
        Assert.IsType<SubForm>(play.Top);
    }

    /// <summary>His hand lies on a rival's shop when somebody speaks, and he presses OK some times more than he has to.</summary>
    [Fact]
    public void WhoeverReadsOnByTheKeysOnTheScreenChallengesNobody()
    {
        using var play = PreparedGame.Chain.Play(height: 520);
        GamePad.GetInstance().SetMode(GamePad.MODE_FULL);
        play.Settle();
        var rival = Entrants.OpenRival(3);
        int[] place = [.. rival.Map.GetStoreMiddle(rival)];
        Hub.frmGame_.ShowMap(Player.MAP_MODE_MUSEUM);
        Hub.frmGame_.SetCursor(place[0], place[1]);
        play.Tap(160, 460);
        play.Tap(80, 460);
        play.Open(SubForm.MakeDialog("伝言"));
        play.Step(30);
        for (int i = 0; i < 6; i++)
        {
            play.Tap(120, 460);
            play.Step(14);
            Assert.IsNotType<EntryScreen>((play.Top as SubForm)?.Screen);
        }
    }

    /// <summary>They are quick, and lie elsewhere than OK, with which the page was opened.</summary>
    [Fact]
    public void WhoeverGoesThroughANewPageByTheArrowsOnTheScreenIsHeard()
    {
        using var play = PreparedGame.Chain.Play(height: 520);
        GamePad.GetInstance().SetMode(GamePad.MODE_FULL);
        play.EnterShop();
        play.Open(new MainMenuScreen());
        // Else it is the flap that was open last.
        play.Press(Key.D3);
        play.Settle();
        play.Tap(120, 460);
        play.Step(4);
        var page = play.Top;
        for (int i = 0; i < 3; i++)
        {
            play.Tap(160, 460);
            play.Step();
        }
        play.Tap(120, 460);
        play.Step(5);
        Assert.NotSame(page, play.Top);
    }

    /// <summary>He hasn't clicked there before, so he means what lies there.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverGoesBackWithoutAClickOpensTheNextThingAtOnce(bool byKey)
    {
        using var play = Begin();
        play.EnterShop();
        play.TapOn("メニュー");
        play.Settle();
        Assert.IsType<MainMenuScreen>(play.TopWindow.Screen);
        play.MoveTo(200, 180);
        if (byKey)
        {
            play.Tap(Key.Escape);
        }
        else
        {
            play.RightClick();
        }
        play.Step(6);
        Assert.Same(Hub.frmGame_, play.Top);
        play.Tap(200, 180);
        play.Step(10);
        Assert.NotSame(Hub.frmGame_, play.Top);
        // And the same thing once more, without moving his hand.
        play.Tap(Key.Escape);
        play.Step(6);
        Assert.Same(Hub.frmGame_, play.Top);
        play.Tap(200, 180);
        play.Step(10);
        Assert.NotSame(Hub.frmGame_, play.Top);
    }

    /// <summary>Esc goes on through what people say, as a click would, but his hand has only opened the shop.</summary>
    [Fact]
    public void WhoeverLeavesATalkByEscOpensTheSameThingAgainAtOnce()
    {
        using var play = Begin();
        play.EnterShop();
        play.Settle();
        play.Tap(200, 180);
        play.Step(20);
        Assert.IsType<SubForm>(play.Top);
        play.Tap(Key.Escape);
        play.Step(6);
        play.Open(SubForm.MakeTalkForm(Talk.TYPE_OPERATOR, "伝言", ""));
        play.Step(30);
        play.Tap(Key.Escape);
        play.Step(6);
        Assert.Same(Hub.frmGame_, play.Top);
        // Nobody walks by just there.
        Hub.humans_[AppData.HUMAN_CUSTOMER].Clear();
        play.Tap(200, 180);
        play.Step(10);
        Assert.IsType<SubForm>(play.Top);
    }

    /// <summary>He has seen that nothing happened, and means it.</summary>
    [Fact]
    public void WhoeverPressesOnceMoreMeansIt()
    {
        using var play = new PlayedGame(width: 640);
        var market = ComeByItself(play);
        play.Step(20);
        foreach (int bought in (int[])[0, 1])
        {
            play.TapOn("Buy");
            play.Step(30);
            Assert.Equal(bought, market.Log.Count);
        }
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2)]
    public void AfterAButtonTheChosenLineIsStillMeantOnlyWhereItCostsNothing(bool isFree, int presses)
    {
        using var play = new PlayedGame();
        var market = play.OpenAlone(new Market(isFree));
        foreach (string tap in (string[])["Good 1", "Buy", "Good 1"])
        {
            play.TapOn(tap);
            play.Step(2);
        }
        Assert.Equal(presses, market.Log.Count);
        // The page has gone on to another one by itself.
        market.goods_.Current = 2;
        play.Step(2);
        play.TapOn("Good 1");
        play.Step(2);
        Assert.Equal(presses, market.Log.Count);
    }

    /// <summary>As soon as another page is open, the arrow under the finger leads on from there.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(6)]
    public void APressOnAnArrowTurnsOnePageHoweverLongItIs(int frames)
    {
        using var play = new PlayedGame();
        play.WaitFor<TitleForm>();
        var book = new Book();
        play.Open(book.Open());
        play.Settle();
        var view = GameView.GetInstance();
        var arrow = Enumerable.Range(0, view.GetComponentLength()).Select(view.GetComponent).First(area => area?.value == FIRST + 1);
        play.Press(arrow.x + arrow.width / 2, arrow.y + arrow.height / 2);
        play.Step(frames);
        play.LetGo();
        play.Step(3);
        Assert.Equal(1, book.pages_.Current);
    }

    [Fact]
    public void KeysChooseByGoingThere()
    {
        using var play = new PlayedGame();
        var market = Visit(play);
        play.Press(Key.Down, Key.Enter, Key.Enter);
        play.Settle();
        Assert.Equal(["buys 1", "buys 1"], market.Log);
    }

    /// <summary>Whoever reads on with Enter hasn't chosen anything there.</summary>
    [Theory]
    [InlineData("leaves")]
    [InlineData("buys 0", Key.Down)]
    [InlineData("buys 2", Key.Up, Key.Up)]
    public void WhereNobodyWantedToGoEnterLeadsBackUntilAnArrowOrATap(string done, params Key[] arrows)
    {
        using var play = new PlayedGame(width: 640);
        play.WaitFor<TitleForm>();
        var market = new Market { IsUnasked = true };
        play.Open(market.Open());
        play.Press(arrows);
        play.Press(Key.Enter);
        Assert.Equal([done], market.Log);

        // A second click on the page before would hit this one.
        market = new Market { IsUnasked = true };
        play.Open(market.Open());
        play.Step(4);
        play.TapOn("Buy");
        Assert.Empty(market.Log);
        play.Step(20);
        play.TapOn("Good 0");
        play.Press(Key.Enter);
        Assert.Equal(["buys 0"], market.Log);
    }

    [Fact]
    public void AControllerDoesAsTheKeysDo()
    {
        using var play = new PlayedGame();
        var market = Visit(play);
        foreach (var button in (PadButton[])[PadButton.Down, PadButton.Down, PadButton.South])
        {
            play.Host.Input.SetPad(button, true);
            play.Step(2);
            play.Host.Input.SetPad(button, false);
            play.Settle();
        }
        Assert.Equal(["buys 2"], market.Log);
    }

    [Fact]
    public void TheMouseLooksWithoutChoosing()
    {
        using var play = new PlayedGame(width: 640);
        var market = Visit(play);
        play.PointAt("Good 2");
        play.Step(2);
        Assert.Equal((0, true), (market.goods_.Current, play.Sees("About 2")));
        play.PointAt("Buy");
        play.Step(3);
        Assert.True(play.Sees("About 0"));
    }

    [Theory]
    [InlineData("topping-skills", "塩の達人", "塩好きの採点が")]
    [InlineData("bowl-skills", "うまみの輪", "味が+8")]
    [InlineData("soups", "豚骨煮干スープ", "コンボ 1組")]
    [InlineData("combo-book", "お茶と本", "立ち読み書店")]
    [InlineData("rival", "もやし天国", "味噌-6%")]
    public void BesideAListOneReadsOfTheLineUnderTheMouse(string page, string line, string told)
    {
        using var play = new PlayedGame(width: 640);
        play.WaitFor<TitleForm>();
        Album.Pages.Single(each => each.Pictures.First() == page).Open(play);
        Assert.False(play.Sees(told));
        play.PointAt(line);
        play.Step(3);
        Assert.True(play.Sees(told));
    }

    /// <summary>Where all lines are seen, it chooses the next one.</summary>
    [Fact]
    public void WhatTheWheelHasChosenIsToldThoughTheMouseIsOnAnotherLine()
    {
        const string OF_THE_LAST = "コンボ 1組";
        using var play = new PlayedGame(width: 640);
        play.WaitFor<TitleForm>();
        Album.Pages.Single(each => each.Pictures.First() == "soups").Open(play);
        play.PointAt("豚骨煮干スープ");
        play.Step(3);
        Assert.True(play.Sees(OF_THE_LAST));
        play.TurnWheel(-1);
        play.Step(3);
        Assert.False(play.Sees(OF_THE_LAST));
    }

    private static PlayedGame Begin(int width = 640)
    {
        var play = new PlayedGame(width: width);
        play.WaitFor<TitleForm>();
        Hub.NewGame("", 0, [0, 0, 0]);
        World.EndLessons();
        new World(play.Host).Prosper();
        return play;
    }

    /// <summary>What lies below a window isn't looked at by the click that closes that.</summary>
    [Fact]
    public void WhoeverClosesAMessageOverAThingHasntChosenIt()
    {
        using var play = Begin(640);
        Array.ForEach(Hub.itemList_, static item => item.SetNum(2));
        var room = new ItemsScreen();
        play.Open(room);
        play.Settle();
        string used = MyFormBase.LT(room.ChosenItem!.name_);
        var (x, y) = PlaceOf(GameView.VALUE_SELECT + 7);
        play.TapOn("使う");
        play.Step(80);
        play.Tap(x, y);
        play.Settle();
        Assert.Same(room, (play.Top as SubForm)?.Screen);
        Assert.True(play.Sees(used));
    }

    /// <summary>Upright, the builder's button lies where "Back" lay.</summary>
    [Fact]
    public void UprightOnePressTooManyOnBackOpensNothing()
    {
        using var play = Begin(240);
        play.EnterShop();
        play.Open(new ShopScreen(Player.GetMainShopInfo()));
        play.Settle();
        play.TapOn("戻る");
        play.Step(3);
        play.Host.Input.MouseDown(MouseButton.Left);
        play.Step();
        play.Host.Input.MouseUp(MouseButton.Left);
        play.Step(5);
        Assert.IsType<GameForm>(play.Top);
    }

    [Theory]
    [InlineData(240)]
    [InlineData(640)]
    public void ALineOfTheTrainingCostsNothingBeforeItsButton(int width)
    {
        using var play = Begin(width);
        int points = Player.GetResearchPoint();
        Array.ForEach(Hub.itemList_, static item => item.SetNum(0));
        play.Open(new TrainAllScreen(Player.GetMainShopInfo()));
        play.Settle();
        string line = MyFormBase.LT(Hub.itemList_.First(item => item.stockFlag_ == 0 && item.IsClerkParamUp() && item.subType_ == data.ItemData.CLERK_TYPE_PARAM_UP).GetName());
        play.TapOn(line);
        play.Settle();
        Assert.Equal(points, Player.GetResearchPoint());
        play.TapOn("みんなで使う");
        play.Settle();
        Assert.True(Player.GetResearchPoint() < points);
    }

    /// <summary>Flour, brine and thickness stand side by side: a tap opens that card and no other, and never starts the machine.</summary>
    [Fact]
    public void ACardOfTheNoodlesOpensItself()
    {
        string[] words = ["まず粉をえらびましょう", "水でちぢれ方が変わります", "太さはお好みで！"];
        using var play = Begin();
        play.Open(new NoodleScreen());
        play.Settle();
        foreach (int card in (int[])[1, 2, 2, 0, 1, 0, 2])
        {
            play.TapOn(FIRST + card);
            play.Settle();
            Assert.True(play.Sees(words[card]), $"Card {card}: {string.Join(" | ", play.Texts)}");
        }
        // The shape comes of the brine.
        play.TapOn("ストレート");
        play.Settle();
        Assert.True(play.Sees(words[1]));
    }

    [Fact]
    public void EnterStandsOnTheNoodleMachineOnlyWhileItStartsIt()
    {
        using var play = Begin();
        var screen = play.Open(new NoodleScreen());
        play.Press(Key.Enter, Key.Enter);
        play.Settle();
        Assert.True(play.Sees("Enter"));
        play.Press(Key.Down);
        play.Settle();
        Assert.False(play.Sees("Enter"));
        play.Press(Key.Enter);
        play.Settle();
        Assert.NotSame(screen, play.Top);
    }

    /// <summary>The second tap on a flour leads on to the brine; a quick finger is back on the flour's card before that is seen.</summary>
    [Fact]
    public void TheShelfHoldsWhatTheOpenCardIsAbout()
    {
        using var play = Begin(240);
        play.Open(new NoodleScreen());
        play.Settle();
        play.Tap(30, KitchenStage.UPRIGHT + 80);
        play.Tap(30, KitchenStage.UPRIGHT + 80);
        var input = (InputState)Machine.Input;
        input.MouseMove(30, KitchenStage.UPRIGHT + 20);
        input.MouseDown(MouseButton.Left);
        play.LetGo();
        play.Settle();
        Assert.True(play.Sees("まず粉をえらびましょう"));
        // Only a brine can be left out.
        Assert.False(play.Sees("なし"));
    }

    /// <summary>The locks that were opened for the records aren't open for the whole game.</summary>
    [Fact]
    public void ATapOnWhatElseCanBeDeletedLocksAgain()
    {
        using var play = Begin();
        play.Open(new ConfigForm());
        play.TapOn("削除");
        play.Settle();
        for (int i = 0; i < 4; i++)
        {
            play.TapOn(SECOND + i);
            play.Settle();
        }
        play.TapOn("ゲームもぜんぶ");
        play.Settle();
        play.TapOn("消す");
        play.Settle();
        Assert.False(play.Sees("本当にいいですか"));
    }

    /// <summary>A finger has nothing to hover with: its first tap tells of a thing, the second one puts it in.</summary>
    [Theory]
    [InlineData(240)]
    [InlineData(640)]
    public void AFingerLooksBeforeItCooks(int width)
    {
        using var play = Begin(width);
        play.Open(new SoupScreen());
        play.Settle();
        var bone = Hub.soupMaterialList_[2];
        int owned = bone.GetNum();
        Touch(play, GameView.VALUE_SELECT + 2);
        Assert.Equal((owned, 2), (bone.GetNum(), play.TopWindow.select_));
        Touch(play, GameView.VALUE_SELECT + 2);
        Assert.Equal(owned - 1, bone.GetNum());
    }

    /// <summary>As toppings onto a bowl. Who only scrolls the shelf below the pot loses nothing.</summary>
    [Theory]
    [InlineData(240, 90, 12, true)]
    [InlineData(240, 90, 2, false)]
    [InlineData(240, 160, 12, false)]
    [InlineData(640, 200, 2, true)]
    public void AThingIsDraggedFromItsShelfIntoThePot(int width, int down, int frames, bool falls)
    {
        using var play = Begin(width);
        play.Open(new SoupScreen());
        play.Settle();
        var bone = Hub.soupMaterialList_[1];
        int owned = bone.GetNum();
        DragIntoPot(play, 1, down, frames);
        play.Step(5);
        Assert.Equal(owned - (falls ? 1 : 0), bone.GetNum());
    }

    /// <summary>Whoever looks at something else meanwhile doesn't put that in.</summary>
    [Fact]
    public void WhatIsDraggedThereWhileTheLastThingStillBoilsFallsAfterIt()
    {
        using var play = Begin(640);
        play.Open(new SoupScreen());
        play.Settle();
        int[] owned = Count();
        DragIntoPot(play, 1, 200);
        play.Step(5);
        DragIntoPot(play, 2, 200);
        play.Step(5);
        Assert.Equal([owned[0] - 1, owned[1], owned[2]], Count());
        Touch(play, GameView.VALUE_SELECT + 3);
        play.Settle();
        Assert.Equal([owned[0] - 1, owned[1] - 1, owned[2]], Count());

        static int[] Count() => Array.ConvertAll(Hub.soupMaterialList_[1..4], material => material.GetNum());
    }

    private static void DragIntoPot(PlayedGame play, int thing, int down, int frames = 2)
    {
        var (x, y) = PlaceOf(GameView.VALUE_SELECT + thing);
        play.Press(x, y);
        play.MoveTo(x - 10, y - 10);
        play.Step(frames);
        play.MoveTo(130, down + 5);
        play.MoveTo(120, down);
        play.LetGo();
    }

    private static PlayedGame OpenUprightCatalogue()
    {
        var play = Begin(240);
        Hub.frmGame_ = new GameForm();
        play.EnterShop();
        play.Open(new BuildScreen());
        play.Settle();
        return play;
    }

    /// <summary>Upright, a thing is described only in the open catalogue: the first tap lets its words be read, the second one hangs it over the town.</summary>
    [Fact]
    public void AFingerReadsAboutAThingBeforeItHangsOverTheTown()
    {
        using var play = OpenUprightCatalogue();
        var catalogue = play.Top;
        Touch(play, SECOND + 1);
        Assert.Same(catalogue, play.Top);
        Touch(play, SECOND + 1);
        Assert.Same(Hub.frmGame_, play.Top);
    }

    /// <summary>Its words can be read already.</summary>
    [Fact]
    public void WhatIsChosenAsTheCatalogueOpensHangsOverTheTownAfterOneTap()
    {
        using var play = OpenUprightCatalogue();
        Touch(play, SECOND);
        Assert.Same(Hub.frmGame_, play.Top);
    }

    /// <summary>It makes room for the town then, and its tabs come to lie where the button was.</summary>
    [Fact]
    public void ADoublePressOnRemoveTurnsTheCatalogueToNoOtherTab()
    {
        using var play = OpenUprightCatalogue();
        int tab = Hub.frmGame_.CataloguePlace.Tab;
        DoubleClick(play, "撤去");
        play.Step(10);
        Assert.Equal((GameForm.STATE_DESTRUCT, tab), (Hub.frmGame_.state_, Hub.frmGame_.CataloguePlace.Tab));
    }

    /// <summary>Something that can't be pressed, and explains itself.</summary>
    private sealed class Sign : Screen
    {
        public Area board_;

        protected override void Draw(Graphics g) => board_ = Window(g, "Sign").At(20, 40, 30, 20).Tip("Wet paint");
    }

    /// <summary>A mouse rests there, but a finger can't.</summary>
    [Fact]
    public void AFingerReadsATipWhereItHasTapped()
    {
        using var play = new PlayedGame();
        var sign = play.OpenAlone(new Sign());
        Tap(sign.board_.X + 80);
        Assert.False(play.Sees("Wet paint"));
        Tap(sign.board_.X + 10);
        Assert.True(play.Sees("Wet paint"));
        play.Step(300);
        Assert.False(play.Sees("Wet paint"));

        void Tap(int x)
        {
            foreach (var phase in (FingerPhase[])[FingerPhase.Began, FingerPhase.Ended])
            {
                play.Host.Input.Touch(new(1, x, sign.board_.Y + 10, phase));
                play.Step(3);
            }
            play.Step(20);
        }
    }

    /// <summary>The second click comes before anybody has seen what the first one did.</summary>
    private static void DoubleClick(PlayedGame play, string text, int pause = 2, int hold = 0)
    {
        play.PointAt(text);
        var (x, y) = ((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        play.Tap(x, y);
        play.Step(pause);
        play.Press(x, y);
        play.Step(hold);
        play.LetGo();
    }

    private static (int X, int Y) PlaceOf(int value)
    {
        var view = GameView.GetInstance();
        var area = Enumerable.Range(0, view.GetComponentLength()).Select(view.GetComponent).First(area => area.value == value);
        return (area.x + area.width / 2, area.y + area.height / 2);
    }

    private static void Touch(PlayedGame play, int value)
    {
        var (x, y) = PlaceOf(value);
        foreach (var phase in (FingerPhase[])[FingerPhase.Began, FingerPhase.Ended])
        {
            play.Host.Input.Touch(new(1, x, y, phase));
            play.Step(3);
        }
        play.Settle();
    }

    /// <summary>The box lies over the shelves, and the tap doesn't reach them.</summary>
    [Theory]
    [InlineData(240)]
    [InlineData(640)]
    public void ANumberIsChosenWithOneTap(int width)
    {
        using var play = Begin(width);
        long money = Player.GetMoney();
        play.Open(new ItemsScreen(isShop: true));
        play.Press(Key.Enter);
        play.TapOn("＋");
        play.Settle();
        play.TapOn("決定");
        play.Settle();
        Assert.Equal((false, money - 2 * 120), (play.Sees("決定"), Player.GetMoney()));
    }

    /// <summary>No arrow leads to what lies behind the box, where no key could do anything.</summary>
    [Fact]
    public void ArrowsStayInTheBoxOfANumber()
    {
        using var play = Begin(640);
        long money = Player.GetMoney();
        play.Open(new ItemsScreen(isShop: true));
        play.Press(Key.Enter);
        play.Press(Key.Down);
        play.Press(Key.Down);
        play.Press(Key.Enter);
        play.Settle();
        Assert.Equal((false, money - 120), (play.Sees("決定"), Player.GetMoney()));
    }
}
