using static Noren.Content.Tables.Column;
using static Noren.Content.Tables.Value;

namespace Noren.Content.Tables;

// What bowls are made of.
public sealed partial record Schema
{
    private const string IngredientKinds = "water vegetable meat seafood seasoning",
        FineKinds = "plain=0 pork chicken beef fish shellfish seaweed root leaf fruit mushroom soy miso salt spice oil dairy liquor",
        ToppingKinds = "meat egg fishcake seaweed vegetable leaf mushroom seafood spice dairy fruit grain oddity";

    private static Schema SoupMaterial => new("SoupMaterial",
    [
        Text("name", 51, 2), Text("word subName_"), Plain("stamina"), One("rare", Amount), One("medals shopMedal_", Amount, "0"),
        One("price shopPrice_", Amount, "0"),
        Growth("sale salePriceDef_ salePriceMax_"), Growth("cost costPriceDef_ costPriceMax_"),
        One("owned firstGet_", Amount, "0"), IconOf(Value.Picture("soup_material")), One("picture imgID_", Value.Picture("soup_material")),
        One("boils boilType_", Record("SoupBoilTime")),
        One("colour colorType_", Choice(SoupColours)), One("tint colorRatio_", Number(0, 3), "0"),
        One("kind firstType_", Choice(IngredientKinds)), One("fine secondType_", Choice(FineKinds)),
        Growths("tastes defParam_", Tastes), Text("explain"),
    ]);

    private static Schema NoodlesMaterial => new("NoodlesMaterial",
    [
        Text("name"), Unused(""), Plain("stamina"), One("owned firstGet_", Amount, "0"), One("rare", Amount),
        One("kind type_", Choice("flour brine")),
        Unused("0", "0"), One("medals shopMedal_", Amount, "0"), One("price shopPrice_", Amount, "0"),
        Growth("sale salePriceDef_ salePriceMax_"), Growth("cost costPriceDef_ costPriceMax_"),
        Growths("values defParam_", "flavour firmness hits bonus"), Unused("0"), Many("cells brineGetPoint_", Amount, 2, "0 0"),
        One("shape brineShape_", Choice(Shapes), "straight"),
    ]);

    private static Schema Bowl => new("Bowl",
    [
        Text("name"), One("owned firstGet_", Flag, "no"), One("dish type_", Choice(Dishes)),
        new("colour imgID_ imgSubID_ miniImgID_", null, (cell, entry) => ((string[])["bowl", "cup", "small"]).Select(part =>
            Field(Value.Picture("bowl").Read(cell with { Text = $"{part}_{cell.Text}" }, entry.Library)))),
        One("raises effect_", Choice(BowlValues)), Text("explain"),
    ]);

    private static Schema ToppingMaterial => new("ToppingMaterial",
    [
        Text("name"), One("picture imgID_", Value.Picture("topping")),
        One("kind attribute_", Choice(ToppingKinds)), IconOf(Value.Picture("topping")), One("turn rotate_", Choice("no flip free")),
        One("owned firstGet_", Amount, "0"),
        One("rare", Amount), One("medals shopMedal_", Amount, "0"), One("price shopPrice_", Amount, "0"),
        Growth("sale salePriceDef_ salePriceMax_"), Growth("cost costPriceDef_ costPriceMax_"),
        Growth("taste flavorDef_ flavorMax_"), Growth("charm charmDef_ charmMax_"), Growth("difficulty difficultDef_ difficultMax_"),
        Growths("values defParam_", BowlValues),
        Rows("skills ramenSkil_", "none 0", Choice("none=-1 grading taste charm women men eating-speed cost=6 price guests interest dash business"), Amount),
        Text("explain", 216),
    ]);

    private static Schema SideMenu => new("SideMenu",
    [
        Text("name"), One("kind mainType_", Choice("food drink")), Unused("0"), Dish, One("owned firstGet_", Amount, "0"), One("rare", Amount),
        One("medals shopMedal_", Amount, "0"), One("price shopPrice_", Amount, "0"), Growth("sale salePriceDef_ salePriceMax_"),
        Growth("cost costPriceDef_ costPriceMax_"), Growth("taste flavorDef_ flavorMax_"), Growth("charm charmDef_ charmMax_"),
        Text("explain", 216),
    ]);

    /// <summary>The cells of dishes and of drinks, six in a row.</summary>
    private static Column Dish => new("picture iconU_ iconV_", null, (cell, entry) =>
        Choice(string.Join(' ', Sets.Food.Dishes.Select((dish, place) => $"{dish.Name}={place}").Where(dish => dish[0] != '=')) + " blue=0 amber brown green pink red").Read(cell, entry.Library)
            is var place ? [Field(place % 6), Field(place / 6)] : []);

    /// <summary>What a soup taste and a value of the noodles add: "charisma s0 2 *" adds twice the soy taste to the charisma.</summary>
    private static Column Formulas(string name) => new($"{name} calc_", "none", (cell, entry) => Strings(Entries(cell).Select(formula =>
    {
        string[] words = formula.Text.Split(' ');
        long value = Choice(BowlValues).Read(formula with { Text = words[0] }, entry.Library);
        return string.Join(',', [Field(value), .. words.Skip(1)]);
    })));
}
