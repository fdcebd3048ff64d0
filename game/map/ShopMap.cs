namespace game;

/// <summary>A street or a town with shops: the head shop's street, or the town of the branches and rivals.</summary>
public partial class ShopMap : MapBase, ISaved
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

    /// <summary>From a cell's centre toward its side, by direction. The third is a pixel nearer: rounded, the way along that side would lead out of the cell.</summary>
    public static readonly int[][] DIR_OFF = [[14, -7], [14, 7], [-13, 6], [-14, -7]];

    /// <summary>Nine points inside a cell, by row and column.</summary>
    public static readonly int[][][] MOVE_TABLE =
    [
        [[30, 0], [45, 7], [60, 14]],
        [[15, 7], [30, 14], [45, 21]],
        [[0, 14], [15, 21], [30, 28]],
    ];

    public ShopChip[][] mapchips_ = [];

    public int mode_;

    public ShopMap() : base(CHIP_W, CHIP_H, STEP_X, STEP_Y)
    {
    }

    /// <summary>A cell; null beyond the edge.</summary>
    public ShopChip? GetMapChip(int ix, int iy) => Lib.CheckLength(mapchips_, ix, iy) ? mapchips_[iy][ix] : null;

    public override ChipBase[][] GetMapChips() => mapchips_;

    /// <summary>The cells of a rectangle that ends at a cell, row by row; null beyond the edge.</summary>
    public ShopChip?[][] GetArea(ShopChip last, int rows, int columns)
    {
        var area = new ShopChip?[rows][];
        for (int row = 0; row < rows; row++)
        {
            area[row] = new ShopChip?[columns];
            for (int column = 0; column < columns; column++)
            {
                area[row][column] = GetMapChip(last.GetAX() - columns + 1 + column, last.GetAY() - rows + 1 + row);
            }
        }
        return area;
    }

    /// <summary>The same for what stands there: all of it is on the map.</summary>
    public ShopChip[][] TakeArea(ShopChip? last, int rows, int columns) => Array.ConvertAll(
        GetArea(last ?? throw new ArgumentException("It ends beyond the map."), rows, columns),
        row => Array.ConvertAll(row, cell => cell ?? throw new ArgumentException("It begins beyond the map.")));
}
