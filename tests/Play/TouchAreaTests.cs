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

    /// <summary>What a tap sets, and how often it presses the select key.</summary>
    [Theory]
    [InlineData(GameView.ID_TITLEMENU, 3, GameView.VALUE_SELMENU, 3, 1)]
    [InlineData(GameView.ID_MAINMENU, Kind + 4, Kind, 4, 1)]
    [InlineData(GameView.ID_RECT, Kind + 5, Kind, 5, 1)]
    [InlineData(GameView.ID_SET_AND_CLICK, Kind + 6, Kind, 6, 1)]
    [InlineData(GameView.ID_KEYUP, 0, Kind, 0, 1)]
    [InlineData(GameView.ID_OVER, Kind + 7, Kind, 7, 0)]
    [InlineData(GameView.ID_ARROW_UD, Kind + 8, Kind, 8, 0)]
    public void ATapSetsAndPressesWhatTheKindIsFor(int id, int value, int kind, int set, int selects)
    {
        var form = Show(g => View.AddTouch(g, id, 60, 100, 60, 30, value));
        play.Tap(90, 115);
        play.Step();
        Assert.Equal((set, selects), (form.Values.GetValueOrDefault(kind), form.Selects));
    }

    [Fact]
    public void TouchValuesJoinAKindAndAnIndex()
    {
        Assert.Equal((GameView.VALUE_SELMENU | 5, GameView.VALUE_SELMENU | 5), (GameView.Join(3, 5), GameView.Join(GameView.VALUE_SELMENU, 5)));
        Assert.Equal([true, true, false, false], new[] { 17, 150, 200, 16 }.Select(GameView.IsCameraId));
    }

    /// <summary>One more key stands in the middle; with two all become narrower.</summary>
    [Theory]
    [InlineData("左", "右", null, "四", new[] { 42, 120, 197 }, new[] { 0, 3, 1 })]
    [InlineData("左", "右", "三", "四", new[] { 34, 91, 148, 205 }, new[] { 0, 2, 3, 1 })]
    public void UpToFourSoftKeysArePressed(string left, string right, string third, string fourth, int[] middles, int[] keys)
    {
        var pressed = new List<int>();
        var form = Show(_ =>
        {
            for (int key = 0; key < 4; key++)
            {
                if (Canvas.GetInstance().CheckKeyPulse(Canvas.KEY_SOFT1 << key))
                {
                    pressed.Add(key);
                }
            }
        });
        form.SetSoftLabel(left, right, third, fourth);
        play.Step(3);
        Array.ForEach(middles, middle => play.Tap(middle, 335));
        Assert.Equal(keys, pressed.Distinct());
    }

    /// <summary>Captions that a form pushes hold until it pops them, or until its next update.</summary>
    [Fact]
    public void PushedCaptionsComeBack()
    {
        var form = Show(_ => { });
        form.SetSoftLabel(1, 2);
        form.PushSoftLabel(3, 4);
        form.PushSoftLabel(5, 6);
        form.PopSoftLabel();
        Assert.Equal((3, 4), (form.leftSoftLabelCode_, form.rightSoftLabelCode_));
        play.Step(3);
        form.PopSoftLabel();
        Assert.Equal((3, 4), (form.leftSoftLabelCode_, form.rightSoftLabelCode_));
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
