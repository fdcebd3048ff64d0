namespace game;

/// <summary>Where something may be built.</summary>
public partial class ShopMap
{
    public void SetBuildOkArea(Player.BuildChipInfo info) => throw null;

    public void SetBuildKitchenOkArea(StoreEquip equip) => throw null;

    public void SetStoreInBuildOkArea(Player.BuildTableInfo info) => throw null;

    public void SetStoreOkArea(Player.BuildStoreInfo info) => throw null;

    public void SetDestructOkArea() => throw null;

    public void SetReplaceOkArea() => throw null;

    public void SetFloorOkArea() => throw null;

    public bool CheckBuild(ChipModel model, int pax, int pay, int dir) => throw null;

    public bool CheckKitchenBuild(ShopChip chip) => throw null;

    public bool CheckStoreInBuild(ShopChip chip, StoreParts model, int frame) => throw null;

    public bool StoreAddCheck(StoreData lay, int ax, int ay, bool reverse) => throw null;

    public Vector<int[]> GetSetWaitFloorList(StoreData lay, int ax, int ay, bool reverse, Vector<ShopChip> floor) => throw null;

    public Vector<int[]> GetSetWaitFloorList(StoreInfo info) => throw null;

    public bool CheckNoBuildArea(int ax, int ay) => throw null;

    public void SetWaitFloorNobuild(sbyte flag) => throw null;

    public Vector<ShopChip> BuildArea(ChipModel model, int pax, int pay, int dir) => throw null;

    public Vector<ShopChip> GetStoreInBuildArea(ShopChip chip, StoreParts model, int frame) => throw null;

    public Vector<ShopChip> GetEntranceBuildPos(int angle) => throw null;
}
