using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>The keyboard and the wheel, which press the same keys as touches do.</summary>
public sealed partial class Canvas
{
    /// <summary>Keys of the keyboard whose meaning depends on the captions and the form; no key has these bits.</summary>
    private const int BACK_KEY = 1 << 14, MENU_KEY = 1 << 15;

    /// <summary>Lists stop a few lines after the wheel does.</summary>
    private const float NOTCHES_MAX = 5;

    /// <summary>What the keys stand for. The shift keys are soft keys, as they lie below the captions.</summary>
    private static readonly (Key Key, int Stands)[] KEYBOARD =
    [
        (Key.D0, KEY_0), (Key.D1, KEY_1), (Key.D2, KEY_2), (Key.D3, KEY_3), (Key.D4, KEY_4),
        (Key.D5, KEY_5), (Key.D6, KEY_6), (Key.D7, KEY_7), (Key.D8, KEY_8), (Key.D9, KEY_9),
        (Key.Pad0, KEY_0), (Key.Pad1, KEY_1), (Key.Pad2, KEY_2), (Key.Pad3, KEY_3), (Key.Pad4, KEY_4),
        (Key.Pad5, KEY_5), (Key.Pad6, KEY_6), (Key.Pad7, KEY_7), (Key.Pad8, KEY_8), (Key.Pad9, KEY_9),
        (Key.PadMultiply, KEY_ASTERISK), (Key.PadDivide, KEY_POUND),
        (Key.Up, KEY_UP), (Key.W, KEY_UP), (Key.Down, KEY_DOWN), (Key.S, KEY_DOWN),
        (Key.Left, KEY_LEFT), (Key.A, KEY_LEFT), (Key.Right, KEY_RIGHT), (Key.D, KEY_RIGHT),
        (Key.Enter, KEY_SELECT), (Key.Space, KEY_SELECT), (Key.PadEnter, KEY_SELECT),
        (Key.LeftShift, KEY_SOFT1), (Key.RightShift, KEY_SOFT2),
        (Key.Z, KEY_SOFT3), (Key.C, KEY_SOFT4), (Key.F12, KEY_SOFT4),
        (Key.Tab, KEY_USER1), (Key.B, KEY_USER2), (Key.R, KEY_USER3),
        (Key.Escape, BACK_KEY), (Key.Backspace, BACK_KEY | KEY_B_BACK), (Key.M, MENU_KEY),
    ];

    /// <summary>What the keyboard, the wheel and the controller held at the last decision, and whose keys they were.</summary>
    private int keyboard_;
    private Keypad focus_;

    /// <summary>Keys that the keyboard doesn't press, a bit for each id.</summary>
    private int disableKeyBits_;

    /// <summary>Notches of the wheel that haven't pressed an arrow yet.</summary>
    private float wheel_;

    /// <summary>Somebody asked for the up or down key since the last decision, so the wheel scrolls up and down.</summary>
    private bool vertical_;

    private InputDevices lastInputDevice_;

    /// <summary>Where the mouse was at the last decision.</summary>
    private (float X, float Y) lastMouse_;

    public enum InputDevices
    {
        Unknown,
        Touch,
        Keyboard,
        Mouse,
        Joystick,
    }

    /// <summary>What the player used last.</summary>
    public InputDevices GetCurrentInputDevice() => lastInputDevice_;

    public void SetDisableKeyBits(int keyBits) => disableKeyBits_ = keyBits;

    /// <summary>Makes all presses since the last call this frame's state of the keys.</summary>
    public void DecideKeyState()
    {
        int typed = ReadKeyboard(), steered = ReadController();
        NoteDevice(typed != 0, Array.Exists(joystickPress, static frames => frames > 0));
        int held = typed | steered | ReadWheel() | (backClick_ ? BACK_KEY : 0);
        int pressed = held & ~keyboard_;
        // A key that goes down in one window and up in the next mustn't stay down in the first.
        (focus_ ?? keypad_).KeyUp(keyboard_ & ~held);
        focus_ = GetFocusKeypad();
        focus_.KeyUp(keyboard_ & ~held);
        keyboard_ = held;
        PressKeys(pressed & ~typed | MeantByShift(pressed & typed));
        CurrentKeypad.DecideKeyState();
        vertical_ = false;
    }

    private int ReadKeyboard()
    {
        int held = 0;
        foreach (var (key, stands) in KEYBOARD)
        {
            held |= Machine.Input.Held(key) ? stands : 0;
        }
        return held & ~disableKeyBits_;
    }

    /// <summary>Where one soft key leads back or is empty, both shift keys press the other: that is the one on which "Shift" can be read.</summary>
    private int MeantByShift(int pressed)
    {
        const int BOTH = KEY_SOFT1 | KEY_SOFT2;
        int key = pressed & BOTH, other = key ^ BOTH;
        return key is not (KEY_SOFT1 or KEY_SOFT2) || DoesMore(key) || !DoesMore(other) ? pressed : pressed ^ BOTH;

        bool DoesMore(int soft) => !string.IsNullOrEmpty(showSoftLabel_[soft == KEY_SOFT1 ? 0 : 1]) && soft != GetShowBackSoftKey();
    }

    private void NoteDevice(bool typed, bool steered)
    {
        var input = Machine.Input;
        bool moved = lastMouse_ != (input.MouseX, input.MouseY);
        lastMouse_ = (input.MouseX, input.MouseY);
        lastInputDevice_ = steered ? InputDevices.Joystick
            : input.Fingers.Length > 0 ? InputDevices.Touch
            : moved || input.MouseHeld(MouseButton.Left) || input.MouseHeld(MouseButton.Right) ? InputDevices.Mouse
            : typed ? InputDevices.Keyboard : lastInputDevice_;
    }

    /// <summary>What a key of the keyboard stands for.</summary>
    private static int GetMeaning(Key code)
    {
        foreach (var (key, stands) in KEYBOARD)
        {
            if (key == code)
            {
                return stands;
            }
        }
        return 0;
    }

    /// <summary>Every notch presses an arrow, one a frame. A fast turn leaves some over for the next frames.</summary>
    private void TurnWheel(float notches)
    {
        wheel_ = wheel_ * notches < 0 ? 0 : wheel_;
        wheel_ = Math.Clamp(wheel_ + notches, -NOTCHES_MAX, NOTCHES_MAX);
    }

    private int ReadWheel()
    {
        int notch = Math.Sign((int)wheel_);
        wheel_ -= notch;
        Keypad.InvalidKeyRepeat = notch != 0;
        int orientation = surfaceManager_?.GetSurfaceList() is [var first, ..] ? first.GetMouseWheelOrientation() : 0;
        bool vertical = orientation == 0 ? vertical_ : orientation == 1;
        return notch == 0 ? 0 : notch > 0 ? vertical ? KEY_UP : KEY_LEFT : vertical ? KEY_DOWN : KEY_RIGHT;
    }

    private void PressKeys(int pressed)
    {
        int keys = pressed & ~(BACK_KEY | MENU_KEY);
        keys |= (pressed & MENU_KEY) != 0 ? FindSoftKey(menuSoftLabels_) : 0;
        bool goesBack = (pressed & BACK_KEY) != 0;
        int back = goesBack ? FindSoftKey(backSoftLabels_) : 0;
        if ((keys | back) != 0)
        {
            KeyDown(keys | back, true, true);
        }
        if (goesBack)
        {
            GetFocusKeypad().PressBack();
        }
        // A click beside everything mustn't end the game.
        if (goesBack && back == 0 && !backClick_ && !CheckInputGuard())
        {
            // Only the key that nobody presses by accident may end the program.
            FormManagerBase.GetInstance()?.ProcessBackKey((pressed & KEY_B_BACK) == 0);
        }
    }
}
