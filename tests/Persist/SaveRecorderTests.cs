using Noren.Host;
using Xunit;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

public sealed class SaveRecorderTests : IDisposable
{
    private readonly SaveRecorder games_ = SaveRecorder.GetInstance();

    /// <summary>Games of later tests save with their own recorder again.</summary>
    public void Dispose() => SaveRecorder.instance_ = games_;

    private sealed class Hub() : SaveRecorder(task => task())
    {
        public List<string> Calls { get; } = [];

        public bool DiskFull { get; set; }

        protected override void OnSaveGame(bool auto) => Write(auto ? "auto" : "game");

        protected override void OnSaveSystem() => Write("system");

        private void Write(string save)
        {
            if (DiskFull)
            {
                throw new IOException("full");
            }
            Calls.Add(save);
        }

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
        hub.ReserveSystem();
        hub.SaveSystem();
        hub.SaveReserved();
        hub.SaveReserved();
        Assert.Equal(["system", "game", "auto", "system"], hub.Calls);
    }

    [Fact]
    public void ABackgroundSavePacksAtTheEndOfTheUpdateAndOnlyTheLastRequestCounts()
    {
        using var host = HeadlessHost.Install();
        var hub = new Hub();
        byte state = 1;
        byte[] written = null;
        void Save(int number) => hub.SaveGame(
            true, new Property(null, [number], null, null, [[], []]), id => [state, (byte)id], data => written = data);
        Save(1);
        Save(2);
        state = 7;
        Assert.Null(written);
        hub.SaveReserved();
        state = 9;
        hub.CancelAutoSave();
        var record = new Property();
        record.Load(written);
        Assert.Equal(2, record.ints[0]);
        Assert.Equal([[7, 0], [7, 1]], record.bins);
    }

    /// <summary>The title drops the game's saves just after the program has begun.</summary>
    [Fact]
    public void AFullDiskIsToldOnceThoughTheGameNeedsNoSavingAnyMore()
    {
        using var host = HeadlessHost.Install();
        var hub = new Hub { DiskFull = true };
        hub.ReserveSystem();
        hub.SaveReserved();
        hub.DropReservedGame();
        hub.SaveReserved();
        host.Clock.Sleep(10_000);
        hub.SaveReserved();
        Assert.Equal(["full"], hub.Calls);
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
