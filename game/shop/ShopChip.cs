namespace game;

/// <summary>A cell of a shop map: its ground, the building on it, and what belongs to a shop there.</summary>
public sealed partial class ShopChip : ChipBase
{
    public const int BASE_TYPE_NONE = 0;
    public const int BASE_TYPE_SHOP_IN = 1;
    public const int BASE_TYPE_SHOP_OUT_ROAD = 2;
    public const int BASE_TYPE_CAR_ROAD = 3;
    public const int BASE_TYPE_ENEMY_AREA = 4;
    public const int BASE_TYPE_FRIEND_AREA = 5;

    public const int NO_ROAD_SHOW_TIME = 100;

    private static readonly int[] getCellCenterTmp_ = new int[2];

    /// <summary>A mark for whoever walks over the cells.</summary>
    public bool workFlag_;

    /// <summary>The ground, and what covers it while its area is still closed; -1 for none.</summary>
    public int[] modelID_ = [-1, -1];

    public int frame_;

    /// <summary>The hidden area that the cell lies in; -1 for none.</summary>
    public int areaIndex_ = -1;

    public int baseType_ = BASE_TYPE_NONE;
    public sbyte angle_ = 1;

    /// <summary>The building that covers the cell, or null.</summary>
    public ShopBuild? building_;

    /// <summary>What it holds as a cell of a shop, and as a cell of a queue; null elsewhere.</summary>
    public Store? store_;
    public WaitFloor? waitFloor_;

    public ShopMap parent_;

    /// <summary>The floor laid on the ground; -1 for none.</summary>
    public int floorIndex_ = -1;

    /// <summary>The town's wall on the cell: a side or 4 for a corner, -1 for none.</summary>
    public int wallSeb_ = -1;

    public int wallFrame_;

    /// <summary>0: nothing may be built here.</summary>
    public sbyte noBuild_ = 1;

    /// <summary>Which part of the friends' plot the cell shows; -1 for none.</summary>
    public int friendFrame_ = -1;

    /// <summary>0: the friends' signboard stands here.</summary>
    public sbyte friendBord_ = 1;

    /// <summary>0: cut off from every path.</summary>
    public sbyte noRoad_ = 1;

    public int noRoadTime_;

    /// <summary>Whether words over the building tell that no path leads there; one of several side by side does so for all.</summary>
    public bool tellsNoRoad_;

    /// <param name="map">Null in a shop that stands nowhere.</param>
    public ShopChip(ShopMap? map, int ax, int ay) : base(ax, ay) => parent_ = map!;

    /// <summary>Reads the cell's line in a map file.</summary>
    public void UnPack(string line)
    {
        var fields = new StringArrayStream(line);
        modelID_ = [fields.GetInt(), fields.GetInt()];
        areaIndex_ = fields.GetInt();
        baseType_ = fields.GetInt();
        angle_ = fields.GetByte();
        if (GetBaseModel()?.IsBuild() == true)
        {
            building_ = new ShopBuild(this, modelID_[0], 1);
        }
    }

    /// <summary>The building, for cells that one covers.</summary>
    public ShopBuild Building => building_ ?? throw Lacks("no building");

    /// <summary>The inside of a shop, for cells that belong to one.</summary>
    public Store Interior => store_ ?? throw Lacks("no shop");

    /// <summary>The same for cells on which equipment stands, and for those on which guests queue.</summary>
    public Equip Equipment => store_?.equip_ ?? throw Lacks("no equipment");

    public WaitFloor QueueFloor => waitFloor_ ?? throw Lacks("no queue");

    internal InvalidOperationException Lacks(string what) => new($"There is {what} at {GetAX()}, {GetAY()}.");

    /// <summary>Looks like the same cell of another plan from now on.</summary>
    public void TakeGround(ShopChip other) => (modelID_, baseType_, angle_) = (other.modelID_, other.baseType_, other.angle_);

    public override int GetDrawX() => MapBase.GetIsometricX(GetAX(), GetAY(), ShopMap.STEP_X);

    public override int GetDrawY() => MapBase.GetIsometricY(GetAX(), GetAY(), ShopMap.STEP_Y);

    public override int GetHeight() => 0;

    public override bool IsNullModel() => GetObject() == null;

    public override bool IsShow() => true;

    /// <summary>The cell's centre in map pixels, filled anew by the next call.</summary>
    public int[] GetCellCenter()
    {
        getCellCenterTmp_[0] = GetDrawX() + ShopMap.STEP_X;
        getCellCenterTmp_[1] = GetDrawY() + ShopMap.STEP_Y;
        return getCellCenterTmp_;
    }

    /// <summary>The neighbour in a direction; null beyond the edge.</summary>
    public ShopChip? GetNeighbor(int dir) => parent_.GetMapChip(GetAX() + Lib.DIR_LIST[dir][0], GetAY() + Lib.DIR_LIST[dir][1]);

    /// <summary>What stands on the cell: a <see cref="ChipModel"/>, a <see cref="Store"/>, a <see cref="WaitFloor"/> or null.</summary>
    public object? GetObject()
    {
        if (GetArea() != null && Lib.CheckLength(apdat_.chipModelList_, modelID_[1]))
        {
            return apdat_.chipModelList_[modelID_[1]];
        }
        return waitFloor_ ?? store_ ?? building_?.GetModel() ?? (object?)GetBaseModel();
    }

    /// <summary>The hidden area around the cell while it is closed, else null.</summary>
    public HideArea? GetArea() =>
        Lib.CheckLength(apdat_.hideArea_, areaIndex_) && apdat_.hideArea_[areaIndex_].open_ == 1 ? apdat_.hideArea_[areaIndex_] : null;

    public ChipModel? GetBaseModel() => Lib.CheckLength(apdat_.chipModelList_, modelID_[0]) ? apdat_.chipModelList_[modelID_[0]] : null;

    /// <summary>Whether the cell is the inside of a shop.</summary>
    public bool IsShopFloor() => store_?.GetFloor() != null;

    /// <summary>Whether the cell lies inside the open part of a shopping area.</summary>
    public bool IsOpenInside() => baseType_ == BASE_TYPE_SHOP_IN && GetArea() == null;

    /// <summary>Whether the cell holds its building: the last one of its area does.</summary>
    public bool IsBuildParentChip() => building_?.areaChips_ is [.., [.., var last]] && last == this;

    public bool IsPartsParent() => GetPartsParentChip() == this;

    /// <summary>The cell that holds the interior part on this one, or null.</summary>
    public ShopChip? GetPartsParentChip() => store_?.parts_?.areaChips_ is [.., [.., var last]] ? last : null;

    public bool IsEntranceChip() => (building_?.GetModel() ?? GetBaseModel())?.type_ == ChipModel.TYPE_ENTRANCE;

    public bool IsNotPlayerStore() => store_?.info_?.IsPlayerStore() == false;

    /// <summary>Whether there is more on the cell than the ground that it came with.</summary>
    public bool IsUsed => store_ != null || building_ != null || waitFloor_ != null || floorIndex_ != -1;

    /// <summary>Whether nothing stands there that the player has built.</summary>
    public bool IsVacant => building_ == null && store_?.equip_?.GetModel() == null && store_?.GetParts() == null;

    public bool IsWall() => wallSeb_ != -1;

    public bool IsLightWall() => wallSeb_ is 1 or 2 or 4;

    /// <summary>Puts something on the cell in place of the building there.</summary>
    /// <param name="isBuild">1: finished at once.</param>
    public void Build(ShopMap map, int modelID, sbyte isBuild, int dir)
    {
        ChipModel model = apdat_.chipModelList_[modelID];
        model.new_ = 1;
        building_?.Dispose();
        modelID_[0] = modelID;
        angle_ = (sbyte)dir;
        building_ = model.type_ == ChipModel.TYPE_SHOP_IN_FLOOR ? null : new ShopBuild(map, this, modelID, isBuild);
    }

    /// <summary>Clears the cell to plain floor.</summary>
    public void Destruct()
    {
        building_?.Dispose();
        modelID_[0] = 0;
        frame_ = 0;
        angle_ = 1;
    }

    public bool CheckBuild() => CheckBuild(true);

    /// <summary>Whether the ground allows to build here.</summary>
    public bool CheckBuild(bool checkNoBuild)
    {
        if (checkNoBuild && noBuild_ == 0 || IsWall() || GetArea() != null)
        {
            return false;
        }
        if (store_ != null)
        {
            return !store_.info_.IsEnemyStore() && store_.GetFloor()?.type_ == StoreParts.TYPE_FLOOR;
        }
        return building_ != null
            ? building_.GetModel().type_ != ChipModel.TYPE_ENTRANCE
            : GetObject() is ChipModel { type_: ChipModel.TYPE_SHOP_IN_FLOOR };
    }

    /// <summary>Whether a floor may be laid here.</summary>
    public bool CheckBuildFloor() =>
        !IsWall() && GetArea() == null && building_?.GetModel().type_ != ChipModel.TYPE_ENTRANCE && store_ == null && waitFloor_ == null
        && GetBaseModel()?.type_ is ChipModel.TYPE_SHOP_IN_FLOOR or ChipModel.TYPE_BUILD;

    /// <summary>Whether there is something here to take away, or to move with <paramref name="replace"/>.</summary>
    public bool IsDestruct(bool replace)
    {
        if (IsNotPlayerStore() || GetArea() != null)
        {
            return false;
        }
        if (floorIndex_ != -1 || building_ != null)
        {
            return true;
        }
        if (store_?.info_ == null || store_.GetParts() is { } parts && !parts.IsFreeBuild())
        {
            return false;
        }
        // The head shop's furniture goes piece by piece; a branch goes as a whole.
        bool furnished = store_.parts_ != null || store_.equip_ != null;
        return !replace && !store_.info_.IsMainShop() || furnished;
    }
}
