namespace game;

/// <summary>The shops on the map.</summary>
public partial class ShopMap
{
    public void BuildStore(ShopChip chip, int modelID, sbyte reverse, sbyte isBuild) => throw null;

    public void BuildWaitFloor(ShopChip parent, ShopChip floor, int index) => throw null;

    public void DeleteWaitoFloor(ShopChip parent, ShopChip floor) => throw null;

    public void SetMainShop(int lv) => throw null;

    /// <returns>Whether the shop moved; if not, everything stays as it was.</returns>
    public bool MoveMainShop(int prefectureID, int lv) => throw null;

    public bool LevelpMainShop(int lv) => MoveMainShop(-1, lv);

    public void AdjustFloor() => throw null;

    public void AdjustFriendArea() => throw null;

    public Vector<ShopChip> GetEnemyApperPos() => throw null;

    public bool CheckApperEnemyStore(StoreData d, ShopChip c) => throw null;

    public void BuildEnemyStore(EnemyStoreModel e, ShopChip chip, StoreData model, sbyte isLeft) => throw null;

    public Vector<StoreInfo> GetEnemyStore() => throw null;

    public void BuildFriendStore(FriendInfo rf) => throw null;

    public ShopChip GetBuildFriendStorePosChip() => throw null;

    public StoreInfo GetStore(ShopChip chip) => throw null;

    public void DestructStore(ShopChip chip) => throw null;

    public Vector<StoreInfo> GetEnableStores() => throw null;
}
