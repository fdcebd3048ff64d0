using System.Text;
using Noren.Host;
using Xunit;
using zanvo.vexa.io;

namespace Noren.Tests;

public sealed class RecordTests : IDisposable
{
    private static readonly byte[] first = Encoding.UTF8.GetBytes("first"), second = Encoding.UTF8.GetBytes("second");

    private readonly HeadlessHost host = HeadlessHost.Install();

    public void Dispose() => host.Dispose();

    private string FileOf(string record) => Path.Combine(host.System.DataFolder, "rs", record);

    private void Damage(string record)
    {
        byte[] stored = File.ReadAllBytes(FileOf(record));
        stored[^1] ^= 1;
        File.WriteAllBytes(FileOf(record), stored);
    }

    [Fact]
    public void ARecordLiesBehindItsChecksum()
    {
        RecordStore.OpenRecordStore(0, encryptionKey: [0]).WriteRecord(1, Encoding.UTF8.GetBytes("abc"));
        Assert.Equal("00000000359A67D0616263", Convert.ToHexString(File.ReadAllBytes(FileOf("0001"))));
        Assert.Throws<IllegalFileException>(() => RecordStore.ReadRecord(0, 1));
    }

    [Fact]
    public void TheVersionBeforeADamagedRecordAnswers()
    {
        RecordStore.WriteRecord(0, 1, first);
        RecordStore.WriteRecord(0, 1, second);
        Assert.Equal(second, RecordStore.ReadRecord(0, 1));
        Damage("0001");
        Assert.Equal(first, RecordStore.ReadRecord(0, 1));

        RecordStore.WriteRecord(0, 1, second);
        File.Delete(FileOf("0001"));
        Assert.Equal(first, RecordStore.ReadRecord(0, 1));
        RecordStore.WriteRecord(0, 1, second);
        Damage("0001");
        Damage("0001_old");
        Assert.Throws<IllegalFileException>(() => RecordStore.ReadRecord(0, 1));
    }

    [Fact]
    public void ARecordGoesBackToTheVersionBeforeOnce()
    {
        RecordStore.WriteRecord(0, 1, first);
        Assert.False(RecordStore.HasOlder(0, 1));
        RecordStore.WriteRecord(0, 1, second);
        Assert.True(RecordStore.HasOlder(0, 1));
        RecordStore.GoBack(0, 1);
        Assert.Equal(first, RecordStore.ReadRecord(0, 1));
        Assert.False(RecordStore.HasOlder(0, 1));
    }

    [Fact]
    public void RecordsAreCountedByTheHighestNumberWhateverLiesBesideThem()
    {
        RecordStore store = RecordStore.OpenRecordStore(0);
        Assert.Equal(0, store.GetNumRecords());
        Assert.Equal([], store.ReadRecord(3));
        Assert.Equal(-1, store.GetRecordSize(3));

        store.WriteRecord(5, first);
        store.WriteRecord(5, second);
        foreach (string other in new[] { "0009_new", "0008.tmp", "2007", "12006", "@LOG" })
        {
            File.WriteAllBytes(FileOf(other), []);
        }
        Assert.Equal(6, store.GetNumRecords());
        Assert.Equal(6, store.AddRecord());
        Assert.Equal([], store.ReadRecord(6));

        store.RemoveAllRecord();
        Assert.Equal(0, store.GetNumRecords());
        Assert.Equal([], store.ReadRecord(5));
        Assert.Throws<ArgumentOutOfRangeException>(() => store.WriteRecord(1000, first));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AllRecordsMoveAtOnceOrNotAtAll(bool compress)
    {
        RecordStore.WriteRecord(0, 0, first);
        RecordStore.WriteRecord(0, 1, second);
        RecordStore.WriteRecord(0, 2, second);
        byte[] all = RecordStore.ReadAllRecords([1], compress);
        RecordStore.WriteRecord(0, 0, second);
        Assert.ThrowsAny<Exception>(() => RecordStore.WriteAllRecords(all[..^1]));
        Assert.Equal(second, RecordStore.ReadRecord(0, 0));

        RecordStore.OpenRecordStore(0).RemoveAllRecord();
        RecordStore.WriteAllRecords(all);
        Assert.Equal(first, RecordStore.ReadRecord(0, 0));
        Assert.Equal([], RecordStore.ReadRecord(0, 1));
        Assert.Equal(second, RecordStore.ReadRecord(0, 2));
        Assert.Throws<IllegalFileException>(() => RecordStore.WriteAllRecords([0, 0, 0, 3, 0xE8, 0, 0, 0, 0]));
    }

    /// <summary>The program died at each step of replacing two records.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void RecordsThatBelongTogetherAreNeverReplacedByHalf(int step)
    {
        RecordStore.WriteTogether((0, second), (1, second));
        byte[] stored = File.ReadAllBytes(FileOf("0000"));
        RecordStore.WriteRecord(0, 0, first);
        RecordStore.WriteRecord(0, 1, first);
        File.WriteAllBytes(FileOf("0000_waiting"), stored);
        if (step > 0)
        {
            File.WriteAllBytes(FileOf("0001_waiting"), stored);
        }
        if (step > 1)
        {
            File.WriteAllBytes(FileOf("all_there"), []);
        }
        if (step > 2)
        {
            File.Move(FileOf("0000"), FileOf("0000_old"), true);
            File.Move(FileOf("0000_waiting"), FileOf("0000"));
        }
        RecordStore.FinishTogether();
        byte[] expected = step > 1 ? second : first;
        Assert.Equal(expected, RecordStore.ReadRecord(0, 0));
        Assert.Equal(expected, RecordStore.ReadRecord(0, 1));
        Assert.Equal(["0000", "0000_old", "0001", "0001_old"], Directory.GetFiles(Path.GetDirectoryName(FileOf("0"))!).Select(Path.GetFileName).Order());
        RecordStore.FinishTogether();
        Assert.Equal(expected, RecordStore.ReadRecord(0, 1));
    }

    [Fact]
    public void ABackupComesBackOnceAndADamagedOneNever()
    {
        var store = RecordStore.OpenRecordStore(0);
        store.WriteRecord(1, [1, 2, 3]);
        Assert.True(RecordStore.Backup(0, 1));
        store.WriteRecord(1, [9]);
        Assert.Equal(2, store.GetNumRecords());
        Assert.True(RecordStore.Restore(0, 1));
        Assert.Equal([1, 2, 3], store.ReadRecord(1));
        Assert.False(RecordStore.Restore(0, 1) || RecordStore.Backup(0, 5));

        RecordStore.Backup(0, 1);
        Storage.Write(Storage.MEDIA_RECORDSTORE, RecordStore.GetBackupFileName(0, 1), [1, 2, 3, 4, 5, 6, 7, 8, 9]);
        Assert.False(RecordStore.Restore(0, 1));
        Assert.Equal([1, 2, 3], store.ReadRecord(1));
    }

    [Fact]
    public void FilesStayInsideTheirFolder()
    {
        Storage files = Storage.Open(Storage.MEDIA_DATAFOLDER);
        files.Write("news/today.txt", first);
        files.Write("a", second);
        Assert.Equal(["a", "news/today.txt"], files.GetFiles().Order());
        Assert.Equal(5, files.GetSize("news/today.txt"));
        files.Delete("a");
        Assert.Null(files.Read("a"));
        foreach (string outside in new[] { "../rs/0001", "/tmp/x", "news/../../x", "" })
        {
            Assert.Throws<UnauthorizedAccessException>(() => files.Write(outside, first));
            Assert.Throws<UnauthorizedAccessException>(() => files.Delete(outside));
        }
    }

    [Fact]
    public void SettingsOutliveTheProgramAndADamagedFile()
    {
        PlayerPrefs.SetInt("speed", 3);
        PlayerPrefs.SetString("店名", "のれん\n\"1\"");
        PlayerPrefs.SetFloat("volume", 0.1f);
        PlayerPrefs.Save();
        PlayerPrefs.SetInt("speed", 4);
        PlayerPrefs.DeleteKey("volume");
        PlayerPrefs.Save();
        Restart();
        Assert.Equal(4, PlayerPrefs.GetInt("speed"));
        Assert.Equal("のれん\n\"1\"", PlayerPrefs.GetString("店名"));
        Assert.False(PlayerPrefs.HasKey("volume"));
        Assert.Equal(7, PlayerPrefs.GetInt("missing", 7));

        string file = Path.Combine(host.System.DataFolder, "files", "settings.json");
        File.WriteAllText(file, "{\"speed\": null}");
        Restart();
        Assert.Equal("", PlayerPrefs.GetString("speed"));

        File.WriteAllText(file, "{\"speed\": ");
        Restart();
        Assert.Equal(3, PlayerPrefs.GetInt("speed"));
        Assert.Equal(0.1f, PlayerPrefs.GetFloat("volume"));
    }

    /// <summary>Quotation marks are missing, there is a comma too many, a note, and the mark that some editors put before every text.</summary>
    [Fact]
    public void SettingsWrittenByHandAreReadAsTheyAreMeant()
    {
        Directory.CreateDirectory(Path.Combine(host.System.DataFolder, "files"));
        File.WriteAllText(
            Path.Combine(host.System.DataFolder, "files", "settings.json"), "{\"speed\": 4, \"SERVER\": null, // mine\n\"new\": {\"x\": [1]}, \"店名\": \"のれん\",\n}", Encoding.UTF8);
        Restart();
        Assert.Equal(4, PlayerPrefs.GetInt("speed"));
        Assert.Equal("", PlayerPrefs.GetString("SERVER"));
        Assert.Equal("のれん", PlayerPrefs.GetString("店名"));
    }

    /// <summary>Makes the settings forget what they have read.</summary>
    private void Restart()
    {
        string folder = host.System.DataFolder;
        host.System.DataFolder = folder + "-other";
        Assert.Equal(0, PlayerPrefs.GetInt("speed"));
        host.System.DataFolder = folder;
    }
}
