using form;
using game;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>The widgets of all screens, by keys and mouse, in a wide view and an upright one.</summary>
public sealed class KitTests
{
    /// <summary>The touch values of the showroom's choices, in the order in which they are drawn.</summary>
    private const int TABS = 100 << 16, DISHES = 101 << 16, AMOUNT = 102 << 16, BUTTONS = 103 << 16;

    [Theory]
    [InlineData(240)]
    [InlineData(640)]
    public void ArrowsLeadThroughAllThatCanBeChosen(int width)
    {
        using var play = new PlayedGame(width: width);
        var room = Enter(play);
        Press(Key.Down, Key.Enter);
        Assert.Equal("dish 1", room.Log.Single());
        Press(Key.Right);
        Assert.Equal((1, 0), (room.tabs_.Current, room.dishes_.Current));
        Press([.. Enumerable.Repeat(Key.Down, 6)]);
        Assert.Equal((5, true), (room.dishes_.Current, room.amount_.HasFocus));
        Press(Key.Left, Key.Down, Key.Right, Key.Enter);
        Assert.Equal((5, "button 1"), (room.amount_.Value, room.Log[^1]));
        Press(Key.Up, Key.Up, Key.Enter);
        Assert.Equal("dish 5", room.Log[^1]);
        Press(Key.Escape);
        Assert.IsType<TitleForm>(play.Top);

        void Press(params Key[] keys)
        {
            foreach (var key in keys)
            {
                play.Tap(key);
                play.Step();
            }
        }
    }

    /// <summary>A long list needs its room; a few lines share what there is with a picture.</summary>
    [Theory]
    [InlineData(240)]
    [InlineData(640)]
    public void AFewLinesOfAListAreHigher(int width)
    {
        using var play = PreparedGame.New.Play(width: width);
        int[] heights = [.. new[] { 1, 3, 12 }.Select(lines => HeightOf(play, new ListOf(lines)))];
        Assert.Equal(heights[0], heights[1]);
        Assert.True(heights[0] > Area.ROW * 5 / 4 && heights[2] < Area.ROW * 5 / 4, string.Join(' ', heights));
    }

    /// <summary>Date and money are seen in each frame in which it drops.</summary>
    [Theory]
    [InlineData(240)]
    [InlineData(640)]
    public void AWindowDropsFromBehindTheCloth(int width)
    {
        using var play = PreparedGame.New.Play(width: width);
        SeenText[] cloth = [.. play.Texts.Where(text => text.Y + text.Height < surface.Desk.Window.Y)];
        Assert.NotEmpty(cloth);
        FormManager.GetInstance().Push(new ListOf(3).Open());
        for (int frame = 0; frame < 6; frame++)
        {
            play.Step();
            Assert.Empty(cloth.Except(play.Texts));
        }
    }

    /// <summary>No other button is lit for a frame.</summary>
    [Fact]
    public void APageOpensWithTheKeysWhereItBegins()
    {
        using var play = new PlayedGame();
        play.WaitFor<TitleForm>();
        var pair = new Pair();
        play.Open(pair);
        Assert.NotEmpty(pair.Lit);
        Assert.DoesNotContain(true, pair.Lit);
    }

    /// <summary>Two buttons, of which the second one has the keys.</summary>
    private sealed class Pair : Screen
    {
        private readonly Choice first_ = new(), second_ = new();

        /// <summary>Whether the first one looked chosen, frame by frame.</summary>
        public List<bool> Lit { get; } = [];

        protected override void Begin() => Focus = second_;

        protected override void Draw(Graphics g)
        {
            var page = Window(g, "");
            Lit.Add(page.Column(0, 2).Item(first_, 0).Button("1").Choice!.HasFocus);
            page.Column(1, 2).Item(second_, 0).Button("2");
        }
    }

    private static int HeightOf(PlayedGame play, ListOf list)
    {
        play.Open(list);
        play.Settle();
        play.Tap(Key.Escape);
        play.Settle();
        return list.Height;
    }

    private sealed class ListOf(int lines) : Screen
    {
        private readonly Choice lines_ = new();

        public int Height { get; private set; }

        protected override void Update()
        {
            lines_.Move(lines);
            if (Back)
            {
                Close();
            }
        }

        protected override void Draw(Graphics g)
        {
            foreach (var row in Window(g, "").Paper().Rows(lines_, Area.ROW))
            {
                Height = row.Height;
            }
        }
    }

    /// <summary>Left and right belong to the buttons while these have the keys.</summary>
    [Fact]
    public void TheTabKeyTurnsTabsFromEverywhere()
    {
        using var play = new PlayedGame();
        var room = Enter(play);
        play.TapOn("Rename");
        play.Step();
        foreach (var key in (Key[])[Key.Right, Key.Tab])
        {
            play.Tap(key);
            play.Step();
        }
        Assert.Equal((1, 1), (room.buttons_.Current, room.tabs_.Current));
    }

    [Fact]
    public void AListThatStandsAloneGoesRoundAndShowsWhatIsChosen()
    {
        using var play = new PlayedGame();
        var names = play.OpenAlone(new LongList());
        play.Tap(Key.Up);
        play.Step();
        Assert.Equal(LongList.ROWS - 1, names.rows_.Current);
        Assert.InRange(names.rows_.Position, LongList.ROWS * Area.ROW - 300, LongList.ROWS * Area.ROW - 200);
        play.Tap(Key.Down);
        play.Step();
        Assert.Equal((0, 0), (names.rows_.Current, names.rows_.Position));
    }

    private static readonly Func<Screen>[] pages_ = [() => new MastersScreen(), () => new NationScreen(), () => new StaffScreen()];

    /// <summary>What a page has set up for one shape of the window doesn't stay in the other.</summary>
    [Theory]
    [InlineData(0, 240, 640)]
    [InlineData(1, 240, 640)]
    [InlineData(1, 640, 240)]
    [InlineData(2, 640, 240)]
    public void ATurnedPageLooksAsIfItHadOpenedThere(int page, int before, int width)
    {
        using var play = PreparedGame.Rich.Play(width: width);
        string[] opened = Open(width), turned = Open(before);
        Assert.Equal(opened, turned);

        string[] Open(int first)
        {
            play.Host.Window.Resize(first, 360);
            play.Open(pages_[page]());
            play.Settle();
            play.Host.Window.Resize(width, 360);
            play.Settle();
            string[] texts = [.. play.Texts.Select(text => $"{text}").Order()];
            play.Tap(Key.Escape);
            play.Settle();
            return texts;
        }
    }

    /// <summary>An upright window is a little lower.</summary>
    [Fact]
    public void WhoTurnsTheWindowStillSeesTheChosenLine()
    {
        using var play = new PlayedGame(width: 640);
        var names = play.OpenAlone(new LongList());
        while (names.rows_.Position == 0)
        {
            play.Tap(Key.Down);
            play.Step();
        }
        int foot = (names.rows_.Current + 1) * Area.ROW;
        play.Host.Window.Resize(240, 360);
        play.Step(3);
        Assert.InRange(foot - names.rows_.Position, Area.ROW, names.bar_.Height);
    }

    /// <summary>A second tap there means the same item.</summary>
    [Fact]
    public void WhatIsTappedAtTheEdgeOfAListStaysUnderTheMouse()
    {
        using var play = new PlayedGame(width: 640);
        var names = play.OpenAlone(new LongList { gap_ = 2 });
        var (bar, top, height) = names.bar_;
        play.Tap(bar - 100, top + height - 2);
        play.Step(2);
        int tapped = names.rows_.Current;
        Assert.Equal((tapped, tapped), (height / Area.ROW, names.rows_.Shown));
        play.Tap(bar - 100, top + height - 2);
        play.Step(2);
        Assert.Equal(tapped, names.rows_.Current);
    }

    /// <summary>What was sold, used or thrown away is gone from it.</summary>
    [Fact]
    public void AListThatHasBecomeShorterStaysScrolled()
    {
        using var play = new PlayedGame(width: 640);
        var names = play.OpenAlone(new LongList());
        names.rows_.Current = 20;
        play.Step(2);
        names.rows_.Current = 10;
        play.Step(2);
        int position = names.rows_.Position;
        Assert.NotEqual(0, position);
        names.rowCount_--;
        play.Step(2);
        Assert.Equal(position, names.rows_.Position);
    }

    /// <summary>Beside the list it does what the arrows do, as the stick of a controller.</summary>
    [Fact]
    public void TheWheelMovesTheListUnderTheMouseAndChoosesNothing()
    {
        using var play = new PlayedGame(width: 640);
        var names = play.OpenAlone(new LongList());
        play.MoveTo(500, 130);
        play.TurnWheel(-2);
        Assert.Equal((0, 0), (names.rows_.Current, names.tabs_.Current));
        Assert.InRange(names.rows_.Position, 2 * Area.ROW - 4, 2 * Area.ROW + 4);
        play.MoveTo(100, 130);
        play.Step(2);
        play.TurnWheel(-2);
        Assert.Equal(2, names.rows_.Current);
    }

    /// <summary>As the bonuses of a new rank, whose keys begin on the way back.</summary>
    [Fact]
    public void TheWheelMovesAListThatHasComeByItself()
    {
        using var play = new PlayedGame(width: 640);
        var names = play.OpenAlone(new LongList { IsUnasked = true });
        play.MoveTo(500, 130);
        play.Step(3);
        play.TurnWheel(-2);
        Assert.Equal(0, names.tabs_.Current);
        Assert.NotEqual(0, names.rows_.Position);
    }

    [Fact]
    public void TheHandleOfABarGoesWithTheMouse()
    {
        using var play = new PlayedGame(width: 640);
        var names = play.OpenAlone(new LongList());
        var (bar, top, height) = names.bar_;
        play.Press(bar, top + 4);
        play.MoveTo(bar, top + 4 + height / 4);
        int position = names.rows_.Position, longest = LongList.ROWS * Area.ROW - height;
        Assert.InRange(position, longest / 4, longest * 3 / 4);
        play.LetGo();
        play.Step(3);
        Assert.Equal((position, 0), (names.rows_.Position, names.rows_.Current));
        play.Press(bar, top + height - 20);
        play.LetGo();
        position = names.rows_.Position;
        Assert.InRange(position, longest * 9 / 10, longest);
        // Then the rows are pressed again, and not the bar.
        play.Press(bar - 100, top + 30);
        Assert.Equal(position, names.rows_.Position);
        play.LetGo();
        // While somebody holds the handle, most of the rows go.
        play.Press(bar, top + height - 20);
        names.rowCount_ = 3;
        play.Step();
        play.MoveTo(bar, top + 20);
        play.LetGo();
        play.Tap(Key.Down);
        play.Step();
        // From the last one round to the first.
        Assert.Equal((0, 0), (names.rows_.Position, names.rows_.Current));
    }

    /// <summary>The keys take the finger away from the list.</summary>
    [Theory]
    [InlineData(240)]
    [InlineData(640)]
    public void AListThatWasDraggedOntoTheKeysIsTappedAtOnce(int width)
    {
        using var play = new PlayedGame(width: width);
        var names = play.OpenAlone(new LongList());
        var (bar, top, height) = names.bar_;
        play.Press(bar - 60, top + height / 2);
        play.MoveTo(bar - 60, top + height - 20);
        play.MoveTo(bar - 60, 350);
        play.LetGo();
        play.Step(20);
        play.Tap(bar - 60, top + 2 * Area.ROW + 4);
        play.Step();
        Assert.Equal(2, names.rows_.Current);
    }

    [Theory]
    [InlineData(240)]
    [InlineData(640)]
    public void AListThatWasDraggedAsAPageOpenedIsTappedAtOnce(int width)
    {
        using var play = new PlayedGame(width: width);
        var names = play.OpenAlone(new LongList());
        var (bar, top, height) = names.bar_;
        play.Press(bar - 60, top + height / 2);
        play.MoveTo(bar - 60, top + height / 2 + 20);
        play.Open(new ListOf(3));
        play.LetGo();
        play.Press(Key.Escape);
        play.Settle();
        play.Tap(bar - 60, top + 2 * Area.ROW + 4);
        play.Step();
        Assert.Equal(2, names.rows_.Current);
    }

    /// <summary>Below its tabs there is nothing but a list, which is longer than the window.</summary>
    private sealed class LongList : Screen
    {
        public const int ROWS = 30;

        public readonly Tabs tabs_ = new();
        public readonly Choice rows_ = new();
        public int rowCount_ = ROWS, gap_;
        public (int Middle, int Top, int Height) bar_;

        protected override void Update()
        {
            tabs_.Turn(3);
            rows_.Move(rowCount_);
        }

        protected override void Draw(Graphics g)
        {
            var page = Window(g, "List");
            page.Top(Area.TAB, out page).Tabs(tabs_, 0, "All", "Old", "New");
            bar_ = (page.X + page.Width - Area.BAR / 2, page.Y, page.Height);
            foreach (var row in page.Rows(rows_, Area.ROW, gap_))
            {
                row.Ground();
            }
        }
    }

    [Fact]
    public void WhatOpensUnderTheMouseIsPointedAtOnceItMoves()
    {
        using var play = new PlayedGame();
        play.WaitFor<TitleForm>();
        play.MoveTo(100, 130);
        var list = new LongList();
        play.Open(list);
        play.Step(3);
        Assert.Equal(0, list.rows_.Shown);
        play.MoveTo(107, 130);
        play.Step(3);
        Assert.NotEqual(0, list.rows_.Shown);
    }

    [Fact]
    public void BeforeTheFirstRepaintTheMouseIsOnNothing() => Assert.Equal(2, new Choice { Count = 3, Current = 2 }.Shown);

    [Fact]
    public void TheMousePressesAndDrags()
    {
        using var play = new PlayedGame(width: 640);
        var room = Enter(play);
        play.TapOn(DISHES + 2);
        play.Step();
        play.TapOn(BUTTONS + 1);
        play.Step();
        Assert.Equal(["dish 2", "button 1"], room.Log);
        play.TapOn(AMOUNT + 1);
        play.Step();
        Assert.Equal((2, 2), (room.amount_.Value, room.Log.Count));
        play.TapOn(TABS + 2);
        play.Step(2);
        Assert.Equal((2, 3), (room.tabs_.Current, room.dishes_.Count));
        play.TapOn(TABS);
        play.Step(2);
        play.Press(500, 130);
        play.MoveTo(500, 90);
        Assert.Equal(40, room.dishes_.Position);
        play.LetGo();
        Assert.Equal(2, room.Log.Count);
    }

    [Theory]
    [InlineData(240)]
    [InlineData(640)]
    public void ArrowsReachEveryFlapOfTheMenu(int width)
    {
        using var play = new PlayedGame(width: width);
        play.WaitFor<TitleForm>();
        AppData.GetInstance().NewGame("", 0, [0, 0, 0]);
        AppData.GetInstance().player_.EventFlagOn(Player.FLAG_OPEN_CREATE);
        play.Open(new MainMenuScreen());
        play.Settle();
        // Upright the other flaps hang below the open one.
        for (int i = 0; width == 240 && i < 8; i++)
        {
            play.Tap(Key.Down);
            play.Step();
        }
        for (int i = 0; i < 5 && (width == 640 ? i < 4 : !play.Sees("遊び方")); i++)
        {
            play.Tap(Key.Right);
            play.Settle();
        }
        play.Tap(Key.Up);
        play.Step();
        play.TapOn("遊び方");
        play.Step(3);
        Assert.Equal(SubForm.TYPE_MANUAL_LIST, play.TopWindow.type_);
    }

    [Fact]
    public void AnOpenWindowTakesNoMemory()
    {
        using var play = new PlayedGame(width: 640);
        Enter(play);
        play.Step(20);
        long before = GC.GetAllocatedBytesForCurrentThread();
        play.Step(100);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100 * 16);
    }

    private static Showroom Enter(PlayedGame play) => play.OpenAlone(new Showroom());
}
