using SDL;
using static SDL.SDL_Scancode;

namespace Noren.Host;

/// <summary>Which of our keys and buttons SDL's are.</summary>
internal static class SdlKeys
{
    private static readonly Key[] Keys = CreateKeys();

    /// <summary>Keys are known by their places, but M by its name, which stands on the button for the menu: on some keyboards it is elsewhere.</summary>
    public static Key Find(in SDL_KeyboardEvent e) => e.key == SDL_Keycode.SDLK_M ? Key.M : Find(e.scancode);

    private static Key Find(SDL_Scancode code) => (uint)code < Keys.Length ? Keys[(int)code] : Key.None;

    public static PadButton? Find(SDL_GamepadButton button) => button switch
    {
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH => PadButton.South,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_EAST => PadButton.East,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_WEST => PadButton.West,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_NORTH => PadButton.North,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_UP => PadButton.Up,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_DOWN => PadButton.Down,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_LEFT => PadButton.Left,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_RIGHT => PadButton.Right,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_LEFT_SHOULDER => PadButton.LeftShoulder,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_RIGHT_SHOULDER => PadButton.RightShoulder,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_START => PadButton.Start,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_BACK => PadButton.Back,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_LEFT_STICK => PadButton.LeftStick,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_RIGHT_STICK => PadButton.RightStick,
        _ => null,
    };

    private static Key[] CreateKeys()
    {
        var keys = new Key[(int)SDL_SCANCODE_RGUI + 1];
        // Both count letters, digits and function keys in the same order, but SDL puts the zero last.
        Fill(SDL_SCANCODE_A, Key.A, 26);
        Fill(SDL_SCANCODE_1, Key.D1, 9);
        Fill(SDL_SCANCODE_KP_1, Key.Pad1, 9);
        Fill(SDL_SCANCODE_F1, Key.F1, 12);
        (SDL_Scancode Code, Key Key)[] others =
        [
            (SDL_SCANCODE_0, Key.D0), (SDL_SCANCODE_KP_0, Key.Pad0),
            (SDL_SCANCODE_KP_ENTER, Key.PadEnter), (SDL_SCANCODE_KP_PLUS, Key.PadPlus), (SDL_SCANCODE_KP_MINUS, Key.PadMinus),
            (SDL_SCANCODE_KP_MULTIPLY, Key.PadMultiply), (SDL_SCANCODE_KP_DIVIDE, Key.PadDivide), (SDL_SCANCODE_KP_PERIOD, Key.PadPeriod),
            (SDL_SCANCODE_UP, Key.Up), (SDL_SCANCODE_DOWN, Key.Down), (SDL_SCANCODE_LEFT, Key.Left), (SDL_SCANCODE_RIGHT, Key.Right),
            (SDL_SCANCODE_RETURN, Key.Enter), (SDL_SCANCODE_ESCAPE, Key.Escape), (SDL_SCANCODE_SPACE, Key.Space), (SDL_SCANCODE_TAB, Key.Tab),
            (SDL_SCANCODE_BACKSPACE, Key.Backspace), (SDL_SCANCODE_DELETE, Key.Delete), (SDL_SCANCODE_INSERT, Key.Insert),
            (SDL_SCANCODE_HOME, Key.Home), (SDL_SCANCODE_END, Key.End), (SDL_SCANCODE_PAGEUP, Key.PageUp), (SDL_SCANCODE_PAGEDOWN, Key.PageDown),
            (SDL_SCANCODE_LSHIFT, Key.LeftShift), (SDL_SCANCODE_RSHIFT, Key.RightShift),
            (SDL_SCANCODE_LCTRL, Key.LeftControl), (SDL_SCANCODE_RCTRL, Key.RightControl),
            (SDL_SCANCODE_LALT, Key.LeftAlt), (SDL_SCANCODE_RALT, Key.RightAlt),
            (SDL_SCANCODE_MINUS, Key.Minus), (SDL_SCANCODE_EQUALS, Key.Equals), (SDL_SCANCODE_COMMA, Key.Comma), (SDL_SCANCODE_PERIOD, Key.Period),
            (SDL_SCANCODE_SLASH, Key.Slash), (SDL_SCANCODE_SEMICOLON, Key.Semicolon), (SDL_SCANCODE_APOSTROPHE, Key.Quote),
            (SDL_SCANCODE_LEFTBRACKET, Key.LeftBracket), (SDL_SCANCODE_RIGHTBRACKET, Key.RightBracket),
            (SDL_SCANCODE_BACKSLASH, Key.Backslash), (SDL_SCANCODE_NONUSHASH, Key.Backslash), (SDL_SCANCODE_GRAVE, Key.Backquote),
            (SDL_SCANCODE_APPLICATION, Key.Menu),
        ];
        foreach (var (code, key) in others)
        {
            keys[(int)code] = key;
        }
        return keys;

        void Fill(SDL_Scancode firstCode, Key firstKey, int count)
        {
            for (int i = 0; i < count; i++)
            {
                keys[(int)firstCode + i] = firstKey + i;
            }
        }
    }
}
