using form;
using surface;
using Xunit;
using zanvo.vexa.surface;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>What touches of the game's kinds of areas do.</summary>
public sealed class TouchAreaTests : IDisposable
{
    private const int Kind = GameView.VALUE_1;

    private readonly PlayedGame play = new();

    public TouchAreaTests() => play.WaitFor<TitleForm>();

    private static GameView View => GameView.GetInstance();

    public void Dispose() => play.Dispose();

    [Fact]
    public void WhereAreasOverlapEachGetsItsHalf()
    {
        Show(g =>
        {
            var older = View.AddTouch(g, GameView.ID_DLGCMD, 100, 100, 11, 20, 1, TouchOption.Create().Margin(0, 0, 0, 0));
            var newer = View.AddTouch(g, GameView.ID_DLGCMD, 100, 100, 11, 20, 2, TouchOption.Create().Margin(0, 0, 0, 0));
            Assert.Equal((100, 5, 105, 6), (Math.Min(newer.x, older.x), Math.Min(newer.width, older.width), Math.Max(newer.x, older.x), Math.Max(newer.width, older.width)));

            var upper = View.AddTouch(g, GameView.ID_DLGSEL, 20, 200, 60, 20, 1);
            var lower = View.AddTouch(g, GameView.ID_DLGSEL, 20, 222, 60, 20, 2);
            Assert.Equal((192, 29, 221, 29), (upper.y, upper.height, lower.y, lower.height));

            var first = View.AddTouch(g, GameView.ID_DLGSEL, 150, 200, 20, 20, 3, TouchOption.Create(TouchOption.FLAG_TOP_PRIORITY));
            var second = View.AddTouch(g, GameView.ID_DLGSEL, 160, 200, 20, 20, 4);
            Assert.Equal((52, 52), (first.width, second.width));
        });
    }

    [Fact]
    public void ACommandKeepsWhatItSaidUntilItIsUsed()
    {
        PaintedForm form = null;
        bool queued = false;
        form = Show(g =>
        {
            if (!queued)
            {
                form = (PaintedForm)play.Top;
                form.AddDrawCommandTouch(20, 20, 40, 20, MyFormBase.Enter(MyFormBase.Tv(Kind, 7)));
                MyFormBase.Click(GameView.KEYID_LEFT, 1, 1);
                queued = true;
            }
            form.DrawCommands(g);
        });
        play.Tap(40, 30);
        Assert.Equal(7, form.Values[Kind]);
        form.Values.Clear();
        form.ClerDrawCommand();
        play.Step();
        play.Tap(40, 30);
        Assert.Empty(form.Values);
    }

    [Fact]
    public void SlidersAndTrackBarsSetTheValueUnderTheTouch()
    {
        var form = Show(g =>
        {
            View.AddTouch(g, GameView.ID_SLIDER, 20, 20, 110, 20, Kind, TouchOption.Create([10, 5]));
            View.AddTouch(g, GameView.ID_TRACKBAR, 20, 100, 101, 20, GameView.VALUE_2, TouchOption.Drag(20, 0, 101, 1, 6, 1));
        });
        play.Tap(75, 30);
        Assert.Equal(5, form.Values[Kind]);
        play.Press(24, 110);
        play.Step();
        play.MoveTo(115, 110);
        Assert.Equal(5, form.Values[GameView.VALUE_2]);
        play.MoveTo(62, 300);
        play.LetGo();
        Assert.Equal(2, form.Values[GameView.VALUE_2]);
    }

    [Fact]
    public void AButtonIsToldOnceAndPressesItsKey()
    {
        var form = Show(g => View.AddTouch(g, GameView.ID_EXT_BUTTON, 20, 20, 40, 20, GameView.KEYID_SELECT));
        play.Tap(40, 30);
        Assert.Equal(1, form.Selects);
        Assert.True(View.IsClickExtButton(GameView.KEYID_SELECT));
        Assert.False(View.IsClickExtButton(GameView.KEYID_SELECT));
    }

    [Fact]
    public void WhatLiesBelowAnotherScreenCantBeTouched()
    {
        var below = Show(g => View.AddTouch(g, GameView.ID_ENTER, 20, 20, 40, 20, Kind | 1));
        below.Push(new PaintedForm((_, _) => { }));
        play.Step(2);
        play.Tap(40, 30);
        Assert.Empty(below.Values);
    }

    [Fact]
    public void AWindowTellsWhereItsBoxIs()
    {
        int[] layout = null;
        play.Show(new PaintedForm((form, g) => layout = form.DrawWindow(g, 200, 100, "トッピング", 8, 4, 6, MyFormBase.WNDFLAG_BOX)));
        Assert.Equal([18, 200, 102, 0, 201, 85, 22, 192, 96, 8, 185, 75], layout);
    }

    [Fact]
    public void SteadyScreensAllocateNothing()
    {
        long bytes = -1;
        play.Show(new PaintedForm((form, g) =>
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            form.DrawWindow(g, 222, 183, 0, 0, "トッピング");
            form.DrawSelectBox(g, "はい", 20, 20, Graphics.ANCHOR_LEFT, true, true, MyFormBase.Drug(Kind | 1, 0));
            form.FillCommandArea(g, true, 20, 60, 80, 16, MyFormBase.Slist(Kind | 2));
            form.DrawLRArrow(g, 20, 90, 60);
            form.AddTouchShortcut(g, 4, 150, 90, GameView.KEYID_SOFT2, false);
            bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        }));
        play.Step(80);
        Assert.Equal(0, bytes);
    }

    private PaintedForm Show(Action<Graphics> draw) => play.Show(new PaintedForm((_, g) => draw(g)));
}
