using System.Text.RegularExpressions;

namespace Noren.Content.Tables;

/// <summary>
/// The scripted events as people write them: "event 12 key once" and below it, indented, when it starts by itself
/// ("when rank >= 3"), who says what ("guide: …", a page a line), and what happens ("give item gyoza-ticket 2").
/// </summary>
public sealed partial class EventScript
{
    public sealed record Event(int Number, Cell Key, bool IsOnce, List<Cell> Lines);

    /// <summary>Talks that also switch on a hint on the main screen, by what the script writes behind the speaker.</summary>
    private static readonly Dictionary<string, int> hints = new() { [" (sales menu)"] = 83, [" (map switch)"] = 213 };

    /// <summary>The game's step that asks the player, and the room for the words.</summary>
    private const int AskStep = 51, QuestionWidth = 192, AnswerWidth = 96;

    /// <summary>Behind a speaker: he says it to himself, on a slip over the shelf, which has room for one line.</summary>
    private const string Aside = " (aside)";

    /// <summary>Behind a speaker: whoever has read what he said before and turns to a button hears only this when he comes back, and not all of his pages.</summary>
    private const string Later = " (later)";

    /// <summary>The number of that step, and the slip's room beside a head in an upright view.</summary>
    private const int AsideStep = 50, AsideWidth = 192;

    /// <summary>Below somebody's words: what he says instead the next time.</summary>
    private const string Or = "or: ";

    private readonly List<(string Speaker, List<string> Pages)?> talks = [];

    public List<Event> Events { get; } = [];

    public EventScript(Workshop workshop, Results results)
    {
        foreach (var line in Regions.Sources(workshop, "events").SelectMany(workshop.LinesOf))
        {
            results.Collect(() => Read(line));
        }
        foreach (var twice in Events.GroupBy(entry => entry.Number).Where(group => group.Count() > 1))
        {
            results.Report(twice.Last().Key.Place, $"Event {twice.Key} comes twice");
        }
        foreach (var entry in Events)
        {
            if (Regions.Misplaced("FixEvent", entry.Number, entry.Key.Place.File) is { } wrong)
            {
                results.Report(entry.Key.Place, wrong);
            }
        }
    }

    private void Read(Cell line)
    {
        if (line.Text[0] == ' ')
        {
            (Events.Count > 0 ? Events[^1] : throw line.Error("This belongs to no event")).Lines.Add(line.From(line.Text.Length - line.Text.TrimStart(' ').Length));
            return;
        }
        Cell[] words = [.. line.Split(' ')];
        if (words.Length is < 3 or > 4 || words[0].Text != "event" || !int.TryParse(words[1].Text, out int number)
            || words.Length == 4 && words[3].Text != "once")
        {
            throw line.Error("An event begins with: event NUMBER KEY, and \"once\" if it may run only once");
        }
        Events.Add(new Event(number, words[2], words.Length == 4, []));
    }

    /// <summary>Makes the tables of events and of what is said in them.</summary>
    public void Pack(Library library, Dictionary<string, Table> tables)
    {
        var rows = Events.ConvertAll(entry => Pack(entry, library));
        tables["FixEvent"] = new Table(Schema.All.First(schema => schema.Name == "FixEvent"), rows);
        tables["Talk"] = new Table(Schema.All.First(schema => schema.Name == "Talk"), talks.Select((talk, number) =>
        {
            var row = new Row(number, "", default);
            row.Add("speaker", [talk?.Speaker ?? "0"]);
            row.Add("text", Column.Strings(talk?.Pages ?? [""]));
            return row;
        }));
    }

    private Row Pack(Event entry, Library library)
    {
        var row = new Row(entry.Number, entry.Key.Text, entry.Key.Place);
        var terms = new List<int[]>();
        var steps = new List<int[]>();
        Cell? speaker = null;
        foreach (var line in entry.Lines)
        {
            library.Results.Collect(() =>
            {
                if (line.Text.StartsWith("when ", StringComparison.Ordinal))
                {
                    terms.Add(EventWords.Term(line.From(5), library));
                }
                else if (QuestionPattern().Match(line.Text) is { Success: true } question)
                {
                    steps.Add(Ask(line, question, library));
                }
                else if (line.Text.StartsWith(Or, StringComparison.Ordinal))
                {
                    if (steps is not [.., [0 or AsideStep, ..] said])
                    {
                        throw line.Error("Nobody has said anything before this");
                    }
                    var page = line.From(Or.Length);
                    string text = said[0] == AsideStep ? library.Texts.Shown(page, AsideWidth) : library.Texts.Said(page, 168, 4);
                    steps[^1] = [.. said.Length > 2 ? said : [.. said, 0], AddTalk(talks[said[1]]!.Value.Speaker, text)];
                }
                else if (TalkPattern().Match(line.Text) is { Success: true } talk)
                {
                    var who = line with { Text = talk.Groups["who"].Value };
                    var page = line.From(talk.Groups["page"].Index);
                    if (who.Text.EndsWith(Aside, StringComparison.Ordinal))
                    {
                        steps.Add([AsideStep, AddTalk(who with { Text = who.Text[..^Aside.Length] }, library.Texts.Shown(page, AsideWidth), library)]);
                        speaker = null;
                        return;
                    }
                    if (who.Text.EndsWith(Later, StringComparison.Ordinal))
                    {
                        (who, speaker) = (who with { Text = who.Text[..^Later.Length] }, null);
                    }
                    string text = library.Texts.Said(page, 168, 4);
                    if (speaker?.Text == who.Text && steps.Count > 0)
                    {
                        talks[steps[^1][1]]!.Value.Pages.Add(text);
                    }
                    else
                    {
                        steps.Add([0, AddTalk(who, text, library)]);
                    }
                    speaker = who;
                    return;
                }
                else
                {
                    steps.Add(EventWords.Steps.Read(line, library));
                }
                speaker = null;
            });
        }
        if (EventWords.BeginAtMidnight(terms))
        {
            terms.Add(EventWords.ByDay(entry.Number));
        }
        row.Add("once", [entry.IsOnce ? "0" : "1"]);
        row.Add("conditions", Column.Table(terms));
        row.Add("steps", Column.Table(steps));
        return row;
    }

    /// <summary>"guide asks: question | answer = event | answer = event".</summary>
    private int[] Ask(Cell line, Match question, Library library)
    {
        Cell[] parts = [.. line.From(question.Groups["words"].Index).Split('|')];
        if (parts.Length != 3)
        {
            throw line.Error("A question has two answers: QUESTION | ANSWER = EVENT | ANSWER = EVENT");
        }
        int talk = AddTalk(line with { Text = question.Groups["who"].Value }, library.Texts.Said(parts[0], QuestionWidth, 3), library);
        var row = new List<int> { AskStep, talk };
        foreach (var part in parts[1..])
        {
            Cell[] answer = [.. part.Split('=')];
            if (answer.Length != 2)
            {
                throw part.Error("An answer leads to an event: ANSWER = EVENT");
            }
            talks[talk]!.Value.Pages.Add(library.Texts.Shown(answer[0], AnswerWidth));
            row.Add((int)Value.Record("FixEvent").Read(answer[1], library));
        }
        return [.. row];
    }

    private int AddTalk(Cell who, string text, Library library)
    {
        string hint = hints.Keys.FirstOrDefault(who.Text.EndsWith) ?? "";
        return AddTalk(EventWords.Speaker(who with { Text = who.Text[..^hint.Length] }, library), text, hint.Length > 0 ? hints[hint] : null);
    }

    /// <param name="kept">The number that the game knows the talk by.</param>
    private int AddTalk(string speaker, string text, int? kept = null)
    {
        int number = kept ?? talks.Count;
        while (kept == null && hints.ContainsValue(number))
        {
            number++;
        }
        while (talks.Count <= number)
        {
            talks.Add(null);
        }
        talks[number] = (speaker, [text]);
        return number;
    }

    [GeneratedRegex(@"^(?<who>[a-z][a-z0-9 -]*) asks:\s+(?<words>.+)$")]
    private static partial Regex QuestionPattern();

    [GeneratedRegex(@"^(?<who>[a-z][a-z0-9 -]*(?: \([a-z ]+\))?):\s+(?<page>.+)$")]
    private static partial Regex TalkPattern();
}
