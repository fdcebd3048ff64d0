namespace game;

/// <summary>The game's hub of services. It keeps their records in both saves, the medal wallet among them.</summary>
public sealed class ZanvoService : ZanvoBase
{
    /// <summary>Marks of records that hold the blocks of later versions.</summary>
    public const int FLAG_INSTALL_BONUS_SYSTEM_SAVE_DATA = 1, FLAG_MIGRATION_SYSTEM_SAVE_DATA = 2, FLAG_INSTALL_BONUS_GAME_SAVE_DATA = 1 << 21;

    private static ZanvoService? service_;

    public readonly MyFriend friend_ = MyFriend.GetInstance();
    public readonly MyLineup lineup_ = MyLineup.GetInstance();
    public readonly MyInstall install_ = MyInstall.GetInstance();
    public readonly MyCoin coin_ = MyCoin.GetInstance();
    public readonly MyMigration migration_ = MyMigration.GetInstance();

    private ZanvoService()
    {
    }

    /// <summary>The game that was loaded last had its guests from the server that is asked now. Old saves don't say otherwise.</summary>
    public bool KnowsGuests { get; private set; } = true;

    /// <summary>The player has no name among others yet, and nothing that he asked of them waits to be sent.</summary>
    public bool IsAlone => !friend_.CheckRegistFriend() && GetAsyncConnectNum() == 0;

    /// <summary>The game's hub, which from the first call on is everybody's.</summary>
    public static new ZanvoService GetInstance()
    {
        if (service_ == null)
        {
            SetInstance(service_ = new ZanvoService());
        }
        return service_;
    }

    /// <summary>Counts a deed for the server's statistics.</summary>
    public static void Count(string deed) => GetInstance().AccessCounter(ACCESSCOUNT_COMMON, deed, 1, false);

    /// <summary>Asks the server whether there is a newer version. It waits, so only workers call it.</summary>
    public bool CheckAppliVersion()
    {
        ConnectVersion();
        return GetAppliVersion() < GetLatestVersion();
    }

    /// <summary>Lets the server delete the player with all that he shared, and begins anew as somebody whom it doesn't know. It waits, so only workers call it.</summary>
    public void Forget()
    {
        ConnectUser(USER_DELETE, null);
        friend_.Load([]);
        migration_.Load([]);
        Restart();
    }

    public override void Save() => AppData.GetInstance().ReserveSystem();

    public override void SaveAll()
    {
        if (AppData.GetInstance().save_ != null)
        {
            AppData.GetInstance().SaveGame(false, true);
        }
        Save();
    }

    /// <summary>Begins without friends; the record that is loaded next may bring some.</summary>
    protected override void OnInit()
    {
        friend_.Load([]);
        MarkRecord();
    }

    protected override void OnElsewhere() => friend_.ForgetFriends();

    /// <summary>Tells the server who the player is among others, and learns what his friends are doing. Who has no name yet is asked when he meets somebody.</summary>
    protected override void OnStart()
    {
        if (!friend_.CheckRegistFriend())
        {
            return;
        }
        try
        {
            friend_.CgiRegistFriend(friend_.GetFriendName(), friend_.friSave_.ints[FriendData.FRISAVEI_MINUTE_MY]);
            friend_.RefreshFriendList();
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            Log.Info("The friends can't be reached", e);
        }
        if (friend_.friendList_.Size() < friend_.FRIEND_MAX)
        {
            friend_.UpdateRandomFriend();
        }
    }

    /// <summary>Old records lack the first and the last blocks.</summary>
    protected override void OnLoad(InputStream stream)
    {
        if (Check(FLAG_MIGRATION_SYSTEM_SAVE_DATA))
        {
            migration_.Load(StreamUtil.Read(stream, true));
        }
        StreamUtil.Read(stream, true);
        friend_.Load(StreamUtil.Read(stream, true));
        lineup_.Load(StreamUtil.Read(stream, true));
        if (Check(FLAG_INSTALL_BONUS_SYSTEM_SAVE_DATA))
        {
            install_.Load(StreamUtil.Read(stream, true));
        }
        MarkRecord();
    }

    protected override void OnWrite(OutputStream os)
    {
        // The second block is spare, and the wallet has nothing to remember here.
        foreach (byte[] block in (byte[][])[migration_.Write(), [], friend_.Write(), lineup_.Write(), install_.Write(), []])
        {
            StreamUtil.Write(os, block, true);
        }
    }

    protected override void OnNewGame(bool take)
    {
        BeginGame();
        coin_.NewGame();
    }

    protected override void OnLoadGame(InputStream stream)
    {
        byte[] server = StreamUtil.Read(stream, true);
        KnowsGuests = server is null or [] || server.AsSpan().SequenceEqual(ServerMark);
        for (int spare = 0; spare < 2; spare++)
        {
            StreamUtil.Read(stream, true);
        }
        BeginGame();
        coin_.LoadGame(StreamUtil.Read(stream, true));
    }

    protected override void OnWriteGame(OutputStream os)
    {
        On(FLAG_INSTALL_BONUS_GAME_SAVE_DATA);
        foreach (byte[] block in (byte[][])[ServerMark, [], [], coin_.WriteGame()])
        {
            StreamUtil.Write(os, block, true);
        }
    }

    /// <summary>Whom another game's player met by chance doesn't know this one.</summary>
    private void BeginGame()
    {
        var hub = AppData.GetInstance();
        friend_.InitializeData();
        (hub.friendList_, hub.fesFriendList_) = (new(), new());
    }

    /// <summary>Every record that is written holds all blocks.</summary>
    private void MarkRecord() => On(FLAG_INSTALL_BONUS_SYSTEM_SAVE_DATA | FLAG_MIGRATION_SYSTEM_SAVE_DATA);
}
