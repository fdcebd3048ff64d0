using SDL;
using static SDL.SDL3;

namespace Noren.Host;

internal sealed unsafe partial class DesktopWindow
{
    private readonly Dictionary<SDL_JoystickID, nint> pads = [];
    private (int X, int Y, int Width, int Height) inputMethodArea;

    /// <summary>The Shift key that went down last, if no other key has made a command of it.</summary>
    private Key loneShift;

    protected override void PollEvents()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            Handle(in e);
        }
        if (frontWanted)
        {
            ComeToFront();
        }
    }

    protected override void TextEntryChanged(bool active)
    {
        if (active)
        {
            SDL_StartTextInput(window);
        }
        else
        {
            SDL_StopTextInput(window);
        }
    }

    private void Handle(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                RequestClose();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                Refit();
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_KEY_UP:
                PressKey(in e.key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Input.TextEntry?.Insert(e.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                Input.TextEntry?.Compose(e.edit.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                MoveMouse(e.motion.x, e.motion.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                PressMouse(in e.button);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Input.TurnWheel(e.wheel.y);
                break;
            case >= SDL_EventType.SDL_EVENT_FINGER_DOWN and <= SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                Touch(in e.tfinger);
                break;
            case >= SDL_EventType.SDL_EVENT_GAMEPAD_AXIS_MOTION and <= SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED:
                HandlePad(in e);
                break;
        }
    }

    /// <summary>Shift is a key of the game only if it is let go alone: with others it takes pictures of the screen or changes the keyboard.</summary>
    private void PressKey(in SDL_KeyboardEvent e)
    {
        var key = SdlKeys.Find(in e);
        bool isShift = key is Key.LeftShift or Key.RightShift, isDown = e.type == SDL_EventType.SDL_EVENT_KEY_DOWN;
        if ((e.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_ALT | SDL_Keymod.SDL_KMOD_GUI)) != 0 || Input.TextEntry != null)
        {
            loneShift = Key.None;
        }
        else if (isShift && isDown && !e.repeat)
        {
            loneShift = key;
        }
        if (isShift ? !isDown && loneShift == key : isDown)
        {
            Input.KeyDown(key, e.repeat);
        }
        if (!isDown)
        {
            Input.KeyUp(key);
        }
    }

    private void MoveMouse(float x, float y)
    {
        float density = Density;
        Input.MouseMove(x * density - viewX, y * density - viewY);
    }

    private void PressMouse(in SDL_MouseButtonEvent e)
    {
        MouseButton? button = e.Button switch
        {
            SDLButton.SDL_BUTTON_LEFT => MouseButton.Left,
            SDLButton.SDL_BUTTON_RIGHT => MouseButton.Right,
            SDLButton.SDL_BUTTON_MIDDLE => MouseButton.Middle,
            _ => null,
        };
        if (button == null)
        {
            return;
        }
        MoveMouse(e.x, e.y);
        if (e.down)
        {
            Input.MouseDown(button.Value);
        }
        else
        {
            Input.MouseUp(button.Value);
        }
    }

    private void Touch(in SDL_TouchFingerEvent e)
    {
        var phase = e.type switch
        {
            SDL_EventType.SDL_EVENT_FINGER_DOWN => FingerPhase.Began,
            SDL_EventType.SDL_EVENT_FINGER_MOTION => FingerPhase.Moved,
            SDL_EventType.SDL_EVENT_FINGER_UP => FingerPhase.Ended,
            _ => FingerPhase.Cancelled,
        };
        Input.Touch(new((int)e.fingerID, e.x * windowWidth - viewX, e.y * windowHeight - viewY, phase));
    }

    private void HandlePad(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_GAMEPAD_ADDED:
                pads[e.gdevice.which] = (nint)SDL_OpenGamepad(e.gdevice.which);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED:
                if (pads.Remove(e.gdevice.which, out nint pad))
                {
                    SDL_CloseGamepad((SDL_Gamepad*)pad);
                }
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_DOWN or SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_UP:
                if (SdlKeys.Find(e.gbutton.Button) is { } button)
                {
                    Input.PadMarks = MarksOf(pads.GetValueOrDefault(e.gbutton.which));
                    Input.SetPad(button, e.gbutton.down);
                }
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_AXIS_MOTION:
                MoveAxis(e.gaxis.Axis, e.gaxis.value / 32767f);
                break;
        }
        Input.PadConnected = pads.Count > 0;
    }

    private static PadMarks MarksOf(nint pad) => SDL_GetGamepadType((SDL_Gamepad*)pad) switch
    {
        SDL_GamepadType.SDL_GAMEPAD_TYPE_PS3 or SDL_GamepadType.SDL_GAMEPAD_TYPE_PS4 or SDL_GamepadType.SDL_GAMEPAD_TYPE_PS5 => PadMarks.Shapes,
        >= SDL_GamepadType.SDL_GAMEPAD_TYPE_NINTENDO_SWITCH_PRO and <= SDL_GamepadType.SDL_GAMEPAD_TYPE_NINTENDO_SWITCH_JOYCON_PAIR => PadMarks.SwappedLetters,
        _ => PadMarks.Letters,
    };

    private void MoveAxis(SDL_GamepadAxis axis, float value)
    {
        switch (axis)
        {
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTX:
                Input.Stick = (value, Input.Stick.Y);
                break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTY:
                Input.Stick = (Input.Stick.X, value);
                break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTX:
                Input.RightStick = (value, Input.RightStick.Y);
                break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTY:
                Input.RightStick = (Input.RightStick.X, value);
                break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFT_TRIGGER:
                Input.SetPad(PadButton.LeftTrigger, value > 0.5f);
                break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHT_TRIGGER:
                Input.SetPad(PadButton.RightTrigger, value > 0.5f);
                break;
        }
    }

    /// <summary>Tells the input method where the text stands whenever that changes.</summary>
    private void PlaceInputMethod()
    {
        if (Input.TextEntry is not { } entry || entry.Area == inputMethodArea)
        {
            return;
        }
        inputMethodArea = entry.Area;
        float density = Density;
        var area = new SDL_Rect
        {
            x = (int)((entry.Area.X + viewX) / density),
            y = (int)((entry.Area.Y + viewY) / density),
            w = (int)(entry.Area.Width / density),
            h = (int)(entry.Area.Height / density),
        };
        SDL_SetTextInputArea(window, &area, 0);
    }
}
