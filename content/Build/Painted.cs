using System.Security.Cryptography;
using System.Text;

namespace Noren.Content;

/// <summary>
/// What takes long to paint and depends on little: it is painted anew only when the code that paints or what is painted has
/// changed, not whenever a table has.
/// </summary>
public sealed class Painted(PackCache? cache, Workshop workshop, params IReadOnlyList<string> code)
{
    private readonly Lazy<string> painter = new(() => workshop.Fingerprint(code));

    /// <param name="what">All that the painter is told.</param>
    public IReadOnlyDictionary<string, byte[]> Once(string name, string what, Func<IReadOnlyDictionary<string, byte[]>> paint)
    {
        string fingerprint = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(painter.Value + what)));
        if (cache?.Find(name, fingerprint) is { } known)
        {
            return known;
        }
        var files = paint();
        cache?.Keep(name, fingerprint, files);
        return files;
    }
}
