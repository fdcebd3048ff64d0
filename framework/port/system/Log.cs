namespace zanvo.vexa.util;

/// <summary>Writes what happens to the standard error output.</summary>
public static class Log
{
    private static LogListener listener_;

    public static void SetListener(LogListener listener) => listener_ = listener;

    public static void Print(string text) => Console.Error.Write(text);

    public static void Println(string text) => Console.Error.WriteLine(text);

    public static string Info(Exception t) => Write(null, t);

    /// <summary>Writes a line and a failure, either of which may be null; answers the line, never null.</summary>
    public static string Info(string text, Exception t = null) => Write(GetThrowableLog(text, t), t);

    /// <summary>Like <see cref="Info(Exception)"/>, and tells the listener.</summary>
    public static string Error(Exception t)
    {
        listener_?.OnRecvLog(t.ToString());
        return Info(t);
    }

    /// <summary>Like <see cref="Info(string, Exception)"/>, and tells the listener.</summary>
    public static string Error(string text, Exception t = null)
    {
        string line = Info(text, t);
        listener_?.OnRecvLog(line);
        return line;
    }

    /// <summary>A failure's short name: its type's without "Exception" or "Error" at the end.</summary>
    public static string GetThrowableName(Exception t) => t == null ? "" : Without(Without(t.GetType().Name, "Exception"), "Error");

    public static string GetThrowableLog(string text, Exception t) =>
        t == null ? text : text == null ? GetThrowableName(t) : $"{GetThrowableName(t)}:{text}";

    private static string Write(string line, Exception t)
    {
        if (line != null)
        {
            Println(line);
        }
        if (t != null)
        {
            Println(t.ToString());
        }
        return line ?? "";
    }

    private static string Without(string name, string ending) => name.EndsWith(ending) ? name[..^ending.Length] : name;
}
