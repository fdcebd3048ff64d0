using static Noren.Content.Tables.Column;
using static Noren.Content.Tables.Value;

namespace Noren.Content.Tables;

// What rewards, terms and wishes say.
public sealed partial record Schema
{
    private static Column Months(string field) => new($"months {field}", "any", (cell, entry) =>
        cell.Text == "any" ? ["0"] : Counted([.. cell.Split(' ').Select(month => Number(1, 12).Read(month, entry.Library))]));

    /// <summary>What a player finds out by himself.</summary>
    private static Phrasebook Finds => new Phrasebook().Add(0, "pair", Record("ToppingCombo")).Add(1, "neighbours", Record("BuildCombo")).Add(2, "guest", Record("Customer"));

    private static Phrasebook Locks => new Phrasebook().Add(0, "rank", Amount).Add(1, "points", Amount).Add(2, "money", Amount);

    private static Phrasebook CasketContents => new Phrasebook()
        .Add(0, "points", Amount, Amount, Nothing).Add(1, "medals", Amount, Amount, Nothing).Add(2, "item", Record("ItemData"), Count, Count)
        .Add(3, "topping", Record("ToppingMaterial"), Count, Nothing).Add(4, "side", Record("SideMenu"), Count, Nothing);

    internal static Phrasebook RallyPrizes => new Phrasebook()
        .Add(0, "money", Amount).Add(1, "points", Amount).Add(2, "medals", Amount)
        .Add(3, "item", Record("ItemData"), Count).Add(4, "equipment", Record("StoreEquip"), Count)
        .Add(5, "interior", Record("StorePattern")).Add(6, "shop", Record("StoreData"))
        .Add(7, "sells soup", Record("SoupMaterial") with { Repeats = true })
        .Add(8, "sells noodles", Record("NoodlesMaterial") with { Repeats = true })
        .Add(9, "sells topping", Record("ToppingMaterial") with { Repeats = true });

    internal static Phrasebook FestivalPrizes => new Phrasebook()
        .Add(0, "money", Amount).Add(1, "points", Amount).Add(2, "medals", Amount)
        .Add(3, "item", Record("ItemData"), Count).Add(4, "side", Record("SideMenu"), Count);

    private static Phrasebook ReviewPrizes => new Phrasebook()
        .Add(0, "money", Amount).Add(1, "points", Amount).Add(2, "item", Record("ItemData")).Add(3, "master", Record("MasterModel"))
        .Add(4, "building", Record("ChipModel"));

    private static Phrasebook TrophyPrizes => new Phrasebook()
        .Add(0, "money", Amount).Add(1, "points", Amount).Add(2, "medals", Amount).Add(3, "item", Record("ItemData"), Count);

    private static Phrasebook TrophyGoals
    {
        get
        {
            var goals = new Phrasebook();
            foreach (var (word, code) in Numbered("guests guest-levels regulars bowls noodles soups quality rallies wins money rank queue super-rivals"))
            {
                goals.Add(code, word, word == "quality" ? [Choice(BowlValues), Amount] : [Amount]);
            }
            return goals;
        }
    }

    internal static Phrasebook MachinePrizes
    {
        get
        {
            var known = Choice("known hidden", 1);
            return new Phrasebook()
                .Add(0, "item", Record("ItemData"), Count, known).Add(1, "money", Amount, Amount, known).Add(2, "points", Amount, Amount, known)
                .Add(3, "medals", Amount, Amount, known).Add(4, "card", Record("Card"), Count, known).Add(5, "look", Nothing, Nothing, known)
                .Add(6, "boost", Nothing, Nothing, known).Add(7, "noodles", Record("NoodlesMaterial"), Count, known)
                .Add(8, "soup", Record("SoupMaterial"), Count, known).Add(9, "topping", Record("ToppingMaterial"), Count, known)
                .Add(10, "side", Record("SideMenu"), Nothing, known).Add(11, "building", Record("ChipModel"), Nothing, known)
                .Add(12, "equipment", Record("StoreEquip"), Nothing, known);
        }
    }

    private static Phrasebook Praised => new Phrasebook()
        .Add(0, "item", Record("ItemData")).Add(4, "card", Record("Card")).Add(7, "noodles", Record("NoodlesMaterial"))
        .Add(8, "soup", Record("SoupMaterial")).Add(9, "topping", Record("ToppingMaterial")).Add(10, "side", Record("SideMenu"))
        .Add(11, "building", Record("ChipModel")).Add(12, "equipment", Record("StoreEquip"));

    private static Phrasebook Days
    {
        get
        {
            var weekday = Choice("sunday monday tuesday wednesday thursday friday saturday");
            return new Phrasebook()
                .Add(0, "year", Amount).Add(1, "month", Number(1, 12)).Add(2, "day", Number(1, 31)).Add(3, "day ends in", Number(0, 9))
                .Add(4, "on", weekday).Add(5, "workday").Add(6, "weekend").Add(7, "on any", weekday with { Repeats = true });
        }
    }

    internal static Phrasebook Wants => new Phrasebook()
        .Add(0, "dish", Choice(Dishes)).Add(1, "ingredient", Record("SoupMaterial")).Add(2, "soup", Choice(Soups))
        .Add(3, "ready soup", Record("InstantSoup")).Add(4, "ready noodles", Record("InstantNoodles"))
        .Add(5, "thickness", Choice(Thicknesses)).Add(6, "shape", Choice(Shapes)).Add(7, "topping", Record("ToppingMaterial"))
        .Add(8, "toppings", Amount);

    internal static Phrasebook Goods => new Phrasebook()
        .Add(0, "item", Record("ItemData")).Add(1, "noodles", Record("NoodlesMaterial")).Add(2, "soup", Record("SoupMaterial"))
        .Add(3, "topping", Record("ToppingMaterial")).Add(4, "side", Record("SideMenu"));

    internal static Phrasebook Gains => new Phrasebook()
        .Add(0, "nothing", Nothing).Add(1, "guest", Record("Customer")).Add(2, "sells building", Record("ChipModel"))
        .Add(3, "sells topping", Record("ToppingMaterial")).Add(4, "sells soup", Record("SoupMaterial"))
        .Add(5, "sells noodles", Record("NoodlesMaterial")).Add(6, "event", Record("FixEvent")).Add(7, "building", Record("ChipModel"));

    private static Phrasebook Stops => new Phrasebook()
        .Add(0, "money", Nothing).Add(1, "points", Nothing).Add(2, "item", Record("ItemData")).Add(3, "soup", Record("SoupMaterial"))
        .Add(4, "noodles", Record("NoodlesMaterial")).Add(5, "topping", Record("ToppingMaterial"));

    private static Phrasebook ExamGoals => new Phrasebook()
        .Add(0, "rank", Amount).Add(1, "popularity", Amount).Add(2, "regulars", Amount).Add(3, "bowls", Amount).Add(4, "guests", Amount)
        .Add(5, "guest-levels", Amount).Add(6, "rallies", Amount).Add(7, "building-combos", Amount)
        .Add(8, "regulars-here", Amount).Add(9, "rallies-here", Amount);

    /// <summary>Goals of which all must be reached; "/" stands between two of which one will do.</summary>
    private static Column ExamTerms => new("goals term_", null, (cell, entry) => Table(Entries(cell).Select(term => (int[])
        [.. term.Split('/').SelectMany(goal => ExamGoals.Read(goal, entry.Library))])));

    /// <summary>Two things that go together: "any" and a kind, or a record.</summary>
    private static Column Pair(string name, string kinds, string table) => new(name, null, (cell, entry) =>
        Table(new Phrasebook().Add(0, "any", Choice(kinds)).Add(1, "the", Record(table)).ReadAll(cell, entry.Library)
            .Select(row => row[0] == 0 ? (int[])[row[1], -1] : [-1, row[1]])));
}
