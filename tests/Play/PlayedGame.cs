using System.Runtime.CompilerServices;
using form;
using main;
using Noren.Host;
using surface;
using zanvo.common.cfg;
using zanvo.vexa.form;
using zanvo.vexa.surface;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>
/// The whole game on a machine without a screen, played by a test as a person would: with mouse, wheel and keys. A unit of the
/// view is a pixel, unless the game is played for pictures.
/// </summary>
internal sealed partial class PlayedGame : IDisposable
{
    /// <summary>Loading takes real time, most of it on other threads.</summary>
    private const int PATIENCE = 60_000, DELAY = 5_000;

    /// <summary>By then every game has loaded, on its own clock.</summary>
    private const long LOADED = 60 * 60_000;

    /// <summary>Every so many frames somebody who waits looks at the window.</summary>
    private const int LOOKS = 50;

    private readonly HeadlessHost host_;
    private readonly Studio studio_;
    private readonly PlayedWindow window_;
    private readonly Eyes eyes_;
    private readonly GlancedGame glanced_;
    private readonly int scale_;
    private readonly Errors errors_ = new();
    private int passed_;

    /// <param name="prepare">Changes the player's files before the game begins.</param>
    /// <param name="pictures">Really draws, so that <see cref="Photograph"/> shows something. That takes a display.</param>
    /// <param name="window">Plays in the real window, which takes a display too.</param>
    /// <param name="width">Of the view, in units as its height. A wide one is 640 units.</param>
    /// <param name="glances">Whoever plays for years doesn't look at the town, only at what opens over it.</param>
    public PlayedGame(
        string language = "ja", Action<HeadlessHost> prepare = null, bool pictures = false, bool window = false, int width = 240, int height = 360,
        bool glances = false)
    {
        scale_ = pictures || window && PicturesFolder != null ? Studio.SCALE : 1;
        host_ = HeadlessHost.Install(width * scale_, height * scale_);
        eyes_ = new Eyes(host_);
        studio_ = pictures ? new Studio(host_) : null;
        window_ = window ? new PlayedWindow(host_) : null;
        host_.System.Language = language;
        host_.Window.Reply = (title, message, _) =>
        {
            Questions.Add(message);
            return Answers.TryDequeue(out int answer) ? answer : 0;
        };
        // What others wanted to save is no matter of this game.
        AppData.GetInstance().DropReserved();
        AppData.GetInstance().ForgetSounds();
        ext.util.Lib.ForgetPace();
        // Who the player is among others is read from this game's own folder.
        game.ZanvoService.GetInstance().Reboot();
        Log.SetListener(errors_);
        prepare?.Invoke(host_);
        if (window)
        {
            window_.Begin(new Main());
        }
        else
        {
            glanced_ = glances ? new GlancedGame(new Main()) : null;
            host_.Window.Begin(glanced_ ?? (IProgram)new Main());
        }
    }

    /// <summary>Where pictures of the game are wanted; null if nowhere.</summary>
    public static string PicturesFolder => Environment.GetEnvironmentVariable("NOREN_PICTURES");

    /// <summary>What the game asked in boxes of the window, and how the player answers: the first button unless told otherwise.</summary>
    public List<string> Questions { get; } = [];

    public Queue<int> Answers { get; } = [];

    public HeadlessHost Host => host_;

    private static InputState Input => (InputState)Machine.Input;

    public bool HasEnded => host_.Window.Closing;

    public FormBase Top => FormManager.GetInstance().GetTopForm();

    /// <summary>The window that is on top, if it isn't the town or the title.</summary>
    public SubForm TopWindow => Top as SubForm ?? throw new InvalidOperationException($"No window is on top, but {Top}");

    /// <summary>Plays on until a screen is on top.</summary>
    public T WaitFor<T>() where T : FormBase
    {
        WaitUntil(() => Top is T or null, typeof(T).Name);
        Assert(Top != null, $"The game has ended: {string.Join(' ', Questions)}");
        return (T)Top;
    }

    /// <summary>Plays on until something has come that other threads bring, however many frames that takes.</summary>
    public void WaitUntil(Func<bool> hasCome, [CallerArgumentExpression(nameof(hasCome))] string what = null)
    {
        for (long end = Environment.TickCount64 + PATIENCE; !hasCome(); Thread.Sleep(1))
        {
            Step();
            Assert(Environment.TickCount64 < end, $"{what} doesn't come; {Top} is on top, with: {string.Join(" | ", Texts)}; {errors_}");
        }
    }

    /// <summary>Whoever plays the same from here on gets the same game, however long it has loaded.</summary>
    public void BeginAnew(long seed)
    {
        Assert(BootForm.Services.Wait(PATIENCE), "The services don't come up.");
        host_.Clock.Turn(LOADED - host_.Clock.Monotonic);
        glanced_?.BeginAnew();
        ext.util.Lib.Randomize(seed);
    }

    /// <summary>Shows a screen alone.</summary>
    public T Show<T>(T form) where T : FormBase
    {
        FormManager.GetInstance().ChangeCurrentForm(form);
        Step(2);
        return form;
    }

    /// <summary>Opens a window over the screen that is there.</summary>
    public T Open<T>(T form) where T : FormBase
    {
        FormManager.GetInstance().Push(form);
        Step(2);
        return form;
    }

    /// <summary>Opens a screen, and answers what stands on the stack for it.</summary>
    public SubForm Open(Screen screen) => Open(screen.Open());

    /// <summary>Opens a screen over the title, where nothing else goes on.</summary>
    public T OpenAlone<T>(T screen) where T : Screen
    {
        WaitFor<TitleForm>();
        Open(screen);
        Settle();
        return screen;
    }

    /// <summary>Shows the main screen of the game that has begun, and closes the news of the day.</summary>
    public void EnterShop()
    {
        var shop = Show(AppData.GetInstance().frmGame_);
        Step(20);
        for (int i = 0; i < 20 && Top != shop; i++)
        {
            Tap(Key.Enter);
            Step(10);
        }
        Assert(Top == shop, $"{Top} doesn't close.");
        Step(10);
    }

    public void Step(int frames = 1)
    {
        for (int i = 0; i < frames; i++)
        {
            if (window_ != null)
            {
                window_.Step();
            }
            else
            {
                host_.Window.Step();
            }
        }
    }

    /// <summary>Lets time pass without looking; in the real window most of it is spent on drawing.</summary>
    public void Pass(int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            if (window_ != null && ++passed_ % LOOKS != 0)
            {
                window_.Pass();
            }
            else
            {
                Step();
            }
        }
    }

    public void Tap(int x, int y)
    {
        Press(x, y);
        LetGo();
    }

    /// <summary>Taps what has this touch value, wherever it stands. Pictures that are still loading may keep it away for a moment.</summary>
    public void TapOn(int value)
    {
        ReadQuestion();
        for (long end = Environment.TickCount64 + DELAY; !CanTapOn(value); Thread.Sleep(1))
        {
            Assert(Environment.TickCount64 < end, $"Nothing with the value {value >> 16}, {value & 0xFFFF} can be touched on {Top}.");
            Step();
        }
        var (x, y) = PlaceOf(value);
        Tap(x, y);
    }

    /// <summary>The middle of what has this touch value.</summary>
    public (int X, int Y) PlaceOf(int value) => Find(value) is var area ? (area.x + area.width / 2, area.y + area.height / 2) : default;

    public bool CanTapOn(int value) => Find(value) != null;

    private static TouchComponent Find(int value)
    {
        var view = GameView.GetInstance();
        return Enumerable.Range(0, view.GetComponentLength()).Select(view.GetComponent).FirstOrDefault(area => area?.value == value);
    }

    public void Tap(Key key)
    {
        Input.KeyDown(key);
        Step();
        Input.KeyUp(key);
        Step();
    }

    /// <summary>Closes the window as the player does, who may be asked something first. True if it is closed then.</summary>
    public bool CloseWindow()
    {
        host_.Window.RequestClose();
        Step(2);
        return HasEnded;
    }

    /// <summary>Types into the open text entry.</summary>
    public void Type(string text) => Input.TextEntry.Insert(text);

    public void Press(int x, int y)
    {
        Input.MouseMove(x * scale_, y * scale_);
        Input.MouseDown(MouseButton.Left);
        Step();
    }

    public void MoveTo(int x, int y)
    {
        Input.MouseMove(x * scale_, y * scale_);
        Step();
    }

    public void LetGo()
    {
        Input.MouseUp(MouseButton.Left);
        Step();
    }

    public void TurnWheel(int notches)
    {
        Input.TurnWheel(notches);
        Step(Math.Abs(notches) + 1);
    }

    /// <summary>What can be seen now. With a name it is written into the folder that NOREN_PICTURES names, if that is set.</summary>
    public Picture Photograph(string name = null)
    {
        var picture = studio_?.Photograph() ?? window_.Capture();
        if (name != null && PicturesFolder is { } folder)
        {
            File.WriteAllBytes(Path.Combine(Directory.CreateDirectory(folder).FullName, name + ".png"), picture.EncodePng());
        }
        return picture;
    }

    public void Dispose()
    {
        // What still runs would be part of the next game. Whoever loads pictures asks this thread for help.
        for (long end = Environment.TickCount64 + PATIENCE; ext.util.ThreadPool.GetWorkCount() > 0; ((IProgram)zanvo.vexa.ui.IApplication.GetCurrentApp()).Idle(1))
        {
            Assert(Environment.TickCount64 < end, "The pictures don't come.");
        }
        Assert(BootForm.Services.Wait(PATIENCE), "The services don't come up.");
        if (window_ != null)
        {
            window_.End();
        }
        else
        {
            host_.Window.End();
        }
        GameView.GetInstance().SetScaleRatio(100);
        AppData.GetInstance().ClearEffects();
        Log.SetListener(null);
        studio_?.Dispose();
        window_?.Dispose();
        host_.Dispose();
        JThread.abort_ = false;
        // Without a server in its settings a game turns the network off.
        Config.INTERNET = true;
        // Nor does its server's time hold for the next one.
        ClockTime.Connect = null;
        ClockTime.SetTime(null);
        Language.InitStaticFields();
        zanvo.vexa.ui.TextLayout.Inks.Clear();
    }

    private static void Assert(bool condition, string message)
    {
        if (!condition)
        {
            throw new TimeoutException(message);
        }
    }
    /// <summary>What went wrong unseen.</summary>
    private sealed class Errors : LogListener
    {
        private readonly System.Collections.Concurrent.ConcurrentQueue<string> lines_ = new();

        public void OnRecvLog(string log) => lines_.Enqueue(log);

        public override string ToString() => string.Join(" | ", lines_.Distinct());
    }
}
