using System.Buffers.Binary;
using System.Text;

namespace zanvo.vexa.util;

/// <summary>Writes typed values, highest byte first, to another stream.</summary>
public class DataOutputStream(OutputStream stream) : OutputStream(stream)
{
    private readonly byte[] buffer_ = new byte[8];

    public void WriteBoolean(bool v) => Write(v ? 1 : 0);

    public void WriteByte(int v) => Write(v);

    public void WriteChar(int v) => WriteShort(v);

    public void WriteUnsignedShort(int v) => WriteShort(v);

    /// <summary>Writes the low 16 bits.</summary>
    public void WriteShort(int v)
    {
        BinaryPrimitives.WriteInt16BigEndian(buffer_, (short)v);
        Write(buffer_, 0, 2);
    }

    public void WriteInt(int v)
    {
        BinaryPrimitives.WriteInt32BigEndian(buffer_, v);
        Write(buffer_, 0, 4);
    }

    public void WriteLong(long v)
    {
        BinaryPrimitives.WriteInt64BigEndian(buffer_, v);
        Write(buffer_, 0, 8);
    }

    public void WriteFloat(float v) => WriteInt(BitConverter.SingleToInt32Bits(v));

    public void WriteDouble(double v) => WriteLong(BitConverter.DoubleToInt64Bits(v));

    /// <summary>Writes the text behind its 16-bit length in bytes; one that is too long for that is refused.</summary>
    public void WriteUTF(string text)
    {
        byte[] bytes = Encoding.UTF8.GetBytes(text);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(bytes.Length, ushort.MaxValue);
        WriteShort(bytes.Length);
        Write(bytes);
    }
}
