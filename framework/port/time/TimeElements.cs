namespace zanvo.vexa.util;

/// <summary>A duration in days, hours, minutes, seconds and milliseconds. What one of them can't hold goes over to the larger ones.</summary>
public record struct TimeElements(long Time)
{
    private const long SECOND = 1000, MINUTE = 60 * SECOND, HOUR = 60 * MINUTE, DAY = 24 * HOUR;

    public int Days
    {
        readonly get => (int)(Time / DAY);
        set => Time += (value - Days) * DAY;
    }

    public int Hour
    {
        readonly get => (int)(Time / HOUR % 24);
        set => Time += (value - Hour) * HOUR;
    }

    public int Minute
    {
        readonly get => (int)(Time / MINUTE % 60);
        set => Time += (value - Minute) * MINUTE;
    }

    public int Second
    {
        readonly get => (int)(Time / SECOND % 60);
        set => Time += (value - Second) * SECOND;
    }

    public int Milisecond
    {
        readonly get => (int)(Time % SECOND);
        set => Time += value - Milisecond;
    }

    /// <summary>All of it in milliseconds.</summary>
    public readonly long GetTime() => Time;
}
