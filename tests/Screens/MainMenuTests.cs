using data;
using form;
using game;
using main;
using Noren.Host;
using surface;
using Xunit;
using zanvo.vexa.io;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>The main menu, saving, the daily bonus and the end of a month in a running game.</summary>
public sealed class MainMenuTests : IDisposable
{
    private readonly PlayedGame play = new();

    public MainMenuTests()
    {
        play.WaitFor<TitleForm>();
        AppData.GetInstance().NewGame("", 0, [0, 0, 0]);
    }

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    public void Dispose() => play.Dispose();

    [Fact]
    public void AClosedRowSaysWhatOpensIt()
    {
        var menu = OpenMenu();
        play.TapOn("経営");
        play.TapOn("ﾗﾝｸ4");
        play.Step(3);
        Assert.NotSame(menu, play.Top);
        Player.EventFlagOn(Player.FLAG_REVIEW_OPEN);
        Player.EventFlagOn(Player.FLAG_RALLY_OPEN);
        CloseAll();
        OpenMenu();
        play.TapOn("経営");
        Assert.True(play.Sees("段位審査"));
        Assert.False(play.Sees("ﾗﾝｸ4"));
    }

    [Fact]
    public void ASparkleSaysWhatIsBetterToday()
    {
        Player.weeklyBonusList_.Clear();
        Player.weeklyBonusList_.Add(Hub.weeklyBonusList_.First(bonus => bonus.type_ == WeeklyBonus.TYPE_TOPPING_SALE));
        OpenMenu();
        play.TapOn("アイテム");
        play.Step(3);
        var view = GameView.GetInstance();
        string[] tips = [.. Enumerable.Range(0, view.GetComponentLength()).Select(i => view.GetComponent(i).option?.tip).Where(tip => !string.IsNullOrEmpty(tip))];
        Assert.Contains("トッピングが半額！", tips);
    }

    [Fact]
    public void AKeyMarksWhatTakesTheStoryOnAndIsExplainedOnce()
    {
        Player.EventFlagOn(Player.FLAG_RALLY_OPEN);
        var rally = Hub.rallyList_.First(row => row.keyQuest_ == 0);
        Hub.rallyList_.Except([rally]).ToList().ForEach(row => row.find_ = 1);
        string words = Hub.eventList_[FixEvent.EV_FIND_KEY_QUEST].Words;
        Assert.Same(OpenMenu(), play.Top);
        play.Step(20);
        Assert.False(play.Sees(words[..4]));
        CloseAll();
        rally.Find();
        OpenMenu();
        play.Step(20);
        Assert.True(play.Sees(words[..4]));
        CloseAll();
        OpenMenu();
        play.Step(20);
        Assert.False(play.Sees(words[..4]));
        rally.winNum_ = 1;
        Assert.False(rally.IsKey);
    }

    [Fact]
    public void AClickThatWasMeantForARowSendsNobodyAway()
    {
        Player.EventFlagOn(Player.FLAG_RALLY_OPEN);
        Hub.rallyList_.First(row => row.keyQuest_ == 0).Find();
        string words = Hub.eventList_[FixEvent.EV_FIND_KEY_QUEST].Words;
        OpenMenu();
        play.Step(10);
        play.Tap(120, 100);
        play.Step(3);
        Assert.True(play.Sees(words[..4]));
        play.Tap(120, 100);
        play.Step(3);
        Assert.False(play.Sees(words[..4]));
    }

    /// <summary>It has three words, and answers what he has pressed.</summary>
    [Fact]
    public void WhoeverHasHeardThatARowIsClosedGoesOnWithOnePress()
    {
        Hub.eventList_[FixEvent.EV_NOT_FIND_MENU].exeNum_ = 1;
        var menu = OpenMenu();
        play.TapOn("経営");
        play.TapOn("ﾗﾝｸ4");
        play.Step(12);
        Assert.NotSame(menu, play.Top);
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.Same(menu, play.Top);
    }

    [Fact]
    public void TheMenuLeadsBackToTheTitleAndSavesBefore()
    {
        var menu = OpenMenu();
        play.Tap(Key.D5);
        play.Step(3);
        play.Tap(Key.Up);
        play.Step(2);
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.Equal(SubForm.TYPE_DIALOG, play.TopWindow.type_);
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.Same(menu, play.Top);

        play.Tap(Key.Enter);
        play.Step(3);
        play.TapOn("はい");
        play.Step(5);
        Assert.IsType<TitleForm>(play.Top);
        Assert.NotEmpty(RecordStore.ReadRecord(0, 1));
    }

    [Fact]
    public void AFailedSaveIsToldAndCanBeTriedAgain()
    {
        string folder = Path.Combine(play.Host.System.DataFolder, "rs");
        if (Directory.Exists(folder))
        {
            Directory.Delete(folder, true);
        }
        File.WriteAllText(folder, "in the way");
        var save = play.Open(new SaveScreen());
        play.Step(5);
        Assert.StartsWith("セーブに失敗しました", save.text_);
        File.Delete(folder);
        play.Tap(Key.Enter);
        play.Step(5);
        Assert.Equal("ゲームセーブ完了", save.text_);
        Assert.NotEmpty(RecordStore.ReadRecord(0, 1));
        play.Tap(Key.Enter);
        play.Step();
        Assert.IsType<TitleForm>(play.Top);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(3, 2)]
    [InlineData(8, 5)]
    [InlineData(100, 5)]
    public void ComingBackEveryDayBringsMoreMedals(int days, int medals) => Assert.Equal(medals, DailyBonusScreen.MedalsFor(days));

    [Fact]
    public void TheDailyBonusIsHandedOverOnce()
    {
        int medals = Player.GetMedalNum();
        Player.loginDays_.Set(8);
        play.Open(new DailyBonusScreen());
        play.Tap(Key.Enter);
        Assert.Equal(medals + 5, Player.GetMedalNum());
        play.Step(40);
        play.Tap(Key.Enter);
        play.Step(3);
        play.Tap(Key.Enter);
        Assert.Equal(medals + 5, Player.GetMedalNum());
    }

    [Fact]
    public void TheBonusOfTheDayComesWhileTheGameIsPlayed()
    {
        play.EnterShop();
        play.Host.Clock.Turn(Player.GetNextDay4Hour(Player.loginTime_.Get()).GetTimeInMillis() - 1500 - JSystem.CurrentTimeMillis());
        Player.RefreshServerInfo();
        play.Step(3);
        Assert.IsType<GameForm>(play.Top);
        // It doesn't come between a hand and what it is building.
        Hub.frmGame_.ReplaceMode(0);
        play.Step(40);
        Assert.IsType<GameForm>(play.Top);
        Hub.frmGame_.ChangeState(GameForm.STATE_MAIN);
        play.Step(3);
        Assert.Equal(SubForm.TYPE_LOGIN_BONUS, play.TopWindow.type_);
    }

    [Fact]
    public void ARichChainIsSettledToTheLastCoin()
    {
        var shop = Player.GetMainShopInfo();
        (shop.monthlyIncome_, shop.monthlyCostRamen_, shop.monthlyCostClerk_) = (9_000_000_000, 2_999_999_000, 0);
        shop.monthlyGuestNum_ = 7;
        Player.AddMoney(0, 4_000_000_000 - Player.GetMoney());
        long money = Player.GetMoney();
        var report = play.Open(new ReportScreen(12));
        Assert.InRange(money - Player.GetMoney(), 2_999_999_000, 3_000_100_000);
        Assert.True(shop.escapeMoney_ >= 0);
        // Everything is counted, then read, then the newspaper.
        for (int i = 0; i < 3; i++)
        {
            play.Step(5);
            play.Tap(Key.Enter);
        }
        play.Step();
        Assert.NotSame(report, play.Top);
        Assert.Equal((9_000_000_000, 2_999_999_000, 7), (shop.oldMonthlyIncome_[11], shop.oldMonthlyCostRamen_[11], shop.oldMonthlyGuestNum_[11]));
        Assert.Equal((0, 0, 0), (shop.monthlyIncome_, shop.monthlyCostRamen_, shop.monthlyGuestNum_));
        Assert.Equal(shop.clerk_.Sum(clerk => (long)clerk.clerk_.salary_), shop.monthlyCostClerk_);
    }

    [Fact]
    public void TheReportPutsTheBestFirstAndCanBePicked()
    {
        var shop = Player.GetMainShopInfo();
        foreach (int sales in new[] { 100, 500, 300 })
        {
            var bowl = Pantry.Bowl();
            shop.AddMenu(bowl);
            bowl.monthlySalePrice_ = sales;
        }
        var month = new ReportScreen();
        var report = play.Open(month);
        report.select_ = 1;
        play.Host.Input.KeyDown(Key.Enter);
        play.Step();
        Assert.Equal(300, month.Picked.Recipe.monthlySalePrice_);
        Assert.Equal((Player.MAP_MODE_MAIN, 0), (month.Picked.Map, month.Picked.Place));
        play.Host.Input.KeyUp(Key.Enter);
        Assert.Equal((2, 0), (Turn(-1), Turn(1)));

        // Keys go round a list, but the wheel stops at its ends.
        int Turn(int notch)
        {
            for (int i = 0; i < 4; i++)
            {
                play.Host.Input.TurnWheel(notch);
                play.Step(2);
            }
            return report.select_;
        }
    }

    [Fact]
    public void ALookAtTheSalesEndsNoMonth()
    {
        Player.EventFlagOn(Player.FLAG_OPEN_CREATE);
        play.EnterShop();
        var shop = Player.GetMainShopInfo();
        shop.AddMenu(Pantry.Bowl());
        shop.monthlyCostRamen_ = 500;
        long money = Player.GetMoney();
        var game = (GameForm)play.Top;
        play.Tap(30, 307);
        play.Step(3);
        Assert.Equal((GameForm.STATE_LOG_PAGE, money, 500), (game.state_, Player.GetMoney(), shop.monthlyCostRamen_));

        play.Tap(Key.Enter);
        play.Step(3);
        Assert.Equal(SubForm.TYPE_RA_MEN_DETAIL_2, play.TopWindow.type_);
    }

    [Theory]
    [InlineData(Key.D1)]
    [InlineData(Key.D4)]
    public void UprightTheNumbersOpenTheFlapsBeforeAndAfterTheOpenOne(Key other)
    {
        OpenMenu();
        Press(Key.D5);
        Assert.True(play.Sees("タイトルへ"));
        Press(other);
        Assert.False(play.Sees("タイトルへ"));
        Press(Key.D5);
        Assert.True(play.Sees("タイトルへ"));

        void Press(Key key)
        {
            play.Tap(key);
            play.Step(10);
        }
    }

    private SubForm OpenMenu()
    {
        var menu = play.Open(new MainMenuScreen());
        play.Step(10);
        return menu;
    }

    private void CloseAll()
    {
        for (int i = 0; i < 30 && play.Top is not TitleForm; i++)
        {
            play.Tap(i % 2 == 0 && play.Top is not SubForm { type_: SubForm.TYPE_MAIN_MENU } ? Key.Enter : Key.Escape);
            play.Step(4);
        }
    }
}
