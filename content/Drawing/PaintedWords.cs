namespace Noren.Content.Drawing;

/// <summary>
/// The words in pictures, in the language that is being drawn. Everything is drawn in Japanese first; what turned out to have
/// such words in it is then drawn in English too, as the file says.
/// </summary>
public sealed class PaintedWords
{
    /// <summary>The folder of an archive in which the game looks first when it speaks English.</summary>
    public const string EnglishFolder = "English.lproj/";

    /// <summary>A line a word: Japanese = English.</summary>
    public const string File = "sources/pictures.txt";

    /// <summary>What is being drawn on this thread.</summary>
    [ThreadStatic]
    private static Painting? current;

    private readonly Dictionary<string, string> english;
    private readonly SortedSet<string> missing = new(StringComparer.Ordinal);

    private PaintedWords(IEnumerable<string> lines) =>
        english = lines.Select(line => line.Split(" = ", 2)).ToDictionary(sides => sides[0], sides => sides[1]);

    public static PaintedWords Read(Workshop workshop) => new(System.IO.File.ReadLines(workshop.PathOf(File)));

    /// <summary>Japanese words that have been painted without an English one to take their place.</summary>
    public IReadOnlyCollection<string> Missing => missing;

    private sealed class Painting(PaintedWords words)
    {
        public PaintedWords Words => words;

        public bool IsEnglish { get; set; }

        public bool HasEnglish { get; set; }
    }

    /// <summary>Draws in Japanese, and in English too if that looks different. Many threads may do so at once.</summary>
    public (T Japanese, T? English) Draw<T>(Func<T> draw) where T : class
    {
        var painting = current = new Painting(this);
        try
        {
            var japanese = draw();
            painting.IsEnglish = painting.HasEnglish;
            return (japanese, painting.HasEnglish ? draw() : null);
        }
        finally
        {
            current = null;
        }
    }

    /// <summary>The words to paint in place of some Japanese ones.</summary>
    public static string Translate(string words) => current is { } painting ? painting.Words.Find(words, painting) : words;

    private string Find(string words, Painting painting)
    {
        if (!words.Any(letter => letter >= '\u3000'))
        {
            return words;
        }
        if (!english.TryGetValue(words, out string? translation))
        {
            lock (missing)
            {
                missing.Add(words);
            }
            return words;
        }
        painting.HasEnglish = true;
        return painting.IsEnglish ? translation : words;
    }
}
