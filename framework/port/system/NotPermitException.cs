namespace zanvo.vexa.util;

/// <summary>The system doesn't let the program do something. The player is told what he can do about it.</summary>
public sealed class NotPermitException(NotPermitException.PermissionType type, string message, string displayMessage, Exception inner)
    : ZanvoException(message, displayMessage, inner)
{
    private const string STORAGE = "デバイスに設定済みのメインアカウントに切り替えてゲームを再起動してください。",
        OTHER = "アプリの設定画面から「アプリの権限」をすべてオンにして再起動して下さい。";

    public NotPermitException(PermissionType type, string message, Exception inner)
        : this(type, message, $"{Language.LT(type == PermissionType.Storage ? STORAGE : OTHER, "")}<br>{message}", inner)
    {
    }

    public enum PermissionType
    {
        Storage,
    }

    public PermissionType Type => type;

    public override string ToString() => InnerException?.ToString() ?? base.ToString();
}
