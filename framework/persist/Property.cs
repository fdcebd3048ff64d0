namespace zanvo.vexa.util;

/// <summary>
/// The container of every save: numbered ints, longs, texts, byte arrays and records of the same kind.
/// Fill one with defaults, then <see cref="Load"/> a stored one over it: values that are stored win,
/// surplus ones are dropped and missing ones keep their default. So old and new saves load alike.
/// </summary>
public class Property
{
    /// <summary>The sections in the order in which they are stored.</summary>
    public const int TYPE_PRO = 0, TYPE_INT = 1, TYPE_LNG = 2, TYPE_STR = 3, TYPE_BIN = 4, TYPE_END = 5;

    private const int MAX_DEPTH = 16;

    private static readonly string[] TAGS = ["pro", "int", "lng", "str", "bin"];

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

    /// <summary>The short name of a section, or null.</summary>
    public static string GetTypeTag(int type) => type is >= 0 and < TYPE_END ? TAGS[type] : null;

    /// <summary>How much a section holds.</summary>
    public int Size(int type) => type switch
    {
        TYPE_PRO => pros?.Length ?? 0,
        TYPE_INT => ints?.Length ?? 0,
        TYPE_LNG => lngs?.Length ?? 0,
        TYPE_STR => strs?.Length ?? 0,
        TYPE_BIN => bins?.Length ?? 0,
        _ => 0,
    };

    /// <summary>A copy at every depth.</summary>
    public Property ToProperty() => new(this);

    /// <summary>Fills this record from a stored one.</summary>
    public void Load(byte[] data) => Load(data, 0);

    /// <summary>The stored form.</summary>
    public byte[] ToByteArray()
    {
        var os = new ByteArrayOutputStream();
        Write(os);
        return os.ToByteArray();
    }

    /// <summary>Writes the stored form.</summary>
    public void Write(OutputStream os)
    {
        StreamUtil.WriteInt(os, TYPE_END);
        WriteSection(os, TYPE_PRO, pros, (os, pro) => StreamUtil.Write(os, pro.ToByteArray(), true));
        WriteSection(os, TYPE_INT, ints, StreamUtil.WriteInt);
        WriteSection(os, TYPE_LNG, lngs, StreamUtil.WriteLong);
        WriteSection(os, TYPE_STR, strs, StreamUtil.WriteString);
        WriteSection(os, TYPE_BIN, bins, (os, bin) => StreamUtil.Write(os, bin, true));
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
                case TYPE_PRO:
                    ReadSection(stream, ref pros, 4, (stream, old) =>
                    {
                        var pro = new Property(old);
                        pro.Load(StreamUtil.Read(stream, true) ?? [], depth + 1);
                        return pro;
                    });
                    break;
                case TYPE_INT: ReadSection(stream, ref ints, 4, (stream, _) => StreamUtil.ReadInt(stream)); break;
                case TYPE_LNG: ReadSection(stream, ref lngs, 8, (stream, _) => StreamUtil.ReadLong(stream)); break;
                case TYPE_STR: ReadSection(stream, ref strs, 4, (stream, _) => StreamUtil.ReadString(stream) ?? ""); break;
                case TYPE_BIN: ReadSection(stream, ref bins, 4, (stream, _) => StreamUtil.Read(stream, true)); break;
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
