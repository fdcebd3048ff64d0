namespace game;

/// <summary>Letters to people outside the game: where they find it and the player in it, or that he waits for their answer.</summary>
public abstract partial class FriendData
{
    public string INTRODUCTION_SUBJECT => Write("フレンド申請 <0>");

    public string INTRODUCTION_APPLY_SUBJECT => INTRODUCTION_SUBJECT;

    public string INTRODUCTION_TEXT => Write("<0> for <1>をインストールして<br>フレンドで<br>ID：「<2>」<br>を探してね。<br><br>DLはこっちだよ<br><3>");

    public string INTRODUCTION_APPLY_TEXT => Write("<0> for <1>で<br>フレンド申請したよ!<br>承認してね。");

    /// <summary>Where the game can be had, for whoever reads the letter.</summary>
    private static string Page => $"{Config.SERVER}?gid={Config.PID}&lh={(Language.Japanese() ? "ja" : "en")}";

    private static string Platform => OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "macOS" : "Linux";

    /// <summary>Begins the letter in the player's mail program, where he says whom it goes to. False if there is none.</summary>
    public static bool ActionSendMail(string subject, string text) => Canvas.WriteLetter(subject, text);

    private string Write(string text) => MyFormBase.LT(text, $"{Config.APPLI_NAME}\t{Platform}\t{GetFriendID()}\t{Page}");
}
