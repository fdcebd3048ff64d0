using System.Net.NetworkInformation;
using System.Security.Cryptography;
using System.Text;

namespace zanvo.vexa.ui;

/// <summary>How the hub comes up: its record is read when the program starts, then processes run one after the other on a worker.</summary>
public partial class ZanvoBase
{
    /// <summary>The next start forgets who the player was.</summary>
    private const string PREF_RESET = "_dr_reset";

    /// <summary>Who the player is on each server that has ever known him here; and the last server, which only earlier versions wrote down.</summary>
    private const string PREF_PLAYER_AT = "PLAYER_AT ", PREF_SERVER = "LAST_SERVER";

    /// <summary>One start runs at a time; a second one finds out what is left to do.</summary>
    private readonly Lock startLock_ = new();
    private readonly List<StartProcess> processList_ = [];
    private int processNow_, appliVersion_, networkLevel_, accountType_ = NO_ACCOUNT;
    private string host_ = "", publicHost_ = "", developHost_ = "";

    public static bool CheckNetwork() => NetworkInterface.GetIsNetworkAvailable();

    /// <summary>Begins with the hub's record out of the system save, which is empty on the first start. The next system save keeps what changed.</summary>
    public void Init(int ver, string devHost, string pubHost, byte[] data, int networkLevel)
    {
        if (init_)
        {
            return;
        }
        (appliVersion_, developHost_, publicHost_, networkLevel_, accountType_, login_) = (ver, devHost, pubHost, networkLevel, NO_ACCOUNT, false);
        Finish();
        ClearCounters();
        processNow_ = 0;
        processList_.Clear();
        AddStartProcess("login", 2);
        AddStartProcess("start");
        OnInit();
        AddStartProcess("end");
        bool isForgotten = PlayerPrefs.GetInt(PREF_RESET) == 1;
        long? server = Load(isForgotten ? [] : data);
        host_ = accountType_ == 0 || accountType_ == NO_ACCOUNT && Config.DEBUG ? devHost : pubHost;
        if (isForgotten)
        {
            PlayerPrefs.SetString(PREF_PLAYER_AT + host_, userId_);
        }
        CheckServer(server);
        if (startCount_ == 0)
        {
            AccessCounter(ACCESSCOUNT_COMMON, "first_boot", 1, false);
        }
        AccessCounter(ACCESSCOUNT_COMMON, "boot", 1, false);
        startCount_ += startCount_ == int.MaxValue ? 0 : 1;
        init_ = true;
        ClockTime.Connect = OfflineMode ? null : ConnectTime;
        if (PlayerPrefs.HasKey(PREF_RESET))
        {
            PlayerPrefs.DeleteKey(PREF_RESET);
            PlayerPrefs.Save();
        }
    }

    /// <summary>
    /// What a record says of the player counts on the server that it comes from, and so do the requests in it. Anywhere else the player is who
    /// he was there before, whoever's save he has taken in.
    /// </summary>
    /// <param name="server">The mark of the record's server: <see cref="NO_SERVER"/> in old records, null without a record.</param>
    private void CheckServer(long? server)
    {
        if (PlayerPrefs.GetString(PREF_SERVER) is var last and not "")
        {
            PlayerPrefs.SetString(PREF_PLAYER_AT + last, userId_);
            PlayerPrefs.DeleteKey(PREF_SERVER);
        }
        string known = PlayerPrefs.GetString(PREF_PLAYER_AT + host_);
        bool isElsewhere = server != MarkOf(host_) && (server != NO_SERVER || known != "");
        if (isElsewhere && known != userId_)
        {
            (userId_, friendId_) = (known, "");
            OnElsewhere();
        }
        lock (connectTaskList_)
        {
            connectTaskList_.RemoveAll(task => isElsewhere || host_ == "" || !task.Url.StartsWith(host_, StringComparison.Ordinal));
        }
    }

    /// <summary>The mark of the server that is asked now.</summary>
    protected byte[] ServerMark => BitConverter.GetBytes(MarkOf(host_));

    /// <summary>By this a record knows its server without naming it.</summary>
    private static long MarkOf(string host) => host == "" ? NO_SERVER : BitConverter.ToInt64(SHA256.HashData(Encoding.UTF8.GetBytes(host)));

    /// <summary>Runs what isn't done yet. When something fails, the next call goes on there.</summary>
    public void Start()
    {
        lock (startLock_)
        {
            if (!init_)
            {
                throw new InvalidOperationException("ZanvoServiceが初期化されていません");
            }
            for (; !start_ && processNow_ < processList_.Count; processNow_++)
            {
                Run(processList_[processNow_]);
            }
        }
    }

    public virtual void Finish() => start_ = false;

    public void Restart() => Restart("");

    /// <summary>Begins anew as another player.</summary>
    public void Restart(string userId)
    {
        Reset();
        if (!init_)
        {
            return;
        }
        lock (startLock_)
        {
            lock (recordLock_)
            {
                (flag_, userId_, friendId_, netUserId_) = (0, userId, "", "");
                Reboot();
                Init(appliVersion_, developHost_, publicHost_, [], networkLevel_);
            }
            Start();
        }
        Save();
    }

    /// <summary>Lets the next <see cref="Init"/> ignore the record.</summary>
    public void Reset()
    {
        PlayerPrefs.SetInt(PREF_RESET, 1);
        PlayerPrefs.Save();
    }

    /// <summary>Lets <see cref="Init"/> run again.</summary>
    public void Reboot() => init_ = false;

    public void AddStartProcess(string name, int weight = 1) => processList_.Add(new() { Name = name, Weight = weight });

    /// <summary>How much of the start is done, in percent.</summary>
    public int GetStartProgress()
    {
        int total = processList_.Sum(process => process.Weight);
        int done = processList_.Take(processNow_).Sum(process => process.Weight) + (processList_.ElementAtOrDefault(processNow_)?.TaskIndex ?? 0);
        return total == 0 ? 0 : done * 100 / total;
    }

    /// <summary>Adds the game's own processes.</summary>
    protected virtual void OnInit()
    {
    }

    /// <summary>The player has come to a server where others know him, or nobody does.</summary>
    protected virtual void OnElsewhere()
    {
    }

    protected virtual void OnStart()
    {
    }

    protected virtual void OnStart(string processName)
    {
    }

    private void Run(StartProcess process)
    {
        switch (process.Name)
        {
            case "login": ConnectLogin(false); break;
            case "start": OnStart(); break;
            case "end": start_ = true; break;
            default: OnStart(process.Name); break;
        }
    }

    /// <summary>A step of the start.</summary>
    private sealed class StartProcess
    {
        public string Name { get; init; }

        /// <summary>The tasks in it.</summary>
        public int Weight { get; init; }

        /// <summary>The tasks that are done.</summary>
        public int TaskIndex { get; set; }
    }
}
