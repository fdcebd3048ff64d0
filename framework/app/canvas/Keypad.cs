namespace zanvo.vexa.ui;

/// <summary>
/// The state of the keys, a bit each. Presses are collected between frames; <see cref="DecideKeyState"/> makes them
/// this frame's state, which the queries answer.
/// </summary>
public sealed class Keypad
{
    /// <summary>Frames that a key is held before it repeats.</summary>
    private const int REPEAT_INTERVAL = 10;

    /// <summary>Held; pressed since the last frame, even if let go since; held without counting as newly pressed.</summary>
    private int held_, clicked_, silent_;

    private int state_, pressed_, pulse_, heldFrames_;

    /// <summary>Repeats in every frame, as the wheel wants it.</summary>
    internal bool RepeatsAtOnce { get; set; }

    public void KeyDown(int key, bool pulse)
    {
        held_ |= key;
        clicked_ |= key;
        silent_ = pulse ? silent_ & ~key : silent_ | key;
    }

    public void KeyUp(int key) => held_ &= ~key;

    /// <summary>Presses the key for one frame.</summary>
    public void KeyClick(int key) => clicked_ |= key;

    public void DecideKeyState()
    {
        int state = held_ | clicked_;
        pressed_ = state & ~state_;
        pulse_ = pressed_ & ~silent_;
        heldFrames_ = state == state_ ? heldFrames_ + 1 : 1;
        state_ = state;
        // The first two soft keys change the screen; held on, they would act on the next one.
        held_ &= ~(Canvas.KEY_SOFT1 | Canvas.KEY_SOFT2);
        clicked_ = silent_ = 0;
    }

    public void ClearKeyBuffer() => held_ = clicked_ = silent_ = state_ = pressed_ = pulse_ = 0;

    /// <summary>All keys that are held in this frame.</summary>
    public int GetKeyState() => state_;

    public bool CheckKeyState(int key) => (state_ & key) != 0;

    /// <summary>Whether one of the keys was newly pressed. Only the first to ask is told.</summary>
    public bool CheckKeyPulse(int key)
    {
        bool pulse = (pulse_ & key) != 0;
        pulse_ &= ~key;
        return pulse;
    }

    /// <summary>Whether one of the keys was newly pressed, or has been held alone for long enough to repeat.</summary>
    public bool CheckKeyRepeat(int key) =>
        (pressed_ & key) != 0 || (state_ & key) != 0 && (RepeatsAtOnce || heldFrames_ > REPEAT_INTERVAL && (state_ & ~key) == 0);
}
