namespace zanvo.common.cfg;

/// <summary>The addresses of the servers. Without <see cref="SERVER"/> they are empty, and every request to them ends at once.</summary>
public partial class Config
{
    /// <summary>The root that all addresses below begin with, with a slash at the end; empty when there is no server.</summary>
    public static string SERVER = "";

    /// <summary>Scrambles the queries of scripts; the server has the same. Empty leaves them as they are.</summary>
    public static string QUERY_KEY = "";

    /// <summary>Stands in the query of every script's address.</summary>
    public static string CGI_COMMON_QUERY = "";

    /// <summary>The scripts of the rankings.</summary>
    public static string URL_REGIST, URL_RANKING, URL_REGIST_SCORE, URL_GET_SCORE;

    /// <summary>The folder of the product, a script in it, and the data to load from it.</summary>
    public static string URL_PACKAGE, URL_SP, URL_DATA;

    /// <summary>Pages for the player.</summary>
    public static string URL_SITE, URL_REVIEW, URL_NOTES, URL_PRIVACY;

    public static string ZANVO_ACOUNT_SERVER, NUMB_SERVER, ZANVO_NOTIFICATION_SERVER;

    /// <summary>Works the addresses out from the other settings.</summary>
    public static void Init()
    {
        string folder = $"packages/gm{PID}/";
        URL_REGIST = Script(folder + "regist.php");
        URL_RANKING = Script(folder + "ranking.php");
        URL_REGIST_SCORE = Script(folder + "regist_score.php");
        URL_GET_SCORE = Script(folder + "get_score.php");
        URL_SP = Script(folder + "save.php");
        URL_PACKAGE = Address($"{folder}{APPLI_NAME}.jar");
        URL_DATA = Address(folder + "903/");
        URL_SITE = Address($"android/{(Language.JapanesePackage() ? "" : "en/")}?pid={PID}&from=on50");
        URL_REVIEW = Address($"?gid={PID}&action=write-review");
        URL_NOTES = Address($"android/{(Language.JapanesePackage() ? "" : "en/")}policy/app_gm{PID}_kiyaku.html");
        URL_PRIVACY = Address($"priv.html?pid={PID}");
        ZANVO_ACOUNT_SERVER = Address("web/");
        NUMB_SERVER = Address("ncmb/");
        ZANVO_NOTIFICATION_SERVER = Address("android/notification/cgi/");
    }

    private static string Address(string path) => SERVER == "" ? "" : SERVER + path;

    private static string Script(string path) => Address($"{path}?{CGI_COMMON_QUERY}&pid={PID}");
}
