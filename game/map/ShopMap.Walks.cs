namespace game;

/// <summary>Ways for walkers. They pass tables and counters on the side that these face.</summary>
public partial class ShopMap
{
    /// <summary>The nodes that ways may take up before all are forgotten.</summary>
    private const int WAYS_MAX = 20_000;

    /// <summary>The ways found since the map last changed, since most people go where somebody has gone before.</summary>
    private readonly Dictionary<(int Type, int StartX, int StartY, int GoalX, int GoalY, int Dir), Way> ways_ = [];

    /// <summary>The nodes of all ways, one way after the other.</summary>
    private readonly List<RouteNode> wayNodes_ = [];

    private readonly List<(int X, int Y)> lines_ = [];

    /// <param name="First">Its place among the nodes of all ways.</param>
    /// <param name="End">Where it really ends, if that is at the goal or beside it.</param>
    /// <param name="Search">The kind of search that found it.</param>
    private readonly record struct Way(int First, int Count, RouteNode? End, int Search);

    /// <summary>The points to pass from one point to another, until the next call.</summary>
    /// <param name="offset">How far from the goal to stop when it can't be entered, in steps toward where one comes from.</param>
    public List<(int X, int Y)> MoveStart(int moveType, int startX, int startY, int goalX, int goalY, int dir, int offset)
    {
        (int x, int y) = ClampCell(goalX, goalY);
        Way way = FindWay(moveType, startX, startY, x, y, dir);
        if (way.End is { } end)
        {
            goalX += offset * (x - end.x_ - (y - end.y_)) * 2;
            goalY += offset * (x - end.x_ + (y - end.y_));
        }
        lines_.Clear();
        lines_.Add((startX, startY));
        bool bent = false;
        for (int i = way.First; i < way.First + way.Count - 1; i++)
        {
            bent |= AddPoints(wayNodes_[i], wayNodes_[i + 1], i == way.First);
        }
        lines_.Add((goalX, goalY));
        if (bent)
        {
            RemoveDetours();
        }
        lines_.RemoveAt(0);
        return lines_;
    }

    /// <summary>The cells of a way, from the start to the goal.</summary>
    public Vector<RouteNode> GetNode(int moveType, int startX, int startY, int goalX, int goalY, int dir)
    {
        (int x, int y) = ClampCell(goalX, goalY);
        Way way = FindWay(moveType, startX, startY, x, y, dir);
        var nodes = new Vector<RouteNode>();
        for (int i = 0; i < way.Count; i++)
        {
            nodes.AddElement(wayNodes_[way.First + i]);
        }
        return nodes;
    }

    /// <summary>Queues are followed where there are any; otherwise nobody walks through counters without need.</summary>
    protected override int AddRouteCost(ChipBase chip, int angle)
    {
        var cell = (ShopChip)chip;
        bool avoid = c3Type_ == C3TYPE_WAIT_FLOOR
            ? cell.waitFloor_ == null
            : cell.store_ is { parts_: not null } store && store.GetPartsType() == StoreParts.TYPE_COUNTER && cell.GetObject() == store;
        return avoid ? 100 : 0;
    }

    /// <summary>Inside a shop, furniture can be climbed but walls can't; outside, the ropes of queues can.</summary>
    protected override int AddExRouteCost(ChipBase chip, int angle)
    {
        var cell = (ShopChip)chip;
        bool climbs = cell.GetObject() is ShopChip.Store store && store.GetFloor() != null
            ? store.CheckWallWalkThis(angle) && store.GetPartsType() != StoreParts.TYPE_COUNTER
            : cell.GetNeighbor(angle) is { } next && !next.IsWall() && next.store_?.GetFloor() == null && (cell.waitFloor_ ?? next.waitFloor_) != null;
        return climbs ? 500 : -1;
    }

    private (int X, int Y) ClampCell(int x, int y)
    {
        int[] cell = GetCellLocation(x, y);
        return (Math.Clamp(cell[0], 0, GetWidthNum() - 1), Math.Clamp(cell[1], 0, GetHeightNum() - 1));
    }

    /// <summary>The cells to the goal, or to beside it and then the goal.</summary>
    private Way FindWay(int moveType, int startX, int startY, int goalX, int goalY, int dir)
    {
        (int x, int y) = ClampCell(startX, startY);
        var walk = (moveType, x, y, goalX, goalY, dir);
        if (ways_.TryGetValue(walk, out Way known))
        {
            c3Type_ = known.Search;
            return known;
        }
        if (wayNodes_.Count > WAYS_MAX)
        {
            ForgetWays();
        }
        return ways_[walk] = SearchWay(moveType, x, y, goalX, goalY, dir);
    }

    private void ForgetWays()
    {
        ways_.Clear();
        wayNodes_.Clear();
    }

    private Way SearchWay(int moveType, int startX, int startY, int goalX, int goalY, int dir)
    {
        RouteNode[][] nodes = GetRouteMap(moveType, startX, startY, goalX, goalY, dir);
        RouteNode goal = nodes[goalY][goalX];
        bool reached = (goal.flag_ & RouteNode.FLAG_FIX) != 0;
        RouteNode? end = reached ? goal : apdat_.GetNearNeighborNode(this, nodes, goalX, goalY, -1);
        int first = wayNodes_.Count;
        for (RouteNode? node = end; node != null; node = node.fromX_ == -1 ? null : nodes[node.fromY_][node.fromX_])
        {
            wayNodes_.Add(node);
        }
        wayNodes_.Reverse(first, wayNodes_.Count - first);
        if (!reached)
        {
            wayNodes_.Add(goal);
        }
        return new(first, wayNodes_.Count - first, end, c3Type_);
    }

    /// <summary>Adds the points for a cell on the way.</summary>
    /// <returns>Whether there is furniture to pass.</returns>
    private bool AddPoints(RouteNode node, RouteNode next, bool first)
    {
        ShopChip? table = GetTableChip(node), nextTable = GetTableChip(next);
        int[] center = GetCellCenter(node.x_, node.y_);
        int back = (DirectionOf(next.x_ - node.x_, next.y_ - node.y_) + 2) % 4;
        if (table != null)
        {
            int side = table.Interior.GetPartsFrame();
            AddPoint(center, side);
            if (nextTable == null && IsNoneChip(next) && side != back)
            {
                AddPoint(GetCellCenter(next.x_, next.y_), side);
            }
        }
        else if (nextTable != null)
        {
            int side = nextTable.Interior.GetPartsFrame();
            if (side != back)
            {
                AddPoint(center, side);
            }
        }
        else if (!first)
        {
            lines_.Add((center[0], center[1]));
        }
        return table != null || nextTable != null;
    }

    /// <summary>The direction of a step to a neighbour, or -1.</summary>
    private static int DirectionOf(int x, int y) => (x, y) switch
    {
        (0, -1) => 0,
        (1, 0) => 1,
        (0, 1) => 2,
        (-1, 0) => 3,
        _ => -1,
    };

    private void AddPoint(int[] center, int side) => lines_.Add((center[0] + DIR_OFF[side][0], center[1] + DIR_OFF[side][1]));

    /// <summary>Drops points that only lead further in a direction already taken.</summary>
    private void RemoveDetours()
    {
        for (int i = 0; i < lines_.Count - 2; i++)
        {
            (int X, int Y) a = lines_[i], b = lines_[i + 1], c = lines_[i + 2];
            if ((int)Lib.GetDegree(b.X, b.Y, a.X, a.Y) == (int)Lib.GetDegree(b.X, b.Y, c.X, c.Y))
            {
                lines_.RemoveAt(i + 2);
            }
        }
    }

    /// <summary>The cell if it holds a table or a straight counter.</summary>
    private ShopChip? GetTableChip(RouteNode node)
    {
        ShopChip chip = mapchips_[node.y_][node.x_];
        return chip.store_?.GetPartsType() == StoreParts.TYPE_TABLE
            || chip.store_?.GetPartsType() == StoreParts.TYPE_COUNTER && chip.store_.GetPartsFrame() <= 3
            ? chip
            : null;
    }

    private bool IsNoneChip(RouteNode node) => mapchips_[node.y_][node.x_].store_ is { equip_: null, parts_: null };
}
