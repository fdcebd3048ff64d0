using Noren.Host;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Keys as a form's update sees them.</summary>
public class KeyTests
{
    private const int DOWN = Canvas.KEY_DOWN, SELECT = Canvas.KEY_SELECT;

    private static SurfaceProgram Program() => new(_ => { });

    /// <summary>Runs frames and marks those in which the question is answered with yes.</summary>
    private static string Frames(SurfaceProgram program, int count, Func<Canvas, bool> question)
    {
        string answers = "";
        program.Updating = () => answers += question(program.Canvas) ? 'x' : '.';
        program.Window.Step(count);
        program.Updating = null;
        return answers;
    }

    [Fact]
    public void A_press_is_told_once_and_then_repeats()
    {
        using var program = Program();
        program.Input.KeyDown(Key.Down);
        Assert.Equal("x.........xxx", Frames(program, 13, c => c.CheckKeyRepeat(DOWN)));
        Assert.Equal("...", Frames(program, 3, c => c.CheckKeyPulse(DOWN)));
        program.Input.KeyUp(Key.Down);
        Assert.Equal(".", Frames(program, 1, c => c.CheckKeyState(DOWN)));
        program.Input.KeyDown(Key.Down);
        Assert.Equal("x", Frames(program, 1, c => c.CheckKeyPulse(DOWN) && !c.CheckKeyPulse(DOWN)));
    }

    [Fact]
    public void Another_key_stops_the_repeat()
    {
        using var program = Program();
        program.Input.KeyDown(Key.Down);
        program.Window.Step(12);
        program.Input.KeyDown(Key.Right);
        Assert.Equal("xx..", Frames(program, 4, c => c.CheckKeyRepeat(DOWN)));
    }

    [Fact]
    public void A_press_shorter_than_a_frame_is_seen()
    {
        using var program = Program();
        program.Input.KeyDown(Key.Space);
        program.Input.KeyUp(Key.Space);
        Assert.Equal("x..", Frames(program, 3, c => c.CheckKeyState(SELECT)));
    }

    [Fact]
    public void Clicked_keys_last_a_frame_and_silent_ones_have_no_pulse()
    {
        using var program = Program();
        program.Canvas.KeyClick(SELECT);
        Assert.Equal("x.", Frames(program, 2, c => c.CheckKeyPulse(SELECT)));
        program.Canvas.KeyDown(SELECT, false);
        Assert.Equal("xx", Frames(program, 2, c => c.CheckKeyState(SELECT) && !c.CheckKeyPulse(SELECT)));
        program.Canvas.KeyUp(SELECT);
        Assert.Equal(".", Frames(program, 1, c => c.CheckKeyState(SELECT)));
    }

    [Theory]
    [InlineData(Key.Escape, "決定", "戻る", Canvas.KEY_SOFT2)]
    [InlineData(Key.Backspace, "BACK", "", Canvas.KEY_SOFT1)]
    [InlineData(Key.M, "ﾒﾆｭｰ", "戻る", Canvas.KEY_SOFT1)]
    [InlineData(Key.LeftShift, "", "", Canvas.KEY_SOFT1)]
    [InlineData(Key.LeftShift, "情報", "開始", Canvas.KEY_SOFT1)]
    [InlineData(Key.LeftShift, "戻る", "開始", Canvas.KEY_SOFT2)]
    [InlineData(Key.RightShift, "回転", "戻る", Canvas.KEY_SOFT1)]
    [InlineData(Key.RightShift, "", "戻る", Canvas.KEY_SOFT2)]
    public void Keys_press_the_soft_key_whose_caption_says_so(Key key, string left, string right, int soft)
    {
        using var program = Program();
        program.Canvas.SetSoftLabel(left, right, null, null);
        Assert.Equal("", program.Canvas.GetSoftLabelR());
        program.Canvas.UpdateSoftLabel();
        program.Input.KeyDown(key);
        Assert.Equal("x..", Frames(program, 3, c => (c.GetKeyState() & ~Canvas.KEY_B_BACK) == soft));
    }

    [Theory]
    [InlineData(-1, Canvas.KEY_RIGHT)]
    [InlineData(-1, Canvas.KEY_DOWN)]
    [InlineData(1, Canvas.KEY_UP)]
    public void The_wheel_presses_the_arrow_that_the_form_asks_for(int notches, int arrow)
    {
        using var program = Program();
        bool Asked(Canvas canvas) => canvas.CheckKeyRepeat(arrow);
        Assert.Equal(".", Frames(program, 1, Asked));
        program.Input.TurnWheel(3 * notches);
        Assert.Equal("xxx.", Frames(program, 4, Asked));
        program.Input.TurnWheel(0.6f * notches);
        Assert.Equal(".", Frames(program, 1, Asked));
        program.Input.TurnWheel(0.6f * notches);
        Assert.Equal("x.", Frames(program, 2, Asked));
    }

    [Fact]
    public void Guarded_keys_are_not_told()
    {
        using var program = Program();
        program.Canvas.SetInputGuard(100);
        program.Input.KeyDown(Key.Enter);
        Assert.Equal("..xx", Frames(program, 4, c => c.CheckKeyState(SELECT)));
    }

    [Fact]
    public void Clearing_forgets_keys_until_they_are_pressed_again()
    {
        using var program = Program();
        program.Input.KeyDown(Key.Enter);
        program.Window.Step();
        program.Canvas.ClearKeyBuffer();
        Assert.Equal("..", Frames(program, 2, c => c.CheckKeyState(SELECT)));
    }
}
