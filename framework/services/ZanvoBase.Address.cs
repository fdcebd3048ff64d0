using System.Text;
using System.Text.RegularExpressions;

namespace zanvo.vexa.ui;

/// <summary>The one form in which every script on a server is called. What a script is asked travels scrambled, with digests of it and of what is posted.</summary>
public partial class ZanvoBase
{
    /// <summary>For scripts that nobody set another level for.</summary>
    private const int USUAL_LOG_LEVEL = 222;

    private readonly Dictionary<string, int> cgiLogLevel_ = [];

    /// <summary>How much the server notes of a script's requests: what was sent, received and asked.</summary>
    public void SetLogLevel(string cgi, int send, int recv, int query) =>
        cgiLogLevel_[cgi] = (send == -1 ? 2 : send) * 100 + (recv == -1 ? 2 : recv) * 10 + (query == -1 ? 3 : query);

    /// <summary>A key with its value; nothing when the value is empty.</summary>
    public static string MakeQuery(string query, string param) => string.IsNullOrEmpty(param)
        ? "" : $"{(query.StartsWith('&') ? "" : "&")}{query}{(query.EndsWith('=') ? "" : "=")}{URLEncoder.Encode(param.Replace("\b", ""))}";

    public static string MakeQuery(string query, int param) => MakeQuery(query, JString.ValueOf(param));

    /// <summary>The address of a script with its query, of a path on the server, or of a script elsewhere.</summary>
    /// <param name="send">What will be posted, or null.</param>
    public string MakeUrl(string cgi, byte[] send = null) => MakeUrl(this, appliVersion_, userId_, host_, cgi, send);

    public static string MakeUrl(ZanvoBase ks, int appliVersion, string userId, string host, string cgi, byte[] send)
    {
        bool elsewhere = cgi.StartsWith("http://", StringComparison.Ordinal) || cgi.StartsWith("https://", StringComparison.Ordinal);
        // A slash in the query is always escaped, so the last one ends the folder.
        string folder = elsewhere ? cgi[..(cgi.LastIndexOf('/') + 1)] : "", script = cgi[folder.Length..];
        int end = script.IndexOf('?') is >= 0 and var mark ? mark : script.IndexOf('&');
        string path = end < 0 ? script : script[..end], query = end < 0 ? "" : "&" + script[(end + 1)..];
        foreach (var (key, value) in ((string, string)[])
            [("&pid=", JString.ValueOf(Config.PID)), ("&ver=", JString.ValueOf(appliVersion)), ("&userid=", userId), ("&pkg=", Config.APPLI_NAME)])
        {
            query += query.Contains(key) ? "" : MakeQuery(key, value);
        }
        query = query.Replace("&&", "&").TrimStart('&');
        string address = elsewhere ? folder + path : host + (ProductFolder().IsMatch(path) ? "" : Http.ScriptFolder) + path;
        string url = query == "" ? address : $"{address}?{query}";
        url = elsewhere || ks == null ? url : ks.Proc_changeUrl(url, query == "" ? path : $"{path}?{query}");
        int split = url.IndexOf('?');
        string scrambled = split < 0 ? "" : Base64.Encode(Scramble(Encoding.UTF8.GetBytes(url[(split + 1)..])));
        string clear = split < 0 ? "" : $"&_1={URLEncoder.Encode(scrambled)}&_2={MD5.GetValue(Encoding.UTF8.GetBytes(scrambled))}";
        clear += send == null ? "" : "&_3=" + MD5.GetValue(send);
        int level = ks?.cgiLogLevel_.GetValueOrDefault(GetScriptName(path), USUAL_LOG_LEVEL) ?? USUAL_LOG_LEVEL;
        clear += $"&hl={(Language.Japanese() ? "ja" : "en")}&log={level}&pkg={Config.APPLI_NAME}";
        return $"{(split < 0 ? url : url[..split])}?{clear[1..]}";
    }

    /// <summary>Such an address as people read it.</summary>
    public static string DecodeUrl(string url)
    {
        string readable = URLDecoder.Decode(ScrambledQuery().Replace(
            url, match => Encoding.UTF8.GetString(Scramble(Base64.Decode(URLDecoder.Decode(match.Groups[1].Value))))));
        string[] parts = readable.Split('?', 2);
        var query = parts.ElementAtOrDefault(1)?.Split('&').Distinct().Where(item => !item.StartsWith("_2=") && !item.StartsWith("hl=") && !item.StartsWith("log="));
        return query == null ? readable : $"{parts[0]}?{string.Join('&', query)}";
    }

    /// <summary>Lets a game send scripts elsewhere.</summary>
    protected virtual string Proc_changeUrl(string url, string cgi) => url;

    /// <summary>Scrambles, or reads what was scrambled. It keeps queries out of plain sight in logs; only https protects them.</summary>
    public static byte[] Scramble(byte[] data)
    {
        byte[] key = Encoding.Latin1.GetBytes(Config.QUERY_KEY);
        return key.Length == 0 ? data : [.. data.Select((value, i) => (byte)(value ^ key[i % key.Length]))];
    }

    private static string GetScriptName(string path)
    {
        int end = path.IndexOf(".php", StringComparison.Ordinal) is >= 0 and var php ? php : path.IndexOf(".cgi", StringComparison.Ordinal);
        return end < 0 ? path : path[(path.LastIndexOf('/', end) + 1)..end];
    }

    [GeneratedRegex("/gm[0-9]+/cgi/")]
    private static partial Regex ProductFolder();

    [GeneratedRegex("_1=([^&]*)")]
    private static partial Regex ScrambledQuery();
}
