namespace game;

/// <summary>Finding ways on the map.</summary>
public abstract partial class HumanBase
{
    private readonly int[] moveStart_tmp = new int[2];

    /// <summary>Searches for a way and queues it as moves.</summary>
    /// <returns>Its last point, filled anew by the next call.</returns>
    public int[] MoveStart(int x, int y, int rapid, int offset)
    {
        if ((int)x_ == x && (int)y_ == y)
        {
            (moveStart_tmp[0], moveStart_tmp[1]) = (x, y + humanMoveOffset_);
            return moveStart_tmp;
        }
        foreach ((int X, int Y) point in FindWay(x, y, offset))
        {
            (moveStart_tmp[0], moveStart_tmp[1]) = point;
            AddCommandMove(point.X, point.Y, rapid);
        }
        KeepGoal(x, y);
        return moveStart_tmp;
    }

    public bool Move(float x, float y, float rapid) => MoveBase(x, y, GetMoveSpeed());

    /// <summary>The cell under the walker; the last known one when the walker is off the map.</summary>
    public ChipBase? GetUnderChip()
    {
        int x = (int)x_, y = (int)y_;
        if (underCheck_ && x == underX_ && y == underY_)
        {
            return underChip_;
        }
        (underCheck_, underX_, underY_) = (true, x, y);
        callGetUnderChipCount_++;
        int[] cell = Map.GetCellLocation(x_, y_);
        if (Lib.CheckLength(Map.mapchips_, cell[0], cell[1]))
        {
            underChip_ = Map.mapchips_[cell[1]][cell[0]];
        }
        return underChip_;
    }

    public static bool IsStoreObjChip(ShopChip? chip) => chip?.store_?.parts_ != null;

    /// <summary>What slows the walker down: a factor of its speed, or 0 for nothing.</summary>
    public virtual float GetSpeedEffect()
    {
        bool forced = moveType_ == MapBase.C3TYPE_FORCE && (vx_ != 0 || vy_ != 0);
        return forced && GetUnderChip() is ShopChip chip && IsStoreObjChip(chip)
            && chip.neighborRouteCost_[ChipBase.NROUTE_DIJKSTRA][GetDir(dir_, vx_, vy_, DEFAULT_SPEED, map_)] < 0 ? 0.1f : 0;
    }

    public int GetDirect(float targetX, float targetY) => GetDirect(drawX_, drawY_, (int)targetX, (int)targetY);

    public int GetDirect(int x1, int y1, int x2, int y2)
    {
        int dx = x2 - x1, dy = y2 - y1;
        int right = ShopMap.STEP_X * dy / ShopMap.STEP_Y + dx, down = dy - ShopMap.STEP_Y * dx / ShopMap.STEP_X;
        if (Math.Abs(right) > Math.Abs(down))
        {
            return right < 0 ? 3 : 1;
        }
        return Math.Abs(right) < Math.Abs(down) && down >= 0 ? 2 : 0;
    }

    /// <summary>The points of the way to a place, filled anew by the map's next search.</summary>
    protected List<(int X, int Y)> FindWay(int x, int y, int offset) =>
        Map.MoveStart(ConvMoveType(), (int)x_, (int)y_, x, y, dir_, offset);

    /// <summary>Remembers how the last way was found and where it leads.</summary>
    protected void KeepGoal(int x, int y)
    {
        moveType_ = Map.c3Type_;
        int[] cell = Map.GetCellLocation(x, y);
        (moveGoalX_, moveGoalY_) = (cell[0], cell[1]);
    }

    /// <summary>Takes one step along a short walk; true when it is at its end.</summary>
    protected bool WalkPoints(Vector<int[]> points)
    {
        if (points.Size() == 0)
        {
            return true;
        }
        int[] point = points.ElementAt(0);
        if (point[0] == SCR_MOVE && MoveBase(point[1], point[2], GetMoveSpeed()))
        {
            FinishPoint(points);
        }
        return false;
    }

    /// <summary>Appends the way to a place to a short walk.</summary>
    protected void AddPoints(Vector<int[]> points, int x, int y)
    {
        foreach ((int X, int Y) point in FindWay(x, y, 0))
        {
            points.AddElement(Command(SCR_MOVE, point.X, point.Y));
        }
    }
}
