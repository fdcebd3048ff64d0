using Noren.Host;
using Xunit;
using zanvo.vexa.io;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Backups that are made by themselves, on a clock that may be wrong.</summary>
public sealed class BackupTests : IDisposable
{
    private const long DAY = 86_400_000;

    private readonly HeadlessHost host_ = HeadlessHost.Install();
    private readonly Hub hub_ = new();
    private int count_;

    public void Dispose() => host_.Dispose();

    private sealed class Hub : ZanvoBase
    {
        public void Begin()
        {
            SetOfflineMode(true);
            Init(1, "", "", [], NETLEVEL_LOW);
            Start();
        }
    }

    private void Begin(long interval = 4 * DAY)
    {
        hub_.Begin();
        hub_.SetBackupMethod(() => [1, (byte)++count_], interval);
        Pass(0);
    }

    /// <summary>Time passes, and frames with it.</summary>
    private void Pass(long milliseconds)
    {
        host_.Clock.Turn(milliseconds + 1_000);
        hub_.UpdateBackupReserve();
        hub_.thBackupThread?.Wait();
    }

    [Fact]
    public void OneIsMadeEveryFewDaysAndTheLastFiveAreKept()
    {
        Begin();
        Pass(3 * DAY);
        Assert.Empty(DatedCopies.All);
        for (int i = 0; i < 7; i++)
        {
            Pass(4 * DAY);
        }
        Assert.Equal([7, 6, 5, 4, 3], DatedCopies.All.Select(copy => (int)DatedCopies.Open(copy)[1]));
    }

    [Fact]
    public void TheIntervalIsThreeToSevenDaysAndOutlivesTheProgram()
    {
        hub_.Begin();
        var intervals = Enumerable.Range(0, 100).Select(_ =>
        {
            PlayerPrefs.DeleteKey("BACKUP_INTERVAL");
            hub_.SetBackupMethod(() => null);
            return PlayerPrefs.GetInt("BACKUP_INTERVAL") / (double)(DAY / 1000);
        }).ToArray();
        Assert.All(intervals, days => Assert.InRange(days, 3, 7));
        Assert.True(intervals.Max() - intervals.Min() > 2);
        hub_.SetBackupMethod(() => null);
        Assert.Equal(intervals[^1], PlayerPrefs.GetInt("BACKUP_INTERVAL") / (double)(DAY / 1000));
    }

    /// <summary>Neither the one that was made in a wrong year nor the waiting for that year keeps others away.</summary>
    [Fact]
    public void AClockThatWasWrongKeepsNoBackupAway()
    {
        Begin();
        host_.Clock.Set(new(2050, 1, 1, 0, 0, 0, TimeSpan.Zero));
        Pass(0);
        Assert.Equal(2050, Assert.Single(DatedCopies.All).Made.Year);
        host_.Clock.Set(new(2024, 5, 1, 0, 0, 0, TimeSpan.Zero));
        Pass(0);
        Assert.Single(DatedCopies.All);
        for (int i = 0; i < 6; i++)
        {
            Pass(5 * DAY);
        }
        Assert.All(DatedCopies.All, copy => Assert.Equal(2024, copy.Made.Year));
    }

    [Fact]
    public void OneThatFailsIsTriedAgainLater()
    {
        Begin();
        string folder = Path.Combine(host_.System.DataFolder, "files", "backups");
        File.WriteAllBytes(folder, []);
        Pass(5 * DAY);
        File.Delete(folder);
        Pass(200_000);
        Assert.Empty(DatedCopies.All);
        Pass(200_000);
        Assert.Single(DatedCopies.All);
    }
}
