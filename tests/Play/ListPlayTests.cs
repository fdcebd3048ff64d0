using form;
using Noren.Host;
using Xunit;
using static Noren.Tests.ListForm;

namespace Noren.Tests;

/// <summary>A real list, clicked, dragged, held and scrolled.</summary>
public sealed class ListPlayTests : IDisposable
{
    private readonly PlayedGame play = new();

    public ListPlayTests() => play.WaitFor<TitleForm>();

    public void Dispose() => play.Dispose();

    [Fact]
    public void AClickChoosesARow()
    {
        var list = play.Show(new ListForm(20, false));
        play.Tap(100, MiddleOf(3));
        Assert.Equal((3, 3), (list.Selected, list.Chosen));
        play.Press(100, MiddleOf(1));
        play.MoveTo(100, MiddleOf(2));
        Assert.Equal((2, 3), (list.Selected, list.Chosen));
        play.LetGo();
        Assert.Equal(2, list.Chosen);
    }

    [Fact]
    public void WithAMarkerTheSecondClickChooses()
    {
        var list = play.Show(new ListForm(20, true));
        play.Tap(100, MiddleOf(3));
        Assert.Equal((3, -1), (list.Selected, list.Chosen));
        play.Tap(100, MiddleOf(4));
        Assert.Equal((4, -1), (list.Selected, list.Chosen));
        play.Step();
        play.Tap(100, MiddleOf(4));
        Assert.Equal(4, list.Chosen);
    }

    [Fact]
    public void DraggingTheBarScrollsAndTheSelectionFollows()
    {
        var list = play.Show(new ListForm(20, false));
        // The handle is 36 of 120 high, so the 14 rows beyond it are 6 apart.
        play.Press(BAR + 2, TOP + 10);
        play.Step();
        play.MoveTo(BAR + 2, TOP + 10 + 19);
        Assert.Equal((3, 3), (list.First, list.Selected));
        play.MoveTo(BAR - 60, TOP + 400);
        Assert.Equal((14, 14 + list.Selected - list.First), (list.First, list.Selected));
        play.MoveTo(BAR, 0);
        play.LetGo();
        Assert.Equal((0, -1), (list.First, list.Chosen));
    }

    [Fact]
    public void HoldingATouchBeyondTheLastRowScrollsOn()
    {
        var list = play.Show(new ListForm(20, false));
        play.Press(100, MiddleOf(SHOWN - 1));
        play.Step();
        play.MoveTo(100, TOP + SHOWN * ROW + 30);
        int first = list.First;
        play.Step(4);
        Assert.Equal(first + 4, list.First);
        play.Step(30);
        Assert.Equal((14, 19), (list.First, list.Selected));
        play.LetGo();
        Assert.Equal(-1, list.Chosen);
    }

    [Fact]
    public void TheWheelAndTheKeysMoveTheSelection()
    {
        var list = play.Show(new ListForm(20, false));
        play.TurnWheel(-3);
        Assert.Equal(3, list.Selected);
        play.Tap(Key.Up);
        Assert.Equal(2, list.Selected);
        play.Tap(Key.Enter);
        Assert.Equal(2, list.Chosen);
    }

    [Fact]
    public void AHeldArrowGoesOnPressing()
    {
        var list = play.Show(new ListForm(20, false));
        play.Press(142, 250);
        play.Step(20);
        Assert.InRange(list.Rights, 8, 14);
        play.LetGo();
        int rights = list.Rights;
        play.Step(5);
        Assert.Equal(rights, list.Rights);
    }

    [Fact]
    public void TheSoftKeyGoesBack()
    {
        var below = play.Show(new ListForm(3, false));
        var list = new ListForm(3, false);
        below.Push(list);
        play.Step(2);
        play.Tap(197, 340);
        Assert.Equal(1, list.result_);
        Assert.Same(below, play.Top);
    }
}
