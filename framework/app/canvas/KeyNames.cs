/*
 * Lets callers pass a typed key: each overload casts its value to int, bits unchanged, and hands
 * it to the canvas's int method of the same name.
 */
namespace zanvo.vexa.ui;

/// <summary>The keys by name. Their values are those of the canvas's KEY constants.</summary>
public enum Keys
{
    /// <summary>
    /// As an int this has every bit set, so it is a marker to compare with, not an empty mask.
    /// </summary>
    None = -1,
    Num0 = Canvas.KEY_0, Num1 = Canvas.KEY_1, Num2 = Canvas.KEY_2, Num3 = Canvas.KEY_3, Num4 = Canvas.KEY_4,
    Num5 = Canvas.KEY_5, Num6 = Canvas.KEY_6, Num7 = Canvas.KEY_7, Num8 = Canvas.KEY_8, Num9 = Canvas.KEY_9,
    Asterisk = Canvas.KEY_ASTERISK, Pound = Canvas.KEY_POUND,
    Left = Canvas.KEY_LEFT, Up = Canvas.KEY_UP, Right = Canvas.KEY_RIGHT, Down = Canvas.KEY_DOWN, Select = Canvas.KEY_SELECT,
    /// <summary>
    /// FindSoftKey computes KEY_SOFT1 &lt;&lt; i, so these have to stay adjacent bits in this
    /// order; caption index 2 gives Soft3.
    /// </summary>
    Soft1 = Canvas.KEY_SOFT1, Soft2 = Canvas.KEY_SOFT2, Soft3 = Canvas.KEY_SOFT3, Soft4 = Canvas.KEY_SOFT4,
    User1 = Canvas.KEY_USER1, User2 = Canvas.KEY_USER2, User3 = Canvas.KEY_USER3,
    User4 = Canvas.KEY_USER4, User5 = Canvas.KEY_USER5, User6 = Canvas.KEY_USER6,
    /// <summary>
    /// Keypad's pulse queries answer Back from a separate flag, and only for exactly this value,
    /// not for a combination.
    /// </summary>
    BBack = Canvas.KEY_B_BACK, Back = Canvas.KEY_BACK,
    A = Canvas.KEY_A, B = Canvas.KEY_B, X = Canvas.KEY_X, Y = Canvas.KEY_Y,
    L = Canvas.KEY_L, R = Canvas.KEY_R, ZL = Canvas.KEY_ZL, ZR = Canvas.KEY_ZR, Plus = Canvas.KEY_PLUS, Minus = Canvas.KEY_MINUS,
    LStickLeft = Canvas.KEY_LSTICK_LEFT, LStickUp = Canvas.KEY_LSTICK_UP,
    LStickRight = Canvas.KEY_LSTICK_RIGHT, LStickDown = Canvas.KEY_LSTICK_DOWN,
}

public sealed partial class Canvas
{
    public bool CheckKeyState(Keys key) => CheckKeyState((int)key);

    public bool CheckKeyPulse(Keys key) => CheckKeyPulse((int)key);

    public bool GetKeyPulse(Keys key) => GetKeyPulse((int)key);

    public bool CheckKeyRepeat(Keys key) => CheckKeyRepeat((int)key);

    public bool CheckKeyDouble(Keys key) => CheckKeyDouble((int)key);

    public void KeyDown(Keys key, bool pulse) => KeyDown((int)key, pulse);

    public void KeyUp(Keys key) => KeyUp((int)key);

    public void KeyClick(Keys key) => KeyClick((int)key);

    /// <summary>
    /// In Keypad this sets only the pulse, which the next DecideKeyState overwrites; CheckKeyState
    /// doesn't see it.
    /// </summary>
    public void KeyClickImmediate(Keys key) => KeyClickImmediate((int)key);
}
