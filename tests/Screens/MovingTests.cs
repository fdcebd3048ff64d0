using System.Text;
using form;
using main;
using Noren.Host;
using Xunit;
using zanvo.common.cfg;
using zanvo.vexa.io;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>Games that go to another machine, come from one, or go back to an earlier day.</summary>
public sealed class MovingTests
{
    private static AppData Hub => AppData.GetInstance();

    private static string Folder(PlayedGame play, string name) => Directory.CreateDirectory(Path.Combine(play.Host.System.DataFolder, "files", name)).FullName;

    [Theory]
    [InlineData(240)]
    [InlineData(640)]
    public void AShopMovesToAnotherMachineAndGoesOnThere(int width)
    {
        string file = Path.Combine(Directory.CreateTempSubdirectory("noren-carried-").FullName, "carried.noren");
        using (var play = new PlayedGame(width: width))
        {
            BeginGame(play, "まんぷく", 4321);
            play.Open(new ConfigForm());
            play.TapOn("引っこし");
            play.TapOn("ファイルにまとめる");
            play.Settle();
            play.WaitUntil(() => play.Sees("データコード"));
            string packed = Assert.Single(Directory.GetFiles(Folder(play, "transfer")));
            Assert.True(play.Sees(Path.GetFileNameWithoutExtension(packed)));
            play.TapOn("フォルダを開く");
            Assert.Equal(Folder(play, "transfer"), Assert.Single(play.Host.System.ShownFolders));
            play.Host.System.ShowsFolders = false;
            play.TapOn("フォルダを開く");
            play.Settle();
            Assert.True(play.Sees("ここにあります"));
            File.Move(packed, file);
        }
        using (var play = new PlayedGame(width: width))
        {
            BeginGame(play, "はらぺこ", 99);
            Hub.SaveGame(false, true);
            play.Show(new TitleForm());
            play.Step(100);
            play.TapOn("引っこし");
            play.Settle();
            File.Copy(file, Path.Combine(Folder(play, "transfer"), "carried.noren"));
            play.WaitUntil(() => play.Sees("まんぷく"));
            play.TapOn("まんぷく");
            play.Settle();
            Assert.True(play.Sees("はらぺこ") && play.Sees("まんぷく"));
            play.TapOn("入れかえる");
            play.WaitFor<TitleForm>();
            Assert.Contains("完了", play.Questions[^1]);
            play.Step(100);
            play.TapOn("つづきから");
            play.WaitFor<GameForm>();
            Assert.Equal("まんぷく", Hub.player_.saveName_);
            Assert.Equal(4321, Hub.player_.GetMoney());
            var kept = SavePackage.Read(DatedCopies.Open(Assert.Single(DatedCopies.All)));
            Assert.Equal("はらぺこ", kept.Shop.Name);
        }
        Directory.Delete(Path.GetDirectoryName(file), true);
    }

    [Fact]
    public void ACodeFindsItsShopUntilItIsTakenBack()
    {
        using var play = new PlayedGame(width: 640);
        BeginGame(play, "まんぷく", 4321);
        play.Open(new TransferScreen());
        Pack();
        string first = Hub.sysSave_.strs[AppData.SYSSAVES_MIGRATION_CODE];
        Pack();
        string code = Hub.sysSave_.strs[AppData.SYSSAVES_MIGRATION_CODE];
        Assert.True(play.Sees(code));
        Assert.Equal(code + ".noren", Path.GetFileName(Assert.Single(Directory.GetFiles(Folder(play, "transfer")))));
        Enter(first);
        Assert.True(play.Sees("見つかりません"));
        play.Press(Key.Enter);
        Enter(code.ToLowerInvariant());
        Assert.True(play.Sees("入れかえる"));
        play.TapOn("やめる");

        play.TapOn("×");
        play.Settle();
        Assert.Empty(Directory.GetFiles(Folder(play, "transfer")));
        Assert.Equal("", Hub.sysSave_.strs[AppData.SYSSAVES_MIGRATION_CODE]);

        void Pack()
        {
            play.TapOn("ファイルにまとめる");
            play.Settle();
        }

        void Enter(string text)
        {
            play.TapOn("コードを入れる");
            play.Settle();
            play.Type(text);
            play.Press(Key.Enter);
            play.Settle();
        }
    }

    /// <summary>The file is all that is left of the shop before, and the new one has a file of its own.</summary>
    [Fact]
    public void APackedShopComesBackAfterANewGame()
    {
        using var play = new PlayedGame(width: 640);
        BeginGame(play, "まんぷく", 4321);
        Pack(play);
        Hub.NewGame("はらぺこ", 0, [0, 0, 0]);
        play.EnterShop();
        Pack(play);
        Assert.Equal(2, Directory.GetFiles(Folder(play, "transfer")).Length);
        play.TapOn("まんぷく");
        play.Settle();
        Assert.True(play.Sees("入れかえる"));
    }

    /// <summary>Its code alone finds it on no other machine.</summary>
    [Fact]
    public void WhoHasTakenTheFileAwayStillReadsWhereItGoes()
    {
        using var play = new PlayedGame(width: 640);
        BeginGame(play, "まんぷく", 4321);
        Pack(play);
        string packed = Assert.Single(Directory.GetFiles(Folder(play, "transfer")));
        File.Move(packed, Path.Combine(Folder(play, "transfer"), "carried.noren"));
        play.WaitUntil(() => !play.Sees("ここにならびます"));
        Assert.True(play.Sees("同じフォルダ"));
    }

    /// <summary>A server may say anything. What can't be typed is no code, and isn't kept in the save.</summary>
    [Theory]
    [InlineData("../../rs/0001")]
    [InlineData("<sz=99>A")]
    [InlineData("ABCD1234\n")]
    [InlineData("")]
    [InlineData("ABCDEFGHIJKLM")]
    public void ACodeThatNobodyCanTypeIsNone(string code)
    {
        using var play = new PlayedGame(width: 640);
        BeginGame(play, "まんぷく", 4321);
        AWebServer.Name();
        var answer = play.Host.Web.Reply;
        play.Host.Web.Reply = (address, body) => address.Contains("migration.php") ? new(200, Encoding.UTF8.GetBytes("OK\n" + code), "") : answer(address, body);
        Pack(play);
        Assert.True(play.Sees("失敗しました"));
        Assert.Equal("", Hub.sysSave_.strs[AppData.SYSSAVES_MIGRATION_CODE]);
    }

    /// <summary>A shop that support has mended lies on another server. One that is no game stays there.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AMendedShopIsFetchedByItsCode(bool isGame)
    {
        using var play = new PlayedGame(width: 640);
        BeginGame(play, "まんぷく", 4321);
        Hub.SaveGame(false, true);
        var support = new ASupportServer { Files = { ["MENDED22.bin"] = Parcel.Wrap(isGame ? SavePackage.OfSaves().ToBytes() : [1, 2, 3]) } };
        (play.Host.Web.Reply, Config.URL_SP, Config.INTERNET) = (support.Answer, ASupportServer.ADDRESS, true);
        try
        {
            play.Open(new SubForm(SubForm.TYPE_MIGRATION));
            play.TapOn("コードを入れる");
            play.Settle();
            play.Type("MENDED22");
            play.Press(Key.Enter);
            play.WaitUntil(() => play.Sees(isGame ? "入れかえる" : "見つかりません"));
            Assert.Equal((isGame ? 0 : 1, isGame ? 1 : 0), (support.Files.Count, Directory.GetFiles(Folder(play, "transfer")).Length));
        }
        finally
        {
            Config.URL_SP = "";
        }
    }

    /// <summary>What runs is saved before, and doesn't come back over the day that was chosen.</summary>
    [Fact]
    public void AGameThatRunsGoesBackToAnEarlierDay()
    {
        using var play = new PlayedGame(width: 640);
        BeginGame(play, "のれん", 500);
        Hub.SaveGame(false, true);
        Assert.True(ZanvoBase.GetInstance().BackupUpload());
        Hub.player_.AddMoney(0, 7000);
        play.Open(new ConfigForm());
        play.TapOn("バックアップ");
        play.TapOn("500G");
        play.Settle();
        Assert.True(play.Sees("7,500G"));
        play.TapOn("入れかえる");
        play.WaitFor<TitleForm>();
        Hub.LoadGame();
        Assert.Equal(500, Hub.player_.GetMoney());
        Assert.Equal("7,500G", SavePackage.Read(DatedCopies.Open(DatedCopies.All[0])).Shop.Money);

        // Back again: both days have their copy already.
        (Hub.player_, Hub.save_) = (null, null);
        play.Open(new ConfigForm());
        play.TapOn("バックアップ");
        play.TapOn("7,500G");
        play.TapOn("入れかえる");
        play.WaitFor<TitleForm>();
        Assert.Equal(2, DatedCopies.All.Length);
    }

    /// <summary>He has read that it stays in the backups. The new shop's own ones come every few days.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AShopThatGaveWayIsStillThereWeeksLater(bool hasCopy)
    {
        using var play = new PlayedGame(width: 640);
        BeginGame(play, "はらぺこ", 99);
        Hub.SaveGame(false, true);
        var other = SavePackage.OfSaves();
        Hub.NewGame("まんぷく", 0, [0, 0, 0]);
        Hub.SaveGame(false, true);
        if (hasCopy)
        {
            ZanvoBase.GetInstance().BackupUpload();
        }
        play.Show(new TitleForm());
        play.Step(100);
        play.Open(new ReplaceScreen(other, "!"));
        play.TapOn("入れかえる");
        play.WaitFor<TitleForm>();
        Hub.LoadGame();
        for (int week = 0; week < 10; week++)
        {
            Hub.player_.AddMoney(0, 1);
            Hub.SaveGame(false, true);
            ZanvoBase.GetInstance().BackupUpload();
        }
        play.Open(new BackupsScreen());
        Assert.Equal(6, DatedCopies.All.Length);
        Assert.Single(DatedCopies.All, copy => SavePackage.Read(DatedCopies.Open(copy)).Shop.Name == "まんぷく");
    }

    [Fact]
    public void WhoLooksThroughAllEarlierDaysFindsThemAndHisShopAgain()
    {
        using var play = new PlayedGame(width: 640);
        BeginGame(play, "のれん", 100);
        for (int day = 0; day < 5; day++)
        {
            Hub.SaveGame(false, true);
            ZanvoBase.GetInstance().BackupUpload();
            Hub.player_.AddMoney(0, 100);
        }
        foreach (string day in (string[])["500G", "400G", "300G", "200G", "100G", "600G"])
        {
            play.Open(new BackupsScreen());
            foreach (var _ in DatedCopies.All.TakeWhile(copy => SavePackage.Read(DatedCopies.Open(copy)).Shop.Money != day))
            {
                play.Press(Key.Down);
            }
            Assert.True(play.Sees(day));
            play.Press(Key.Enter);
            play.TapOn("入れかえる");
            play.WaitFor<TitleForm>();
            Hub.LoadGame();
            Hub.player_.AddMoney(0, 1000);
        }
        Assert.Equal(1600, Hub.player_.GetMoney());
    }

    [Fact]
    public void AFullDiskLeavesTheShopAsItWas()
    {
        using var play = new PlayedGame(width: 640);
        BeginGame(play, "のれん", 500);
        Hub.SaveGame(false, true);
        var package = SavePackage.OfSaves();
        Hub.player_.AddMoney(0, 1);
        Hub.SaveGame(false, true);
        byte[][] before = [RecordStore.ReadRecord(0, 0), RecordStore.ReadRecord(0, 1)];
        // A folder in the way of the second file stops the writing in the middle.
        string inTheWay = Directory.CreateDirectory(Path.Combine(play.Host.System.DataFolder, "rs", "0001_waiting")).FullName;
        play.Show(new BootForm(new SaveChange(package, "!")));
        play.WaitFor<GameForm>();
        Assert.Contains("もとのまま", play.Questions[^1]);
        Assert.Equal(501, Hub.player_.GetMoney());
        Assert.Equal(before[1], RecordStore.ReadRecord(0, 1));
        Assert.Empty(Directory.GetFiles(Path.GetDirectoryName(inTheWay), "*_waiting"));
    }

    /// <summary>Its checksums are right and its records can be read, but there is no shop in them.</summary>
    [Fact]
    public void AFileThatIsNoGameLeavesTheShopAsItWas()
    {
        using var play = new PlayedGame(width: 640);
        BeginGame(play, "のれん", 500);
        Hub.SaveGame(false, true);
        var strange = new Property(null, [1, 1, 4], null, null, [[255, 255, 255, 255], [1]]);
        var os = new ByteArrayOutputStream();
        StreamUtil.Write(os, RecordStore.ReadRecord(0, 0), true);
        StreamUtil.Write(os, strange.ToByteArray(), true);
        StreamUtil.Write(os, Encoding.UTF8.GetBytes(zanvo.common.cfg.Config.APPLI_NAME), true);
        File.WriteAllBytes(Path.Combine(Folder(play, "transfer"), "strange.noren"), Parcel.Wrap(os.ToByteArray()));
        play.Open(new TransferScreen());
        play.Settle();
        play.TapOn("500G");
        play.TapOn("入れかえる");
        play.WaitFor<TitleForm>();
        Assert.Contains("もとのまま", play.Questions[^1]);
        Assert.True(SpinWait.SpinUntil(game.ZanvoService.GetInstance().IsStart, 10_000));
        play.Step(100);
        play.TapOn("つづきから");
        play.WaitFor<GameForm>();
        Assert.Equal(500, Hub.player_.GetMoney());
    }

    /// <summary>The services still wait for a slow server, behind the title, when another shop comes: it logs in for itself.</summary>
    [Fact]
    public void ASlowServerMixesUpNobody()
    {
        using var answers = new ManualResetEventSlim();
        int logins = 0;
        ZanvoBase.GetInstance().Reboot();
        try
        {
            using var play = new PlayedGame(prepare: host =>
            {
                PlayerPrefs.SetString("SERVER", "https://example.com/");
                host.Web.Reply = (address, body) =>
                {
                    if (address.Contains("login.php") && Interlocked.Increment(ref logins) == 1)
                    {
                        answers.Wait();
                    }
                    return AWebServer.Answer(address, body, AppData.APPLI_VERSION);
                };
            });
            BeginGame(play, "のれん", 500);
            Hub.SaveGame(false, true);
            Assert.False(BootForm.Services.IsCompleted);
            play.Show(new BootForm(new SaveChange(SavePackage.OfSaves(), "")));
            answers.Set();
            play.WaitFor<TitleForm>();
            Assert.Equal((2, true), (logins, ZanvoBase.GetInstance().IsLogin()));
        }
        finally
        {
            Config.SERVER = "";
            Config.Init();
            ZanvoBase.GetInstance().Reboot();
        }
    }

    [Fact]
    public void ABackupIsMadeWhileTheGameRuns()
    {
        using var play = new PlayedGame();
        BeginGame(play, "のれん", 500);
        Hub.SaveGame(false, true);
        play.Step();
        Assert.Empty(DatedCopies.All);
        play.Host.Clock.Turn(8L * 24 * 60 * 60 * 1000);
        play.WaitUntil(() => DatedCopies.All.Length > 0);
        Assert.Equal("のれん", SavePackage.Read(DatedCopies.Open(Assert.Single(DatedCopies.All))).Shop.Name);
    }

    /// <summary>Each of these lies in the folder as if it were a game.</summary>
    [Fact]
    public void StrangeFilesAreNoGamesAndChangeNothing()
    {
        using var play = new PlayedGame();
        BeginGame(play, "のれん", 500);
        Hub.SaveGame(false, true);
        byte[] good = SavePackage.OfSaves().ToBytes(), file = Parcel.Wrap(good);
        string folder = Folder(play, "transfer");
        var random = new Random(1);
        List<byte[]> strange = [ Array.Empty<byte>(), new byte[9], file[..^1], [.. file, 0], Parcel.Wrap(good[..^5]), Parcel.Wrap([.. good[..^5], .. "Other"u8.ToArray()]), Parcel.Wrap([255, 255, 255, 255])];
        for (int i = 0; i < 40; i++)
        {
            byte[] broken = [.. file];
            broken[random.Next(broken.Length)] ^= (byte)(1 << random.Next(8));
            strange.Add(broken);
        }
        Assert.All(strange, data => Assert.Null(SavePackage.Read(Parcel.Unwrap(data))));
        for (int i = 0; i < strange.Count; i++)
        {
            File.WriteAllBytes(Path.Combine(folder, $"{i}.noren"), strange[i]);
        }
        using (var huge = File.Create(Path.Combine(folder, "huge.noren")))
        {
            huge.SetLength(1L << 32);
        }
        Assert.Empty(PackageFolder.Read());
        Assert.All((string[])["../../rs/0001", "..", "", "huge", "nothing"], code => Assert.Null(PackageFolder.Find(code)));
    }

    [Fact]
    public void ADamagedSaveLeavesTheBackups()
    {
        using var play = new PlayedGame();
        BeginGame(play, "のれん", 500);
        Hub.SaveGame(false, true);
        ZanvoBase.GetInstance().BackupUpload();
        string saves = Path.Combine(play.Host.System.DataFolder, "rs");
        foreach (string file in Directory.GetFiles(saves, "0001*"))
        {
            File.WriteAllBytes(file, [1, 2, 3, 4, 5, 6, 7, 8, 9]);
        }
        play.Show(new TitleForm());
        play.Step(100);
        play.Tap(Key.Enter);
        Assert.Contains("バックアップ", play.Questions[^1]);
        play.TapOn("500G");
        play.TapOn("入れかえる");
        play.WaitFor<TitleForm>();
        play.Step(100);
        play.Tap(Key.Enter);
        play.WaitFor<GameForm>();
        Assert.Equal(500, Hub.player_.GetMoney());
    }

    private static void BeginGame(PlayedGame play, string name, int money)
    {
        play.WaitFor<TitleForm>();
        Hub.NewGame(name, 0, [0, 0, 0]);
        Hub.player_.AddMoney(0, money - Hub.player_.GetMoney());
        play.EnterShop();
    }

    private static void Pack(PlayedGame play)
    {
        play.Open(new TransferScreen());
        play.TapOn("ファイルにまとめる");
        play.Settle();
    }
}
