/*
 * Lays out the tables for items, trophies, ranks, prefectures, regions, the board game, medal
 * goods and investments, which the list All takes up. The layouts are properties because static
 * field initialisers spread over a partial type run in no defined order, and a property is built
 * at the moment All reads it. Lookups of records need the library, which reaches a column only
 * together with an entry, so a table may name records of a later table or of its own. Opens and
 * the levels column of InvestBuild also read other columns of the same entry by their source
 * names, so those names have to change together.
 */
using static Noren.Content.Tables.Column;
using static Noren.Content.Tables.Value;

namespace Noren.Content.Tables;

// Regions, goals, rewards and the board game.
public sealed partial record Schema
{
    /// <summary>
    /// Shared by the boards, the car parts and the squares of SugorokuParts, so a word added or
    /// moved here changes all three tables. CarParts puts "weak " in front and SugorokuParts adds
    /// None behind, which is why neither list starts or ends with a space.
    /// </summary>
    private const string Weathers = "magma whirlpool tornado", Terrains = "off-road sea sand snow";

    /// <summary>
    /// The order of the words is part of the data, since Choice turns a word into a number by its
    /// place; put new words where the game expects their number. A piece that is continued on the
    /// next line keeps its closing space, or two words would run together, such as "richnessaroma".
    /// </summary>
    internal const string OtherItems = "guests vibrancy appetite refill guard facilities rank difficulty dearer cheaper taste charm cost richness "
            + "aroma less-volume volume charisma rename high-speed exchange ticket silver-ticket gold-ticket",
        RankBonuses = "thicker thinner ingredient topping research area shop queue road invest strategy item building oil dipping chilled recruit "
            + "head-shop event-clerk stamina charge";

    /// <summary>
    /// What an item acts on is spread over three columns, clerks, guests and other. Each has "none"
    /// as its usual value, which None maps to -1, so an item that acts on guests only names one
    /// word there and leaves the other two at -1. The three columns list the game's mainType_ and
    /// subType_ in differing order, so don't align them by eye. With the usual values an entry
    /// needs little more than its name, rarity, icon and explanation.
    /// </summary>
    private static Schema ItemData => new("ItemData",
    [
        Text("name", 120), One("rare", Amount), NamedIcon(Com.Items),
        One("owned firstGetNum_", Amount, "0"), One("onsale firstStock_", Flag, "no"), One("analysis fortuneRatio_", Number(0, 100), "0"),
        One("medals shopMedal_", Amount, "0"), One("price shopPrice_", Amount, "0"),
        One("clerks clerkType_ mainType_ subType_", Choice("values experience level skill strength aura" + None), "none"),
        One("guests customerType_ mainType_ subType_", Choice("dash eating-speed patience points money wait popularity aura interest less-interest fullness" + None), "none"),
        One("other otherType_ subType_ mainType_", Choice(OtherItems + None), "none"),
        One("limit clerkLimit_", Amount, "0"), Rows("raises clerkParam_", "none", Amount, Amount), One("effect effectValue_", Number(), "0"),
        One("seconds effectTime_", Amount, "0"),
        One("most ramenEffectMax_", Amount, "0"), Many("change ramenEffect_", Number(), usual: "none"), Text("explain"),
    ]);

    /// <summary>
    /// Goal and prize are phrases that TrophyGoals and TrophyPrizes turn into a run of numbers of
    /// varying length. Counted puts the length in front, so that the game knows where the run ends;
    /// the cast is there because Counted takes long values. Neither column has a usual value.
    /// </summary>
    private static Schema Trophy => new("Trophy",
    [
        Text("name", 120), One("known firstFind_", Flag, "no"), One("rank openRank_", Amount, "0"), One("stars difficult_", Amount),
        One("icon type_", Amount),
        new Column("goal script_", null, (cell, entry) => Counted([.. TrophyGoals.Read(cell, entry.Library).Select(number => (long)number)])),
        new Column("prize", null, (cell, entry) => Counted([.. TrophyPrizes.Read(cell, entry.Library).Select(number => (long)number)])),
    ]);

    /// <summary>
    /// The row columns differ in what may be missing: a row of shops has to name a StoreData
    /// record, while a row of areas may go without an area or an event. The event passes -1 to
    /// RecordOrNone, as the events in Levels do, whereas the area keeps the default. The order of
    /// the values within a row is the order in which they are written.
    /// </summary>
    private static Schema Rank => new("Rank",
    [
        Text("name", 109),
        One("kind type_", Choice(RankBonuses)),
        One("order sortID_", Amount), Text("explain", 218),
        Rows("areas extension_", "none", Amount, RecordOrNone("HideArea"), Amount, RecordOrNone("FixEvent", -1)),
        Rows("shops store_", "none", Amount, Record("StoreData"), Amount), One("building mapchip_", RecordOrNone("ChipModel"), "none"),
        Rows("steps level_", "none", Amount, Amount, Count),
    ]);

    /// <summary>
    /// Guests_ stands between appetite and regular because the place in this list decides the place
    /// in the output. It makes a row of two numbers for each guest: "?A B" becomes 1 and the number
    /// of A, then 0 and the number of B, and "none" gives no rows. The "?" is cut off before the
    /// lookup, as it isn't part of the key. An office needs exactly two chips, and "maps" is a
    /// collection of the library, not a table of All.
    /// </summary>
    private static Schema Prefecture => new("Prefecture",
    [
        Text("name", 80), One("start startPos_", Flag, "no"), One("level lv_", Amount), Many("office officeChip_", Record("JapanChipModel"), 2),
        Many("investments invest_", Record("InvestBuild"), usual: "none"), One("street mapID_", Record("maps")), One("cost", Amount),
        One("vibrancy vibrancyDef_", Number(1)),
        One("appetite appetiteDef_", Number(1)), Guests_, One("regular regularCount_", Number(1)), One("pass passPoint_", Amount),
        One("favourite likeFoundValueMax_", Number(1)),
    ]);

    /// <summary>Guests; a "?" stands before those who have to be found first.</summary>
    private static Column Guests_ => new("guests customer_", null, (cell, entry) => Table((cell.Text == "none" ? [] : cell.Split(' ')).Select(guest => (int[])
        [guest.Text[0] == '?' ? 1 : 0, entry.Library.Find("Customer", guest with { Text = guest.Text.TrimStart('?') })])));

    /// <summary>How many regions must be won before this one opens. One without prefectures never does.</summary>
    private static Column Opens => new("cleared unlockNum_", null, (cell, entry) => [entry["prefectures"].Text == "none" ? "99" : Field(Amount.Read(cell, entry.Library))]);

    /// <summary>
    /// Opens finds the prefectures by that column name. If they read "none", which is also their
    /// usual value, it writes 99 and doesn't parse the region's own "cleared" cell at all;
    /// otherwise it writes that cell's amount. So a region with "cleared" 3 gives 3 as long as it
    /// has at least one prefecture.
    /// </summary>
    private static Schema JapanRegion => new("JapanRegion",
    [
        Text("name"), One("level lv_", Amount), Opens, One("shown -", Flag, "yes"),
        Many("prefectures prefecture_", Record("Prefecture"), usual: "none"),
        Icon("iconU_ iconV_"), Rows("rivals enemyStore_", "none", Amount, Amount, Record("EnemyStoreModel")), Text("explain", 180, 2),
        Many("mascots yurus_", Record("YuruChar"), usual: "none"),
    ]);

    /// <summary>
    /// Dish, thickness, shape and soup use the same word lists as the noodle and soup tables, so
    /// their numbers agree with those tables. The rival's car is described by plain numbers instead
    /// of CarParts records, which is why its consumption and tank have to be at least 1 here, while
    /// a single part may leave both at 0. Weather and terrain take several words from their lists,
    /// unlike the two proof columns, which are a plain yes or no.
    /// </summary>
    private static Schema SugorokuMapModel => new("SugorokuMapModel",
    [
        Text("name", 120), One("board mapID_", Record("boards")), One("region japanRegion_", Record("JapanRegion")),
        One("everywhere gradeMap_", Flag, "no"),
        One("event clearEvent_", RecordOrNone("FixEvent"), "none"), One("opens openPrefecture_", RecordOrNone("Prefecture"), "none"),
        One("stamina", Amount), One("turns turn_", Number(1)),
        One("cards cardAdd_", Number()), One("experience expRatio_", Amount), One("dish ramenMainType_", Choice(Dishes)),
        One("thickness ramenNThick_", Choice(Thicknesses)), One("shape ramenNShape_", Choice(Shapes)),
        One("soup ramenSoup_", Choice(Soups)), One("score ramenJudgmentScore_", Number(1)), One("rivals rivalNum_", Number(1, 2)),
        One("power rivalPower_", Number(1)), One("rival-cards rivalCardNum_", Amount),
        One("weather-proof rivalWeather_", Flag, "no"), One("terrain-proof rivalTerrin_", Flag, "no"), One("stock rivalCarStock_", Amount),
        One("dice rivalCarDiceAdd_", Number()), One("consumption rivalCarConsume_", Number(1)),
        One("tank rivalCarGusTank_", Number(1)), Flags("weather", Weathers), Flags("terrain terrin_", Terrains),
    ]);

    /// <summary>
    /// The needs of a part are other records of this same table. They are given by table name and
    /// looked up later, so the property doesn't call itself while it is being built. "weak" comes
    /// before the shared lists and takes the first place in both, which makes four words for shield
    /// and five for grip; a new weather or terrain widens these columns too.
    /// </summary>
    private static Schema CarParts => new("CarParts",
    [
        Text("name", 96), One("owned firstFind_", Flag, "no"), Many("needs customParts_", Record("CarParts"), usual: "none"),
        One("price cost_", Amount),
        One("kind type_", Choice("body engine tank tyres")), One("stock", Amount, "0"), One("dice diceAdd_", Number(), "0"),
        One("consumption consume_", Amount, "0"),
        One("tank gusTank_", Amount, "0"), Flags("shield bodyDef_", "weak " + Weathers), Flags("grip tireDef_", "weak " + Terrains),
        Text("explain", 216),
    ]);

    /// <summary>
    /// Grade and limit allow -1 as their lowest number because -1 is also their usual value;
    /// raising the bound would make that value fail. Medals have to lie between 1 and 999, so
    /// nothing can be free. Goods are phrases of the Goods phrasebook, with "none" for an entry
    /// that has none, and the amount is 1 unless given.
    /// </summary>
    private static Schema MedalItem => new("MedalItem",
    [
        Text("name", 150), One("order sortID_", Amount), One("grade", Number(-1), "-1"), One("medals price_", Number(1, 999)),
        One("kind type_", Choice("continue points room rival goods money board-speed board-settings research recommended")),
        NamedIcon(Window.MedalGoods),
        One("limit limitNum_", Number(-1), "-1"), Phrases("goods script_", "none", Goods), One("amount value_", Amount, "1"), Text("explain", 230, 4),
    ]);

    /// <summary>An investment: its levels, parted by "|" in each column, stand before the columns of the whole.</summary>
    private static readonly string[] perLevel = ["level-names", "land", "stops", "money", "points", "minutes"];

    /// <summary>
    /// Only the columns are built here; All wraps them in a Schema with ById set. The first column
    /// ignores its own cell and gathers the columns named in perLevel, which aren't in this list,
    /// so Knows has to accept their headings separately. The field perLevel is read inside the
    /// lambda, not while All is being built, when it might not be set yet.
    /// </summary>
    private static Column[] InvestBuild =>
    [
        new("levels list_", "", (_, entry) =>
        {
            // One array for each name in perLevel, in that order, so columns[1][2] is the land of
            // the third level. Level picks its cells by position and relies on this order.
            Cell[][] columns = [.. perLevel.Select(name => entry[name].Split('|').ToArray())];
            // The level names set the number that the other columns are measured against: "A|B|C"
            // makes three levels.
            int levels = columns[0].Length;
            // All columns need the same number of pieces because the code below takes one piece
            // from each for every level. Otherwise a shorter column would be read past its end,
            // and the surplus of a longer one would be dropped silently. The names are compared
            // with themselves and so never differ.
            if (columns.FirstOrDefault(column => column.Length != levels) is { } wrong)
            {
                // The error is raised on the first piece of the differing column, so it concerns
                // that column and not the names. With three names and two lands it says "2 levels
                // instead of 3".
                throw wrong[0].Error($"{wrong.Length} levels instead of {levels}");
            }
            // The source holds a column for each property, but the game reads level by level, so
            // the arrays are turned round here: first the number of levels, then all fields of the
            // first level, then all of the second.
            return [Field(levels), .. Enumerable.Range(0, levels).SelectMany(level => Level([.. columns.Select(column => column[level])], entry))];
        }),
        Text("name", 108), One("everywhere general_", Flag, "no"), One("kind type_", Choice("guests staff shop noodles soup topping other")),
        Text("explain", 168, 2),
        One("event investEndEvent_", RecordOrNone("FixEvent"), "none"),
        new("gains getScript_", null, (cell, entry) => Table(cell.Split('|').Select(gain => Gains.Read(gain, entry.Library)))),
        Phrases("finally endScript_", "none", Gains),
    ];

    /// <summary>
    /// Writes one level from its six cells in the order of perLevel. Land is split by commas into
    /// rows and by spaces into chips, so "a b,c d" becomes two rows of two JapanChipModel numbers.
    /// Everything from the fourth cell on, which is money, points and minutes, is a number from 0
    /// to 2,999,999; a name added at the end of perLevel would be read in the same way.
    /// </summary>
    private static IEnumerable<string> Level(Cell[] cells, Entry entry) =>
    [
        cells[0].Text,
        .. Table(cells[1].Split(',').Select(row => (int[])[.. row.Split(' ').Select(chip => entry.Library.Find("JapanChipModel", chip))])),
        .. Table(Stops.ReadAll(cells[2], entry.Library)),
        .. cells[3..].Select(cell => Field(Number(0, 2_999_999).Read(cell, entry.Library))),
    ];

    /// <summary>The levels of a contest: the place to beat, the entrants, and the events when lost and when won.</summary>
    private static Column Levels => new("levels block_", null, (cell, entry) => [string.Join('|', cell.Split(',').Select(level =>
        string.Join('&', Phrasebook.Row(level, [.. level.Split(' ')],
            [Number(1), Number(1), RecordOrNone("FixEvent", -1), RecordOrNone("FixEvent", -1)], entry.Library))))]);
}
