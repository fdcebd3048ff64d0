using System.Diagnostics;
using System.Globalization;

namespace Noren.Bench;

/// <summary>One measured number. Its name says what it counts, in the end "per_s", "ms", "us" or "bytes".</summary>
internal sealed record Figure(string Name, string Unit, Func<double> Measure)
{
    private const double SECONDS = 0.5;

    /// <summary>How often something is done in a second.</summary>
    /// <param name="work">Does it a few times and answers how many.</param>
    public static Figure Rate(string name, string unit, Func<int> work) => new(name, unit, () =>
    {
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start).TotalSeconds < SECONDS;)
        {
            work();
        }
        double best = 0;
        for (int round = 0; round < 5; round++)
        {
            long start = Stopwatch.GetTimestamp(), done = 0;
            double seconds;
            do
            {
                done += work();
                seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
            }
            while (seconds < SECONDS / 5);
            best = Math.Max(best, done / seconds);
        }
        return best;
    });

    /// <summary>How long something takes.</summary>
    public static Figure Milliseconds(string name, Action work) => new(name, "ms", () => 1000 / Rate(name, "per s", () =>
    {
        work();
        return 1;
    }).Measure());

    public static Figure Microseconds(string name, Action work) => new(name, "us", () => Milliseconds(name, work).Measure() * 1000);

    /// <summary>What is allocated when something is done once more, after it was done often enough to settle.</summary>
    public static Figure Bytes(string name, Action work) => new(name, "B", () =>
    {
        for (int i = 0; i < 100; i++)
        {
            work();
        }
        // When a collection in the background ends, what the thread has left of its last 8 KB counts as taken, but not twice in a row.
        return Math.Min(Measure(), Measure());

        long Measure()
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            work();
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    });

    public void Print() => Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{Name} {Measure():0.###} {Unit}"));
}
