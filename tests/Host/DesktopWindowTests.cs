using System.Runtime.InteropServices;
using Noren.Host;
using SDL;
using Xunit;
using static SDL.SDL3;
using static SDL.SDL_EventType;

namespace Noren.Tests;

/// <summary>Sends the real window what the system would send it.</summary>
public unsafe class DesktopWindowTests
{
    [WindowFact]
    public void KeysMouseWheelAndControllerReachTheProgram()
    {
        using var host = DesktopHost.Install("test", []);
        var input = Machine.Input;
        var seen = new List<string>();
        Machine.Window.Run(new ScriptedProgram(
            () =>
            {
                Push(new() { key = new() { type = SDL_EVENT_KEY_DOWN, scancode = SDL_Scancode.SDL_SCANCODE_KP_0 } });
                Push(new() { key = new() { type = SDL_EVENT_KEY_DOWN, scancode = SDL_Scancode.SDL_SCANCODE_F12 } });
                Push(new() { key = new() { type = SDL_EVENT_KEY_UP, scancode = SDL_Scancode.SDL_SCANCODE_F12 } });
                Push(new() { wheel = new() { type = SDL_EVENT_MOUSE_WHEEL, y = -2 } });
                Push(new() { gbutton = new() { type = SDL_EVENT_GAMEPAD_BUTTON_DOWN, button = (byte)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_EAST, down = true } });
                Push(new() { gaxis = new() { type = SDL_EVENT_GAMEPAD_AXIS_MOTION, axis = (byte)SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTY, value = 32767 } });
                Push(new() { button = new() { type = SDL_EVENT_MOUSE_BUTTON_DOWN, button = (byte)SDLButton.SDL_BUTTON_RIGHT, x = 30, y = 40, down = true } });
            },
            See,
            See));
        Assert.Equal(
            [
                "Pad0 F12 | Pad0 F12 | F12 | wheel -2 | East 1 | mouse 30 40 Right",
                " | Pad0 |  | wheel 0 | East 1 | mouse 30 40 Right",
            ],
            seen);

        void See() => seen.Add($"{All<Key>(input.Pressed)} | {All<Key>(input.Held)} | {All<Key>(input.Released)} | wheel {input.Wheel}"
            + $" | {All<PadButton>(input.Held)} {input.Stick.Y} | mouse {input.MouseX} {input.MouseY} {All<MouseButton>(input.MouseHeld)}");
    }

    /// <summary>On French keyboards it is beside the L.</summary>
    [WindowFact]
    public void TheKeyForTheMenuIsTheOneOnWhichItsNameStands()
    {
        using var host = DesktopHost.Install("test", []);
        bool isHeard = false;
        Machine.Window.Run(new ScriptedProgram(
            () => Push(new() { key = new() { type = SDL_EVENT_KEY_DOWN, scancode = SDL_Scancode.SDL_SCANCODE_SEMICOLON, key = SDL_Keycode.SDLK_M } }),
            () => isHeard = Machine.Input.Pressed(Key.M)));
        Assert.True(isHeard);
    }

    /// <summary>The system has turned it already, as for all its programs.</summary>
    [WindowFact]
    public void TheWheelTurnsAsThePlayerHasSetItForAllPrograms()
    {
        using var host = DesktopHost.Install("test", []);
        float turned = 0;
        Machine.Window.Run(new ScriptedProgram(
            () => Push(new() { wheel = new() { type = SDL_EVENT_MOUSE_WHEEL, y = -2, direction = SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED } }),
            () => turned = Machine.Input.Wheel));
        Assert.Equal(-2, turned);
    }

    /// <summary>Whoever takes a picture of his bowl doesn't cook it.</summary>
    [WindowTheory]
    [InlineData("LSHIFT+ LSHIFT-", true)]
    [InlineData("LSHIFT+ RETURN+ LSHIFT- RETURN-", true)]
    [InlineData("LGUI+ LSHIFT+ S+ S- LSHIFT- LGUI-", false)]
    [InlineData("LSHIFT+ LGUI+ LGUI- LSHIFT-", false)]
    [InlineData("LALT+ LSHIFT+ LALT- LSHIFT-", false)]
    public void ShiftIsPressedUnlessItIsPartOfACommand(string keys, bool isPressed)
    {
        using var host = DesktopHost.Install("test", []);
        var (held, heard) = (SDL_Keymod.SDL_KMOD_NONE, false);
        Machine.Window.Run(new ScriptedProgram([.. keys.Split(' ').SelectMany(key => new Action[] { () => Press(key), () => heard |= Machine.Input.Held(Key.LeftShift) })]));
        Assert.Equal(isPressed, heard);

        void Press(string key)
        {
            if (Enum.TryParse("SDL_KMOD_" + key[..^1], out SDL_Keymod changed))
            {
                held ^= changed;
            }
            var code = Enum.Parse<SDL_Scancode>("SDL_SCANCODE_" + key[..^1]);
            Push(new() { key = new() { type = key[^1] == '+' ? SDL_EVENT_KEY_DOWN : SDL_EVENT_KEY_UP, scancode = code, mod = held } });
        }
    }

    [WindowFact]
    public void TypedAndComposedTextReachesTheEntry()
    {
        using var host = DesktopHost.Install("test", []);
        using var entry = Machine.Window.BeginTextEntry("", 20);
        byte* typed = (byte*)Marshal.StringToCoTaskMemUTF8("ラーメン"), composed = (byte*)Marshal.StringToCoTaskMemUTF8("や");
        string seen = "";
        Machine.Window.Run(new ScriptedProgram(
            () =>
            {
                Push(new() { text = new() { type = SDL_EVENT_TEXT_INPUT, text = typed } });
                Push(new() { edit = new() { type = SDL_EVENT_TEXT_EDITING, text = composed } });
            },
            () => seen = $"{entry.Text}[{entry.Composition}]"));
        Assert.Equal("ラーメン[や]", seen);
        Marshal.FreeCoTaskMem((nint)typed);
        Marshal.FreeCoTaskMem((nint)composed);
    }

    /// <summary>Only what is left of the last whole unit stays free.</summary>
    [WindowTheory]
    [InlineData(480, 720, "480 x 720, mouse 160 15")]
    [InlineData(1283, 731, "1282 x 730, mouse 160 15")]
    [InlineData(1094, 1088, "1092 x 1086, mouse 159 14")]
    public void TheViewTakesTheWholeWindow(int width, int height, string expected)
    {
        using var host = DesktopHost.Install("test", []);
        string seen = "";
        Machine.Window.Run(new ScriptedProgram(
            () => SDL_SetWindowSize(SDL_GetWindows()![0], width, height),
            () => { },
            () => Push(new() { motion = new() { type = SDL_EVENT_MOUSE_MOTION, x = 160, y = 15 } }),
            () => seen = $"{Machine.Window.Width} x {Machine.Window.Height}, mouse {Machine.Input.MouseX} {Machine.Input.MouseY}"));
        Assert.Equal(expected, seen);
    }

    [WindowFact]
    public void AWindowAsHighAsTheDisplayLeavesRoomForItsTitleBar()
    {
        using var host = DesktopHost.Install("test", []);
        int top = 0;
        Machine.Window.Run(new ScriptedProgram(
            () => Machine.Window.Size = (10_000, 10_000),
            () => { },
            () =>
            {
                int y;
                SDL_GetWindowPosition(SDL_GetWindows()![0], null, &y);
                top = y;
            }));
        Assert.InRange(top, 32, 60);
    }

    private static void Push(SDL_Event e) => SDL_PushEvent(&e);

    private static string All<T>(Func<T, bool> test) where T : struct, Enum => string.Join(' ', Enum.GetValues<T>().Where(test));
}
