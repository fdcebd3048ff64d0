using System.Security.Cryptography;
using System.Text;

namespace zanvo.vexa.ui;

/// <summary>What the server does with a player's account.</summary>
public partial class ZanvoBase
{
    /// <summary>For <see cref="ConnectUser"/>: the server forgets the player and all that he shared.</summary>
    public const string USER_DELETE = "2";

    /// <summary>The part of the digest that is the password.</summary>
    private const int PASSWORD_START = 22, PASSWORD_LENGTH = 16;

    /// <summary>Proves to whoever runs the server that a wish to be deleted is the player's own: only his game can work it out.</summary>
    public string MakeDeletionPassword() =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(friendId_ + userId_))).Substring(PASSWORD_START, PASSWORD_LENGTH);

    /// <summary>Asks the server to do something with the player's account. False when he has none, and nothing happens to anybody else's.</summary>
    public static bool ConnectUser(string operation_mode, string other)
    {
        if (OfflineMode)
        {
            return true;
        }
        int userId = instance_.GetUserIdInt();
        if (userId == -1 || !instance_.IsHimself())
        {
            return false;
        }
        var body = new ByteArrayOutputStream();
        StreamUtil.WriteInt(body, userId);
        if (!string.IsNullOrEmpty(other))
        {
            StreamUtil.WriteString(body, other);
        }
        string query = MakeQuery("pkg", Config.APPLI_NAME) + MakeQuery("c", JLocale.GetDefault().GetCountry()) + MakeQuery("mode", operation_mode);
        Connect("user_operation.php" + query, body.ToByteArray(), false, true);
        return true;
    }

    /// <summary>The server has answered the player's login, and for nobody else. Raises a failure when it doesn't answer.</summary>
    private bool IsHimself()
    {
        try
        {
            return login_ || ConnectLogin(true);
        }
        catch (OtherPlayerException)
        {
            return false;
        }
    }
}
