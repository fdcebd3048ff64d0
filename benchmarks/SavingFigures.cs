using main;
using Noren.Tests;
using zanvo.vexa.io;

namespace Noren.Bench;

/// <summary>Saves on the disk, in the size that a long game reaches.</summary>
internal static class SavingFigures
{
    /// <summary>In years.</summary>
    private const int OLD = 10;

    private const int SIZE = 120_000;

    public static IEnumerable<Figure> All()
    {
        var save = new byte[SIZE];
        RecordStore.WriteRecord(0, 1, save);
        yield return Figure.Milliseconds("record.read_ms", () => RecordStore.ReadRecord(0, 1));
        yield return Figure.Milliseconds("record.write_ms", () =>
        {
            // A record that stays the same isn't written again.
            save[0]++;
            RecordStore.WriteRecord(0, 1, save);
        });
    }

    /// <summary>The two saves, from the game's state to the disk.</summary>
    public static IEnumerable<Figure> OfGame()
    {
        yield return Of("save.system_ms", hub => hub.SaveSystem());
        yield return Of("save.game_ms", hub => hub.SaveGame(false, true));
    }

    /// <summary>The save of a shop that has been open for years, with all that gathers in them.</summary>
    public static IEnumerable<Figure> OfOldGame()
    {
        var old = new Lazy<World>(() =>
        {
            World world = StepFigures.Begin(world => world.OpenPalace());
            while (world.Hub.save_.ints[AppData.SAVEI_YEAR] <= OLD)
            {
                world.Run(100);
            }
            world.Hub.SaveGame(false, true);
            return world;
        });
        yield return new Figure("save.old_ms", "ms", () => Figure.Milliseconds("", () =>
        {
            old.Value.Hub.save_.ints[AppData.SAVEI_SEC]++;
            old.Value.Hub.SaveGame(false, true);
        }).Measure());
        yield return new Figure("save.old_kb", "KB", () => old.Value is null ? 0 : RecordStore.ReadRecord(0, 1).Length / 1000.0);
        yield return new Figure("load.old_ms", "ms", () => Figure.Milliseconds("", old.Value.Hub.LoadGame).Measure());
        if (old.IsValueCreated)
        {
            old.Value.Dispose();
        }
    }

    private static Figure Of(string name, Action<AppData> save) => new(name, "ms", () =>
    {
        using var world = StepFigures.Begin(world => world.OpenPalace());
        return Figure.Milliseconds(name, () =>
        {
            // A record that stays the same isn't written again.
            world.Hub.sysSave_.ints[AppData.SYSSAVEI_FRIEND_RELOAD_TIME]++;
            save(world.Hub);
        }).Measure();
    });
}
