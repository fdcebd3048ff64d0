using System.Globalization;

namespace zanvo.vexa.ui;

/// <summary>Handing the game over to another machine through a server.</summary>
public partial class ZanvoBase
{
    private const string TRANSFER_SCRIPT = "migration.php";

    /// <summary>Leaves a package on the server and answers the code that fetches it; null offline.</summary>
    public static string ConnectMigrationStart(byte[] data) => OfflineMode ? null : GetText(Connect(TRANSFER_SCRIPT + MakeQuery("mode", "start"), data));

    /// <summary>The package behind a code; null offline.</summary>
    public static byte[] ConnectMigrationRead(string pw) => OfflineMode ? null : Expand(Migrate("read", pw));

    /// <summary>Tells that the package has arrived.</summary>
    public static int ConnectMigrationComplete(string pw) => OfflineMode ? MIGRATION_NONE : ToInt(GetText(Migrate("complete", pw)));

    public static int ConnectMigrationCancel(string pw) => OfflineMode ? MIGRATION_NONE : ToInt(GetText(Migrate("cancel", pw)));

    /// <summary>When the package was left there, or -1.</summary>
    public static long ConnectMigrationCheck(string pw, string backUserid) => !OfflineMode && long.TryParse(
        GetText(Migrate("check", pw, MakeQuery("back_userid", backUserid))), NumberStyles.None, CultureInfo.InvariantCulture, out long time) && time > 0 ? time : -1;

    /// <summary><see cref="MIGRATION_START"/> while it waits, <see cref="MIGRATION_COMPLETE"/> when it has arrived, or <see cref="MIGRATION_NONE"/>.</summary>
    public static int ConnectMigrationState(string pw) => OfflineMode ? MIGRATION_NONE : ToInt(GetText(Migrate("state", pw)));

    private static byte[] Migrate(string mode, string pw, string more = "") => Connect(TRANSFER_SCRIPT + MakeQuery("mode", mode) + MakeQuery("pw", pw) + more);
}
