using System.Globalization;
using System.Text;

namespace zanvo.vexa.ui;

/// <summary>Handing the game over to another device through the server, and what the server does with an account.</summary>
public partial class ZanvoBase
{
    private const string TRANSFER_SCRIPT = "migration.php";

    /// <summary>Leaves a package on the server and answers the code that fetches it; null offline.</summary>
    public static string ConnectMigrationStart(byte[] data) => OfflineMode ? null : GetText(Connect(TRANSFER_SCRIPT + MakeQuery("mode", "start"), data));

    /// <summary>The package behind a code; null offline.</summary>
    public static byte[] ConnectMigrationRead(string pw) => OfflineMode ? null : Expand(Migrate("read", pw));

    /// <summary>Tells that the package has arrived and works.</summary>
    public static int ConnectMigrationComplete(string pw) => OfflineMode ? -1 : ToInt(GetText(Migrate("complete", pw)));

    public static int ConnectMigrationCancel(string pw) => OfflineMode ? -1 : ToInt(GetText(Migrate("cancel", pw)));

    /// <summary>The time from which on a package is fetched no more, or -1.</summary>
    public static long ConnectMigrationCheck(string pw, string backUserid) => !OfflineMode && long.TryParse(
        GetText(Migrate("check", pw, MakeQuery("back_userid", backUserid))), NumberStyles.None, CultureInfo.InvariantCulture, out long time) && time > 0 ? time : -1;

    /// <summary><see cref="MIGRATION_START"/>, <see cref="MIGRATION_COMPLETE"/> or -1.</summary>
    public static int ConnectMigrationState(string pw) => OfflineMode ? -1 : ToInt(GetText(Migrate("state", pw)));

    /// <summary>Lets the server do something with the player's account; "2" deletes it. False when there is none.</summary>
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

    /// <summary>Packs data behind the letters "ZIP". What doesn't get smaller, or doesn't come out again as it went in, stays as it is.</summary>
    public static byte[] Compress(byte[] data, bool verify)
    {
        if (data is not { Length: > 0 })
        {
            return data;
        }
        byte[] packed = Compressor.Compress(data);
        return packed.Length < data.Length && (!verify || Compressor.Expand(packed).AsSpan().SequenceEqual(data)) ? [.. "ZIP"u8, .. packed] : data;
    }

    public static byte[] Expand(byte[] data) => data is { Length: > 3 } && data.AsSpan().StartsWith("ZIP"u8) ? Compressor.Expand(data[3..]) : data;

    private static byte[] Migrate(string mode, string pw, string more = "") => Connect(TRANSFER_SCRIPT + MakeQuery("mode", mode) + MakeQuery("pw", pw) + more);
}
