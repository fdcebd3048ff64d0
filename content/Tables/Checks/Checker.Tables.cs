namespace Noren.Content.Tables;

// Rows that code names by their number, and rows that must be there once.
public sealed partial class Checker
{
    private const int GivenRefill = 29, RankBonus = 6, HeadShops = 5;

    /// <summary>Office ladies are young women, whatever else their row says.</summary>
    private static readonly int[] officeLadies = [20, 36, 124, 196, 260, 268, 316, 364];

    private void CheckFixedRows()
    {
        foreach (var (table, least, most) in (ReadOnlySpan<(string, int, int)>)
        [
            ("EvMessage", 11, 999), ("Help", 1, 99), ("BalloonData", 104, 999), ("RamenCalc", 8, 8), ("RamenName", 4, 4), ("EatComment", 4, 4),
            ("Custom", 4, 4), ("Contest", 3, 3), ("Compati", 9, 9), ("ClerkCreate", 1, 9), ("GachaPrize", 1, 9), ("GachaPanel", 2, 6),
            ("StoreParts", 10, 999), ("Notice", 1, 999), ("Review", 1, 99), ("Noodles", 1, 1), ("FesEvent", 11, 11),
        ])
        {
            int count = library[table].Rows.Length;
            Expect(count >= least && count <= most, table, $"{count} records where the game needs {least}{(most > least ? " or more" : "")}, at most {most}");
        }
        Expect(library["GachaPanel"].Rows.Length % 2 == 0, "GachaPanel", "Boards stand in pairs");
        foreach (int i in Enumerable.Range(0, 4))
        {
            Expect(library["StoreParts"][i]["kind"] == i, library["StoreParts"][i], "The first four parts are queue, kitchen floor, kitchen wall and ticket machine");
        }
        foreach (var shop in Rows("StoreData"))
        {
            Expect(shop["kind"] == 0 == shop.Number < HeadShops, shop, "The first five shops are the sizes of the head shop, and no others");
            Expect(shop["staff"] >= 2 || shop.Number > 0 && shop["kind"] != 1, shop, "The first shops need two clerks");
        }
        Expect(library["ChipModel"][0]["kind"] == 1 && library["ChipModel"][0]["set"] == 0, library["ChipModel"][0], "The first is the plain floor, in the set chip");
        Expect(library["JapanChipModel"].Rows[0].Number == 0, "JapanChipModel", "Number 0 is the sea");
        Expect(library["ClerkCreate"][0]["open"] == 0, library["ClerkCreate"][0], "The first applicants must be open");
        Expect(library["GachaPanel"][0]["open"] == 0, library["GachaPanel"][0], "The first board must be open");
        var bonus = library["MedalItem"][RankBonus];
        Expect(bonus.Rows("goods") is [[0, var item]] && library["ItemData"][item]["other"] == OtherItem("rank"), bonus, "This row sells the rank bonus");
        foreach (var guest in Rows("Customer").Where(guest => officeLadies.Contains(guest.Number)))
        {
            Expect(guest["age"] == 0 && guest["gender"] == 1 && guest.Text("name") == "OL", guest, "The game calls this one OL: a young woman", isWarning: true);
        }
    }

    /// <summary>Where code takes the first or last of a kind, there may be only one.</summary>
    private void CheckUniqueRows()
    {
        foreach (var (table, column, kinds) in (ReadOnlySpan<(string, string, int[])>)
        [
            ("StoreParts", "kind", [0]), ("StoreEquip", "kind", [3, 4]), ("Rank", "kind", [20]), ("MedalItem", "kind", [0, 1, 2, 3, 5, 6, 7, 8, 9]),
            ("ItemData", "other", [.. "refill facilities rank exchange ticket silver-ticket gold-ticket".Split(' ').Select(OtherItem)]),
        ])
        {
            foreach (int kind in kinds)
            {
                int count = library[table].Rows.Count(row => row[column] == kind);
                Expect(count == 1, table, $"{count} records have the {column} number {kind} where the game wants exactly one");
            }
        }
    }

    private void CheckItems()
    {
        foreach (var item in Rows("ItemData"))
        {
            int uses = new[] { "clerks", "guests", "other" }.Count(column => item[column] >= 0);
            Expect(uses == 1, item, $"An item has one use, this one has {uses}");
            Expect(item["clerks"] != 0 || item.Rows("raises").Length == 4, item, "Which four values does it raise?");
        }
        Expect(library["ItemData"][GivenRefill]["other"] == OtherItem("refill"), library["ItemData"][GivenRefill], "The game gives this row as soup refills");
        Expect(Rows("ItemData").Count(item => item["analysis"] > 0) >= 3, "ItemData", "Analyses need several items that they can find");
    }

    /// <summary>Who belongs where: guests to prefectures, prefectures to regions, investments to prefectures or to all.</summary>
    private void CheckPlaces()
    {
        ExpectOneOwner("Customer", "Prefecture", prefecture => prefecture.Rows("guests").Select(guest => guest[1]));
        ExpectOneOwner("Prefecture", "JapanRegion", region => region.List("prefectures"));
        ExpectOneOwner("InvestBuild", "Prefecture", prefecture => prefecture.List("investments"), investment => investment["everywhere"] == 0 ? 0 : 1);
        foreach (var prefecture in Rows("Prefecture"))
        {
            int[][] guests = prefecture.Rows("guests");
            Expect(guests.Length <= 8 && guests.Any(guest => guest[0] == 0), prefecture, "A prefecture has up to eight guests, one of them known");
        }
        // A region without prefectures waits to be written, and stays closed.
        foreach (var region in Rows("JapanRegion").Where(region => region.List("prefectures").Length > 0))
        {
            Expect(region.List("prefectures").Any(number => library["Prefecture"][number]["start"] == 0), region, "A game can start nowhere in this region");
            Expect(region.List("mascots").Length is >= 1 and <= 3, region, "One to three mascots dance on a stage");
        }
        Expect(library["JapanRegion"][0]["cleared"] == 0, library["JapanRegion"][0], "The first region must be open");
    }

    private void ExpectOneOwner(string table, string owner, Func<Row, IEnumerable<int>> owned, Func<Row, int>? wanted = null)
    {
        var owners = Rows(owner).SelectMany(owned).CountBy(number => number).ToDictionary();
        foreach (var row in Rows(table))
        {
            int count = owners.GetValueOrDefault(row.Number);
            Expect(count == (wanted?.Invoke(row) ?? 1), row, $"{count} records of {owner} have \"{row.Key}\"");
        }
    }

    private static int OtherItem(string word) => Value.Numbered(Schema.OtherItems)[word];

    /// <summary>Pictures that tables don't name follow from the records' numbers, so that each needs its animation.</summary>
    private void CheckPictures()
    {
        foreach (var (table, set) in (ReadOnlySpan<(string, string)>)
            [("JapanChipModel", "japan"), ("SugorokuBack", "sugoroku_back"), ("SugorokuParts", "sugoroku_parts"), ("GachaPanel", "gacha")])
        {
            int[] drawn = [.. Archives.All.Where(archive => archive.Name == set).SelectMany(archive => archive.Sets[0].Numbers)];
            foreach (var row in Rows(table))
            {
                Expect(drawn.Length == 0 || drawn.Contains(row["picture"]), row, $"The set {set} has no animation {row["picture"]}");
            }
        }
    }
}
