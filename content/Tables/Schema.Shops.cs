/*
 * Lays out the tables for shop furniture, building chips, shops and their equipment, which All
 * takes up as properties. Some columns don't copy their cell: Visit expands a pose into animation
 * numbers, Room measures the layout that a shop names, and Size replaces the usual packing where
 * the game expects two numbers without a count. Room needs the library's layouts to be loaded
 * before a shop is written. The tables depend on each other by key: a shop names its equipment,
 * and the maps name chips and shops.
 */
using static Noren.Content.Tables.Column;
using static Noren.Content.Tables.Value;

namespace Noren.Content.Tables;

// Shops, what stands in them and around them.
public sealed partial record Schema
{
    /// <summary>
    /// Used both for the style of a chip and for the pairs of BuildCombo, so the two tables keep
    /// the same numbers only as long as they share this list.
    /// </summary>
    private const string BuildingKinds = "plants sound water elegance sport amusement advertising rest";

    /// <summary>
    /// The count of kinds starts at -3, so chair, backrest and sofa are negative, queue is 0,
    /// ticket-machine 3, entrance 6 and big-table 9. The "object" choice of LayoutCell gives the
    /// same numbers to the kinds it shares with this list, so a word inserted here has to be
    /// matched there.
    /// </summary>
    private static Schema StoreParts => new("StoreParts",
    [
        Text("name", 96),
        One("kind type_", Choice("chair=-3 backrest sofa queue kitchen-floor kitchen-wall ticket-machine floor wall entrance counter table big-table")),
        One("picture imgID_", PictureOrNone("store_parts"), "none"), One("seat chairImgID_", PictureOrNone("store_parts"), "none"),
        One("owned firstGet_", Flag, "no"), One("effect effectType_", Choice("regulars eating-speed fullness popularity charisma points"), "regulars"),
        One("value effectValue_", Amount, "0"), One("price", Amount, "0"),
    ]);

    /// <summary>
    /// The field noBuild_ isn't given in the source but follows from the kind: "building" and
    /// "entrance" give 1, "road" gives 0. The test compares the source words, so renaming one of
    /// them in the choice above it without changing the test would quietly give 0. Each Growth
    /// column covers two fields of the game, ending in Def_ and Max_. ShopMap.KindAt reads "kind"
    /// from this table by name.
    /// </summary>
    private static Schema ChipModel => new("ChipModel",
    [
        Text("name", 96), One("rare", Amount, "0"),
        One("kind type_", Choice("outside-floor inside-floor road sidewalk object entrance building")),
        One("set folder_", Choice("chip season"), "chip"), Turns, Sides, Many("size sizeH_ sizeW_", Number(1, 9), 2, "1 1") with { Pack = Size },
        Derived("isbuilding noBuild_", entry => [entry["kind"].Text is "entrance" or "building" ? 1 : 0]),
        One("owned firstGet_", Amount, "0"), One("limited noNumLimit_", Choice("no yes"), "yes"),
        One("use buildType_", Choice("facility environment cash exercise floor stage"), "facility"),
        One("style buildSubType_", Choice(BuildingKinds), "plants"),
        One("walk floorEffect_", Number(), "0"), One("price buildCost_", Amount, "0"), One("upkeep buildRunningCost_", Amount, "0"),
        One("time buildTime_", Amount, "0"),
        Growth("popularity thisPopularDef_ thisPopularMax_", "0"), Growth("range buildEffectAreaDef_ buildEffectAreaMax_", "0"),
        Growth("spreads buildEffectPopularDef_ buildEffectPopularMax_", "0"),
        Growth("charisma buildEffectCharismaDef_ buildEffectCharismaMax_", "0"), Growth("points pointGetIntervalDef_ pointGetIntervalMax_", "0"),
        Growth("fee usageFeeDef_ usageFeeMax_", "0"), Growth("hunger exerciseDef_ exerciseMax_", "0"),
        Growth("interest interestHealDef_ interestHealMax_", "0"),
        Visit,
        Many("says balloon_", Record("BalloonData"), usual: "none"), Text("explain", 216, usual: ""),
        One("tables environmentEffect_", RecordOrNone("TableCompati"), "none"),
    ]);

    /// <summary>
    /// Room fills four fields from the layout named in "layout", so the source doesn't give width,
    /// height, seats or places for equipment. "layouts" is a collection of the library and not a
    /// table of All. Unused keeps a fixed 0 in its place; without it every later field would move
    /// up by one. The notes "shop KEY at ..." of a ShopMap refer to the records of this table.
    /// </summary>
    private static Schema StoreData => new("StoreData",
    [
        Text("name"), One("popularity popularBase_", Amount), One("charisma charismaBase_", Amount), One("kind type_", Choice("head branch rival")),
        One("layout modelID_", Record("layouts")), One("right modelRightID_", RecordOrNone("layouts"), "none"), Room, Many("equipment equip_", RecordOrNone("StoreEquip")), One("bowls menuNum_", Number(1, 4)),
        One("sides sideMenuNum_", Number(0, 99)), One("known firstGet_", Choice("no yes"), "no"), One("staff clerkNum_", Amount),
        One("price buildCost_", Amount), One("time buildTime_", Amount),
        Unused("0"), Text("explain"), One("funds escapeMoney_", Amount), One("monthly oneDayMoney_", Amount),
    ]);

    /// <summary>
    /// All kinds of equipment share one record, so the fields that suit only some of them, such as
    /// pots, baskets and bowls, are usually 0 and an entry gives just its own. Poses are packed by
    /// Size, as the game reads exactly two numbers there and no count.
    /// </summary>
    private static Schema StoreEquip => new("StoreEquip",
    [
        Text("name", 96), One("kind type_", Choice("stove boiler worktop side-station drink-machine staff")),
        One("use exType_", Choice("walking rest finishing aura strength service points queue cooking all guard"), "walking"),
        One("effect exEffect_", Amount, "0"),
        Many("poses exClerkSeb_ exClerkTurnSeb_", Amount, 2, "0 0") with { Pack = Size }, Many("says exBalloon_", Record("BalloonData"), usual: "none"), One("switch exSwitch_", Flag, "no"),
        One("frame exFrame_", Amount, "0"), BothSides,
        One("price", Amount, "0"), One("owned firstFind_", Flag, "no"), One("pots stoveNum_", Amount, "0"),
        One("servings stoveSoupStock_", Amount, "0"), One("refill stoveRecoveryTime_", Amount, "0"),
        One("baskets boilNum_", Amount, "0"), One("boiling boilTime_", Amount, "0"), One("bowls workTopNum_", Amount, "0"), Text("explain", 216),
    ]);

    /// <summary>What guests do at a building and how often: animations of theirs in pairs, mirrored and as they are.</summary>
    private static Column Visit => new("guests motionType_ motionNum_ motion_", "none", (cell, entry) =>
    {
        // "none" becomes an empty array, which the pattern below tells apart from a real visit.
        // Otherwise the cell is a pose from VisitPoses and a number of times, which has to be at
        // least 1.
        int[] visit = cell.Text == "none" ? [] : Phrasebook.Row(cell, [.. cell.Split(' ')], [Choice(VisitPoses), Number(1)], entry.Library);
        // Each pose owns two neighbouring animations, hence the doubling: pose 3 done 2 times
        // gives 1, 2, the count 2, and the base number plus 6 and plus 7. Without a visit the
        // three zeros stand for no type, no times and an empty list, so the fields that follow
        // keep their place.
        return visit is [var pose, var times] ? ["1", Field(times), .. Counted([RESBODY_SEB_VISIT + 2 * pose, RESBODY_SEB_VISIT + 2 * pose + 1])] : ["0", "0", "0"];
    });

    /// <summary>Width and height, seats and places for equipment follow from the layout.</summary>
    private static Column Room => new("room width_ height_ chairNum_ equipNum_", "", (_, entry) =>
    {
        // Find turns the key in the "layout" column into an index into Layouts. The cell of the
        // room column itself is ignored.
        var layout = entry.Library.Layouts[entry.Library.Find("layouts", entry["layout"])];
        // The order follows the field names in the heading: width, height, seats, places for
        // equipment. The last is the number of places in the layout, not the number of pieces the
        // shop lists under "equipment".
        return [Field(layout.Grid.Width), Field(layout.Grid.Height), Field(layout.Seats), Field(layout.Equipment.Length)];
    });

    /// <summary>Two numbers without their count.</summary>
    private static IEnumerable<string> Size(Cell cell, Entry entry)
    {
        // A split at single spaces keeps empty pieces, so "2  3" with two spaces gives three
        // pieces and is refused below.
        string[] sides = cell.Text.Split(' ');
        // The parse only tests the pieces; they are passed on as they were written. "2 3" gives
        // the fields 2 and 3, while "2" or "2 x" raises the error on the cell.
        return sides.Length == 2 && sides.All(side => int.TryParse(side, out _)) ? sides : throw cell.Error("Two numbers are needed");
    }
}
