namespace Noren.Content.Tables;

// Whether players of other languages can read everything.
public sealed partial class Checker
{
    /// <summary>Where lines for new texts are put; from there they can go to a file of their subject.</summary>
    public const string NewEnglish = "sources/english/new.txt";

    /// <summary>Adds a line for each text without English and answers how many there are.</summary>
    public static int PrepareEnglish(Workshop workshop)
    {
        var library = new Library(workshop, new Results());
        CodeTexts.Collect(workshop, library.Texts);
        string path = workshop.PathOf(NewEnglish);
        string[] old = File.Exists(path) ? File.ReadAllLines(path) : [];
        string[] missing = [.. library.Texts.Untranslated.Select(text => text.Text)];
        File.WriteAllLines(path, [.. old, .. missing.Select(text => $"{text} = ").Except(old)]);
        return missing.Length;
    }

    private void CheckTexts(Workshop workshop)
    {
        CodeTexts.Collect(workshop, library.Texts);
        foreach (var (text, place) in library.Texts.Untranslated)
        {
            results.Report(place, $"\"{text}\" has no English; \"content english\" prepares a line for it");
        }
        foreach (var (text, place) in library.Texts.Forgotten)
        {
            results.Report(place, $"\"{text}\" is shown nowhere any more", isWarning: true);
        }
        foreach (var (text, place) in library.Texts.TooLong)
        {
            results.Report(place, $"\"{text}\" takes more lines than whoever says it has", isWarning: true);
        }
        foreach (var (word, place) in library.Texts.Misquotes)
        {
            results.Report(place, $"No button says \"{word}\"");
        }
        foreach (var (term, other, places) in library.Texts.OtherWords)
        {
            results.Report(term.Word.Place, $"\"{term.Word.Text}\" is \"{other}\" in {places.Length} texts: {string.Join(", ", places.Take(5))}", isWarning: true);
        }
    }
}
