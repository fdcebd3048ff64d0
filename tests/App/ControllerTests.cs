using Noren.Host;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Playing with a controller.</summary>
public class ControllerTests
{
    [Theory]
    [InlineData(PadButton.South, Canvas.KEY_SELECT)]
    [InlineData(PadButton.LeftShoulder, Canvas.KEY_SOFT1)]
    [InlineData(PadButton.RightTrigger, Canvas.KEY_SOFT4)]
    public void Buttons_press_their_keys_when_they_are_let_go(PadButton button, int key)
    {
        int presses = 0;
        var form = new NotingForm("form") { Updating = () => (presses += Canvas.GetInstance().CheckKeyPulse(key) ? 1 : 0) >= 0 };
        using var game = TinyGame.Begin(form);
        game.Input.SetPad(button, true);
        game.Step(3);
        Assert.Equal(0, presses);
        game.Input.SetPad(button, false);
        game.Step(3);
        Assert.Equal(1, presses);
    }

    [Fact]
    public void Directions_repeat_and_the_button_for_back_closes_a_window()
    {
        string answers = "";
        var form = new NotingForm("form") { Updating = () => (answers += Canvas.GetInstance().CheckKeyRepeat(Canvas.KEY_DOWN) ? 'x' : '.') != "" };
        using var game = TinyGame.Begin(form);
        answers = "";
        game.Input.SetPad(PadButton.Down, true);
        game.Step(12);
        Assert.Equal("x.........xx", answers);
        game.Input.SetPad(PadButton.Down, false);

        game.Stack.Push(new NotingWindow("window"));
        for (int i = 0; i < 2; i++)
        {
            game.Input.SetPad(PadButton.East, true);
            game.Step();
            game.Input.SetPad(PadButton.East, false);
            game.Step(2);
            Assert.Same(form, game.Stack.GetTopForm());
        }
    }

    [Fact]
    public void A_form_says_what_the_buttons_do()
    {
        int menus = 0;
        var form = new NotingForm("form") { Updating = () => (menus += Canvas.GetInstance().CheckKeyPulse(Canvas.KEY_5) ? 1 : 0) >= 0 };
        form.JoystickYKeycode = Key.D5;
        using var game = TinyGame.Begin(form);
        game.Input.SetPad(PadButton.West, true);
        game.Step();
        Assert.True(Joystick.CheckKeyState(Joystick.Buttons.Y));
        Assert.True(Joystick.IsShown());
        game.Input.SetPad(PadButton.West, false);
        game.Step(2);
        Assert.Equal(1, menus);
    }

    /// <summary>Where the letters are in each other's places, "yes" is the right button and "back" the lower one.</summary>
    [Theory]
    [InlineData(PadMarks.Letters, "yes", "back")]
    [InlineData(PadMarks.Shapes, "yes", "back")]
    [InlineData(PadMarks.SwappedLetters, "back", "yes")]
    public void The_makers_of_the_controller_say_which_button_means_yes(PadMarks marks, string lower, string right)
    {
        string told = "";
        var window = new NotingWindow("window") { Updating = () => (told += Canvas.GetInstance().CheckKeyPulse(Canvas.KEY_SELECT) ? "yes" : "") != null };
        using var game = TinyGame.Begin(new NotingForm("form"));
        game.Input.PadMarks = marks;
        Assert.Equal((lower, right), (Press(PadButton.South), Press(PadButton.East)));

        string Press(PadButton button)
        {
            told = "";
            game.Stack.Push(window);
            game.Step(2);
            game.Input.SetPad(button, true);
            game.Step(2);
            game.Input.SetPad(button, false);
            game.Step(3);
            string answer = game.Stack.GetTopForm() == window ? told : "back";
            game.Stack.Pop(window);
            game.Step(2);
            return answer;
        }
    }

    [Fact]
    public void A_press_that_began_on_one_screen_does_nothing_on_the_next()
    {
        int presses = 0;
        using var game = TinyGame.Begin(new NotingForm("form"));
        game.Input.SetPad(PadButton.South, true);
        game.Step(2);
        game.Stack.Push(new NotingForm("next") { Updating = () => (presses += Canvas.GetInstance().CheckKeyPulse(Canvas.KEY_SELECT) ? 1 : 0) >= 0 });
        game.Step(2);
        game.Input.SetPad(PadButton.South, false);
        game.Step(3);
        Assert.Equal(0, presses);
    }

    [Fact]
    public void Both_sticks_tell_how_far_they_are_pushed()
    {
        using var game = TinyGame.Begin(new NotingForm("form"));
        game.Input.Stick = (-0.3f, 0.8f);
        game.Input.RightStick = (1, -0.6f);
        game.Step(3);
        var canvas = Canvas.GetInstance();
        Assert.Equal((-0.3f, 0f, 0.8f), (canvas.GetJoystickAnalog(16, false), canvas.GetJoystickAnalog(16, true), canvas.GetJoystickAnalog(17, true)));
        Assert.True(canvas.CheckKeyState(Canvas.KEY_RSTICK_RIGHT) && canvas.CheckKeyState(Canvas.KEY_RSTICK_UP) && !canvas.CheckKeyState(Canvas.KEY_LSTICK_LEFT));
        Assert.True(canvas.GetJoystickHoldDown(22, 3) && !canvas.GetJoystickHoldDown(22, 4));
        canvas.InvalidJoystick = true;
        Assert.False(canvas.CheckKeyState(Canvas.KEY_RSTICK_RIGHT));
    }
}
