namespace Noren.Host;

/// <summary>Stands still until it is turned: by a test, by each frame, or by the UI thread sleeping.</summary>
public sealed class HeadlessClock : IClock
{
    private readonly int uiThread = Environment.CurrentManagedThreadId;
    private long elapsed;
    private long start = new DateTimeOffset(2024, 4, 1, 9, 0, 0, TimeSpan.Zero).ToUnixTimeMilliseconds();

    public long UtcMilliseconds => start + Monotonic;

    public long Monotonic => Interlocked.Read(ref elapsed);

    public TimeSpan ZoneOffset { get; set; } = TimeSpan.FromHours(9);

    /// <summary>Sets the system's clock, as a player may; <see cref="Monotonic"/> doesn't notice.</summary>
    public void Set(DateTimeOffset now) => start = now.ToUnixTimeMilliseconds() - Monotonic;

    public void Turn(long milliseconds) => Interlocked.Add(ref elapsed, milliseconds);

    /// <summary>Only the UI thread turns the clock; workers give way for a real moment, else they would race it ahead.</summary>
    public void Sleep(int milliseconds)
    {
        if (Environment.CurrentManagedThreadId == uiThread)
        {
            Turn(milliseconds);
        }
        else
        {
            Thread.Sleep(Math.Min(milliseconds, 1));
        }
    }
}
