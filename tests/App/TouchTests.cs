using Noren.Host;
using Xunit;
using zanvo.vexa.surface;

namespace Noren.Tests;

/// <summary>What touch areas are told about a touch.</summary>
public class TouchTests
{
    /// <summary>Two buttons side by side, 50 wide and high.</summary>
    private static void TwoButtons(SurfaceProgram.Surface s)
    {
        s.AddTouchComponent(1, 0, 0, 50, 50, 0, null);
        s.AddTouchComponent(2, 50, 0, 50, 50, 0, null);
    }

    private static Action<SurfaceProgram.Surface> Area(TouchOption option) => s => s.AddTouchComponent(1, 0, 0, 100, 100, 0, option);

    [Fact]
    public void A_held_button_is_clicked_when_let_go()
    {
        using var program = new SurfaceProgram(TwoButtons);
        program.Press(10, 10);
        Assert.Equal("ENTER:1 DOWN:1 ON:1", program.Frame());
        Assert.True(program.View.CheckTouch(1, 0) && program.View.CheckFirstTouch(1) && !program.View.CheckTouch(2));
        Assert.Equal("ON:1", program.Frame());
        program.Release();
        Assert.Equal("CLICK:1 UP:1 LEAVE:1 LOST:1", program.Frame());
        Assert.False(program.View.IsTouch() || program.View.CheckTouch(1));
        Assert.Equal("", program.Frame());
    }

    [Fact]
    public void Quick_taps_all_count_but_not_those_of_a_stuck_frame()
    {
        using var program = new SurfaceProgram(TwoButtons);
        const string Tap = "DOWN:1 CLICK:1 UP:1 LEAVE:1 LOST:1";
        program.Press(10, 10);
        program.Frame();
        program.Release();
        program.Press(10, 10);
        program.Release();
        Assert.Equal("CLICK:1 UP:1 LEAVE:1 LOST:1", program.Frame());
        Assert.Equal(Tap, program.Frame());
        for (int i = 0; i < 5; i++)
        {
            program.Press(10, 10);
            program.Release();
        }
        Assert.Equal(Tap, program.Frame());
        Assert.Equal("", program.Frame());
    }

    /// <summary>Two motions a frame, as a quick mouse sends them; the pointer is lifted in full motion, or after a rest.</summary>
    [Theory]
    [InlineData(0, 200)]
    [InlineData(5, 0)]
    public void A_touch_keeps_its_speed_when_it_is_lifted(int rest, int speed)
    {
        using var program = new SurfaceProgram(Area(null));
        float told = 0;
        program.View.Handler = e => told = e.speedX;
        program.Press(10, 10);
        program.Frame();
        for (int x = 15; x <= 30; x += 10)
        {
            program.Input.MouseMove(x, 10);
            program.Input.MouseMove(x + 5, 10);
            program.Frame();
        }
        program.Window.Step(rest);
        program.Release();
        program.Frame();
        Assert.Equal(speed, told);
    }

    [Theory]
    [InlineData(14, "CLICK:1 UP:1 LEAVE:1 LOST:1")]
    [InlineData(15, "DRAG(15,0):1 UP:1 LEAVE:1 LOST:1")]
    public void A_click_ends_near_its_beginning(int way, string told)
    {
        using var program = new SurfaceProgram(TwoButtons);
        program.Press(10, 10);
        program.Frame();
        program.Input.MouseMove(10 + way, 10);
        program.Release();
        Assert.Equal(told, program.Frame());
    }

    [Fact]
    public void A_touch_that_slides_off_drags_no_more()
    {
        using var program = new SurfaceProgram(TwoButtons);
        program.Press(40, 10);
        program.Frame();
        program.Input.MouseMove(60, 10);
        Assert.Equal("ENTER:2 LEAVE:1 LOST:1 ON:2", program.Frame());
        program.Input.MouseMove(45, 10);
        Assert.Equal("ENTER:1 LEAVE:2 ON:1", program.Frame());
        program.Input.MouseMove(42, 10);
        Assert.Equal("MOVE:1 ON:1", program.Frame());
        program.Release();
        Assert.Equal("UP:1 LEAVE:1", program.Frame());
    }

    [Fact]
    public void A_press_and_move_within_a_frame_count_from_the_press()
    {
        using var program = new SurfaceProgram(TwoButtons);
        program.Press(10, 10);
        program.Input.MouseMove(30, 12);
        Assert.Equal("ENTER:1 DOWN:1 ON:1", program.Frame());
        program.Input.MouseMove(31, 12);
        Assert.Equal("DRAG(21,2):1 ON:1", program.Frame());
    }

    [Fact]
    public void A_drag_that_leaves_within_a_frame_has_gone_down_where_it_began()
    {
        using var program = new SurfaceProgram(TwoButtons);
        program.Press(10, 10);
        program.Input.MouseMove(60, 10);
        Assert.Equal("ENTER:1 DOWN:1 ON:1", program.Frame());
        Assert.Equal("ENTER:2 LEAVE:1 LOST:1 ON:2", program.Frame());
    }

    [Fact]
    public void An_area_that_is_not_drawn_again_is_told_that_it_is_gone()
    {
        using var program = new SurfaceProgram(TwoButtons);
        program.Press(10, 10);
        program.Frame();
        program.View.Drawing = _ => { };
        program.Frame();
        Assert.Equal("CANCEL:1", program.Frame());
        Assert.Equal("", program.Frame());
    }

    [Fact]
    public void Priority_decides_then_the_order_of_drawing()
    {
        int low = 0, high = 0;
        using var program = new SurfaceProgram(
            s =>
            {
                s.AddTouchComponent(1, 0, 0, 50, 50, 0, TouchOption.Create(high));
                s.AddTouchComponent(2, 0, 0, 50, 50, 0, TouchOption.Create(low));
            },
            s =>
            {
                s.SetSize(240, 360);
                s.AddTouchComponent(3, 0, 0, 50, 50, 0, TouchOption.Create(low));
            });

        string Clicked()
        {
            program.Frame();
            program.Press(10, 10);
            program.Release();
            return string.Join(' ', program.Frame().Split(' ').Where(e => e.StartsWith("CLICK")));
        }

        Assert.Equal("CLICK:3", Clicked());
        low = TouchOption.FLAG_THROUGH;
        Assert.Equal("CLICK:3 CLICK:2 CLICK:1", Clicked());
        (low, high) = (0, TouchOption.FLAG_TOP_PRIORITY);
        Assert.Equal("CLICK:1", Clicked());
        low = TouchOption.FLAG_MAX_PRIORITY;
        Assert.Equal("CLICK:1", Clicked());
    }

    [Fact]
    public void A_denied_flag_does_not_count_but_a_denied_priority_does()
    {
        var option = new TouchOption().Flag(TouchOption.FLAG_THROUGH | TouchOption.FLAG_TOP_PRIORITY).DenyFlag(-1);
        Assert.False(option.Check(TouchOption.FLAG_THROUGH));
        Assert.Equal(3, new TouchComponent { option = option }.GetPriority());
    }

    [Fact]
    public void Same_kind_areas_share_a_slide_and_others_do_not()
    {
        using var program = new SurfaceProgram(s =>
        {
            s.AddTouchComponent(1, 0, 0, 50, 50, 0, null);
            s.AddTouchComponent(1, 50, 0, 50, 50, 7, TouchOption.Create(TouchOption.FLAG_SAME_ID));
            s.AddTouchComponent(2, 100, 0, 50, 50, 0, TouchOption.Create(TouchOption.FLAG_SAME_ID));
        });
        program.Press(10, 10);
        program.Frame();
        program.Input.MouseMove(60, 10);
        Assert.Equal("ENTER:1 LEAVE:1 LOST:1 ON:1", program.Frame());
        program.Input.MouseMove(110, 10);
        Assert.Equal("LEAVE:1", program.Frame());
    }

    [Fact]
    public void Callbacks_take_events_and_cancelled_areas_swallow_them()
    {
        var types = new List<int>();
        var option = new TouchOption().OnTouchEvent(e => types.Add(e.type));
        using var program = new SurfaceProgram(Area(option));
        program.Press(10, 10);
        program.Release();
        Assert.Equal("", program.Frame());
        Assert.Contains(TouchEvent.TYPE_CLICK, types);

        types.Clear();
        option.Flag(TouchOption.FLAG_CANCEL_TOUCH);
        program.Press(10, 10);
        program.Release();
        Assert.Equal("", program.Frame());
        Assert.Empty(types);
    }

    [Fact]
    public void Grid_drags_report_whole_steps_since_the_last()
    {
        using var program = new SurfaceProgram(s => s.AddTouchComponent(1, 0, 0, 200, 200, 0, TouchOption.Drag(0, 10)));
        program.Press(50, 50);
        program.Frame();
        program.Input.MouseMove(50, 75);
        Assert.Equal("GRID_DRAG(0,2):1 ON:1", program.Frame());
        program.Input.MouseMove(50, 81);
        Assert.Equal("GRID_DRAG(0,1):1 ON:1", program.Frame());
    }

    [Theory]
    [InlineData(5, 5, "CELL_DRAG:1")]
    [InlineData(95, 55, "CELL_DRAG(4,1):1")]
    public void Cell_drags_report_the_cell(int x, int y, string told)
    {
        using var program = new SurfaceProgram(s => s.AddTouchComponent(1, 0, 0, 100, 100, 0, TouchOption.Drag(0, 0, 100, 100, 5, 2)));
        program.Press(50, 50);
        program.Frame();
        program.Input.MouseMove(x, y);
        Assert.Equal(told + " ON:1", program.Frame());
    }

    [Fact]
    public void Clearing_ends_a_touch_until_it_comes_down_again()
    {
        using var program = new SurfaceProgram(TwoButtons);
        program.Press(10, 10);
        program.Frame();
        program.Canvas.ClearKeyBuffer();
        program.Input.MouseMove(20, 10);
        Assert.Equal("LEAVE:1 LOST:1", program.Frame());
        program.Release();
        Assert.Equal("", program.Frame());
        program.Press(10, 10);
        Assert.Equal("ENTER:1 DOWN:1 ON:1", program.Frame());
    }

    [Fact]
    public void A_touch_whose_handler_fails_is_not_told_again()
    {
        using var program = new SurfaceProgram(TwoButtons);
        program.View.Handler = _ => throw new InvalidOperationException();
        program.Press(10, 10);
        program.Release();
        program.Canvas.Update();
        Assert.Throws<InvalidOperationException>(program.DoEvents);
        program.View.Handler = null;
        program.Events.Clear();
        program.DoEvents();
        Assert.Empty(program.Events);
    }

    [Fact]
    public void A_touch_that_a_handler_causes_is_told_in_the_next_frame()
    {
        using var program = new SurfaceProgram(TwoButtons);
        program.View.Handler = e =>
        {
            if (e is { type: TouchEvent.TYPE_CLICK, component.id: 1 })
            {
                program.Press(60, 10);
                program.Canvas.Update();
            }
        };
        program.Press(10, 10);
        program.Frame();
        program.Release();
        program.Frame();
        Assert.StartsWith("ENTER:2 DOWN:2", program.Frame());
    }

    [Fact]
    public void A_second_finger_ends_the_touch_and_pinches()
    {
        using var program = new SurfaceProgram(TwoButtons);
        program.Input.Touch(new Finger(70, 10, 10, FingerPhase.Began));
        program.Frame();
        program.Input.Touch(new Finger(71, 20, 10, FingerPhase.Began));
        Assert.Equal("LEAVE:1 LOST:1", program.Frame());
        program.Input.Touch(new Finger(71, 45, 10, FingerPhase.Moved));
        Assert.Equal("PINCH_START:1 PINCH25:1", program.Frame());
        program.Input.Touch(new Finger(70, 10, 10, FingerPhase.Ended));
        program.Frame();
        program.Input.Touch(new Finger(71, 60, 10, FingerPhase.Ended));
        Assert.Equal("", program.Frame());
    }

    [Fact]
    public void After_a_pinch_the_finger_that_stays_touches_nothing()
    {
        using var program = new SurfaceProgram(TwoButtons);
        program.Input.Touch(new Finger(70, 10, 10, FingerPhase.Began));
        program.Input.Touch(new Finger(71, 20, 10, FingerPhase.Began));
        program.Frame();
        program.Input.Touch(new Finger(71, 20, 10, FingerPhase.Ended));
        program.Frame();
        program.Input.Touch(new Finger(70, 12, 10, FingerPhase.Moved));
        Assert.Equal("", program.Frame());
        program.Input.Touch(new Finger(70, 12, 10, FingerPhase.Ended));
        Assert.Equal("", program.Frame());
    }

    [Fact]
    public void The_right_button_touches_only_areas_that_want_it()
    {
        using var program = new SurfaceProgram(s =>
        {
            s.AddTouchComponent(1, 0, 0, 20, 20, 0, null);
            s.AddTouchComponent(2, 20, 0, 20, 20, 0, TouchOption.Create(TouchOption.FLAG_RIGHT_CLICK));
        });
        foreach (var (x, told) in new[] { (10, ""), (30, "CLICK:2 UP:2 LEAVE:2 LOST:2") })
        {
            program.Input.MouseMove(x, 10);
            program.Input.MouseDown(MouseButton.Right);
            program.Frame();
            program.Input.MouseUp(MouseButton.Right);
            Assert.Equal(told, program.Frame());
        }
    }

    [Fact]
    public void Areas_are_in_units_of_the_scaled_and_moved_surface()
    {
        using var program = new SurfaceProgram(s =>
        {
            s.SetLocation(20, 30);
            s.SetScaleRatio(200);
            s.AddTouchComponent(1, 10, 10, 10, 10, 0, null);
        });
        program.Press(39, 50);
        Assert.Equal("", program.Frame());
        program.Release();
        program.Frame();
        program.Press(40, 50);
        Assert.Equal("ENTER:1 DOWN:1 ON:1", program.Frame());
        Assert.Equal((10, 10), (program.View.lastTouchX, program.View.lastTouchY));
    }

    [Fact]
    public void No_area_is_registered_outside_of_drawing()
    {
        using var program = new SurfaceProgram(TwoButtons);
        Assert.Null(program.View.AddTouchComponent(3, 0, 0, 10, 10, 0, null));
        Assert.Equal(2, program.View.GetComponentLength());
    }

    [Theory]
    [InlineData(-1, -1)]
    [InlineData(1, -1)]
    [InlineData(-1, 5)]
    public void Keys_hold_id_and_value(int id, int value)
    {
        long key = TouchComponent.GetKey(id, value);
        Assert.Equal((id, value), (TouchComponent.GetId(key), TouchComponent.GetValue(key)));
    }

    [Fact]
    public void A_dragging_frame_allocates_nothing()
    {
        using var program = new SurfaceProgram(s =>
        {
            for (int i = 0; i < 20; i++)
            {
                s.AddTouchComponent(i, 0, i * 10, 100, 10, i, TouchOption.Create([i, 2, 3], TouchOption.FLAG_CANCEL_TOUCH).Margin(1, 2, 3, 4));
            }
        });
        IProgram frame = program;
        program.Press(10, 10);
        program.Frame();

        long Bytes()
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            frame.Update();
            frame.Repaint();
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }

        program.Input.MouseMove(15, 11);
        Bytes();
        program.Input.MouseMove(20, 12);
        Assert.Equal(0, Bytes());
    }
}
