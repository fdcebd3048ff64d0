using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Noren.Host;

/// <summary>The real machine: a window, the graphics card, the sound device, the player's folders.</summary>
public sealed class DesktopHost : IDisposable
{
    private readonly DesktopWindow window;
    private readonly DesktopAudio audio;
    private readonly DesktopSystem system;
    private readonly PosixSignalRegistration[] endings;

    private DesktopHost(string title, IReadOnlyList<string> arguments, (int Width, int Height)? size)
    {
        NativeHeap.GiveBack();
        // The game draws the composition itself, and it tells fingers and mouse apart.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        SDL_SetAppMetadata(title, null, "noren");
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO | SDL_InitFlags.SDL_INIT_GAMEPAD))
        {
            throw new MissingDisplayException(SDL_GetError() ?? "");
        }

        // The system takes its time to look for fonts.
        var glyphs = Task.Run(() => new FontGlyphs());
        var input = new InputState();
        window = new(input, title, size);
        audio = new();
        Machine.Window = window;
        Machine.Input = input;
        Machine.Renderer = window.Renderer;
        Machine.Audio = audio;
        Machine.Glyphs = glyphs.Result;
        Machine.Clock = new FrameClock(new DesktopClock());
        Machine.System = system = new(arguments, window.RequestFront);
        Machine.Web = new Web();
        endings = [PosixSignalRegistration.Create(PosixSignal.SIGINT, End), PosixSignalRegistration.Create(PosixSignal.SIGTERM, End)];
    }

    /// <summary>Opens the window and sets all of <see cref="Machine"/>. Throws <see cref="MissingDisplayException"/> without a display or OpenGL 3.3.</summary>
    /// <param name="size">Of the first window in pixels, unless it is as large as the display allows.</param>
    public static DesktopHost Install(string title, IReadOnlyList<string> arguments, (int Width, int Height)? size = null) => new(title, arguments, size);

    public void Dispose()
    {
        Array.ForEach(endings, ending => ending.Dispose());
        system.Dispose();
        audio.Dispose();
        window.Dispose();
        SDL_Quit();
    }

    /// <summary>Asked from outside to end, the program closes its window as the player would. Asked again, it just ends.</summary>
    private void End(PosixSignalContext context)
    {
        context.Cancel = !window.Leaving;
        window.RequestClose();
    }
}
