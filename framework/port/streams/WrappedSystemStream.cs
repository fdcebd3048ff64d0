/*
 * Adapts an InputStream or an OutputStream to the platform's Stream, which is what their implicit
 * conversions to Stream return. Each constructor sets one of the two, and the null one decides
 * what CanRead, CanWrite and CanSeek answer. Only a seekable input can be repositioned or has a
 * Length.
 */
namespace zanvo.vexa.util;

/// <summary>Presents a stream of the game as a platform stream.</summary>
public sealed class WrappedSystemStream : Stream
{
    /// <summary>
    /// Bytes moved through this wrapper, reported as Position when the wrapped stream can't seek.
    /// </summary>
    private long position;

    public WrappedSystemStream(InputStream input) => InputStream = input;

    public WrappedSystemStream(OutputStream output) => OutputStream = output;

    public InputStream InputStream { get; }

    public OutputStream OutputStream { get; }

    public override bool CanRead => InputStream != null;

    public override bool CanWrite => OutputStream != null;

    public override bool CanSeek => InputStream?.CanSeek() == true;

    public override long Length => CanSeek ? InputStream.Position + InputStream.Remaining : throw new NotSupportedException();

    public override long Position
    {
        get => CanSeek ? InputStream.Position : position;
        set => (CanSeek ? InputStream : throw new NotSupportedException()).Position = value;
    }

    public override int Read(byte[] buffer, int offset, int count)
    {
        // The end of the input arrives as -1, but a platform stream signals it with 0.
        int read = Math.Max(InputStream.Read(buffer, offset, count), 0);
        position += read;
        return read;
    }

    public override int ReadByte()
    {
        int value = InputStream.Read();
        position += value < 0 ? 0 : 1;
        return value;
    }

    public override void Write(byte[] buffer, int offset, int count)
    {
        OutputStream.Write(buffer, offset, count);
        position += count;
    }

    public override void WriteByte(byte value)
    {
        OutputStream.Write(value);
        position++;
    }

    public override void Flush() => OutputStream?.Flush();

    /// <summary>
    /// The switch binds tighter than the plus: with a Length of 100, an offset of -10 from the end
    /// sets Position to 90.
    /// </summary>
    public override long Seek(long offset, SeekOrigin origin) => Position = offset + origin switch
    {
        SeekOrigin.Begin => 0,
        SeekOrigin.Current => Position,
        _ => Length,
    };

    public override void SetLength(long value) => throw new NotSupportedException();

    /// <summary>
    /// Disposing the wrapper also closes the stream it wraps.
    /// </summary>
    protected override void Dispose(bool disposing)
    {
        InputStream?.Close();
        OutputStream?.Close();
        base.Dispose(disposing);
    }
}
