namespace game;

/// <summary>
/// Ground that the town has got and nobody uses yet: there a heap of sand waits between four bamboos and ropes. It is only drawn, and gone as soon
/// as anything stands on that ground.
/// </summary>
internal sealed class NewGround(ShopMap map)
{
    private const int BAMBOO = 0, ROPE_RIGHT = 1, ROPE_LEFT = 2, SAND = 3, BOARD = 4, PLANKS = 5, BARROW = 6;

    /// <summary>The most cells from one bamboo to the next, and the least.</summary>
    private const int MOST = 4, LEAST = 2;

    /// <summary>How far the heap of sand lies to the right of a bamboo.</summary>
    private const int BESIDE = 24;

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
                RegistSite(areas_[area][0], areas_[area][^1], ofX, ofY);
            }
        }
    }

    /// <summary>It is open, and nothing has been built there.</summary>
    public bool IsWaiting(int area) => Hub.hideArea_[area].open_ == 0 && Areas[area].Length > 0 && !Array.Exists(Areas[area], static chip => chip.IsUsed);

    /// <param name="first">The area's upper corner.</param>
    /// <param name="last">Its lower one.</param>
    private static void RegistSite(ShopChip first, ShopChip last, int ofX, int ofY)
    {
        int width = last.GetAX() - first.GetAX() + 1, height = last.GetAY() - first.GetAY() + 1, side = Math.Clamp(Math.Min(width, height) - 2, LEAST, MOST);
        int column = first.GetAX() + (width - side) / 2, row = first.GetAY() + (height - side) / 2;
        for (int i = 0; i < side; i++)
        {
            Add(ROPE_RIGHT, column + i, row);
            Add(ROPE_LEFT, column, row + i);
            Add(ROPE_RIGHT, column + i, row + side);
            Add(ROPE_LEFT, column + side, row + i);
        }
        for (int corner = 0; corner < 4; corner++)
        {
            Add(BAMBOO, column + corner % 2 * side, row + corner / 2 * side);
        }
        // On a small site the foremost bamboo would hide it in the middle.
        Add(SAND, column + side / 2, row + side / 2, side < MOST ? BESIDE : 0);
        Add(PLANKS, column + side + 1, row);
        Add(BARROW, column + side + 1, row + side - 1);
        // Before the ropes, or beside them where there is no room.
        bool isDeep = row + side + 1 < last.GetAY();
        Add(BOARD, isDeep ? column + 1 : column - 1, isDeep ? row + side + 1 : row + side);

        // At the upper corner of a cell.
        void Add(int piece, int x, int y, int aside = 0)
        {
            int down = ShopMap.STEP_Y * (x + y);
            Hub.InsertGameObject(
                0, AppData.GOBJTYPE_GAME, down + ShopMap.CHIP_H * (x + y), RESGAME_SEB_NEW_GROUND, piece, -1, ofX + ShopMap.STEP_X * (x - y + 1) + aside, ofY + down, null, 0);
        }
    }
}
