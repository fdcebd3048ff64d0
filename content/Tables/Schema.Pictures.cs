using static Noren.Content.Tables.Column;
using static Noren.Content.Tables.Value;

namespace Noren.Content.Tables;

// A record's pictures have numbers that follow from its own, so that nobody has to keep them in step.
public sealed partial record Schema
{
    /// <summary>Icons stand in sheets of so many columns.</summary>
    public const int SheetColumns = 8;

    /// <summary>What guests do at buildings; each has two animations, mirrored and not.</summary>
    public const string VisitPoses = "rest jump look dance sleep";

    /// <summary>Portraits of teams come after those of rivals.</summary>
    public const int FirstTeam = 32;

    /// <summary>The record's cell in the sheet of its table's icons: column and row.</summary>
    private static Column Icon(string fields) => Cells($"icon {fields}", entry => entry.Number);

    private static Column Cells(string name, Func<Entry, int> place) =>
        Derived(name, entry => [place(entry) % SheetColumns, place(entry) / SheetColumns]);

    /// <summary>The cell of an icon that has the number of a picture in another column.</summary>
    private static Column IconOf(Value picture) =>
        Cells("icon iconU_ iconV_", entry => (int)picture.Read(entry["picture"], entry.Library));

    /// <summary>The cell of an icon in a list of drawings.</summary>
    private static Column NamedIcon(Action<Canvas>[] icons) => new("picture iconU_ iconV_", null, (cell, entry) =>
        Value.Icon(icons).Read(cell, entry.Library) is var place ? [Field(place % SheetColumns), Field(place / SheetColumns)] : []);

    private static Column Picture(string field, int first = 0) => Derived($"picture {field}", entry => [first + entry.Number]);

    /// <summary>The animations of what stands on a map cell, for the sides 1, 2, 3 and 0. Sets have them by name: facing 2, then turned.</summary>
    private static Column Sides => new("picture seb_ turnSeb_ leftSeb_ upSeb_", null, (cell, entry) =>
    {
        int number = (int)Value.Picture(entry["set"].Text == "season" ? "season" : "chip").Read(cell, entry.Library);
        return (entry["turns"].Text switch
        {
            "2" => (int[])[number + 1, number, -1, -1],
            "4" => [number + 1, number + 2, number + 3, number],
            _ => [number, number, number, number],
        }).Select(side => Field(side));
    });

    /// <summary>The animations of equipment, facing 2 and turned.</summary>
    private static Column BothSides => new("picture seb_ turnSeb_", null, (cell, entry) =>
        Value.Picture("store_equip").Read(cell, entry.Library) is var number ? [Field(number), Field(number + 1)] : []);

    /// <summary>Which sides something has, for its pictures.</summary>
    private static Column Turns => new("turns -", "1", (cell, entry) => Choice("1 2 4").Read(cell, entry.Library) < 0 ? [] : []);
}
