namespace main;

/// <summary>
/// The hub that every screen, record and walker reaches: forms, picture sets, tables, saves and the player.
/// One file a concern.
/// </summary>
public partial class AppData
{
    private static AppData apdat_;

    public static AppData GetInstance() => apdat_ ??= new AppData();
}
