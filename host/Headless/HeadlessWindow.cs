namespace Noren.Host;

/// <summary>A window that nobody sees: a test steps its frames, acts as the player and answers its questions.</summary>
public sealed class HeadlessWindow(InputState input, HeadlessClock clock, HeadlessRenderer renderer, int width, int height) : WindowBase(input)
{
    private int width = width;
    private int height = height;
    private bool minimised;

    public override int Width => width;

    public override int Height => height;

    public override float DotsPerInch => 96;

    public override bool FullScreen { get; set; }

    public override (int Width, int Height) Size { get => (width, height); set => (width, height) = value; }

    public override bool Minimised => minimised;

    public override string Title { get; set; } = "";

    /// <summary>Answers the program's questions: gets title, message and buttons, returns the index of one or -1.</summary>
    public Func<string, string, string[], int>? Reply { get; set; }

    /// <summary>Acts as the player before every frame, with the last one's drawing still listed; also while a question is open that no <see cref="Reply"/> answers.</summary>
    public Action? Player { get; set; }

    /// <summary>Starts the program; <see cref="Step"/> then runs it frame by frame.</summary>
    public void Begin(IProgram program) => Start(program);

    public void End() => Stop();

    /// <summary>Runs frames and turns the clock by their length; none after the program has closed the window.</summary>
    public void Step(int frames = 1)
    {
        for (int i = 0; i < frames && !Closing; i++)
        {
            Frame();
        }
    }

    /// <summary>Presses and lets go at a place of the view, in two frames.</summary>
    public void Tap(float x, float y)
    {
        Input.MouseMove(x, y);
        Input.MouseDown(MouseButton.Left);
        Step();
        Input.MouseUp(MouseButton.Left);
        Step();
    }

    /// <summary>Presses and lets go of a key, in two frames.</summary>
    public void Tap(Key key)
    {
        Input.KeyDown(key);
        Step();
        Input.KeyUp(key);
        Step();
    }

    /// <summary>Types into the open text entry.</summary>
    public void Type(string text) => Input.TextEntry!.Insert(text);

    /// <summary>Shows what an input method composes in the open text entry.</summary>
    public void Compose(string composition) => Input.TextEntry!.Compose(composition);

    public void Resize(int width, int height) => (this.width, this.height) = (width, height);

    public void Minimise(bool minimised) => this.minimised = minimised;

    public override int Ask(string title, string message, params ReadOnlySpan<string> buttons)
    {
        if (Reply != null)
        {
            return Reply(title, message, buttons.ToArray());
        }
        return Player != null
            ? base.Ask(title, message, buttons)
            : throw new InvalidOperationException($"The program asks \"{title}: {message}\" and the test set no Reply.");
    }

    public override void SetIcon(Picture icon)
    {
    }

    /// <summary>Blank: nothing is painted without a graphics card. <see cref="HeadlessRenderer"/> lists what would be.</summary>
    public override Picture Capture() => new(width, height);

    protected override void PollEvents()
    {
        Player?.Invoke();
        renderer.BeginFrame();
    }

    protected override void Present(IProgram? idle) => clock.Turn(1000 / Math.Max(1, FrameRate));
}
