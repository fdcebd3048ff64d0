using Noren.Host;

namespace zanvo.vexa.util;

/// <summary>The system doesn't let the program do something. The player is told what he can do about it.</summary>
public sealed class NotPermitException(NotPermitException.PermissionType type, string message, string displayMessage, Exception inner)
    : ZanvoException(message, displayMessage, inner)
{
    public NotPermitException(PermissionType type, string message, Exception inner) : this(type, message, FolderAdvice, inner)
    {
    }

    public enum PermissionType
    {
        Storage,
    }

    public PermissionType Type => type;

    /// <summary>What a player can do whose folder can't be written.</summary>
    public static string FolderAdvice => Language.LT("書き込めないフォルダです:<br><0><br><br>書き込めるようにするか、<br>NOREN_HOMEでほかのフォルダを選んでください。", Machine.System.DataFolder);

    public override string ToString() => InnerException?.ToString() ?? base.ToString();
}
