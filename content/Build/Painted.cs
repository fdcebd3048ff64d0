namespace Noren.Content;

/// <summary>
/// What takes long to paint and depends on little: it is painted anew only when the code that paints or what is painted has
/// changed, not whenever a table has.
/// </summary>
public sealed class Painted(Workshop workshop, params IReadOnlyList<string> code)
{
    /// <param name="what">All that the painter is told.</param>
    public IReadOnlyDictionary<string, byte[]> Once(string name, string what, Func<IReadOnlyDictionary<string, byte[]>> paint)
    {
        string fingerprint = workshop.Fingerprint(code, what);
        if (workshop.Cache?.Find(name, fingerprint) is { } known)
        {
            return known;
        }
        var files = paint();
        workshop.Cache?.Keep(name, fingerprint, files);
        return files;
    }
}
