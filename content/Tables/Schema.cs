using static Noren.Content.Tables.Column;
using static Noren.Content.Tables.Value;

namespace Noren.Content.Tables;

/// <summary>A table of the game: its columns in the order in which the game's record of the same name reads them.</summary>
/// <param name="ById">Whether numbers may be left out; else the game counts lines.</param>
public sealed partial record Schema(string Name, Column[] Columns, bool ById = false)
{
    private const string Dishes = "ramen oil dipping chilled", Soups = "soy miso pork salt", Tastes = Soups + " seafood umami aroma richness",
        BowlValues = "richness aroma volume charisma", Thicknesses = "extra-thin thin normal thick extra-thick",
        Shapes = "straight wave curly strong-wave", SoupColours = "clear red brown white", Genders = "man woman", None = " none=-1";

    /// <summary>Columns that put something into the player's hands from the start, and those that name what belongs to a record. A stub has neither.</summary>
    internal static readonly string[] Opening = ["owned", "onsale", "open", "known", "found", "start"], Belongings = ["guests", "investments", "exam"];

    internal const string NoodleValues = "flavour firmness thickness shape";

    /// <summary>Whether the heading of the source may have a column of this name.</summary>
    public bool Knows(string column) => Columns.Any(known => known.Name == column) || Name == "InvestBuild" && perLevel.Contains(column);

    /// <summary>All tables in the order in which the game loads them.</summary>
    public static readonly Schema[] All =
    [
        new("Talk", [Many("speaker", Number()), Pages("text")]),
        new("FixEvent", [One("once", Flag), Plain("conditions"), Plain("steps")], ById: true),
        new("News", [Text("headline", 120), Text("text")]),
        new("EvMessage", [One("scene", Choice("happy sad laboratory manual tasting sad2=7")), Text("text", 201, 3)]),
        new("Help", [Text("headline", 144), Pages("text", 146, 10)]),
        new("BalloonData", [Text("text"), Unused(""), One("picture", Number(-1), "-1"), One("colour", Choice("blue red"), "blue")]),
        new("SoupBoilTime", [new Column("factors", null, (cell, _) => Strings(cell.Text.Split(' ')))]),
        SoupMaterial,
        new("SoupAffinity", [Text("name"), One("bonus", PackedDecimal), Rows("pair", null, Choice(IngredientKinds), Choice("any=-1 " + FineKinds, -1))]),
        StoreParts,
        NoodlesMaterial,
        Bowl,
        new("Noodles", [Derived("pictures", _ => [4, .. Enumerable.Range(0, 4).SelectMany(shape => (int[])[5, .. Enumerable.Range(5 * shape, 5)])])]),
        new("RamenCalc", [.. NoodleValues.Split(' ').Select(Formulas), Unused("0")]),
        new("RamenSkill",
        [
            Text("name", 72), One("rank", Amount),
            One("kind", Choice("grading taste charm women men eating-speed=5 cost price guests interest dash business")),
            One("value", Number()), One("value2", Number(), "0"), One("soup", Choice(Soups + None), "none"), One("points", Amount),
            Text("explain", 216),
        ]),
        ToppingMaterial,
        new("RamenName", [Words("words", 9)]),
        new("HideArea", [Text("name")]),
        ChipModel,
        StoreData,
        Customer,
        new("StorePattern", [Text("name"), Many("parts", Record("StoreParts"), 6)]),
        StoreEquip,
        ClerkModel,
        new("ClerkSkill",
        [
            Text("name"),
            One("kind", Choice("cooking service speed boiling soup noodles bowls strength quality difficulty charisma popularity cost price "
                + "patience points finishing all queue experience guard")),
            One("rare", Amount), One("effect", Number()), One("more", Number()), Text("explain"),
        ]),
        MasterModel,
        ItemData,
        EnemyStoreModel,
        new("Custom",
        [
            Text("name"), One("bonus", Amount), One("currency", Choice("money points")),
            .. Enumerable.Range(1, 5).SelectMany(stage => (Column[])[Phrases($"lock{stage}", "none", Locks), Plain($"price{stage}")]),
        ]),
        new("Casket", [Many("chances", Amount), .. Enumerable.Range(0, 3).Select(grade => Phrases($"grade{grade}", "none", CasketContents, Amount))]),
        RallyData,
        new("Review",
        [
            Text("name"), One("found", Flag, "no"), Unused("0"), One("critic", Record("Customer")), Unused("0", "0", "0", "0", "0"),
            One("critics", Amount), One("points", Amount),
            new Column("prize", null, (cell, entry) => Counted([.. ReviewPrizes.Read(cell, entry.Library)])),
            One("event", RecordOrNone("FixEvent"), "none"),
        ]),
        new("Contest", [Text("explain", 182, 3), Unused("0"), Levels]),
        Trophy,
        Rank,
        new("Compati",
        [
            One("by", Choice("thickness shape")), One("which", Choice(Thicknesses + " straight=0 wave curly strong-wave")),
            Many("rates", Number(0, 4), 4),
        ]),
        new("InstantNoodles",
        [
            Text("name"), One("stamina", Amount), One("price", Amount), One("onsale", Flag, "no"), Unused("0"), One("rare", Amount),
            One("sale", Amount), One("cost", Amount), One("flavour", Amount), One("firmness", Amount), Unused("0"),
            One("thickness", Choice(Thicknesses)), One("shape", Choice(Shapes)),
        ]),
        new("InstantSoup",
        [
            Text("name"), One("stamina", Amount), One("price", Amount), One("onsale", Flag, "no"), Unused("0"), One("rare", Amount),
            One("colour", Choice(SoupColours)), One("sale", Amount), One("cost", Amount), Named("tastes", Tastes),
        ]),
        new("Topics", [One("about", Choice("noodles soup")), Text("headline", 120), Text("text")]),
        new("FinishSkill",
        [
            Text("name", 84), One("kind", Choice("richness aroma volume less-volume charisma difficulty dearer cheaper taste charm cost")),
            One("effect", Amount), Named("needs", ClerkValues, null), Text("explain", 204), Many("talks", Record("FixEvent")),
        ]),
        new("EatComment", [Words("remarks", 9)]),
        new("GradeReview",
        [
            Text("name", 93), Text("grade"), One("cost", Amount), ExamTerms, One("board", RecordOrNone("SugorokuMapModel"), "none"),
            One("event", RecordOrNone("FixEvent"), "none"),
        ]),
        new("ToppingCombo", [Text("name"), One("known", Flag, "no"), Pair("pair", ToppingKinds, "ToppingMaterial"), Named("bonus", BowlValues, null)]),
        new("BuildCombo", [Text("name", 144), One("known", Flag, "no"), Pair("pair", BuildingKinds, "ChipModel"), One("popularity", Amount)]),
        new("Economy",
        [
            Text("name"), One("rare", Amount), Months,
            One("rank", Amount), Unused("0"),
            One("kind", Choice("fever shop-fever rich poor fast-walk slow-walk fast-meal slow-meal taste bland charm dull dearer cheaper "
                + "costly thrifty item=17 points soy miso pork salt")),
            One("percent", Amount), Many("events", Record("FixEvent")),
        ]),
        new("JapanChipModel", [Text("name"), Picture()], ById: true),
        Prefecture,
        JapanRegion,
        new("InvestBuild", InvestBuild, ById: true),
        SideMenu,
        new("YuruChar", [Text("name"), Icon, One("effect", Choice("speed aura hunger points"))]),
        new("Avatar",
        [
            One("owned", Flag, "no"), One("kind", Choice("head body costume")), One("head", PictureOrNone("head"), "none"),
            One("body", PictureOrNone("body"), "none"), Unused("0"), One("mascot", RecordOrNone("YuruChar"), "none"),
        ]),
        FesData,
        new("NameData",
        [
            Text("name"), One("gender", Choice("man woman either")),
            One("kind", Choice("family family-front family-back given given-front given-back")),
        ]),
        new("ClerkCreate",
        [
            Text("name"), One("open", Flag, "no"), Many("faces", Record("ClerkParts")), Many("bodies", Value.Picture("clerk")), Unused("1", "0"),
            Many("points", Amount, 2), One("strength", Amount), One("salary", Amount), Unused("0"),
            Many("finishes", Record("FinishSkill")), Many("skills", Record("EventSkill")),
        ]),
        new("ClerkParts", [One("gender", Choice(Genders)), One("head", Value.Picture("head"))]),
        new("FesEvent",
        [
            One("kind", Choice("soy=1 miso pork salt ramen oil dipping chilled frenzy guests visits")),
            Many("experience", Amount), Many("factors", Amount), Many("seconds", Amount), Many("costs", Amount),
        ]),
        new("SugorokuBack", [Picture()]),
        new("SugorokuParts",
        [
            Text("name"), One("kind", Choice("town points card fuel stock servings money research weather terrain")),
            One("weather", Choice(Weathers + None), "none"), One("terrain", Choice(Terrains + None), "none"), Picture(17),
        ], ById: true),
        SugorokuMapModel,
        CarParts,
        new("Card",
        [
            Text("name", 108), One("order", Amount), One("rare", Amount), Text("short", 60), One("bowls", Amount), One("medals", Amount),
            One("known", Choice("no yes"), "no"),
            One("kind", Choice("dice2 dice3 stop again points servings stock fuel forward growth plays")), One("effect", Amount), Text("explain", 216),
        ]),
        new("RallyStore", [Text("name", 86), Cells("portrait", row => row.Number + FirstTeam), Many("staff", Record("ClerkModel"))]),
        new("GachaPrize", [.. Enumerable.Range(1, 3).Select(stars => Shares($"stars{stars}", MachinePrizes, Amount))]),
        new("GachaPanel", [One("open", Flag, "no"), Picture(24), Phrases("praised", "none", Praised), Many("holes", Record("GachaPrize"), 7)]),
        new("EventSkill",
        [
            Text("name", 72), One("kind", Choice(Soups + " " + Dishes + " women men quick")), One("effect", Amount),
        ]),
        new("WeeklyBonus",
        [
            Text("name"), One("kind", Choice("machine soup-half boosts-half toppings-half cards-half noodles-half rally-half machine-half "
                + "items festival-half invitations-half guests noodle-skill soup-skill cooking-half invest-half topping-skill stamina "
                + "analysis-skill item-time clerk-items medal-shop")),
            Phrases("days", null, Days), Text("news"),
        ]),
        MedalItem,
        new("Notice", [Text("text")]),
        new("TableCompati", [Text("name"), One("kind", Choice("men women both side-orders money eating-speed")), One("value", Amount)]),
        new("Wish",
        [
            One("exam", RecordOrNone("GradeReview"), "none"), Phrases("when", null, new Phrasebook().Add(0, "month", Number(1, 12)).Add(1, "hour", Number(0, 23))),
            new Column("medals", null, (cell, entry) => [cell.Text, Field(Number(1).Read(cell, entry.Library))]),
            One("guest", Record("Customer")), Phrases("wants", null, Wants), Text("explain", 156, 2), Pages("thanks", 168, 4),
        ]),
        new("Headline", [Text("headline", 174), Months, Phrases("until", "none", Finds), Text("text")]),
        new("Resident",
        [
            Text("name", 72), Text("shop", 96), One("home", Record("Prefecture")), One("interior", Record("StorePattern")), One("head", Record("Avatar")),
            One("body", Record("Avatar")), One("costume", RecordOrNone("Avatar"), "none"), One("soup", Choice(Soups)), One("dish", Choice(Dishes)),
            One("loves", Record("StoreEquip")), One("rank", Number(1, 200)), One("pace", Number(1, 50)), One("temper", Choice("open busy shy proud")),
            Pages("bowls", 120),
        ]),
    ];
}
