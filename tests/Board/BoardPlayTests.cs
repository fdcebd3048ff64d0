using data;
using form;
using game;
using main;
using Noren.Host;
using surface;
using Xunit;

namespace Noren.Tests;

/// <summary>A board from the menu to the prize, as a player drives it.</summary>
public class BoardPlayTests
{
    private const int PACE = 100 << 16;

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    [WindowTheory]
    [InlineData(640)]
    [InlineData(240)]
    public void ARoadIsChosenDrivenAndWon(int width)
    {
        using var play = Begin(width);
        var board = Hub.sugorokuMapList_[0];
        int stamina = Player.GetStamina();
        var lesson = Hub.eventList_[FixEvent.EV_SUGOROKU_FIRST_START];
        lesson.exeNum_ = 0;
        play.Open(BoardScreen.OrRoads());
        ListenUntil(play, board.name_);
        play.Open(SubForm.MakeDialog("伝言"));
        Assert.True(play.Sees(board.name_));
        play.Press(Key.Enter);
        play.TapOn("次へ");
        ListenUntil(play, "エンジン");
        // He looks at his truck.
        play.Step(20);
        play.TapOn("次へ");
        play.TapOn("で挑戦");
        ListenUntil(play, "なげる");
        Assert.Equal(board, Player.sugoroku_.GetModel());
        Assert.Equal(stamina - board.stamina_, Player.GetStamina());

        // The dice are explained as soon as they can be thrown, and the next press throws them.
        Player.sugoroku_.PlayersCar.score_ = 5000;
        play.WaitUntil(() => lesson.CheckEvent());
        ListenUntil(play, "なげる");
        Assert.True(Player.sugoroku_.IsChoosing);
        play.Tap(Key.Enter);
        play.Step(10);
        Assert.False(Player.sugoroku_.IsChoosing);
        play.Tap(Key.Escape);
        play.Step(5);
        Assert.Same(Hub.frmGame_, play.Top);

        // It goes on at the shop, also after the game was saved and loaded, until it is over.
        Hub.SaveGame(false, true);
        Hub.LoadGame();
        Hub.frmGame_ = new GameForm();
        play.EnterShop();
        Assert.True(play.Sees("なげる"));
        Assert.Equal(board, Player.sugoroku_.GetModel());
        Player.sugoroku_.turn_ = 1;
        for (int i = 0; i < 2000 && !play.Sees("結果発表"); i++)
        {
            Player.sugoroku_.Throw();
            Player.sugoroku_.SkipTurn();
            play.Step();
        }
        play.Step(100);
        Assert.True(play.Sees("優勝!!"));
        play.TapOn("次へ");
        for (int i = 0; i < 100 && play.Top != Hub.frmGame_; i++)
        {
            play.Tap(i % 4 == 0 ? Key.Enter : Key.Escape);
            play.Step(10);
        }
        Assert.Same(Hub.frmGame_, play.Top);
        Assert.Null(Player.sugoroku_);
        Assert.Equal((0, 0), (board.clear_, Hub.prefectureList_[board.openPrefecture_].find_));
    }

    [WindowFact]
    public void ARoadThatIsLookedAtAgainStillLiesOnLand()
    {
        using var play = Begin(640, pictures: true);
        Hub.sugorokuMapList_[1].find_ = 0;
        play.Open(new RoadsScreen());
        ListenUntil(play, "次へ");
        int land = CountGreen();
        play.Press(Key.Down);
        play.Press(Key.Up);
        Assert.InRange(CountGreen(), land * 9 / 10, land * 11 / 10);

        int CountGreen() => play.Photograph().Pixels.Count(pixel => (pixel >> 8 & 255) > (pixel & 255));
    }

    /// <summary>Whose turn it is can be seen through what stands before him, but not mixed with another truck on his square.</summary>
    [WindowFact]
    public void ATruckKeepsItsColourBesideAnotherOneOnItsSquare()
    {
        using var play = BeginRoad(out var game, pictures: true);
        play.WaitUntil(() => game.IsChoosing);
        var (own, other) = (game.PlayersCar, game.cars_.First(car => !car.isPlayer()));
        int red = CountRed(-100);
        CountRed(1);
        Assert.InRange(CountRed(0), red - 200, red + 200);

        int CountRed(int distance)
        {
            other.SetPosition(own.x_, own.y_ + distance, own.dir_);
            play.Step(2);
            return play.Photograph().Pixels.Count(pixel => (pixel & 0xFFFFFF) == 0xDE4C3E);
        }
    }

    [Fact]
    public void ASquareTellsOfThoseWhomThePlayerSupportsAndASecondTapLeadsToThem()
    {
        using var play = BeginRoad(out var game);
        for (int i = 0; i < 1000 && !game.IsChoosing; i++)
        {
            play.Step();
        }
        var square = game.map_.Chips.First(chip => chip.GetEvent() != null && game.cars_.All(car => car.GetUnderChip(game.map_) != chip));
        square.invest_ = [0, 0];
        var plan = square.GetBuild();
        plan.find_ = 0;
        plan.StartExe(7200);
        Album.Look(_ => square).Do(play);
        Assert.True(play.Sees("投資完了まで"));
        Assert.NotEqual(SubForm.TYPE_INVEST_DIALOG, play.TopWindow.type_);
        Album.Look(_ => square).Do(play);
        Assert.Equal(SubForm.TYPE_INVEST_DIALOG, play.TopWindow.type_);

        // What is finished meanwhile is told there, too, and from then on the square gives something.
        play.Tap(Key.Escape);
        plan.buildTime_ = plan.buildMaxTime_;
        play.Step(20);
        Assert.Equal((1, false), (plan.lv_, plan.IsExe()));
        Assert.Same(game, Player.sugoroku_);
    }

    /// <summary>Whoever presses on while others drive sees that it is his turn before he throws, so that he can still play a card.</summary>
    [Fact]
    public void WhoeverHurriesTheOthersDoesNotThrowUnseen()
    {
        using var play = BeginRoad(out var game);
        HurryTheOthers(play, game);
        play.Step(4);
        play.Tap(Key.Enter);
        Assert.True(game.IsChoosing);
        play.Step(20);
        play.Tap(Key.Enter);
        Assert.False(game.IsChoosing);
    }

    /// <summary>Only another press hurries his own truck.</summary>
    [Fact]
    public void ADoublePressThrowsTheDiceOnce()
    {
        using var play = BeginRoad(out var game);
        play.WaitUntil(() => game.IsChoosing);
        play.Tap(Key.Enter);
        play.Tap(Key.Enter);
        play.Step(12);
        Assert.Equal(Sugoroku.SCR_THROW_DICE, game.GetFirstScript()?[0]);
        play.Tap(Key.Enter);
        play.Step(12);
        Assert.False(game.getCurrentCar().isPlayer());
    }

    /// <summary>At the shop the dice lie where people tell the player something.</summary>
    [Theory]
    [InlineData(640)]
    [InlineData(240)]
    public void ADoublePressOnWhatIsToldThrowsNoDice(int width)
    {
        using var play = Begin(width);
        Sugoroku.Start(Hub.sugorokuMapList_[0]);
        play.EnterShop();
        play.WaitUntil(() => Player.sugoroku_.IsChoosing && play.CanTapOn("なげる"));
        play.PointAt("なげる");
        var (x, y) = ((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        play.Open(SubForm.MakeTalkForm(Talk.TYPE_OPERATOR, "伝言", ""));
        play.Step(40);
        play.Tap(x, y);
        Assert.IsType<GameForm>(play.Top);
        play.Tap(x, y);
        play.Step(10);
        Assert.True(Player.sugoroku_.IsChoosing);
        play.Tap(x, y);
        play.Step(10);
        Assert.False(Player.sugoroku_.IsChoosing);
    }

    /// <summary>He has seen that it is his turn.</summary>
    [Fact]
    public void WhoeverHasLookedAtHisCardsThrowsWithTheNextPress()
    {
        using var play = BeginRoad(out var game);
        HurryTheOthers(play, game);
        play.Tap(Key.Right);
        play.Tap(Key.Enter);
        play.Step(20);
        Assert.IsType<CardsScreen>(play.TopWindow.Screen);
        play.Tap(Key.Escape);
        play.Step(4);
        play.Tap(Key.Enter);
        Assert.False(game.IsChoosing);
    }

    /// <summary>Throws, and presses on until it is the player's turn again.</summary>
    private static void HurryTheOthers(PlayedGame play, Sugoroku game)
    {
        play.WaitUntil(() => game.IsChoosing);
        play.Tap(Key.Enter);
        Assert.False(game.IsChoosing);
        for (int i = 0; i < 400 && !game.IsChoosing; i++)
        {
            play.Step(4);
            play.Tap(Key.Enter);
        }
    }

    [Fact]
    public void WhoeverHurriesTheLastTruckCanReadTheResult()
    {
        using var play = BeginRoad(out var game);
        (game.turn_, int read) = (1, 0);
        for (int i = 0; i < 2000 && Player.sugoroku_ != null; i++)
        {
            play.Tap(Key.Enter);
            read += play.Sees("結果発表") ? 1 : 0;
        }
        Assert.InRange(read, 6, 20);
    }

    /// <summary>A richer bowl or another engine doesn't help a team for whom the bowl is too hard.</summary>
    [Theory]
    [InlineData(999, FixEvent.EV_SUGOROKU_FIRST_LOSE)]
    [InlineData(10, FixEvent.EV_FIRST_DIFFICLUT_MENU)]
    public void WhoeverLosesHearsWhatWasAtFault(int cooking, int advice)
    {
        using var play = BeginRoad(out var game);
        int[] all = [FixEvent.EV_SUGOROKU_FIRST_LOSE, FixEvent.EV_FIRST_DIFFICLUT_MENU];
        Array.ForEach(all, one => Hub.eventList_[one].exeNum_ = 0);
        Player.GetEventRecipe()[Clerk.EVENT_SUGOROKU].itemParam_[RamenRecipe.ITEM_PARAM_DIFFICULT][0] = 500;
        Player.GetEventWaitingRoomType(Clerk.EVENT_SUGOROKU).Get(0).param_[Clerk.PARAM_COOK] = cooking;
        (game.turn_, game.cars_.First(car => !car.isPlayer()).score_) = (1, 99_999);
        for (int i = 0; i < 2000 && Player.sugoroku_ != null; i++)
        {
            play.Tap(Key.Enter);
        }
        Assert.Equal([advice], Array.FindAll(all, one => Hub.eventList_[one].CheckEvent()));
    }

    [WindowFact]
    public void ArrowsLeadFromTheSettingsBackToTheDice()
    {
        using var play = BeginRoad(out var game);
        play.WaitUntil(() => game.IsChoosing);
        play.Press(Key.Up, Key.Down, Key.Left, Key.Enter);
        Assert.False(game.IsChoosing);
    }

    /// <summary>Who drives for the first time has none.</summary>
    [Fact]
    public void ArrowsLeadToTheSettingsAlsoWithoutCards()
    {
        using var play = BeginRoad(out var game);
        play.WaitUntil(() => game.IsChoosing);
        play.Press(Key.Up, Key.Right, Key.Enter);
        Assert.IsType<BoardMenuScreen>(play.TopWindow.Screen);
    }

    /// <summary>Whoever has bought the double pace sees which one he drives at.</summary>
    [Fact]
    public void TheSignOfThePaceChangesWithIt()
    {
        using var play = BeginRoad(out var game);
        Hub.medalList_.First(item => item.type_ == MedalItem.TYPE_SUGOROKU_SPEED).buyCount_ = 1;
        play.WaitUntil(() => game.IsChoosing);
        var view = GameView.GetInstance();
        var sign = Enumerable.Range(0, view.GetComponentLength()).Select(view.GetComponent).First(area => area.value == PACE);
        var (x, y, width, height) = (sign.x, sign.y, sign.width, sign.height);
        var seen = Enumerable.Range(0, 3).Select(_ =>
        {
            play.Tap(x + width / 2, y + height / 2);
            play.Settle();
            return (game.debugSkip_, Picture());
        }).ToArray();
        Assert.Equal([1, 0, 1], seen.Select(press => press.debugSkip_));
        Assert.NotEqual(seen[0], seen[1] with { debugSkip_ = 1 });
        Assert.Equal(seen[0], seen[2]);

        string Picture() => string.Join(' ', play.Host.Renderer.Corners.ToArray()
            .Where(corner => corner.X > x && corner.X < x + width && corner.Y > y && corner.Y < y + height).Select(corner => (corner.U, corner.V)));
    }

    /// <summary>Whoever has bought that his shop goes on meanwhile.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheMonthsReportCallsTheDriverToTownAndBackToTheRoad(bool comesFromMenu)
    {
        using var play = BeginRoad(out _);
        if (comesFromMenu)
        {
            play.Tap(Key.Escape);
            play.Step(5);
            play.Open(new MainMenuScreen());
            play.Settle();
            play.TapOn("すごろく");
            play.Settle();
        }
        Hub.sysSave_.ints[AppData.SYSSAVEI_SUGOROKU_TIME] = 0;
        var trophy = Hub.trophyList_.First(trophy => trophy.clear_ != 0);
        Player.SetTrophyEffect(trophy);
        play.Step(200);
        Assert.NotEqual(0, trophy.clear_);
        int month = Hub.Month;
        Hub.save_.ints[AppData.SAVEI_SEC] = AppData.DAY - 60;
        for (int i = 0; i < 1000 && Hub.Month == month; i++)
        {
            play.Step();
        }
        play.Step(100);
        Assert.IsType<ReportScreen>(play.TopWindow.Screen);
        Assert.Equal(month + 1, Hub.Month);
        play.Tap(Key.Enter);
        play.Step(5);
        Assert.IsType<BoardScreen>(play.TopWindow.Screen);
        Assert.Equal(2, FormManager.GetInstance().GetFormsNum());
    }

    [Fact]
    public void CardsCanBePlayedAsSoonAsARibbonTellsOfTheTurn()
    {
        using var play = BeginRoad(out var game);
        Hub.cardList_[0].num_.Set(1);
        play.WaitUntil(() => game.IsChoosing);
        game.Throw();
        play.WaitUntil(() => !game.IsChoosing && game.getCurrentCar() != game.PlayersCar);
        play.WaitUntil(() => play.Sees("あなたのターン"));
        Assert.False(game.IsChoosing);
        var holder = play.Texts.First(text => text.Text == "もちカード");
        play.Tap((int)holder.X, (int)holder.Y - 20);
        play.WaitUntil(() => play.Sees("使う"));
        Assert.True(game.IsChoosing);
    }

    /// <summary>The card under the mouse comes out of the holder, and still reaches into it.</summary>
    [Fact]
    public void TheHolderOfTheCardsHearsAPressAnywhere()
    {
        using var play = BeginRoad(out var game);
        Array.ForEach(Hub.cardList_[..3], card => card.num_.Set(1));
        play.WaitUntil(() => game.IsChoosing);
        play.Step(60);
        var holder = play.Texts.First(text => text.Text == "もちカード");
        Assert.All(Enumerable.Range(-12, 24), y =>
        {
            play.MoveTo(100, 100);
            play.Step(30);
            play.MoveTo((int)holder.X + 40, (int)holder.Y + y);
            play.Step(5);
            play.Tap((int)holder.X + 40, (int)holder.Y + y);
            play.Step(12);
            Assert.True(play.Sees("使う"));
            play.Tap(Key.Escape);
            play.Step(30);
        });
    }

    [Fact]
    public void WhoeverSpeaksOfTheNextThrowFindsTheScoresCounted()
    {
        using var play = BeginRoad(out var game);
        var talk = Hub.eventList_[FixEvent.EV_SUGOROKU_TURN_2];
        talk.exeNum_ = 0;
        for (int i = 0; i < 3000 && !talk.CheckEvent(); i++)
        {
            game.PlayersCar.score_ += 300;
            game.Throw();
            play.Step();
        }
        play.Step(5);
        Assert.Equal(SubForm.TYPE_TALK, play.TopWindow.type_);
        Assert.All(game.cars_, car => Assert.True(play.Sees(Area.Figure(car.score_)), $"{car.score_}: {string.Join(" | ", play.Texts)}"));
    }

    /// <summary>The pictures of the stage end somewhere; the road's tray lies below them.</summary>
    [Fact]
    public void AVeryWideWindowShowsNothingOfTheRoadBesideItsResult()
    {
        using var play = BeginRoad(out var game);
        play.Host.Window.Resize(1280, 360);
        play.Step(2);
        Assert.True(play.Sees("燃料"));
        play.Open(new BoardResultScreen(game));
        Assert.False(play.Sees("燃料"));
    }

    [Fact]
    public void ScreensThatStandTakeNoMemory()
    {
        using var play = new PlayedGame(width: 640);
        play.WaitFor<TitleForm>();
        var greedy = new List<string>();
        foreach (var page in Album.Pages.Where(page => page.Pictures.Any(picture => picture.StartsWith("board-") || picture.StartsWith("nation") || picture.StartsWith("region-won"))))
        {
            page.Play(play, picture =>
            {
                // Until everything is counted up. What is written anew later counts in the frame in which it changes.
                play.Step(250);
                long usual = Enumerable.Range(0, 41).Select(_ => BytesOfFrame(play)).Order().ElementAt(20);
                greedy.AddRange(usual > 0 ? [$"{picture}: {usual}"] : []);
            });
        }
        Assert.True(greedy.Count == 0, string.Join('\n', greedy));
    }

    private static long BytesOfFrame(PlayedGame play)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        play.Step();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    /// <summary>The first road, until the player may throw.</summary>
    private static PlayedGame BeginRoad(out Sugoroku game, bool pictures = false)
    {
        var play = Begin(640, pictures);
        Sugoroku.Start(Hub.sugorokuMapList_[0]);
        game = Player.sugoroku_;
        play.Open(new BoardScreen());
        ListenUntil(play, "なげる");
        return play;
    }

    private static PlayedGame Begin(int width, bool pictures = false)
    {
        var play = new PlayedGame(pictures: pictures, width: width);
        play.WaitFor<TitleForm>();
        PreparedGame.Rich.Begin(play);
        Hub.sugorokuMapList_[0].find_ = 0;
        Player.GetEventRecipe()[Clerk.EVENT_SUGOROKU] = Player.ramenRecipe_.Get(0);
        var cook = new Clerk { param_ = [999, 999, 999], event_ = [1, 1, 1] };
        cook.event_[Clerk.EVENT_SUGOROKU] = 0;
        Player.waitingRoom_.Add(cook);
        return play;
    }

    /// <summary>Reads on until the text is there and nobody talks about it any more.</summary>
    private static void ListenUntil(PlayedGame play, string text)
    {
        for (int i = 0; i < 60 && (!play.Sees(text) || play.Top is SubForm { type_: SubForm.TYPE_TALK }); i++)
        {
            play.Tap(Key.Enter);
            play.Step(10);
        }
        Assert.True(play.Sees(text), string.Join(" | ", play.Texts));
    }
}
