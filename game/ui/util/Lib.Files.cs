namespace ext.util;

/// <summary>Names of files, and lists of them.</summary>
public static partial class Lib
{
    /// <summary>What stands behind the last folder.</summary>
    public static string GetFileName(string path) => path?[(path.LastIndexOfAny(['\\', '/']) + 1)..];

    public static string GetFileNameWithoutExtension(string path) =>
        GetFileName(path) is { } name && name.LastIndexOf('.') is >= 0 and var dot ? name[..dot] : GetFileName(path);

    /// <summary>What stands before the last backslash, or null.</summary>
    public static string GetDirectoryName(string path) => path != null && path.LastIndexOf('\\') is >= 0 and var end ? path[..end] : null;

    /// <summary>Puts names into their places. A name may follow its place and a TAB; the others fill the gaps in their order.</summary>
    public static string[] AdjustIndexedFileList(string[] filelist)
    {
        var places = new SortedDictionary<int, string>();
        var others = new Queue<string>();
        foreach (string line in filelist.Where(line => !string.IsNullOrWhiteSpace(line)))
        {
            if (StringUtil.Split(line, "\t") is [var place, var name, ..])
            {
                places[JInteger.ParseInt(place)] = name;
            }
            else
            {
                others.Enqueue(line.Trim());
            }
        }
        var list = new List<string>();
        while (others.Count > 0 || places.Count > 0 && places.Keys.Last() >= list.Count)
        {
            list.Add(places.TryGetValue(list.Count, out string name) || others.TryDequeue(out name) ? name : null);
        }
        return [.. list];
    }
}
