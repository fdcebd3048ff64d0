namespace game;

/// <summary>How often each of the maker's other titles was promoted. Without a list of titles none is.</summary>
public class LineupManager
{
    protected static LineupManager instance_ = null!;

    /// <summary>By the titles' numbers.</summary>
    protected sbyte[] showCount_ = [];

    public static LineupManager GetInstance() => instance_;

    /// <summary>Reads the counts out of the system save.</summary>
    public void Load(byte[] data)
    {
        var stream = new ByteArrayInputStream(data ?? []);
        int count = stream.Remaining == 0 ? 0 : StreamUtil.ReadShort(stream);
        showCount_ = Array.ConvertAll(StreamUtil.Read(stream, count), value => (sbyte)value);
    }

    public byte[] Write()
    {
        var os = new ByteArrayOutputStream();
        StreamUtil.WriteShort(os, showCount_.Length);
        StreamUtil.Write(os, Array.ConvertAll(showCount_, value => (byte)value));
        return os.ToByteArray();
    }
}
