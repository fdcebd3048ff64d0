namespace game;

/// <summary>Maps are text files in an archive, whose list tells their names.</summary>
internal static class MapFile
{
    /// <summary>The lines of a map.</summary>
    /// <param name="record">The archive's number.</param>
    /// <param name="index">The map's place in the archive's list.</param>
    public static StringArrayStream Open(int record, int index)
    {
        var archive = new JarInflater(RecordStore.ReadRecord(1, record));
        return new(ReadLines(archive, ReadLines(archive, "list.inf")[index].Trim()));
    }

    private static string[] ReadLines(JarInflater archive, string name) =>
        StringUtil.LoadStringArray(archive, name) ?? throw new FileNotFoundException($"There is no map {name}.");
}
