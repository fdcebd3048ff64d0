namespace game;

/// <summary>An isometric map: a grid of cells, what of it is in view, and the search for ways across it.</summary>
public abstract partial class MapBase : SeenMap
{
    public static AppData apdat_ = null!;

    public int CHIP_W, CHIP_H;

    /// <summary>Half a cell's width and height in pixels.</summary>
    public int STEP_X, STEP_Y;

    protected MapBase(int chipW, int chipH, int stepX, int stepY)
    {
        apdat_ ??= AppData.GetInstance();
        (CHIP_W, CHIP_H, STEP_X, STEP_Y) = (chipW, chipH, stepX, stepY);
    }

    /// <summary>The cells as [row][column], at most 127 each way.</summary>
    public abstract ChipBase[][] GetMapChips();

    public abstract void Frame(int frameCount);

    public abstract void DrawOffScreen(Graphics g, int viewX, int viewY, int viewW, int viewH, int ofX, int ofY);

    public abstract void RegistZSort(int ofX, int ofY);

    /// <summary>Brings everything that follows from the cells up to date.</summary>
    public virtual void UpdataMapInfo() => UpdateMapChipView();

    public ChipBase? GetAryBaseChip(int x, int y) => CheckRange(x, y) ? GetMapChips()[y][x] : null;

    public int GetWidthNum() => GetMapChips()[0].Length;

    public int GetHeightNum() => GetMapChips().Length;

    public bool CheckRange(int xi, int yi) => (uint)xi < (uint)GetWidthNum() && (uint)yi < (uint)GetHeightNum();
}
