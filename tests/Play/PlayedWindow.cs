using Noren.Host;
using SDL;

namespace Noren.Tests;

/// <summary>
/// The real window with its renderer, in the place of the headless one. A test runs its frames one after the other, none waits for its
/// time, and what the game asks is answered by the test.
/// </summary>
internal sealed class PlayedWindow : IWindow, IDisposable
{
    /// <summary>So many that no frame has to wait.</summary>
    private const int UNHURRIED = 1_000_000;

    /// <summary>Without a graphics card painting takes far longer than playing, so only every so many frames are painted, unless pictures are wanted.</summary>
    private const int LOOKS = 8;

    private readonly DesktopHost desktop_;
    private readonly WindowBase window_;
    private readonly HeadlessHost headless_;
    private readonly NotingRenderer renderer_;
    private IProgram program_;
    private int frame_;

    /// <param name="headless">Keeps clock, sound and the player's files, and tells the size.</param>
    public unsafe PlayedWindow(HeadlessHost headless)
    {
        headless_ = headless;
        desktop_ = DesktopHost.Install("Noren", []);
        window_ = (WindowBase)Machine.Window;
        window_.FrameRate = UNHURRIED;
        SDL3.SDL_SetWindowSize(SDL3.SDL_GetWindows()![0], headless.Window.Width, headless.Window.Height);
        Machine.Window = this;
        Machine.Renderer = renderer_ = new NotingRenderer(Machine.Renderer, headless.Renderer);
        (Machine.Clock, Machine.System, Machine.Audio, Machine.Web) = (headless.Clock, headless.System, headless.Audio, headless.Web);
    }

    public int Width => window_.Width;

    public int Height => window_.Height;

    public float DotsPerInch => window_.DotsPerInch;

    public bool FullScreen { get => window_.FullScreen; set => window_.FullScreen = value; }

    public (int Width, int Height) Size { get => window_.Size; set => window_.Size = value; }

    public bool Minimised => window_.Minimised;

    public bool ShowsHand { get => window_.ShowsHand; set => window_.ShowsHand = value; }

    /// <summary>What the game wishes; the clock turns by it.</summary>
    public int FrameRate { get; set; } = 20;

    public string Title { get => window_.Title; set => window_.Title = value; }

    public void Begin(IProgram program)
    {
        program_ = program;
        window_.Start(program);
    }

    public void End() => window_.Stop();

    public void Step()
    {
        if (!window_.Closing)
        {
            renderer_.IsSeen = PlayedGame.PicturesFolder != null || frame_++ % LOOKS == 0;
            headless_.Renderer.BeginFrame();
            window_.Frame();
            headless_.Clock.Turn(1000 / FrameRate);
        }
    }

    /// <summary>A frame that nobody looks at.</summary>
    public void Pass()
    {
        if (!window_.Closing)
        {
            program_.Update();
            headless_.Clock.Turn(1000 / FrameRate);
        }
    }

    public void SetIcon(Picture icon) => window_.SetIcon(icon);

    public void Run(IProgram program) => window_.Run(program);

    public void Close() => window_.Close();

    public int Ask(string title, string message, params ReadOnlySpan<string> buttons) => headless_.Window.Ask(title, message, buttons);

    public ITextEntry BeginTextEntry(string text, int maxLength) => window_.BeginTextEntry(text, maxLength);

    public Picture Capture() => window_.Capture();

    public void Dispose() => desktop_.Dispose();
}
