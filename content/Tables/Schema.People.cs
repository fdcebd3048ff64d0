using static Noren.Content.Tables.Column;
using static Noren.Content.Tables.Value;

namespace Noren.Content.Tables;

// Guests, staff and rivals.
public sealed partial record Schema
{
    private const string ClerkValues = "cooking service speed strength";

    private static Schema Customer => new("Customer",
    [
        Text("name", 120), One("head", Value.Picture("head")), One("body", Value.Picture("body")), Unused("0"),
        One("age", Choice("young adult elder")), One("gender", Choice(Genders)), One("settles", Number(0, 4)),
        Many("budget", Number(), 3), Likes("likes", Dishes, Soups, Thicknesses, Shapes), Named("wants", BowlValues, null), Text("comment", 174),
        One("regular", RecordOrNone("FixEvent"), "none"), Rows("gifts", null, Record("FixEvent"), Choice("rare normal", 1)),
    ]);

    private static Schema ClerkModel => new("ClerkModel",
    [
        Text("name", 76), One("head", Value.Picture("head")), One("body", Value.Picture("clerk")), Unused("0"), One("kind", Choice("clerk rival workman")),
        One("caps", Number(-1), "-1"), One("cap", Number(-1), "-1"), Unused("0", "0"), Many("values", Number(0, 4000), 3), One("strength", Amount),
        One("salary", Amount), One("contract", Amount), One("finish", Record("FinishSkill")),
    ]);

    private static Schema MasterModel => new("MasterModel",
    [
        Text("name"), One("head", Value.Picture("head")), One("body", Value.Picture("clerk")), Unused("0"), One("known", Flag, "no"), One("cost", Number(1, 999)),
        Many("skills", Record("ClerkSkill"), 3), Many("growth", Number(0, 10), 3), Text("explain"),
    ]);

    private static Schema EnemyStoreModel => new("EnemyStoreModel",
    [
        Text("name"), One("shop", Record("StoreData")), One("once", Flag, "no"), One("super", Flag, "no"), Text("owner"), Icon,
        One("arrives", Record("FixEvent")), One("retreats", RecordOrNone("FixEvent"), "none"), One("beaten", RecordOrNone("FixEvent"), "none"),
        Many("staff", Record("ClerkModel")), One("funds", Amount), One("monthly", Amount), One("content", Amount),
        Many("experience", Amount, 2), Many("money", Amount, 2), Many("chests", Amount, 2), Rows("chest", "none", Amount, Record("Casket")),
        One("taste", Number(1)), One("charm", Number(1)), One("impact", Amount), Menu, Text("explain"), Text("says", 110, 2),
    ]);

    private static Schema RallyData => new("RallyData",
    [
        Text("name", 204), One("quest", Flag, "no"), One("region", RecordOrNone("JapanRegion"), "none"), Text("sponsor"), Unused("1"), One("once", Flag, "no"),
        One("rank", Amount), One("grade", Amount, "0"), One("marks", Amount), One("stamina", Amount),
        Rows("rivals", null, Record("RallyStore"), Choice("super normal", 1)), One("taste", Number(1)), One("charm", Number(1)), One("experience", Amount),
        .. Judges, Phrases("prizes", null, RallyPrizes), Text("explain", 180, 2),
    ]);

    private static Schema FesData => new("FesData",
    [
        Text("name", 204), One("region", Record("JapanRegion")), One("sponsor", Record("Customer")), One("once", Flag, "no"),
        Likes("likes", Dishes + None, Soups + None, Thicknesses + None, Shapes + None), One("rank", Amount), One("stamina", Amount),
        One("quota", Number(1, 99_999)), One("experience", Amount), Phrases("prizes", null, FestivalPrizes), .. Guests, Text("explain", 180, 2),
    ]);

    /// <summary>What judges like and ask for, and who they are.</summary>
    private static Column[] Judges =>
        [Likes("likes", Dishes + None, Soups + None, Thicknesses + None, Shapes + None), Many("wants", Number(-1), 4, "-1 -1 -1 -1"), .. Guests];

    private static Column[] Guests =>
    [
        One("from-region", RecordOrNone("JapanRegion"), "none"), One("from-prefecture", RecordOrNone("Prefecture"), "none"),
        Many("guests", Record("Customer"), usual: "none"), One("special", Record("Customer")),
    ];

    /// <summary>A dish, a soup, and the thickness and shape of noodles.</summary>
    private static Column Likes(string name, params string[] choices) => new(name, choices[0].Contains(None) ? "none none none none" : null, (cell, entry) =>
        Counted([.. Phrasebook.Row(cell, [.. cell.Split(' ')], [.. choices.Select(words => Choice(words))], entry.Library).Select(number => (long)number)]));

    /// <summary>What a rival sells: the name, dish, soup, price, servings and the two values it is good at.</summary>
    private static Column Menu => new("menu", null, (cell, entry) =>
    {
        string[] bowls = [.. cell.Split('|').Select(bowl =>
        {
            Cell[] words = [.. bowl.Split(' ')];
            entry.Library.Texts.Shown(words[0]);
            int[] row = Phrasebook.Row(bowl, words.AsSpan(1),
                [Choice(Dishes), Amount, Amount, Choice(Soups), Choice(BowlValues), Choice(BowlValues)], entry.Library);
            return string.Join('&', [words[0].Text, .. row.Select(number => Field(number))]);
        })];
        return [Field(bowls.Length), string.Join('|', bowls)];
    });
}
