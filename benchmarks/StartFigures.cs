using System.Diagnostics;
using System.Globalization;

namespace Noren.Bench;

/// <summary>How soon the game shows itself, and what its title costs. Each run is a process of its own, since a start happens once.</summary>
internal static class StartFigures
{
    private const int RUNS = 7;

    public static IEnumerable<Figure> All()
    {
        var runs = new Lazy<double[][]>(() => [.. Enumerable.Range(0, RUNS).Select(_ => Run())]);
        yield return Median("start.first_frame_ms", "ms", 0);
        yield return Median("start.title_ms", "ms", 1);
        // What all processors have done by then: a busy machine changes it less than the time.
        yield return Median("start.title_work_ms", "ms", 2);
        yield return Median("title.memory_mb", "MB", 3);
        yield return Median("title.frame_us", "us", 4);

        Figure Median(string name, string unit, int column) =>
            new(name, unit, () => runs.Value.Select(run => run[column]).Order().ElementAt(RUNS / 2));
    }

    private static double[] Run()
    {
        string home = Directory.CreateTempSubdirectory("noren-start-").FullName;
        try
        {
            var start = new ProcessStartInfo(Environment.ProcessPath!, [typeof(StartFigures).Assembly.Location, StartRun.ARGUMENT])
            {
                RedirectStandardOutput = true,
                Environment = { ["NOREN_HOME"] = home },
            };
            using var process = Process.Start(start)!;
            string output = process.StandardOutput.ReadToEnd();
            process.WaitForExit();
            return [.. output.Split(' ').Select(number => double.Parse(number, CultureInfo.InvariantCulture))];
        }
        finally
        {
            Directory.Delete(home, true);
        }
    }
}
