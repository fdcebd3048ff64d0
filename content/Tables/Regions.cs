namespace Noren.Content.Tables;

/// <summary>
/// The regions after the first: each has a folder of its own in sources/regions/ and rows of the tables that nobody else uses,
/// so that several can be written side by side and keep their numbers.
/// </summary>
public static class Regions
{
    public const string Folder = "sources/regions";

    /// <summary>In the order of their table; the first one's rows lie in the common folders.</summary>
    public static readonly string[] Names = ["tohoku", "hokkaido", "kanto", "chubu", "kinki", "chugoku", "shikoku", "kyushu"];

    /// <summary>Where the rows of each region after the first begin; the last number is the first that is free again.</summary>
    private static readonly Dictionary<string, int[]> rows = new()
    {
        ["JapanRegion"] = Steps(1, 1),
        ["Prefecture"] = [6, 10, 17, 26, 33, 38, 42, 50],
        ["Customer"] = [44, 72, 121, 184, 233, 268, 296, 352],
        ["SoupMaterial"] = [34, 37, 43, 51, 56, 60, 62, 68],
        ["NoodlesMaterial"] = [13, 14, 15, 16, 18, 19, 21, 23],
        ["ToppingMaterial"] = [52, 56, 63, 72, 79, 84, 88, 96],
        ["SideMenu"] = [10, 12, 16, 21, 24, 26, 28, 32],
        ["SugorokuMapModel"] = [5, 8, 14, 22, 28, 32, 35, 42],
        ["EnemyStoreModel"] = [4, 7, 11, 15, 19, 25, 28, 32],
        ["RallyData"] = Steps(4, 4),
        ["RallyStore"] = Steps(6, 3),
        ["FesData"] = Steps(2, 2),
        ["Wish"] = Steps(8, 6),
        ["ChipModel"] = Steps(81, 10),
        ["StoreParts"] = Steps(35, 6),
        ["StorePattern"] = Steps(5, 1),
        ["StoreEquip"] = Steps(21, 1),
        ["StoreData"] = Steps(8, 1),
        ["Bowl"] = Steps(7, 1),
        ["ClerkModel"] = Steps(11, 4),
        ["YuruChar"] = Steps(4, 1),
        ["News"] = Steps(7, 6),
        ["SugorokuBack"] = Steps(24, 4),
        ["InvestBuild"] = Steps(100, 100),
        ["JapanChipModel"] = Steps(20, 6),
        ["FixEvent"] = Steps(1100, 100),
        ["maps"] = [7, 11, 18, 27, 34, 39, 43, 51],
        ["boards"] = [5, 8, 14, 22, 28, 32, 35, 42],
        ["layouts"] = Steps(8, 1),
    };

    /// <summary>What all regions got later lies behind the first one's own rows: where each block begins, and how many there are for a region.</summary>
    private static readonly Dictionary<string, (int First, int Count)[]> later = new() { ["RallyData"] = [(34, 2)], ["FixEvent"] = [(1800, 100), (2600, 80)], ["News"] = [(49, 1)] };

    /// <summary>A guest's event has the number of the guest behind this one; the three of a rival follow from his row.</summary>
    private const int GuestEvents = 200, RivalEvents = 600, EventsOfRival = 3;

    /// <summary>A source of the common folders and of all regions, as a file or folder: "tables/Customer.txt", "events".</summary>
    public static IEnumerable<string> Sources(Workshop workshop, string source) =>
        [$"sources/{source}", .. Names.Skip(1).Select(region => $"{Folder}/{region}/{source}").Where(path => Path.Exists(workshop.PathOf(path)))];

    /// <summary>The region to whose folder a file belongs; 0 for the common ones.</summary>
    public static int Of(string file) =>
        file.StartsWith(Folder + "/", StringComparison.Ordinal) ? Math.Max(0, Array.IndexOf(Names, file.Split('/')[2])) : 0;

    /// <summary>The region for which a number is kept free; 0 for numbers that are the common folders'.</summary>
    public static int OwnerOf(string table, int number)
    {
        if (table == "FixEvent" && number < rows[table][0])
        {
            return number >= RivalEvents ? OwnerOf("EnemyStoreModel", (number - RivalEvents) / EventsOfRival) : OwnerOf("Customer", number - GuestEvents);
        }
        if (later.TryGetValue(table, out var more) && Array.FindLast(more, block => number >= block.First) is { Count: > 0 } block)
        {
            int region = (number - block.First) / block.Count + 1;
            return region < Names.Length ? region : 0;
        }
        return rows.TryGetValue(table, out int[]? starts) && number < starts[^1] ? Array.FindLastIndex(starts, start => start <= number) + 1 : 0;
    }

    /// <summary>Where a region's rows of a table begin.</summary>
    public static int FirstRow(string table, int region) => rows[table][region - 1];

    /// <summary>What is wrong with a number in a file, or null.</summary>
    public static string? Misplaced(string table, int number, string file)
    {
        int owner = OwnerOf(table, number), region = Of(file);
        return owner == region ? null : owner > 0 ? $"Number {number} of {table} is kept for {Names[owner]}{(region == 0 ? $"; the common ones go on at {NextCommon(table, number)}" : "")}"
            : rows.TryGetValue(table, out int[]? starts) ? $"{Names[region]} has the numbers {starts[region - 1]} to {starts[region] - 1} of {table}"
            : $"{table} has no rows for regions: write this into sources/tables/{table}.txt";
    }

    private static int NextCommon(string table, int number)
    {
        while (OwnerOf(table, number) > 0)
        {
            number++;
        }
        return number;
    }

    private static int[] Steps(int first, int rows) => [.. Enumerable.Range(0, Names.Length).Select(region => first + rows * region)];
}
