namespace zanvo.vexa.util;

/// <summary>
/// The container of every save: numbered ints, longs, texts, byte arrays and records of the same kind.
/// Fill one with defaults, then <see cref="Load"/> a stored one over it: values that are stored win,
/// surplus ones are dropped and missing ones keep their default. So old and new saves load alike.
/// </summary>
public class Property
{
    private const int SECTIONS = 5, MAX_DEPTH = 16;

    public Property[] pros;
    public int[] ints;
    public long[] lngs;
    public string[] strs;
    public byte[][] bins;

    public Property()
    {
    }

    /// <summary>Copies the arrays, each of which may be null.</summary>
    public Property(Property[] pros, int[] ints, long[] lngs, string[] strs, byte[][] bins)
    {
        this.pros = Copy(pros, pro => new Property(pro));
        this.ints = Copy(ints, value => value);
        this.lngs = Copy(lngs, value => value);
        this.strs = Copy(strs, value => value);
        this.bins = Copy(bins, bin => (byte[])bin?.Clone());
    }

    /// <summary>A copy at every depth; an empty record for null.</summary>
    public Property(Property property) : this(property?.pros, property?.ints, property?.lngs, property?.strs, property?.bins)
    {
    }

    /// <summary>Fills this record from a stored one.</summary>
    public void Load(byte[] data) => Load(data, 0);

    /// <summary>The stored form.</summary>
    public byte[] ToByteArray()
    {
        var os = new ByteArrayOutputStream();
        StreamUtil.WriteInt(os, SECTIONS);
        WriteSection(os, 0, pros, (os, pro) => StreamUtil.Write(os, pro.ToByteArray(), true));
        WriteSection(os, 1, ints, StreamUtil.WriteInt);
        WriteSection(os, 2, lngs, StreamUtil.WriteLong);
        WriteSection(os, 3, strs, StreamUtil.WriteString);
        WriteSection(os, 4, bins, (os, bin) => StreamUtil.Write(os, bin, true));
        return os.ToByteArray();
    }

    /// <summary>Empties every byte array, to free its memory after a save.</summary>
    public void DisposeBin() => Array.Fill(bins ?? [], []);

    private void Load(byte[] data, int depth)
    {
        if (depth > MAX_DEPTH)
        {
            throw new InvalidDataException("The record has too many records inside each other");
        }
        var stream = new ByteArrayInputStream(data);
        for (int n = StreamUtil.ReadInt(stream); n > 0; n--)
        {
            switch (StreamUtil.ReadInt(stream))
            {
                case 0:
                    ReadSection(stream, ref pros, 4, (stream, old) =>
                    {
                        var pro = new Property(old);
                        pro.Load(StreamUtil.Read(stream, true) ?? [], depth + 1);
                        return pro;
                    });
                    break;
                case 1: ReadSection(stream, ref ints, 4, (stream, _) => StreamUtil.ReadInt(stream)); break;
                case 2: ReadSection(stream, ref lngs, 8, (stream, _) => StreamUtil.ReadLong(stream)); break;
                case 3: ReadSection(stream, ref strs, 4, (stream, _) => StreamUtil.ReadString(stream) ?? ""); break;
                case 4: ReadSection(stream, ref bins, 4, (stream, _) => StreamUtil.Read(stream, true)); break;
                case var section: throw new InvalidDataException($"The record has an unknown section {section}");
            }
        }
    }

    /// <param name="width">The fewest bytes that an item takes.</param>
    private static void ReadSection<T>(InputStream stream, ref T[] section, int width, Func<InputStream, T, T> read)
    {
        int count = StreamUtil.ReadInt(stream);
        if (count < 0 || count > stream.Remaining / width)
        {
            throw new EOFException($"request[{count}] read[{stream.Remaining / width}]");
        }
        section ??= new T[count];
        for (int i = 0; i < count; i++)
        {
            T value = read(stream, i < section.Length ? section[i] : default);
            if (i < section.Length)
            {
                section[i] = value;
            }
        }
    }

    private static void WriteSection<T>(OutputStream os, int number, T[] section, Action<OutputStream, T> write)
    {
        StreamUtil.WriteInt(os, number);
        StreamUtil.WriteInt(os, section?.Length ?? 0);
        foreach (T value in section ?? [])
        {
            write(os, value);
        }
    }

    private static T[] Copy<T>(T[] section, Converter<T, T> copy) => section == null ? null : Array.ConvertAll(section, copy);
}
