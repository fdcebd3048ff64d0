namespace main;

/// <summary>Geometry of the maps, and questions about those who walk there.</summary>
public partial class AppData
{
    /// <summary>Guests who wait beyond this place share it.</summary>
    private const int LAST_WAITING_PLACE = 4;

    private readonly int[] crossPointTmp_ = new int[2];
    private readonly int[] getVisitOrderPosition_tmp = new int[2];

    /// <summary>The corner of the way along the map's two axes from one point to another. The array is shared.</summary>
    public int[] GetCrossPoint(int x1, int y1, int x2, int y2, bool side)
    {
        if (!side)
        {
            (x1, y1, x2, y2) = (x2, y2, x1, y1);
        }
        int c = (x2 + 2 * y2) / 2;
        crossPointTmp_[0] = c + x1 / 2 - y1;
        crossPointTmp_[1] = (c + y1 - x1 / 2) / 2;
        return crossPointTmp_;
    }

    /// <summary>The reached neighbour from which a cell is cheapest to get to, or null.</summary>
    /// <param name="routeType">The kind of route, or -1 for both, one after the other.</param>
    public RouteNode? GetNearNeighborNode(MapBase map, RouteNode[][] nodeMap, int x, int y, int routeType) =>
        routeType == -1
            ? FindNeighbor(map, nodeMap, x, y, ChipBase.NROUTE_DFS) ?? FindNeighbor(map, nodeMap, x, y, ChipBase.NROUTE_DIJKSTRA)
            : FindNeighbor(map, nodeMap, x, y, routeType);

    public static int GetMapTypeID(MapBase? map) => map is ShopMap ? 0 : -1;

    /// <summary>The night may pass: everyone is on the way home, or it is too late to wait.</summary>
    public bool IsHumanCustomerHomeState()
    {
        if (IsNightEndNear())
        {
            return true;
        }
        foreach (var human in humans_[HUMAN_CUSTOMER])
        {
            if (human.state_ != HumanCustomer.STATE_GO_HOME)
            {
                return false;
            }
        }
        return true;
    }

    /// <summary>Sends the guests of a map home, but those who eat.</summary>
    public void ForceReturnCustomer(int mapType)
    {
        foreach (HumanCustomer guest in humans_[HUMAN_CUSTOMER])
        {
            if (guest.state_ != HumanCustomer.STATE_GO_HOME && guest.reviewer_ != 0
                && player_.MapIndexOf(guest.map_) == mapType && guest.SearchScript(HumanCustomer.SCR_EAT_ORDER) == -1)
            {
                guest.ForceGoHome();
            }
        }
    }

    /// <summary>Where someone stands who waits in front of a cell. The array is shared.</summary>
    /// <param name="index">The place in the line.</param>
    public int[] GetVisitOrderPosition(MapBase map, int ax, int ay, int index, int dir)
    {
        int[] center = map.GetCellCenter(ax, ay);
        int place = Math.Min(index, LAST_WAITING_PLACE);
        var (b, a) = dir switch { 0 => (0, -place), 1 => (place, 0), 2 => (0, place), _ => (-place, 0) };
        getVisitOrderPosition_tmp[0] = center[0] + (b - a) * 8;
        getVisitOrderPosition_tmp[1] = center[1] + (b + a) * 4 + HumanBase.humanMoveOffset_;
        return getVisitOrderPosition_tmp;
    }

    private static RouteNode? FindNeighbor(MapBase map, RouteNode[][] nodeMap, int x, int y, int routeType)
    {
        if (map.GetAryBaseChip(x, y) is not { } chip)
        {
            return null;
        }
        RouteNode? nearest = null;
        long lowest = long.MaxValue;
        for (int dir = 0; dir < Lib.DIR_LIST.Length; dir++)
        {
            int cost = chip.neighborRouteCost_[routeType][dir];
            int nx = x + Lib.DIR_LIST[dir][0], ny = y + Lib.DIR_LIST[dir][1];
            if (cost >= 0 && Lib.CheckLength(nodeMap, nx, ny) && nodeMap[ny][nx] is { } node
                && (node.flag_ & RouteNode.FLAG_FIX) != 0 && (long)cost + node.cost_ < lowest)
            {
                (nearest, lowest) = (node, (long)cost + node.cost_);
            }
        }
        return nearest;
    }
}
