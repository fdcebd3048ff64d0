namespace zanvo.vexa.ui;

/// <summary>Requests to the scripts. They wait for the reply, so workers make them; what may wait itself is sent at an opportunity.</summary>
public partial class ZanvoBase
{
    /// <summary>No request is put off for more days or tries.</summary>
    private const int LIMIT_MAX = 100;

    private const long DAY = 86_400_000;

    private readonly Lock ExecuteConnectTask_Lock = new();
    private int sending_;

    [ThreadStatic]
    private static ConnectObject connection_;

    /// <summary>Asks a script and answers the first block of its reply.</summary>
    public static byte[] Connect(string cgi, byte[] send = null) => Connect(cgi, send, false, true)?[0];

    public static byte[][] Connect(string cgi, bool split) => Connect(cgi, null, split, true);

    /// <param name="cgi">The script with its query; null only does what follows every request.</param>
    /// <param name="split">The reply has several blocks.</param>
    /// <param name="autoLogin">Logs the player in before if he isn't.</param>
    public static byte[][] Connect(string cgi, byte[] send, bool split, bool autoLogin)
    {
        var hub = instance_;
        if (cgi != null && !OfflineMode && !hub.login_ && autoLogin && !hub.ConnectLogin(false) && hub.isSilent_)
        {
            throw new IOException("The server hasn't answered the login", HttpObject.NO_ANSWER);
        }
        byte[][] reply = cgi == null ? null : hub.HttpConnect(hub.MakeUrl(cgi, send), send, true, split);
        if (!OfflineMode && autoLogin)
        {
            hub.Connected(cgi, send, split);
        }
        return reply;
    }

    /// <summary>Asks a script on another server.</summary>
    public static byte[] SConnect(string host, string cgi, byte[] send)
    {
        host = Http.GetHttpsUrl(host.StartsWith("http", StringComparison.Ordinal) ? host : "http://" + host);
        return cgi == null ? null : Http.Connect(MakeUrl(null, 100, null, host, cgi, send), send, true);
    }

    public byte[] HttpConnect(string url, byte[] send, bool check) => HttpConnect(url, send, check, false)[0];

    public byte[][] HttpConnect(string url, byte[] send, bool check, bool split) =>
        connection_?.Connect(url, send, check, split) ?? Http.Connect(url, send, check, split);

    /// <summary>A connection of the calling thread's own, whose failures no screen gets to see.</summary>
    public ConnectObject ReadyConnection() => connection_ = new ConnectObject();

    /// <summary>Puts a request off for a day at most, and tries it twice.</summary>
    public static void ConnectAsync(string cgi, byte[] send) => ConnectAsync(cgi, send, 2, 1);

    /// <param name="count">How often it is tried, -1 for ever.</param>
    /// <param name="day">For how many days, -1 for ever.</param>
    public static void ConnectAsync(string cgi, byte[] send, int count, int day)
    {
        var task = new ConnectTask(
            instance_.MakeUrl(cgi, send), (byte[])send?.Clone(), ClockTime.GetTime(), 0, (sbyte)Math.Min(day, LIMIT_MAX), (sbyte)Math.Min(count, LIMIT_MAX));
        lock (instance_.connectTaskList_)
        {
            instance_.connectTaskList_.Add(task);
        }
    }

    public int GetAsyncConnectNum()
    {
        lock (connectTaskList_)
        {
            return connectTaskList_.Count;
        }
    }

    /// <summary>Sends what was put off, up to the first that fails.</summary>
    public void ExecuteConnectTask()
    {
        if (!login_ || OfflineMode)
        {
            return;
        }
        lock (ExecuteConnectTask_Lock)
        {
            while (TakeTask() is { } task && Execute(task with { Count = (sbyte)(task.Count + 1) }))
            {
            }
        }
    }

    /// <summary>Sends the requests that were put off. Called when the window is there again after it was minimised.</summary>
    public void StartAsyncConnects()
    {
        if (login_ && !OfflineMode && GetAsyncConnectNum() > 0 && Interlocked.Exchange(ref sending_, 1) == 0)
        {
            new JThread(() =>
            {
                try
                {
                    using var connection = ReadyConnection();
                    ExecuteConnectTask();
                }
                finally
                {
                    sending_ = 0;
                }
            }).Start();
        }
    }

    /// <summary>What follows every request: the counts are sent, and what was put off.</summary>
    protected virtual void Connected(string cgi, byte[] send, bool split)
    {
        using var connection = connection_ == null ? ReadyConnection() : null;
        ConnectAccessCounter();
        ExecuteConnectTask();
    }

    private ConnectTask TakeTask()
    {
        lock (connectTaskList_)
        {
            var task = connectTaskList_.FirstOrDefault();
            connectTaskList_.Remove(task);
            return task;
        }
    }

    /// <summary>False when it failed: then it waits behind the others as long as it may.</summary>
    private bool Execute(ConnectTask task)
    {
        try
        {
            HttpConnect(task.Url.Contains("&userid=") ? task.Url : $"{task.Url}&userid={userId_}", task.Send, true);
            return true;
        }
        catch (Exception e) when (e is IOException or ZanvoException)
        {
            Log.Info("A request waits", e);
        }
        int code = connection_?.GetErrorCode() ?? Http.GetErrorCode();
        bool timely = task.DayLimit == -1 || (ClockTime.GetTime() - task.Time) / DAY < task.DayLimit;
        if (code != ErrorCode.ERROR_MAINTENANCE && timely && (task.CountLimit == -1 || task.Count < task.CountLimit))
        {
            lock (connectTaskList_)
            {
                connectTaskList_.Add(task);
            }
        }
        return false;
    }

    /// <summary>A thread's own connection until it is disposed of.</summary>
    public sealed class ConnectObject : HttpObject, IDisposable
    {
        public void Dispose() => connection_ = null;
    }
}
