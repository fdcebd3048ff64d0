namespace Noren.Host;

/// <summary>
/// The time as the game sees it: for the thread of the window it stands still during a frame, so that all that happens in a frame happens
/// at once, and can be repeated.
/// </summary>
public sealed class FrameClock(IClock clock) : IClock
{
    private readonly int uiThread = Environment.CurrentManagedThreadId;
    private long utc = clock.UtcMilliseconds, monotonic = clock.Monotonic;

    public long UtcMilliseconds => Environment.CurrentManagedThreadId == uiThread ? utc : clock.UtcMilliseconds;

    public long Monotonic => Environment.CurrentManagedThreadId == uiThread ? monotonic : clock.Monotonic;

    public TimeSpan ZoneOffset => clock.ZoneOffset;

    /// <summary>Moves on to now. The window calls it before each frame.</summary>
    public void BeginFrame() => (utc, monotonic) = (clock.UtcMilliseconds, clock.Monotonic);

    public void Sleep(int milliseconds)
    {
        clock.Sleep(milliseconds);
        if (Environment.CurrentManagedThreadId == uiThread)
        {
            BeginFrame();
        }
    }
}
