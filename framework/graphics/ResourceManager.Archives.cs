namespace zanvo.vexa.ui;

/// <summary>Archives in records, which stay open as long as pictures are read from them.</summary>
public partial class ResourceManager
{
    private static readonly Dictionary<(int, int), JarInflater> jarCache_ = [];

    private string folderName_;

    /// <summary>The archive in a record; open until <see cref="CloseJarCache"/>.</summary>
    public static JarInflater OpenJarCache(int rsId, int rcId)
    {
        lock (jarCache_)
        {
            return jarCache_.TryGetValue((rsId, rcId), out var jar)
                ? jar
                : jarCache_[(rsId, rcId)] = new JarInflater(RecordStore.ReadRecord(rsId, rcId));
        }
    }

    /// <summary>Forgets all of them; called after every paint.</summary>
    public static void CloseJarCache()
    {
        lock (jarCache_)
        {
            jarCache_.Clear();
        }
    }

    /// <summary>What full names of pictures begin with: a folder, or a file's name without its extension.</summary>
    public void SetFolderName(string name)
    {
        int end = name?.LastIndexOf('.') is > -1 and var dot ? dot : name?.LastIndexOf('/') ?? -1;
        folderName_ = end < 0 ? name : name[..end];
    }

    public string GetFolderName() => folderName_;
}
