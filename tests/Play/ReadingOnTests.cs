#nullable enable
using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Whoever only reads on with Enter pays nothing, wherever that leads.</summary>
public sealed class ReadingOnTests : IDisposable
{
    private readonly PlayedGame play_ = new(width: 640);

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    /// <summary>The bonuses as they are listed.</summary>
    private static List<Rank.Data> Offered => [..Hub.rankList_.OrderBy(rank => rank.sortID_).SelectMany(rank => rank.data_).Where(bonus => bonus.IsLineup())];

    public void Dispose() => play_.Dispose();

    [Fact]
    public void TheBonusesOfANewRankWaitUntilOneIsChosen()
    {
        Begin(PreparedGame.Rich);
        Player.rankUpBonusPoint_.Set(4);
        play_.Open(new ExperienceScreen(Player.GetStaminaNextExp()));
        Assert.Contains(nameof(BonusesScreen), ReadOn());
        Assert.Equal(4 + RankGain.POINTS, Player.rankUpBonusPoint_.Get());
    }

    [Fact]
    public void WhoeverHasLookedAtTheBonusesChoosesWithTheNextPress()
    {
        Begin(PreparedGame.Rich);
        play_.Open(new BonusesScreen { IsUnasked = true });
        Player.rankUpBonusPoint_.Set(4);
        play_.Step(60);
        play_.Tap(Key.Enter);
        play_.Settle();
        Assert.True(play_.Sees("はい") || play_.Sees("もらう"));
    }

    /// <summary>The next one has come to its place by then, and nobody has read yet what that is. Another press only shows it, however late.</summary>
    [Fact]
    public void WhoeverPressesOnTakesOneBonus()
    {
        var list = OpenBonuses();
        var offered = Offered;
        int building = list.select_ = offered.FindIndex(bonus => bonus.GetTypeA() == Rank.TYPE_MAP_CHIP);
        play_.Settle();
        play_.Tap(Key.Enter);
        play_.Tap(Key.Enter);
        play_.Settle();
        Assert.Equal(90 - offered[building].GetPointCost(), Player.rankUpBonusPoint_.Get());
        play_.Press(Key.Enter);
        play_.Settle();
        Assert.Equal(90 - offered[building].GetPointCost(), Player.rankUpBonusPoint_.Get());
        play_.Press(Key.Enter);
        play_.Settle();
        Assert.True(play_.Top is SubForm { Screen: not BonusesScreen } || Player.rankUpBonusPoint_.Get() < 90 - offered[building].GetPointCost());
    }

    /// <summary>The one before it has come under the hand.</summary>
    [Fact]
    public void WhoeverPressesOnAfterTheLastBonusTakesNoOther()
    {
        OpenBonuses();
        play_.Press(Key.Up, Key.Enter);
        play_.Settle();
        int left = Player.rankUpBonusPoint_.Get();
        Assert.True(left < 90 && play_.Sees("これで使えます"));
        play_.Press(Key.Enter);
        play_.Settle();
        Assert.Equal(left, Player.rankUpBonusPoint_.Get());
    }

    /// <summary>There were two of them, and he wanted one.</summary>
    [Fact]
    public void WhoeverPressesOnAfterOneOfTwoBonusesDoesNotTakeTheOther()
    {
        OpenBonuses();
        var twice = Offered;
        int row = twice.FindIndex(bonus => bonus.GetRestNum() == 2);
        Player.rankUpBonusPoint_.Set(2 * twice[row].GetPointCost());
        play_.Press([.. Enumerable.Repeat(Key.Down, row), Key.Enter]);
        play_.Settle();
        play_.Press(Key.Enter);
        play_.Settle();
        Assert.True(play_.Sees("これで使えます"));
        play_.Press(Key.Enter);
        play_.Settle();
        Assert.Equal(1, twice[row].GetRestNum());
    }

    /// <summary>The first click shows what has come there.</summary>
    [Fact]
    public void TwoClicksTakeTheNextBonusAsTheyTookTheFirst()
    {
        OpenBonuses();
        play_.Press(Key.Up);
        play_.Settle();
        play_.TapOn(Offered[^1].GetName());
        var (x, y) = surface.GameView.GetInstance().LastTouch;
        for (int i = 0, before = 90; i < 2; i++, before = Player.rankUpBonusPoint_.Get())
        {
            play_.Step(30);
            if (i > 0)
            {
                play_.Tap(x, y);
                play_.Step(30);
                Assert.False(play_.Sees("これで使えます"));
            }
            play_.Tap(x, y);
            play_.Step(30);
            Assert.True(Player.rankUpBonusPoint_.Get() < before && play_.Sees("これで使えます"));
        }
    }

    /// <summary>With points for many of them.</summary>
    private SubForm OpenBonuses()
    {
        Begin(PreparedGame.Rich);
        Player.rankUpBonusPoint_.Set(90);
        var list = play_.Open(new BonusesScreen());
        play_.Settle();
        return list;
    }

    /// <summary>Others may be had, but whoever only presses on would be told for ever what he lacks.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void WhoeverReadsOnLeavesTheBonusesWhenTheNextOneIsTooDear(int points, bool leaves)
    {
        Begin(PreparedGame.Rich);
        Player.rankUpBonusPoint_.Set(points);
        var list = play_.Open(new BonusesScreen { IsUnasked = true });
        list.select_ = Offered.FindIndex(bonus => bonus.GetPointCost() == 2);
        play_.Step(60);
        play_.Tap(Key.Enter);
        play_.Settle();
        Assert.Equal(leaves, play_.Top == Hub.frmGame_);
    }

    [Fact]
    public void ALostRallyIsntTriedAgainForMedals()
    {
        var rally = Entrants.Prepare(play_);
        Hub.save_.ints[AppData.SAVEI_RALLY_INDEX] = rally.id_;
        int medals = Player.GetMedalNum();
        play_.Step(5);
        Assert.Contains(nameof(RallyRetryScreen), ReadOn());
        Assert.Equal(medals, Player.GetMedalNum());
    }

    /// <summary>The hand lies wherever it was last. Whoever moves it means what is there.</summary>
    [Fact]
    public void ARivalWhoLiesUnderTheForgottenHandIsntChallenged()
    {
        Begin(PreparedGame.Chain);
        var rival = Entrants.OpenRival(0);
        int[] middle = [.. rival.Map.GetStoreMiddle(rival)];
        Hub.frmGame_.ShowMap(Player.MAP_MODE_MUSEUM);
        Hub.frmGame_.SetCursor(middle[0], middle[1]);
        play_.Step(60);
        ReadOnWithoutChallenge();
        play_.Tap(Key.Right);
        play_.Tap(Key.Left);
        play_.Press(Key.Enter, Key.Enter);
        play_.Settle();
        Assert.IsType<EntryScreen>(((SubForm)play_.Top).Screen);
    }

    /// <summary>The hand still lies on the rival, where the player has put it a minute ago, or goes along with his cook.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AfterALostBattleNobodyBeginsAnother(bool follows)
    {
        Begin(PreparedGame.Chain);
        var rival = Entrants.OpenRival(3);
        Hub.frmGame_.rallySpeed_ = 2;
        PointAt([.. rival.Map.GetStoreMiddle(rival)]);
        if (follows)
        {
            Hub.frmGame_.focus_ = rival.clerk_.FirstElement();
            play_.Tap(Key.Enter);
        }
        RallyScreen.Hold(RallyData.CreateBattle(rival)!);
        play_.Step(2);
        var battle = ((SubForm)play_.Top).Screen!;
        for (int i = 0; i < 1000 && !battle.MayLeave; i++)
        {
            play_.Step(5);
        }
        ReadOnWithoutChallenge();
    }

    /// <summary>The month ends while the player leads the hand to a building, which Enter opens and then improves.</summary>
    [Fact]
    public void WhoeverReadsTheReportUsesNoToolsAfterwards()
    {
        Begin(PreparedGame.Chain);
        var tools = ItemData.buildUpItem_!;
        tools.Add(20);
        int had = tools.GetNum();
        Hub.eventList_[FixEvent.EV_USE_BUILD_ITEM].exeNum_ = 1;
        PointAtBuilding();
        play_.Open(new ReportScreen(4));
        string seen = ReadOn();
        for (int i = 0; i < 4; i++)
        {
            play_.Tap(Key.Enter);
            play_.Step(8);
            seen += (play_.Top as SubForm)?.Screen?.GetType().Name;
        }
        Assert.Contains(nameof(FacilityScreen), seen);
        Assert.Equal(had, tools.GetNum());
    }

    /// <summary>He has read there that he lacks tools, has gone back, and means the same building again.</summary>
    [Fact]
    public void WhoeverWentBackHimselfMeansWhatHeOpensAgain()
    {
        Begin(PreparedGame.Chain);
        ItemData.buildUpItem_!.SetNum(0);
        PointAtBuilding();
        play_.Press(Key.Enter, Key.Enter);
        Assert.IsType<DialogScreen>(((SubForm)play_.Top).Screen);
        play_.Press(Key.Enter, Key.Escape, Key.Enter);
        Assert.False(Assert.IsType<FacilityScreen>(((SubForm)play_.Top).Screen).IsUnasked);
    }

    /// <summary>Where he taps to turn the last page, "No" comes to lie, and with the branch goes its furniture.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverTapsOnGivesUpNoBranch(bool isFinger)
    {
        Begin(PreparedGame.Chain);
        var branch = Player.museumShopMap_.stores_.Get(0);
        Hub.eventList_[FixEvent.EV_FIRST_LOW_COST_STORE].exeNum_ = 0;
        play_.Open(new ShopLeavesScreen(branch));
        TapOnAtOnePlace(isFinger);
        Assert.True(play_.Sees("いいえ"));
        Assert.False(branch.IsClosed);
    }

    /// <summary>After a rally his cook asks to go back to the stove, and "Take a rest" lies where the player has pressed "Start" and read on since.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverTapsOnLeavesNoCookInTheWaitingRoom(bool isFinger)
    {
        Begin(PreparedGame.Chain);
        var cook = Player.GetMainShopInfo().clerk_.First(worker => worker.Job.IsCooking);
        play_.Open(new ExperienceScreen(1));
        Player.Exchange(Player.waitingRoom_.Get(0), cook, Clerk.EVENT_RALLY);
        TapOnAtOnePlace(isFinger);
        Assert.True(play_.Sees("休んでいて"));
        play_.Press(Key.Enter);
        Assert.DoesNotContain(cook.clerk_, Player.waitingRoom_);
    }

    /// <summary>Somebody asks for 200,000, and "Get in" lies at the lower edge of what he said before.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverTapsOnPaysForNoRide(bool isFinger)
    {
        WaitForRide();
        TapOnAtOnePlace(isFinger, 460);
        Assert.True(play_.Sees("のります"));
        play_.MoveTo(0, 0);
        play_.TapOn(surface.GameView.VALUE_SELECT);
        play_.Step(20);
        Assert.False(play_.Sees("のります"));
    }

    /// <summary>He has read for two seconds, and clicks every one and a half; a slow computer shows ten pictures a second.</summary>
    [Theory]
    [InlineData(20)]
    [InlineData(10)]
    public void WhoeverMeansTheRideGetsIn(int pictures)
    {
        WaitForRide();
        for (int i = 0; i < 200 && !play_.Sees("のります"); i++)
        {
            play_.Step();
            if (i % 12 == 0)
            {
                play_.Tap(460, 306);
            }
        }
        Pass(2000);
        for (int i = 0; i < 2; i++)
        {
            Assert.True(play_.Sees("のります"));
            play_.Tap(460 + i, 306);
            Pass(1500);
        }
        Assert.False(play_.Sees("のります"));

        void Pass(int time)
        {
            for (int i = 0; i < time * pictures / 1000; i++)
            {
                play_.Step();
                play_.Host.Clock.Turn(1000 / pictures - 50);
            }
        }
    }

    /// <summary>Each answer brings something else, and it is asked only once.</summary>
    [Fact]
    public void WhoeverDoubleClicksOnTheLastWordsHasAnsweredNothing()
    {
        Begin(PreparedGame.Chain);
        var story = Hub.eventList_.First(static story => story?.moveScript_ is [[FixEvent.EVENT_TYPE_TALK, ..], [FixEvent.EVENT_TYPE_ASK, ..], ..]);
        Player.delayEventStock_.Add(new(story.id_));
        play_.Step(80);
        for (int i = 0; i < 2; i++)
        {
            play_.Tap(617, 306);
            play_.Step(12);
        }
        Assert.IsType<AskScreen>(play_.TopWindow.Screen);
        // Whoever has read the question answers with the next click.
        play_.Step(20);
        play_.Tap(617, 306);
        play_.Step(5);
        Assert.IsNotType<AskScreen>((play_.Top as SubForm)?.Screen);
    }

    /// <summary>Some people take the player along for 200,000, if he says yes.</summary>
    [Fact]
    public void NoQuestionOfAStoryBeginsOnAnAnswerThatCostsMoney()
    {
        Begin(PreparedGame.New);
        int dear = 0;
        foreach (var story in Hub.eventList_.Where(story => story != null))
        {
            for (int line = 0; line < story.moveScript_.Length; line++)
            {
                if (story.moveScript_[line] is [FixEvent.EVENT_TYPE_ASK, _, .. var answers])
                {
                    var form = play_.Open(FixEvent.ExeEvent(new DelayEvent(story.id_) { exeLine_ = line }, true)!);
                    Assert.False(IsDear(answers[form.select_]), $"Event {story.id_}");
                    dear += answers.Count(IsDear);
                    form.Pop();
                    play_.Step(2);
                }
            }
        }
        Assert.True(dear > 0);

        static bool IsDear(int number) => Array.Exists(Hub.eventList_[number].moveScript_, step => step[0] == FixEvent.EVENT_TYPE_PAY);
    }

    /// <summary>Once a second. A mouse that is clicked trembles.</summary>
    private void TapOnAtOnePlace(bool isFinger, int x = 617)
    {
        for (int i = 0; i < 12; i++)
        {
            if (isFinger)
            {
                play_.Host.Input.Touch(new(1, x, 306, FingerPhase.Began));
                play_.Step();
                play_.Host.Input.Touch(new(1, x, 306, FingerPhase.Ended));
            }
            else
            {
                play_.Tap(x + i % 3, 306 + i % 2);
            }
            play_.Step(20);
        }
    }

    private void PointAtBuilding() =>
        PointAt([.. Player.museumShopMap_.builds_.First(chip => chip.Building.GetModel().IsLvupBuild()).GetCellCenter()]);

    /// <summary>Leads the hand there by keys.</summary>
    private void PointAt(int[] place)
    {
        Hub.frmGame_.ShowMap(Player.MAP_MODE_MUSEUM);
        Hub.frmGame_.SetCursor(place[0], place[1]);
        play_.Tap(Key.Right);
        play_.Tap(Key.Left);
    }

    /// <summary>Somebody begins to speak of a ride that costs 200,000.</summary>
    private void WaitForRide()
    {
        const int TAXI = 2404;
        Begin(PreparedGame.Chain);
        Array.ForEach(Hub.eventList_[TAXI..(TAXI + 3)], static story => story.exeNum_ = 0);
        Player.delayEventStock_.Add(new(TAXI));
        play_.Step(20);
    }

    private void Begin(PreparedGame game)
    {
        play_.WaitFor<TitleForm>();
        game.Begin(play_);
    }

    /// <summary>Presses on in town, where that opens the rival's page.</summary>
    private void ReadOnWithoutChallenge()
    {
        string seen = "";
        for (int i = 0; i < 12; i++)
        {
            play_.Tap(Key.Enter);
            play_.Step(12);
            seen += ReadOn();
        }
        Assert.Contains(nameof(RivalScreen), seen);
        Assert.DoesNotContain(nameof(EntryScreen), seen);
    }

    /// <summary>Presses Enter until the town is there again, and answers through which screens that has led.</summary>
    private string ReadOn()
    {
        string seen = "";
        for (int i = 0; i < 60 && play_.Top is SubForm { Screen: { } screen }; i++)
        {
            seen += screen.GetType().Name + " ";
            play_.Tap(Key.Enter);
            play_.Step(8);
        }
        Assert.IsType<GameForm>(play_.Top);
        return seen;
    }
}
