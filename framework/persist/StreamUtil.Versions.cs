namespace zanvo.vexa.util;

/// <summary>Marks by which a reader knows the version of what follows, names of things, and work for the end of a reading.</summary>
public static partial class StreamUtil
{
    private const int VERSION_MARK = 7, VERSION_MAX = 1000;

    private static readonly Stack<List<Action>> finalDeserializeStack_ = new();
    private static List<Action> finalDeserializer_ = [];

    private static ReadOnlySpan<byte> VersionCodeMark => "VER"u8;

    public static void WriteVersion(OutputStream os, int code)
    {
        os.Write(VersionCodeMark.ToArray());
        WriteInt(os, code);
    }

    /// <summary>
    /// Reads the mark, if there is one, else the version is 0. The stream's <see cref="InputStream.Version"/> holds until the
    /// answer is disposed.
    /// </summary>
    public static VersionObject ReadVersion(InputStream stream)
    {
        int version = 0;
        if (stream.Available() >= VERSION_MARK)
        {
            stream.Mark(VERSION_MARK);
            version = Read(stream, VersionCodeMark.Length).AsSpan().SequenceEqual(VersionCodeMark) ? ReadInt(stream) : -1;
            if (version is < 0 or > VERSION_MAX)
            {
                stream.Reset();
                version = 0;
            }
        }
        stream.PushVersion(version);
        return new VersionObject(stream);
    }

    /// <summary>Writes the name of a member of an enumeration.</summary>
    public static void WriteEnum<T>(OutputStream os, T value) where T : struct, Enum => WriteString(os, value.ToString());

    public static T ReadEnum<T>(InputStream stream) where T : struct, Enum => Enum.Parse<T>(ReadString(stream));

    /// <summary>Writes the number by which the application knows an object; -1 for none.</summary>
    public static void WriteId<T>(OutputStream os, T value) where T : class =>
        WriteInt(os, value == null ? -1 : IApplication.GetCurrentApp().GetCommonControl().ToId(value));

    public static T ReadId<T>(InputStream stream) where T : class =>
        ReadInt(stream) is not -1 and var id ? IApplication.GetCurrentApp().GetCommonControl().FromId<T>(id) : null;

    /// <summary>Writes a table of numbers: whether there is none, the number of rows, and each behind its length.</summary>
    public static void WriteDoubleIntArray(OutputStream os, int[][] rows)
    {
        WriteBoolean(os, rows == null);
        if (rows != null)
        {
            WriteArray(os, rows, 4);
        }
    }

    /// <summary>Something to do once everything that belongs together was read.</summary>
    public static void AddFinalDeserialize(Action callback) => finalDeserializer_.Add(callback);

    /// <summary>Does it, also what is added meanwhile.</summary>
    public static void ExecuteFinalDeserialize()
    {
        for (int i = 0; i < finalDeserializer_.Count; i++)
        {
            finalDeserializer_[i]();
        }
        finalDeserializer_.Clear();
    }

    public static void ClearFinalDeserialize() => finalDeserializer_.Clear();

    /// <summary>Puts the list aside while something else is read that has one of its own.</summary>
    public static void PushFinalDeserialize()
    {
        finalDeserializeStack_.Push(finalDeserializer_);
        finalDeserializer_ = [];
    }

    public static void PopFinalDeserialize()
    {
        if (finalDeserializeStack_.Count > 0)
        {
            ExecuteFinalDeserialize();
            finalDeserializer_ = finalDeserializeStack_.Pop();
        }
    }

    /// <summary>The version of a block that is being read; the one around it holds again when this is disposed.</summary>
    public sealed class VersionObject(InputStream stream) : IDisposable
    {
        private InputStream stream_ = stream;

        public void Dispose()
        {
            stream_?.PopVersion();
            stream_ = null;
        }
    }
}
