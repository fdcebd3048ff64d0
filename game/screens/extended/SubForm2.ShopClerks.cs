namespace form;

/// <summary>What can be done for all clerks of a shop.</summary>
public partial class SubForm2
{
    /// <summary>Opened from the main screen, not from the screens of a shop.</summary>
    public bool shortCut_;

    public static SubForm2 CreateSelectClerkMode(StoreInfo store, bool shortCut) =>
        new(TYPE_SELECT_CLERK_MODE) { storeInfo_ = store, shortCut_ = shortCut };

    /// <summary>Uses an item on all of them.</summary>
    public static SubForm2 CreateUseClerkItem(StoreInfo store) => new(TYPE_USE_CLERK_ITEM) { storeInfo_ = store };
}
