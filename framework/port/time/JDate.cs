/*
 * Holds an instant as one changeable count of milliseconds, on which equality and hash rest, so a
 * date must not change while it is a key.
 */
namespace zanvo.vexa.util;

/// <summary>An instant, in milliseconds since 1970, universal time.</summary>
public sealed class JDate(long ms)
{
    private long time_ = ms;

    public JDate() : this(JSystem.CurrentTimeMillis())
    {
    }

    /// <summary>
    /// ToUniversalTime takes a time of unspecified kind as local; parts of a millisecond are cut
    /// off.
    /// </summary>
    public JDate(DateTime time) : this((long)(time.ToUniversalTime() - DateTime.UnixEpoch).TotalMilliseconds)
    {
    }

    /// <summary>The instant in universal time.</summary>
    public DateTime GetDateTime() => DateTime.UnixEpoch.AddMilliseconds(time_);

    public long GetTime() => time_;

    public void SetTime(long ms) => time_ = ms;

    public JDate Clone() => new(time_);

    public override bool Equals(object obj) => obj is JDate other && other.time_ == time_;

    public override int GetHashCode() => time_.GetHashCode();
}
