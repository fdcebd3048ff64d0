namespace ext.util;

/// <summary>
/// Arrays in saves: a byte that is 1 for null, the number of elements, the elements. The rows of a table are such arrays too.
/// </summary>
public static partial class Lib
{
    public static void WriteIntArray(OutputStream os, int[]? array) => WriteArray(os, array, StreamUtil.WriteInt);

    public static int[]? ReadIntArray(InputStream stream) => ReadArray(stream, StreamUtil.ReadInt);

    public static void WriteExIntArray(OutputStream os, ExInt[]? array) =>
        WriteArray(os, array, static (os, number) => StreamUtil.WriteInt(os, number.Get()));

    public static ExInt[]? ReadExIntArray(InputStream stream) => ReadArray(stream, static stream => new ExInt(StreamUtil.ReadInt(stream)));

    public static void WriteLongArray(OutputStream os, long[]? array) => WriteArray(os, array, StreamUtil.WriteLong);

    public static long[]? ReadLongArray(InputStream stream) => ReadArray(stream, StreamUtil.ReadLong);

    public static void WriteExLongArray(OutputStream os, ExLong[]? array) =>
        WriteArray(os, array, static (os, number) => StreamUtil.WriteLong(os, number.Get()));

    public static ExLong[]? ReadExLongArray(InputStream stream) => ReadArray(stream, static stream => new ExLong(StreamUtil.ReadLong(stream)));

    public static void WriteShortArray(OutputStream os, short[]? array) =>
        WriteArray(os, array, static (os, number) => StreamUtil.WriteShort(os, number));

    public static short[]? ReadShortArray(InputStream stream) => ReadArray(stream, StreamUtil.ReadShort);

    public static void WriteByteArray(OutputStream os, sbyte[]? array) =>
        WriteArray(os, array, static (os, number) => StreamUtil.WriteByte(os, number));

    public static sbyte[]? ReadByteArray(InputStream stream) => ReadArray(stream, StreamUtil.ReadByte);

    public static void WriteIntDoubleArray(OutputStream os, int[]?[]? table) => WriteArray(os, table, WriteIntArray);

    public static int[]?[]? ReadIntDoubleArray(InputStream stream) => ReadArray(stream, ReadIntArray);

    public static void WriteLongDoubleArray(OutputStream os, long[]?[]? table) => WriteArray(os, table, WriteLongArray);

    public static long[]?[]? ReadLongDoubleArray(InputStream stream) => ReadArray(stream, ReadLongArray);

    public static void WriteByteDoubleArray(OutputStream os, sbyte[]?[]? table) => WriteArray(os, table, WriteByteArray);

    public static sbyte[]?[]? ReadByteDoubleArray(InputStream stream) => ReadArray(stream, ReadByteArray);

    /// <summary>Whether reading failed since the stored bytes make no sense, not since the program is wrong.</summary>
    public static bool IsDamage(Exception e) =>
        e is IOException or InvalidDataException or ArgumentException or IndexOutOfRangeException or OverflowException or OutOfMemoryException;

    private static void WriteArray<T>(OutputStream os, T[]? array, Action<OutputStream, T> write)
    {
        StreamUtil.WriteBoolean(os, array == null);
        if (array != null)
        {
            StreamUtil.WriteInt(os, array.Length);
            foreach (var element in array)
            {
                write(os, element);
            }
        }
    }

    private static T[]? ReadArray<T>(InputStream stream, Func<InputStream, T> read)
    {
        if (StreamUtil.ReadByte(stream) != 0)
        {
            return null;
        }
        var count = StreamUtil.ReadInt(stream);
        // Grows with what really comes: a damaged count ends with the stream, not with the memory.
        var array = new T[Math.Min(count, 256)];
        for (var i = 0; i < count; i++)
        {
            if (i == array.Length)
            {
                Array.Resize(ref array, (int)Math.Min(count, i * 2L));
            }
            array[i] = read(stream);
        }
        return array;
    }
}
