using Noren.Host;

namespace zanvo.vexa.util;

/// <summary>
/// The time for everything a player could gain by moving the device's clock. It is the device's until the server's
/// is known, and from then on runs from that one, whatever the device's clock does.
/// </summary>
public static class ClockTime
{
    private static readonly int[] RetrySeconds = [5, 15, 30, 60];
    private static readonly Lock lock_ = new();

    /// <summary>A device's clock that moves so many milliseconds more or less than the steady one has jumped.</summary>
    private const long JUMP = 5_000;

    private static long? offset_;
    private static bool updating_;

    /// <summary>How far the device's clock was ahead of the steady one in the last frame.</summary>
    private static long lead_;

    /// <summary>Asks the server for its time and passes it to <see cref="SetTime"/>; set by the layer that knows the server.</summary>
    public static Action Connect { get; set; }

    /// <summary>Since the last frame the machine has slept, while the steady clock stood still, or somebody has set the device's clock.</summary>
    public static bool HasJumped { get; private set; }

    /// <summary>The trusted time in milliseconds since 1970.</summary>
    public static long GetTime()
    {
        lock (lock_)
        {
            return offset_ is long offset ? Machine.Clock.Monotonic + offset : JSystem.CurrentTimeMillis();
        }
    }

    /// <param name="time">The server's time; null when it isn't known any more.</param>
    public static void SetTime(long? time)
    {
        lock (lock_)
        {
            offset_ = time - Machine.Clock.Monotonic;
        }
    }

    /// <summary>Compares the clocks. Called once a frame.</summary>
    public static void Frame()
    {
        long lead = JSystem.CurrentTimeMillis() - Machine.Clock.Monotonic;
        HasJumped = Math.Abs(lead - lead_) > JUMP;
        lead_ = lead;
        if (HasJumped)
        {
            UpdateServerTime();
        }
    }

    /// <summary>Fetches the server's time again in the background, since the steady clock may stand still while the device sleeps.</summary>
    public static void UpdateServerTime()
    {
        lock (lock_)
        {
            if (offset_ == null || updating_ || Connect == null)
            {
                return;
            }
            updating_ = true;
        }
        new JThread(Update).Start();
    }

    private static void Update()
    {
        try
        {
            for (int i = 0; !TryConnect(); i = Math.Min(i + 1, RetrySeconds.Length - 1))
            {
                JThread.Sleep(RetrySeconds[i] * 1000L);
            }
        }
        finally
        {
            lock (lock_)
            {
                updating_ = false;
            }
        }
    }

    /// <summary>True when there is no point in trying again: the time came, the server doesn't give it, or there is none any more.</summary>
    private static bool TryConnect()
    {
        try
        {
            Connect?.Invoke();
            return true;
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            return e.Message.Contains("404");
        }
    }
}
