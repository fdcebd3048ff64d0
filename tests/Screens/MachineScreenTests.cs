#nullable enable
using data;
using form;
using game;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Granny's prize machine as a player finds it.</summary>
public sealed class MachineScreenTests() : GameScreenTests(width: 640)
{
    [Fact]
    public void TheFreeShotIsPlayedWithOneButton()
    {
        int things = CountThings();
        play.Open(new MachineScreen(isLesson: true));
        for (int frame = 0; frame < 600 && play.Top is SubForm { Screen: MachineScreen }; frame++)
        {
            play.Tap(Key.Enter);
        }
        Assert.False(play.Top is SubForm { Screen: MachineScreen });
        Assert.True(CountThings() > things);
        // Its marble is still in the jar when the player comes back.
        var jar = Hub.gachaPanelList_[0].feverCount_[0];
        int marbles = jar.Get();
        play.Open(new MachineScreen());
        Assert.Equal((1, 1), (marbles, Hub.gachaPanelList_[0].feverCount_[0].Get()));
    }

    /// <summary>Nothing else tells of it. An upright view has no list of prizes beside the machine.</summary>
    [Fact]
    public void WhoeverPressesOnWhileTheStarsTurnCanReadWhatHeHasWon()
    {
        play.Host.Window.Resize(240, 360);
        play.Open(new MachineScreen(isLesson: true));
        var prize = Hub.toppingList_[0];
        Array.ForEach(Hub.gachaPrizeList_, prizes => Array.Fill(prizes.get_, Get.Topping(prize.id_, 1)));
        int read = 0;
        for (int frame = 0; frame < 600 && play.Top is SubForm { Screen: MachineScreen }; frame++)
        {
            play.Tap(Key.Enter);
            read += play.Sees(prize.name_) ? 1 : 0;
        }
        Assert.InRange(read, 6, 30);
    }

    [Fact]
    public void MarblesAreBoughtAndDroppedAndNothingIsAllocatedWhileTheyFall()
    {
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, 10 - Hub.GetMedal());
        Array.ForEach(Hub.itemList_, item => item.SetNum(0));
        play.Open(new MachineScreen());
        play.Step(5);
        play.TapOn("あそぶ");
        play.Step(15);
        play.TapOn("ビー玉4つ");
        play.Step(5);
        Assert.Equal(8, Hub.GetMedal());
        play.TapOn("おとす");
        play.Step(12);
        long before = GC.GetAllocatedBytesForCurrentThread();
        play.Step(10);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 0);
        play.Step(200);
        Assert.Equal(1, Hub.gachaPanelList_[0].hitCount_[0].Sum(hits => hits.Get()));
    }

    /// <summary>In a window as wide as half a display the jar stands half beyond the edge.</summary>
    [Theory]
    [InlineData(640)]
    [InlineData(480)]
    public void HowFullTheJarIsCanBeRead(int width)
    {
        play.Host.Window.Resize(width, 500);
        play.Open(new MachineScreen());
        play.Step(5);
        play.TapOn("あそぶ");
        play.Step(15);
        Assert.True(play.Sees("1/18"));
    }

    [Fact]
    public void ADoublePressBuysMarblesAndDropsNoneUnaimed()
    {
        HoldTwoTickets();
        play.Open(new MachineScreen());
        play.Step(5);
        play.Tap(Key.Enter);
        play.Step(2);
        play.Tap(Key.Enter);
        play.Step(15);
        Assert.Equal(4, Hub.gachaPanelList_[0].credit_[0].Get());
    }

    /// <summary>Upright the machine's button lies where "Play" was.</summary>
    [Fact]
    public void UprightADoubleClickOnPlayDropsNoMarbleUnaimed()
    {
        HoldTwoTickets();
        play.Host.Window.Resize(240, 360);
        play.Open(new MachineScreen());
        play.Settle();
        play.PointAt("あそぶ");
        var (x, y) = ((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        play.Tap(x, y);
        play.Step(6);
        play.Tap(x, y);
        play.Step(15);
        Assert.Equal(4, Hub.gachaPanelList_[0].credit_[0].Get());
        play.Step(10);
        play.Tap(x, y);
        play.Step(2);
        Assert.Equal(3, Hub.gachaPanelList_[0].credit_[0].Get());
    }

    [Fact]
    public void ATicketIsTakenWithTheFirstPressAndNoSecondOneBeforeItsMarblesAreGone()
    {
        HoldTwoTickets();
        for (int visit = 0; visit < 2; visit++)
        {
            play.Open(new MachineScreen());
            play.Step(5);
            play.TapOn("あそぶ");
            play.Step(15);
            Assert.Equal((4, 1), (Hub.gachaPanelList_[0].credit_[0].Get(), Hub.itemList_.Sum(item => item.GetNum())));
            play.Press(Key.Escape, Key.Escape);
        }
    }

    [Theory]
    [InlineData(640, 360)]
    [InlineData(240, 520)]
    public void ArrowsGoAlongTheBoards(int width, int height)
    {
        play.Host.Window.Resize(width, height);
        Array.ForEach(Hub.gachaPanelList_, board => (board.find_, board.new_) = (0, 0));
        play.Open(new MachineScreen());
        play.Settle();
        play.Press(Key.Up, Key.Right, Key.Right, Key.Enter);
        play.Step();
        // What was played isn't new any more.
        Assert.Equal([0, 0, 1, 0], Hub.gachaPanelList_.Select(board => board.new_));
        // Also once the machine behind them has been played on.
        play.Press(Key.Escape, Key.Down, Key.Up, Key.Right, Key.Enter);
        play.Step();
        Assert.Equal([0, 0, 1, 1], Hub.gachaPanelList_.Select(board => board.new_));
    }

    /// <summary>A board of the region before still hangs in the machine, but is wrapped again.</summary>
    [Fact]
    public void InANewRegionTheFirstBoardIsChosen()
    {
        var (first, later) = (Hub.gachaPanelList_[0], Hub.gachaPanelList_[2]);
        later.find_ = 0;
        play.Open(new MachineScreen());
        play.Settle();
        play.Press(Key.Up, Key.Right, Key.Right, Key.Enter);
        play.Step(15);
        play.TapOn("ビー玉4つ");
        play.Step(5);
        play.Press(Key.Escape, Key.Escape);
        (later.find_, first.new_) = (1, 0);
        play.Open(new MachineScreen());
        play.Settle();
        play.Press(Key.Enter);
        play.Step();
        Assert.Equal(1, first.new_);
    }

    [Theory]
    [InlineData(1, false, 1)]
    [InlineData(0, true, 1)]
    [InlineData(1, true, 0)]
    public void WhoHasNothingToPayIsToldSo(int medals, bool isHalfPrice, int times)
    {
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, medals - Hub.GetMedal());
        Player.weeklyBonusList_.Clear();
        if (isHalfPrice)
        {
            Player.weeklyBonusList_.Add(Hub.weeklyBonusList_.First(bonus => bonus.type_ == WeeklyBonus.TYPE_GACHA_SALE));
        }
        Array.ForEach(Hub.itemList_, item => item.SetNum(0));
        var told = Hub.eventList_[FixEvent.EV_LOW_COST_RAMEN_CHANCE];
        told.exeNum_ = 0;
        play.Open(new MachineScreen());
        play.Step(10);
        Assert.Equal((times == 0, times), (play.Top is SubForm { Screen: MachineScreen }, told.exeNum_));
    }

    private static int CountThings() => Hub.toppingList_.Sum(topping => topping.GetNum()) + Hub.gachaPrizeList_.Sum(prizes => prizes.count_.Sum(star => star.Sum()));

    private static void HoldTwoTickets() =>
        Array.ForEach(Hub.itemList_, item => item.SetNum(item.IsGachaTicket() && item.subType_ == ItemData.OTHER_TYPE_GACHA_NORMAL ? 2 : 0));
}
