namespace game;

/// <summary>
/// Noodles for the head shop: every morning a truck drives up to the crossing before its door, waits there, and drives on at noon.
/// It stops for people on each crossing.
/// </summary>
internal sealed class NoodleTruck(ShopMap map)
{
    private const int COMES = 7, LEAVES = 12;

    /// <summary>How fast it is, and how long, in units of the ground.</summary>
    private const int SPEED = 6, LENGTH = 58, CELL = ShopMap.STEP_X;

    /// <summary>The crossing lies so many cells before the shop's right end, the road at most so many behind its lower one.</summary>
    private const int CROSSING = 3, REACH = 6;

    private const int BOUNCE_FRAMES = 8, LOWER_EDGE = 40;

    /// <summary>From its stop; null while it is away. A game that is opened in the morning sees it come.</summary>
    private int? way_;

    private int frame_;

    private static AppData Hub => AppData.GetInstance();

    /// <summary>Moves it on by a frame and hands it over to be drawn.</summary>
    public void Regist(int ofX, int ofY)
    {
        bool isDue = Hub.GetHour() is >= COMES and < LEAVES;
        if (way_ == null && !isDue || FindStop() is not var (column, row))
        {
            return;
        }
        // The whole road can be seen, beyond the map too.
        var (first, end) = Surroundings.GetReach(map.mapchips_[0].Length);
        int way = way_ ?? (first - column) * CELL + LENGTH, speed = Math.Min(SPEED, 1 + Math.Abs(way) / 12);
        bool drives = (way != 0 || !isDue) && !IsStopped(column * CELL + way, speed, row);
        way_ = !drives ? way : way + speed > (end - column) * CELL ? null : way < 0 ? Math.Min(way + speed, 0) : way + speed;
        frame_ = (frame_ + 1) % (2 * BOUNCE_FRAMES);
        Put(RESGAME_SEB_NOODLE_TRUCK, drives ? frame_ / BOUNCE_FRAMES : 0, column * CELL - LENGTH + way, row, ofX, ofY);
    }

    /// <summary>Hands a truck over to be drawn.</summary>
    /// <param name="left">Where on the ground its left end is.</param>
    internal static void Put(int picture, int frame, int left, int row, int ofX, int ofY)
    {
        // Lengths on the ground go down by half as much as to the right.
        int x = left - row * CELL, y = (left + row * CELL) / 2;
        int depth = y + LOWER_EDGE + ShopMap.CHIP_H * ((left + LENGTH) / CELL + row);
        Hub.InsertGameObject(0, AppData.GOBJTYPE_GAME, depth, picture, frame, -1, ofX + x + CELL, ofY + y, null, 0);
    }

    /// <summary>The first cell of the crossing on the near side of the road.</summary>
    private (int Column, int Row)? FindStop()
    {
        if (map.stores_.IsEmpty() || map.stores_.ElementAt(0) is not { chips_: { } cells } shop)
        {
            return null;
        }
        int column = shop.parentX_ + cells[0].Length - 1 - CROSSING, bottom = shop.parentY_ + cells.Length;
        for (int row = bottom; row < bottom + REACH; row++)
        {
            if (IsRoad(column - 1, row))
            {
                return (column, row);
            }
        }
        return null;
    }

    /// <summary>Whether somebody is on a crossing that it would drive onto now.</summary>
    private bool IsStopped(int nose, int speed, int row)
    {
        int next = (nose + speed) / CELL;
        return next > (nose - 1) / CELL && IsRoad(next - 1, row) && IsCrossed(next, row);
    }

    private bool IsRoad(int column, int row) => map.GetMapChip(column, row)?.GetBaseModel()?.type_ == ChipModel.TYPE_ROAD;

    private bool IsCrossed(int column, int row)
    {
        foreach (var human in Hub.humans_[AppData.HUMAN_CUSTOMER])
        {
            if (human.map_ == map && human.GetUnderChip() is { } cell && cell.GetAY() - row is 0 or 1 && cell.GetAX() - column is 0 or 1)
            {
                return true;
            }
        }
        return false;
    }
}
