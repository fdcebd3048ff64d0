namespace Noren.Host;

/// <summary>
/// The window. The game draws into its view: all of the window but the few pixels that are left of the last whole unit.
/// All sizes and positions are pixels of the view.
/// </summary>
public interface IWindow
{
    int Width { get; }

    int Height { get; }

    float DotsPerInch { get; }

    bool FullScreen { get; set; }

    /// <summary>The window's own size, which means something only to the system. One that the display has no room for is made smaller.</summary>
    (int Width, int Height) Size { get; set; }

    bool Minimised { get; }

    /// <summary>The mouse pointer is a hand, since it is on something that can be pressed.</summary>
    bool ShowsHand { get; set; }

    /// <summary>Frames a second; the program may set it anew in every frame.</summary>
    int FrameRate { get; set; }

    string Title { get; set; }

    /// <summary>The picture that the system shows for the window.</summary>
    void SetIcon(Picture icon);

    /// <summary>Runs the program until <see cref="Close"/> is called or the player closes the window.</summary>
    void Run(IProgram program);

    /// <summary>Ends <see cref="Run"/> after the current frame, without asking the program.</summary>
    void Close();

    /// <summary>
    /// Asks a question and answers with the index of the pressed button, or -1 if the player backed out.
    /// Returns only then: the window keeps drawing and listening meanwhile. Without buttons there is one: "OK".
    /// </summary>
    int Ask(string title, string message, params ReadOnlySpan<string> buttons);

    /// <summary>Begins to take typed text, input methods included.</summary>
    ITextEntry BeginTextEntry(string text, int maxLength);

    /// <summary>The view as it was last presented, 0xAARRGGBB row by row.</summary>
    Picture Capture();
}
