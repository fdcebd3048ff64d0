using System.IO.Compression;
using System.Text;
using form;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.io;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>What a player gives away, and what he has deleted.</summary>
public sealed class SupportTests
{
    private static AppData Hub => AppData.GetInstance();

    [Theory]
    [InlineData(240)]
    [InlineData(640)]
    public void AReportHoldsWhatItSaysAndNoSecrets(int width)
    {
        using var play = new PlayedGame(width: width);
        Begin(play);
        ErrorReport.Write(new IOException($"{Environment.GetFolderPath(Environment.SpecialFolder.UserProfile)}/ramen is cold"));
        Hub.sysSave_.strs[AppData.SYSSAVES_MIGRATION_CODE] = "SECRET22";
        Hub.sysSave_.bins[AppData.SYSSAVEB_ZANVO_SERVICE] = Encoding.UTF8.GetBytes("who the player is");
        play.Open(new ConfigForm());
        play.TapOn("報告");
        play.TapOn("お店のデータ");
        play.TapOn("ファイルを作る");
        play.Settle();
        string folder = Assert.Single(play.Host.System.ShownFolders), file = Assert.Single(Directory.GetFiles(folder));
        Assert.True(play.Sees(Path.GetFileName(file)));
        var parts = Read(file);
        Assert.Equal(["computer.txt", "errors.txt"], parts.Keys);
        string errors = Encoding.UTF8.GetString(parts["errors.txt"]);
        Assert.Contains("ramen is cold", errors);
        Assert.DoesNotContain(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile) + "/", errors);

        File.Delete(file);
        play.TapOn("お店のデータ");
        play.TapOn("ファイルを作る");
        play.Settle();
        Directory.CreateDirectory(Path.Combine(folder, "..", "transfer"));
        File.Copy(Directory.GetFiles(folder)[0], Path.Combine(folder, "..", "transfer", "report.zip"));
        File.WriteAllBytes(Path.Combine(folder, "..", "transfer", "other.zip"), [80, 75, 5, 6, 1, 2, 3]);
        Assert.Equal("のれん", Assert.Single(PackageFolder.Read()).Package.Shop.Name);
        byte[] shop = Parcel.Unwrap(Read(Assert.Single(Directory.GetFiles(folder)))["shop.noren"]);
        Assert.Equal("のれん", SavePackage.Read(shop).Shop.Name);
        var settings = new Property();
        settings.Load(StreamUtil.Read(new ByteArrayInputStream(shop), true));
        Assert.Equal("", settings.strs[AppData.SYSSAVES_MIGRATION_CODE]);
        Assert.Empty(settings.bins[AppData.SYSSAVEB_ZANVO_SERVICE]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void NothingIsDeletedBeforeFourLocksAreOpen(bool all)
    {
        using var play = new PlayedGame(width: 640);
        Begin(play);
        Hub.SaveGame(false, true);
        play.Open(new ConfigForm());
        play.TapOn("削除");
        play.TapOn(all ? "ゲームもぜんぶ" : "サービスの記録");
        play.Settle();
        play.TapOn("消す");
        play.Settle();
        Assert.False(play.Sees("本当に"));
        play.Press(Key.Up, Key.Enter, Key.Right, Key.Enter, Key.Right, Key.Enter, Key.Right, Key.Enter);
        play.TapOn("消す");
        play.Settle();
        Assert.True(play.Sees("本当に"));
        play.Press(Key.Left, Key.Enter);
        if (all)
        {
            var title = play.WaitFor<TitleForm>();
            Assert.Equal(TitleForm.NEW_GAME, title.Focus);
            Assert.Empty(RecordStore.ReadRecord(0, 1));
        }
        else
        {
            play.WaitUntil(() => play.Sees("消しました"));
            Assert.NotEmpty(RecordStore.ReadRecord(0, 1));
        }
    }

    [Fact]
    public void KeysDeleteTheServicesRecordsAlone()
    {
        using var play = new PlayedGame(width: 640);
        Begin(play);
        play.Open(new ForgetScreen());
        play.Press(Key.Enter, Key.Enter, Key.Right, Key.Enter, Key.Right, Key.Enter, Key.Right, Key.Enter, Key.Down, Key.Enter);
        play.Settle();
        Assert.True(play.Sees("サービスの記録を消します"), string.Join(" | ", play.Texts));
    }

    private static SortedDictionary<string, byte[]> Read(string file)
    {
        var parts = new SortedDictionary<string, byte[]>(StringComparer.Ordinal);
        using var archive = ZipFile.OpenRead(file);
        foreach (var entry in archive.Entries)
        {
            using var content = entry.Open();
            var bytes = new MemoryStream();
            content.CopyTo(bytes);
            parts[entry.FullName] = bytes.ToArray();
        }
        return parts;
    }

    private static void Begin(PlayedGame play)
    {
        play.WaitFor<TitleForm>();
        Hub.NewGame("のれん", 0, [0, 0, 0]);
        play.EnterShop();
    }
}
