namespace game;

/// <summary>
/// Games that wait for another machine. The town knows no other machine, so a package lies in a folder for the player to carry it there, in a
/// file that is named by its code.
/// </summary>
public sealed partial class Town
{
    private static byte[] Migrate(Request request)
    {
        string code = request["pw"];
        return request["mode"] switch
        {
            "start" when SavePackage.Read(request.Body) != null => Text(PackageFolder.Add(request.Body)),
            "read" => PackageFolder.Find(code) ?? throw new Refusal(ErrorCode.ERROR_PARAM_MISSING, "このコードのお店が見つかりません。"),
            "complete" => Text(ZanvoBase.MIGRATION_COMPLETE),
            "cancel" => Remove(code),
            "state" => Text(PackageFolder.Has(code) ? ZanvoBase.MIGRATION_START : ZanvoBase.MIGRATION_NONE),
            "check" => Text(PackageFolder.TimeOf(code)),
            _ => throw new Refusal(ErrorCode.ERROR_PARAM_NG, ""),
        };
    }

    private static byte[] Remove(string code)
    {
        PackageFolder.Remove(code);
        return Text(ZanvoBase.MIGRATION_NONE);
    }
}
