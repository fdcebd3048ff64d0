using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Requests to the game's servers. They wait for the reply, so workers make them. Screens ask here afterwards what went wrong.</summary>
public static class Http
{
    /// <summary>All went well; a word of the server's on the player's account; there was no answer, or none of a script's; it isn't allowed.</summary>
    public const int HTTP_OK = 0, HTTP_NOMYMENU = -1, HTTP_NG = -98, HTTP_PERMISSION = -99;

    private static readonly HashSet<HttpObject> connecting_ = [];

    /// <summary>The last exchange of each worker, and of any.</summary>
    [ThreadStatic]
    private static HttpObject own_;
    private static volatile HttpObject last_;

    private static (string Root, IWeb Web) inside_ = ("", null);

    /// <summary>Follows a request through all that is done for it.</summary>
    private static readonly AsyncLocal<CancellationToken> patience_ = new();

    /// <summary>New exchanges ask the player whether to try again when there is no connection.</summary>
    public static bool IsRetryEnable { get; set; }

    /// <summary>Where the product's scripts lie on its server.</summary>
    public static string ScriptFolder => $"android/gm{Config.PID}/cgi/";

    /// <summary>How long whoever asks goes on waiting.</summary>
    internal static CancellationToken Patience => patience_.Value;

    /// <summary>What a player reads when there was no answer.</summary>
    internal static string DefaultText => Language.Japanese()
        ? Language.TranslateText("通信を許可し電波状況<br>を確認して下さい", true)
        : "Make sure to allow connection to network and<br>check your signal quality.";

    /// <summary>Lets the program itself answer all requests below an address. They never reach a network.</summary>
    public static void SetInside(string root, IWeb web) => inside_ = (root, web);

    public static byte[] Connect(string url, byte[] send, bool check) => Connect(url, send, check, false)[0];

    /// <inheritdoc cref="HttpObject.Connect(string, byte[], bool, bool)"/>
    public static byte[][] Connect(string url, byte[] send, bool check, bool split)
    {
        var http = own_ = new HttpObject(IsRetryEnable);
        lock (connecting_)
        {
            connecting_.Add(http);
        }
        try
        {
            return http.Connect(url, send, check, split);
        }
        finally
        {
            lock (connecting_)
            {
                connecting_.Remove(http);
            }
            last_ = http;
        }
    }

    /// <summary>Lets a worker ask. When patience ends, so does its exchange, and every later one fails before anything is sent.</summary>
    public static Task<T> Run<T>(Func<T> ask, CancellationToken patience) => Background.Run(() =>
    {
        patience_.Value = patience;
        return ask();
    });

    public static Task Run(Action ask, CancellationToken patience) => Run(() =>
    {
        ask();
        return true;
    }, patience);

    /// <summary>Ends all exchanges that are under way.</summary>
    public static void Interrupt()
    {
        lock (connecting_)
        {
            foreach (var http in connecting_)
            {
                http.Interrupt();
            }
        }
    }

    public static int GetErrorCode() => GetHttp()?.GetErrorCode() ?? HTTP_OK;

    public static string GetErrorText() => GetHttp()?.GetErrorText() ?? "";

    public static string GetErrorText2() => GetHttp()?.GetErrorText2() ?? "";

    public static string GetErrorUrl() => GetHttp()?.GetErrorUrl() ?? "";

    public static int PopErrorCode() => GetHttp()?.PopErrorCode() ?? HTTP_OK;

    public static string PopErrorText() => GetHttp()?.PopErrorText() ?? "";

    public static string PopErrorUrl() => GetHttp()?.PopErrorUrl() ?? "";

    /// <summary>The address as the settings want it.</summary>
    public static string GetHttpsUrl(string url) => Config.HTTPS && !IsInside(url) ? url.Replace("http://", "https://") : url;

    internal static bool IsInside(string url) => inside_.Web != null && url.StartsWith(inside_.Root, StringComparison.Ordinal);

    internal static IWeb GetWeb(string url) => IsInside(url) ? inside_.Web : Machine.Web;

    /// <summary>The worker's own last exchange; for who made none, as the screens do, the last of all.</summary>
    private static HttpObject GetHttp() => own_ ?? last_;
}
