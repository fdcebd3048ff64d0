using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Keys are bits of a number; 1 &lt;&lt; n is the key with id n.</summary>
public sealed partial class Canvas
{
    public const int KEY_0 = 1, KEY_1 = 1 << 1, KEY_2 = 1 << 2, KEY_3 = 1 << 3, KEY_4 = 1 << 4, KEY_5 = 1 << 5, KEY_6 = 1 << 6,
        KEY_7 = 1 << 7, KEY_8 = 1 << 8, KEY_9 = 1 << 9, KEY_ASTERISK = 1 << 10, KEY_POUND = 1 << 11, KEY_LEFT = 1 << 16,
        KEY_UP = 1 << 17, KEY_RIGHT = 1 << 18, KEY_DOWN = 1 << 19, KEY_SELECT = 1 << 20, KEY_SOFT1 = 1 << 21, KEY_SOFT2 = 1 << 22,
        KEY_SOFT3 = 1 << 23, KEY_SOFT4 = 1 << 24;

    private readonly Keypad keypad_ = new();

    /// <summary>Until when keys aren't told, in the clock's milliseconds.</summary>
    private long guardEnd_;

    /// <summary>Whether one of the keys is held.</summary>
    public bool CheckKeyState(int key)
    {
        vertical_ |= key is KEY_UP or KEY_DOWN;
        return !IsGuarded() && keypad_.CheckKeyState(key);
    }

    /// <summary>Whether one of the keys was newly pressed. Only the first to ask in a frame is told.</summary>
    public bool CheckKeyPulse(int key)
    {
        vertical_ |= key is KEY_UP or KEY_DOWN;
        return !IsGuarded() && keypad_.CheckKeyPulse(key);
    }

    /// <summary>Whether one of the keys was newly pressed or repeats.</summary>
    public bool CheckKeyRepeat(int key)
    {
        vertical_ |= key is KEY_UP or KEY_DOWN;
        return !IsGuarded() && keypad_.CheckKeyRepeat(key);
    }

    /// <summary>All keys that are held.</summary>
    public int GetKeypadState() => keypad_.GetKeyState();

    /// <param name="pulse">The key counts as newly pressed.</param>
    public void KeyDown(int key, bool pulse)
    {
        if (key != -1)
        {
            keypad_.KeyDown(key, pulse);
            surfaceManager_?.OnKeyDown(key);
        }
    }

    public void KeyUp(int key)
    {
        if (key != -1)
        {
            keypad_.KeyUp(key);
        }
    }

    /// <summary>Presses a key and lets it go, as the next frame sees it.</summary>
    public void KeyClick(int key)
    {
        if (key != -1)
        {
            keypad_.KeyClick(key);
            surfaceManager_?.OnKeyDown(key);
        }
    }

    /// <summary>Forgets all keys and ends the touch, so that neither acts on a new screen. Workers may call it too.</summary>
    public void ClearKeyBuffer() => UiThread.Run(() =>
    {
        keypad_.ClearKeyBuffer();
        wheel_ = 0;
        ForgetPress();
        surfaceManager_?.ClearTouchEvent();
    });

    /// <summary>Answers no key for some milliseconds.</summary>
    public void SetInputGuard(long ms) => guardEnd_ = Machine.Clock.Monotonic + ms;

    private bool IsGuarded() => Machine.Clock.Monotonic < guardEnd_;
}
