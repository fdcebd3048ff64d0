using static Noren.Content.Tables.Column;
using static Noren.Content.Tables.Value;

namespace Noren.Content.Tables;

// Guests, staff and rivals.
public sealed partial record Schema
{
    private const string ClerkValues = "cooking service speed strength";

    private static Schema Customer => new("Customer",
    [
        Text("name", 120), One("head imgHead_", Value.Picture("head")), One("body imgBody_", Value.Picture("body")), Unused("0"),
        One("age", Choice("young adult elder")), One("gender", Choice(Genders)), One("settles interestLv_", Number(0, 4)),
        Many("budget defParam_", Number(), 3), Likes("likes ramen_", Dishes, Soups, Thicknesses, Shapes),
        Named("wants defRamenParam_", BowlValues, null), Text("comment", 174),
        One("regular regularEvent_", RecordOrNone("FixEvent"), "none"), Rows("gifts gift_", null, Record("FixEvent"), Choice("rare normal", 1)),
    ]);

    private static Schema ClerkModel => new("ClerkModel",
    [
        Text("name", 76), One("head imgHead_", Value.Picture("head")), One("body imgBody_", Value.Picture("clerk")), Unused("0"),
        One("kind type_", Choice("clerk rival workman")),
        One("caps workerType_", Number(-1), "-1"), One("cap workerRank_", Number(-1), "-1"), Unused("0", "0"),
        Many("values param_", Number(0, 4000), 3), One("strength physical_", Amount),
        One("salary", Amount), One("contract contractMoney_", Amount), One("finish finishSkill_", Record("FinishSkill")),
    ]);

    private static Schema MasterModel => new("MasterModel",
    [
        Text("name"), One("head imgHead_", Value.Picture("head")), One("body imgBody_", Value.Picture("clerk")), Unused("0"),
        One("known firstFind_", Flag, "no"), One("cost", Number(1, 999)),
        Many("skills", Record("ClerkSkill"), 3), Many("growth", Number(0, 10), 3), Text("explain"),
    ]);

    private static Schema EnemyStoreModel => new("EnemyStoreModel",
    [
        Text("name"), One("shop modelID_", Record("StoreData")), One("once oneLimit_", Flag, "no"), One("super", Flag, "no"),
        Text("owner ownerName_"), Icon("imgU_ imgV_"),
        One("arrives appearEvent_", Record("FixEvent")), One("retreats escapeEvent_", RecordOrNone("FixEvent"), "none"),
        One("beaten defeatEvent_", RecordOrNone("FixEvent"), "none"),
        Many("staff clerk_", Record("ClerkModel")), One("funds escapeMoney_", Amount), One("monthly oneDayMoney_", Amount),
        One("content satisfactionMoneyMax_", Amount),
        Many("experience getExp_", Amount, 2), Many("money getMoney_", Amount, 2), Many("chests getCasketNum_", Amount, 2),
        Rows("chest getCasket_", "none", Amount, Record("Casket")),
        One("taste flavor_", Number(1)), One("charm", Number(1)), One("impact", Amount), Menu, Text("explain"), Text("says greeting_", 110, 2), One("growth", Amount),
    ]);

    private static Schema RallyData => new("RallyData",
    [
        Text("name", 204), One("quest keyQuest_", Flag, "no"), One("region japanRegion_", RecordOrNone("JapanRegion"), "none"),
        Text("sponsor"), Unused("1"), One("once oneLimit_", Flag, "no"),
        One("rank", Amount), One("grade gradeRank_", Amount, "0"), One("marks difficult_", Amount), One("stamina", Amount),
        Rows("rivals rivalsData_", null, Record("RallyStore"), Choice("super normal", 1)), One("taste rivalTaste_", Number(1)),
        One("charm rivalCharm_", Number(1)), One("experience rivalExp_", Amount),
        .. Judges, Phrases("prizes prize_", null, RallyPrizes), Text("explain", 180, 2),
    ]);

    private static Schema FesData => new("FesData",
    [
        Text("name", 204), One("region holdingRegion_", Record("JapanRegion")), One("sponsor", Record("Customer")), One("once oneLimit_", Flag, "no"),
        Likes("likes likeRamen_", Dishes + None, Soups + None, Thicknesses + None, Shapes + None), One("rank", Amount), One("stamina", Amount),
        One("quota point_", Number(1, 99_999)), One("experience expRatio_", Amount),
        Phrases("prizes prize_", null, FestivalPrizes), .. Guests, Text("explain", 180, 2), One("snow", Flag, "no"),
    ]);

    /// <summary>What judges like and ask for, and who they are.</summary>
    private static Column[] Judges =>
        [Likes("likes likeRamen_", Dishes + None, Soups + None, Thicknesses + None, Shapes + None),
        Many("wants guestParam_", Number(-1), 4, "-1 -1 -1 -1"), .. Guests];

    private static Column[] Guests =>
    [
        One("from-region guestRegion_", RecordOrNone("JapanRegion"), "none"),
        One("from-prefecture guestPrefecture_", RecordOrNone("Prefecture"), "none"),
        Many("guests guestFree_", Record("Customer"), usual: "none"), One("special guestSpecial_", Record("Customer")),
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
