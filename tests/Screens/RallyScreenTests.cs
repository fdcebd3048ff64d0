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

/// <summary>Rallies as a player holds them: chosen, paid, watched, commanded, won, lost, and tried again.</summary>
public sealed class RallyScreenTests : IDisposable
{
    private readonly PlayedGame play = new(width: 640);
    private readonly RallyData rally;

    public RallyScreenTests() => rally = Entrants.Prepare(play);

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    public void Dispose() => play.Dispose();

    [Fact]
    public void ARallyIsChosenPaidAndHeld()
    {
        int stamina = Player.GetStamina();
        play.Open(new RallySelectScreen());
        Assert.True(play.Sees(rally.rivals_[0].GetModel().name_), string.Join(" | ", play.Texts));
        play.TapOn("挑戦する");
        EndTalks(SubForm.TYPE_EXHIBIT_RAMEN_SELECT);
        play.Tap(Key.Enter);
        EndTalks(SubForm.TYPE_RALLY);
        Assert.Equal(stamina - rally.GetStamina(), Player.GetStamina());
        Assert.Equal(1, rally.challengeNum_);
    }

    [Fact]
    public void AVictoryIsRewardedOnceAndBringsGuests()
    {
        MakeRivals(1);
        int prize = rally.prize_[rally.prizeIndex_][1];
        Hold();
        Assert.Equal(1, rally.winNum_);
        Assert.True(prize > 0);
        Assert.Same(Hub.frmGame_, play.Top);
        Assert.True(((StoreInfo)Player.GetAllMapPlayerStore().Get(0)[1]).IsFever());
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void OnlyInTheFirstRegionAVictoryIsTheFirst(bool hasWonARegion, int firsts)
    {
        MakeRivals(1);
        (Hub.eventList_[FixEvent.EV_RALLY_FIRST_WIN].exeNum_, Hub.eventList_[FixEvent.EV_RALLY_WIN].exeNum_) = (0, 0);
        if (hasWonARegion)
        {
            Player.EventFlagOn(Player.FLAG_USE_TAKE_DATA);
        }
        Hold();
        Assert.Equal((firsts, 1 - firsts), (Hub.eventList_[FixEvent.EV_RALLY_FIRST_WIN].exeNum_, Hub.eventList_[FixEvent.EV_RALLY_WIN].exeNum_));
    }

    [Fact]
    public void ALostRallyIsTriedAgainForMedals()
    {
        MakeRivals(100_000);
        Player.rallyLoseCount_ = 5;
        Hub.eventList_[FixEvent.EV_RALLY_FIRST_LOSE].exeNum_ = 1;
        Hold(SubForm.TYPE_RALLY_CONTINUE);
        int medals = Player.GetMedalNum();
        // Enter alone would only read on.
        play.Press(Key.Down, Key.Enter);
        EndTalks(SubForm.TYPE_RALLY);
        Assert.Equal(medals - 3, Player.GetMedalNum());
        Assert.Equal(0, rally.winNum_);
    }

    [Fact]
    public void AfterTheThirdLossOnlyAdviceComesAlsoInABoughtAttempt()
    {
        MakeRivals(100_000);
        Player.rallyLoseCount_ = 1;
        (Hub.eventList_[FixEvent.EV_RALLY_FIRST_LOSE].exeNum_, Hub.eventList_[FixEvent.EV_RALLY_LOSE_3].exeNum_) = (1, 0);
        Hold(SubForm.TYPE_RALLY_CONTINUE);
        play.Press(Key.Down, Key.Enter);
        EndTalks(SubForm.TYPE_RALLY);
        RunToItsEnd();
        EndTalks(-1);
        Assert.Equal((3, 1), (Player.rallyLoseCount_, Hub.eventList_[FixEvent.EV_RALLY_LOSE_3].exeNum_));
    }

    [Fact]
    public void ABattleForMoneyIsFoughtInTheSameArena()
    {
        var battle = RallyData.CreateBattle(Entrants.OpenRival(1));
        // Nothing is won, so that only the price counts.
        (Hub.enemyStoreList_[1].getExp_, Hub.enemyStoreList_[1].getMoney_) = ([0, 0], [0, 0]);
        long money = Player.GetMoney();
        RallyScreen.Hold(battle);
        play.Step(2);
        RunToItsEnd();
        EndTalks(-1);
        Assert.Equal(money - battle.stamina_, Player.GetMoney());
    }

    [Fact]
    public void WhoLosesToARivalHearsOnceWhatAVictoryBringsBack()
    {
        var rival = Hub.enemyStoreList_[1];
        (rival.flavor_, rival.charm_) = (100_000, 100_000);
        var consolation = Hub.eventList_[FixEvent.EV_RIVAL_FIRST_LOSE];
        consolation.exeNum_ = 0;
        RallyScreen.Hold(RallyData.CreateBattle(Entrants.OpenRival(1)));
        play.Step(2);
        RunToItsEnd();
        EndTalks(-1);
        Assert.Equal(1, consolation.exeNum_);
        // The least that he leaves is twice the price of a battle.
        Assert.All(Hub.enemyStoreList_, model => Assert.True(model.Grow(model.getMoney_[0]) >= 2 * model.GetBattleCost(), model.name_));
    }

    [Fact]
    public void CommandsAreUsedByKeyAndByMouseAndCostFlames()
    {
        Player.strategyCharge_ = 40;
        var fight = new Rally(rally, new RallyEntry(rally).Bowl!);
        play.Open(new RallyScreen(fight));
        EndTalks(SubForm.TYPE_RALLY);
        play.Step(60);
        // Bought flames are used first. At any moment another one may burn beside them.
        play.Tap(Key.D1);
        play.Step();
        Assert.Equal(39, Player.strategyCharge_);
        play.TapOn("ｶﾘｽﾏUP");
        play.Step(4);
        Assert.Equal(37, Player.strategyCharge_);
        Assert.Contains(play.Texts, line => line.Text == $"{fight.GetPlayerTeam().GetCommandPoint()}");
    }

    /// <summary>Under "Start" lies the second command of an upright window, and the dearest one of a wide window.</summary>
    [Fact]
    public void WhoeverClicksTwiceOnStartKeepsTheFlamesThatHeHasBought()
    {
        const int FLAMES = 5;
        play.Host.Window.Resize(240, 360);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 1_000_000);
        play.Open(new RivalScreen(Entrants.OpenRival(1)));
        EndTalks(SubForm.TYPE_EXHIBIT_RAMEN_SELECT);
        play.Step(20);
        play.PointAt("Gで対決!!");
        var (x, y) = ((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        play.Tap(x, y);
        Player.strategyCharge_ = FLAMES;
        play.Step(10);
        play.Tap(x, y);
        play.Step(4);
        Assert.Equal((SubForm.TYPE_RALLY, FLAMES), (play.TopWindow.type_, Player.strategyCharge_));
        // A second later he means what lies there.
        play.Step(10);
        play.Tap(x, y);
        play.Step(4);
        Assert.Equal(FLAMES - 2, Player.strategyCharge_);
    }

    /// <summary>They lie below each other in a wide window, and side by side in an upright one.</summary>
    [Theory]
    [InlineData(640, Key.Down)]
    [InlineData(240, Key.Right)]
    public void ArrowsFindTheCommandsAsTheEyeDoes(int width, Key way)
    {
        Player.strategyCharge_ = 40;
        play.Host.Window.Resize(width, 360);
        var fight = new Rally(rally, new RallyEntry(rally).Bowl!);
        play.Open(new RallyScreen(fight));
        EndTalks(SubForm.TYPE_RALLY);
        play.Step(60);
        // The last command is for those who stand in line.
        play.WaitUntil(() => fight.GetPlayerTeam().GetGuestNum() > 0);
        int flames = fight.GetPlayerTeam().GetCommandPoint();
        foreach (var key in (Key[])[way, way, Key.Enter])
        {
            play.Tap(key);
            play.Step(2);
        }
        Assert.InRange(fight.GetPlayerTeam().GetCommandPoint(), flames - 5, flames - 4);
    }

    /// <summary>Nothing shortens the drum roll, and who presses all the same sees what it was for.</summary>
    [Fact]
    public void WhoeverCannotWaitForThePlaceStillReadsIt()
    {
        Hub.frmGame_.rallySpeed_ = 2;
        var screen = RallyScreen.Of(rally);
        play.Open(screen);
        EndTalks(SubForm.TYPE_RALLY);
        play.WaitUntil(() => screen.MayLeave);
        play.Step(3);
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.Same(screen, play.TopWindow.Screen);
        // From now on a press anywhere goes on.
        Assert.False(play.Sees("設定"));
    }

    /// <summary>Whoever plays with a controller has no such keys.</summary>
    [Fact]
    public void CommandsTellTheirKeysToWhoeverUsesThem()
    {
        BeginRally();
        play.Tap(Key.Tab);
        play.Step(2);
        Assert.True(TellsTheThird());
        play.Host.Input.SetPad(PadButton.Down, true);
        play.Step(2);
        play.Host.Input.SetPad(PadButton.Down, false);
        play.Step(2);
        Assert.False(TellsTheThird());

        bool TellsTheThird()
        {
            float line = play.Texts.Find(text => text.Text == "列の全員が燃える").Y;
            return play.Texts.Exists(text => text.Text == "3" && Math.Abs(text.Y - line) < 5);
        }
    }

    /// <summary>In a narrow wide window the fourth one sits next to it, so far from the words at the left of them all.</summary>
    [Fact]
    public void TheSpeedButtonHidesNoJudge()
    {
        const int judges = 158;
        play.Host.Window.Resize(480, 360);
        BeginRally();
        play.Step(60);
        var view = GameView.GetInstance();
        var button = Enumerable.Range(0, view.GetComponentLength()).Select(view.GetComponent)
            .First(area => area.id == GameView.ID_KEYCLICK && area.value == GameView.KEYID_SOFT1);
        Assert.True(play.Texts.Find(text => text.Text == "審査員席").X + judges <= button.x);
    }

    /// <summary>A window as wide as half a display begins at the player's stall. Whoever points at a stall reads whose it is.</summary>
    [Fact]
    public void TheRivalsStallCanBeDraggedIntoANarrowView()
    {
        play.Host.Window.Resize(480, 360);
        BeginRally();
        play.Step(60);
        play.Press(100, 200);
        play.MoveTo(200, 200);
        play.MoveTo(290, 200);
        play.LetGo();
        play.MoveTo(95, 150);
        play.Step(2);
        Assert.Equal(2, play.Texts.Count(text => text.Text == rally.rivals_[0].Name));
    }

    /// <summary>Three teams in an upright window have their names beside their figures. In English none is longer than this one.</summary>
    [Fact]
    public void ATeamsNameCanBeReadToItsEnd()
    {
        Player.Rename("Mountain-pass team");
        play.Host.Window.Resize(240, 360);
        Hub.rallyList_[1].Find();
        play.Open(RallyScreen.Of(Hub.rallyList_[1]));
        play.Step(60);
        Assert.Contains(play.Texts, text => text.Text == Player.saveName_);
    }

    /// <summary>Upright, the ranking of four teams is as high as it gets.</summary>
    [Fact]
    public void ACommandSaysWhatItDoesBelowItsName()
    {
        play.Host.Window.Resize(240, 360);
        Hub.rallyList_[3].Find();
        play.Open(RallyScreen.Of(Hub.rallyList_[3]));
        play.Step(60);
        SeenText name = play.Texts.Find(text => text.Text == "人気UP"), effect = play.Texts.Find(text => text.Text == "30秒間 +20%");
        Assert.True(name.Y + name.Height <= effect.Y, $"{name.Y} + {name.Height} > {effect.Y}");
    }

    /// <summary>Upright, the commands below the arena are as high as before.</summary>
    [Fact]
    public void AHighWindowShowsMoreOfTheArena()
    {
        play.Host.Window.Resize(240, 360);
        BeginRally();
        play.Step(60);
        var (command, bottom) = Measure();
        play.Host.Window.Resize(240, 520);
        play.Step(2);
        Assert.Equal(Measure().Bottom - bottom, Measure().Command - command);

        (float Command, int Bottom) Measure() => (play.Texts.Find(text => text.Text == "人気UP").Y, GameView.GetInstance().GetGameHeight());
    }

    /// <summary>The piece takes the minute of a rally at its usual speed, and the drum roll the breath before the winner is named.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void TheMusicAndTheDrumRollEndWithTheRallyAtEachSpeed(int faster)
    {
        var fight = new Rally(rally, new RallyEntry(rally).Bowl!);
        play.Open(new RallyScreen(fight));
        EndTalks(SubForm.TYPE_RALLY);
        for (int i = 0; i < faster; i++)
        {
            play.Tap(Key.LeftShift);
            play.Step(2);
        }
        for (int i = 0; i < 3000 && fight.ClosingTime == 0; i++)
        {
            play.Step();
        }
        Assert.Equal(Rally.MAX_TIME - 1, Hub.MusicTime, 0.15);
        for (int i = 0; i < 300 && !fight.rankList_[0].IsNamed; i++)
        {
            play.Step();
        }
        Assert.Equal(AppData.DRUMROLL_TIME / 20.0, Hub.resSound_.sound[RESSND_SE_DRUMROLL].GetTime(), 0.1);
        // Nobody looks at the result in silence.
        play.Step(20);
        Assert.Contains(AppData.BGM, music => Hub.resSound_.sound[music]?.GetState() == SoundBase.PLAYING);
    }

    [Fact]
    public void SettingsStopTheRallyAndItGoesOnAfterwards()
    {
        var screen = BeginRally();
        play.Step(60);
        play.Tap(Key.Escape);
        play.Step(3);
        Assert.IsType<ConfigForm>(play.Top);

        // Another language would begin the game anew, and the rally would be gone.
        play.TapOn("English");
        play.Settle();
        Assert.True(play.Sees("これが終わってから"));
        play.Tap(Key.Enter);
        play.Settle();
        Assert.True(play.Sees("設定"));
        play.Tap(Key.Escape);
        play.Settle();
        Assert.Same(screen, play.Top);
    }

    [Fact]
    public void ALostRallyIsOfferedAgainAtTheNextStart()
    {
        new RallyEntry(rally).Pay();
        Hub.save_.ints[AppData.SAVEI_RALLY_INDEX] = rally.id_;
        play.Show(Hub.frmGame_);
        EndTalks(SubForm.TYPE_RALLY_CONTINUE);
        play.TapOn("終了");
        EndTalks(-1);
        Assert.Equal(-1, Hub.save_.ints[AppData.SAVEI_RALLY_INDEX]);
    }

    private SubForm BeginRally()
    {
        var screen = play.Open(RallyScreen.Of(rally));
        EndTalks(SubForm.TYPE_RALLY);
        return screen;
    }

    private void MakeRivals(int strength)
    {
        foreach (var rival in rally.rivals_)
        {
            (rival.taste_, rival.charm_, rival.super_) = (strength, strength, 1);
        }
    }

    /// <summary>Holds the rally to its end and closes what follows.</summary>
    private void Hold(int until = -1)
    {
        BeginRally();
        RunToItsEnd();
        EndTalks(until);
    }

    private void RunToItsEnd()
    {
        var screen = play.Top;
        for (int i = 0; i < 3000 && play.Top == screen; i++)
        {
            play.Step();
            if (i % 40 == 39)
            {
                play.Tap(Key.Enter);
            }
        }
    }

    /// <summary>Answers whatever shows itself until that screen is there, or until nothing is.</summary>
    private void EndTalks(int type)
    {
        play.Settle();
        for (int i = 0; i < 60 && !(play.Top is SubForm top ? top.type_ == type : type < 0); i++)
        {
            play.Tap(Key.Enter);
            play.Settle();
        }
        Assert.True(play.Top is SubForm last ? last.type_ == type : type < 0, play.Top.ToString());
    }
}
