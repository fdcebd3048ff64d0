using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Keys are bits of a number; 1 &lt;&lt; n is the key with id n.</summary>
public sealed partial class Canvas
{
    public const int KEY_0 = 1, KEY_1 = 1 << 1, KEY_2 = 1 << 2, KEY_3 = 1 << 3, KEY_4 = 1 << 4, KEY_5 = 1 << 5, KEY_6 = 1 << 6,
        KEY_7 = 1 << 7, KEY_8 = 1 << 8, KEY_9 = 1 << 9, KEY_ASTERISK = 1 << 10, KEY_POUND = 1 << 11, KEY_LEFT = 1 << 16,
        KEY_UP = 1 << 17, KEY_RIGHT = 1 << 18, KEY_DOWN = 1 << 19, KEY_SELECT = 1 << 20, KEY_SOFT1 = 1 << 21, KEY_SOFT2 = 1 << 22,
        KEY_SOFT3 = 1 << 23, KEY_SOFT4 = 1 << 24, KEY_USER1 = 1 << 25, KEY_USER2 = 1 << 26, KEY_USER3 = 1 << 27, KEY_USER4 = 1 << 28,
        KEY_USER5 = 1 << 29, KEY_USER6 = 1 << 30, KEY_B_BACK = 1 << 31;

    /// <summary>"The player wants to go back", whatever he pressed for it. Only for questions about pulses.</summary>
    public const int KEY_BACK = 32769;

    /// <summary>Floating components lie above all others.</summary>
    private const int FLOAT_LAYER = 1000;

    private const int REPEAT_INTERVAL = 10, DOUBLE_INTERVAL = 4;

    /// <summary>A guard that ends later than this was set before the clock was.</summary>
    private const int GUARD_MAX = 10_000;

    private readonly Keypad keypad_ = new();
    private readonly List<FormBase> inputGuardForms_ = [];

    /// <summary>The keys of the component that is being updated, or null.</summary>
    private Keypad currentKeypad_;

    private int keyRepeatInterval_ = REPEAT_INTERVAL, keyDoubleInterval_ = DOUBLE_INTERVAL;

    /// <summary>Until when keys aren't told, in the clock's milliseconds; and whether they aren't before all are let go.</summary>
    private long inputGuardTime_;
    private bool inputGuardAnyKey_;

    /// <summary>The keys that questions are answered from.</summary>
    public Keypad CurrentKeypad
    {
        get => currentKeypad_ ?? keypad_;
        set => currentKeypad_ = value;
    }

    /// <summary>Whether one of the keys is held.</summary>
    public bool CheckKeyState(int key) => Asks(key) && (IsController(key) ? GetJoystickPress(GetJoystickIndex(key)) : CurrentKeypad.CheckKeyState(ToKey(key)));

    /// <summary>Whether one of the keys was newly pressed. Only the first to ask in a frame is told.</summary>
    public bool CheckKeyPulse(int key) => Asks(key) && (IsController(key) ? GetJoystickUp(GetJoystickIndex(key)) : CurrentKeypad.CheckKeyPulse(ToKey(key)));

    /// <summary>Whether one of the keys was newly pressed. Others who ask are told too.</summary>
    public bool GetKeyPulse(int key) => Asks(key) && CurrentKeypad.GetKeyPulse(key);

    /// <summary>Whether one of the keys was newly pressed or repeats.</summary>
    public bool CheckKeyRepeat(int key) => CheckKeyRepeat(key, keyRepeatInterval_);

    public bool CheckKeyRepeat(int key, int interval) =>
        Asks(key) && (IsController(key) ? GetJoystickDown(GetJoystickIndex(key)) : CurrentKeypad.CheckKeyRepeat(ToKey(key), interval));

    /// <summary>Whether one of the keys was pressed twice in a row.</summary>
    public bool CheckKeyDouble(int key) => CheckKeyDouble(key, keyDoubleInterval_);

    public bool CheckKeyDouble(int key, int interval) => Asks(key) && CurrentKeypad.CheckKeyDouble(key, interval);

    /// <summary>All keys that are held in this frame.</summary>
    public int GetKeyState() => CurrentKeypad.GetKeyState();

    /// <summary>All keys that are held now; the next frame tells them.</summary>
    public int GetKeypadState() => CurrentKeypad.GetKeypadState();

    /// <summary>The last press came from a keyboard or controller, not from a touch.</summary>
    public bool CheckPhysicalKey() => CurrentKeypad.CheckPhysicalKey();

    public int GetKeyRepeatInterval() => keyRepeatInterval_;

    /// <param name="frame">Frames that a key is held before it repeats.</param>
    public void SetKeyRepeatInterval(int frame) => keyRepeatInterval_ = frame;

    public int GetKeyDoubleInterval() => keyDoubleInterval_;

    public void SetKeyDoubleInterval(int frame) => keyDoubleInterval_ = frame;

    /// <param name="pulse">The key counts as newly pressed.</param>
    public void KeyDown(int key, bool pulse) => KeyDown(key, pulse, false);

    public void KeyUp(int key)
    {
        if (key != -1)
        {
            GetFocusKeypad().KeyUp(key);
            surfaceManager_?.OnKeyUp(key);
        }
    }

    /// <summary>Presses a key and lets it go, as the next frame sees it.</summary>
    public void KeyClick(int key)
    {
        if (key != -1)
        {
            GetFocusKeypad().KeyClick(key);
            surfaceManager_?.OnKeyDown(key);
            surfaceManager_?.OnKeyUp(key);
        }
    }

    /// <summary>Presses a key and lets it go, as whoever asks next in this frame sees it.</summary>
    public void KeyClickImmediate(int key)
    {
        if (key != -1)
        {
            GetFocusKeypad().KeyClickImmediate(key);
            surfaceManager_?.OnKeyDown(key);
            surfaceManager_?.OnKeyUp(key);
        }
    }

    /// <summary>Forgets all keys and ends the touch, so that neither acts on a new screen. Workers may call it too.</summary>
    public void ClearKeyBuffer() => UiThread.Run(() =>
    {
        CurrentKeypad.ClearKeyBuffer();
        wheel_ = 0;
        ForgetPress();
        surfaceManager_?.ClearTouchEvent();
    });

    /// <summary>
    /// Where presses go: to the topmost component that takes all keys, else to the canvas's own. On forms below the top one
    /// only floating components count.
    /// </summary>
    public Keypad GetFocusKeypad()
    {
        var focus = keypad_;
        int best = int.MinValue;
        var forms = FormManagerBase.GetInstance();
        for (int i = 0; i < (forms?.GetFormsNum() ?? 0); i++)
        {
            var form = forms.GetForm(i);
            foreach (var component in form.Components)
            {
                bool floats = component.DisplayMode == DisplayModes.Float;
                int order = component.Layer + (floats ? FLOAT_LAYER : 0);
                if (component is { Visible: true, Enable: true, Keypad: { } keypad } && (floats || form == forms.GetTopForm()) && order >= best)
                {
                    (focus, best) = (keypad, order);
                }
            }
        }
        return focus;
    }

    /// <summary>Answers no key for some milliseconds.</summary>
    public void SetInputGuard(long ms) => inputGuardTime_ = Machine.Clock.Monotonic + ms;

    /// <summary>Answers no key until all are let go.</summary>
    public void SetInputGuardKey() => inputGuardAnyKey_ = true;

    /// <summary>Answers no key while the form is on top.</summary>
    public void SetInputGuard(FormBase form, bool guard)
    {
        inputGuardForms_.Remove(form);
        if (guard)
        {
            inputGuardForms_.Add(form);
        }
    }

    /// <summary>Whether keys aren't told at the moment.</summary>
    public bool CheckInputGuard()
    {
        inputGuardAnyKey_ &= KInput.anyKey;
        long left = inputGuardTime_ - Machine.Clock.Monotonic;
        return inputGuardAnyKey_ || left is > 0 and <= GUARD_MAX || IsFormGuarded();
    }

    private bool IsFormGuarded()
    {
        for (int i = inputGuardForms_.Count - 1; i >= 0; i--)
        {
            if (inputGuardForms_[i].formProcMode_ == FormManagerBase.MODE_FINISH)
            {
                inputGuardForms_.RemoveAt(i);
            }
        }
        return inputGuardForms_.Count > 0 && inputGuardForms_.Contains(FormManagerBase.GetInstance()?.GetTopForm());
    }

    /// <summary>Whoever asks for the up or down key has a list that the wheel scrolls up and down.</summary>
    private bool Asks(int key)
    {
        vertical_ |= key is KEY_UP or KEY_DOWN;
        return !CheckInputGuard();
    }

    private void KeyDown(int key, bool pulse, bool physical)
    {
        if (key != -1)
        {
            GetFocusKeypad().KeyDown(key, pulse, physical);
            surfaceManager_?.OnKeyDown(key);
        }
    }
}
