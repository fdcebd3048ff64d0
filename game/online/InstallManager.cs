namespace game;

/// <summary>What the player got for installing the maker's other titles. A device without their companion program offers nothing new.</summary>
public class InstallManager
{
    public const int STATE_NONE = -1, STATE_RECEIVE = 0, STATE_PROVISION = 1;

    public const int INSTALLSAVEI_FALG = 0, INSTALLSAVES_SEND_APPLI = 0, INSTALLSAVEB_INSTALL_BONUS = 0, INSTALLSAVEB_GAME_APPLI_STATE_LIST = 1;

    protected static InstallManager instance_ = null!;

    public Property installSave_ = NewRecord();

    /// <summary>0 when today's bonus was received.</summary>
    public sbyte hasReceivedToday_ = Lib.NO;

    /// <summary>When the last one was received; 0 for never.</summary>
    public long lastReceivedTimeMillis_;

    public int state_ = STATE_NONE;

    public Vector<InstallDataInfo> installList_ = new();
    public Vector<GameAppliState> gameAppliStateList_ = new();

    public static InstallManager GetInstance() => instance_;

    /// <summary>Reads the record out of the system save; an empty one is a new player's.</summary>
    public void Load(byte[] data)
    {
        installSave_ = NewRecord();
        if (data is { Length: > 0 })
        {
            installSave_.Load(data);
        }
        if (installSave_.bins[INSTALLSAVEB_INSTALL_BONUS] is { Length: > 0 } bonus)
        {
            TransferBonus(new(new ByteArrayInputStream(bonus)));
        }
        if (installSave_.bins[INSTALLSAVEB_GAME_APPLI_STATE_LIST] is { Length: > 0 } states)
        {
            new SaveStream(new ByteArrayInputStream(states)).List(ref gameAppliStateList_);
        }
    }

    public byte[] Write()
    {
        installSave_.bins[INSTALLSAVEB_INSTALL_BONUS] = Bytes(TransferBonus);
        installSave_.bins[INSTALLSAVEB_GAME_APPLI_STATE_LIST] = Bytes(save => save.List(ref gameAppliStateList_));
        return installSave_.ToByteArray();
    }

    private static Property NewRecord() => new([], [0], [], [""], [[], [], [], []]);

    private static byte[] Bytes(Action<SaveStream> write)
    {
        var os = new ByteArrayOutputStream();
        write(new(os));
        return os.ToByteArray();
    }

    private void TransferBonus(SaveStream save)
    {
        save.Value(ref hasReceivedToday_);
        save.Value(ref lastReceivedTimeMillis_);
        save.Value(ref state_);
        save.ShortList(ref installList_);
    }

    /// <summary>A title for whose installation there was a bonus.</summary>
    public sealed class InstallDataInfo : ISaved
    {
        public int gid_;
        public long gottenTime_;

        public void Save(OutputStream os) => Transfer(new(os));

        public void Load(InputStream ism) => Transfer(new(ism));

        private void Transfer(SaveStream save)
        {
            save.Value(ref gid_);
            save.Value(ref gottenTime_);
        }
    }

    /// <summary>What the companion program knows of a title.</summary>
    public sealed class GameAppliState : ISaved
    {
        public const int FLAG_INSTALL_ZCP_RECEIVED = 1;

        public int gid_, flag_;

        public void Save(OutputStream os) => Transfer(new(os));

        public void Load(InputStream ism) => Transfer(new(ism));

        private void Transfer(SaveStream save)
        {
            save.Value(ref gid_);
            save.Value(ref flag_);
        }
    }
}
