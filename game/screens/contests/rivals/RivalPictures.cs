#nullable enable
namespace form;

/// <summary>The pictures of rivals, which are only in memory while one of their screens is open.</summary>
internal static class RivalPictures
{
    /// <summary>Owners that have a room and bowls of their own, and how many bowls each has.</summary>
    public const int OWNERS = 4, BOWLS = 3;

    public static ResourceManager Load()
    {
        var set = new ResourceManager();
        set.Load(1, AppData.RES_RIVAL, 0);
        return set;
    }
}
