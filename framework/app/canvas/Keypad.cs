namespace zanvo.vexa.ui;

/// <summary>
/// The state of the keys, a bit each. Presses are collected between frames; <see cref="DecideKeyState"/> makes them
/// this frame's state, which the queries answer. The canvas has one; a component that takes all keys has its own.
/// </summary>
/// <param name="owner">The form or component whose keys they are; null for the canvas.</param>
public sealed class Keypad(object owner = null)
{
    public const int KEYBUFFER_SIZE = 60;

    /// <summary>The last decided states; the next one goes to <see cref="keyBufIndex_"/>.</summary>
    private readonly int[] keyBuffer_ = new int[KEYBUFFER_SIZE];
    private int keyBufIndex_;

    /// <summary>Held; pressed since the last frame, even if let go since; held without counting as newly pressed.</summary>
    private int keyStateWork_, keyEventState_, keyPulseInvalid_;

    private int keyState_, keyPulse_;
    private bool keyBackWork_, keyBack_, physicalInputWork_, physicalInput_;

    /// <summary>Keys repeat in every frame, as the wheel wants it.</summary>
    public static bool InvalidKeyRepeat { get; set; }

    public void KeyDown(int key, bool pulse, bool physical = false)
    {
        keyStateWork_ |= key;
        keyEventState_ |= key;
        keyPulseInvalid_ = pulse ? keyPulseInvalid_ & ~key : keyPulseInvalid_ | key;
        physicalInputWork_ = physical;
    }

    public void KeyUp(int key) => keyStateWork_ &= ~key;

    /// <summary>Presses the key for one frame.</summary>
    public void KeyClick(int key) => keyEventState_ |= key;

    /// <summary>Presses the key in this frame, as if it had been decided.</summary>
    public void KeyClickImmediate(int key) => keyPulse_ |= key;

    /// <summary>The player wants to go back.</summary>
    public void PressBack() => keyBackWork_ = true;

    public void DecideKeyState()
    {
        int state = keyStateWork_ | keyEventState_;
        keyPulse_ = state & ~keyState_ & ~keyPulseInvalid_;
        keyState_ = keyBuffer_[keyBufIndex_] = state;
        keyBufIndex_ = (keyBufIndex_ + 1) % KEYBUFFER_SIZE;
        // The first two soft keys change the screen; held on, they would act on the next one.
        keyStateWork_ &= ~(Canvas.KEY_SOFT1 | Canvas.KEY_SOFT2);
        keyEventState_ = keyPulseInvalid_ = 0;
        (keyBack_, keyBackWork_) = (keyBackWork_, false);
        (physicalInput_, physicalInputWork_) = (physicalInputWork_, false);
    }

    public void ClearKeyBuffer()
    {
        Array.Clear(keyBuffer_);
        keyBufIndex_ = keyPulse_ = keyEventState_ = keyStateWork_ = keyState_ = 0;
    }

    /// <summary>All keys that are held in this frame.</summary>
    public int GetKeyState() => keyState_;

    /// <summary>All keys that are held now; the next frame tells them.</summary>
    public int GetKeypadState() => keyStateWork_;

    /// <summary>The last press came from a keyboard or controller, not from a touch.</summary>
    public bool CheckPhysicalKey() => physicalInput_;

    public bool CheckKeyState(int key) => (keyState_ & key) != 0;

    /// <summary>Whether one of the keys was newly pressed. Only the first to ask is told.</summary>
    public bool CheckKeyPulse(int key)
    {
        bool pulse = GetKeyPulse(key);
        keyPulse_ &= key == Canvas.KEY_BACK ? -1 : ~key;
        return pulse;
    }

    /// <summary>Whether one of the keys was newly pressed; everybody who asks is told, except about the back key.</summary>
    public bool GetKeyPulse(int key)
    {
        if (key != Canvas.KEY_BACK)
        {
            return (keyPulse_ & key) != 0;
        }
        bool back = keyBack_;
        keyBack_ = false;
        return back;
    }

    /// <summary>Whether one of the keys was newly pressed, or has been held alone for so many frames that it repeats.</summary>
    public bool CheckKeyRepeat(int key, int interval)
    {
        if (InvalidKeyRepeat)
        {
            return CheckKeyState(key);
        }
        if ((Past(1) & key) == 0)
        {
            return false;
        }
        if ((Past(2) & key) == 0)
        {
            return true;
        }
        for (int i = 3; i <= interval + 1; i++)
        {
            if (Past(i) == 0 || (Past(i) & ~key) != 0)
            {
                return false;
            }
        }
        return true;
    }

    /// <summary>Whether one of the keys was pressed for the second time within so many frames, and no other between.</summary>
    public bool CheckKeyDouble(int key, int interval)
    {
        if ((Past(1) & key) == 0 || (Past(2) & key) != 0)
        {
            return false;
        }
        for (int i = 3; i <= interval + 2; i++)
        {
            if (Past(i) != 0)
            {
                return (Past(i) & ~key) == 0;
            }
        }
        return false;
    }

    public override string ToString() => $"[{owner ?? "default"}] {keyPulse_}";

    private int Past(int frames) => keyBuffer_[(keyBufIndex_ + KEYBUFFER_SIZE - frames % KEYBUFFER_SIZE) % KEYBUFFER_SIZE];
}
