namespace form;

/// <summary>Other players' shops, as other screens open them.</summary>
public partial class SubForm2
{
    /// <summary>Looks into a shop whose likeness is there already.</summary>
    public static SubForm CreateShowFriendDetail(FriendInfo friend) => new FriendVisitScreen(friend).Open();

    /// <summary>Asks whether a guest shall leave at once.</summary>
    public static SubForm CreateFriendForceReturn(StoreInfo storeInfo) => new FriendGoodbyeScreen(storeInfo).Open();

    /// <summary>What a guest serves and sells.</summary>
    public static SubForm CreateFriendShop(StoreInfo storeInfo) => new FriendShopScreen(storeInfo).Open();
}
