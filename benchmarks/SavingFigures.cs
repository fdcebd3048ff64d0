using main;
using zanvo.vexa.io;

namespace Noren.Bench;

/// <summary>Saves on the disk, in the size that a long game reaches.</summary>
internal static class SavingFigures
{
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
