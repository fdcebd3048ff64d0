#nullable enable
using System.Globalization;

namespace zanvo.vexa.analytics;

/// <summary>
/// Counts which pages of a program are looked at. Nothing is counted unless a setting names a server, and whatever can't be sent
/// waits, also beyond the end of the program.
/// </summary>
public static class AnalyticsTracker
{
    private const string ANALYTICS_KEY = "_AnalyticsTracker", MARK = "1";

    private static readonly Lock lock_ = new();

    /// <summary>The oldest first.</summary>
    private static readonly List<AnalyticsData> analyticsBuffer_ = [];
    private static bool isSetup_;
    private static JThread? thread_;

    /// <summary>The address that counts, and the program's number there; empty counts nothing.</summary>
    public static string Address { get; set; } = "";

    public static string PROPERTY_ID { get; set; } = "";

    /// <summary>Takes up what waits since the last run, and sends it. Called when the program starts.</summary>
    public static void Setup()
    {
        lock (lock_)
        {
            analyticsBuffer_.Clear();
            foreach (string line in PlayerPrefs.GetString(ANALYTICS_KEY, MARK).AsSpan(MARK.Length).ToString().Split('\n'))
            {
                // Players can write into the file, and an older program may have written something else.
                if (line.Split('\t') is [var url, var retry, var date] && int.TryParse(retry, out int tries) && long.TryParse(date, out long time))
                {
                    analyticsBuffer_.Add(new(url, tries, time));
                }
            }
            isSetup_ = true;
        }
        DispatchPageView();
    }

    /// <param name="parts">The path of the page.</param>
    public static void TrackPageView(params string[] parts)
    {
        if (Address != "" && isSetup_)
        {
            lock (lock_)
            {
                string path = Uri.EscapeDataString(string.Join('/', parts));
                analyticsBuffer_.Add(new($"{Address}?id={Uri.EscapeDataString(PROPERTY_ID)}&page={path}", 0, ClockTime.GetTime()));
                Save();
            }
        }
    }

    /// <summary>Sends what waits, up to the first that fails. A worker does it; the program goes on.</summary>
    public static void DispatchPageView()
    {
        lock (lock_)
        {
            if (isSetup_ && Address != "" && analyticsBuffer_.Count > 0 && thread_ is null)
            {
                thread_ = new JThread(Run);
                thread_.Start();
            }
        }
    }

    private static void Run()
    {
        while (SendFirst())
        {
        }
    }

    /// <summary>False when nothing is left or the server can't be reached; then the worker ends.</summary>
    private static bool SendFirst()
    {
        AnalyticsData? first;
        lock (lock_)
        {
            first = analyticsBuffer_.FirstOrDefault();
            if (first == null)
            {
                thread_ = null;
                return false;
            }
        }
        bool sent = Send(first.Url);
        lock (lock_)
        {
            // A new setup may have read the list anew meanwhile.
            if (analyticsBuffer_.Remove(first) && !sent)
            {
                analyticsBuffer_.Insert(0, first with { Retry = first.Retry + 1 });
            }
            thread_ = sent ? thread_ : null;
            Save();
        }
        return sent;
    }

    private static bool Send(string url)
    {
        try
        {
            new HttpObject().Connect(url, null, false);
            return true;
        }
        catch (Exception e) when (e is IOException or ZanvoException)
        {
            Log.Info("Pages can't be counted", e);
            return false;
        }
    }

    private static void Save()
    {
        PlayerPrefs.SetString(ANALYTICS_KEY, MARK + string.Join('\n', analyticsBuffer_));
        PlayerPrefs.Save();
    }

    /// <summary>A page that was looked at, and how often it couldn't be told.</summary>
    private sealed record AnalyticsData(string Url, int Retry, long Date)
    {
        public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Url}\t{Retry}\t{Date}");
    }
}
