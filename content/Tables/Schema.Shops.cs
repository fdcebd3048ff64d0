using static Noren.Content.Tables.Column;
using static Noren.Content.Tables.Value;

namespace Noren.Content.Tables;

// Shops, what stands in them and around them.
public sealed partial record Schema
{
    private const string BuildingKinds = "plants sound water elegance sport amusement advertising rest";

    private static Schema StoreParts => new("StoreParts",
    [
        Text("name", 96),
        One("kind", Choice("chair=-3 backrest sofa queue kitchen-floor kitchen-wall ticket-machine floor wall entrance counter table big-table")),
        One("picture", PictureOrNone("store_parts"), "none"), One("seat", PictureOrNone("store_parts"), "none"),
        One("owned", Flag, "no"), One("effect", Choice("regulars eating-speed fullness popularity charisma points"), "regulars"),
        One("value", Amount, "0"), One("price", Amount, "0"),
    ]);

    private static Schema ChipModel => new("ChipModel",
    [
        Text("name", 96), One("rare", Amount, "0"),
        One("kind", Choice("outside-floor inside-floor road sidewalk object entrance building")),
        One("set", Choice("chip season"), "chip"), Turns, Sides, Many("size", Number(1, 9), 2, "1 1") with { Pack = Size },
        Derived("isbuilding", entry => [entry["kind"].Text is "entrance" or "building" ? 1 : 0]),
        One("owned", Amount, "0"), One("limited", Choice("no yes"), "yes"),
        One("use", Choice("facility environment cash exercise floor stage"), "facility"), One("style", Choice(BuildingKinds), "plants"),
        One("walk", Number(), "0"), One("price", Amount, "0"), One("upkeep", Amount, "0"), One("time", Amount, "0"),
        Growth("popularity", "0"), Growth("range", "0"), Growth("spreads", "0"), Growth("charisma", "0"), Growth("points", "0"),
        Growth("fee", "0"), Growth("hunger", "0"), Growth("interest", "0"),
        Visit,
        Many("says", Record("BalloonData"), usual: "none"), Text("explain", 216, usual: ""), One("tables", RecordOrNone("TableCompati"), "none"),
    ]);

    private static Schema StoreData => new("StoreData",
    [
        Text("name"), One("popularity", Amount), One("charisma", Amount), One("kind", Choice("head branch rival")),
        One("layout", Record("layouts")), One("right", RecordOrNone("layouts"), "none"), Room, Many("equipment", RecordOrNone("StoreEquip")), One("bowls", Number(1, 4)),
        One("sides", Number(0, 99)), One("known", Choice("no yes"), "no"), One("staff", Amount), One("price", Amount), One("time", Amount),
        Unused("0"), Text("explain"), One("funds", Amount), One("monthly", Amount),
    ]);

    private static Schema StoreEquip => new("StoreEquip",
    [
        Text("name", 96), One("kind", Choice("stove boiler worktop side-station drink-machine staff")),
        One("use", Choice("walking rest finishing aura strength service points queue cooking all guard"), "walking"), One("effect", Amount, "0"),
        Many("poses", Amount, 2, "0 0") with { Pack = Size }, Many("says", Record("BalloonData"), usual: "none"), One("switch", Flag, "no"),
        One("frame", Amount, "0"), BothSides,
        One("price", Amount, "0"), One("owned", Flag, "no"), One("pots", Amount, "0"), One("servings", Amount, "0"), One("refill", Amount, "0"),
        One("baskets", Amount, "0"), One("boiling", Amount, "0"), One("bowls", Amount, "0"), Text("explain", 216),
    ]);

    /// <summary>What guests do at a building and how often: animations of theirs in pairs, mirrored and as they are.</summary>
    private static Column Visit => new("guests", "none", (cell, entry) =>
    {
        int[] visit = cell.Text == "none" ? [] : Phrasebook.Row(cell, [.. cell.Split(' ')], [Choice(VisitPoses), Number(1)], entry.Library);
        return visit is [var pose, var times] ? ["1", Field(times), .. Counted([RESBODY_SEB_VISIT + 2 * pose, RESBODY_SEB_VISIT + 2 * pose + 1])] : ["0", "0", "0"];
    });

    /// <summary>Width and height, seats and places for equipment follow from the layout.</summary>
    private static Column Room => new("room", "", (_, entry) =>
    {
        var layout = entry.Library.Layouts[entry.Library.Find("layouts", entry["layout"])];
        return [Field(layout.Grid.Width), Field(layout.Grid.Height), Field(layout.Seats), Field(layout.Equipment.Length)];
    });

    /// <summary>Two numbers without their count.</summary>
    private static IEnumerable<string> Size(Cell cell, Entry entry)
    {
        string[] sides = cell.Text.Split(' ');
        return sides.Length == 2 && sides.All(side => int.TryParse(side, out _)) ? sides : throw cell.Error("Two numbers are needed");
    }
}
