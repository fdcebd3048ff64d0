namespace Noren.Host;

public enum MouseButton
{
    Left,
    Right,
    Middle,
}

public enum PadButton
{
    South, East, West, North,
    Up, Down, Left, Right,
    LeftShoulder, RightShoulder, LeftTrigger, RightTrigger,
    Start, Back, LeftStick, RightStick,
}

/// <summary>What is printed on a controller's four main buttons: letters, the same letters in each other's places, or shapes.</summary>
public enum PadMarks
{
    Letters, SwappedLetters, Shapes,
}

/// <summary>Keys by their place on the keyboard; the numeric keypad is told apart from the top row.</summary>
public enum Key
{
    None,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    D0, D1, D2, D3, D4, D5, D6, D7, D8, D9,
    Pad0, Pad1, Pad2, Pad3, Pad4, Pad5, Pad6, Pad7, Pad8, Pad9,
    PadEnter, PadPlus, PadMinus, PadMultiply, PadDivide, PadPeriod,
    Up, Down, Left, Right,
    Enter, Escape, Space, Tab, Backspace, Delete, Insert, Home, End, PageUp, PageDown,
    LeftShift, RightShift, LeftControl, RightControl, LeftAlt, RightAlt,
    Minus, Equals, Comma, Period, Slash, Semicolon, Quote, LeftBracket, RightBracket, Backslash, Backquote,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
    Menu,
}
