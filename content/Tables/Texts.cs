using System.Text;
using System.Text.RegularExpressions;
using zanvo.vexa.util;

namespace Noren.Content.Tables;

/// <summary>The Japanese texts that the game can show, and their English.</summary>
public sealed partial class Texts(Glossary glossary, Results results)
{
    /// <summary>Packs have no larger numbers.</summary>
    private const int PackNumbers = 1_000_000;

    /// <summary>How many Latin letters stand in a line of what somebody says.</summary>
    private const int SpokenLetters = 34;

    private readonly Dictionary<string, Place> shown = [];

    /// <summary>What somebody says, and in how many lines.</summary>
    private readonly Dictionary<string, int> said = [];

    private readonly Dictionary<string, (string English, Place Place)> english =
        glossary.Terms.ToDictionary(term => term.Word.Text, term => (term.English, term.Word.Place));

    /// <summary>Texts without English, by the place where they are first used.</summary>
    public IEnumerable<(string Text, Place Place)> Untranslated =>
        shown.Where(text => !english.TryGetValue(text.Key, out var line) || line.English.Length == 0).Select(text => (text.Key, text.Value));

    /// <summary>English lines whose Japanese is shown nowhere. Words in Latin letters aren't noted, so nobody can tell.</summary>
    public IEnumerable<(string Text, Place Place)> Forgotten =>
        english.Where(line => IsJapanese(line.Key) && !shown.ContainsKey(line.Key) && !glossary.Terms.Any(term => term.Word.Text == line.Key))
            .Select(line => (line.Key, line.Value.Place));

    /// <summary>English that doesn't find room where somebody says it.</summary>
    public IEnumerable<(string Text, Place Place)> TooLong =>
        from page in said
        where english.ContainsKey(page.Key) && SpokenLines(english[page.Key].English) > page.Value
        select english[page.Key];

    /// <summary>Quotes of words that no button has.</summary>
    public IEnumerable<(string Text, Place Place)> Misquotes => glossary.Quotes.Where(quote => !shown.ContainsKey(quote.Word));

    /// <summary>Words of the glossary that go by another name, with the places. English ones only count where the Japanese means that thing.</summary>
    public IEnumerable<(Glossary.Term Term, string Other, Place[] Places)> OtherWords =>
        from term in glossary.Terms
        from other in term.Others
        let places = IsJapanese(other) ? shown.Where(text => text.Key.Contains(other)).Select(text => text.Value) : english
            .Where(line => line.Key.Contains(term.Word.Text) && Regex.IsMatch(line.Value.English, $@"\b{other}\b", RegexOptions.IgnoreCase)).Select(line => line.Value.Place)
        where places.Any()
        select (term, other, places.ToArray());

    /// <summary>Notes a text that the game shows, and checks that it is well-formed and finds room.</summary>
    /// <param name="width">The room for a line in units of which a full-width letter takes 12; 0 when there is plenty.</param>
    public string Shown(Cell text, int width = 0, int lines = 1)
    {
        text = text with { Text = glossary.Fill(text) };
        CheckTags(text);
        if (width > 0 && LinesOf(text.Text, width) is var needed && needed > lines)
        {
            results.Report(text.Place, $"\"{text.Text}\" needs {needed} lines of {width / 12} letters where there is room for {lines}", isWarning: true);
        }
        Add(text.Text, text.Place);
        return text.Text;
    }

    /// <summary>Notes what somebody says, which has to find room in English, too.</summary>
    public string Said(Cell text, int width, int lines)
    {
        string page = Shown(text, width, lines);
        said[page] = lines;
        return page;
    }

    /// <summary>Notes a text that isn't measured.</summary>
    public void Add(string text, Place place)
    {
        if (IsJapanese(text))
        {
            shown.TryAdd(text, place);
        }
    }

    public static bool IsJapanese(string text) => text.Any(letter => letter is >= '\u3001' and < '\ud800' or >= '\uff66' and < '\uffa0');

    /// <summary>How wide a text is on one line, without its tags.</summary>
    public static int Width(string text) => TagPattern().Replace(text, "").Sum(letter => letter is < '\u0370' or >= '\uff61' and < '\uffa0' ? 6 : 12);

    /// <summary>How many lines an English text takes, broken between its words.</summary>
    private static int SpokenLines(string text)
    {
        int lines = 0;
        foreach (string paragraph in text.Split("<br>"))
        {
            int used = SpokenLetters;
            foreach (string word in paragraph.Split(' '))
            {
                bool fits = used + 1 + word.Length <= SpokenLetters;
                (lines, used) = fits ? (lines, used + 1 + word.Length) : (lines + 1, word.Length);
            }
        }
        return lines;
    }

    private static int LinesOf(string text, int width) =>
        text.Split("<br>").Sum(line => Math.Max(1, (Width(line) + width - 1) / width));

    /// <summary>Reads lines of Japanese = English.</summary>
    public void ReadEnglish(IEnumerable<Cell> lines)
    {
        foreach (var line in lines)
        {
            results.Collect(() => ReadEnglish(line));
        }
    }

    private void ReadEnglish(Cell line)
    {
        string[] sides = $"{line.Text} ".Split(" = ", 2);
        if (sides.Length < 2)
        {
            throw line.Error("A line is: Japanese = English");
        }
        string japanese = glossary.Fill(line with { Text = sides[0] });
        // Japanese fonts hold the dots of an ellipsis at half height; full stops stand on the line, where English wants them.
        string translation = glossary.Fill(line with { Text = sides[1].Trim(' ') }, inEnglish: true).Replace("…", "...");
        // Regions may share a text, as long as they agree.
        if (!english.TryAdd(japanese, (translation, line.Place)) && !(Regions.Of(line.Place.File) > 0 && english[japanese].English == translation))
        {
            throw line.Error($"\"{japanese}\" is translated twice, first in {english[japanese].Place}");
        }
    }

    /// <summary>The table of translations as the game reads it.</summary>
    public string ToText() => Table(_ => true);

    /// <summary>The same for the captions of the soft keys, which have a table of their own.</summary>
    public string SoftKeysToText() => Table(IsSoftKey);

    /// <summary>The texts that language packs translate, with their numbers and places in the tables above.</summary>
    /// <param name="ofFramework">What the framework can say in this game.</param>
    /// <param name="japanese">For translators who begin with the Japanese texts, not with the English ones.</param>
    public string ToTemplate(IReadOnlySet<string> ofFramework, bool japanese = false)
    {
        var template = new StringBuilder();
        var numbers = new HashSet<int>();
        Add("text", Lines(_ => true));
        Add("softkey", Lines(IsSoftKey));
        Add("lib.language", Language.GetBuiltInLanguagePack("en", true)
            .Where(text => ofFramework.Contains(text.Key) && !english.ContainsKey(text.Key)).Select(text => (text.Key, text.Value)));
        return template.ToString();

        void Add(string file, IEnumerable<(string Japanese, string English)> texts)
        {
            int line = 0;
            foreach (var text in texts)
            {
                template.Append(template.Length == 0 ? "" : "\n").Append(NumberOf(file, text.Japanese)).Append(',').Append(file)
                    .Append(',').Append(line++).Append("-1,").Append(japanese ? text.Japanese : text.English);
            }
        }

        // Numbers come from the texts themselves, so that a pack fits later versions of the game, too.
        int NumberOf(string file, string text)
        {
            int number = (int)(CRC64.GetValue(Encoding.UTF8.GetBytes($"{file} {text}")) % PackNumbers);
            while (!numbers.Add(number))
            {
                number = (number + 1) % PackNumbers;
            }
            return number;
        }
    }

    private static bool IsSoftKey(Place place) => place.File.EndsWith("softkeys.txt", StringComparison.Ordinal);

    private string Table(Func<Place, bool> isWanted) => string.Join('\n', Lines(isWanted).Select(line => $"{line.Japanese}\t{line.English}"));

    private IEnumerable<(string Japanese, string English)> Lines(Func<Place, bool> isWanted) =>
        english.Where(line => line.Value.English.Length > 0 && isWanted(line.Value.Place)).Select(line => (line.Key, line.Value.English));

    private static void CheckTags(Cell text)
    {
        var open = new Stack<string>();
        foreach (Match tag in AnyTagPattern().Matches(text.Text))
        {
            if (!TagPattern().IsMatch(tag.Value))
            {
                throw text.Error($"\"{tag.Value}\" is no tag that the game knows");
            }
            if (tag.Value.StartsWith("</", StringComparison.Ordinal) && (open.Count == 0 || open.Pop() != tag.Value[2..^1]))
            {
                throw text.Error($"{tag.Value} closes nothing");
            }
            if (tag.Value.Length > 3 && tag.Value[1..3] is "co" or "bo" && tag.Value[1] != '/')
            {
                open.Push(tag.Value.Contains("bold") ? "bold" : tag.Value[1..3]);
            }
        }
        if (open.Count > 0)
        {
            throw text.Error($"<{open.Peek()}> isn't closed");
        }
    }

    [GeneratedRegex("<(?:[0-9]|team|br|po=[mc]|/?bold|/co|/bo|(?:co|bo)=[0-9a-f]{6})>")]
    private static partial Regex TagPattern();

    [GeneratedRegex("<[^>]*>?")]
    private static partial Regex AnyTagPattern();
}
