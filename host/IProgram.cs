namespace Noren.Host;

/// <summary>
/// What a window drives. All calls come from the one UI thread, every frame in this order:
/// <see cref="Update"/>, <see cref="LateUpdate"/>, <see cref="Repaint"/>.
/// </summary>
public interface IProgram
{
    /// <summary>Called once the window and the renderer are there, before the first frame.</summary>
    void Start();

    void Update();

    void LateUpdate();

    /// <summary>All painting happens here.</summary>
    void Repaint();

    /// <summary>The window was minimised (true) or shown again (false).</summary>
    void Pause(bool paused);

    /// <summary>The window is closing; nothing is called after this.</summary>
    void Quit();
}
