namespace zanvo.vexa.io;

/// <summary>Packs single bits into bytes, the lowest bit first.</summary>
public sealed class BitArrayOutputStream
{
    private readonly ByteListOutputStream blos_ = new();
    private int buf_, len_;

    /// <summary>Appends the lowest bit of a number.</summary>
    public void Write(int b)
    {
        buf_ |= (b & 1) << len_++;
        if (len_ == 8)
        {
            Complete();
        }
    }

    /// <summary>How many bytes are full.</summary>
    public int Size() => blos_.Size();

    public int BitCount() => blos_.Size() * 8 + len_;

    /// <summary>The last byte is filled up with zeros; what is written later begins a new one.</summary>
    public byte[] ToByteArray()
    {
        Complete();
        return blos_.ToByteArray();
    }

    public byte[] ToByteArray(int index, int length, byte[] dst = null)
    {
        Complete();
        return blos_.ToByteArray(index, length, dst);
    }

    /// <summary>Forgets the full bytes; bits that wait for theirs go on waiting.</summary>
    public void Reset() => blos_.Reset();

    public void Flush()
    {
    }

    public void Close() => blos_.Close();

    private void Complete()
    {
        if (len_ > 0)
        {
            blos_.Write(buf_);
            (buf_, len_) = (0, 0);
        }
    }
}

/// <summary>Reads what <see cref="BitArrayOutputStream"/> packed.</summary>
/// <param name="offset">The byte with which it begins.</param>
public sealed class BitArrayInputStream(byte[] buf, int offset = 0)
{
    private byte[] buf_ = buf;
    private long next_ = offset * 8L;

    /// <summary>The next bit, -1 at the end.</summary>
    public int Read()
    {
        if (next_ >= buf_.Length * 8L)
        {
            return -1;
        }
        int bit = buf_[next_ / 8] >> (int)(next_ % 8) & 1;
        next_++;
        return bit;
    }

    /// <summary>Passes over some bits and answers how many there were.</summary>
    public long Skip(long n)
    {
        long skipped = Math.Clamp(buf_.Length * 8L - next_, 0, Math.Max(0, n));
        next_ += skipped;
        return skipped;
    }

    public void Close() => buf_ = null;
}
