namespace form;

/// <summary>What the screens of friends have in common, and how they are opened from elsewhere.</summary>
public static class FriendForm
{
    private const int MINUTE = 60, HOUR = 60 * MINUTE, DAY = 24 * HOUR;

    private const string FAILED = "通信できませんでした。|設定を確認し時間を|おいて挑戦してください。&ﾌﾚﾝﾄﾞは<friend_max>人まで登録できます";

    /// <summary>The friends' street.</summary>
    public static SubForm GetCurrentForm() => WithName(new FriendsScreen()).Open();

    /// <summary>A screen that meets other players; who has no name for them yet chooses one first.</summary>
    public static Screen WithName(Screen screen) => FriendData.GetInstance().CheckRegistFriend() ? screen : new FriendNameScreen(screen);

    /// <summary>How long ago somebody played last; both times are in seconds.</summary>
    public static string GetBootTime(long now, long sec)
    {
        long passed = now - sec;
        return passed < 5 * MINUTE ? LT("5分前") : passed < HOUR / 2 ? LT("30分前") : passed < HOUR ? LT("1時間前")
            : passed < DAY ? LT("<0>時間前", passed / HOUR) : passed < 11 * DAY ? LT("<0>日前", passed / DAY) : LT("10日以上前");
    }

    /// <summary>What a player reads when the server has refused something.</summary>
    /// <param name="error">The server's own words. Behind a "&amp;" it may say more, and bars are only for narrow windows.</param>
    internal static string Explain(string error, int code, string name)
    {
        string text = LT(string.IsNullOrEmpty(error) ? FAILED : error).Replace("<friend_max>", JString.ValueOf(FriendData.GetInstance().FRIEND_MAX));
        text = StringUtil.Replace(text, name).Replace("|", "").Replace("&", "<br>");
        return code == ErrorCode.ERROR_FRIEND_FAILE_APPROBE ? text + "<br>" + LT("相手のフレンドがいっぱいかも") : text;
    }

    private static string LT(string text) => MyFormBase.LT(text);

    private static string LT(string text, long arg) => MyFormBase.LT(text, arg);
}
