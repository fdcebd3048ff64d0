namespace zanvo.vexa.io;

/// <summary>Collects bytes in small pieces, so that growing never moves what was written, and hands out any part of them.</summary>
public class ByteListOutputStream : OutputStream
{
    public const int BUFFER_SIZE = 256;

    private List<byte[]> list_;
    private int count_;

    public ByteListOutputStream() : this(BUFFER_SIZE)
    {
    }

    /// <param name="size">How many bytes are expected.</param>
    public ByteListOutputStream(int size) : base(null)
    {
        list_ = new((size + BUFFER_SIZE - 1) / BUFFER_SIZE);
        for (int i = 0; i < list_.Capacity; i++)
        {
            list_.Add(new byte[BUFFER_SIZE]);
        }
    }

    public int Size() => count_;

    public override void Write(int b)
    {
        Chunk()[count_ % BUFFER_SIZE] = (byte)b;
        count_++;
    }

    public override void Write(byte[] buf, int off, int len) => Write(buf.AsSpan(off, len));

    public override void Write(ReadOnlySpan<byte> bytes)
    {
        while (bytes.Length > 0)
        {
            int at = count_ % BUFFER_SIZE, part = Math.Min(bytes.Length, BUFFER_SIZE - at);
            bytes[..part].CopyTo(Chunk().AsSpan(at));
            count_ += part;
            bytes = bytes[part..];
        }
    }

    public byte[] ToByteArray() => ToByteArray(0, count_);

    /// <param name="dst">Takes the bytes from its start; null for a new array.</param>
    public byte[] ToByteArray(int index, int length, byte[] dst = null)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(index + length, count_);
        dst ??= new byte[length];
        for (int done = 0; done < length;)
        {
            int at = (index + done) % BUFFER_SIZE, part = Math.Min(length - done, BUFFER_SIZE - at);
            Array.Copy(list_[(index + done) / BUFFER_SIZE], at, dst, done, part);
            done += part;
        }
        return dst;
    }

    /// <summary>Forgets what was written, and all memory but the first piece.</summary>
    public void Reset()
    {
        list_.RemoveRange(Math.Min(1, list_.Count), Math.Max(0, list_.Count - 1));
        count_ = 0;
    }

    public override void Flush()
    {
    }

    /// <summary>Nothing can be written or read afterwards.</summary>
    public override void Close() => (list_, count_) = (null, 0);

    /// <summary>The piece that takes the next byte.</summary>
    private byte[] Chunk()
    {
        if (count_ == list_.Count * BUFFER_SIZE)
        {
            list_.Add(new byte[BUFFER_SIZE]);
        }
        return list_[count_ / BUFFER_SIZE];
    }
}
