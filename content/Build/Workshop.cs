using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Noren.Content;

/// <summary>Where the sources lie.</summary>
/// <param name="Folder">The folder content/ of the repository.</param>
public sealed record Workshop(string Folder)
{
    /// <summary>Looks for the repository from the working folder and from the program upwards.</summary>
    public static Workshop Find()
    {
        foreach (string start in (string[])[Environment.CurrentDirectory, AppContext.BaseDirectory])
        {
            for (var folder = new DirectoryInfo(start); folder != null; folder = folder.Parent)
            {
                if (File.Exists(Path.Combine(folder.FullName, "content", "content.csproj")))
                {
                    return new Workshop(Path.Combine(folder.FullName, "content"));
                }
            }
        }
        throw new DirectoryNotFoundException("The folder content/ of the repository isn't above the working folder.");
    }

    /// <summary>What was painted before; null where nothing is kept.</summary>
    public PackCache? Cache { get; init; }

    /// <summary>Somebody waits for the game's window: what a new game's first minutes don't need is put off.</summary>
    public bool IsForOpening { get; init; }

    /// <summary>Changes with the content of any of the sources, and with what else is told.</summary>
    public string Fingerprint(IEnumerable<string> sources, string more = "")
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(Encoding.UTF8.GetBytes(more));
        foreach (string file in sources.SelectMany(FilesOf))
        {
            hash.AppendData(Encoding.UTF8.GetBytes(Path.GetRelativePath(Folder, file)));
            hash.AppendData(known.GetOrAdd(file, path => SHA256.HashData(File.ReadAllBytes(path))));
        }
        return Convert.ToHexString(hash.GetHashAndReset());
    }

    /// <summary>Most steps share their sources.</summary>
    private readonly ConcurrentDictionary<string, byte[]> known = [];

    public string PathOf(string source) => Path.Combine(Folder, source);

    /// <summary>All files of a source but those that a build has made, in an order that is the same everywhere.</summary>
    public IEnumerable<string> FilesOf(string source)
    {
        string path = PathOf(source);
        return Directory.Exists(path) ? Directory.EnumerateFiles(path, "*", SearchOption.AllDirectories).Where(file => !IsBuilt(Path.GetRelativePath(path, file))).Order(StringComparer.Ordinal) : [path];
    }

    private static bool IsBuilt(string file) => file.Split('/', '\\')[0] is "bin" or "obj";
}
