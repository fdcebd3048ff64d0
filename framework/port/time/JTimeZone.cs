using Noren.Host;

namespace zanvo.vexa.util;

/// <summary>A time zone with its standing offset; the game knows no daylight saving.</summary>
public sealed class JTimeZone
{
    private readonly string id_;

    /// <summary>The zone of that name, such as "Asia/Tokyo"; an unknown one has no offset.</summary>
    public JTimeZone(string id)
        : this(id, TimeZoneInfo.TryFindSystemTimeZoneById(id, out TimeZoneInfo zone) ? zone.BaseUtcOffset : TimeSpan.Zero)
    {
    }

    private JTimeZone(string id, TimeSpan offset)
    {
        id_ = id;
        UtcOffset = (long)offset.TotalMilliseconds;
    }

    /// <summary>What to add to universal time, in milliseconds.</summary>
    public long UtcOffset { get; }

    /// <summary>The device's zone, as it is set now.</summary>
    public static JTimeZone GetDefault() => new(TimeZoneInfo.Local.Id, Machine.Clock.ZoneOffset);

    public static JTimeZone GetTimeZone(string id) => new(id);

    public string GetID() => id_;

    public override string ToString() => id_;
}
