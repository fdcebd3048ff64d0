namespace Noren.Content.Tables;

// Whether events can begin, go on and be understood.
public sealed partial class Checker
{
    /// <summary>Up to here the game's code starts events by their numbers.</summary>
    internal const int CodeEvents = 172;

    /// <summary>Screens ask for these in every frame, and would never get further if they ran again.</summary>
    private static readonly int[] onceOnly = [0, 111, 112, 113, 115, 116, 117, 118, 119, 120, 121, 122, 123, 124, 128, 131, 132, 133, 143];

    /// <summary>These wait for the main screen; all others run at once, and a wait ends them.</summary>
    private static readonly int[] queued = [0, 39, 40, 46, 47, 52, 62, 65, 75, 80, 81, 131, 132, 133, 143, 156, 157, 158];

    /// <summary>A menu closes when this one doesn't run.</summary>
    private const int MenuStillLocked = 29;

    /// <summary>The game says these when nobody is there to speak.</summary>
    private static readonly int[] speechless = [100, 101, 102, 103, 104, 134, 135, 136];

    /// <summary>Events to which the game tells one thing, such as a name.</summary>
    private static readonly int[] told =
    [
        1, 2, 3, 12, 14, 15, 28, 37, 39, 40, 41, 48, 81, 91, 92,
        data.FixEvent.EV_FEW_TABLES, data.FixEvent.EV_FEW_WAITERS, data.FixEvent.EV_BUSY_WAITERS, data.FixEvent.EV_FEW_COOKS, data.FixEvent.EV_BUSY_COOKS,
        data.FixEvent.EV_SMALL_KITCHEN, data.FixEvent.EV_MOVED_UNKNOWN, data.FixEvent.EV_FIRST_TALK_KNOWN,
    ];

    private const int Talk = 0, Wait = 1, OpenCreation = 4;

    private void CheckEventNumbers()
    {
        var events = library["FixEvent"];
        var numbers = events.Rows.Select(entry => entry.Number).ToHashSet();
        foreach (int number in Enumerable.Range(0, CodeEvents).Where(number => !numbers.Contains(number)))
        {
            Expect(false, events.Rows[0], $"Event {number} is missing; the game starts it by its number");
        }
        var atOnce = NamedEvents(["EnemyStoreModel", "SugorokuMapModel", "FinishSkill"]).Concat(InvestmentEvents()).ToHashSet();
        foreach (var entry in events.Rows)
        {
            bool isOnce = entry["once"] == 0, isCode = entry.Number < CodeEvents, startsItself = entry.Rows("conditions").Length > 0;
            Expect(isOnce || !onceOnly.Contains(entry.Number), entry, "This must run only once: write \"once\" behind it");
            Expect(!isOnce || entry.Number != MenuStillLocked, entry, "This must run every time");
            Expect(!startsItself || !isCode, entry, "The game starts this by its number; conditions would start it a second time");
            Expect(!startsItself || isOnce, entry, "With conditions this begins again and again: write \"once\" behind it");
            Expect(entry.Rows("steps").All(step => step[0] != Wait) || isCode && queued.Contains(entry.Number) || !isCode && !atOnce.Contains(entry.Number),
                entry, "A wait ends this event for good");
            Expect(!speechless.Contains(entry.Number) || TalksOf(entry).All(talk => talk["speaker"] == 0), entry, "Nobody is there to say this: use \"nobody\"");
        }
        Expect(events[0].Rows("steps").Any(step => step[0] == OpenCreation), events[0], "Without \"open creation\" nobody ever orders");
    }

    /// <summary>Placeholders in what is said need something that fills them.</summary>
    private void CheckEventTexts()
    {
        var byGuests = NamedEvents(["Customer"], "regular").ToHashSet();
        var byExams = NamedEvents(["GradeReview"]).ToHashSet();
        var byTrends = NamedEvents(["Economy"]).ToHashSet();
        foreach (var entry in Rows("FixEvent"))
        {
            int arguments = byTrends.Contains(entry.Number) || entry.Number is data.FixEvent.EV_SOUP_MISSING or data.FixEvent.EV_LOCAL_SOUP ? 2
                : told.Contains(entry.Number) || byGuests.Contains(entry.Number) || byExams.Contains(entry.Number) ? 1 : 0;
            foreach (var talk in TalksOf(entry))
            {
                for (int argument = arguments; argument <= 9; argument++)
                {
                    Expect(!talk.Text("text").Contains($"<{argument}>"), entry, $"Nothing fills in <{argument}>");
                }
            }
        }
    }

    /// <summary>Conditions that can't come true, or wait for each other.</summary>
    private void CheckConditions()
    {
        var waits = new Dictionary<int, int[]>();
        foreach (var entry in Rows("FixEvent"))
        {
            waits[entry.Number] = [.. entry.Rows("conditions").Where(term => term[0] == 0).Select(term => term[1])];
            foreach (int[] term in entry.Rows("conditions"))
            {
                bool canBe = term switch
                {
                    [2, var month, _] => month is >= 1 and <= 12,
                    [3, var hour, _] => hour is >= 0 and <= 23,
                    [4, var minute, _] => minute is >= 0 and <= 59,
                    [8 or 9 or 10, ..] => false,
                    [21, var rank, _] => rank <= 200,
                    [22 or 25, var regulars, _] => regulars <= library["Customer"].Rows.Length,
                    _ => true,
                };
                Expect(canBe, entry, $"The condition {string.Join(' ', term)} never holds", isWarning: true);
            }
        }
        foreach (var entry in Rows("FixEvent"))
        {
            var seen = new HashSet<int>();
            var next = new Queue<int>(waits[entry.Number]);
            while (next.TryDequeue(out int number))
            {
                Expect(number != entry.Number, entry, "This event waits for itself");
                if (seen.Add(number))
                {
                    Array.ForEach(waits[number], next.Enqueue);
                }
            }
            Expect(!entry.Rows("conditions").Any(term => term[0] == 29 && seen.Contains(term[1])), entry, "This must come before something that it waits for");
        }
    }

    /// <summary>A rival who comes only once may leave unbeaten, and whatever waits for his defeat would wait for ever.</summary>
    private void CheckRivalEvents()
    {
        var awaited = Rows("FixEvent").SelectMany(entry => entry.Rows("conditions")).Where(term => term[0] == 0).Select(term => term[1]).ToHashSet();
        foreach (var rival in Rows("EnemyStoreModel").Where(rival => rival["once"] == 0))
        {
            Expect(!awaited.Contains(rival["beaten"]), rival, "An event waits until this one is beaten: leave out \"once\", so that he comes again");
        }
    }

    /// <summary>What only an event can open or find.</summary>
    private void CheckFeatures()
    {
        var done = Rows("FixEvent").SelectMany(entry => entry.Rows("steps")).ToArray();
        foreach (var (step, what) in (ReadOnlySpan<(int, string)>)
        [
            (5, "exams"), (6, "rallies"), (15, "the town"), (23, "strengthening"), (25, "the analysis"), (26, "rivals"), (30, "the kitchen"),
            (37, "trends"), (39, "the machine"), (43, "friends"), (44, "the ending"),
        ])
        {
            Expect(done.Any(row => row[0] == step), Rows("FixEvent").First(), $"No event ever opens {what}");
        }
        foreach (var (table, step, isHidden) in (ReadOnlySpan<(string, int, Func<Row, bool>)>)
        [
            ("RallyData", 7, _ => true), ("InvestBuild", 10, _ => true), ("SugorokuMapModel", 38, _ => true), ("FesData", 40, _ => true),
            ("GachaPanel", 41, board => board["open"] != 0), ("Wish", 46, wish => wish["exam"] < 0),
        ])
        {
            foreach (var row in Rows(table).Where(isHidden))
            {
                Expect(done.Any(found => found[0] == step && found[1] == row.Number), row, $"No event ever finds \"{row.Key}\"");
            }
        }
        foreach (var prefecture in Rows("Prefecture").Where(prefecture => prefecture["start"] != 0))
        {
            Expect(Rows("SugorokuMapModel").Any(board => board["opens"] == prefecture.Number), prefecture, "No board leads here");
        }
        foreach (var guest in Rows("Prefecture").SelectMany(prefecture => prefecture.Rows("guests")).Where(guest => guest[0] != 0))
        {
            Expect(Rows("InvestBuild").SelectMany(investment => investment.Rows("gains")).Any(gain => gain[0] == 1 && gain[1] == guest[1]),
                library["Customer"][guest[1]], "No investment brings this guest");
        }
    }

    private IEnumerable<Row> TalksOf(Row entry) => entry.Rows("steps").Where(step => step[0] == Talk).Select(step => library["Talk"][step[1]]);

    /// <summary>Events that records of tables name in their columns.</summary>
    private IEnumerable<int> NamedEvents(string[] tables, string? column = null) => tables.SelectMany(table =>
        library[table].Schema.Columns.Where(known => known.Name is "arrives" or "retreats" or "beaten" or "event" or "talks" or "events" || known.Name == column)
            .SelectMany(known => Rows(table).SelectMany(row => known.Name is "talks" or "events" ? row.List(known.Name) : [row[known.Name]])));

    private IEnumerable<int> InvestmentEvents() => Rows("InvestBuild").SelectMany(investment => (int[])
        [investment["event"], .. investment.Rows("gains").Concat(investment.Rows("finally")).Where(gain => gain[0] == 6).Select(gain => gain[1])]);
}
