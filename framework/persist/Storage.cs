using Noren.Host;

namespace zanvo.vexa.io;

/// <summary>
/// The player's files and, to read only, the packed ones. Names are relative to the medium's folder and never lead out of it.
/// A file is always whole: what is written replaces the old content at once or not at all.
/// </summary>
public sealed class Storage
{
    /// <summary>Files in the player's folder.</summary>
    public const int MEDIA_DATAFOLDER = 1;

    /// <summary>The packed files that come with the game.</summary>
    public const int MEDIA_RESOURCE = 3;

    /// <summary>The records of the <see cref="RecordStore"/>.</summary>
    public const int MEDIA_RECORDSTORE = 4;

    private static readonly Lock writing = new();

    /// <summary>Null for the packed files.</summary>
    private readonly string folder_;

    private Storage(string folder) => folder_ = folder;

    /// <param name="module">A folder inside the medium for a part of the program that keeps its files apart.</param>
    public static Storage Open(int media, string module = "") => media switch
    {
        MEDIA_DATAFOLDER => new(Folder("files", module)),
        MEDIA_RESOURCE => new(null),
        MEDIA_RECORDSTORE => new(Folder("rs", module)),
        _ => throw new ArgumentOutOfRangeException(nameof(media)),
    };

    public static byte[] Read(int media, string name) => Open(media).Read(name);

    public static void Write(int media, string name, byte[] data) => Open(media).Write(name, data);

    public static bool Exists(int media, string name) => Open(media).Exists(name);

    public static void Delete(int media, string name) => Open(media).Delete(name);

    /// <summary>The whole file, or null when there is none.</summary>
    public byte[] Read(string name) =>
        folder_ == null ? AssetReader.GetData(name) : Exists(name) ? File.ReadAllBytes(PathOf(name)) : null;

    /// <summary>
    /// Writes beside the file, makes sure that the disk has it and only then takes the old one's place:
    /// whenever the program or the machine dies, the old file or the new one is there.
    /// </summary>
    public void Write(string name, byte[] data)
    {
        string path = PathOf(name);
        string fresh = path + "_new";
        lock (writing)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path));
            using (FileStream file = File.Create(fresh))
            {
                file.Write(data);
                file.Flush(flushToDisk: true);
            }
            File.Move(fresh, path, overwrite: true);
        }
    }

    public bool Exists(string name) => folder_ == null ? AssetReader.Exist(name) : File.Exists(PathOf(name));

    public void Delete(string name)
    {
        if (Exists(name))
        {
            File.Delete(PathOf(name));
        }
    }

    /// <summary>Where the player finds a file.</summary>
    public string GetPath(string name) => PathOf(name);

    /// <summary>The size in bytes, or -1 when there is no such file.</summary>
    public long GetSize(string name) => Exists(name) ? new FileInfo(PathOf(name)).Length : -1;

    /// <summary>The names of all files, those in folders with their folder and a "/".</summary>
    public string[] GetFiles() => !Directory.Exists(folder_) ? [] :
    [
        .. Directory.EnumerateFiles(folder_, "*", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(folder_, path).Replace('\\', '/')),
    ];

    private static string Folder(string medium, string module) =>
        Path.GetFullPath(Path.Combine(Machine.System.DataFolder, medium, module ?? ""));

    private string PathOf(string name) =>
        folder_ != null ? Inside(folder_, name) : throw new NotSupportedException("The packed files can only be read");

    /// <summary>The path of a name in a folder. A name that leads out of it is refused.</summary>
    internal static string Inside(string folder, string name)
    {
        string root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder));
        string path = Path.GetFullPath(Path.Combine(root, name));
        return path.StartsWith(root + Path.DirectorySeparatorChar, StringComparison.Ordinal)
            ? path
            : throw new UnauthorizedAccessException($"\"{name}\" lies outside of its folder");
    }
}
