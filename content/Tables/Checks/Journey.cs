namespace Noren.Content.Tables;

/// <summary>All that happens and can be had in a region, for somebody who has all the time in the world and wins whatever can be won.</summary>
internal sealed class Journey
{
    private const int Ask = 51, GainedEvent = 6;

    private readonly Library library;
    private readonly Row region;
    private readonly int[] places;
    private readonly Dictionary<int, Row> events;

    /// <summary>Whatever was found or given so far, events that were told and places that are open.</summary>
    private readonly HashSet<(string Table, int Number)> found = [];

    /// <param name="common">What every region has, as rows of rewards: prizes of the machine and the like.</param>
    public Journey(Library library, Row region, IEnumerable<(Phrasebook Phrases, int[][] Rows)> common)
    {
        (this.library, this.region, places) = (library, region, region.List("prefectures"));
        events = library["FixEvent"].Rows.ToDictionary(told => told.Number);
        foreach (var (phrases, rows) in common)
        {
            Take(phrases, rows);
        }
        found.UnionWith(places.Where(place => library["Prefecture"][place]["start"] == 0).Select(place => ("Prefecture", place)));
        found.UnionWith(places.SelectMany(place => library["Prefecture"][place].Rows("guests")).Where(guest => guest[0] == 0).Select(guest => ("Customer", guest[1])));
        found.UnionWith(region.Rows("rivals").Select(rival => ("EnemyStoreModel", rival[2])));
        int before;
        do
        {
            before = found.Count;
            GoOn();
        }
        while (found.Count > before);
    }

    public bool Has(string table, int number) => found.Contains((table, number));

    /// <summary>Whether a guest of the region comes.</summary>
    public bool Comes(int guest) => Guests.Contains(guest);

    private IEnumerable<int> Guests => places.Where(place => Has("Prefecture", place)).SelectMany(GuestsOf);

    private IEnumerable<int> GuestsOf(int place) => library["Prefecture"][place].Rows("guests").Select(guest => guest[1]).Where(guest => Has("Customer", guest));

    private void GoOn()
    {
        foreach (var told in events.Values.Where(told => !Has("FixEvent", told.Number) && told.Rows("conditions") is { Length: > 0 } terms && Array.TrueForAll(terms, CanBe)))
        {
            Tell(told.Number);
        }
        foreach (var guest in Guests.ToArray().Select(guest => library["Customer"][guest]))
        {
            Tell([guest["regular"], .. guest.Rows("gifts").Select(gift => gift[0])]);
        }
        foreach (var rival in Found("EnemyStoreModel"))
        {
            Tell(rival["arrives"], rival["beaten"]);
        }
        foreach (var road in Found("SugorokuMapModel").Where(road => road["region"] == region.Number))
        {
            Tell(road["event"]);
            found.Add(("Prefecture", road["opens"]));
        }
        foreach (var plan in Found("InvestBuild"))
        {
            int[][] gains = [.. plan.Rows("gains"), .. plan.Rows("finally")];
            Take(Schema.Gains, gains.Where(gain => gain[0] != GainedEvent));
            Tell([plan["event"], .. gains.Where(gain => gain[0] == GainedEvent).Select(gain => gain[1])]);
        }
    }

    private Row[] Found(string table) => [.. library[table].Rows.Where(row => Has(table, row.Number))];

    private void Take(Phrasebook phrases, IEnumerable<int[]> rows) => found.UnionWith(rows.SelectMany(phrases.RecordsIn));

    private void Tell(params int[] numbers)
    {
        foreach (int number in numbers.Where(number => number >= 0 && found.Add(("FixEvent", number))))
        {
            int[][] steps = events[number].Rows("steps");
            Take(EventWords.Steps, steps.Where(step => step[0] != Ask));
            Tell([.. steps.Where(step => step[0] == Ask).SelectMany(step => step[2..])]);
        }
    }

    private bool CanBe(int[] term) => term switch
    {
        [0, var told, ..] => told < Checker.CodeEvents || Has("FixEvent", told),
        [12, var rally, ..] => Has("RallyData", rally),
        [22 or 25, var regulars, ..] => Guests.Count() >= regulars,
        [23, var place, var regulars] => Has("Prefecture", place) && GuestsOf(place).Count() >= regulars,
        [24, var here, var regulars] => here == region.Number && Guests.Count() >= regulars,
        [26, var here, ..] => here == region.Number,
        [27, var festival, ..] => Has("FesData", festival),
        _ => true,
    };
}
