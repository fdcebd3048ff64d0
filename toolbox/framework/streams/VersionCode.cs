namespace zanvo.common.ver;

/// <summary>
/// Stamps data with the version of the program that writes it, and refuses what is newer than the program knows. While old
/// data is read, <see cref="Version"/> is that of the data.
/// </summary>
public sealed class VersionCode(int latest)
{
    private readonly List<int> queue_ = [];

    public VersionCode(VersionCode other) : this(other.Latest) => queue_.AddRange(other.queue_);

    public int Latest { get; } = latest;

    public int Version => queue_.Count == 0 ? Latest : queue_[^1];

    public static implicit operator int(VersionCode code) => code.Version;

    public VersionCode Push(int version)
    {
        queue_.Add(version);
        return this;
    }

    public void Pop()
    {
        if (queue_.Count > 0)
        {
            queue_.RemoveAt(queue_.Count - 1);
        }
    }

    public ByteArrayOutputStream OpenWrite() => new VersionOutputStream(this);

    public ByteArrayInputStream OpenRead(byte[] data) => new VersionInputStream(this, data);

    /// <summary>Null when the archive has no such file.</summary>
    public ByteArrayInputStream OpenRead(JarInflater jar, string file) => jar.Exist(file) ? OpenRead(jar.GetData(file)) : null;
}

/// <summary>Begins with the version of its writer.</summary>
public sealed class VersionOutputStream : ByteArrayOutputStream
{
    internal VersionOutputStream(VersionCode version) => StreamUtil.WriteInt(this, version.Version);
}

/// <summary>Has read the version already; what it stands for holds until the stream is disposed.</summary>
public sealed class VersionInputStream : ByteArrayInputStream
{
    private VersionCode version_;

    internal VersionInputStream(VersionCode version, byte[] data) : base(data)
    {
        int stamp = StreamUtil.ReadInt(this);
        if (stamp > version.Latest)
        {
            throw new ZanvoException(
                $"書き込まれているバージョンが新しすぎるため読み込めません。アップデートが必要です。データバージョン[{stamp}] > アプリバージョン[{version.Latest}]");
        }
        version_ = version.Push(stamp);
    }

    public override void Dispose()
    {
        version_?.Pop();
        version_ = null;
        base.Dispose();
    }
}
