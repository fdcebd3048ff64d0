namespace zanvo.vexa.ui;

/// <summary>The hub's two records: one for the system save, one for the game save.</summary>
public partial class ZanvoBase
{
    private const sbyte VERSION = 1;
    private const int SYSTEM_MARKS = 0xFFFF;

    /// <summary>Old records don't say which server knows the player.</summary>
    private const long NO_SERVER = 0;

    /// <summary>The player has no account on a server yet.</summary>
    private const int NO_ACCOUNT = -1;

    /// <summary>More counts than this wait for the next record.</summary>
    private const int COUNTERS_MAX = 127;

    /// <summary>A save on the main thread must not meet a worker that is making the player somebody else: nobody would know the half of each.</summary>
    private readonly Lock recordLock_ = new();

    /// <summary>The requests that wait to be sent; itself its lock.</summary>
    protected readonly List<ConnectTask> connectTaskList_ = [];

    /// <summary>When the wallet's log was last sent.</summary>
    protected static long lastCoinTime_;

    /// <summary>The record for the system save; empty before <see cref="Init"/>, which keeps the old one.</summary>
    public byte[] Write()
    {
        lock (recordLock_)
        {
            return WriteRecord();
        }
    }

    private byte[] WriteRecord()
    {
        if (!init_)
        {
            return [];
        }
        var os = new ByteArrayOutputStream();
        StreamUtil.WriteByte(os, VERSION);
        StreamUtil.WriteString(os, userId_);
        StreamUtil.WriteString(os, friendId_);
        StreamUtil.WriteByte(os, accountType_);
        StreamUtil.WriteInt(os, startCount_);
        StreamUtil.WriteLong(os, MarkOf(host_));
        StreamUtil.WriteInt(os, flag_ & SYSTEM_MARKS);
        StreamUtil.WriteLong(os, lastCoinTime_);
        Array.ForEach(counters_, counter => WriteCounter(os, counter));
        ConnectTask[] tasks;
        lock (connectTaskList_)
        {
            tasks = [.. connectTaskList_];
        }
        StreamUtil.WriteInt(os, tasks.Length);
        Array.ForEach(tasks, task => task.Write(os));
        OnWrite(os);
        return os.ToByteArray();
    }

    /// <param name="take">It takes over from the game before it.</param>
    public void NewGame(bool take = false)
    {
        flag_ &= SYSTEM_MARKS;
        OnNewGame(take);
        SetGameState(true);
    }

    /// <summary>The hub's part of the game save.</summary>
    public byte[] WriteGame()
    {
        var blocks = new ByteArrayOutputStream();
        OnWriteGame(blocks);
        // The services set marks while they write.
        var os = new ByteArrayOutputStream();
        StreamUtil.WriteInt(os, flag_ & ~SYSTEM_MARKS);
        StreamUtil.Write(os, blocks.ToByteArray());
        return os.ToByteArray();
    }

    public void LoadGame(byte[] data)
    {
        if (data is { Length: > 0 })
        {
            var stream = new ByteArrayInputStream(data);
            flag_ = flag_ & SYSTEM_MARKS | StreamUtil.ReadInt(stream);
            OnLoadGame(stream);
        }
        SetGameState(true);
    }

    /// <summary>Who the player is only changes when all of the record can be read.</summary>
    /// <returns>The mark of the server that it comes from; null without a record.</returns>
    private long? Load(byte[] data)
    {
        lock (connectTaskList_)
        {
            connectTaskList_.Clear();
        }
        if (data is null or [])
        {
            return null;
        }
        var stream = new ByteArrayInputStream(data);
        int version = StreamUtil.ReadByte(stream);
        string userId = StreamUtil.ReadString(stream) ?? "", friendId = StreamUtil.ReadString(stream) ?? "";
        accountType_ = StreamUtil.ReadByte(stream);
        startCount_ = StreamUtil.ReadInt(stream);
        long server = StreamUtil.ReadLong(stream);
        flag_ = StreamUtil.ReadInt(stream);
        lastCoinTime_ = version > 0 ? StreamUtil.ReadLong(stream) : lastCoinTime_;
        Array.ForEach(counters_, counter => ReadCounter(stream, counter));
        var tasks = new List<ConnectTask>();
        for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
        {
            tasks.Add(ConnectTask.Read(stream));
        }
        OnLoad(stream);
        (userId_, friendId_) = (userId, friendId);
        lock (connectTaskList_)
        {
            connectTaskList_.AddRange(tasks);
        }
        return server;
    }

    private void WriteCounter(OutputStream os, SortedDictionary<string, long> counter)
    {
        lock (counters_)
        {
            StreamUtil.WriteByte(os, Math.Min(counter.Count, COUNTERS_MAX));
            foreach (var (name, value) in counter.Take(COUNTERS_MAX))
            {
                StreamUtil.WriteString(os, name);
                StreamUtil.WriteLong(os, value);
            }
        }
    }

    private void ReadCounter(InputStream stream, SortedDictionary<string, long> counter)
    {
        lock (counters_)
        {
            counter.Clear();
            for (int count = StreamUtil.ReadByte(stream); count > 0; count--)
            {
                counter[StreamUtil.ReadString(stream)] = StreamUtil.ReadLong(stream);
            }
        }
    }

    protected virtual void OnLoad(InputStream stream)
    {
    }

    protected virtual void OnWrite(OutputStream os)
    {
    }

    protected virtual void OnNewGame(bool take)
    {
    }

    protected virtual void OnLoadGame(InputStream stream)
    {
    }

    protected virtual void OnWriteGame(OutputStream os)
    {
    }
}
