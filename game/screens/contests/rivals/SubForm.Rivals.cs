namespace form;

/// <summary>Shops that leave the street, as other screens let them.</summary>
public partial class SubForm
{
    /// <summary>A rival is beaten.</summary>
    /// <param name="defeat">In a battle, not by his costs.</param>
    /// <param name="score">The chances that the player's bowl had there.</param>
    public static SubForm CreateDefeatRivalStore(StoreInfo info, bool defeat, int score) => new RivalDefeatScreen(info, defeat ? score : -1).Open();

    /// <summary>A rival has earned enough.</summary>
    public static SubForm CreateRivalEscape(StoreInfo info) => new ShopLeavesScreen(info).Open();

    /// <summary>A branch has no funds any more.</summary>
    public static SubForm CreatePlayerEscape(StoreInfo info) => new ShopLeavesScreen(info).Open();

    /// <summary>A friend goes home.</summary>
    /// <param name="isSentHome">Before his time is over, so that there is nothing to report.</param>
    public static SubForm CreateFriendEscape(StoreInfo info, bool isSentHome) => new ShopLeavesScreen(info, isSentHome).Open();
}
