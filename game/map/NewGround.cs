namespace game;

/// <summary>
/// Ground that the town has got and nobody uses yet: there a heap of sand waits between four bamboos and ropes. It is only drawn, and gone as soon
/// as anything stands on that ground.
/// </summary>
internal sealed class NewGround(ShopMap map)
{
    private const int BAMBOO = 0, ROPE_RIGHT = 1, ROPE_LEFT = 2, SAND = 3, BOARD = 4, PLANKS = 5, BARROW = 6;

    /// <summary>Cells from one bamboo to the next.</summary>
    private const int SIDE = 4;

    /// <summary>The cells of each area that can open, and those of the map that they were taken from.</summary>
    private ShopChip[][] areas_ = [], cells_ = [];

    private static AppData Hub => AppData.GetInstance();

    private ShopChip[][] Areas
    {
        get
        {
            if (cells_ != map.mapchips_)
            {
                cells_ = map.mapchips_;
                areas_ = [.. Hub.hideArea_.Select((_, area) => cells_.SelectMany(row => row).Where(chip => chip.areaIndex_ == area).ToArray())];
            }
            return areas_;
        }
    }

    /// <summary>Hands it over to be drawn.</summary>
    public void Regist(int ofX, int ofY)
    {
        for (int area = 0; area < Areas.Length; area++)
        {
            if (IsWaiting(area))
            {
                var (first, last) = (areas_[area][0], areas_[area][^1]);
                RegistSite((first.GetAX() + last.GetAX() + 1 - SIDE) / 2, (first.GetAY() + last.GetAY() + 1 - SIDE) / 2, ofX, ofY);
            }
        }
    }

    /// <summary>It is open, and nothing has been built there.</summary>
    public bool IsWaiting(int area) => Hub.hideArea_[area].open_ == 0 && Areas[area].Length > 0 && !Array.Exists(Areas[area], static chip => chip.IsUsed);

    private static void RegistSite(int column, int row, int ofX, int ofY)
    {
        for (int i = 0; i < SIDE; i++)
        {
            Add(ROPE_RIGHT, column + i, row);
            Add(ROPE_LEFT, column, row + i);
            Add(ROPE_RIGHT, column + i, row + SIDE);
            Add(ROPE_LEFT, column + SIDE, row + i);
        }
        for (int corner = 0; corner < 4; corner++)
        {
            Add(BAMBOO, column + corner % 2 * SIDE, row + corner / 2 * SIDE);
        }
        Add(SAND, column + SIDE / 2, row + SIDE / 2);
        Add(BOARD, column + SIDE / 2 - 1, row + SIDE + 1);
        Add(PLANKS, column + SIDE + 1, row);
        Add(BARROW, column + SIDE + 1, row + SIDE - 1);

        // At the upper corner of a cell.
        void Add(int piece, int x, int y)
        {
            int down = ShopMap.STEP_Y * (x + y);
            Hub.InsertGameObject(
                0, AppData.GOBJTYPE_GAME, down + ShopMap.CHIP_H * (x + y), RESGAME_SEB_NEW_GROUND, piece, -1, ofX + ShopMap.STEP_X * (x - y + 1), ofY + down, null, 0);
        }
    }
}
