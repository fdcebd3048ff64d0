namespace zanvo.vexa.ui;

/// <summary>What the server does with a player's account.</summary>
public partial class ZanvoBase
{
    /// <summary>For <see cref="ConnectUser"/>: the server forgets the player and all that he shared.</summary>
    public const string USER_DELETE = "2";

    /// <summary>Asks the server to do something with the player's account. False when he has none.</summary>
    public static bool ConnectUser(string operation_mode, string other)
    {
        if (OfflineMode)
        {
            return true;
        }
        int userId = instance_.GetUserIdInt();
        if (userId == -1)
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
}
