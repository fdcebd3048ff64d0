using static Noren.Content.Tables.Column;
using static Noren.Content.Tables.Value;

namespace Noren.Content.Tables;

// Regions, goals, rewards and the board game.
public sealed partial record Schema
{
    private const string Weathers = "magma whirlpool tornado", Terrains = "off-road sea sand snow";

    internal const string OtherItems = "guests vibrancy appetite refill guard facilities rank difficulty dearer cheaper taste charm cost richness "
            + "aroma less-volume volume charisma rename high-speed exchange ticket silver-ticket gold-ticket",
        RankBonuses = "thicker thinner ingredient topping research area shop queue road invest strategy item building oil dipping chilled recruit "
            + "head-shop event-clerk stamina charge";

    private static Schema ItemData => new("ItemData",
    [
        Text("name", 120), One("rare", Amount), NamedIcon(Com.Items),
        One("owned", Amount, "0"), One("onsale", Flag, "no"), One("analysis", Number(0, 100), "0"),
        One("medals", Amount, "0"), One("price", Amount, "0"),
        One("clerks", Choice("values experience level skill strength aura" + None), "none"),
        One("guests", Choice("dash eating-speed patience points money wait popularity aura interest less-interest fullness" + None), "none"),
        One("other", Choice(OtherItems + None), "none"),
        One("limit", Amount, "0"), Rows("raises", "none", Amount, Amount), One("effect", Number(), "0"), One("seconds", Amount, "0"),
        One("most", Amount, "0"), Many("change", Number(), usual: "none"), Text("explain"),
    ]);

    private static Schema Trophy => new("Trophy",
    [
        Text("name", 120), One("known", Flag, "no"), One("rank", Amount, "0"), One("stars", Amount), One("icon", Amount),
        new Column("goal", null, (cell, entry) => Counted([.. TrophyGoals.Read(cell, entry.Library).Select(number => (long)number)])),
        new Column("prize", null, (cell, entry) => Counted([.. TrophyPrizes.Read(cell, entry.Library).Select(number => (long)number)])),
    ]);

    private static Schema Rank => new("Rank",
    [
        Text("name", 109),
        One("kind", Choice(RankBonuses)),
        One("order", Amount), Text("explain", 218),
        Rows("areas", "none", Amount, RecordOrNone("HideArea"), Amount, RecordOrNone("FixEvent", -1)),
        Rows("shops", "none", Amount, Record("StoreData"), Amount), One("building", RecordOrNone("ChipModel"), "none"),
        Rows("steps", "none", Amount, Amount, Count),
    ]);

    private static Schema Prefecture => new("Prefecture",
    [
        Text("name", 80), One("start", Flag, "no"), One("level", Amount), Many("office", Record("JapanChipModel"), 2),
        Many("investments", Record("InvestBuild"), usual: "none"), One("street", Record("maps")), One("cost", Amount), One("vibrancy", Number(1)),
        One("appetite", Number(1)), Guests_, One("regular", Number(1)), One("pass", Amount), One("favourite", Number(1)),
    ]);

    /// <summary>Guests; a "?" stands before those who have to be found first.</summary>
    private static Column Guests_ => new("guests", null, (cell, entry) => Table((cell.Text == "none" ? [] : cell.Split(' ')).Select(guest => (int[])
        [guest.Text[0] == '?' ? 1 : 0, entry.Library.Find("Customer", guest with { Text = guest.Text.TrimStart('?') })])));

    /// <summary>How many regions must be won before this one opens. One without prefectures never does.</summary>
    private static Column Opens => new("cleared", null, (cell, entry) => [entry["prefectures"].Text == "none" ? "99" : Field(Amount.Read(cell, entry.Library))]);

    private static Schema JapanRegion => new("JapanRegion",
    [
        Text("name"), One("level", Amount), Opens, One("shown", Flag, "yes"), Many("prefectures", Record("Prefecture"), usual: "none"),
        Icon, Rows("rivals", "none", Amount, Amount, Record("EnemyStoreModel")), Text("explain", 180, 2), Many("mascots", Record("YuruChar"), usual: "none"),
    ]);

    private static Schema SugorokuMapModel => new("SugorokuMapModel",
    [
        Text("name", 120), One("board", Record("boards")), One("region", Record("JapanRegion")), One("everywhere", Flag, "no"),
        One("event", RecordOrNone("FixEvent"), "none"), One("opens", RecordOrNone("Prefecture"), "none"), One("stamina", Amount), One("turns", Number(1)),
        One("cards", Number()), One("experience", Amount), One("dish", Choice(Dishes)), One("thickness", Choice(Thicknesses)), One("shape", Choice(Shapes)),
        One("soup", Choice(Soups)), One("score", Number(1)), One("rivals", Number(1, 2)), One("power", Number(1)), One("rival-cards", Amount),
        One("weather-proof", Flag, "no"), One("terrain-proof", Flag, "no"), One("stock", Amount), One("dice", Number()), One("consumption", Number(1)),
        One("tank", Number(1)), Flags("weather", Weathers), Flags("terrain", Terrains),
    ]);

    private static Schema CarParts => new("CarParts",
    [
        Text("name", 96), One("owned", Flag, "no"), Many("needs", Record("CarParts"), usual: "none"), One("price", Amount),
        One("kind", Choice("body engine tank tyres")), One("stock", Amount, "0"), One("dice", Number(), "0"), One("consumption", Amount, "0"),
        One("tank", Amount, "0"), Flags("shield", "weak " + Weathers), Flags("grip", "weak " + Terrains), Text("explain", 216),
    ]);

    private static Schema MedalItem => new("MedalItem",
    [
        Text("name", 150), One("order", Amount), One("grade", Number(-1), "-1"), One("medals", Number(1, 999)),
        One("kind", Choice("continue points room rival goods money board-speed board-settings research recommended")),
        NamedIcon(Window.MedalGoods),
        One("limit", Number(-1), "-1"), Phrases("goods", "none", Goods), One("amount", Amount, "1"), Text("explain", 230, 4),
    ]);

    /// <summary>An investment: its levels, parted by "|" in each column, stand before the columns of the whole.</summary>
    private static readonly string[] perLevel = ["level-names", "land", "stops", "money", "points", "minutes"];

    private static Column[] InvestBuild =>
    [
        new("levels", "", (_, entry) =>
        {
            Cell[][] columns = [.. perLevel.Select(name => entry[name].Split('|').ToArray())];
            int levels = columns[0].Length;
            if (columns.FirstOrDefault(column => column.Length != levels) is { } wrong)
            {
                throw wrong[0].Error($"{wrong.Length} levels instead of {levels}");
            }
            return [Field(levels), .. Enumerable.Range(0, levels).SelectMany(level => Level([.. columns.Select(column => column[level])], entry))];
        }),
        Text("name", 108), One("everywhere", Flag, "no"), One("kind", Choice("guests staff shop noodles soup topping other")), Text("explain", 168, 2),
        One("event", RecordOrNone("FixEvent"), "none"),
        new("gains", null, (cell, entry) => Table(cell.Split('|').Select(gain => Gains.Read(gain, entry.Library)))),
        Phrases("finally", "none", Gains),
    ];

    private static IEnumerable<string> Level(Cell[] cells, Entry entry) =>
    [
        cells[0].Text,
        .. Table(cells[1].Split(',').Select(row => (int[])[.. row.Split(' ').Select(chip => entry.Library.Find("JapanChipModel", chip))])),
        .. Table(Stops.ReadAll(cells[2], entry.Library)),
        .. cells[3..].Select(cell => Field(Number(0, 2_999_999).Read(cell, entry.Library))),
    ];

    /// <summary>The levels of a contest: the place to beat, the entrants, and the events when lost and when won.</summary>
    private static Column Levels => new("levels", null, (cell, entry) => [string.Join('|', cell.Split(',').Select(level =>
        string.Join('&', Phrasebook.Row(level, [.. level.Split(' ')],
            [Number(1), Number(1), RecordOrNone("FixEvent", -1), RecordOrNone("FixEvent", -1)], entry.Library))))]);
}
