using Noren.Host;
using Xunit;
using zanvo.vexa.graphics;
using zanvo.vexa.surface;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Input whose meaning depends on the form on top.</summary>
public class FormInputTests
{
    /// <summary>A form with one touch area over the whole view.</summary>
    private sealed class AreaForm(Func<TouchOption> option) : NotingForm("area")
    {
        public const int AREA = 17, POSITION = 0x50000;

        /// <summary>How far a list is scrolled.</summary>
        public int Position { get; init; }

        public List<(int Type, int Amount)> Events { get; } = [];

        public Offscreen CreateMap() => Offscreen.CreateOffscreen((_, _) => true, null, Layout, 0, 1);

        public override int GetTouchValue(int type, int index) => type == POSITION ? Position : 0;

        public override void Draw(Graphics g) =>
            SurfaceManagerBase.CurrentSurface.AddTouchComponent(AREA, 0, 0, 240, 360, POSITION, option());

        public override void OnTouchEvent(TouchEvent e) => Events.Add((e.type, e.dy + e.pinch));

        private void Layout(out int width, out int height, out Image.Format format, out Image.Filter filterMode) =>
            (width, height, format, filterMode) = (64, 64, Image.Format.ARGB32, Image.Filter.Point);
    }

    [Theory]
    [InlineData(200, 12)]
    [InlineData(-149, -3)]
    [InlineData(45, 4)]
    public void A_scroll_bar_is_dragged_to_the_ends_of_its_list(int way, int steps)
    {
        var form = new AreaForm(() => TouchOption.Drag(0, 10).Arg(20, 5)) { Position = 3 };
        using var game = TinyGame.Begin(form);
        game.Input.MouseMove(100, 150);
        game.Input.MouseDown(MouseButton.Left);
        game.Window.Step();
        game.Input.MouseMove(100, 150 + way);
        game.Window.Step();
        Assert.Contains((TouchEvent.TYPE_GRID_DRAG, steps), form.Events);
    }

    [Fact]
    public void The_wheel_zooms_the_map_of_the_top_form()
    {
        var form = new AreaForm(() => null);
        using var game = TinyGame.Begin(form, 480, 720);
        using var map = form.CreateMap();
        game.Input.MouseMove(100, 100);
        game.Input.TurnWheel(1);
        game.Window.Step();
        game.Input.TurnWheel(-2);
        game.Window.Step(2);
        Assert.Equal([(TouchEvent.TYPE_PINCH_START, 0), (TouchEvent.TYPE_PINCH, 10), (TouchEvent.TYPE_PINCH, -20)], form.Events);
        Assert.Equal(0, Canvas.GetInstance().GetKeypadState());
    }

    /// <summary>A scroll bar over a list of 20 lines, of which 4 show.</summary>
    private sealed class BarForm() : NotingForm("list")
    {
        public int Position { get; private set; }

        public override void Draw(Graphics g)
        {
            var view = SurfaceManagerBase.CurrentSurface;
            view.SetScrollComponent(2, 1);
            view.AddTouchComponent(2, 0, 0, 10, 100, 0, null);
            view.AddTouchComponent(1, 0, 0, 10, 20, 0x40000, TouchOption.Drag(0, 10).Arg(20, 4, -1));
        }

        public override int GetTouchValue(int type, int index) => Position;

        public override void SetTouchValue(int type, int value) => Position = value;

        public override void OnTouchEvent(TouchEvent e) => Position += e.type == TouchEvent.TYPE_GRID_DRAG ? e.dy : 0;
    }

    [Fact]
    public void A_touch_on_the_ground_of_a_scroll_bar_moves_the_bar_and_drags_it()
    {
        var form = new BarForm();
        using var game = TinyGame.Begin(form);
        game.Input.MouseMove(5, 50);
        game.Input.MouseDown(MouseButton.Left);
        game.Window.Step(2);
        Assert.Equal(8, form.Position);
        game.Input.MouseMove(5, 19);
        game.Window.Step();
        Assert.Equal(5, form.Position);
    }

    [Fact]
    public void Escape_alone_ends_a_program_without_a_caption_for_it()
    {
        using var game = TinyGame.Begin(new NotingForm("form"));
        game.Window.Tap(Key.Backspace);
        Assert.Contains("update", game.Step());
        game.Window.Reply = (_, _, _) => 1;
        game.Window.Tap(Key.Escape);
        Assert.Contains("update", game.Step());
        game.Window.Reply = (_, _, _) => 0;
        game.Window.Tap(Key.Escape);
        game.Window.Step(2);
        Assert.True(game.termination_);
    }
}
