using Noren.Host;

namespace zanvo.vexa.io;

/// <summary>
/// Files in a folder. Their names never lead out of it. A file is always whole: what is written replaces the old content
/// at once or not at all.
/// </summary>
internal sealed class FolderStorage(string folder) : Storage
{
    /// <summary>How the names of files end that are being written.</summary>
    public const string UNFINISHED = "_new";

    private static readonly Lock writing = new();

    private readonly string folder_ = Path.GetFullPath(folder);

    public override byte[] Read(string name) => Exists(name) ? Guarded(name, ReadShared) : null;

    /// <summary>
    /// Writes beside the file, makes sure that the disk has it and only then takes the old one's place:
    /// whenever the program or the machine dies, the old file or the new one is there.
    /// </summary>
    public override void Write(string name, byte[] data) => Guarded(name, path =>
    {
        // Another program may write the same file.
        string fresh = $"{path}_{Environment.ProcessId}{UNFINISHED}";
        lock (writing)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path));
            try
            {
                using (FileStream file = File.Create(fresh))
                {
                    file.Write(data);
                    file.Flush(flushToDisk: true);
                }
                Rename(fresh, path);
            }
            catch
            {
                File.Delete(fresh);
                throw;
            }
        }
        return true;
    });

    public override bool Exists(string name) => File.Exists(GetPath(name));

    public override void Delete(string name) => Guarded(name, path =>
    {
        if (File.Exists(path))
        {
            File.Delete(path);
        }
        return true;
    });

    /// <summary>This needs no room on the disk.</summary>
    public override void Move(string from, string to) => Guarded(to, path =>
    {
        Rename(GetPath(from), path);
        return true;
    });

    /// <summary>Windows lets others read a file that a spreadsheet holds open only if they don't mind that it writes.</summary>
    private static byte[] ReadShared(string path)
    {
        using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        byte[] data = new byte[file.Length];
        file.ReadExactly(data);
        return data;
    }

    private static void Rename(string from, string to)
    {
        File.Move(from, to, overwrite: true);
        FolderFlush.Do(Path.GetDirectoryName(to));
    }

    public override string GetPath(string name) => Inside(folder_, name);

    public override long GetSize(string name) => Exists(name) ? new FileInfo(GetPath(name)).Length : -1;

    public override string[] GetFiles() => !Directory.Exists(folder_) ? [] :
    [
        .. Directory.EnumerateFiles(folder_, "*", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(folder_, path).Replace('\\', '/')),
    ];

    /// <summary>The path of a name in a folder. A name that leads out of it is refused.</summary>
    public static string Inside(string folder, string name)
    {
        string root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder));
        string path = Path.GetFullPath(Path.Combine(root, name));
        return path.StartsWith(root + Path.DirectorySeparatorChar, StringComparison.Ordinal)
            ? path
            : throw new UnauthorizedAccessException($"\"{name}\" lies outside of its folder");
    }

    /// <summary>What systems answer on a disk that can only be read.</summary>
    private static bool IsReadOnly(IOException e) => e.HResult is 30 or unchecked((int)0x80070013);

    /// <summary>Tells the player what to do when the system keeps the program out of the folder.</summary>
    private T Guarded<T>(string name, Func<string, T> work)
    {
        string path = GetPath(name);
        try
        {
            return work(path);
        }
        catch (Exception e) when (e is UnauthorizedAccessException || e is IOException io && IsReadOnly(io))
        {
            throw new NotPermitException(NotPermitException.PermissionType.Storage, e.Message, e);
        }
    }
}
