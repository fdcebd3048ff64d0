#nullable enable
using System.Globalization;
using System.Runtime.CompilerServices;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>
/// Lets all answers of workers come 40 to 500 ms late, as on a slow disk or from a far server: NOREN_LATE is a seed for how much. Whatever counts
/// frames where it should wait for an answer fails then.
/// </summary>
internal static class Lateness
{
    private const int LEAST = 40, MOST = 500;

    /// <summary>Sleepers take places that others need.</summary>
    private const int THREADS = 64;

    private static readonly Lock lock_ = new();

    [ModuleInitializer]
    internal static void Begin()
    {
        if (!int.TryParse(Environment.GetEnvironmentVariable("NOREN_LATE"), CultureInfo.InvariantCulture, out int seed))
        {
            return;
        }
        ThreadPool.SetMinThreads(THREADS, THREADS);
        var random = new Random(seed);
        Background.Delay = () =>
        {
            int time;
            lock (lock_)
            {
                // There is one before the work and one after it.
                time = random.Next(LEAST / 2, MOST / 2);
            }
            Thread.Sleep(time);
        };
    }
}
