namespace zanvo.vexa.util;

/// <summary>
/// Builds an archive for the <see cref="JarInflater"/>. Behind a head of three numbers (0, the length of the contents,
/// how many files) lie all names, all places in the contents, all sizes and a zero byte for each file; then the contents,
/// each behind its length.
/// </summary>
public sealed class JarDeflater
{
    private readonly List<(string Name, byte[] Data)> files_ = [];

    /// <param name="name">With "/" between folders; letter case won't matter.</param>
    public void Add(string name, byte[] data) => files_.Add((name, data));

    public byte[] ToByteArray()
    {
        var os = new ByteArrayOutputStream();
        StreamUtil.WriteInt(os, 0);
        StreamUtil.WriteInt(os, files_.Sum(file => 4 + file.Data.Length));
        StreamUtil.WriteInt(os, files_.Count);
        files_.ForEach(file => StreamUtil.WriteString(os, file.Name));
        int offset = 0;
        foreach (var (_, data) in files_)
        {
            StreamUtil.WriteInt(os, offset);
            offset += 4 + data.Length;
        }
        files_.ForEach(file => StreamUtil.WriteInt(os, file.Data.Length));
        files_.ForEach(_ => StreamUtil.WriteByte(os, 0));
        files_.ForEach(file => StreamUtil.Write(os, file.Data, true));
        return os.ToByteArray();
    }
}
