using static Noren.Content.Tables.Value;

namespace Noren.Content.Tables;

/// <summary>The words of event scripts, and the numbers that the game knows them by.</summary>
public static class EventWords
{
    public static readonly Phrasebook Steps = new Phrasebook()
        .Add(1, "wait", Amount)
        .Add(2, "news", Record("News"))
        .Add(3, "message", Record("EvMessage"))
        .Add(4, "open creation")
        .Add(5, "open exams")
        .Add(6, "open rallies")
        .Add(7, "find rally", Record("RallyData"))
        .Add(8, "find review", Record("Review"))
        .Add(10, "find investment", Record("InvestBuild"))
        .Add(11, "give money", Amount)
        .Add(12, "give points", Amount)
        .Add(13, "give medals", Amount)
        .Add(14, "give item", Record("ItemData"), Count)
        .Add(15, "open town")
        .Add(16, "give building", Record("ChipModel"), Count)
        .Add(17, "give equipment", Record("StoreEquip"), Count)
        .Add(18, "give soup", Record("SoupMaterial"), Count)
        .Add(19, "give noodles", Record("NoodlesMaterial"), Count)
        .Add(20, "give topping", Record("ToppingMaterial"), Count)
        .Add(21, "give shop", Record("StoreData"), Count)
        .Add(22, "open grocer")
        .Add(23, "open strengthening")
        .Add(24, "open item-shop")
        .Add(25, "open analysis")
        .Add(26, "open rivals")
        .Add(27, "sell noodles", Record("NoodlesMaterial"))
        .Add(28, "sell soup", Record("SoupMaterial"))
        .Add(29, "sell topping", Record("ToppingMaterial"))
        .Add(30, "open kitchen")
        .Add(31, "sell ready-noodles", Record("InstantNoodles"))
        .Add(32, "sell ready-soup", Record("InstantSoup"))
        .Add(33, "sell item", Record("ItemData"))
        .Add(34, "give bowl", Record("Bowl"))
        .Add(35, "rival comes", Record("EnemyStoreModel"))
        .Add(37, "open trends")
        .Add(38, "find board", Record("SugorokuMapModel"))
        .Add(39, "open machine")
        .Add(40, "find festival", Record("FesData"))
        .Add(41, "find machine-board", Record("GachaPanel"))
        .Add(42, "give look", Record("Avatar"))
        .Add(43, "open friends")
        .Add(44, "ending")
        .Add(45, "help", Record("Help"))
        .Add(46, "find wish", Record("Wish"))
        .Add(47, "give card", Record("Card"), Count)
        .Add(48, "give side", Record("SideMenu"), Count)
        .Add(49, "give master", Record("MasterModel"))
        .Add(52, "pay", Amount)
        .Add(53, "take along", Record("SugorokuMapModel"))
        .Add(54, "rain");

    /// <summary>Values of the game that a condition compares with a number.</summary>
    private static readonly Dictionary<string, int> compared = new()
    {
        ["year"] = 1, ["month"] = 2, ["hour"] = 3, ["minute"] = 4, ["money"] = 5, ["points"] = 6, ["medals"] = 7, ["reviews"] = 8,
        ["rallies"] = 11, ["noodles"] = 14, ["soups"] = 15, ["bowls"] = 16, ["guests"] = 17, ["contests"] = 19, ["rank"] = 21,
        // Seconds in which the player has only watched the shop, and since he was last told something new.
        ["quiet"] = 30, ["lull"] = 31,
        // Bowls that could be on the head shop's menu.
        ["unsold"] = 33,
    };

    /// <summary>How the number in the condition stands to the value of the game.</summary>
    private static readonly string[] signs = [">", ">=", "<=", "<", "=", "!="];

    private static readonly Phrasebook terms = new Phrasebook()
        .Add(0, "after", Record("FixEvent"), Nothing)
        .Add(9, "review", Record("Review"), Nothing)
        .Add(10, "all reviews", Nothing, Nothing)
        .Add(12, "won rally", Record("RallyData"), Nothing)
        .Add(13, "won all rallies", Nothing, Nothing)
        .Add(18, "won contest", Choice("clerks shops guests"), Amount)
        .Add(20, "won all contests", Nothing, Nothing)
        .Add(22, "regulars here", Amount, Nothing)
        .Add(23, "regulars in prefecture", Record("Prefecture"), Amount)
        .Add(24, "regulars in region", Record("JapanRegion"), Amount)
        .Add(25, "regulars", Amount, Nothing)
        .Add(26, "in region", Record("JapanRegion"), RecordOrNone("Prefecture", -1))
        .Add(27, "won festival", Record("FesData"), Nothing)
        .Add(28, "passed exam", Record("GradeReview"), Nothing)
        .Add(29, "before", Record("FixEvent"), Nothing)
        .Add(32, "veteran", Choice("no yes"), Nothing)
        .Add(34, "off the road", Nothing, Nothing);

    private static readonly Dictionary<string, int[]> speakers = new()
    {
        ["speaker"] = [], ["nobody"] = [], ["guide"] = [0], ["grocer"] = [1], ["builder"] = [5], ["princess"] = [6], ["strengthener"] = [8], ["doctor"] = [9],
        ["greengrocer"] = [10, 0], ["fisherman"] = [10, 1], ["rancher"] = [10, 2], ["farmer"] = [10, 3], ["noodle-maker"] = [10, 4],
        ["wholesaler"] = [11], ["chairman"] = [12], ["granny"] = [13], ["briber"] = [15],
    };

    private static readonly Phrasebook namedSpeakers = new Phrasebook()
        .Add(3, "guest", Record("Customer")).Add(4, "master", Record("MasterModel")).Add(7, "owner", Record("EnemyStoreModel"))
        .Add(14, "mascot", Record("YuruChar"));

    /// <summary>A condition: "rank >= 3", or what must have happened.</summary>
    public static int[] Term(Cell line, Library library)
    {
        Cell[] words = [.. line.Split(' ')];
        if (words.Length == 3 && compared.TryGetValue(words[0].Text, out int code) && Array.IndexOf(signs, words[1].Text) is >= 0 and var sign)
        {
            return [code, (int)Amount.Read(words[2], library), sign];
        }
        return terms.Read(line, library);
    }

    /// <summary>The condition that the shop is open. What the same month brings comes one after the other, from seven until three.</summary>
    public static int[] ByDay(int number) => [3, 7 + number % 5 * 2, 1];

    /// <summary>What waits for a year or a month, and for no hour or quiet moment, would begin in an empty shop.</summary>
    public static bool BeginAtMidnight(List<int[]> terms) => terms.Exists(term => term[0] is 1 or 2) && !terms.Exists(term => term[0] is 3 or 30 or 31);

    /// <summary>Who speaks, as the fields of the game; "speaker" is whoever started the event.</summary>
    public static string Speaker(Cell who, Library library)
    {
        int[] numbers = speakers.TryGetValue(who.Text, out int[]? known) ? known : namedSpeakers.Read(who, library);
        return string.Join('\t', [numbers.Length, .. numbers]);
    }
}
