namespace Noren.Host;

/// <summary>What every window does alike: the order of a frame, pausing, typed text and questions.</summary>
public abstract class WindowBase(InputState input) : IWindow
{
    private IProgram? program;
    private bool paused, closeWanted, closeAsked;

    public abstract int Width { get; }

    public abstract int Height { get; }

    public abstract float DotsPerInch { get; }

    public abstract bool FullScreen { get; set; }

    public abstract (int Width, int Height) Size { get; set; }

    public abstract bool Minimised { get; }

    public virtual bool ShowsHand { get; set; }

    public int FrameRate { get; set; } = 20;

    public abstract string Title { get; set; }

    protected InputState Input { get; } = input;

    internal bool Closing { get; private set; }

    /// <summary>The window closes, unless the program still has a question.</summary>
    internal bool Leaving => Closing || closeWanted || closeAsked;

    public abstract void SetIcon(Picture icon);

    public void Run(IProgram program)
    {
        Start(program);
        while (!Closing)
        {
            Frame();
        }
        Stop();
    }

    public void Close() => Closing = true;

    /// <summary>The player closes the window. The program is asked at the end of the frame; an open question counts as backed out of.</summary>
    public void RequestClose() => closeWanted = true;

    public virtual int Ask(string title, string message, params ReadOnlySpan<string> buttons)
    {
        var aside = Input.SetAside();
        int frameRate = FrameRate;
        FrameRate = 60;
        using var box = new QuestionBox(this, Machine.Renderer, Machine.Glyphs, title, message, buttons.IsEmpty ? ["OK"] : buttons.ToArray());
        try
        {
            while (!Closing && !closeWanted)
            {
                PollEvents();
                SwitchFullScreen();
                box.Draw();
                int? answer = box.Answer(Input);
                Input.EndFrame();
                Present(null);
                if (answer != null)
                {
                    return answer.Value;
                }
            }
            return -1;
        }
        finally
        {
            FrameRate = frameRate;
            Input.Restore(aside);
        }
    }

    public ITextEntry BeginTextEntry(string text, int maxLength)
    {
        var entry = new TextEntry(text, maxLength, EndTextEntry);
        Input.TextEntry = entry;
        TextEntryChanged(true);
        return entry;
    }

    public abstract Picture Capture();

    /// <summary>Takes in what happened since the last frame.</summary>
    protected abstract void PollEvents();

    /// <summary>Shows the view and waits until the next frame is due.</summary>
    /// <param name="idle">May use the time until then.</param>
    protected abstract void Present(IProgram? idle);

    /// <summary>Typed text is wanted from now on, or no longer.</summary>
    protected virtual void TextEntryChanged(bool active)
    {
    }

    protected internal void Start(IProgram program)
    {
        this.program = program;
        (Closing, closeWanted) = (false, false);
        program.Start();
    }

    protected internal void Stop()
    {
        program!.Quit();
        program = null;
    }

    protected internal void Frame()
    {
        PollEvents();
        SwitchFullScreen();
        (Machine.Clock as FrameClock)?.BeginFrame();
        if (Minimised != paused)
        {
            paused = Minimised;
            program!.Pause(paused);
        }
        if (!paused)
        {
            program!.Update();
            program.Repaint();
        }
        Input.EndFrame();
        Present(paused ? null : program);
        if (closeWanted)
        {
            AskProgram();
        }
    }

    private void AskProgram()
    {
        (closeWanted, closeAsked) = (false, true);
        Closing |= program!.MayClose();
        closeAsked = false;
    }

    private void SwitchFullScreen()
    {
        bool alt = Input.Held(Key.LeftAlt) || Input.Held(Key.RightAlt);
        if (Input.Pressed(Key.F11) || alt && Input.Take(Key.Enter))
        {
            FullScreen = !FullScreen;
        }
    }

    private void EndTextEntry(TextEntry entry)
    {
        if (Input.TextEntry == entry)
        {
            Input.TextEntry = null;
            TextEntryChanged(false);
        }
    }
}
