#nullable enable
namespace zanvo.vexa.ui;

/// <summary>
/// The player's account on the maker's web pages. He signs in there; the server then knows this installation by its key and tells
/// his id. Without a server there is no account.
/// </summary>
public static class ZanvoAccount
{
    private const string PREF_USROBJID = "USR_OBJ_ID", PREF_KEY = "KEY";

    private const int KEY_LENGTH = 12;

    /// <summary>What the server makes unreadable before it stands in an address.</summary>
    private const string ENC_PRODUCT = "0", ENC_USER = "3", ENC_FRIEND = "4";

    public static bool IsEnabled => !string.IsNullOrEmpty(Config.NUMB_SERVER);

    /// <summary>By this the server knows the installation; whoever has it can ask for the player's id.</summary>
    public static string Key
    {
        get
        {
            if (PlayerPrefs.GetString(PREF_KEY) == "")
            {
                Keep(PREF_KEY, Guid.NewGuid().ToString("N")[..KEY_LENGTH]);
            }
            return PlayerPrefs.GetString(PREF_KEY);
        }
    }

    /// <summary>Empty until the player has signed in.</summary>
    public static string UserObjectId => PlayerPrefs.GetString(PREF_USROBJID);

    public static bool IsLogined => UserObjectId != "";

    /// <summary>This installation belongs to nobody any more.</summary>
    public static void Reset() => Keep(PREF_USROBJID, "");

    /// <summary>Asks whether the player has signed in meanwhile. For workers, as what follows: they wait for the server.</summary>
    public static void UpdateUserObjectId()
    {
        if (Ask("getUsrObjId.php", Key) is { Length: > 0 } id)
        {
            Keep(PREF_USROBJID, id);
        }
    }

    /// <summary>Opens the page on which the player signs in.</summary>
    public static void OpenLoginPage() => Canvas.OpenBrowser(Http.GetHttpsUrl(
        $"{Config.NUMB_SERVER}html/login.html?keyword1={Product("E101")}&keyword2={Key}&keyword3={Friend("E121")}"));

    /// <summary>Opens the page about the player's account.</summary>
    public static void OpenMyPage() => Canvas.OpenBrowser(Http.GetHttpsUrl(
        $"{Config.ZANVO_ACOUNT_SERVER}mypage.php?keyword={User()}&keyword1={Product("E102")}&keyword2={Key}&keyword3={Friend("E122")}"));

    public static void OpenFriendSearch() => Canvas.OpenBrowser(Http.GetHttpsUrl(
        $"{Config.ZANVO_ACOUNT_SERVER}friend_find.php?keyword={User()}&keyword1={Product("E102")}&keyword2={Key}"));

    private static string User() => Encode(ENC_USER, UserObjectId, "E111");

    private static string Product(string error) => Encode(ENC_PRODUCT, JString.ValueOf(Config.PID), error);

    private static string Friend(string error) => Encode(ENC_FRIEND, ZanvoBase.GetInstance().GetFriendId(), error);

    /// <param name="error">Tells the maker which step failed, when a player asks him.</param>
    private static string Encode(string kind, string value, string error) => Ask("getEncKeyOpenSSL.php", value, kind) is { Length: > 0 } code
        ? URLEncoder.Encode(code) : throw new ZanvoException(error, $"{Language.TranslateText("サーバーエラーが発生しました。", true)}\n({error})", null);

    private static string Ask(string script, params string[] keys) =>
        IsEnabled ? IApplication.DoProcOnSrv(Http.GetHttpsUrl(Config.NUMB_SERVER + script), keys) : "";

    private static void Keep(string key, string value)
    {
        PlayerPrefs.SetString(key, value);
        PlayerPrefs.Save();
    }
}
