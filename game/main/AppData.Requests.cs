namespace main;

/// <summary>Scores and rankings of all players, which scripts on a server keep. Requests wait for the reply, so workers make them.</summary>
public partial class AppData
{
    /// <summary>A key with its value; nothing without a value.</summary>
    public static string MakeQuery(string query, string param) => param == null ? "" : query + Uri.EscapeDataString(param);

    public static string CgiRegistURL(string cm, string r) => Versioned(Config.URL_REGIST, MakeQuery("&cm=", cm), MakeQuery("&r=", r));

    public static string CgiRegistScoreURL(string m, string s, string r) =>
        Versioned(Config.URL_REGIST_SCORE, MakeQuery("&m=", m), MakeQuery("&s=", s), MakeQuery("&r=", r));

    public static string CgiGetScoreURL(string m) => Versioned(Config.URL_GET_SCORE, MakeQuery("&m=", m));

    public static string CgiRankingURL(string m, string r, string p) =>
        Versioned(Config.URL_RANKING, MakeQuery("&m=", m), MakeQuery("&r=", r), MakeQuery("&p=", p));

    /// <summary>Null when it fails; <see cref="GetHttpErrorText"/> tells why.</summary>
    public static byte[] CgiRegist(string cm, string r) => Request(CgiRegistURL(cm, r), true);

    public static byte[] CgiRegistScore(string m, string s, string r) => Request(CgiRegistScoreURL(m, s, r), false);

    public static byte[] CgiGetScore(string m) => Request(CgiGetScoreURL(m), false);

    public static byte[] CgiRanking(string m, string r, string p) => Request(CgiRankingURL(m, r, p), false);

    /// <summary>What to tell the player about the last request that failed.</summary>
    public static string GetHttpErrorText() => Http.GetErrorText();

    private static string Versioned(string address, params string[] query) =>
        string.IsNullOrEmpty(address) ? "" : $"{address}&ver={APPLI_VERSION}{string.Concat(query)}";

    private static byte[] Request(string url, bool check)
    {
        try
        {
            return Http.Connect(url, null, check);
        }
        catch (Exception e) when (e is IOException or ZanvoException)
        {
            Log.Info("A request failed", e);
            return null;
        }
    }
}
