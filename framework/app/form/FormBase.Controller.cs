using Noren.Host;

namespace zanvo.vexa.form;

/// <summary>What the four round buttons of a controller stand for in a form, as keys of the keyboard.</summary>
public abstract partial class FormBase
{
    public const int JOYIDX_A = 0, JOYIDX_B = 1, JOYIDX_X = 2, JOYIDX_Y = 3, JOYIDX_END = 4;

    /// <summary>For so many frames after a hint has shown a button, the button is left to the hint.</summary>
    private const int HINT_FRAMES = 5;

    private readonly Key[] joystickKeycode_ = [Key.PadEnter, Key.Backspace, Key.M, Key.PadEnter];
    private readonly bool[] joystickAssigned_ = new bool[JOYIDX_END];
    private readonly int[] joystickCancelFrame_ = new int[JOYIDX_END];

    public Key JoystickAKeycode
    {
        get => GetJoystickKeycode(JOYIDX_A);
        set => Assign(JOYIDX_A, value);
    }

    public Key JoystickBKeycode
    {
        get => GetJoystickKeycode(JOYIDX_B);
        set => Assign(JOYIDX_B, value);
    }

    public Key JoystickXKeycode
    {
        get => GetJoystickKeycode(JOYIDX_X);
        set => Assign(JOYIDX_X, value);
    }

    public Key JoystickYKeycode
    {
        get => GetJoystickKeycode(JOYIDX_Y);
        set => Assign(JOYIDX_Y, value);
    }

    /// <summary>The key of a button; none while a hint shows the button and the form never said what it does.</summary>
    internal Key GetJoystickKeycode(int button) =>
        Joystick.AutoDisplayAssign && !joystickAssigned_[button] && IApplication.TotalFrames - joystickCancelFrame_[button] < HINT_FRAMES
            ? Key.None : joystickKeycode_[button];

    /// <summary>A hint shows the button in this frame.</summary>
    public void SetAutoCancelJoystick(int button)
    {
        if (button is >= 0 and < JOYIDX_END && Joystick.AutoDisplayAssign && !joystickAssigned_[button])
        {
            joystickCancelFrame_[button] = IApplication.TotalFrames;
        }
    }

    private void Assign(int button, Key key) => (joystickKeycode_[button], joystickAssigned_[button]) = (key, true);
}
