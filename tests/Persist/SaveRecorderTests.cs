using Noren.Host;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

public class SaveRecorderTests
{
    private sealed class Hub() : SaveRecorder(task => task())
    {
        public List<string> Calls { get; } = [];

        public bool DiskFull { get; set; }

        protected override void OnSaveGame(bool auto)
        {
            if (DiskFull)
            {
                throw new IOException("full");
            }
            Calls.Add(auto ? "auto" : "game");
        }

        protected override void OnSaveSystem() => Calls.Add("system");

        protected override void OnSaveFailed(Exception error) => Calls.Add(error.Message);
    }

    [Fact]
    public void ReservedSavesRunOnceAtTheEndOfTheUpdate()
    {
        using var host = HeadlessHost.Install();
        var hub = new Hub();
        hub.SaveGame(true, false);
        hub.SaveGame(false, false);
        hub.SaveGame(false, false);
        hub.SaveSystem();
        hub.SaveReserved();
        hub.SaveReserved();
        Assert.Equal(["system", "game", "auto"], hub.Calls);
    }

    [Fact]
    public void AReservedSaveThatFailsIsToldOnceAndTriedAgain()
    {
        using var host = HeadlessHost.Install();
        var hub = new Hub { DiskFull = true };
        Assert.Throws<IOException>(() => hub.SaveGame(false, true));
        hub.SaveGame(false, false);
        for (int i = 0; i < 3; i++)
        {
            hub.SaveReserved();
            host.Clock.Sleep(10_000);
        }
        hub.DiskFull = false;
        hub.SaveReserved();
        hub.SaveReserved();
        Assert.Equal(["full", "game"], hub.Calls);
    }
}
