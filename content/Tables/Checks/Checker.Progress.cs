namespace Noren.Content.Tables;

// What the player reaches in the course of a game.
public sealed partial class Checker
{
    /// <summary>The floors that a queue has from the start, the places on each, and the trophies that ask for it.</summary>
    private const int FirstFloors = 3, PlacesOfFloor = 3, QueueGoal = 11;

    private void CheckRankBonuses()
    {
        int closed = Rows("ClerkCreate").Count(template => template["open"] != 0);
        foreach (var (kind, most) in (ReadOnlySpan<(string, int)>)
            [("thicker", 1), ("thinner", 1), ("ingredient", 4), ("head-shop", HeadShops - 1), ("recruit", closed), ("oil", 1), ("dipping", 1), ("chilled", 1)])
        {
            int count = Gained(kind);
            Expect(count <= most, BonusesFor(kind).LastOrDefault() ?? Rows("Rank").First(), $"\"{kind}\" can be bought {count} times where the game knows {most}");
        }
        Expect(Rows("Rank").Any(bonus => bonus.Rows("steps").Any(step => step[0] <= 2 && step[1] <= 2)), "Rank", "The first rank-up has nothing to choose from");
        int queue = PlacesOfFloor * (FirstFloors + Gained("queue"));
        foreach (var trophy in Rows("Trophy").Where(trophy => trophy.List("goal")[0] == QueueGoal))
        {
            Expect(trophy.List("goal")[1] < queue, trophy, $"There are {queue} places in the longest queue, and nobody counts the first one");
        }
        foreach (var area in Rows("HideArea"))
        {
            Expect(Rows("Rank").SelectMany(bonus => bonus.Rows("areas")).Any(step => step[1] == area.Number), area, "No rank bonus opens this area");
            Expect(library.Maps[0].Grid.Cells.Any(cell => library.Maps[0].Grid[cell.X, cell.Y]["area"] == area.Number), area, "The town has no such area");
        }

        IEnumerable<Row> BonusesFor(string kind) => Rows("Rank").Where(bonus => bonus["kind"] == Value.Numbered(Schema.RankBonuses)[kind]);

        int Gained(string kind) => BonusesFor(kind).SelectMany(bonus => bonus.Rows("steps")).Sum(step => step[2]);
    }

    private void CheckInvestments()
    {
        foreach (var investment in Rows("InvestBuild"))
        {
            Expect(investment.Number is < 959 or > 963, investment, "The game starts events of the investments 959 to 963 by itself");
            Expect(investment.Rows("gains").Length == investment["levels"], investment, "Each level has a gain");
        }
    }

    private void CheckTrucks()
    {
        foreach (var board in Rows("SugorokuMapModel"))
        {
            Expect(board["tank"] >= board["consumption"], board, "The rivals' tank is too small for a single throw");
        }
        var owned = Rows("CarParts").Where(part => part["owned"] == 0).ToArray();
        Expect(owned.Select(part => part["kind"]).Distinct().Count() == 4, "CarParts", "The truck lacks a part at the start");
        Expect(owned.Sum(part => part["tank"]) >= owned.Sum(part => part["consumption"]), "CarParts", "The first truck can't pay for a single throw");
        Expect(Rows("CarParts").All(part => part["consumption"] is 0 or >= 5), "CarParts", "No throw takes less fuel than 5, whatever the engine promises");
        ExpectDrawn(Rows("CarParts"), Art.GreatTruck.Parts().Count());
    }

    private void CheckBuildings()
    {
        foreach (var effect in Rows("TableCompati"))
        {
            Expect(Rows("ChipModel").Any(chip => chip["tables"] == effect.Number && chip["use"] == 1), effect, "No decoration does this");
        }
        foreach (var building in Rows("ChipModel").Where(chip => chip["isbuilding"] == 1))
        {
            Expect(building["use"] != 1 || building["fee"] == 0 && building["tables"] >= 0, building, "Nobody visits scenery: it helps the tables near it and has no fee");
            Expect(building.Numbers("points") is [var first, var last] && last <= first, building, "The more points, the more visits each of them takes: nobody pays for that");
            Expect(building.Numbers("interest")[1] <= 3, building, "There is no word for so much interest");
        }
    }

    private void CheckTrends()
    {
        for (int month = 1; month <= 12; month++)
        {
            Expect(Rows("Economy").Any(trend => trend["rank"] <= 1 && (trend["months"] == 0 || trend.List("months").Contains(month))), "Economy",
                $"No trend for the month {month}");
        }
    }

    /// <param name="drawings">How many there are, in the order of the table.</param>
    private void ExpectDrawn(IEnumerable<Row> things, int drawings)
    {
        foreach (var thing in things.Skip(drawings))
        {
            Expect(false, thing, $"Only {drawings} of these are drawn");
        }
    }

    /// <summary>What must be in the player's hands when a new game begins.</summary>
    private void CheckFirstDay()
    {
        for (int dish = 0; dish < 4; dish++)
        {
            Expect(Rows("Bowl").Any(bowl => bowl["dish"] == dish && bowl["owned"] == 0), "Bowl", $"No bowl for the dish {dish} at the start");
        }
        foreach (string table in (string[])["InstantNoodles", "InstantSoup", "ItemData"])
        {
            Expect(Rows(table).Any(row => row["onsale"] == 0), table, "Nothing is on sale at the start");
        }
        foreach (string table in (string[])["SoupMaterial", "ToppingMaterial"])
        {
            Expect(Rows(table).Any(row => row["owned"] > 0), table, "The player owns nothing at the start");
        }
        Expect(Rows("NoodlesMaterial").Any(material => material["kind"] == 0 && material["owned"] > 0), "NoodlesMaterial", "The player owns no flour at the start");
        for (int kind = 0; kind < 3; kind++)
        {
            Expect(Rows("StoreEquip").Any(equipment => equipment["kind"] == kind && (equipment["price"] == 0 || equipment["owned"] == 0)), "StoreEquip",
                $"No equipment of the kind {kind} is free");
        }
        for (int kind = StorePart.Floor; kind <= StorePart.Counter; kind++)
        {
            Expect(Rows("StoreParts").Any(part => part["kind"] == kind && part["owned"] == 0), "StoreParts", $"No part of the kind {kind} at the start");
        }
        for (int kind = 0; kind < 2; kind++)
        {
            Expect(Rows("Avatar").Any(look => look["kind"] == kind && look["owned"] == 0), "Avatar", "The player needs a head and a body");
            Expect(Rows("NameData").Any(name => name["gender"] != 1 - kind && name["kind"] is 0 or 1), "NameData", "Family names are missing");
            Expect(Rows("NameData").Any(name => name["gender"] != 1 - kind && name["kind"] is 3 or 4), "NameData", "Given names are missing");
            Expect(Rows("Topics").Any(tip => tip["about"] == kind), "Topics", "Noodles and soup need a tip each");
        }
        Expect(Rows("Trophy").Any(trophy => trophy["known"] == 0), "Trophy", "No trophy can be seen at the start");
    }

    /// <summary>Everything must come from somewhere.</summary>
    private void CheckSources()
    {
        var given = new HashSet<(string Table, int Row)>();
        foreach (var (phrases, rows) in Rewards())
        {
            foreach (int[] row in rows)
            {
                given.UnionWith(phrases.RecordsIn(row));
            }
        }
        given.UnionWith(Rows("Rank").Select(bonus => ("ChipModel", bonus["building"])));
        given.UnionWith(Rows("StorePattern").Where(interior => IsGiven("StorePattern", interior)).SelectMany(interior => interior.List("parts").Select(part => ("StoreParts", part))));
        given.UnionWith(Rows("MasterModel").Where(master => master["known"] == 0 || IsGiven("MasterModel", master)).SelectMany(master => master.List("skills").Select(skill => ("ClerkSkill", skill))));
        foreach (string table in (string[])["SoupMaterial", "NoodlesMaterial", "ToppingMaterial", "SideMenu"])
        {
            ExpectGiven(table, row => row["owned"] > 0);
        }
        foreach (string table in (string[])["ClerkSkill", "News", "RallyData", "FesData", "SugorokuMapModel", "InvestBuild"])
        {
            ExpectGiven(table, _ => false);
        }
        ExpectGiven("StoreParts", part => part["owned"] == 0);
        ExpectGiven("MasterModel", master => master["known"] == 0);
        ExpectGiven("Card", card => card["known"] > 0);
        ExpectGiven("GachaPanel", board => board["open"] == 0);
        ExpectGiven("Wish", wish => wish["exam"] >= 0);
        // Heads and bodies are in the prize machine.
        ExpectGiven("Avatar", look => look["owned"] == 0 || look["kind"] < 2);
        ExpectGiven("Bowl", row => row["owned"] == 0);
        ExpectGiven("InstantNoodles", row => row["onsale"] == 0);
        ExpectGiven("InstantSoup", row => row["onsale"] == 0);
        ExpectGiven("ChipModel", chip => chip["isbuilding"] == 0 || chip["owned"] > 0);
        ExpectGiven("StoreEquip", equipment => equipment["owned"] == 0);
        ExpectGiven("ItemData", row => row["onsale"] == 0 || row["analysis"] > 0);

        void ExpectGiven(string table, Func<Row, bool> isThere)
        {
            foreach (var row in Rows(table))
            {
                Expect(isThere(row) || IsGiven(table, row), row, $"Nobody gives or sells \"{row.Key}\"");
            }
        }

        bool IsGiven(string table, Row row) => given.Contains((table, row.Number));
    }

    /// <summary>All rows that give something, with the words that say what.</summary>
    private IEnumerable<(Phrasebook Phrases, int[][] Rows)> Rewards() =>
    [
        .. Rows("FixEvent").Select(entry => (EventWords.Steps, entry.Rows("steps"))),
        .. Rows("InvestBuild").Select(investment => (Schema.Gains, (int[][])[.. investment.Rows("gains"), .. investment.Rows("finally")])),
        .. Rows("RallyData").Select(rally => (Schema.RallyPrizes, rally.Rows("prizes"))),
        .. Rows("FesData").Select(festival => (Schema.FestivalPrizes, festival.Rows("prizes"))),
        .. Rows("GachaPrize").SelectMany(prizes => Enumerable.Range(1, 3).Select(stars =>
            (Schema.MachinePrizes, prizes.Rows($"stars{stars}").Select(prize => prize[1..]).ToArray()))),
        .. Rows("MedalItem").Select(item => (Schema.Goods, item.Rows("goods"))),
    ];
}
