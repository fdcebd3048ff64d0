namespace Noren.Content.Tables;

// What the kitchen computes with.
public sealed partial class Checker
{
    private const int PotSize = 8;

    private void CheckCooking()
    {
        foreach (var curve in Rows("SoupBoilTime"))
        {
            Expect(curve.Text("factors").Split('|').Length > PotSize, curve, $"A curve has {PotSize} factors");
        }
        foreach (var calc in Rows("RamenCalc"))
        {
            foreach (string column in Schema.NoodleValues.Split(' '))
            {
                foreach (string formula in calc.Text(column).Split('|').Skip(1))
                {
                    Expect(LeavesOneValue(formula.Split(',')[1..]), calc, $"\"{formula}\" doesn't leave exactly one value");
                }
            }
        }
        foreach (var material in new[] { "NoodlesMaterial", "SoupMaterial", "ToppingMaterial" }.SelectMany(Rows))
        {
            Expect(material["medals"] > 0 || material["price"] > 0, material, "The grocer needs a price, in points or in money");
        }
        ExpectDrawn(Rows("NoodlesMaterial").Where(material => material["kind"] == 0), Art.Vessels.Flours.Length);
        foreach (var flour in Rows("NoodlesMaterial").Where(material => material["kind"] == 0))
        {
            foreach (var brine in Rows("NoodlesMaterial").Where(material => material["kind"] == 1))
            {
                int hits = flour.Rows("values")[2][0] + brine.Rows("values")[2][0], bonus = flour.Rows("values")[3][0] + brine.Rows("values")[3][0];
                Expect(hits + 10 < 100, flour, $"With {brine.Key} every cell hits from the start", isWarning: true);
                Expect(bonus - 10 >= 1, flour, $"With {brine.Key} thick noodles gain nothing", isWarning: true);
            }
        }
        foreach (var boost in Rows("FesEvent"))
        {
            int[] lengths = [.. new[] { "experience", "factors", "seconds", "costs" }.Select(column => boost.List(column).Length)];
            Expect(lengths[0] >= 2 && lengths.All(length => length == lengths[0]) && boost.List("experience")[0] == 0, boost,
                "Four lists of one length, from two on, whose experience begins at 0");
        }
    }

    private static bool LeavesOneValue(string[] words)
    {
        int values = 0;
        foreach (string word in words)
        {
            bool isOperator = word is "+" or "-" or "*" or "/" or "%";
            if (!isOperator && !int.TryParse(word, out _) && word is not (['s', >= '0' and <= '7'] or ['n', >= '0' and <= '6'])
                || isOperator && values < 2)
            {
                return false;
            }
            values += isOperator ? -1 : 1;
        }
        return values == 1;
    }

    /// <summary>Draws go down a list until a number is low enough, so that the last one must always do.</summary>
    private void CheckChances()
    {
        foreach (var chest in Rows("Casket"))
        {
            int[] chances = chest.List("chances");
            ExpectSure(chest, chances);
            for (int grade = 0; grade < chances.Length; grade++)
            {
                ExpectSure(chest, [.. chest.Rows($"grade{grade}").Select(content => content[0])]);
            }
        }
        foreach (var prizes in Rows("GachaPrize"))
        {
            for (int stars = 1; stars <= 3; stars++)
            {
                ExpectSure(prizes, [.. prizes.Rows($"stars{stars}").Select(prize => prize[0])]);
                Expect(prizes.Rows($"stars{stars}").Any(prize => prize[1] == 9) || !library["GachaPanel"][0].List("holes").Contains(prizes.Number), prizes,
                    "The lesson pays a topping, so that each list of the first board needs one");
            }
        }
        foreach (var rival in Rows("EnemyStoreModel"))
        {
            ExpectSure(rival, [.. rival.Rows("chest").Select(chest => chest[0])], rival.List("chests") is [.., 0]);
            Expect(rival.List("staff").Length >= 2, rival, "A shop needs somebody to cook and somebody to serve");
        }
        foreach (var team in Rows("RallyStore"))
        {
            Expect(team.List("staff").Length >= 2, team, "A team has two people or more");
        }
    }

    private void ExpectSure(Row row, int[] chances, bool mayBeEmpty = false) =>
        Expect(chances is [.., > 100] || mayBeEmpty && chances.Length == 0, row, "A list of chances ends with one that is sure: 101");
}
