namespace Noren.Host;

/// <summary>
/// What a window drives. All calls come from the one UI thread, every frame in this order:
/// <see cref="Update"/>, <see cref="Repaint"/>, <see cref="Idle"/>.
/// </summary>
public interface IProgram
{
    /// <summary>Called once the window and the renderer are there, before the first frame.</summary>
    void Start();

    void Update();

    /// <summary>All painting happens here.</summary>
    void Repaint();

    /// <summary>The next frame is due in so many milliseconds. A program with work to do may take as long. True if the frame shall come at once.</summary>
    bool Idle(int milliseconds) => false;

    /// <summary>The window was minimised (true) or shown again (false).</summary>
    void Pause(bool paused);

    /// <summary>The player wants to close the window. A program that can't end now asks him, and answers false to stay.</summary>
    bool MayClose() => true;

    /// <summary>The window is closing; nothing is called after this.</summary>
    void Quit();
}
