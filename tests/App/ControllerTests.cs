using Noren.Host;
using Xunit;
using zanvo.vexa.form;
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
}
