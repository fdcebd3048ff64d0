namespace zanvo.vexa.ui;

/// <summary>The hub's two records: one for the system save, one for the game save.</summary>
public partial class ZanvoBase
{
    private const byte VERSION = 1;
    private const int SYSTEM_MARKS = 0xFFFF;

    /// <summary>The player has no account on a server yet.</summary>
    private const int NO_ACCOUNT = -1;

    /// <summary>Two empty lists of counters and one of requests that wait to be sent.</summary>
    private static readonly byte[] NOTHING_WAITS = new byte[6];

    /// <summary>The record for the system save; empty before <see cref="Init"/>, which keeps the old one.</summary>
    public byte[] Write()
    {
        if (!init_)
        {
            return [];
        }
        var os = new ByteArrayOutputStream();
        StreamUtil.WriteByte(os, VERSION);
        StreamUtil.WriteString(os, userId_);
        StreamUtil.WriteString(os, friendId_);
        StreamUtil.WriteByte(os, NO_ACCOUNT);
        StreamUtil.WriteInt(os, startCount_);
        StreamUtil.WriteLong(os, 0);
        StreamUtil.WriteInt(os, flag_ & SYSTEM_MARKS);
        StreamUtil.WriteLong(os, 0);
        StreamUtil.Write(os, NOTHING_WAITS);
        OnWrite(os);
        return os.ToByteArray();
    }

    public void NewGame()
    {
        flag_ &= SYSTEM_MARKS;
        OnNewGame();
    }

    /// <summary>The hub's part of the game save.</summary>
    public byte[] WriteGame()
    {
        var os = new ByteArrayOutputStream();
        StreamUtil.WriteInt(os, flag_ & ~SYSTEM_MARKS);
        OnWriteGame(os);
        return os.ToByteArray();
    }

    public void LoadGame(byte[] data)
    {
        if (data.Length > 0)
        {
            var stream = new ByteArrayInputStream(data);
            flag_ = flag_ & SYSTEM_MARKS | StreamUtil.ReadInt(stream);
            OnLoadGame(stream);
        }
    }

    private void Load(byte[] data)
    {
        if (data.Length == 0)
        {
            return;
        }
        var stream = new ByteArrayInputStream(data);
        StreamUtil.ReadByte(stream);
        userId_ = StreamUtil.ReadString(stream);
        friendId_ = StreamUtil.ReadString(stream);
        StreamUtil.ReadByte(stream);
        startCount_ = StreamUtil.ReadInt(stream);
        StreamUtil.ReadLong(stream);
        flag_ = StreamUtil.ReadInt(stream);
        StreamUtil.ReadLong(stream);
        StreamUtil.Read(stream, NOTHING_WAITS.Length);
        OnLoad(stream);
    }

    protected virtual void OnLoad(InputStream stream)
    {
    }

    protected virtual void OnWrite(OutputStream os)
    {
    }

    protected virtual void OnNewGame()
    {
    }

    protected virtual void OnLoadGame(InputStream stream)
    {
    }

    protected virtual void OnWriteGame(OutputStream os)
    {
    }
}
