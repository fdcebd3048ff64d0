using System.Buffers.Binary;
using System.Text;

namespace zanvo.vexa.util;

/// <summary>Reads typed values, highest byte first, from another stream.</summary>
public class DataInputStream(InputStream stream) : InputStream(stream)
{
    private readonly byte[] buffer_ = new byte[8];

    public bool ReadBoolean() => ReadUnsignedByte() != 0;

    public sbyte ReadByte() => (sbyte)ReadUnsignedByte();

    public int ReadUnsignedByte() => Next(1)[0];

    public char ReadChar() => (char)ReadUnsignedShort();

    public short ReadShort() => BinaryPrimitives.ReadInt16BigEndian(Next(2));

    public int ReadUnsignedShort() => BinaryPrimitives.ReadUInt16BigEndian(Next(2));

    public int ReadInt() => BinaryPrimitives.ReadInt32BigEndian(Next(4));

    public int ReadIntLE() => BinaryPrimitives.ReadInt32LittleEndian(Next(4));

    public long ReadLong() => BinaryPrimitives.ReadInt64BigEndian(Next(8));

    /// <summary>Bytes missing at the end of the stream read as zero, here and in <see cref="ReadDouble"/>.</summary>
    public float ReadFloat() => BinaryPrimitives.ReadSingleBigEndian(NextOrZero(4));

    public double ReadDouble() => BinaryPrimitives.ReadDoubleBigEndian(NextOrZero(8));

    /// <summary>A text behind its 16-bit length in bytes; what the stream no longer holds reads as zero.</summary>
    public string ReadUTF()
    {
        var bytes = new byte[ReadUnsignedShort()];
        ReadFully(bytes);
        return Encoding.UTF8.GetString(bytes);
    }

    public int SkipBytes(int n) => (int)Skip(n);

    public void ReadFully(byte[] b) => ReadFully(b, 0, b.Length);

    /// <summary>Reads until the range is filled or the stream ends, however small the pieces in which it comes.</summary>
    public void ReadFully(byte[] b, int off, int len) => Fill(b, off, len);

    private int Fill(byte[] b, int off, int len)
    {
        int filled = 0;
        for (int count = 0; filled < len && count >= 0; filled += Math.Max(count, 0))
        {
            count = Read(b, off + filled, len - filled);
        }
        return filled;
    }

    private byte[] Next(int len) => Fill(buffer_, 0, len) == len ? buffer_ : throw new EndOfStreamException();

    private byte[] NextOrZero(int len)
    {
        Array.Clear(buffer_);
        Fill(buffer_, 0, len);
        return buffer_;
    }
}
