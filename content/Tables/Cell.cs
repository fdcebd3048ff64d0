namespace Noren.Content.Tables;

/// <summary>Where something stands in the sources; the file lies below content/, lines and columns count from 1.</summary>
public readonly record struct Place(string File, int Line, int Column = 1)
{
    public override string ToString() => $"{File}({Line},{Column})";
}

/// <summary>A piece of a source together with its place.</summary>
public readonly record struct Cell(string Text, Place Place)
{
    /// <summary>The parts between separators, without the blanks around them.</summary>
    public IEnumerable<Cell> Split(char separator)
    {
        int start = 0;
        foreach (string part in Text.Split(separator))
        {
            string words = part.Trim(' ');
            if (words.Length > 0)
            {
                int at = start + part.IndexOf(words[0]);
                yield return new Cell(words, Place with { Column = Place.Column + at });
            }
            start += part.Length + 1;
        }
    }

    /// <summary>The text from a letter on.</summary>
    public Cell From(int start) => new(Text[start..], Place with { Column = Place.Column + start });

    public SourceException Error(string text) => new(Place, text);
}

/// <summary>Something in a source that can't be understood.</summary>
public sealed class SourceException(Place place, string text) : Exception(text)
{
    public Place Place => place;
}

/// <summary>Reading text sources and telling what is wrong with them.</summary>
internal static class TextSources
{
    /// <summary>The lines of a file, or of all text files in a folder, without comments ("#") and empty lines.</summary>
    public static IEnumerable<Cell> LinesOf(this Workshop workshop, string source) =>
        workshop.FilesOf(source).Where(path => path.EndsWith(".txt", StringComparison.Ordinal)).SelectMany(path =>
        {
            string file = Path.GetRelativePath(workshop.Folder, path).Replace('\\', '/');
            return File.ReadLines(path).Select((line, index) => new Cell(line.TrimEnd(' '), new Place(file, index + 1)))
                .Where(line => line.Text.Length > 0 && line.Text[0] != '#');
        });

    public static void Report(this Results results, Place place, string text, bool isWarning = false) =>
        results.Report(place.File, place.Line, place.Column, text, isWarning);

    /// <summary>Does something that may meet a mistake, and goes on after it.</summary>
    public static void Collect(this Results results, Action action)
    {
        try
        {
            action();
        }
        catch (SourceException e)
        {
            results.Report(e.Place, e.Message);
        }
    }
}
