#nullable enable
using ext.util;
using form;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>What a player did is done again, and the same game comes of it.</summary>
public sealed class ReplayTests
{
    private const int ACTS = 150;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void ARunComesOutTheSame(int seed)
    {
        string file = Path.GetTempFileName();
        string end;
        try
        {
            // Menus remember where the player was, also in the next game of the same process.
            using (var play = new PlayedGame(width: 640, prepare: _ => Traces.Remove()))
            {
                play.WaitFor<TitleForm>();
                AppData.GetInstance().NewGame("のれん", 0, [0, 0, 0]);
                AppData.GetInstance().SaveGame(false, true);
                play.Show(new TitleForm());
                play.Settle();
                play.TapOn("つづきから");
                play.WaitFor<GameForm>();
                Fumble(play, new Random(seed));
                File.WriteAllBytes(file, ActionReplay.Save()!);
                end = Describe();
            }
            using (var again = new PlayedGame(width: 640, prepare: host => Prepare(host, file)))
            {
                again.WaitFor<GameForm>();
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

    private static void Prepare(HeadlessHost host, string file)
    {
        Traces.Remove();
        host.System.Arguments = ["--replay", file];
    }

    /// <summary>Presses what comes under the fingers.</summary>
    private static void Fumble(PlayedGame play, Random random)
    {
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
            play.Step(random.Next(20));
        }
    }

    private static string Describe()
    {
        var hub = AppData.GetInstance();
        var people = hub.humans_.SelectMany(list => list).Where(human => human.Visible()).Select(human => string.Join(',', human.GetDrawPos()));
        return $"{FormManager.GetInstance().GetTopForm()} {hub.player_?.GetMoney()} {string.Join(',', (hub.save_?.ints ?? []).Select((v, i) => $"{i}:{v}"))} {string.Join(' ', people)} {Lib.Random(1_000_000)}";
    }
}
