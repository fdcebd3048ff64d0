namespace game;

/// <summary>The queue in front of the shop, its seats and special cells.</summary>
public partial class StoreInfo
{
    public void AddWaitFloor(ShopChip chip, int index) => throw null;

    public void RemoveLastWaitFloor() => throw null;

    public void AdjustFloor() => throw null;

    public void AdjustFloor(ShopChip[] floor) => throw null;

    /// <summary>How many guests can queue.</summary>
    public int GetQueueMax() => 3 * waitFloors_.Size();

    public int[] GetQueuePosition(int lineNum) => throw null;

    public CacheArray<ShopChip.Chair> GetChair() => throw null;

    public CacheArray<ShopChip.Chair> GetEmptyChair() => throw null;

    public ShopChip.Chair GetMyChair(int id) => throw null;

    public ShopChip GetTicketChip() => throw null;

    public CacheArray<ShopChip> GetCounterChips() => throw null;
}
