#nullable enable
using main;
using Xunit;
using zanvo.vexa.io;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>A game that waits on a server for another machine.</summary>
public sealed class HandoverTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APackageWaitsUnderItsCodeUntilItIsTakenBack(bool overHttp)
    {
        using var game = new OnlineGame(overHttp);
        AppData.GetInstance().sysSave_.ints[AppData.SYSSAVEI_SAVE1_DATE] = 60;
        RecordStore.WriteRecord(0, 0, AppData.GetInstance().sysSave_.ToByteArray());
        RecordStore.WriteRecord(0, 1, AppData.GetInstance().sysSave_.ToByteArray());
        byte[] package = SavePackage.OfSaves()!.ToBytes();
        string code = ZanvoBase.ConnectMigrationStart(package);
        Assert.Equal(ZanvoBase.MIGRATION_START, ZanvoBase.ConnectMigrationState(code));
        Assert.Equal(package, ZanvoBase.ConnectMigrationRead(code));
        Assert.Equal(ZanvoBase.MIGRATION_COMPLETE, ZanvoBase.ConnectMigrationComplete(code));
        Assert.Equal(ZanvoBase.MIGRATION_NONE, ZanvoBase.ConnectMigrationCancel(code));
        Assert.Equal(ZanvoBase.MIGRATION_NONE, ZanvoBase.ConnectMigrationState(code));
        foreach (string wrong in (string[])[code, "", "../../rs/0001", new string('A', 1000)])
        {
            Assert.ThrowsAny<Exception>(() => ZanvoBase.ConnectMigrationRead(wrong));
        }
        Assert.ThrowsAny<Exception>(() => ZanvoBase.ConnectMigrationStart([1, 2, 3]));
        Assert.Empty(PackageFolder.Read());
    }
}
