using Noren.Host;

namespace zanvo.vexa.io;

/// <summary>Files by name: those of the player, those in memory and, to read only, the packed ones that come with the game.</summary>
public abstract class Storage
{
    /// <summary>Files in the player's folder.</summary>
    public const int MEDIA_DATAFOLDER = 1;

    /// <summary>Files that live until the program ends.</summary>
    public const int MEDIA_HEAP = 2;

    /// <summary>The packed files that come with the game.</summary>
    public const int MEDIA_RESOURCE = 3;

    /// <summary>The records of the <see cref="RecordStore"/>.</summary>
    public const int MEDIA_RECORDSTORE = 4;

    private static readonly HeapStorage heap = new();
    private static readonly PackedStorage packed = new();

    /// <param name="module">A folder inside the player's media for a part of the program that keeps its files apart.</param>
    public static Storage Open(int media, string module = "") => media switch
    {
        MEDIA_HEAP => heap,
        MEDIA_RESOURCE => packed,
        _ => new FolderStorage(Path.Combine(GetFolder(media) ?? throw new ArgumentOutOfRangeException(nameof(media)), module ?? "")),
    };

    /// <summary>Where a medium of the player's files lies; null for the others.</summary>
    public static string GetFolder(int media) => media switch
    {
        MEDIA_DATAFOLDER => Path.Combine(Machine.System.DataFolder, "files"),
        MEDIA_RECORDSTORE => Path.Combine(Machine.System.DataFolder, "rs"),
        _ => null,
    };

    public static byte[] Read(int media, string name) => Open(media).Read(name);

    public static void Write(int media, string name, byte[] data) => Open(media).Write(name, data);

    public static bool Exists(int media, string name) => Open(media).Exists(name);

    public static void Delete(int media, string name) => Open(media).Delete(name);

    /// <summary>Deletes what a program left that was killed while it wrote. Nobody else may write at that time.</summary>
    public static void RemoveLeftovers()
    {
        foreach (var storage in (Storage[])[Open(MEDIA_DATAFOLDER), Open(MEDIA_RECORDSTORE)])
        {
            foreach (string name in storage.GetFiles().Where(name => name.EndsWith(FolderStorage.UNFINISHED)))
            {
                storage.Delete(name);
            }
        }
    }

    /// <summary>The whole file, or null when there is none.</summary>
    public abstract byte[] Read(string name);

    public abstract void Write(string name, byte[] data);

    public abstract bool Exists(string name);

    public abstract void Delete(string name);

    /// <summary>Gives a file another name, under which nothing else stays.</summary>
    public virtual void Move(string from, string to)
    {
        Write(to, Read(from));
        Delete(from);
    }

    /// <summary>The size in bytes, or -1 when there is no such file.</summary>
    public virtual long GetSize(string name) => Read(name)?.Length ?? -1;

    /// <summary>The names of all files, those in folders with their folder and a "/"; null when nobody has a list.</summary>
    public abstract string[] GetFiles();

    /// <summary>Where the player finds a file, or null.</summary>
    public virtual string GetPath(string name) => null;
}
