/*
 * Describes each table of the game as a name and a list of columns, and holds the full list of
 * tables in load order. A column turns a source cell, together with its entry, into one or more
 * output fields, so the order of columns is the file format and must not be changed for looks.
 * Columns refer to other tables by name, and the library resolves these names later, so a table
 * may point to one further down the list. All is filled once; it draws the larger layouts from
 * properties and word lists from constants, which are ready before any static field.
 */
using Noren.Content.Art;
using static Noren.Content.Tables.Column;
using static Noren.Content.Tables.Value;

namespace Noren.Content.Tables;

/// <summary>A table of the game: its columns in the order in which the game's record of the same name reads them.</summary>
/// <param name="ById">Whether numbers may be left out; else the game counts lines.</param>
public sealed partial record Schema(string Name, Column[] Columns, bool ById = false)
{
    /// <summary>
    /// Word lists shared by several tables; the place of a word gives its number, counted from 0
    /// unless "=" sets it. None starts with a space so that it can be added straight to a list.
    /// Tastes begins with Soups, so a soup has the same number in both. EventSkill joins Soups and
    /// Dishes, which puts ramen at 4, so a fifth soup would shift every dish there. Compati
    /// restarts at straight=0, as thickness and shape are counted separately. The Noodles table has
    /// four groups of five pictures, as many as there are Shapes and Thicknesses.
    /// </summary>
    private const string Dishes = "ramen oil dipping chilled", Soups = "soy miso pork salt", Tastes = Soups + " seafood umami aroma richness",
        BowlValues = "richness aroma volume charisma", Thicknesses = "extra-thin thin normal thick extra-thick",
        Shapes = "straight wave curly strong-wave", SoupColours = "clear red brown white", Genders = "man woman", None = " none=-1";

    /// <summary>Columns that put something into the player's hands from the start, and those that name what belongs to a record. A stub has neither.</summary>
    internal static readonly string[] Opening = ["owned", "onsale", "open", "known", "found", "start"], Belongings = ["guests", "investments", "exam"];

    /// <summary>
    /// RamenCalc splits this at the spaces and makes one Formulas column of each word, in this
    /// order, followed by an unused 0. A word added here is therefore a new column in that table,
    /// and swapping two words swaps their fields in the output.
    /// </summary>
    internal const string NoodleValues = "flavour firmness thickness shape";

    /// <summary>Whether the heading of the source may have a column of this name.</summary>
    public bool Knows(string column) => Columns.Any(known => known.Name == column) || Name == "InvestBuild" && perLevel.Contains(column);

    /// <summary>All tables in the order in which the game loads them.</summary>
    public static readonly Schema[] All =
    [
        new("Talk", [Many("speaker charIndex_", Number()), Pages("text txt_")]),
        new("FixEvent", [One("once oneLimit_", Flag), Plain("conditions termScript_"), Plain("steps moveScript_")], ById: true),
        new("News", [
            Text("headline headLine_", 120), Text("text"), One("photograph", Choice(string.Join(' ', PaperStories.PhotographNames))),
            One("who", RecordOrNone("Customer"), "none"),
        ]),
        new("EvMessage", [One("scene type_", Choice("happy sad laboratory manual tasting sad2=7")), Text("text", 201, 3)]),
        new("Help", [Text("headline headLine_", 144), Pages("text", 146, 10)]),
        new("BalloonData", [Text("text"), Unused(""), One("picture imgID_", Number(-1), "-1"), One("colour color_", Choice("blue red"), "blue")]),
        new("SoupBoilTime", [new Column("factors time_", null, (cell, _) => Strings(cell.Text.Split(' ')))]),
        SoupMaterial,
        new("SoupAffinity", [Text("name"), One("bonus addRatio_", PackedDecimal),
            Rows("pair types_", null, Choice(IngredientKinds), Choice("any=-1 " + FineKinds, -1))]),
        StoreParts,
        NoodlesMaterial,
        Bowl,
        new("Noodles", [Derived("pictures imgs_", _ => [4, .. Enumerable.Range(0, 4).SelectMany(shape => (int[])[5, .. Enumerable.Range(5 * shape, 5)])])]),
        new("RamenCalc", [.. NoodleValues.Split(' ').Select(Formulas), Unused("0")]),
        new("RamenSkill",
        [
            Text("name", 72), One("rank", Amount),
            One("kind type_", Choice("grading taste charm women men eating-speed=5 cost price guests interest dash business")),
            One("value value1_", Number()), One("value2", Number(), "0"), One("soup taste_", Choice(Soups + None), "none"),
            One("points toppingSkill_", Amount),
            Text("explain", 216),
        ]),
        ToppingMaterial,
        new("RamenName", [Words("words names_", 9)]),
        new("HideArea", [Text("name")]),
        ChipModel,
        StoreData,
        Customer,
        new("StorePattern", [Text("name"), Many("parts modelID_", Record("StoreParts"), 6)]),
        StoreEquip,
        ClerkModel,
        new("ClerkSkill",
        [
            Text("name"),
            One("kind type_", Choice("cooking service speed boiling soup noodles bowls strength quality difficulty charisma popularity cost price "
                + "patience points finishing all queue experience guard")),
            One("rare", Amount), One("effect", Number()), One("more lvupAdd_", Number()), Text("explain"),
        ]),
        MasterModel,
        ItemData,
        EnemyStoreModel,
        new("Custom",
        [
            Text("name"), One("bonus upPoint_", Amount), One("currency costType_", Choice("money points")),
            .. Enumerable.Range(1, 5).SelectMany(stage => (Column[])[Phrases($"lock{stage} lock_", "none", Locks), Plain($"price{stage} lock_")]),
        ]),
        new("Casket", [Many("chances ratio_", Amount), .. Enumerable.Range(0, 3).Select(grade => Phrases($"grade{grade} gets_", "none", CasketContents, Amount))]),
        RallyData,
        new("Review",
        [
            Text("name"), One("found firstFind_", Flag, "no"), Unused("0"), One("critic guest_", Record("Customer")), Unused("0", "0", "0", "0", "0"),
            One("critics peopleNum_", Amount), One("points clearRate_", Amount),
            new Column("prize", null, (cell, entry) => Counted([.. ReviewPrizes.Read(cell, entry.Library)])),
            One("event getPrizeEvent_", RecordOrNone("FixEvent"), "none"),
        ]),
        new("Contest", [Text("explain", 182, 3), Unused("0"), Levels]),
        Trophy,
        Rank,
        new("Compati",
        [
            One("by mainType_", Choice("thickness shape")), One("which subType_", Choice(Thicknesses + " straight=0 wave curly strong-wave")),
            Many("rates rate_", Number(0, 4), 4),
        ]),
        new("InstantNoodles",
        [
            Text("name"), One("stamina", Amount), One("price", Amount), One("onsale firstArrivalOfGoods_", Flag, "no"), Unused("0"),
            One("rare", Amount),
            One("sale salePrice_", Amount), One("cost costPrice_", Amount), One("flavour flavor_", Amount), One("firmness texture_", Amount),
            Unused("0"),
            One("thickness thickType_", Choice(Thicknesses)), One("shape shapeType_", Choice(Shapes)),
        ]),
        new("InstantSoup",
        [
            Text("name"), One("stamina", Amount), One("price", Amount), One("onsale firstArrivalOfGoods_", Flag, "no"), Unused("0"),
            One("rare", Amount),
            One("colour colorType_", Choice(SoupColours)), One("sale salePrice_", Amount), One("cost costPrice_", Amount),
            Named("tastes param_", Tastes),
        ]),
        new("Topics", [One("about type_", Choice("noodles soup")), Text("headline headLine_", 120), Text("text")]),
        new("FinishSkill",
        [
            Text("name", 84), One("kind type_", Choice("richness aroma volume less-volume charisma difficulty dearer cheaper taste charm cost")),
            One("effect effectMax_", Amount), Named("needs param_", ClerkValues, null), Text("explain", 204),
            Many("talks finishTalk_", Record("FixEvent")),
        ]),
        new("EatComment", [Words("remarks names_", 9)]),
        new("GradeReview",
        [
            Text("name", 93), Text("grade"), One("cost", Amount), ExamTerms, One("board sugorokuID_", RecordOrNone("SugorokuMapModel"), "none"),
            One("event endEvent_", RecordOrNone("FixEvent"), "none"),
        ]),
        new("ToppingCombo", [Text("name"), One("known firstFind_", Flag, "no"), Pair("pair types_", ToppingKinds, "ToppingMaterial"),
            Named("bonus param_", BowlValues, null)]),
        new("BuildCombo", [Text("name", 144), One("known firstFind_", Flag, "no"), Pair("pair types_", BuildingKinds, "ChipModel"),
            One("popularity popular_", Amount)]),
        new("Economy",
        [
            Text("name"), One("rare", Amount), Months("month_"),
            One("rank", Amount), Unused("0"),
            One("kind type_", Choice("fever shop-fever rich poor fast-walk slow-walk fast-meal slow-meal taste bland charm dull dearer cheaper "
                + "costly thrifty item=17 points soy miso pork salt")),
            One("percent effect_", Amount), Many("events event_", Record("FixEvent")),
        ]),
        new("JapanChipModel", [Text("name -"), Picture("seb_")], ById: true),
        Prefecture,
        JapanRegion,
        new("InvestBuild", InvestBuild, ById: true),
        SideMenu,
        new("YuruChar", [Text("name"), Icon("imgU_ imgV_"), One("effect", Choice("speed aura hunger points"))]),
        new("Avatar",
        [
            One("owned firstFind_", Flag, "no"), One("kind type_", Choice("head body costume")), One("head imgHead_", PictureOrNone("head"), "none"),
            One("body imgBody_", PictureOrNone("body"), "none"), Unused("0"), One("mascot yuruID_", RecordOrNone("YuruChar"), "none"),
        ]),
        FesData,
        new("NameData",
        [
            Text("name"), One("gender", Choice("man woman either")),
            One("kind type_", Choice("family family-front family-back given given-front given-back")),
        ]),
        new("ClerkCreate",
        [
            Text("name"), One("open firstOpen_", Flag, "no"), Many("faces face_", Record("ClerkParts")),
            Many("bodies body_", Value.Picture("clerk")), Unused("1", "0"),
            Many("points param_", Amount, 2), One("strength physical_", Amount), One("salary", Amount), Unused("0"),
            Many("finishes finishSkill_", Record("FinishSkill")), Many("skills eventSkill_", Record("EventSkill")),
        ]),
        new("ClerkParts", [One("gender", Choice(Genders)), One("head headImgID_", Value.Picture("head"))]),
        new("FesEvent",
        [
            One("kind type_", Choice("soy=1 miso pork salt ramen oil dipping chilled frenzy guests visits")),
            Many("experience expList_", Amount), Many("factors mulList_", Amount), Many("seconds effectList_", Amount),
            Many("costs costList_", Amount),
        ]),
        new("SugorokuBack", [Picture("sebID_")]),
        new("SugorokuParts",
        [
            Text("name"), One("kind type_", Choice("town points card fuel stock servings money research weather terrain")),
            One("weather", Choice(Weathers + None), "none"), One("terrain terrin_", Choice(Terrains + None), "none"), Picture("sebID_", RESSUGOROKU_PARTS_SQUARE),
        ], ById: true),
        SugorokuMapModel,
        CarParts,
        new("Card",
        [
            Text("name", 108), One("order sortID_", Amount), One("rare", Amount), Text("short shortName_", 60), One("bowls price_", Amount),
            One("medals priceMedal_", Amount),
            One("known firstGet_", Choice("no yes"), "no"),
            One("kind type_", Choice("dice2 dice3 stop again points servings stock fuel forward growth plays")), One("effect", Amount),
            Text("explain", 216),
        ]),
        new("RallyStore", [Text("name", 86), Cells("portrait imgU_", row => row.Number + FirstTeam), Many("staff clerk_", Record("ClerkModel"))]),
        new("GachaPrize", [.. Enumerable.Range(1, 3).Select(stars => Shares($"stars{stars} star{stars}_", MachinePrizes, Amount))]),
        new("GachaPanel", [One("open firstFind_", Flag, "no"), Picture("seb_", 24), Phrases("praised osusume_", "none", Praised),
            Many("holes inputLv_", Record("GachaPrize"), 7)]),
        new("EventSkill",
        [
            Text("name", 72), One("kind type_", Choice(Soups + " " + Dishes + " women men quick")), One("effect", Amount),
        ]),
        new("WeeklyBonus",
        [
            Text("name"), One("kind type_", Choice("machine soup-half boosts-half toppings-half cards-half noodles-half rally-half machine-half "
                + "items festival-half invitations-half guests noodle-skill soup-skill cooking-half invest-half topping-skill stamina "
                + "analysis-skill item-time clerk-items medal-shop")),
            Phrases("days script_", null, Days), Text("news informationText_"),
        ]),
        MedalItem,
        new("Notice", [Text("text")]),
        new("TableCompati", [Text("name"), One("kind type_", Choice("men women both side-orders money eating-speed")), One("value", Amount)]),
        new("Wish",
        [
            One("exam gradeReview_", RecordOrNone("GradeReview"), "none"),
            Phrases("when time_", null, new Phrasebook().Add(0, "month", Number(1, 12)).Add(1, "hour", Number(0, 23))),
            new Column("medals medalGetNum_ oldMedalNum_", null, (cell, entry) => [cell.Text, Field(Number(1).Read(cell, entry.Library))]),
            One("guest customer_", Record("Customer")), Phrases("wants script_", null, Wants), Text("explain", 156, 2), Pages("thanks talk_", 168, 4),
        ]),
        new("Headline", [Text("headline headLine_", 174), Months("months_"), Phrases("until", "none", Finds), Text("text")]),
        new("Resident",
        [
            Text("name", 72), Text("shop shopName_", 96), One("home prefecture_", Number(0, 49)), One("interior patternID_", Record("StorePattern")),
            One("head avatar_", Record("Avatar")), One("body avatar_", Record("Avatar")), One("costume avatar_", RecordOrNone("Avatar"), "none"),
            One("soup soupType_", Choice(Soups)), One("dish mainType_", Choice(Dishes)), One("loves equipID_", Record("StoreEquip")),
            One("rank", Number(1, 200)), One("pace", Number(1, 50)), One("temper", Choice("open busy shy proud")), Pages("bowls", 120),
        ]),
        new("Praise", [One("value", Choice(BowlValues + " nothing")), Text("headline headLine_", 120, 2), Text("below text_", 228)]),
    ];
}
