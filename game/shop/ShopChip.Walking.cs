namespace game;

/// <summary>Where one can walk from a cell, and what each step costs.</summary>
public partial class ShopChip
{
    private const short OUTSIDE = -2, BARRED = -1;

    /// <summary>The direction of a neighbour on which a counter stands; -1 for none.</summary>
    public int counterSide_ = -1;

    public bool IsBesideCounter => counterSide_ != -1;

    /// <summary>Works out the steps to all neighbours.</summary>
    public void UpdateNeighborRouteCost()
    {
        object? thisObj = GetObject();
        counterSide_ = -1;
        for (int dir = 0; dir < Lib.DIR_LIST.Length; dir++)
        {
            ShopChip? next = GetNeighbor(dir);
            counterSide_ = next?.store_?.GetPartsType() == StoreParts.TYPE_COUNTER ? dir : counterSide_;
            int factor = next == null || next.IsWall()
                ? OUTSIDE
                : CheckThisObj(dir, thisObj) ? next.GetStepFactor(dir, this, thisObj) : BARRED;
            neighborRouteCost_[NROUTE_DFS][dir] = (short)(factor < 0 ? factor : MapBase.ONE_STEP_COST);
            neighborRouteCost_[NROUTE_DIJKSTRA][dir] = (short)(factor < 0 ? factor : factor * MapBase.ONE_STEP_COST);
        }
    }

    /// <summary>Whether one may leave the cell in a direction.</summary>
    /// <param name="thisObj">What stands on the cell.</param>
    public bool CheckThisObj(int dir, object? thisObj)
    {
        if (IsWall())
        {
            return false;
        }
        return thisObj switch
        {
            WaitFloor floor => (floor.walkFlag_ & WaitFloor.DIR_LIST[dir]) == 0,
            Store store => store.CheckLeave(dir),
            _ => true,
        };
    }

    private static int Opposite(int dir) => (dir + 2) % 4;

    /// <summary>How many plain steps a step onto this cell counts for; below 0 it is barred.</summary>
    private int GetStepFactor(int dir, ShopChip from, object? fromObj)
    {
        switch (GetObject())
        {
            case ChipModel model:
                return GetStepFactor(model, dir, from, fromObj);
            case WaitFloor floor:
                return (floor.walkFlag_ & WaitFloor.DIR_LIST[Opposite(dir)]) == 0 ? 6 : BARRED;
            case Store store:
                return store.GetStepFactor(dir, building_ != null);
            default:
                return BARRED;
        }
    }

    private static int GetStepFactor(ChipModel model, int dir, ShopChip from, object? fromObj)
    {
        switch (model.type_)
        {
            case ChipModel.TYPE_SHOP_OUT_FLOOR:
                object? ground = fromObj is Store store && store.GetFloor() == null ? from.GetBaseModel() : fromObj;
                return ground is ChipModel { type_: ChipModel.TYPE_SHOP_OUT_FLOOR or ChipModel.TYPE_SIDE_WALK or ChipModel.TYPE_ENTRANCE }
                    ? 1
                    : BARRED;
            case ChipModel.TYPE_SHOP_IN_FLOOR:
                bool fenced = fromObj is WaitFloor floor && (floor.railFlag_ & WaitFloor.DIR_LIST[dir]) != 0;
                return fenced ? BARRED : model.floorEffect_ < 1 ? 2 : 1;
            case ChipModel.TYPE_ROAD:
                return fromObj is ChipModel { type_: ChipModel.TYPE_ROAD or ChipModel.TYPE_SIDE_WALK } ? 21 : BARRED;
            case ChipModel.TYPE_SIDE_WALK or ChipModel.TYPE_ENTRANCE:
                return 1;
            case ChipModel.TYPE_BUILD:
                return 51;
            default:
                return BARRED;
        }
    }

    public partial class Store
    {
        /// <summary>By frame of the wall, the sides that it closes.</summary>
        private static readonly int[] wallSides_ = [1, 2, 4, 8, 8 | 1, 1 | 2, 2 | 4, 4 | 8];

        /// <summary>Whether the wall lets in someone who walks in a direction.</summary>
        public bool CheckWallWalk(int dir) => CheckWallWalkThis(Opposite(dir));

        /// <summary>Whether the wall lets out someone who walks in a direction.</summary>
        public bool CheckWallWalkThis(int dir) => wallFrame_ == -1 || (wallSides_[wallFrame_] & 1 << dir) == 0;

        /// <summary>Whether one may walk off the cell in a direction.</summary>
        internal bool CheckLeave(int dir)
        {
            if (!CheckWallWalkThis(dir))
            {
                return false;
            }
            int type = GetPartsType(), frame = GetPartsFrame();
            if (type == StoreParts.TYPE_COUNTER && frame > 3)
            {
                return dir == frame % 4 || dir == (frame + 3) % 4;
            }
            bool open = type switch
            {
                StoreParts.TYPE_TICKET => dir != GetPartsDir(),
                StoreParts.TYPE_TABLE_BIG => dir % 2 != frame,
                StoreParts.TYPE_TABLE or StoreParts.TYPE_COUNTER => dir != Opposite(frame),
                _ => true,
            };
            return open && !IsEquipSide(Opposite(dir));
        }

        /// <summary>How many plain steps a step onto the cell counts for; below 0 it is barred.</summary>
        internal int GetStepFactor(int dir, bool building)
        {
            int type = GetPartsType(), frame = GetPartsFrame();
            bool closed = type == StoreParts.TYPE_TABLE || type == StoreParts.TYPE_COUNTER && frame <= 3;
            if (!CheckWallWalk(dir) || closed && dir == frame || IsEquipSide(dir))
            {
                return BARRED;
            }
            int factor = building ? 51 : 1;
            factor += type switch
            {
                StoreParts.TYPE_TABLE_BIG => 100,
                StoreParts.TYPE_COUNTER when closed => 5,
                _ => 0,
            };
            return GetFloor() == null ? factor + 10 : factor;
        }

        /// <summary>Equipment is worked at from its front, so nobody comes over it from behind.</summary>
        private bool IsEquipSide(int dir) => equip_?.GetModel() != null && dir is 1 or 2 && equip_.dir_ == dir;
    }
}
