using System.Text;

namespace zanvo.vexa.util;

/// <summary>Collects what is written; stays usable after <see cref="Close"/>.</summary>
public class ByteArrayOutputStream : OutputStream
{
    public ByteArrayOutputStream() : this(0)
    {
    }

    public ByteArrayOutputStream(int bufferSize) : base(new MemoryStream(bufferSize))
    {
    }

    private MemoryStream Buffer => (MemoryStream)Wrapped;

    public long Size() => Buffer.Length;

    public byte[] ToByteArray() => Buffer.ToArray();

    /// <summary>Without a copy in between.</summary>
    public void WriteTo(OutputStream os) => os.Write(Buffer.GetBuffer(), 0, (int)Buffer.Length);

    public override string ToString() => Encoding.UTF8.GetString(Buffer.GetBuffer(), 0, (int)Buffer.Length);

    public void Reset() => Buffer.SetLength(0);

    public override void Close()
    {
    }
}
