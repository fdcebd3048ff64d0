using static Noren.Content.Tables.Column;
using static Noren.Content.Tables.Value;

namespace Noren.Content.Tables;

// A record's pictures have numbers that follow from its own, so that nobody has to keep them in step.
public sealed partial record Schema
{
    /// <summary>Icons stand in sheets of so many columns.</summary>
    public const int SheetColumns = 8;

    /// <summary>The first animation of a town building's set, behind the town's walls.</summary>
    public const int FirstSeasonChip = 10;

    /// <summary>Pictures of interior parts, and of the seats that belong to them.</summary>
    public const int FirstPart = 10, FirstSeat = 100;

    /// <summary>The first animation of kitchen equipment; each has two, for the two sides that it can face.</summary>
    public const int FirstEquipment = 5;

    /// <summary>What guests do at buildings, and the first of their animations for it; each has two, mirrored and not.</summary>
    public const string VisitPoses = "sit look play jump ride wash sing pray";

    public const int FirstVisitPose = 87;

    /// <summary>Bowls have a big picture, one of the cup beside it, and a small one.</summary>
    public const int FirstCup = 60, FirstSmallBowl = 120;

    /// <summary>The record's cell in the sheet of its table's icons: column and row.</summary>
    private static Column Icon => Cells("icon", entry => entry.Number);

    private static Column Cells(string name, Func<Entry, int> place) =>
        Derived(name, entry => [place(entry) % SheetColumns, place(entry) / SheetColumns]);

    private static Column Picture(int first = 0) => Derived("picture", entry => [first + entry.Number]);

    /// <summary>The animations of what stands on a map cell, one for each side it can face: 1, 2, 3, 0.</summary>
    private static Column ChipPictures => Derived("animations", entry =>
    {
        int first = entry.Number * 4 + (entry["set"].Text == "season" ? FirstSeasonChip : 0);
        return entry["turns"].Text switch
        {
            "2" => [first + 1, first + 2, -1, -1],
            "4" => [first + 1, first + 2, first + 3, first],
            _ => [first, first, first, first],
        };
    });

    /// <summary>What may face how many sides.</summary>
    private static Column Turns => new("turns", "1", (cell, entry) => Choice("1 2 4").Read(cell, entry.Library) < 0 ? [] : []);
}
