namespace zanvo.vexa.util;

/// <summary>A source of bytes over a platform stream; the base of all readers.</summary>
public class InputStream : IDisposable
{
    private readonly Stack<int> versionStack_ = [];
    private long mark;

    protected InputStream(Stream wrapped) => Wrapped = wrapped;

    /// <summary>The data version that is being read, for readers that know several.</summary>
    public int Version { get; set; }

    public long Position
    {
        get => Wrapped.Position;
        set => Wrapped.Position = value;
    }

    /// <summary>The number of bytes still to come, -1 when nobody knows. Check lengths found in the data against it.</summary>
    public long Remaining => Wrapped.CanSeek ? Wrapped.Length - Wrapped.Position : -1;

    private Stream Wrapped { get; }

    public static InputStream Wrap(Stream stream) => new(stream);

    public static implicit operator InputStream(Stream stream) => new(stream);

    public static implicit operator Stream(InputStream stream) => new WrappedSystemStream(stream);

    /// <summary>This stream as a platform stream.</summary>
    public Stream GetWrappedStream() => this;

    /// <summary>How many bytes can be read at once; 0 when the stream can't tell.</summary>
    public virtual int Available() => (Wrapped as WrappedSystemStream)?.InputStream.Available() ?? 0;

    /// <summary>The next byte, or -1 at the end.</summary>
    public virtual int Read() => Wrapped.ReadByte();

    public virtual int Read(byte[] buf) => Read(buf, 0, buf.Length);

    /// <summary>Reads up to <paramref name="len"/> bytes; answers their number, or -1 when none came.</summary>
    public virtual int Read(byte[] buf, int off, int len)
    {
        int count = Wrapped.Read(buf, off, len);
        return count > 0 ? count : -1;
    }

    public virtual long Skip(long n)
    {
        long skipped = 0;
        while (skipped < n && Read() >= 0)
        {
            skipped++;
        }
        return skipped;
    }

    public virtual bool MarkSupported() => Wrapped.CanSeek;

    public bool CanSeek() => Wrapped.CanSeek;

    /// <summary>Remembers this position for <see cref="Reset"/>, however far the reading goes.</summary>
    public virtual void Mark(int readlimit) => mark = Wrapped.Position;

    public virtual void Reset() => Wrapped.Position = mark;

    public virtual void Close() => Wrapped.Close();

    public virtual void Dispose()
    {
        Close();
        GC.SuppressFinalize(this);
    }

    public void PushVersion(int version)
    {
        versionStack_.Push(version);
        Version = version;
    }

    public void PopVersion()
    {
        if (versionStack_.TryPop(out _))
        {
            Version = versionStack_.TryPeek(out int version) ? version : 0;
        }
    }
}
