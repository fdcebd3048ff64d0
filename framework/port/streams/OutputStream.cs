namespace zanvo.vexa.util;

/// <summary>A sink of bytes over a platform stream; the base of all writers.</summary>
public class OutputStream : IDisposable
{
    protected OutputStream(Stream wrapped) => Wrapped = wrapped;

    private protected Stream Wrapped { get; set; }

    public static OutputStream Wrap(Stream stream) => new(stream);

    public static implicit operator OutputStream(Stream stream) => new(stream);

    public static implicit operator Stream(OutputStream stream) => new WrappedSystemStream(stream);

    /// <summary>This stream as a platform stream.</summary>
    public Stream GetWrappedStream() => this;

    /// <summary>Writes the low 8 bits.</summary>
    public virtual void Write(int b) => Wrapped.WriteByte((byte)b);

    public virtual void Write(byte[] buf) => Write(buf, 0, buf.Length);

    public virtual void Write(byte[] buf, int off, int len) => Wrapped.Write(buf, off, len);

    public virtual void Write(ReadOnlySpan<byte> bytes) => Wrapped.Write(bytes);

    public virtual void Flush() => Wrapped.Flush();

    public virtual void Close() => Wrapped.Close();

    public virtual void Dispose()
    {
        Close();
        GC.SuppressFinalize(this);
    }
}
