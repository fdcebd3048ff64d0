namespace zanvo.vexa.util;

/// <summary>Reads from an array, which is not copied.</summary>
public class ByteArrayInputStream : InputStream
{
    public ByteArrayInputStream(byte[] data) : this(data, 0, data.Length)
    {
    }

    public ByteArrayInputStream(byte[] data, int off, int len) : base(new MemoryStream(data, off, len, writable: false))
    {
    }

    public override int Available() => (int)Remaining;
}
