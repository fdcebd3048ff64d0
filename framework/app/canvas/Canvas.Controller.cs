using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>
/// Game controllers. Their buttons press the keys that forms ask for, when they are let go; the directions while they are held.
/// Who wants to know the buttons themselves asks for their own keys.
/// </summary>
public sealed partial class Canvas
{
    public const int KEY_GAMEPAD1 = 1 << 12, KEY_GAMEPAD2 = 1 << 13, KEY_GAMEPAD = KEY_GAMEPAD1 | KEY_GAMEPAD2;

    public const int KEY_A = KEY_GAMEPAD1 | 1, KEY_B = KEY_GAMEPAD1 | 2, KEY_X = KEY_GAMEPAD1 | 4, KEY_Y = KEY_GAMEPAD1 | 8,
        KEY_L = KEY_GAMEPAD1 | 16, KEY_R = KEY_GAMEPAD1 | 32, KEY_ZL = KEY_GAMEPAD1 | 64, KEY_ZR = KEY_GAMEPAD1 | 128,
        KEY_PLUS = KEY_GAMEPAD1 | 256, KEY_MINUS = KEY_GAMEPAD1 | 512, KEY_LSTICK_LEFT = KEY_GAMEPAD2 | 1, KEY_LSTICK_RIGHT = KEY_GAMEPAD2 | 2,
        KEY_LSTICK_UP = KEY_GAMEPAD2 | 4, KEY_LSTICK_DOWN = KEY_GAMEPAD2 | 8;

    /// <summary>How far the stick is pushed before it counts.</summary>
    private const float STICK_MIN = 0.5f;

    /// <summary>The buttons with their own keys, in the order of their numbers. Numbers without a button have no key.</summary>
    private static readonly (PadButton Button, int Key)[] BUTTONS =
    [
        (PadButton.South, KEY_A), (PadButton.East, KEY_B), (PadButton.North, KEY_X), (PadButton.West, KEY_Y),
        (PadButton.LeftStick, 0), (PadButton.RightStick, 0), (PadButton.LeftShoulder, KEY_L), (PadButton.RightShoulder, KEY_R),
        (PadButton.LeftTrigger, KEY_ZL), (PadButton.RightTrigger, KEY_ZR), (PadButton.Start, KEY_PLUS), (PadButton.Back, KEY_MINUS),
        (PadButton.Left, 0), (PadButton.Up, 0), (PadButton.Right, 0), (PadButton.Down, 0),
    ];

    /// <summary>The stick's directions follow the buttons.</summary>
    private static readonly int[] STICKS = [KEY_LSTICK_LEFT, KEY_LSTICK_UP, KEY_LSTICK_RIGHT, KEY_LSTICK_DOWN];

    /// <summary>Frames that each button has been held, and those that were let go in this frame.</summary>
    private readonly int[] joystickPress = new int[BUTTONS.Length + STICKS.Length];
    private readonly bool[] joystickUp = new bool[BUTTONS.Length + STICKS.Length];

    /// <summary>The button is held.</summary>
    public bool GetJoystickPress(int index) => joystickPress[index] > 0;

    /// <summary>The button was pressed in this frame, or repeats.</summary>
    public bool GetJoystickDown(int index) => joystickPress[index] is 1 || joystickPress[index] > keyRepeatInterval_;

    /// <summary>The button was let go in this frame.</summary>
    public bool GetJoystickUp(int index) => joystickUp[index];

    /// <summary>The number of the button with this key, or -1.</summary>
    public static int GetJoystickIndex(int key)
    {
        for (int i = 0; i < BUTTONS.Length + STICKS.Length; i++)
        {
            if ((key & KEY_GAMEPAD) != 0 && key == (i < BUTTONS.Length ? BUTTONS[i].Key : STICKS[i - BUTTONS.Length]))
            {
                return i;
            }
        }
        return -1;
    }

    /// <summary>The triggers have soft keys for their keys, which a keyboard has too.</summary>
    private static int ToKey(int key) => key switch
    {
        KEY_ZL => KEY_SOFT3,
        KEY_ZR => KEY_SOFT4,
        _ => key,
    };

    private static bool IsController(int key) => (key & KEY_GAMEPAD) != 0 && ToKey(key) == key;

    /// <summary>Reads the buttons and answers the keys that they press.</summary>
    private int ReadController()
    {
        var (x, y) = Machine.Input.Stick;
        Span<bool> sticks = [x < -STICK_MIN, y < -STICK_MIN, x > STICK_MIN, y > STICK_MIN];
        for (int i = 0; i < joystickPress.Length; i++)
        {
            bool held = i < BUTTONS.Length ? Machine.Input.Held(BUTTONS[i].Button) : sticks[i - BUTTONS.Length];
            joystickUp[i] = !held && joystickPress[i] > 0;
            joystickPress[i] = held ? joystickPress[i] + 1 : 0;
        }
        return ReadDirections() | ReadButtons();
    }

    private int ReadDirections()
    {
        int keys = 0;
        for (int i = 0; i < STICKS.Length; i++)
        {
            // Left, up, right, down: the buttons, the stick and the keys are in the same order.
            bool held = joystickPress[BUTTONS.Length - STICKS.Length + i] > 0 || joystickPress[BUTTONS.Length + i] > 0;
            keys |= held ? KEY_LEFT << i : 0;
        }
        return keys;
    }

    /// <summary>The first four buttons press what the top form wants them to.</summary>
    private int ReadButtons()
    {
        var form = FormManagerBase.GetInstance()?.GetTopForm();
        int keys = 0;
        for (int i = 0; i < FormBase.JOYIDX_END; i++)
        {
            keys |= joystickUp[i] && form != null ? GetMeaning(form.GetJoystickKeycode(i)) : 0;
        }
        keys |= GetJoystickUp(GetJoystickIndex(KEY_L)) ? KEY_SOFT1 : 0;
        keys |= GetJoystickUp(GetJoystickIndex(KEY_R)) ? KEY_SOFT2 : 0;
        keys |= GetJoystickUp(GetJoystickIndex(KEY_ZL)) ? KEY_SOFT3 : 0;
        return keys | (GetJoystickUp(GetJoystickIndex(KEY_ZR)) ? KEY_SOFT4 : 0);
    }
}
