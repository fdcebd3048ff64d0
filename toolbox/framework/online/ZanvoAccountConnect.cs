#nullable enable
using System.Text;

namespace zanvo.vexa.ui;

/// <summary>
/// Keeps the code of a game that was handed over with the player's account on the web, so that his next device finds it there. It waits for the
/// server, so workers call it; without an account or an answer there is nothing to keep or find.
/// </summary>
public static class ZanvoAccountConnect
{
    private const string SCRIPT = "external_zanvogame/zanvogame_migration.php", NOTHING = "-99";

    /// <summary>True when the server has taken the code.</summary>
    public static bool SendZanvoAccountMigData(string code) => Ask(ZanvoBase.MakeQuery("mode", "start") + ZanvoBase.MakeQuery("pw", code)) != "";

    /// <summary>Who the player was, his code, and when the game was sent, in seconds; null when his account has none.</summary>
    public static string[]? GetZanvoAccountMigData() =>
        Ask(ZanvoBase.MakeQuery("mode", "read")) is var reply and not NOTHING && reply.Split(',', StringSplitOptions.TrimEntries) is { Length: 3 } parts ? parts : null;

    private static string Ask(string query)
    {
        if (!ZanvoAccount.IsLogined || !ZanvoAccount.IsEnabled)
        {
            return "";
        }
        try
        {
            return ZanvoBase.GetText(ZanvoBase.Connect(Config.ZANVO_ACOUNT_SERVER + SCRIPT + query, Encoding.UTF8.GetBytes(ZanvoAccount.UserObjectId)));
        }
        catch (Exception e) when (e is IOException or ZanvoException)
        {
            Log.Info("The account can't be asked", e);
            return "";
        }
    }
}
