using System.Diagnostics;
using Noren.Host;
using Xunit;
using zanvo.vexa.io;

namespace Noren.Tests;

public class KillTests
{
    private const int LANES = 4, KILLS = 75;

    [Fact]
    public void AProgramThatIsKilledWhileSavingLeavesTheOldSaveOrTheNewOne()
    {
        using var host = HeadlessHost.Install();
        Parallel.For(0, LANES, new ParallelOptions { MaxDegreeOfParallelism = LANES }, lane =>
        {
            var random = new Random(lane);
            string module = $"lane{lane}";
            string kept = Path.Combine(host.System.DataFolder, "rs", module, "0001_old");
            for (int kill = 0; kill < KILLS; kill++)
            {
                int finished = SaveUntilKilled(host.System.DataFolder, module, random.Next(20));
                // Without the version before it, the newest one has to be whole by itself.
                File.Delete(kept);
                int found = SavingProgram.NumberOf(RecordStore.OpenRecordStore(0, module).ReadRecord(1));
                Assert.InRange(found, finished, finished + 1);
            }
        });
    }

    /// <summary>Answers with the last save that was finished.</summary>
    private static int SaveUntilKilled(string folder, string module, int milliseconds)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(SavingProgram).Assembly.Location, "save", folder, module])
        {
            RedirectStandardOutput = true,
            Environment = { ["TMPDIR"] = folder, ["TMP"] = folder },
        };
        using Process program = Process.Start(start);
        string last = program.StandardOutput.ReadLine();
        Thread.Sleep(milliseconds);
        program.Kill();
        string[] rest = program.StandardOutput.ReadToEnd().Split(Environment.NewLine);
        program.WaitForExit();
        // The last line may have been cut off, so only those that end in a line break count.
        return int.Parse(rest.Length > 1 ? rest[^2] : last);
    }
}
