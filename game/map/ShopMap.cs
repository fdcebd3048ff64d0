namespace game;

/// <summary>A street or a town with shops: the head shop's street, or the town of the branches and rivals.</summary>
public partial class ShopMap : MapBase
{
    public new const int CHIP_W = 60;
    public new const int CHIP_H = 29;

    /// <summary>The size of a picture that covers exactly one cell.</summary>
    public const int SIZE_W = 60;
    public const int SIZE_H = 29;

    public new const int STEP_X = 30;
    public new const int STEP_Y = 15;

    public const int MODE_MAIN = 0;
    public const int MODE_MUSEUM = 1;

    /// <summary>From a cell's centre toward its side, by direction.</summary>
    public static readonly int[][] DIR_OFF = [[14, -7], [14, 7], [-14, 7], [-14, -7]];

    /// <summary>Nine points inside a cell, by row and column.</summary>
    public static readonly int[][][] MOVE_TABLE =
    [
        [[30, 0], [45, 7], [60, 14]],
        [[15, 7], [30, 14], [45, 21]],
        [[0, 14], [15, 21], [30, 28]],
    ];

    public ShopChip[][] mapchips_;

    /// <summary>The cells that hold finished buildings, those under construction, and entrances.</summary>
    public Vector<ShopChip> builds_ = new(), buildPos_ = new(), entrance_ = new();

    /// <summary>The shops; on the head shop's street it is the first.</summary>
    public Vector<StoreInfo> stores_ = new();

    /// <summary>Buildings to visit that no path reaches.</summary>
    public Vector<ShopChip> noRoadChips_ = new();

    /// <summary>Where the player may build at the moment.</summary>
    public Vector<ShopChip> buildOkPos_ = new();

    /// <summary>Runs of cells at the map's edge where walkers appear.</summary>
    public Vector<Vector<ShopChip>> appearPos_ = new();

    public int mode_;

    /// <summary>The cells on which a guest stands.</summary>
    public bool[][] humanMap_;

    public ShopMap() : base(CHIP_W, CHIP_H, STEP_X, STEP_Y)
    {
    }

    public static ShopMap Create(int mode, int index) => throw null;

    public static ShopMap CreateMainShop(int index) => Create(MODE_MAIN, index);

    public static ShopMap CreateMuseum() => Create(MODE_MUSEUM, 0);

    public void ChangeMainShop(int prefectureID) => throw null;

    public ShopChip GetMapChip(int ix, int iy) => throw null;

    public override ChipBase[][] GetMapChips() => mapchips_;

    public void AdjustWall() => throw null;
}
