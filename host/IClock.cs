namespace Noren.Host;

/// <summary>The time, which tests may turn by hand.</summary>
public interface IClock
{
    /// <summary>Milliseconds since 1 January 1970, universal time.</summary>
    long UtcMilliseconds { get; }

    /// <summary>Milliseconds since some start; never jumps when the system's clock is set.</summary>
    long Monotonic { get; }

    /// <summary>The standing offset of the local time zone, without daylight saving.</summary>
    TimeSpan ZoneOffset { get; }

    void Sleep(int milliseconds);
}
