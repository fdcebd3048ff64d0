/*
 * Takes the game from its boot through the title into new, continued, damaged and refused starts,
 * and out again. A test builds a PlayedGame, often with a prepare callback that plants records or
 * changes the host, waits for the title, acts through words or keys, and looks at the top form,
 * the questions asked or the stored bytes. Answers to questions are queued before the act that
 * raises them. AppData outlives a single PlayedGame, so tests that start twice carry over bytes
 * from RecordStore to show what storage alone brings back.
 */
using data;
using form;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.io;
using zanvo.vexa.ui;

namespace Noren.Tests;

public class StartTests
{
    /// <summary>
    /// Frames given to a title to open fully. The test of early presses counts back from this
    /// number, so a change here moves its press too.
    /// </summary>
    private const int TITLE_FRAMES = 100;

    /// <summary>A test's last step may come on another thread than the rest of it; then the game waited for one that was gone.</summary>
    [Fact]
    public void WhoeverEndsTheGameWaitsForNobody()
    {
        var play = new PlayedGame();
        Title(play);
        // A background thread can't keep the test process alive if Dispose hangs; the Join then
        // fails the test after 30 seconds.
        var end = new Thread(play.Dispose) { IsBackground = true };
        end.Start();
        Assert.True(end.Join(30_000));
    }

    [Fact]
    public void ANewGameIsBegunSavedAndGoneOnWith()
    {
        byte[] saved;
        using (var play = new PlayedGame())
        {
            Assert.IsType<BootForm>(play.Top);
            var title = Title(play);
            // The focus tells whether a save was found: NEW_GAME here, CONTINUE once the second
            // game is given record 1.
            Assert.Equal(TitleForm.NEW_GAME, title.Focus);
            play.TapOn("はじめから");
            play.TapOn("次へ");
            play.Settle();
            play.TapOn("ゲームスタート");
            play.WaitFor<GameForm>();
            // Read while the first game is still open, since these bytes are what the second one
            // gets to continue from.
            saved = RecordStore.ReadRecord(0, 1);
            Assert.NotEmpty(saved);
        }
        using (var play = new PlayedGame(prepare: _ => RecordStore.WriteRecord(0, 1, saved)))
        {
            var title = Title(play);
            Assert.Equal(TitleForm.CONTINUE, title.Focus);
            play.Tap(Key.Enter);
            Assert.DoesNotContain(play.Questions, question => question.Contains("読み込めません"));
        }
    }

    /// <summary>Whoever has chosen his looks goes on with the same key.</summary>
    [Fact]
    public void KeysAloneBeginAGame()
    {
        using var play = new PlayedGame(width: 240);
        Title(play);
        play.Press(Key.Enter, Key.Up, Key.Right, Key.Enter, Key.Enter, Key.Enter);
        play.WaitFor<GameForm>();
        var worn = AppData.GetInstance().player_.avatar_;
        // One press of Right moves on from the first body, so the worn one must be at index 1
        // among the bodies with firstFind_ 0.
        Assert.Equal(AppData.GetInstance().avatarList_.Where(part => part.type_ == Avatar.TYPE_BODY && part.firstFind_ == 0).ElementAt(1).id_, worn[Avatar.TYPE_BODY]);
    }

    /// <summary>The town meets him for the first time, and finds them among its people.</summary>
    [Fact]
    public void WhoComesFromAnotherMachineFindsHisFriendsAtTheTitle()
    {
        string name;
        byte[] settings;
        using (var play = new PlayedGame())
        {
            play.WaitFor<TitleForm>();
            var friends = game.FriendData.GetInstance();
            friends.SetFriendName("のれん");
            friends.CgiRegistFriend("のれん", 0);
            // The number applied to is made from a resident's id: id 2 would give 204,118,000 + 26
            // = 204118026.
            friends.CgiApplyFriend($"{204_118_000 + 13 * AppData.GetInstance().residentList_[0].id_}");
            // The application comes first, then an hour passes, then the list is refreshed; Single
            // below demands exactly one friend from that.
            play.Host.Clock.Turn(TimeSpan.MillisecondsPerHour);
            friends.RefreshFriendList();
            name = friends.friendList_.Single().name_;
            // Must come before the read below, or the record would lack the new friend.
            AppData.GetInstance().SaveSystem();
            settings = RecordStore.ReadRecord(0, 0);
        }
        // A program that has just begun has no tables yet.
        AppData.GetInstance().residentList_ = [];
        // Just the settings record is handed over and no saved game, so the friend has to come
        // back from the settings.
        using (var play = new PlayedGame(prepare: _ => RecordStore.WriteRecord(0, 0, settings)))
        {
            play.WaitFor<TitleForm>();
            Assert.Equal(name, game.FriendData.GetInstance().friendList_.Single().name_);
        }
    }

    /// <summary>He can't mean an entry that wasn't there yet.</summary>
    [Fact]
    public void WhoPressesWhileTheTitleStillOpensChoosesNothing()
    {
        using var play = new PlayedGame();
        play.WaitFor<TitleForm>();
        play.Step(TITLE_FRAMES);
        // The pointer is placed while the entry stands there. The title shown next starts opening
        // from the beginning, with the pointer already over the spot.
        play.PointAt("はじめから");
        play.Show(new TitleForm());
        // The button goes down at frame 85 and up at frame 95, both before the 100 that the title
        // is given; the 20 frames after that would show a choice taken late.
        play.Step(TITLE_FRAMES - 15);
        play.Host.Input.MouseDown(MouseButton.Left);
        play.Step(10);
        play.Host.Input.MouseUp(MouseButton.Left);
        play.Step(20);
        Assert.IsType<TitleForm>(play.Top);
    }

    /// <summary>A shop may have a long name and much money.</summary>
    [Fact]
    public void TheNameOfTheSavedShopLeavesItsMoneyRoom()
    {
        const string NAME = "湯気のむこうの大きなのれんの本家", MONEY = "1,234,567G";
        using var play = new PlayedGame(width: 640);
        play.WaitFor<TitleForm>();
        var settings = AppData.GetInstance().sysSave_;
        // The title draws the saved shop from these settings alone; no game record is written
        // here.
        settings.ints[AppData.SYSSAVEI_SAVE1_DATE] = 3600;
        (settings.strs[AppData.SYSSAVES_SAVE1_NAME], settings.strs[AppData.SYSSAVES_SAVE1_MONEY]) = (NAME, "1234567");
        play.Show(new TitleForm());
        play.Step(TITLE_FRAMES);
        var texts = play.Texts;
        // The first eight characters are enough to find the name, which may be shortened on the
        // screen.
        int name = texts.FindIndex(line => line.Text.Contains(NAME[..8])), money = texts.FindIndex(line => line.Text.Contains(MONEY));
        // Name and money may share one line of text; otherwise the right edge of the name may not
        // pass the left edge of the money.
        Assert.True(name == money || texts[name].X + texts[name].Width <= texts[money].X, string.Join(" | ", texts));
    }

    /// <summary>What was collected in a won region waits on the title for the next one.</summary>
    [Theory]
    [InlineData(240)]
    [InlineData(640)]
    public void AfterAWonRegionTheNextOneCanBeBegun(int width)
    {
        using var play = new PlayedGame(width: width);
        play.WaitFor<TitleForm>();
        // Set while the title already stands, which must then offer the new region without being
        // shown again.
        AppData.GetInstance().sysSave_.ints[AppData.SYSSAVEI_ADD_TAKE_SAVE_DATA] = 0;
        play.Step(TITLE_FRAMES);
        play.TapOn("新しい地方へ");
        play.Settle();
        Assert.True(Assert.IsType<OwnerScreen>(play.TopWindow.Screen).TakesData);
        // Going back and choosing the ordinary start must open an OwnerScreen that takes no data,
        // so the first choice may not linger.
        play.Press(Key.Backspace);
        play.TapOn("はじめから");
        play.Settle();
        Assert.False(Assert.IsType<OwnerScreen>(play.TopWindow.Screen).TakesData);
    }

    /// <summary>The title tells of it, and the next try fails as softly.</summary>
    [Fact]
    public void WhatAWonRegionLeftMayBeUnreadable()
    {
        using var play = new PlayedGame(width: 640);
        play.WaitFor<TitleForm>();
        var settings = AppData.GetInstance().sysSave_;
        settings.ints[AppData.SYSSAVEI_ADD_TAKE_SAVE_DATA] = 0;
        settings.bins[AppData.SYSSAVEB_REGION] = settings.bins[AppData.SYSSAVEB_PLAYER] = [0, 9, 0];
        play.Step(TITLE_FRAMES);
        // The second round shows that a failed start leaves both the entry and the title usable.
        for (int i = 0; i < 2; i++)
        {
            play.TapOn("新しい地方へ");
            play.Settle();
            play.TapOn("ゲームスタート");
            play.Settle();
            Assert.True(play.Sees("ゲーム開始に失敗しました"));
            play.Tap(Key.Enter);
            play.Settle();
            Assert.IsType<TitleForm>(play.Top);
        }
    }

    [Fact]
    public void ADamagedGameIsRefusedWithAQuestionAndNothingIsLost()
    {
        byte[] damaged = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
        string file = null;
        using var play = new PlayedGame(prepare: host =>
        {
            // Written as a plain file and not through RecordStore, so the bytes reach the game
            // exactly as they are.
            file = Path.Combine(Directory.CreateDirectory(Path.Combine(host.System.DataFolder, "rs")).FullName, "0001");
            File.WriteAllBytes(file, damaged);
        });
        Title(play);
        // Answer 0 tries again and brings the same question a second time; answer 1 gives up.
        // Hence two questions and a return to the title.
        play.Answers.Enqueue(0);
        play.Answers.Enqueue(1);
        play.Tap(Key.Enter);
        Assert.Equal(2, play.Questions.Count(question => question.Contains("もう一度読み込みますか")));
        Assert.IsType<TitleForm>(play.Top);
        Assert.Equal(damaged, File.ReadAllBytes(file));
        Assert.Contains("IllegalFile", File.ReadAllText(Path.Combine(play.Host.System.DataFolder, "files", "errors.txt")));

        // Beginning anew over the damaged game asks first. Answer 1 declines, and the file must
        // still hold the same ten bytes.
        play.Answers.Enqueue(1);
        play.Tap(Key.Left);
        play.Tap(Key.Enter);
        Assert.Contains("消えてしまいます", play.Questions[^1]);
        Assert.Equal(damaged, File.ReadAllBytes(file));
    }

    /// <summary>Its checksum is right, so no disk was at fault.</summary>
    [Fact]
    public void AGameThatMakesNoSenseLeavesTheOneBeforeIt()
    {
        using var play = new PlayedGame();
        Title(play);
        var hub = AppData.GetInstance();
        hub.NewGame("", 0, [0, 0, 0]);
        hub.SaveGame(false, true);
        // Going through WriteRecord makes the record sound as storage, so the game must notice by
        // its content that it can't be used.
        RecordStore.WriteRecord(0, 1, [0, 0, 0, 1, 0, 0, 0, 9]);
        play.Show(new TitleForm());
        play.Step(TITLE_FRAMES);
        play.Tap(Key.Enter);
        Assert.Contains("ひとつ前のセーブ", Assert.Single(play.Questions));
        play.WaitFor<SubForm>();
        Assert.NotNull(hub.player_);

        // What was continued ends the game before the next save.
        RecordStore.WriteRecord(0, 1, [.. RecordStore.ReadRecord(0, 1), 1]);
        hub.SuspectSave();
        play.Show(new TitleForm());
        play.Step(TITLE_FRAMES);
        play.Tap(Key.Enter);
        Assert.Contains("とちゅうで止まって", play.Questions[1]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void SettingsThatMakeNoSenseDontKeepTheGameFromStarting(bool whole)
    {
        byte[] settings = null;
        using (var play = new PlayedGame())
        {
            Title(play);
            var hub = AppData.GetInstance();
            hub.sysSave_.ints[AppData.SYSSAVEI_SAVE1_DATE] = 1;
            (hub.sysSave_.strs[AppData.SYSSAVES_SAVE1_NAME], hub.sysSave_.strs[AppData.SYSSAVES_SAVE1_MONEY]) = ("まんぷく", "たくさん");
            hub.sysSave_.bins[AppData.SYSSAVEB_ZANVO_SERVICE] = [1, 255, 255, 255, 0, 1, 2, 3, 4, 5, 6, 7, 8];
            settings = hub.sysSave_.ToByteArray();
            // With whole true the bytes stay as written and the start may ask nothing, despite the
            // odd values in them. Otherwise byte 7 becomes 9, and exactly one question is
            // expected.
            settings[7] = whole ? settings[7] : (byte)9;
        }
        using (var play = new PlayedGame(prepare: _ => RecordStore.WriteRecord(0, 0, settings)))
        {
            Title(play);
            Assert.Equal(whole ? 0 : 1, play.Questions.Count);
        }
    }

    [Fact]
    public void DamagedSettingsAreToldAndBeginAnew()
    {
        using var play = new PlayedGame("en", host =>
        {
            Directory.CreateDirectory(Path.Combine(host.System.DataFolder, "rs"));
            // Ten bytes that are no valid record, laid down before the start. The title must still
            // be reached, with one message in the language chosen above.
            File.WriteAllBytes(Path.Combine(host.System.DataFolder, "rs", "0000"), [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
        });
        play.WaitFor<TitleForm>();
        Assert.StartsWith("The settings were damaged", play.Questions.Single());
    }

    [Fact]
    public void ContentThatCantBeReadEndsTheGameWithOneMessage()
    {
        using var play = new PlayedGame(prepare: host =>
        {
            // The content folder is rebuilt in the data folder out of links, with one file
            // replaced, so the real assets are read but never changed.
            string packed = Path.Combine(host.System.AssetsFolder, "Data"), copy = Path.Combine(host.System.DataFolder, "assets", "Data");
            Directory.CreateDirectory(copy);
            foreach (string path in Directory.GetFileSystemEntries(packed))
            {
                string link = Path.Combine(copy, Path.GetFileName(path));
                if (Path.GetFileName(path) == "window.dat")
                {
                    // A real file of the first 500 bytes. Writing through a link would cut the
                    // packed one instead.
                    File.WriteAllBytes(link, File.ReadAllBytes(path)[..500]);
                }
                else
                {
                    File.CreateSymbolicLink(link, path);
                }
            }
            host.System.AssetsFolder = Path.GetDirectoryName(copy);
        });
        // No form on top means that the game has ended, and the one message must have been given
        // by then.
        play.WaitUntil(() => play.Top == null);
        Assert.Contains("errors.txt", play.Questions.Single());
    }

    /// <summary>What it has opened just before never begins.</summary>
    [Fact]
    public void AScreenThatFailsEndsTheGameWithOneMessage()
    {
        using var play = new PlayedGame();
        play.WaitFor<TitleForm>();
        play.Open(new Failing().Open());
        // Several frames, so that a failure reported again in each frame would show up as more
        // than one question.
        play.Step(10);
        Assert.Contains("errors.txt", play.Questions.Single());
    }

    [Theory]
    [InlineData(FolderState.InUse, null, "open already")]
    [InlineData(FolderState.Denied, null, "NOREN_HOME")]
    [InlineData(FolderState.Taken, "/nowhere", "missing from\n/nowhere")]
    public void WhatKeepsTheGameFromStartingIsToldInThePlayersLanguage(FolderState folder, string assets, string reason)
    {
        using var play = new PlayedGame("en", host => (host.System.FolderState, host.System.AssetsFolder) = (folder, assets ?? host.System.AssetsFolder));
        Assert.Contains(reason, Assert.Single(play.Questions));
        play.Step();
        Assert.True(play.HasEnded);
        // The copy that is already open is brought up in the InUse case and in no other.
        Assert.Equal(folder == FolderState.InUse, play.Host.System.ShowedOtherCopy);
        // A refused start leaves nothing behind in the data folder, not even an error log.
        Assert.Empty(Directory.GetFileSystemEntries(play.Host.System.DataFolder));
    }

    [Fact]
    public void ASoundBeforeSoundsAreThereIsPassedOver()
    {
        using var play = new PlayedGame(prepare: _ =>
        {
            AppData.GetInstance().resSound_ = null;
            // Passes by not throwing: the sound is asked for while resSound_ is null, and the
            // title must still come.
            AppData.GetInstance().PlaySe(0);
        });
        play.WaitFor<TitleForm>();
    }

    /// <summary>The press that changes the language asks for a sound, and in the same frame all of them are unloaded.</summary>
    [Fact]
    public void ASoundThatIsGoneAgainIsPassedOver()
    {
        using var play = new PlayedGame();
        play.WaitFor<TitleForm>();
        var hub = AppData.GetInstance();
        hub.PlaySe(AppData.SE[0]);
        // Disposed between two requests, so that one sound is pending when all are unloaded and
        // another is asked for afterwards. PlaySeFinal then has to get by with both; an exception
        // would fail the test.
        hub.resSound_.Dispose();
        hub.PlaySe(AppData.SE[1]);
        hub.PlaySeFinal();
    }

    [Fact]
    public void SettingsAnswerToMouseAndKeysAndAreKept()
    {
        using var play = new PlayedGame();
        Title(play);
        play.TapOn("設定");
        Assert.IsType<ConfigForm>(play.Top);
        play.Settle();
        int[] settings = AppData.GetInstance().sysSave_.ints;
        Press(Key.Down, Key.Right);
        Assert.Equal(4, settings[AppData.SYSSAVEI_BGM_LEVEL]);
        Press(Key.Down, Key.Left, Key.Left);
        // The music level is checked again to show that keys on the second row leave the first
        // alone. Both results fit a start at 3 with one step for each press: 3 + 1 and 3 - 2.
        Assert.Equal((4, 1), (settings[AppData.SYSSAVEI_BGM_LEVEL], settings[AppData.SYSSAVEI_SE_LEVEL]));
        play.TapOn("戻る");
        play.Step(2);
        Assert.IsType<TitleForm>(play.Top);
        // Loading again replaces what is in memory with what was stored, so the last check proves
        // that leaving the form saved the level.
        AppData.GetInstance().LoadSystem();
        Assert.Equal(1, AppData.GetInstance().sysSave_.ints[AppData.SYSSAVEI_SE_LEVEL]);

        void Press(params Key[] keys)
        {
            foreach (var key in keys)
            {
                play.Tap(key);
                // A frame after each tap lets the form take in one key before the next arrives.
                play.Step();
            }
        }
    }

    [Fact]
    public void TheTitleAllocatesNothingWhileItStands()
    {
        using var play = new PlayedGame();
        Title(play);
        // Lets whatever is allocated once, on the first frames, happen before the measuring
        // starts.
        play.Step(100);
        // The counter belongs to the calling thread, so both readings must be made on it, with
        // nothing but the steps in between.
        long before = GC.GetAllocatedBytesForCurrentThread();
        play.Step(30);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void TheGameEndsWhenThePlayerSaysSo()
    {
        using var play = new PlayedGame();
        Title(play);
        // Answer 1 refuses to end, and the title stays. Backspace then asks nothing, so the count
        // remains at one; Escape asks again, and with no answer queued the game ends.
        play.Answers.Enqueue(1);
        play.TapOn("終了");
        Assert.IsType<TitleForm>(play.Top);
        play.Tap(Key.Backspace);
        Assert.Single(play.Questions);
        play.Tap(Key.Escape);
        Assert.Equal(2, play.Questions.Count);
        Assert.Null(play.Top);
    }

    /// <summary>The title once it has put itself together.</summary>
    private static TitleForm Title(PlayedGame play)
    {
        // The form is on top before it has finished opening, so the frames are stepped here. The
        // same instance is returned, for callers to read its Focus.
        var title = play.WaitFor<TitleForm>();
        play.Step(TITLE_FRAMES);
        return title;
    }

    private sealed class Failing : Screen
    {
        protected override void Update()
        {
            // Said before the throw, so a message is already asked for when the screen fails. It
            // must not appear beside the one about the failure.
            Say("!");
            throw new InvalidOperationException();
        }

        protected override void Draw(Graphics g)
        {
        }
    }
}
