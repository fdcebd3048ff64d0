using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Noren.Host;

/// <summary>
/// The real window. Each pixel of the game is a sharp square of the same size, the largest one that leaves room for the least view.
/// What a window has beyond that shows more of the game.
/// </summary>
internal sealed unsafe partial class DesktopWindow : WindowBase, IDisposable
{
    /// <summary>The width of the first window where there is room for it.</summary>
    private const int WideGameWidth = 640;

    private const int TitleBar = 32;

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* context;
    private readonly ManagedHeap heap = new();
    private readonly SDL_Cursor* hand = SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER);
    private string title;
    private bool showsHand;
    private int viewX, viewY, windowWidth, windowHeight;
    private (int Width, int Height) view;
    private ulong nextFrame;
    private volatile bool frontWanted;

    public DesktopWindow(InputState input, string title, (int Width, int Height)? size = null) : base(input)
    {
        this.title = title;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, (int)SDL_GLContextFlag.SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG);

        var (width, height) = size ?? FirstSize();
        window = SDL_CreateWindow(title, width, height, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE
            | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | (size == null && IsDisplaySmall(width, height) ? SDL_WindowFlags.SDL_WINDOW_FULLSCREEN : 0));
        context = window == null ? null : SDL_GL_CreateContext(window);
        if (context == null)
        {
            throw new MissingDisplayException(SDL_GetError() ?? "");
        }
        SDL_GL_SetSwapInterval(0);
        SDL_SetWindowMinimumSize(window, (int)(UnitSize.WIDTH / Density), (int)(UnitSize.HEIGHT / Density));

        Place();
        Renderer = new(GL.GetApi(name => SDL_GL_GetProcAddress(name)), Width, Height);
    }

    public GlRenderer Renderer { get; }

    public override int Width => view.Width;

    public override int Height => view.Height;

    public override float DotsPerInch => 96 * SDL_GetWindowDisplayScale(window);

    public override bool FullScreen
    {
        get => Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);
        set => SDL_SetWindowFullscreen(window, value);
    }

    public override (int Width, int Height) Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSize(window, &width, &height);
            return (width, height);
        }
        set
        {
            SDL_Rect room;
            if (SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &room))
            {
                // The title bar stands above the window's place, and is higher where the system's letters are larger.
                int border;
                int bar = SDL_GetWindowBordersSize(window, &border, null, null, null) ? Math.Max(border, TitleBar) : TitleBar;
                int width = Math.Min(value.Width, room.w), height = Math.Min(value.Height, room.h - bar);
                SDL_SetWindowSize(window, width, height);
                SDL_SetWindowPosition(window, room.x + (room.w - width) / 2, room.y + bar + (room.h - bar - height) / 2);
            }
        }
    }

    public override bool ShowsHand
    {
        get => showsHand;
        set
        {
            if (showsHand != value)
            {
                showsHand = value;
                SDL_SetCursor(value ? hand : SDL_GetDefaultCursor());
            }
        }
    }

    public override bool Minimised => Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED);

    public override string Title
    {
        get => title;
        set
        {
            title = value;
            SDL_SetWindowTitle(window, value);
        }
    }

    /// <summary>Pixels a unit of SDL's window coordinates; above 1 on some high-resolution displays.</summary>
    private float Density => SDL_GetWindowPixelDensity(window);

    public override void SetIcon(Picture icon)
    {
        fixed (uint* pixels = icon.Pixels)
        {
            var surface = SDL_CreateSurfaceFrom(icon.Width, icon.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, (nint)pixels, icon.Width * 4);
            SDL_SetWindowIcon(window, surface);
            SDL_DestroySurface(surface);
        }
    }

    /// <summary>Brings the window to the front with the next frame. Any thread may call it.</summary>
    public void RequestFront() => frontWanted = true;

    public override Picture Capture() => Renderer.ReadView();

    public void Dispose()
    {
        SDL_DestroyCursor(hand);
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
    }

    protected override void Present(IProgram? idle)
    {
        if (!Minimised)
        {
            Renderer.ShowView(viewX, viewY, windowHeight);
            SDL_GL_SwapWindow(window);
        }
        PlaceInputMethod();
        WaitForNextFrame(idle);
    }

    /// <summary>The largest window with a whole scale that fits the display, with room for a title bar. It has the display's shape.</summary>
    private static (int Width, int Height) FirstSize()
    {
        var display = SDL_GetPrimaryDisplay();
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(display, &room))
        {
            return (UnitSize.WIDTH * 2, UnitSize.HEIGHT * 2);
        }
        int units = room.w > room.h ? WideGameWidth : UnitSize.WIDTH;
        int highest = room.h - TitleBar, least = UnitSize.LeastHeight(units);
        int scale = Math.Max(1, Math.Min(room.w / units, highest / least));
        return (Math.Min(units * scale, room.w), Math.Clamp(highest, least * scale, UnitSize.HEIGHT * scale));
    }

    /// <summary>Whether letters are of a readable size only without title and task bars, as on many a small laptop.</summary>
    private static bool IsDisplaySmall(int width, int height)
    {
        SDL_Rect display;
        return UnitSize.Of(width, height) < 2 && SDL_GetDisplayBounds(SDL_GetPrimaryDisplay(), &display) && UnitSize.Of(display.w, display.h) >= 2;
    }

    private bool Has(SDL_WindowFlags flag) => (SDL_GetWindowFlags(window) & flag) != 0;

    private void ComeToFront()
    {
        frontWanted = false;
        if (Minimised)
        {
            SDL_RestoreWindow(window);
        }
        SDL_RaiseWindow(window);
    }

    private void Refit()
    {
        Place();
        Renderer.ResizeView(Width, Height);
    }

    /// <summary>Centres the view in the window, as large as it fits.</summary>
    private void Place()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        (windowWidth, windowHeight) = (width, height);
        int scale = Math.Max(1, (int)UnitSize.Of(width, height));
        (width, height) = (width / scale, height / scale);
        view = (Math.Max(width, UnitSize.WIDTH) * scale, Math.Max(height, UnitSize.LeastHeight(width)) * scale);
        (viewX, viewY) = ((windowWidth - Width) / 2, (windowHeight - Height) / 2);
    }

    private void WaitForNextFrame(IProgram? idle)
    {
        ulong length = 1_000_000_000ul / (ulong)Math.Max(1, FrameRate);
        heap.Watch();
        if (idle?.Idle((int)(TimeLeft() / 1_000_000)) == true)
        {
            nextFrame = SDL_GetTicksNS();
        }
        SDL_DelayNS(TimeLeft());
        // After a long frame the next ones keep their distance instead of catching up.
        nextFrame = Math.Max(nextFrame + length, SDL_GetTicksNS());
    }

    private ulong TimeLeft()
    {
        ulong now = SDL_GetTicksNS();
        return now < nextFrame ? nextFrame - now : 0;
    }
}
