using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.io;
using zanvo.vexa.util;

namespace Noren.Tests;

public sealed class SystemSaveTests : IDisposable
{
    private readonly HeadlessHost host = HeadlessHost.Install();
    private readonly AppData hub = AppData.GetInstance();

    public void Dispose() => host.Dispose();

    [Fact]
    public void SettingsAreKept()
    {
        Assert.True(hub.LoadSystem());
        Assert.Equal((3, -1), (hub.sysSave_.ints[AppData.SYSSAVEI_BGM_LEVEL], hub.sysSave_.ints[AppData.SYSSAVEI_SAVE1_DATE]));
        hub.sysSave_.ints[AppData.SYSSAVEI_BGM_LEVEL] = 5;
        hub.SaveSystem();
        hub.sysSave_ = null;
        Assert.True(hub.LoadSystem());
        Assert.Equal(5, hub.sysSave_.ints[AppData.SYSSAVEI_BGM_LEVEL]);
    }

    /// <summary>Only a record that is really written counts as saved.</summary>
    [Theory]
    [InlineData(0, true, 1)]
    [InlineData(2, true, 3)]
    [InlineData(9, false, 4)]
    public void ARefusedRecordIsWrittenAgain(int failures, bool written, int tries)
    {
        int count = 0;
        Assert.Equal(written, new RecordStoreResume().OnWriteRecordError(
            () => _ = count++ < failures ? throw new IOException() : 0, new IOException()));
        Assert.Equal(tries, count);
    }

    [Fact]
    public void BestScoresListsAndTheLastFailuresAreKept()
    {
        hub.LoadSystem();
        hub.SetHighScore(12);
        hub.SetMoneyHighScore(34);
        hub.silverWeek_.Add("2");
        hub.ravloWeek_.AddRange(["1", "3"]);
        hub.AddErrorLog(new string('a', 1000));
        hub.AddErrorLog(new string('b', 100));
        hub.silverWeek_.Clear();

        hub.LoadSystem();
        Assert.Equal((12, 34, AppData.APPLI_VERSION), (hub.GetHighScore(), hub.GetMoneyHighScore(), hub.sysSave_.ints[AppData.SYSSAVEI_FIRST_VERSION]));
        Assert.Equal(["2", "1", "3"], hub.silverWeek_.Concat(hub.ravloWeek_));
        Assert.Equal(new string('a', 924) + new string('b', 100), hub.sysSave_.strs[AppData.SYSSAVES_ERROR]);

        foreach (byte[] damaged in (byte[][])[[0, 0, 0, 9, 1], null])
        {
            hub.sysSave_.bins[AppData.SYSSAVEB_SILVER_WEEK] = damaged;
            RecordStore.WriteRecord(AppData.RS_SYSTEM, AppData.RSSYS_SYSSAVE, hub.sysSave_.ToByteArray());
            Assert.True(hub.LoadSystem());
            Assert.Equal((0, 2), (hub.silverWeek_.Count, hub.ravloWeek_.Count));
        }
    }

    /// <summary>What a won region left for the next one lies there too.</summary>
    [Fact]
    public void AFailureBeforeTheSystemSaveIsReadLeavesItAlone()
    {
        hub.LoadSystem();
        hub.SetHighScore(12);
        hub.SaveSystem();
        hub.sysSave_ = AppData.NewSystemSave();
        hub.AddErrorLog("The texts can't be read");
        hub.LoadSystem();
        Assert.Equal(12, hub.GetHighScore());
    }

    [Fact]
    public void ADamagedSystemSaveIsPutAsideAndTheGameIsStillThere()
    {
        hub.LoadSystem();
        hub.SaveSystem();
        byte[] game = new Property([], [0, 1, 4, .. new int[14], 90], [1234], ["まんぷく"], []).ToByteArray();
        RecordStore.WriteRecord(0, 1, game);
        string file = Path.Combine(host.System.DataFolder, "rs", "0000");
        byte[] damaged = [1, 2, 3, 4, 5, 6, 7, 8, 9];
        File.WriteAllBytes(file, damaged);

        Assert.False(hub.LoadSystem());
        Assert.Equal(damaged, File.ReadAllBytes(Path.Combine(host.System.DataFolder, "rs", "system_damaged")));
        Assert.Equal(game, RecordStore.ReadRecord(0, 1));
        Assert.Equal(90, hub.sysSave_.ints[AppData.SYSSAVEI_SAVE1_DATE]);
        Assert.Equal(["まんぷく", "1234"], hub.sysSave_.strs[AppData.SYSSAVES_SAVE1_NAME..(AppData.SYSSAVES_SAVE1_MONEY + 1)]);

        hub.SaveSystem();
        Assert.True(hub.LoadSystem());
    }
}
