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
}
