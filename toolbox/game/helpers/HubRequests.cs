using cfg;
using System.Text;

namespace main;

/// <summary>Passwords, and requests for a maker's own scripts on a server.</summary>
public static class HubRequests
{
    private static string Versioned(string address, params string[] query) =>
        string.IsNullOrEmpty(address) ? "" : $"{address}&ver={AppData.APPLI_VERSION}{string.Concat(query)}";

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

    private static byte[] PasswordKey => Encoding.UTF8.GetBytes(MyConfig.PASSWORD_KEY);

    extension(AppData)
    {
        /// <summary>A key with its value; nothing without a value.</summary>
        public static string MakeQuery(string query, string param) => param == null ? "" : query + Uri.EscapeDataString(param);

        public static string CgiRegistURL(string cm, string r) => Versioned(Config.URL_REGIST, AppData.MakeQuery("&cm=", cm), AppData.MakeQuery("&r=", r));

        public static string CgiRegistScoreURL(string m, string s, string r) =>
            Versioned(Config.URL_REGIST_SCORE, AppData.MakeQuery("&m=", m), AppData.MakeQuery("&s=", s), AppData.MakeQuery("&r=", r));

        public static string CgiGetScoreURL(string m) => Versioned(Config.URL_GET_SCORE, AppData.MakeQuery("&m=", m));

        public static string CgiRankingURL(string m, string r, string p) =>
            Versioned(Config.URL_RANKING, AppData.MakeQuery("&m=", m), AppData.MakeQuery("&r=", r), AppData.MakeQuery("&p=", p));

        /// <summary>Null when it fails; <see cref="GetHttpErrorText"/> tells why.</summary>
        public static byte[] CgiRegist(string cm, string r) => Request(AppData.CgiRegistURL(cm, r), true);

        public static byte[] CgiRegistScore(string m, string s, string r) => Request(AppData.CgiRegistScoreURL(m, s, r), false);

        public static byte[] CgiGetScore(string m) => Request(AppData.CgiGetScoreURL(m), false);

        public static byte[] CgiRanking(string m, string r, string p) => Request(AppData.CgiRankingURL(m, r, p), false);

        /// <summary>What to tell the player about the last request that failed.</summary>
        public static string GetHttpErrorText() => Http.GetErrorText();

        public static string PasswordEncode(byte[] src)
        {
            byte[] packed = Compressor.Compress(src);
            byte[] block = [.. BitConverter.GetBytes(CRC64.GetValue(packed)), .. packed];
            Encrypter.Encode(block, PasswordKey);
            return Base64.Encode(block);
        }

        /// <summary>The data of such a text; null when it is none or a letter of it is wrong.</summary>
        public static byte[] PassworDecode(string src)
        {
            // The last letters may hold bits that no byte needs; a wrong one there counts too.
            if (Base64.Decode(src) is not { Length: >= sizeof(long) } block || Base64.Encode(block) != src)
            {
                return null;
            }
            Encrypter.Decode(block, PasswordKey);
            byte[] packed = block[sizeof(long)..];
            return BitConverter.ToInt64(block) == CRC64.GetValue(packed) ? Compressor.Expand(packed) : null;
        }
    }
}
