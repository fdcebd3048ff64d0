using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>
/// Game controllers. Their buttons press the keys that forms ask for, when they are let go; the directions while they are held.
/// Who wants to know the buttons themselves asks for their own keys. Buttons are counted by their places, whatever is printed on them.
/// </summary>
public sealed partial class Canvas
{
    public const int KEY_GAMEPAD1 = 1 << 12, KEY_GAMEPAD2 = 1 << 13, KEY_GAMEPAD = KEY_GAMEPAD1 | KEY_GAMEPAD2;

    public const int KEY_A = KEY_GAMEPAD1 | 1, KEY_B = KEY_GAMEPAD1 | 2, KEY_X = KEY_GAMEPAD1 | 4, KEY_Y = KEY_GAMEPAD1 | 8,
        KEY_L = KEY_GAMEPAD1 | 16, KEY_R = KEY_GAMEPAD1 | 32, KEY_ZL = KEY_GAMEPAD1 | 64, KEY_ZR = KEY_GAMEPAD1 | 128,
        KEY_PLUS = KEY_GAMEPAD1 | 256, KEY_MINUS = KEY_GAMEPAD1 | 512, KEY_LSTICK_LEFT = KEY_GAMEPAD2 | 1, KEY_LSTICK_RIGHT = KEY_GAMEPAD2 | 2,
        KEY_LSTICK_UP = KEY_GAMEPAD2 | 4, KEY_LSTICK_DOWN = KEY_GAMEPAD2 | 8, KEY_RSTICK_LEFT = KEY_GAMEPAD2 | 16, KEY_RSTICK_RIGHT = KEY_GAMEPAD2 | 32,
        KEY_RSTICK_UP = KEY_GAMEPAD2 | 64, KEY_RSTICK_DOWN = KEY_GAMEPAD2 | 128;

    /// <summary>The lower, right, upper and left button, those at the edge, and where the directions begin.</summary>
    public const int JOYSTICK_INDEX_A = 0, JOYSTICK_INDEX_B = 1, JOYSTICK_INDEX_X = 2, JOYSTICK_INDEX_Y = 3, JOYSTICK_INDEX_L = 6, JOYSTICK_INDEX_R = 7,
        JOYSTICK_INDEX_ZL = 8, JOYSTICK_INDEX_ZR = 9, JOYSTICK_INDEX_Plus = 10, JOYSTICK_INDEX_Minus = 11, JOYSTICK_INDEX_Left = 12,
        JOYSTICK_INDEX_StickLLeft = 16, JOYSTICK_INDEX_StickRLeft = 20, JOYSTICK_INDEX_MAX = 24;

    /// <summary>How far a stick is pushed before it counts.</summary>
    private const float STICK_MIN = 0.5f;

    /// <summary>The buttons with their own keys, in the order of their numbers. Numbers without a button have no key.</summary>
    private static readonly (PadButton Button, int Key)[] BUTTONS =
    [
        (PadButton.South, KEY_A), (PadButton.East, KEY_B), (PadButton.North, KEY_X), (PadButton.West, KEY_Y),
        (PadButton.LeftStick, 0), (PadButton.RightStick, 0), (PadButton.LeftShoulder, KEY_L), (PadButton.RightShoulder, KEY_R),
        (PadButton.LeftTrigger, KEY_ZL), (PadButton.RightTrigger, KEY_ZR), (PadButton.Start, KEY_PLUS), (PadButton.Back, KEY_MINUS),
        (PadButton.Left, 0), (PadButton.Up, 0), (PadButton.Right, 0), (PadButton.Down, 0),
    ];

    /// <summary>The sticks' directions follow the buttons.</summary>
    private static readonly int[] STICKS =
        [KEY_LSTICK_LEFT, KEY_LSTICK_UP, KEY_LSTICK_RIGHT, KEY_LSTICK_DOWN, KEY_RSTICK_LEFT, KEY_RSTICK_UP, KEY_RSTICK_RIGHT, KEY_RSTICK_DOWN];

    /// <summary>Frames that each button has been held, and those that were let go in this frame.</summary>
    private readonly int[] joystickPress = new int[JOYSTICK_INDEX_MAX];
    private readonly bool[] joystickUp = new bool[JOYSTICK_INDEX_MAX];

    /// <summary>The form on which each of the four buttons went down: it means nothing to the next one.</summary>
    private readonly FormBase[] pressedForms_ = new FormBase[FormBase.JOYIDX_END];

    private bool? joystickKeyReverse_;

    /// <summary>Nobody is told of buttons.</summary>
    public bool InvalidJoystick { get; set; }

    /// <summary>The button is held.</summary>
    public bool GetJoystickPress(int index) => !InvalidJoystick && joystickPress[index] > 0;

    /// <summary>The button was pressed in this frame, or repeats.</summary>
    public bool GetJoystickDown(int index) => !InvalidJoystick && (joystickPress[index] is 1 || joystickPress[index] > keyRepeatInterval_);

    /// <summary>The button was let go in this frame.</summary>
    public bool GetJoystickUp(int index) => !InvalidJoystick && joystickUp[index];

    /// <summary>For how many frames the button has been held.</summary>
    public int GetJoystickPressCount(int index) => joystickPress[index];

    /// <summary>The button has been held for so many frames.</summary>
    public bool GetJoystickHoldDown(int index, int frame) => GetJoystickPress(index) && joystickPress[index] >= frame;

    /// <summary>How far a stick is pushed along the axis of a direction, from -1 to 1; a button is 0 or 1.</summary>
    /// <param name="asobi">What is less than half doesn't count.</param>
    public float GetJoystickAnalog(int index, bool asobi)
    {
        var stick = index < JOYSTICK_INDEX_StickRLeft ? Machine.Input.Stick : Machine.Input.RightStick;
        float value = index < JOYSTICK_INDEX_StickLLeft ? joystickPress[index] > 0 ? 1 : 0 : index % 2 == 0 ? stick.X : stick.Y;
        return asobi && MathF.Abs(value) < STICK_MIN ? 0 : value;
    }

    public bool GetJoystickAnalogPress(int index, bool asobi) => GetJoystickAnalog(index, asobi) != 0;

    /// <summary>Swaps the buttons for "yes" and "back", whatever the controller's makers say.</summary>
    public void SetJoystickKeyReverse(bool reverse) => joystickKeyReverse_ = reverse;

    /// <summary>The button for "yes": the lower one, or the right one where the letters are in each other's places, as players of those controllers are used to.</summary>
    public int GetJoystickKeyOK() => joystickKeyReverse_ ?? Machine.Input.PadMarks == PadMarks.SwappedLetters ? JOYSTICK_INDEX_B : JOYSTICK_INDEX_A;

    public int GetJoystickKeyCancel() => JOYSTICK_INDEX_B - GetJoystickKeyOK();

    /// <summary>The number of the button with this key, or -1.</summary>
    public static int GetJoystickIndex(int key)
    {
        for (int i = 0; i < JOYSTICK_INDEX_MAX; i++)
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
        for (int i = 0; i < JOYSTICK_INDEX_MAX; i++)
        {
            bool held = i < BUTTONS.Length ? Machine.Input.Held(BUTTONS[i].Button) : IsPushed(i);
            joystickUp[i] = !held && joystickPress[i] > 0;
            joystickPress[i] = held ? joystickPress[i] + 1 : 0;
            if (i < FormBase.JOYIDX_END && joystickPress[i] == 1)
            {
                pressedForms_[i] = FormManagerBase.GetInstance()?.GetTopForm();
            }
        }
        if (GetJoystickUp(JOYSTICK_INDEX_Plus))
        {
            ChangeControllerType();
        }
        return InvalidJoystick ? 0 : ReadDirections() | ReadButtons();
    }

    /// <summary>Left, up, right and down of each stick, in this order.</summary>
    private static bool IsPushed(int index)
    {
        var (x, y) = index < JOYSTICK_INDEX_StickRLeft ? Machine.Input.Stick : Machine.Input.RightStick;
        float way = index % 2 == 0 ? x : y;
        return index % 4 < 2 ? way < -STICK_MIN : way > STICK_MIN;
    }

    private int ReadDirections()
    {
        int keys = 0;
        for (int i = 0; i < 4 && !IsScreenCursor(); i++)
        {
            // The buttons, the stick and the keys are in the same order.
            bool held = joystickPress[JOYSTICK_INDEX_Left + i] > 0 || joystickPress[JOYSTICK_INDEX_StickLLeft + i] > 0;
            keys |= held ? KEY_LEFT << i : 0;
        }
        return keys;
    }

    /// <summary>The first four buttons press what the top form wants them to. While there is a pointer, those for "yes" press at its place.</summary>
    private int ReadButtons()
    {
        var form = FormManagerBase.GetInstance()?.GetTopForm();
        int keys = 0;
        for (int i = 0; i < FormBase.JOYIDX_END; i++)
        {
            if (joystickUp[i] && form != null && form == pressedForms_[i])
            {
                int key = GetMeaning(form.GetJoystickKeycode(MeaningOf(i)));
                keys |= key == KEY_SELECT && IsScreenCursor() ? 0 : key;
            }
        }
        keys |= GetJoystickUp(JOYSTICK_INDEX_L) ? KEY_SOFT1 : 0;
        keys |= GetJoystickUp(JOYSTICK_INDEX_R) ? KEY_SOFT2 : 0;
        keys |= GetJoystickUp(JOYSTICK_INDEX_ZL) ? KEY_SOFT3 : 0;
        return keys | (GetJoystickUp(JOYSTICK_INDEX_ZR) ? KEY_SOFT4 : 0);
    }

    /// <summary>Forms think of the first button as "yes" and of the second as "back".</summary>
    private int MeaningOf(int button) => button > JOYSTICK_INDEX_B ? button : button == GetJoystickKeyOK() ? FormBase.JOYIDX_A : FormBase.JOYIDX_B;
}
