namespace game;

/// <summary>A cell of a shop map: its ground, the building on it, and what belongs to a shop there.</summary>
public partial class ShopChip : ChipBase
{
    public const int BASE_TYPE_NONE = 0;
    public const int BASE_TYPE_SHOP_IN = 1;
    public const int BASE_TYPE_SHOP_OUT_ROAD = 2;
    public const int BASE_TYPE_CAR_ROAD = 3;
    public const int BASE_TYPE_ENEMY_AREA = 4;
    public const int BASE_TYPE_FRIEND_AREA = 5;

    public const int NO_ROAD_SHOW_TIME = 100;

    /// <summary>A mark for whoever walks over the cells.</summary>
    public bool workFlag_;

    /// <summary>The ground, and what covers it while its area is still closed; -1 for none.</summary>
    public int[] modelID_ = [-1, -1];

    public int frame_;
    public int areaIndex_ = -1;
    public int baseType_ = BASE_TYPE_NONE;
    public sbyte angle_ = 1;

    /// <summary>The building that covers the cell.</summary>
    public ShopBuild building_;

    public Store store_;
    public WaitFloor waitFloor_;
    public ShopMap parent_;

    /// <summary>The floor laid on the ground; -1 for none.</summary>
    public int floorIndex_ = -1;

    public int wallSeb_ = -1, wallFrame_;

    /// <summary>0: nothing may be built here.</summary>
    public sbyte noBuild_ = 1;

    public int friendFrame_ = -1;

    /// <summary>0: the friends' signboard stands here.</summary>
    public sbyte friendBord_ = 1;

    /// <summary>0: cut off from every path.</summary>
    public sbyte noRoad_ = 1;

    public int noRoadTime_;

    public ShopChip(ShopMap map, int ax, int ay) : base(ax, ay) => parent_ = map;

    public override int GetDrawX() => MapBase.GetIsometricX(GetAX(), GetAY(), ShopMap.STEP_X);

    public override int GetDrawY() => MapBase.GetIsometricY(GetAX(), GetAY(), ShopMap.STEP_Y);

    public override int GetHeight() => 0;

    public override bool IsNullModel() => GetObject() == null;

    public override bool IsShow() => true;

    public override int[] GetBBox() => throw null;

    public override void UpdateNeighborRouteCost(MapBase map) => throw null;

    public override void Draw(Graphics g, int ofx, int ofy) => throw null;

    public void DrawOffScreen(Graphics g, int ofx, int ofy) => throw null;

    public static void DrawOffScreen(Graphics g, int x, int y, ResourceManager res, int seb, int frame) => throw null;

    public int[] GetCellCenter() => throw null;

    public void UnPack(string line) => throw null;

    public object GetObject() => throw null;

    public HideArea GetArea() => throw null;

    public ChipModel GetBaseModel() => throw null;

    public void Build(ShopMap map, int modelID, sbyte isBuild, int dir) => throw null;

    public void Destruct() => throw null;

    public bool IsBuildParentChip() => throw null;

    public bool IsPartsParent() => throw null;

    public ShopChip GetPartsParentChip() => throw null;

    public bool IsEntranceChip() => throw null;

    public bool IsNotPlayerStore() => throw null;

    public bool IsWall() => wallSeb_ != -1;

    public bool IsLightWall() => wallSeb_ is 1 or 2 or 4;

    public bool CheckBuild() => CheckBuild(true);

    public bool CheckBuild(bool checkNoBuild) => throw null;

    public bool CheckBuildFloor() => throw null;

    public bool IsDestruct(bool replace) => throw null;

    public bool CheckThisObj(int dir, object thisObj) => throw null;

    public void Save(OutputStream os) => throw null;

    public void Load(ShopMap map, InputStream ism, Vector<ShopBuild> parent, Vector<Store> parts, Vector<object[]> vec) => throw null;
}
