namespace Noren.Host;

/// <summary>The system's clock.</summary>
internal sealed class DesktopClock : IClock
{
    public long UtcMilliseconds => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();

    public long Monotonic => Environment.TickCount64;

    public TimeSpan ZoneOffset => TimeZoneInfo.Local.BaseUtcOffset;

    public void Sleep(int milliseconds) => Thread.Sleep(milliseconds);
}
