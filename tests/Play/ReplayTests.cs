/*
 * Checks that a recorded run plays back to the same end, and that a record meant for other people
 * holds none of the player's words or ids. The first test mashes taps and keys from a seed, saves
 * the recorded actions to a temporary file, starts a second game with that file as its argument
 * and compares a one-line description of both ends. The second plants secrets, finds them in the
 * ordinary save and then searches the written record for them. State lives in process-wide
 * singletons such as AppData, so the two games of the first test must follow one another and never
 * overlap.
 */
#nullable enable
using System.Buffers.Binary;
using System.Text;
using ext.util;
using form;
using game;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.io;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>What a player did is done again, and the same game comes of it.</summary>
public sealed class ReplayTests
{
    private const int ACTS = 150;

    private static AppData Hub => AppData.GetInstance();

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void ARunComesOutTheSame(int seed)
    {
        // GetTempFileName creates the file at once, so the finally block has something to delete
        // even when the first game fails before it writes.
        string file = Path.GetTempFileName();
        string end;
        try
        {
            // Menus remember where the player was, also in the next game of the same process.
            using (var play = new PlayedGame(width: 640, prepare: _ => Traces.Remove()))
            {
                play.WaitFor<TitleForm>();
                // A save has to exist before the new title is shown, or there would be nothing to
                // continue from.
                AppData.GetInstance().NewGame("のれん", 0, [0, 0, 0]);
                AppData.GetInstance().SaveGame(false, true);
                play.Show(new TitleForm { HasOpened = true });
                play.Settle();
                play.TapOn("つづきから");
                play.WaitFor<GameForm>();
                Fumble(play, new Random(seed));
                File.WriteAllBytes(file, ActionReplay.Save()!);
                // Taken after the actions are saved and before the game is disposed, because
                // Describe reads the live singletons and draws a random number itself.
                end = Describe();
            }
            using (var again = new PlayedGame(width: 640, prepare: host => Prepare(host, file)))
            {
                again.WaitFor<GameForm>();
                // HasEnded stops the loop when the game closes before the record runs out; waiting
                // for IsOver alone could then go on forever.
                while (!ActionReplay.IsOver && !again.HasEnded)
                {
                    again.Step();
                }
                Assert.Equal(end, Describe());
            }
        }
        finally
        {
            File.Delete(file);
        }
    }

    /// <summary>Players hand these files to others. The shop in them is the same but for the names.</summary>
    [Fact]
    public void WhatIsWrittenDownTellsNobodyWhoThePlayerIs()
    {
        using var play = new PlayedGame(width: 640);
        Entrants.Prepare(play);
        Neighbours.Befriend(play.Host.Clock, 2);
        FriendData.GetInstance().RefreshFriendList();
        var (player, services) = (Hub.player_, ZanvoBase.GetInstance());
        // The names end in a backspace character, U+0008, which the length check at the end trims
        // off again.
        player.Rename("ひみつ亭\b");
        player.ramenRecipe_.Get(0).name_ = "ナイショ麺 5\b";
        var guest = Neighbours.Make(0);
        guest.name_ += '\b';
        Assert.True(Visits.Open(guest, 0));
        string[] secrets = ["ひみつ", "ナイショ", "のぞみ", "ミカ", "しろくま", "MOVING22", services.GetUserId(), services.GetFriendId(), FriendData.GetInstance().friendHistory_.FirstElement().friendId_];
        Hub.sysSave_.strs[AppData.SYSSAVES_MIGRATION_CODE] = "MOVING22";
        Hub.SaveGame(false, true);
        // Every secret must first be found in the ordinary save. Otherwise its absence from the
        // record below would prove nothing.
        Assert.All(secrets, secret => Assert.True(Holds(SavePackage.OfSaves()!.ToBytes(), secret), secret));

        RunRecord.Begin();
        // Keep hands the word back unchanged while recording, yet the same word is among the
        // secrets that the record may not hold.
        Assert.Equal("ひみつ", ActionReplay.Keep("ひみつ"));
        RunRecord.Write();
        byte[] record = Storage.Read(Storage.MEDIA_DATAFOLDER, "fault.replay")!;
        Assert.All(secrets, secret => Assert.False(Holds(record, secret), secret));
        // The guest's id is a number, so it is searched for as four bytes and not as text.
        Assert.False(Holds(record, guest.friendID_.Get()));

        SavePackage.OfSaves()!.ForOthers().Write();
        Hub.LoadGame();
        // ひみつ亭 and あああ亭 both have four characters: the load must bring back a name of the same
        // length, whatever it says, with the guest's rank and the number of recipes unchanged.
        Assert.Equal(("あああ亭".Length, guest.rank_, player.ramenRecipe_.Size()), (Hub.player_.saveName_.TrimEnd('\b').Length, Visits.Guest!.rank_, Hub.player_.ramenRecipe_.Size()));
        Assert.Equal(player.GetMoney(), Hub.player_.GetMoney());
    }

    private static bool Holds(byte[] file, string secret) => file.AsSpan().IndexOf(Encoding.UTF8.GetBytes(secret)) >= 0;

    /// <summary>
    /// Reversing before GetBytes puts the highest byte first on a little-endian machine: 1 is
    /// looked for as 00 00 00 01.
    /// </summary>
    private static bool Holds(byte[] file, int number) => file.AsSpan().IndexOf(BitConverter.GetBytes(BinaryPrimitives.ReverseEndianness(number))) >= 0;

    private static void Prepare(HeadlessHost host, string file)
    {
        Traces.Remove();
        host.System.Arguments = ["--replay", file];
    }

    /// <summary>Presses what comes under the fingers.</summary>
    private static void Fumble(PlayedGame play, Random random)
    {
        // Enter fills three of the eleven places, so about 27 in 100 key presses go forward and
        // the run gets somewhere.
        Key[] keys = [Key.Enter, Key.Enter, Key.Enter, Key.Backspace, Key.Up, Key.Down, Key.Left, Key.Right, Key.M, Key.Tab, Key.LeftShift];
        for (int i = 0; i < ACTS; i++)
        {
            if (random.Next(3) == 0)
            {
                play.Tap(random.Next(640), random.Next(360));
            }
            else
            {
                play.Tap(keys[random.Next(keys.Length)]);
            }
            // Between 0 and 19 frames pass, so some acts follow at once and others give a screen
            // time to change.
            play.Step(random.Next(20));
        }
    }

    /// <summary>
    /// Puts the end of a run into one line, so that a failed comparison shows where the two part.
    /// The last field draws from Lib.Random: runs that used up different amounts of chance will
    /// nearly always differ there, even if money and people agree. Each call therefore moves the
    /// generator on.
    /// </summary>
    private static string Describe()
    {
        var people = Hub.humans_.SelectMany(list => list).Where(human => human.Visible()).Select(human => string.Join(',', human.GetDrawPos()));
        return $"{FormManager.GetInstance().GetTopForm()} {Hub.player_?.GetMoney()} {string.Join(',', (Hub.save_?.ints ?? []).Select((v, i) => $"{i}:{v}"))} {string.Join(' ', people)} {Lib.Random(1_000_000)}";
    }
}
