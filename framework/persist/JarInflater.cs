using System.Buffers.Binary;

namespace zanvo.vexa.util;

/// <summary>
/// Reads an archive: many named files in one. Letter case doesn't matter in names,
/// and ".gif" and ".mld" find ".png" and ".ogg".
/// </summary>
public sealed class JarInflater
{
    private const int HEAD_OF_FILE = 13, COMPRESSED = 1;

    private readonly Dictionary<string, ArraySegment<byte>> files_ = [];

    /// <summary>Some files have variants for finer or coarser screens.</summary>
    private readonly bool byDensity_;

    /// <summary>The folder, when the files lie loose in one.</summary>
    private readonly string directory_;

    /// <summary>Reads an archive that the <see cref="JarDeflater"/> wrote. The array belongs to it from now on.</summary>
    public JarInflater(byte[] data)
    {
        var stream = new ByteArrayInputStream(data);
        StreamUtil.ReadInt(stream);
        int size = StreamUtil.ReadInt(stream);
        int count = StreamUtil.ReadInt(stream);
        Check(count >= 0 && count <= stream.Remaining / HEAD_OF_FILE);
        string[] names = Table(count, () => JString.New(StreamUtil.Read(stream, true) ?? []));
        int[] offsets = Table(count, () => StreamUtil.ReadInt(stream));
        int[] sizes = Table(count, () => StreamUtil.ReadInt(stream));
        sbyte[] flags = Table(count, () => StreamUtil.ReadByte(stream));
        Check(size >= 0 && size <= stream.Remaining);
        var contents = new ArraySegment<byte>(data, (int)stream.Position, size);
        for (int i = 0; i < count; i++)
        {
            Check((flags[i] & COMPRESSED) == 0 || sizes[i] == 0);
            files_[names[i].ToLowerInvariant()] = Content(contents, offsets[i]);
        }
        byDensity_ = files_.Keys.Any(AssetReader.IsForDensity);
    }

    /// <summary>The loose packed files of a folder, as if they were an archive.</summary>
    public JarInflater(string directory) => directory_ = directory.TrimEnd('/') + "/";

    /// <summary>Whether texts come in the language of the player's pack.</summary>
    public bool UseLanguagePack { get; set; } = true;

    public bool Exist(string name) => directory_ == null ? Find(name) != null : AssetReader.Exist(Loose(name));

    /// <summary>The file's content, or null when there is none.</summary>
    public byte[] GetData(string name) =>
        (directory_ == null ? Find(name)?.ToArray() : AssetReader.GetData(Loose(name))) is { } data
            ? UseLanguagePack ? Language.ConvertLanguagePack(name, data) : data : null;

    /// <summary>The file's content in an archive, whatever variants of it there are for languages; null when there is none.</summary>
    public byte[] GetPlainData(string name) =>
        files_.TryGetValue(AssetReader.ConvertExtension(name).ToLowerInvariant(), out var file) ? file.ToArray() : null;

    /// <summary>A stream over the file, or null when there is none.</summary>
    public InputStream GetInputStream(string name) => GetData(name) is { } data ? new ByteArrayInputStream(data) : null;

    /// <summary>The file's size in bytes, or -1 when there is none.</summary>
    public int GetSize(string name) => (directory_ == null ? Find(name)?.Count : GetData(name)?.Length) ?? -1;

    /// <summary>The names of all files in lower case; null for a folder.</summary>
    public string[] GetFiles() => directory_ == null ? [.. files_.Keys] : null;

    private ArraySegment<byte>? Find(string name)
    {
        foreach (string variant in AssetReader.Variants(name, byDensity_))
        {
            if (files_.TryGetValue(variant.ToLowerInvariant(), out var file))
            {
                return file;
            }
        }
        return null;
    }

    /// <summary>Lists lie in folders as plain texts.</summary>
    private string Loose(string name) =>
        directory_ + (Path.GetExtension(name).ToLowerInvariant() is ".inf" or ".ini" ? Path.ChangeExtension(name, ".txt") : name);

    private static ArraySegment<byte> Content(ArraySegment<byte> contents, int offset)
    {
        Check(offset >= 0 && offset <= contents.Count - 4);
        int length = BinaryPrimitives.ReadInt32BigEndian(contents[offset..]);
        Check(length >= 0 && length <= contents.Count - 4 - offset);
        return contents.Slice(offset + 4, length);
    }

    private static T[] Table<T>(int count, Func<T> read)
    {
        var table = new T[count];
        for (int i = 0; i < count; i++)
        {
            table[i] = read();
        }
        return table;
    }

    private static void Check(bool whole)
    {
        if (!whole)
        {
            throw new InvalidDataException("Jarファイルが破損しています");
        }
    }
}
