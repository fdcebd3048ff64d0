namespace ext.util;

/// <summary>
/// Reads the fields of a text one after the other. A table row is cut at TABs; number arrays stand
/// as a count and then one field an element, string arrays inside one field as "2|ab|cd".
/// A count below 0 means no array; a column that may have none says so where it is kept.
/// </summary>
public class StringArrayStream
{
    public const string DEF_SPLIT = "\t";

    private string[]? stream_;
    private int pos_;

    public StringArrayStream(string str) : this(str, DEF_SPLIT)
    {
    }

    public StringArrayStream(string str, string split) => Init(str, split);

    public StringArrayStream(string[] stream) => SetStream(stream);

    /// <summary>The index of the next field.</summary>
    public int Position => pos_;

    private string[] Fields => stream_ ?? throw new InvalidOperationException("The text is closed.");

    public void Init(string str, string split) => SetStream(str.Length == 0 ? [] : str.Split(split));

    public void SetStream(string[]? ary)
    {
        stream_ = ary;
        pos_ = 0;
    }

    public void Close() => SetStream(null);

    public bool IsRead() => stream_ != null && pos_ < stream_.Length;

    public int Lenght() => Fields.Length;

    public string GetString() => Fields[pos_++];

    public int GetInt() => JInteger.ParseInt(GetString().Trim());

    public sbyte GetByte() => unchecked((sbyte)GetInt());

    public short GetShort() => JShort.ParseShort(GetString().Trim());

    public long GetLong() => JLong.ParseLong(GetString().Trim());

    public float GetFloat() => JFloat.ParseFloat(GetString().Trim());

    public int[] GetIntArray() => GetArray(GetInt);

    public sbyte[] GetByteArray() => GetArray(GetByte);

    public short[] GetShortArray() => GetArray(GetShort);

    public int[][] GetDoubleArray() => GetArray(GetIntArray);

    public sbyte[][] GetByteDoubleArray() => GetArray(GetByteArray);

    public short[][] GetShortDoubleArray() => GetArray(GetShortArray);

    public int[][][] GetIntTripleArray() => GetArray(GetDoubleArray);

    public string[] GetStringArray()
    {
        var parts = StringUtil.Split(GetString(), "|");
        var count = JInteger.ParseInt(parts[0]);
        return count < 0 ? null! : parts[1..(count + 1)];
    }

    /// <summary>The parts of one field, trimmed, without empty ones.</summary>
    public string[] GetSplit(string sep) => StringUtil.Split(GetString(), sep, true);

    public StringArrayStream GetStringArrayStream() => GetStringArrayStream(DEF_SPLIT);

    /// <summary>A reader over the next field alone.</summary>
    public StringArrayStream GetStringArrayStream(string split) => new(GetString(), split);

    private T[] GetArray<T>(Func<T> read)
    {
        var count = GetInt();
        if (count < 0)
        {
            return null!;
        }
        if (count > Fields.Length - pos_)
        {
            throw new IndexOutOfRangeException($"A list of {count} begins where {Fields.Length - pos_} fields are left.");
        }
        var array = new T[count];
        for (var i = 0; i < count; i++)
        {
            array[i] = read();
        }
        return array;
    }
}
