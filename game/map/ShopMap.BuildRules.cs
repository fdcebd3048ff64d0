namespace game;

/// <summary>Where something may be built.</summary>
public partial class ShopMap
{
    /// <summary>Where the player's present tool may be used.</summary>
    public Vector<ShopChip> buildOkPos_ = new();

    /// <summary>Entrances have places of their own: see <see cref="GetEntranceBuildPos"/>.</summary>
    public void SetBuildOkArea(Player.BuildChipInfo info) => buildOkPos_ = GetChips(chip =>
        info.model_.type_ != ChipModel.TYPE_ENTRANCE && CheckBuild(info.model_, chip.GetAX(), chip.GetAY(), info.rotale_));

    public void SetBuildKitchenOkArea(StoreEquip equip) => buildOkPos_ = GetChips(CheckKitchenBuild);

    public void SetStoreInBuildOkArea(Player.BuildTableInfo info) =>
        buildOkPos_ = GetChips(chip => CheckStoreInBuild(chip, info.parts_, info.rotate_));

    public void SetStoreOkArea(Player.BuildStoreInfo info) =>
        buildOkPos_ = GetChips(chip => StoreAddCheck(info.model_, chip.GetAX(), chip.GetAY(), info.rotate_ == 0));

    public void SetDestructOkArea() => buildOkPos_ = GetChips(chip => chip.IsDestruct(false));

    public void SetReplaceOkArea() => buildOkPos_ = GetChips(chip => chip.IsDestruct(true));

    public void SetFloorOkArea() => buildOkPos_ = GetChips(chip => chip.CheckBuildFloor());

    /// <summary>Whether a building fits with its last cell there.</summary>
    public bool CheckBuild(ChipModel model, int pax, int pay, int dir)
    {
        foreach (var chip in GetFootprint(model, pax, pay, dir))
        {
            if (chip?.CheckBuild(true) != true || chip.waitFloor_ != null || IsBesideEntrance(chip))
            {
                return false;
            }
            // On the head shop's street only the shop itself can be furnished, and inside shops only with what does something to tables.
            bool allowed = chip.store_ == null
                ? this != apdat_.player_.mainShopMap_
                : IsFurnishable(chip) && (model.type_ != ChipModel.TYPE_BUILD || model.buildType_ == ChipModel.BUILD_TYPE_ENVIRONMENT);
            if (!allowed)
            {
                return false;
            }
        }
        return true;
    }

    public bool CheckKitchenBuild(ShopChip chip) =>
        chip?.store_ is { } store && store.info_.IsPlayerStore() && store.GetFloor()?.type_ == StoreParts.TYPE_KITCHEN_FLOOR;

    /// <summary>Whether an interior part fits with its last cell there.</summary>
    public bool CheckStoreInBuild(ShopChip chip, StoreParts model, int frame)
    {
        if (chip == null || model == null)
        {
            return false;
        }
        foreach (var covered in GetFootprint(chip, model, frame))
        {
            if (covered?.CheckBuild(true) != true || covered.store_ == null || !IsFurnishable(covered) || IsBesideEntrance(covered)
                || chip.store_ != null && covered.store_.info_ != chip.store_.info_)
            {
                return false;
            }
        }
        return true;
    }

    /// <summary>Whether a shop can be founded with its first cell there.</summary>
    public bool StoreAddCheck(StoreData lay, int ax, int ay, bool reverse)
    {
        (int rows, int columns) = reverse ? (lay.width_, lay.height_) : (lay.height_, lay.width_);
        return AllChips(mapchips_[ay][ax], rows, columns, chip =>
                !chip.IsWall() && chip.noBuild_ != 0 && chip.GetObject() is ChipModel { type_: ChipModel.TYPE_SHOP_IN_FLOOR })
            && !GetSetWaitFloorList(lay, ax, ay, reverse, null).IsEmpty();
    }

    /// <summary>Whether a shop can be founded anywhere, whichever way it looks.</summary>
    public bool HasRoomFor(StoreData lay) => Array.Exists(mapchips_, row => Array.Exists(row, chip => HasRoomFor(lay, chip, false) || HasRoomFor(lay, chip, true)));

    /// <summary>Whether there is ground enough for it between the other shops, whatever is built on that.</summary>
    public bool HasGroundFor(StoreData lay) => Array.Exists(mapchips_, row => Array.Exists(row, first =>
        AllChips(first, lay.height_, lay.width_, IsGround) || AllChips(first, lay.width_, lay.height_, IsGround)));

    /// <summary>Whether something would be so if the whole town were open. What has to stay free along its walls lies elsewhere then.</summary>
    public bool IsSoOnceGrown(Func<bool> isSo)
    {
        var closed = apdat_.hideArea_.Where(static area => area.open_ != Lib.YES).ToArray();
        Open(Lib.YES);
        bool answer = isSo();
        Open(Lib.NO);
        return answer;

        void Open(sbyte open)
        {
            Array.ForEach(closed, area => area.open_ = open);
            UpdataMapInfo(false);
        }
    }

    private static bool IsGround(ShopChip chip) => chip is { store_: null, waitFloor_: null } && chip.CheckBuild(true);

    /// <summary>Whether it can be founded there and its queue still has a place, since the shop itself covers some.</summary>
    public bool HasRoomFor(StoreData lay, ShopChip first, bool reverse)
    {
        int ax = first.GetAX(), ay = first.GetAY();
        (int width, int height) = reverse ? (lay.height_, lay.width_) : (lay.width_, lay.height_);
        return StoreAddCheck(lay, ax, ay, reverse)
            && GetSetWaitFloorList(lay, ax, ay, reverse, null).Any(cell => cell[0] < ax || cell[0] >= ax + width || cell[1] < ay || cell[1] >= ay + height);
    }

    /// <summary>Where the queue of a shop can go on, as {column, row}.</summary>
    /// <param name="floor">The cells that it has, or null.</param>
    public Vector<int[]> GetSetWaitFloorList(StoreData lay, int ax, int ay, bool reverse, Vector<ShopChip>? floor)
    {
        var cells = new Vector<int[]>();
        if (lay.GetModel().GetTicketMachinePos() is not { } machine)
        {
            return cells;
        }
        (int width, int height) = reverse ? (lay.height_, lay.width_) : (lay.width_, lay.height_);
        (int fromX, int fromY) = reverse ? (ax + machine[1], ay + machine[0]) : (ax + machine[0], ay + machine[1]);
        if (floor is not null && !floor.IsEmpty())
        {
            (fromX, fromY) = (floor.LastElement().GetAX(), floor.LastElement().GetAY());
        }
        foreach (int[] step in Lib.DIR_LIST)
        {
            int x = fromX + step[0], y = fromY + step[1];
            bool inside = x > ax && x < ax + width && y > ay && y < ay + height;
            if (!inside && GetMapChip(x, y) is { store_: null, waitFloor_: null, building_: null } chip && chip.CheckBuild(true))
            {
                cells.AddElement([x, y]);
            }
        }
        return cells;
    }

    public Vector<int[]> GetSetWaitFloorList(StoreInfo info) =>
        GetSetWaitFloorList(info.GetBaseModelData(), info.parentX_, info.parentY_, info.reverse_ == 0, info.waitFloors_);

    /// <summary>Whether a cell must stay free: it lies behind a wall or an entrance.</summary>
    public bool CheckNoBuildArea(int ax, int ay)
    {
        for (int dir = 0; dir < Lib.DIR_LIST.Length; dir++)
        {
            ShopChip? next = mapchips_[ay][ax].GetNeighbor(dir);
            if (next != null && (next.wallSeb_ == dir || next.wallSeb_ is -1 or WALL_CORNER && IsEntranceFacing(next, dir)))
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>Keeps the cells free to which the queues could go on, or gives them free.</summary>
    public void SetWaitFloorNobuild(sbyte flag)
    {
        foreach (StoreInfo store in stores_)
        {
            if (store.waitFloors_.IsEmpty())
            {
                continue;
            }
            ShopChip last = store.waitFloors_.LastElement();
            for (int dir = 0; dir < Lib.DIR_LIST.Length; dir++)
            {
                bool open = (last.QueueFloor.railFlag_ & ShopChip.WaitFloor.DIR_LIST[dir]) == 0;
                if (open && last.GetNeighbor(dir) is { } next && next.CheckBuild(true))
                {
                    next.noBuild_ = flag;
                }
            }
        }
    }

    /// <summary>What a building there would replace: the cells that hold buildings or furniture.</summary>
    public Vector<ShopChip> BuildArea(ChipModel model, int pax, int pay, int dir) => GetReplaced(GetFootprint(model, pax, pay, dir));

    /// <summary>The same for an interior part.</summary>
    public Vector<ShopChip> GetStoreInBuildArea(ShopChip chip, StoreParts model, int frame) => GetReplaced(GetFootprint(chip, model, frame));

    /// <summary>The cells in the edge of the shopping area where an entrance can stand that faces a direction.</summary>
    /// <param name="moved">One that leaves its place for it; null for a new one.</param>
    public Vector<ShopChip> GetEntranceBuildPos(int angle, ShopBuild? moved = null)
    {
        int before = angle % 2 == 1 ? Lib.DIR_UP : Lib.DIR_LEFT;
        return GetChips(chip => IsFree(chip) && chip.IsOpenInside()
            && IsInsideOrMissing(chip.GetNeighbor((angle + 1) % 4)) && IsInsideOrMissing(chip.GetNeighbor((angle + 3) % 4))
            && IsFree(chip.GetNeighbor(before)) && chip.GetNeighbor(before)?.GetNeighbor(before)?.IsOpenInside() == true
            && IsStreet(chip.GetNeighbor(angle)));

        bool IsFree(ShopChip? chip) => chip is { store_: null, waitFloor_: null } && (chip.building_ == null || chip.building_ == moved);
    }

    private static bool IsInsideOrMissing(ShopChip? chip) => chip == null || chip.IsOpenInside();

    /// <summary>People can walk there: nobody comes through a hedge.</summary>
    private static bool IsStreet(ShopChip? chip) =>
        chip is { baseType_: not ShopChip.BASE_TYPE_SHOP_IN } && chip.GetObject() is ChipModel { type_: ChipModel.TYPE_SHOP_OUT_FLOOR };

    private static bool IsEntranceFacing(ShopChip chip, int dir) =>
        chip.building_ is { } building && building.parentChip_.angle_ == dir
        && building.parentChip_.GetObject() is ChipModel { type_: ChipModel.TYPE_ENTRANCE };

    private static bool IsBesideEntrance(ShopChip chip)
    {
        for (int dir = 0; dir < Lib.DIR_LIST.Length; dir++)
        {
            if (chip.GetNeighbor(dir)?.store_?.GetPartsType() == StoreParts.TYPE_ENTRANCE)
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>Whether the player may put furniture on a shop's cell: on free ones and in place of tables.</summary>
    private static bool IsFurnishable(ShopChip chip) => chip.Interior.info_.IsPlayerStore() && chip.Interior.GetParts()?.IsFreeBuild() != false;

    private ShopChip?[] GetFootprint(ChipModel model, int pax, int pay, int dir)
    {
        (int rows, int columns) = dir % 2 == 0 ? (model.sizeW_, model.sizeH_) : (model.sizeH_, model.sizeW_);
        return [.. GetArea(mapchips_[pay][pax], rows, columns).SelectMany(row => row)];
    }

    private ShopChip?[] GetFootprint(ShopChip chip, StoreParts model, int frame)
    {
        (int rows, int columns) = frame % 2 == 1 ? (model.GetWidth(), model.GetHeight()) : (model.GetHeight(), model.GetWidth());
        return [.. GetArea(chip, rows, columns).SelectMany(row => row)];
    }

    private static Vector<ShopChip> GetReplaced(ShopChip?[] footprint)
    {
        var replaced = new Vector<ShopChip>();
        foreach (var chip in footprint)
        {
            ShopChip? building = chip?.building_?.parentChip_;
            if (building != null && !replaced.Contains(building))
            {
                replaced.AddElement(building);
            }
            if (chip?.store_?.GetParts()?.IsFreeBuild() == true && !replaced.Contains(chip))
            {
                replaced.AddElement(chip);
            }
        }
        return replaced;
    }
}
