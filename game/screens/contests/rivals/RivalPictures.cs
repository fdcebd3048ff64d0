namespace form;

/// <summary>The pictures of rivals, which are only in memory while one of their screens is open.</summary>
internal static class RivalPictures
{
    /// <summary>How many bowls each owner has.</summary>
    public const int BOWLS = 3;

    public static ResourceManager Load()
    {
        var set = new ResourceManager();
        set.Load(1, AppData.RES_RIVAL, 0);
        return set;
    }
}
