namespace form;

/// <summary>Festivals, as other screens open them.</summary>
public partial class SubForm2
{
    /// <summary>Medals for which festivals are open at once.</summary>
    public const int FORCE_FES_COST = 3;

    /// <summary>What a festival that is over has brought.</summary>
    public static SubForm CreateFesResult(Fes festival) => new FestivalResultScreen(new(festival)) { RightKey = AppData.SOFT_NONE }.Open();

    /// <summary>The way to festivals, which are held in some hours only.</summary>
    public static SubForm CreateFestivals()
    {
        // Whoever is busy is told so before he pays for anything.
        bool isBusy = apdat_.player_.fes_ != null || apdat_.player_.sugoroku_ != null;
        return new(isBusy || apdat_.player_.fesReceiptTime_.Get() > 0 ? TYPE_FES : TYPE_FES_FORCE_OPEN);
    }
}
