using System.Buffers.Binary;
using System.Text;

namespace zanvo.vexa.util;

/// <summary>
/// Reads and writes single values, highest byte first: the alphabet of every save, archive and message.
/// A stream that ends inside a value raises an <see cref="EOFException"/>.
/// </summary>
public static partial class StreamUtil
{
    private const int PIECE = 0x10000;

    [ThreadStatic]
    private static byte[] number_;

    private static byte[] Number => number_ ??= new byte[8];

    /// <summary>Exactly that many bytes; null for a size of -1.</summary>
    public static byte[] Read(InputStream stream, int size)
    {
        if (size == -1)
        {
            return null;
        }
        ArgumentOutOfRangeException.ThrowIfNegative(size);
        // The size may come from damaged data: take no more memory than the stream can fill.
        var data = new byte[Math.Min(size, stream.Remaining < 0 ? PIECE : stream.Remaining)];
        int filled = 0;
        while (filled < size)
        {
            if (filled == data.Length)
            {
                Array.Resize(ref data, (int)Math.Min(size, Math.Max(PIECE, 2L * filled)));
            }
            filled += ReadSome(stream, data, filled, data.Length - filled, size);
        }
        return data;
    }

    /// <summary>The rest of the stream.</summary>
    public static byte[] Read(InputStream stream)
    {
        var data = new MemoryStream((int)Math.Clamp(stream.Remaining, 0, Array.MaxLength));
        ((Stream)stream).CopyTo(data);
        return data.Capacity == data.Length ? data.GetBuffer() : data.ToArray();
    }

    /// <summary>With <paramref name="size"/> the bytes behind their length, null for -1; without it the rest of the stream.</summary>
    public static byte[] Read(InputStream stream, bool size) => size ? Read(stream, ReadInt(stream)) : Read(stream);

    public static void Write(OutputStream os, byte[] data) => os.Write(data);

    /// <summary>Writes the bytes, with <paramref name="size"/> behind their length, which is -1 for null.</summary>
    public static void Write(OutputStream os, byte[] data, bool size)
    {
        if (size)
        {
            WriteInt(os, data?.Length ?? -1);
        }
        os.Write(data ?? []);
    }

    public static sbyte ReadByte(InputStream stream) => (sbyte)Next(stream, 1)[0];

    public static byte ReadUnsignedByte(InputStream stream) => Next(stream, 1)[0];

    /// <summary>True for 1 and for nothing else.</summary>
    public static bool ReadBoolean(InputStream stream) => Next(stream, 1)[0] == 1;

    public static short ReadShort(InputStream stream) => BinaryPrimitives.ReadInt16BigEndian(Next(stream, 2));

    public static ushort ReadUnsignedShort(InputStream stream) => BinaryPrimitives.ReadUInt16BigEndian(Next(stream, 2));

    public static int ReadInt(InputStream stream) => BinaryPrimitives.ReadInt32BigEndian(Next(stream, 4));

    public static long ReadLong(InputStream stream) => BinaryPrimitives.ReadInt64BigEndian(Next(stream, 8));

    public static short ReadShortLE(InputStream stream) => BinaryPrimitives.ReadInt16LittleEndian(Next(stream, 2));

    public static int ReadIntLE(InputStream stream) => BinaryPrimitives.ReadInt32LittleEndian(Next(stream, 4));

    public static long ReadLongLE(InputStream stream) => BinaryPrimitives.ReadInt64LittleEndian(Next(stream, 8));

    public static uint ReadUnsignedInt(InputStream stream) => BinaryPrimitives.ReadUInt32BigEndian(Next(stream, 4));

    public static ulong ReadUnsignedLong(InputStream stream) => BinaryPrimitives.ReadUInt64BigEndian(Next(stream, 8));

    public static float ReadFloat(InputStream stream) => BinaryPrimitives.ReadSingleBigEndian(Next(stream, 4));

    public static double ReadDouble(InputStream stream) => BinaryPrimitives.ReadDoubleBigEndian(Next(stream, 8));

    public static FixedFloat ReadFixedFloat(InputStream stream) => new() { Value = ReadLong(stream) };

    /// <summary>A text behind its length in bytes; null for a length of -1.</summary>
    public static string ReadString(InputStream stream) =>
        Read(stream, true) is { } bytes ? StringUtil.GetString(bytes) : null;

    /// <summary>Writes the low 8 bits.</summary>
    public static void WriteByte(OutputStream os, int v) => os.Write(v);

    public static void WriteBoolean(OutputStream os, bool v) => os.Write(v ? 1 : 0);

    /// <summary>Writes the low 16 bits.</summary>
    public static void WriteShort(OutputStream os, int v)
    {
        Span<byte> number = stackalloc byte[sizeof(short)];
        BinaryPrimitives.WriteInt16BigEndian(number, (short)v);
        os.Write(number);
    }

    public static void WriteInt(OutputStream os, int v)
    {
        Span<byte> number = stackalloc byte[sizeof(int)];
        BinaryPrimitives.WriteInt32BigEndian(number, v);
        os.Write(number);
    }

    public static void WriteLong(OutputStream os, long v)
    {
        Span<byte> number = stackalloc byte[sizeof(long)];
        BinaryPrimitives.WriteInt64BigEndian(number, v);
        os.Write(number);
    }

    public static void WriteFloat(OutputStream os, float v) => WriteInt(os, BitConverter.SingleToInt32Bits(v));

    public static void WriteDouble(OutputStream os, double v) => WriteLong(os, BitConverter.DoubleToInt64Bits(v));

    public static void WriteFixedFloat(OutputStream os, FixedFloat v) => WriteLong(os, v.Value);

    /// <summary>Writes a text in UTF-8 behind its length in bytes, which is -1 for null.</summary>
    public static void WriteString(OutputStream os, string text) =>
        Write(os, text == null ? null : Encoding.UTF8.GetBytes(text), true);

    /// <summary>The next bytes, in a buffer that the next number overwrites.</summary>
    private static byte[] Next(InputStream stream, int width)
    {
        byte[] data = Number;
        for (int filled = 0; filled < width;)
        {
            filled += ReadSome(stream, data, filled, width - filled, width);
        }
        return data;
    }

    private static int ReadSome(InputStream stream, byte[] data, int filled, int len, int wanted)
    {
        int count = stream.Read(data, filled, len);
        return count > 0 ? count : throw new EOFException($"request[{wanted}] read[{filled}]");
    }
}
