using System.Buffers.Binary;
using System.Text;

namespace zanvo.vexa.util;

/// <summary>Collects what is written; stays usable after <see cref="Close"/>. Each press packs a whole game into some of them, number by number.</summary>
public class ByteArrayOutputStream : OutputStream
{
    private const int SIZE_MIN = 256;

    private byte[] bytes_;
    private int size_;

    public ByteArrayOutputStream() : this(0)
    {
    }

    public ByteArrayOutputStream(int bufferSize) : base(Stream.Null) => bytes_ = new byte[bufferSize];

    public long Size() => size_;

    public byte[] ToByteArray() => bytes_[..size_];

    public override string ToString() => Encoding.UTF8.GetString(bytes_, 0, size_);

    public void Reset() => size_ = 0;

    /// <summary>Writes a part behind its length, as <see cref="StreamUtil.Write(OutputStream, byte[], bool)"/> does.</summary>
    public void WritePart<T>(T part, Action<T, OutputStream> write)
    {
        StreamUtil.WriteInt(this, 0);
        int start = size_;
        write(part, this);
        BinaryPrimitives.WriteInt32BigEndian(bytes_.AsSpan(start - sizeof(int)), size_ - start);
    }

    public override void Write(int b) => Grow(1)[0] = (byte)b;

    public override void Write(byte[] buf, int off, int len) => Write(buf.AsSpan(off, len));

    public override void Write(ReadOnlySpan<byte> bytes) => bytes.CopyTo(Grow(bytes.Length));

    public override void Close()
    {
    }

    /// <summary>Room for so many bytes more.</summary>
    private Span<byte> Grow(int length)
    {
        int start = size_, end = checked(start + length);
        if (end > bytes_.Length)
        {
            Array.Resize(ref bytes_, Math.Max(end, (int)Math.Clamp(2L * bytes_.Length, SIZE_MIN, Array.MaxLength)));
        }
        size_ = end;
        return bytes_.AsSpan(start, length);
    }
}
