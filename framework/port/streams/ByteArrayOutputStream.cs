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

    public override string ToString() => Encoding.UTF8.GetString(Buffer.GetBuffer(), 0, (int)Buffer.Length);

    public void Reset() => Buffer.SetLength(0);

    /// <summary>Writes a part behind its length, as <see cref="StreamUtil.Write(OutputStream, byte[], bool)"/> does.</summary>
    public void WritePart<T>(T part, Action<T, OutputStream> write)
    {
        long head = Buffer.Position;
        StreamUtil.WriteInt(this, 0);
        long start = Buffer.Position;
        write(part, this);
        long end = Buffer.Position;
        Buffer.Position = head;
        StreamUtil.WriteInt(this, (int)(end - start));
        Buffer.Position = end;
    }

    public override void Close()
    {
    }
}
