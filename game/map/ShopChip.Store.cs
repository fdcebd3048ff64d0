namespace game;

public partial class ShopChip
{
    /// <summary>What a cell holds inside a shop.</summary>
    public partial class Store
    {
        public ShopChip parentChip_;
        public StoreInfo info_;

        /// <summary>The part types of the floor and the frame of the wall; -1 for none.</summary>
        public int floorType_ = -1, wallFrame_ = -1;

        public Equip equip_;
        public Vector<Chair> chair_;
        public Parts parts_;

        public Store()
        {
        }

        public Store(ShopChip chip, StoreDataManager.StoreObj obj, StoreInfo info, bool reverse) => throw null;

        public void Init(ShopChip chip, int floorType, int objModelID, int objType, int objFrame, StoreInfo info) => throw null;

        public StoreParts GetFloor() => throw null;

        public StoreParts GetParts() => throw null;

        public int GetPartsType() => throw null;

        public int GetPartsDir() => throw null;

        public bool CheckWallWalk(int dir) => throw null;

        public bool CheckWallWalkThis(int dir) => throw null;

        public static int ConvTypeToModelID(int type, int[] pattern) => throw null;
    }
}
