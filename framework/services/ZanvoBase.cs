using System.Globalization;

namespace zanvo.vexa.ui;

/// <summary>
/// The hub of the online services: who the player is on the server, marks of what he has seen, and the records of the single services.
/// Offline nothing is ever sent. A game derives its own hub, which keeps the records of its services.
/// </summary>
public partial class ZanvoBase
{
    /// <summary>How much the game needs the network: not at all, when there is one, always.</summary>
    public const int NETLEVEL_LOW = 0, NETLEVEL_MIDDLE = 1, NETLEVEL_HIGH = 2;

    public const int MIGRATION_NONE = -1, MIGRATION_START = 0, MIGRATION_COMPLETE = 1;

    private const string BACKUP_AUTO_PREF = "BACKUP_AUTO";

    private static ZanvoBase instance_ = new();

    /// <summary>Marks: the low half belongs to the installation, the high half to the game.</summary>
    private int flag_;

    private string userId_ = "", friendId_ = "", netUserId_ = "";
    private int startCount_;
    private bool init_, start_, login_, isPlaying_;

    /// <summary>No server is there, and nobody asks for one.</summary>
    public static bool OfflineMode { get; set; }

    /// <summary>The lists of other titles and of their promotions may be fetched.</summary>
    public static bool IsUpdateAppList { get; set; } = true;

    public static bool IsUpdateLineup { get; set; } = true;

    /// <summary>Backups are made by themselves.</summary>
    public bool IsAutoBackup
    {
        get => PlayerPrefs.GetInt(BACKUP_AUTO_PREF, 1) == 1;
        set
        {
            PlayerPrefs.SetInt(BACKUP_AUTO_PREF, value ? 1 : 0);
            PlayerPrefs.Save();
        }
    }

    public static ZanvoBase GetInstance() => instance_;

    public static void SetOfflineMode(bool offline)
    {
        OfflineMode = offline;
        IsUpdateAppList = IsUpdateLineup = !offline;
    }

    /// <summary>A server on the web answers, where there are other people; else it is the program itself.</summary>
    public bool HasServer => host_ != "" && !Http.IsInside(host_);

    public bool IsInit() => init_;

    public bool IsStart() => start_;

    public bool IsLogin() => login_;

    /// <summary>A game runs, and not the title.</summary>
    public bool IsGamePlaying() => isPlaying_;

    public void SetGameState(bool playing) => isPlaying_ = playing;

    public string GetUserId() => userId_;

    /// <summary>-1 without an id.</summary>
    public int GetUserIdInt() => Number(userId_);

    public bool CheckUserId() => userId_ != "";

    /// <summary>By this id other players know him.</summary>
    public string GetFriendId() => friendId_;

    public int GetFriendIdInt() => Number(friendId_);

    public bool CheckFriendId() => friendId_ != "";

    /// <summary>The id of an account on the web.</summary>
    public string GetNetUserId() => netUserId_;

    public int GetNetUserIdInt() => Number(netUserId_);

    public bool CheckNetUserId() => netUserId_ != "";

    public void SetNetUserId(string id) => netUserId_ = id;

    /// <summary>How often the program was started.</summary>
    public int GetStartCount() => startCount_;

    /// <summary>Any of the marks is set.</summary>
    public bool Check(int bit) => (flag_ & bit) != 0;

    public void On(int bit) => flag_ |= bit;

    public void Off(int bit) => flag_ &= ~bit;

    /// <summary>Called once a frame, before the top form is updated.</summary>
    public virtual void Update() => UpdateBackupReserve();

    /// <summary>Writes the system save, and with it the hub's record.</summary>
    public virtual void Save()
    {
    }

    /// <summary>Writes the game save too.</summary>
    public virtual void SaveAll() => Save();

    protected static void SetInstance(ZanvoBase hub) => instance_ = hub;

    private static int Number(string id) => int.TryParse(id, NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : -1;
}
