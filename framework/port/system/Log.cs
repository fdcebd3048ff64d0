namespace zanvo.vexa.util;

/// <summary>Writes what happens to the standard error output.</summary>
public static partial class Log
{
    private const string PREF_LOG = "@PREF_LOG";

    private static LogListener listener_;

    public static void SetListener(LogListener listener) => listener_ = listener;

    /// <summary>Writes when the settings ask for it; so do all but the errors.</summary>
    public static void Print(string text)
    {
        if (Config.PRINT)
        {
            Console.Error.Write(text);
        }
    }

    public static void Println(string text) => Print(text + "\n");

    public static string Info(Exception t) => Info(null, t);

    /// <summary>Notes a line and a failure, either of which may be null; answers the line, never null.</summary>
    public static string Info(string text, Exception t = null)
    {
        if (Config.PRINT)
        {
            Write(text, t);
        }
        return GetThrowableLog(text, t) ?? "";
    }

    public static string Error(Exception t) => Error(null, t);

    /// <summary>Notes what shouldn't have happened, whatever the settings say, and tells the listener.</summary>
    public static string Error(string text, Exception t = null)
    {
        string line = GetThrowableLog(text, t) ?? "";
        Write(text, t);
        listener_?.OnRecvLog(text == null && t != null ? t.ToString() : line);
        return line;
    }

    /// <summary>Writes whatever the settings say, for the time of a search.</summary>
    public static void DebugLog(string text) => Console.Error.WriteLine(text);

    /// <summary>Adds a line to a log that is kept between runs.</summary>
    public static void Write(string text)
    {
        UiThread.Run(() =>
        {
            PlayerPrefs.SetString(PREF_LOG, PlayerPrefs.GetString(PREF_LOG) + text + (text.EndsWith('\n') ? "" : "\n"));
            PlayerPrefs.Save();
        });
        Info(text);
    }

    /// <summary>The kept log.</summary>
    public static string Read() => PlayerPrefs.GetString(PREF_LOG);

    public static void Delete()
    {
        PlayerPrefs.DeleteKey(PREF_LOG);
        PlayerPrefs.Save();
    }

    /// <summary>A failure's short name: its type's without "Exception" or "Error" at the end.</summary>
    public static string GetThrowableName(Exception t) => t == null ? "" : Without(Without(t.GetType().Name, "Exception"), "Error");

    public static string GetThrowableLog(string text, Exception t) =>
        t == null ? text : text == null ? GetThrowableName(t) : $"{GetThrowableName(t)}:{text}";

    private static void Write(string text, Exception t)
    {
        if (text != null)
        {
            Console.Error.WriteLine(text);
        }
        if (t != null)
        {
            Console.Error.WriteLine(t);
        }
    }

    private static string Without(string name, string ending) => name.EndsWith(ending) ? name[..^ending.Length] : name;
}
