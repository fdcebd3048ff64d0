using System.Collections;
using System.Globalization;

namespace zanvo.vexa.util;

/// <summary>An array with a place for each member of an enumeration.</summary>
public class EnumArray<T, U> : ICloneable, ICollection where T : struct, Enum
{
    private protected readonly U[] ary_;

    public EnumArray() => ary_ = new U[EnumArray.GetLength(typeof(T))];

    /// <summary>Copies the values as far as there are places.</summary>
    public EnumArray(U[] values) : this() => Array.Copy(values, ary_, Math.Min(values.Length, ary_.Length));

    /// <summary>Keeps the caller's own array, whatever its length.</summary>
    public EnumArray(ref U[] values) => ary_ = values;

    public int Length => ary_.Length;

    public virtual int Count => ary_.Length;

    public virtual object SyncRoot => ary_.SyncRoot;

    public virtual bool IsSynchronized => ary_.IsSynchronized;

    public U this[int index]
    {
        get => ary_[index];
        set => ary_[index] = value;
    }

    public U this[T index]
    {
        get => ary_[GetIndex(index)];
        set => ary_[GetIndex(index)] = value;
    }

    /// <summary>A plain array for the same enumeration, also of the kinds that write themselves.</summary>
    public virtual object Clone()
    {
        U[] copy = [.. ary_];
        return new EnumArray<T, U>(ref copy);
    }

    public virtual void CopyTo(Array array, int index) => ary_.CopyTo(array, index);

    public void Clear() => Array.Clear(ary_);

    public void Init(U value) => Array.Fill(ary_, value);

    public virtual IEnumerator GetEnumerator() => ary_.GetEnumerator();

    private static int GetIndex(T key) => Convert.ToInt32(key, CultureInfo.InvariantCulture);

    private protected void Write(OutputStream stream, Action<OutputStream, U> write)
    {
        StreamUtil.WriteInt(stream, ary_.Length);
        Array.ForEach(ary_, value => write(stream, value));
    }

    /// <summary>Members that were added since keep their value; those that are gone are passed over.</summary>
    private protected void Read(InputStream stream, Func<InputStream, U> read)
    {
        int count = StreamUtil.ReadInt(stream);
        for (int i = 0; i < count; i++)
        {
            U value = read(stream);
            if (i < ary_.Length)
            {
                ary_[i] = value;
            }
        }
    }
}

public class EnumInts<T> : EnumArray<T, int>, ISerializable where T : struct, Enum
{
    public EnumInts()
    {
    }

    public EnumInts(int[] values) : base(values)
    {
    }

    public EnumInts(ref int[] values) : base(ref values)
    {
    }

    public void Serialize(OutputStream stream) => Write(stream, StreamUtil.WriteInt);

    public void Deserialize(InputStream stream) => Read(stream, StreamUtil.ReadInt);
}

public class EnumStrs<T> : EnumArray<T, string>, ISerializable where T : struct, Enum
{
    public EnumStrs()
    {
    }

    public EnumStrs(string[] values) : base(values)
    {
    }

    public EnumStrs(ref string[] values) : base(ref values)
    {
    }

    /// <summary>The array itself.</summary>
    public string[] ToArray() => ary_;

    public void Serialize(OutputStream stream) => Write(stream, StreamUtil.WriteString);

    public void Deserialize(InputStream stream) => Read(stream, StreamUtil.ReadString);
}
